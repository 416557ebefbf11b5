using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_15;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level15;

/// <summary>A tin ship between reefs of tin. With this wind she only stops at a rock, at the edge, and in the harbour.</summary>
public sealed class ShipBoard : PuzzleDesign
{
    private static readonly WayMap Sea = Downwind(WayMap.Cells(new(130, 130), SeaChart.Cell, SeaChart.Rows));

    protected override void Arrange()
    {
        var board = Field.Add<NodeMover>();
        (board.Marker, board.AudioManager, board.WinSound, board.MoveSeconds) = (LevelManager_15.ShipBoardSolved, Audio(InterfaceSounds.WoodKnock), Use(HouseSounds.ShipBell), 0.7f);
        Nodes(Sea, SeaChart.Cell, NextStop);
        Put("harbour", Small("tin-harbour", SeaChart.Harbour, 118, 8.6f), new(Sea.PlaceOf('G').X, Sea.PlaceOf('G').Y - 10));
        var ship = Put("tin ship", Small("tin-ship", SeaChart.Ship, 160, 11), Sea.PlaceOf('S'), takesHits: true).Object.Add<Walker>();
        (ship.Home, ship.Answer) = (Sea.Find('S'), Sea.Find('G'));
    }

    private static Painting Small(string name, Sculpture look, int size, float centimetre) =>
        Cutout.Piece(name, size, size, p => p.PutAt(look.Seen(-20, 34), size / 2f, size / 2f + 35, centimetre, Footing.Free), brightness: 1);

    /// <summary>A ring of foam, where she would come to rest.</summary>
    private static Painting NextStop { get; } = Cutout.Piece("next-stop", 96, 96, p =>
    {
        p.Line(Paths.Circle(48, 48, 30), new(255, 248, 220), 6);
        p.Later(q => q.Glow(48, 48, 46, new(255, 226, 150), 0.6f));
    }, brightness: 1);

    /// <summary>From each place straight on, as far as nothing stops her.</summary>
    private static WayMap Downwind(WayMap map)
    {
        var steps = map.Ways.ToLookup(step => step.From);
        var courses = map.Ways.Select(step => (step.From, Stop(step))).ToList();
        map.Ways.Clear();
        map.Ways.AddRange(courses);
        return map;

        int Stop((int From, int To) step) => step.To == map.Find('G') || steps[step.To].Where(next => Way(next) == Way(step)).ToList() is not [var on] ? step.To : Stop(on);
        SKPoint Way((int From, int To) step) => map.Places[step.To] - map.Places[step.From];
    }
}

/// <summary>A chart of enamel, seen from straight above. Its rocks are of tin.</summary>
internal sealed class SeaChart() : SmallSet(ShipLight.Library, centimetre: 10, above: 90, far: 700)
{
    public const float Cell = 100;

    /// <summary>A sign for each cell: # is a rock, S where she starts, G the harbour.</summary>
    public static readonly string[] Rows = ["...........", ".....#.....", ".#...#.#...", "#....#....#", ".....#..G..", "#....#....#", "S.##.###..#"];

    private static readonly Material Steel = Material.Steel;

    public static readonly Material Sea = new(new(64, 138, 150), Grain.Paper, 1, 0.6f, 0.2f);

    public static Painting Ground { get; } = new SeaChart().Background("sea-chart");

    public static IEnumerable<(int Column, int Row)> Rocks => Rows.Index().SelectMany(row => row.Item.Index().Where(cell => cell.Item == '#').Select(cell => (cell.Index, row.Index)));

    public static Sculpture Ship { get; } = new(c =>
    {
        var red = Makings.Glaze(new(204, 54, 46));
        using (c.At(0, -1.6f, 0))
            c.Cut(red, "M-4.4 -1.6L4.6 -1.6L3.4 1.6L-3.4 1.6Z", 3.4f, 0.6f);
        c.Block(Makings.Glaze(Makings.Cream), new(-0.6f, -4.2f, 0), new(4.4f, 2, 2.4f), 0.4f);
        c.Rod(Makings.Dark, 0.7f, 0.7f, 0, new(-1, -5, 0), new(-1, -7.6f, 0));
        c.Hoop(Makings.Glaze(new(232, 184, 66)), -6.8f, 0.75f, 0.3f, -1);
        c.Rod(Steel, 0.34f, 0.34f, 0, new(-5, -5, 0), new(-5, -1.6f, 0));                                     // her key: she has been wound up
        c.Ring(Steel, new(-5, -5.6f, 0), 0.9f, 0.3f);
    });

    public static Sculpture Harbour { get; } = new(c =>
    {
        c.Bend(Steel.Lit(0.06f), 1.3f, 1.1f, 0, new(-4, -0.8f, -2.6f), new(-4.6f, -0.8f, 1), new(-2.4f, -0.8f, 3.6f), new(1, -0.8f, 3.8f));
        c.Turned(Makings.Glaze(Makings.Cream), "M0 0L1.8 0L1.2 -6.4L0 -6.4Z", 0.2f);
        c.Hoop(Makings.Glaze(Makings.Red), -2, 1.7f, 0.5f);
        c.Hoop(Makings.Glaze(Makings.Red), -4.4f, 1.45f, 0.5f);
        c.Ball(new(new(255, 222, 130), Grain.None) { Glow = 0.9f }, new(0, -7.2f, 0), 1.1f);
        c.Turned(Makings.Glaze(Makings.Red), "M0 -7.8L1.5 -7.8L0 -9.8Z", 0.2f);
    });

    protected override void Behind(Painter p) => p.Fill(Whole, new(40, 28, 34));

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            c.Block(LibraryThings.Black, new(0, 3, 0), new(130, 4, 90), 1);
            c.Block(LibraryThings.Gold, new(0, 1, -0), new(120, 3, 80), 1.4f);
            c.Block(Sea, new(0, 0.4f, 0), new(116, 2.4f, 76), 0.8f);
            for (var i = 1; i < Rows[0].Length; i++)
                c.Rod(Sea.Lit(-0.12f), 0.16f, 0.16f, 0, new(i * 10 - 55, -0.7f, -35), new(i * 10 - 55, -0.7f, 35));
            for (var i = 1; i < Rows.Length; i++)
                c.Rod(Sea.Lit(-0.12f), 0.16f, 0.16f, 0, new(-55, -0.7f, i * 10 - 35), new(55, -0.7f, i * 10 - 35));
            for (var i = 0; i < 24; i++)                                                                      // the wind, drawn with a ruler
            {
                var (x, z) = (i * 37 % 104 - 52f, i * 23 % 68 - 34f);
                c.Bend(Sea.Lit(0.2f), 0.24f, 0.2f, 0, new(x - 2, -0.8f, z), new(x - 0.6f, -0.8f, z - 0.9f), new(x + 0.8f, -0.8f, z), new(x + 2.2f, -0.8f, z - 0.9f));
            }
        });
        foreach (var (column, row) in Rocks)
            set.Shape(c => Rock(c, new((130 + column * Cell - Width / 2f) / 10, -0.6f, (130 + row * Cell - Height / 2f) / 10), 1, column * 5 + row * 3));
        set.Shape(c =>
        {
            using var rose = c.At(-50, -1, -30, nod: -90, scale: 0.085f);
            c.Cut(LibraryThings.Gold, "M0 -60L14 -14L60 0L14 14L0 60L-14 14L-60 0L-14 -14Z", 8, 1);
        });
    }

    /// <summary>Cut out of biscuit tins, and folded.</summary>
    public static void Rock(Clay c, Vector3 at, float size, int number)
    {
        using var there = c.At(at.X, at.Y, at.Z, number * 47, scale: size);
        var tin = new Material(new(128, 142, 152), Grain.Metal, 1, 0.5f, 0.5f);
        c.Turned(Makings.Glaze(new(222, 234, 228)), "M0 0L4.5 0L4.2 -0.5L0 -0.5Z", 0.2f);
        foreach (var (i, outline) in new[] { "M-3.7 1.4L-2.6 -2.6L0.4 -3.8L3.6 -1.8L3.2 1.8L0.8 3.7L-2 3.3Z", "M-2.6 0.8L-1.4 -2L1.4 -2.6L2.7 -0.4L1.6 2.2L-1.2 2.4Z", "M-1.3 0.2L0 -1.6L1.5 -0.3L0.6 1.3Z" }.Index())
            using (c.At(0, -0.9f - i * 1.2f, 0, i * 31, -90))
                c.Cut(tin.Lit(i * 0.13f - 0.1f), outline, 1.4f, 0.12f);
    }
}
