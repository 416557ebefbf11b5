using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level10;

/// <summary>Four doors, and who sleeps behind them has put out the shoes.</summary>
internal sealed class CorridorView() : CloseUp(PensionLight.Stairs)
{
    private static readonly CorridorView View = new();
    public static Painting Ground { get; } = View.Background("corridor-view");

    protected override void Arrange(Scenery s) => s.OnBack(p =>
    {
        p.Papered(Whole, new(new(146, 46, 62), Grain.Paper, 1, 0.7f), 210);
        p.Form(new SKRect(-20, 560, 1280, 900), Material.Linen.Of(new(214, 152, 62)), 8);
        for (var i = 0; i < 4; i++)
        {
            var (sign, shoes, paint) = Furnishings.Doors[i];
            var leaf = Paths.Rect(60 + i * 300, 30, 240, 540);
            p.Door(leaf, Material.Painted.Of(paint), panels: 2);
            p.Ball(leaf.MidX, 150, 76, PensionLight.Linen.Lit(0.3f));
            p.Cut(sign, leaf.MidX, 150, 112, new(112, 36, 48), 0);
            // Nobody has the same feet.
            var mat = new SKRect(leaf.Left - 18, 596, leaf.Right + 18, 842);
            p.Form(mat, Material.Linen.Of(new(236, 206, 160)), 10);
            p.Line(Paths.Box(mat.Shrink(10), 6), new(176, 92, 70), 4);
            for (var shoe = 0; shoe < shoes; shoe++)
                p.Put(Furnishings.Shoe((i + shoe) % 6), leaf.MidX + (shoe % 3 - (Math.Min(shoes, 3) - 1) / 2f) * 84,
                    700 + shoe / 3 * 112, (i + shoe) % 6 is 0 or 4 or 5 ? 88 : 54);
        }
    });
}
