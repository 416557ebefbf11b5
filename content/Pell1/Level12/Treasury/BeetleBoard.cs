/*
 * Sets up a puzzle in which seven tiles, put in order, say how a beetle goes from S to L over a
 * net of rails. Drawing is the one source of the net: Rails makes it into pixels for the plate and
 * into linked points for play, and Relief reads it again at another scale. Arrange makes the
 * points first and the slots after them, and the Home and Answer of each piece count in that
 * order. Place gives plate, slots and tiles the same middles.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_12.Puzzle_3;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

/// <summary>A beetle on rails, far from its leaf, and seven ivory tiles that say how it goes.</summary>
public sealed class BeetleBoard : PuzzleDesign
{
    private const int Tile = 126;

    /// <summary>From S to the leaf L.</summary>
    private const string Drawing = """
        o - o - o - o - o - o
        |   |   |   |   |   |
        o - o - o - o   o   o
            |       |       |
        S - o - o - o   o - o
        |   |   |   |   |
        o - o - o   o   o - L
        """;

    /// <summary>
    /// The drawing has 6 by 4 places, so x runs from 250 to 1010 and y from 128 to 524. S falls at
    /// 250, 392 and L at 1010, 524.
    /// </summary>
    private static readonly WayMap Rails = new(new(250, 128), across: 152, down: 132, Drawing);

    /// <summary>
    /// Up is +1 here, while in the pixels of Place and Rails y grows downwards.
    /// </summary>
    private static readonly Dictionary<char,
        Vector2> Ways = new() { ['>'] = new(1, 0), ['<'] = new(-1, 0), ['v'] = new(0, -1), ['^'] = new(0, 1) };

    /// <summary>Where each goes, how far, and its place in the only order that arrives.</summary>
    private static readonly (char Way, int Points, int Answer)[] Tiles =
        [('>', 1, 0), ('<', 1, 4), ('v', 2, 3), ('>', 1, 6), ('>', 4, 2), ('^', 2, 1), ('v', 1, 5)];

    private static readonly Material Lacquer = Makings.Glaze(new(50, 142, 138)) with { Gloss = 0.25f };

    private static readonly Painting Plate = BoardPlate.Of("beetle-board-plate", Mood.Board, p =>
    {
        p.Sculpt((c, plan) =>
        {
            plan.Slab(c, Material.Oak.Of(new(150, 84, 66)) with { Strength = 0.4f }, new SKRect(-60, -60, 1320, 920), -3, 0, 1);
            plan.Tray(c, ClayPlates.Gold, new SKRect(70, 26, 1190, 834), 26, Lacquer);
            // The net leaves 5 by 3 fields, and 326, 194 is the middle of the first: 250 + 152 / 2
            // and 128 + 132 / 2. Another spacing of Rails needs other numbers here.
            for (var i = 0; i < 15; i++)                        // a garden of lacquer
                using (plan.From(c, 326 + i % 5 * 152, 194 + i / 5 * 132, 1.5f, roll: i * 67))
                    foreach (var side in AnimalParts.Sides)
                        c.Leaf(Lacquer.Lit(0.1f + i % 3 * 0.03f), new(0, 0.6f, 0), 5.4f, roll: side * 40);
            plan.Slab(c, Material.Oak.Of(new(206, 134, 88)) with { Strength = 0.4f }, new SKRect(108, 606, 1152, 778), 1, 3.4f, 1);
            for (var i = 0; i < Tiles.Length; i++)
                plan.Slab(c, Material.Oak.Of(new(118, 66, 54)), Paths.Rect(Place(i).X - Tile / 2f - 2, Place(i).Y - Tile / 2f - 2, Tile + 4, Tile + 4), 2.4f, 8, 0.9f, cut: true);
        });
        p.Ways(Rails, ClayPlates.Gold, 15, 24);
        var leaf = Rails.PlaceOf('L');
        p.Sculpt(leaf.X, leaf.Y, (c, _) => c.Leaf(Makings.Glaze(new(146, 224, 96)), new(-3.4f, 3.4f, 0.6f), 12, roll: 46));
    });

    private static readonly Painting Picked = Frame("beetle-board-picked", new(120, 236, 160)),
        Running = Frame("beetle-board-running", new(255, 214, 110));

    private static readonly Painting Beetle =
        Cutout.Piece("beetle-board-beetle", 120, 140, p => p.Sculpt(60, 72, (c, _) => LibraryFurniture.Beetle(c, default, 0.5f)), brightness: 1);

    public Manager Board { get; private set; } = null!;

    /// <summary>The same on something that faces the viewer.</summary>
    internal static void Relief(Clay c, Material gold, Vector3 corner, float across, float down, out Vector3 start, out Vector3 leaf)
    {
        var rails = new WayMap(new(corner.X, corner.Y), across, down, Drawing);
        // Ways holds each link in both directions, so from < to draws its rod a single time.
        foreach (var (from, to) in rails.Ways)
            if (from < to)
                c.Rod(gold, 0.6f, 0.6f, 0, At(rails.Places[from]), At(rails.Places[to]));
        foreach (var place in rails.Places)
            c.Ball(gold.Lit(0.06f), At(place), 1.2f);
        (start, leaf) = (At(rails.PlaceOf('S')), At(rails.PlaceOf('L')));

        Vector3 At(SKPoint place) => new(place.X, place.Y, corner.Z);
    }

    protected override void Arrange()
    {
        Put(Plate);
        Board = Field.Add<Manager>();
        (Board.AudioManager,
            Board.WinSound) =
                (Audio(InterfaceSounds.WoodKnock, InterfaceSounds.SmallClick, HouseSounds.GearTurns, HouseSounds.LockNotch),
            Use(HouseSounds.LockOpens));
        // ToList makes the points now and only once: the next loop must add its links to these
        // same objects, and their count is where the numbers of the slots begin.
        var points = Rails.Places.Select((place, i) => Node($"point {i}", place)).ToList();
        foreach (var (from, to) in Rails.Ways)
            points[from].Ways.Add(to);
        for (var i = 0; i < Tiles.Length; i++)
            Touchable($"place {i}", Place(i), Tile, Tile).Add<Slot>();
        for (var i = 0; i < Tiles.Length; i++)
        {
            // Read by Answer, the tiles go right 1, up 2, right 4, down 2, left 1, down 1 and
            // right 1, which leads from S along the top row to L.
            var (way, count, answer) = Tiles[i];
            // The net has 24 points, so place i is number 24 + i: tile 1 starts at 25 and belongs
            // at 28.
            var tile = Put($"tile {i}", Face(way, count), Place(i), takesHits: true).Object.Add<Button>();
            (tile.Home, tile.Answer, tile.Way, tile.pointsCount) = (points.Count + i, points.Count + answer, Ways[way], count);
            tile.Light = Unlit("running", Running, new(Tile / 2f, Tile / 2f), tile.Object);
            Glows(tile, Picked);
        }
        var beetle = Put("beetle", Beetle, Rails.PlaceOf('S'), takesHits: true).Object.Add<MoveGear>();
        (beetle.Home, beetle.Answer) = (Rails.Find('S'), Rails.Find('L'));
    }

    /// <summary>An arrow with as many dots as there are points to go.</summary>
    private static Painting Face(char way, int count) =>
        Cutout.Piece($"beetle-board-tile-{count}-{"left down right up".Split(' ')["<v>^".IndexOf(way)]}", Tile, Tile, p => p.Sculpt(Tile / 2f - 1, Tile / 2f - 3, (c, _) =>
        {
            c.Block(Makings.Glaze(new(255, 240, 208)) with { Gloss = 0.2f }, default, new(11.2f, 11.2f, 2.4f), 1.1f);
            // The arrow is cut pointing up, so '^' needs no turn and the others follow clockwise.
            using (c.At(0, -1.1f, 1.2f, roll: new Dictionary<char, float> { ['^'] = 0, ['>'] = 90, ['v'] = 180, ['<'] = 270 }[way]))
                c.Cut(Lacquer.Lit(-0.12f), "M0 -3.3L2.8 -0.2L1.1 -0.2L1.1 3.1L-1.1 3.1L-1.1 -0.2L-2.8 -0.2Z", 1.2f, 0.3f);
            // Centred for whatever count: four dots lie at -3.15, -1.05, 1.05 and 3.15, a single
            // one at 0.
            for (var i = 0; i < count; i++)
                c.Ball(Makings.Glaze(new(220, 66, 56)), new((i - (count - 1) / 2f) * 2.1f, 3.8f, 1.2f), new Vector3(0.76f, 0.76f, 0.6f));
        }), brightness: 0.95f);

    private static Painting Frame(string name, SKColor light) => Cutout.Piece(name, Tile, Tile, p =>
    {
        // Its middle is 62, 60, the point around which Face sculpts a tile, so the light runs
        // evenly round the rim.
        using var edge = Paths.Box(Paths.Rect(5, 3, Tile - 12, Tile - 12), 15);
        p.Line(edge, light, 8);
        p.Shining(edge);
    }, brightness: 1);

    /// <summary>
    /// Place 3 is the middle of seven, at x 630. The step is 140, so tiles of 126 stay 14 apart,
    /// with middles from 210 to 1050.
    /// </summary>
    private static SKPoint Place(int place) => new(630 + (place - 3) * (Tile + 14), 692);
}
