using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Game.Interface;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level06;

public sealed partial class Level06Scene
{
    private void AtShadySpot()
    {
        var (cooled, wet) = (scrapyard.Part(ScrapyardRoom.CanisterInTheShade), scrapyard.Part(ScrapyardRoom.ClothInTheShade));
        var shade = ZoomShot(15, scrapyard.Area("shade", 1170, 750, 204, 186), ShadySpot.Ground);
        var uncover = StepsIn(2, shade);
        var canister = shade.Collectable(Canister, ShadySpot.ShadeCanister).Hidden().Hides(cooled);
        var cloth = shade.Part(ShadySpot.ShadeCloth);
        uncover.Click(cloth).Sounds(HouseSounds.Cloth).Plays(0.5f, clip => clip.Show(canister).Vanish(cloth))
            .Hides(wet);
    }
}

/// <summary>Something square under a wet cloth, in the shade of an awning.</summary>
internal sealed class ShadySpot() : CloseUp(DesertLight.Afternoon, Standpoint.Front)
{
    private const float Horizon = 470;

    private static readonly SKColor Sand = new(226, 172, 128);
    private static readonly Carrier Soil = new(new SKRect(0, Horizon, Width, Height));

    private static readonly ShadySpot View = new();
    public static Painting Ground { get; } = View.Background("shady-spot-close-up");
    public static Painting ShadeCanister { get; } = View.Part("shade-canister");
    public static Painting ShadeCloth { get; } = View.Part("shade-cloth");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blend(Whole with { Bottom = Horizon }, new(150, 186, 200), new(226, 206, 180), new(240, 196, 146));
            p.Fill(Paths.Parse("M-20 476L-20 392C120 350 250 404 380 380C540 350 700 420 860 388"
                + "C1010 360 1140 396 1280 360L1280 476Z"),
                new(196, 134, 116));
            p.Blend(Whole with { Top = Horizon }, Sand, Sand.Lit(-0.12f), Sand.Lit(-0.3f));
            using (var shade = Paths.Parse("M-40 560L1300 540L1300 900L-40 900Z"))
                p.SoftFill(shade, new SKColor(84, 44, 76).Fade(0.5f), 10);
            Ripples(p);
            foreach (var x in new[] { 104f, 1110 })
                Post(p, x, 706);
            p.Drape("M-40 -30L1300 -30L1300 96C1210 132 1130 84 1040 108C900 140 800 84 660 106C520 132 420 82 280 110"
                + "C170 130 70 90 -40 112Z",
                new(new(206, 96, 66), Grain.Cloth), 26,
                [.. Enumerable.Range(0, 10).Select(i => $"M{40 + i * 134} -30L{20 + i * 138} 120")]);
        });
        s.Apart("shade-canister", Canister);
        s.Apart("shade-cloth", p =>
        {
            using (var wet = Paths.Oval(new SKRect(360, 690, 930, 800)))
                p.SoftFill(wet, new SKColor(70, 36, 50).Fade(0.62f), 14);
            p.Cover(new SKRect(330, 240, 960, 756), new(new(104, 162, 192), Grain.Cloth, 1.4f), 27, Canister);
        });
    }

    private static void Canister(Painter p) => p.Put(DesertThings.Canister(false), Soil, 640, 420, 740);

    /// <summary>It stands in the sand, which has blown up against it.</summary>
    private static void Post(Painter p, float x, float foot)
    {
        using (var shadow = Paths.Parse($"M{x} {foot}L{x + 46} {foot}L{x + 210} {foot + 60}L{x + 140} {foot + 64}Z"))
            p.SoftFill(shadow, new SKColor(60, 30, 60).Fade(0.4f), 8);
        p.Form(new SKRect(x, 40, x + 46, foot), Material.Oak, 8, upright: true);
        using var drift = Paths.Parse("M-70 26C-40 2 -20 -14 22 -16C66 -14 90 6 122 26C60 40 -10 40 -70 26Z", x, foot);
        p.Blend(drift, new SKPoint(x, foot - 16), new SKPoint(x, foot + 34), Sand.Lit(-0.4f).Mix(new(84, 44, 76), 0.3f),
            Sand.Lit(-0.5f).Mix(new(84, 44, 76), 0.4f));
    }

    private static void Ripples(Painter p)
    {
        var dice = p.Dice(Whole);
        for (var i = 0; i < 26; i++)
        {
            var near = (i + 1) / 26f;
            var (x, y, reach) = (dice.Between(-60, 1100), Horizon + 380 * near * near + 8, 60 + 220 * near);
            using var wave = Paths.Parse($"M{x} {y}"
                + $"C{x + reach * 0.3f} {y - 12 * near} {x + reach * 0.7f} {y + 12 * near} {x + reach} {y}");
            p.SoftLine(wave, Sand.Lit(i % 2 == 0 ? -0.5f : 0.3f).Fade(0.4f), 2 + 7 * near, 1 + 2 * near);
        }
    }
}
