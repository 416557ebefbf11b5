using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_22;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level22;

public sealed partial class Level22Scene
{
    private Puzzle bolt = null!;

    /// <summary>It is bolted on this side. Behind it lies the fence.</summary>
    private void BackDoor()
    {
        var (outside, inside) = (WayAt(yard, "out to the fence", fence, YardRoom.BackDoor).Hidden(), WayAt(fence, "in by the back door", yard, FenceRoom.DoorAt).Hidden());
        var noHandle = fence.Area("iron door", FenceRoom.DoorAt).Says(Line(28));
        var rings = yard.Area("round bolt", YardRoom.BackDoor).Refuses("Pell_L22_NotStuck", OilCan, Mallet, Crowbar).Refuses("Pell_L22_RingsTurn");
        var (shut, open, shutOutside, openOutside) = (yard.Part(YardRoom.Bolted), yard.Part(YardRoom.Open).Hidden(), fence.Part(FenceRoom.Door), fence.Part(FenceRoom.OpenDoor).Hidden());
        bolt = Puzzle(4, rings, RoundBolt.Plate, new RoundBolt()).Tips("Pell_L22_Hint_Puzzle_4", "Pell_L22_Hint_Puzzle_4_2");
        bolt.Says(bolt.Manager.OnPuzzleOpened, Line(60));
        bolt.Solved.Calls(script.BackDoorIsOpen);
        StepsOn(33, yard.Group("back door")).Automatic().Sounds(HouseSounds.DoorOpen).Hides(rings, noHandle, shut, shutOutside).Shows(outside, inside, open, openOutside);
    }
}

/// <summary>Who gives what, and what goes with it? Three rings turn by hand, and three lenses show where they should meet.</summary>
public sealed class RoundBolt : PuzzleDesign
{
    private const int SignSize = 90, Inset = 55;

    private static readonly SKPoint Middle = new(630, 440);

    private static readonly Material[] Metals = [Material.Steel.Of(new(116, 156, 168)), Material.Brass, Material.Copper];

    private static readonly SKColor[] Inks = [new(30, 78, 104), new(146, 74, 24), new(150, 42, 44)];

    public static Painting Plate { get; } = BoardPlate.Of("round-bolt-plate", YardView.Light, p =>
    {
        p.Plate(new SKRect(-20, -20, 1280, 880), Makings.Glaze(new(78, 134, 118)), 4, 4);
        p.Rivets(new SKRect(20, 20, 1240, 840), 30, 13, Material.Steel);
        using var well = Paths.Circle(630, 440, 409);
        p.Fill(well, new SKColor(18, 34, 48));
        p.Sink(well, 8);
        p.Form(Paths.Rect(1030, 396, 240, 88), Material.Steel.Lit(0.1f), 10);
    });

    /// <summary>From the outermost ring on: its signs, clockwise from the row.</summary>
    private static readonly string[][] Rings =
        [["mole", "cat", "cow", "snail", "seagull", "chicken", "frog", "bee"], ["nails", "big-egg", "honeypot", "converse-shoe", "milk-carton", "shirt-button"], ["umbrella", "glass-shot", "bread", "saucepan"]];

    /// <summary>Three signs that belong together, one on every ring.</summary>
    private static readonly string[][] Combos = [["cow", "milk-carton", "glass-shot"], ["chicken", "big-egg", "saucepan"], ["bee", "honeypot", "bread"]];

    protected override void Arrange()
    {
        var board = Field.Add<RotateComboManager>();
        (board.Marker, board.AudioManager, board.WinSound) = (LevelManager_22.RoundBoltOpen, Audio(HouseSounds.GearTurns), Use(HouseSounds.LockOpens));
        var dials = Rings.Select((signs, ring) => Ring(ring, signs.Length)).ToList();
        var signs = Rings.Select((names, ring) => names.Select((name, place) => Sign(dials[ring], ring, name, place)).ToList()).ToList();
        foreach (var trio in Combos)
        {
            var combo = Spot($"{trio[0]} and what belongs to it", Middle).Add<WinCombo>();
            combo.Signs = [.. trio.Select((sign, ring) => signs[ring][Array.IndexOf(Rings[ring], sign)])];
        }
        Put("row", Lenses, new(Middle.X, Middle.Y - 245));
    }

    private static int SizeOf(int ring) => 800 - 220 * ring;

    private Dial Ring(int ring, int signs)
    {
        var picture = Put($"ring {ring}", RingLook(ring, SizeOf(ring)), Middle, takesHits: true);
        picture.IsRound = true;
        var dial = picture.Object.Add<Dial>();
        dial.StepDegrees = 360f / signs;
        return dial;
    }

    private RingPlace Sign(Dial dial, int ring, string name, int place)
    {
        var ((x, y), half) = (MathF.SinCos(place * MathF.Tau / Rings[ring].Length), SizeOf(ring) / 2f);
        var sign = Put(name, SignLook(name), new(half + (half - Inset) * x, half - (half - Inset) * y), on: dial.Object).Object.Add<RingPlace>();
        (sign.Ring, sign.Place) = (dial, place);
        return sign;
    }

    /// <summary>It turns, so its light comes from all sides. Where a sign was, a dent stays.</summary>
    private static Painting RingLook(int ring, int size) => Cutout.Piece($"bolt-ring-{ring}", size, size, p =>
    {
        var (half, metal, signs) = (size / 2f, Metals[ring].Color, 8 - ring * 2);
        using var disc = Paths.Circle(half, half, half - 3);
        p.Shape(disc, Metals[ring], depth: 0);
        foreach (var (inset, colour, width) in new[] { (7f, metal.Lit(0.4f), 7f), (14, metal.Lit(-0.3f), 4) })
        {
            using var line = Paths.Circle(half, half, half - inset);
            p.Line(line, colour, width);
        }
        for (var i = 0; i < signs; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / signs);
            using var dent = Paths.Circle(half + (half - Inset) * sin, half - (half - Inset) * cos, 42);
            p.Fill(dent, metal.Lit(-0.45f));
            var (x, y) = MathF.SinCos((i + 0.5f) * MathF.Tau / signs);
            using var grip = Paths.Circle(half + (half - Inset) * x, half - (half - Inset) * y, 11);
            p.Fill(grip, metal.Lit(0.34f));
        }
    }, brightness: 0.95f);

    /// <summary>Enamel, upright where the lenses are.</summary>
    private static Painting SignLook(string sign)
    {
        var ring = Array.FindIndex(Rings, signs => signs.Contains(sign));
        var turn = Array.IndexOf(Rings[ring], sign) * 360f / Rings[ring].Length;
        return SignOf(sign, Inks[ring], turn);
    }

    private static Painting SignOf(string sign, SKColor ink, float turn) => Cutout.Piece($"bolt-{sign}", SignSize, SignSize, p =>
    {
        using var disc = Paths.Circle(SignSize / 2f, SignSize / 2f, 40);
        p.Fill(disc, new SKColor(244, 234, 210));
        p.Line(disc, ink, 4);
        using (p.At(SignSize / 2f, SignSize / 2f, turn))
            p.Cut(sign, 0, 0, 60, ink);
    }, brightness: 1);

    /// <summary>Three round windows in a brass bar, from the rim to the middle.</summary>
    private static readonly Painting Lenses = Cutout.Piece("bolt-lenses", 132, 342, p =>
    {
        using var bar = Paths.Make(b => b.AddRoundRect(new SKRoundRect(new SKRect(8, 8, 124, 334), 58)));
        p.Line(bar, new SKColor(20, 30, 44).Fade(0.5f), 16);
        p.Line(bar, Material.Brass.Color.Lit(0.3f), 9);
        for (var i = 0; i < 3; i++)
        {
            using var lens = Paths.Circle(66, 61 + i * 110, 48);
            p.Line(lens, Material.Brass.Color.Lit(0.42f), 6);
            p.Fill(lens, new SKColor(255, 250, 220).Fade(0.14f));
        }
    });
}
