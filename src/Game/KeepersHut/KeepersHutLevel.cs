using BrindleCove.Engine;
using Pell_Common;

namespace BrindleCove.Game.KeepersHut;

/// <summary>What the framework leaves to this level. Each step is one method, which serves the player and the return to a saved level.</summary>
[RunOrder(RunOrder.LevelScript)]
public sealed class KeepersHutLevel : LevelComponent
{
    public const string BoxOpen = "Box Open", CrateEmpty = "Crate Empty";

    private const string LogRead = "Log Read", ChartSeen = "Chart Seen", ClockworkRuns = "Clockwork Runs", LensClean = "Lens Clean", LampLit = "Lamp Lit";
    /// <summary>Hints that are completed here and not by a touch: it might be the last thing before the player leaves.</summary>
    public const int LogHint = 5, ChartHint = 20, CrateHint = 21;

    private const int Weight = 1, WeightInCrate = 1;

    /// <summary>The lock of the iron box, which has two clues.</summary>
    public BaseNumberSolving? Box;

    public HiddenGameManager? Crate;

    /// <summary>A marker for each thing in the crate, in their order.</summary>
    public List<string> Finds = [];

    public BaseHiddenObjectManager? Bag;
    public HiddenObjectItemPlayAnimation? Lens;

    public InteractionState BoxOpened = new(), CrateEmptied = new(), ClockworkMended = new();

    protected override void Started()
    {
        On(LogRead, ReadLog);
        On(ChartSeen, SeeChart);
        On(BoxOpen, OpenBox);
        for (var i = 0; i < Finds.Count; i++)
        {
            if (Has(Finds[i]))
                Crate!.LoadOnSplitObjectCollected(i % 3, i / 3);
        }
        On(CrateEmpty, EmptyCrate);
        On(ClockworkRuns, MendClockwork);
        On(LensClean, () => Lens!.Animations.AnimationTypes.ForEach(step => step.SetCompletedState()));
        if (Hub.AnimationManager!.FindAnimations(0)!.IsDone)
            OpenStairs();
        On(LampLit, LightLamp);
    }

    public void ReadLog()
    {
        Mark(LogRead);
        Box!.ClueViewed(0);
        Hub.BaseHintManager!.CompleteGivenHints(LogHint);
    }

    public void SeeChart()
    {
        Mark(ChartSeen);
        Box!.ClueViewed(1);
        Hub.BaseHintManager!.CompleteGivenHints(ChartHint);
    }

    public void OpenBox() => BoxOpened.SetInteractionState();

    public void EmptyCrate()
    {
        CrateEmptied.SetInteractionState();
        Bag!.AddAllHiddenObjectToUI();
        Hub.BaseHintManager!.CompleteGivenHints(CrateHint);
        var things = Hub.InventoryObjectManager!;
        if (things.FindInventoryObjectCollectable(Weight, WeightInCrate) is { IsCollected: false })
            things.MoveInventoryObjectToSlot(Weight, WeightInCrate);
    }

    public void MendClockwork()
    {
        Mark(ClockworkRuns);
        ClockworkMended.SetInteractionState();
    }

    /// <summary>There is something for the bag to do here until the lens is clean.</summary>
    public void LookAtLens()
    {
        if (!Has(LensClean))
            Bag!.HiddenObjectBagManager!.OnHiddenPageProcessStarted();
    }

    public void LeaveLens() => Bag!.HiddenObjectBagManager!.OnHiddenBagProcessCompleted();

    public void CleanLens()
    {
        Mark(LensClean);
        LeaveLens();
    }

    public void OpenStairs() => Hub.TaskManager!.ShowTaskCompleted(0, 1);

    public void LightLamp()
    {
        Mark(LampLit);
        if (Hub.TaskManager!.IsTaskShown.TrueForAll(isShown => isShown))
            Hub.CompleteLevel();
        else
            Hub.TaskManager.ShowTaskCompleted(1, -1);
    }

    private void On(string marker, Action step)
    {
        if (Has(marker))
            step();
    }

    private void Mark(string marker) => Hub.AddCustomStringToSaveData(marker);

    private static bool Has(string marker) => SaveManager.LevelData.customSave.Contains(marker);
}
