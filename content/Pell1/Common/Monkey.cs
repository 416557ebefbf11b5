using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Common;

/// <summary>Button: small, brown, with a pale face and a tail like a question mark. His coat button hangs on a thread.</summary>
internal static class Monkey
{
    private static readonly Material Fur = new(new(126, 78, 50), Grain.Cloth, 0.7f, 0.7f), Pale = new(new(236, 196, 152), Grain.None);

    /// <summary>He sits upright and looks at whoever comes.</summary>
    /// <param name="hasButton">He has his name.</param>
    /// <param name="isAwake">Else his eyes are shut; he keeps watch all the same.</param>
    public static Figure Sitting(bool hasButton = true, bool isAwake = true) => new(new SKRect(-62, -186, 108, 2), p =>
    {
        Tail(p, "M26 -16C66 -6 90 -24 84 -58C80 -86 98 -94 98 -120C98 -150 60 -154 58 -126");
        p.Form("M-40 -4C-58 -40 -44 -98 0 -100C44 -98 58 -40 40 -4C20 4 -20 4 -40 -4Z", Fur, 3, 4);
        p.Form("M-22 -10C-32 -36 -24 -70 0 -72C24 -70 32 -36 22 -10C10 -4 -10 -4 -22 -10Z", Pale.Of(new(186, 136, 96)), 2);
        foreach (var side in new[] { -1, 1 })
        {
            p.Form(Scaled("M14 -6C10 -20 34 -26 48 -14C56 -6 52 2 40 2L20 2C16 0 14 -2 14 -6Z", side), Fur.Lit(0.06f), 2, 2);
            p.Form(Scaled("M30 -88C46 -78 52 -50 40 -28C36 -20 24 -22 26 -32C32 -50 28 -66 20 -78Z", side), Fur.Lit(0.05f), 2, 2);
            p.Ball(side * 31, -26, 8, Pale);
        }
        using (p.At(0, -128))
            Head(p, isAwake);
        if (hasButton)
            Button(p, 0, -66, 10, -88);
    });

    /// <summary>Asleep on whatever is warm, the tail still a question.</summary>
    public static Figure Asleep { get; } = new(new SKRect(-104, -118, 112, 2), p =>
    {
        Tail(p, "M66 -14C96 -10 108 -30 96 -50C86 -66 100 -76 98 -92C94 -112 68 -108 70 -90");
        p.Form("M-60 -2C-70 -40 -30 -70 20 -70C66 -70 88 -40 80 -2C40 4 -30 4 -60 -2Z", Fur, 3, 4);
        p.Form("M30 -4C24 -26 54 -36 70 -20C80 -8 74 2 62 2L38 2C32 2 30 0 30 -4Z", Fur.Lit(0.07f), 2, 3);
        p.Form("M-20 -2C-40 4 -86 4 -98 -4C-104 -12 -94 -20 -82 -18L-20 -22Z", Fur.Lit(0.05f), 2, 3);
        p.Ball(-92, -10, 9, Pale);
        using (p.At(-50, -44, -16))
            Head(p, isAwake: false);
        Button(p, -6, -14, 10, -34);
    });

    /// <summary>His coat button on its thread, from a height down.</summary>
    public static void Button(Painter p, float x, float y, float radius, float thread)
    {
        p.Line(x - radius * 1.7f, thread, x, y - radius, new(232, 214, 180), radius * 0.24f);
        p.Line(x + radius * 1.7f, thread, x, y - radius, new(232, 214, 180), radius * 0.24f);
        p.Ball(x, y, radius, new(new(176, 48, 54), Grain.None, Gloss: 0.5f));
        foreach (var (dx, dy) in new[] { (-1, -1), (1, -1), (-1, 1), (1, 1) })
            p.Fill(Paths.Circle(x + dx * radius * 0.3f, y + dy * radius * 0.3f, radius * 0.15f), Tone.Shade);
    }

    private static void Head(Painter p, bool isAwake)
    {
        foreach (var side in new[] { -1, 1 })
        {
            p.Ball(side * 42, -4, 16, Fur.Lit(0.04f));
            p.Ball(side * 42, -3, 10, Pale.Lit(-0.12f));
        }
        p.Form("M-40 0C-42 -34 -22 -50 0 -50C4 -60 10 -58 8 -50C26 -48 42 -32 40 0C38 26 20 36 0 36C-20 36 -38 26 -40 0Z", Fur, 3, 3);
        p.Form("M0 -22C8 -36 32 -32 31 -10C31 0 28 4 28 10C26 28 12 32 0 32C-12 32 -26 28 -28 10C-28 4 -31 0 -31 -10C-32 -32 -8 -36 0 -22Z", Pale, 1.5f);
        foreach (var x in new[] { -14f, 14 })
            if (isAwake)
            {
                p.Fill(Paths.Circle(x, -8, 6.4f), new(44, 24, 26));
                p.Fill(Paths.Circle(x + 2, -10.4f, 2.1f), SKColors.White);
            }
            else
            {
                p.Line(Paths.Parse("M-7 -2C-3 4 3 4 7 -2", x, -8), new(92, 50, 44), 2.8f);
            }
        p.Fill(Paths.Oval(new SKRect(-5, 4, 5, 9)), new(120, 72, 60));
        p.Line(Paths.Parse("M-12 16C-6 23 6 23 12 16"), new(120, 66, 56), 2.6f);
    }

    private static void Tail(Painter p, string line)
    {
        using var tail = Paths.Parse(line);
        p.Line(tail, Fur.Color.Lit(-0.55f), 13);
        p.Line(tail, Fur.Color.Lit(-0.05f), 9.5f);
    }

    private static SKPath Scaled(string outline, int side) => Paths.Parse(outline, scaleX: side, scaleY: 1);
}
