using BrindleCove.Engine;
using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_25;

/// <summary>The last morning: Father drives home by the road, and Velmira needs a shorter way. Steps and pieces count from 1.</summary>
public sealed class LevelManager_25 : LevelScript
{
    /// <summary>Markers that scene and script share. Saves hold their values, so these never change.</summary>
    public const string NoonBoardSolved = "SolvingBg_5Completed", PlatesBoardSolved = "SolvingBg_2Completed",
        PairsSolved = "Puzzle1Completed", WaitingLockSolved = "NumSolvingBg_2Completed", SearchDone = "HiddenGameCompleted",
        FootprintsBoardSolved = "SolvingBg_1Completed", LikesLockSolved = "NumSolvingBg_4Completed",
        ChaptersLockSolved = "NumSolvingBg_3Completed";

    private const int ShutterHall = 1, ControlRoom = 3;
    private const int Pillar = 16;
    private const int ShutterRises = 50;
    private const int Notes = 10, Pedal = 39;
    private const int CageWindowSteps = 2, CupboardOpens = 8, PillarOpens = 10, WinchSteps = 15, PictureSteps = 19, RoundLockerOpens = 23, TruckWakes = 35, RedBoxOpens = 42;
    private const int SeeTailgate = 9, WipeFootprints = 35, SearchToolCage = 36, SeeShadows = 58, OpenShadowLock = 61, SeePostcard = 68, TurnPlates = 69, ReadOctopusCard = 86,
        ReadOpenBook = 88, OpenChapterLock = 90, TakeNotes = 99, ReadBirdFolder = 100, ReadNightWatch = 101, OpenLikesLock = 105, SetNoon = 125, FenceWithMaltrave = 143,
        AskTheGorilla = 150, FindPairs = 155;

    private const string HasMet = "AtTheGate", HasAsked = "OnEndReached";

    /// <summary>All pictures of the end but the last.</summary>
    private static readonly string[] SeenPictures = ["OneParachute", "SelaWakes", "LongTable", "OnEndText"];

    public BaseLevelManager BaseLevelManager = null!;

    /// <summary>The locks of winch and red box.</summary>
    public BaseNumberSolving Bg_3NumSolving = null!, Bg_4NumSolving = null!;

    public HiddenGameManager hiddenGameManager = null!;

    /// <summary>Leads to the tool cage.</summary>
    public SceneObject VantelWindowButton = null!;

    /// <summary>Six things out of the tool cage go home, too.</summary>
    public InteractionState CageIsEmpty = new();

    /// <summary>The first words, and what is told on the way: the truck coughs, all roll down to the shutters, Father drives off, he is seen from the lift, Maltrave bars the gate, he asks, the cove answers.</summary>
    public SceneObject startingCanvas = null!, StartingScene = null!, Ramp = null!, Farewell = null!, SCBmiddleScene = null!, AtTheGate = null!, Question = null!, Flare = null!;

    /// <summary>The pictures of the end, in their order.</summary>
    public List<SceneObject> Ending = [];

    /// <summary>A question turns the flask gold, and opens the gate.</summary>
    public InteractionState TurnsGold = new();
    public SceneObject Platform = null!;

    /// <summary>Lights below the mist, and the lighthouse among them.</summary>
    public SceneObject CoveIsLit = null!;

    /// <summary>From then on one can jump.</summary>
    public SceneObject WayHome = null!;

    protected override BaseLevelManager Hub => BaseLevelManager;

    protected override void Restore(RestoreRows rows)
    {
        rows.On("StartGame", unless: "GameStart", StartGame);
        rows.On("GameStart", GameStart);
        rows.On(FootprintsBoardSolved, SolvingBg_1Completed);
        rows.Finds(hiddenGameManager);
        rows.On(SearchDone, CollectitemHiddenGame);
        rows.On("BatterDroppedInTruck", BatterDroppedInTruck);
        rows.On("ShowTask1Completed", ShowTask1Completed);
        rows.On("DriveDown", unless: "AtTheShutters", DriveDown);
        rows.On(PairsSolved, PuzzleCompleted);
        rows.On("Solving2Clue", Solving2Clue);
        rows.On(WaitingLockSolved, NumSolvingBg_2Completed);
        rows.On(PlatesBoardSolved, SolvingBg_2Completed);
        rows.On("LeverPulled", LeverPulled);
        rows.On("SayGoodbye", unless: "ShowTask2Completed", SayGoodbye);
        rows.On("ShowTask2Completed", ShowTask2Completed);
        rows.On("Solving3Clue", Solving3Clue);
        rows.On(ChaptersLockSolved, NumSolvingBg_3Completed);
        rows.On("SBCmiddelScene", unless: "SBCmiddelSceneCompleted", bg3bg4);
        rows.On("OctopusLikes", OctopusLikes);
        rows.On("BirdLikes", BirdLikes);
        rows.On("GorillaLikes", GorillaLikes);
        rows.On(LikesLockSolved, NumSolvingBg_4Completed);
        rows.On("ShowTask3Completed", ShowTask3Completed);
        rows.On("MinigameCompleted", MinigameCompleted);
        rows.On(NoonBoardSolved, SolvingBg_5Completed);
        rows.On("DropflarGun", unless: "ShowTask4Completed", DropflarGun);
        rows.On("ShowTask4Completed", unless: "OnEndScene", ShowTask4Completed);
        rows.On("Jump", unless: "OnEndScene", Jump);
        rows.On("OnEndScene", OnEndScene);
    }

    // ---- the opening

    public void StartGame()
    {
        Mark("StartGame");
        Hide(startingCanvas);
        Show(StartingScene);
    }

    public void GameStart()
    {
        Mark("GameStart");
        Hide(startingCanvas, StartingScene);
        Hub.TaskManager!.JustShowTask();
    }

    // ---- the truck bay

    public void TracksSeen() => HintDone(SeeTailgate);
    public void SolvingBg_1Completed() => Release(WipeFootprints, CageWindowSteps, 3);

    public void CollectitemHiddenGame()
    {
        Mark(SearchDone);
        HintDone(SearchToolCage);
        Hide(VantelWindowButton);
        Apply(CageIsEmpty);
        CloseZoom();
        Collect(Pedal);
    }

    /// <summary>The gorilla was asked. He doesn't want to stop.</summary>
    public void BatterDroppedInTruck()
    {
        Mark("BatterDroppedInTruck");
        HintDone(AskTheGorilla);
        Caption("Pell_L25_Inter_15");
        Play(TruckWakes, 1);
    }

    public void ShowTask1Completed() => FinishTask("ShowTask1Completed", 0.5f, 0, 1);

    /// <summary>The truck is awake. So it drives.</summary>
    public void DriveDown()
    {
        Mark("DriveDown");
        Show(Ramp);
    }

    public void ArriveAtShutters()
    {
        Mark("AtTheShutters");
        LeaveStage(Ramp, ShutterHall);
    }

    // ---- the shutter hall

    public void PuzzleCompleted()
    {
        Mark(PairsSolved);
        HintDone(FindPairs);
        Reveal(PillarOpens, 1);
        OpenZoom(Pillar, 0.1f);
    }

    /// <summary>The shadows are as tall as houses: the lock doesn't wait until somebody goes nearer.</summary>
    public void Solving2Clue()
    {
        Mark("Solving2Clue");
        HintDone(SeeShadows);
    }

    public void NumSolvingBg_2Completed() => Release(OpenShadowLock, CupboardOpens, 1);
    public void PostcardSeen() => HintDone(SeePostcard);
    public void SolvingBg_2Completed() => Release(TurnPlates, PictureSteps, 1);

    /// <summary>The shutter is seen from the hall.</summary>
    public void LeverPulled()
    {
        Mark("LeverPulled");
        Play(ShutterRises, 1);
    }

    /// <summary>Seven cards are delivered by hand.</summary>
    public void SayGoodbye()
    {
        Mark("SayGoodbye");
        Watch(0.8f, () => Show(Farewell));
    }

    public void ShowTask2Completed()
    {
        Hide(Farewell);
        FinishTask("ShowTask2Completed", 0.5f, 1, 2);
    }

    // ---- the store and the control room

    public void Solving3Clue() => SeeClue("Solving3Clue", Bg_3NumSolving, 0, ReadOpenBook);
    /// <summary>Who knows the story needn't look it up.</summary>
    public void NumSolvingBg_3Completed()
    {
        HintDone(ReadOpenBook);
        Release(OpenChapterLock, WinchSteps, 1);
    }

    public void bg3bg4()
    {
        Mark("SBCmiddelScene");
        Show(SCBmiddleScene);
    }

    public void SBCmiddelSceneCompleted()
    {
        Mark("SBCmiddelSceneCompleted");
        LeaveStage(SCBmiddleScene, ControlRoom);
    }

    public void OctopusLikes() => SeeClue("OctopusLikes", Bg_4NumSolving, 0, ReadOctopusCard);
    public void BirdLikes() => SeeClue("BirdLikes", Bg_4NumSolving, 1, ReadBirdFolder);
    public void GorillaLikes() => SeeClue("GorillaLikes", Bg_4NumSolving, 2, ReadNightWatch);

    public void NumSolvingBg_4Completed()
    {
        HintDone(ReadOctopusCard, TakeNotes, ReadBirdFolder, ReadNightWatch);
        Release(OpenLikesLock, RedBoxOpens, 1);
        Take(Notes);
    }

    public void ShowTask3Completed() => FinishTask("ShowTask3Completed", 0.5f, 2, 3);

    // ---- the cliff

    public void MeetMaltrave()
    {
        if (!Has(HasMet))
            Show(AtTheGate);
    }

    public void EndMeeting()
    {
        Mark(HasMet);
        Hide(AtTheGate);
    }

    /// <summary>Until he has asked, that is seen again.</summary>
    public void MinigameCompleted()
    {
        Mark("MinigameCompleted");
        HintDone(FenceWithMaltrave);
        Apply(TurnsGold);
        if (Has(HasAsked))
            OnEndReached();
        else
            Show(Question);
    }

    public void OnEndReached()
    {
        Mark(HasAsked);
        Hide(Question);
        Show(Platform);
    }

    public void SolvingBg_5Completed() => Release(SetNoon, RoundLockerOpens, 1);

    /// <summary>She asks the whole cove.</summary>
    public void DropflarGun()
    {
        Mark("DropflarGun");
        Watch(1, () => Show(Flare));
    }

    public void EndFlare()
    {
        Hide(Flare);
        ShowTask4Completed();
        Caption(Has(NoonBoardSolved) ? "Pell_L25_WayHome" : "Pell_L25_WayDown");
    }

    public void ShowTask4Completed()
    {
        Show(CoveIsLit, WayHome);
        FinishTask("ShowTask4Completed", 0.5f, 3);
    }

    /// <summary>One parachute, and two who have to ask each other how it works.</summary>
    public void Jump()
    {
        Mark("Jump");
        Watch(0.7f, OnEndScene);
    }

    // ---- the end

    /// <summary>Whoever left meanwhile goes on with the same picture.</summary>
    public void OnEndScene()
    {
        Mark("OnEndScene");
        Hide(Ending);
        Show(Ending[Count(SeenPictures)]);
    }

    public void NextPicture()
    {
        if (Nth(SeenPictures) > 0)
            OnEndScene();
        else
            EndLevel();
    }
}
