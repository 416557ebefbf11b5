using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace Pell_Common.LevelKit;

/// <summary>
/// The rules of a small game that can be lost: a run costs hearts and lasts so many waves, or so many seconds. Whatever moves does so in
/// <see cref="Play"/>, or by <see cref="Later"/>: this time rests with the game, while a page lies over it.
/// </summary>
public abstract class SmallGame : LevelComponent
{
    /// <summary>Before a run, to look round. As long as the buttons around it can't be pressed again.</summary>
    private const float FirstLook = 1.5f;

    /// <summary>So long the first run is for learning: the first hit is felt, and costs nothing.</summary>
    public const float FreeSeconds = 6;

    private const float BlinkSeconds = 0.1f;

    /// <summary>Of a game without hearts, for who has watched the newsreel.</summary>
    private const float GentlePace = 0.7f;

    private const int HurtClip = 0, WaveClip = 1;

    private enum State { Playing, Lost, Won }

    private readonly List<(float Due, Action Step)> later = [];
    private State state;
    private bool isStopped, wasPlayed, isBeingTold, isFirstHitFree;
    private float look, safe, pace = 1;

    /// <summary>Stored at the win.</summary>
    public string Marker = "";

    /// <summary>What a run begins with, one for each heart.</summary>
    public List<Drawable> Hearts = [];

    /// <summary>Waves to the win; 0 if time alone counts.</summary>
    public int Waves;

    /// <summary>Seconds to the win; 0 if only waves count.</summary>
    public float Seconds;

    /// <summary>From the win, and from a skip, until the level hears of it.</summary>
    public float Delay = 1.5f, SkipDelay = 0.5f;

    /// <summary>How far the run has come.</summary>
    public ProgressBar? Way;

    /// <summary>Blinks while nothing can hurt it, after each lost heart.</summary>
    public Drawable? Hero;

    /// <summary>Clip 0 is a lost heart, clip 1 a finished wave.</summary>
    public AudioManager? AudioManager;

    public SoundClip? WinSound;

    /// <summary>What is said over it. The first run begins once that was read, or as soon as the player does something.</summary>
    public AlphaTextManager? Captions;

    public SceneEvent Completed = new(), Lost = new();

    /// <summary>The player can do something.</summary>
    protected internal bool IsReady => state == State.Playing && !isStopped;

    /// <summary>Nothing can hurt just now.</summary>
    protected bool IsSafe => safe > 0;

    /// <summary>The wave that is played, from 0.</summary>
    protected int Wave { get; private set; }

    protected int HeartsLeft { get; private set; }

    /// <summary>Since the run began.</summary>
    protected float Time { get; private set; }

    /// <summary>Who has lost tries again from this second on, not from the start.</summary>
    protected virtual float Kept => 0;

    /// <summary>For scenes: connects it with what surrounds it.</summary>
    public void Join(MiniGameManager wrapper)
    {
        Captions = wrapper.Get<AlphaTextManager>();
        wrapper.OnMiniGameOpened.Calls(Restart);
        wrapper.OnMiniGameReset.Calls(Restart);
        wrapper.OnMiniGameSkipped.Calls(Skip);
        wrapper.OnMiniGameStop.Calls(Stop);
        wrapper.OnMiniGameContinue.Calls(Continue);
        wrapper.OnMiniGameOutOfMovesUseHint.Calls(GoOn);
        wrapper.OnMiniGameOutOfMovesWatchAd.Calls(GoOnWithAll);
        Completed.Calls(wrapper.Complete);
        Lost.Calls(wrapper.MiniGameLost);
    }

    public void Stop() => isStopped = true;

    public void Continue() => isStopped = false;

    public void Restart()
    {
        if (state == State.Won)
            return;
        (Time, HeartsLeft, Wave) = (state == State.Lost ? Kept : 0, Hearts.Count, 0);
        (state, isStopped, look, safe) = (State.Playing, false, FirstLook, 0);
        isFirstHitFree = isBeingTold = !wasPlayed;
        wasPlayed = true;
        later.Clear();
        Begin();
        ShowStand();
    }

    /// <summary>Gives one more heart to who has lost, and the run goes on where it was.</summary>
    public void GoOn() => GoOnWith(1);

    /// <summary>The same with all hearts. Where there are none, all goes slower from then on.</summary>
    public void GoOnWithAll()
    {
        if (Hearts.Count == 0)
            pace = GentlePace;
        GoOnWith(Math.Max(1, Hearts.Count));
    }

    private void GoOnWith(int hearts)
    {
        if (state != State.Lost)
            return;
        (state, HeartsLeft, safe) = (State.Playing, hearts, SafeSeconds);
        ShowStand();
    }

    public void Skip()
    {
        if (state != State.Won)
            Win(SkipDelay);
    }

    /// <summary>After a lost heart.</summary>
    protected virtual float SafeSeconds => 1;

    /// <summary>Puts everything to where a run begins.</summary>
    protected abstract void Begin();

    /// <summary>A frame of the run.</summary>
    protected abstract void Play(float seconds);

    /// <summary>Hearts or waves have changed.</summary>
    protected virtual void Changed() { }

    /// <summary>Does something after so many seconds of play.</summary>
    protected void Later(float seconds, Action step) => later.Add((Time + seconds, step));

    /// <summary>Costs a heart, unless the last one went just now.</summary>
    protected void Hurt()
    {
        if (state != State.Playing || safe > 0)
            return;
        AudioManager?.StartPlayingAudio(HurtClip);
        var isFree = isFirstHitFree && Time < FreeSeconds && Hearts.Count > 1;
        Spare();
        if (isFree)
            Captions?.ShowAlphaText("Pell_Common_Spared");
        else
            HeartsLeft--;
        ShowStand();
        if (HeartsLeft > 0)
            return;
        state = State.Lost;
        Lost.Raise();
    }

    /// <summary>A hit that costs nothing: as after one that does, nothing can hurt for a second.</summary>
    protected void Spare() => (safe, isFirstHitFree) = (SafeSeconds, false);

    protected void WaveDone()
    {
        if (state != State.Playing)
            return;
        Wave++;
        ShowStand();
        if (Wave == Waves)
            Win(Delay);
        else
            AudioManager?.StartPlayingAudio(WaveClip);
    }

    protected sealed override void Frame()
    {
        if (!IsReady)
            return;
        look -= Clock.Delta;
        isBeingTold &= Captions is { IsBeingRead: true } && !Host.Pointer.WentDown && !Host.Keyboard.AnyWentDown;
        if (look > 0 || isBeingTold)
            return;
        var seconds = Clock.Delta * pace;
        Time += seconds;
        safe = Math.Max(0, safe - seconds);
        Hero?.Opacity = (int)(safe / BlinkSeconds) % 2 == 0 ? 1 : 0;
        RunDue();
        if (IsReady)
            Play(seconds);
        if (Seconds == 0 || state != State.Playing)
            return;
        Way?.Value = Time / Seconds;
        if (Time >= Seconds)
            Win(Delay);
    }

    private void RunDue()
    {
        for (var i = 0; i < later.Count && IsReady; i++)
        {
            var (due, step) = later[i];
            if (due > Time)
                continue;
            later.RemoveAt(i--);
            step();
        }
    }

    private void ShowStand()
    {
        for (var i = 0; i < Hearts.Count; i++)
            Hearts[i].Opacity = i < HeartsLeft ? 1 : 0;
        Way?.Value = Seconds > 0 ? Time / Seconds : (float)Wave / Waves;
        Changed();
    }

    private void Win(float delay)
    {
        state = State.Won;
        Hub.AddCustomStringToSaveData(Marker);
        if (WinSound is not null)
            AudioManager?.StartPlayingAudio(WinSound);
        Hub.Block(this, LevelCover.FullScreen);
        After(delay, () =>
        {
            Hub.Free(this, LevelCover.FullScreen);
            Completed.Raise();
        });
    }
}
