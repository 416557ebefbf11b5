/*
 * Builds the puzzle of the tin ship and the chart she sails on. SeaChart.Rows is the single plan
 * for both: ShipBoard turns it into places and ways, and SeaChart sets its rocks from it. Downwind
 * then replaces the single steps by whole courses, so that one move carries the ship to where she
 * is stopped. Arrange hands the finished map to the board, and gives the ship the places of S and
 * G as start and answer.
 */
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
    /// <summary>
    /// Made once and shared by the boards. Downwind rewrites the ways of the map it is given and
    /// returns that same map, so no version with single steps is left.
    /// </summary>
    private static readonly WayMap Sea = Downwind(WayMap.Cells(new(130, 130), SeaChart.Cell, SeaChart.Rows));

    protected override void Arrange()
    {
        var board = Field.Add<NodeMover>();
        (board.Marker, board.AudioManager, board.WinSound, board.MoveSeconds) = (LevelManager_15.ShipBoardSolved, Audio(InterfaceSounds.WoodKnock), Use(HouseSounds.ShipBell), 0.7f);
        Nodes(Sea, SeaChart.Cell, NextStop);
        Put("harbour", Small("tin-harbour", SeaChart.Harbour, 130, 10.4f), new(Sea.PlaceOf('G').X, Sea.PlaceOf('G').Y - 10));
        // Home and Answer are indices of places. They hold after Downwind, because it changes the
        // ways and leaves the places alone.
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
        // Both the lookup and the list of courses are filled at once, before Clear. A lazy query
        // here would read the emptied list and leave the ship without ways.
        var steps = map.Ways.ToLookup(step => step.From);
        var courses = map.Ways.Select(step => (step.From, Stop(step))).ToList();
        map.Ways.Clear();
        map.Ways.AddRange(courses);
        return map;

        // Goes on while exactly one step leads on in the same direction, and ends early at G. From
        // S at column 0, row 6, the step right ends at column 1, because column 2 is a rock; from
        // there up she passes rows 5 and 4 and stops at row 3, below the rock in row 2. Without
        // the test for G, a ship coming from the right along row 4 would slip past column 8 and
        // stop at column 6.
        int Stop((int From, int To) step) => step.To == map.Find('G') || steps[step.To].Where(next => Way(next) == Way(step)).ToList() is not [var on] ? step.To : Stop(on);
        // A direction is the difference of two places, compared exactly. Whole-number spacing
        // keeps equal steps equal; a fractional cell could break courses by rounding.
        SKPoint Way((int From, int To) step) => map.Places[step.To] - map.Places[step.From];
    }
}

/// <summary>A chart of enamel, seen from straight above. Its rocks are of tin.</summary>
internal sealed class SeaChart() : SmallSet(ShipLight.Library, centimetre: 10, above: 90, far: 700)
{
    /// <summary>
    /// In pixels. Build divides by 10 to get units, so a cell is 10 units wide there, and the scale
    /// and the harbour water have that spacing written in as plain numbers.
    /// </summary>
    public const float Cell = 100;

    /// <summary>A sign for each cell: # is a rock, S where she starts, G the harbour.</summary>
    public static readonly string[] Rows = ["...........", ".....#.....", ".#...#.#...", "#....#....#", ".....#..G..", "#....#....#", "S.##.###..#"];

    private static readonly Material Steel = Material.Steel;

    private static readonly Material[] Scale = [Makings.Glaze(Makings.Cream) with { Gloss = 0.1f }, LibraryThings.RedLeather];

    public static readonly Material Sea = new(new(62, 164, 186), Grain.Paper, 1, 0.4f, 0.3f);

    public static Painting Ground { get; } = new SeaChart().Background("sea-chart");

    /// <summary>
    /// Column first, though the rows are walked first: the sign # in the second string gives (5,
    /// 1). The query runs anew whenever it is read.
    /// </summary>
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
            c.Block(LibraryThings.Black, new(0, 5, 0), new(136, 4, 96), 1);
            c.Block(LibraryThings.Gold, new(0, 1, 0), new(124, 4, 84), 1.8f);
            c.Block(Sea.Lit(-0.5f), new(0, 0, 0), new(117, 6, 77), 1, cut: true);
            // Waves 2r and 2r + 1 lie 2.5 to either side of the middle of row r: for row 4 at 7.5
            // and 12.5, around 10. The parity of at + i makes neighbouring waves zigzag against
            // each other.
            for (var i = 0; i < Rows.Length * 2; i++)                                                         // two waves for each course
                c.Bend(Sea.Lit(i / 2 % 2 * 0.1f - 0.12f + i % 2 * 0.05f), 3.3f, 3.3f, 0,
                    [.. Enumerable.Range(0, 24).Select(at => new Vector3(at * 5 - 57.5f, 2.6f, i * 5 - 32.5f + (at + i) % 2 * 1.3f - 0.65f))]);
            for (var i = 0; i < 30; i++)                                                                      // where they break
            {
                // Steps of 7 in 22 and 5 in 14 scatter the foam without a random source, so the
                // painting comes out the same each time. The pair repeats only after 154 steps, so
                // the 30 crests differ.
                var (at, wave) = (i * 7 % 22, i * 5 % 14);
                c.Ball(Sea.Lit(0.5f), new(at * 5 - 52.5f, -0.5f, wave * 5 - 32.5f + (at + 1 + wave) % 2 * 1.3f - 1.4f), new Vector3(2, 0.5f, 0.5f));
            }
            foreach (var side in AnimalParts.Sides)                                                           // the scale of a chart, in steps of a place
            {
                // The offsets -50 and, for the rows below, -30 centre 11 columns and 7 rows. A
                // plan of another size needs other offsets.
                for (var i = 0; i < Rows[0].Length; i++)
                    c.Block(Scale[i % 2], new(i * 10 - 50, -0.4f, side * 37), new(9.9f, 3, 3), 0.4f);
                for (var i = 0; i < Rows.Length; i++)
                    c.Block(Scale[i % 2], new(side * 57, -0.4f, i * 10 - 30), new(3, 3, 9.9f), 0.4f);
                foreach (var end in AnimalParts.Sides)
                    c.Ball(LibraryThings.Gold, new(side * 57, -1, end * 37), new Vector3(2.4f, 1.8f, 2.4f));
            }
        });
        // Turns the pixel of a cell's middle into units from the middle of the picture. The last
        // argument varies turn and colour from rock to rock, yet keeps them fixed for a given
        // cell.
        foreach (var (column, row) in Rocks)
            set.Shape(c => Rock(c, new((130 + column * Cell - Width / 2f) / 10, -0.6f, (130 + row * Cell - Height / 2f) / 10), 1, column * 5 + row * 3));
        // The water lies at G, column 8 and row 4: 8 * 10 - 50 = 30 and 4 * 10 - 30 = 10. Unlike
        // the rocks it doesn't follow Rows, so moving G means changing it by hand.
        set.Shape(c =>
        {
            using (c.At(30, -0.6f, 10))                     // the harbour's calm water
            {
                c.Turned(Sea.Lit(0.3f), "M0 0.5L5 0.5L5 -0.4L0 -0.4Z", 0.25f);
                c.Hoop(LibraryThings.Gold, -0.4f, 5, 0.5f);
            }
            using var rose = c.At(-50, -1, -30, nod: -90, scale: 0.085f);
            c.Cut(LibraryThings.Gold, "M0 -60L14 -14L60 0L14 14L0 60L-14 14L-60 0L-14 -14Z", 14, 3);
            c.Ball(Makings.Glaze(Makings.Red), new(0, 0, 8), new Vector3(12, 12, 7));
        });
    }

    /// <summary>Folded out of biscuit tins, with the foam around it. It leans back, so that it is seen as the ship is.</summary>
    public static void Rock(Clay c, Vector3 at, float size, int number)
    {
        using var there = c.At(at.X, at.Y, at.Z, scale: size);
        c.Turned(Sea.Lit(0.34f), "M0 0.5L5.5 0.5L5.2 -0.2L0 -0.2Z", 0.25f);
        c.Turned(Makings.Glaze(new(232, 244, 238)), "M0 0.3L4.5 0.3L4.3 -0.5L0 -0.5Z", 0.25f);
        // Begun only after the two rings of foam, so that they stay flat on the water while the
        // peaks lean.
        using var leaning = c.At(0, 0.6f, 1.4f, nod: -50);
        SKColor[] tins = [new(222, 92, 66), new(240, 178, 74), new(208, 108, 132)];
        foreach (var (i, (x, z, wide, high)) in new[] { (0f, 0f, 2.9f, 6.8f), (-2.4f, 0.8f, 1.9f, 4.2f), (2.3f, 1, 2, 3.6f) }.Index())
            using (c.At(x, 0, z, number * 47 + i * 31))
            {
                // The first two peaks share a tin and the third takes the next: number 28 gives
                // tins 1, 1 and 2. A negative number could give an index below zero and throw.
                var tin = Makings.Glaze(tins[(number + i / 2) % 3].Lit(i * -0.06f));
                c.Cut(tin, FormattableString.Invariant($"M{-wide} 0.6L{-wide * 0.8f} {-high * 0.5f}L{-wide * 0.16f} {-high}L{wide * 0.5f} {-high * 0.7f}L{wide} 0.6Z"), wide * 1.5f, 0.5f);
            }
    }
}
