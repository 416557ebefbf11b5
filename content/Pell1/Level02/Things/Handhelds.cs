/*
 * Draws three hand-held things as flat figures, each from a bounding rectangle and a painter
 * callback that lays shapes from back to front. A later shape covers an earlier one, so the order
 * of the calls is part of the drawing. Coordinates are centred near zero, and y grows downwards.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level02.Things;

/// <summary>Oriska's telephone, tablet and pen drive.</summary>
internal static class Handhelds
{
    /// <summary>The glass of the telephone.</summary>
    public static readonly SKRect Screen = new(-44, -94, 44, 82);

    private static readonly Material Case = new(new(58, 52, 78), Grain.None, Gloss: 0.3f);

    /// <summary>A telephone on a ribbon; its lamp shines green.</summary>
    public static Figure Telephone(SKColor ribbon, bool isLit = true) => new(new SKRect(-56, -112, 96, 108), p =>
    {
        // The ribbon comes first because both its ends, at (40, 88) and (42, 66), lie under the
        // case, which then hides them. Its loop is why the bounds reach 96 on the right.
        using (var cord = Paths.Parse("M40 88C84 104 104 50 84 14C72 -8 58 8 66 30C72 48 60 62 42 66"))
        {
            // The darker stroke is 13 wide and the bright one 9.4, which leaves a rim of 1.8 on
            // either side.
            p.Line(cord, ribbon.Lit(-0.6f), 13);
            p.Line(cord, ribbon, 9.4f);
        }
        p.Form(new SKRect(-54, -110, 54, 108), Case, 15);
        // isLit picks the glass and the emblem; the lamp further down is drawn either way.
        p.Blend(Screen, isLit ? new SKColor(150, 216, 196) : new(48, 56, 84), isLit ? new SKColor(74, 132, 140) : new(26, 30, 52));
        if (isLit)
            p.Engrave("game-icons:knee-bandage", 0, -8, 66, new(244, 252, 240), depth: 0);
        p.Hollow(Screen, 5, 4, 0.5f);
        using (var shine = Paths.Polygon(new(-44, -94), new(0, -94), new(-44, 10)))
            p.Fill(shine, SKColors.White.Fade(0.14f));
        using (var lamp = Paths.Circle(30, -102, 4.4f))
            p.Fill(lamp, new(126, 255, 150));
        p.Fill(new SKRect(-14, 90, 14, 97), new SKColor(150, 146, 172), 3);
    });

    /// <summary>A tablet in a cover of mint.</summary>
    public static Figure Tablet() => new(new SKRect(-112, -82, 112, 82), p =>
    {
        p.Form(new SKRect(-112, -82, 112, 82), SurgeryMaterials.MintEnamel, 14);
        var glass = new SKRect(-94, -66, 94, 66);
        p.Blend(glass, new(52, 62, 92), new(28, 32, 56));
        p.Hollow(glass, 6, 4);
        using (var shine = Paths.Polygon(new(-94, -66), new(0, -66), new(-70, 66), new(-94, 66)))
            p.Fill(shine, SKColors.White.Fade(0.13f));
        p.Engrave("game-icons:hospital-cross", 0, 0, 46, new(130, 196, 190), depth: 0);
    });

    public static Figure PenDrive(SKColor body) => new(new SKRect(-104, -34, 104, 34), p =>
    {
        // The plug starts at 38 and the body ends at 44, so the body, drawn later, covers the
        // joint.
        p.Form(new SKRect(38, -22, 100, 22), Material.Steel.Lit(0.3f) with { Gloss = 0.8f }, 3);
        foreach (var y in new[] { -13f, 5 })
            p.Fill(SKRect.Create(66, y, 14, 9), Tone.Shade.Lit(0.1f), 1);
        p.Form(new SKRect(-100, -32, 44, 32), new Material(body, Grain.None, Gloss: 0.3f), 12);
        p.Engrave("game-icons:hearts", -20, 0, 36, new(255, 236, 226), depth: 0);
        using var eye = Paths.Circle(-82, 0, 8);
        p.Fill(eye, Tone.Shade);
    });
}
