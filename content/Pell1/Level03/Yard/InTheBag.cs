using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

/// <summary>Grandfather's bag from above, full to its seams: woollens, and whatever he doesn't travel without.</summary>
internal sealed class InTheBag(int visit = 1) : CrowdedPlace(QuayLight.Yard, centimetre: 13, above: 42, wanted: 13, visit)
{
    private static readonly Material Leather = new(new(158, 92, 56), Grain.Leather, 1, 0.6f, 0.2f),
        Lining = new(new(150, 84, 92), Grain.Cloth);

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
        c.Cloths = [new(136, 100, 152), new(90, 144, 148), new(112, 158, 118), new(112, 126, 182)];
        c.OnBack(p =>
        {
            var whole = new SKRect(0, 0, 1920, 1080);
            p.Shape(whole, Lining);
            for (var x = 40f; x < 1920; x += 120)
                p.Shape(Paths.Rect(x, 0, 34, 1080), Lining.Lit(0.24f), upright: true);
            // A pocket with a seam.
            var pocket = new SKRect(560, 96, 1360, 700);
            p.Shadow(pocket, 8, 0.7f);
            p.Shape(pocket, Lining.Lit(-0.14f), 18);
            p.Raise(pocket, 4, 18);
            for (var x = pocket.Left + 16; x < pocket.Right - 20; x += 26)
                p.Line(x, pocket.Top + 18, x + 14, pocket.Top + 18, Material.Parchment.Color, 4);
            // The bottom, on which the stripes come nearer.
            const float fold = 800;
            var bottom = new SKRect(0, fold, 1920, 1080);
            p.Shape(bottom, Lining.Lit(0.06f));
            for (var x = -80f; x < 1960; x += 120)
                p.Shape(Paths.Polygon(new(x, fold), new(x + 34, fold), new(960 + (x - 926) * 1.3f, 1080), new(960 + (x - 960) * 1.3f, 1080)),
                    Lining.Lit(0.3f), upright: true);
            p.SoftFill(Paths.Box(new SKRect(0, fold - 26, 1920, fold + 8)), Tone.Shade.Fade(0.7f), 12);
            p.Hollow(whole, 70);
        });
        c.Pile(new SKRect(120, 210, 1800, 930),
            Finds.Scarf, Finds.Shirt, Finds.Jeans, Finds.Coat, Finds.TreasureMap, Finds.Album,
            Finds.Boot, Finds.Sock, Finds.Glove, Finds.Compass, Finds.Thread, Finds.Dice, Finds.Acorn, Finds.Shell,
            Finds.Yarn,
            Finds.Toothbrush.Wanted("bag-toothbrush"), Finds.PocketWatch.Wanted("bag-pocket-watch"),
            Finds.Cards.Wanted("bag-cards"),
            GrandfathersCandle.Candlestick.Wanted("bag-candlestick"), Finds.Apple.Wanted("bag-apple"),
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
