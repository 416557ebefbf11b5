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

    private static readonly SKPoint Middle = new(630, 430);

    /// <summary>The pond's field, the nest's field, and the cup of the gear.</summary>
    private static readonly SKPoint[] Places =
        [new(290, 600), new(460, 600), new(290, 770), new(460, 770), new(800, 90), new(970, 90), new(800, 260),
            new(970, 260), new(460, 430)];

    private static readonly (int From, int To)[] Ways = [(0, 1), (0, 2), (1, 3), (2, 3), (4, 5), (4, 6), (5, 7), (6, 7)];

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
        // Beside the gear the cup has its two seats.
        foreach (var seat in new[] { Places[Cup], new SKPoint(630, 260) })
        {
            using var ring = Paths.Circle(seat.X, seat.Y, 84);
            p.Fill(ring, Tone.Shade.Fade(0.5f));
            p.Sink(ring, 5);
        }
        Pool(p, Places[Pond]);
        Twigs(p, Places[Nest]);
        // Who belongs where: the plates stand beside the two places, which the tiles cover at first.
        var ink = Material.Brass.Color.Lit(-0.6f);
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
        using (var fish = Paths.Parse("M-50 0C-30 -34 14 -34 32 -4L54 -26L54 26L32 4C14 34 -30 34 -50 0Z"))
            p.Engrave(fish, 82, Places[Pond].Y, 0.8f, ink, 0, 2);
    });

    private static readonly Painting Gear = Cutout.Of("gear-board-gear", 520, 520, p =>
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

    private static readonly Painting Goal = Cutout.Of("gear-board-goal", Tile, Tile, p =>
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
        (board.Marker, board.AudioManager, board.WinSound) = ("Bg1SuitCase1stPuzzleCompleted",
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

    private static Painting TileOf(string name) => Cutout.Of($"gear-board-{name.Replace(' ', '-')}", Tile, Tile, p =>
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
        p.Form(Paths.Parse("M-50 0C-30 -34 14 -34 32 -4L54 -26L54 26L32 4C14 34 -30 34 -50 0Z", x, y, 0.95f),
            Enamel(new(214, 110, 70)), 3, 2);

    private static void Pool(Painter p, SKPoint place)
    {
        for (var i = 0; i < 4; i++)
            using (var ring = Paths.Circle(place.X, place.Y, 18 + i * 15))
                p.Line(ring, new SKColor(190, 236, 240).Fade(0.85f - i * 0.16f), 5);
    }

    private static void Twigs(Painter p, SKPoint place)
    {
        for (var i = 0; i < 26; i++)
            using (p.At(place.X, place.Y, i * 47))
                p.Line(-34, 44 + i % 3 * 7, 36, 38 + i % 4 * 7, new SKColor(190, 146, 90).Lit(i % 3 * 0.12f - 0.1f), 7);
    }
}
