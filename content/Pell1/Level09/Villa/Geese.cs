using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level09;

/// <summary>The alarm of the villa. She has feathers, and a red collar.</summary>
internal static class Geese
{
    private static readonly Material White = new(new(240, 236, 230), Grain.Cloth, 0.5f, 0.4f),
        Grey = new(new(204, 202, 210), Grain.Cloth, 0.5f, 0.5f);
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
        p.Form("M118 -92C150 -126 190 -116 200 -84C206 -62 208 -48 212 -34C208 -26 196 -24 190 -30"
            + "C184 -50 180 -70 166 -76C154 -78 142 -62 134 -48Z",
            White, 4, 3);
        Body(p, 0);
        p.Line(Paths.Parse("M164 -106C168 -96 170 -88 168 -78"), Red, 11);
        p.Form("M190 -36L213 -34C214 -22 212 -8 206 -1C198 -6 190 -20 190 -36Z", Of(Bill), 2, 2);
        p.Ball(201, -44, 4, Of(Tone.Shade));
    });

    /// <summary>The whole alarm, at last.</summary>
    public static Figure Alarm { get; } = Attack("M92 -92C70 -130 50 -210 62 -300C80 -286 84 -276 88 -262"
        + "C98 -268 102 -258 104 -244C114 -246 116 -232 116 -218C124 -214 124 -196 122 -182C128 -150 124 -120 116 -88Z",
        "M70 -84C30 -110 -30 -180 -52 -272C-30 -262 -24 -254 -16 -242C-6 -248 0 -238 6 -226C16 -230 22 -218 28 -204"
        + "C38 -204 44 -190 50 -176C66 -150 84 -120 100 -92Z");

    /// <summary>The same a moment later.</summary>
    public static Figure AlarmWingsDown { get; } =
        Attack("M100 -96C70 -130 20 -180 -30 -206C-18 -186 -14 -180 -10 -172C-2 -160 8 -150 20 -144C40 -120 70 -100 96 -84Z",
        "M88 -96C40 -120 -40 -130 -128 -112C-112 -98 -104 -94 -94 -90C-98 -80 -84 -76 -72 -74C-70 -64 -56 -62 -42 -62"
        + "C-10 -50 50 -52 92 -64Z");

    /// <summary>Both wings behind her, her neck far out in front, and her bill open.</summary>
    private static Figure Attack(string farWing, string nearWing) => new(new SKRect(-130, -300, 260, 0), p =>
    {
        Feet(p);
        Wing(p, farWing, -0.14f);
        Body(p, 0);
        p.Form("M108 -98C140 -128 176 -134 208 -152C222 -162 242 -152 240 -138C238 -126 226 -124 216 -122"
            + "C190 -112 166 -92 146 -66Z",
            White, 4, 3);
        p.Line(Paths.Parse("M150 -124L162 -98"), Red, 12);
        p.Form("M234 -154L274 -166L240 -142Z", Of(Bill), 2, 2);
        p.Form("M236 -138L270 -128L230 -128Z", Of(Bill.Lit(-0.15f)), 2, 2);
        p.Ball(222, -146, 5, Of(Tone.Shade));
        Wing(p, nearWing, 0);
    });

    private static void Wing(Painter p, string wing, float light)
    {
        using var path = Paths.Parse(wing);
        p.Form(path, White.Lit(light), 4, 4);
        using var inside = p.Inside(path);
        var b = path.Bounds;
        for (var i = 0; i < 7; i++)
            p.Line(94, -78, b.Left + i * b.Width / 7, b.Top + i * i * 4, Grey.Color.Lit(-0.25f).Fade(0.5f), 3);
    }

    /// <summary>On the wing, seen from above, its bill at the top; about 100 long.</summary>
    public static Figure Flying { get; } = new(new SKRect(-58, -56, 58, 46), p =>
    {
        p.Form("M0 -14C-18 -26 -44 -20 -58 2C-44 0 -40 6 -28 6C-20 12 -10 14 0 12C10 14 20 12 28 6C40 6 44 0 58 2"
            + "C44 -20 18 -26 0 -14Z",
            Grey, 2, 3);
        p.Form("M0 -50C7 -50 8 -42 6 -34C5 -26 14 -16 13 2C12 18 8 26 10 44L0 38L-10 44C-8 26 -12 18 -13 2"
            + "C-14 -16 -5 -26 -6 -34C-8 -42 -7 -50 0 -50Z",
            White, 2, 3);
        p.Form("M-4 -48L0 -58L4 -48Z", Of(Bill), 1, 1);
        p.Line(-5, -32, 5, -32, Red, 4);
    });

    private static void Body(Painter p, float down)
    {
        using var place = p.At(0, down);
        p.Form("M26 -78L-8 -104C-6 -84 4 -66 22 -54Z", Grey, 3, 3);
        p.Form("M14 -68C20 -102 60 -118 106 -112C140 -106 154 -90 152 -68C148 -38 120 -24 84 -24C46 -24 16 -38 14 -68Z", White,
            6, 4);
        p.Form("M26 -84C58 -106 104 -100 124 -78C108 -50 66 -44 18 -62C22 -66 20 -72 26 -84Z", Grey.Lit(0.06f), 3, 2);
        for (var i = 0; i < 3; i++)
            p.Line(Paths.Parse($"M{34 + i * 4} {-74 + i * 9}"
                + $"C{60 + i * 2} {-68 + i * 7} {86 - i * 4} {-68 + i * 6} {110 - i * 10} {-76 + i * 9}"),
                Grey.Color.Lit(-0.3f).Fade(0.7f), 2.4f);
    }

    private static void Neck(Painter p, float down, bool isHissing)
    {
        using var place = p.At(130, down - 80, isHissing ? 20 : 0);
        using var back = p.At(-130, 80);
        p.Form("M112 -98C126 -130 120 -168 130 -196C138 -216 164 -214 168 -198C170 -186 162 -178 156 -170"
            + "C146 -146 160 -112 150 -70C140 -66 116 -76 112 -98Z",
            White, 5, 3);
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
