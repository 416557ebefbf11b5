using BrindleCove.Content.Kit;
using Pell_Common.Pell_Level_15;

namespace BrindleCove.Content.Pell1.Level15;

/// <summary>The ship Silence in a storm: a deck, a captain's library, a hold, and the reef below them.</summary>
public sealed partial class Level15Scene : LevelScene
{
    private const int Boots = 0, Leaf = 1, Corkscrew = 2, Bottle = 3, EmptyGun = 4, Songbook = 5, Nozzle = 6, Grease = 7, ToyCrate = 8, TinyKey = 9,
        GreaseGun = 10, Rocket = 11, SquareKey = 12, Suit = 13, Helmet = 14, AirBottles = 15, Knob = 16, Knife = 17, Arrow = 18, EggCup = 22, Shaft = 25, Cord = 26;

    private LevelManager_15 script = null!;
    private Background deck = null!, library = null!, hold = null!, reef = null!;

    public override string Name => "Pell1/Level15";
    protected override string SaveName => "Level 15";
    protected override int Number => 15;
    protected override string TextPrefix => "Pell_L15";

    protected override void Build()
    {
        script = Script<LevelManager_15>();
        script.BaseLevelManager = Hub;
        DeckBar();
        LibraryBar();
        HoldBar();
        ReefBar();
        AllHelpPages(TipPages.All);
        deck = Background(StormSea.Ground);
        library = Background(LibraryRoom.Ground);
        hold = Background(HoldRoom.Ground);
        reef = Background(ReefRoom.Ground);
        Deck();
        Library();
        Hold();
        Reef();
        Story();
        AllHints();
    }
}
