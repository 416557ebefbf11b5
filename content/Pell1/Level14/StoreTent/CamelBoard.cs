using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_14;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level14;

/// <summary>A thirsty camel. It takes one step, and then two to the side.</summary>
public sealed class CamelBoard : PuzzleDesign
{
    private const float Cell = 140;

    /// <summary>For each well, and a move takes one.</summary>
    private const int Drops = 4;

    /// <summary>From S to the water at 1, 2 and 3. Rocks stand at #.</summary>
    internal static readonly string[] Squares = [".....3", "2....#", "#...1#", "......", "S..##."];

    private static readonly WayMap Desert = Strides(WayMap.Cells(new(280, 150), Cell, Squares));

    /// <summary>Sand of two dunes.</summary>
    private static readonly Material Light = new(new(244, 206, 138), Grain.Stone, 1, 0.3f), Dark = new(new(230, 164, 98), Grain.Stone, 1, 0.3f), Lid = Makings.Glaze(new(172, 66, 56));

    internal static Painting Plate { get; } = BoardPlate.Of("desert-plate", CatcherLight.StoreTent, p =>
    {
        var field = Paths.Rect(210, 80, Cell * 6, Cell * 5);
        p.Sculpt((c, plan) =>
        {
            plan.Slab(c, Lid, new(60, 26, 1200, 838), -3, 3, 2);
            foreach (var (x, y) in new[] { (60f, 26f), (1112, 26), (60, 750), (1112, 750) })
            {
                plan.Slab(c, Makings.Brass, SKRect.Create(x - 5, y - 5, 98, 98), -2, 4, 1);
                plan.Disc(c, Makings.Brass.Lit(0.14f), x + 44, y + 44, 14, 3, 5.2f, 0.6f);
            }
            plan.Slab(c, Material.Oak with { Carved = 1 }, field.Shrink(-26), 1, 4.6f, 1.2f);
            plan.Slab(c, Lid.Lit(-0.5f), field.Shrink(-2), 2, 8, 0.4f, cut: true);
            for (var i = 0; i < 30; i++)
                plan.Slab(c, (i + i / 6) % 2 == 0 ? Light : Dark, field.Cell(i, 6, 5, 2), 1.6f, 3.8f, 0.9f);
            // So it goes, from below: one, and two to the side.
            foreach (var (x, way) in new[] { (136f, 1), (1124f, -1) })
                foreach (var (dx, dy) in new[] { (-22f, 90f), (22, 90), (22, 34), (22, -22) })
                    foreach (var side in AnimalParts.Sides)
                        c.Ball(Makings.Brass.Lit(0.2f), plan.At(x + way * dx + side * 8, 410 + dy, 3), new Vector3(0.72f, 1.4f, 0.6f));
        });
    });

    /// <summary>Where the map has a wall.</summary>
    private static IEnumerable<SKPoint> Rocks => Squares.Index().SelectMany(row => row.Item.Index().Where(cell => cell.Item == '#')
        .Select(cell => new SKPoint(280 + cell.Index * Cell, 150 + row.Index * Cell)));

    /// <summary>The lid as it lies there, before anybody plays.</summary>
    internal static Painting Ground { get; } = BoardPlate.Of("camel-ground", CatcherLight.StoreTent, p => p.Blurred(StoreTentRoom.Ground, -1640, -1500, 2.2f));

    internal static Painting Traveller { get; } = Cutout.Piece("camel", 150, 160, p => p.Put(Camel.Thirsty.Seen(58, 14), 76, 150, 138), brightness: 0.95f);

    private static readonly Painting Resting = Cutout.Piece("camel-lying-down", 150, 160, p => p.Put(Camel.LyingDown.Seen(58, 14), 76, 150, 92), brightness: 0.95f);

    private static readonly Painting Drop = Cutout.Piece("camel-drop", 44, 52, p => p.PutAt(new Sculpture(c =>
    {
        Material water = new(new(62, 150, 214), Grain.None, 1, 0, 1);
        c.Ball(water, default, new Vector3(5, 5, 3.4f));
        c.Rod(water, 3.6f, 0.4f, 1.6f, new(0, -2, 0), new(0, -11, 0));
        c.Ball(Makings.Glass(new(220, 244, 255)), new(-1.6f, 0.6f, 3), new Vector3(1.1f, 1.7f, 0.6f));
    }).Seen(), 22, 34, 2.7f, Footing.Free), brightness: 1);

    /// <summary>In the sand. It goes up.</summary>
    private static readonly Painting Print = Cutout.Piece("camel-print", 70, 80, p =>
    {
        foreach (var (x, y) in new[] { (22f, 52f), (48, 28) })
            foreach (var side in new[] { -1, 1 })
                using (var toe = Paths.Oval(Paths.Rect(x + side * 5 - 5, y - 10, 10, 20)))
                {
                    p.Fill(toe, new SKColor(92, 48, 28).Fade(0.75f));
                    p.Sink(toe, 2);
                }
    }, brightness: 1);

    /// <summary>Where a camel has drunk, something was spilt.</summary>
    private static readonly Painting Tuft = Cutout.Piece("camel-tuft", 110, 90, p => p.PutAt(new Sculpture(c =>
    {
        for (var i = -5; i <= 5; i++)
            c.Bend(new(new SKColor(98, 156, 70).Lit(i % 3 * 0.1f), Grain.Cloth), 1.5f, 0.4f, 0, new(i * 1.3f, 0, i % 2 * 2), new(i * 1.9f, -6 - i % 2 * 2, i % 2 * 2), new(i * 3.1f, -13 + MathF.Abs(i) * 1.1f, i % 3 * 2));
        c.Ball(Makings.Glaze(Makings.Red), new(2, -13, 4), 1.9f);
        c.Ball(Makings.Glaze(Makings.Straw), new(2, -13, 5.6f), 0.9f);
    }).Seen(0, 20), 55, 78, 4, Footing.Lying), brightness: 0.95f);

    /// <summary>Full to the cork.</summary>
    private static Sculpture WaterSkin { get; } = new(c =>
    {
        Material blue = new(new(62, 134, 186), Grain.Leather, 1, 0.6f, 0.4f);
        c.Ball(blue, new(0, -8, 0), new Vector3(9, 8, 6));
        c.Rod(blue, 4, 2.4f, 3, new(0, -13, 0), new(0, -20, 0));
        c.Turned(Material.Oak.Lit(0.2f), "M0 -20L2 -20L2.2 -24L0 -24Z", 0.4f);
        c.Bend(Material.Leather, 0.7f, 0.7f, 0, new(-8, -10, 0), new(-12, -20, 0), new(-3, -20, 0));
        c.Ball(Makings.Glass(new(190, 232, 250)), new(0, -7, 5.6f), new Vector3(2.4f, 3.4f, 1));
        c.Ball(Makings.Glass(new(190, 232, 250)), new(0, -10.4f, 5.4f), new Vector3(1.1f, 1.8f, 0.8f), join: 1);
    });

    internal static Painting Skin { get; } = Cutout.Piece("water-skin", 100, 100, p => p.Put(WaterSkin.Seen(-14, 20), 50, 88, 74), brightness: 0.95f);

    private static Painting RockPainting(int number) => Cutout.Piece($"camel-rock-{number}", 150, 150, p => p.PutAt(Rock(number).Seen(number * 40, 52), 75, 109, 2.5f), brightness: 0.95f);

    /// <summary>On a square to which the camel can go.</summary>
    private static readonly Painting Open = Cutout.Piece("camel-can-go", (int)Cell, (int)Cell, p => p.Later(q =>
    {
        using var square = Paths.Box(Paths.Rect(12, 12, Cell - 24, Cell - 24), 8);
        q.Line(square, new SKColor(255, 200, 90).Fade(0.4f), 18);
        q.Line(square, new(255, 244, 190), 6);
    }), brightness: 1);

    private static Sculpture Rock(int number) => new(c =>
    {
        for (var i = 0; i < 4; i++)
            using (c.At(i % 2 * 14 - 7, -6 - i % 3 * 4, i / 2 * 12 - 6, i * 34 + number * 20, i * 7 - 8, i * 9 - 12))
                c.Block(new(new SKColor(176, 92, 70).Lit(i % 3 * 0.09f - 0.06f), Grain.Stone), default, new(19, 14 + i % 2 * 7, 16), 3);
    });

    protected override void Arrange()
    {
        var board = Field.Add<CamelGridSys>();
        (board.Marker, board.AudioManager, board.WinSound, board.MoveSeconds) = (LevelManager_14.CamelBoardSolved, Audio(InterfaceSounds.WoodKnock), Use(HouseSounds.LockOpens), 0.75f);
        Put(Plate);
        Nodes(Desert, Cell, Open);
        board.Cell = Cell;
        board.Prints = [.. Enumerable.Range(0, 3 * Drops * 3).Select(print => Unlit($"print {print}", Print, default))];
        board.Rocks = [.. Rocks.Select((place, rock) => Put($"rock {rock}", RockPainting(rock), place, takesHits: true).Object.Add<CamelRock>())];
        board.Wells = [.. "123".Select(Desert.Find)];
        board.Tufts = [.. "12".Select(well => Unlit($"tuft {well}", Tuft, Desert.PlaceOf(well) + new SKPoint(0, 22)))];
        board.Water = Put("water skin", Skin, Desert.PlaceOf('1')).Object.Add<Token>();
        board.Standing = Put("camel", Traveller, Desert.PlaceOf('S'), takesHits: true);
        board.Camel = board.Standing.Object.Add<Walker>();
        board.Lying = Unlit("lying down", Resting, new(Traveller.Width / 2f, Traveller.Height / 2f), board.Camel.Object);
        board.Thirst = Spot("thirst", new(1136, 635)).Add<CamelThirst>();
        board.Thirst.Drops = [.. Enumerable.Range(0, Drops).Select(drop => Put($"drop {drop}", Drop, new(1136, 560 + 50 * drop)))];
        (board.Water.Home, board.Camel.Home) = (board.Wells[0], Desert.Find('S'));
        board.Water.Answer = board.Camel.Answer = board.Wells[^1];
    }

    /// <summary>The ways of a camel in place of single steps. Rocks stop it half-way.</summary>
    private static WayMap Strides(WayMap map)
    {
        var steps = map.Ways.ToList();
        SKPoint Way((int From, int To) step) => map.Places[step.To] - map.Places[step.From];
        map.Ways.Clear();
        map.Ways.AddRange(
            from first in steps
            from side in steps.Where(side => side.From == first.To && Way(side).X * Way(first).X + Way(side).Y * Way(first).Y == 0)
            from last in steps.Where(last => last.From == side.To && Way(last) == Way(side))
            select (first.From, last.To));
        return map;
    }
}
