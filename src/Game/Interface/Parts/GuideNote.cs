using System.Numerics;
using BrindleCove.Engine;
using Orvel_Kestrin;

namespace BrindleCove.Game.Interface;

/// <summary>
/// A line beside something that a newcomer may not know, with a ring around it. He plays on meanwhile: it goes when he touches what it
/// shows, or anything else once he has had time to read. Nobody is told the same twice, whatever he plays.
/// </summary>
public sealed class GuideNote : Component
{
    private const float Beside = 92, MostSeconds = 14;

    /// <summary>What lies lower than this has neighbours beside it, and captions: the line stands above.</summary>
    private const float Low = -300, Above = 132, Inwards = 90;

    private float seen;

    /// <summary>What it explains. While that can't be touched, the note waits.</summary>
    public SceneObject? About { get; set; }

    /// <summary>Key of the line.</summary>
    public string Text { get; set; } = "";

    public SceneObject? Ring { get; set; }
    public Bubble? Bubble { get; set; }

    /// <summary>The player knows it.</summary>
    public SceneEvent Read { get; } = new();

    /// <summary>It was read, in this level or another.</summary>
    [Runtime] public bool IsKnown => Host.Settings.GetInteger(Mark) != 0;

    private string Mark => $"Told {Text}";

    /// <summary>For events.</summary>
    public void Show() => Object.Show();

    protected override void Enabled()
    {
        seen = 0;
        Object.Require<Group>().Opacity = 0;
        Bubble!.Text!.Text = LocalizationManager.Localize(Text);
    }

    protected override void Frame()
    {
        var isClear = Host.Pointer.Reaches(About!);
        var isTouched = Host.Pointer.WentDown && seen > 0;
        if (IsKnown || seen > MostSeconds
            || seen > Pace.ToRead(Bubble!.Text!.Text) && (isTouched || !isClear) || isTouched && Host.Pointer.Target?.IsInside(About!) == true)
        {
            End();
            return;
        }
        Object.Require<Group>().Opacity = isClear ? Math.Min(1, seen / Pace.PanelOpens) : 0;
        if (isClear)
            seen += Clock.RealDelta;
    }

    // Things move: a window changes its shape, a close-up opens.
    protected override void LateFrame()
    {
        var place = Object.WorldToLocal(About!.Middle);
        Ring!.LocalPosition = place;
        var (half, inwards) = (Bubble!.Object.Box!.Width / 2, place.X > 0 ? -1 : 1);
        Bubble.MoveTo(place + (place.Y < Low ? new(inwards * (half - Inwards), Above) : new Vector2(inwards * (half + Beside), 0)));
    }

    private void End()
    {
        Host.Settings.Set(Mark, 1);
        Host.Settings.Save();
        Object.Hide();
        Read.Raise();
    }
}
