/*
 * Sets up the level: its items, its five rooms and the scripts behind them. Build makes and links
 * the two scripts first, then registers the items and the backgrounds, because the room methods
 * use all of these. Station, Scrapyard, Shed, Camp and Landing fill the rooms, and AllHints comes
 * last since it reads what they leave in fields.
 */
using BrindleCove.Content.Kit;
using Pell_Common.Pell_Level_6;

namespace BrindleCove.Content.Pell1.Level06;

/// <summary>
/// A filling station in the desert, the scrapyard behind it with its shed, a camp above a gorge and the landing stage below.
/// A folder for each.
/// </summary>
public sealed partial class Level06Scene : LevelScene
{
    /// <summary>
    /// These numbers tie an item to its pickups, drops and hints. They must be unique; 22 is not
    /// used here.
    /// </summary>
    private const int GateKey = 0, Brush = 1, Pliers = 2, ToolRoll = 3, OilTin = 4, Canister = 5, ShedKey = 6, Spanner = 7,
        Oil = 8, Water = 9, Wheel = 10, MarbleBox = 11, Wrench = 12, Jack = 13, Nozzle = 14, JackHandle = 15, EngineFan = 16,
        Coin = 17, Fat = 18, Crank = 19, Propeller = 20, BreadKnife = 21, Purse = 23;

    private LevelManager_6 script = null!;
    private CutsceneL_6 cutScenes = null!;
    private Background station = null!, scrapyard = null!, shed = null!, camp = null!, landing = null!;

    public override string Name => "Pell1/Level06";

    protected override string SaveName => "Level 6";

    protected override int Number => 6;

    protected override string TextPrefix => "Pell_L6";

    protected override void Build()
    {
        cutScenes = Script<CutsceneL_6>();
        script = Script<LevelManager_6>();
        // Both scripts need the hub, and each needs the other, so they are linked only after both
        // exist.
        cutScenes.baselevelmanager = script.baselevelManager = Hub;
        (cutScenes.levelManager_6, script.CutScenes) = (script, cutScenes);
        Items();

        // Ways lead to rooms whose content is built later, as Station's does to the scrapyard, so
        // all five backgrounds come before the first room.
        station = Background(StationRoom.Ground);
        scrapyard = Background(ScrapyardRoom.Ground);
        shed = Background(ShedRoom.Ground);
        camp = Background(CampRoom.Ground);
        landing = Background(LandingRoom.Ground);
        AllHelpPages(TipPages.Air);
        Station();
        Scrapyard();
        Shed();
        Camp();
        Landing();
        Story();
        AllHints();
    }

    private void Items()
    {
        Item(GateKey, DesertThings.GateKey);
        Item(Brush, DesertThings.Brush, turn: -20);
        Item(Pliers, DesertThings.Pliers, turn: 30);
        Item(ToolRoll, DesertThings.ToolRoll, turn: -14);
        // OilTin and Oil share one figure and differ by the flag, as do Canister and Water. They
        // are separate items: the engine asks for Oil, not for OilTin.
        Item(OilTin, DesertThings.OilTin(false));
        Item(Canister, DesertThings.Canister(false));
        Item(ShedKey, DesertThings.ShedKey);
        Item(Spanner, Finds.Spanner, turn: 42);
        Item(Oil, DesertThings.OilTin(true));
        Item(Water, DesertThings.Canister(true));
        Item(Wheel, DesertThings.Wheel);
        Item(MarbleBox, DesertThings.MarbleBox);
        Item(Wrench, DesertThings.Wrench, turn: 18);
        Item(Jack, DesertThings.JackOf(11));
        Item(Nozzle, DesertThings.Nozzle);
        Item(JackHandle, DesertThings.JackHandle, turn: -20);
        Item(EngineFan, DesertThings.Fan());
        Item(Coin, DesertThings.Coin);
        Item(Fat, DesertThings.Fat);
        Item(Crank, DesertThings.Crank);
        Item(Propeller, DesertThings.Propeller);
        Item(BreadKnife, DesertThings.BreadKnife, turn: -36);
        Item(Purse, DesertThings.Purse);
        Gift(EngineFan);
        Gift(Purse);
    }
}
