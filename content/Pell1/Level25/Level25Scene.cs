/*
 * Assembles the level: Build fetches the script, declares the items, makes the five backgrounds
 * and then furnishes the rooms. Room methods of this class read the fields that Build fills;
 * BrassPillar, for one, needs both script and hall. They are null until then, so the rooms have to
 * come after the backgrounds.
 */
using BrindleCove.Content.Kit;
using Pell_Common.Pell_Level_25;

namespace BrindleCove.Content.Pell1.Level25;

/// <summary>The last morning: a truck bay, a shutter hall, a store, the control room, and the edge of the mountain. A file for each. Steps and pieces count from 1.</summary>
public sealed partial class Level25Scene : LevelScene
{
    /// <summary>
    /// Drop and Collectable take these as plain numbers, so two names with the same value would
    /// mean the same item.
    /// </summary>
    private const int Spanner = 4, Chain = 5, SmallKey = 6, Fuse = 7, Pliers = 8, Lamp = 9, Notes = 10, Dynamo = 11,
        RedCable = 12, BlackCable = 13, Charger = 17, LeftWing = 18, RightWing = 19, GuestCard = 20, Lever = 21, RoundPlate = 22,
        SevenCards = 23, Strap = 24, EmptyGun = 25, Book = 26, Thumbprint = 28, Cake = 29, Tube = 30, Cap = 31, GoldenPowder = 32, PrivateBox = 33,
        Cartridge = 35, Swallow = 36, Parachute = 37, Stick = 38, Pedal = 39, FlareGun = 40, ChargerBox = 44, RedBox = 45, Oil = 46;

    private LevelManager_25 script = null!;
    private Background bay = null!, hall = null!, store = null!, control = null!, cliff = null!;

    public override string Name => "Pell1/Level25";
    protected override string SaveName => "Level 25";
    protected internal override int FirstNumber => 1;
    protected override int Number => 25;
    protected override string TextPrefix => "Pell_L25";

    protected override void Build()
    {
        script = Script<LevelManager_25>();
        script.BaseLevelManager = Hub;
        TruckBayItems();
        UpstairsItems();
        CliffItems();
        ShutterHallItems();
        // The nulls hold the second and fourth places; taking one out would move each later entry
        // forward by one.
        AllHelpPages([BayTips.Tracks, null, ShutterTips.Postcard, null, ShutterTips.Shadows, ShutterTips.Waiting,
            UpstairsTips.Ribbon, UpstairsTips.Winch, UpstairsTips.ThreeCards, UpstairsTips.Likes, NoonTips.Turn, NoonTips.Turned]);
        bay = Background(BayRoom.Ground);
        hall = Background(ShutterRoom.Ground);
        store = Background(StoreRoom.Ground);
        // Qualified because this class has a method called ControlRoom, and the bare name would
        // find that instead of the type.
        control = Background(Level25.ControlRoom.Ground);
        cliff = Background(CliffRoom.Ground);
        TruckBay();
        ShutterHall();
        Store();
        ControlRoom();
        Cliff();
        Story();
        AllHints();
    }
}
