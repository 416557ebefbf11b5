using BrindleCove.Content.Kit;
using Pell_Common.Pell_Level_1;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

public sealed partial class Level01Scene
{
    private void JunkSearch(ZoomShot cupboard)
    {
        var search = Search(1, LevelManager_1.SearchDone, searchButton, JunkShelves.Ground);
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
        search.Group(JunkShelves.View, ("junk-hourglass", "HourglassFound"), ("junk-mouse-trap", "MouseTrapFound"),
            ("junk-skate", "SkateFound"), ("junk-yo-yo", "YoYoFound"), ("junk-rubber-duck", "DuckFound"));
        search.Riddle("junk-hourglass", "Pell_L1_Find_0");
        search.Riddle("junk-mouse-trap", "Pell_L1_Find_1");
        search.Riddle("junk-yo-yo", "Pell_L1_Find_2");
        search.NextTime(new JunkShelves(visit: 2));
        search.Completed.Calls(script.BG2HiddengamePlayCompleted).Calls(Hub.ZoomShotManager!.CloseCurrentZoomShot, 0f);
        TellsOf(search.Completed, kitchen.Room, "Pell_L1_Inter_2");
        script.HiddenMangerA = search.Manager;
        Gift(ValveWheel);

        var openInRoom = attic.ByLight.Part(AtticRoom.CupboardOpen).Hidden();
        var spyglass = attic.ByLight.Part(AtticRoom.Spyglass).Hidden();
        Telescope(spyglass);
        script.HiddenGameCompleted.Hides(cupboard).Shows(openInRoom, spyglass);
    }
}

/// <summary>The inside of the junk cupboard: whatever was too good to be thrown away, and eight things worth finding.</summary>
internal sealed class JunkShelves(int visit = 1) : CrowdedPlace(HouseLight.Attic, centimetre: 8.8f, above: 13, wanted: 13, visit)
{
    private static readonly Material Wood = HouseMaterials.AtticWood.Lit(0.04f),
        Board = new(new(132, 84, 56), Grain.None, 1, 0, 0.12f);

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

    protected override void Fill(Crowd c)
    {
        (c.Deep, c.HasWalls) = (42, true);
        c.OnBack(Inside);
        c.Boards = Board;
        foreach (var x in new[] { 262f, 1658 })
            c.Front(x, 1090, 42, post => post.Block(Board.Lit(-0.12f), new(0, -62, -20), new(4, 130, 42), 0.7f));
        c.Row(290, 1630, 300, Finds.WavingCat, Finds.Projector, Finds.Globe, Finds.Books, Finds.Bowler, Finds.TopHat, Finds.Plane,
            Finds.NestingDolls, Finds.Rocket, Finds.Medal, Finds.Dice, Finds.Pawn,
            Finds.Telescope.Wanted("junk-spyglass"), HouseFinds.Glue.Wanted("junk-glue"),
            Finds.RubberDuck.Wanted("junk-rubber-duck"));
        c.Row(290, 1630, 566, Finds.Accordion, Finds.Typewriter, Finds.MantelClock, Finds.Drum, Finds.Microscope, Finds.Urn,
            Finds.Telephone, Finds.Hourglass.Wanted("junk-hourglass"), Finds.Skittles, Finds.BiscuitJar, Finds.CrystalBall, Finds.FishOnWheels,
            Finds.EightBall, Finds.Marbles, HouseFinds.Paste.Wanted("junk-paste"), HouseFinds.String.Wanted("junk-string"),
            Finds.LumpOfClay.Wanted("junk-clay"));
        c.Pile(new SKRect(310, 690, 1610, 905), Finds.Suitcase, Finds.Basket, Finds.Bathtub, Finds.Anchor, Finds.Violin, Finds.Football,
            Finds.Skate.Wanted("junk-skate"), Finds.RollerSkate, Finds.Racket, Finds.BoxingGlove, Finds.Boot, Finds.Trumpet,
            Finds.MouseTrap.Wanted("junk-mouse-trap"), Finds.Torch, Finds.Abacus, Finds.Maracas, Finds.Shell, Finds.Coconut, Finds.Baseball,
            Finds.YoYo.Wanted("junk-yo-yo"), Finds.Puzzle, Finds.Camera, Finds.Sock, Finds.Doll,
            Finds.Bone, HouseFinds.ValveWheel.Wanted("junk-valve-wheel"), HouseFinds.Tape.Wanted("junk-tape"), Finds.Tag.Wanted("junk-tag"));
        c.Front(960, 1076, 46, edge => edge.Block(Board, new(0, -6, 0), new(160, 14, 5), 1));
        c.Hook(130, 150, Finds.Umbrella);
        c.Hook(60, 480, Finds.Banjo);
        c.Hook(128, 640, Finds.Lantern);
        c.Hook(1790, 170, Finds.Scarf);
        c.Hook(1850, 460, Finds.Lifebelt);
        c.Hook(1750, 660, Finds.Saxophone);
    }

    protected override void Air(Scenery s) => s.Motes(new SKRect(260, 120, 1660, 900), 40, new(255, 226, 170));

    /// <summary>The back of the cupboard, and its doors, wide open.</summary>
    private static void Inside(Painter p)
    {
        p.Planks(new SKRect(240, 0, 1680, 1080), Wood.Lit(-0.36f), 92, upright: true, length: 2000);
        p.Hollow(new SKRect(240, 0, 1680, 1080), 120);
        foreach (var leaf in new[] { new SKRect(-40, -40, 236, 1120), new SKRect(1684, -40, 1960, 1120) })
        {
            p.Shape(leaf, Wood, upright: true);
            p.Panel(leaf.Shrink(50, 110), Wood, 18, upright: true);
        }
    }
}
