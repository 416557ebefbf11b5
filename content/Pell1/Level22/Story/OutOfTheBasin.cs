/*
 * Ends the level with a film: a boat sails off, a guard runs up along the quay, words are
 * exchanged, and the camera closes in on a green light before the screen goes black. OutOfTheBasin
 * layers the paintings of WayOut in nested groups and puts moves, sounds and text on one clip.
 * WayOut models boat and guard in their poses at fixed spots and paints the night behind them.
 * Tasks stands apart from the film and pairs the icons of open and finished tasks.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Pell1.Common;
using BrindleCove.Content.Pell1.Level21;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level22;

public sealed partial class Level22Scene
{
    private void Tasks() => AllTasks(
        (ItemIcon.Of("docks-task", StoryThings.Fence(isOpen: false)), ItemIcon.Of("docks-done", StoryThings.Fence(isOpen: true))),
        (ItemIcon.Of("boat-task", Finds.Binoculars), ItemIcon.Of("boat-done", Machines.SoupBoatInDock)),
        (ItemIcon.Of("water-task", Finds.Bucket), ItemIcon.Of("water-done", Machines.SoupBoatWaiting)));

    /// <summary>Somebody runs along the quay, and asks the first question that he has ever asked on duty. Then there is only the mountain.</summary>
    private SceneObject OutOfTheBasin()
    {
        // Seconds from the start, and they must keep their order, because other moments are
        // reckoned from them: at 5.6 the guard stops asking, at 14.4 all is black, at 14.5 the
        // level ends.
        const float comes = 0.8f, stops = 2.6f, waves = 5, looksAhead = 8, near = 1.35f, seconds = 14.5f;
        var (stage, clip) = CutScene(WayOut.Ground, seconds);
        var all = stage.Group("all of it");
        all.Part(WayOut.Ground);
        // A group within the group: her own shrinking to 0.42 and the camera's 1.35 multiply, so
        // she ends at about 0.57 of her first size.
        var away = all.Group("on her way");
        var (steers, greets) = (away.Part(WayOut.Steers), away.Part(WayOut.Waves).Hidden());
        List<Thing> runs = [.. WayOut.Runs.Select(step => all.Part(step).Hidden())];
        var (asks, waits) = (all.Part(WayOut.Asks).Hidden(), all.Part(WayOut.Waits).Hidden());
        clip.At(0.2f, Sound(DockSounds.BilgePump).Play).Scale(away, 0.42f, 0, seconds, Ease.OutQuad).Shift(away, -60, 146, 0, seconds, Ease.OutQuad)
            .Walk(runs, comes, stops).Show(asks, stops).Hide(asks, waves + 0.6f).Show(waits, waves + 0.6f)
            .At(stops + 0.2f, Hub.ShowAlphaText, Said(6)).At(waves, Hub.ShowAlphaText, Said(7)).Hide(steers, waves).Show(greets, waves).Hide(greets, looksAhead).Show(steers, looksAhead);
        // All three running pictures travel together, so that he does not jump when one takes over
        // from another. Each is set 430 aside at once and reaches 0, the spot where the asking
        // picture stands, at 2.6.
        foreach (var run in runs)
            clip.Shift(run, 430, 0, 0, 0).Shift(run, 0, 0, comes, stops, Ease.Linear);
        for (var at = comes; at < stops; at += 0.26f)
            clip.At(at, Sound(HouseSounds.Footstep1).Play);
        // Scale and move share times and easing, so that they stay in step. Window(1.35) lowers
        // the picture by 540 * 0.35 = 189, just what the enlargement pushes over the top edge, so
        // no bare strip appears there.
        clip.Scale(all, near, looksAhead, seconds, Ease.InOutSine).Move(all, WayOut.Window(near), looksAhead, seconds, Ease.InOutSine)
            .At(looksAhead + 0.4f, Hub.ShowAlphaText, "Pell_L22_End_0").At(looksAhead + 3, Hub.ShowAlphaText, "Pell_L22_End_1")
            .Fade(Black, 1, seconds - 0.8f, seconds - 0.1f).At(seconds, script.LevelEnd);
        return stage;
    }
}

/// <summary>Black water, a boat from behind, and far ahead one cold green light.</summary>
internal sealed class WayOut() : WideSet(centimetre: 2.7f, above: 5, far: 720)
{
    /// <summary>
    /// Water and Quay are heights in the model, growing downwards, so the water lies 34 below the
    /// quay. Horizon is a pixel row of the painted back.
    /// </summary>
    private const float Water = 118, Quay = 84, Horizon = 370;

    /// <summary>
    /// Shared by the painted mountain, the light on the water and the camera's last move, which
    /// find the green window through PeaMountain.Pea; with different rectangles they would no
    /// longer meet.
    /// </summary>
    private static readonly SKRect Mountain = new(330, 120, 1010, Horizon);

    private static readonly Pose AtTheHelm = new() { Hips = new(0, -86.2f, 0), Grip = 0.8f, Look = -6, LeftHand = new(-13, -80, 30), RightHand = new(13, -80, 30), Wind = 12 };

    private static readonly WayOut View = new();
    public static Painting Ground { get; } = View.Background("way-out");
    public static Painting Steers { get; } = View.Part("she-steers");
    public static Painting Waves { get; } = View.Part("she-waves");
    public static IReadOnlyList<Painting> Runs { get; } = [.. Enumerable.Range(0, 3).Select(step => View.Part($"guard-runs-{step}"))];
    public static Painting Asks { get; } = View.Part("guard-asks");
    public static Painting Waits { get; } = View.Part("guard-wonders");

    protected override Finish Finish { get; } = new(new SKColor(6, 22, 46), Contrast: 0.2f, Bloom: 0.6f, Corners: 0.45f);

    /// <summary>How the whole picture has moved when the green window is in its middle, as high as the sky allows.</summary>
    public static Vector2 Window(float near) => new((960 - PeaMountain.Pea(Mountain).X) * near, -540 * (near - 1));

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(108, 134, 160), new(78, 104, 128));
        s.Lamp(3400, -2400, 2600, new(186, 232, 240), 0.7f, reach: 9000, size: 300);
        s.Lamp(1240, 300, 200, new(110, 255, 180), 0.7f, reach: 520, size: 60);
        s.OnBack(p =>
        {
            p.Blend(new SKRect(0, 0, 1920, Horizon), new(8, 20, 50), new(18, 46, 80), new(44, 92, 110));
            p.Stars(new SKRect(0, 0, 1920, 300), 170, p.Dice(Whole));
            p.Mountain(Mountain, new(new(24, 44, 74), new(42, 84, 104), new(70, 112, 126), new(20, 38, 60)), layers: 6);
            p.Blend(new SKRect(0, Horizon, 1920, 1080), new(40, 92, 106), new(14, 44, 66), new(4, 18, 38));
            var dice = p.Dice(new SKRect(0, Horizon, 1920, 1080));
            var pea = PeaMountain.Pea(Mountain);
            // The power of 1.5 draws more strokes towards the horizon: 0.25 becomes 0.125 and
            // lands at 373 + 87.5, about 460. Strokes grow longer and thicker the nearer they lie,
            // and every third is dark.
            for (var i = 0; i < 420; i++)
            {
                var depth = MathF.Pow(dice.Between(0, 1), 1.5f);
                var (x, y, half) = (dice.Between(0, 1920), Horizon + 3 + depth * 700, 8 + depth * 84 * dice.Between(0.4f, 1));
                p.Line(x - half, y, x + half, y, (i % 3 == 0 ? new SKColor(2, 14, 32) : new SKColor(110, 176, 184)).Fade(0.2f), 1 + depth * 3);
            }
            for (var i = 0; i < 60; i++)        // it reaches as far as she is
            {
                var depth = (i + 0.5f) / 60;
                var half = (3 + depth * 24) * dice.Between(0.4f, 1);
                var x = pea.X + dice.Between(-1, 1) * (3 + depth * 16);
                p.Line(x - half, Horizon + 4 + depth * 420, x + half, Horizon + 4 + depth * 420, new SKColor(140, 255, 200).Fade(0.5f - depth * 0.34f), 1.4f + depth * 2.4f);
            }
            Lit(p, Whole, 0.86f);
            p.Later(q =>
            {
                q.Glow(pea.X, pea.Y - 4, 90, new(120, 255, 190), 0.6f);
                using var window = Paths.Circle(pea.X, pea.Y - 4, 4.6f);
                q.Fill(window, new(220, 255, 236));
            });
        });
    }

    protected override void Build(Set set)
    {
        set.Reach = 24;
        set.Shape(c =>
        {
            for (var row = 0; row < 7; row++)
                for (var i = 0; i < 4; i++)
                {
                    c.Block((i == 0 ? DockClay.Chalk : DockClay.Stone).Lit((row * 3 + i * 5) % 7 * 0.025f - 0.08f), new(122 + i * 96, Quay + 9, row * 64 - 190), new(94, 18, 62.6f), 2.4f);
                    // Only the column nearest the boat has a face to the water. It starts at Quay
                    // + 18, where the top stone ends, and goes down to Quay + 82, well below the
                    // water at Quay + 34.
                    if (i == 0)
                        c.Block(DockClay.Wet.Lit(row % 3 * 0.04f - 0.14f), new(126, Quay + 50, row * 64 - 190), new(94, 64, 62.6f), 2.4f);
                }
        });
        set.Put(DockClay.GreenLamp, 112, Quay, -170, scale: 0.9f);
        set.Put(Machines.Bollard, 104, Quay, 40, 190);
        set.Apart("she-steers", Machines.SoupBoatWith(AtTheHelm), -84, Water, -10, 138, scale: 2f);
        set.Apart("she-waves", Machines.SoupBoatWith(AtTheHelm with { RightHand = new(34, -172, 4), RightGrip = 0, Look = 50 }), -84, Water, -10, 138, scale: 2f);
        // He is modelled running, asking and wondering on the same spot; the run itself is made by
        // the film's shifts.
        for (var i = 0; i < 3; i++)
            set.Apart($"guard-runs-{i}", Guards.Running(i), 176, Quay, -20, -66);
        set.Apart("guard-asks", Guards.Asking(), 176, Quay, -20, -46);
        set.Apart("guard-wonders", Guards.Queueing(0, Guards.Wonders), 176, Quay, -20, -50);
    }

    protected override void Air(Scenery s) => s.InAir(p => p.Glow(1212, 300, 260, new(110, 255, 180), 0.4f));
}
