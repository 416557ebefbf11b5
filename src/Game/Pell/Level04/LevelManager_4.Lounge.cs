using BrindleCove.Engine;
using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_4;

// The lounge: the Director lies on the key. Either he gets his dinner early, or a net goes under him.
public sealed partial class LevelManager_4
{
    private const int AnglersCabinet = 21;
    private const int TankSteps = 22, Knock = 1, KeyIsFree = 2, CabinetOpens = 18, DoorOf48 = 20;
    private const int OpenAnglersLock = 72, StowLuggage = 81, ThinkAboutWays = 87;

    public DynamicGameplayManager dynamicGameplayManager = null!;

    /// <summary>Asks what to do about him.</summary>
    public SceneObject afterSelectDynamicOption = null!;

    /// <summary>What belongs to one way only, and what lies in its place until then.</summary>
    public InteractionState optionA = new(), optionB = new();

    /// <summary>How each way ends the level's count of steps.</summary>
    public int StepsWithSteak, StepsWithNet;

    /// <summary>The luggage stands on its trolley, and the door can be reached.</summary>
    public InteractionState DoorIsFree = new();

    private void RestoreLounge(RestoreRows rows)
    {
        rows.On("OptionA", SelectOptionA);
        rows.On("OptionB", SelectOptionB);
        rows.On(AnglerKeypadSolved, BG4_SolvingSolved);
        rows.On(SuitcaseBoardSolved, BG4_PuzzleCompleted);
    }

    public void ShowDynamicPopUp()
    {
        if (Count("OptionA", "OptionB") == 0)
            dynamicGameplayManager.ShowDynamicGameplayPopUp();
    }

    /// <summary>The whole floor waits for the answer: whoever turns away from him is asked, too.</summary>
    public void TurnFromDirector()
    {
        if (IsDone(TankSteps, Knock))
            ShowDynamicPopUp();
    }

    public void SelectOptionA() => Choose("OptionA", optionA, StepsWithSteak, "Pell_L4_OptionA");
    public void SelectOptionB() => Choose("OptionB", optionB, StepsWithNet, "Pell_L4_OptionB");

    private void Choose(string marker, InteractionState way, int steps, string plan)
    {
        Mark(marker);
        HintDone(ThinkAboutWays);
        Hide(afterSelectDynamicOption);
        Apply(way);
        Hub.ProgressManager!.totalObjectCount = steps;
        Caption(plan);
    }

    /// <summary>He sails over to his dinner, or doesn't even look up.</summary>
    public void BG4_FishTankAnimation() => Play(TankSteps, KeyIsFree);

    public void BG4_SolvingSolved()
    {
        HintDone(OpenAnglersLock);
        Reveal(CabinetOpens, 0);
        OpenZoom(AnglersCabinet, animate: false);
    }

    public void BG4_PuzzleCompleted()
    {
        Mark(SuitcaseBoardSolved);
        HintDone(StowLuggage);
        Apply(DoorIsFree);
        AllowDrop(DoorOf48, 0);
    }
}
