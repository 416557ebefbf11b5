using BrindleCove.Content.Kit;
using BrindleCove.Game.Interface;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level06;

public sealed partial class Level06Scene
{
    private void SearchCoach(ZoomShot coach, Thing hold)
    {
        var luggage = Search(1, "BG2HiddenGameHasCompleted", search, LostProperty.Ground);
        foreach (var group in Enumerable.Range(0, LostProperty.Wanted.Count).Chunk(5))
            luggage.Group([.. group.Select(i => (LostProperty.Things[i], LostProperty.Icons[i],
                $"{LostProperty.Wanted[i].Marker}HasCollectedHidden"))]);
        luggage.Completed.Calls(script.BG2HiddenGameHasCompleted);
        script.hiddengamemanager = luggage.Manager;
        script.HiddenGameCompletedState.Hides(coach, search).Shows(hold);
    }
}

/// <summary>The hold of the old coach: three deep compartments, and sunlight through a row of rivet holes.</summary>
internal sealed class LostProperty : Room
{
    private const float Board = 24;

    private static readonly float[] Floors = [310, 602, 900];

    private static readonly SKColor Wood = new(150, 108, 84);

    /// <summary>What is asked for, five at a time, in the order of the list.</summary>
    public static IReadOnlyList<(string Name, string Marker, Prop Thing)> Wanted { get; } =
    [
        ("watering-can", "Can", LostThings.WateringCan), ("bolt", "Bold", "nut-and-bolt"),
        ("cutter", "Cutter", LostThings.PastryCutter),
        ("screwdriver", "ScrewDriver", Tools.Screwdriver(new Material(new(224, 142, 52), Grain.None, Gloss: 0.4f))),
        ("mittens", "Gloves", LostThings.Mittens),
        ("corkscrew", "Drilling1", LostThings.Corkscrew), ("purse", "Purse", DesertThings.Purse),
        ("hair-dryer", "LikeaGun", LostThings.HairDryer),
        ("whisk", "Drilling", LostThings.Whisk), ("fan", "Blade", DesertThings.Fan()),
    ];

    private static readonly LostProperty View = new();
    public static Painting Ground { get; } = View.Background("lost-property");
    public static Painting WateringCan { get; } = View.Part("lost-watering-can");
    public static Painting Bolt { get; } = View.Part("lost-bolt");
    public static Painting Cutter { get; } = View.Part("lost-cutter");
    public static Painting Screwdriver { get; } = View.Part("lost-screwdriver");
    public static Painting Mittens { get; } = View.Part("lost-mittens");
    public static Painting Corkscrew { get; } = View.Part("lost-corkscrew");
    public static Painting Purse { get; } = View.Part("lost-purse");
    public static Painting HairDryer { get; } = View.Part("lost-hair-dryer");
    public static Painting Whisk { get; } = View.Part("lost-whisk");
    public static Painting Fan { get; } = View.Part("lost-fan");
    /// <summary>In the order of the list.</summary>
    internal static IReadOnlyList<Painting> Things { get; } =
        [WateringCan, Bolt, Cutter, Screwdriver, Mittens, Corkscrew, Purse, HairDryer, Whisk, Fan];
    internal static IReadOnlyList<Painting> Icons { get; } =
        [.. Wanted.Select(thing => ItemIcon.Of($"lost-{thing.Name}-icon", thing.Thing))];

    protected override Stage Stage { get; } = Stage.Flat(1920, 1080);

    protected override Finish Finish { get; } = new(new SKColor(70, 34, 66), Contrast: 0.18f, Bloom: 0.4f, Corners: 0.36f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(208, 186, 180), new(180, 156, 160));
        s.Lamp(760, 40, 620, new(255, 222, 166), 0.8f, reach: 1400, size: 90);
        s.OnBack(Compartments);
        Hang(s, 0, ("closed-umbrella", 250, 150), ("scarf", 480, 130), ("wind-chime", 1130, 130),
            ("red-paper-lantern", 1530, 120), ("necktie", 1760, 130));
        Hang(s, 1, ("ballet-shoes", 420, 90), ("boxing-glove", 930, 100), ("coat", 1370, 170), ("headphone", 1690, 90));
        Hang(s, 2, ("running-shirt", 300, 130), ("yo-yo", 620, 90), ("safety-vest", 1040, 130), ("kite", 1780, 150));
        Suitcase(s, 0, 130, 190, new(174, 84, 62));
        Suitcase(s, 0, 1660, 200, new(92, 128, 112));
        Suitcase(s, 1, 560, 150, new(86, 108, 156));
        Suitcase(s, 2, 170, 200, new(186, 140, 74));
        Suitcase(s, 2, 1640, 180, new(160, 70, 88));
        Stand(s, 0, ("globe-showing-americas", 540, 150, 0), ("saxophone", 740, 210, 14), ("umbrella-on-ground", 990, 180, 8),
            ("top-hat", 1200, 104, -6), ("mantelpiece-clock", 1410, 170, 0), ("trophy", 1850, 150, 0));
        Want(s, 7, 330, 0, 128, 10);
        Want(s, 0, 1286, 0, 146, 0);
        Want(s, 4, 872, 0, 98, 0);
        Stand(s, 0, ("roller-skate", 636, 90, 0), ("open-book", 1530, 74, 0), ("candle", 236, 90, 0));
        Stand(s, 1, ("accordion", 140, 160, 0), ("ice-skate", 330, 146, -10), ("postal-horn", 770, 140, 0),
            ("chess-pawn", 905, 110, 0), ("books", 1060, 130, 0), ("crystal-ball", 1250, 150, 0), ("tennis", 1430, 150, 0),
            ("goggles", 1600, 80, 0), ("trumpet", 1790, 156, -16));
        Want(s, 9, 676, 1, 150, 12);
        Want(s, 3, 1165, 1, 160, 24);
        Want(s, 5, 1516, 1, 116, -16);
        Want(s, 2, 246, 1, 84, 0);
        Stand(s, 1, ("yarn", 440, 70, 0), ("alarm-clock", 1700, 94, 0), ("spiral-shell", 980, 60, 0));
        Stand(s, 2, ("guitar", 400, 230, 22), ("bowling", 590, 150, 0), ("violin", 800, 200, -20), ("hiking-boot", 1010, 120, 0),
            ("radio", 1230, 160, 0), ("fishing-pole", 1450, 210, 0), ("teapot", 1860, 110, 0));
        Want(s, 6, 910, 2, 100, -5);
        Want(s, 8, 696, 2, 160, -30);
        Want(s, 1, 1118, 2, 84, 20);
        Stand(s, 2, ("running-shoe", 500, 78, 0), ("hot-beverage", 1350, 78, 0), ("baseball", 1550, 54, 0));
        s.OnBack(Sunbeams);
    }

    private static void Compartments(Painter p)
    {
        p.Planks(new SKRect(0, 0, 1920, 1080), new(Wood.Lit(-0.3f), Grain.Wood), 68);
        for (var i = 0; i < Floors.Length; i++)
        {
            p.Hollow(new SKRect(-60, i == 0 ? -60 : Floors[i - 1] + Board, 1980, Floors[i]), 70, strength: 0.8f);
            p.Form(Paths.Rect(-10, Floors[i], 1940, Board + 10), new(Wood.Lit(0.16f), Grain.Wood), 3);
        }
    }

    private static void Sunbeams(Painter p) => p.Later(q =>
    {
        for (var i = 0; i < 13; i++)
        {
            var x = 110 + i * 142f;
            q.Glow(x, 22, 40, new(255, 226, 160), 0.8f);
            q.Line(x, 26, x - 250, 1060, new SKColor(255, 220, 150).Fade(0.07f), 30);
        }
    });

    private static void Stand(Scenery s, int floor, params (string Icon, float X, float Height, float Turn)[] things) =>
        s.OnBack(p =>
    {
        foreach (var (icon, x, height, turn) in things)
            p.Put(new Prop(icon) { Turn = turn }, x, Floors[floor] + 4, height);
    });

    private static void Hang(Scenery s, int floor, params (string Icon, float X, float Height)[] things) => s.OnBack(p =>
    {
        foreach (var (icon, x, height) in things)
        {
            var top = floor == 0 ? 34 : Floors[floor - 1] + Board + 12;
            p.Line(x, top - 14, x, top + 8, Material.Brass.Color, 6);
            p.Put(icon, x, top + height, height, Footing.Hanging);
        }
    });

    private static void Suitcase(Scenery s, int floor, float x, float height, SKColor leather) =>
        s.OnBack(p => p.Put(new Prop(LostThings.Suitcase(leather)), x, Floors[floor] + 4, height));

    private static void Want(Scenery s, int index, float x, int floor, float height, float turn) =>
        s.ApartBehind($"lost-{Wanted[index].Name}",
            () => s.OnBack(p => p.Put(Wanted[index].Thing with { Turn = turn }, x, Floors[floor] + 8, height, Footing.Lying)));
}
