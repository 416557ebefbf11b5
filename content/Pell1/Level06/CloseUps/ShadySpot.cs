/*
 * Paints a shaded place with something hidden in it. OnBack draws the awning, its posts, a damp
 * patch and pebbles; the canister and the cloth are separate named layers. The cloth comes second
 * and spans x 360 to 930 around the canister's 640, so it hangs in front.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level06.CloseUps;

/// <summary>Something square under a wet cloth.</summary>
internal sealed class ShadySpot() : CloseUp(DesertLight.Afternoon)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blend(Whole, new(196, 150, 128), new(176, 128, 110), new(150, 104, 100));
            p.Form("M-40 -30L1300 -30L1300 90C860 30 400 30 -40 90Z", DesertThings.Enamel(new(206, 96, 66)), 10, 20);
            foreach (var x in new[] { 110f, 1120 })
                p.Form(Paths.Rect(x, 50, 46, 680), Material.Oak, 12, upright: true);
            // Reaches 30 beyond the cloth on either side, so that a damp rim shows around its hem.
            using var wet = Paths.Oval(new SKRect(330, 690, 960, 800));
            p.SoftFill(wet, new SKColor(70, 44, 60).Fade(0.6f), 16);
            var dice = p.Dice(Whole);
            for (var i = 0; i < 60; i++)
                p.Ball(dice.Between(0, 1260), dice.Between(730, 860), dice.Between(3, 10), new(new(190, 142, 118), Grain.None));
        });
        s.Apart("shade-canister", p => p.Put(new Prop(DesertThings.Canister(false)), 640, 740, 440));
        s.Apart("shade-cloth", p =>
        {
            p.Drape("M400 300C460 252 820 252 880 300L930 700C880 750 830 690 780 736C730 770 690 700 640 742C580 774 540 706 490 736C440 754 400 730 360 706Z", new(new(118, 168, 190), Grain.Cloth, 1.4f), 24,
                "M480 270C470 400 440 560 450 720", "M600 264C610 420 590 560 600 730", "M730 264C740 420 760 560 750 720", "M820 280C850 420 870 560 870 700");
            // Part of the cloth's layer, so the drops come and go with it. They stand 108 apart,
            // alternately at y 772 and 786, just below the hem.
            for (var i = 0; i < 5; i++)
                using (var drop = Paths.Parse("M0 -16C8 -4 10 2 10 7C10 14 5 18 0 18C-5 18 -10 14 -10 7C-10 2 -8 -4 0 -16Z", 420 + i * 108, 772 + i % 2 * 14))
                    p.Form(drop, DesertThings.Enamel(new(160, 214, 236)), 1);
        });
    }
}
