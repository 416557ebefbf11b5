/*
 * Paints the pieces of a lock with sign drums: the strips that move, the shade and glow that lie
 * over a window, and the plate around them. Strip, Shade and Glow share the same width, and Step
 * is both the distance of the signs and the height of the glowing band, so these constants can't
 * be changed for one piece alone.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01.Boards;

/// <summary>Ivory drums behind windows of polished brass.</summary>
internal static class SignStripsPaintings
{
    public const int Step = 110, Width = 156, Height = 300;

    private static readonly Material Ivory = new(new(232, 214, 176), Grain.Paper, 1, 0.5f);

    /// <summary>Longer than its signs, so that the window is full at both ends.</summary>
    public static Painting Strip(int number, IReadOnlyList<string> signs)
    {
        // Two empty steps at each end. Five signs make 990, and the first has its middle at 275; a
        // window of 300 centred there shows 125 to 425 and never runs past the strip.
        var height = Step * (signs.Count + 4);
        return Cutout.Of($"sign-strips-{number}", Width, height, p =>
        {
            p.Shape(new SKRect(0, 0, Width, height), Ivory, depth: 0);
            for (var i = 0; i < signs.Count; i++)
            {
                p.Line(20, Step * (i + 2), Width - 20, Step * (i + 2), new SKColor(150, 112, 76).Fade(0.5f), 2);
                p.Engrave($"game-icons:{signs[i]}", Width / 2f, Step * (i + 2.5f), 72, new(84, 48, 44), depth: 2);
            }
            // The loop draws only the line above each sign, so the last one still needs its lower
            // line.
            p.Line(20, Step * (signs.Count + 2), Width - 20, Step * (signs.Count + 2), new SKColor(150, 112, 76).Fade(0.5f), 2);
        }, brightness: 0.92f);
    }

    /// <summary>The drum is round: its upper and lower end lie in the dark.</summary>
    public static Painting Shade { get; } = Cutout.Of("sign-strips-shade", Width, Height, p =>
    {
        var (dark, dim) = (Tone.Shade.Fade(0.94f), Tone.Shade.Fade(0.4f));
        // Dark at the rim and almost clear at the middle; the second half runs the other way
        // round, so they meet without a seam.
        p.Blend(new SKRect(0, 0, Width, Height / 2f), dark, dim, Tone.Shade.Fade(0.02f));
        p.Blend(new SKRect(0, Height / 2f, Width, Height), Tone.Shade.Fade(0.02f), dim, dark);
    }, brightness: 1);

    public static Painting Glow { get; } = Cutout.Of("sign-strips-glow", Width, Height, p =>
    {
        // One step high around the middle of the window, from y 95 to 205, which frames just the
        // sign that stands there.
        using var band = Paths.Box(Paths.Rect(3, Height / 2f - Step / 2f, Width - 6, Step), 8);
        p.Fill(band, new SKColor(255, 190, 70).Fade(0.34f));
        p.Line(band, new(255, 226, 150), 4);
        p.Shining(band);
        p.Later(q => q.Glow(Width / 2f, Height / 2f, 90, new(255, 196, 90), 0.35f));
    }, brightness: 1);

    /// <param name="windows">The sign on the bolt above each window.</param>
    public static Action<Painter> Plate(IReadOnlyList<(string Sign, SKRect Window)> windows) => p =>
    {
        var r = Paths.Rect(210, 46, 840, 768);
        p.Plate(r, Material.Brass.Lit(-0.12f), 30, 7);
        // A sunken edge and a raised one 3 units further in together make a groove along the rim.
        p.Sink(r.Shrink(20), 3, 18);
        p.Raise(r.Shrink(23), 2, 16);
        p.Rivets(r, 38, 10, Material.Brass);
        foreach (var (sign, window) in windows)
        {
            Bolt(p, window.MidX, 136, sign);
            // A negative shrink widens: the brass frame goes 13 beyond the window, and the dark
            // ground 3.
            p.Plate(window.Shrink(-13), Material.Brass, 16, 4);
            p.Fill(window.Shrink(-3), Tone.Shade, 6);
            // Side mirrors one pointer to the left and right. Its tip points inwards and ends 3
            // outside the window's edge, its base 21 outside.
            foreach (var side in new[] { -1, 1 })
                using (var pointer = Paths.Polygon(new(side * -3, 0), new(side * 15, -13), new(side * 15, 13)))
                using (p.At(window.MidX + side * (window.Width / 2 + 6), window.MidY))
                {
                    p.Shadow(pointer, 3);
                    p.Fill(pointer, Knobs.Claret.Lit(0.2f));
                    p.Raise(pointer, 2);
                }
        }
    };

    private static void Bolt(Painter p, float x, float y, string sign)
    {
        // Six corners, 60 degrees apart, the first to the right, so the head lies with flat sides
        // above and below.
        using var head = Paths.Make(b => b.AddPoly([.. Enumerable.Range(0, 6).Select(i => new SKPoint(x + 52 * MathF.Cos(i * MathF.PI / 3), y + 52 * MathF.Sin(i * MathF.PI / 3)))], true));
        p.Shadow(head, 7, 0.7f);
        p.Shape(head, Material.Brass.Lit(0.08f));
        p.Raise(head, 5);
        p.Engrave($"game-icons:{sign}", x, y, 56, Material.Brass.Color.Lit(-0.65f), depth: 3);
    }
}
