using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Fixtures.KeepersHut;

/// <summary>The lighthouse from outside, when the ferry comes home.</summary>
internal static class FerryView
{
    private const float LampX = 470, LampY = 282, Sea = 700;

    private static readonly Material White = Material.Painted.Of(new(150, 148, 176)), Red = Material.Painted.Of(new(134, 52, 66));

    public static Painting Night { get; } = Cutout.Of("night", 1920, 1080, Paint, brightness: 1);

    /// <summary>Its left edge is at the lamp.</summary>
    public static Painting Beam { get; } = Cutout.Of("beam", 1500, 620, p =>
    {
        Cone(p, 150, 0.34f, blur: 26);
        Cone(p, 60, 0.4f, blur: 10);
        p.Glow(0, 70, 66, new(255, 236, 184), 1);
    }, brightness: 1);

    public static Painting Ferry { get; } = Cutout.Of("ferry", 320, 220, p =>
    {
        p.Ferry(160, 140, 270);
        for (var i = 0; i < 5; i++)         // its windows in the water
            for (var row = 0; row < 4; row++)
                p.Line(88 + i * 27 - row * 2, 154 + row * 13, 106 + i * 27 + row * 2, 154 + row * 13,
                    new SKColor(255, 214, 140).Fade(0.5f - row * 0.11f), 3);
        p.Glow(160, 84, 110, new(255, 196, 120), 0.35f);
        p.Glow(174, 22, 26, new(255, 96, 80), 1);
    }, brightness: 1);

    /// <summary>Sides of the rock that face the last light, and how much of it they have.</summary>
    private static readonly (string Outline, float Light)[] Facets =
    [
        ("M560 668L640 706L600 800L520 740Z", 0.2f), ("M640 706L700 760L690 880L600 800Z", 0.12f),
        ("M700 760L820 812L800 930L690 880Z", 0.2f),
        ("M820 812L880 880L900 1080L800 930Z", 0.1f), ("M340 650L400 668L440 780L300 730Z", 0.09f),
        ("M120 636L300 730L220 900L60 800Z", 0.07f),
        ("M520 740L600 800L560 960L430 860Z", 0.08f), ("M690 880L800 930L780 1080L640 1010Z", 0.1f),
    ];

    private static void Cone(Painter p, float spread, float strength, float blur)
    {
        using var cone = Paths.Parse($"M0 66L1560 {430 - spread}L1560 {430 + spread}L0 74Z");
        using var light = new SKPaint { IsAntialias = true, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur) };
        light.Shader = SKShader.CreateLinearGradient(
            new SKPoint(0, 0), new SKPoint(1440, 0),
            [new SKColor(255, 230, 170).Fade(strength * 2), new SKColor(255, 214, 150).Fade(0)], SKShaderTileMode.Clamp);
        p.Canvas.DrawPath(cone, light);
    }

    private static void Paint(Painter p)
    {
        var dice = p.Dice(new SKRect(0, 0, 1920, 1080));
        p.Blend(new SKRect(0, 0, 1920, Sea), new(14, 18, 56), new(40, 42, 98), new(98, 72, 130), new(196, 112, 122));
        p.Stars(new SKRect(0, 0, 1920, 420), 260, dice);
        p.Clouds(new SKRect(0, 330, 1920, 640), 7, new(58, 46, 100, 150), 620, dice);
        p.Blend(new SKRect(0, Sea, 1920, 1080), new(134, 88, 124), new(50, 46, 98), new(16, 20, 54));
        for (var i = 0; i < 130; i++)
        {
            var depth = dice.Between(0.02f, 1);
            var (x, y, length) = (dice.Between(0, 1920), Sea + 380 * depth, dice.Between(14, 60) * (0.5f + depth));
            p.Line(x, y, x + length, y, new SKColor(226, 160, 160).Fade(0.34f - depth * 0.2f), 1.5f + depth * 1.6f);
        }
        Rock(p);
        Tower(p);
    }

    private static void Rock(Painter p)
    {
        using var rock = Paths.Parse("M0 600L120 636L340 650L400 668L560 668L640 706L700 760L820 812L880 880L900 1080L0 1080Z");
        p.Blend(rock, new SKPoint(300, 600), new SKPoint(420, 900), new(66, 54, 98), new(22, 22, 54));
        using (p.Inside(rock))
            foreach (var (facet, light) in Facets)
                using (var side = Paths.Parse(facet))
                    p.Fill(side, new SKColor(150, 110, 160).Fade(light));
        // The hut, with somebody at home.
        p.Shape(new SKRect(170, 548, 330, 656), Material.Oak.Lit(-0.5f));
        using var roof = Paths.Parse("M150 556L250 484L350 556Z");
        p.Fill(roof, new(38, 30, 62));
        p.Fill(new SKRect(226, 584, 266, 622), new(255, 198, 108), 3);
        p.Glow(246, 603, 90, new(255, 180, 96), 0.6f);
    }

    private static void Tower(Painter p)
    {
        using var tower = Paths.Parse("M420 668L436 330L504 330L520 668Z");
        p.Shape(tower, White, upright: true);
        using (p.Inside(tower))
            foreach (var top in new[] { 400f, 540 })
                p.Shape(new SKRect(400, top, 540, top + 70), Red, upright: true);
        using (var side = Paths.Parse("M476 330L504 330L520 668L484 668Z"))
            p.SoftFill(side, new SKColor(14, 14, 44).Fade(0.5f), 8);
        p.Fill(new SKRect(424, 320, 516, 332), new(34, 30, 60), 3);
        p.Fill(new SKRect(442, 244, 498, 320), new(255, 214, 132), 4);
        p.Line(LampX, 244, LampX, 320, new(34, 30, 60), 3);
        using var cap = Paths.Parse("M432 246L470 204L508 246Z");
        p.Fill(cap, new(70, 34, 60));
        p.Glow(LampX, LampY, 190, new(255, 206, 120), 0.9f);
    }
}
