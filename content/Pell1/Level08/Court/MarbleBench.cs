using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level08.GardenMaterials;

namespace BrindleCove.Content.Pell1.Level08;

public sealed partial class Level08Scene
{
    private void AtMarbleBench()
    {
        var hat = court.Part(CourtRoom.HatOnBench);
        court.Area("bench without a hat", 1476, 630, 250, 200).Says("Pell_L8_Cushion");
        var bench = ZoomShot(12, court.Area("garden bench", 1476, 630, 250, 200), MarbleBench.Ground);
        bench.Area("cushion", 240, 470, 780, 170).Says("Pell_L8_Cushion");
        bench.Collectable(Hat, MarbleBench.BenchHat).Hides(hat);
    }
}

/// <summary>A hat on a cushion, as if its owner had only gone for tea.</summary>
internal sealed class MarbleBench() : CloseUp(GardenLight.Court)
{
    private static readonly MarbleBench View = new();
    public static Painting Ground { get; } = View.Background("marble-bench-close-up");
    public static Painting BenchHat { get; } = View.Part("bench-hat");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Shape(Whole, new(new(220, 218, 208), Grain.Plaster));
            using (var moss = Paths.Oval(new SKRect(-60, 420, 1320, 620)))
                p.SoftFill(moss, Moss.Fade(0.4f), 50);
            p.Form(Paths.Rect(-20, 560, 1300, 130), Marble, 16);
            p.Form(Paths.Rect(-20, 680, 1300, 200), Marble.Lit(-0.22f), 4);
            p.Form("M250 570C230 480 300 470 630 470C960 470 1030 480 1010 570C1030 620 960 630 630 632"
                + "C300 630 230 620 250 570Z",
                new(new(206, 128, 138), Grain.Cloth), 12, 16);
            foreach (var x in new[] { 262f, 998 })
                p.Ball(x, 560, 22, Material.Gilt);
            var dice = p.Dice(Whole);
            for (var i = 0; i < 16; i++)
                using (var petal = Paths.Oval(Paths.Rect(dice.Between(20, 1220), dice.Between(570, 670), 34, 20)))
                    p.Fill(petal, Petal.Lit(dice.Between(0, 0.4f)));
        });
        s.Apart("bench-hat", p => p.Put(CourtThings.Hat, 630, 590, 420, Footing.Standing));
    }
}
