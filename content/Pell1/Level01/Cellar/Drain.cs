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

/// <summary>The drain in the cellar floor. Four bars of its grating are gone, and something lies in the water below.</summary>
internal sealed class Drain() : SmallSet(HouseLight.Cellar, centimetre: 10, above: 0, far: 200)
{
    private static readonly SKRect Shaft = new(330, 170, 930, 650);
    private static readonly Elevation Plan = new(10);
    private static readonly Material Iron = new(new(104, 110, 122), Grain.Plaster, 1, 0.4f, 0.35f);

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

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            for (var row = -2; row <= 2; row++)
                for (var column = -2; column <= 2; column++)
                {
                    var stone = CellarClay.Flag.Lit((row * 5 + column * 3 + 40) % 6 * 0.03f - 0.1f);
                    c.Block(stone, new((column + (row & 1) * 0.5f) * 42, row * 29, -4), new(41, 28, 8), 2.4f);
                    Plan.Slab(c, stone, Shaft.Shrink(-24), -60, 20, 0.4f, cut: true);
                }
        });
        set.Shape(c =>      // a frame of iron, a shaft of bricks, and the water
        {
            Plan.Slab(c, Iron, Shaft.Shrink(-46), -6, 1.2f, 1.2f);
            Plan.Slab(c, Iron.Lit(-0.5f), Shaft, -60, 20, 0.6f, cut: true);
            foreach (var side in new[] { -1, 1 })
            {
                for (var i = 0; i < 4; i++)
                {
                    c.Block(HouseMaterials.CellarBrick.Lit(-0.4f - i * 0.06f), new(side * 31.4f, -2, -7 - i * 5.4f), new(3, 50, 5), 0.6f);
                    c.Block(HouseMaterials.CellarBrick.Lit(-0.4f - i * 0.06f), new(0, -2 + side * 25.4f, -7 - i * 5.4f), new(62, 3, 5), 0.6f);
                }
            }
            Plan.Slab(c, Makings.Glass(new(30, 62, 72)), Shaft.Shrink(-20), -28, -26, 0.2f);
            foreach (var (x, y, radius) in new[] { (-14f, -12f, 5f), (10, 8, 7) })
                using (c.At(x, y, -25.8f))
                    c.Ring(Makings.Glass(new(90, 140, 146)), default, radius, 0.2f);
            Plan.Screws(c, Shaft.Shrink(-46), 22, 11, 1.3f);
        });
        set.Apart("drain-grating", new(c =>
        {
            for (var x = Shaft.Left + 46; x < Shaft.Right - 20; x += 74)
            {
                if (x is <= 500 or >= 770)
                {
                    c.Rod(Iron, 1.4f, 1.4f, 0, Plan.At(x, Shaft.Top - 10, 0), Plan.At(x, Shaft.Bottom + 10, 0));
                    continue;
                }
                c.Rod(Iron, 1.4f, 1.4f, 0, Plan.At(x, Shaft.Top - 10, 0), Plan.At(x, 214, 0));
                c.Rod(Iron, 1.4f, 1.4f, 0, Plan.At(x, Shaft.Bottom + 10, 0), Plan.At(x, 608, 0));
            }
            foreach (var y in new[] { 222f, 600 })
                c.Rod(Iron.Lit(0.06f), 1.2f, 1.2f, 0, Plan.At(Shaft.Left - 10, y, 0.8f), Plan.At(Shaft.Right + 10, y, 0.8f));
        }), 0, 0, 0);
    }

    protected override void Air(Scenery s)
    {
        s.Apart("drain-case-below", p =>
        {
            p.Put(Items.SteelCase with { Turn = -14, Tint = new(110, 150, 160) }, 640, 520, 200, Footing.Free);
            using var murk = Paths.Oval(new SKRect(480, 280, 800, 560));
            p.SoftFill(murk, new SKColor(20, 44, 52).Fade(0.3f), 30);
            using var glint = Paths.Parse("M0 -30L5 -5L30 0L5 5L0 30L-5 5L-30 0L-5 -5Z", 716, 352, 1.2f);
            p.SoftFill(glint, new SKColor(240, 252, 250), 2);
        });
        s.Apart("drain-magnet", p =>
        {
            p.Strand("M640 -20C650 100 620 180 634 270", Material.Linen.Color, 9);
            p.Put(Items.Magnet, 634, 420, 170, Footing.Free);
        });
        s.Apart("drain-case", p => p.Put(Items.SteelCase with { Turn = 6 }, 640, 560, 240, Footing.Hanging));
    }
}
