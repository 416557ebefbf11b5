using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Level04.Things;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level04.Rooms;

/// <summary>The bottom of the wardrobe, full of mended hotel things. One of them isn't.</summary>
internal sealed class WardrobeFloor : Room
{
    private static readonly WardrobeFloor View = new();

    /// <summary>In the order in which they are searched for, five at a time.</summary>
    private static readonly (string Icon, float X, float Y, float Height, float Turn)[] Wanted =
    [
        ("screwdriver", 1330, 720, 150, 78), ("thread", 1236, 404, 92, -64), ("glasses", 1690, 770, 52, -14), ("watch", 668, 470, 104, 38), ("feather", 480, 735, 128, -50),
        ("fountain-pen", 1556, 396, 132, 118), ("magnet", 1010, 838, 92, 150), ("chess-pawn", 232, 376, 98, -22), ("flashlight", 1236, 850, 112, 66), ("mobile-phone", 236, 836, 116, 52),
    ];

    /// <summary>What lies below them, and what lies over them.</summary>
    private static readonly (string Icon, float X, float Y, float Height, float Turn)[] Below =
    [
        ("teapot", 330, 256, 176, 8), ("abacus", 560, 246, 150, -6), ("gloves", 742, 236, 140, 12), ("top-hat", 190, 250, 130, -14), ("spoon", 500, 400, 170, 62), ("yo-yo", 452, 176, 76, 10), ("amphora", 700, 390, 150, 24),
        ("mantelpiece-clock", 1640, 236, 190, 4), ("trumpet", 1046, 216, 150, -8), ("purse", 1290, 210, 140, 6), ("jar", 1452, 236, 128, -4), ("telephone-receiver", 1110, 400, 120, 20), ("compass", 1420, 400, 104, 0), ("wind-chime", 1760, 400, 140, 20),
        ("luggage", 200, 730, 120, -6), ("soap", 330, 712, 84, -10), ("scissors", 600, 800, 140, -24), ("bellhop-bell", 390, 850, 112, 4),
        ("umbrella", 920, 720, 190, 30), ("candle", 1080, 690, 120, -12), ("hammer", 1410, 850, 150, 40), ("gear", 1200, 690, 104, 0), ("knot", 1140, 800, 96, 20), ("lotion-bottle", 1290, 660, 100, 12),
        ("teacup-without-handle", 1770, 640, 92, 0), ("socks", 1626, 660, 120, 8), ("high-heeled-shoe", 1760, 850, 120, -8),
    ];

    private static readonly (string Icon, float X, float Y, float Height, float Turn)[] Above =
    [
        ("books", 180, 470, 130, -4), ("yarn", 330, 440, 116, 0), ("scarf", 590, 470, 120, 14), ("bell", 770, 490, 100, 12), ("plunger", 440, 506, 116, 76), ("paperclip", 610, 372, 70, 30),
        ("hourglass-done", 1310, 372, 124, 16), ("light-bulb", 980, 340, 116, 40), ("ribbon", 1600, 440, 84, -8), ("old-key", 1700, 440, 90, 30), ("postal-horn", 1170, 288, 104, 0), ("goggles", 1440, 328, 84, -6), ("sewing-needle", 1010, 446, 80, 40),
        ("toothbrush", 440, 800, 120, 20), ("necktie", 196, 862, 116, 66), ("safety-pin", 620, 690, 80, 50), ("sponge", 520, 870, 90, -8),
        ("radio", 900, 880, 120, -4), ("paintbrush", 1290, 810, 130, -50), ("hot-beverage", 1400, 700, 96, 0), ("wrench", 1120, 890, 110, 80),
        ("flat-shoe", 1668, 866, 96, 6), ("razor", 1624, 950, 80, 60), ("nut-and-bolt", 1764, 740, 84, 24),
    ];

    public static Painting Ground { get; } = View.Background("wardrobe-floor");
    public static IReadOnlyList<Painting> Things { get; } =
    [
        View.Part("find-screwdriver", SKRectI.Create(1262, 627, 137, 183)), View.Part("find-thread", SKRectI.Create(1181, 356, 102, 96)), View.Part("find-glasses", SKRectI.Create(1604, 727, 161, 89)),
        View.Part("find-watch", SKRectI.Create(610, 408, 110, 124)), View.Part("find-feather", SKRectI.Create(435, 643, 71, 191)), View.Part("find-fountain-pen", SKRectI.Create(1521, 303, 85, 185)),
        View.Part("find-magnet", SKRectI.Create(944, 787, 122, 123)), View.Part("find-chess-pawn", SKRectI.Create(194, 325, 84, 110)), View.Part("find-flashlight", SKRectI.Create(1193, 784, 94, 144)),
        View.Part("find-mobile-phone", SKRectI.Create(218, 781, 79, 80)),
    ];

    public static IReadOnlyList<Painting> Icons { get; } = [.. Wanted.Select(thing => ItemIcon.Of($"find-{thing.Icon}-icon", ThingOf(thing.Icon)))];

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
            Box(p, new SKRect(90, 130, 840, 560), new(206, 160, 112));
            Box(p, new SKRect(920, 90, 1840, 500), new(188, 140, 104));
            Box(p, new SKRect(110, 640, 700, 1010), new(196, 150, 120));
            Box(p, new SKRect(780, 590, 1480, 1030), new(216, 174, 124));
            Box(p, new SKRect(1540, 560, 1860, 1020), new(180, 132, 104));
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

    private static Prop ThingOf(string icon) => icon == "mobile-phone" ? HotelItems.Mobile : new Prop(icon) { Saturation = 0.55f };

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
