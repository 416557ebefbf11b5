/*
 * Builds the level: its bar of things, its three rooms, and what can be opened in the hand. Build
 * runs the parts in a fixed order, and they share the script and the three backgrounds through
 * fields. Each thing is known by a number from the list of constants; FillBar gives that number
 * its picture, and the rooms and panels then use it for what is found, dropped or emptied.
 */
using BrindleCove.Content.Kit;
using Pell_Common.Pell_Level_13;

namespace BrindleCove.Content.Pell1.Level13;

/// <summary>Dorric's cellar: a store, a mixing room and a test room. A folder for each, and one for what can be carried from room to room.</summary>
public sealed partial class Level13Scene : LevelScene
{
    /// <summary>
    /// Each number must be used once only, as it is all that tells one thing from another. Inside
    /// this class the plain name File means the thing in the bar, not the one in System.IO.
    /// </summary>
    private const int Cradle = 1, Notebook = 2, PinkFlask = 3, CabinetKey = 4, TongueGlass = 5, Rod = 6, Cup = 7, JamTube = 8, Matches = 9, ChilliFlask = 10,
        Chilli = 11, Spirit = 12, Lid = 13, Strainer = 14, Popper = 15, Corn = 16, Popcorn = 17, HotFlask = 18, LampGlass = 19, File = 20, YellowFlask = 21,
        BlueFlask = 22, Recipe = 23, GreenFlask = 24, NoseGlass = 25, Soda = 26, HandGlass = 27, Vinegar = 28, GlowPowder = 29, DarkGlass = 30, EarGlass = 31,
        Bulb = 32, Lens = 33, Cylinder = 34, CleanTube = 35, Syrup = 36, SodaWater = 37, CrowTube = 38, Knife = 39, MixedBase = 40, Umbrella = 41, BowTie = 42,
        EyeGlass = 43, Inspector = 44, WarmSalts = 45, ColdSalts = 46;

    /// <summary>
    /// Null until Build has set them, so nothing that reads these fields or the backgrounds may run
    /// earlier.
    /// </summary>
    private LevelManager_13 script = null!;
    private Background store = null!, mixing = null!, test = null!;

    public override string Name => "Pell1/Level13";
    protected override string SaveName => "Level 13";
    protected override int Number => 13;
    protected override string TextPrefix => "Pell_L13";

    protected override void Build()
    {
        // Comes first because the rooms hook their events to the script, as the clock does with
        // Puzzle1Completed.
        script = Script<LevelManager_13>();
        script.BaseLevelManager = Hub;
        FillBar();
        WaltzOfTheGlasses();
        // All three grounds are made before any room is filled, since a way in one room needs the
        // other as its goal: the iron door in the mixing room leads to the test room.
        store = Background(StoreRoom.Ground);
        mixing = Background(MixingRoom.Ground);
        test = Background(TestRoom.Ground);
        AllHelpPages(new Painting?[6]);
        InStore();
        InMixingRoom();
        InTestRoom();
        InHerHands();
        Story();
        AllHints();
    }

    /// <summary>
    /// Takes the things in the order of their numbers, 1 to 46. A new constant needs its own entry
    /// here to have a picture in the bar.
    /// </summary>
    private void FillBar()
    {
        Item(Cradle, LabThings.CradleWithGlasses.Seen(-30, 34));
        Item(Notebook, LabThings.Notebook, turn: -10);
        Item(PinkFlask, LabGlass.PinkFlask);
        Item(CabinetKey, LabThings.CabinetKey, turn: 34);
        Item(TongueGlass, LabGlass.Tongue);
        Item(Rod, LabThings.Rod, turn: 40);
        Item(Cup, LabThings.Cup);
        Item(JamTube, LabGlass.JamTube, turn: 24);
        Item(Matches, LabThings.Matches);
        Item(ChilliFlask, LabGlass.RedFlask);
        Item(Chilli, LabThings.Chillies);
        Item(Spirit, LabThings.Spirit);
        Item(Lid, LabThings.Lid.Seen(24, 40));
        Item(Strainer, LabThings.Strainer);
        Item(Popper, LabThings.Popper);
        Item(Corn, LabThings.Corn);
        Item(Popcorn, LabThings.Popcorn);
        Item(HotFlask, LabGlass.HotFlask);
        Item(LampGlass, LabThings.LampGlass, turn: 24);
        Item(File, LabThings.File, turn: -8);
        Item(YellowFlask, LabGlass.YellowFlask);
        Item(BlueFlask, LabGlass.BlueFlask);
        Item(Recipe, LabThings.Recipe, turn: 8);
        Item(GreenFlask, LabGlass.GreenFlask);
        Item(NoseGlass, LabGlass.Nose);
        Item(Soda, LabThings.Soda);
        Item(HandGlass, LabGlass.Hand);
        Item(Vinegar, LabThings.Vinegar);
        Item(GlowPowder, LabThings.GlowPowder);
        Item(DarkGlass, LabGlass.DarkEye);
        Item(EarGlass, LabGlass.Ear);
        Item(Bulb, LabThings.Bulb);
        Item(Lens, LabThings.Lens);
        Item(Cylinder, LabThings.Cylinder);
        Item(CleanTube, LabGlass.CleanTube, turn: 28);
        Item(Syrup, LabThings.Syrup);
        Item(SodaWater, LabThings.SodaWater);
        Item(CrowTube, LabGlass.CrowTube, turn: 16);
        Item(Knife, LabThings.Knife, turn: 38);
        Item(MixedBase, LabThings.MixedBase);
        Item(Umbrella, LabThings.PaperUmbrella, turn: 24);
        Item(BowTie, LabThings.BowTie, turn: -8);
        Item(EyeGlass, LabGlass.Eye);
        Item(Inspector, LabThings.OnDuty(RatPose.ArmsFolded));
        Item(WarmSalts, LabThings.WarmSalts);
        Item(ColdSalts, LabThings.ColdSalts);
        Gift(ColdSalts);
        // Two pairs have an answer of their own when they are brought together; both things must
        // be in the bar's list by then.
        NotTogether(Soda, Vinegar, Line(62));
        NotTogether(MixedBase, Inspector, Line(63));
    }
}
