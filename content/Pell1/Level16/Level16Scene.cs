using BrindleCove.Content.Kit;
using Pell_Common.Pell_Level_16;

namespace BrindleCove.Content.Pell1.Level16;

/// <summary>A polar station at midnight. Its crew is at soup, its doors want a talk, and a bear sits on its last doorstep. A file for each room.</summary>
public sealed partial class Level16Scene : LevelScene
{
    private const int Battery = 0, LongJohns = 1, Magnet = 2, Scraper = 3, IcePick = 4, Pedal = 5, OvenGlove = 6, Regulator = 7, GuestCard = 8, FreeCard = 9,
        Sock = 10, Ribbon = 11, Stamp = 12, Fish = 13, Crank = 14, Bolt = 15, Chain = 16, Gear = 17, Milk = 18, Berries = 19, Dill = 20, Burner = 21,
        Matches = 22, Cocoa = 23, ColdGlove = 24, WarmGlove = 25, Box = 26, Sauce = 27, Breakfast = 28, WetWood = 29, Notebook = 30;

    private LevelManager_16 script = null!;
    private Background front = null!, hut = null!, corridor = null!, cardRoom = null!, store = null!, laboratory = null!;

    public override string Name => "Pell1/Level16";
    protected override string SaveName => "Level 16";
    protected override int Number => 16;
    protected override string TextPrefix => "Pell_L16";

    protected override void Build()
    {
        script = Script<LevelManager_16>();
        script.BaseLevelManager = Hub;
        HutItems();
        HouseItems();
        LabItems();
        AllHelpPages(new Painting?[12]);
        front = Background(IceFrontRoom.Ground);
        hut = Background(BoilerHutRoom.Ground);
        corridor = Background(CorridorRoom.Ground);
        cardRoom = Background(CardsRoom.Ground);
        store = Background(FishStoreRoom.Ground);
        laboratory = Background(LaboratoryRoom.Ground);
        IceFront();
        BoilerHut();
        Corridor();
        CardRoom();
        FishStore();
        Laboratory();
        LastDoor();
        Story();
        AllHints();
    }

    /// <summary>A lock with wheels, and the step that opens what it has held.</summary>
    private Solving Lock(int id, ZoomShot view, Keypad keypad, Step opens)
    {
        var padlock = Riddle(id, view, keypad, tips: 2 * id);
        opens.Hides(padlock);
        keypad.Board.OnCompleted.Calls(script.Solve, keypad.Board.SaveCompleteString);
        return padlock;
    }
}
