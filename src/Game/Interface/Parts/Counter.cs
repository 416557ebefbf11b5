using BrindleCove.Engine;

namespace BrindleCove.Game.Interface;

/// <summary>Shows a number and runs to each new one.</summary>
public sealed class Counter : Component
{
    private const float BadgeEdges = 18;

    private ValueTween? run;

    /// <summary>Where the number is written.</summary>
    public Label? Text { get; set; }

    /// <summary>Its object is a badge: as wide as the number needs, and hidden at zero.</summary>
    public bool IsBadge { get; set; }

    /// <summary>Shown at once.</summary>
    public int Value
    {
        get;
        set
        {
            field = value;
            run?.Kill();
            Show(value);
        }
    }

    /// <summary>Counts up or down to a value.</summary>
    public void RunTo(int value)
    {
        var from = Value;
        Value = value;
        if (from == value || !IsOnAndShown)
            return;
        Show(from);
        run = this.Change(from, value, Pace.Counter, number => Show((int)MathF.Round(number))).InRealTime();
    }

    protected override void Enabled() => Show(Value);

    private void Show(int number)
    {
        if (Text is null)
            return;
        var language = Object.Scene?.Host.Language ?? Language.English;      // a design has none yet
        Text.Text = language.Write(number);
        if (!IsBadge)
            return;
        Object.SelfShown = number != 0;
        if (Object.IsShown)
            Object.AddBox().Width = Math.Max(Object.AddBox().Height, Text.SizeIn(float.PositiveInfinity).X + BadgeEdges);
    }
}
