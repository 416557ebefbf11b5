using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level10;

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
            TelephoneView.Set(p, isLifted: true);
            p.Ball(276, 672, 30, new(new(58, 52, 82), Grain.None, Gloss: 0.4f));
            foreach (var (i, digit) in TelephonePad.Code.Index())
                p.Text($"{digit}", TelephoneView.Window(i).X, TelephoneView.Window(i).Y + 22, 62, TelephoneView.Ink);
        });
        s.Apart("receiver-cord", p =>
        {
            for (var i = 0; i < 30; i++)
            {
                // From its plug in the set it hangs out to the side, and goes up to her ear.
                var (x, y) = (226 + i * 4 - MathF.Sin(i * MathF.PI / 29) * 70, 656 - i * 23f);
                p.Line(Paths.Oval(Paths.Rect(x, y, 66, 34)), new(40, 34, 56), 13);
                p.Line(Paths.Oval(Paths.Rect(x, y, 66, 34)), new(96, 86, 122), 8);
            }
        });
    }
}
