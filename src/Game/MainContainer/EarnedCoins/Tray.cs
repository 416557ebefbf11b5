using System.Numerics;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace Orvel_Kestrin;

/// <summary>
/// A wooden tray that rises over a game which was won or lost. Nothing can be touched from the last move on, but the player sees what
/// came of it before the tray comes, and what lies on the tray answers only when it is up.
/// </summary>
public sealed class Tray : Component
{
    private const float Sinks = 0.25f, Below = 900;

    private bool isUp, isSinking;

    /// <summary>Seconds in which the view of the game is free.</summary>
    public float LookSeconds { get; set; } = 0.4f;

    public float RiseSeconds { get; set; } = 0.3f;

    /// <summary>What rises.</summary>
    public Group? Board { get; set; }

    /// <summary>Darkens the game behind it, and covers it from the beginning.</summary>
    public Image? Shade { get; set; }

    /// <summary>Heard when it is up.</summary>
    public string Sound { get; set; } = Sounds.PanelOpen;

    public void Open()
    {
        if (isSinking)
            Object.Hide();
        Object.Show();
    }

    /// <summary>False while it isn't up: then there is nothing to close.</summary>
    public bool Close()
    {
        if (!isUp)
            return false;
        isUp = Board!.TakesHits = false;
        isSinking = true;
        Shade!.TakesHits = false;       // the game goes on at once
        Shade.FadeTo(0, Sinks).InRealTime();
        Slide(-Below, Sinks, Ease.InQuad).Then(Object.Hide);
        return true;
    }

    protected override void Enabled()
    {
        Board!.Object.KillTweens();
        Shade!.Object.KillTweens();
        isSinking = false;
        Run(Rise());
    }

    private IEnumerator<Wait> Rise()
    {
        isUp = Board!.TakesHits = false;
        (Shade!.TakesHits, Shade.Opacity, Board.Opacity) = (true, 0, 0);
        yield return Wait.RealSeconds(LookSeconds);
        Host.Sound(Sound);
        Shade.FadeTo(0.5f, RiseSeconds).InRealTime();
        Board.Object.AddBox().Offset = new(0, Pace.IsCalm(Host) ? 0 : -Below);
        yield return Slide(0, RiseSeconds, Ease.OutBack);
        isUp = Board.TakesHits = true;
    }

    /// <summary>Who wants less motion sees it fade.</summary>
    private Tween Slide(float goal, float seconds, Ease ease)
    {
        if (Pace.IsCalm(Host))
            return Board!.FadeTo(goal == 0 ? 1 : 0, seconds).InRealTime();
        Board!.Opacity = 1;
        return Board.Object.SlideTo(new Vector2(0, goal), seconds).With(ease).InRealTime();
    }
}
