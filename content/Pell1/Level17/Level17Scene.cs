using BrindleCove.Content.Kit;
using Pell_Common.Pell_Level_17;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level17;

/// <summary>A ruin in the jungle, and somebody who whistles in its tower. A file for each of its five rooms.</summary>
public sealed partial class Level17Scene : LevelScene
{
    private const int TinOpener = 0, Torch = 1, Lens = 2, BiscuitTin = 3, ChestKey = 4, Eye = 5, Weight = 6, StoneHead = 7, Reed = 8, GardenKnife = 9,
        Pestle = 10, Bamboo = 11, Net = 12, Nuts = 13, Cloth = 14, Notepad = 15, Charcoal = 16, Ladder = 17, Rope = 18, Feather = 19, Kernels = 20,
        BurningArrow = 21, Ring = 22;

    private const int Sword = 0, Dipper = 1, Sickle = 2, Saw = 3, Axe = 4, Pincers = 5;

    private LevelManager_17 script = null!;
    private Background gate = null!, hall = null!, court = null!, store = null!, tower = null!;

    public override string Name => "Pell1/Level17";
    protected override string SaveName => "Level 17";
    protected override int Number => 17;
    protected override string TextPrefix => "Pell_L17";

    /// <summary>A close-up that has given all that it held leaves a word in its room.</summary>
    private static void LeavesAWord(ZoomShot view, Background room, SKRectI place, string text) => view.Hides(view).Shows(room.Area($"after {text}", place).Says(text).Hidden());

    protected override void Build()
    {
        script = Script<LevelManager_17>();
        script.BaseLevelManager = Hub;
        GateBar();
        HallBar();
        CourtBar();
        StoreBar();
        TowerBar();
        AllHelpPages(new Painting?[4]);
        gate = Background(GateRoom.Ground);
        hall = Background(HallRoom.Ground);
        court = Background(CourtRoom.Ground);
        store = Background(StoreRoom.Ground);
        tower = Background(TowerRoom.Ground);
        Gate();
        Hall();
        Court();
        Store();
        Tower();
        Story();
        AllHints();
    }
}
