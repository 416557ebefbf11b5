using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;

namespace BrindleCove.Content.Pell1.Level10;

public sealed partial class Level10Scene
{
    /// <summary>A polite voice.</summary>
    private void AtReceiver()
    {
        var receiver = ZoomShot(7, bedroom.Area("receiver", 912, 540, 120, 84).Hidden(), ReceiverView.Ground);
        var cord = receiver.Part(ReceiverView.Cord).Object;
        cord.Box!.MovePivot(new(0.2f, 0));
        StepsIn(3, receiver).Automatic().Plays(4, clip =>
        {
            for (var i = 0; i < 8; i++)
                clip.Turn(cord, i % 2 == 0 ? 5 : -5, i * 0.5f, i * 0.5f + 0.5f, Ease.InOutSine);
            clip.At(0.1f, Sound(HouseSounds.Telephone).Play).At(1.2f, Hub.ShowAlphaText, Line(5));
        });
    }
}

/// <summary>The telephone without its receiver, which she has at her ear. The cord dances to a polite voice.</summary>
internal sealed class ReceiverView() : CloseUp(PensionLight.Bedroom)
{
    private static readonly ReceiverView View = new();
    public static Painting Ground { get; } = View.Background("receiver-view");
    public static Painting Cord { get; } = View.Part("receiver-cord");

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
