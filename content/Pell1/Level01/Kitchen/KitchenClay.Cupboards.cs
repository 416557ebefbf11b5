/*
 * Shapes the built-in cupboards of the kitchen and the things that shut their openings. BuiltIn
 * lays out solid boards, cuts the niches into them, then adds the mask's panel, rims, door and
 * mouldings, and fills the niches last; this order matters, because a cut removes what is already
 * there. Cupboards holds the rectangles these steps share. Louvres and Shutter make separate
 * sculptures for an opening, and Meadow paints flowers on the alcove's shutter. Places are in the
 * coordinates of the room, so shutters and flowers fit without being moved.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

// Coats at the left, a shelf at the right, the hollow for the mask between them, and what shuts all that.
internal static partial class KitchenClay
{
    /// <summary>The places of the front, a hand's breadth before the wall.</summary>
    /// <param name="Front">Of the upper part; the closet for coats goes on to the floor.</param>
    /// <param name="Closet">Where it ends at the right.</param>
    public sealed record Cupboards(SKRect Front, float Closet, SKRect Coats, SKRect Shelf)
    {
        /// <summary>
        /// Halfway between the closet's right edge and the shelf's left edge. Hollow, panel and
        /// pins are centred on it, so they follow when either edge moves.
        /// </summary>
        public float Mask => (Closet + Shelf.Left) / 2;

        /// <summary>The foot of the mask.</summary>
        public const float Chin = 456;

        /// <summary>How high the mask is.</summary>
        public const float Face = 142;
    }

    private static void BuiltIn(Clay c, Cupboards places)
    {
        var (front, coats, shelf) = (places.Front, places.Coats, places.Shelf);
        // Takes left and top from the front, but ends at Closet and goes down to the floor.
        var closet = front with { Right = places.Closet, Bottom = Floor };
        c.Board(Wood.Lit(-0.05f), closet, 0, 36, 4, lean: 0);
        // The boards reach from 0 to 36. Cutting from 9 to 60 breaks through the front and leaves
        // 9 as the back of the niche, so it is 27 deep.
        c.Board(Wood.Lit(-0.36f), coats, 9, 60, 3, cut: true);
        c.Board(Wood.Lit(-0.05f), front with { Left = places.Closet }, 0, 36, 4, lean: 0);
        c.Board(Wood.Lit(-0.36f), shelf, 9, 60, 3, cut: true);
        c.Board(Wood.Lit(-0.6f), new SKRect(places.Mask - 62, front.Top + 60, places.Mask + 62, front.Bottom - 20), 12, 60, 3, cut: true);

        // Has to follow the cut above: its bare board lies inside that hollow and would be cut
        // away with it.
        MaskPanel(c, places);
        Surround(c, closet, coats);
        Surround(c, new(shelf.Left - 18, front.Top, front.Right, front.Bottom), shelf);
        // The door under the coats, from 24 below their niche to 24 above the floor. The knob sits
        // 26 above the middle of that stretch.
        Panel(c, new(closet.Left + 8, coats.Bottom + 24, closet.Right - 8, Floor - 24));
        c.Ball(Material.Brass, new(closet.Right - 24, (coats.Bottom + Floor) / 2 - 26, 50), 5.6f);
        c.Board(Wood.Lit(-0.1f), new(closet.Left - 4, Floor - 20, closet.Right + 4, Floor), 0, 46, 7, lean: 0);
        c.Board(Wood.Lit(0.05f), new(closet.Left - 6, front.Top - 2, front.Right + 6, front.Top + 10), 0, 48, 5, lean: 0);
        c.Board(Wood.Lit(0.12f), new(closet.Left - 14, front.Top - 20, front.Right + 14, front.Top), 0, 56, 9, lean: 0.15f);
        c.Board(Wood.Lit(0.06f), new(closet.Right + 2, front.Bottom - 12, front.Right + 4, front.Bottom + 4), 0, 46, 7, lean: 0.2f);

        c.Board(Wood.Lit(0.02f), Paths.Rect(coats.Left, coats.Top + 42, coats.Width, 9), 3, 36, 4);
        Put(c, Finds.TopHat, coats.MidX - 16, coats.Top + 42, 20, 36, 12);
        Put(c, Finds.Boot, coats.MidX + 22, coats.Bottom - 1, 20, 44, 20);
        // Umbrella and coat are the sculptures of the close-up in CoatNiche, so a change to them
        // shows in both views.
        Put(c, CoatNiche.Umbrella, coats.Left + 17, coats.Top + 216, 22, 150);
        Put(c, Finds.Scarf, coats.Right - 26, coats.Top + 136, 20, 70);
        Put(c, CoatNiche.Coat, coats.MidX + 18, coats.Top + 234, 19, 170, 38);           // pushed aside: something hung behind it

        // Upper edge of the shelf board, and so the height on which the first three things stand.
        // The others stand on the bottom of the niche, sunk by 1 so that no gap shows.
        var board = shelf.Top + 96;
        c.Board(Wood.Lit(0.05f), Paths.Rect(shelf.Left, board, shelf.Width, 9), 3, 35, 4);
        Put(c, HouseFinds.Jar(new(176, 62, 46), 0.85f), shelf.Left + 28, board, 20, 60);
        Put(c, Finds.Teapot, shelf.Left + 80, board, 20, 50, 14);
        Put(c, HouseFinds.Jar(new(206, 150, 62), 0.8f), shelf.Left + 132, board, 20, 60);
        Put(c, HouseFinds.Jar(new(106, 148, 150), 0.5f), shelf.Left + 34, shelf.Bottom - 1, 20, 60);
        Put(c, HouseFinds.Plates, shelf.Left + 108, shelf.Bottom - 1, 19, 40);
    }

    /// <summary>The thick rim of a niche.</summary>
    private static void Surround(Clay c, SKRect front, SKRect niche)
    {
        // The four boards keep 3 away from the niche, so its opening stays free. The level ones
        // come forward to 45 and the upright ones to 43, so their faces do not coincide where they
        // cross.
        c.Board(Wood, new(front.Left, front.Top + 8, niche.Left - 3, niche.Bottom + 20), 30, 43, 6, lean: 0.12f);
        c.Board(Wood.Lit(0.02f), new(niche.Right + 3, front.Top + 8, front.Right, niche.Bottom + 20), 30, 43, 6, lean: 0.12f);
        c.Board(Wood.Lit(0.05f), new(front.Left + 2, front.Top + 6, front.Right - 2, niche.Top - 3), 30, 45, 6, lean: 0.2f);
        c.Board(Wood.Lit(0.04f), new(front.Left + 2, niche.Bottom + 3, front.Right - 2, niche.Bottom + 22), 30, 45, 6, lean: 0.2f);
    }

    private static void Panel(Clay c, SKRect r)
    {
        // Three layers: a dark ground up to 38, then a frame and a raised middle up to 43. The
        // frame ends 14 from the edge and the middle starts at 22, which leaves a groove 8 wide
        // and 5 deep.
        c.Board(Wood.Lit(-0.26f), r, 34, 38, 2, lean: 0);
        c.Framed(Wood.Lit(0.02f), r.Shrink(14), 14, 34, 43, 6);
        c.Board(Wood.Lit(0.04f), r.Shrink(22), 34, 43, 6);
    }

    /// <summary>
    /// Its hollow: bare wood, which has not seen the sun for as long as the owl hung there. Two pins go into the eyes.
    /// </summary>
    private static void MaskPanel(Clay c, Cupboards places)
    {
        var r = new SKRect(places.Closet + 6, places.Front.Top + 12, places.Shelf.Left - 20, places.Front.Bottom - 12);
        var bare = Material.Oak.Of(new(222, 180, 128)) with { Carved = 1 };
        // Backs the whole hollow: at the scale 142 / 29, about 4.9, the tufts of the owl reach
        // some 159 above Chin, and the board goes up to 170.
        c.Board(bare, new(places.Mask - 60, Cupboards.Chin - 170, places.Mask + 60, Cupboards.Chin + 10), 14, 32, 2, lean: 0);
        c.Board(Wood.Lit(0.06f), r, 30, 41, 7, lean: 0.2f);
        using (c.At(places.Mask, Cupboards.Chin, 40, scale: Cupboards.Face / 29))
        {
            c.Cut(bare.Lit(-0.12f), Owl, 12, 0.3f, cut: true);
            // A rim 1.1 times as large as the outline. It closes the hollow again, so the same
            // outline is cut once more afterwards; the beak follows that cut and stays.
            using (c.At(0, 1.3f, 0.4f, scale: 1.1f))
                c.Cut(Wood.Lit(0.2f), Owl, 1.8f, 0.7f);
            c.Cut(Wood.Lit(0.1f), Owl, 12, 0.3f, cut: true);
            c.Cut(Wood.Lit(-0.1f), "M-1.7 -16L1.7 -16L0 -10.6Z", 4, 0.4f);
        }
        // Outside the scaled block, so these are lengths of the room, measured from the middle of
        // the mask and from its chin.
        foreach (var side in new[] { -1, 1 })
            c.Ball(Material.Brass, new(places.Mask + side * 22, Cupboards.Chin - 88, 36), 7);
    }

    /// <summary>The outline of its face, with a tuft of feathers over each eye.</summary>
    private const string Owl = "M0 -27.4C3 -28.6 6 -28.6 10 -32.4C11 -27.5 11 -24 10.6 -19C10 -13 8.6 -8 6.6 -3.6C5 -0.6 2.6 0.4 0 0.4"
        + "C-2.6 0.4 -5 -0.6 -6.6 -3.6C-8.6 -8 -10 -13 -10.6 -19C-11 -24 -11 -27.5 -10 -32.4C-6 -28.6 -3 -28.6 0 -27.4Z";

    /// <summary>Slanted slats in a frame, before a niche of the cupboards.</summary>
    public static Sculpture Louvres(SKRect niche) => new(c =>
    {
        c.Reach = 30;
        // Grows the niche by 4 on each side, so the louvres overlap its rim. The frame then takes
        // 17 back, and the slats get the rest.
        var r = niche.Shrink(-4);
        var field = r.Shrink(17);
        c.Board(Makings.Dark, r.Shrink(4), 28, 32, 1, lean: 0);
        // Rounded down, so a slat gets at least 19: a field 200 high has 10 slats of 20. Under 19
        // there are none, just the dark back and the frame.
        var count = (int)(field.Height / 19);
        for (var i = 0; i < count; i++)
        {
            var slat = field.Cell(i, 1, count);
            // Slats are 4 wider than the field, so their ends run in behind the frame. The dice
            // come from the slat's own place and give it a slight roll and shade.
            using (c.At(slat.MidX, slat.MidY, 37, nod: -26, roll: new Dice(slat).Between(-0.5f, 0.5f)))
                c.Block(Paint.Lit(new Dice(slat).Between(-0.02f, 0.1f)), default, new Vector3(slat.Width + 4, slat.Height + 1, 6), 2.6f);
        }
        c.Framed(Paint.Lit(0.04f), field, 17, 30, 46, 7);
    });

    /// <summary>What rolls up into its box: slats from one side of an opening to the other.</summary>
    public static Sculpture Shutter(SKRect opening, Material m, float slat, Action<Clay>? painted = null) => new(c =>
    {
        c.Reach = 30;
        // Rounded up, so a bar is at most as high as asked: 260 at 25 gives 11 bars of about 23.6.
        var count = (int)MathF.Ceiling(opening.Height / slat);
        c.Board(Makings.Dark, opening, -4, 0, 0.5f, lean: 0);
        for (var i = 0; i < count; i++)
        {
            var bar = opening.Cell(i, 1, count);
            // Bars stop 0.6 and 0.4 short of their cells, which leaves a line of 1 where the dark
            // board behind shows.
            c.Board(m.Lit(new Dice(bar).Between(-0.05f, 0.06f)), new(bar.Left, bar.Top + 0.6f, bar.Right, bar.Bottom - 0.4f), -3, 9, 6, lean: 0.12f);
        }
        // Comes after the bars, so the painting lies on top of them. Without one the shutter stays
        // plain.
        painted?.Invoke(c);
    });

    /// <summary>
    /// Meadow uses Petals, Poppy and Stalk, which are set further down and so after this property.
    /// It must therefore run when the sculpture is shaped, not while it is being made here.
    /// </summary>
    public static Sculpture AlcoveShutter { get; } = Shutter(Alcove, Paint, 25, Meadow);

    /// <summary>Grandmother has painted flowers wherever Grandfather left her room.</summary>
    private static void Meadow(Clay c)
    {
        foreach (var (x, y, size, petals) in new[] { (1016f, 668f, 46f, Petals), (946, 716, 34, Poppy), (1088, 712, 36, Sun), (900, 786, 24, Petals), (1140, 782, 25, Poppy), (1016, 774, 28, Sun) })
        {
            var (dice, foot) = (new Dice(new SKRect(x, y, x + 1, y + 1)), Alcove.Bottom - 10);
            // Stems lean towards 1016, the middle of the bunch, by 0.24 of their distance: the
            // flower at 900 has its foot at about 928.
            c.Bend(Stalk, 3.4f, 4, 0, new(x, y, 10), new(x + (1016 - x) * 0.1f, (y + foot) / 2, 10), new(x + (1016 - x) * 0.24f, foot, 10));
            // The leaves sit below the middle of the stem, as the foot counts 1.4 times in the
            // mean.
            foreach (var side in new[] { -1, 1 })
                using (c.At(x + (1016 - x) * 0.14f, (y + foot * 1.4f) / 2.4f + side * 8, 9.4f, roll: side * 56))
                    c.Ball(Stalk.Lit(0.08f), new(0, -19, 0), new Vector3(7.4f, 18, 2));
            // Nine petals, 40 degrees apart, close the circle. Odd ones lie 1 further forward and
            // are a little lighter, so neighbours can be told apart.
            for (var i = 0; i < 9; i++)
                using (c.At(x, y, 10 + i % 2, roll: i * 40 + dice.Between(-5, 5)))
                    c.Ball(petals.Lit(i % 2 * 0.05f), new(0, -size * 0.62f, 0), new Vector3(size * 0.22f, size * 0.42f, 2.6f));
            // The pale flowers get a yellow heart; poppies and suns a dark one.
            c.Ball(petals == Petals ? Pollen : Makings.Glaze(new(70, 46, 40)) with { Gloss = 0.1f }, new(x, y, 11), new Vector3(size * 0.28f, size * 0.28f, 4));
        }
    }

    private static readonly Material Petals = Makings.Glaze(new(206, 208, 200)) with { Gloss = 0.2f }, Pollen = Makings.Glaze(new(214, 160, 74)) with { Gloss = 0.2f },
        Poppy = Makings.Glaze(new(190, 74, 56)) with { Gloss = 0.1f }, Sun = Makings.Glaze(new(214, 158, 66)) with { Gloss = 0.1f },
        Stalk = Makings.Glaze(new(84, 108, 72)) with { Gloss = 0.1f };

    public static Sculpture CellarShutter { get; } = Shutter(CellarDoor, Iron.Lit(0.04f), 25);
}
