/*
 * Paints the cabinet's body and silk inside as the ground, then declares the hand wheel, the cloth
 * and the shut door as named parts. That order runs from back to front: the cloth covers the
 * wheel, and the door covers both. Rings draws the lock and runs last in the door's callback, so
 * that it lies on the lacquer.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01.CloseUps;

/// <summary>The lacquered cabinet, open: gold and black outside, red silk inside.</summary>
internal sealed class RingCabinet() : CloseUp(HouseLight.Attic)
{
    public static readonly Material Lacquer = new(new(66, 30, 34), Grain.Plaster, 1, 0.15f, 0.22f);

    private static readonly SKColor Gold = new(214, 168, 84);
    /// <summary>
    /// A square of 680 with its centre at 630, 410. The inside, the door and the rings are all laid
    /// out from it, but the wheel, the cloth and the door's corner ornaments use fixed numbers.
    /// </summary>
    private static readonly SKRect Opening = new(290, 70, 970, 750);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Planks(Whole, HouseMaterials.AtticWood.Lit(-0.3f), 170, upright: true, length: 2000);
            p.Hollow(Whole, 100);
            var body = new SKRect(200, -20, 1060, 830);
            p.Plate(body, Lacquer, 8, 8);
            using (var line = Paths.Box(body.Shrink(26), 6))
                p.Line(line, Gold.Fade(0.9f), 6);
            foreach (var y in new[] { 160f, 610 })
                p.Hinge(Paths.Rect(Opening.Left - 32, y, 34, 92));
            p.Shape(Opening, Material.Velvet.Lit(-0.2f));
            p.Hollow(Opening, 90);
            p.FloorGround(new SKRect(Opening.Left, 620, Opening.Right, Opening.Bottom), 200, (q, r) => q.Shape(r, Material.Velvet), 1.2f);
            p.Sink(Opening, 8);
            p.Form(new SKRect(170, 806, 1090, 880), Lacquer.Lit(0.06f), 4);
        });
        s.Apart("ring-cabinet-hand-wheel", p => p.Put(Items.HandWheel with { Turn = 10 }, 630, 690, 250));
        s.Apart("ring-cabinet-cloth", p => p.Drape(
            "M486 470C500 400 570 384 636 388C706 384 770 404 784 470C800 560 850 640 872 700C840 730 800 704 764 716C720 736 690 706 640 720C590 736 560 704 510 718C470 726 430 730 396 704C420 640 470 560 486 470Z",
            Material.Linen.Of(new(206, 196, 178)), 24, "M540 410C520 520 500 620 470 700", "M640 400C630 520 640 620 620 710", "M720 410C750 520 760 620 790 700", "M590 440C570 560 570 640 560 710", "M690 430C700 540 700 640 716 712"));
        s.Apart("ring-cabinet-door", p =>
        {
            // The negative amount widens the rectangle by 6 on each side, so a dark seam stays
            // visible around the door painted next.
            p.Fill(Opening.Shrink(-6), Tone.Shade);
            p.Shape(Opening, Lacquer.Lit(0.05f));
            p.Raise(Opening, 7);
            using (var line = Paths.Box(Opening.Shrink(22), 10))
                p.Line(line, Gold.Fade(0.9f), 5);
            // Each ornament sits 56 in from both edges of its corner, for instance 290 + 56 = 346
            // and 70 + 56 = 126. The turn less 45 degrees sets it on the diagonal.
            foreach (var (x, y, turn) in new[] { (346f, 126f, 0f), (914, 126, 90), (914, 694, 180), (346, 694, 270) })
                p.Engrave("game-icons:fleur-de-lys", x, y, 64, Gold, turn - 45, 2);
            Rings(p);
        });
    }

    /// <summary>The three rings of the lock, as they stand when nobody has touched them.</summary>
    private static void Rings(Painter p)
    {
        var (x, y) = (Opening.MidX, Opening.MidY);
        // Each ring is 44 wide around its radius: 214 to 258, 151 to 195 and 88 to 132. That
        // leaves 19 between neighbours and room for the knob of 44 in the middle; wider rings
        // would soon touch.
        foreach (var (radius, shade) in new[] { (236f, 0f), (173, 0.1f), (110, 0.2f) })
        {
            p.MetalRing(x, y, radius + 22, radius - 22, Material.Brass.Lit(shade - 0.16f));
            // The red mark sits at the top of its ring, so all three line up above the centre, at
            // y 174, 237 and 300.
            p.Ball(x, y - radius, 17, new Material(new(176, 52, 46), Grain.None, Gloss: 0.5f));
        }
        p.Knob(x, y, 44);
        p.Keyhole(x, y, 24, Material.Brass.Lit(-0.3f));
    }
}
