/*
 * Shows a car's wheel from near and animates the jack below it. WheelArch is the base for such
 * close-ups: a subclass supplies the yard behind, and picks from the helpers for sand, body,
 * wheel, jack and handle. These share the constants for hub, soil and jack, so that separately
 * painted pieces fit together. Lifts() and LetsDown() then move the finished pieces, with Lift and
 * JackHeight tying the stretch of the jack to the rise of the car.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level06;

public sealed partial class Level06Scene
{
    /// <summary>The handle turns, and the car rises with whatever hangs on it.</summary>
    private static void Lifts(AnimationClip clip, Place car, Thing jack, Thing handle)
    {
        // The jack has to grow from its foot. With the pivot anywhere higher, the stretching would
        // push its foot into the sand.
        jack.Object.Box!.MovePivot(new(0.5f, 0));
        TurnsAbout(handle, FlatWheel.Handle, WheelArch.Screw);
        // The handle appears first, and from 0.3 everything moves together. 1080 degrees are three
        // full turns, so it ends as it began. The jack stretches by 34 / 166, to about 1.2 times
        // its height, which lifts its top by just the 34 that the car rises. The handle rises 17,
        // as a point halfway up the jack does.
        clip.Appear(handle, 0, 0.2f).Tilt(handle, new Vector2(1080, 0), 0.3f, ease: Ease.Linear)
            .Scale(jack, new Vector2(1, 1 + WheelArch.Lift / WheelArch.JackHeight), 0.3f, ease: Ease.InOutSine)
            .Shift(handle, 0, WheelArch.Lift / 2, 0.3f, ease: Ease.InOutSine)
            .Shift(car, 0, WheelArch.Lift, 0.3f, ease: Ease.InOutSine);
    }

    /// <summary>
    /// The values are targets, not changes, so zeros and ones bring everything back. Car and jack
    /// share one easing, or they would part on the way. It sets no pivots and relies on those from
    /// Lifts().
    /// </summary>
    private static AnimationClip LetsDown(AnimationClip clip, Place car, Thing jack, Thing handle) =>
        clip.Tilt(handle, Vector2.Zero, 0, 0.9f, Ease.Linear)
            .Shift(handle, 0, 0, 0, 0.9f, Ease.InOutSine)
            .Scale(jack, Vector2.One, 0, 0.9f, Ease.InOutSine)
            .Shift(car, 0, 0, 0, 0.9f, Ease.InOutSine);
}

/// <summary>A car from near: one of its wheels, and the sill beside it with room for a jack.</summary>
internal abstract class WheelArch() : SmallSet(DesertLight.Afternoon, centimetre: 21, above: 5, far: 120)
{
    /// <summary>
    /// In units of the set, with y growing downwards: whatever stands on the ground is placed at
    /// Soil, and smaller values are higher.
    /// </summary>
    private const float HubX = -7.6f, Soil = 15.3f, JackAt = 15.7f;

    private static readonly SKColor DesertSand = new(214, 166, 112);

    /// <summary>How far the jack lifts the car, and how high the jack stands before.</summary>
    public const int Lift = 34;
    /// <summary>
    /// It is a float so that Lift / JackHeight keeps its fraction. Between two whole numbers the
    /// result would be 0 and the jack wouldn't stretch.
    /// </summary>
    public const float JackHeight = 166;

    /// <summary>Where the handle is put onto the jack.</summary>
    public static readonly SKPoint Screw = new(1044, 676);

    protected sealed override void Behind(Painter p)
    {
        p.Blurred(Yard, -1300, -1000, 2.2f);
        p.Fill(new SKRect(0, 420, 1260, 860), DesertSand);       // or the sky would shine through between two dunes
    }

    /// <summary>Where the car stands.</summary>
    protected abstract Painting Yard { get; }

    /// <summary>Sand, with what the wind has left on it.</summary>
    protected static void Sand(Set set)
    {
        set.Reach = 9;
        // Here the name picks the overload that takes clay, which models the ground.
        set.Shape(Sand);
        set.Put(DesertThings.Lizard, -20.5f, Soil - 0.4f, 12, 180, scale: 0.34f);            // wherever it is warm
    }

    private static void Sand(Clay c)
    {
        var sand = new Material(DesertSand, Grain.Stone, 1.3f) { IsMatt = true };
        // Its centre is 10 below Soil and it is 20 high, so its top lies exactly at Soil.
        c.Block(sand, new(0, Soil + 10, -72), new(300, 20, 255), 2);
        foreach (var (i, (x, z)) in new[] { (-24f, 6f), (-2, 14), (18, 9), (8, -9), (-30, -16), (33, -20) }.Index())
            c.Ball(sand.Lit(i % 2 * 0.06f - 0.02f), new(x, Soil + 0.6f, z), new Vector3(15, 1.6f + i % 3 * 0.4f, 6), join: 2);
        for (var i = 0; i < 9; i++)         // below a car it is cool
            c.Blush(sand, new(122, 82, 74, 200), new(i * 12 - 48, Soil, -52), 26);
        // The remainders scatter the pebbles without chance, so they lie the same in every
        // painting. Pebble 1 gets x 37 - 32 = 5 and z 23 - 12 = 11; pebble 2 gets x 10 - 32 = -22
        // and z 15 - 12 = 3.
        for (var i = 0; i < 22; i++)
            c.Ball(new(new SKColor(176, 128, 96).Lit(i % 5 * 0.07f - 0.14f), Grain.Stone),
                new(i * 37 % 64 - 32, Soil - 0.2f, i * 23 % 31 - 12),
                new Vector3(0.7f + i % 3 * 0.3f, 0.6f, 0.6f + i % 2 * 0.3f));
    }

    /// <summary>Its nose is at the left.</summary>
    protected static void PutBody(Set set, string name, SKColor paint, SKColor roof) =>
        set.Apart(name, new Sculpture(c =>
        {
            // Only what is seen of it: the side that looks at the viewer, down from the windows.
            var (enamel, hub) = (Makings.Glaze(paint), Machines.End(1));
            // The body is placed with a turn of 180, so the side at negative z is the one that
            // faces the viewer, and left and right change places.
            c.Cut(enamel, "M-52 -12C-57 -26 -54 -33 -46 -33L46 -32C54 -31 56 -24 54 -12Z", 46, 3);
            // The turn also brings the hub to HubX, where PutWheel() puts the wheel. This cut must
            // follow the enamel and come before the hub, which sits inside the opening.
            using (c.At(hub, -11, -20))
                c.Cut(Makings.Dark, "M-13.4 16L-13.4 0C-13.4 -7.4 -7.4 -13.4 0 -13.4C7.4 -13.4 13.4 -7.4 13.4 0L13.4 16Z", 24, 0.6f, cut: true);
            // Thirteen points at steps of 15 degrees make a half circle of radius 14, just outside
            // the opening of 13.4.
            c.Bend(enamel.Lit(0.08f), 1.3f, 1.3f, 0, [.. Enumerable.Range(0, 13).Select(i =>
                new Vector3(hub - MathF.Cos(i * MathF.PI / 12) * 14, -11 - MathF.Sin(i * MathF.PI / 12) * 14, -23.4f))]);
            c.Ball(Material.Brass, new(-9, -30, -23.6f), new Vector3(3, 1, 1));
            c.Rod(Material.Steel, 0.9f, 0.9f, 0, new(-50, -27.6f, -23.6f), new(48, -27.6f, -23.6f));
            c.Block(Makings.Glaze(roof), new(-3, -36, -17), new(62, 9, 4), 1.6f);
            c.Ball(Material.Iron, new(hub, -11, -19), new Vector3(4.6f, 4.6f, 3.4f));
            for (var i = 0; i < 5; i++)
                c.Ball(Material.Steel,
                    new(hub + MathF.Sin(i * 1.2566f) * 2.6f, -11 - MathF.Cos(i * 1.2566f) * 2.6f, -22), 0.6f);
            c.Block(MachineParts.Rubber, new(0, -12, -16), new(32, 9, 19), 2);
            c.Rod(Material.Steel, 0.5f, 0.5f, 0, new(-16, -16, -25.8f), new(16, -16, -25.8f));
            for (var i = 0; i < 4; i++)
                c.Rod(MachineParts.Rubber.Lit(0.2f), 0.3f, 0.3f, 0, new(-15, -14.4f + i * 1.6f, -25.6f),
                    new(15, -14.4f + i * 1.6f, -25.6f));
        }), HubX + Machines.End(1), Soil, -22, turn: 180);

    /// <summary>
    /// Without x and y the wheel sits on its hub, 11 above the soil like the hub of the body. Other
    /// values move it away from there.
    /// </summary>
    protected static void PutWheel(Set set, string name, SKColor paint, bool isFlat, Material? nuts, float x = 0, float y = 0) =>
        set.Apart(name, WheelOf(paint, isFlat, nuts), HubX + x, Soil - 11 + y, 1.4f);

    protected static void PutJack(Set set, string name) =>
        set.Apart(name, DesertThings.JackOf(15), JackAt, Soil, -1, scale: 0.53f);

    protected static void PutHandle(Set set, string name) =>
        set.Apart(name, DesertThings.JackHandle, 19.7f, 11.7f, 0, scale: 0.42f);

    /// <param name="nuts">None are in it while it is loose.</param>
    private static Sculpture WheelOf(SKColor paint, bool isFlat, Material? nuts) => new(c =>
    {
        Material rubber = MachineParts.Rubber, metal = Makings.Glaze(paint);
        // The tyre sags into a wide bulge at the bottom. It is made first, so that the tyre can
        // melt into it with a join of 2.
        if (isFlat)
            c.Ball(rubber, new(0, 9.6f, 0), new Vector3(13.6f, 2.4f, 3.6f));
        using (c.At(0, 0, 0, 0, 90))
        {
            // The profiles are turned to face the viewer. Each smaller one reaches further
            // forward, from 3 for the rubber to 5.2 for the cap.
            c.Turned(rubber, "M0 -3L8.4 -3C11.4 -2.6 11.4 2.6 8.4 3L0 3Z", 0.3f, isFlat ? 2 : 0);
            c.Hoop(rubber.Lit(-0.3f), -3, 9.6f, 0.2f);
            c.Turned(Makings.White, "M0 -3.5L8.2 -3.5L8.2 0L0 0Z", 0.4f);
            c.Turned(metal, "M0 -4.2L6 -4.2L6.2 -4.8L6.8 -4.8L6.8 0L0 0Z", 0.2f);
            c.Turned(metal.Lit(0.1f), "M0 -5.2L2.4 -5L3.9 -3.6L0 -3.6Z", 0.3f);
        }
        if (!isFlat)
            for (var i = 0; i < 24; i++)         // tread
                using (c.At(0, 0, 0, 0, 0, i * 360f / 24))
                    c.Block(rubber.Lit(-0.12f), new(0, -10.7f, 0), new(1.6f, 0.9f, 5), 0.3f);
        // Ten holes lie 36 degrees apart near the rim. Every second step also serves the hub,
        // which gives five places for nuts, or five empty holes if nuts is null.
        for (var i = 0; i < 10; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 10);
            c.Ball(Makings.Dark, new(sin * 5, -cos * 5, 4.3f), new Vector3(0.7f, 0.9f, 0.5f));
            if (i % 2 == 0 && nuts == null)
                c.Ball(Makings.Dark, new(sin * 2.4f, -cos * 2.4f, 5), new Vector3(0.6f, 0.6f, 0.5f));
            if (i % 2 == 0 && nuts != null)
                using (c.At(sin * 2.4f, -cos * 2.4f, 5, 0, 0, i * 36, 0.34f))
                    c.Cut(nuts, Makings.Hexagon, 2.4f, 0.3f);
        }
        c.Ball(Material.Steel, new(0, 0, 5), new Vector3(1, 1, 0.8f));
    });
}
