using BrindleCove.Content.Kit;
using BrindleCove.Game.Interface;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level06;

public sealed partial class Level06Scene
{
    private void AtBathtub()
    {
        var bathtub = ZoomShot(10, scrapyard.Area("bathtub", 345, 768, 232, 160), Bathtub.Ground);
        var lift = StepsIn(7, bathtub);
        var brush = bathtub.Collectable(Brush, Bathtub.Brush).Hidden();
        var hubcap = bathtub.Part(Bathtub.Hubcap);
        lift.Click(hubcap).Sounds(DesertSounds.Hubcaps).Plays(0.5f, clip => clip.Show(brush).Vanish(hubcap));
    }
}

/// <summary>Hubcaps like plates in a sink.</summary>
internal sealed class Bathtub() : CloseUp(DesertLight.Afternoon)
{
    private static readonly Bathtub View = new();
    public static Painting Ground { get; } = View.Background("bathtub-close-up");
    public static Painting Brush { get; } = View.Part("bathtub-brush");
    public static Painting Hubcap { get; } = View.Part("bathtub-hubcap");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blend(Whole, new(228, 190, 140), new(206, 154, 114));
            p.Form("M40 120C300 60 960 60 1220 120L1180 880L80 880Z", DesertThings.Enamel(new(246, 242, 232)), 16, 20);
            using var well = Paths.Parse("M110 170C340 110 920 110 1150 170L1120 880L140 880Z");
            p.Blend(well, new SKPoint(0, 120), new SKPoint(0, 860), new(160, 170, 184), new(206, 210, 214));
            p.Hollow(well, 46);
            foreach (var x in new[] { 560f, 700 })
                p.Ball(x, 96, 30, Material.Brass);
            p.Form("M606 40L654 40L654 130C654 170 606 170 606 130Z", Material.Brass, 6, 10, upright: true);
            SKColor[] rings = [new(206, 96, 84), new(90, 146, 176), new(226, 182, 90), new(120, 160, 130), new(186, 120, 160)];
            foreach (var (x, y, radius) in new[] { (300f, 330f, 130f), (930, 310, 140), (210, 580, 120), (1020, 580, 130),
                (400, 760, 140), (850, 780, 130), (620, 280, 110) })
                DesertThings.Hubcap(p, x, y, radius, rings[(int)(x / 60) % 5]);
            using var gap = Paths.Oval(new SKRect(440, 380, 820, 680));
            p.SoftFill(gap, Tone.Shade.Fade(0.55f), 24);
        });
        s.Apart("bathtub-brush", p => p.Put(new Prop(DesertThings.Brush) { Turn = -16 }, 630, 600, 150, Footing.Lying));
        s.Apart("bathtub-hubcap", p =>
        {
            using var round = Paths.Circle(630, 520, 236);
            p.Shadow(round, 22, 0.7f);
            DesertThings.Hubcap(p, 630, 520, 236, DesertCars.Turquoise);
        });
    }
}
