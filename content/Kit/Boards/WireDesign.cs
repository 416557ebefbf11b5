using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common;
using Pell_Common.LevelKit;
using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>Cables, each in a wrong terminal. A level derives its own: what belongs where, its rules and its plate.</summary>
/// <typeparam name="T">Its rules.</typeparam>
/// <param name="sources">Each with its colour and the terminal that it belongs to; at first it is plugged in straight across.</param>
public abstract class WireDesign<T>(Painting plate, params (string Name, SKColor Colour, int Answer)[] sources) : SolvingDesign where T : CordBoard, new()
{
    private const float Left = 330, Right = 880, Top = 190, Between = 160;

    /// <summary>What stands beside the terminals: their lamps, and farther out the coloured dots.</summary>
    protected const float BesideTerminals = 1010, DotX = 1088;

    public T Board { get; private set; } = null!;

    /// <summary>Coloured dots beside the terminals.</summary>
    public SceneObject SideHint { get; private set; } = null!;

    public override void Join(SolvingManager wrapper)
    {
        base.Join(wrapper);
        wrapper.SolvingSideHint = SideHint;
    }

    protected override void Arrange()
    {
        Put(plate);
        Board = Field.Add<T>();
        (Board.AudioManager, Board.WinSound) = (Audio(HouseSounds.LockNotch, InterfaceSounds.SmallClick), Use(HouseSounds.LampOn));
        Board.Shine = Put("lightning", WirePaintings.Lightning, WirePaintings.SignPlace);
        SideHint = Field.AddChild("side hint");
        SideHint.AddBox().Stretch();
        for (var i = 0; i < sources.Length; i++)
        {
            Touchable($"terminal {i}", Terminal(i), 120, 120).Add<Slot>();
            Beside(i, Terminal(i).Y);
            Put($"dot {i}", WirePaintings.Dot(sources.First(source => source.Answer == i)), new(DotX, Terminal(i).Y), on: SideHint);
        }
        SideHint.Hide();
        for (var i = 0; i < sources.Length; i++)
            Wire(i);
    }

    protected virtual void Beside(int terminal, float y) { }

    protected static SKPoint Terminal(int number) => new(Right, Top + Between * number);

    private void Wire(int number)
    {
        var (name, colour, answer) = sources[number];
        var place = new SKPoint(Left, Terminal(number).Y);
        var glow = Put($"{name} glow", WirePaintings.Picked, place);
        glow.Opacity = 0;
        var cable = Field.Cable($"{name} wire", new(colour.Red / 255f, colour.Green / 255f, colour.Blue / 255f));
        cable.Sag = new(0, -34);
        var source = Put($"{name} source", WirePaintings.Source(name, colour), place, takesHits: true).Object.Add<Wire>();
        (source.Home, source.Answer, source.Cord, source.PickGlow) = (number, answer, cable, glow);
        source.Plug = Put($"{name} plug", WirePaintings.Plug(name, colour), Terminal(number)).Object;
    }
}
