/*
 * Paints a single still picture of birthday cards on a canvas sack, with a loose red ribbon beside
 * them. Build lays the sack first, then six cards in a loose pile and the seventh above them,
 * larger.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level17;

/// <summary>In the mail plane: seven cards on a sack of letters, and the last of them lies on top.</summary>
internal sealed class SeventhCard() : WideSet(centimetre: 17, above: 46, far: 150)
{
    public static Painting Ground { get; } = new SeventhCard().Background("seventh-card");

    protected override Finish Finish { get; } = new(new SKColor(40, 26, 66), Contrast: 0.2f, Bloom: 0.45f, Corners: 0.7f);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(184, 172, 190), new(150, 136, 162));
        s.Lamp(420, -200, 760, new(255, 222, 164), 1.1f, reach: 2600, size: 90);
        s.OnBack(p => p.Blend(Whole, new(96, 70, 72), new(52, 38, 60)));
    }

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            c.Block(RuinLight.Canvas.Lit(-0.14f), new(0, 22, 0), new(150, 24, 110), 6);
            for (var i = 0; i < 7; i++)
                c.Bend(RuinLight.Canvas.Lit(-0.2f), 1.6f, 1, 1.4f, new(i * 20 - 62, 10, -40), new(i * 21 - 60, 10, 0), new(i * 19 - 54, 10, 44));
        });
        // Up is negative, so every card lies 0.2 higher than the one before, from 7.6 to 6.6, and
        // overlapping cards don't share a plane. The order of this list decides which card covers
        // which.
        foreach (var (i, (x, z, turn)) in new[] { (-33f, -12f, 24f), (28, -18, -20), (-30, 14, -14), (33, 10, 16), (-10, -22, 8), (12, 19, -8) }.Index())
            set.Put(BirthdayCards.All[i], x, 7.6f - i * 0.2f, z - 8, 0, -88, turn, 1.1f);
        // At 4 it clears the highest of the six by 2.6.
        set.Put(BirthdayCards.All[6], 0, 4, -2, 0, -84, -4, 1.9f);
        set.Shape(c => c.Bend(Makings.Cloth(new(206, 44, 56)), 0.5f, 0.5f, 0, new(-44, 8.6f, -4), new(-36, 8.6f, 12), new(-24, 8.6f, 8), new(-27, 8.6f, 2), new(-34, 8.8f, 6), new(-26, 8.6f, 17), new(-10, 8.6f, 15)));
    }
}
