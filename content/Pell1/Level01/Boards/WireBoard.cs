/*
 * Builds a puzzle in which four cables have to be moved to other terminals. Arrange puts up the
 * plate, adds the Manage object and gives it the lamps; Wire then makes one cable for each entry
 * of Sources and tells it its home and its answer. Terminal turns an index into a place for slots,
 * lamps and plugs alike. Join reads the side hint, so Arrange has to have run by then.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_1.Solving_3;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01.Boards;

/// <summary>The board behind the wire box: four cables, each in a wrong terminal.</summary>
public sealed class WireBoard : SolvingDesign
{
    private const float Left = 330, Right = 880, LampX = 1010, Top = 190, Between = 160;

    /// <summary>Each source with its colour and the terminal that it belongs to; at first it is plugged in straight across.</summary>
    internal static readonly (string Name, SKColor Colour, int Answer)[] Sources =
        [("red", new(206, 58, 48), 2), ("blue", new(64, 104, 206), 0), ("green", new(72, 160, 84), 3), ("cyan", new(70, 186, 200), 1)];

    internal static readonly Painting Plate = BoardPlate.Of("wire-board-plate", HouseLight.Cellar, WireBoardPaintings.Plate([.. Enumerable.Range(0, 4).Select(i => (Terminal(i), new SKPoint(LampX, Terminal(i).Y)))]));

    /// <summary>Coloured dots beside the terminals.</summary>
    private SceneObject sideHint = null!;

    public Manage Board { get; private set; } = null!;

    public override void Join(SolvingManager wrapper)
    {
        base.Join(wrapper);
        wrapper.SolvingSideHint = sideHint;
    }

    protected override void Arrange()
    {
        Put(Plate);
        Board = Field.Add<Manage>();
        (Board.AudioManager, Board.WinSound) = (Audio(HouseSounds.LockNotch, InterfaceSounds.SmallClick), Use(HouseSounds.LampOn));
        Board.Shine = Put("lightning", WireBoardPaintings.Lightning, WireBoardPaintings.SignPlace);
        sideHint = Field.AddChild("side hint");
        sideHint.AddBox().Stretch();
        // Here i counts terminals, not sources: the dot beside terminal 0 is that of blue, whose
        // Answer is 0. Each index from 0 to 3 must stand as an Answer once, for First throws if it
        // finds none. Lights gets its lamps in this order too.
        for (var i = 0; i < Sources.Length; i++)
        {
            Touchable($"terminal {i}", Terminal(i), 120, 120).Add<Slot>();
            Board.Lights.Add(Put($"lamp {i}", WireBoardPaintings.Light, new(LampX, Terminal(i).Y)));
            Put($"dot {i}", WireBoardPaintings.Dot(Sources.First(source => source.Answer == i)), new(LampX + 78, Terminal(i).Y), on: sideHint);
        }
        sideHint.Hide();
        for (var i = 0; i < Sources.Length; i++)
            Wire(i);
    }

    private void Wire(int number)
    {
        var (name, colour, answer) = Sources[number];
        var place = new SKPoint(Left, Terminal(number).Y);
        var glow = Put($"{name} glow", WireBoardPaintings.Picked, place);
        glow.Opacity = 0;
        var cable = Field.Cable($"{name} wire", new(colour.Red / 255f, colour.Green / 255f, colour.Blue / 255f));
        cable.Sag = new(0, -34);
        var source = Put($"{name} source", WireBoardPaintings.Source(name, colour), place, takesHits: true).Object.Add<Wire>();
        (source.Home, source.Answer, source.Cord, source.PickGlow) = (number, answer, cable, glow);
        // The plug starts in the row of its source, not at its answer: red starts in terminal 0
        // and belongs to 2.
        source.Plug = Put($"{name} plug", WireBoardPaintings.Plug(name, colour), Terminal(number)).Object;
    }

    /// <summary>
    /// Rows go down from 190 in steps of 160: 190, 350, 510 and 670.
    /// </summary>
    private static SKPoint Terminal(int number) => new(Right, Top + Between * number);
}
