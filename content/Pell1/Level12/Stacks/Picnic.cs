using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

public sealed partial class Level12Scene
{
    private void AtPicnic()
    {
        stacks.Part(StacksRoom.Picnic);
        var opener = stacks.Part(StacksRoom.PicnicWithCorkscrew);
        var basket = ZoomShot(6, stacks.Area("picnic basket", 470, 770, 214, 200), Picnic.Ground).Stays();
        basket.Area("cheese", 180, 170, 320, 310).Says("Pell_L12_Cheese");
        basket.Area("grapes", 390, 520, 160, 180).Says("Pell_L12_Grapes");
        basket.Area("book face down", 810, 450, 340, 270).Says("Pell_L12_FaceDown");
        basket.Collectable(Corkscrew, Picnic.CorkscrewInTheBasket).Hides(opener);
    }
}

/// <summary>Cheese under glass, a book face down, and a corkscrew, on a cloth seen from above. Somebody meant to come
/// back.</summary>
internal sealed class Picnic() : CloseUp(LibraryLight.Stacks, Standpoint.Above)
{
    private static readonly Carrier Cloth = new(new SKRect(90, 90, 1180, 800));

    private static readonly Picnic View = new();
    public static Painting Ground { get; } = View.Background("picnic-basket");
    public static Painting CorkscrewInTheBasket { get; } =
        View.Part("corkscrew-in-the-basket");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Planks(Whole, Material.Oak.Lit(-0.24f), 130);
            using (var cloth = Paths.Parse("M96 96C300 120 420 70 640 92C860 112 980 70 1176 104"
                + "C1160 260 1206 420 1176 560C1160 680 1196 740 1170 782C980 800 860 760 640 786C420 806 280 762 84 790"
                + "C110 640 60 520 88 400C104 280 76 190 96 96Z"))
                p.Drape(cloth, Material.Linen.Of(new(240, 230, 212)), 26, Checks,
                    ["M80 270C320 250 520 330 760 280C900 256 1040 300 1200 260",
                        "M70 600C320 560 560 640 800 590C960 560 1080 610 1200 580", "M300 80C330 280 250 480 320 800",
                        "M1010 80C990 300 1050 500 1000 800"]);
            p.Put(Tableware.CheeseBell, Cloth, 330, 320, 500);
            p.Put("grapes", Cloth, 470, 190, 740, Footing.Lying);
            using (p.At(950, 560, -14))
            {
                p.Form("M-150 -96L0 -122L150 -96L150 110L0 90L-150 110Z", Material.Parchment, 4, 12);
                p.Form("M-156 -104L0 -132L0 84L-156 104Z", new(new(44, 104, 112), Grain.Leather), 6, 4);
                p.Form("M156 -104L0 -132L0 84L156 104Z", new(new(34, 84, 96), Grain.Leather), 6, 4);
                p.Engrave("game-icons:bee", 78, -16, 76, Material.Brass.Color, depth: 2);
            }
        });
        s.Apart("corkscrew-in-the-basket",
            p => p.Put(LibraryThings.Corkscrew with { Turn = -28 }, Cloth, 690, 290, 520, Footing.Lying));
    }

    /// <summary>Red stripes both ways.</summary>
    private static void Checks(Painter p)
    {
        for (var i = 0; i < 9; i++)
        {
            var (x, y) = (120 + i * 130, 130 + i * 84);
            p.Line(Paths.Parse($"M{x} 40C{x - 16} 320 {x + 18} 560 {x - 8} 840"), new SKColor(204, 64, 54).Fade(0.5f), 30);
            p.Line(Paths.Parse($"M20 {y}C400 {y - 14} 800 {y + 16} 1240 {y - 4}"), new SKColor(204, 64, 54).Fade(0.5f), 30);
        }
    }
}
