/*
 * Models the small things found in the waggon, from the charger to the filled basket. They stand
 * on y 0 with their heights negative, so a view can set them down by the height of a surface
 * alone. TabletWith gives two states of one tablet the same body and lets a delegate draw the
 * screen. The basket takes in smaller copies of finds declared above it, so a change to the gloves
 * or the comb shows there as well.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level23;

/// <summary>What is found in the dressing waggon.</summary>
internal static class WaggonFinds
{
    private static readonly Material Glassy = Glass(new(44, 48, 72));

    /// <summary>A plug that thinks it is a snail. 15 wide.</summary>
    public static Sculpture Charger { get; } = new(c =>
    {
        // Three rings, of radius 5.4, 4.3 and 3.2, each 1.2 further forward than the last, make
        // the coiled cable stand out like a snail's shell.
        for (var i = 0; i < 3; i++)
            c.Ring(WaggonClay.Cream.Lit(i * 0.04f), new(3, -6.4f, i * 1.2f - 1), 5.4f - i * 1.1f, 0.8f);
        c.Bend(WaggonClay.Cream, 0.8f, 0.8f, 0, new(-2, -3, 0), new(-5, -1.4f, 1), new(-6.6f, -2.6f, 1.6f));
        c.Block(WaggonClay.Cream.Lit(0.05f), new(-7, -6, 1.6f), new(5.4f, 6.4f, 4), 1.4f);
        foreach (var side in AnimalParts.Sides)
            c.Rod(Brass, 0.5f, 0.5f, 0, new(-7 + side * 1.3f, -9, 1.6f), new(-7 + side * 1.3f, -12.4f, 1.6f));
        c.Ball(Green, new(-7, -5.4f, 3.8f), 0.7f);
    });

    /// <summary>26 wide and 19 high; on its screen there is what <paramref name="shows"/> lays there, from its middle.</summary>
    public static Sculpture TabletWith(Action<Clay> shows) => new(c =>
    {
        c.Block(WaggonClay.Rose, new(0, -9.5f, 0), new(26, 19, 1.8f), 1.6f);
        c.Block(Glassy, new(0, -9.5f, 0.7f), new(22.4f, 15.4f, 1), 0.5f);
        c.Ball(Brass, new(12, -9.5f, 1), 0.5f);
        // The glass ends at z 1.2, so a drawing at 1.3 lies just upon it. Its 0 is the middle of
        // the screen, with 11.2 to either side and 7.7 up and down; nothing here clips what goes
        // beyond.
        using (c.At(0, -9.5f, 1.3f))
            shows(c);
    });

    /// <summary>
    /// One stroke of four, in red: nearly empty.
    /// </summary>
    public static Sculpture FlatTablet { get; } = TabletWith(c => Battery(c, Glaze(Red), 1));

    /// <summary>Awake, and the mountain is on it.</summary>
    public static Sculpture Tablet { get; } = TabletWith(c =>
        c.Bend(new(new(150, 232, 226), Grain.None) { Glow = 0.7f }, 0.5f, 0.5f, 0, new(-9, 4.6f, 0), new(-4.4f, -4.6f, 0), new(-0.6f, 0.6f, 0), new(3.6f, -2.4f, 0), new(9, 4.6f, 0)));

    /// <param name="full">Of four strokes.</param>
    public static void Battery(Clay c, Material m, int full)
    {
        // Four bars make the frame, and the fifth block is the knob at its right end.
        foreach (var (x, y, wide, high) in new[] { (0f, -3f, 13f, 0.7f), (0, 3, 13, 0.7f), (-6.2f, 0, 0.7f, 6), (6.2f, 0, 0.7f, 6), (7.2f, 0, 1.2f, 2.4f) })
            c.Block(m, new(x, y, 0), new(wide, high, 0.5f), 0.2f);
        // The strokes are centred on -4.2, -1.4, 1.4 and 4.2. Keep full between 0, an empty frame,
        // and 4: a fifth stroke would land at 7, across the frame.
        for (var i = 0; i < full; i++)
            c.Block(m, new(i * 2.8f - 4.2f, 0, 0), new(2, 4, 0.5f), 0.2f);
    }

    /// <summary>A tin with five colours, and all of them have been a tiger once. 14 wide.</summary>
    public static Sculpture FacePaint { get; } = new(c =>
    {
        c.Turned(Brass, "M0 0L7 0L7 -2.4L0 -2.4Z", 0.4f);
        c.Turned(White, "M0 -2L6.2 -2L6.2 -2.9L0 -2.9Z", 0.2f);
        // Zip stops at the shorter list, so the number given to Circle has to grow with the
        // colours.
        foreach (var (colour, at) in new[] { Red, Mustard, Moss, Sky, Plum }.Zip(Circle(5, 3.7f, -3)))
            c.Ball(Glaze(colour), at, new Vector3(1.8f, 0.8f, 1.8f));
        c.Rod(Walnut, 0.5f, 0.4f, 0, new(-8, -4, 5), new(5, -4.6f, -2));
        c.Rod(Glaze(Red), 0.9f, 0.3f, 0, new(5, -4.6f, -2), new(7.6f, -4.7f, -3.4f));
    });

    /// <summary>A cushion that was sewn as a hedgehog. It hasn't complained. 15 long.</summary>
    public static Sculpture Pins { get; } = new(c =>
    {
        var velvet = Cloth(new(150, 96, 66));
        c.Ball(velvet, new(0, -4.4f, 0), new Vector3(7, 5, 5.4f));
        c.Ball(WaggonClay.Cream, new(6.4f, -3, 0.6f), new Vector3(3.6f, 2.8f, 3.2f), join: 1);
        c.Ball(Dark, new(9.8f, -3.2f, 0.8f), 0.9f);
        foreach (var side in AnimalParts.Sides)
            c.Ball(Dark, new(7.4f, -4.8f, 0.6f + side * 2), 0.6f);
        for (var i = 0; i < 26; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            // The square root spreads the pins evenly over the area; without it they would crowd
            // at the crown. It runs from about 0.14 to 0.99.
            var spread = MathF.Sqrt((i + 0.5f) / 26);
            // The y part stays between about -1.03 and -0.6, so each pin points upwards and there
            // is no zero length to normalise. The -0.3 leans them away from the face, which looks
            // towards positive x.
            var way = Vector3.Normalize(new Vector3(sin * spread * 1.2f - 0.3f, -1.1f + spread * 0.5f, cos * spread));
            // The radii are a little smaller than the cushion's 7, 5 and 5.4, so the pins are
            // rooted just under its skin.
            var root = new Vector3(0, -4.4f, 0) + way * new Vector3(6.8f, 4.9f, 5.2f);
            c.Rod(Steel.Lit(0.2f), 0.22f, 0.22f, 0, root, root + way * 3);
            c.Ball(Glaze(i % 3 == 0 ? Red : i % 3 == 1 ? Mustard : Sky), root + way * 3.2f, 0.75f);
        }
    });

    /// <summary>Up to the elbow, in peacock. 34 high.</summary>
    public static Sculpture Gloves { get; } = new(c =>
    {
        // One glove modelled twice: side places it, leans it outwards by 9 degrees and, further
        // down, mirrors the thumb.
        foreach (var (side, m) in new[] { (-1, WaggonClay.Peacock), (1, WaggonClay.Peacock.Lit(0.08f)) })
            using (c.At(side * 4, 0, side, 0, 0, side * 9, 1))
            {
                c.Rod(m, 4, 2.8f, 0, new(0, -2, 0), new(0, -19, 0));
                c.Ball(m, new(0, -23, 0), new Vector3(3.6f, 4, 1.9f), join: 1);
                foreach (var (x, top) in new[] { (-2.5f, -30f), (-0.8f, -32), (0.9f, -31.6f), (2.5f, -29.6f) })
                    c.Rod(m, 0.95f, 0.8f, 0.4f, new(x, -25, 0), new(x * 1.3f, top, 0));
                // Minus side points to the other glove, so the thumbs face each other.
                c.Bend(m, 1, 0.8f, 0.5f, new(-side * 2.4f, -22, 0), new(-side * 4.8f, -24, 0.3f), new(-side * 5.4f, -27, 0.5f));
                c.Hoop(Brass, -2, 4.1f, 0.6f);
                // The buttons draw back from 3.6 to 3.2 because the sleeve narrows towards the
                // wrist.
                for (var i = 0; i < 3; i++)
                    c.Ball(WaggonClay.Cream, new(0, -6 - i * 4, 3.6f - i * 0.2f), 0.7f);
            }
    });

    /// <summary>Tortoiseshell, made of resin; the tortoise insisted. It stands on its teeth. 17 wide.</summary>
    public static Sculpture Comb { get; } = new(c =>
    {
        Material shell = Glaze(new(214, 128, 58));
        c.Cut(shell, "M-8.6 -5C-8 -10 -4 -12 0 -12C4 -12 8 -10 8.6 -5Z", 1.5f, 0.6f);
        // Twelve teeth from -8 to 8.06. They begin at -6, 1 inside the back, and end at 0, which
        // is what the comb stands on.
        for (var i = 0; i < 12; i++)
            c.Rod(shell.Lit(i % 2 * 0.06f), 0.5f, 0.35f, 0, new(i * 1.46f - 8, -6, 0), new(i * 1.46f - 8, 0, 0));
        foreach (var (x, y) in new[] { (-4f, -7.6f), (0, -9), (4, -7.6f) })
            c.Ball(WaggonClay.Cream, new(x, y, 0.8f), 1);
    });

    /// <summary>A reel of it, and its end waits. 12 high.</summary>
    public static Sculpture Ribbon { get; } = new(c =>
    {
        Material silk = Cloth(new(232, 186, 84));
        foreach (var y in new[] { 0f, -9 })
            using (c.At(0, y, 0))
                c.Turned(WaggonClay.Cream, "M0 0L6 0L6 -1.2L0 -1.2Z", 0.4f);
        for (var i = 0; i < 5; i++)              // layer upon layer
            c.Hoop(silk.Lit(i % 2 * 0.12f - 0.04f), -1.9f - i * 1.6f, 4.6f, 0.9f);
        c.Turned(silk, "M0 -1L4.6 -1L4.6 -9.4L0 -9.4Z", 0.6f);
        for (var i = 0; i < 30; i++)             // its end has run away, in curls
        {
            var (sin, cos) = MathF.SinCos(i * 0.62f);
            // A full turn takes about ten links, so thirty make three curls. Links are 1.5 wide
            // but 0.56 apart, so they overlap into one band. The sine that brings a link forward
            // also lightens it.
            c.Block(silk.Lit(sin * 0.1f + 0.06f), new(4 + i * 0.56f, -3.6f + cos * 2.2f, 4 + sin * 2), new(1.5f, 0.5f, 3.6f), 0.2f, i == 0 ? 0 : 0.5f);
        }
    });

    /// <summary>It breathes out a little cloud when it is touched. 14 wide.</summary>
    public static Sculpture Puff { get; } = new(c =>
    {
        c.Turned(WaggonClay.Peacock, "M0 0L6.4 0L7 -3.4L0 -3.4Z", 0.6f);
        c.Hoop(Brass, -3.6f, 6.8f, 0.5f);
        using (c.At(0, -10.4f, -6.6f, 0, 72))           // in its lid is a mirror
        {
            c.Turned(WaggonClay.Peacock, "M0 -0.8L7 -0.8L7 0.8L0 0.8Z", 0.4f);
            c.Hoop(Brass, -0.9f, 6.6f, 0.5f);
            c.Turned(new(new(150, 190, 220), Grain.None, 1, 0, 1), "M0 -1.5L5.9 -1.5L5.9 0L0 0Z", 0.1f);
        }
        Material down = new(new(240, 224, 214), Grain.Plaster, 1.4f, 1);
        c.Ball(down, new(0, -5, 0), new Vector3(5.4f, 2.4f, 5.4f));
        for (var i = 0; i < 30; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 30);
            // Thirty divides by both 3 and 2, so the shades and the two heights go on without a
            // seam where the ring closes.
            c.Ball(down.Lit(i % 3 * 0.04f), new(sin * 5.2f, -4.8f - i % 2 * 0.5f, cos * 5.2f), 0.8f, 0.3f);
        }
        c.Bend(WaggonClay.Rose, 0.8f, 0.8f, 0, new(-4.4f, -5.6f, 0.6f), new(0, -9.6f, 0.6f), new(4.4f, -5.6f, 0.6f));
        c.Bow(WaggonClay.Rose.Lit(-0.1f), new(0, -8, 1.4f), 2.6f);
    });

    /// <summary>Ground, and not a bean escaped. 15 high.</summary>
    public static Sculpture GroundCoffee { get; } = new(c =>
    {
        c.Turned(Glaze(new(170, 56, 52)), "M0 0L5.6 0L5.6 -12L0 -12Z", 0.5f);
        c.Wrap(WaggonClay.Cream, -9.8f, -2.4f);
        c.Hoop(Brass, -12, 5.6f, 0.6f);
        // The heap is centred near the rim and rises to -14.6; the scoop starts at -13 and is
        // therefore stuck in it.
        c.Ball(new(Cocoa, Grain.Stone, 1.4f, 1), new(0, -11.8f, 0), new Vector3(5.2f, 2.8f, 5.2f));
        c.Rod(Brass.Lit(0.2f), 0.6f, 0.8f, 0, new(1.6f, -13, 0), new(5, -19, 0));         // the scoop
        c.Sign(Glaze(Cocoa), "coffee-cup", new(0, -6, 6.3f), 6.4f, 0.6f);
    });

    /// <summary>It has just stopped singing. 24 high.</summary>
    public static Sculpture HotWater { get; } = new(c =>
    {
        var enamel = WaggonClay.Peacock;
        c.Turned(enamel, "M0 0L8 0C10.4 -3 10 -9 6 -12L0 -12Z", 0.6f);
        c.Turned(WaggonClay.Cream, "M0 -11.4L5.4 -11.4L4 -13.4L0 -14Z", 0.3f);
        c.Ball(Brass, new(0, -14.6f, 0), 1.2f);
        // The spout starts inside the belly, so that no gap shows, and ends at (13, -12). The
        // steam below is placed by that end and has to move with it.
        c.Bend(enamel, 2, 1.1f, 1, new(7, -4.6f, 0), new(11.4f, -7, 0), new(13, -12, 0));
        c.Bend(Brass, 0.6f, 0.6f, 0, new(-7, -10, 0), new(-7.4f, -17, 0), new(0, -21, 0), new(7.4f, -17, 0), new(7, -10, 0));
        c.Rod(Walnut, 1.3f, 1.3f, 0, new(-3.4f, -20.4f, 0), new(3.4f, -20.4f, 0));
        PlatformFinds.Curls(c, new(13.2f, -11, 0), 1.2f);
    });

    /// <summary>Side by side on their soles, with their ribbons beside them. 24 wide.</summary>
    public static Sculpture DancingShoes { get; } = new(c =>
    {
        Material satin = new(new(230, 216, 200), Grain.None, 1, 0, 0.3f), ribbon = new(new(206, 54, 92), Grain.None, 1, 0, 0.2f);
        // The second shoe is the first one again, set 8.8 nearer and turned the other way; it
        // isn't mirrored.
        foreach (var (x, z, turn) in new[] { (-1.6f, -4.4f, 10f), (1.6f, 4.4f, -16) })
            using (c.At(x, 0, z, turn))
            {
                c.Block(Walnut, new(0.6f, -0.5f, 0), new(18, 1, 5.6f), 0.5f);
                c.Cut(satin, "M-7.6 -1.8C-9 -3 -9 -5.4 -7.8 -6.4C-6.6 -6.6 -5.6 -4.2 -3.4 -3.4C-1 -2.8 0.8 -3.6 3 -4C6 -4 8.4 -3.4 9.8 -2.7C10.2 -2.2 9.8 -1.8 9 -1.8Z", 4.4f, 1.2f);
                // Hollows out the opening for the foot. The red inner sole reaches into that
                // hollow, so it has to come after the cut or it would be cut as well.
                c.Ball(satin, new(-3.2f, -5.4f, 0), new Vector3(5, 3.4f, 2.4f), join: 0.3f, cut: true);
                c.Ball(ribbon.Lit(-0.2f), new(-3.2f, -2.4f, 0), new Vector3(4.4f, 0.6f, 1.8f));
                c.Bow(ribbon, new(3, -6.2f, 2.4f), 2.8f);
                // The ribbon drops from the heel and runs on at y -0.4, which with its radius of
                // 0.45 lies on the ground.
                c.Bend(ribbon, 0.45f, 0.45f, 0, AnimalParts.Flow(new(-7.4f, -6.4f, 3), new(-8.4f, -4, 4.2f), new(-7.6f, -0.6f, 5.6f), new(-3, -0.4f, 6.6f), new(1, -0.4f, 5.2f), new(5, -0.4f, 6.6f)));
            }
    });

    /// <summary>All eight, and none of them is crushed.</summary>
    public static Sculpture Basket { get; } = new(c =>
    {
        Material straw = new(new(212, 164, 96), Grain.Wood, 1, 0.6f);
        // Seven rows of eighteen strands, each row 0.5 wider and 1.9 higher than the one below.
        // The turn of 20 degrees is 360 / 18, so the two numbers change together. Taking n + i
        // shifts the colours by one in every row, which gives the weave, and the even eighteen
        // lets it close.
        for (var i = 0; i < 7; i++)
            foreach (var (n, at) in Circle(18, 14.4f + i * 0.5f, -1.2f - i * 1.9f).Index())
                using (c.At(at.X, at.Y, at.Z, n * 20))
                    c.Ball((n + i) % 2 == 0 ? straw : straw.Lit(-0.16f), default, new Vector3(3, 1.1f, 1.2f));
        // A dark filling behind the weave. Its upper face is at -9, the height at which the things
        // are put in.
        c.Turned(straw.Lit(-0.4f), "M0 -0.4L13 -0.4L15 -9L0 -9Z", 0.2f);
        c.Hoop(straw.Lit(0.1f), -14.4f, 17.6f, 1.2f);
        c.Bow(WaggonClay.Rose, new(0, -12, 18), 6);
        // With the rim at -14.4, things put at -9 are sunk 5.4 deep. Roll and size are chosen for
        // each, as they share one small floor.
        foreach (var (thing, x, z, turn, roll, size) in new[] { (Gloves, -9f, -5f, 10f, -18f, 0.9f), (Finds.Fan, 6, -7, 0, 14, 1.1f), (DancingShoes, 11, 2, -20, -56, 0.7f), (Puff, 0, 5, 0, 0, 0.95f), (Comb, -10, 7, 20, -16, 0.9f), (Ribbon, 9, 8, 0, 12, 0.8f) })
            using (c.At(x, -9, z, turn, 0, roll, size))
                c.Put(thing);
    });
}
