using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level05;

/// <summary>Six pictures in enamel, each cell with a rim of brass: rocket, sun, boat, planet, bell and leaf.</summary>
internal static class ToyPictures
{
    public static readonly (SKColor Ground, SKColor Ink, SKColor Light)[] Colours =
    [
        (new(52, 96, 158), new(240, 226, 190), new(230, 96, 62)), (new(150, 200, 226), new(232, 112, 50), new(255, 218, 120)),
        (new(104, 186, 170), new(246, 236, 208), new(190, 74, 56)), (new(124, 84, 158), new(244, 168, 84), new(246, 222, 176)),
        (new(208, 88, 66), new(250, 206, 104), new(122, 48, 48)), (new(236, 218, 176), new(80, 146, 92), new(160, 196, 116)),
    ];

    private static readonly (string Outline, bool IsLight)[][] Cells =
    [
        [("M-1.2 3L1.2 3L0 5.4Z", true), ("M1.7 0.4L4 4.4L1.4 3.2Z", true), ("M-1.7 0.4L-4 4.4L-1.4 3.2Z", true),
            ("M0 -5C2.6 -3 2.6 1 1.7 3.2L-1.7 3.2C-2.6 1 -2.6 -3 0 -5Z", false), ("M0 -2.4C0.55 -2.4 1 -1.95 1 -1.4C1 -0.85 0.55 -0.4 0 -0.4C-0.55 -0.4 -1 -0.85 -1 -1.4C-1 -1.95 -0.55 -2.4 0 -2.4Z", true)],
        [("M0.00 -5.00L0.85 -3.19L2.50 -4.33L2.33 -2.33L4.33 -2.50L3.19 -0.85L5.00 -0.00L3.19 0.85L4.33 2.50L2.33 2.33"
            + "L2.50 4.33L0.85 3.19L0.00 5.00L-0.85 3.19L-2.50 4.33L-2.33 2.33L-4.33 2.50L-3.19 0.85L-5.00 0.00"
            + "L-3.19 -0.85L-4.33 -2.50L-2.33 -2.33L-2.50 -4.33L-0.85 -3.19Z",
            false),
            ("M0 -2.7C1.49 -2.7 2.7 -1.49 2.7 0C2.7 1.49 1.49 2.7 0 2.7C-1.49 2.7 -2.7 1.49 -2.7 0C-2.7 -1.49 -1.49 -2.7 0 -2.7Z", true)],
        [("M-4.8 1.8L4.8 1.8L3 4.6L-3 4.6Z", true), ("M0.5 -5L4.2 1.2L0.5 1.2Z", false),
            ("M-0.4 -3.8L-0.4 1.2L-3.6 1.2Z", false)],
        [("M0 -3.2C1.77 -3.2 3.2 -1.77 3.2 0C3.2 1.77 1.77 3.2 0 3.2C-1.77 3.2 -3.2 1.77 -3.2 0C-3.2 -1.77 -1.77 -3.2 0 -3.2Z", false), ("M-5 0.8C-4 2.6 4 0.8 5 -1.6C5.6 0.8 -3.6 4.4 -5 0.8Z", true)],
        [("M0 3.4C0.61 3.4 1.1 3.89 1.1 4.5C1.1 5.11 0.61 5.6 0 5.6C-0.61 5.6 -1.1 5.11 -1.1 4.5C-1.1 3.89 -0.61 3.4 0 3.4Z", true),
            ("M0 -4.8C2.8 -4.6 2.6 -0.8 3 1C3.2 2.2 4.2 2.6 4.4 3.8L-4.4 3.8C-4.2 2.6 -3.2 2.2 -3 1"
                + "C-2.6 -0.8 -2.8 -4.6 0 -4.8Z",
                false)],
        [("M0 -5C3.6 -3 4.2 0.6 0.3 3.2L0.3 5.2L-0.3 5.2L-0.3 3.2C-4.2 0.6 -3.6 -3 0 -5Z", false),
            ("M0 -4C1 -2 1 1 0 2.6Z", true)],
    ];

    public static void Enamel(this Painter p, int picture, float x, float y, float size)
    {
        p.Sculpt(x, y, (c, _) =>
        {
            foreach (var (i, (outline, isLight)) in Cells[picture].Index())
                using (var cell = Paths.Parse(outline))
                using (c.At(0, 0, i * 0.12f))
                    c.Cut(Makings.Glaze(isLight ? Colours[picture].Light : Colours[picture].Ink), Letters.Outline(cell), 0.9f, 0.22f);
        }, size / 11);
    }
}
