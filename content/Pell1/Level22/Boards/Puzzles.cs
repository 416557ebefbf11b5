using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_22;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level22;

/// <summary>Three rings that turn by hand, and a row in which they meet.</summary>
public abstract class RingsBoard(string marker) : PuzzleDesign
{
    private static readonly SKPoint Middle = new(630, 440);

    /// <summary>Of each ring from the outermost on: its signs, clockwise from the row.</summary>
    protected abstract string[][] Rings { get; }

    /// <summary>Three signs each, one on every ring.</summary>
    protected abstract string[][] Combos { get; }

    /// <summary>Rings that turn with a larger one.</summary>
    protected virtual bool AreJoined => false;

    protected override void Arrange()
    {
        var board = Field.Add<RotateComboManager>();
        (board.Marker, board.AudioManager, board.WinSound) = (marker, Audio(HouseSounds.GearTurns), Use(HouseSounds.LockOpens));
        var dials = Rings.Select((signs, ring) => Ring(ring, signs.Length)).ToList();
        var images = Rings.Select((signs, ring) => signs.Select((sign, place) => Sign(dials[ring], ring, sign, place * MathF.Tau / signs.Length)).ToList()).ToList();
        foreach (var trio in Combos)
        {
            var combo = Spot($"{trio[0]} and what belongs to it", Middle).Add<WinCombo>();
            combo.Places = [.. trio.Select((sign, ring) => Array.IndexOf(Rings[ring], sign))];
            combo.Signs = [.. combo.Places.Select((place, ring) => images[ring][place])];
        }
        if (AreJoined)
            (dials[0].Takes, dials[1].Takes) = ([dials[1], dials[2]], [dials[2]]);
        Put("row", Blank.Part("row", width: 110, height: 330), new(Middle.X, Middle.Y - 245));
    }

    private static int SizeOf(int ring) => 800 - 220 * ring;

    private Dial Ring(int ring, int signs)
    {
        var picture = Put($"ring {ring}", Blank.Part($"ring-{ring}", width: SizeOf(ring), height: SizeOf(ring)), Middle, takesHits: true);
        picture.IsRound = true;
        var dial = picture.Object.Add<Dial>();
        dial.StepDegrees = 360f / signs;
        return dial;
    }

    private Image Sign(Dial dial, int ring, string name, float angle)
    {
        var ((x, y), half) = (MathF.SinCos(angle), SizeOf(ring) / 2f);
        return Put(name, Blank.Part(name, width: 80, height: 80), new(half + (half - 55) * x, half - (half - 55) * y), on: dial.Object);
    }
}

/// <summary>The bolt of the back door. Who gives what, and what goes with it?</summary>
public sealed class RoundBolt() : RingsBoard("RoundBoltIsOpen")
{
    protected override string[][] Rings { get; } =
        [["mole", "cat", "cow", "snail", "gull", "hen", "frog", "bee"], ["nail", "egg", "honey", "shoe", "milk", "button"], ["umbrella", "glass", "bread", "pan"]];

    protected override string[][] Combos { get; } = [["cow", "milk", "glass"], ["hen", "egg", "pan"], ["bee", "honey", "bread"]];
}

/// <summary>Four pieces of hose in their grooves. In the middle row a painted stripe runs through them, from tap to nozzle.</summary>
public sealed class CouplingsBoard : PuzzleDesign
{
    /// <summary>Where each piece begins, and where it belongs.</summary>
    private const string From = "eadf", To = "abcd";

    private static readonly WayMap Grooves = new(new(330, 220), across: 200, down: 210, """
            e - o - o
            |       |
        a - b - c - d
        |       |
        f - o - o
        """);

    protected override void Arrange()
    {
        var board = Field.Add<NodeMover>();
        (board.Marker, board.AudioManager, board.WinSound, board.FindsItsWay, board.MoveSeconds) = ("L22Puzz3Comp", Audio(InterfaceSounds.BrassLatch), Use(HouseSounds.LockOpens), true, 0.15f);
        Nodes(Grooves, 150, Blank.Part("open-place", width: 90, height: 60));
        for (var i = 0; i < From.Length; i++)
        {
            var piece = Put($"hose {i + 1}", Blank.Part($"hose-{i + 1}", width: 150, height: 90), Grooves.PlaceOf(From[i]), takesHits: true).Object.Add<Walker>();
            (piece.Home, piece.Answer) = (Grooves.Find(From[i]), Grooves.Find(To[i]));
        }
    }
}
