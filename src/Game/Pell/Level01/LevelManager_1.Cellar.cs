using BrindleCove.Engine;
using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_1;

// BG3: the padlock of the fuse locker and the two ways to get it off, the fuses, the wires and the switches.
public sealed partial class LevelManager_1
{
    private const int Gloves = 14;
    private const int WireBox = 14, Locker = 18, Switches = 23, WireBoard = 38;
    private const int OpenBrassBox = 11, SignStrips = 12;
    private const int SwitchBoard = 12, FuseLocker = 13, Dog = 14, SteelCase = 19, BrassBox = 20, Chandelier = 21;
    private const int SetSignStrips = 91, PlugWires = 103, LightLamps = 115, LookAtSwitches = 118;
    private const string PowerIsBack = "AllSwitchTurnOned";

    private static readonly string[] Bolts = ["TapOneHasDropeed", "TapTwoHasDropeed", "TapThreeHasDropeed"];
    private static readonly string[] Fuses = ["FuseDroped1", "BG3WireSolvingWillbeEnable"];
    private static readonly string[] FittedWires = ["BG3WireDrag1", "BG3WireDrag2", "BG3WireDrag3", "BG3WireDragalldragged"];
    private static readonly string[] SwitchesOn = ["TurnOnMainSwitchCount1", "TurnOnMainSwitchCount2", "TurnOnMainSwitchCount3", PowerIsBack];

    private bool isPlaying;

    /// <summary>The dog: a happy bark and a whine.</summary>
    public AudioManager level1Audiomanger = null!;

    public DynamicGameplayManager dynamicGameplayManager = null!;

    /// <summary>The padlock, which leads to the choice, and what covers the things of both ways until then.</summary>
    public SceneObject ClickbiteBTNinDyanmic = null!, IsselectedDynamicoptionHide = null!;

    /// <summary>What is hidden on each way.</summary>
    public List<SceneObject> KeySideWay = [], CutterWay = [];

    /// <summary>What is said of the things of both ways before the choice.</summary>
    public List<OnClickShowText> WordsBeforeChoice = [];

    /// <summary>What is said of washboard and straw. They only have to go back on the way of the key.</summary>
    public List<OnClickShowText> WordsBeforeBiscuit = [];

    /// <summary>The rims of the brass box's holes.</summary>
    public List<SceneObject> TapHideObjects = [];

    /// <summary>The strips of the brass box, and what surrounds them.</summary>
    public Solving_5.Manager CylinderSolving = null!;

    public SolvingManager ManagerBG3InnerSolving = null!, solvingManager3WireSolving = null!;

    /// <summary>Opens the wire box.</summary>
    public SceneObject SolvingBTNOpen = null!;

    /// <summary>The help for the wires.</summary>
    public SceneObject MainSolvingCanavas = null!;

    public InteractionState BGwireAllDragged = new(), BG3WireSolvingHaCompleted = new(), TurnOnAllLights = new();

    public int IsallTapDroped => Count(Bolts);
    public int FuseDropCount => Count(Fuses);
    public int wiredragcount => Count(FittedWires);
    public int TurnOnMainSwitchCount => Count(SwitchesOn);

    private void RestoreCellar(RestoreRows rows)
    {
        rows.On("PadlockIsSeen", SeePadlock);
        rows.On("KeySideGoDynamic", KeySideWayGoing);
        rows.On("CutterSideGoingDynamic", CutterSideGoing);
        rows.Always(BG3InnerTapDropCount);
        rows.On(SignStripsNoted, () => ManagerBG3InnerSolving.ShowSolvingSideHint());
        rows.On("BG3InnerSolvingHasCompleted", BG3InnerSolvingHasCompleted);
        rows.Always(DogFoodHasDropedOutAndCome);
        rows.On("BG3PuzzleHasCompleted", BG3PuzzleHasCompleted);
        rows.On("DynamicDone", DynamicDone);
        rows.On("GloveHasDroppedBG3InDynamic", BG3_GloveHasDropped);
        rows.On("FuseDroped1Strated", unless: "FuseDroped1", Fuse1HasDrop);
        rows.Always(BG3WireSolvingWillbeEnable);
        rows.Always(BG3WireDrag);
        rows.On(WiresNoted, () => solvingManager3WireSolving.ShowSolvingSideHint());
        rows.On("BG3WireSolvingHasCompleted", unless: PowerIsBack, BG3WireSolvingHasCompleted);
        rows.Always(AllSwitchTurnOnAllThingsWillBeWork);
    }

    // ---- how to get the padlock off

    /// <summary>Who was at the locker isn't sent there again, but told what to decide.</summary>
    public void SeePadlock()
    {
        Mark("PadlockIsSeen");
        foreach (var words in WordsBeforeChoice)
            words.Change("Pell_L1_KeyOrCut");
    }

    /// <summary>The things of both ways lead there as long as neither was chosen.</summary>
    public void DecideAtThePadlock()
    {
        if (!Has("PadlockIsSeen"))
            return;
        OpenZoom(Locker);
        After(0.9f, ShowDynamicPopUp);
    }

    public void ShowDynamicPopUp() => dynamicGameplayManager.ShowDynamicGameplayPopUp();

    /// <summary>Find the key.</summary>
    public void KeySideWayGoing() => Go(new("KeySideGoDynamic") { Hidden = KeySideWay, HintsDone = [68, 164, .. Enumerable.Range(104, 14)], Total = 90 });

    /// <summary>Find something that cuts.</summary>
    public void CutterSideGoing()
    {
        Go(new("CutterSideGoingDynamic") { Hidden = CutterWay, HintsDone = [164, .. Enumerable.Range(68, 25), 94], Total = 80 });
        foreach (var words in WordsBeforeBiscuit)
            words.Change("Pell_L1_BiscuitsWall");
        Caption("Pell_L1_SawBegins");
    }

    private void Go(Way way)
    {
        Choose(way with { HintsOpened = [93] });
        Hide(ClickbiteBTNinDyanmic, IsselectedDynamicoptionHide);
        CloseZoom(0.5f);
    }

    // ---- the key: in the brass box, whose third bolt the dog lies on

    public void BG3InnerTapDropCount()
    {
        if (Nth(Bolts) != 3)
            return;
        Hide(TapHideObjects);
        Play(BrassBox, 3);
    }

    /// <summary>Who has left the strips finds them behind the turned plate.</summary>
    public void BG3SolvingHasInnerOpened()
    {
        if (IsallTapDroped == 3 && !CylinderSolving.isWin && !IsDone(BrassBox, 4))
            OpenPanel(SignStrips);
    }

    public void BG3InnerSolvingHasCompleted()
    {
        Mark("BG3InnerSolvingHasCompleted");
        CylinderSolving.isWin = true;
        Solved(SetSignStrips);
        Reveal(BrassBox, 4);
        OpenPanel(OpenBrassBox, 0.3f);
    }

    public void DogFoodHasDropedOutAndCome()
    {
        if (IsDone(Dog, 1))
            Arm(Dog, 2);
    }

    public void ShowDogAfterEat() => After(5, () => Apply(Sequence(Dog).AnimationTypes[2].InteractionState));

    /// <summary>0 is the happy dog, 1 the hungry one.</summary>
    public void DogIntractionSoundAdd(int id)
    {
        Hub.Answer();
        if (isPlaying)
            return;
        isPlaying = true;
        level1Audiomanger.StartPlayingAudio(id);
        After(level1Audiomanger.AudioClips[id].Seconds, () => isPlaying = false);
    }

    /// <summary>The lamp shows who lies there.</summary>
    public void FindBiscuit()
    {
        if (IsRestoring || Has("BiscuitIsFound"))
            return;
        Mark("BiscuitIsFound");
        DogIntractionSoundAdd(1);
        Caption("Pell_L1_FoundBiscuit");
    }

    // ---- the saw: in the steel case

    public void BG3PuzzleHasCompleted()
    {
        Mark("BG3PuzzleHasCompleted");
        HintDone(LightLamps);
        Play(SteelCase, 0);
    }

    // ---- the open locker: door, gloves, two fuses

    public void BG3FuseLockerHasBeenUnlocked()
    {
        Mark("IsDynamicHasDone");
        Sequence(FuseLocker).FollowOrder = true;
    }

    /// <summary>The padlock is off, by one step or the other. The one that wasn't needed counts as played.</summary>
    public void DynamicDone()
    {
        Mark("DynamicDone");
        var locker = Sequence(FuseLocker);
        locker.FollowOrder = true;
        locker.AnimationTypes[0].IsDone = locker.AnimationTypes[1].IsDone = true;
        locker.CurrentIndex = locker.AnimationTypes.Count(step => step.IsDone);
        AllowTap(FuseLocker, 2);
        for (var step = 3; step <= 5; step++)
            AllowDrop(FuseLocker, step);
    }

    public void TurnonHandComeout() => Sequence(FuseLocker).CurrentIndex = 3;

    /// <summary>The fuses go into any holder.</summary>
    public void BG3_GloveHasDropped()
    {
        Mark("GloveHasDroppedBG3InDynamic");
        Sequence(FuseLocker).FollowOrder = false;
    }

    public void Fuse1HasDrop()
    {
        if (Hub.BaseHintManager!.GetHintClueObject(145) is { IsCompleted: true })
            return;
        Mark("FuseDroped1Strated");
        var steps = Sequence(FuseLocker).AnimationTypes;
        (steps[0].HintUniqueID, steps[1].HintUniqueID) = (96, 95);
    }

    /// <summary>With both fuses in, the wire box can be opened, and the gloves are needed elsewhere.</summary>
    public void BG3WireSolvingWillbeEnable()
    {
        if (Nth(Fuses) != 2)
            return;
        Show(SolvingBTNOpen);
        GiveBack(Gloves);
    }

    // ---- wires and switches

    public void BG3WireDrag()
    {
        if (Nth(FittedWires) != 4)
            return;
        Apply(BGwireAllDragged);
        solvingManager3WireSolving.CanShowSolvingCanvas = true;
        OpenZoom(WireBoard, animate: false);
    }

    public void BG3WireSolvingHasCompleted()
    {
        Mark("BG3WireSolvingHasCompleted");
        Solved(PlugWires);
        Apply(BG3WireSolvingHaCompleted);
        Untappable(WireBox);
        Hide(MainSolvingCanavas);
        OpenZoom(Switches, 0.3f);
        Select(LookAtSwitches);
    }

    public void TurnOnGlow() => Sequence(SwitchBoard).FollowOrder = true;

    public void AllSwitchTurnOnAllThingsWillBeWork()
    {
        if (Nth(SwitchesOn) != 4)
            return;
        Apply(TurnOnAllLights);
        Untappable(Switches);
        CloseZoom(0.8f);
        Arm(Chandelier, 0);
        Take(Lamp);
        TellOf(KitchenRoom);
        ShowTextAfterElectricity();
    }
}
