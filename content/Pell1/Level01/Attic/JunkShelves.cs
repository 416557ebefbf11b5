/*
 * Sets up the search in the junk cupboard and paints the crowded shelves it is played on.
 * JunkSearch lists what is to be found, ties the end of the search to the script and prepares what
 * the attic shows afterwards. JunkShelves fills the shelves in Fill, where Wanted gives a find the
 * name by which the groups and paintings know it. The same shelves also serve JunkCupboard as the
 * view through its open doors.
 */
using BrindleCove.Content.Kit;
using Pell_Common.Pell_Level_1;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

public sealed partial class Level01Scene
{
    /// <summary>
    /// Needs searchButton, which AtJunkCupboard sets, so that one has to run first.
    /// </summary>
    private void JunkSearch(ZoomShot cupboard)
    {
        var search = Search(1, LevelManager_1.SearchDone, searchButton, JunkShelves.Ground);
        // Four finds with an icon each, and four more below. The last text doesn't follow from the
        // painting's name (String goes with ThreadHasCollected), so copy it and don't derive it.
        search.Group(
            (JunkShelves.Glue, Level01Paintings.GlueIcon, "GlueHasCollected"),
            (JunkShelves.Spyglass, Level01Paintings.SpyglassIcon, "ScopeCollected"),
            (JunkShelves.String, Level01Paintings.StringIcon, "ThreadHasCollected"),
            (JunkShelves.Paste, Level01Paintings.PasteIcon, "PasteHasCollected"));
        search.Group(
            (JunkShelves.ValveWheel, Level01Paintings.ValveWheelIcon, "ValvuIsCollected"),
            (JunkShelves.Clay, Level01Paintings.ClayIcon, "ClayHasCollected"),
            (JunkShelves.Tape, Level01Paintings.TapeIcon, "TapHasCollected"),
            (JunkShelves.Tag, Level01Paintings.TagIcon, "TagHasCollected"));
        // These five have no painting property and are looked up in View by name. With the two
        // groups of four they make the 13 given to the base class as wanted.
        search.Group(JunkShelves.View, ("junk-hourglass", "HourglassFound"), ("junk-mouse-trap", "MouseTrapFound"),
            ("junk-skate", "SkateFound"), ("junk-yo-yo", "YoYoFound"), ("junk-rubber-duck", "DuckFound"));
        // Three of the last five have a riddle; the skate and the rubber duck go without.
        search.Riddle("junk-hourglass", "Pell_L1_Find_0");
        search.Riddle("junk-mouse-trap", "Pell_L1_Find_1");
        search.Riddle("junk-yo-yo", "Pell_L1_Find_2");
        search.NextTime(new JunkShelves(visit: 2));
        // The manager is read when this line runs, not when the search ends, so it must exist by
        // then. The exclamation mark only quiets the compiler.
        search.Completed.Calls(script.BG2HiddengamePlayCompleted).Calls(Hub.ZoomShotManager!.CloseCurrentZoomShot, 0f);
        TellsOf(search.Completed, kitchen.Room, "Pell_L1_Inter_2");
        script.HiddenMangerA = search.Manager;
        Gift(ValveWheel);

        // Open cupboard and spyglass wait hidden in the room. The script's signal shows them and
        // hides the close view in one go, so the room never offers both.
        var openInRoom = attic.ByLight.Part(AtticRoom.CupboardOpen).Hidden();
        var spyglass = attic.ByLight.Part(AtticRoom.Spyglass).Hidden();
        Telescope(spyglass);
        script.HiddenGameCompleted.Hides(cupboard).Shows(openInRoom, spyglass);
    }
}

/// <summary>The inside of the junk cupboard: whatever was too good to be thrown away, and eight things worth finding.</summary>
internal sealed class JunkShelves(int visit = 1) : CrowdedPlace(HouseLight.Attic, centimetre: 7.7f, above: 15, wanted: 13, visit)
{
    private static readonly Material Wood = HouseMaterials.AtticWood.Lit(0.04f),
        Board = new(new(132, 84, 56), Grain.None, 1, 0, 0.12f);

    /// <summary>
    /// Public, unlike in the other panels here, because JunkSearch passes it to a group. It stays
    /// above the paintings, which call it as they are initialised.
    /// </summary>
    public static JunkShelves View { get; } = new();
    public static Painting Ground { get; } = View.Background("junk-shelves");
    /// <summary>The bottle of glue.</summary>
    public static Painting Glue { get; } = View.Find("junk-glue");
    public static Painting Spyglass { get; } = View.Find("junk-spyglass");
    /// <summary>The ball of string.</summary>
    public static Painting String { get; } = View.Find("junk-string");
    /// <summary>The jar of paste.</summary>
    public static Painting Paste { get; } = View.Find("junk-paste");
    /// <summary>The red valve wheel.</summary>
    public static Painting ValveWheel { get; } = View.Find("junk-valve-wheel");
    /// <summary>The lump of clay.</summary>
    public static Painting Clay { get; } = View.Find("junk-clay");
    /// <summary>The roll of tape.</summary>
    public static Painting Tape { get; } = View.Find("junk-tape");
    /// <summary>The paper tag.</summary>
    public static Painting Tag { get; } = View.Find("junk-tag");

    /// <summary>
    /// Two side posts and one at 900 split the shelves into a left bay, 290 to 880, and a right
    /// one, 920 to 1630. Each bay has two rows, at slightly different heights, and the pile lies
    /// below them. A find without Wanted is only there to hide the others.
    /// </summary>
    protected override void Fill(Crowd c)
    {
        (c.Deep, c.HasWalls) = (42, true);
        c.OnBack(Inside);
        c.Boards = Board;
        foreach (var x in new[] { 262f, 1658 })
            c.Front(x, 1090, 42, post => post.Block(Board.Lit(-0.12f), new(0, -74, -20), new(4, 154, 42), 0.7f));
        c.Front(900, 640, 41, post => post.Block(Board.Lit(-0.12f), new(0, -46, -20), new(3, 92, 40), 0.7f));
        c.Over(1240, 340, 34, 9, Makings.Cloth(new(150, 70, 84)), Makings.Cloth(Makings.Cream));
        // Stands on the lower left shelf, at 560. The yo-yo among its contents is wanted, so the
        // basket can't be dropped as mere decoration.
        c.Held(470, 560, Holder.Basket(new(new(206, 154, 84), Grain.Wood, 1, 0.6f)),
            [Finds.Racket, Finds.Shield, Finds.Recorder, Finds.YoYo.Wanted("junk-yo-yo"), Finds.Doll]);
        // Hangs from the upper right shelf, whose row is at 340 too.
        c.Below(1060, 340, Finds.WindChime);
        c.Row(290, 880, 290, Finds.Projector, Finds.WavingCat, Finds.Medal, Finds.Dice, Finds.Pawn, Finds.Vase, Finds.Marbles,
            Finds.Telescope.Wanted("junk-spyglass"), Finds.RubberDuck.Wanted("junk-rubber-duck"));
        c.Row(920, 1630, 340, Finds.TopHat, Finds.Microscope, Finds.NestingDolls, Finds.Owl, Finds.Rocket, Finds.HandMirror, Finds.Plane,
            Finds.EightBall, HouseFinds.Glue.Wanted("junk-glue"),
            Finds.Hourglass.Wanted("junk-hourglass"), HouseFinds.String.Wanted("junk-string"));
        c.Row(290, 880, 560, Finds.MantelClock, Finds.CrystalBall, Finds.Top, HouseFinds.ValveWheel.Wanted("junk-valve-wheel"), HouseFinds.Paste.Wanted("junk-paste"));
        c.Row(920, 1630, 620, Finds.Accordion, Finds.Typewriter, Finds.BiscuitJar, Finds.Skittles, Finds.ToyCar, Finds.Drum,
            Finds.Puzzle, Finds.Inkwell,
            Finds.LumpOfClay.Wanted("junk-clay"), Finds.Tag.Wanted("junk-tag"));
        // Holds two skates, and just the first is wanted; the roller skate is a look-alike.
        c.Pile(new SKRect(310, 676, 1610, 905), Finds.Suitcase, Finds.Bathtub, Finds.Anchor, Finds.Harp, Finds.Football,
            Finds.Skate.Wanted("junk-skate"), Finds.RollerSkate, Finds.BoxingGlove, Finds.Trumpet,
            Finds.MouseTrap.Wanted("junk-mouse-trap"), Finds.Shell, Finds.Baseball, Finds.Crab, Finds.Joystick, Finds.Lollipop,
            Finds.Camera, Finds.Bone, HouseFinds.Tape.Wanted("junk-tape"));
        c.Front(960, 1076, 46, edge => edge.Block(Board, new(0, -10, 0), new(184, 23, 5), 1));
        // The hooks are on the open doors, left of 236 and right of 1684. Nothing wanted hangs
        // there.
        c.Hook(130, 150, Finds.WalkingStick);
        c.Hook(60, 480, Finds.Banjo);
        c.Hook(128, 640, Finds.Lantern);
        c.Hook(1790, 170, Finds.Scarf);
        c.Hook(1850, 460, Finds.Lifebelt);
        c.Hook(1750, 660, Finds.Saxophone);
    }

    /// <summary>
    /// Keeps the dust between the side posts and off the doors.
    /// </summary>
    protected override void Air(Scenery s) => s.Motes(new SKRect(260, 120, 1660, 900), 40, new(255, 226, 170));

    /// <summary>The back of the cupboard, and its doors, wide open.</summary>
    private static void Inside(Painter p)
    {
        // JunkCupboard's opening is fitted to these edges, 240 and 1680. The doors below stop 4
        // short of them on either side.
        p.Planks(new SKRect(240, 0, 1680, 1080), Wood.Lit(-0.36f), 92, upright: true, length: 2000);
        p.Hollow(new SKRect(240, 0, 1680, 1080), 120);
        foreach (var leaf in new[] { new SKRect(-40, -40, 236, 1120), new SKRect(1684, -40, 1960, 1120) })
        {
            p.Shape(leaf, Wood, upright: true);
            p.Panel(leaf.Shrink(50, 110), Wood, 18, upright: true);
        }
    }
}
