using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level06;

/// <summary>What was left behind in the old coach.</summary>
internal static class LostThings
{
    public static Figure Suitcase(SKColor colour) => new(new SKRect(0, 0, 260, 190), p =>
    {
        var leather = Material.Leather.Of(colour);
        using (var grip = Paths.Parse("M96 30C96 4 164 4 164 30"))
            p.Line(grip, leather.Color.Lit(-0.5f), 13);
        p.Form(Paths.Rect(4, 26, 252, 160), leather, 16);
        foreach (var x in new[] { 56f, 186 })
        {
            p.Form(Paths.Rect(x, 26, 20, 160), leather.Lit(-0.25f), 3);
            p.Form(Paths.Rect(x - 3, 70, 26, 20), Material.Brass, 4);
        }
        p.Form(Paths.Rect(96, 100, 66, 46), Material.Parchment, 3);
        p.Line(106, 116, 150, 116, leather.Color.Fade(0.6f), 4);
        p.Line(106, 130, 138, 130, leather.Color.Fade(0.6f), 4);
    });

    public static Figure WateringCan { get; } = new(new SKRect(0, 0, 260, 190), p =>
    {
        var green = DesertThings.Enamel(new(96, 164, 112));
        p.Line(Paths.Parse("M178 60C250 40 252 140 184 146"), green.Color.Lit(-0.3f), 15);
        p.Form("M92 130L18 54L34 42L108 96Z", green.Lit(-0.1f), 3, 4);
        p.Form("M4 44L38 20L52 40L16 64Z", Material.Brass, 4, 4);
        p.Vessel(new SKRect(84, 48, 194, 184), 0.2f, green, new(40, 60, 66));
        p.Line(Paths.Parse("M96 56C110 4 168 4 182 56"), green.Color, 12);
    });

    public static Figure PastryCutter { get; } = new(new SKRect(0, 0, 200, 110), p =>
    {
        p.Form("M74 46L186 32C200 34 200 60 188 62L78 62Z", Material.Oak.Lit(0.15f), 4, 4);
        for (var i = 0; i < 16; i++)
            using (p.At(50, 56, i * 22.5f))
                p.Form("M-8 -40L0 -52L8 -40Z", Material.Brass, 1);
        p.Ball(50, 56, 42, Material.Brass);
        p.Ball(50, 56, 11, Material.Steel);
    });

    public static Figure Mittens { get; } = new(new SKRect(0, 0, 210, 150), p =>
    {
        var wool = new Material(new(206, 78, 82), Grain.Cloth, 1.4f);
        foreach (var (x, turn) in new[] { (60f, -10f), (146, 12) })
            using (p.At(x, 146, turn))
            {
                p.Form("M-30 -40C-42 -110 -24 -140 4 -138C28 -138 38 -110 34 -74C44 -86 58 -78 54 -64C50 -50 40 -42 30 -36Z",
                    wool, 4, 5);
                p.Form(Paths.Rect(-34, -44, 68, 38), wool.Of(new(244, 230, 206)), 8);
                p.Cut("snowflake-2", 0, -92, 40, new(250, 236, 214), 1);
            }
    });

    public static Figure Corkscrew { get; } = new(new SKRect(-70, 0, 70, 210), p =>
    {
        p.Form(Paths.Rect(-66, 6, 132, 34), Material.Oak.Lit(0.1f), 16);
        p.Line(0, 34, 0, 92, Material.Steel.Color.Lit(0.2f), 12);
        for (var i = 0; i < 5; i++)
            p.Strand($"M{(i % 2 == 0 ? -18 : 18)} {92 + i * 21}C{(i % 2 == 0 ? -6 : 6)} {116 + i * 21} {(i % 2 == 0 ? 10 : -10)} {94 + i * 21} {(i % 2 == 0 ? 18 : -18)} {113 + i * 21}",
                Material.Steel.Color.Lit(0.2f), 9);
    });

    public static Figure HairDryer { get; } = new(new SKRect(0, 0, 210, 190), p =>
    {
        var mint = DesertThings.Enamel(new(134, 206, 190));
        p.Form("M116 84L164 84L150 182C146 190 116 190 114 180Z", mint.Lit(-0.1f), 5, 5);
        p.Form("M6 30L88 18C160 4 206 30 206 62C206 98 160 112 96 100L6 84Z", mint, 5, 6);
        p.Form(Paths.Rect(2, 26, 22, 62), Material.Steel.Lit(0.2f), 6);
        foreach (var y in new[] { 44f, 58, 72 })
            p.Line(152, y, 186, y, new(60, 110, 110), 6);
    });

    public static Figure Whisk { get; } = new(new SKRect(0, 0, 130, 250), p =>
    {
        var steel = Material.Steel.Lit(0.2f);
        foreach (var x in new[] { 40f, 84 })
            foreach (var half in new[] { 22, 8 })
                using (var loop = Paths.Oval(new SKRect(x - half, 130, x + half, 244)))
                    p.Line(loop, steel.Color, 5);
        p.Form(Paths.Rect(56, 4, 14, 130), steel, 6, upright: true);
        p.Form(Paths.Rect(44, 0, 40, 34), DesertThings.Enamel(new(206, 62, 50)), 10);
        p.Cog(63, 92, 36, 16, Material.Brass);
        p.Line(63, 92, 112, 70, steel.Color, 8);
        p.Ball(114, 68, 12, DesertThings.Enamel(new(206, 62, 50)));
    });
}
