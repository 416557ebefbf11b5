using BrindleCove.Content.Kit;
using Pell_Common.Pell_Level_20;

namespace BrindleCove.Content.Pell1.Level20;

/// <summary>The last stop of a closed underground line: a marsh, a pump house, a ticket hall, a platform, a radio room and the last door. A file for each.</summary>
public sealed partial class Level20Scene : LevelScene
{
    private const int Rope = 0, Driftwood = 1, Cord = 2, Knife = 3, BarePole = 4, PumpHandle = 5, SoundingPole = 6, Glue = 7, Whistle = 9,
        OilCan = 10, StarScrewdriver = 11, Cap = 12, GlassGlobe = 13, Roster = 14, RedGlass = 15, GorillaTag = 16, Rasp = 17, DoorKey = 18, SquareKey = 19,
        OctopusTag = 20, BirdTag = 21, Patch = 22, TornGlove = 23, Umbrella = 24, Collar = 25, Phone = 26, Token = 27, Valve = 28, Stone = 29, Ticket = 30,
        Glove = 31, Storm = 32, PunchedTicket = 33, TicketPlate = 34, ReedPlate = 35;

    private LevelManager_20 script = null!;
    private Background marsh = null!, pumpHouse = null!, hall = null!, platform = null!, radio = null!, vault = null!;

    public override string Name => "Pell1/Level20";
    protected override string SaveName => "Level 20";
    protected override int Number => 20;
    protected override string TextPrefix => "Pell_L20";

    protected override void Build()
    {
        script = Script<LevelManager_20>();
        script.BaseLevelManager = Hub;
        MarshItems();
        PumpHouseItems();
        TicketHallItems();
        PlatformItems();
        RadioRoomItems();
        VaultItems();
        AllHelpPages([DuckTips.Where, DuckTips.Whose, .. new Painting?[12]]);
        marsh = Background(MarshRoom.Ground);
        pumpHouse = Background(PumpRoom.Ground);
        hall = Background(TicketHallRoom.Ground);
        platform = Background(PlatformRoom.Ground);
        radio = Background(ScreenRoom.Ground);
        vault = Background(VaultRoom.Ground);
        Marsh();
        PumpHouse();
        TicketHall();
        Platform();
        RadioRoom();
        Vault();
        Story();
        AllHints();
    }
}
