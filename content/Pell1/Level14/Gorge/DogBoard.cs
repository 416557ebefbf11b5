using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_14;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level14;

/// <summary>A very long dog of enamel, badly filed. On its coat stands the code of the toolbox.</summary>
public sealed class DogBoard() : Jumble("DogIsWhole", Start)
{
    internal static readonly int[] Start = [2, 4, 0, 5, 1, 3];

    protected override SKPoint PlaceOf(int place) => new(205 + 170 * place, 430);

    protected override Painting Picture(int piece) => Blank.Part(piece is 0 ? "nose" : piece is 5 ? "tail" : $"coat-{PawLock.Code[piece - 1]}", width: 160, height: 400);
}
