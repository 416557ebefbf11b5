/*
 * Paints a telephone on a cord from back to front: cord, case, glass, icon, shine, lamp. Only the
 * glass depends on isLit, which picks its colours and decides whether an icon is set on it; the
 * lamp is green either way. Screen bounds the glass and its hollow, and the shine repeats its
 * upper left corner in numbers.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Common;

/// <summary>The telephone that Oriska has lent her. It knows the way, and tells it.</summary>
internal static class OriskasTelephone
{
    /// <summary>The glass of the telephone.</summary>
    public static readonly SKRect Screen = new(-44, -94, 44, 82);

    public static readonly SKColor Ribbon = new(146, 96, 196);

    private static readonly Material Case = new(new(58, 52, 78), Grain.None, Gloss: 0.3f);

    /// <summary>A telephone on a ribbon; its lamp shines green.</summary>
    public static Figure Of(bool isLit = true) => new(new SKRect(-56, -112, 96, 108), p =>
    {
        using (var cord = Paths.Parse("M40 88C84 104 104 50 84 14C72 -8 58 8 66 30C72 48 60 62 42 66"))
        {
            // The darker line is 13 wide and the ribbon 9.4, which leaves a rim of 1.8 on each
            // side.
            p.Line(cord, Ribbon.Lit(-0.6f), 13);
            p.Line(cord, Ribbon, 9.4f);
        }
        p.Form(new SKRect(-54, -110, 54, 108), Case, 15);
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
}
