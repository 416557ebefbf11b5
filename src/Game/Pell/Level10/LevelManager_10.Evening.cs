using BrindleCove.Engine;
using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_10;

// Coffee in the bedroom, toast in the breakfast room.
public sealed partial class LevelManager_10
{
    private const int Receiver = 7, SmallTable = 8, Sideboard = 12, SideboardLock = 13;
    private const int Pot = 2;
    private const int WaiterAtTheDoor = 0, CoffeeMachineSteps = 1, ReceiverAnswers = 3, SideboardOpens = 23;
    private const int DialRoomService = 9, OpenSideboardLock = 43;
    private const float CallSeconds = 4.4f;
    private const string MachineOpen = "Make CoffeProcess To Order";

    private static readonly string[] OtherServices = ["5012", "5025", "5037", "5066", "5091"];
    private static readonly string[] CoffeeSteps = ["Coffe Process Count 1", "Coffe Process Count 2", "Coffe Process Count 3"];

    /// <summary>It says that the number of the room service is still missing.</summary>
    public SceneObject bg1_solvingBlockText = null!;

    public SolvingManager telephoneSolvingManager = null!;

    /// <summary>What is dialled.</summary>
    public CodeBoard Calls = null!;

    /// <summary>The lid of the coffee machine.</summary>
    public SceneObject coffeMachineCloseBtn = null!;

    /// <summary>Opens the lock of the sideboard.</summary>
    public SceneObject solvingBtn = null!;

    private void RestoreEvening(RestoreRows rows)
    {
        rows.On(TelephonePadSolved, BG1_MobileSolvingComplete);
        rows.On(MachineOpen, BG1_MakeCoffeProcessToOrder);
        rows.OnAny(CoffeeSteps, IncreaseCoffeProcessCount);
        rows.OnAny(["BG2_SolvingComplete", HatKeypadSolved], BG2_SolvingComplete);
    }

    // ---- room service

    /// <summary>The house has other numbers. Who has ordered his coffee may try them all.</summary>
    public void BG1_MobileSolvingComplete()
    {
        Calls.IsWon = telephoneSolvingManager.CanShowSolvingCanvas = false;
        if (!IsRestoring && IsDone(ReceiverAnswers, 0))
        {
            Caption("Pell_L10_Service_Again");
            Calls.ResetBoard();
            return;
        }
        HintDone(DialRoomService);
        Hide(bg1_solvingBlockText);
        OpenZoom(Receiver);
        Reveal(ReceiverAnswers, 0);
        After(CallSeconds, BG1_CallWaiter);
    }

    /// <summary>Each number on the card of the house has an answer of its own.</summary>
    public void AnswerWrongNumber() => Hub.ShowAlphaText(OtherServices.Contains(Calls.Code) ? $"Pell_L10_Service_{Calls.Code}" : "Pell_L10_Inter_68");

    private void BG1_CallWaiter()
    {
        CloseZoom();
        Play(WaiterAtTheDoor, 0);
    }

    // ---- a coffee

    /// <summary>Its doors are open: what it lacks can come in any order.</summary>
    public void BG1_MakeCoffeProcessToOrder()
    {
        Mark(MachineOpen);
        Sequence(CoffeeMachineSteps).FollowOrder = false;
    }

    /// <summary>With coffee, water and a filter in it, the machine can be shut.</summary>
    public void IncreaseCoffeProcessCount()
    {
        if (Nth(CoffeeSteps) < CoffeeSteps.Length)
            return;
        Mark("Coffe Machine Close Btn On");
        Show(coffeMachineCloseBtn);
    }

    public void BG1_MakeDrinkCoffe()
    {
        ClosePanel();
        Take(Pot);
        OpenZoom(SmallTable, 0.3f);
    }

    // ---- a toast

    public void BG2_SolvingComplete()
    {
        Mark("BG2_SolvingComplete");
        HintDone(OpenSideboardLock);
        Hide(solvingBtn);
        Untappable(SideboardLock);
        OpenIn(Sideboard, SideboardOpens);
    }
}
