using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

public sealed partial class Level01Scene
{
    private void AtDrain(Place things)
    {
        var drain = ZoomShot(34, things.Area("drain", 1380, 860, 170, 90), Drain.Ground);
        var fish = StepsIn(18, drain).Drop(Magnet, Drain.Grating).Says("Pell_L1_Inter_15").Sounds(HouseSounds.WaterDrop);
        var below = drain.Part(Drain.CaseBelow);
        drain.Part(Drain.Grating);
        var magnet = drain.Part(Drain.Magnet).Hidden();
        var found = drain.Collectable(SteelCase, Drain.Case).Hidden();
        fish.Plays(2, clip => clip.Appear(magnet, 0.4f, 0.8f).Vanish(below, 1.2f, 1.5f)
                .Vanish(magnet, 1.4f).Appear(found, 1.3f)
                .At(1.2f, Sound(HouseSounds.MetalClang).Play));
    }
}

/// <summary>The drain in the cellar floor. Some bars of its grating have rusted through, and something lies in the water
/// below.</summary>
internal sealed class Drain() : CloseUp(HouseLight.Cellar)
{
    private static readonly SKRect Shaft = new(330, 170, 930, 650);
    private static readonly Material Iron = Material.Iron.Lit(0.2f);

    private static readonly Drain View = new();
    public static Painting Ground { get; } = View.Background("drain");
    /// <summary>Something glints below the grating.</summary>
    public static Painting CaseBelow { get; } = View.Part("drain-case-below");
    /// <summary>The grating over the shaft.</summary>
    public static Painting Grating { get; } = View.Part("drain-grating");
    /// <summary>The magnet on its string.</summary>
    public static Painting Magnet { get; } = View.Part("drain-magnet");
    /// <summary>The steel case, fished out.</summary>
    public static Painting Case { get; } = View.Part("drain-case");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blocks(Whole, HouseMaterials.CellarStone, 420, 290, 14, 0.5f, 0.1f, 10);
            foreach (var wet in new[] { "M200 560C300 700 700 760 980 700C1080 660 1040 560 960 520L300 500Z",
                "M900 140C980 60 1120 100 1180 200C1120 260 980 240 900 140Z" })
                using (var patch = Paths.Parse(wet))
                    p.SoftFill(patch, new SKColor(26, 46, 52).Fade(0.5f), 26);
            p.Plate(Shaft.Shrink(-46), Iron.Lit(-0.08f), 12, 7);
            p.Fill(Shaft, new SKColor(10, 18, 26), 8);
            p.Blend(Shaft, new(14, 24, 34), new(30, 62, 70), new(18, 34, 44));
            foreach (var (x, y, width) in new[] { (470f, 330f, 120f), (700, 420, 160), (560, 540, 140), (800, 280, 90) })
                p.Line(x, y, x + width, y, new SKColor(150, 200, 200).Fade(0.28f), 5);
            p.Hollow(Shaft, 90);
        });
        s.Apart("drain-case-below", p =>
        {
            p.Put(Items.SteelCase with { Turn = -14, Tint = new(110, 150, 160) }, 640, 520, 216, Footing.Free);
            using var murk = Paths.Oval(new SKRect(480, 280, 800, 560));
            p.SoftFill(murk, new SKColor(20, 44, 52).Fade(0.3f), 30);
            using var glint = Paths.Parse("M0 -30L5 -5L30 0L5 5L0 30L-5 5L-30 0L-5 -5Z", 716, 352, 1.2f);
            p.SoftFill(glint, new SKColor(240, 252, 250), 2);
        });
        s.Apart("drain-grating", p =>
        {
            using var bars = Paths.Make(b =>
            {
                for (var x = Shaft.Left + 46; x < Shaft.Right - 20; x += 74)
                {
                    var isBroken = x > 500 && x < 770;
                    b.AddRect(new SKRect(x, Shaft.Top - 8, x + 26, isBroken ? 262 + x * 7 % 30 : Shaft.Bottom + 8));
                    if (isBroken)
                        b.AddRect(new SKRect(x, 572 + x * 5 % 26, x + 26, Shaft.Bottom + 8));
                }
                foreach (var y in new[] { 226f, 590 })
                    b.AddRect(new SKRect(Shaft.Left - 8, y, Shaft.Right + 8, y + 26));
            });
            p.Shadow(bars, 18, 0.8f);
            p.Shape(bars, Iron, upright: true);
            p.Raise(bars, 4);
        });
        s.Apart("drain-magnet", p =>
        {
            p.Strand("M640 -20C650 100 620 180 634 270", Material.Linen.Color, 9);
            p.Put(Items.Magnet, 634, 420, 170, Footing.Free);
        });
        s.Apart("drain-case", p => p.Put(Items.SteelCase with { Turn = 6 }, 640, 560, 240, Footing.Hanging));
    }
}
