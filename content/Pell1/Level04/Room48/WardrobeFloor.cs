using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level04;

/// <summary>The bottom of the wardrobe, full of mended hotel things. One of them isn't.</summary>
internal sealed class WardrobeFloor : Room
{
    private static readonly WardrobeFloor View = new();

    /// <summary>In the order in which they are searched for, five at a time.</summary>
    private static readonly (string Icon, float X, float Y, float Height, float Turn)[] Wanted =
    [
        ("screwdriver", 1330, 656, 150, 78), ("thread", 1236, 372, 92, -64), ("glasses", 1690, 701, 52, -14),
        ("watch", 668, 431, 104, 38), ("feather", 480, 670, 128, -50),
        ("fountain-pen", 1556, 364, 132, 118), ("magnet", 1010, 762, 92, 150), ("chess-pawn", 232, 346, 98, -22),
        ("flashlight", 1236, 773, 112, 66), ("mobile-phone", 236, 760, 116, 52),
    ];

    /// <summary>What lies below them, and what lies over them.</summary>
    private static readonly (string Icon, float X, float Y, float Height, float Turn)[] Below =
    [
        ("teapot", 330, 238, 176, 8), ("abacus", 560, 229, 150, -6), ("gloves", 742, 220, 140, 12),
        ("top-hat", 190, 233, 130, -14), ("spoon", 500, 368, 170, 62), ("yo-yo", 452, 166, 76, 10),
        ("amphora", 700, 359, 150, 24),
        ("mantelpiece-clock", 1640, 220, 190, 4), ("trumpet", 1046, 202, 150, -8), ("purse", 1290, 197, 140, 6),
        ("jar", 1452, 220, 128, -4), ("telephone-receiver", 1110, 368, 120, 20), ("compass", 1420, 368, 104, 0),
        ("wind-chime", 1760, 368, 140, 20),
        ("luggage", 200, 665, 120, -6), ("soap", 330, 649, 84, -10), ("scissors", 600, 728, 140, -24),
        ("bellhop-bell", 390, 773, 112, 4),
        ("umbrella", 920, 656, 190, 30), ("candle", 1080, 629, 120, -12), ("hammer", 1410, 773, 150, 40),
        ("gear", 1200, 629, 104, 0), ("knot", 1140, 728, 96, 20), ("lotion-bottle", 1290, 602, 100, 12),
        ("teacup-without-handle", 1770, 584, 92, 0), ("socks", 1626, 602, 120, 8), ("high-heeled-shoe", 1760, 773, 120, -8),
    ];

    private static readonly (string Icon, float X, float Y, float Height, float Turn)[] Above =
    [
        ("books", 180, 431, 130, -4), ("yarn", 330, 404, 116, 0), ("scarf", 590, 431, 120, 14), ("bell", 770, 449, 100, 12),
        ("plunger", 440, 463, 116, 76), ("paperclip", 610, 343, 70, 30),
        ("hourglass-done", 1310, 343, 124, 16), ("light-bulb", 980, 314, 116, 40), ("ribbon", 1600, 404, 84, -8),
        ("old-key", 1700, 404, 90, 30), ("postal-horn", 1170, 267, 104, 0), ("goggles", 1440, 303, 84, -6),
        ("sewing-needle", 1010, 409, 80, 40),
        ("toothbrush", 440, 728, 120, 20), ("necktie", 196, 784, 116, 66),
        ("safety-pin", 620, 629, 80, 50), ("sponge", 520, 791, 90, -8),
        ("radio", 900, 800, 120, -4), ("paintbrush", 1290, 737, 130, -50), ("hot-beverage", 1400, 638, 96, 0),
        ("wrench", 1120, 809, 110, 80),
        ("flat-shoe", 1668, 787, 96, 6), ("razor", 1624, 863, 80, 60), ("nut-and-bolt", 1764, 674, 84, 24),
    ];

    public static Painting Ground { get; } = View.Background("wardrobe-floor");
    public static IReadOnlyList<Painting> Things { get; } =
    [
        View.Part("find-screwdriver"), View.Part("find-thread"), View.Part("find-glasses"),
        View.Part("find-watch"), View.Part("find-feather"), View.Part("find-fountain-pen"),
        View.Part("find-magnet"), View.Part("find-chess-pawn"), View.Part("find-flashlight"),
        View.Part("find-mobile-phone"),
    ];

    public static IReadOnlyList<Painting> Icons { get; } =
        [.. Wanted.Select(thing => ItemIcon.Of($"find-{thing.Icon}-icon", ThingOf(thing.Icon)))];

    protected override Stage Stage { get; } = Stage.Flat(1920, 1080);

    protected override Finish Finish { get; } = new(HotelLight.Room.Shadows, Contrast: 0.22f, Bloom: 0.35f, Corners: 0.4f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (HotelLight.Room.Above, HotelLight.Room.Below);
        s.Lamp(760, 100, 700, HotelLight.Room.Lamp, 0.95f, reach: 1500, size: 90);
        s.OnBack(p =>
        {
            p.Planks(new SKRect(-30, -30, 1960, 1120), HotelMaterials.Cherry.Lit(-0.22f), 240);
            p.Hollow(SKRect.Create(1920, 1080), 130);
            Box(p, new SKRect(90, 125, 840, 512), new(206, 160, 112));
            Box(p, new SKRect(920, 89, 1840, 458), new(188, 140, 104));
            Box(p, new SKRect(110, 584, 700, 917), new(196, 150, 120));
            Box(p, new SKRect(780, 539, 1480, 935), new(216, 174, 124));
            Box(p, new SKRect(1540, 512, 1860, 926), new(180, 132, 104));
            Lay(p, Below);
        });
        foreach (var thing in Wanted)
            s.ApartBehind($"find-{thing.Icon}", () => s.OnBack(p => Lay(p, [thing])));
        s.OnBack(p => Lay(p, Above));
    }

    private static void Lay(Painter p, (string Icon, float X, float Y, float Height, float Turn)[] things)
    {
        foreach (var (icon, x, y, height, turn) in things)
            p.Put(ThingOf(icon) with { Turn = turn }, x, y + height / 2, height, Footing.Lying);
    }

    private static Prop ThingOf(string icon) => icon == "mobile-phone" ? HotelItems.Mobile
        : new Prop(icon) { Saturation = 0.55f };

    private static void Box(Painter p, SKRect r, SKColor card)
    {
        p.Shadow(r, 20, 0.7f);
        p.Form(r.Shrink(-16), new(card, Grain.Paper), 8);
        p.Shape(r, new(card.Lit(-0.36f), Grain.Paper));
        p.Hollow(r, 50);
        using var wool = Paths.Box(r.Shrink(10));
        p.Straw(wool, card.Lit(0.04f), 46);
    }
}
