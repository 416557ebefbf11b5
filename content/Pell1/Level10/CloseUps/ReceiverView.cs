using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Level10.Things;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level10.CloseUps;

/// <summary>The telephone without its receiver, which she has at her ear. The cord dances to a polite voice.</summary>
internal sealed class ReceiverView() : CloseUp(PensionLight.Bedroom)
{
    private static readonly ReceiverView View = new();

    public static Painting Ground { get; } = View.Background("receiver-view");
    public static Painting Cord { get; } = View.Part("receiver-cord", SKRectI.Create(169, -4, 276, 709));

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Papered(Whole, PensionLight.Mustard, 230);
            p.Later(q => q.Glow(1120, 300, 520, new(255, 160, 130), 0.4f));
            p.Form(new SKRect(-20, 730, 1280, 900), PensionLight.Wood.Lit(0.16f), 12);
            var shell = new Material(new(196, 208, 190), Grain.None, Gloss: 0.4f);
            // An empty cradle.
            foreach (var x in new[] { 430f, 760 })
            {
                p.Form(new SKRect(x + 30, 250, x + 80, 350), shell.Lit(-0.2f), 10, upright: true);
                p.Form($"M{x - 20} 196C{x - 20} 250 {x + 130} 250 {x + 130} 196L{x + 108} 196C{x + 108} 222 {x + 2} 222 {x + 2} 196Z", shell, 6, 8);
            }
            p.Form("M350 330L910 330L1010 760C1010 790 250 790 250 760Z", shell, 14, 16);
            p.Form("M440 400L820 400L860 700L400 700Z", shell.Lit(-0.16f), 10);
            for (var i = 0; i < 12; i++)
                p.Form(Paths.Rect(452 + i % 3 * 124 - i / 3 * 5, 420 + i / 3 * 68, 104 + i / 3 * 3, 52), new(new(72, 60, 84), Grain.None, Gloss: 0.5f), 10);
        });
        s.Apart("receiver-cord", p =>
        {
            for (var i = 0; i < 30; i++)
            {
                var (x, y) = (180 + i * 6.4f + MathF.Sin(i * 0.22f) * 26, 660 - i * 23f);
                p.Line(Paths.Oval(Paths.Rect(x, y, 66, 34)), new(40, 34, 56), 13);
                p.Line(Paths.Oval(Paths.Rect(x, y, 66, 34)), new(96, 86, 122), 8);
            }
        });
    }
}
