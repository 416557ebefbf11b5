using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace Pell_Common;

/// <summary>
/// The tasks of a level. The telephone comes up by itself when one is done, and whenever the player wants to read. What it has
/// to show is shown one after the other, and never covers what there is to be watched: it waits until that is over, and a breath longer.
/// </summary>
public sealed partial class TaskManager : LevelComponent
{
    private const float ReadSeconds = 3.25f, LowerSeconds = 1.2f, TickAfter = 0.25f, TickSeconds = 1.5f, NextTaskSeconds = 3;
    private const float Breath = 1.2f;
    private const int None = -1, PhoneSound = 1;

    private readonly HashSet<int> beingShown = [];
    private Sequence? phone, reading;
    private bool isUp;
    private float quietSeconds = Breath;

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
        LevelPhone.PhoneUpButton?.Clicked.Add(ShowPhoneUp);
        LevelPhone.PhoneDownButton?.Clicked.Add(ShowPhoneDown);
        LevelPhone.TaskPageButton?.Clicked.Add(() => Turn(LevelPhone.ShowTaskPage));
        LevelPhone.SpotDifferenceButton?.Clicked.Add(() => Turn(LevelPhone.ShowSpotDifferencePage));
        LevelPhone.OpenSpotDiffButton?.Clicked.Add(OpenSpotDifference);
        HideWhatIsNotThere();
        if (SpotDiffSprite is not null)
            LevelPhone.SpotDiffImage?.Picture = SpotDiffSprite;
        StartEndTextPanel.StartEndCloseButton?.Clicked.Add(CloseStory);
    }

    protected override void Frame()
    {
        quietSeconds = IsQuiet ? quietSeconds + Clock.Delta : 0;
        if (quietSeconds >= Breath)
            phone?.Resume();
    }

    private bool IsQuiet => !Hub.IsWatched && !Interlude.IsGoingOn(Host);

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
        ShowTask();
        reading = Lower(Object.Sequence().Wait(ReadSeconds));
    }

    /// <summary>The player puts it away before, also while the level shows something on it.</summary>
    public void ShowPhoneDown()
    {
        Hub.Answer();
        if (IsReading)
        {
            reading?.Kill();
            reading = Lower(Object.Sequence());
        }
        else
        {
            PutDown();
        }
    }

    private bool IsReading => isUp && phone is not { IsRunning: true, IsPaused: false };

    // Whoever turns pages wants to look around: the telephone stays until it is put away.
    private void Turn(Action page)
    {
        page();
        if (IsReading)
            reading?.Kill();
    }

    private void OpenSpotDifference()
    {
        ShowPhoneDown();
        SpotDifferenceManager?.SpotDifferenceOpen();
    }

    // ---- what the level shows

    /// <summary>Shows the current task for a while.</summary>
    public void JustShowTask() => Lower(Begin().Call(ShowTask).Wait(ReadSeconds));

    public void ShowCurrentTask()
    {
        if (TaskTexts.ElementAtOrDefault(CurrentTaskIndex) is { } text)
            LevelPhone.Show(text, TaskStartSprites.ElementAtOrDefault(CurrentTaskIndex));
    }

    /// <summary>Lets the telephone call a task done without coming up.</summary>
    public void ShowTaskIsCompleted(int lastTaskIndex) =>
        LevelPhone.Show(TaskCompletedText, TaskStartSprites.ElementAtOrDefault(lastTaskIndex));

    /// <summary>Ticks a task off, once and for all, and goes on to another; -1 for none.</summary>
    public void ShowTaskCompleted(int currentTask, int nextTask)
    {
        if (currentTask >= IsTaskShown.Count || IsTaskShown[currentTask] || !beingShown.Add(currentTask))
            return;
        var steps = Begin().Call(() =>
            {
                Raise();
                LevelPhone.Show(TaskCompletedText, TaskEndSprites.ElementAtOrDefault(currentTask));
            })
            .Wait(TickAfter).Call(() => LevelPhone.tickGameObject?.Show())
            .Wait(TickSeconds).Call(() => LevelPhone.tickGameObject?.Hide())
            .Wait(TickAfter);
        if (nextTask != None)
        {
            steps.Call(() =>
            {
                SetCurrentTaskIndex(nextTask);
                ShowCurrentTask();
            }).Wait(NextTaskSeconds);
        }
        Lower(steps).Call(() => OnTaskShown(currentTask));
    }

    private void OnTaskShown(int task)
    {
        IsTaskShown[task] = true;
        if (SaveManager.LevelData.completedTaskIndex.AddOnce(task))
            Hub.Save();
        if (IsTaskShown.TrueForAll(isShown => isShown))
            OnAllTaskShown.Raise();
    }

    /// <summary>Follows when all before it was shown. The player's reading ends.</summary>
    private Sequence Begin()
    {
        if (phone is { IsRunning: true })
        {
            if (!phone.IsPaused)
                reading?.Kill();
            return phone;
        }
        phone = Object.Sequence().Call(() => reading?.Kill());
        if (!IsQuiet || quietSeconds < Breath)
            phone.Pause();
        return phone;
    }

    // ---- the telephone

    private void ShowTask()
    {
        Raise();
        ShowCurrentTask();
    }

    private void Raise()
    {
        LevelPhone.LevelPhoneCanvas?.Show();
        LevelPhone.ShowTaskPage();
        if (!isUp)
            Move(LevelPhone.Up);
        isUp = true;
    }

    private Sequence Lower(Sequence steps) => steps.Call(PutDown).Wait(LowerSeconds).Call(HideUnlessUp);

    // The player may have taken it up again meanwhile.
    private void HideUnlessUp()
    {
        if (!isUp)
            LevelPhone.LevelPhoneCanvas?.Hide();
    }

    private void PutDown()
    {
        if (isUp)
            Move(LevelPhone.Down);
        isUp = false;
    }

    private void Move(string clip)
    {
        StartEndAudioManager?.StartPlayingAudio(PhoneSound);
        LevelPhone.animator?.Play(clip);
    }
}
