using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level06;

/// <summary>The Driver's boat, long and turquoise. Its bow looks to the right.</summary>
internal static class RiverBoat
{
    private static readonly SKRect Size = new(0, 0, 440, 130);

    public static Figure Bare { get; } = new(Size, p =>
    {
        using (var inside = Paths.Parse("M14 34C120 44 320 40 424 8L410 30C320 58 120 60 18 48Z"))
            p.Fill(inside, new(92, 66, 62));
        foreach (var x in new[] { 90f, 200, 306 })
            p.Form(Paths.Rect(x, 34, 46, 12), Material.Oak.Lit(0.2f), 3);
        using (var hull = Paths.Parse("M8 32C110 62 320 56 432 2C426 60 380 108 320 122L72 124C36 114 12 80 8 32Z"))
        {
            p.Blend(hull, new SKPoint(0, 20), new SKPoint(0, 124), DesertCars.Turquoise.Lit(0.3f), DesertCars.Turquoise,
                DesertCars.Turquoise.Lit(-0.45f));
            p.Raise(hull, 4);
            using (p.Inside(hull))
                for (var i = 1; i < 4; i++)
                    p.Line(Paths.Parse($"M4 {34 + i * 22}C110 {62 + i * 20} 320 {56 + i * 18} 440 {4 + i * 26}"),
                        DesertCars.Turquoise.Lit(-0.5f).Fade(0.6f), 2.6f);
        }
        p.Line(Paths.Parse("M8 32C110 62 320 56 432 2"), DesertCars.Cream, 8);
        p.Line(Paths.Parse("M8 37C110 67 320 61 430 8"), Tone.Shade.Fade(0.35f), 2);
    });

    /// <summary>With the motor at its stern, and Velmira in it.</summary>
    public static Figure Manned { get; } = new(new SKRect(-30, -120, 440, 130), p =>
    {
        var night = new SKColor(36, 30, 62);
        p.Form("M104 50C98 0 112 -36 140 -42L164 -40C190 -30 200 8 200 50Z", new(night, Grain.Cloth), 2);
        p.Line(Paths.Parse("M116 -20C92 -4 62 2 30 2"), night.Lit(0.1f), 15);
        p.Ball(158, -70, 23, new(night.Lit(0.14f), Grain.None));
        p.Form("M134 -62C126 -90 146 -104 164 -100C184 -98 188 -80 178 -84C160 -88 156 -68 150 -50C142 -48 136 -54 134 -62Z",
            new(night, Grain.None), 1);
        p.Ball(150, -104, 10, new(night, Grain.None));
        p.Form("M132 -46C146 -38 168 -38 182 -46L184 -30C166 -22 146 -22 130 -32ZM134 -36L108 -8L92 -24L126 -44Z",
            new(Cast.Velmira.Accent!.Value.Color, Grain.Cloth), 1.6f);
        p.Put(new Prop(Bare), 220, 130, 130, Footing.Free);
        Motor(p, 4, 22, 1);
    });

    /// <summary>As it hangs at a stern; x and y are the upper edge there.</summary>
    public static void Motor(Painter p, float x, float y, float scale)
    {
        using var place = p.At(x, y, 0, scale);
        p.Form(Paths.Rect(-12, 0, 13, 104), Material.Steel.Of(new(176, 182, 204)), 4, upright: true);
        p.Form(Paths.Rect(-16, -2, 30, 14), Material.Iron.Lit(0.2f), 3);
        p.Form(Paths.Rect(-27, -42, 46, 42), Material.Iron.Of(new(104, 112, 136)), 8);
        for (var i = 0; i < 3; i++)
            p.Line(-20, -30 + i * 10, 12, -30 + i * 10, new SKColor(44, 46, 72).Fade(0.8f), 3);
        p.Ball(-4, -42, 9, Material.Brass);
    }

    public const int Knots = 3;

    private static readonly SKRect CoveredSize = new(0, -34, 440, 130);

    /// <summary>Under canvas, once its knots are cut.</summary>
    public static Figure UnderCanvas { get; } = new(CoveredSize, p =>
    {
        p.Put(new Prop(Bare), 220, 130, 130, Footing.Free);
        p.Drape("M2 40C40 -6 120 -30 220 -30C310 -28 390 -18 438 2C424 40 400 54 380 60C330 40 300 74 250 62"
            + "C200 52 160 82 110 66C70 56 30 70 2 40Z",
            new(new(226, 214, 186), Grain.Cloth), 9,
            "M60 0C70 20 72 40 68 56", "M170 -26C180 10 176 40 170 58", "M280 -24C290 10 290 36 284 56");
    });

    /// <summary>The same with knots like fists.</summary>
    public static Figure Covered { get; } = new(CoveredSize, p =>
    {
        p.Put(new Prop(UnderCanvas), 220, 130, 164, Footing.Free);
        for (var i = 0; i < Knots; i++)
            Knot(p, i);
    });

    /// <summary>One of the ropes over the canvas, in units of the figure.</summary>
    public static void Knot(Painter p, int index)
    {
        var x = 110f + index * 119;
        p.Strand($"M{x} -26C{x + 16} 20 {x + 12} 70 {x - 6} 118", new(196, 146, 84), 8);
        p.Ball(x + 12, 52, 14, new(new(206, 156, 92), Grain.Cloth));
    }
}
