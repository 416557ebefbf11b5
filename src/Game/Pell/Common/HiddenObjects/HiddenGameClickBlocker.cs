using System.Globalization;
using System.Numerics;
using BrindleCove.Engine;
using Orvel_Kestrin;

namespace Pell_Common;

/// <summary>Lies behind the hidden things and catches clicks that miss them. Who clicks about at random has to pause.</summary>
public sealed class HiddenGameClickBlocker : LevelComponent, IClickHandler
{
    private const int MostMisses = 5;
    private const float EndSeconds = 0.1f, FadeSeconds = 0.25f, GlowSeconds = 0.1f;

    /// <summary>Screen units by which a click may slip.</summary>
    private const float Slip = 50;

    /// <summary>Seconds after which misses are forgiven: who looks between his clicks isn't fast.</summary>
    private const float Memory = 1.5f;

    private const int MissClip = 2;

    private double pauseEnd, lastMiss;
    private Tween? glow;

    /// <summary>Misses count.</summary>
    public bool CanTouch = true;

    /// <summary>Seconds of the pause.</summary>
    public float WaitTime = 5;

    public SceneObject? TooManyClickPanel;

    /// <summary>The seconds that are left of the pause.</summary>
    public Label? Text;

    /// <summary>The misses that are left until then, on a panel that comes with the first one.</summary>
    public Label? CountText;

    public SceneObject? CountPanel;

    /// <summary>Brings the picture closer by a double click. Neither half of one is a miss.</summary>
    public PellScrollRect? View;

    /// <summary>Shown where a click has missed: a shower, or a star that lights up.</summary>
    public Particles? ClickEffect;

    public Image? Stars;
    public AudioManager? AudioManager;

    [Runtime] public int TouchCount { get; private set; }

    public void Clicked(PointerEvent pointer)
    {
        if (!CanTouch || Vector2.Distance(pointer.Position, pointer.PressPosition) > Slip)
            return;
        if (View is { IsDoubleClick: true })
        {
            SetCount(Math.Max(0, TouchCount - 1));
            return;
        }
        lastMiss = Clock.Seconds;
        SetCount(TouchCount + 1);
        AudioManager?.StartPlayingAudio(MissClip);
        ShowMiss(pointer.World);
        if (TouchCount == MostMisses)
            OnTooManyClick();
    }

    private void SetCount(int misses)
    {
        TouchCount = misses;
        CountText?.Text = Number(MostMisses - misses);
        CountPanel?.SelfShown = misses > 0;
    }

    private void ShowMiss(Vector2 place)
    {
        ClickEffect?.Object.Position = place;
        ClickEffect?.Restart();
        if (Stars is not { } star)
            return;
        glow?.Kill();
        star.Object.Show();
        star.Object.Position = place;
        star.Opacity = 0;
        glow = star.Object.Sequence()
            .Next(star.FadeTo(1, FadeSeconds))
            .Next(star.FadeTo(0, FadeSeconds).After(GlowSeconds))
            .Then(star.Object.Hide);
    }

    // ---- the pause goes on while the scene is closed

    public void OnTooManyClick()
    {
        CanTouch = false;
        TooManyClickPanel?.Show();
        pauseEnd = Clock.Seconds + WaitTime;
        After(WaitTime + EndSeconds, CanTryAgain);
    }

    protected override void Frame()
    {
        if (!CanTouch)
            Text?.Text = Number(Math.Max(1, (int)Math.Ceiling(pauseEnd - Clock.Seconds)));
        else if (TouchCount > 0 && Clock.Seconds - lastMiss > Memory)
            SetCount(0);
    }

    public void CanTryAgain()
    {
        CanTouch = true;
        SetCount(0);
        TooManyClickPanel?.Hide();
    }

    private static string Number(int value) => value.ToString(CultureInfo.InvariantCulture);
}
