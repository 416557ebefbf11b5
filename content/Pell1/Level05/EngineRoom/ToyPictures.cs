using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level05;

/// <summary>Six pictures in enamel, each cell with a rim of brass: rocket, sun, boat, planet, bell and leaf.</summary>
internal static class ToyPictures
{
    public static readonly (SKColor Ground, SKColor Ink, SKColor Light)[] Colours =
    [
        (new(58, 88, 108), new(226, 206, 168), new(198, 104, 70)), (new(212, 170, 104), new(164, 76, 54), new(236, 214, 160)),
        (new(128, 152, 130), new(240, 226, 196), new(160, 82, 60)), (new(98, 74, 100), new(214, 158, 100), new(232, 206, 170)),
        (new(158, 84, 64), new(232, 196, 128), new(112, 54, 46)), (new(222, 208, 174), new(84, 116, 88), new(150, 168, 120)),
    ];

    private static readonly (string Outline, bool IsLight)[][] Cells =
    [
        [("M-1.2 3L1.2 3L0 5.4Z", true), ("M1.7 0.4L4 4.4L1.4 3.2Z", true), ("M-1.7 0.4L-4 4.4L-1.4 3.2Z", true),
            ("M0 -5C2.6 -3 2.6 1 1.7 3.2L-1.7 3.2C-2.6 1 -2.6 -3 0 -5Z", false), ("M0 -2.4A1 1 0 1 1 -0.01 -2.4Z", true)],
        [("M0.00 -5.00L0.85 -3.19L2.50 -4.33L2.33 -2.33L4.33 -2.50L3.19 -0.85L5.00 -0.00L3.19 0.85L4.33 2.50L2.33 2.33"
            + "L2.50 4.33L0.85 3.19L0.00 5.00L-0.85 3.19L-2.50 4.33L-2.33 2.33L-4.33 2.50L-3.19 0.85L-5.00 0.00"
            + "L-3.19 -0.85L-4.33 -2.50L-2.33 -2.33L-2.50 -4.33L-0.85 -3.19Z",
            false),
            ("M0 -2.7A2.7 2.7 0 1 1 -0.01 -2.7Z", true)],
        [("M-4.8 1.8L4.8 1.8L3 4.6L-3 4.6Z", true), ("M0.5 -5L4.2 1.2L0.5 1.2Z", false),
            ("M-0.4 -3.8L-0.4 1.2L-3.6 1.2Z", false)],
        [("M0 -3.2A3.2 3.2 0 1 1 -0.01 -3.2Z", false), ("M-5 0.8C-4 2.6 4 0.8 5 -1.6C5.6 0.8 -3.6 4.4 -5 0.8Z", true)],
        [("M0 3.4A1.1 1.1 0 1 1 -0.01 3.4Z", true),
            ("M0 -4.8C2.8 -4.6 2.6 -0.8 3 1C3.2 2.2 4.2 2.6 4.4 3.8L-4.4 3.8C-4.2 2.6 -3.2 2.2 -3 1"
                + "C-2.6 -0.8 -2.8 -4.6 0 -4.8Z",
                false)],
        [("M0 -5C3.6 -3 4.2 0.6 0.3 3.2L0.3 5.2L-0.3 5.2L-0.3 3.2C-4.2 0.6 -3.6 -3 0 -5Z", false),
            ("M0 -4C1 -2 1 1 0 2.6Z", true)],
    ];

    public static void Enamel(this Painter p, int picture, float x, float y, float size)
    {
        using var place = p.At(x, y, 0, size / 11);
        foreach (var (outline, isLight) in Cells[picture])
            using (var cell = Paths.Parse(outline))
            {
                p.Fill(cell, isLight ? Colours[picture].Light : Colours[picture].Ink);
                p.Line(cell, Material.Brass.Color.Lit(-0.25f), 0.34f);
            }
    }
}
