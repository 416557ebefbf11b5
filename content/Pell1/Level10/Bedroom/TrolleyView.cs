using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level10;

/// <summary>A white cloth, a tin of coffee, and a cup with a dent.</summary>
internal sealed class TrolleyView() : CloseUp(PensionLight.Bedroom)
{
    private static readonly TrolleyView View = new();

    public static Painting Ground { get; } = View.Background("trolley-view");
    public static Painting Tin { get; } = View.Part("trolley-tin", SKRectI.Create(153, 285, 325, 421));
    public static Painting Cup { get; } = View.Part("trolley-cup", SKRectI.Create(736, 372, 471, 318));

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Papered(new SKRect(0, 0, Width, 520), PensionLight.Mustard, 230);
            p.Form(new SKRect(0, 90, 150, 520), PensionLight.Navy.Lit(0.1f), 6);
            p.Form(new SKRect(-20, 500, 1280, 900), PensionLight.Linen.Lit(0.4f), 10);
            for (var i = 0; i < 9; i++)
                p.SoftLine(Paths.Parse($"M{60 + i * 150} 690C{80 + i * 150} 750 {50 + i * 150} 800 {70 + i * 150} 880"), Tone.Shade.Fade(0.22f), 26, 12);
            p.Line(-20, 676, 1280, 676, new(72, 108, 176), 7);
            p.Ball(630, 596, 62, PensionLight.China);
            Peppermint(p, 630, 594);
        });
        s.Apart("trolley-tin", p => p.Put(PensionThings.CoffeeTin, 330, 630, 340));
        s.Apart("trolley-cup", p => p.Put(PensionThings.RedCup, 920, 632, 250));
    }
    /// <summary>Red and white, twisted into clear paper.</summary>
    private static void Peppermint(Painter p, float x, float y)
    {
        using var place = p.At(x, y, -14);
        foreach (var side in new[] { -1, 1 })
            p.Form(Paths.Parse("M24 0L56 -20L50 0L56 20Z", scaleX: side, scaleY: 1), new(new(232, 240, 248), Grain.None, Gloss: 0.8f), 3, 3);
        p.Ball(0, 0, 30, new(new(250, 246, 240), Grain.None, Gloss: 0.5f));
        for (var i = 0; i < 6; i++)
            using (p.At(0, 0, i * 60))
                p.Fill(Paths.Parse("M0 0C4 -12 14 -22 22 -19C27 -12 28 -6 28 -2C16 -10 6 -6 0 0Z"), new(206, 44, 56));
    }
}
