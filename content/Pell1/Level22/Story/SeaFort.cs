/*
 * Makes one still picture of a fort by the sea at night. Light paints sky, mountain and sea on the
 * back, Build sets the buildings before it, and Air adds a hanging boat and the glow of the lamps.
 * Painted things are placed in pixels and modelled ones in units from the middle, and they meet
 * only if the numbers agree: near the front, x is about 960 and y about 540, each plus 1.16 per
 * unit.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level22;

/// <summary>The docks from the water, an hour before midnight: towers, thirty lit windows, one orange lamp, and far above a cold green one.</summary>
internal sealed class SeaFort() : WideSet(centimetre: 1.16f, above: 3, far: 3000)
{
    private const float Quay = 150;

    /// <summary>
    /// One painting is all that is taken from this set, so no view is kept.
    /// </summary>
    public static Painting Ground { get; } = new SeaFort().Background("sea-fort-by-night");

    protected override Finish Finish { get; } = new(new SKColor(30, 16, 84), Contrast: 0.22f, Bloom: 0.62f, Corners: 0.44f);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(120, 108, 178), new(98, 84, 144));
        s.Lamp(420, 420, 500, new(255, 176, 96), 0.9f, reach: 900, size: 80);
        s.Lamp(-1600, -1500, 2200, new(164, 160, 255), 0.3f, reach: 16000, size: 300);
        s.OnBack(p =>
        {
            p.Blend(new SKRect(0, 0, 1920, 800), new(18, 14, 54), new(46, 32, 98), new(112, 56, 116), new(186, 90, 100));
            p.Stars(new SKRect(0, 0, 1920, 520), 160, p.Dice(Whole));
            Ridge(p, new(58, 46, 104), new(36, 30, 78), 800, (980, 720), (1220, 560), (1440, 300), (1570, 170), (1660, 210), (1800, 420), (1960, 560));
            // Lights puts its glow on the same point, 1574, 182; whoever moves the window must
            // move both.
            using var window = Paths.Circle(1574, 182, 5);
            p.Fill(window, new(170, 255, 200));
            Lit(p, Whole, 0.88f);
            p.FeltSea(new SKRect(-20, 690, 1940, 1100), new(72, 58, 124), new(26, 26, 74), 9);
        });
    }

    protected override void Build(Set set)
    {
        set.Reach = 60;
        set.Shape(c =>
        {
            // The middle row is shifted by 40, so that its joints do not stand in line with those
            // above and below.
            for (var row = 0; row < 3; row++)
                for (var i = 0; i < 13; i++)
                    c.Block(GateClay.Brick.Lit((row * 5 + i * 3) % 7 * 0.03f - 0.12f), new(-900 + i * 96 + row % 2 * 40, Quay + 18 + row * 36, -20 - row), new(94, 35, 200), 4);
        });
        set.Put(GateClay.Barracks, -340, Quay, -160, scale: 1.1f);
        set.Put(GateClay.Tower(200, 330, 120, 1), -640, Quay, -60);
        set.Put(GateClay.Tower(180, 270, 120, 4), -60, Quay, -60);
        // Each lamp sits 44 above the height of its tower: 330 + 44 = 374 and 270 + 44 = 314.
        // Heights grow downwards, hence Quay - high.
        foreach (var (x, high) in new[] { (-560f, 374f), (10, 314) })
            set.Put(GateClay.RedLamp, x, Quay - high, -64);
        set.Put(GateClay.Curtain(420, 130), -350, Quay, -40);
        set.Shape(c =>
        {
            c.Rod(GateClay.Metal.Lit(-0.3f), 5, 4, 0, new(-470, Quay, 40), new(-470, Quay - 250, 40));
            c.Ball(new(new(255, 206, 120), Grain.None) { Glow = 1 }, new(-462, Quay - 252, 44), new System.Numerics.Vector3(16, 9, 10));
            // A crane like a heron. It has the night off.
            c.Bend(GateClay.Metal.Lit(-0.2f), 8, 5, 0, new(200, Quay, 20), new(206, Quay - 200, 20), new(250, Quay - 300, 20), new(330, Quay - 290, 20));
            c.Rod(GateClay.Metal.Lit(-0.1f), 1.6f, 1.6f, 0, new(326, Quay - 290, 20), new(326, Quay - 120, 20));
        });
    }

    protected override void Air(Scenery s)
    {
        s.OnBack(p =>
        {
            // Both ropes begin where the crane's line ends: 326 and 30 units are about pixel 1338,
            // 575.
            foreach (var x in new[] { 1246, 1440 })
                p.Line(1341, 572, x, 644, new(150, 150, 200), 2.4f);
            using var dry = p.Inside(new SKRect(1100, 400, 1600, 667));                                     // no foam where there is no water
            p.PutAt(Machines.SoupBoat.Without(0).Seen(14), 1340, 672, 1.8f, Footing.Free);                  // nobody is on board yet
        });
        s.InAir(Lights);
    }

    private static void Lights(Painter p)
    {
        // This glow belongs to the lamp on the pole: -470 units give 415 and -102 give 422. The
        // strokes below stay centred on 415 while they widen and fade from 0.4 to 0.08.
        p.Glow(415, 422, 300, new(255, 160, 80), 0.3f);
        p.Glow(1574, 182, 60, new(110, 255, 170), 0.6f);
        for (var i = 0; i < 9; i++)
            p.Line(394 - i * 5, 850 + i * 24, 436 + i * 5, 850 + i * 24, new SKColor(255, 170, 90).Fade(0.4f - i * 0.04f), 4);
    }
}
