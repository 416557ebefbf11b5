using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>Glass with coloured liquids.</summary>
public static class Vessels
{
    private const string FlaskOutline = "M-11 -100L11 -100L11 -96L8 -93L8 -62L38 -12Q42 0 28 0L-28 0Q-42 0 -38 -12L-8 -62L-8 -93L-11 -96Z";
    private const string BottleOutline = "M-9 -100L9 -100L9 -96L7 -94L7 -76Q22 -70 22 -56L22 -5Q22 0 17 0L-17 0Q-22 0 -22 -5L-22 -56Q-22 -70 -7 -76L-7 -94L-9 -96Z";

    /// <param name="level">How full it is, 0 to 1.</param>
    public static void Flask(this Painter p, float x, float y, float height, SKColor liquid, float level = 0.4f) => p.Vessel(FlaskOutline, x, y, height, liquid, level);

    /// <inheritdoc cref="Flask"/>
    public static void Bottle(this Painter p, float x, float y, float height, SKColor liquid, float level = 0.5f) => p.Vessel(BottleOutline, x, y, height, liquid, level);

    private static void Vessel(this Painter p, string outline, float x, float y, float height, SKColor liquid, float level)
    {
        using var glass = Paths.Parse(outline, x, y, height / 100);
        var (b, top) = (glass.Bounds, y - height * level);
        using (var foot = Paths.Oval(Paths.Rect(b.Left, y - height * 0.03f, b.Width, height * 0.06f)))
            p.Shadow(foot, height * 0.03f, 0.8f);
        p.Fill(glass, new SKColor(196, 224, 236, 50));
        using (p.Inside(glass))
        {
            p.Blend(new SKRect(b.Left, top, b.Right, y), liquid.Lit(0.25f).Fade(0.86f), liquid.Lit(-0.28f).Fade(0.95f));
            using (var surface = Paths.Oval(new SKRect(b.Left + b.Width * 0.03f, top - height * 0.03f, b.Right - b.Width * 0.03f, top + height * 0.03f)))
                p.Fill(surface, liquid.Lit(0.55f).Fade(0.8f));
            var dice = p.Dice(b);
            for (var i = 0; i < 6; i++)
                using (var bubble = Paths.Circle(dice.Between(b.Left + b.Width * 0.25f, b.Right - b.Width * 0.25f), dice.Between(top + height * 0.04f, y - height * 0.05f), height * dice.Between(0.008f, 0.02f)))
                    p.Fill(bubble, new SKColor(255, 255, 255, 110));
            p.Line(b.Left + b.Width * 0.2f, y - height * 0.1f, b.Left + b.Width * 0.2f, y - height * 0.4f, new SKColor(255, 255, 255, 130), height * 0.03f);
            p.Line(glass, new SKColor(215, 240, 250, 150), height * 0.035f);
        }
        p.Later(q => q.Glow(x, y - height * level * 0.5f, height * 0.6f, liquid, 0.16f));
    }
}
