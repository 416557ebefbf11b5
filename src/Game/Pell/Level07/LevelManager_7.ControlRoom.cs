using BrindleCove.Engine;
using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_7;

// The control room: a door that looks, and a shaft beside it.
public sealed partial class LevelManager_7
{
    private const int LockerDoor = 8, CaseLid = 11, RecorderLid = 13, Drawer = 32, ShaftFlap = 31, Latch = 14, WardDoor = 34;
    private const int Ward = 2;
    private const int WakeDormice = 24, SignIn = 26, OpenClipsLock = 103;

    /// <summary>Its close-up closes before the door moves.</summary>
    private const float LatchSeconds = 1.5f;

    /// <summary>Things of the room that only the door asks for.</summary>
    private static readonly int[] Borrowed = [FoldingChair, SecondCard, MusicCase];

    /// <summary>Nine screens wake.</summary>
    public SceneObject CutScene2 = null!;

    /// <summary>The computer is open: now it shows a plan.</summary>
    public InteractionState LoggedIn = new();

    /// <summary>The short way leads through the shaft, the long one through the door.</summary>
    public InteractionState ShaftChosen = new(), DoorChosen = new();

    /// <summary>Steps of the whole level on each way.</summary>
    public int StepsWithShaft, StepsWithDoor;

    /// <summary>On hands and knees.</summary>
    public SceneObject ShaftScene = null!;

    /// <summary>The last few feet below the eye.</summary>
    private const float CrawlSeconds = 0.9f;

    /// <summary>The grille is off.</summary>
    public InteractionState ShaftOpen = new();

    /// <summary>The offer to bring the dormice to bed in time.</summary>
    public PuzzleChallengeScript Challenge = null!;

    private void RestoreControlRoom(RestoreRows rows)
    {
        rows.On("Challenge", AskedForChallenge);
        rows.On(DormiceBoardSolved, PuzzleCompletedBG2);
        rows.On("Solving3ClueViewed", Solving3ClueViewed);
        rows.On(MoonPadSolved, ComputerSystemCompletedBG2);
        rows.On("OptionA", OptionA);
        rows.On("OptionB", OptionB);
        rows.On("DynamicFalseBG2", DynamicFalseBG2);
        rows.On("In The Shaft", unless: "Out Of The Shaft", CrawlThroughTheShaft);
        rows.OnAny(["Accesscard1BG2", "Accesscard2BG2"], AccesscardAnimationBG2);
        rows.On(FaceKeypadSolved, Solving1CompletedBG2);
        rows.On(SongKeypadSolved, BG2BoxSolvingCompleted);
        rows.Always(OpenTheLatchedDoor);
    }

    /// <summary>Nobody comes in twice.</summary>
    public void CutSceneInvoke()
    {
        Mark("SecondCutSceneOn");
        Show(CutScene2);
    }

    public void SecondCutSceneOff()
    {
        Mark("SecondCutSceneOff");
        Hide(CutScene2);
        BGDoorOpen();
    }

    // ---- recorder and computer

    public void AskedForChallenge() => Asked("Challenge", Challenge);

    public void PuzzleCompletedBG2()
    {
        Mark(DormiceBoardSolved);
        HintDone(WakeDormice);
        Play(RecorderLid, 1);
    }

    public void Solving3ClueViewed() => SeeClue("Solving3ClueViewed", moons, unknownMoons);

    public void ComputerSystemCompletedBG2()
    {
        Solved(SignIn);
        Hide(unknownMoons);
        Take(SleepRecorder);
        Apply(LoggedIn);
        OpenZoom(Plan, 0.3f, animate: false);
    }

    // ---- into the ward: through the air shaft, or through the door

    public void OptionA()
    {
        Choose(new("OptionA") { HintsDone = [28, 31, 32, 34, 49], Total = StepsWithShaft });
        Apply(ShaftChosen);
        OpenZoom(AirShaft, 0.5f);
    }

    public void OptionB()
    {
        Choose(new("OptionB") { HintsDone = [28], Total = StepsWithDoor });
        Apply(DoorChosen);
        CloseZoom(0.3f);
        After(1, () => Caption("Pell_L7_ADoorThatLooks"));
    }

    public void DynamicFalseBG2()
    {
        Mark("DynamicFalseBG2");
        HintDone(OpenClipsLock);
        Apply(ShaftOpen);
        CloseZoom(0.2f);
        After(0.7f, () => Play(ShaftFlap, 0));
    }

    public void TellWhatStays()
    {
        if (Array.Exists(Borrowed, item => Hub.InventoryObjectManager!.FindPiece(item) is { InventoryItem.IsHeld: true }))
            Caption("Pell_L7_ShaftIsNarrow");
    }

    /// <summary>Past the eye, and on towards a red light. What was only borrowed stays in the room.</summary>
    public void CrawlThroughTheShaft()
    {
        Mark("In The Shaft");
        Array.ForEach(Borrowed, Take);
        After(CrawlSeconds, () => Show(ShaftScene));
    }

    public void LeaveTheShaft()
    {
        Mark("Out Of The Shaft");
        CloseZoom();
        Background(Ward);
        Hide(ShaftScene);
        BG3ButtonClick();
    }

    // ---- a door that looks

    /// <summary>It opens in the room, where the player can see it.</summary>
    public void LiftTheLatch() => After(LatchSeconds, () => Play(WardDoor, 0));

    private void OpenTheLatchedDoor()
    {
        if (IsDone(Latch, 3))
            Play(WardDoor, 0);
    }

    public void Accesscard1BG2()
    {
        Mark("Accesscard1BG2");
        AccesscardAnimationBG2();
    }

    public void Accesscard2BG2()
    {
        Mark("Accesscard2BG2");
        AccesscardAnimationBG2();
    }

    /// <summary>With both cards in, the drawer below springs open.</summary>
    public void AccesscardAnimationBG2()
    {
        if (Count("Accesscard1BG2", "Accesscard2BG2") < 2)
            return;
        CloseZoom(0.7f);
        After(1.3f, () => Play(Drawer, 0));
    }

    public void Solving1CompletedBG2()
    {
        Mark(FaceKeypadSolved);
        Take(SoupList);
        Reveal(LockerDoor, 0);
        OpenZoom(Locker, 0.3f, animate: false);
    }

    public void BG2BoxSolvingCompleted()
    {
        Mark(SongKeypadSolved);
        Take(SongSheet);
        Reveal(CaseLid, 0);
        OpenPanel(Case);
    }
}
