/*
 * Puts the level together: Build connects the script, fills the item bar, makes the six
 * backgrounds, and then lets one method for each room fill its own. All these methods share the
 * script, the backgrounds and the item numbers through this class. The order in Build matters,
 * because each stage uses what the earlier ones have set, and the hints come last.
 */
using BrindleCove.Content.Kit;
using Pell_Common.Pell_Level_10;

namespace BrindleCove.Content.Pell1.Level10;

/// <summary>The Pension Aurora: six rooms, from a bedroom down to a back door. A folder for each.</summary>
public sealed partial class Level10Scene : LevelScene
{
    /// <summary>
    /// These numbers stand for the items wherever one is found, dropped or hinted at. They need not
    /// be without gaps, 18 and 25 are free, but two items must not share one.
    /// </summary>
    private const int Carafe = 0, Handkerchief = 1, Pot = 2, CoffeeTin = 3, RedCup = 4, WashedCup = 5, Spoon = 6, JamJar = 7,
        Butter = 8, Bread = 9, Jam = 10, PowerCable = 11, Sugar = 12, StepStool = 13, Screwdriver = 14, Laptop = 15, Battery = 16,
        Shears = 17, CameraDisc = 19, Broomstick = 20, WashingLine = 21, SecondCup = 22, ValveWheel = 23, GoodCoffee = 24,
        KeyMachine = 26, Tooth = 27, OldKey = 28;

    /// <summary>
    /// Null until Build sets it, as the backgrounds are; nothing may use them sooner.
    /// </summary>
    private LevelManager_10 script = null!;
    private Background bedroom = null!, breakfast = null!, office = null!, stairs = null!, cellar = null!, backDoor = null!;

    public override string Name => "Pell1/Level10";
    protected override string SaveName => "Level 10";
    protected override int Number => 10;
    protected override string TextPrefix => "Pell_L10";

    /// <summary>One line for each board: how it is played.</summary>
    private static string Play(string board) => $"Pell_L10_Play_{board}";

    protected override void Build()
    {
        script = Script<LevelManager_10>();
        script.BaseLevelManager = Hub;
        // Assigns from right to left, so both counts become 77. The way with the suitcase has 92,
        // which is 15 more.
        Hub.ProgressManager!.totalObjectCount = script.StepsWithButton = 77;
        script.StepsWithSuitcase = 92;
        FillBar();
        // The two gifts come after FillBar, which makes their items. Neither has a piece among the
        // hints.
        Gift(CameraDisc);
        Gift(ValveWheel);
        // The pages go by position, so a picture is repeated where two pages share it, as with the
        // lever board.
        AllHelpPages(
            TrolleyView.Ground, PhoneCard.Ground, LaidTable.Ground, LeverBoard.Ground, LeverBoard.Ground, CorridorView.Ground,
            TubesView.Ground, DucksView.Ground, DucksView.Ground, GloveBoard.Ground, GloveBoard.Ground, KeyPanel.Ground,
            KeyPanel.Ground, LaidTable.Ground, CorridorView.Ground, CupsView.Ground);

        // All six backgrounds exist before any room is filled, because rooms lead to each other:
        // the way from breakfast to the office needs office already set.
        bedroom = Background(BedroomRoom.Ground);
        breakfast = Background(BreakfastRoom.Ground);
        office = Background(OfficeRoom.Ground);
        stairs = Background(StairsRoom.Ground);
        cellar = Background(CellarRoom.Ground);
        backDoor = Background(BackDoorRoom.Ground);
        Bedroom();
        Breakfast();
        Office();
        BackStairs();
        Cellar();
        BackDoor();
        Story();
        // Last, since it reads the locks and puzzles that the room methods leave in fields.
        AllHints();
    }

    private void FillBar()
    {
        Item(Carafe, PensionThings.Carafe);
        Item(Handkerchief, PensionThings.Handkerchief);
        Item(Pot, PensionThings.Pot);
        Item(CoffeeTin, PensionThings.CoffeeTin);
        Item(RedCup, PensionThings.RedCup);
        Item(WashedCup, PensionThings.WashedCup);
        Item(Spoon, PensionThings.Spoon, turn: 32);
        Item(JamJar, PensionThings.JamJar);
        Item(Butter, PensionThings.Butter);
        Item(Bread, PensionThings.Bread);
        Item(Jam, PensionThings.PlumJam);
        Item(PowerCable, PensionThings.PowerCable);
        Item(Sugar, PensionThings.Sugar);
        Item(StepStool, PensionThings.StepStool);
        Item(Screwdriver, PensionThings.Screwdriver, turn: 36);
        Item(Laptop, PensionThings.Laptop);
        Item(Battery, PensionThings.Battery);
        Item(Shears, PensionThings.Shears, turn: 30);
        Item(CameraDisc, PensionThings.CameraDisc);
        Item(Broomstick, PensionThings.Broomstick, turn: 44);
        Item(WashingLine, PensionThings.WashingLine);
        // The second cup has no picture of its own and borrows that of the full cup.
        Item(SecondCup, PensionThings.FullCup);
        Item(ValveWheel, PensionThings.ValveWheel);
        Item(GoodCoffee, PensionThings.GoodCoffee);
        Item(KeyMachine, PensionThings.KeyMachine);
        Item(Tooth, PensionThings.Tooth);
        Item(OldKey, PensionThings.OldKey);
    }
}
