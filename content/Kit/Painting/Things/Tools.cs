using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>Tools that lie in drawers and hang on walls, each about 200 units long.</summary>
public static class Tools
{
    private static readonly Material Blade = Material.Steel with { Gloss = 0.8f };

    /// <summary>Upright, its blade at the top.</summary>
    public static Figure Screwdriver(Material handle) => new(new SKRect(-20, -204, 20, 0), p =>
    {
        using (var shank = Paths.Mirrored("M0 -204L9 -204L9 -196L5 -176L5 -90L0 -90Z"))
            p.Form(shank, Blade, 1, upright: true);
        using (var ferrule = Paths.Mirrored("M0 -102L10 -102L12 -86L0 -86Z"))
            p.Form(ferrule, Material.Brass, 1.2f, 1, upright: true);
        using var grip = Paths.Mirrored("M0 -88L12 -88C18 -84 12 -72 14 -64C22 -50 20 -20 16 -6C12 0 6 0 0 0Z");
        p.Form(grip, handle with { Gloss = 0.35f }, 1.6f, 1.5f, upright: true);
        using (p.Inside(grip))
            foreach (var x in new[] { -11f, -4, 4, 11 })
                p.Line(x, -60, x * 0.9f, -6, Tone.Shade.Fade(0.35f), 1.8f);
    });

    /// <summary>A small can with a long spout for the joints of machines.</summary>
    public static Figure OilCan(Material metal) => new(new SKRect(-58, -196, 74, 0), p =>
    {
        p.Form("M-7 -84C-5 -128 10 -166 66 -196L74 -190C30 -160 12 -128 9 -84Z", metal.Lit(0.08f), 1.4f, 2, upright: true);
        using (var ring = Paths.Parse("M-44 -52C-80 -60 -72 -14 -46 -20"))
        {
            p.Line(ring, metal.Color.Lit(-0.7f), 9);
            p.Line(ring, metal.Color.Lit(0.12f), 5.5f);
        }
        using (var cone = Paths.Mirrored("M0 -92L10 -92C14 -74 30 -60 44 -50L0 -44Z"))
            p.Form(cone, metal, 1.6f, 2, upright: true);
        using (var body = Paths.Mirrored("M0 -54L46 -52C54 -48 54 -40 50 -36L52 -8C52 -2 40 0 0 0Z"))
            p.Form(body, metal, 2, 2, upright: true);
        foreach (var y in new[] { -44f, -8 })
            p.Line(-50, y, 50, y, Tone.Shade.Fade(0.5f), 2);
        using (var drop = Paths.Parse("M0 0C7 9 7 15 0 17C-7 15 -7 9 0 0Z", 70, -188, 0.7f))
            p.Fill(drop, new SKColor(70, 52, 24));
        p.Engrave("game-icons:droplets", 0, -26, 26, metal.Color.Lit(-0.5f), depth: 1.5f);
    });

    /// <summary>An open-ended spanner, upright.</summary>
    public static Figure Spanner() => new(new SKRect(-34, -208, 34, 0), p =>
    {
        p.Form("M-12 -208L-14 -178L-4 -170L6 -172L18 -196L30 -186C38 -166 26 -146 13 -140L15 -56C30 -50 38 -30 28 -12L14 -2L12 -26L0 -34L-12 -26L-14 -2L-28 -12C-38 -30 -30 -50 -15 -56L-13 -140C-30 -150 -34 -184 -24 -202Z", Blade, 2, 2, upright: true);
        p.Sink(new SKRect(-6, -126, 6, -72), 1.6f, 5);
    });

    /// <summary>A hacksaw, its blade below, its handle at the right.</summary>
    public static Figure Hacksaw(Material handle) => new(new SKRect(-104, -92, 104, 0), p =>
    {
        using (var blade = Paths.Make(b =>
        {
            b.MoveTo(-96, -18);
            b.LineTo(54, -18);
            for (var x = 54; x > -96; x -= 6)
            {
                b.LineTo(x, -6);
                b.LineTo(x - 4, -1);
            }
            b.Close();
        }))
            p.Form(blade, Blade, 0.8f, 1.5f);
        using (var bow = Paths.Parse("M-98 -4L-98 -74C-98 -82 -92 -86 -84 -86L50 -86C58 -86 62 -80 62 -74L62 -4"))
        {
            p.Line(bow, Material.Iron.Color.Lit(-0.6f), 13);
            p.Line(bow, Material.Iron.Color.Lit(0.2f), 9);
            using (p.At(-1.5f, -2))
                p.Line(bow, Material.Steel.Color.Lit(0.4f).Fade(0.8f), 2.2f);
        }
        foreach (var x in new[] { -98f, 62 })
            p.Knob(x, -12, 6, Material.Brass);
        p.Form("M64 -86C78 -94 96 -88 100 -74C106 -56 96 -40 102 -24C106 -8 96 0 82 -2C70 -4 66 -14 66 -26L72 -40C66 -54 64 -70 64 -86Z", handle with { Gloss = 0.3f }, 2, 2, upright: true);
    });

    /// <summary>An old tin opener: a hooked blade in a wooden handle, upright.</summary>
    public static Figure TinKnife(Material handle) => new(new SKRect(-34, -200, 34, 0), p =>
    {
        p.Form("M-8 -100L-10 -150C-12 -176 -2 -196 22 -200C12 -190 8 -178 10 -168L34 -158L30 -148L9 -150L8 -100Z", Blade, 1.6f, 2, upright: true);
        p.Rivet(0, -134, 4, Material.Brass);
        using (var ferrule = Paths.Mirrored("M0 -106L12 -106L13 -90L0 -90Z"))
            p.Form(ferrule, Material.Brass, 1.2f, 1, upright: true);
        using (var grip = Paths.Mirrored("M0 -92L13 -92C20 -70 16 -50 18 -34C20 -14 14 0 0 0Z"))
            p.Form(grip, handle with { Gloss = 0.3f }, 1.8f, 1.5f, upright: true);
        using var hole = Paths.Circle(0, -14, 4);
        p.Fill(hole, Tone.Shade);
    });

    /// <summary>A steel rod with a thread at its right end.</summary>
    public static Figure Rod() => new(new SKRect(-104, -11, 104, 11), p =>
    {
        var rod = new SKRect(-98, -7, 70, 7);
        p.Shadow(rod, 2, radius: 4);
        p.Shape(rod, Blade, 4);
        p.Ball(-95, 0, 11, Blade);
        for (var x = 70; x < 102; x += 5)
            p.Shape(Paths.Rect(x, -7.5f, 4.4f, 15), Blade.Lit(-0.08f), 1.5f);
    });

    /// <summary>A horseshoe magnet, its ends down.</summary>
    public static Figure Magnet() => new(new SKRect(-70, -150, 70, 0), p =>
    {
        var enamel = new Material(new(190, 52, 44), Grain.Plaster, 0.6f, 0.4f, 0.3f);
        p.Form("M-70 0L-70 -80C-70 -170 70 -170 70 -80L70 0L30 0L30 -78C30 -120 -30 -120 -30 -78L-30 0Z", enamel, 3, 3);
        foreach (var x in new[] { -70f, 30 })
            p.Form($"M{x} 0L{x} -34L{x + 40} -34L{x + 40} 0Z", Blade, 2, upright: true);
        using var shine = Paths.Parse("M-56 -60C-58 -118 -20 -136 6 -134");
        p.SoftLine(shine, SKColors.White.Fade(0.45f), 7, 2.5f);
    });
}
