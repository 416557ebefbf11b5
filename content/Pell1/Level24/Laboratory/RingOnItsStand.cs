/*
 * Plays the puzzle at the ring stand in two stages and builds the close view for it. First the
 * base and the tea go in and three strokes stir them; then the script's AfterMaltraveBloodGet
 * clears that stage away and shows the cloudy flask, which takes three animals' drops and is held
 * up to the lamp. AtRing wires the steps, and RingView supplies the paintings, which are asked for
 * by the names that Build gives to its pieces. The flask's paintings share one place and size, so
 * one can fade into another.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Pell1.Common;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level24;

public sealed partial class Level24Scene
{
    private void AtRing()
    {
        var ring = ZoomShot(24, laboratory.Area("ring", LabRoom.RingAt), RingView.Ground);
        var raspberry = ring.Part(RingView.Raspberry).Hidden();
        var cloudy = ring.Part(RingView.Cloudy).Hidden();
        laboratory.FromAfar(948, 468, 288, raspberry, cloudy);

        ring.Area(RingView.Lamp).Says("Pell_L24_Lab_Lamp");
        ring.Area(RingView.Notebook).Says("Pell_L24_Lab_Whale");
        ring.Area(RingView.Rods).Says("Pell_L24_Lab_Rods");

        // What belongs only to the stirring hangs under this group, so the script can take it away
        // in one go later. The raspberry flask lies outside it and has to be hidden by name.
        var stand = ring.Group("stirring");
        var mix = StepsIn(20, stand, inOrder: true);
        stand.Area("empty ring", RingView.FlaskAt).Says(Line(10));
        var inVase = stand.Part(RingView.Rod);
        // An unseen area over the rod's picture. It appears only once the tea has fallen, so the
        // rod can't be used before.
        var rod = stand.Area("rod to stir with", RingView.Rod.Area).Hidden();
        Thing[] mixed = [.. RingView.Mixed.Select(look => stand.Part(look).Hidden())];
        var threads = stand.Part(RingView.Threads).Hidden();
        var drop = stand.Part(RingView.TeaFalls).Hidden();
        var stirs = stand.Framed("above the flask").Part(RingView.RodStirs).Hidden();
        mix.Drop(Base, stand.Spot("place of the flask", RingView.FlaskAt)).Says(Line(10)).Sounds(HouseSounds.GlassClink).Shows(raspberry);
        // Offsets in a clip are measured from the painted place, and here up is positive, unlike
        // in the set. The drop is put 14 higher at once, falls to -230 between 0.4 and 0.8
        // seconds, faster and faster, and sounds as it lands.
        mix.Drop(TeaDrop, stand.Spot("neck of the flask", RingView.FlaskAt)).Says(Line(11)).SaysFirst(Line(10))
            .Plays(1.5f, clip => clip.Appear(drop, 0, 0.2f).Shift(drop, 0, 14, 0, 0).Shift(drop, 0, -230, 0.4f, 0.8f, Ease.InQuad).At(0.8f, Sound(HouseSounds.WaterDrop).Play).Vanish(drop, 0.8f, 0.9f)).Shows(rod).Started.Says("Pell_L24_Lab_Stir");
        // Three strokes, at the player's own pace, until the tea is gone and the raspberry looks as if nothing had happened. Then a breath.
        var strokes = StepsIn(40, stand, inOrder: true);
        // Both areas cover the flask. Each is shown by the stroke before it, so the touches can
        // only count one after another.
        var (second, third) = (stand.Area("second stroke", RingView.FlaskAt).Hidden(), stand.Area("third stroke", RingView.FlaskAt).Hidden());
        // The rod starts 190 above its painted place and is down at 0.6, when the stirring begins;
        // that takes 1.2 seconds and so ends within the clip's 1.9.
        var first = strokes.Click(rod).Plays(1.9f, clip => Stirs(clip.Hide(inVase, 0).Show(stirs, 0).Shift(stirs, 0, 190, 0, 0).Shift(stirs, 0, 0, 0, 0.6f), 0.6f).Appear(mixed[0], 0.8f, 1.8f)).Hides(rod, inVase).Shows(stirs, second);
        first.Completed.Says("Pell_L24_Lab_Again");
        // The second mixture fades in over the first, which is hidden only at 1.3, after the fade
        // has ended at 1.2. Hidden sooner, the plain flask beneath would show through.
        strokes.Click(second).Plays(1.4f, clip => Stirs(clip, 0.1f).Appear(mixed[1], 0.3f, 1.2f).Hide(mixed[0], 1.3f)).Hides(second).Shows(third);
        // This stroke is a step of mix, not of strokes, so it follows base and tea there and
        // completes the mixing. As the last mixture fades, the raspberry flask that lay beneath
        // all along is seen again. The rod is out at 2.2, and the rest of the 3.8 seconds is
        // still.
        mix.Click(third).Plays(3.8f, clip => Stirs(clip, 0.1f).Vanish(mixed[1], 0.3f, 1.5f).Shift(stirs, 0, 190, 1.6f, 2.2f).Vanish(stirs, 1.9f, 2.2f)).Hides(third).Started.Calls(script.BG4_OnCompleteSolutionMaking);

        // One stroke of 1.2 seconds from the given moment: right, left and back to the middle, so
        // the next can begin where this one ends. It hands the clip back for further calls.
        AnimationClip Stirs(AnimationClip clip, float from) => clip.At(from, Sound(LabSounds.Stirs).Play)
            .Shift(stirs, 26, 0, from, from + 0.3f, Ease.InOutSine).Shift(stirs, -22, 0, from + 0.3f, from + 0.8f, Ease.InOutSine).Shift(stirs, 0, 0, from + 0.8f, from + 1.2f, Ease.InOutSine)
            .Appear(threads, from, from + 0.3f).Vanish(threads, from + 0.6f, from + 1.2f);

        script.AfterMaltraveBloodGet.Hides(stand, raspberry).Shows(cloudy);

        // Three drops, in any order. Each shines in the flask until it is held up.
        var late = Late(ring);
        var fill = StepsIn(8, late);
        var neck = late.Spot("neck of the cloudy flask", RingView.FlaskAt);
        var (waits, stays) = (late.Area("cloudy flask", RingView.FlaskAt).Says(Line(21)), late.Area("flask that is still cloudy", RingView.FlaskAt).Says(Line(22)).Hidden());
        Thing[] drops = [.. RingView.Drops.Select(drop => late.Part(drop).Hidden())];
        // The order of the animals has to match RingView.Drops and RingView.Given, since the index
        // alone joins an animal to its drop and colour.
        Step[] given = [.. new[] { GorillaDrop, OctopusDrop, BirdDrop }.Select((animal, i) => fill.Drop(animal, neck).Says(Line(21)).Refuses("Pell_L24_Wrong_1", Plasters).Sounds(HouseSounds.WaterDrop).Shows(drops[i]))];
        var light = Once(late, given).Area("flask to hold up", RingView.FlaskAt);
        Thing[] flask = [cloudy, .. drops];
        // Flask and drops get the same offsets, so they move as one, up and left towards the lamp.
        // The drops fade between 0.9 and 1.7, while the flask is held there, and it is back at
        // 2.5. The result is the step's Started, to which the calls below are tied.
        var held = fill.Click(light).Hides(light, waits).Shows(stays).Plays(2.6f, clip =>
        {
            foreach (var part in flask)
                clip.Shift(part, -190, 60, 0, 0.8f, Ease.InOutSine).Shift(part, 0, 0, 1.9f, 2.5f, Ease.InOutSine);
            foreach (var part in drops)
                clip.Vanish(part, 0.9f, 1.7f);
            clip.At(0.9f, Sound(LabSounds.GoesCloudy).Play);
        }).Started;
        held.Calls(script.ShowTaskThreeCompleted);
        held.Says(Line(22));
        foreach (var (i, one) in given.Index())
            one.Started.Calls(script.DropIsIn, $"Drop {i} Is In");
    }
}

/// <summary>A ring with a cushion, for something round that has had a long day. Behind it a lamp, to look through whatever stands there.</summary>
internal sealed class RingView() : LabView(1090, 540, centimetre: 14.4f, above: 7, far: 150)
{
    private const float Top = 22, X = -3;

    /// <summary>
    /// The paintings below call View while the type is initialised, so it stands first. Build reads
    /// Given and ThreadsOfTea, which are set further down, and therefore relies on running after
    /// that.
    /// </summary>
    private static readonly RingView View = new();
    public static Painting Ground { get; } = View.Background("ring-on-its-stand");
    public static Painting Raspberry { get; } = View.Part("raspberry-flask");
    public static Painting Cloudy { get; } = View.Part("cloudy-flask");
    public static Painting Rod { get; } = View.Part("glass-rod");
    public static Painting RodStirs { get; } = View.Part("glass-rod-stirs");
    public static Painting Threads { get; } = View.Part("threads-of-tea");

    /// <summary>After the first stroke and the second.</summary>
    public static Painting[] Mixed { get; } = [.. Enumerable.Range(0, 2).Select(stroke => View.Part($"raspberry-with-tea-{stroke}"))];

    public static Painting TeaFalls { get; } = View.Part("tea-falls");

    public static Painting Lamp { get; } = View.Detail("lamp-to-look-through-things");
    public static Painting Notebook { get; } = View.Detail("notebook-with-a-whale", Finds.OpenBook);
    public static Painting Rods { get; } = View.Detail("vase-of-glass-rods");

    /// <summary>Of gorilla, octopus and bird.</summary>
    public static Painting[] Drops { get; } = [.. Enumerable.Range(0, 3).Select(i => View.Part($"drop-that-was-given-{i}"))];

    /// <summary>What each animal gives has a colour of its own.</summary>
    public static readonly SKColor[] Given = [new(206, 124, 255), new(92, 150, 255), new(116, 226, 140)];

    public static readonly SKRectI FlaskAt = SKRectI.Create(430, 60, 320, 460);

    protected override void Build(Set set)
    {
        // The ring's height is scaled by the same 1.2 as the stand. What rests in the ring is
        // placed from foot, so a new scale must be entered in both places.
        const float foot = Top + LabClay.Ring * 1.2f;
        BenchTop(set, Top);
        set.Named("lamp-to-look-through-things", LabClay.LookingLamp, X - 27, Top, -13, 226, scale: 1.1f);
        set.Shape(c =>                                              // the cork waits
        {
            using var cork = c.At(X - 12, Top - 2, 12, 0, 80, 30);
            c.Turned(Makings.Cork, "M0 0L2.4 0L3.2 -5.6L0 -5.6Z", 0.4f);
        });
        set.Put(LabClay.RingStand, X, Top, 2, scale: 1.2f);
        set.Apart("raspberry-flask", WakingDrops.RaspberryOpen, X, foot, 2, scale: 1.3f);
        set.Apart("cloudy-flask", WakingDrops.CloudyOpen, X, foot, 2, scale: 1.3f);
        for (var stroke = 0; stroke < 2; stroke++)
            set.Apart($"raspberry-with-tea-{stroke}", WakingDrops.WithTea(stroke), X, foot, 2, scale: 1.3f);
        set.Apart("threads-of-tea", ThreadsOfTea, X, foot, 2, scale: 1.3f);
        set.Named("vase-of-glass-rods", LabClay.Vase, 27, Top, 0);
        set.Apart("glass-rod", LabClay.GlassRod, 26, Top - 6, 1, 0, 0, 12);
        set.Apart("glass-rod-stirs", LabClay.GlassRod, X, foot - 10, 2, 0, 0, 7, 0.7f);
        set.Apart("tea-falls", new(c =>
        {
            Material tea = new(new(236, 142, 44), Grain.None, 1, 0, 1) { Glow = 0.6f };
            c.Ball(tea, default, 1.4f);
            c.Turned(tea, "M0 -4L0.4 -3L1.3 -0.6L0 -0.6Z", 0.1f);
        }), X, foot - 26, 2);
        // The drops stand at -4.8, 0 and 4.8 beside the middle, at depths 7, 9.6 and 7, and so
        // follow the roundness of the flask.
        for (var i = 0; i < 3; i++)
        {
            // Declared inside the loop so that each sculpture keeps its own colour. The loop's i
            // is shared between the rounds, and a function that read it later would find 3.
            Material drop = new(Given[i], Grain.None, 1, 0, 0.9f) { Glow = 0.8f };
            set.Apart($"drop-that-was-given-{i}", new(c =>
            {
                c.Ball(drop, default, new Vector3(1.5f, 1.5f, 0.8f));
                c.Ball(Makings.White, new(-0.5f, -0.5f, 0.7f), 0.3f);
            }), X + (i - 1) * 4.8f, foot - 12, 9.6f - MathF.Abs(i - 1) * 2.6f);
        }
        set.Put(Finds.OpenBook, 40, Top, 6, -24, scale: 0.7f);
    }

    /// <summary>Tea that hasn't yet met all of the raspberry. It runs above the face, which is awake.</summary>
    private static Sculpture ThreadsOfTea { get; } = new(c =>
    {
        Material tea = new(new(246, 158, 54), Grain.None, 1, 0, 1) { Glow = 0.7f };
        // Each thread has nine points from -1.2 to 1.2 radians, so it runs round the front of the
        // flask only. The opposite signs of rise make one go up where the other goes down.
        foreach (var (y, round, rise) in new[] { (-9.2f, 5.9f, 0.4f), (-8.7f, 6.2f, -0.4f) })
            c.Bend(tea, 0.1f, 0.26f, 0, [.. Enumerable.Range(0, 9).Select(step => (Step: step, At: MathF.SinCos((step - 4) * 0.3f))).Select(p => new Vector3(p.At.Sin * round, y + MathF.Sin(p.Step * 1.1f) * rise, p.At.Cos * round + 0.5f))]);
    });
}
