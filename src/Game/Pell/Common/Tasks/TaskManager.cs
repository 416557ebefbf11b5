using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace Pell_Common;

/// <summary>
/// The tasks of a level. The player reads them on the telephone. What is news comes by itself on a note, one after the other: it waits until
/// the room lies open and quiet, and a breath longer.
/// </summary>
public sealed partial class TaskManager : LevelComponent
{
    private const float ReadSeconds = 3.25f, LowerSeconds = 1.2f, TickAfter = 0.25f, TickSeconds = 1.5f, NextTaskSeconds = 3;
    private const float Breath = 1.2f;
    private const int None = -1, PhoneSound = 1;

    private readonly HashSet<int> beingShown = [];
    private Sequence? news, reading;
    private bool isUp;
    private float quietSeconds;

    public LevelPhone LevelPhone = new();
    public Picture? SpotDiffSprite;
    public SpotDifferenceManager? SpotDifferenceManager;

    public string TaskCompletedText = "Task_Completed";
    public List<string> TaskTexts = [];

    /// <summary>How each task looks while it is open, and when it is done.</summary>
    public List<Picture> TaskStartSprites = [], TaskEndSprites = [];

    /// <summary>Every task was ticked off.</summary>
    public SceneEvent OnAllTaskShown = new();

    /// <summary>Clip 0 closes the story, clip 1 moves the telephone.</summary>
    public AudioManager? StartEndAudioManager;

    /// <summary>The tasks that were ticked off.</summary>
    [Runtime] public List<bool> IsTaskShown { get; } = [];

    /// <summary>The task on the telephone; -1 for none.</summary>
    [Runtime] public int CurrentTaskIndex { get; set; }

    public void LoadTaskSaveData()
    {
        var data = SaveManager.LevelData;
        for (var task = 0; task < TaskTexts.Count; task++)
            IsTaskShown.Add(data.completedTaskIndex.Contains(task));
        CurrentTaskIndex = data.currentTaskIndex;
    }

    public void SetCurrentTaskIndex(int index)
    {
        CurrentTaskIndex = SaveManager.LevelData.currentTaskIndex = index;
        Hub.Save();
    }

    protected override void Created()
    {
        LevelPhone.PhoneUpButton?.Clicked.Add(() =>
        {
            Hub.AlphaTextManager?.LeaveBehind();        // it would run across the phone
            ShowPhoneUp();
        });
        LevelPhone.PhoneDownButton?.Clicked.Add(ShowPhoneDown);
        LevelPhone.TaskPageButton?.Clicked.Add(() => Turn(LevelPhone.ShowTaskPage));
        LevelPhone.SpotDifferenceButton?.Clicked.Add(() => Turn(LevelPhone.ShowSpotDifferencePage));
        LevelPhone.OpenSpotDiffButton?.Clicked.Add(OpenSpotDifference);
        LevelPhone.FitPictures(BasePellCommonClass.GetInventoryCollectImageSize(Hub.FolderName));
        HideWhatIsNotThere();
        if (SpotDiffSprite is not null)
            LevelPhone.SpotDiffImage?.Picture = SpotDiffSprite;
        StartEndTextPanel.StartEndCloseButton?.Clicked.Add(CloseStory);
    }

    protected override void Frame()
    {
        if (news is not { IsRunning: true })
            return;
        quietSeconds = IsQuiet ? quietSeconds + Clock.Delta : 0;
        if (quietSeconds >= Breath)
            news.Resume();
        else if (!CanBeRead && LevelPhone.NoteCanvas is not { IsShown: true })      // a note that is out goes away by itself
            news.Pause();
    }

    private bool IsQuiet => CanBeRead && !Hub.IsWatched && !Interlude.IsGoingOn(Host) && (IsAllDone || !IsPlayerBusy);

    private bool IsPlayerBusy => Host.Pointer.IsHeld || Host.Pointer.IsCarrying || Hub.IsBusyFor(this) || Hub.AlphaTextManager is { IsBeingRead: true };

    // Whatever lies over the room lies over the button, too. The end of the story waits for nobody who has left a close-up open.
    private bool CanBeRead => IsAllDone || LevelPhone.PhoneUpButton is not { } button || Host.Pointer.Reaches(button.Object);

    private bool IsAllDone => !Enumerable.Range(0, IsTaskShown.Count).Any(IsOpen);

    /// <summary>The task isn't done yet.</summary>
    public bool IsOpen(int task) => !IsTaskShown[task] && !beingShown.Contains(task);

    private void HideWhatIsNotThere()
    {
        if (TaskTexts.Count == 0)
            LevelPhone.PhoneUpButton?.Object.Hide();
        if (SpotDifferenceManager is not null)
            return;
        LevelPhone.SpotDifferenceButton?.Object.Hide();
        LevelPhone.TaskPageButton?.Object.Hide();
    }

    // ---- reading

    /// <summary>The player takes up the telephone. It goes by itself after a while.</summary>
    public void ShowPhoneUp()
    {
        if (isUp)
            return;
        Hub.Answer();
        reading?.Kill();
        isUp = true;
        LevelPhone.LevelPhoneCanvas?.Show();
        LevelPhone.ShowTaskPage();
        ShowCurrentTask();
        Move(LevelPhone.animator, LevelPhone.Up);
        reading = Lower(Object.Sequence().Wait(ReadSeconds));
    }

    /// <summary>The player puts it away before.</summary>
    public void ShowPhoneDown()
    {
        if (!isUp)
            return;
        Hub.Answer();
        reading?.Kill();
        reading = Lower(Object.Sequence());
    }

    private Sequence Lower(Sequence steps) => steps.Call(() =>
    {
        isUp = false;
        Move(LevelPhone.animator, LevelPhone.Down);
    }).Wait(LowerSeconds).Call(() => LevelPhone.LevelPhoneCanvas?.Hide());

    // Whoever turns pages wants to look around: the telephone stays until it is put away.
    private void Turn(Action page)
    {
        page();
        reading?.Kill();
    }

    private void OpenSpotDifference()
    {
        ShowPhoneDown();
        SpotDifferenceManager?.SpotDifferenceOpen();
    }

    public void ShowCurrentTask()
    {
        if (TaskTexts.ElementAtOrDefault(CurrentTaskIndex) is { } text)
            LevelPhone.Show(text, TaskStartSprites.ElementAtOrDefault(CurrentTaskIndex));
    }

    /// <summary>Lets the telephone call a task done without coming up.</summary>
    public void ShowTaskIsCompleted(int lastTaskIndex) =>
        LevelPhone.Show(TaskCompletedText, TaskStartSprites.ElementAtOrDefault(lastTaskIndex));

    // ---- news

    /// <summary>Shows the current task for a while, and then who was fastest in this level.</summary>
    public void JustShowTask() => PutAway(Begin().Call(() =>
    {
        TellTask(CurrentTaskIndex);
        BringNote();
    }).Wait(ReadSeconds)).Call(Hub.OnShowLeaderboard);

    /// <summary>Ticks a task off, once and for all, and goes on to another; -1 for none.</summary>
    public void ShowTaskCompleted(int currentTask, int nextTask)
    {
        if (currentTask >= IsTaskShown.Count || IsTaskShown[currentTask] || !beingShown.Add(currentTask))
            return;
        if (IsAllDone && OnAllTaskShown.HasListeners)
            AwaitEnd(currentTask);
        if (nextTask != None)
        {
            SetCurrentTaskIndex(nextTask);
            if (LevelPhone.NoteCanvas is { IsShown: true })     // for whoever never rests, so that it could have gone
                TellTask(nextTask);
        }
        var steps = Begin().Call(() =>
            {
                LevelPhone.Tell(TaskCompletedText, TaskEndSprites.ElementAtOrDefault(currentTask));
                BringNote();
            })
            .Wait(TickAfter).Call(() => LevelPhone.tickGameObject?.Show())
            .Wait(TickSeconds).Call(() => LevelPhone.tickGameObject?.Hide())
            .Wait(TickAfter);
        if (nextTask != None)
            steps.Call(() => TellTask(CurrentTaskIndex)).Wait(NextTaskSeconds);     // who was quick has done the next one, too
        PutAway(steps).Call(() => OnTaskShown(currentTask));
    }

    /// <summary>The end follows by itself. Nobody walks away from it meanwhile, or has to read older news first, and the bar is full.</summary>
    private void AwaitEnd(int lastTask)
    {
        Hub.ProgressManager?.ShowFull();
        Hub.Block(this, LevelCover.Inventory);
        news?.Kill();
        LevelPhone.tickGameObject?.Hide();
        foreach (var task in beingShown.Where(task => task != lastTask && !IsTaskShown[task]))
            OnTaskShown(task);
    }

    private void TellTask(int task)
    {
        if (TaskTexts.ElementAtOrDefault(task) is { } text)
            LevelPhone.Tell(text, TaskStartSprites.ElementAtOrDefault(task));
    }

    private void OnTaskShown(int task)
    {
        IsTaskShown[task] = true;
        if (SaveManager.LevelData.completedTaskIndex.AddOnce(task))
            Hub.Save();
        if (!IsTaskShown.TrueForAll(isShown => isShown))
            return;
        Hub.Free(this, LevelCover.Inventory);
        OnAllTaskShown.Raise();
    }

    /// <summary>Follows when all before it was shown.</summary>
    private Sequence Begin()
    {
        if (news is { IsRunning: true })
            return news;
        quietSeconds = 0;
        news = Object.Sequence();
        news.Pause();
        return news;
    }

    private void BringNote()
    {
        LevelPhone.NoteCanvas?.Show();
        Move(LevelPhone.NoteAnimator, LevelPhone.Up);
    }

    private Sequence PutAway(Sequence steps) => steps.Call(() => Move(LevelPhone.NoteAnimator, LevelPhone.Down))
        .Wait(LowerSeconds).Call(() => LevelPhone.NoteCanvas?.Hide());

    private void Move(Animator? animator, string clip)
    {
        StartEndAudioManager?.StartPlayingAudio(PhoneSound);
        animator?.Play(clip);
    }
}
