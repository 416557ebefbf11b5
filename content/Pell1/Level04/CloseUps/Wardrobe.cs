/*
 * Paints a wardrobe in pictures that can be stacked: the inside with its boxes, the coats across
 * it, the same coats pushed aside, and the closed doors with a lock plate. Arrange paints each
 * layer under the name by which the static pictures ask for it, and Coat draws one garment for
 * both layers of coats. A second, plainer close-up gives bare wood as the ground for the lock.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Level04.Boards;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level04.CloseUps;

/// <summary>Coats, and behind them a heap of boxes.</summary>
internal sealed class Wardrobe() : CloseUp(HotelLight.Room)
{
    private static readonly Wardrobe View = new();

    public static Painting Ground { get; } = View.Background("wardrobe");
    public static Painting Coats { get; } = View.Part("wardrobe-coats", SKRectI.Create(47, 85, 1170, 658));
    public static Painting CoatsAside { get; } = View.Part("wardrobe-coats-aside", SKRectI.Create(-4, 85, 1268, 658));
    public static Painting Doors { get; } = View.Part("wardrobe-doors", SKRectI.Create(23, 4, 1214, 852));

    public static readonly SKRect Plate = new(420, 330, 840, 560);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Form(Whole.Shrink(-10), HotelMaterials.Cherry, 6, upright: true);
            var inside = new SKRect(70, 40, 1190, 840);
            p.Planks(inside, HotelMaterials.Cherry.Lit(-0.42f), 190, upright: true, length: 3000);
            p.Hollow(inside, 110);
            p.Form(new SKRect(60, 92, 1200, 114), HotelMaterials.Gold, 11);
            // Here x is the middle of a box and foot its lower edge. The last two stand on the
            // first two: 830 - 190 = 640 and 830 - 230 = 600 are their feet, so a new height below
            // needs a new foot above. They come last to be painted over the boxes behind.
            foreach (var (x, foot, width, height, color) in new[] { (300f, 830f, 330f, 190f, new SKColor(196, 150, 104)), (660, 830, 360, 230, new(168, 126, 92)), (1010, 830, 270, 180, new(206, 164, 112)), (480, 640, 250, 130, new(214, 176, 126)), (800, 600, 230, 120, new(190, 144, 100)) })
            {
                p.Form(Paths.Rect(x - width / 2, foot - height, width, height), new(color, Grain.Paper), 6, upright: true);
                p.Form(Paths.Rect(x - 26, foot - height, 52, height), new(color.Lit(0.26f), Grain.Paper), 2, upright: true);
                p.Fill(Paths.Rect(x - width / 2, foot - height, width, 14), Tone.Shade.Fade(0.25f));
            }
            p.Put("telephone-receiver", 480, 520, 70, Footing.Lying);
            p.Put("light-bulb", 810, 486, 96);
        });
        s.Apart("wardrobe-coats", p =>
        {
            // A coat is 248 wide at the hem and the next hangs 220 farther on, so neighbours
            // overlap by 28 and close the view.
            for (var i = 0; i < 5; i++)
                Coat(p, 190 + i * 220, i);
        });
        s.Apart("wardrobe-coats-aside", p =>
        {
            // The same five coats, three to the left and two to the right. The hems end at 208 +
            // 124 = 332 and begin again at 1084 - 124 = 960, which leaves the boxes between them
            // in sight.
            foreach (var (x, i) in new[] { (112f, 0), (160, 1), (208, 2), (1084, 3), (1144, 4) })
                Coat(p, x, i);
        });
        s.Apart("wardrobe-doors", p =>
        {
            p.CupboardDoor(new SKRect(30, 10, 626, 850), HotelMaterials.Cherry.Lit(0.08f), hingesLeft: true);
            p.CupboardDoor(new SKRect(634, 10, 1230, 850), HotelMaterials.Cherry.Lit(0.08f), hingesLeft: false);
            p.Plate(Plate, HotelMaterials.Gold, 30, 9);
            p.Swallow(Plate.MidX, Plate.Top + 52, 56, new(104, 64, 34), 2.4f);
            // Weather needs at least three names. Icon, paper and hollow share the middle Left +
            // 100 + i * 110, so the columns stand at 520, 630 and 740.
            for (var i = 0; i < 3; i++)
            {
                p.Engrave($"game-icons:{WardrobeKeypad.Weather[i]}", Plate.Left + 100 + i * 110, Plate.Top + 110, 44, new(104, 64, 34), 0, 2);
                p.Form(Paths.Rect(Plate.Left + 64 + i * 110, Plate.Top + 142, 72, 66), Material.Parchment, 8);
                p.Swallow(Plate.Left + 100 + i * 110, Plate.Top + 175, 30, new(62, 34, 44), 0);
            }
        });
    }

    private static void Coat(Painter p, float x, int number)
    {
        // One cloth for each coat, so number must be 0 to 4; both layers pass the same numbers,
        // and a coat keeps its colour when it is moved.
        SKColor[] cloths = [new(120, 66, 92), new(74, 96, 120), new(176, 96, 74), new(92, 112, 84), new(150, 118, 92)];
        p.Line(Paths.Parse($"M{x} 100C{x + 26} 74 {x + 30} 122 {x} 140"), Material.Steel.Color, 7);
        p.Drape($"M{x - 30} 140C{x - 90} 160 {x - 110} 190 {x - 118} 260L{x - 124} 700C{x - 60} 724 {x + 60} 724 {x + 124} 700L{x + 118} 260C{x + 110} 190 {x + 90} 160 {x + 30} 140Z", new(cloths[number], Grain.Cloth), 20,
            $"M{x - 60} 220C{x - 80} 400 {x - 50} 560 {x - 70} 720", $"M{x} 190C{x - 10} 400 {x + 10} 560 {x} 720", $"M{x + 60} 220C{x + 80} 400 {x + 50} 560 {x + 70} 720");
        for (var i = 0; i < 4; i++)
            p.Button(x + 14, 280 + i * 96, 11, HotelMaterials.Gold);
    }
}

/// <summary>The wood around the lock of the wardrobe.</summary>
internal sealed class WardrobeLock() : CloseUp(HotelLight.Room)
{
    public static Painting Ground { get; } = new WardrobeLock().Background("wardrobe-lock");

    /// <summary>
    /// The negative shrink makes the panel larger than the view, which keeps its edges out of
    /// sight.
    /// </summary>
    protected override void Arrange(Scenery s) => s.OnBack(p => p.Panel(Whole.Shrink(-30), HotelMaterials.Cherry.Lit(0.08f), 18));
}
