using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

public sealed partial class Level01Scene
{
    private void JunkSearch(ZoomShot cupboard)
    {
        var search = Search(1, "HiddenGameHasCompleted", searchButton, JunkShelves.Ground);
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

/// <summary>The inside of the junk cupboard: three deep shelves by lamplight, and eight things worth finding.</summary>
internal sealed class JunkShelves() : FullShelves(326, 580, Floor)
{
    private const float Back = 50, Middle = 130, Front = 205, Edge = 250, Floor = 836;

    private static readonly Material Wood = HouseMaterials.AtticWood.Lit(0.04f);

    /// <summary>The foot of the lamp, at the right post.</summary>
    private static readonly SKPoint Lamp = new(1686, 290);

    private static readonly JunkShelves View = new();
    public static Painting Ground { get; } = View.Background("junk-shelves");
    /// <summary>The bottle of glue.</summary>
    public static Painting Glue { get; } = View.Part("junk-glue");
    public static Painting Spyglass { get; } = View.Part("junk-spyglass");
    /// <summary>The ball of string.</summary>
    public static Painting String { get; } = View.Part("junk-string");
    /// <summary>The jar of paste.</summary>
    public static Painting Paste { get; } = View.Part("junk-paste");
    /// <summary>The red valve wheel.</summary>
    public static Painting ValveWheel { get; } = View.Part("junk-valve-wheel");
    /// <summary>The lump of clay.</summary>
    public static Painting Clay { get; } = View.Part("junk-clay");
    /// <summary>The roll of tape.</summary>
    public static Painting Tape { get; } = View.Part("junk-tape");
    /// <summary>The paper tag.</summary>
    public static Painting Tag { get; } = View.Part("junk-tag");

    protected override Stage Stage { get; } =
        new(Left: 300, Ceiling: 72, Right: 1620, Floor: Floor) { Eye = new SKPoint(960, 290) };

    protected override Finish Finish { get; } = new(new SKColor(50, 36, 92), Contrast: 0.22f, Bloom: 0.4f, Corners: 0.35f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(150, 138, 156), new(160, 144, 156));
        s.Lamp(1640, 240, 480, new(255, 210, 146), 1, reach: 980, size: 90);

        s.Floor((p, r) => p.Planks(r, Wood, 74));
        s.Ceiling((p, r) => p.Planks(r, Wood.Lit(-0.3f), 74));
        s.Walls((p, r) => p.Planks(r, Wood.Lit(-0.34f), 92, upright: true, length: 2000));
        Boards(s, Wood, Edge);
        Upper(s);
        Centre(s);
        Lower(s);
        Frame(s);
        s.Motes(new SKRect(260, 120, 1660, 900), 40, new(255, 226, 170));
    }

    private void Upper(Scenery s)
    {
        Row(s, 0, Back, ("harp", 372, 214), ("framed-picture", 500, 150), ("film-projector", 640, 190), ("sailboat", 830, 214),
            ("globe-showing-europe-africa", 1010, 170), ("trophy", 1160, 170), ("amphora", 1290, 190),
            ("banjo", 1420, 206), ("ring-buoy", 1550, 160));
        Wanted(s, "junk-spyglass", "telescope", 742, Middle, 150, 0);
        Row(s, 0, Middle, ("drum", 470, 118), ("mantelpiece-clock", 908, 122), ("funeral-urn", 1096, 124));
        Wanted(s, "junk-glue", Items.Glue, 1228, Middle, 124, 0);
        Row(s, 0, Middle, ("postal-horn", 1486, 132));
        Row(s, 0, Front, ("top-hat", 402, 96), ("baseball", 506, 62), ("camera", 630, 92), ("spiral-shell", 772, 70),
            ("crystal-ball", 864, 108), ("magnifying-glass-tilted-left", 978, 84), ("hourglass-done", 1058, 108),
            ("boxing-glove", 1172, 104), ("bellhop-bell", 1290, 72), ("military-helmet", 1400, 84), ("chess-pawn", 1496, 86));
    }

    private void Centre(Scenery s)
    {
        Row(s, 1, Back, ("violin", 396, 196), ("abacus", 560, 178));
        Wanted(s, "junk-valve-wheel", Items.ValveWheel, 706, Back, 150, 1);
        Row(s, 1, Back, ("long-drum", 850, 170), ("mirror", 980, 190), ("balance-scale", 1130, 184), ("saxophone", 1300, 196),
            ("anchor", 1450, 180), ("closed-umbrella", 1570, 196));
        Row(s, 1, Middle, ("luggage", 482, 112), ("accordion", 812, 132),
            (Telephones.Dialled(new(60, 84, 92)), 1222, 96), ("bowling", 1390, 130));
        Wanted(s, "junk-string", Items.String, 930, Middle, 82, 1);
        Row(s, 1, Front, ("roller-skate", 392, 98), ("magic-wand", 506, 88), ("badminton", 612, 104), ("game-die", 716, 58),
            ("maracas", 880, 92), ("teddy-bear", 1010, 122), ("pool-8-ball", 1116, 62), ("flashlight", 1316, 84));
        Wanted(s, "junk-paste", Items.Paste, 1420, Front, 102, 1);
        Row(s, 1, Front, ("candle", 1484, 96));
    }

    private void Lower(Scenery s)
    {
        Row(s, 2, Back, ("sled", 410, 178), ("basket", 590, 160), ("shield", 740, 170), ("treasure-chest", 900, 156),
            ("trumpet", 1050, 150), ("microscope", 1190, 186), ("alembic", 1350, 170), ("wood", 1520, 120));
        Row(s, 2, Middle, ("coconut", 512, 74), ("toolbox", 828, 104), ("wastebasket", 1278, 110));
        Wanted(s, "junk-clay", Items.Clay, 1424, Middle, 90, 2);
        Wanted(s, "junk-tape", Items.Tape, 690, Middle, 88, 2);
        Row(s, 2, Front, ("ice-skate", 372, 106), ("rugby-football", 478, 66), ("goggles", 600, 70), ("yo-yo", 736, 84),
            ("puzzle-piece", 862, 62), ("mouse-trap", 972, 52), ("soccer-ball", 1090, 86));
        s.ApartBehind("junk-tag", () => s.Lay(Items.Tag, 1188, Front, 64, Floor));
        Row(s, 2, Front, ("feather", 1252, 74), ("ping-pong", 1352, 82), ("hiking-boot", 1490, 102));
    }

    /// <summary>The front of the cupboard around the shelves, with the lamp on a nail.</summary>
    private void Frame(Scenery s)
    {
        s.On(Stage.Facing(Edge), new SKRect(100, 0, 1820, 1080), p =>
        {
            foreach (var post in new[] { new SKRect(100, 0, Stage.Left + 4, 1080), new SKRect(Stage.Right - 4, 0, 1820, 1080) })
            {
                p.Shadow(post, 18);
                p.Form(post, Wood.Lit(0.06f), 5, upright: true);
            }
            p.Form(new SKRect(100, 0, 1820, Stage.Ceiling + 4), Wood.Lit(0.1f), 5);
            p.Form(new SKRect(100, Floor, 1820, 1080), Wood.Lit(0.1f), 5);
            p.Hook(Lamp.X + 13, Lamp.Y - 160, 40);
            p.Put(Items.Lamp, Lamp.X, Lamp.Y, 150, Footing.Hanging);
            p.Later(q => q.Glow(Lamp.X, Lamp.Y - 70, 260, new(255, 196, 110), 0.5f));
        });
    }
}
