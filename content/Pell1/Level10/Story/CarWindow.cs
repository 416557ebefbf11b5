using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level10;

/// <summary>The car that has waited since the soup. Its window goes down for a cup, and up again; inside, something small shines
/// green.</summary>
internal sealed class CarWindow : Room
{
    private static readonly CarWindow View = new();

    public static readonly SKRectI Opening = SKRectI.Create(360, 210, 1040, 470);

    public static Painting Ground { get; } = View.Background("car-window");
    public static Painting Glass { get; } = View.Part("car-window-glass");
    public static Painting Hand { get; } = View.Part("car-window-hand");
    public static Painting Cup { get; } = View.Part("car-window-cup");
    public static Painting Tray { get; } = View.Part("car-window-tray");

    protected override Stage Stage { get; } = Stage.Flat(1920, 1080);

    protected override Finish Finish { get; } = new(new SKColor(16, 20, 78), Contrast: 0.26f, Bloom: 0.6f, Corners: 0.55f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(112, 124, 180), new(100, 108, 160));
        s.Lamp(1760, 260, 420, new(255, 206, 112), 1, reach: 760, size: 70);
        s.OnBack(p =>
        {
            var all = SKRect.Create(1920, 1080);
            p.Blend(all, new(20, 28, 84), new(46, 58, 120));
            var paint = new Material(new(58, 66, 122), Grain.None, Gloss: 0.8f);
            p.Form("M-60 1140L-60 150C300 40 1400 40 1640 190C1740 420 1760 640 1990 690L1990 1140Z", paint, 16, 20);
            var window = SKRect.Create(Opening.Left, Opening.Top, Opening.Width, Opening.Height);
            p.Form(window.Shrink(-22), Material.Steel.Lit(0.3f), 30);
            p.Blend(window, new(10, 12, 34), new(26, 28, 66));
            p.Hollow(window, 70);
            p.Later(q => q.Glow(470, 610, 70, new(110, 255, 140), 0.9f));
            foreach (var x in new[] { 300f, 1480 })
                p.Line(x, 180, x - 10, 1080, paint.Color.Lit(-0.6f), 6);
            p.Form(new SKRect(1250, 770, 1420, 804), Material.Steel.Lit(0.35f), 16);
            p.Rain(all);
        });
        s.Apart("car-window-glass", p =>
        {
            var window = SKRect.Create(Opening.Left, Opening.Top, Opening.Width, Opening.Height);
            p.Blend(window, new(44, 58, 116), new(92, 108, 160), new(36, 46, 98));
            p.RainOnGlass(window);
        });
        // A grey glove, and a very good sleeve.
        s.Apart("car-window-hand", p =>
        {
            p.Form("M20 530L600 500L604 620L20 660Z", Material.Velvet.Of(new(54, 50, 84)), 12);
            p.Form(new SKRect(588, 496, 626, 624), PensionLight.Linen.Lit(0.4f), 8);
            using var hand = p.At(620, 560, 90, 1.25f);
            p.Form(Gloves.Hand, new(new(150, 154, 170), Grain.Leather, 0.6f, 0.6f), 5, 5);
        });
        s.Apart("car-window-cup", p => p.Put(PensionThings.FullCup, 1160, 626, 160));
        s.Apart("car-window-tray", p =>
        {
            p.Form("M1960 760L1560 700L1500 660L1490 700L1540 790L1960 960Z", new(new(36, 30, 62), Grain.Cloth), 14);
            p.Form(Paths.Oval(new SKRect(1020, 612, 1560, 690)), Material.Steel.Lit(0.34f) with { Gloss = 1 }, 8);
        });
    }
}
