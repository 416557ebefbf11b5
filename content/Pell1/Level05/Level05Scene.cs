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
    private const int
        Rag = 0, Lever = 1, CabinKey = 2, Chip = 3, Brush = 4, CoinTin = 5, BoltCutter = 6, Cord = 7, Relay = 8, Crank = 9,
        Card = 10, LetterOpener = 11, ShadowSlide = 12, GlassBall = 13, GlowingBall = 14, Ladder = 15, Screw = 16, Tape = 17,
        TinyKey = 18, HoneySlide = 19, Eyepiece = 20, RedHoney = 21, GreenHoney = 22, YellowHoney = 23, PinkHoney = 24,
        Laptop = 25, PenDrive = 26, Answer = 27, SmallKey = 28, FireAxe = 29, Log = 30;

    /// <summary>Tools in the bag. Only the last one mends a cable.</summary>
    private const int Drill = 0, Stapler = 1, Clay = 2, SprayCan = 3, GlueGun = 4, SolderingIron = 5;

    /// <summary>Steps of the whole level for those whose first answer is right.</summary>
    private const int ShortWaySteps = 65;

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
        Hub.ProgressManager!.totalObjectCount = ShortWaySteps;

        engineRoom = Background(EngineRoom.Ground);
        cabin = Background(CabinRoom.Ground);
        cockpit = Background(CockpitRoom.Ground);

        AllItems(Level05Paintings.Icons);
        Gift(Screw);
        Gift(Tape);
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
        AllHints();
    }

    private void FillBag()
    {
        for (var tool = 0; tool < Level05Paintings.ToolIcons.Count; tool++)
            BagThing($"Pell_L5_Bag_{tool}", Level05Paintings.ToolIcons[tool]);
        script.BaseHiddenObjectManager1 = Bag;
        script.hiddenObjectBagManager = Bag.HiddenObjectBagManager!;
        script.hiddenObjectBagManager.OpenCloseBagButton!.Object.Hide();
        script.hiddenObjectBagManager.SaidElsewhere = Line(96);
    }

    /// <summary>The ship has a loudspeaker, and confirms what was done.</summary>
    private void Confirms(Step step, int line) => step.Completed.Says($"Pell_L5_Loud_{line}");
}
