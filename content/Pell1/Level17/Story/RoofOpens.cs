/*
 * Plays the cut scene in two views, first a stone figure that breathes out, then the tower seen
 * from below as its roof opens and a bird flies up. RoofOpens builds both views on one stage,
 * keeps the second hidden, and swaps them behind a black screen at the time called up; most later
 * times are counted from it. BreathOfStone and UpTheTower paint the pictures, and the clip moves
 * their separate parts. UpTheTower also lends its Middle and Radius to the clip, so that petals
 * and bird fit the painted opening.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level17;

public sealed partial class Level17Scene
{
    /// <summary>A stone gentleman lets go of a very old breath. Far above, eight leaves of bronze open one after the other, and somebody flies home.</summary>
    private SceneObject RoofOpens()
    {
        const float up = 3.8f, seconds = 13.6f;
        var (stage, clip) = CutScene(BreathOfStone.Ground, seconds);
        var (holds, breathes) = (stage.Part(BreathOfStone.Holds), stage.Part(BreathOfStone.Breathes).Hidden());
        // Two pictures of the same figure change places in one instant. The breath is heard 0.1
        // seconds earlier.
        clip.Hide(holds, 1.3f).Show(breathes, 1.3f).At(1.2f, Sound(TowerSounds.StoneBreath).Play).At(2, Hub.ShowAlphaText, "Pell_L17_Cut_3");
        for (var i = 0; i < 16; i++)
        {
            // As 7 and 16 share no divisor, i * 7 % 16 gives each number from 0 to 15 once. So the
            // sixteen flakes spread evenly from -975 to 975 and no two drift equally far aside.
            var (moss, aside, from) = (stage.Part(BreathOfStone.Flake, 900 + i * 37 % 90 - 45, 640 + i * 53 % 60 - 30).Hidden(), (i * 7 % 16 - 7.5f) * 130, 1.4f + i * 0.07f);
            // Each flake is made small at time 0, while still hidden, then grows, drifts and turns
            // for 1.6 seconds and fades over the last 0.6.
            clip.Show(moss, from).Scale(moss, 0.3f, 0, 0).Scale(moss, 1.5f + i % 3 * 0.5f, from, from + 1.6f).Shift(moss, aside, 120 - i % 5 * 110, from, from + 1.6f).Turn(moss, i % 2 * 300 - 150, from, from + 1.6f).Fade(moss, 0, from + 1, from + 1.6f);
        }

        var above = stage.Group("up the tower").Hidden();
        above.Part(UpTheTower.Ground);
        var (middle, leaf) = (UpTheTower.Middle, UpTheTower.Petal);
        // The screen is black from 3.78, the view changes at 3.8, and the black lifts from 3.84.
        // Without these small gaps the change could be seen.
        clip.Fade(Black, 1, up - 0.3f, up - 0.02f).Show(above, up).Fade(Black, 0, up + 0.04f, up + 0.4f);
        for (var i = 0; i < 8; i++)
        {
            // Goes clockwise from the top: petal 0 hangs at 960, 314 and petal 2 at the right, at
            // 1186, 540.
            var (sin, cos) = MathF.SinCos(i * MathF.PI / 4);
            // It hangs at the rim by its wide end.
            var petal = above.Part(leaf, (int)(middle.X + sin * UpTheTower.Radius) - leaf.Width / 2, (int)(middle.Y - cos * UpTheTower.Radius));
            // The pivot moves to the wide end before any turn or scale. Around its middle the
            // petal would swing off the rim, and it would shrink towards its own centre instead of
            // folding back to the edge.
            petal.Object.Box!.MovePivot(new(0.5f, 1));
            // Petals overlap, since each takes 0.8 seconds and the next starts after 0.34. The
            // first starts at 4.6 and the last is open at 7.78.
            var from = up + 0.8f + i * 0.34f;
            clip.Turn(petal, -i * 45, 0, 0).Scale(petal, new Vector2(1.04f, 0.1f), from, from + 0.8f, Ease.InOutSine).At(from, Sound(TowerSounds.Petal).Play);
        }
        var light = above.Part(UpTheTower.Column);
        clip.Fade(light, 0, 0, 0).Fade(light, 1, up + 0.8f, up + 4.4f, Ease.InOutSine);

        // Three wide circles, each higher than the one before.
        var flight = above.Group("he flies home").Hidden();
        var bird = flight.Part(InTheHammock.Flies, (int)middle.X - InTheHammock.Flies.Width / 2, (int)middle.Y - InTheHammock.Flies.Height / 2);
        const float begin = up + 2, end = 11.6f;
        const int parts = 42;
        for (var i = 0; i <= parts; i++)
        {
            var (t, (sin, cos)) = (i / (float)parts, MathF.SinCos(i * 3 * MathF.Tau / parts));
            // The circle narrows from 680 to 0 as t goes from 0 to 1; halfway it is 680 * 0.5 *
            // 0.85 = 289. He therefore ends exactly in the middle of the opening.
            var (far, from, until) = (680 * (1 - t) * (1 - t * 0.3f), Time(i - 1), Time(i));
            // The root makes him shrink quickly at first and slowly later, from 1 through about
            // 0.34 halfway to 0.07 at the end.
            clip.Shift(bird, sin * far, -cos * far * 0.62f, from, until, Ease.Linear).Scale(bird, 1 - 0.93f * MathF.Sqrt(t), from, until, Ease.Linear).Turn(bird, 24 * cos, from, until, Ease.Linear);
        }
        BeatsHisWings(clip, bird, begin, end);
        // The script is told at 13.5, while the screen is still black, and the black is taken away
        // only at the very end of the clip.
        clip.Show(flight, begin).At(begin, Sound(TowerSounds.Wings).Play).At(begin + 2.6f, Sound(TowerSounds.Wings).Play)
            .At(8.6f, Sound(TowerSounds.AllFour).Play).At(10.6f, Hub.ShowAlphaText, "Pell_L17_Cut_4").Fade(Black, 1, 12.8f, 13.4f).At(seconds - 0.1f, script.TwoCutscneOneEnded).Fade(Black, 0, seconds, seconds);
        return stage.Object;

        // Part 0 and anything before it land at 0, which sets the first pose at once. Part 1 then
        // lasts from 0 to 5.94, mostly while the flight is still hidden, and the last part ends at
        // 11.6.
        static float Time(int part) => part <= 0 ? 0 : begin + (end - begin) * part / parts;
    }
}

/// <summary>He has his ring back. Now he can let go.</summary>
internal sealed class BreathOfStone() : WideSet(centimetre: 6, above: 2, far: 400)
{
    /// <summary>
    /// Height of the line on which the figure and the plants stand; the wall is built upwards from
    /// it.
    /// </summary>
    private const float Chest = 96;

    private static readonly BreathOfStone View = new();
    public static Painting Ground { get; } = View.Background("wall-behind-the-gentleman");
    public static Painting Holds { get; } = View.Part("gentleman-with-his-ring");
    public static Painting Breathes { get; } = View.Part("gentleman-breathes-out");

    public static Painting Flake { get; } = Cutout.Of("flake-of-moss", 90, 90, p => p.PutAt(new Sculpture(c => c.Cushion(default, new(5, 3, 4), 1)), 45, 45, 5, Footing.Free));

    protected override Finish Finish { get; } = new(new SKColor(4, 38, 56), Contrast: 0.2f, Bloom: 0.5f, Corners: 0.5f);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(170, 200, 166), new(88, 126, 126));
        s.Lamp(300, -2600, 1900, new(255, 240, 186), 1, reach: 20000, size: 300);
        s.OnBack(p => p.Fill(Whole, new SKColor(16, 52, 56)));
    }

    protected override void Build(Set set)
    {
        set.Reach = 18;
        set.Shape(c =>
        {
            // The added 40, 30 and 8 keep the remainders from going negative for i below 0. For i
            // = -2 in row 0 the sum is 30, and 30 % 7 = 2 makes that block moss.
            for (var row = 0; row < 5; row++)
                for (var i = -4; i <= 4; i++)
                    c.Block((i * 5 + row * 3 + 40) % 7 == 2 ? TowerClay.Moss.Lit(-0.2f) : TowerClay.Stone.Lit((i * 3 + row * 5 + 30) % 5 * 0.04f - 0.1f),
                        new(i * 66 + row % 2 * 33, Chest - 24 - row * 52, -70 - (i + row + 8) % 3 * 6), new(63, 49, 40), 8);
        });
        set.Put(TowerClay.FernBush(13, 50, 2), -130, Chest, 20);
        set.Put(TowerClay.Leaves(4, 50, 4), 136, Chest, 10);
        // Both poses get the same place, tilt and ring, so nothing but the breath seems to move
        // when the clip swaps them.
        foreach (var (name, look) in new[] { ("gentleman-with-his-ring", StoneGentleman.Holding), ("gentleman-breathes-out", StoneGentleman.BreathingOut) })
            set.Apart(name, new(c =>
            {
                c.Put(look);
                c.Ring(Material.Brass.Lit(0.1f), StoneGentleman.Nose + new Vector3(0, 13, -4), 8.6f, 2);
            }), 0, Chest, 0, -8);
    }
}

/// <summary>The same rings of stone, seen by somebody who lies on the ground and looks straight up.</summary>
internal sealed class UpTheTower() : WideSet(centimetre: 2, above: 0, far: 600)
{
    /// <summary>Of the opening, in the picture.</summary>
    public const float Radius = 226;

    /// <summary>
    /// Together with Radius this ties the painting to the clip: sky, glow, petals and flight are
    /// all set out from this point.
    /// </summary>
    public static readonly SKPoint Middle = new(960, 540);

    /// <summary>
    /// Both are measured in the modelled space, unlike Radius, which is measured in the picture.
    /// </summary>
    private const float Wall = 396, Far = 1500;

    private static readonly UpTheTower View = new();
    public static Painting Ground { get; } = View.Background("up-the-tower");
    public static Painting Column { get; } = View.Part("column-of-light");

    /// <summary>Its wide end is above.</summary>
    public static Painting Petal { get; } = Cutout.Of("petal-of-bronze", 190, 230, p => p.PutAt(new Sculpture(c =>
    {
        c.Cut(TowerClay.Bronze, "M-88 2C-60 -8 60 -8 88 2L74 60L0 214L-74 60Z", 9, 4);
        c.Bend(TowerClay.Bronze.Lit(0.2f), 3, 1, 0, new(0, 4, 5), new(0, 100, 5), new(0, 200, 5));
        foreach (var side in AnimalParts.Sides)
            for (var i = 0; i < 4; i++)
                c.Bend(TowerClay.Bronze.Lit(0.14f), 2, 0.8f, 0, new(0, 130 - i * 30, 5), new(side * (22 + i * 11), 84 - i * 28, 5));
    }), 95, 6, 1, Footing.Free));

    protected override Finish Finish { get; } = new(new SKColor(4, 38, 56), Contrast: 0.2f, Bloom: 0.6f, Corners: 0.5f);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(160, 196, 158), new(96, 136, 130));
        s.Lamp(960, 300, 1500, new(255, 240, 186), 0.9f, reach: 20000, size: 300);
        s.OnBack(p =>
        {
            p.Fill(Whole, new SKColor(16, 52, 56));
            using var sky = Paths.Circle(Middle.X, Middle.Y, Radius + 20);
            p.Blend(sky, new SKPoint(960, 300), new SKPoint(960, 780), new SKColor(255, 252, 224), new SKColor(255, 226, 160));
            p.Shining(sky, 1);
        });
    }

    protected override void Build(Set set)
    {
        set.Reach = 34;
        const int courses = 10, stones = 22;
        for (var course = 0; course < courses; course++)
        {
            // Depth grows with the square, so near courses are thin and far ones deep. Course 0
            // covers -300 to -282 and course 9 covers 1158 to 1500, which is Far. Each starts
            // where the one before ends, because the difference of two squares is 2 * course + 1.
            var (far, deep) = (course * course * (Far + 300) / (courses * courses) - 300, (2 * course + 1) * (Far + 300) / (courses * courses));
            var number = course;
            set.Shape(c =>
            {
                for (var i = 0; i < stones; i++)
                {
                    // Odd courses are turned by half a stone, about 8.2 degrees, so the joints
                    // don't line up.
                    var angle = (i + number % 2 * 0.5f) * 360f / stones;
                    var (sin, cos) = MathF.SinCos(angle * MathF.PI / 180);
                    var chance = (i * 7 + number * 11) % 13;
                    using var place = c.At(sin * Wall, -cos * Wall, -far - deep / 2, roll: angle);
                    c.Block(chance is 1 or 8 ? TowerClay.Moss.Lit(-0.1f) : TowerClay.Stone.Lit(chance * 0.02f - 0.1f), new(0, -22 + chance % 4 * 3, 0), new(Wall * MathF.Tau / stones - 2, 44, deep - 2), 8);
                }
            });
        }
        set.Shape(c =>
        {
            for (var i = 0; i < 11; i++)
            {
                var angle = i * 33f;
                // Nine points lead from the far opening towards the viewer, in steps that grow
                // with the square. For i = 0 they go from -1500 to -600, for i = 3 to -210. The
                // pattern only names sine and cosine and always matches, so default is never
                // taken.
                Vector3[] way = [.. Enumerable.Range(0, 9).Select(at => MathF.SinCos((angle + MathF.Sin(at + i) * 3) * MathF.PI / 180) is var (sin, cos) ? new Vector3(sin * (Wall - 42), -cos * (Wall - 42), -Far + at * at * (900 + i % 4 * 130) / 64f) : default)];
                c.Bend(TowerClay.Liana.Lit(i % 3 * 0.1f), 5, 6, 0, way);
                for (var at = 2; at < 9; at++)
                    c.Feather(TowerClay.Liana.Lit(0.16f), way[at], way[at] + new Vector3(at % 2 * 40 - 20, at % 3 * 20 - 20, 26), new(0.2f, -0.2f, 1), 10);
                c.Blossom(i % 2 == 0 ? TowerClay.Pink : TowerClay.White, TowerClay.Yellow, way[8] + new Vector3(0, 0, 12), 15);
            }
        });
    }

    protected override void Air(Scenery s) => s.Apart("column-of-light", p =>
    {
        foreach (var (radius, strength) in new[] { (820f, 0.16f), (500, 0.26f), (290, 0.6f), (200, 1) })
            using (var glow = Paths.Circle(Middle.X, Middle.Y, radius))
                p.SoftFill(glow, (radius < 300 ? new SKColor(255, 250, 212) : new SKColor(255, 220, 110)).Fade(strength), radius * 0.22f);
        Lit(p, Whole, 1);
    });
}
