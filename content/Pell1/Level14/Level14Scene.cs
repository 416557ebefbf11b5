/*
 * Puts the whole level together: Build fetches the level script, fills the bar, makes the four
 * backgrounds and then lets a method for each place furnish it, before panels, story and hints
 * follow. The item numbers and the fields for script and backgrounds are shared by all parts of
 * the class. The rooms name items by these numbers when something is collected, dropped or
 * refused.
 */
using BrindleCove.Content.Kit;
using Pell_Common.Pell_Level_14;

namespace BrindleCove.Content.Pell1.Level14;

/// <summary>Three catchers in the shade of their truck, their store tent, a gorge, and forty cages. A file for each, and one for what is in the bar.</summary>
public sealed partial class Level14Scene : LevelScene
{
    /// <summary>
    /// The numbers run from 0 to 33 without gaps or repeats, and FillBar gives each of them a
    /// picture. A new item needs both a free number and a line there.
    /// </summary>
    private const int LeftWheel = 0, RightWheel = 1, Hook = 2, Lantern = 3, Knife = 4, VioletLamp = 5, Rope = 6, Net = 7, Dumbbells = 8, NetGun = 9,
        PalmLeaf = 10, Grapnel = 11, GrapnelRope = 12, Fan = 13, Flagpole = 14, Broom = 15, Lever = 16, Melon = 17, Slices = 18, HeavyNet = 19, LoadedGun = 20,
        RustyKey = 21, BrightKey = 22, WashingLine = 23, Saw = 24, Shaft = 25, Stick = 26, Peg = 27, Crank = 28,
        Chisel = 29, Hammer = 30, Belt = 31, Spoon = 32, Bell = 33;

    /// <summary>
    /// Null until Build has set it, as are the backgrounds below.
    /// </summary>
    private LevelManager_14 script = null!;
    private Background camp = null!, store = null!, gorge = null!, cages = null!;

    public override string Name => "Pell1/Level14";
    protected override string SaveName => "Level 14";
    protected override int Number => 14;
    protected override string TextPrefix => "Pell_L14";

    protected override void Build()
    {
        // Comes first because the rooms write their objects into the script and subscribe its
        // methods while they are being built.
        script = Script<LevelManager_14>();
        script.BaseLevelManager = Hub;
        FillBar();
        // Eight help pages, all of them null.
        AllHelpPages(new Painting?[8]);
        // All four backgrounds are made before any room is furnished, so a room can refer to
        // another one, whichever comes first.
        camp = Background(CatchersCamp.Ground);
        store = Background(StoreTentRoom.Ground);
        gorge = Background(GorgeRoom.Ground);
        cages = Background(CagesRoom.Ground);
        Camp();
        StoreTent();
        Gorge();
        Cages();
        Panels();
        Story();
        AllHints();
    }

    /// <summary>
    /// Ties each number to its picture in the bar. Some are tilted by turn, and some sculptures are
    /// seen from another angle; the saw uses the same model that lies in the toolbox.
    /// </summary>
    private void FillBar()
    {
        Item(LeftWheel, CatcherFinds.LeftWheel);
        Item(RightWheel, CatcherFinds.RightWheel);
        Item(Hook, CatcherFinds.Hook, turn: 12);
        Item(Lantern, CatcherFinds.Lantern);
        Item(Knife, CatcherFinds.Knife, turn: -32);
        Item(VioletLamp, CatcherFinds.VioletLamp);
        Item(Rope, CatcherFinds.Rope);
        Item(Net, StoreClay.HangingNet);
        Item(Dumbbells, CatcherFinds.Dumbbells.Seen(0, 26));
        Item(NetGun, CatcherFinds.NetGun, turn: -14);
        Item(PalmLeaf, CatcherFinds.PalmLeaf, turn: 40);
        Item(Grapnel, CatcherFinds.Grapnel);
        Item(GrapnelRope, CatcherFinds.GrapnelRope);
        Item(Fan, CatcherFinds.Fan, turn: 20);
        Item(Flagpole, CatcherFinds.Flagpole, turn: 24);
        Item(Broom, CatcherFinds.Broom, turn: 36);
        Item(Lever, CatcherFinds.Lever, turn: 24);
        Item(Melon, CatcherFinds.Melon);
        Item(Slices, CatcherFinds.Slices.Seen(0, 20));
        Item(HeavyNet, CatcherFinds.HeavyNet.Seen(-16, 40));
        Item(LoadedGun, CatcherFinds.LoadedGun, turn: -14);
        Item(RustyKey, CatcherFinds.RustyKey, turn: -38);
        Item(BrightKey, CatcherFinds.BrightKey, turn: -38);
        Item(WashingLine, CatcherFinds.WashingLine);
        Item(Saw, Finds.Saw);
        Item(Shaft, CatcherFinds.Shaft, turn: 42);
        Item(Stick, CatcherFinds.Stick, turn: 40);
        Item(Peg, CatcherFinds.Peg, turn: 28);
        Item(Crank, CatcherFinds.Crank.Seen(-52, 12));
        Item(Chisel, CatcherFinds.Chisel, turn: 38);
        Item(Hammer, CatcherFinds.Hammer, turn: 24);
        Item(Belt, CatcherFinds.Belt);
        Item(Spoon, CatcherFinds.Spoon, turn: 38);
        Item(Bell, CatcherFinds.Bell);
    }
}
