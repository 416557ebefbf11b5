using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level15;

/// <summary>A place on the reef, seen from near: light from above, and the water behind it.</summary>
/// <param name="x">Where the middle of the picture lies in the room, in its pixels.</param>
internal abstract class ReefGround(float x, float y, float centimetre, float above, float far) : SmallSet(ReefLight.Water, centimetre, above, far)
{
    private const float Nearer = 2.4f;

    /// <summary>From where the light net lies on the ground.</summary>
    protected virtual float RippledFrom => 620;

    protected override void Behind(Painter p)
    {
        p.BlurredAround(ReefRoom.Ground, x, y, Nearer, 12);
        using var all = Paths.Box(Whole);
        p.Shining(all, 0.85f);
        p.Fill(all, new SKColor(24, 104, 140).Fade(0.3f));
    }

    protected override void Air(Scenery s)
    {
        s.InAir(p =>
        {
            ReefLight.Rays(p, new(420, -160), 1150, 9, 0.13f, 1.3f);
            ReefLight.Ripples(p, new SKRect(0, RippledFrom, Width, Height), 210, 0.14f);
        });
        s.Motes(new SKRect(60, 40, 1200, 800), 30, new SKColor(220, 255, 240), 1);
    }

    protected static void Sand(Set set, float soil, float wide, float deep, float middle = 0) => set.Shape(c =>
    {
        var sand = ReefClay.Sand with { IsMatt = true };
        c.Block(sand, new(0, soil + 10, middle), new(wide, 20, deep), 2);
        for (var i = 0; i < 34; i++)
        {
            var (x, z) = ((i * 0.7549f % 1 - 0.5f) * wide * 0.96f, middle + (i * 0.5698f % 1 - 0.5f) * deep * 0.94f);
            if (i % 3 == 0)
                c.Ball(sand.Lit(0.06f), new(x, soil + 0.4f, z), new Vector3(wide * 0.1f, wide * 0.011f, wide * 0.022f));
            else
                c.Ball(i % 4 == 0 ? ReefClay.Pink.Lit(0.3f) : ReefClay.Rock.Lit(0.4f), new(x, soil, z), wide * 0.004f * (1 + i % 3));
        }
    });
}
