using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level08;

public sealed partial class Level08Scene
{
    private void AtRedHammock()
    {
        waterfall.Area("empty hammock", 430, 506, 236, 130).Says("Pell_L8_Hammock");
        var drawing = waterfall.Part(WaterfallRoom.PatternInHammock);
        var hammock = ZoomShot(27, waterfall.Area("hammock", 430, 506, 236, 130), RedHammock.Ground);
        hammock.Opened.Calls(script.IsclueViewedInBamboo);
        hammock.Collectable(Pattern, RedHammock.HammockPattern).Hides(drawing).Taken.Calls(script.PatternIsTaken);
        var pattern = InnerPanel(6, Pattern, BarPanels.Ground);
        pattern.Part(BarPanels.PanelPattern);
        pattern.Opened.Calls(script.IsclueViewedInBamboo);
    }
}

/// <summary>Red cloth, still warm, with a drawing between its folds.</summary>
internal sealed class RedHammock() : CloseUp(GardenLight.Waterfall)
{
    private static readonly Material Cloth = new(new(214, 58, 58), Grain.Cloth);

    private static readonly RedHammock View = new();
    public static Painting Ground { get; } = View.Background("red-hammock-close-up");
    public static Painting HammockPattern { get; } = View.Part("hammock-pattern");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blend(Whole, new(64, 116, 116), new(34, 74, 80));
            for (var i = 0; i < 11; i++)
                using (p.At(60 + i * 118, 880, i % 3 - 1))
                    WaterfallThings.Stick(p, 40 + i % 4 * 12, 920, new SKColor(44, 92, 74).Lit(i % 3 * 0.12f));
            p.Drape("M-20 110C200 760 1060 760 1280 110L1280 560C1060 900 200 900 -20 560Z", Cloth, 34,
                "M60 300C300 800 960 800 1200 300", "M20 430C300 850 960 850 1240 430");
            p.Drape("M-20 110C260 380 1000 380 1280 110C1100 700 160 700 -20 110Z", Cloth.Lit(0.1f), 34,
                "M140 280C400 470 860 470 1120 280", "M220 390C440 560 820 560 1040 390");
        });
        s.Apart("hammock-pattern", p => p.Put(new Prop(WaterfallThings.Pattern) { Turn = -11 }, 630, 640, 400, Footing.Lying));
    }
}
