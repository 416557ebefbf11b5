/*
 * Sets up the hut's closet, from the tile puzzle on its shut doors to the parka and the toolbox
 * behind them. AtCloset gathers the hut's pictures, fills a hidden group through one method for
 * each find, and then adds the doors, the step that folds them open and the puzzle itself. The
 * toolbox has a second lock, a keypad, which gives up the regulator that the bicycle needs. Puzzle
 * and keypad are also handed to the script, so both must exist before their lines there run.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Pell1.Common;
using Pell_Common.Pell_Level_16;

namespace BrindleCove.Content.Pell1.Level16;

public sealed partial class Level16Scene
{
    /// <summary>
    /// Null until AtCloset has run, and border is filled by AtToolbox on the way; read neither
    /// before that.
    /// </summary>
    private Puzzle tiles = null!;
    private Solving border = null!;

    private void AtCloset()
    {
        var box = hut.Part(BoilerHutRoom.Box);
        var (toolbox, unlocked) = (hut.Part(BoilerHutRoom.Toolbox), hut.Part(BoilerHutRoom.ToolboxOpen).Hidden());
        var open = hut.Part(BoilerHutRoom.ClosetOpen).Hidden();
        var closet = hut.Group("open closet");
        // Hidden as a whole, so that nothing inside can be touched through shut doors. The step
        // that opens them shows the group again.
        closet.Hidden();
        AtParka(closet);
        AtToolbox(closet, toolbox, unlocked);
        AtBicycle(closet, box);
        var doors = hut.Part(BoilerHutRoom.ClosetShut);
        // The open closet is shown at once, behind doors that fade only from 0.2 to 0.8, so no
        // bare wall comes through.
        StepsOn(8, hut.Group("closet folds open")).Automatic().Sounds(HouseSounds.DoorOpen).Plays(1, clip => clip.Show(open).Vanish(doors, 0.2f, 0.8f)).Shows(closet);
        tiles = Puzzle(1, doors, TilesBoard.Ground, new TilesBoard()).Tips("Pell_L16_Tip_Tiles", "Pell_L16_Tip_Tiles_2").AgainstTheClock(150, script.PuzzleTimerAsked);
        tiles.Solved.Calls(script.Solve, LevelManager_16.TilesSolved);
        script.PuzzleChallengeScript = tiles.Limits;
    }

    private void AtParka(Place closet) =>
        ZoomShot(5, closet.Area(BoilerHutRoom.Parka), GuestsParka.Ground).Greets(Line(14)).Collectable(GuestCard, GuestsParka.Card, uses: 2).Taken.Says("Pell_L16_Card");

    /// <summary>
    /// The two things passed in are the hut's far pictures of the toolbox. They are swapped by the
    /// lock's step, so that the hut agrees with the close-up once the lid is up.
    /// </summary>
    private void AtToolbox(Place closet, Thing shut, Thing open)
    {
        var toolbox = ZoomShot(11, closet.Area("toolbox-in-the-closet", BoilerHutRoom.Toolbox.Area), GuestsTools.Ground);
        toolbox.Area(GuestsTools.Watch).Says("Pell_L16_SpareWatch");
        toolbox.Area(GuestsTools.Key).Says("Pell_L16_ClockKey");
        var regulator = toolbox.Collectable(Regulator, GuestsTools.Regulator).Hidden();
        // Kept in a variable because the lock and the script must share one keypad, and so one
        // board.
        var triangles = new BorderKeypad();
        border = Lock(1, toolbox, triangles, StepsIn(6, toolbox).Automatic().Sounds(HouseSounds.DrawerOpen).Hides(shut).Shows(open, regulator));
        script.bg2TriSol = triangles.Board;
    }
}

/// <summary>Long, blue, number 48. Out of a pocket looks the corner of a card.</summary>
internal sealed class GuestsParka() : HutView(1330, 420, centimetre: 11, above: 4, far: 180)
{
    private static readonly GuestsParka View = new();
    public static Painting Ground { get; } = View.Background("guests-parka");
    public static Painting Card { get; } = View.Part("card-in-the-pocket");

    protected override void Build(Set set)
    {
        set.Wall(StationLight.Honey.Lit(-0.1f), 0, 46, -20, 130, 100, 9);
        set.Put(HutClay.Parka, -10, 66, 0, scale: 1.3f);
        set.Put(Finds.Umbrella, 42, 46, -8, 20, 0, 6, 1.3f);
        // Follows the parka, which stands at -10, 66 and is scaled by 1.3: the pocket at 11, -40
        // comes to 4.3, 14, and the card sits 1 lower. Move or scale the parka and these numbers
        // must follow.
        set.Apart("card-in-the-pocket", StationCards.Guest, -10 + HutClay.Pocket.X * 1.3f, 66 + HutClay.Pocket.Y * 1.3f + 1, HutClay.Pocket.Z * 1.3f - 3, roll: 10, scale: 0.9f);
    }
}

/// <summary>His tools lie as he left them: in order of how often they are asked for.</summary>
internal sealed class GuestsTools() : HutView(1330, 700, centimetre: 16, above: 46, far: 140)
{
    private static readonly GuestsTools View = new();
    public static Painting Ground { get; } = View.Background("guests-tools");
    public static Painting Regulator { get; } = View.Part("regulator-on-felt");
    public static Painting Watch { get; } = View.Detail("spare-watch");
    public static Painting Key { get; } = View.Detail("key-for-clocks");

    protected override void Build(Set set)
    {
        Material felt = new(new(150, 52, 62), Grain.Cloth, 1, 0.8f);
        set.Boards(StationLight.Honey.Lit(-0.14f), 0, 12, 0, 130, 90, 4, 5);
        set.Box(StationLight.Honey, 0, 10, 0, 58, 34, 12, 2, felt);
        set.Put(Set.Lying(Finds.Screwdriver, 84), -16, 8, -10, scale: 0.8f);
        set.Put(Set.Lying(Finds.Spanner, 92), -14, 8, 0, scale: 0.8f);
        // Named goes with Detail, Apart with Part. Key and watch are only touched where they lie;
        // the regulator has to be hidden and taken, and needs a picture of its own.
        set.Named("key-for-clocks", Finds.WindingKey, 21, 8, -9, 30, scale: 0.7f);
        set.Named("spare-watch", Finds.PocketWatch, 22, 8, 9, 10, -70, scale: 0.7f);
        set.Apart("regulator-on-felt", Set.Lying(HutFinds.Regulator, 10), 6, 8, 1, scale: 0.95f);
    }
}
