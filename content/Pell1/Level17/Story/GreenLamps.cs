/*
 * Plays a bird's flight over a forest at dusk in which two lamps come on, and paints the set for
 * it. GreenLamps lays the forest and its parts on a stage, writes every movement, caption and
 * sound onto one clip by time in seconds, and returns the stage's root object; the clip itself
 * tells the script when it is over. ForestAtSunset models trees and tower in Build, lights them in
 * Light and paints the lamps apart in Air, so that the clip can fade them without touching the
 * background.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level17;

public sealed partial class Level17Scene
{
    /// <summary>He circles over his forest. Between the trees a lamp goes on, and a second one. Three notes, and then none.</summary>
    private SceneObject GreenLamps()
    {
        const float seconds = 11.4f;
        var (forest, clip) = CutScene(ForestAtSunset.Ground, seconds);
        var lamps = ForestAtSunset.Lamps.Select(lamp => forest.Part(lamp)).ToArray();
        // Parts are placed by their upper left corner, so half the width and height come off to
        // put his middle at 960, 330. The shifts below count from there.
        var bird = forest.Part(InTheHammock.Flies, 960 - InTheHammock.Flies.Width / 2, 330 - InTheHammock.Flies.Height / 2);
        const int parts = 36;
        for (var i = 0; i <= parts; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.2f * MathF.Tau / parts);
            // Step 0 has no length and sets his first pose at time 0. After that each step starts
            // where the last one ended: step 1 runs from 0 to 0.24, step 36 ends at 8.6.
            var (from, until) = (8.6f * MathF.Max(0, i - 1) / parts, 8.6f * i / parts);
            // One cosine drives height, size and tilt, so they stay in step. At cos = 1 he is
            // shifted down by 100 at scale 0.15; at cos = -1 he is up by 60 at scale 0.25.
            clip.Shift(bird, sin * 420, cos * 80 + 20, from, until, Ease.Linear).Scale(bird, 0.2f - cos * 0.05f, from, until, Ease.Linear).Turn(bird, -cos * 16, from, until, Ease.Linear);
        }
        BeatsHisWings(clip, bird, 0, 8.6f);
        clip.At(0.9f, Hub.ShowAlphaText, "Pell_L17_Cut_5");
        // Both lamps go dark at time 0 with no duration, or they would burn from the first frame.
        // The caption at 6.1 waits until the second lamp is fully lit at 6, and the script hears
        // of the end 0.1 seconds before the clip runs out.
        clip.Fade(lamps[0], 0, 0, 0).Fade(lamps[1], 0, 0, 0).Fade(lamps[0], 1, 3.6f, 4.2f).Fade(lamps[1], 1, 5.4f, 6)
            .At(6.1f, Hub.ShowAlphaText, "Pell_L17_Cut_6").At(7, Sound(TowerSounds.OnlyThree).Play).Fade(Black, 1, 9, 9.5f).At(seconds - 0.1f, script.ThreeCutscneOneEnded);
        return forest.Object;
    }
}

/// <summary>Treetops to the horizon, and a tower that has opened like a flower.</summary>
internal sealed class ForestAtSunset() : WideSet(centimetre: 1.5f, above: 13, far: 1300)
{
    private static readonly SKPoint Sun = new(1330, 300);

    /// <summary>
    /// Static fields are set from top to bottom, so View has to stand above the paintings that are
    /// taken from it.
    /// </summary>
    private static readonly ForestAtSunset View = new();
    public static Painting Ground { get; } = View.Background("forest-at-sunset");
    /// <summary>
    /// These names must match the ones that Air gives to its two parts.
    /// </summary>
    public static Painting[] Lamps { get; } = [View.Part("green-lamp-0"), View.Part("green-lamp-1")];

    protected override Finish Finish { get; } = new(new SKColor(30, 30, 96), Contrast: 0.2f, Bloom: 0.55f, Corners: 0.46f);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(164, 130, 160), new(50, 74, 116));
        s.Lamp(5600, -900, -600, new(255, 190, 110), 1, reach: 30000, size: 400);
        s.OnBack(p =>
        {
            p.Blend(new SKRect(0, 0, 1920, 560), new(92, 78, 150), new(226, 122, 138), new(255, 186, 110));
            Lit(p, Whole, 0.85f);
            p.Clouds(new SKRect(0, 60, 1920, 260), 6, new(255, 200, 170, 90), 560, p.Dice(Whole));
            p.Later(q =>
            {
                q.Glow(Sun.X, Sun.Y, 440, new(255, 196, 110), 0.6f);
                using var sun = Paths.Circle(Sun.X, Sun.Y, 52);
                q.Fill(sun, new(255, 246, 210));
            });
        });
    }

    protected override void Build(Set set)
    {
        set.Reach = 50;
        Material leaves = new(new(66, 126, 88), Grain.Cloth, 2, 1), far = leaves.Of(new(130, 120, 140));
        for (var row = 0; row < 9; row++)
        {
            // The lambda gets its own copy, because a for loop has one shared variable and a shape
            // built later would see row 9.
            var number = row;
            set.Shape(c =>
            {
                var z = -1900 + number * 270f;
                for (var i = -7; i <= 7; i++)
                {
                    // A fixed pattern from 0 to 10 in place of real chance, so the forest is the
                    // same each time. The 70 keeps the sum positive: the lowest is -49 + 70 = 21.
                    var chance = (i * 7 + number * 5 + 70) % 11;
                    var green = leaves.Of(leaves.Color.Mix(far.Color, MathF.Max(0, 0.7f - number * 0.12f))).Lit(chance * 0.03f - 0.14f);
                    var (x, y, size) = (i * (150 - number * 3f) + number % 2 * 70, 190 - chance * 6f, 92 + chance * 4f);
                    c.Ball(green, new(x, y, z), new Vector3(size, size * 0.8f, size));
                    for (var puff = 0; puff < 13; puff++)        // tufts all over its crown
                    {
                        var ((sin, cos), high) = (MathF.SinCos(puff * 2.4f + i), puff / 13f);
                        // The tufts follow a dome: the higher, the closer to the middle. At high =
                        // 0 the ring is 0.9 of the size, at 12/13 the root is 5/13 and about 0.35
                        // is left.
                        var around = MathF.Sqrt(1 - high * high) * size * 0.9f;
                        c.Ball(green.Lit(high * 0.16f), new(x + sin * around, y - high * size * 0.74f, z + cos * around), size * 0.4f, join: 15);
                    }
                }
            });
        }
        set.Shape(c =>
        {
            var stone = TowerClay.Stone.Of(new(190, 160, 140));
            for (var course = 0; course < 7; course++)
                foreach (var (i, at) in Makings.Circle(12, 92 - course * 3, 0).Index())
                    using (c.At(-250 + at.X, 110 - course * 36, -560 + at.Z, i * 30 + course % 2 * 15))
                        c.Block((i * 5 + course * 3) % 7 == 2 ? TowerClay.Moss : stone.Lit((i * 3 + course) % 5 * 0.04f - 0.08f), default, new(50, 35, 30), 6);
            // Each leaf leans outwards and up from just above the top course, from 66 to 122 off
            // the axis.
            for (var i = 0; i < 8; i++)
                using (c.At(-250, -130, -560, i * 45 + 22))
                    c.Feather(TowerClay.Bronze.Lit(0.1f), new(0, 4, 66), new(0, -56, 122), new(0, 0.6f, 1), 27);
        });
    }

    protected override void Air(Scenery s)
    {
        foreach (var (i, at) in new[] { new SKPoint(640, 842), new(1228, 764) }.Index())
            s.Apart($"green-lamp-{i}", p =>
            {
                // The widest and faintest glow comes first, so the small bright ones lie on top of
                // it.
                foreach (var (radius, strength) in new[] { (150f, 0.34f), (70, 0.5f), (26, 0.9f) })
                    using (var glow = Paths.Circle(at.X, at.Y, radius))
                        p.SoftFill(glow, new SKColor(110, 255, 190).Fade(strength), radius * 0.34f);
                using (var core = Paths.Circle(at.X, at.Y, 10))
                    p.Fill(core, new(236, 255, 246));
                Lit(p, Whole, 1);
            });
    }
}
