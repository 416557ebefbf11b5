/*
 * Lays out the puzzle of the five wires, on which whole rows of birds are shifted sideways by
 * arrows. Arrange goes through Rows, gives each wire a BirdRow with its start, answer and limit,
 * and hands the step and the sounds to the ChainMoveManager. Evening, the mosaic behind them, is
 * measured with the same Column and Line, so that birds, tiles and wires meet.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common.Pell_Level_18;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level18;

/// <summary>Five rows of brass birds. The first and the last of a row, those with a crest, want nobody above or below them.</summary>
public sealed class WiresBoard : PuzzleDesign
{
    /// <summary>
    /// In pixels: column 0 is at x 210 and column 12 at 1050. In Rows, Highest is 12 less the last
    /// bird's offset, so that no row leaves the thirteen columns; a new row must keep to that.
    /// </summary>
    private const int Column = 70, Line = 128, First = 210, Top = 200;

    /// <summary>Where the birds of a row sit beside its first one, where that one begins and ends, and how far it can go.</summary>
    internal static readonly (int[] Birds, int Home, int Answer, int Highest)[] Rows =
        [([0, 3, 5], 7, 4, 7), ([0, 2, 3], 4, 0, 9), ([0, 1, 4, 5], 7, 6, 7), ([0, 1, 4], 4, 1, 8), ([0, 2, 4], 7, 8, 8)];

    /// <summary>
    /// Evening and Sky are initialised further down, so the set may be built only once the type is
    /// ready.
    /// </summary>
    internal static Painting Ground { get; } = new BirdWires().Background("five-wires");

    /// <summary>
    /// Arrange takes index 0 for the first bird of a row and 1 for the last, so Sides has to give
    /// the negative side first.
    /// </summary>
    private static readonly Painting[] Cross = [.. AnimalParts.Sides.Select(side => Look($"cross-bird-{side}", Bird(side < 0 ? 0 : 1, [0, 1], 0, isCross: true), isCross: true))];

    protected override void Arrange()
    {
        Put(Ground);
        var board = Field.Add<ChainMoveManager>();
        (board.Step, board.StepSeconds, board.WinSound) = (new(Column, 0), 0.22f, Use(HouseSounds.LockOpens));
        board.AudioManager = Audio([SquareSounds.Wings, .. SquareSounds.Birds]);
        // With the answers 4, 0, 6, 1 and 8 the crested birds sit in columns 4 and 9, 0 and 3, 6
        // and 11, 1 and 5, 8 and 12, where no other bird sits. Those between them may share:
        // columns 7, 2 and 10 hold two each.
        foreach (var (number, (birds, home, answer, highest)) in Rows.Index())
        {
            var (y, wide) = (Top + number * Line - 46, birds[^1] * Column + 76);
            // The spot is the middle of the row while its first bird is in column 0. In the first
            // row that is 210 + 175 = 385, and bird 0, 175 to the left of it, comes to 210.
            var wire = Spot($"wire {number}", new(First + birds[^1] * Column / 2f, y));
            var row = wire.Area("birds", SKRectI.Create(50 - wide / 2, 4, wide, 92));
            row.Add<Image>().Opacity = 0;
            row.Box!.Anchor(0.5f, 0.5f).Offset = default;
            var piece = row.Add<BirdRow>();
            (piece.Birds, piece.Home, piece.Answer, piece.Highest) = ([.. birds], home, answer, highest);
            foreach (var bird in birds)
            {
                // The last number only turns the birds in the middle, to -30, 0 or 30: bird 3 of
                // row 0 gives 21, which leaves 0 and so -30.
                var sits = Put($"bird {bird}", Look($"brass-bird-{number}-{bird}", Bird(bird, birds, bird * 7 + number)), new(bird * Column + 38, 46), on: row).Object;
                piece.Flock.Add(sits);
                if (bird == 0 || bird == birds[^1])
                    piece.Ruffled.Add(Unlit("ruffled", Cross[bird == 0 ? 0 : 1], new(50, 50), sits));
            }
            Button(Knobs.Arrow($"wire-left-{number}", 66, 270), new(92, y + 10)).Clicked.Calls(piece.Down);
            Button(Knobs.Arrow($"wire-right-{number}", 66, 90), new(1168, y + 10)).Clicked.Calls(piece.Up);
        }
    }

    /// <summary>Those at the ends look outwards and wear a crest; those between them look about.</summary>
    internal static Sculpture Bird(int bird, int[] row, int number, bool isCross = false) => bird == 0 || bird == row[^1]
        ? Sparrow.Of(Sparrow.Copper.Lit(0.06f), Sparrow.Gold, Sparrow.Copper.Lit(-0.1f), bird == 0 ? -34 : 34, isContent: !isCross, crest: true, isCross: isCross)
        : Sparrow.Of(Sparrow.Gold, Sparrow.Gold.Lit(0.16f), Sparrow.Gold.Lit(-0.16f), number % 3 * 30 - 30);

    /// <summary>
    /// The cross picture is 20 higher and its feet are 10 lower, so in both pictures the feet are
    /// 44 below the middle and the cross bird covers the calm one.
    /// </summary>
    private static Painting Look(string name, Sculpture bird, bool isCross = false) => Cutout.Piece(name, 100, isCross ? 120 : 100, p =>
    {
        if (isCross)
            p.Later(q => q.Glow(50, 64, 50, new(255, 92, 70), 0.5f));
        p.Put(bird.Seen(0, 6), 50, isCross ? 104 : 94, bird.Seen(0, 6).High(4.5f));
    }, brightness: 1);

    /// <summary>Behind each wire, from above.</summary>
    public static readonly SKColor[] Sky = [new(58, 62, 138), new(84, 76, 156), new(116, 88, 164), new(140, 98, 158), new(170, 112, 146)];

    /// <summary>A mosaic of the evening: each column of tiles is a place to sit, and each wire runs along a joint. 105 wide, 78 high.</summary>
    public static Sculpture Evening { get; } = new(c =>
    {
        const int columns = 13, rows = 11;
        // At 10 pixels to the centimetre a tile is one column wide and half the distance between
        // two wires high, 7 by 6.4.
        const float wide = Column / 10f, high = Line / 20f, joint = -0.8f;
        c.Block(Makings.Oak.Lit(0.1f) with { Carved = 1 }, new(0, joint, -2), new(105, 78, 5), 2);
        c.Block(ClayPlates.Gold, new(0, joint, -1.6f), new(97.4f, 74, 5), 1);
        c.Block(SquareClay.Dark, new(0, joint, -1.2f), new(95, 71.6f, 5), 0.6f);
        c.Tiles(columns, rows, new(0, joint, 1.2f), new(wide, high, 1.6f), (column, row) => Tile(column, row), 0.3f, 0.5f);
        foreach (var (column, row) in new[] { (1.5f, 0.4f), (4.6f, 1.5f), (7.4f, 0.5f), (9.5f, 2.4f), (11.6f, 1.4f), (2.5f, 3.5f) })
            c.Sign(Makings.Glaze(new(255, 226, 160)), "round-star", new((column - columns / 2f) * wide, (row - rows / 2f) * high + joint, 2), 2.2f, 0.6f);
        foreach (var side in AnimalParts.Sides)
            c.Rod(Makings.Oak.Lit(0.16f), 1.3f, 1.3f, 0, new(side * 48, -36, 3), new(side * 48, 37, 3));
        for (var row = 0; row < 5; row++)
        {
            // This gives -23.2, -10.4, 2.4, 15.2 and 28, every second joint between the rows of
            // tiles.
            var y = (row - 2) * Line / 10f + 2.4f;
            c.Rod(SquareClay.Dark, 0.5f, 0.5f, 0, new(-48, y, 4), new(48, y, 4));
            foreach (var side in AnimalParts.Sides)
            {
                c.Ball(SquareClay.Cream, new(side * 48, y, 5), new Vector3(2.2f, 2.2f, 1.4f));
                c.Ring(SquareClay.Cream, new(side * 48, y, 6), 1.3f, 0.5f);
                c.Ball(ClayPlates.Gold, new(side * 48, y, 6.4f), 0.7f);
            }
            // Here columns / 2 is a whole 6, which puts the beads in the middle of the tiles:
            // column 0 at -42.
            for (var column = 0; column < columns; column++)
                c.Ball(ClayPlates.Gold, new((column - columns / 2) * wide, y, 4), 0.75f);
        }
    });

    /// <summary>Night above, rose below, and the hedges of the square at its foot.</summary>
    private static Material Tile(int column, int row)
    {
        var hedge = column is 1 or 2 or 6 or 11 ? 8 : 9;
        // Each shade of the sky lasts 2.2 rows: row 5 gives 2.27, so shade 2 is mixed with 0.27 of
        // shade 3.
        var (from, share) = ((int)(row / 2.2f), row / 2.2f % 1);
        var colour = row >= hedge ? new SKColor(50, 92, 112).Lit((row - 8) * -0.06f) : Sky[from].Mix(Sky[Math.Min(from + 1, 4)], share);
        // The ors join patterns and not conditions, so the test for the hedge holds for all the
        // clouds.
        var isCloud = row < hedge && (row, column) is (2, >= 2 and <= 5) or (1, 3 or 4) or (4, >= 8 and <= 11) or (3, 9 or 10) or (6, >= 1 and <= 4) or (7, >= 6 and <= 9);
        // Odd columns are a little lighter, so that the places to sit can be told apart.
        return Makings.Glaze(colour.Lit((isCloud ? 0.11f : 0) + column % 2 * 0.05f + (column * 5 + row * 7) % 4 * 0.012f)) with { Gloss = 0.12f };
    }

    private sealed class BirdWires() : SmallSet(Mood.Board, centimetre: 10, above: 0, far: 2000)
    {
        protected override void Build(Set set)
        {
            set.Wall(SquareClay.Blue, 0, 44, -6, 128, 88, 8, 3);
            set.Put(Evening, 0, 0, -4);
        }
    }
}
