using System.Numerics;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace Orvel_Kestrin;

/// <summary>
/// Shows what the player has earned: a plate names it, then icons pop up and fly to their counter, which changes when they land. Hidden
/// while there is nothing to show.
/// </summary>
public sealed class CollectEffect : Component
{
    private const float PlateSeconds = 1, Apart = 0.1f, MoveAfter = 0.5f, ShrinkAfter = 1.8f, Pop = 0.3f, Flight = 1;

    private readonly List<Vector2> startPosition = [];
    private Action? completed;

    /// <summary>The icons that fly.</summary>
    public List<SceneObject> m_gameObject = [];

    /// <summary>The counter that they fly to.</summary>
    public SceneObject? targetPosition;

    public SceneObject? CollectFrame;
    public Label? CollectText;

    /// <summary>Runs so many times as fast: nobody waits for the stars of a game.</summary>
    public float Haste = 1;

    /// <summary>Names the reward behind its amount.</summary>
    public string LocalizationKey = "";

    /// <summary>A run is under way. Whoever starts another one then shares its end.</summary>
    [Runtime] public bool IsProcessing { get; private set; }

    public void ScaleAndMove(Action? onComplete = null) => Begin(onComplete, null, isReal: false);
    public void ScaleAndMove(Action? onComplete, int collectValue) => Begin(onComplete, collectValue, isReal: false);

    /// <summary>The same while the game's time may stand still.</summary>
    public void ScaleAndMoveNew(Action? onComplete = null) => Begin(onComplete, null, isReal: true);
    public void ScaleAndMoveNew(Action? onComplete, int collectValue) => Begin(onComplete, collectValue, isReal: true);

    protected override void Created() => startPosition.AddRange(m_gameObject.Select(icon => icon.LocalPosition));

    protected override void Disabled()
    {
        foreach (var (icon, home) in m_gameObject.Zip(startPosition))
            icon.LocalPosition = home;
        IsProcessing = false;
    }

    private void Begin(Action? onComplete, int? amount, bool isReal)
    {
        completed += onComplete;
        if (IsProcessing)
            return;
        IsProcessing = true;
        Object.Show();
        Run(Show(amount, isReal));
    }

    private IEnumerator<Wait> Show(int? amount, bool isReal)
    {
        m_gameObject.ForEach(icon => icon.LocalScale = default);
        CollectFrame?.SelfShown = amount is not null;
        if (amount is not null)
        {
            CollectText?.Text = $"{amount} {LocalizationManager.Localize(LocalizationKey)}";
            BaseAudioManager.Instance?.PlayShowCollectPanelSound();
            yield return Pause(PlateSeconds);
            CollectFrame?.Hide();
        }
        if (!Pace.IsCalm(Host))
        {
            for (var i = 0; i < m_gameObject.Count; i++)
                Fly(m_gameObject[i], i * Apart, isReal);
            yield return Pause(MoveAfter);
            BaseAudioManager.Instance?.PlayCollectSound();
            yield return Pause(Apart * (m_gameObject.Count - 1) + ShrinkAfter + Pop - MoveAfter);
        }
        Object.Hide();
        var followers = completed;
        completed = null;
        followers?.Invoke();

        Wait Pause(float seconds) => isReal ? Wait.RealSeconds(seconds / Haste) : Wait.Seconds(seconds / Haste);
    }

    private void Fly(SceneObject icon, float delay, bool isReal)
    {
        foreach (var part in new[]
        {
            icon.ScaleTo(1, Pop / Haste).With(Ease.OutBack).After(delay / Haste),
            icon.MoveTo(targetPosition!.Position, Flight / Haste).With(Ease.InBack).After((delay + MoveAfter) / Haste),
            icon.ScaleTo(0, Pop / Haste).With(Ease.OutBack).After((delay + ShrinkAfter) / Haste),
        })
        {
            if (isReal)
                part.InRealTime();
        }
    }
}
