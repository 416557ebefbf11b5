using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level02;

/// <summary>Wooden figures of the children's game. They all look alike, until each stands on its place and wears the ring that
/// lies there.</summary>
internal static class Patients
{
    public static readonly SKColor Paint = new(92, 168, 142);

    /// <summary>From left to right. Whoever wears the first one wants to the bed.</summary>
    public static readonly SKColor[] Rings = [new(214, 48, 54), new(64, 104, 214), new(240, 180, 60)];

    /// <summary>A peg with a round head.</summary>
    public static Figure Of(SKColor? ring = null) => new(new SKRect(-46, -150, 46, 0), p =>
    {
        using (var body = Paths.Mirrored("M0 -108C20 -106 28 -90 32 -60L46 -10C46 -2 36 0 0 0Z"))
            p.Form(body, new Material(Paint, Grain.Wood, 0.5f, 0.4f, 0.16f), 2.4f, 2, upright: true);
        if (ring is { } colour)
            p.Form("M-35 -64C-14 -54 14 -54 35 -64L40 -40C14 -30 -14 -30 -40 -40Z",
                new Material(colour, Grain.None, Gloss: 0.3f), 1.6f, 2);
        p.Ball(0, -120, 30, new Material(new(236, 196, 146), Grain.Wood, 0.5f, 0.4f, 0.2f));
        foreach (var x in new[] { -9f, 9 })
            using (var eye = Paths.Circle(x, -120, 3.2f))
                p.Fill(eye, new(66, 44, 44));
        using var smile = Paths.Parse("M-8 -108C-4 -104 4 -104 8 -108");
        p.Line(smile, new(150, 70, 60), 2.2f);
    });
}
