using BrindleCove.Engine;

namespace Pell_Common;

/// <summary>Two pictures that differ, and little time to find out where. What was found counts only when it was everything.</summary>
public sealed class SpotDifferenceManager : LevelComponent
{
    private const float PauseSeconds = 1;
    private const int FoundClip = 1;

    private int found;

    /// <summary>Tells the games of a level apart, if it has several.</summary>
    public int SpotDifferenceUniqueID = -1;

    // Shown while the game is open
    public SceneObject? SpotDifferenceCamera, SpotDifferenceGameObject, SpotDifferenceCanvas;

    /// <summary>Shown when the time is over.</summary>
    public SceneObject? SpotDifferenceLoseCanvas;

    public PushButton? BackButton, ResetButton;

    /// <summary>Praises who has found all, where the time stood.</summary>
    public SceneObject? DoneText;

    /// <summary>Fills with each find.</summary>
    public Image? SpotDifferenceBar;

    public SpotDifferenceTimer? SpotDifferenceTimer;

    /// <summary>One for each difference.</summary>
    public List<PushButton> SpotButtons = [];

    /// <summary>Shown in its place once it is found.</summary>
    public List<SceneObject> SpotMarks = [];

    /// <summary>Clip 0 is the click of its buttons, clip 1 is heard when a difference is found.</summary>
    public AudioManager? AudioManager;

    /// <summary>Plays where a difference was found.</summary>
    public Particles? CollectEffect;

    /// <summary>It can't be opened again.</summary>
    public bool IsCompleted;

    private string SaveName => SpotDifferenceUniqueID == -1 ? Hub.CurrentLevelName : $"{Hub.CurrentLevelName} {SpotDifferenceUniqueID}";

    protected override void Started()
    {
        SaveManager.LoadSpotDifferenceData(Hub.GetFolderName());
        IsCompleted |= SaveManager.LevelSpotDifference.JSONSpotDifference.Contains(SaveName);
        SpotButtons.ForEach(button => button.Clicked.Add(() => OnDifferenceSpotted(button)));
        BackButton?.Clicked.Add(OnClickBackButton);
        ResetButton?.Clicked.Add(OnClickResetButton);
    }

    public void SpotDifferenceOpen()
    {
        if (IsCompleted)
            return;
        SetShown(true);
        SpotDifferenceReset();
        StartAgain();
    }

    public void SpotDifferenceClose()
    {
        Cancel(StartAgain);
        SpotDifferenceTimer?.StopTimer();
        SpotDifferenceLoseCanvas?.Hide();
        SetShown(false);
    }

    private void SetShown(bool value)
    {
        foreach (var part in new[] { SpotDifferenceCamera, SpotDifferenceGameObject, SpotDifferenceCanvas })
            part?.SelfShown = value;
    }

    public void OnClickBackButton()
    {
        AudioManager?.StartPlayingAudio(0);
        SpotDifferenceClose();
    }

    public void OnClickResetButton()
    {
        AudioManager?.StartPlayingAudio(0);
        SpotDifferenceReset();
        Cancel(StartAgain);
        After(PauseSeconds, StartAgain);
    }

    public void SpotDifferenceReset()
    {
        SpotButtons.ForEach(button => button.Object.Show());
        SpotMarks.ForEach(mark => mark.Hide());
        SpotDifferenceTimer?.ResetTimer();
        SetFound(0);
    }

    public void StartAgain()
    {
        SpotDifferenceLoseCanvas?.Hide();
        SpotDifferenceTimer?.StartTimer();
    }

    public void OnTimerComplete() => SpotDifferenceLoseCanvas?.Show();

    public void OnDifferenceSpotted(PushButton button)
    {
        button.Object.Hide();
        SpotMarks.ElementAtOrDefault(SpotButtons.IndexOf(button))?.Show();
        AudioManager?.StartPlayingAudio(FoundClip);
        CollectEffect?.Object.Position = button.Object.Position;
        CollectEffect?.Restart();
        SetFound(found + 1);
        if (found == SpotButtons.Count)
            OnSpotDifferenceCompleted();
    }

    private void SetFound(int count)
    {
        found = count;
        SpotDifferenceBar?.Fill = (float)found / SpotButtons.Count;
    }

    public void OnSpotDifferenceCompleted()
    {
        IsCompleted = true;
        if (SaveManager.LevelSpotDifference.JSONSpotDifference.AddOnce(SaveName))
            SaveManager.SaveSpotDifferenceData(Hub.GetFolderName());
        SpotDifferenceTimer?.StopTimer();
        SpotDifferenceTimer?.Object.Hide();
        DoneText?.Show();
        After(PauseSeconds, SpotDifferenceClose);
    }
}
