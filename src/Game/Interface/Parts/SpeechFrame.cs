using BrindleCove.Engine;

namespace BrindleCove.Game.Interface;

/// <summary>Parchment at the foot of the screen on which somebody speaks. Four lines have room; more can be scrolled.</summary>
public sealed class SpeechFrame : Component
{
    /// <summary>Four lines.</summary>
    public const float TextHeight = 168, TextWidth = 876;

    /// <summary>Letters of the longest lines. Any other has the largest of <see cref="sizes"/> with which it fits.</summary>
    public const float Usual = 29;

    private static readonly float[] sizes = [38, 33, Usual];

    private string fitted = "";

    public Label? Text { get; set; }
    public Label? Speaker { get; set; }
    public Image? Portrait { get; set; }
    public ScrollView? View { get; set; }
    public PushButton? Next { get; set; }
    public PushButton? Back { get; set; }
    public PushButton? Skip { get; set; }

    /// <summary>Shows a line from its beginning. Without a name or a portrait their places stay empty.</summary>
    public void Say(string text, string speaker = "", Picture? portrait = null)
    {
        Text?.Text = text;
        View?.Position = new(0, 1);
        Speaker?.Text = speaker;
        Speaker?.Object.Parent!.SelfShown = speaker != "";
        Portrait?.Picture = portrait;
        Portrait?.Opacity = portrait is null ? 0 : 1;
        Portrait?.Object.Parent!.SelfShown = portrait is not null;
        if (portrait is null)
            View?.At(Side.TopStart, 56, 22, TextWidth + 320, TextHeight);
        else
            View?.At(Side.TopStart, 376, 22, TextWidth, TextHeight);
    }

    protected override void Frame()
    {
        if (Text is not { } label || label.Text == fitted)
            return;
        fitted = label.Text;
        foreach (var size in sizes)
        {
            label.Style = label.Style.At(size);
            if (label.SizeIn(View!.Object.Box!.Width).Y <= TextHeight)
                break;
        }
    }
}
