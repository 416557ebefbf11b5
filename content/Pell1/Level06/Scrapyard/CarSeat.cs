using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level06;

/// <summary>A seat with a view, and something between its cushions.</summary>
internal sealed class CarSeat() : CloseUp(DesertLight.Afternoon)
{
    private static readonly CarSeat View = new();
    public static Painting Ground { get; } = View.Background("car-seat-close-up");
    public static Painting ToolRoll { get; } = View.Part("seat-tool-roll");

    protected override void Arrange(Scenery s)
    {
        var leather = Material.Leather.Of(new(190, 78, 64));
        s.OnBack(p =>
        {
            p.Blend(Whole, new(170, 190, 194), new(236, 206, 162), new(214, 164, 118));
            p.Form("M140 40C300 -40 960 -40 1120 40L1150 520L110 520Z", leather, 14, 20);
            for (var x = 250; x < 1100; x += 126)
            {
                p.SoftLine(Paths.Parse($"M{x} 20L{x} 500"), Tone.Shade.Fade(0.55f), 14, 6);
                p.Ball(x, 250, 12, leather.Lit(0.2f));
            }
            p.Form("M70 540C260 490 1000 490 1190 540L1240 880L20 880Z", leather.Lit(0.08f), 14, 20);
            p.SoftLine(Paths.Parse("M200 600C420 560 840 560 1060 600"), SKColors.White.Fade(0.25f), 50, 20);
            p.Put("hot-beverage", 1020, 640, 130);
        });
        s.Apart("seat-tool-roll", p => p.Put(new Prop(DesertThings.ToolRoll) { Turn = -7 }, 580, 640, 220, Footing.Lying));
    }
}
