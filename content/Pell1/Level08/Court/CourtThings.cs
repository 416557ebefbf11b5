using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level08.GardenMaterials;

namespace BrindleCove.Content.Pell1.Level08;

/// <summary>What is found where the stone girl sleeps.</summary>
internal static class CourtThings
{
    private static readonly SKColor Iron = new(96, 98, 112);

    /// <summary>A garden rake, upright on its handle.</summary>
    public static Figure Rake { get; } = new(new SKRect(-72, -336, 72, 0), p =>
    {
        p.Form(Paths.Rect(-7, -282, 14, 282), Ash, 6, upright: true);
        p.Form("M-12 -290L12 -290L9 -252L-9 -252Z", Material.Iron.Lit(0.1f), 2, 2, upright: true);
        p.Form(Paths.Rect(-70, -302, 140, 15), Material.Iron.Lit(0.1f), 5);
        for (var i = 0; i < 9; i++)
            p.Form($"M{-68 + i * 16} -298L{-60 + i * 16} -298L{-62 + i * 16} -336L{-66 + i * 16} -336Z",
                Material.Iron.Lit(0.2f), 1.5f);
    });

    public static Figure Matches { get; } = new(new SKRect(-94, -66, 94, 62), p =>
    {
        for (var i = 0; i < 5; i++)
        {
            p.Line(70, -34 + i * 15, 88, -34 + i * 15, new(236, 208, 160), 7);
            p.Ball(88, -34 + i * 15, 6, Enamel(new(196, 58, 46)));
        }
        p.Form(Paths.Rect(-88, -50, 166, 100), Enamel(new(46, 96, 162)), 4);
        p.Form(Paths.Rect(-88, 34, 166, 24), new(new(120, 78, 62), Grain.Stone, 0.4f), 2);
        p.Form(Paths.Rect(-70, -38, 130, 62), Enamel(new(240, 222, 170)), 3);
        p.Cut("candle-flame", -5, -8, 50, new(206, 110, 44), 1);
    });

    /// <summary>Straw, with a grey veil.</summary>
    public static Figure Hat { get; } = new(new SKRect(-128, -116, 128, 122), p =>
    {
        using (var veil = Paths.Parse("M-84 -26C-96 30 -90 80 -100 112C-50 124 50 124 100 112C90 80 96 30 84 -26Z"))
        {
            p.Shadow(veil, 4, 0.4f);
            p.Fill(veil, new SKColor(196, 204, 206).Fade(0.72f));
            using (p.Inside(veil))
                for (var i = -20; i < 30; i++)
                {
                    p.Line(i * 10 - 100, -40, i * 10 + 60, 130, new SKColor(74, 82, 94).Fade(0.34f), 1.4f);
                    p.Line(i * 10 + 60, -40, i * 10 - 100, 130, new SKColor(74, 82, 94).Fade(0.34f), 1.4f);
                }
            p.Line(veil, new SKColor(236, 240, 240).Fade(0.7f), 3);
        }
        var straw = new Material(new(232, 196, 116), Grain.Cloth, 0.8f);
        using (var brim = Paths.Oval(new SKRect(-126, -58, 126, 6)))
            p.Form(brim, straw, 4, 5);
        p.Form("M-66 -34C-66 -100 -44 -114 0 -114C44 -114 66 -100 66 -34C40 -20 -40 -20 -66 -34Z", straw.Lit(0.08f), 4, 3);
        p.Form("M-67 -48C-40 -34 40 -34 67 -48L66 -30C40 -16 -40 -16 -66 -30Z", Material.Velvet.Of(new(96, 122, 104)), 2);
    });

    public static void EightTeeth(Painter p, float x, float y, float radius, float turn = 0)
    {
        using var place = p.At(x, y, turn);
        p.Cog(0, 0, radius, 8, Material.Brass);
        p.Ball(0, 0, radius * 0.2f, Material.Brass.Lit(0.1f));
        p.Fill(Paths.Rect(-radius * 0.08f, -radius * 0.08f, radius * 0.16f, radius * 0.16f), Tone.Shade);
    }

    /// <summary>A small quilt of blue patches with stars, about (0, 0). Something lies below it.</summary>
    public static void Quilt(Painter p)
    {
        using var outline = Paths.Parse("M-232 -96C-150 -138 -60 -118 20 -126C110 -134 190 -122 236 -88"
            + "C222 -20 236 50 222 118C140 146 60 128 -20 136C-100 144 -180 140 -236 110C-222 40 -240 -30 -232 -96Z");
        p.Drape(outline, Material.Velvet.Of(new(70, 92, 148)), 16, "M-120 -30C-40 -60 40 -20 150 -40",
            "M-150 34C-60 10 60 50 170 20");
        using (p.Inside(outline))
            for (var i = 0; i < 12; i++)
            {
                var (x, y) = (-176 + i % 4 * 118f, -72 + i / 4 * 78f);
                if ((i % 4 + i / 4) % 2 == 0)
                    p.Fill(Paths.Rect(x - 59, y - 39, 118, 78), new SKColor(206, 214, 232).Fade(0.32f));
                p.Star(x, y, 20, new(246, 226, 160));
            }
        p.Line(outline, new(176, 186, 214), 5);
    }

    public static Figure Cogwheel { get; } = new(new SKRect(-102, -102, 102, 102), p => EightTeeth(p, 0, 0, 100));

    /// <summary>Forged by hand; an eye for a rope above.</summary>
    public static Figure Hook { get; } = new(new SKRect(-66, -132, 74, 100), PaintHook);

    private static void PaintHook(Painter p)
    {
        p.Strand("M0 -74L0 -20C0 2 44 4 44 42C44 96 -46 100 -48 42L-48 24", Iron.Lit(0.1f), 25);
        p.Form("M-62 30L-48 -6L-34 30Z", Material.Iron.Of(Iron.Lit(0.2f)), 3);
        p.MetalRing(0, -98, 32, 16, Material.Iron.Of(Iron.Lit(0.1f)));
    }

    /// <summary>The rope and the hook, tied.</summary>
    public static Figure HookedRope { get; } = new(new SKRect(-110, -90, 150, 130), p =>
    {
        TunnelThings.Coil(p);
        p.Strand("M74 -30C100 -50 118 -40 116 -12", Hemp.Color.Lit(0.1f), 13);
        using (p.At(112, 60, -8, 0.66f))
            PaintHook(p);
        for (var i = 0; i < 4; i++)
            p.Strand($"M104 {-20 + i * 7}L128 {-24 + i * 7}", Hemp.Color.Lit(0.16f), 7);
    });

    /// <summary>White enamel, and a small moon.</summary>
    public static Figure WhiteKey { get; } = new(new SKRect(-104, -50, 100, 50), p =>
    {
        var white = Enamel(new(240, 242, 236));
        p.Form("M-30 -8L92 -8L98 0L92 8L84 8L84 38L70 38L70 24L60 24L60 38L46 38L46 8L-30 8Z", white, 3, 4);
        p.MetalRing(-58, 0, 46, 28, white);
        Moon(p, -58, 0, 21, Material.Gilt);
    });

    public static void Moon(Painter p, float x, float y, float radius, Material metal)
    {
        using var moon =
            Paths.Parse("M30 -88C-40 -110 -96 -54 -96 0C-96 54 -40 110 30 88C-18 66 -36 30 -36 0C-36 -30 -18 -66 30 -88Z",
            x + radius * 0.2f, y, radius / 100);
        p.Form(moon, metal, MathF.Max(1, radius * 0.04f), radius * 0.04f);
    }

    /// <summary>A candle that has burnt down.</summary>
    public static void Stub(Painter p, float x, float foot, float width, float height, bool glows = false)
    {
        using (var pool = Paths.Oval(Paths.Rect(x - width, foot - width * 0.24f, width * 2, width * 0.5f)))
            p.Form(pool, Enamel(new(236, 228, 206)), 2, 2);
        p.Form(Paths.Rect(x - width / 2, foot - height, width, height), Enamel(new(246, 240, 222)), width * 0.24f, upright: true);
        p.Line(x, foot - height, x + 2, foot - height - width * 0.34f,
            glows ? new(255, 140, 60) : new(60, 46, 52), MathF.Max(2, width * 0.1f));
        if (!glows)
            return;
        p.Later(q =>
        {
            q.Glow(x + 2, foot - height - width * 0.34f, width * 0.9f, new(255, 150, 70), 0.9f);
            using var smoke =
                Paths.Parse("M0 0C-12 -26 16 -50 0 -80C-10 -104 12 -120 6 -146", x + 2, foot - height - width * 0.4f, width / 40);
            q.SoftLine(smoke, new SKColor(240, 244, 248).Fade(0.28f), width * 0.14f, width * 0.07f);
        });
    }
}
