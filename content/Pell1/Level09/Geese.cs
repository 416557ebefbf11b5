using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level09;

/// <summary>The alarm of the villa. She has feathers, and a red collar.</summary>
internal static class Geese
{
    private static readonly Material White = new(new(240, 236, 230), Grain.Cloth, 0.5f, 0.4f), Grey = new(new(204, 202, 210), Grain.Cloth, 0.5f, 0.5f);
    private static readonly SKColor Bill = new(240, 146, 62), Red = new(204, 50, 48);

    /// <summary>She watches, and nobody gets by.</summary>
    public static Figure Sitting { get; } = new(new SKRect(-10, -194, 196, 0), p =>
    {
        Body(p, 26);
        Neck(p, 26, isHissing: false);
    });

    /// <summary>Her neck is long, and she means it.</summary>
    public static Figure Hissing { get; } = new(new SKRect(-10, -184, 244, 0), p =>
    {
        Body(p, 26);
        Neck(p, 26, isHissing: true);
    });

    /// <summary>Somebody has laid a place for her.</summary>
    public static Figure Eating { get; } = new(new SKRect(-10, -126, 230, 0), p =>
    {
        Feet(p);
        p.Form("M118 -92C150 -126 190 -116 200 -84C206 -62 208 -48 212 -34C208 -26 196 -24 190 -30C184 -50 180 -70 166 -76C154 -78 142 -62 134 -48Z", White, 4, 3);
        Body(p, 0);
        p.Line(Paths.Parse("M164 -106C168 -96 170 -88 168 -78"), Red, 11);
        p.Form("M190 -36L213 -34C214 -22 212 -8 206 -1C198 -6 190 -20 190 -36Z", Of(Bill), 2, 2);
        p.Ball(201, -44, 4, Of(Tone.Shade));
    });

    /// <summary>The whole alarm, at last.</summary>
    public static Figure Alarm { get; } = new(new SKRect(-130, -300, 260, 0), p =>
    {
        Feet(p);
        foreach (var (wing, light) in new[] { ("M60 -84C20 -130 -30 -230 -124 -270C-110 -230 -112 -214 -96 -196C-92 -172 -80 -158 -66 -146C-56 -126 -40 -112 -20 -104C0 -84 30 -70 60 -64Z", -0.12f), ("M96 -84C130 -140 160 -240 244 -296C240 -250 244 -236 232 -216C232 -190 220 -176 208 -162C200 -140 186 -124 166 -112C146 -90 120 -74 92 -62Z", 0f) })
        {
            using var path = Paths.Parse(wing);
            p.Form(path, White.Lit(light), 4, 4);
            using var inside = p.Inside(path);
            var (root, b) = (new SKPoint(light < 0 ? 60 : 94, -74), path.Bounds);
            for (var i = 0; i < 9; i++)
                p.Line(root.X, root.Y, light < 0 ? b.Left + i * 16 : b.Right - i * 16, b.Top + 20 + i * 22, Grey.Color.Lit(-0.25f).Fade(0.6f), 3);
        }
        Body(p, 0);
        p.Form("M112 -100C126 -140 150 -170 186 -196C196 -206 214 -198 212 -184C210 -174 200 -172 192 -166C170 -146 154 -112 146 -74Z", White, 4, 3);
        p.Line(Paths.Parse("M134 -146L158 -126"), Red, 12);
        p.Form("M206 -198L244 -214L214 -188Z", Of(Bill), 2, 2);
        p.Form("M208 -184L240 -178L204 -174Z", Of(Bill.Lit(-0.15f)), 2, 2);
        p.Ball(198, -190, 4.5f, Of(Tone.Shade));
    });

    /// <summary>On the wing, seen from above, its bill at the top; about 100 long.</summary>
    public static Figure Flying { get; } = new(new SKRect(-58, -56, 58, 46), p =>
    {
        p.Form("M0 -14C-18 -26 -44 -20 -58 2C-44 0 -40 6 -28 6C-20 12 -10 14 0 12C10 14 20 12 28 6C40 6 44 0 58 2C44 -20 18 -26 0 -14Z", Grey, 2, 3);
        p.Form("M0 -50C7 -50 8 -42 6 -34C5 -26 14 -16 13 2C12 18 8 26 10 44L0 38L-10 44C-8 26 -12 18 -13 2C-14 -16 -5 -26 -6 -34C-8 -42 -7 -50 0 -50Z", White, 2, 3);
        p.Form("M-4 -48L0 -58L4 -48Z", Of(Bill), 1, 1);
        p.Line(-5, -32, 5, -32, Red, 4);
    });

    private static void Body(Painter p, float down)
    {
        using var place = p.At(0, down);
        p.Form("M26 -78L-8 -104C-6 -84 4 -66 22 -54Z", Grey, 3, 3);
        p.Form("M14 -68C20 -102 60 -118 106 -112C140 -106 154 -90 152 -68C148 -38 120 -24 84 -24C46 -24 16 -38 14 -68Z", White, 6, 4);
        p.Form("M26 -84C58 -106 104 -100 124 -78C108 -50 66 -44 18 -62C22 -66 20 -72 26 -84Z", Grey.Lit(0.06f), 3, 2);
        for (var i = 0; i < 3; i++)
            p.Line(Paths.Parse($"M{34 + i * 4} {-74 + i * 9}C{60 + i * 2} {-68 + i * 7} {86 - i * 4} {-68 + i * 6} {110 - i * 10} {-76 + i * 9}"), Grey.Color.Lit(-0.3f).Fade(0.7f), 2.4f);
    }

    private static void Neck(Painter p, float down, bool isHissing)
    {
        using var place = p.At(130, down - 80, isHissing ? 20 : 0);
        using var back = p.At(-130, 80);
        p.Form("M112 -98C126 -130 120 -168 130 -196C138 -216 164 -214 168 -198C170 -186 162 -178 156 -170C146 -146 160 -112 150 -70C140 -66 116 -76 112 -98Z", White, 5, 3);
        p.Line(Paths.Parse("M121 -134C132 -128 142 -128 152 -132"), Red, 12);
        p.Ball(137, -124, 5, Material.Brass);
        if (isHissing)
        {
            p.Form("M164 -208L200 -212L166 -196Z", Of(Bill), 2, 2);
            p.Form("M164 -194L196 -186L160 -184Z", Of(Bill.Lit(-0.15f)), 2, 2);
        }
        else
            p.Form("M164 -206C180 -206 194 -198 198 -192C188 -188 172 -186 162 -188Z", Of(Bill), 2, 2);
        p.Ball(152, -200, 4.5f, Of(Tone.Shade));
    }

    private static void Feet(Painter p)
    {
        foreach (var x in new[] { 70f, 102 })
        {
            p.Line(x, -28, x, -4, Bill.Lit(-0.1f), 6);
            p.Fill(Paths.Parse("M-4 -8L24 -1L-8 0Z", x, 0), Bill);
        }
    }

    private static Material Of(SKColor colour) => new(colour, Grain.None, Gloss: 0.2f);
}
