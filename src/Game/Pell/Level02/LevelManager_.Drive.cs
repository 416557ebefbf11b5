using BrindleCove.Engine;
using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_2;

// The garage door, the night bell, and the telephone behind its window.
public sealed partial class LevelManager_
{
    private const int Battery = 15, Screwdriver = 20, Bandages = 38;
    private const int BatteryBoxSteps = 3, PlanSteps = 4, BellSteps = 5, GateSteps = 35;
    private const int NightBell = 9, Plan = 7;
    private const int DrawPattern = 43, ReadBookPage = 45;

    private static readonly string[] Batteries = ["BatteryDrop1", "BatteryDrop2", "BatteryDrop3", "BatteryDrop4"];

    public SceneObject BatteryPannelcloseButton = null!;
    public List<SceneObject> M_1SolvingobjectsToDeactivate = [];

    private void RestoreDrive(RestoreRows rows)
    {
        rows.On("PlayGraggeOpenAnimSave", () => Play(GateSteps, 1));
        rows.Always(BatteryPlacement);
        rows.On("AfterBatteryProcessCompleted", AfterScrewTied);
        rows.On("MoblieSolving_1", MoblieSolving_1);
        rows.On("AfterMoblieCollected", AfterMoblieCollected);
    }

    public void PlayGraggeOpenAnimSave() => Mark("PlayGraggeOpenAnimSave");

    public void PlayGraggeOpenAnim()
    {
        ShowTask1Completed();
        Play(GateSteps, 1);
    }

    /// <summary>The lid fits again once all four are in.</summary>
    public void BatteryPlacement()
    {
        if (Count(Batteries) < Batteries.Length || IsDone(BatteryBoxSteps, 7))
            return;
        Show(BatteryPannelcloseButton);
        Caption("Pell_L2_Inter_65");
    }

    /// <summary>Who brings one means all that he has.</summary>
    public void NextBattery()
    {
        var next = Hub.InventoryObjectManager!.FindInventoryObject(Battery)!.Collectables.Find(piece => piece.InventoryItem is { IsHeld: true, IsInUse: false });
        if (next is not null && Count(Batteries) < Batteries.Length)
            Hub.AnimationManager!.Drop(Sequence(BatteryBoxSteps), next.InventoryItem!);
    }

    public void AfterScrewTied()
    {
        Mark("AfterBatteryProcessCompleted");
        Take(Screwdriver);
        AllowDrop(BellSteps, 1);
        Sequence(BellSteps).AnimationTypes[0].LocalizationText = "Pell_L2_Inter_9";      // it blinks again
        OpenZoom(NightBell);
    }

    public void MoblieSolving_1()
    {
        Mark("MoblieSolving_1");
        Hide(M_1SolvingobjectsToDeactivate);
        HintDone(DrawPattern, ReadBookPage);
        Take(Bandages);
        Reveal(BellSteps, 3);
        OpenZoom(NightBell, 0.5f);
    }

    /// <summary>Velmira has the telephone. She takes it again later on, which tells nothing new.</summary>
    public void AfterMoblieCollected()
    {
        if (!IsRestoring && Has("AfterMoblieCollected"))
            return;
        Mark("AfterMoblieCollected");
        ShowTask2Completed();
        Reveal(PlanSteps, 1);
        OpenZoom(Plan, animate: false);
    }
}
