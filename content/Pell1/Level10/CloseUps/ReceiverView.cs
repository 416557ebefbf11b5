/*
 * Paints the telephone close-up, with TelephoneView drawing the apparatus in its lifted state and
 * the cord kept as a part of its own, so that it can move apart from the ground.
 */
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
            TelephoneView.Set(p, isLifted: true);
            // Index pairs each digit with its place, so the 5 goes to window 0 and the 3 to window
            // 3.
            foreach (var (i, digit) in "5073".Index())
                p.Text($"{digit}", TelephoneView.Window(i).X, TelephoneView.Window(i).Y + 22, 62, TelephoneView.Ink);
        });
        s.Apart("receiver-cord", p =>
        {
            for (var i = 0; i < 30; i++)
            {
                // Thirty loops climb 23 at a time from y 660 to -7, just past the upper edge,
                // while the sine sways them by up to 26.
                var (x, y) = (180 + i * 6.4f + MathF.Sin(i * 0.22f) * 26, 660 - i * 23f);
                p.Line(Paths.Oval(Paths.Rect(x, y, 66, 34)), new(40, 34, 56), 13);
                // The thinner, lighter stroke covers the middle of the dark one and leaves a rim
                // of 2.5 on each side.
                p.Line(Paths.Oval(Paths.Rect(x, y, 66, 34)), new(96, 86, 122), 8);
            }
        });
    }
}
