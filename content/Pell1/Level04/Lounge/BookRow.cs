using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level04;

/// <summary>Books for people who wait. One spine has a hook on it.</summary>
internal sealed class BookRow() : CloseUp(HotelLight.Lounge)
{
    private const float Board = 740;

    private static readonly BookRow View = new();
    public static Painting Ground { get; } = View.Background("book-row");
    public static Painting CatchBook { get; } = View.Part("book-row-catch-book");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Shape(Whole, HotelMaterials.Mahogany.Lit(-0.4f));
            p.Hollow(Whole, 120);
            (float Width, float Height, SKColor Color, string? Sign)[] books =
            [
                (84, 560, new(92, 60, 110), "crown"), (70, 500, new(60, 110, 120), null),
                (104, 600, new(150, 62, 62), "ship-wheel"), (76, 530, new(206, 160, 92), null),
                (92, 570, new(56, 78, 130), "moon"),
                (0, 0, default, null), (96, 590, new(116, 70, 50), "compass"), (70, 510, new(86, 130, 92), null),
                (88, 560, new(170, 90, 60), "anchor"), (100, 600, new(70, 60, 96), null), (74, 520, new(190, 130, 110), "key"),
            ];
            var left = 70f;
            foreach (var (width, height, color, sign) in books)
            {
                if (width == 0)
                {
                    left += 168;
                    continue;
                }
                var r = new SKRect(left, Board - height, left + width, Board);
                p.Shadow(r, 10, radius: 8);
                p.Form(r, new(color, Grain.Leather, 1, 0.8f), 12, upright: true);
                foreach (var y in new[] { r.Top + 50, r.Top + 66, r.Bottom - 70 })
                    p.Line(r.Left + 8, y, r.Right - 8, y, Material.Gilt.Color, 5);
                if (sign is not null)
                    p.Engrave($"game-icons:{sign}", r.MidX, r.Top + 150, width * 0.6f, Material.Gilt.Color, 0, 1);
                left += width + 5;
            }
            p.Form(new SKRect(-20, Board, 1280, Board + 60), HotelMaterials.Mahogany.Lit(0.1f), 8);
            p.Fill(new SKRect(0, Board + 60, 1260, 860), new SKColor(16, 12, 30));
        });
        s.Apart("book-row-catch-book", p =>
        {
            var r = new SKRect(526, 190, 656, Board);
            p.Shadow(r, 12, radius: 8);
            p.Form(r, Material.Leather.Of(new(58, 128, 136)), 12, upright: true);
            p.Form(new SKRect(r.Left, 250, r.Right, 262), Material.Gilt, 2);
            p.Form(new SKRect(r.Left, 640, r.Right, 652), Material.Gilt, 2);
            p.Engrave("game-icons:fishing-hook", r.MidX, 400, 110, new(240, 200, 120), 0, 2);
        });
    }
}
