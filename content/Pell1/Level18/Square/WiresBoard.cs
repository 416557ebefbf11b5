using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common.Pell_Level_18;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level18;

/// <summary>Five rows of brass birds. The first and the last of a row, those with a crest, want nobody above or below them.</summary>
public sealed class WiresBoard : PuzzleDesign
{
    private const int Column = 70, Line = 128, First = 210, Top = 200;

    /// <summary>Where the birds of a row sit beside its first one, where that one begins and ends, and how far it can go.</summary>
    internal static readonly (int[] Birds, int Home, int Answer, int Highest)[] Rows =
        [([0, 3, 5], 7, 4, 7), ([0, 2, 3], 4, 0, 9), ([0, 1, 4, 5], 7, 6, 7), ([0, 1, 4], 4, 1, 8), ([0, 2, 4], 7, 8, 8)];

    internal static Painting Ground { get; } = new BirdWires().Background("five-wires");

    private static readonly Painting[] Cross = [.. AnimalParts.Sides.Select(side => Look($"cross-bird-{side}", Bird(side < 0 ? 0 : 1, [0, 1], 0, isCross: true), isCross: true))];

    protected override void Arrange()
    {
        Put(Ground);
        var board = Field.Add<ChainMoveManager>();
        (board.Step, board.StepSeconds, board.WinSound) = (new(Column, 0), 0.22f, Use(HouseSounds.LockOpens));
        board.AudioManager = Audio([SquareSounds.Wings, .. SquareSounds.Birds]);
        foreach (var (number, (birds, home, answer, highest)) in Rows.Index())
        {
            var (y, wide) = (Top + number * Line - 46, birds[^1] * Column + 76);
            var wire = Spot($"wire {number}", new(First + birds[^1] * Column / 2f, y));
            var row = wire.Area("birds", SKRectI.Create(50 - wide / 2, 4, wide, 92));
            row.Add<Image>().Opacity = 0;
            row.Box!.Anchor(0.5f, 0.5f).Offset = default;
            var piece = row.Add<BirdRow>();
            (piece.Birds, piece.Home, piece.Answer, piece.Highest) = ([.. birds], home, answer, highest);
            foreach (var bird in birds)
            {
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

    private static Painting Look(string name, Sculpture bird, bool isCross = false) => Cutout.Piece(name, 100, isCross ? 120 : 100, p =>
    {
        if (isCross)
            p.Later(q => q.Glow(50, 64, 50, new(255, 92, 70), 0.5f));
        p.Put(bird.Seen(0, 6), 50, isCross ? 104 : 94, bird.Seen(0, 6).High(4.5f));
    }, brightness: 1);

    /// <summary>The slate behind them, with a line for each place.</summary>
    private sealed class BirdWires() : SmallSet(Mood.Board, centimetre: 10, above: 0, far: 2000)
    {
        protected override void Build(Set set)
        {
            set.Wall(SquareClay.Blue, 0, 44, -6, 128, 88, 8, 3);
            set.Shape(c =>
            {
                c.Block(SquareClay.Cream, new(0, 0.4f, -5), new(101, 75, 4), 2.4f);
                c.Block(SquareClay.Slate, new(0, 0.4f, -4), new(97, 71, 4), 1.6f);
                for (var i = 0; i < 13; i++)
                    for (var y = -31; y < 36; y += 4)
                        c.Ball(SquareClay.Dark.Lit(0.5f), new((First + i * Column) / 10f - 63, y, -2), 0.2f);
                for (var row = 0; row < 5; row++)
                {
                    var y = (Top + row * Line - 2) / 10f - 43;
                    c.Rod(Makings.Steel.Lit(0.2f), 0.45f, 0.45f, 0, new(-47, y, 0), new(47, y, 0));
                    foreach (var side in AnimalParts.Sides)
                        c.Ball(Material.Brass, new(side * 47, y, -1), 1.4f);
                }
            });
        }
    }
}
