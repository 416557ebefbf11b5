using BrindleCove.Engine;
using Orvel_Kestrin;

namespace Pell_Common;

/// <summary>
/// A picture in which things are hidden, and the list of them, all at once or group by group. The level's script remembers what was
/// found and puts it back when it resumes.
/// </summary>
public sealed class HiddenGameManager : LevelComponent
{
    private const float CheckSeconds = 1.1f, FinishSeconds = 2;
    private const int FoundClip = 1;

    private bool isOver, isLeft;

    /// <summary>Number of the scene within its level, from 1; requests for help carry it.</summary>
    public int HiddenGameUniqueID = -1;

    public List<HiddenGameObjects> HiddenGameObjects = [];
    public BaseHiddenGameHintManager? BaseHiddenGameHintManager;
    public ValueCountButton HiddenGameHintText = new(), HiddenGameSkipText = new();
    public PushButton? SkipButton, BackButton, HintButton;

    /// <summary>The list.</summary>
    public SceneObject? HiddenObjectPanel;

    /// <summary>Shows how many more clicks may miss.</summary>
    public SceneObject? ClickCountPanel;

    // Shown while the scene is open: the picture, what shows it, its buttons, and what catches clicks that miss
    public SceneObject? HiddenGame, HiddenGameCamera, HiddenGameCanvas, HiddenGameClickBlock;

    /// <summary>Things to find.</summary>
    public int MaxCount = 12;

    /// <summary>The marker of a scene in which everything was found.</summary>
    public string HiddenGameCompletedSaveString = "";

    /// <summary>Groups that are searched for one after the other; without any, everything at once.</summary>
    public List<HiddenGameSplits> HiddenGameSplits = [];

    /// <summary>Shown when everything was found. Its buttons go on by <see cref="ShowDirectCollect"/>.</summary>
    public SceneObject? CollectObjectPanel;

    public SceneEvent OnOpened = new(), OnCompleted = new(), OnClosed = new();

    /// <summary>Clip 0 is the click of its buttons, clip 1 is heard when a thing is found.</summary>
    public AudioManager? AudioManager;

    /// <summary>A view in which the player can look closer.</summary>
    public PellScrollRect? HiddenGameScrollRect;

    /// <summary>The picture, and how it looks to a player who has finished the level before.</summary>
    public SceneObject? Ground, GroundNextTime;

    [Runtime] public int CurrentCount { get; private set; }
    [Runtime] public int CurrentSplit { get; private set; }

    protected override void Created()
    {
        if (GroundNextTime is not null && Hub.WasFinishedBefore)
            LayAnew();
        BeginSearch();
    }

    /// <summary>Who plays a level again finds everything in another place.</summary>
    private void LayAnew()
    {
        Ground!.Get<Image>()!.Picture = GroundNextTime!.Get<Image>()!.Picture;
        foreach (var thing in HiddenGameObjects)
        {
            LayAs(thing.HiddenGameObject, thing.NextTime);
            LayAs(thing.Whole, thing.WholeNextTime);
        }
    }

    private static void LayAs(SceneObject? here, SceneObject? there)
    {
        if (here is null || there is null)
            return;
        here.Get<Image>()!.Picture = there.Get<Image>()!.Picture;
        (here.Box!.Size, here.Box.Offset) = (there.Box!.Size, there.Box.Offset);
    }

    protected override void Enabled()
    {
        HiddenGameScrollRect?.OnPinchZoom += HideHintGameObject;
        RevertPellScrollRectScale();
    }

    protected override void Disabled()
    {
        HiddenGameScrollRect?.OnPinchZoom -= HideHintGameObject;
        RevertPellScrollRectScale();
    }

    protected override void Started()
    {
        BackButton?.Clicked.Add(OnClickBackButton);
        SkipButton?.Clicked.Add(OnClickSkipButton);
    }

    // ---- coming and going

    /// <summary>Not again once the player has found all and gone on: what opened it may still be there for a moment.</summary>
    public void HiddenGameOpen()
    {
        if (isLeft)
            return;
        OnOpened.Raise();
        SetShown(true);
        if (CurrentCount == MaxCount)       // a level may ask for fewer things than when this was saved
            After(CheckSeconds, CheckAllHiddenGameObjectCollected);
    }

    public void HiddenGameClose()
    {
        OnClosed.Raise();
        SetShown(false);
    }

    private void SetShown(bool value)
    {
        Hub.Answer();
        foreach (var part in new[] { HiddenGame, HiddenGameCamera, HiddenGameCanvas, HiddenGameClickBlock })
            part?.SelfShown = value;
        RevertPellScrollRectScale();
        Hub.ChangeBGAudioVolume(value);
    }

    public void OnClickBackButton()
    {
        OnClickSkipButton();
        HiddenGameClose();
        Hub.BackToRoom();
    }

    /// <summary>The skip itself comes once it is granted.</summary>
    public void OnClickSkipButton()
    {
        AudioManager?.StartPlayingAudio(0);
        HideHintGameObject();
    }

    public void HideHintGameObject() => BaseHiddenGameHintManager?.HideHintGameObject();
    public void RevertPellScrollRectScale() => HiddenGameScrollRect?.RevertPinchZoom();

    // ---- finding

    public void OnHiddenObjectCollected(int index)
    {
        if (HiddenGameObjects.ElementAtOrDefault(index) is { } thing)
            Find(thing);
    }

    /// <summary>The same by the thing's place in the group that is searched for.</summary>
    public void OnHiddenObjectSplitCollected(int index)
    {
        var split = HiddenGameSplits[CurrentSplit];
        Find(ThingsOf(split)[index]);
        if (++split.collectCount == split.HiddenGameObjectIndex.Count)
            After(CheckSeconds, OnCurrentSplitCompleted);
    }

    private void Find(HiddenGameObjects thing)
    {
        Hub.Answer();
        thing.FlyToList();
        AudioManager?.StartPlayingAudio(FoundClip);
        HideHintGameObject();
        // Who leaves right now has found everything all the same.
        if (++CurrentCount == MaxCount)
            Hub.AddCustomStringToSaveData(HiddenGameCompletedSaveString);
        After(CheckSeconds, CheckAllHiddenGameObjectCollected);
    }

    public void OnCurrentSplitCompleted()
    {
        ThingsOf(HiddenGameSplits[CurrentSplit++]).ForEach(thing => thing.AlphaSlotObject?.Hide());
        OpenSplit();
    }

    private void OpenSplit()
    {
        if (CurrentSplit < HiddenGameSplits.Count)
            ThingsOf(HiddenGameSplits[CurrentSplit]).ForEach(thing => thing.SetWanted(true));
    }

    private List<HiddenGameObjects> ThingsOf(HiddenGameSplits split) => split.HiddenGameObjectIndex.ConvertAll(index => HiddenGameObjects[index]);

    // ---- everything was found

    public void CheckAllHiddenGameObjectCollected()
    {
        if (isOver || CurrentCount != MaxCount)
            return;
        isOver = true;
        Hub.AddCustomStringToSaveData(HiddenGameCompletedSaveString);
        HideHintGameObject();
        ShowSearch(false);
    }

    private void ShowSearch(bool value)
    {
        CollectObjectPanel?.SelfShown = !value;
        foreach (var part in new[] { SkipButton?.Object, BackButton?.Object, HintButton?.Object, HiddenObjectPanel, ClickCountPanel })
            part?.SelfShown = value;
    }

    /// <summary>The player goes on from the panel, after a while in which the level may show what happens.</summary>
    public void ShowAllObjectMoveAnimation()
    {
        LeavePanel();
        After(FinishSeconds, Complete);
    }

    /// <summary>The player goes on from the panel.</summary>
    public void ShowDirectCollect()
    {
        LeavePanel();
        Complete();
    }

    private void LeavePanel()
    {
        AudioManager?.StartPlayingAudio(0);
        CollectObjectPanel?.Hide();
    }

    private void Complete()
    {
        isLeft = true;
        OnCompleted.Raise();
        HiddenGameClose();
    }

    public void HiddenGameSkip()
    {
        CurrentCount = MaxCount;
        CheckAllHiddenGameObjectCollected();
    }

    // ---- anew, and as it was

    public void HiddenGameReset()
    {
        HideHintGameObject();
        BaseHiddenGameHintManager?.StartAnew();
        Cancel(OnCurrentSplitCompleted);
        (CurrentCount, CurrentSplit, isOver, isLeft) = (0, 0, false, false);
        ShowSearch(true);
        HiddenGameObjects.ForEach(thing => thing.PutBack());
        HiddenGameSplits.ForEach(split => split.collectCount = 0);
        BeginSearch();
    }

    private void BeginSearch()
    {
        HiddenGameObjects.ForEach(thing => thing.SetWanted(HiddenGameSplits.Count == 0));
        OpenSplit();
    }

    /// <summary>Puts a thing back that was found before the level was left.</summary>
    public void LoadOnObjectCollected(int index) => Restore(HiddenGameObjects[index]);

    /// <summary>The same by its place in a group. Groups follow each other as they did in play.</summary>
    public void LoadOnSplitObjectCollected(int index, int splitIndex)
    {
        var split = HiddenGameSplits[splitIndex];
        Restore(ThingsOf(split)[index]);
        if (++split.collectCount == split.HiddenGameObjectIndex.Count)
            OnCurrentSplitCompleted();
    }

    private void Restore(HiddenGameObjects thing)
    {
        CurrentCount++;
        thing.SetFound();
        BaseHiddenGameHintManager?.Find(thing);
    }
}
