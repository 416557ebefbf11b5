/*
 * Draws the clinic's fixtures in two ways: flat, with a Painter straight onto the scene, and as
 * Sculptures of solids that are placed afterwards. Both count y downward, so what stands above the
 * foot has a negative y. At and Inside hold a shift, scale or clip until they are disposed, so the
 * extent of each using decides which strokes it touches. Later strokes cover earlier ones, and
 * Skin looks for the surface of what is already built, so the order of calls matters. Embroidery
 * calls Fence, Sheep and Cord; Pim holds a Guest, and PutPim sets him on the scene.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

/// <summary>The fixed things of the clinic, drawn once for room and close-up. Each fills the rectangle that it is
/// given.</summary>
internal static class ClinicFittings
{
    /// <summary>
    /// Static initialisers run in text order, so these stand before the members below that draw
    /// with them.
    /// </summary>
    private static readonly Material Brass = Material.Brass, Steel = ClinicLight.Steel;

    /// <summary>A brass ear as large as a hand. Folded, it has heard enough.</summary>
    public static void Ear(Painter p, float x, float foot, float height, bool isUpright)
    {
        // The ear is drawn about 104 units high with its foot at the origin, so height / 100 makes
        // it slightly taller than the height asked for. Folding is only a turn of 84 degrees about
        // the foot; the shape stays the same.
        using var place = p.At(x, foot, isUpright ? 0 : 84, height / 100);
        p.Form("M-10 0L-14 -26C-40 -52 -40 -96 0 -104C40 -96 42 -60 20 -44C10 -34 12 -16 10 0Z", Brass, 5, 7);
        using (var shell = Paths.Parse("M-6 -28C-28 -48 -26 -84 0 -90C24 -86 26 -62 12 -52C0 -44 2 -34 -6 -28Z"))
        {
            p.Fill(shell, Brass.Color.Lit(-0.6f));
            p.Hollow(shell, 8);
        }
        p.Line(Paths.Parse("M-2 -38C-16 -50 -14 -74 2 -76C14 -74 14 -62 4 -56"), Brass.Color.Lit(0.3f), 5);
    }

    /// <summary>What the ears hear: window, tap, clock and porter.</summary>
    public static readonly string[] Noises = ["window", "drop", "clock", "porter"];

    /// <summary>Of its frame.</summary>
    public const float EmbroideryWidth = 920;

    /// <summary>A wool picture for people who can't sleep, and its cord. The upper left corner of its frame is at the
    /// origin.</summary>
    /// <param name="withSheep">One waits before the fence. In the close-up it can run.</param>
    public static void Embroidery(Painter p, bool withSheep)
    {
        // Frame gives back the area within the moulding. The picture is painted into that area,
        // but its coordinates still count from the frame's upper left corner.
        var cloth = p.Frame(new SKRect(0, 0, EmbroideryWidth, 780), Material.Oak, 56);
        p.Blend(cloth, new(126, 166, 206), new(198, 220, 214));
        // The hill runs from -10 to 930 and down to 790, past the frame on three sides. Without
        // this clip it would be painted over the oak.
        using (p.Inside(cloth))
        {
            // The clouds stand at x 230, 470 and 710. i % 2 lowers the middle one from 150 to 210,
            // so that they don't hang in a row.
            for (var i = 0; i < 3; i++)
                using (var cloud = Paths.Parse("M-70 26C-96 24 -96 -10 -68 -12C-66 -40 -28 -50 -12 -30"
                    + "C4 -54 46 -46 48 -18C78 -20 86 20 58 26Z",
                    230 + i * 240, 150 + i % 2 * 60))
                    p.Form(cloud, new(new(246, 246, 240), Grain.Cloth), 4, 4);
            using (var hill = Paths.Parse("M-10 570C190 510 290 570 460 540C630 510 790 530 930 510L930 790L-10 790Z"))
                p.Shape(hill, new(new(104, 160, 98), Grain.Cloth, 0.6f));
            var dice = p.Dice(cloth);
            // Blades of grass, 18 high and leaning 4 to the right. They come before the fence and
            // the sheep, which therefore stand in front of them.
            for (var i = 0; i < 90; i++)
            {
                var (x, y) = (dice.Between(40, 880), dice.Between(580, 710));
                p.Line(x, y, x + 4, y - 18, new SKColor(150, 200, 120), 5);
            }
            Fence(p, 460, 630, 3.6f);
            if (withSheep)
                Sheep(p, 170, 610, 170, 0);
        }
        // The brass knob is at x 1040, outside the frame of 920, so it has to be drawn after the
        // clip has ended. It is there without the sheep too; only the cord depends on withSheep.
        p.Ball(1040, 30, 22, Brass);
        if (withSheep)
            Cord(p, 1040, 30);
    }

    /// <summary>Whoever pulls it counts.</summary>
    public static void Cord(Painter p, float x, float y)
    {
        // The origin is the point from which the cord hangs. The tassel ends 600 below it, so the
        // caller needs that much room.
        using var place = p.At(x, y);
        p.Strand("M0 0L0 410", new(214, 178, 110), 16);
        p.Drape("M-34 420C-40 500 -50 560 -54 600L54 600C50 560 40 500 34 420Z", new(new(206, 160, 84), Grain.Cloth), 12,
            "M-20 440L-28 596", "M2 440L2 596", "M24 440L30 596");
        // Drawn last, to hide the join between the cord's end at 410 and the top of the tassel at
        // 420.
        p.Ball(0, 416, 38, new(new(224, 186, 110), Grain.Cloth));
    }

    /// <summary>
    /// Measures are multiples of unit, with x in the middle and foot on the ground. With the 3.6 of
    /// the embroidery a post is 28.8 wide and 151.2 high, and the rails are 187.2 long. The rails
    /// follow the posts and so run across their front.
    /// </summary>
    public static void Fence(Painter p, float x, float foot, float unit)
    {
        var wood = Material.Oak.Lit(0.1f);
        foreach (var post in new[] { -16f, 16 })
            p.Form(Paths.Rect(x + (post - 4) * unit, foot - 42 * unit, 8 * unit, 42 * unit), wood, 2 * unit, upright: true);
        foreach (var rail in new[] { 34f, 18 })
            p.Form(Paths.Rect(x - 26 * unit, foot - rail * unit, 52 * unit, 7 * unit), wood.Lit(0.1f), 2 * unit);
    }

    /// <summary>
    /// The index is the kind: 1 gets dark wool and a lighter face, and 2 gets spots on white wool.
    /// The three models are kept in this array, so drawing a sheep doesn't build it anew.
    /// </summary>
    private static readonly Sculpture[] Flock = [.. Enumerable.Range(0, 3).Select(kind => new Sculpture(c =>
    {
        Material wool = Makings.Cloth(kind == 1 ? new(74, 74, 98) : new(244, 240, 228)), face = Makings.Cloth(kind == 1 ? new(112, 108, 130) : new(74, 68, 84)), spot = Makings.Cloth(new(74, 68, 88));
        foreach (var (x, z) in new[] { (-7f, 2f), (-3, -2), (4, 2), (8, -2) })
            c.Rod(face, 1.3f, 1.3f, 0, new(x, -6, z), new(x, -1.3f, z));
        // Turning by 2.4 radians a step spreads the 16 balls round the body without lining them
        // up. i % 5 sets them at five heights, from -15.6 to -7.6, and the z radius of 3.6 against
        // 7.6 in x keeps the sheep longer than it is thick.
        for (var i = 0; i < 16; i++)
            c.Ball(wool.Lit(i % 3 * -0.03f), new(MathF.Sin(i * 2.4f) * 7.6f, -11.6f + i % 5 * 2 - 4, MathF.Cos(i * 2.4f) * 3.6f), 4.2f, i == 0 ? 0 : 0.6f);
        // The spots are sought on the front of the wool and sunk by 0.5, so that they sit in it as
        // flat patches. The wool must be there first, or Skin has no surface to find.
        if (kind == 2)
            foreach (var (x, y) in new[] { (-7.4f, -13f), (-2, -8.6f), (1.6f, -15.4f), (6.4f, -9.4f) })
                c.Ball(spot, c.Skin(new(x, y, 0), Vector3.UnitZ) - new Vector3(0, 0, 0.5f), new Vector3(2.3f, 2, 1));
        c.Ball(face, new(12, -15, 4), new Vector3(4, 4.8f, 4));
        c.Ball(face.Lit(0.1f), new(8.4f, -18, 4.6f), new Vector3(3, 1.4f, 2));
        c.Ball(Makings.White, new(13.4f, -16.4f, 7.4f), 1.1f);
        c.Ball(Makings.Dark, new(13.7f, -16.4f, 8.2f), 0.5f);
        c.Ball(wool, new(11, -20, 4), 2.8f);
    }))];

    /// <summary>A felt sheep: white, black or spotted.</summary>
    public static void Sheep(Painter p, float x, float foot, float height, int kind)
    {
        // kind has to be 0, 1 or 2; another number is outside the array and throws.
        p.Put(Flock[kind], x, foot, height, Footing.Free);
    }

    /// <summary>A steel door with cushions, so that nothing wakes it.</summary>
    public static void PaddedDoor(Painter p, SKRect r, Material cushion, int columns = 3, int rows = 6)
    {
        p.Plate(r, Steel.Lit(-0.16f), 8, r.Width * 0.02f);
        var field = r.Shrink(r.Width * 0.07f);
        // A dark ground below the cushions, which shows in the gaps between the cells.
        p.Fill(field, cushion.Color.Lit(-0.6f), 6);
        for (var i = 0; i < columns * rows; i++)
            p.Form(field.Cell(i, columns, rows, 2), cushion, r.Width * 0.06f);
        // Knobs sit only where four cushions meet, so both loops start at 1. The usual 3 by 6
        // gives 18 cushions and 2 * 5 = 10 knobs; a single column or row gives none.
        for (var column = 1; column < columns; column++)
            for (var row = 1; row < rows; row++)
                p.Knob(field.Left + field.Width * column / columns, field.Top + field.Height * row / rows,
                    r.Width * 0.024f, Brass);
    }

    /// <summary>The brass eye of a door, from wide awake to fast asleep.</summary>
    /// <param name="lid">0 is open, 1 is shut.</param>
    public static void Eye(Painter p, float x, float y, float size, float lid)
    {
        using var place = p.At(x, y, 0, size / 100);
        using var rim = Paths.Parse("M-62 0C-34 -44 34 -44 62 0C34 44 -34 44 -62 0Z");
        p.Shadow(rim, 5, 0.7f);
        // Two strokes on one path, 16 wide and dark, then 9 wide and lighter, leave a dark edge on
        // the brass. The fill after them covers the inner half of both.
        p.Line(rim, Brass.Color.Lit(-0.3f), 16);
        p.Line(rim, Brass.Color.Lit(0.1f), 9);
        p.Fill(rim, new(234, 240, 232));
        using (p.Inside(rim))
        {
            p.Ball(0, 0, 31, new(new(60, 178, 150), Grain.None, Gloss: 0.6f));
            p.Fill(Paths.Circle(0, 0, 14), Tone.Shade);
            p.Fill(Paths.Circle(-8, -9, 6), SKColors.White);
            p.Hollow(rim, 8, 0.7f);
            // An open eye skips the lid altogether: at 0 the middle of its edge would still be at
            // -29.5, below the rim's top at -33, and a sliver would show. At 0.5 that edge is at
            // 11, and at 1 it is at 51.5, well past the rim's bottom at 33.
            if (lid > 0)
            {
                using var lids = Paths.Parse($"M-70 -60L70 -60L70 {-34 + lid * 60}"
                    + $"C30 {-28 + lid * 88} -30 {-28 + lid * 88} -70 {-34 + lid * 60}Z");
                p.Form(lids, Brass.Lit(-0.06f), 4, 5);
            }
        }
        // The lashes of a shut eye start within the rim and end outside it, the middle one running
        // from 22 to 40, so they are drawn after the clip has ended.
        if (lid >= 1)
            for (var i = -3; i <= 3; i++)
                p.Line(i * 15, 22 - MathF.Abs(i) * 4, i * 19, 40 - MathF.Abs(i) * 5, Brass.Color.Lit(-0.5f), 5);
    }

    /// <summary>A box for a card.</summary>
    public static void CardReader(Painter p, SKRect r, SKColor lamp, bool isOpen)
    {
        // Heights are measured by the width too. The slot lies 88 to 100 units below the top, but
        // the swallow 30 units above the bottom, so a rectangle that is too low lets them run into
        // each other.
        var unit = r.Width / 100;
        p.Plate(r, Steel, 10 * unit, 4 * unit);
        p.Panel(new SKRect(r.Left + 12 * unit, r.Top + 14 * unit, r.Right - 12 * unit, r.Top + 62 * unit),
            ClinicLight.Mint.Lit(-0.1f), 3 * unit);
        p.Ball(r.MidX, r.Top + 38 * unit, 11 * unit, new(lamp, Grain.None, Gloss: 0.5f));
        // The glow is handed over as a callback that gets its own painter, so it isn't painted at
        // this point among the other strokes. It keeps r, unit and lamp from this call.
        p.Later(q => q.Glow(r.MidX, r.Top + 38 * unit, 44 * unit, lamp, 0.6f));
        var slot = Paths.Rect(r.Left + 16 * unit, r.Top + 88 * unit, 68 * unit, 12 * unit);
        p.Fill(slot, Tone.Shade, 3 * unit);
        p.Swallow(r.MidX, r.Bottom - 30 * unit, 32 * unit, Brass.Color, unit);
        // The shutter reaches past the slot on all four sides. It comes last, because it has to
        // hide the slot.
        if (!isOpen)
            p.Form(new SKRect(slot.Left - 4 * unit, slot.Top - 10 * unit, slot.Right + 4 * unit, slot.Bottom + 14 * unit),
                Steel.Lit(0.2f), 5 * unit);
    }

    /// <summary>
    /// Height of the desk in the units of its model. Desk hangs its board from this number, but the
    /// chests have fixed heights, so a change here moves the board alone.
    /// </summary>
    public const float DeskHigh = 72;

    /// <summary>Two chests of drawers below one bent board.</summary>
    public static Sculpture Desk(Material paint, Material board, float wide) => new(c =>
    {
        var chest = wide * 0.24f;
        // The chests stand at 0.34 of the width to each side and turn by 10 degrees in opposite
        // directions, to follow the bend of the board. For a width of 200 each is 48 wide and 68
        // from the middle.
        foreach (var side in new[] { -1, 1 })
            using (c.At(side * wide * 0.34f, 0, 0, side * -10))
            {
                c.Feet(Brass, chest, 50, 5);
                c.Block(paint, new(0, -37, 0), new(chest, 58, 52), 3);
                for (var i = 0; i < 3; i++)
                    c.Drawer(paint.Lit(0.08f), new(0, -18 - i * 18.5f, 26.5f), chest - 7, 16.5f, 0);
            }
        c.Block(paint.Lit(-0.3f), new(0, -40, -18), new(wide / 2, 50, 3), 1);
        var (edge, bow) = (wide / 2, wide * 0.27f);
        // The board is drawn as an outline seen from above and tipped by 90 degrees to lie flat at
        // -68, just over the chests, whose tops are at -66. Its front edge swells from 30 at the
        // ends to 40.5 in the middle.
        using (c.At(0, 4 - DeskHigh, 0, nod: 90))
            c.Cut(board, $"M{-edge} 30C{-bow} 44 {bow} 44 {edge} 30L{edge - 6} -34C{bow} -24 {-bow} -24 {6 - edge} -34Z", 7, 2.4f);
    });

    /// <summary>Brass with a green shade. They shine warm.</summary>
    public static Sculpture DeskLamp { get; } = new(c =>
    {
        c.Turned(Material.Brass, "M0 0L8 0L7 -2L1 -3L1 -21L0 -21Z", 0.4f);
        c.Turned(Makings.Glaze(new(44, 132, 84)), "M0 -31L4 -31C12 -29 14 -23 14 -19L0 -19Z", 0.6f);
        c.Ball(Makings.Glaze(new(255, 226, 160)) with { Glow = 1 }, new(0, -19, 0), new Vector3(8, 1.8f, 8));
    });

    /// <summary>Pim at his hatch, as far as one sees him, and what is in the ladle that he holds.</summary>
    public static Sculpture Pim(bool isHungry) => Puppets.Pim.In(Pose.Standing with
    {
        LeftHand = new(-45, -138, 18), LeftElbow = new(-0.5f, 1, 0.2f), LeftGrip = 0.9f,
        RightHand = new(15, -98, 20), RightGrip = 0.85f, Look = -22, Nod = 4,
        Face = Feeling.Glad,
    }, (c, pose) =>
    {
        var linen = Makings.Cloth(new(236, 226, 206));
        // Each tuple is a height along the back, then the y and z of the direction in which the
        // skin is sought. z goes from 1 to -0.3, so the strap climbs the chest and ends just
        // behind the shoulder.
        foreach (var side in new[] { -1, 1 })          // the straps of his apron go over the shoulders
            c.Bend(linen, 1.3f, 1.3f, 0, [.. new[] { (32, 0, 1f), (37, 0, 1), (41, -0.2f, 1), (43, -0.8f, 0.9f), (43, -1, 0.3f), (43, -1, -0.3f) }
                .Select(place => c.Skin(pose.Back(place.Item1), new(side * 0.54f, place.Item2, place.Item3)))]);
        var pocket = c.Skin(pose.Back(21), new(-0.1f, 0, 1));
        using (c.At(pocket.X, pocket.Y, pocket.Z, -6))
        {
            c.Block(linen.Lit(-0.08f), default, new(15, 12, 2.4f), 0.8f);
            c.Block(Makings.Cloth(new(206, 62, 56)), new(0, -5.4f, 0.4f), new(15.4f, 2, 2.6f), 0.6f);
        }
        // What is below the hips is cut off, so the model's bounds end there and not at his feet.
        // PutPim makes up for that.
        c.CutBelow(pose.Hips.Y);
        var hand = pose.Fist(-1);
        // The shift brings the guest's point (21, -50), on the handle, into the fist: scaled by
        // 1.15 it lies 24.15 to the right and 57.5 up, which the shift takes back.
        using (c.At(hand.X - 21 * Ladle, hand.Y + 50 * Ladle, hand.Z + 3, scale: Ladle))
            c.Put(Guest(isHungry));
    });

    /// <summary>She sits in a ladle, and a bib says that she is the guest.</summary>
    public static Sculpture Guest(bool isHungry) => new(c =>
    {
        c.Put(isHungry ? Animals.ChickInLadle : Animals.ChickInLadleFed);
        var (linen, red) = (Makings.Cloth(new(236, 184, 72)), Makings.Cloth(new(206, 62, 56)));
        // This turn holds to the end of the builder, so tail, bib and bow share it. The chick and
        // her ladle are already placed and are not turned by it.
        using var front = c.At(0, 0, 0, -40);
        foreach (var side in AnimalParts.Sides)          // the long tail of a swallow, forked
            c.Bend(Makings.Cloth(new(44, 62, 122)), 2.6f, 0.5f, side < 0 ? 0 : 1.4f, new(side * 2, -19, -9), new(side * 4, -28, -18), new(side * 9, -41, -25), new(side * 15, -54, -28));
        // The bib is in two pieces with different tilts: this one lies on her breast, the next
        // hangs down outside the ladle.
        using (c.At(0, -18.6f, 14, nod: -62))
            c.Block(linen, default, new(13, 13, 1.4f), 0.6f);
        using (c.At(0, -15.6f, 19.6f, nod: 12))          // over the rim
        {
            c.Cut(linen, "M-7 -1L7 -1L8.4 9C5 13 -5 13 -8.4 9Z", 1.4f, 0.6f);
            c.Heart(red, new(0, 5.4f, 1), 2.8f);
        }
        c.Bow(red, new(0, -21, 11), 4);
    });

    /// <summary>
    /// Scale of the ladle in Pim's hand. It goes into the shift as well as the scale, so the handle
    /// stays in his fist when it is changed.
    /// </summary>
    private const float Ladle = 1.15f;

    /// <summary>Puts him so that the middle of his feet would be at a place, whatever he holds.</summary>
    public static void PutPim(Painter p, Sculpture pim, float x, float foot, float centimetre, bool flip = false) =>
        p.Put(new Prop(pim) { Flip = flip }, x + pim.Bounds.MidX * centimetre * (flip ? -1 : 1),
            foot + pim.Bounds.Bottom * centimetre,
            pim.High(centimetre), Footing.Free);
}
