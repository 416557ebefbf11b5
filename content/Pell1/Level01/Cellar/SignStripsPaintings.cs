/*
 * Paints the pieces of the drum puzzle: the long strip of signs, the shade over it and the brass
 * plate with its windows. The sizes are constants that the board's code uses too, so that one Step
 * of turning is the height of one sign. Plate draws the box and its windows first and then has
 * Bolt paint, above each window, the thing from SignBox.Places that belongs to it.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>Ivory drums behind brass windows in red velvet.</summary>
internal static class SignStripsPaintings
{
    private static readonly Material Velvet = new(new(150, 44, 60), Grain.Cloth);

    public const int Step = 130, Width = 176, Height = 360;

    private static readonly Material Ivory = new(new(232, 214, 176), Grain.Paper, 1, 0.5f);

    /// <summary>
    /// Each sign on a drum needs an entry, because Strip looks up the colour by name and a missing
    /// key throws.
    /// </summary>
    private static readonly Dictionary<string, SKColor> Colours = new()
    {
        [BoardSigns.Cloud] = new(116, 146, 196), ["drop"] = new(42, 112, 206), ["moon"] = new(96, 74, 156), ["flame"] = new(222, 74, 40),
        ["snowflake-2"] = new(44, 158, 176), ["sun"] = new(236, 150, 26), ["round-star"] = new(196, 52, 92),
    };

    /// <summary>Begins again at both ends: the drum goes round.</summary>
    public static Painting Strip(int number, IReadOnlyList<string> signs)
    {
        // Two cells are added before the first sign and two after the last, so seven signs make 11
        // cells and a height of 1430. The window therefore still finds signs above and below when
        // the first or last one stands in its middle.
        var height = Step * (signs.Count + 4);
        return Cutout.Of($"sign-strips-{number}", Width, height, p =>
        {
            p.Shape(new SKRect(0, 0, Width, height), Ivory, depth: 0);
            for (var i = 0; i < signs.Count + 4; i++)
            {
                // Cell 0 shows sign 5 and cell 9 shows sign 0 again. The middle cell, 5, holds
                // sign 3, the one seen at first. Adding the count keeps the remainder from going
                // negative for the first two cells.
                var sign = signs[(i - 2 + signs.Count) % signs.Count];
                p.Line(14, Step * i, Width - 14, Step * i, new SKColor(150, 112, 76).Fade(0.6f), 3);
                p.Raise(sign, Width / 2f, Step * (i + 0.5f), 92, Makings.Glaze(Colours[sign]));
            }
        }, brightness: 0.95f);
    }

    public static Painting Shade { get; } = DrumShade.Of("sign-strips-shade", Width, Height);

    /// <param name="windows">Where the bolt above each window comes from.</param>
    public static Action<Painter> Plate(IReadOnlyList<(int Place, SKRect Window)> windows) => p =>
    {
        var box = Paths.Rect(200, 34, 860, 786);
        p.Shadow(box.Shrink(6), 16, 0.7f, 40);
        p.Sculpt((c, plan) =>
        {
            plan.Tray(c, Material.Brass with { Gloss = 0.3f }, box, 34, Velvet);
            plan.Screws(c, box, 17, 11, 4.2f);
            foreach (var (_, window) in windows)
            {
                plan.Window(c, Material.Brass.Lit(0.12f), window, 20);
                // A small pointer on either side, its tip towards the window, marks the height at
                // which the sign is read.
                foreach (var side in new[] { -1, 1 })
                    using (plan.From(c, window.MidX + side * (window.Width / 2 + 8), window.MidY, 3.4f))
                        c.Cut(Makings.Glaze(Knobs.Claret.Lit(0.3f)), side < 0 ? "M1.6 0L-1.4 -1.5L-1.4 1.5Z" : "M-1.6 0L1.4 -1.5L1.4 1.5Z", 1.6f, 0.3f);
            }
        });
        foreach (var (place, window) in windows)
            Bolt(p, window.MidX, 126, place);
    };

    /// <summary>A bolt with the place where it was put away.</summary>
    public static void Bolt(Painter p, float x, float y, int place)
    {
        using (var head = Paths.Circle(x, y, 50))
            p.Shadow(head, 9, 0.7f);
        p.Sculpt(x, y, (c, _) =>
        {
            using (c.At(0, 0, 0, scale: 2.3f))
                c.Cut(Material.Brass.Lit(0.1f), Makings.Hexagon, 1.2f, 0.2f);
            using (c.At(0, 0, 1, nod: 90))
                c.Turned(Ivory, "M0 0L3.9 0L3.9 -1L0 -1Z", 0.3f);
        });
        var (thing, size) = (SignBox.Places[place], 70f);
        // A picture wider than it is high is made lower to keep its width at 70: one of 200 by 100
        // gets a height of 35. Others are 70 high.
        var high = size * MathF.Min(1, thing.Bounds.Height / thing.Bounds.Width);
        p.Put(thing, x, y + high / 2, high, Footing.Free);
    }
}
