using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_8;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level08.GardenMaterials;

namespace BrindleCove.Content.Pell1.Level08;

/// <summary>The lid of a suitcase: the swallow sits in the pond, the fish lies in the nest, and only a gear leads
/// across.</summary>
public sealed class GearBoard : PuzzleDesign
{
    private const int Tile = 150, Cup = 8, Nest = 5, Pond = 2;

    private const string FishOutline = "M-50 0C-30 -34 14 -34 32 -4L54 -26L54 26L32 4C14 34 -30 34 -50 0Z";

    private static readonly SKPoint Middle = new(630, 430);

    /// <summary>The pond's field, the nest's field, and the cup of the gear.</summary>
    private static readonly SKPoint[] Places =
        [new(290, 600), new(460, 600), new(290, 770), new(460, 770), new(800, 90), new(970, 90), new(800, 260),
            new(970, 260), new(460, 430)];

    private static readonly (int From, int To)[] Ways = [(0, 1), (0, 2), (1, 3), (2, 3), (4, 5), (4, 6), (5, 7), (6, 7)];

    /// <summary>Larger than a tile, so that one sees at once where it is.</summary>
    private static readonly Sculpture Water = new Sculpture(c =>
    {
        c.Ball(Makings.Glass(new(70, 150, 176)), default, new Vector3(10.4f, 1, 10.4f));
        for (var i = 0; i < 17; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 17);
            c.Ball(Slate.Lit(i * 5 % 4 * 0.08f), new(sin * 10.6f, 0, cos * 10.6f), new Vector3(1.9f + i % 3 * 0.3f, 1.6f, 1.5f));
        }
        foreach (var (x, z) in new[] { (-3f, 2f), (4, -3) })
            c.Ball(Makings.Glaze(new(104, 150, 80)), new(x, -1, z), new Vector3(2.6f, 0.3f, 2.4f));
        c.Blossom(new(Petal, Grain.Paper), Makings.Glaze(Honey), new(-3, -1.6f, 2), 2, 6, 0, -80);
    }).Seen(0, 74);

    private static readonly Sculpture Straw = new Sculpture(c =>
    {
        var dice = new Dice(new SKRect(0, 0, 20, 20));
        c.Ball(Hemp.Lit(-0.6f), default, new Vector3(9, 1, 9));
        for (var i = 0; i < 110; i++)
        {
            var (turn, far, high) = (i * 2.4f, dice.Between(7, 10.6f), dice.Between(0.6f, 3.6f));
            Vector3 At(float more) => new(MathF.Sin(turn + more) * far, -high, MathF.Cos(turn + more) * far);
            c.Bend(Hemp.Lit(dice.Between(-0.34f, 0.14f)), 0.34f, 0.2f, 0, At(-0.4f), At(0), At(dice.Between(0.3f, 0.5f)));
        }
        foreach (var (x, z) in new[] { (-2.4f, 1f), (2.4f, 1.6f), (0.2f, -2.6f) })
            c.Ball(Makings.Glaze(new(196, 214, 214)), new(x, -2, z), new Vector3(1.9f, 1.7f, 2.5f));
    }).Seen(0, 74);

    internal static readonly Painting Plate = BoardPlate.Of("gear-board-plate", GardenLight.Tunnel, p =>
    {
        p.Plate(new SKRect(150, 4, 1110, 856), Material.Brass.Lit(-0.1f), 40, 9);
        foreach (var (field, paint) in new[] { (new SKRect(196, 506, 554, 850), new SKColor(62, 124, 146)),
            (new(706, 10, 1064, 354), new(96, 132, 84)) })
        {
            p.Form(field, Material.Leather.Of(new(120, 70, 50)), 26);
            p.Shape(field.Shrink(12), new(paint, Grain.Leather), 20);
            p.Hollow(field.Shrink(12), 16, 20);
        }
        var ink = Material.Brass.Color.Lit(-0.6f);
        // The way of the cup, and those who know theirs.
        p.MetalRing(Middle.X, Middle.Y, 186, 154, Material.Brass.Lit(-0.34f));
        for (var i = 0; i < 36; i++)
            using (p.At(Middle.X, Middle.Y, i * 10))
                p.Line(0, -181, 0, i % 3 == 0 ? -159 : -172, ink, 3);
        foreach (var (x, y, size) in new[] { (250f, 330f, 56f), (330, 226, 70), (436, 132, 84), (572, 74, 98) })
            using (p.At(x, y, 50))
                p.Swallow(0, 0, size, ink, 2);
        using (var swims = Paths.Parse(FishOutline))
            foreach (var (x, y, size) in new[] { (1030f, 470f, 0.5f), (980, 590, 0.62f), (880, 700, 0.76f), (732, 776, 0.9f) })
                p.Engrave(swims, x, y, size, ink, -34, 2);
        // Beside the gear the cup has its two seats.
        foreach (var seat in new[] { Places[Cup], new SKPoint(630, 260) })
        {
            using var ring = Paths.Circle(seat.X, seat.Y, 84);
            p.Fill(ring, Material.Brass.Color.Lit(-0.66f));
            p.Sink(ring, 5);
        }
        p.PutAt(Water, Places[Pond].X, Places[Pond].Y, 8.6f, Footing.Free);
        p.PutAt(Straw, Places[Nest].X, Places[Nest].Y, 8.4f, Footing.Free);
        // Who belongs where: the plates stand beside the two places, which the tiles cover at first.
        foreach (var (sign, goal) in new[] { (new SKRect(1074, 24, 1244, 156), Places[Nest]),
            (new(16, 704, 186, 836), Places[Pond]) })
        {
            p.Plate(sign, Material.Brass.Lit(0.12f), 22, 6);
            var way = MathF.Sign(goal.X - sign.MidX);
            foreach (var y in new[] { sign.Top + 18, sign.Bottom - 18 })
                p.Ball(sign.MidX - way * 66, y, 7, Material.Brass.Lit(-0.1f));
            p.Line(Paths.Parse($"M{sign.MidX + way * 36} {goal.Y}L{sign.MidX + way * 68} {goal.Y}"
                + $"M{sign.MidX + way * 52} {goal.Y - 16}L{sign.MidX + way * 70} {goal.Y}"
                + $"L{sign.MidX + way * 52} {goal.Y + 16}"),
                ink, 8);
        }
        p.Swallow(1180, Places[Nest].Y, 82, ink, 2);
        using (var fish = Paths.Parse(FishOutline))
            p.Engrave(fish, 82, Places[Pond].Y, 0.8f, ink, 0, 2);
    });

    private static readonly Painting Gear = Cutout.Piece("gear-board-gear", 520, 520, p =>
    {
        using (p.At(260, 260))
        {
            p.Form("M-180 -44L0 -44L0 44L-180 44Z", Material.Steel, 6, 6);
            p.Cog(0, 0, 108, 14, Material.Steel.Lit(0.05f));
            p.Ball(0, 0, 34, Material.Brass);
            using var cup = Paths.Circle(-170, 0, 86);
            p.Form(cup, Material.Steel.Lit(0.1f), 6, 6);
            using var well = Paths.Circle(-170, 0, 76);
            p.Shape(well, Material.Leather.Of(new(110, 66, 48)));
            p.Sink(well, 5);
        }
    }, brightness: 0.95f);

    private static readonly Painting Goal = Cutout.Piece("gear-board-goal", Tile, Tile, p =>
    {
        using var edge = Paths.Box(new SKRect(18, 18, Tile - 18, Tile - 18), 18);
        p.Line(edge, new(255, 226, 140), 6);
        p.Shining(edge);
    }, brightness: 1);

    private static readonly Painting Light = Knobs.Halo("gear-board-light", 150, new(255, 214, 120));

    protected override void Arrange()
    {
        Put(Plate);
        var board = Field.Add<GearCase>();
        (board.Marker, board.AudioManager, board.WinSound) = (LevelManager_8.GearBoardSolved,
            Audio(InterfaceSounds.WoodKnock, HouseSounds.GearTurns), Use(HouseSounds.LockOpens));
        (board.Cup, board.First, board.Second) = (Cup, 1, 6);
        var gear = Put("gear", Gear, Middle).Object.Add<CaseGear>();
        gear.Arm = new(-170, 0);
        Grip(gear.Object, new SKRectI(150, 150, 370, 370));
        var nodes = Places.Select((place, i) => Touchable($"place {i}", place, Tile, Tile).Add<Stop>()).ToList();
        foreach (var node in nodes)
            node.Light = Unlit("light", Goal, new(Tile / 2f, Tile / 2f), node.Object);
        foreach (var (from, to) in Ways)
        {
            nodes[from].Ways.Add(to);
            nodes[to].Ways.Add(from);
        }
        foreach (var (name, home, answer) in new[] { ("swallow", Pond, Nest), ("fish", Nest, Pond),
            ("tile 0", 0, 0), ("tile 7", 7, 4) })
        {
            var tile = Put(name, TileOf(name), Places[home], takesHits: true).Object.Add<Walker>();
            (tile.Home, tile.Answer, tile.StandsAnywhere) = (home, answer, name.StartsWith("tile", StringComparison.Ordinal));
            Glows(tile, Light);
        }
    }

    private static Painting TileOf(string name) => Cutout.Piece($"gear-board-{name.Replace(' ', '-')}", Tile, Tile, p =>
    {
        var tile = new SKRect(8, 6, Tile - 10, Tile - 12);
        p.Shadow(tile, 7, 0.7f, 18);
        p.Form(tile,
            Material.Leather.Of(name switch { "swallow" => new(226, 196, 140),
                "fish" => new(150, 190, 200), _ => new(150, 92, 62) }),
            18);
        if (name == "swallow")
            p.Swallow(tile.MidX, tile.MidY, 104, new(60, 46, 66), 2);
        else if (name == "fish")
            Fish(p, tile.MidX, tile.MidY);
        else
            p.Sink(tile.Shrink(16), 3, 12);
    }, brightness: 0.95f);

    private static void Fish(Painter p, float x, float y) =>
        p.Form(Paths.Parse(FishOutline, x, y, 0.95f),
            Enamel(new(214, 110, 70)), 3, 2);
}
