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

    private static Painting Plate { get; } = BoardPlate.Of("couplings-plate", YardView.Light, p =>
    {
        p.Sculpt((c, plan) =>
        {
            SKRect door = new(60, 50, 1200, 812);
            plan.Slab(c, YardClay.Fire, door, -3, 3, 2);
            plan.Screws(c, door, 17, 10, 3.4f);
            plan.Slab(c, Glaze(new(232, 222, 196)), new(96, 86, 1164, 776), 1, 6, 1.4f);
            plan.Ways(c, Grooves, Glaze(new(58, 112, 140)), 116, 0, floor: 3.4f);
        });
        p.Put(Nozzle!.Seen(0, 0), 172, 470, Nozzle.High(3.4f), Footing.Free);
        using (p.At(1092, 430, 180))
            p.Put(Nozzle.Seen(0, 0), 0, 40, Nozzle.High(3.4f), Footing.Free);
    });

    private static Sculpture Nozzle { get; } = new(c =>
    {
        c.Rod(Brass, 9, 9, 0, new(-10, -12, 0), new(12, -12, 0));
        c.Rod(Brass.Lit(0.14f), 11, 11, 0, new(12, -12, 0), new(17, -12, 0));
        c.Rod(Glaze(new(250, 206, 70)), 2.2f, 2.2f, 0, new(-9, -12, 8.6f), new(17, -12, 10.4f));
    });

    /// <summary>Red cloth between two couplings, and its part of the stripe.</summary>
    private static Painting Piece(int number) => Cutout.Piece($"hose-piece-{number}", Wide, High, p =>
    {
        p.Form(Paths.Rect(16, 16, Wide - 32, High - 36), YardFinds.Hose, 20);
        using (p.Inside(Paths.Rect(18, 16, Wide - 36, High - 36)))
        {
            var (from, to) = (High / 2f - 2 + Joints[number], High / 2f - 2 + Joints[number + 1]);
            using var stripe = Paths.Make(b =>
            {
                b.MoveTo(10, from);
                b.CubicTo(Wide * 0.45f, from, Wide * 0.55f, to, Wide - 10, to);
            });
            p.Line(stripe, new SKColor(252, 212, 76), 15);
        }
        foreach (var x in new[] { 4f, Wide - 28 })
            p.Form(Paths.Rect(x, 8, 24, High - 20), Material.Brass, 6);
    });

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
