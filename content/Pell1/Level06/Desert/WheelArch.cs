using System.Numerics;
using BrindleCove.Content.Kit;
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

    /// <summary>The wheel without its hubcap: five nuts hold it.</summary>
    /// <param name="sunk">How flat it is, 0 to 1.</param>
    public static void Wheel(Painter p, float x, float y, SKColor paint, float sunk, Material? nuts)
    {
        using (var tyre = sunk > 0
            ? Paths.Parse("M-100 0C-100 -132 100 -132 100 0C100 40 118 76 122 112C122 126 -122 126 -122 112"
                + "C-118 76 -100 40 -100 0Z",
                x, y, Radius / 100)
            : Paths.Circle(x, y, Radius))
            p.Form(tyre, new(new(66, 60, 72), Grain.Leather, 2), 8, 14);
        for (var i = 0; i < 2; i++)
            using (var ring = Paths.Circle(x, y, Radius * (0.93f - i * 0.05f)))
                p.Line(ring, Tone.Shade.Fade(0.4f), 4);
        using (var wall = Paths.Circle(x, y, Radius * 0.8f))
            p.Shape(wall, new(new(238, 230, 214), Grain.Paper));
        using (var rim = Paths.Circle(x, y, Radius * 0.62f))
        {
            p.Shape(rim, new(paint, Grain.None, Gloss: 0.3f));
            p.Sink(rim, 9);
        }
        for (var i = 0; i < 10; i++)
            using (p.At(x, y, i * 36))
                p.Fill(Paths.Rect(-12, -Radius * 0.55f, 24, 20), new SKColor(30, 26, 42), 9);
        p.Ball(x, y, Radius * 0.34f, new(paint.Lit(0.2f), Grain.None, Gloss: 0.4f));
        if (nuts is not null)
            Nuts(p, x, y, Radius * 0.22f, 17, nuts);
        p.Ball(x, y, 22, Material.Steel.Lit(0.3f));
    }

    public static void Jack(Painter p) => p.Put(new Prop(DesertThings.JackOf(150)), JackX, Ground + 4, JackHeight);

    public static void Handle(Painter p) =>
        p.Put(new Prop(DesertThings.JackHandle), Screw.X + 120, Screw.Y + 83, 104, Footing.Free);
}
