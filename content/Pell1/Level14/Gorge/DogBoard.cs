using BrindleCove.Content.Kit;
using Pell_Common.Pell_Level_14;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level14;

/// <summary>A very long dog of enamel, badly filed. On its coat stands the code of the toolbox.</summary>
public sealed class DogBoard() : Jumble(LevelManager_14.DogBoardSolved, Start)
{
    internal static readonly int[] Start = [2, 4, 0, 5, 1, 3];

    private const int Wide = 172, High = 430;

    protected override SKPoint PlaceOf(int place) => new(200 + 172 * place, 430);

    protected override Painting Picture(int piece) => Cutout.Of($"dog-piece-{piece}", Wide, High, p =>
        p.PutAt(new Sculpture(c => GorgeClay.DogPiece(c, piece)).Seen(0, 0), Wide / 2f, High / 2f, 4.6f, Footing.Free), brightness: 0.95f);
}
