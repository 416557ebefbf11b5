namespace Pell_Common;

// What is remembered: the hints that were shown, the steps that are done, and how often changing help was given.
public partial class BaseHintManager
{
    private JSONHint? ShownHints => SaveManager.LevelHintData.JSONShownHint.Find(entry => entry.key == Hub.CurrentLevelName);

    /// <summary>Takes up what was done; called by the hub.</summary>
    public virtual void LoadFromSaveData()
    {
        var data = SaveManager.LevelData;
        foreach (var id in data.completedHints)
        {
            if (GetHintClueObject(id) is { } clue)
                CompleteStep(clue);
        }
        foreach (var id in data.JSONNewHintShown)
            GetHintClueObject(id)?.IsOpenedZS = true;
        foreach (var count in data.JSONIntKeyIntValuesSolvingHintInterChange)
            GetHintClueObject(count.key)?.CustomSolvingHintInterChnageId = count.values.Max();
        foreach (var stage in data.JSONIntKeyIntValueHintInterChange)
            dynamicOrderList.ElementAtOrDefault(stage.key)?.HintInterchangeId = stage.values[^1];
    }

    public void AddShownHints(int id)
    {
        var shown = ShownHints;
        if (shown is null)
            SaveManager.LevelHintData.JSONShownHint.Add(shown = new() { key = Hub.CurrentLevelName });
        if (shown.values.AddOnce(id))
            SaveManager.SaveHintData(Hub.GetFolderName());
    }

    /// <summary>It was finished for good, by itself or with another one.</summary>
    internal bool IsRecordedAsDone(int id) =>
        SaveManager.LevelData.completedHints.Exists(done => GetHintClueObject(done)?.OrderIDs.Contains(id) == true);

    public void AddCompletedHints(int id)
    {
        if (SaveManager.LevelData.completedHints.AddOnce(id))
            Hub.Save();
    }

    /// <summary>A zoom shot has grown out of the clue that the player touched; called by its manager.</summary>
    internal void ZoomShotOpened()
    {
        if (SelectedHint is not { IsOpenedZS: false } clue)
            return;
        clue.IsOpenedZS = true;
        if (SaveManager.LevelData.JSONNewHintShown.AddOnce(clue.UniqueID))
            Hub.Save();
    }

    private void CountSolvingHint(HintClueObjects clue)
    {
        // The second time there is more to learn than the first time: it counts as help anew if the level was left in between.
        if (++clue.CustomSolvingHintInterChnageId > 0)
            AddShownHints(clue.UniqueID);
        if (SaveManager.LevelData.JSONIntKeyIntValuesSolvingHintInterChange.AddOnce(clue.UniqueID, clue.CustomSolvingHintInterChnageId))
            Hub.Save();
    }
}
