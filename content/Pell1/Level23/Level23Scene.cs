/*
 * Holds what the places of this level share: the numbers of the items, the two game scripts, the
 * seven backgrounds and the Build that puts all of it together. Build links the scripts, registers
 * items, pairs and help pages, makes the backgrounds and only then wires the rooms, with story and
 * hints at the end. Later and Afterwards are helpers for places that answer differently as the
 * game goes on.
 */
using BrindleCove.Content.Kit;
using Pell_Common.Pell_Level_23;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level23;

/// <summary>Midsummer Eve: a cliff, a clearing and a cage; then a gate, an inn, a waggon and the cable car. A file for each.</summary>
public sealed partial class Level23Scene : LevelScene
{
    /// <summary>
    /// The numbers are how rooms, steps and pairs refer to an item, and no two are the same. Use
    /// the names: a zoom shot or a step may carry the same number and mean something else.
    /// </summary>
    private const int Knife = 0, Hook = 1, Crank = 2, Parcel = 3, Bark = 4, Bast = 5, Rods = 6, Twine = 7, Nettles = 8, Wax = 9, Rope = 10, Mushrooms = 11,
        Bowl = 12, Flour = 13, Herbs = 14, Staff = 15, Wheel = 16, Ladle = 17, Milk = 18, Dumplings = 19, Scratcher = 20, LooseHand = 21, WoodenHand = 22,
        BoatHook = 23, Strawberries = 24, EmptyPot = 25, Coffee = 26, Cloth = 27, Charger = 28, FlatTablet = 29, Cape = 30, Tablet = 31, FacePaint = 32,
        Pins = 33, Fan = 34, Gloves = 35, Shoes = 36, Comb = 37, Ribbon = 38, Puff = 39, Basket = 40, GuestCard = 41, Grease = 42, Elderflower = 43,
        Handle = 44, Pass = 45, GroundCoffee = 46, HotWater = 47;

    private LevelManager_23 script = null!;
    private CutscneManager_L23 story = null!;
    private Background cliff = null!, clearing = null!, cage = null!, gate = null!, inn = null!, waggon = null!, platform = null!;

    public override string Name => "Pell1/Level23";
    protected override string SaveName => "Level 23";
    protected override int Number => 23;
    protected override string TextPrefix => "Pell_L23";

    protected override void Build()
    {
        // The scripts come first, since the rooms hand their methods and fields on while they are
        // wired.
        script = Script<LevelManager_23>();
        story = Script<CutscneManager_L23>();
        (script.baseLevelManager, story.BaseLevelManager, story.Dialogues, story.LevelManager) = (Hub, Hub, Dialogues, script);
        CliffItems();
        CageItems();
        ClearingItems();
        ForestGateItems();
        InnItems();
        PlatformItems();
        WaggonItems();
        foreach (var item in new[] { Rods, Wax, WoodenHand, Cloth, Basket })
            Gift(item);
        NotTogether(Rope, Wheel, "Pell_L23_AtTheHoist");
        NotTogether(Rope, Rods, "Pell_L23_AtTheHoist");
        NotTogether(WoodenHand, Rods, "Pell_L23_TooThin");
        NotTogether(WoodenHand, BoatHook, "Pell_L23_HookInTheWay");
        // The order counts. The empty second entry keeps its place, so the chest's first page has
        // index 4, the number AtGoodsChest gives its lock as tips.
        AllHelpPages([GateTips.Wreath, null, GuestList.Tip(isSolved: false), GuestList.Tip(isSolved: true), .. ChestTips.All]);
        // All seven are made before any room is wired, because rooms lead to one another: Platform
        // needs gate and inn for its ways out.
        cliff = Background(CliffRoom.Ground);
        clearing = Background(ClearingRoom.Ground);
        cage = Background(CageRoom.Ground);
        gate = Background(ForestGateRoom.Ground);
        inn = Background(InnRoom.Ground);
        waggon = Background(WaggonRoom.Ground);
        platform = Background(PlatformRoom.Ground);
        Cliff();
        Clearing();
        Cage();
        ForestGate();
        Inn();
        Waggon();
        Platform();
        Story();
        AllHints();
    }

    /// <summary>Something that only answers until a step hides the one area and shows the other.</summary>
    /// <param name="afterwards">What is said when nothing is left to do there.</param>
    private (Thing Early, Thing Now) Later(Place room, string name, SKRectI place, int line, string afterwards)
    {
        // With this one, three areas cover the same rectangle. The caller gets the other two and
        // has to hide Early and show Now in its own step.
        Afterwards(room, place, afterwards);
        return (room.Area($"{name}, for later", place).Says(Line(line)).Refuses(Line(line)), room.Area(name, place).Hidden());
    }

    /// <summary>What a place answers when nothing is left to do there.</summary>
    private static void Afterwards(Place room, SKRectI place, string text) => room.Area($"nothing left to do at {place.Left} {place.Top}", place).Says(text);
}
