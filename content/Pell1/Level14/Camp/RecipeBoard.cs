using BrindleCove.Content.Kit;
using Pell_Common.Pell_Level_14;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level14;

/// <summary>A torn recipe: melon, cucumber, onion, mint. The left halves hang there, the right ones beside the wrong ones.</summary>
public sealed class RecipeBoard() : Jumble(LevelManager_14.RecipeBoardSolved, 2, 3, 1, 0)
{
    private const int Wide = 190, High = 156;

    /// <summary>What belongs into the cold soup, in the order of the recipe.</summary>
    internal static readonly Sculpture[] Soup = [Finds.Watermelon, Finds.Cucumber, Finds.Onion, Finds.Clover];

    protected override void Arrange()
    {
        for (var row = 0; row < Soup.Length; row++)
            Put($"left half {row}", Half(row, isLeft: true), PlaceOf(row) - new SKPoint(Wide - 12, 0));
        base.Arrange();
    }

    protected override SKPoint PlaceOf(int place) => new(716, 190 + 165 * place);

    protected override Painting Picture(int piece) => Half(piece, isLeft: false);

    /// <summary>White paper, and ink that only violet light knows.</summary>
    private static Painting Half(int thing, bool isLeft) => Cutout.Of($"recipe-{(isLeft ? "left" : "right")}-{thing}", Wide, High, p =>
    {
        // The tear of each row is its own, so that halves can be told by it, too.
        var tear = string.Concat(Enumerable.Range(0, 7).Select(i => FormattableString.Invariant($"L{Tear(thing, i, isLeft)} {8 + i * 23}")));
        using var paper = Paths.Parse(isLeft ? $"M8 8{tear}L8 146Z" : $"M182 8{tear}L182 146Z");
        p.Form(paper, new(new(138, 112, 206), Grain.Paper, 1, 0.4f), 3);
        using (p.Inside(paper))
        {
            var look = Soup[thing];
            var high = MathF.Min(118, 220 * look.Bounds.Height / look.Bounds.Width);
            p.Later(q => q.Glow(isLeft ? 178 : 12, 80, 110, new(214, 160, 255), 0.34f));
            p.Put(new Prop(look) { Tint = new(226, 196, 255) }, isLeft ? 178 : 12, 78 + high / 2, high, Footing.Lying);
        }
        p.Shining(paper, 0.5f);
    }, brightness: 1);

    private static float Tear(int thing, int i, bool isLeft) => (isLeft ? 176 : 8) + (i * (thing + 2) * 7 + thing * 5) % 13 - 5;
}
