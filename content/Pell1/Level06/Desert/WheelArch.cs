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
        jack.Object.Box!.MovePivot(new(0.5f, 0));
        TurnsAbout(handle, FlatWheel.Handle, WheelArch.Screw);
        clip.Appear(handle, 0, 0.2f).Tilt(handle, new Vector2(1080, 0), 0.3f, ease: Ease.Linear)
            .Scale(jack, new Vector2(1, 1 + WheelArch.Lift / WheelArch.JackHeight), 0.3f, ease: Ease.InOutSine)
            .Shift(handle, 0, WheelArch.Lift / 2, 0.3f, ease: Ease.InOutSine)
            .Shift(car, 0, WheelArch.Lift, 0.3f, ease: Ease.InOutSine);
    }

    private static AnimationClip LetsDown(AnimationClip clip, Place car, Thing jack, Thing handle) =>
        clip.Tilt(handle, Vector2.Zero, 0, 0.9f, Ease.Linear)
            .Shift(handle, 0, 0, 0, 0.9f, Ease.InOutSine)
            .Scale(jack, Vector2.One, 0, 0.9f, Ease.InOutSine)
            .Shift(car, 0, 0, 0, 0.9f, Ease.InOutSine);

    /// <summary>Lets a part turn about a point of its picture.</summary>
    private static void TurnsAbout(Thing part, Painting painting, SKPoint pivot) => part.Object.Box!.MovePivot(
        new((pivot.X - painting.Place.X) / painting.Width, 1 - (pivot.Y - painting.Place.Y) / painting.Height));
}

/// <summary>A wheel and the wing above it, from near, with room for a jack below the sill.</summary>
internal static class WheelArch
{
    public static readonly SKPoint Hub = new(470, 520);

    public const float Radius = 232, JackX = 960, Ground = 800;

    /// <summary>How far the jack lifts the car, and how high the jack stands before.</summary>
    public const int Lift = 34;
    public const float JackHeight = 166;

    /// <summary>Where the handle is put onto the jack.</summary>
    public static readonly SKPoint Screw = new(JackX + 84, Ground + 4 - JackHeight / 2);

    /// <summary>What stays where it is when the car is lifted.</summary>
    public static void Floor(Painter p, SKColor ground)
    {
        p.Fill(new SKRect(0, 0, 1260, 860), new(34, 28, 46));
        p.Blend(new SKRect(0, Ground - 30, 1260, 860), ground, ground.Lit(-0.25f));
        using var shade = Paths.Parse("M-20 770L1270 770L1270 806L200 840L-20 830Z");
        p.SoftFill(shade, Tone.Shade.Fade(0.5f), 10);
    }

    /// <summary>The side of the car, down to its sill.</summary>
    public static void Body(Painter p, SKColor paint)
    {
        using var above = p.Inside(new SKRect(-40, -40, 1300, Ground - 30));
        using (var side = Paths.Parse("M-30 -30L1290 -30L1290 620L778 640L770 560C750 180 190 180 178 560L170 770L-30 770Z"))
            p.Blend(side, new SKPoint(0, 0), new SKPoint(0, 860), paint.Lit(0.36f), paint.Lit(0.08f),
                paint.Lit(-0.14f), paint.Lit(-0.3f));
        p.SoftLine(Paths.Parse("M-20 150C300 60 900 60 1280 130"), SKColors.White.Fade(0.4f), 60, 24);
        p.Form("M-20 250L1280 222L1280 262L-20 292Z", Material.Steel.Lit(0.45f) with { Gloss = 1 }, 3, 5);
        using (var arch = Paths.Parse("M170 800L178 560C190 180 750 180 770 560L780 800Z"))
        {
            p.Fill(arch, new(30, 26, 42));
            p.Hollow(arch, 30);
            p.Line(arch, Material.Steel.Color.Lit(0.3f), 12);
        }
        p.Form("M770 600L1280 580L1280 646L780 668Z", new(paint.Lit(-0.25f), Grain.None, Gloss: 0.3f), 5, 8);
        p.Form(Paths.Rect(JackX - 56, 630, 112, 24), Material.Steel, 5);
        p.Ball(Hub.X, Hub.Y, 74, Material.Iron.Lit(0.1f));
        Nuts(p, Hub.X, Hub.Y, 44, 11, Material.Steel);
    }

    public static void Nuts(Painter p, float x, float y, float radius, float size, Material metal)
    {
        for (var i = 0; i < 5; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 5);
            p.Nut(x + sin * radius, y - cos * radius, size, metal);
        }
    }

    /// <param name="nuts">None are in it while it is loose.</param>
    public static void Wheel(Painter p, float x, float y, SKColor paint, bool isFlat, Material? nuts) => p.PutAt(new Sculpture(c =>
    {
        Material rubber = MachineParts.Rubber, metal = Makings.Glaze(paint);
        if (isFlat)
            c.Ball(rubber, new(0, 10, 0), new Vector3(13.6f, 3.3f, 3.6f));
        using (c.At(0, 0, 0, 0, 90))
        {
            c.Turned(rubber, "M0 -3L8.4 -3C11.4 -2.6 11.4 2.6 8.4 3L0 3Z", 0.3f, isFlat ? 2 : 0);
            c.Hoop(rubber.Lit(-0.3f), -3, 9.6f, 0.2f);
            c.Turned(Makings.White, "M0 -3.5L8.2 -3.5L8.2 0L0 0Z", 0.4f);
            c.Turned(metal, "M0 -3.6L6 -3.6L6.2 -4.2L6.8 -4.2L6.8 0L0 0Z", 0.2f);
            c.Turned(metal.Lit(0.1f), "M0 -5.2L2.4 -5L3.9 -3.6L0 -3.6Z", 0.3f);
        }
        for (var i = 0; i < 10; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 10);
            c.Ball(Makings.Dark, new(sin * 5, -cos * 5, 3.4f), new Vector3(0.7f, 0.7f, 0.5f));
            if (i % 2 == 0 && nuts != null)
                using (c.At(sin * 2.4f, -cos * 2.4f, 5, 0, 0, i * 36, 0.34f))
                    c.Cut(nuts, Makings.Hexagon, 2.4f, 0.3f);
        }
        c.Ball(Material.Steel, new(0, 0, 5), new Vector3(1, 1, 0.8f));
    }).Seen(0, 0), x, y, Radius / 11, Footing.Free);

    public static void Jack(Painter p) => p.Put(DesertThings.JackOf(15), JackX, Ground + 4, JackHeight);

    public static void Handle(Painter p) =>
        p.PutAt(DesertThings.JackHandle, Screw.X, Screw.Y, 8.7f, Footing.Free);
}
