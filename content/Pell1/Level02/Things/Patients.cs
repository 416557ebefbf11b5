/*
 * Draws one wooden peg that stands on y = 0 and reaches up to -150, painted from the body upwards
 * so that later shapes cover the earlier ones.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level02.Things;

/// <summary>Wooden figures of the children's game.</summary>
internal static class Patients
{
    /// <summary>A peg with a round head. The patient wears a red ring.</summary>
    public static Figure Of(SKColor paint, bool isPatient) => new(new SKRect(-46, -150, 46, 0), p =>
    {
        using (var body = Paths.Mirrored("M0 -108C20 -106 28 -90 32 -60L46 -10C46 -2 36 0 0 0Z"))
            p.Form(body, new Material(paint, Grain.Wood, 0.5f, 0.4f, 0.16f), 2.4f, 2, upright: true);
        if (isPatient)
            p.Form("M-33 -62C-14 -54 14 -54 33 -62L37 -44C14 -34 -14 -34 -37 -44Z", new Material(new(208, 52, 56), Grain.None, Gloss: 0.3f), 1.6f, 1);
        // The middle at -120 less the radius of 30 gives the top of the bounds, -150; the lower
        // edge at -90 hides the neck at -108.
        p.Ball(0, -120, 30, new Material(new(236, 196, 146), Grain.Wood, 0.5f, 0.4f, 0.2f));
        foreach (var x in new[] { -9f, 9 })
            using (var eye = Paths.Circle(x, -120, 3.2f))
                p.Fill(eye, new(66, 44, 44));
        using var smile = Paths.Parse("M-8 -108C-4 -104 4 -104 8 -108");
        p.Line(smile, new(150, 70, 60), 2.2f);
    });
}
