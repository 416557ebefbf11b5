using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.Pell_Level_21;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level21;

/// <summary>Five pots on braces. On the wall behind them a mountain is painted, with a dot for each lid.</summary>
public sealed class PotsBoard : PuzzleDesign
{
    private const int Highest = 4, Step = 110, Lowest = 680, Width = 150;

    private static readonly int[] Dots = [1, 2, 3, 4, 2];

    protected override void Arrange()
    {
        Put(BoardPlate.Of("pots-plate", Mood.Lamplight, p =>
        {
            p.Plate(new SKRect(70, 40, 1190, 820), Material.Oak, 20, 9);
            for (var i = 0; i < Dots.Length; i++)
            {
                if (i > 0)
                    p.Line(Lid(i - 1).X, Lid(i - 1).Y, Lid(i).X, Lid(i).Y, new(70, 90, 150), 10);
                p.Ball(Lid(i).X, Lid(i).Y, 20, new(new(196, 48, 52), Grain.None, Gloss: 0.4f));
            }
        }));
        var board = Field.Add<PotsOnBraces>();
        (board.Marker, board.AudioManager, board.WinSound) = ("Puzzle1Skip", Audio(InterfaceSounds.WoodKnock), Use(HouseSounds.MetalClang));
        (board.Highest, board.Step) = (Highest, Step);
        for (var i = 0; i < Dots.Length; i++)
        {
            var shelf = Spot($"shelf {i}", new(Lid(i).X, Lowest), Width);
            Put("pot", Blank.Part($"pot-{i}", width: Width, height: 140), new(Width / 2f, Width / 2f), takesHits: true, shelf).Object.Add<Pot>().Answer = Dots[i];
        }
    }

    /// <summary>Where the lid of a pot should be.</summary>
    private static SKPoint Lid(int pot) => new(230 + pot * 200, Lowest - 70 - Dots[pot] * Step);
}
