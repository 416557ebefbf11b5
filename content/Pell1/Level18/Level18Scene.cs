/*
 * Puts the level together: Build makes the script, the items and the four backgrounds, then lets
 * each place fill itself in, and ends with story and hints. The other parts of the class rely on
 * the fields set here, so the order in Build matters.
 */
using BrindleCove.Content.Kit;
using Pell_Common.Pell_Level_18;

namespace BrindleCove.Content.Pell1.Level18;

/// <summary>The zoo after closing: a ticket office, a square with a mast, the feed kitchen, and the house of a gorilla. A file for each.</summary>
public sealed partial class Level18Scene : LevelScene
{
    /// <summary>
    /// Item numbers, by which the places refer to what is collected or used. 12 and 20 are not
    /// among them, so don't treat the list as an unbroken run.
    /// </summary>
    private const int Claw = 0, Stick = 1, HandBrush = 2, Picker = 3, Card = 4, Purse = 5, Fuse = 6, Money = 7, Ticket = 8, BrassBird = 9, Wool = 10,
        MetalRing = 11, SmallKey = 13, Needle = 14, TornBlanket = 15, WaterBottle = 16, Oats = 17, Water = 18, Blanket = 19,
        Magnet = 21, BottleOpener = 22, Jackfruit = 23, Whisk = 24, Porridge = 25, Bowl = 26, Drumstick = 27, Ladder = 28, Bamboo = 29, WholeLadder = 30,
        Antenna = 31, Knife = 32, Pulp = 33, Lantern = 34, Cable = 35, Plaster = 36, WholeCable = 37, Bulb = 38;

    private LevelManager_18 script = null!;
    /// <summary>
    /// Null until Build has set them. Methods such as AtCupboard read kitchen at once, so they
    /// can't run before it.
    /// </summary>
    private Background office = null!, square = null!, kitchen = null!, house = null!;

    public override string Name => "Pell1/Level18";
    protected override string SaveName => "Level 18";
    protected override int Number => 18;
    protected override string TextPrefix => "Pell_L18";

    protected override void Build()
    {
        script = Script<LevelManager_18>();
        script.baseLevelManager = Hub;
        OfficeItems();
        SquareItems();
        KitchenItems();
        HouseItems();
        AllHelpPages(new Painting?[10]);
        office = Background(TicketOffice.Ground);
        square = Background(SquareRoom.Ground);
        kitchen = Background(FeedKitchen.Ground);
        house = Background(PalmHouse.Ground);
        Office();
        Square();
        Kitchen();
        GorillasHouse();
        Story();
        AllHints();
    }

    private void StillBlank(params int[] items)
    {
        foreach (var item in items)
            Item(item, Blank.Icon($"{item}"));
    }

    /// <summary>A lock whose clue can be read from afar: it can be tried at once.</summary>
    private Solving Lock(int id, Place view, Keypad wheels, int tips, Action opened)
    {
        // The board is also listed with the script, in the order in which locks are made. The
        // riddle is returned so that the caller can add to it.
        var riddle = Riddle(id, view, wheels, tips);
        riddle.Manager.CanShowSolvingCanvas = true;
        riddle.Solved.Calls(opened);
        script.Locks.Add(wheels.Board);
        return riddle;
    }
}
