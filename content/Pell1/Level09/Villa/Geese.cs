using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level09;

/// <summary>Those of the ponds, which fly south. The alarm of the villa is <see cref="Animals.Goose"/>.</summary>
internal static class Geese
{
    private static readonly Material White = new(new(240, 236, 230), Grain.Cloth, 0.5f, 0.4f),
        Grey = new(new(204, 202, 210), Grain.Cloth, 0.5f, 0.5f);
    private static readonly SKColor Bill = new(240, 146, 62), Red = new(204, 50, 48);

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

    private static Material Of(SKColor colour) => new(colour, Grain.None, Gloss: 0.2f);
}
