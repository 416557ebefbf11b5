using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level02;

/// <summary>Even at night, with nobody there, this doctor wants you to take a number.</summary>
internal static class Tickets
{
    public static readonly Material Paper = new(new(250, 196, 196), Grain.Paper, 1, 0.4f),
        Edge = new(new(236, 240, 226), Grain.Paper, 1, 0.4f);      // only its face is pink

    /// <summary>A ticket with notches at its ends.</summary>
    public static Figure Number(string number) => new(new SKRect(-104, -62, 104, 62), p =>
    {
        p.Form("M-104 -62L104 -62L104 -18C88 -16 88 16 104 18L104 62L-104 62L-104 18C-88 16 -88 -16 -104 -18Z", Paper, 2, 2);
        using (var frame = Paths.Box(new SKRect(-78, -50, 78, 50), 6))
            p.Line(frame, new SKColor(190, 74, 96), 3);
        p.Text(number, 0, 28, 82, new(150, 44, 72));
    });
}
