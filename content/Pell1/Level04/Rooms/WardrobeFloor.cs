using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Level04.Things;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level04.Rooms;

/// <summary>The bottom of the wardrobe, full of mended hotel things. One thing isn't mended.</summary>
internal sealed class WardrobeFloor : Room
{
    private static readonly WardrobeFloor View = new();

    /// <summary>In the order in which they are searched for, five at a time.</summary>
    private static readonly (string Icon, float X, float Y, float Height, float Turn)[] Wanted =
    [
        ("screwdriver", 366, 620, 190, 30), ("thread", 1440, 330, 116, -8), ("glasses", 1010, 520, 96, 6), ("watch", 640, 250, 130, 18), ("feather", 1660, 690, 170, 24),
        ("fountain-pen", 880, 800, 160, 60), ("magnet", 1290, 610, 120, -20), ("chess-pawn", 250, 330, 116, 0), ("flashlight", 1120, 850, 150, 84), ("mobile-phone", 560, 780, 160, -14),
    ];

    public static Painting Ground { get; } = View.Background("wardrobe-floor");
    public static IReadOnlyList<Painting> Things { get; } =
    [
        View.Part("find-screwdriver", SKRectI.Create(311, 488, 114, 265)), View.Part("find-thread", SKRectI.Create(1393, 266, 96, 130)), View.Part("find-glasses", SKRectI.Create(864, 458, 300, 127)),
        View.Part("find-watch", SKRectI.Create(574, 173, 126, 154)), View.Part("find-feather", SKRectI.Create(1542, 624, 241, 122)), View.Part("find-fountain-pen", SKRectI.Create(764, 760, 229, 90)),
        View.Part("find-magnet", SKRectI.Create(1223, 529, 153, 151)), View.Part("find-chess-pawn", SKRectI.Create(205, 266, 84, 131)), View.Part("find-flashlight", SKRectI.Create(1045, 768, 156, 173)),
        View.Part("find-mobile-phone", SKRectI.Create(497, 690, 124, 186)),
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
            p.Planks(SKRect.Create(1920, 1080), HotelMaterials.Cherry.Lit(-0.22f), 240);
            p.Hollow(SKRect.Create(1920, 1080), 130);
            Box(p, new SKRect(90, 130, 840, 560), new(206, 160, 112));
            Box(p, new SKRect(920, 90, 1840, 500), new(188, 140, 104));
            Box(p, new SKRect(110, 640, 700, 1010), new(196, 150, 120));
            Box(p, new SKRect(780, 590, 1480, 1030), new(216, 174, 124));
            Box(p, new SKRect(1540, 560, 1860, 1020), new(180, 132, 104));
            foreach (var (icon, x, y, height, turn) in new[]
            {
                ("teapot", 430f, 250f, 190f, 8f), ("spoon", 560, 420, 190, 60), ("bell", 770, 470, 120, 12), ("books", 250, 480, 150, -4), ("yarn", 410, 440, 120, 0),
                ("top-hat", 1170, 240, 190, -8), ("mantelpiece-clock", 1610, 250, 210, 4), ("light-bulb", 1010, 330, 140, 40), ("telephone-receiver", 1360, 430, 120, 20), ("old-key", 1750, 410, 130, 40),
                ("scissors", 190, 860, 150, -30), ("books", 330, 900, 150, 10), ("safety-pin", 620, 690, 90, 50), ("spoon", 460, 720, 150, 96), ("luggage", 230, 720, 130, -6),
                ("umbrella", 960, 720, 230, 30), ("hammer", 1390, 830, 170, 40), ("teacup-without-handle", 900, 660, 100, 0), ("gear", 1180, 760, 110, 0), ("candle", 1400, 690, 120, -12), ("radio", 960, 940, 130, -4),
                ("socks", 1640, 890, 150, 8), ("hot-beverage", 1760, 640, 110, 0), ("bellhop-bell", 1770, 900, 120, 4), ("soap", 1610, 610, 90, -10), ("paintbrush", 1250, 940, 150, -50),
            })
                p.Put(new Prop(icon) { Turn = turn, Saturation = 0.5f }, x, y + height / 2, height, Footing.Lying);
        });
        foreach (var (icon, x, y, height, turn) in Wanted)
            s.Apart($"find-{icon}", p => p.Put(ThingOf(icon) with { Turn = turn }, x, y + height / 2, height, Footing.Lying));
    }

    private static Prop ThingOf(string icon) => icon == "mobile-phone" ? HotelItems.Mobile : new Prop(icon);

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
