using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level02;

public sealed partial class Level02Scene
{
    private void AtSteriliser()
    {
        var steriliser = ZoomShot(36, surgery.Area("steriliser", 1276, 560, 136, 100), Steriliser.Ground);
        var steps = StepsIn(33, steriliser);
        var needle = steriliser.Part(Steriliser.Needle).Hidden();
        var clean = steriliser.Collectable(CleanNeedle, Steriliser.CleanNeedle).Hidden();
        var steam = steriliser.Part(Steriliser.Steam);
        steam.Object.Get<Engine.Image>()!.Opacity = 0.7f;
        steps.Drop(Needle, Steriliser.CleanNeedle).Says(Line(40)).Sounds(HouseSounds.WaterDrop)
            .Plays(1.8f, clip => clip.Appear(needle, until: 0.3f).Fade(steam, 1, 0.4f, 1).Vanish(needle, 1.3f, 1.6f)
                .Appear(clean, 1.3f));
    }
}

/// <summary>The steriliser, its lid up: water boils around a wire basket.</summary>
internal sealed class Steriliser() : CloseUp(SurgeryLight.Surgery)
{
    private static readonly SKRect Bath = new(230, 300, 1030, 560);

    private static readonly Steriliser View = new();
    public static Painting Ground { get; } = View.Background("steriliser");
    public static Painting Needle { get; } = View.Part("steriliser-needle");
    public static Painting CleanNeedle { get; } = View.Part("steriliser-clean-needle");
    public static Painting Steam { get; } = View.Part("steriliser-steam");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blocks(Whole, SurgeryMaterials.Mint, 180, 150, 7, 0, 0.06f, 8);
            p.Form("M190 290C200 110 300 60 630 60C960 60 1060 110 1070 290Z", SurgeryMaterials.Chrome.Lit(-0.16f), 9, 20);
            p.Plate(new SKRect(150, 270, 1110, 820), SurgeryMaterials.Chrome, 60, 10);
            using (var bath = Paths.Box(Bath, 50))
            {
                p.Fill(bath, Tone.Shade.Lit(0.12f));
                using (p.Inside(bath))
                {
                    p.Blend(new SKRect(Bath.Left, 370, Bath.Right, Bath.Bottom), new(170, 214, 226), new(92, 150, 176));
                    Water(p);
                }
                p.Hollow(bath, 36);
                p.Sink(bath, 7);
            }
            p.Gauge(330, 690, 74, 0.86f, SurgeryMaterials.Chrome);
            using var lamp = Paths.Circle(930, 690, 32);
            p.Form(lamp, new Material(new(255, 120, 110), Grain.None, Gloss: 0.4f), 5, 5);
            p.Shining(lamp, 0.8f);
            p.Engrave("game-icons:hot-surface", 630, 690, 90, SurgeryMaterials.Chrome.Color.Lit(-0.5f));
        });
        s.Apart("steriliser-needle", p => p.Put(Items.Needle with { Turn = -6 }, 630, 500, 72, Footing.Free));
        s.Apart("steriliser-clean-needle", p => p.Put(Items.CleanNeedle with { Turn = -6 }, 630, 500, 170, Footing.Free));
        s.Apart("steriliser-steam", p =>
        {
            foreach (var line in new[] { "M330 330C260 240 400 190 320 60", "M520 330C440 220 590 170 500 30",
                "M740 330C670 230 830 180 740 40", "M930 330C860 240 1000 190 930 70" })
                using (var steam = Paths.Parse(line))
                    p.SoftLine(steam, SKColors.White.Fade(0.55f), 54, 24);
        });
    }

    private static void Water(Painter p)
    {
        var dice = p.Dice(Bath);
        for (var x = Bath.Left + 60; x < Bath.Right - 30; x += 62)
            p.Line(x, 400, x, Bath.Bottom, Material.Steel.Color.Lit(0.2f).Fade(0.6f), 5);
        for (var y = 420; y < 560; y += 48)
            p.Line(Bath.Left + 40, y, Bath.Right - 40, y, Material.Steel.Color.Lit(0.2f).Fade(0.6f), 5);
        for (var i = 0; i < 46; i++)
            using (var bubble =
                Paths.Circle(dice.Between(Bath.Left + 20, Bath.Right - 20), dice.Between(376, 550), dice.Between(5, 17)))
            {
                p.Fill(bubble, SKColors.White.Fade(0.22f));
                p.Line(bubble, SKColors.White.Fade(0.7f), 2.4f);
            }
    }
}
