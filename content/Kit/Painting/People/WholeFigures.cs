using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>
/// People from head to foot for cut-scenes: dark outlines with a rim of light, like the speakers in their frames.
/// </summary>
public static class WholeFigures
{
    /// <summary>Units from head to foot in the drawings below.</summary>
    private const float Height = 890, SittingHeight = 740;

    private const string Coat =
        "M64 158C42 168 28 190 26 222C22 282 36 330 38 372C30 460 10 560 -8 642C40 656 108 656 156 640C152 560 150 460 142 372" +
        "C148 322 154 270 148 230C144 196 132 176 116 164Z";

    private const string Legs =
        "M34 630L84 630L80 846L112 872L112 886L34 886L40 850ZM96 630L142 630L132 846L164 872L164 886L90 886L92 850Z";

    private const string FromBehind =
        "M0 -30C22 -30 32 -12 28 4C52 14 64 40 60 72C58 96 48 116 34 126L36 146C66 152 92 166 98 196C108 260 104 320 98 352" +
        "C110 460 122 560 130 642C60 660 -60 660 -130 642" +
        "C-122 560 -110 460 -98 352C-104 320 -108 260 -98 196C-92 166 -66 152 -36 146L-34 126C-48 116 -58 96 -60 72C-64 40 -52 " +
        "14 -28 4C-32 -12 -22 -30 0 -30ZM-62 630L-10 630C-14 690 -14 720 -20 760C-24 800 -26 820 -25 842C-14 850 -12 872 -16 " +
        "886L-68 886C-74 868 -68 850 -57 842C-56 810 -58 790 -62 760C-68 720 -66 680 -62 630Z" +
        "M12 630L64 630C68 680 70 700 66 738C62 770 60 790 61 818C72 826 78 846 72 862L20 862C16 846 18 826 29 818C28 790 26 " +
        "770 22 738C16 700 14 680 12 630Z";

    /// <summary>Standing, looking to the right, with a telephone at the ear. The screen lights the face.</summary>
    public static void Calling(this Painter p, Silhouette person, float x, float foot, float height, SKColor screen)
    {
        using var place = p.Stand(x, foot, height);
        p.InCoat(person);
        p.Dark(person, [Sleeve("M78 214C92 240 112 264 128 276L108 146")]);
        using (p.At(100, 112, 14))
        {
            p.Fill(new SKRect(-8, -30, 8, 30), new SKColor(24, 22, 44), 5);
            p.Fill(new SKRect(4, -26, 9, 26), screen.Lit(0.5f), 2);
        }
        p.Later(q =>
        {
            q.Glow(112, 108, 110, screen, 0.55f);
            q.Glow(130, 120, 320, screen, 0.12f);
        });
    }

    /// <summary>
    /// Standing, looking to the right, an open hand held out. What lies in it is some 26 above (210, 252) of the drawing.
    /// </summary>
    public static void HoldingOutHand(this Painter p, Silhouette person, float x, float foot, float height)
    {
        using var place = p.Stand(x, foot, height);
        p.InCoat(person);
        p.Dark(person, [Sleeve("M78 216C88 262 108 284 172 268"),
            Paths.Parse("M176 252C190 250 198 258 210 258L232 252C240 252 240 260 234 262L214 270C206 280 190 286 176 284Z")]);
    }

    private static void InCoat(this Painter p, Silhouette person)
    {
        p.Dark(person, [Paths.Parse(Legs), Paths.Parse(Coat)]);
        p.Head(person);
        if (person.Accent is { } accent)
            p.Scarf(accent.Outline, accent.Color);
    }

    /// <summary>Walking away from the viewer.</summary>
    public static void WalkingAway(this Painter p, Silhouette person, float x, float foot, float height)
    {
        using var place = p.Stand(x, foot, height);
        p.Dark(person, [Paths.Parse(FromBehind)]);
        if (person.Accent is { } accent)
            p.Scarf("M-42 132C-20 146 20 146 42 132C50 146 50 160 40 168C10 180 -10 180 -40 168C-50 160 -50 146 -42 132ZM18 " +
                "170L44 166L52 300L26 306Z", accent.Color);
    }

    /// <summary>Sitting in a wing chair, looking to the right. What is held in the hand is painted around (0, 0).</summary>
    /// <param name="height">From the top of the chair to the floor.</param>
    public static void Sitting(this Painter p, Silhouette person, float x, float foot, float height, Material chair,
        Action<Painter> inHand)
    {
        using (var ground =
            Paths.Oval(new SKRect(x - height * 0.3f, foot - height * 0.03f, x + height * 0.46f, foot + height * 0.03f)))
            p.SoftFill(ground, Tone.Shade.Fade(0.8f), height * 0.02f);
        using var place = p.At(x, foot - height, 0, height / SittingHeight);
        p.WingChair(chair);
        p.Dark(person, [Paths.Parse("M62 160C34 172 18 210 16 262C10 350 0 430 -2 486C20 516 70 520 120 512L154 420C158 340 " +
            "156 270 148 226C144 194 132 176 116 164Z"),
            Paths.Parse("M40 440C90 420 170 410 236 420C268 426 278 452 274 486L262 706L300 720C308 726 308 738 300 740L212 " +
            "740L214 506C140 516 80 524 40 506Z")], shines: false);
        p.Head(person);
        p.ArmOfChair(chair);
        p.Drape("M150 420C190 404 230 404 254 418C286 430 292 470 286 520C284 590 290 640 284 676C250 690 206 686 192 672C198 " +
            "610 190 560 188 506C176 480 160 450 150 420Z", Material.Velvet.Of(new(132, 66, 58)), 13,
            "M212 440C222 520 214 600 220 680", "M246 440C262 520 250 600 256 684");
        using (p.At(206, 330))
            inHand(p);
        p.Dark(person, [Sleeve("M78 220C84 270 92 310 108 346L190 344")]);
    }

    private static void WingChair(this Painter p, Material chair)
    {
        foreach (var leg in new[] { -58f, 132 })
            p.Form(new SKRect(leg, 640, leg + 22, 740), Material.Walnut, 3, upright: true);
        p.Form("M-92 70C-84 4 -10 -26 44 6C70 24 66 120 40 180L30 430L176 430L184 652L-84 652C-104 470 -108 220 -92 70Z", chair,
            6, 10);
    }

    private static void ArmOfChair(this Painter p, Material chair) =>
        p.Form("M-30 424C-34 388 -4 384 30 386L150 388C184 390 188 426 164 434L156 652L-20 652Z", chair.Lit(0.06f), 6, 8);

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

    private static SKPath Sleeve(string line)
    {
        using var path = Paths.Parse(line);
        using var pen = new SKPaint { Style = SKPaintStyle.Stroke, StrokeWidth = 36, StrokeCap = SKStrokeCap.Round,
            StrokeJoin = SKStrokeJoin.Round };
        return pen.GetFillPath(path)!;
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
