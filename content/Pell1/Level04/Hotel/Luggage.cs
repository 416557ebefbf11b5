using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level04;

/// <summary>The next guest's luggage, from the trunk to the hat box. A bowler is painted on the smallest.</summary>
internal static class Luggage
{
    private static readonly Material Strap = Material.Leather.Of(new(112, 62, 40));

    public static Figure Trunk { get; } = new(new SKRect(0, 0, 340, 120), p =>
    {
        var canvas = new Material(new(64, 96, 104), Grain.Leather, 1, 0.6f);
        p.Form(Paths.Rect(2, 2, 336, 116), canvas, 10);
        foreach (var y in new[] { 34f, 84 })
            p.Form(Paths.Rect(2, y, 336, 9), Material.Oak, 2);
        foreach (var x in new[] { 2f, 312 })
            foreach (var y in new[] { 2f, 92 })
                p.Form(Paths.Rect(x, y, 26, 26), Material.Brass, 5);
        p.Form(Paths.Rect(150, 26, 40, 34), Material.Brass, 5);
        p.Keyhole(170, 44, 6);
        Label(p, 80, 64, new(214, 176, 92), -6);
        Label(p, 268, 62, new(196, 84, 70), 5);
    });

    public static Figure Suitcase { get; } = new(new SKRect(0, 0, 270, 96), p =>
    {
        var leather = Material.Leather.Of(new(172, 98, 54));
        Grip(p, 135, 8, 62);
        p.Form(Paths.Rect(2, 12, 266, 82), leather, 12);
        p.Line(6, 34, 264, 34, leather.Color.Lit(-0.5f), 3);
        foreach (var x in new[] { 58f, 194 })
        {
            p.Form(Paths.Rect(x, 12, 16, 82), Strap, 2, upright: true);
            p.Form(Paths.Rect(x - 4, 40, 24, 18), Material.Brass, 4);
        }
        Label(p, 134, 66, new(222, 206, 168), 3);
    });

    public static Figure Bag { get; } = new(new SKRect(0, 0, 210, 92), p =>
    {
        var cloth = new Material(new(154, 52, 66), Grain.Cloth, 1.4f);
        Grip(p, 105, 8, 50);
        p.Form("M20 18C60 8 150 8 190 18C206 40 210 70 208 90L2 90C0 70 4 40 20 18Z", cloth, 3, 2);
        using (var pattern = Paths.Parse("M20 18C60 8 150 8 190 18C206 40 210 70 208 90L2 90C0 70 4 40 20 18Z"))
        using (p.Inside(pattern))
            for (var i = 0; i < 6; i++)
                p.Engrave("game-icons:flower-emblem", 22 + i * 34, 52 + i % 2 * 18, 26, new(232, 178, 110), 0, 0);
        p.Form("M18 16C60 6 150 6 192 16L194 26C150 16 60 16 16 26Z", Material.Brass, 2);
    });

    public static Figure VanityCase { get; } = new(new SKRect(0, 0, 160, 86), p =>
    {
        var leather = new Material(new(224, 200, 158), Grain.Leather, 1, 0.5f, 0.1f);
        Grip(p, 80, 8, 40);
        p.Form(Paths.Rect(2, 12, 156, 72), leather, 10);
        p.Form(Paths.Rect(2, 40, 156, 8), Strap, 1);
        p.Form(Paths.Rect(68, 34, 24, 22), Material.Brass, 4);
        p.Keyhole(80, 45, 4);
    });

    public static Figure HatBox { get; } = new(new SKRect(0, 0, 112, 80), p =>
    {
        var card = new Material(new(88, 132, 122), Grain.Paper, 1, 0.5f);
        p.Form("M6 24L106 24L104 78L8 78Z", card, 2, upright: true);
        p.Form(Paths.Rect(1, 6, 110, 22), card.Lit(0.14f), 6);
        Bowlers.Sign(p, 56, 66, 0.62f);
        p.Line(Paths.Parse("M56 6C40 -4 28 4 56 8C84 4 72 -4 56 6"), new SKColor(214, 92, 78), 4);
    });

    /// <summary>From the trunk, 1, to the hat box, 5.</summary>
    public static Figure Piece(int number) => number switch { 1 => Trunk, 2 => Suitcase, 3 => Bag, 4 => VanityCase, _ => HatBox };

    private static void Grip(Painter p, float x, float y, float width)
    {
        using var grip = Paths.Parse("M-50 12C-50 -10 50 -10 50 12", x, y, width / 100);
        p.Line(grip, Strap.Color.Lit(-0.4f), 9);
        p.Line(grip, Strap.Color.Lit(0.1f), 5);
    }

    private static void Label(Painter p, float x, float y, SKColor color, float turn)
    {
        using var place = p.At(x, y, turn);
        p.Form(Paths.Rect(-24, -13, 48, 26), new Material(color, Grain.Paper), 3);
        p.Line(-15, -3, 15, -3, Tone.Shade.Fade(0.5f), 2.4f);
        p.Line(-15, 4, 8, 4, Tone.Shade.Fade(0.5f), 2.4f);
    }
}
