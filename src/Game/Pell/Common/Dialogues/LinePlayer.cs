using BrindleCove.Engine;
using Orvel_Kestrin;

namespace Pell_Common;

/// <summary>
/// A line of a conversation: keys of its text and its speaker's name, what is seen and what is heard. A gesture is a clip of the actors.
/// </summary>
public sealed record SpokenLine(string Text, string Speaker, SceneObject? Portrait = null, SoundClip? Voice = null, string? Gesture = null);

/// <summary>How one line follows another.</summary>
[Flags]
public enum Turning { ByTime = 1, ByHand = 2 }

/// <summary>Where lines are shown and heard.</summary>
public sealed record LinePanel
{
    public SceneObject? Object { get; init; }
    public LocalizeText? Speaker { get; init; }
    public LocalizeText? Text { get; init; }
    public AudioManager? Voice { get; init; }
    public Animator? Actors { get; init; }
    public PushButton? Next { get; init; }
    public PushButton? Back { get; init; }

    /// <summary>Ends the conversation early.</summary>
    public PushButton? Skip { get; init; }

    /// <summary>Ends it after its last line.</summary>
    public PushButton? Close { get; init; }

    /// <summary>All faces that may be seen; a line shows its own.</summary>
    public IEnumerable<SceneObject?> Portraits { get; init; } = [];
}

/// <summary>Plays conversations, one line at a time. Each has one end, whether the player has heard it out or not.</summary>
public abstract class LinePlayer : LevelComponent
{
    private IReadOnlyList<SpokenLine> lines = [];
    private int current;
    private Turning turning;
    private bool canSkip;
    private Action? ended;
    private ShownLine? shown;

    protected bool IsPlaying => ended is not null;

    protected abstract LinePanel Panel { get; }

    protected override void Started()
    {
        Panel.Next?.Clicked.Add(Next);
        Panel.Back?.Clicked.Add(Back);
        Panel.Skip?.Clicked.Add(Skip);
        Panel.Close?.Clicked.Add(Skip);
    }

    /// <summary>Plays a conversation, unless one is going on.</summary>
    protected void Play(IReadOnlyList<SpokenLine> newLines, Turning howTheyTurn, bool canBeSkipped, Action then)
    {
        if (IsPlaying)
            return;
        (lines, turning, canSkip, ended) = (newLines, howTheyTurn, canBeSkipped, then);
        Hub.Answer();       // who talks has answered the touch on him
        Panel.Object?.Show();
        Show(0);
    }

    /// <summary>The next line, and after the last one the end.</summary>
    public void Next() => Turn(1);

    public void Back() => Turn(-1);

    /// <summary>Several may share a panel and its buttons.</summary>
    private void Turn(int lines)
    {
        if (IsPlaying)
            Show(Math.Max(0, current + lines));
    }

    /// <summary>Ends the conversation as if it had been heard.</summary>
    public void Skip()
    {
        if (!IsPlaying)
            return;
        Cancel(TurnWhenRead);
        Panel.Voice?.StopPlayingAudio();
        ShowPortrait(null);
        Panel.Object?.Hide();
        var then = ended!;
        ended = null;
        then();
    }

    private void Show(int index)
    {
        if (index >= lines.Count)
        {
            Skip();
            return;
        }
        current = index;
        var line = lines[index];
        Hub.Tell(line.Text);
        Panel.Speaker?.LocalizationKey = line.Speaker;
        Panel.Text?.LocalizationKey = line.Text;
        ShowPortrait(line.Portrait);
        Move(line.Gesture);
        ShowButtons(isLast: index == lines.Count - 1);
        var seconds = Speak(line);
        if (turning.HasFlag(Turning.ByTime))
            TurnAfter(seconds);
    }

    /// <summary>A recorded voice comes first; everybody else has an instrument.</summary>
    private float Speak(SpokenLine line)
    {
        Panel.Voice?.StopPlayingAudio();
        if (line.Voice is null)
            return line.Portrait?.Get<SpokenVoice>()?.Say(LocalizationManager.Localize(line.Text)) ?? 0;
        Panel.Voice?.StartPlayingAudio(line.Voice);
        return line.Voice.Seconds;
    }

    private void TurnAfter(float seconds)
    {
        shown = Panel.Text is { } text ? new(text) : null;
        Cancel(TurnWhenRead);
        After(Math.Max(seconds, shown?.Left ?? 0), TurnWhenRead);
    }

    private void TurnWhenRead()
    {
        if (shown is { IsHeld: true })
            After(ShownLine.Glance, TurnWhenRead);
        else
            Next();
    }

    // Who listens rests.
    private void Move(string? gesture)
    {
        if (Panel.Actors is not { } actors)
            return;
        if (gesture is null)
            actors.JumpToEnd(actors.CurrentState);
        else
            actors.Play(gesture);
    }

    private void ShowPortrait(SceneObject? portrait)
    {
        foreach (var face in Panel.Portraits)
            face?.SelfShown = face == portrait;
    }

    // Who can neither turn nor skip can close at any time.
    private void ShowButtons(bool isLast)
    {
        var canTurn = turning.HasFlag(Turning.ByHand);
        Panel.Next?.Object.SelfShown = canTurn && !isLast;
        Panel.Back?.Object.SelfShown = canTurn && current > 0;
        Panel.Skip?.Object.SelfShown = canSkip && !isLast;
        Panel.Close?.Object.SelfShown = isLast || !canTurn && !canSkip;
    }
}
