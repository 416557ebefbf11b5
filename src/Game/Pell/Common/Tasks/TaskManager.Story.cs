using BrindleCove.Engine;

namespace Pell_Common;

// The story before and after the level, each told once.
public sealed partial class TaskManager
{
    private bool isEnding;

    public StartEndTextPanel StartEndTextPanel = new();

    /// <summary>The level has a story to begin with.</summary>
    public bool HasStartingText { get; set; }

    public SceneEvent OnStartTextShown = new(), OnEndTextShown = new();

    public void ShowStartingText()
    {
        isEnding = false;
        StartEndTextPanel.ShowStartText();
        Hub.ChangeBGAudioVolume(true);
    }

    /// <summary>The level is over but for the reading.</summary>
    public void ShowEndingText()
    {
        isEnding = true;
        Hub.TimerManager!.EndPlay();
        StartEndTextPanel.ShowEndText();
    }

    private void BeginStory()
    {
        var data = SaveManager.LevelData;
        if (HasStartingText && !data.isStartTextShown && !data.isEndTextShown)
            ShowStartingText();
    }

    private void CloseStory()
    {
        StartEndAudioManager?.StartPlayingAudio(0);
        StartEndTextPanel.HideStartEndText();
        var data = SaveManager.LevelData;
        if (isEnding)
            data.isEndTextShown = true;
        else
            data.isStartTextShown = true;
        Hub.Save();
        if (!isEnding)
            Hub.ChangeBGAudioVolume(false);
        (isEnding ? OnEndTextShown : OnStartTextShown).Raise();
    }
}
