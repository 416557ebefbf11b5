using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>An enamel sign with two hands: only with gloves. Grandfather has put one wherever there is current.</summary>
internal static class GloveSign
{
    /// <param name="back">How near to the viewer it begins.</param>
    public static void Build(Clay c, Elevation plan, SKRect r, float back)
    {
        var face = back + 1.6f;
        plan.Slab(c, Makings.Dark, r, back, back + 1, 1);
        plan.Slab(c, Makings.Glaze(new(228, 184, 76)), r.Shrink(8), back + 0.6f, face, 0.8f);
        foreach (var side in new[] { -1, 1 })
            using (plan.From(c, r.MidX + side * 38, r.Bottom - 76, face, roll: side * 6, scale: 0.062f))
                c.Cut(Makings.Dark, Gloves.Hand, 12, 2);
        using (plan.From(c, r.MidX, r.Bottom - 40, face + 0.2f))
            Bolt(c, Makings.Glaze(new(186, 52, 42)), 0.5f);
        plan.Screws(c, r, 18, 6, face + 0.2f);
    }

    /// <summary>Of lightning: here is current.</summary>
    public static void Bolt(Clay c, Material m, float scale)
    {
        using (c.At(0, 0, 0, scale: scale))
            c.Cut(m, "M1.4 -5L-3.4 0.8L-0.4 0.8L-1.8 5L3.4 -1.4L0.4 -1.4L3.2 -5Z", 0.8f, 0.25f);
    }
}
