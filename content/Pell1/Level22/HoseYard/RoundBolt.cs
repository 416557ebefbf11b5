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

    /// <summary>Painted iron, and the bowls in which the figures stand.</summary>
    internal static readonly Material[] Paints = [Makings.Glaze(new(70, 138, 178)), Makings.Glaze(new(240, 178, 66)), Makings.Glaze(new(222, 92, 66))];

    private static readonly Material[] Bowls = [Makings.Glaze(new(30, 78, 122)), Makings.Glaze(new(30, 88, 100)), Makings.Glaze(new(30, 88, 100))];

    private static readonly Material Door = Makings.Glaze(new(84, 160, 140));

    public static Painting Plate { get; } = BoardPlate.Of("round-bolt-plate", YardView.Light, p =>
    {
        p.Fill(Paths.Rect(0, 0, CloseUp.Width, CloseUp.Height), new(40, 74, 82));
        p.Sculpt((c, plan) =>
        {
            for (var i = 0; i < 7; i++)                                                                          // the back door, and what bolts it
                plan.Slab(c, Door.Lit(i % 2 * 0.06f), SKRect.Create(i * 190 - 40, -60, 184, 980), -4, 0, 0.7f);
            foreach (var y in new[] { 86f, 794 })
            {
                plan.Slab(c, Makings.Brass.Lit(-0.1f), new(-40, y - 34, 1300, y + 34), -2, 1.2f, 0.6f);
                foreach (var x in new[] { 52f, 196, 1064, 1208 })
                    plan.Disc(c, Makings.Brass.Lit(0.1f), x, y, 13, 0, 2, 0.5f);
            }
            plan.Slab(c, Makings.Steel.Lit(0.2f), new(980, 396, 1330, 484), 0, 3.4f, 1.2f);
            plan.Slab(c, Makings.Brass, new(1120, 366, 1186, 514), 0, 4.6f, 1.2f);
            plan.Disc(c, Makings.Brass.Lit(0.06f), Middle.X, Middle.Y, 432, 0, 3, 1);
            plan.Disc(c, Makings.Dark, Middle.X, Middle.Y, 410, 1, 8, 0.4f, cut: true);
        });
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
        var (half, signs) = (size / 2f, 8 - ring * 2);
        using (var disc = Paths.Circle(half, half, half - 5))
            p.Shadow(disc, 8, 0.6f);
        p.Sculpt(half, half, (c, plan) =>
        {
            plan.Disc(c, Paints[ring], 0, 0, half - 6, 0, 2, 0.7f);
            for (var i = 0; i < signs; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / signs);
                plan.Bowl(c, Paints[ring].Lit(0.2f), (half - Inset) * sin, -(half - Inset) * cos, 46, 2, Bowls[ring]);
                var (x, y) = MathF.SinCos((i + 0.5f) * MathF.Tau / signs);
                c.Ball(Makings.Brass.Lit(0.14f), new((half - Inset) * x / 10, -(half - Inset) * y / 10, 2), 1.3f);
            }
        });
    }, brightness: 1);

    /// <summary>A figure of clay, upright where the lenses are.</summary>
    private static Painting SignLook(string sign)
    {
        var ring = Array.FindIndex(Rings, signs => signs.Contains(sign));
        var turn = Array.IndexOf(Rings[ring], sign) * 360f / Rings[ring].Length;
        return Cutout.Piece($"bolt-{sign}", SignSize, SignSize, p => p.Sculpt(SignSize / 2f, SignSize / 2f, (c, _) =>
        {
            using (c.At(0, 0, 0, roll: turn, scale: 0.52f))
                BoltFigures.Put(c, sign);
        }), brightness: 1);
    }

    /// <summary>Three windows in a brass frame, from the rim to the middle.</summary>
    private static readonly Painting Lenses = Cutout.Piece("bolt-lenses", 132, 342, p =>
    {
        p.Sculpt(66, 171, (c, plan) =>
        {
            plan.Loop(c, Makings.Brass.Lit(0.14f), Paths.Rect(-57, -162, 114, 324), 6, 1);
            for (var i = 0; i < 2; i++)
                foreach (var side in AnimalParts.Sides)
                    c.Rod(Makings.Brass.Lit(0.14f), 0.9f, 0.3f, 0, new(side * 5.4f, i * 11 - 5.5f, 1), new(side * 3, i * 11 - 5.5f, 1));
        });
    }, brightness: 1);
}
