using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

/// <summary>Grandfather's bag from above, packed in layers with woollens between them.</summary>
internal sealed class InTheBag(int visit = 1) : CrowdedPlace(QuayLight.Yard, centimetre: 12, above: 42, wanted: 8, visit)
{
    private static readonly Material Leather = new(new(146, 82, 48), Grain.Leather, 1, 0.6f, 0.2f);

    private static readonly InTheBag View = new();
    public static Painting Ground { get; } = View.Background("in-the-bag");
    public static Painting[] Things { get; } = [.. OldBagThings.All.Select(thing => View.Find($"bag-{thing.Name}"))];

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(156, 156, 180), new(136, 130, 156));
        s.Lamp(620, 160, 700, new(255, 206, 160), 1.2f, reach: 1500, size: 90);
    }

    protected override void Fill(Crowd c)
    {
        c.Deep = 60;
        c.OnBack(p =>
        {
            var whole = new SKRect(0, 0, 1920, 1080);
            p.Shape(whole, Leather);
            p.Shape(whole.Shrink(70, 50), new(new(104, 66, 70), Grain.Cloth), 70);
            p.Hollow(whole.Shrink(70, 50), 90, 60);
        });
        c.Pile(new SKRect(230, 190, 1700, 870),
            Finds.Scarf, Finds.Shirt, Finds.Jeans, Finds.Coat, Finds.Umbrella, Finds.TreasureMap, Finds.MantelClock, Finds.AlarmClock,
            Finds.Album, Finds.Spectacles, Finds.Toothbrush, Finds.Soap, Finds.Glove, Finds.Sock, Finds.Cap, Finds.PocketWatch,
            Finds.Compass, Finds.Thermometer, Finds.Timer, Finds.Newspaper, Finds.Candlestick, Finds.Thread, Finds.Mug, Finds.Razor,
            Finds.Cards, Finds.Apple, Finds.Necktie, Finds.Books, Finds.Stethoscope, Finds.Plaster, Finds.KeyRing, Finds.Torch,
            Finds.SugarBowl, Finds.Yarn, Finds.Boot,
            Wanted(0), Wanted(1), Wanted(2), Wanted(3), Wanted(4), Wanted(5), Wanted(6), Wanted(7));
        c.Front(960, 1100, 70, rim => rim.Rod(Material.Brass, 4, 4, 0, new(-90, -6, 0), new(90, -6, 0)));
    }

    private static Belonging Wanted(int thing) => OldBagThings.All[thing].Thing.Wanted($"bag-{OldBagThings.All[thing].Name}");
}
