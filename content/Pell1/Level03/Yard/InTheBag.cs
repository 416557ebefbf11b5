/*
 * Paints a crowded view from above into a bag, in which thirteen things have to be found among
 * many others. The base class drives the drawing; the overrides Light and Fill supply the lamps,
 * the back, the rim and the heap. View is the instance behind Ground and Things. Wanted marks a
 * thing from OldBagThings.All under a name that begins with "bag-", and Things asks for its
 * paintings by that name again, so both must build it alike.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

/// <summary>Grandfather's bag from above, full to its seams: woollens, and whatever he doesn't travel without.</summary>
internal sealed class InTheBag(int visit = 1) : CrowdedPlace(QuayLight.Yard, centimetre: 10, above: 48, wanted: 13, visit)
{
    private static readonly Material Leather = new(new(158, 92, 56), Grain.Leather, 1, 0.6f, 0.2f),
        Lining = new(new(150, 84, 92), Grain.Cloth);

    /// <summary>
    /// Stands above Ground and Things because static initialisers run from top to bottom; below
    /// them it would still be null when they use it.
    /// </summary>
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
        (c.HasWalls, c.Cloths) = (true, [new(150, 84, 96), new(170, 106, 110), new(126, 70, 88)]);
        c.OnBack(p =>
        {
            var whole = new SKRect(0, 0, 1920, 1080);
            p.Shape(whole, Lining);
            // Sixteen stripes, at 40, 160 and so on up to 1840; the next, at 1960, would lie
            // outside the 1920 wide picture.
            for (var x = 40f; x < 1920; x += 120)
                p.Shape(Paths.Rect(x, 0, 34, 1080), Lining.Lit(0.24f), upright: true);
            p.Hollow(whole, 70);
        });
        // Its sides and its frame of brass.
        foreach (var side in new[] { -1, 1 })
            c.Front(960 + side * 945, 960, 84, rim => rim.Rod(Leather, 6, 6, 0, new(0, -30, -92), new(-side * 2, -22, -46), new(0, -6, 0)));
        c.Front(960, 1040, 84, rim =>
        {
            rim.Rod(Leather, 9, 9, 0, new(-104, -2, 0), new(104, -2, 0));
            rim.Rod(Material.Brass, 2, 2, 0, new(-104, -10, 1), new(104, -10, 1));
        });
        // Five single things and the eight from Wanted(0) to Wanted(7) make the 13 given to the
        // base class, so a change here needs one there. The six with Laid have fixed places, and
        // the dyed doubles get names of their own through Called.
        c.Nest(new SKRect(50, 290, 1870, 930), 16,
            Bedding.Blanket(new(92, 120, 150), new(232, 200, 130)).Called("blanket").Laid(480, 380, turn: -14, nod: -10), Finds.Shirt.Laid(1130, 400, turn: 8, nod: -66), Finds.Jeans.Laid(1560, 460, turn: 22, nod: -70),
            Bedding.Roll(new(88, 132, 108), new(150, 92, 56)).Called("pullover").Laid(930, 770, turn: -10), Bedding.Cushion(new(214, 156, 76), new(120, 62, 60)).Called("cushion").Laid(330, 760, turn: 16),
            Bedding.Blanket(new(150, 96, 140), new(224, 210, 190)).Called("plaid").Laid(1540, 770, turn: 14),
            Finds.TreasureMap, Finds.Album, Finds.Dice, Finds.Acorn, Finds.Compass, Finds.Soap, Finds.Chocolate, Finds.Goggles, Finds.Croissant, Finds.Banana, Finds.Paintbrush, Finds.Bee,
            Finds.Shirt.Dyed(150).Called("other-shirt"), Finds.Soap.Dyed(120).Called("other-soap"), QuayThings.Mug, QuayThings.Cap, QuayThings.TimeCard, QuayThings.BillFolder, QuayThings.DeskKey, QuayThings.Cable, Finds.Clover, Finds.Coconut, Finds.Pear,
            Finds.Lotion, Finds.Plane, Finds.Joystick, Finds.Knot, Finds.Album.Dyed(90).Called("other-album"), Finds.Dice.Dyed(160).Called("other-dice"), Finds.Croissant.Dyed(0, -0.2f).Called("burnt-croissant"), Finds.Hammer,
            Finds.Toothbrush.Wanted("bag-toothbrush"), Finds.PocketWatch.Wanted("bag-pocket-watch"), Finds.Cards.Wanted("bag-cards"),
            GrandfathersCandle.Candlestick.Wanted("bag-candlestick"), Finds.Apple.Wanted("bag-apple"),
            Wanted(0), Wanted(1), Wanted(2), Wanted(3), Wanted(4), Wanted(5), Wanted(6), Wanted(7));
    }

    /// <summary>
    /// The index must exist in OldBagThings.All; Fill uses 0 to 7.
    /// </summary>
    private static Belonging Wanted(int thing) => OldBagThings.All[thing].Thing.Wanted($"bag-{OldBagThings.All[thing].Name}");
}
