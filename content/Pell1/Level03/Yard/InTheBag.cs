using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

/// <summary>Grandfather's bag from above, full to its seams: woollens, and whatever he doesn't travel without.</summary>
internal sealed class InTheBag(int visit = 1) : CrowdedPlace(QuayLight.Yard, centimetre: 13, above: 42, wanted: 13, visit)
{
    private static readonly Material Leather = new(new(158, 92, 56), Grain.Leather, 1, 0.6f, 0.2f),
        Lining = new(new(72, 44, 62), Grain.Cloth);

    public static InTheBag View { get; } = new();
    public static Painting Ground { get; } = View.Background("in-the-bag");
    public static Painting[] Things { get; } = [.. OldBagThings.All.Select(thing => View.Find($"bag-{thing.Name}"))];


    protected override void Light(Scenery s)
    {
        s.Ambient = (new(156, 156, 180), new(136, 130, 156));
        s.Lamp(620, 160, 700, new(255, 206, 160), 1.2f, reach: 1500, size: 90);
    }

    protected override void Fill(Crowd c)
    {
        c.Deep = 62;
        c.OnBack(p =>
        {
            var whole = new SKRect(0, 0, 1920, 1080);
            p.Shape(whole, Lining);
            p.Hollow(whole, 160);
        });
        c.Pile(new SKRect(60, 180, 1860, 930),
            Finds.Scarf, Finds.Shirt, Finds.Jeans, Finds.Coat, Finds.Umbrella, Finds.TreasureMap, Finds.MantelClock, Finds.Album,
            Finds.Boot, Finds.Newspaper, Finds.Sock, Finds.Cap, Finds.Soap, Finds.Glove, Finds.Compass, Finds.Thread, Finds.Mug,
            Finds.Razor, Finds.Books, Finds.Stethoscope, Finds.Torch, Finds.Yarn,
            Finds.Toothbrush.Wanted("bag-toothbrush"), Finds.PocketWatch.Wanted("bag-pocket-watch"),
            Finds.Cards.Wanted("bag-cards"),
            Finds.Candlestick.Wanted("bag-candlestick"), Finds.Apple.Wanted("bag-apple"),
            Wanted(0), Wanted(1), Wanted(2), Wanted(3), Wanted(4), Wanted(5), Wanted(6), Wanted(7));
        // The sides of the bag, and its frame of brass.
        foreach (var side in new[] { -1, 1 })
            c.Front(960 + side * 935, 1090, 66,
                rim => rim.Rod(Leather, 6, 6, 0, new(0, -100, -60), new(-side * 2, -50, -30), new(0, 0, 0)));
        c.Front(960, 1104, 72, rim =>
        {
            rim.Rod(Leather, 7, 7, 0, new(-90, -2, 0), new(90, -2, 0));
            rim.Rod(Material.Brass, 2.2f, 2.2f, 0, new(-90, -9, 1), new(90, -9, 1));
        });
    }

    private static Belonging Wanted(int thing) => OldBagThings.All[thing].Thing.Wanted($"bag-{OldBagThings.All[thing].Name}");
}
