using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

public sealed partial class Level07Scene
{
    private void AtBasket()
    {
        var basket = ZoomShot(0, gatehouse.Area("knitting basket", 900, 800, 180, 140), Basket.Ground);
        basket.Area("wool at work", 260, 130, 760, 570).Says("Pell_L7_OtherWool");
        basket.Collectable(Wool, Basket.BasketWool).Hides(gatehouse.Part(GatehouseRoom.WoolInTheBasket));
    }
}

/// <summary>From above: wool in four colours, and a warmer for somebody's ears.</summary>
internal sealed class Basket() : CloseUp(ClinicLight.Gatehouse)
{
    private static readonly Basket View = new();
    public static Painting Ground { get; } = View.Background("basket");
    public static Painting BasketWool { get; } = View.Part("basket-wool");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blocks(Whole, ClinicLight.Slab, 420, 420, 10, shift: 0, vary: 0.1f);
            using var rim = Paths.Oval(new SKRect(130, 40, 1130, 830));
            p.Form(rim, Material.Oak.Lit(0.04f), 12, 26);
            using (p.Inside(rim))
                for (var ring = 0; ring < 3; ring++)
                    for (var i = 0; i < 54; i++)
                    {
                        var (sin, cos) = MathF.SinCos((i + ring * 0.5f) * MathF.Tau / 54);
                        p.Line(630 + sin * (484 - ring * 26), 435 + cos * (380 - ring * 26), 630 + sin * (466 - ring * 26),
                            435 + cos * (362 - ring * 26), Material.Oak.Color.Lit(i % 2 == 0 ? 0.4f : -0.4f), 19);
                    }
            using var inside = Paths.Oval(new SKRect(222, 118, 1038, 752));
            p.Fill(inside, new(78, 60, 58));
            p.Hollow(inside, 60);
            p.Put(ClinicItems.Yarn(new(96, 150, 190)), 420, 380, 250, Footing.Lying);
            p.Put(ClinicItems.Yarn(new(226, 222, 200)), 880, 420, 270, Footing.Lying);
            p.Put(ClinicItems.Yarn(new(98, 168, 132)), 470, 690, 240, Footing.Lying);
            foreach (var (thread, colour) in new[] { ("M470 360C600 250 720 420 770 590", new SKColor(96, 150, 190)),
                ("M900 420C960 480 900 540 860 580", new(226, 222, 200)),
                ("M540 690C640 740 720 720 780 660", new(98, 168, 132)) })
                p.Strand(thread, colour, 11);
            Warmer(p);
        });
        s.Apart("basket-wool", p => p.Put(ClinicItems.Wool, 650, 560, 270, Footing.Lying));
    }

    private static void Warmer(Painter p)
    {
        var wool = new SKColor(226, 222, 200);
        p.Drape("M740 560C800 520 960 540 1000 600C980 680 800 700 730 660C720 620 724 590 740 560Z", new(wool, Grain.Cloth), 16);
        for (var row = 0; row < 4; row++)
            for (var i = 0; i < 14; i++)
                p.Line(Paths.Parse($"M{750 + i * 17} {574 + row * 24}l8 13l8 -13"),
                    (row % 2 == 0 ? new SKColor(96, 150, 190) : new(98, 168, 132)).Fade(0.9f), 6);
        foreach (var (x0, y0, x1, y1) in new[] { (700f, 690f, 1050f, 520f), (730, 540, 1040, 700) })
        {
            p.Line(x0, y0, x1, y1, Tone.Shade.Fade(0.5f), 18);
            p.Line(x0, y0 - 4, x1, y1 - 4, Material.Steel.Color.Lit(0.3f), 11);
            p.Ball(x1, y1 - 4, 15, ClinicLight.Mint);
        }
    }
}
