using BrindleCove.Engine;
using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_8;

/// <summary>
/// A garden in a gorge, and a monkey with the brass lock in its arms: it doesn't steal, it trades. Names of steps and markers count the
/// places from 1: the tunnel is BG1, the court BG2, the orchard BG3, the waterfall BG4.
/// </summary>
public sealed partial class LevelManager_8 : LevelScript
{
    /// <summary>Markers that scene and script share. Saves hold their values, so these never change.</summary>
    public const string HookBoardSolved = "Bg2SolvingCompleted", FlowerBoardSolved = "Bg3SolvingDoorOpenAnim",
        GearBoardSolved = "Bg1SuitCase1stPuzzleCompleted", SearchDone = "Pell_L8_HG_Done",
        WinchKeypadSolved = "Bg1SolvingCompleted", BasketBoardSolved = "Bg4BambooSolvingCompleted",
        LeafBoardSolved = "Bg4ColorSolvingDoorOpenAnim", PicnicPlatesSolved = "Bg4PuzzleCompleted",
        SlateChannelsSolved = "Bg4WaterFallAnim";

    private const float CutSceneAfter = 0.6f, StairAfter = 5.2f;
    private const int Monkey = 29, Trade = 35, Stair = 36;

    public BaseLevelManager baseLevelManager = null!;

    /// <summary>The page before the level, and the two cut-scenes at its end.</summary>
    public SceneObject starting = null!, cuttScene1 = null!, cuttScene2 = null!;

    /// <summary>On the way to the waterfall.</summary>
    public SceneObject NextBgBtn = null!;

    /// <summary>The monkey has come down in the basket.</summary>
    public InteractionState MonkeyIsDown = new();

    protected override BaseLevelManager Hub => baseLevelManager;

    protected override void Restore(RestoreRows rows)
    {
        rows.On("LockIsTaken", LockIsTaken);
        RestoreTunnel(rows);
        RestoreCourt(rows);
        RestoreOrchard(rows);
        RestoreWaterfall(rows);
        rows.OnAny(["CageCollect", "FruitCollect"], CageCollectAndFruitCollect);
        RestoreLift(rows);
        rows.On("CuttSceneFirst", unless: "CutSceneFirstOn", CuttSceneFirst);
        rows.On("CutSceneFirstOn", CuttSceneSecond);
    }

    // ---- the monkey

    public void LockIsTaken()
    {
        Mark("LockIsTaken");
        Hide(starting);
        Play(Monkey, 0);
    }

    public void MonkeyHoldsOutHand() => Play(Monkey, 1);

    // ---- what it wants and how it travels

    public void CageCollect() => Mark("CageCollect");

    public void FruitCollect() => Mark("FruitCollect");

    public void CageCollectAndFruitCollect()
    {
        if (Count("CageCollect", "FruitCollect") < 2)
            return;
        Mark("CageCollectAndFruitCollect");
        Caption("Pell_L8_BothReady");
        TellOf(0);
    }

    // ---- the end

    public void CuttSceneFirst()
    {
        Mark("CuttSceneFirst");
        Watch(CutSceneAfter, CuttSceneFirstPlay);
    }

    public void CuttSceneFirstPlay()
    {
        Show(cuttScene1);
        Play(Trade, 0);
    }

    public void ButtonComesDown() => Apply(MonkeyIsDown);

    /// <summary>The lock is back in her hand. The telephone says so, then they climb.</summary>
    public void CuttSceneSecond()
    {
        Mark("CutSceneFirstOn");
        ButtonComesDown();
        Hide(cuttScene1);
        TaskDone(0);
        Watch(StairAfter, CutSceneFirstOn);
    }

    public void CutSceneFirstOn()
    {
        Show(cuttScene2);
        Play(Stair, 0);
    }

    public void OnLevelCompleted() => EndLevel();
}
