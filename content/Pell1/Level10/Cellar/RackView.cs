using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level10;

/// <summary>Three shelves of odd shoes.</summary>
internal sealed class RackView() : CloseUp(PensionLight.Cellar)
{
    private static readonly RackView View = new();

    public static Painting Ground { get; } = View.Background("rack-view");
    public static Painting Shoes { get; } = View.Part("rack-shoes", SKRectI.Create(-4, 47, 1268, 783));

    /// <summary>Which shoe stands where; -1 is an empty place.</summary>
    public static readonly int[,] Kinds = { { -1, -1, 0, -1, 3, -1 }, { 5, 0, 3, -1, 1, 2 }, { 1, 4, -1, 2, 4, 5 } };

    protected override void Arrange(Scenery s)
    {
        var boards = Grounds.BoardsOf(Whole, 3);
        s.OnBack(p => p.ShelfGround(Whole, PensionLight.DarkWood.Lit(0.2f), 3));
        s.Apart("rack-shoes", p =>
        {
            for (var i = 0; i < 18; i++)
                if (Kinds[i / 6, i % 6] is var kind and >= 0)
                    p.Put(Furnishings.Shoe(kind), 130 + i % 6 * 200, boards[i / 6] - 20, kind is 0 or 4 or 5 ? 170 : 92);
        });
    }
}
