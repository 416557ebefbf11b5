using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level05;

public sealed partial class Level05Scene
{
    /// <summary>Eight spares, of which three matter.</summary>
    private Search SpareEverything(Thing opensFrom)
    {
        var search = Search(1, "HiddenGameHasComplted", opensFrom, SpareShelves.Ground);
        var (things, tools) = (Level05Paintings.Icons, Level05Paintings.ToolIcons);
        search.Group(
            (SpareShelves.Drill, tools[Drill], "DrillerHasCollected"),
            (SpareShelves.Stapler, tools[Stapler], "stabllerhascompleted"),
            (SpareShelves.Clay, tools[Clay], "clayHasOnCompleted"), (SpareShelves.Screw, things[Screw], "srowHascompleted"));
        search.Group(
            (SpareShelves.Spray, tools[SprayCan], "SprayHasOncompleted"),
            (SpareShelves.Tape, things[Tape], "selloHasOnCompleted"),
            (SpareShelves.Glue, tools[GlueGun], "CluegunHasCompleted"),
            (SpareShelves.Iron, tools[SolderingIron], "soldringHasCompkleted"));
        return search;
    }
}

/// <summary>The inside of the spare-everything cupboard, in green lamplight.</summary>
internal sealed class SpareShelves() : FullShelves(300, 560, 820)
{
    private const float Back = 60, Middle = 140, Front = 214, Edge = 250;

    private static readonly Material Wood = Material.Painted.Of(new(130, 100, 144));

    private static readonly SpareShelves View = new();
    public static Painting Ground { get; } = View.Background("spare-shelves");
    public static Painting Drill { get; } = View.Part("spare-drill");
    public static Painting Stapler { get; } = View.Part("spare-stapler");
    public static Painting Clay { get; } = View.Part("spare-clay");
    public static Painting Screw { get; } = View.Part("spare-screw");
    public static Painting Spray { get; } = View.Part("spare-spray");
    public static Painting Tape { get; } = View.Part("spare-tape");
    public static Painting Glue { get; } = View.Part("spare-glue");
    public static Painting Iron { get; } = View.Part("spare-iron");

    protected override Stage Stage { get; } =
        new(Left: 300, Ceiling: 60, Right: 1620, Floor: 820) { Eye = new SKPoint(960, 330) };

    protected override Finish Finish { get; } = new(new SKColor(40, 40, 90), Contrast: 0.2f, Bloom: 0.4f, Corners: 0.35f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(162, 158, 172), new(164, 156, 168));
        s.Lamp(420, 230, 480, new(196, 255, 190), 0.9f, reach: 1000, size: 90);
        Planks(s, Wood, Edge);

        Row(s, 0, Back, ("trumpet", 380, 170), ("ring-buoy", 560, 180), ("harp", 720, 210), ("film-projector", 900, 180),
            ("banjo", 1080, 200), ("trophy", 1260, 170), ("violin", 1420, 190), ("amphora", 1550, 180));
        Wanted(s, "spare-drill", ShipThings.Drill, 650, Middle, 110, 0);
        Row(s, 0, Middle, ("alarm-clock", 470, 110), ("military-helmet", 830, 100), ("camera", 1010, 96));
        Wanted(s, "spare-stapler", ShipThings.Stapler, 1190, Middle, 70, 0);
        Row(s, 0, Front, ("baseball", 400, 60), ("hourglass-done", 570, 100), ("top-hat", 760, 90), ("bellhop-bell", 920, 70),
            ("spiral-shell", 1100, 66), ("boxing-glove", 1320, 100), ("candle", 1480, 110));

        Row(s, 1, Back, ("closed-umbrella", 370, 190), ("globe-showing-europe-africa", 520, 170), ("drum", 700, 160),
            ("teapot", 880, 150), ("mantelpiece-clock", 1060, 170), ("sailboat", 1240, 200),
            ("framed-picture", 1400, 160), ("sled", 1540, 130));
        Wanted(s, "spare-clay", ShipThings.Clay, 430, Middle, 74, 1);
        Row(s, 1, Middle, ("nesting-dolls", 600, 100), ("hiking-boot", 780, 120), ("watch", 1140, 90));
        Wanted(s, "spare-spray", ShipThings.SprayCan, 960, Middle, 130, 1);
        Wanted(s, "spare-tape", ShipThings.Tape, 1330, Middle, 84, 1);
        Row(s, 1, Front, ("chess-pawn", 520, 80), ("magnet", 690, 76), ("sponge", 860, 50), ("glasses", 1050, 56),
            ("gloves", 1230, 90), ("coconut", 1440, 80));

        Row(s, 2, Back, ("saxophone", 380, 200), ("toolbox", 560, 120), ("abacus", 740, 150), ("funeral-urn", 910, 150),
            ("accordion", 1080, 150), ("diya-lamp", 1260, 160), ("basket", 1430, 120), ("flute", 1560, 140));
        Wanted(s, "spare-glue", ShipThings.GlueGun, 660, Middle, 110, 2);
        Row(s, 2, Middle, ("maracas", 480, 100), ("socks", 840, 110), ("flashlight", 1180, 90));
        Wanted(s, "spare-iron", ShipThings.SolderingIron, 1010, Front, 62, 2);
        Wanted(s, "spare-screw", ShipThings.Screw with { Turn = 80 }, 1390, Front, 42, 2);
        Row(s, 2, Front, ("paperclip", 560, 50), ("yo-yo", 790, 66), ("crayon", 1240, 66), ("bone", 400, 60));
        s.Motes(new SKRect(260, 120, 1660, 900), 40, new(220, 255, 214));
    }
}
