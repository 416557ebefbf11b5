using BrindleCove.Engine;

namespace BrindleCove.Game.Interface;

/// <summary>Parchment at the foot of the screen on which somebody speaks. Four lines have room; more can be scrolled.</summary>
public sealed class SpeechFrame : Component
{
    /// <summary>Four lines.</summary>
    public const float TextHeight = 168, TextWidth = 876;

    /// <summary>Letters of a usual line, and of a short one, which has room for more.</summary>
    public const float Usual = 29, Large = 38;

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
        label.Style = label.Style.At(Large);
        if (label.SizeIn(View!.Object.Box!.Width).Y > 0.7f * TextHeight)
            label.Style = label.Style.At(Usual);
    }
}
