using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Fixtures.KeepersHut;

/// <summary>The lens of a lighthouse: a barrel of glass prisms around a bull's eye, held by brass.</summary>
internal static class Beacon
{
    private static readonly Material Glass = new(new(158, 196, 190), Grain.None, 1, 0, 0.6f);

    /// <summary>x and y are its middle.</summary>
    public static void Lens(this Painter p, float x, float y, float height, bool isLit)
    {
        using var place = p.At(x, y, 0, height / 200);
        using var barrel = Paths.Parse("M-46 -84C-72 -50 -72 50 -46 84L46 84C72 50 72 -50 46 -84Z");
        p.Shadow(barrel, 6);
        if (isLit)
            p.Blend(barrel, new SKPoint(0, -84), new SKPoint(0, 84), new(255, 196, 96), new(255, 244, 200), new(255, 196, 96));
        else
            p.Blend(barrel, new SKPoint(-66, -84), new SKPoint(66, 84), new(96, 126, 138), new(190, 212, 204), new(70, 92, 112));
        using (p.Inside(barrel))
        {
            for (var i = -7; i <= 7; i++)
                if (Math.Abs(i) > 2)
                    Prism(p, i * 11.4f, isLit);
            for (var ring = 4; ring > 0; ring--)
                Ring(p, ring * 8.4f, isLit);
            foreach (var rib in new[] { -38f, 38 })
                p.Shape(Paths.Rect(rib - 2.5f, -90, 5, 180), Material.Brass, upright: true);
        }
        p.Hollow(barrel, 9, isLit ? 0.25f : 0.7f);
        if (!isLit)
            p.Shining(barrel, 0.45f);       // the glass holds the light of the sky
        foreach (var at in new[] { -90f, 78 })
        {
            var band = Paths.Rect(-54, at, 108, 13);
            p.Shadow(band, 3);
            p.Shape(band, Material.Brass, 4);
            p.Raise(band, 1.6f, 4);
        }
        p.Knob(0, -98, 7);
        if (!isLit)
            return;
        p.Shining(barrel);
        p.Later(q => q.Glow(0, 0, 250, new(255, 206, 120), 0.85f));
    }

    private static void Prism(Painter p, float y, bool isLit)
    {
        using var edge = Paths.Parse($"M-70 {y}Q0 {y + (y < 0 ? -9 : 9)} 70 {y}");
        p.Line(edge, (isLit ? new SKColor(214, 128, 52) : new SKColor(46, 66, 92)).Fade(0.55f), 2.6f);
        using var shine = Paths.Parse($"M-70 {y + 3}Q0 {y + (y < 0 ? -6 : 12)} 70 {y + 3}");
        p.Line(shine, SKColors.White.Fade(isLit ? 0.8f : 0.5f), 1.6f);
    }

    private static void Ring(Painter p, float radius, bool isLit)
    {
        using var ring = Paths.Circle(0, 0, radius);
        p.Blend(ring, new SKPoint(-radius, -radius), new SKPoint(radius, radius),
            isLit ? new(255, 252, 226) : Glass.Color.Lit(0.35f), isLit ? new(255, 214, 130) : Glass.Color.Lit(-0.3f));
        p.Line(ring, (isLit ? new SKColor(226, 150, 70) : new SKColor(52, 74, 98)).Fade(0.6f), 1.4f);
    }
}
