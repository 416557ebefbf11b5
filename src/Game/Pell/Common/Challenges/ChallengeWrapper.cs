using BrindleCove.Engine;

namespace Pell_Common;

/// <summary>
/// What surrounds a challenge of a level, whose rules the level knows. The two talk by events alone. While a page covers the level,
/// the challenge rests.
/// </summary>
public abstract class ChallengeWrapper : LevelComponent
{
    private const float PauseSeconds = 0.5f, CheerSeconds = 4;

    private bool hearsPages;

    public PushButton? FreeHintButton, PaidHintButton;

    /// <summary>Lies on what it locks as long as it is shut, over a picture of its solution.</summary>
    public SceneObject? AsFound;

    /// <summary>Covers the challenge while it must not be touched.</summary>
    public SceneObject? FullBlockCanvas;

    /// <summary>Clip 0 is the click of its buttons. Without one, that of the same object.</summary>
    public AudioManager? AudioManager;

    /// <summary>The player has skipped it.</summary>
    [Runtime] public bool IsSkipped { get; protected set; }

    /// <summary>It is open, or can be played where it lies.</summary>
    protected bool IsPlayed { get; private set; }

    protected PellGameManager GameManager => Hub.MainContainerLevelManager!.GameManager;

    /// <summary>What is shown while it is played.</summary>
    protected abstract IEnumerable<SceneObject?> Parts { get; }

    protected abstract SceneEvent Stopped { get; }
    protected abstract SceneEvent Continued { get; }
    protected abstract SceneEvent Solved { get; }

    /// <summary>How the level's game manager tells that a page comes and goes.</summary>
    protected abstract ref Action? PageOpened { get; }
    protected abstract ref Action? PageClosed { get; }

    /// <summary>Its own rules say that it is solved.</summary>
    public void Complete() => Solved.Raise();

    /// <summary>Who looks at it from afar sees it solved, and isn't told any longer how it is played.</summary>
    protected void ShowAsSolved()
    {
        AsFound?.Hide();
        Hub.AlphaTextManager?.LeaveBehind();
    }

    /// <summary>Cheers a player who has solved it himself, then reports it.</summary>
    protected void Celebrate(SceneObject? cheers)
    {
        if (IsSkipped)
        {
            Complete();
            return;
        }
        cheers?.Show();
        Hub.Block(this, LevelCover.Animation);
        After(CheerSeconds, () =>
        {
            cheers?.Hide();
            Hub.Free(this, LevelCover.Animation);
            Complete();
        });
    }

    /// <summary>Lets buttons click when they are used.</summary>
    protected void Clicks(params IEnumerable<PushButton?> buttons)
    {
        AudioManager ??= Get<AudioManager>();
        foreach (var button in buttons)
            button?.Used += () => AudioManager?.StartPlayingAudio(0);
    }

    protected void SetShown(bool value)
    {
        IsPlayed = value;
        Hub.Answer();
        foreach (var part in Parts)
            part?.SelfShown = value;
        Hub.ChangeBGAudioVolume(value);
        Unblock();
        HearPages(value);
    }

    protected void HearPages(bool value)
    {
        if (hearsPages == value)
            return;
        hearsPages = value;
        if (value)
        {
            PageOpened += Stopped.Raise;
            PageClosed += Continued.Raise;
        }
        else
        {
            PageOpened -= Stopped.Raise;
            PageClosed -= Continued.Raise;
        }
    }

    /// <summary>Covers the challenge while its pieces find their places, and no longer: a touch on it would be lost, and with it a whole code.</summary>
    protected void BlockForAWhile()
    {
        Block();
        After(PauseSeconds, Unblock);
    }

    protected void Block()
    {
        Cancel(Unblock);
        FullBlockCanvas?.Show();
    }

    protected void Unblock()
    {
        Cancel(Unblock);
        FullBlockCanvas?.Hide();
    }
}
