using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_14;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level14;

/// <summary>A torn recipe: melon, cucumber, onion, mint. The left halves hang there, the right ones beside the wrong ones.</summary>
public sealed class RecipeBoard() : Jumble("RecipeIsWhole", 2, 3, 1, 0)
{
    protected override void Arrange()
    {
        for (var row = 0; row < 4; row++)
            Put($"left half {row}", Blank.Part($"left-half-{row}"), PlaceOf(row) - new SKPoint(160, 0));
        base.Arrange();
    }

    protected override SKPoint PlaceOf(int place) => new(700, 170 + 170 * place);

    protected override Painting Picture(int piece) => Blank.Part($"right-half-{piece}");
}
