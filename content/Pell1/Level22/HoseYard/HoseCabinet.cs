using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_22;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level22;

public sealed partial class Level22Scene
{
    private Puzzle couplings = null!;

    /// <summary>Four pieces of hose lock the cabinet in which the hose lies. A fireman's idea of safety.</summary>
    private void AtHoseCabinet()
    {
        var cabinet = ZoomShot(45, yard.Area("hose cabinet", YardRoom.Cabinet), HoseCabinetView.Ground);
        var hose = cabinet.Collectable(CoiledHose, HoseCabinetView.Hose).Hidden();
        var board = cabinet.Part(HoseCabinetView.Door).Refuses("Pell_L22_NotNailed", Crowbar).Refuses("Pell_L22_FourPieces");
        yard.BehindFromAfar(board, SKRectI.Create(250, 30, 740, 773), SKRectI.Create(917, 421, 178, 186), things: hose);
        couplings = Puzzle(3, board, HoseCabinetView.Ground, new CouplingsBoard()).Tips("Pell_L22_Hint_Puzzle_3", "Pell_L22_Hint_Puzzle_3_2");
        couplings.Solved.Calls(script.OnPuzzle3Completed);
        StepsIn(35, cabinet).Automatic().Sounds(HouseSounds.DoorOpen).Hides(board).Shows(hose);
    }

    /// <summary>Its end is loose until a band of steel holds it.</summary>
    private void InTheHose()
    {
        var hose = Container(4, CoiledHose, HosePanel.Ground);
        var mend = StepsIn(53, hose);
        var whole = Empties(CoiledHose, hose.Collectable(FuelHose, HosePanel.Mended).Hidden());
        var loose = hose.Part(HosePanel.Loose);
        mend.Drop(Clamp, HosePanel.Loose).Says(Line(38)).Sounds(HouseSounds.GearTurns).Plays(0.6f, clip => clip.Appear(whole, until: 0.4f).Vanish(loose, 0.2f, 0.5f));
    }
}

/// <summary>Red steel. Behind four couplings hangs what they are for.</summary>
internal sealed class HoseCabinetView() : YardView(995, 410, centimetre: 8.4f, above: 4, far: 300)
{
    private static readonly HoseCabinetView View = new();
    public static Painting Ground { get; } = View.Background("hose-cabinet-open");
    public static Painting Hose { get; } = View.Part("hose-in-its-cabinet");
    public static Painting Door { get; } = View.Part("door-with-couplings");

    protected override void Build(Set set)
    {
        set.Reach = 18;
        set.Shape(c =>
        {
            c.Block(YardClay.Fire.Lit(-0.24f), new(0, 0, -24), new(116, 96, 4), 1);
            foreach (var side in AnimalParts.Sides)
            {
                c.Block(YardClay.Fire, new(side * 60, 0, -8), new(7, 104, 36), 2.4f);
                c.Block(YardClay.Fire, new(0, side * 49, -8), new(126, 7, 36), 2.4f);
            }
            c.Rod(Brass, 2, 2, 0, new(0, -26, -22), new(0, -28, -2));
            c.Block(YardClay.Fire.Lit(0.1f), new(0, 24, -12), new(112, 3, 26), 1);
        });
        set.Put(Finds.Helmet, -36, 22.4f, -10, 20, scale: 1.1f);
        set.Put(Finds.RubberDuck, 38, 45, -8, -30, scale: 0.85f);
        set.Put(Finds.Bucket, -42, 45, -8, 10);
        set.Put(Finds.Sponge, 4, 45, -6, 10, scale: 1.2f);
        set.Apart("hose-in-its-cabinet", YardFinds.CoiledHose, 0, 14, -4, scale: 1);
        set.Apart("door-with-couplings", new(c =>
        {
            c.Block(YardClay.Fire, new(0, 0, 12), new(122, 100, 4), 2.4f);
            c.Block(White, new(0, 0, 14), new(106, 84, 3), 2);
            foreach (var (x, y, roll) in new[] { (-28f, -20f, 0f), (20, -20, 90), (-16, 16, 90), (26, 20, 0) })
                using (c.At(x, y, 18, roll: roll))
                {
                    c.Rod(YardFinds.Hose, 6.4f, 6.4f, 0, new(-14, 0, 0), new(14, 0, 0));
                    foreach (var side in AnimalParts.Sides)
                    {
                        c.Block(Brass, new(side * 15, 0, 0), new(8, 17, 15), 1);                                     // square nuts
                        c.Block(Brass.Lit(-0.2f), new(side * 20, 0, 0), new(3, 11, 11), 0.5f);
                    }
                    c.Block(White, new(0, 0, 6), new(3, 12.6f, 1.6f), 0.4f);
                }
        }), 0, 0, 0);
    }
}

/// <summary>A coil of red hose on wet stones.</summary>
internal sealed class HosePanel() : YardView(760, 900, centimetre: 13, above: 58, far: 200)
{
    private static readonly HosePanel View = new();
    public static Painting Ground { get; } = View.Background("hose-on-wet-stones");
    public static Painting Loose { get; } = View.Part("hose-with-a-loose-end");
    public static Painting Mended { get; } = View.Part("fuel-hose");

    protected override void Build(Set set)
    {
        set.Reach = 14;
        Cobbles(set, 8, 220, 180);
        set.Put(Finds.Snail, 34, 8, -18, 30, scale: 0.8f);
        set.Apart("hose-with-a-loose-end", Set.Lying(YardFinds.CoiledHose), 0, 8, 2, scale: 1.2f);
        set.Apart("fuel-hose", Set.Lying(YardFinds.FuelHose), 0, 8, 2, scale: 1.2f);
    }
}

/// <summary>Four pieces of hose in their grooves. In the middle row a painted stripe runs through them, from tap to nozzle.</summary>
public sealed class CouplingsBoard : PuzzleDesign
{
    /// <summary>Where each piece begins, and where it belongs.</summary>
    private const string From = "eadf", To = "abcd";

    private const int Wide = 196, High = 104;

    /// <summary>How far from its middle the stripe crosses each joint.</summary>
    private static readonly int[] Joints = [0, -24, 22, -10, 0];

    private static readonly WayMap Grooves = new(new(330, 220), across: 200, down: 210, """
            e - o - o
            |       |
        a - b - c - d
        |       |
        f - o - o
        """);

    /// <summary>Round the grooves, and round what they enclose.</summary>
    private static readonly SKPoint[][] Edges =
    [
        [new(468, 158), new(992, 158), new(992, 492), new(792, 492), new(792, 702), new(268, 702), new(268, 368), new(468, 368)],
        [new(592, 282), new(868, 282), new(868, 368), new(592, 368)],
        [new(392, 492), new(668, 492), new(668, 578), new(392, 578)],
    ];

    private static readonly Material Stripe = ClayPlates.Matt(new(252, 212, 76));

    private static Painting Plate { get; } = BoardPlate.Of("couplings-plate", YardView.Light, p =>
    {
        p.Sculpt((c, plan) =>
        {
            SKRect door = new(60, 50, 1200, 812);
            plan.Slab(c, YardClay.Fire, door, -3, 3, 2);
            plan.Screws(c, door, 17, 10, 3.4f);
            plan.Slab(c, ClayPlates.Matt(new(240, 226, 194)), new(96, 86, 1164, 776), 1, 6, 1.4f);
            plan.Ways(c, Grooves, ClayPlates.Matt(new(52, 104, 134)), 116, 0, floor: 3.4f);
            foreach (var edge in Edges)
                c.Rod(Brass, 0.7f, 0.7f, 0, [.. edge.Append(edge[0]).Select(at => plan.At(at.X, at.Y, 5.8f))]);
            for (var i = 0; i < 22; i++)        // rivets, all round
                c.Ball(Brass, plan.At(i < 14 ? 132 + i % 7 * 166 : i % 2 * 996 + 132, i < 7 ? 116 : i < 14 ? 746 : 226 + (i - 14) / 2 * 136, 6), new Vector3(0.9f, 0.9f, 0.6f));
            foreach (var (thing, x, y) in new[] { (Finds.Helmet, 290f, 226f), (Finds.Bucket, 986, 636) })        // what else a fireman needs
            {
                plan.Disc(c, ClayPlates.Gold, x, y, 84, 5, 7, 0.6f);
                plan.Disc(c, ClayPlates.Matt(new(206, 72, 58)), x, y, 74, 6, 7.6f, 0.5f);
                using (plan.From(c, x, y, 8))
                    c.Fit(thing, 10.4f);
            }
            foreach (var (from, to) in new[] { (104f, 262f), (1156, 998) })
            {
                var way = MathF.Sign(to - from);
                plan.Bend(c, Brass, 36, (from, 430, 6), (to - way * 26, 430, 6));
                plan.Bend(c, Brass.Lit(0.1f), 44, (to - way * 24, 430, 6), (to - way * 8, 430, 6));
                plan.Bend(c, Stripe, 7, (from, 430, 9.4f), (to - way * 30, 430, 9.4f));
            }
        });
        p.Canvas.Save();
        p.Canvas.Scale(1.024f, 1.024f, CloseUp.Width / 2f, CloseUp.Height / 2f);        // as near as the plate's face
        for (var i = 0; i < 14; i++)        // rain has run down from the rivets
        {
            var (x, y) = (132 + i % 7 * 166, i < 7 ? 124 : 754);
            using var rust = Paths.Polygon(new(x, y), new(x, y + (i < 7 ? 10 + i * 5 % 4 * 6 : 8)));
            p.SoftLine(rust, new SKColor(158, 84, 40).Fade(0.5f), 7, 3);
        }
        using (var grooves = Paths.Make(b =>
        {
            foreach (var edge in Edges)
                b.AddPoly(edge, true);
        }, SKPathFillType.EvenOdd))
        using (p.Inside(grooves))
        {
            using (var worn = Paths.Make(b =>
            {
                foreach (var (from, to) in Grooves.Ways)
                    b.AddPoly([Grooves.Places[from], Grooves.Places[to]], false);
            }))
                p.SoftLine(worn, new SKColor(150, 200, 216).Fade(0.3f), 30, 10);
            p.Canvas.Translate(5, 10);
            p.SoftLine(grooves, new SKColor(12, 26, 48).Fade(0.7f), 34, 8);
        }
        p.Canvas.Restore();
    });

    /// <summary>Red cloth between two couplings, and its part of the stripe.</summary>
    private static Painting Piece(int number) => Cutout.Piece($"hose-piece-{number}", Wide, High, p => p.Sculpt(Wide / 2f, High / 2f, (c, _) =>
    {
        const float radius = 3.7f;
        c.Rod(YardFinds.Hose, radius, radius, 0, new(-6, 0, 0), new(6, 0, 0));
        for (var i = 0; i < 7; i++)
            using (c.At(i * 2 - 6, 0, 0, turn: 90))
                c.Ring(YardFinds.Hose.Lit(-0.2f), default, radius, 0.12f);
        c.Bend(Stripe, 0.7f, 0.7f, 0, [.. Enumerable.Range(0, 9).Select(i =>
        {
            var part = i / 8f;
            var y = (Joints[number] + (Joints[number + 1] - Joints[number]) * part * part * (3 - 2 * part)) / 10;
            return new Vector3(i * 2.2f - 8.8f, y, MathF.Sqrt(radius * radius - y * y) + 0.3f);
        })]);
        foreach (var side in AnimalParts.Sides)
            using (c.At(side * 8, 0, 0, roll: 90))
            {
                c.Turned(Brass, "M0 -1.1L4.1 -1.1L4.1 1.1L0 1.1Z", 0.3f);
                c.Hoop(Brass.Lit(0.14f), side * 0.9f, 4.2f, 0.4f);
            }
    }), brightness: 1);

    protected override void Arrange()
    {
        Put(Plate);
        var board = Field.Add<NodeMover>();
        (board.Marker, board.AudioManager, board.WinSound, board.FindsItsWay, board.MoveSeconds) = (LevelManager_22.CouplingsBoardSolved, Audio(InterfaceSounds.BrassLatch), Use(HouseSounds.LockOpens), true, 0.15f);
        Nodes(Grooves, 150, OpenPlace);
        for (var i = 0; i < From.Length; i++)
        {
            var piece = Put($"hose {i + 1}", Piece(i), Grooves.PlaceOf(From[i]), takesHits: true).Object.Add<Walker>();
            (piece.Home, piece.Answer) = (Grooves.Find(From[i]), Grooves.Find(To[i]));
        }
    }

    private static Painting OpenPlace { get; } = Cutout.Piece("open-groove", 90, 60, p =>
    {
        using var light = Paths.Oval(Paths.Rect(14, 12, 62, 36));
        p.SoftFill(light, new SKColor(255, 236, 160).Fade(0.8f), 7);
    });
}
