using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

public sealed partial class Level01Scene
{
    private ZoomShot AtBarrel(Place things)
    {
        var barrel = ZoomShot(22, things.Area("barrel", 960, 650, 150, 230), Barrel.Ground);
        var bolt = barrel.Collectable(Bolt, Barrel.Bolt).Hidden();
        var aside = barrel.Part(Barrel.LidAside).Hidden();
        var lid = barrel.Part(Barrel.LidInPlace);
        StepsIn(15, barrel).Click(lid).Sounds(HouseSounds.DrawerShut)
            .Plays(0.6f, clip => clip.Show(bolt).Vanish(lid).Appear(aside));
        return barrel;
    }
}

/// <summary>The barrel from above: straw, and what was hidden in it.</summary>
internal sealed class Barrel() : CloseUp(HouseLight.Cellar)
{
    private static readonly Material Wood = Material.Oak.Lit(-0.06f), Iron = Material.Iron.Lit(0.14f) with { Gloss = 0.5f };
    private static readonly SKRect Body = new(190, 420, 1070, 1100);

    private static readonly Barrel View = new();
    public static Painting Ground { get; } = View.Background("barrel");
    /// <summary>The bolt with the moon, on the straw.</summary>
    public static Painting Bolt { get; } = View.Part("barrel-bolt");
    public static Painting LidInPlace { get; } = View.Part("barrel-lid");
    /// <summary>The lid, leaning beside it.</summary>
    public static Painting LidAside { get; } = View.Part("barrel-lid-aside");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blocks(new SKRect(0, 0, 1260, 220), HouseMaterials.CellarBrick, 210, 92, 12);
            p.FloorGround(new SKRect(0, 212, 1260, 860), 900,
                (q, r) => q.Blocks(r, HouseMaterials.CellarStone, 330, 240, 10, vary: 0.1f));
            var opening = p.Vessel(Body, 280, Wood, new SKColor(70, 46, 32), 1.06f, 0.055f, 34);
            for (var i = 1; i < 12; i++)
            {
                var angle = MathF.PI * i / 12;
                p.Line(630 - MathF.Cos(angle) * 436, 424 + MathF.Sin(angle) * 276, 630 - MathF.Cos(angle) * 456,
                    880 + MathF.Sin(angle) * 40, Tone.Shade.Fade(0.6f), 6);
            }
            using (p.Inside(Paths.Polygon(new(190, 420), new(1070, 420), new(1097, 1100), new(163, 1100))))
            using (var hoop = Paths.Parse("M150 520C180 940 1080 940 1110 520"))
            {
                p.SoftLine(hoop, Tone.Shade.Fade(0.6f), 66, 10);
                p.Line(hoop, Iron.Color, 54);
                using (p.At(0, -16))
                    p.Line(hoop, Iron.Color.Lit(0.5f).Fade(0.6f), 6);
            }
            using (p.InsideVessel(opening))
            using (var straw = Paths.Oval(opening.Shrink(18, 12)))
            {
                p.Straw(straw, new SKColor(222, 184, 104), 130);
                p.Hollow(straw, 50);
            }
        });
        s.Apart("barrel-bolt", p => p.Put(Items.MoonBolt with { Turn = -48 }, 640, 520, 196, Footing.Hanging));
        s.Apart("barrel-lid", p => Lid(p, Paths.Oval(new SKRect(218, 158, 1042, 668)), 630, 413, 1));
        s.Apart("barrel-lid-aside", p =>
        {
            using var place = p.At(1120, 640, 14);
            Lid(p, Paths.Oval(new SKRect(-150, -330, 150, 330)), 0, 0, 0.7f);
        });
    }

    private static void Lid(Painter p, SKPath outline, float x, float y, float size)
    {
        using (outline)
        {
            var b = outline.Bounds;
            p.Shadow(outline, 20, 0.8f);
            using (p.Inside(outline))
                p.Planks(b, Material.Oak.Lit(0.08f), b.Width / 6, upright: true, length: 3000);
            p.Raise(outline, 10);
            p.Sink(outline, 4);
        }
        using var ring = Paths.Oval(SKRect.Create(x - 70 * size, y - 30 * size, 140 * size, 84 * size));
        p.SoftLine(ring, Tone.Shade.Fade(0.6f), 24 * size, 5);
        p.Line(ring, Iron.Color, 18 * size);
        using (p.At(-2, -3))
            p.Line(ring, Iron.Color.Lit(0.6f).Fade(0.7f), 4 * size);
        p.Plate(SKRect.Create(x - 30 * size, y - 50 * size, 60 * size, 40 * size), Iron, 8, 3);
    }
}
