using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level08.GardenMaterials;

namespace BrindleCove.Content.Pell1.Level08;

public sealed partial class Level08Scene
{
    private void AtColdSpring()
    {
        var cool = waterfall.Part(WaterfallRoom.CheeseInSpring);
        ZoomShot(26, waterfall.Area("spring", 232, 766, 190, 100), ColdSpring.Ground).Collectable(Cheese, ColdSpring.SpringCheese)
            .Hides(cool);
    }
}

/// <summary>Somebody keeps his lunch cool.</summary>
internal sealed class ColdSpring() : CloseUp(GardenLight.Waterfall)
{
    private static readonly ColdSpring View = new();
    public static Painting Ground { get; } = View.Background("cold-spring-close-up");
    public static Painting SpringCheese { get; } = View.Part("spring-cheese");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Flags(Whole, new(630, -400), new(96, 124, 132));
            using (var rim = Paths.Parse("M90 440C110 160 420 70 700 90C1010 90 1190 260 1180 480"
                + "C1170 740 860 830 590 800C300 800 80 690 90 440Z"))
                p.Form(rim, Slate.Of(new(146, 172, 176)), 16, 20);
            using (var water = Paths.Parse("M160 440C180 220 440 140 700 156C960 160 1110 290 1106 480"
                + "C1096 680 830 760 590 736C340 730 150 640 160 440Z"))
            {
                p.Blend(water, new SKPoint(0, 140), new SKPoint(0, 750), new(170, 236, 232), new(60, 152, 160));
                using (p.Inside(water))
                    for (var i = 1; i < 7; i++)
                        using (var ring = Paths.Oval(Paths.Rect(630 - i * 90, 450 - i * 52, i * 180, i * 104)))
                            p.Line(ring, SKColors.White.Fade(0.4f - i * 0.05f), 5);
                p.Hollow(water, 40);
                p.Shining(water, 0.3f);
            }
            p.Form("M420 560L470 500L800 500L850 560L820 620L450 620Z", Slate.Of(new(136, 160, 166)), 8, 12);
            p.FernAt(110, 250, 240, Fern, 9);
            p.FernAt(1180, 300, 220, Fern.Lit(0.1f), 9);
        });
        s.Apart("spring-cheese", p => p.Put(WaterfallThings.Cheese, 636, 580, 300));
    }
}
