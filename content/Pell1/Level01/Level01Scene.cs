/*
 * Builds the level: Build makes the manager scripts and the five rooms, fills the item bar and the
 * bag, then lets one method per room and the story, tutorials and hints do the rest. The methods
 * share what Build stores in the fields, so their order matters.
 */
using BrindleCove.Content.Kit;
using Pell_Common.Pell_Level_1;
using static BrindleCove.Content.Pell1.Level01.Level01Paintings;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>
/// Harrow House: a dark home full of locks. One lamp is carried through kitchen, attic and cellar until the power is back; then
/// the
/// lift goes to the workshop, where Grandfather is, and a car stands in the garage. A folder for each room.
/// </summary>
public sealed partial class Level01Scene : LevelScene
{
    /// <summary>
    /// These numbers are the item ids that FillBar hands to Item. They are not contiguous: 30 to 34
    /// and 36 have no name here.
    /// </summary>
    private const int
        Mask = 0, DeadLantern = 1, Screwdriver = 2, OilCan = 3, Battery = 4, Lamp = 5, Recipe = 6, Hawthorn = 7, Radio = 8,
        NestingDoll = 9, IronKey = 10, TinBox = 11, Clamp = 12, Notebook = 13, Gloves = 14, SteelRod = 15, HandWheel = 16,
        Crank = 17, FoodTin = 18, TinKnife = 19, BrassBox = 20, DogFood = 21, PadlockKey = 22, Bolt = 23, Spanner = 24,
        Megaphone = 25, Magnet = 26, SteelCase = 27, Hacksaw = 28, CarKey = 29, Fuse = 35, ValveWheel = 37, RedWire = 38,
        BlueWire = 39, GreenWire = 40, CyanWire = 41;

    /// <summary>Things in the bag: what the junk cupboard holds, apart from the valve wheel and the spyglass.</summary>
    private const int Glue = 0, String = 1, Paste = 2, Tag = 3, Clay = 4, Tape = 5;

    /// <summary>
    /// Null until Build sets them, so no method that reads these fields may run before that.
    /// </summary>
    private LevelManager_1 script = null!;
    private HintManager_1 rules = null!;
    private DarkRoom kitchen = null!, attic = null!, cellar = null!;
    private Background workshop = null!, garage = null!;

    public override string Name => "Pell1/Level01";

    protected override string SaveName => "Level 1";

    protected override int Number => 1;

    /// <summary>
    /// Bag, tutorial and remark keys spell out "Pell_L1" themselves, so a new prefix must be
    /// changed there as well.
    /// </summary>
    protected override string TextPrefix => "Pell_L1";

    protected override void Build()
    {
        // The script comes first: the hint rules point back to it, and Tutorials and Remark hang
        // their components on its Object.
        script = Script<LevelManager_1>();
        script.baseLevelManager = Hub;
        rules = script.hintmanager = HintRules<HintManager_1>();
        rules.levelManager_1 = script;
        Hub.ProgressManager!.totalObjectCount = CutterSideSteps;

        kitchen = Room(KitchenRoom.Ground, KitchenRoom.Night);
        attic = Room(AtticRoom.Ground, AtticRoom.Night);
        cellar = Room(CellarRoom.Ground, CellarRoom.Night);
        workshop = Background(WorkshopRoom.Ground);
        garage = Background(GarageRoom.Ground);

        FillBar();
        FillBag();
        AllHelpPages(TipPages.All);
        Kitchen();
        Attic();
        Cellar();
        Garage();
        Workshop();
        Story();
        // Tutorials reads rings.Manager and lineLock.Manager, so whatever sets those has to run
        // earlier.
        Tutorials();
        AllHints();
    }

    private void FillBar()
    {
        // Each id is paired with its icon by name, so the order of the rows does not decide which
        // picture an item gets.
        foreach (var (id, icon) in new[]
        {
            (Mask, MaskIcon), (DeadLantern, DeadLanternIcon), (Screwdriver, ScrewdriverIcon), (OilCan, OilCanIcon),
            (Battery, BatteryIcon), (Lamp, LampIcon), (Recipe, RecipeIcon), (Hawthorn, HawthornIcon), (Radio, RadioIcon),
            (NestingDoll, NestingDollIcon), (IronKey, IronKeyIcon), (TinBox, TinBoxIcon), (Clamp, ClampIcon),
            (Notebook, NotebookIcon), (Gloves, GlovesIcon), (SteelRod, SteelRodIcon), (HandWheel, HandWheelIcon),
            (Crank, CrankIcon), (FoodTin, FoodTinIcon), (TinKnife, TinKnifeIcon), (BrassBox, BrassBoxIcon),
            (DogFood, DogFoodIcon), (PadlockKey, PadlockKeyIcon), (Bolt, BoltIcon), (Spanner, SpannerIcon),
            (Megaphone, MegaphoneIcon), (Magnet, MagnetIcon), (SteelCase, SteelCaseIcon), (Hacksaw, HacksawIcon),
            (CarKey, CarKeyIcon), (Fuse, FuseIcon), (ValveWheel, ValveWheelIcon), (RedWire, RedWireIcon),
            (BlueWire, BlueWireIcon), (GreenWire, GreenWireIcon), (CyanWire, CyanWireIcon),
        })
            Item(id, icon);
    }

    private void FillBag()
    {
        // The constant's number goes into the text key: Glue gives "Pell_L1_Bag_0" and Tape
        // "Pell_L1_Bag_5". Renumbering a thing therefore also changes its text.
        foreach (var (thing, icon) in new[]
        {
            (Glue, GlueIcon), (String, StringIcon), (Paste, PasteIcon), (Tag, TagIcon), (Clay, ClayIcon), (Tape, TapeIcon),
        })
            BagThing($"Pell_L1_Bag_{thing}", icon);
        // Both fields hold the same bag.
        script.ManagerHiden = script.BashidenMangaerAll = Bag;
        script.BagManager = Bag.HiddenObjectBagManager!;
    }

    /// <summary>
    /// GetOrAdd keeps a single component on the script's object, so repeated calls return the same
    /// one.
    /// </summary>
    private TextShowingInAnimation_1 Remark()
    {
        var remark = script.Object.GetOrAdd<TextShowingInAnimation_1>();
        remark.levelManager = Hub;
        return remark;
    }
}
