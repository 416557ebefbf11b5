using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>
/// People from head to foot for cut-scenes: dark outlines with a rim of light, like the speakers in their frames.
/// </summary>
public static class WholeFigures
{
    /// <summary>Units from head to foot in the drawing below.</summary>
    private const float Height = 890;

    private const string FromBehind =
        "M0 -30C22 -30 32 -12 28 4C52 14 64 40 60 72C58 96 48 116 34 126L36 146C66 152 92 166 98 196C108 260 104 320 98 352" +
        "C110 460 122 560 130 642C60 660 -60 660 -130 642" +
        "C-122 560 -110 460 -98 352C-104 320 -108 260 -98 196C-92 166 -66 152 -36 146L-34 126C-48 116 -58 96 -60 72C-64 40 -52 " +
        "14 -28 4C-32 -12 -22 -30 0 -30ZM-62 630L-10 630C-14 690 -14 720 -20 760C-24 800 -26 820 -25 842C-14 850 -12 872 -16 " +
        "886L-68 886C-74 868 -68 850 -57 842C-56 810 -58 790 -62 760C-68 720 -66 680 -62 630Z" +
        "M12 630L64 630C68 680 70 700 66 738C62 770 60 790 61 818C72 826 78 846 72 862L20 862C16 846 18 826 29 818C28 790 26 " +
        "770 22 738C16 700 14 680 12 630Z";

    /// <summary>Walking away from the viewer.</summary>
    public static void WalkingAway(this Painter p, Silhouette person, float x, float foot, float height)
    {
        using var place = p.Stand(x, foot, height);
        p.Dark(person, [Paths.Parse(FromBehind)]);
        if (person.Accent is { } accent)
            p.Scarf("M-42 132C-20 146 20 146 42 132C50 146 50 160 40 168C10 180 -10 180 -40 168C-50 160 -50 146 -42 132ZM18 " +
                "170L44 166L52 300L26 306Z", accent.Color);
    }

    /// <summary>Head and neck alone, in the drawing of the silhouettes.</summary>
    public static void Head(this Painter p, Silhouette person)
    {
        p.Dark(person, [Paths.Parse($"M143 78{person.Face}L118 176L62 176C72 166 72 154 68 144C56 130 50 112 52 92C52 56 70 36 100 35C126 34 142 52 143 78Z"), .. person.Shapes.Select(shape => Paths.Parse(shape))]);
        using var lines = Paths.Parse(person.Lines);
        p.Line(lines, person.Light.Lit(0.25f), 3);
        p.Shining(lines);
    }

    private static Painter.Restore Stand(this Painter p, float x, float foot, float height)
    {
        using (var ground =
            Paths.Oval(new SKRect(x - height * 0.14f, foot - height * 0.02f, x + height * 0.14f, foot + height * 0.025f)))
            p.SoftFill(ground, Tone.Shade.Fade(0.7f), height * 0.016f);
        return p.At(x, foot - height * 886 / Height, 0, height / Height);
    }

    /// <summary>Fills outlines with night, and leaves a line of light on the side that the person looks to.</summary>
    /// <param name="shines">Whether the light of the room leaves it as it is. What is covered by something else later must
    /// not.</param>
    private static void Dark(this Painter p, Silhouette person, SKPath[] outlines, bool shines = true)
    {
        foreach (var outline in outlines)
        {
            using (p.At(3.2f, -1.4f))
                p.Fill(outline, person.Light.Lit(0.3f));
            if (shines)
                p.Shining(outline, 0.75f);
        }
        foreach (var outline in outlines)
        {
            p.Blend(outline, new SKPoint(0, 0), new SKPoint(190, 300), new(20, 18, 46), new(28, 24, 58),
                person.Light.Mix(new(44, 36, 74), 0.9f));
            outline.Dispose();
        }
    }

    private static void Scarf(this Painter p, string outline, SKColor color)
    {
        using var scarf = Paths.Parse(outline);
        p.Blend(scarf, new SKPoint(-40, 0), new SKPoint(160, 0), color.Lit(-0.45f), color);
    }
}
