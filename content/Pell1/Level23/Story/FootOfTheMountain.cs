/*
 * Paints the evening view that the story uses for its opening. Ground makes one instance and asks
 * it for a background: Light sets the lamps and paints the back, and Build puts the soup boat in
 * front. The lower edge of the sky, the foot of the mountain, the sea and the sun are all placed
 * from Horizon, so they move together when it changes.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using BrindleCove.Content.Pell1.Level21;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level23;

/// <summary>The evening of 24 June: a soup boat, a red sun, and a mountain from the side that nobody climbs.</summary>
internal sealed class FootOfTheMountain() : WideSet(centimetre: 1.5f, above: 4, far: 2400)
{
    private const float Horizon = 742;

    private static readonly SKRect Mountain = new(560, 90, 2040, Horizon);

    public static Painting Ground { get; } = new FootOfTheMountain().Background("foot-of-the-mountain");

    protected override Finish Finish { get; } = new(new SKColor(70, 34, 88), Contrast: 0.2f, Bloom: 0.56f, Corners: 0.4f);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(176, 132, 168), new(140, 104, 128));
        s.Lamp(-1400, -300, 1200, new(255, 166, 88), 1.2f, reach: 9000, size: 300);
        s.OnBack(p =>
        {
            p.Blend(new SKRect(0, 0, 1920, Horizon), new(84, 44, 104), new(170, 60, 96), new(236, 108, 80), new(255, 190, 108));
            p.Clouds(new SKRect(0, 80, 1000, 420), 6, new(255, 176, 130, 110), 460, p.Dice(Whole));
            p.Mountain(Mountain, new(new(104, 54, 100), new(206, 104, 98), new(255, 190, 130), new(88, 48, 96)), layers: 6);
            Lit(p, Whole, 0.9f);
            // The sea begins 22 above Horizon, where the mountain's rectangle ends, and is painted
            // after it, so the foot stands in water.
            p.FeltSea(new SKRect(-20, Horizon - 22, 1940, 1100), new(196, 92, 104), new(64, 36, 84), 9);
            p.Later(q =>
            {
                // Taken from the same rectangle as the mountain, so the lit window follows when
                // Mountain is moved.
                var window = PeaMountain.Pea(Mountain);
                q.Glow(window.X, window.Y, 40, new(255, 220, 150), 0.8f);
                q.Glow(300, Horizon - 70, 420, new(255, 150, 80), 0.5f);
                using var sun = Paths.Circle(300, Horizon - 66, 66);
                // The disc reaches from 610 to 742, and the box ends at 732, so the lowest 10
                // pixels of the sun are cut off.
                using var half = sun.Op(Paths.Box(new SKRect(0, 0, 1920, Horizon - 10)), SKPathOp.Intersect);
                q.Fill(half, new(255, 232, 176));
                var dice = q.Dice(new SKRect(0, 0, 30, 10));
                for (var i = 0; i < 150; i++)                    // and its way across the water
                {
                    var near = i / 150f;
                    // Squaring near crowds the glints at the horizon: halfway through the loop
                    // they lie only about 82 of 330 pixels down. Multiplying two throws keeps most
                    // of them close to the sun's x of 300.
                    var (x, y, wide) = (300 + dice.Between(-1, 1) * dice.Between(0, 1) * (70 + near * 150), Horizon + near * near * 330, dice.Between(6, 18) * (1 + near * 1.6f));
                    using var glint = Paths.Oval(new SKRect(x - wide, y - 1.2f - near * 1.6f, x + wide, y + 1.2f + near * 1.6f));
                    q.Fill(glint, new SKColor(255, 214, 130).Fade(0.9f - near * 0.4f));
                }
            });
        });
    }

    protected override void Build(Set set) => set.Put(Machines.SoupBoatWith(new() { Hips = new(0, -86.2f, 0), Grip = 0.8f, Look = -20, Nod = -14, LeftHand = new(-14, -104, 34), RightHand = new(14, -104, 34), Wind = 8 }, wheel: 62), -150, 196, 60, -28, scale: 2.5f);
}
