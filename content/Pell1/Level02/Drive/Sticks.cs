using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level02;

/// <summary>Grandfather's stick: brown, with four notches, and hot tea in it.</summary>
internal static class Sticks
{
    private static readonly Material Wood = Material.Walnut.Lit(0.1f) with { Gloss = 0.2f };

    /// <summary>Upright, its knob at the top.</summary>
    public static Figure Practice() => new(new SKRect(-24, -330, 24, 0), p =>
    {
        Shaft(p, -262);
        Knob(p, -262);
    });

    /// <summary>The stick from where its knob is screwed on.</summary>
    public static void Shaft(Painter p, float top)
    {
        using (var shaft = Paths.Parse($"M-13 {top}L13 {top}L9 -14L-9 -14Z"))
            p.Form(shaft, Wood, 2, 2, upright: true);
        for (var i = 0; i < 4; i++)
        {
            var y = top + 60 + i * 15;
            p.Form($"M-14 {y - 3}L14 {y - 3}L10 {y + 1}L14 {y + 4}L-14 {y + 4}L-10 {y + 1}Z", Wood.Lit(-0.5f), 1);
        }
        p.Form(new SKRect(-10, -18, 10, 0), Material.Brass, 4, upright: true);
    }

    /// <summary>The knob with its collar of brass.</summary>
    public static void Knob(Painter p, float foot)
    {
        p.Form(new SKRect(-16, foot - 20, 16, foot + 4), Material.Brass, 4, upright: true);
        for (var x = -12; x <= 12; x += 6)
            p.Line(x, foot - 17, x, foot, Tone.Shade.Fade(0.4f), 1.4f);
        p.Ball(0, foot - 42, 24, Wood with { Gloss = 0.6f });
    }

    /// <summary>Tea in the steel cup that was in the stick.</summary>
    public static Figure Tea() => new(new SKRect(-66, -158, 66, 0), p =>
    {
        var steel = Material.Steel.Lit(0.2f) with { Gloss = 0.9f };
        var opening = p.Vessel(new SKRect(-58, -88, 58, 0), 15, steel, new(120, 66, 30), 0.76f);
        using (var tea = Paths.Oval(opening.Shrink(4, 2)))
        {
            p.Blend(tea, new SKPoint(-50, 0), new SKPoint(50, 0), new(148, 78, 28), new(216, 136, 62), new(150, 80, 30));
            p.Line(tea, new SKColor(250, 206, 140).Fade(0.6f), 1.6f);
        }
        foreach (var line in new[] { "M-24 -96C-42 -116 -8 -124 -26 -152", "M8 -98C-10 -118 26 -128 6 -156",
            "M36 -96C22 -112 50 -120 36 -142" })
            using (var steam = Paths.Parse(line))
                p.SoftLine(steam, SKColors.White.Fade(0.7f), 9, 3.4f);
    });
}
