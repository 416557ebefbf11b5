using BrindleCove.Content.Kit;
using Pell_Common.Pell_Level_14;

namespace BrindleCove.Content.Pell1.Level14;

/// <summary>Three catchers in the shade of their truck, their store tent, a gorge, and forty cages. A file for each, and one for what is in the bar.</summary>
public sealed partial class Level14Scene : LevelScene
{
    private const int LeftWheel = 0, RightWheel = 1, Hook = 2, Lantern = 3, Knife = 4, VioletLamp = 5, Rope = 6, Net = 7, Dumbbells = 8, NetGun = 9,
        PalmLeaf = 10, Grapnel = 11, GrapnelRope = 12, Fan = 13, Flagpole = 14, Broom = 15, Lever = 16, Melon = 17, Slices = 18, HeavyNet = 19, LoadedGun = 20,
        RustyKey = 21, BrightKey = 22, WashingLine = 23, Saw = 24, Shaft = 25, Stick = 26, Peg = 27, Crank = 28,
        Chisel = 29, Hammer = 30, Belt = 31, Spoon = 32, Bell = 33;

    private LevelManager_14 script = null!;
    private Background camp = null!, store = null!, gorge = null!, cages = null!;

    public override string Name => "Pell1/Level14";
    protected override string SaveName => "Level 14";
    protected override int Number => 14;
    protected override string TextPrefix => "Pell_L14";

    protected override void Build()
    {
        script = Script<LevelManager_14>();
        script.BaseLevelManager = Hub;
        foreach (var item in Enumerable.Range(0, Bell + 1))
            Item(item, Blank.Icon($"{item}"));
        AllHelpPages(new Painting?[8]);
        camp = Background(Blank.Room("camp"));
        store = Background(Blank.Room("store-tent"));
        gorge = Background(Blank.Room("gorge"));
        cages = Background(Blank.Room("cages"));
        Camp();
        StoreTent();
        Gorge();
        Cages();
        Panels();
        Story();
        AllHints();
    }
}
