/*
 * Puts the whole level together in Build: script and hub first, then the three rooms, the bar and
 * the bag, and after them the story and what can be done in each place. The script and the three
 * rooms are fields shared by the methods that follow, which need them filled. Items are known by
 * number, so a constant, its Item call and its later uses must agree.
 */
using BrindleCove.Content.Kit;
using Pell_Common.Pell_Level_5;

namespace BrindleCove.Content.Pell1.Level05;

/// <summary>
/// The Patience: an airship that sails at sunrise and confirms whatever is done to her. Engine room, cabin, and a door that wants
/// the right
/// answer at once, or to be asked. A folder for each room.
/// </summary>
public sealed partial class Level05Scene : LevelScene
{
    /// <summary>
    /// FillBar registers these from 0 to 30 in the same order. The bag counts separately from 0, so
    /// Rag and Drill are both 0, and a number alone doesn't say which of the two is meant.
    /// </summary>
    private const int
        Rag = 0, Lever = 1, CabinKey = 2, Chip = 3, Brush = 4, CoinTin = 5, BoltCutter = 6, Cord = 7, Relay = 8, Crank = 9,
        Card = 10, LetterOpener = 11, ShadowSlide = 12, GlassBall = 13, GlowingBall = 14, Ladder = 15, Screw = 16, Tape = 17,
        TinyKey = 18, HoneySlide = 19, Eyepiece = 20, RedHoney = 21, GreenHoney = 22, YellowHoney = 23, PinkHoney = 24,
        Laptop = 25, PenDrive = 26, Answer = 27, SmallKey = 28, FireAxe = 29, Log = 30;

    /// <summary>Tools in the bag. Only the last one mends a cable.</summary>
    private const int Drill = 0, Stapler = 1, Clay = 2, SprayCan = 3, GlueGun = 4, SolderingIron = 5;

    /// <summary>Steps of the whole level for those whose first answer is right.</summary>
    private const int ShortWaySteps = 65;

    /// <summary>
    /// Set at the top of Build, before the methods that build upon them are called; until then
    /// null! only quiets the compiler.
    /// </summary>
    private LevelManager_5 script = null!;
    private Background engineRoom = null!, cabin = null!, cockpit = null!;

    public override string Name => "Pell1/Level05";

    protected override string SaveName => "Level 5";

    protected override int Number => 5;

    protected override string TextPrefix => "Pell_L5";

    protected override void Build()
    {
        script = Script<LevelManager_5>();
        script.BaseLevelManager = Hub;
        // The total counts the short way, 65 steps, and is set before any room is built. The hub
        // must have its progress manager by now, or this line throws.
        Hub.ProgressManager!.totalObjectCount = ShortWaySteps;

        engineRoom = Background(EngineRoom.Ground);
        cabin = Background(CabinRoom.Ground);
        cockpit = Background(CockpitRoom.Ground);

        FillBar();
        FillBag();
        AllHelpPages(
            ThingPanel.Cord, GaugeCabinet.Ground, Handbook.Pages, Crystals.Ground, CentreDoor.Shadows, JourneyMap.Ground,
            Handbook.Shut, EngineRoom.ShadowTheatre, null);
        Story();
        InEngineRoom();
        InCabin();
        OtherPeoplesPockets();
        AtCentreDoor();
        InCockpit();
        // Comes last, when the rooms and their sequences have been built.
        AllHints();
    }

    private void FillBar()
    {
        Item(Rag, ShipThings.Rag);
        Item(Lever, ShipThings.Lever, turn: 38);
        Item(CabinKey, ShipThings.CabinKey);
        Item(Chip, ShipThings.Chip);
        Item(Brush, ShipThings.Brush, turn: -38);
        Item(CoinTin, ShipThings.CoinTin);
        Item(BoltCutter, ShipThings.BoltCutter, turn: 38);
        Item(Cord, ShipThings.Cord);
        Item(Relay, ShipThings.Relay);
        Item(Crank, ShipThings.Crank);
        Item(Card, ShipThings.Card, turn: -10);
        Item(LetterOpener, ShipThings.LetterOpener, turn: -42);
        Item(ShadowSlide, ShipThings.ShadowSlide, turn: -14);
        Item(GlassBall, ShipThings.GlassBall);
        Item(GlowingBall, ShipThings.GlowingBallInTheBar);
        Item(Ladder, ShipThings.Ladder, turn: 20);
        Item(Screw, ShipThings.Screw, turn: 38);
        Item(Tape, ShipThings.Tape);
        Item(TinyKey, ShipThings.TinyKey, turn: -40);
        Item(HoneySlide, ShipThings.HoneySlide, turn: -30);
        Item(Eyepiece, ShipThings.EyepieceInTheBar, turn: 14);
        // Honey takes the honey's own number, which doesn't follow the order of the items: red is
        // item 21 but honey 1, and yellow, item 23, is honey 0.
        Item(RedHoney, ShipThings.Honey(1));
        Item(GreenHoney, ShipThings.Honey(3));
        Item(YellowHoney, ShipThings.Honey(0));
        Item(PinkHoney, ShipThings.Honey(2));
        Item(Laptop, ShipThings.Laptop);
        Item(PenDrive, ShipThings.PenDrive, turn: -30);
        Item(Answer, ShipThings.Answer, turn: -30);
        Item(SmallKey, ShipThings.SmallKey, turn: -40);
        Item(FireAxe, ShipThings.FireAxe, turn: 24);
        Item(Log, ShipThings.Log);
        Gift(Screw);
        Gift(Tape);
    }

    private void FillBag()
    {
        BagThing(Drill, Finds.HandDrill, turn: 34);
        BagThing(Stapler, ShipThings.Stapler);
        BagThing(Clay, Finds.LumpOfClay);
        BagThing(SprayCan, ShipThings.SprayCan);
        BagThing(GlueGun, ShipThings.GlueGun);
        BagThing(SolderingIron, ShipThings.SolderingIron, turn: -30);
        // The script holds both the bag and the manager inside it, so it gets the two here, after
        // the six things are in.
        script.BaseHiddenObjectManager1 = Bag;
        script.hiddenObjectBagManager = Bag.HiddenObjectBagManager!;
    }

    /// <summary>The ship has a loudspeaker, and confirms what was done.</summary>
    private void Confirms(Step step, int line) => step.Completed.Says($"Pell_L5_Loud_{line}");
}
