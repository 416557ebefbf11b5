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

    private static readonly WayMap Rails = new(new(250, 128), across: 152, down: 132, Drawing);

    private static readonly Dictionary<char,
        Vector2> Ways = new() { ['>'] = new(1, 0), ['<'] = new(-1, 0), ['v'] = new(0, -1), ['^'] = new(0, 1) };

    /// <summary>Where each goes, how far, and its place in the only order that arrives.</summary>
    private static readonly (char Way, int Points, int Answer)[] Tiles =
        [('>', 1, 0), ('<', 1, 4), ('v', 2, 3), ('>', 1, 6), ('>', 4, 2), ('^', 2, 1), ('v', 1, 5)];

    private static readonly Painting Plate = BoardPlate.Of("beetle-board-plate", LibraryLight.Treasury, p =>
    {
        var lacquer = new Material(new(38, 96, 96), Grain.None, Gloss: 0.3f);
        p.Plate(new SKRect(70, 30, 1190, 830), Material.Gilt.Lit(-0.06f), 26, 8);
        p.Shape(new SKRect(92, 52, 1168, 808), lacquer, 18);
        p.Hollow(new SKRect(92, 52, 1168, 808), 26, 18);
        Lid(p, Rails);
        p.Plate(new SKRect(116, 604, 1144, 780), Material.Walnut.Lit(0.06f), 16, 6);
        for (var i = 0; i < Tiles.Length; i++)
            p.Sink(SKRect.Create(Place(i).X - Tile / 2f - 4, Place(i).Y - Tile / 2f - 4, Tile + 8, Tile + 8), 4, 14);
    });

    private static readonly Painting Picked = Frame("beetle-board-picked", new(120, 236, 160)),
        Running = Frame("beetle-board-running", new(255, 214, 110));

    private static readonly Painting Beetle =
        Cutout.Piece("beetle-board-beetle", 120, 140, p => TreasuryThings.Beetle(p, 60, 72, 0.94f));

    public Manager Board { get; private set; } = null!;

    /// <summary>The rails and the leaf, as they lie on a lid.</summary>
    internal static void Lid(Painter p, SKPoint corner, float across, float down) =>
        Lid(p, new WayMap(corner, across, down, Drawing));

    /// <summary>The same in clay, on something that faces the viewer.</summary>
    internal static void Relief(Clay c, Material gold, Vector3 corner, float across, float down, out Vector3 start, out Vector3 leaf)
    {
        var rails = new WayMap(new(corner.X, corner.Y), across, down, Drawing);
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
        var points = Rails.Places.Select((place, i) => Node($"point {i}", place)).ToList();
        foreach (var (from, to) in Rails.Ways)
            points[from].Ways.Add(to);
        for (var i = 0; i < Tiles.Length; i++)
            Touchable($"place {i}", Place(i), Tile, Tile).Add<Slot>();
        for (var i = 0; i < Tiles.Length; i++)
        {
            var (way, count, answer) = Tiles[i];
            var tile = Put($"tile {i}", Face(way, count), Place(i), takesHits: true).Object.Add<Button>();
            (tile.Home, tile.Answer, tile.Way, tile.pointsCount) = (points.Count + i, points.Count + answer, Ways[way], count);
            tile.Light = Unlit("running", Running, new(Tile / 2f, Tile / 2f), tile.Object);
            Glows(tile, Picked);
        }
        var beetle = Put("beetle", Beetle, Rails.PlaceOf('S'), takesHits: true).Object.Add<MoveGear>();
        (beetle.Home, beetle.Answer) = (Rails.Find('S'), Rails.Find('L'));
    }

    private static void Lid(Painter p, WayMap rails)
    {
        var step = rails.Places[1].X - rails.Places[0].X;
        p.Ways(rails, Material.Gilt.Lit(0.1f), step * 0.1f, step * 0.16f);
        var leaf = rails.PlaceOf('L');
        p.Leaf(leaf.X - step * 0.3f, leaf.Y + step * 0.16f, step * 0.66f, -24, new(126, 200, 92));
    }

    /// <summary>An arrow with as many dots as there are points to go.</summary>
    private static Painting Face(char way, int count) =>
        Cutout.Piece($"beetle-board-tile-{count}-{"left down right up".Split(' ')["<v>^".IndexOf(way)]}", Tile, Tile, p =>
    {
        p.Plate(Paths.Rect(6, 4, Tile - 14, Tile - 14), new(new(240, 228, 200), Grain.Stone, 0.5f, 0.4f), 14, 5);
        using (p.At(Tile / 2f - 1, 50, new Dictionary<char, float> { ['^'] = 0, ['>'] = 90, ['v'] = 180, ['<'] = 270 }[way]))
            p.Engrave(Paths.Parse("M0 -34L28 -2L11 -2L11 32L-11 32L-11 -2L-28 -2Z"), 0, 0, 0.9f, new(40, 96, 96), depth: 2);
        for (var i = 0; i < count; i++)
            p.Ball(Tile / 2f - 1 + (i - (count - 1) / 2f) * 21, 99, 7, new(new(176, 56, 48), Grain.None, Gloss: 0.4f));
    }, brightness: 0.95f);

    private static Painting Frame(string name, SKColor light) => Cutout.Piece(name, Tile, Tile, p =>
    {
        using var edge = Paths.Box(Paths.Rect(5, 3, Tile - 12, Tile - 12), 15);
        p.Line(edge, light, 8);
        p.Shining(edge);
    }, brightness: 1);

    private static SKPoint Place(int place) => new(630 + (place - 3) * (Tile + 14), 692);
}
