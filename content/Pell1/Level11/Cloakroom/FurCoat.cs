using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level11;

/// <summary>A pocket as deep as a sack.</summary>
internal sealed class FurCoat() : CloseUp(MuseumLight.Cloakroom)
{
    private static readonly FurCoat View = new();
    public static Painting Ground { get; } = View.Background("fur-coat");
    public static Painting PocketKnob { get; } = View.Part("pocket-knob");

    protected override void Arrange(Scenery s)
    {
        var fur = Material.Velvet.Of(new(156, 108, 78));
        s.OnBack(p =>
        {
            p.Shape(Whole, fur);
            Fur(p, Whole, fur.Color, 2600);
            p.Form("M220 300L1040 260L1060 360L210 400Z", fur.Lit(-0.3f), 8, 14);
            p.Fill(Paths.Parse("M240 396L1034 356L1000 440L290 470Z"), new(40, 24, 34));
        });
        s.Apart("pocket-knob", p =>
        {
            // its lower edge hides the neck
            using var pocket = Paths.Parse("M0 0L1260 0L1260 430L1000 440L290 470L0 480Z");
            using (p.Inside(pocket))
                p.Put(new Prop(MuseumThings.Knob) { Turn = -10 }, 640, 566, 250, Footing.Free);
        });
    }

    internal static void Fur(Painter p, SKRect r, SKColor color, int hairs)
    {
        var dice = p.Dice(r);
        for (var i = 0; i < hairs; i++)
        {
            var (x, y) = (dice.Between(r.Left, r.Right), dice.Between(r.Top - 30, r.Bottom));
            p.Line(x, y, x + dice.Between(-14, 14), y + dice.Between(30, 70), color.Lit(dice.Between(-0.4f, 0.3f)).Fade(0.8f), 5);
        }
    }
}
