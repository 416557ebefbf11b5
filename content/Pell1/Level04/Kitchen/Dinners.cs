using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level04;

/// <summary>Dishes of the hotel's kitchen that nobody else cooks.</summary>
internal static class Dinners
{
    private static readonly SKColor Green = new(84, 150, 74), Pale = new(214, 236, 170);

    /// <summary>Slices of cucumber on ice, in a bowl of glass.</summary>
    public static Prop ColdCucumber { get; } = Bowl(new(150, 196, 220), p =>
    {
        foreach (var (x, y, turn) in new[] { (44f, 58f, -14f), (92, 50, 10), (142, 56, 24), (184, 62, -8) })
            using (p.At(x, y, turn))
                p.Form(Paths.Rect(-22, -22, 44, 40), new(new(196, 228, 244), Grain.None, Gloss: 0.7f), 8);
        foreach (var (x, y) in new[] { (66f, 42f), (118, 30), (166, 44) })
            Slice(p, x, y, Green, Pale);
    });

    /// <summary>Leaves, cucumber and half a lemon.</summary>
    public static Prop CupOfSalad { get; } = Bowl(new(206, 112, 84), p =>
    {
        for (var i = 0; i < 9; i++)
            p.Leaf(36 + i * 19, 74, 62 + i % 3 * 9, -140 + i * 13, new SKColor(96, 168, 76).Lit(i % 3 * 0.12f));
        Slice(p, 74, 50, Green, Pale);
        Slice(p, 146, 44, new(240, 190, 50), new(255, 236, 140));
    });

    private static Prop Bowl(SKColor glaze, Action<Painter> food) => new Figure(new SKRect(0, 0, 226, 170), p =>
    {
        p.Form(Paths.Oval(new SKRect(8, 44, 218, 96)), new(glaze.Lit(-0.4f), Grain.None), 3);
        food(p);
        p.Form("M8 70C40 100 186 100 218 70C216 120 178 156 146 160L80 160C48 156 10 120 8 70Z",
            new(glaze, Grain.None, Gloss: 0.6f), 6, 5);
        p.SoftLine(Paths.Parse("M30 100C40 122 56 136 74 144"), SKColors.White.Fade(0.6f), 8, 3);
    });

    private static void Slice(Painter p, float x, float y, SKColor peel, SKColor flesh)
    {
        p.Ball(x, y, 27, new(peel, Grain.None));
        p.Fill(Paths.Circle(x, y, 21), flesh);
        for (var i = 0; i < 6; i++)
            using (p.At(x, y, i * 60))
                p.Line(0, 7, 0, 15, peel.Mix(flesh, 0.4f), 4);
    }
}
