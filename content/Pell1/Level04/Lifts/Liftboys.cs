using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level04;

/// <summary>A liftboy of tin who runs by clockwork, and only for a tip.</summary>
internal static class Liftboys
{
    private static readonly Material Uniform = new(new(222, 66, 68), Grain.Cloth, 0.6f, 0.7f),
        Trousers = new(new(46, 44, 74), Grain.Cloth);

    /// <summary>Run down: he hangs forward like a coat.</summary>
    public static Figure Asleep { get; } = new(new SKRect(0, 0, 240, 480), p => Draw(p, isAwake: false));

    /// <summary>Wound up: he stands straight and holds out a hand.</summary>
    public static Figure Awake { get; } = new(new SKRect(0, 0, 240, 480), p => Draw(p, isAwake: true));

    private static void Draw(Painter p, bool isAwake)
    {
        p.Form(Paths.Rect(36, 446, 168, 34), Material.Brass.Lit(-0.1f), 6);
        p.Form(Paths.Rect(52, 412, 136, 38), Material.Brass, 5);
        p.Swallow(120, 431, 30, new(96, 64, 34), 1.4f);
        foreach (var x in new[] { 88f, 126 })
        {
            p.Form(Paths.Rect(x, 300, 26, 106), Trousers, 6, upright: true);
            p.Line(x + 22, 306, x + 22, 400, Material.Gilt.Color, 3);
            p.Form($"M{x - 8} 414C{x - 8} 398 {x + 28} 398 {x + 28} 414Z", new(new(30, 26, 38), Grain.None, Gloss: 0.6f), 2);
        }
        using var bend = isAwake ? p.At(0, 0) : p.In(SKMatrix.CreateRotationDegrees(-24, 120, 300));
        Arm(p, 156, isAwake ? "M154 186C176 214 182 240 178 262" : "M152 190C156 230 140 270 122 296");
        p.Form("M72 178C92 162 148 162 168 178L172 308C140 316 100 316 68 308Z", Uniform, 3, 4);
        p.Form(Paths.Rect(67, 284, 106, 14), Material.Gilt, 3);
        for (var i = 0; i < 4; i++)
            foreach (var x in new[] { 102f, 138 })
                p.Ball(x, 192 + i * 23, 5.4f, Material.Brass);
        foreach (var x in new[] { 70f, 146 })
            p.Form(Paths.Rect(x, 172, 26, 9), Material.Gilt, 3);
        p.Form(Paths.Rect(106, 148, 28, 24), HotelMaterials.Tin.Lit(-0.2f), 4);
        Arm(p, 84, isAwake ? "M84 190C58 214 40 222 16 218" : "M86 192C84 230 76 262 62 288");
        if (isAwake)
            p.Form("M22 208C8 204 -2 208 2 216C8 226 22 230 32 224Z", HotelMaterials.Tin, 2, 3);
        using (isAwake ? p.At(0, 0) : p.In(SKMatrix.CreateRotationDegrees(-20, 120, 156)))
            Head(p, isAwake);
    }

    private static void Arm(Painter p, float shoulder, string line)
    {
        using var arm = Paths.Parse(line);
        p.Line(arm, Uniform.Color.Lit(-0.55f), 27);
        p.Line(arm, Uniform.Color.Lit(0.04f), 21);
        p.Ball(shoulder, 188, 13, Uniform);
    }

    private static void Head(Painter p, bool isAwake)
    {
        p.Ball(120, 110, 45, HotelMaterials.Tin.Of(new(232, 214, 196)));
        foreach (var x in new[] { 92f, 148 })
            p.SoftFill(Paths.Circle(x, 124, 9), new SKColor(226, 98, 88).Fade(0.75f), 3);
        foreach (var x in new[] { 104f, 136 })
            if (isAwake)
                p.Ball(x, 108, 5.6f, new(new(34, 28, 40), Grain.None, Gloss: 0.6f));
            else
                p.Line(x - 7, 110, x + 7, 110, new(54, 40, 48), 3.4f);
        p.Line(Paths.Parse(isAwake ? "M108 130C114 136 126 136 132 130" : "M112 132L128 132"), new SKColor(130, 46, 48), 3.4f);
        p.Line(Paths.Parse("M79 96C84 140 100 152 120 154C140 152 156 140 161 96"), new SKColor(70, 40, 40), 3);
        p.Form("M80 84C78 56 84 46 120 46C156 46 162 56 160 84C136 92 104 92 80 84Z", Uniform, 3, 3);
        p.Form("M79 76C104 84 136 84 161 76L161 87C136 95 104 95 79 87Z", Material.Gilt, 2);
        p.Ball(120, 46, 6, Material.Brass);
    }
}
