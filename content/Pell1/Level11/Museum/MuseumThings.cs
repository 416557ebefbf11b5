/*
 * Models the things that are carried, mostly as sculptures whose recipes add turned profiles, cut
 * outlines, blocks, rods and bends to a piece of clay, and a few as flat pictures drawn by a
 * painter. Height counts as negative y, and larger z lies nearer the eye. At opens a frame that
 * lasts until it is disposed, so whatever is added meanwhile is moved, tilted and scaled together.
 * The materials at the top are shared between models, and some models are put whole into others,
 * as the fuse is on its thread.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level11;

/// <summary>What can be carried through the Museum of Time. Most of it does somebody else's work.</summary>
internal static class MuseumThings
{
    /// <summary>
    /// A factor for mirrored pairs: a loop over it builds both halves from one set of measures, so
    /// a change to one half reaches the other.
    /// </summary>
    private static readonly int[] Sides = [-1, 1];

    /// <summary>
    /// Static initialisers run from top to bottom. Keep these above the models, since a recipe that
    /// ran while its sculpture was being constructed would otherwise find them null.
    /// </summary>
    private static readonly Material Brass = Material.Brass, Steel = Material.Steel,
        Red = new(new(198, 50, 44), Grain.None, Gloss: 0.5f), Ivory = new(new(226, 214, 188), Grain.None, Gloss: 0.4f),
        Dark = Makings.Dark, Blue = Makings.Glaze(new(54, 100, 178)), Cotton = Makings.Cloth(new(226, 208, 166)),
        Green = new(new(64, 138, 88), Grain.Cloth, 1.4f), Cream = new(new(226, 214, 186), Grain.Cloth, 1.4f);

    // ---- the yard

    /// <summary>With earth on the blades.</summary>
    public static Sculpture Shears { get; } = new(c =>
    {
        // Both halves turn about the pivot at height 12.4, by 12 degrees to either side. Half a
        // unit of depth each way lays one blade over the other where they cross.
        foreach (var side in Sides)
            using (c.At(0, -12.4f, side * 0.5f, 0, 0, side * 12))
            {
                c.Cut(Steel, "M-1.2 1.4C-1.6 -5 -1 -13 0 -17.4C1 -13 1.6 -5 1.2 1.4Z", 0.9f, 0.3f);
                c.Bend(Red, 1.2f, 1.4f, 0, new(0, 1, 0), new(side * -1.4f, 5, 0), new(side * -2.2f, 11.6f, 0));
            }
        // A turned profile is spun about the upright axis, with x as its radius. The quarter turn
        // points that axis at the viewer, so the rivet shows its round head.
        using (c.At(0, -12.4f, 1.1f, 0, 90))
            c.Turned(Brass, "M0 -0.7L1 -0.7L1.4 0L0 0Z", 0.2f);
        // The earth is a tint about a point near the tips, reaching 6 units. The handles begin
        // below the pivot, some 15 units away, and keep their red.
        c.Blush(Steel, new(92, 62, 44, 230), new(0, -27, 0), 6);
    });

    public static Sculpture Spanner { get; } = Finds.Spanner;

    /// <summary>Blue, with a claw.</summary>
    public static Sculpture Crowbar { get; } = new(c =>
    {
        c.Bend(Blue, 1, 1, 0, new(0, -2, 0), new(0, -12, 0), new(0, -26, 0), new(1.6f, -30.4f, 0), new(5, -31, 0));
        // The two prongs start one unit apart and end 2.4 apart, which opens the claw.
        foreach (var z in Sides)
            c.Rod(Steel, 0.9f, 0.4f, 0, new(5, -31, z * 0.5f), new(7.4f, -28.4f, z * 1.2f));
        using (c.At(0, 0, 0))
            c.Cut(Steel, "M-1 -3L1 -3L1.6 0L-1.6 0Z", 0.9f, 0.2f);
    });

    /// <summary>A black block with two caps.</summary>
    public static Sculpture BigBattery { get; } = new Sculpture(c =>
    {
        c.Block(Dark, new(0, -7, 0), new(21, 14, 13), 1.2f);
        c.Block(Dark.Lit(0.25f), new(0, -13.4f, 0), new(21.8f, 2.4f, 13.8f), 0.8f);
        foreach (var (x, paint) in new[] { (-6.4f, Red), (6.4f, Blue) })
        {
            // The pole ends at height 17 inside its cap, which spans 16 to 18.6 and is wider, 2.5
            // against 1.5, so no steel shows above the paint.
            c.Rod(Steel, 1.5f, 1.5f, 0, new(x, -14, 0), new(x, -17, 0));
            using (c.At(x, -16, 0))
                c.Turned(paint, "M0 0L2.5 0L2.5 -2.6L0 -2.6Z", 0.5f);
        }
        // The label reaches z 6.9 while the black case ends at 6.5, so it stands out by 0.4 and is
        // not swallowed by the case.
        c.Block(Brass.Of(new(226, 186, 90)), new(0, -6.4f, 6.4f), new(15, 7, 1), 0.4f);
        using (c.At(0, -6.4f, 7, scale: 0.8f))
            c.Cut(Dark, "M1 -3.6L-2.4 0.6L-0.4 0.6L-1 3.6L2.4 -0.6L0.4 -0.6Z", 0.8f, 0.15f);
    }).Seen(-14, 12);

    /// <summary>Thin, with a handle of mother of pearl.</summary>
    public static Sculpture NailFile { get; } = new(c =>
    {
        c.Cut(Steel.Lit(0.15f), "M-5 -2.8L12.6 -2.4C14.6 -2 15 -1.6 15 -1.5C15 -1.4 14.6 -1 12.6 -0.7L-5 -0.3Z", 0.4f, 0.1f);
        // Sixteen slanting strokes, one unit apart, make the rough face. The last runs from 11.6
        // to 12.4 and so stops just before the blade begins to narrow at 12.6.
        for (var i = 0; i < 16; i++)
            c.Rod(Steel.Lit(-0.35f), 0.1f, 0.1f, 0, new(-3.4f + i, -2.3f, 0.24f), new(-2.6f + i, -0.8f, 0.24f));
        c.Block(new(new(226, 208, 222), Grain.None, 1, 0, 0.8f), new(-9.6f, -1.6f, 0), new(10.6f, 3.2f, 1.6f), 0.8f);
        c.Block(Brass, new(-4.4f, -1.6f, 0), new(1.2f, 3.4f, 1.9f), 0.3f);
    });

    public static Sculpture Battery { get; } = MuseumFinds.Battery;

    /// <summary>A race car as children have it. It listens with its aerial.</summary>
    public static Sculpture ToyCar { get; } = new Sculpture(c =>
    {
        // This frame has no block of its own and holds to the end of the recipe, so body and
        // wheels are lifted by the same 1.2.
        using var up = c.At(0, -1.2f, 0);
        c.Put(MuseumFinds.CarWithoutWheels);
        foreach (var x in new[] { -6.4f, 6.4f })
            foreach (var side in Sides)
                using (c.At(x, 1, side * 6.4f))
                    c.Put(MuseumFinds.AntlerWheel);
    }).Seen(14, 12);

    /// <summary>So that it swims.</summary>
    public static Sculpture KeyOnCork { get; } = new Sculpture(c =>
    {
        // The cork is turned upright like everything on the lathe and then rolled by 80 degrees,
        // so that it lies nearly flat, as it would on water.
        using (c.At(-9, -4.6f, 0, 0, 0, 80))
            c.Turned(Makings.Cork, "M0 4.4L3.4 4.4L4.2 -4.4L0 -4.4Z", 0.7f);
        c.Bend(Cotton, 0.4f, 0.4f, 0, new(-5, -4.4f, 0), new(-2, -1.6f, 2), new(1.6f, -3, 2));
        c.Ring(Brass, new(3.6f, -3.2f, 1), 2.3f, 0.7f);
        c.Rod(Brass, 0.8f, 0.8f, 0.4f, new(6, -3.2f, 1), new(16, -2.6f, 1));
        // The two teeth of the key both start at height 2.4, within the shank, and reach down to
        // different depths, 0.6 below the foot line and 0.2 above it.
        c.Block(Brass, new(14.6f, -0.9f, 1), new(1.2f, 3, 0.9f), 0.2f);
        c.Block(Brass, new(12, -1.3f, 1), new(1.1f, 2.2f, 0.9f), 0.2f);
        c.Ball(new(new(200, 226, 240), Grain.None, 1, 0, 1), new(-10, -7.6f, 2.4f), 0.8f);
    }).Seen(0, 16);

    /// <summary>The same in its lock, the cork on its string.</summary>
    public static void KeyOnCorkInLock(Painter p)
    {
        // Painted from back to front: the string has to come after the key to lie over its bow,
        // and the cork after the string to cover its lower end.
        Keys.InLock(Brass).Draw(p);
        p.Strand($"M{Keys.Bow.X} {Keys.Bow.Y}C{Keys.Bow.X - 6} 66 {Keys.Bow.X + 5} 88 {Keys.Bow.X} 112", new(214, 190, 140), 5);
        // Read this from the inside out. The cork is drawn from y 10 to 88, so the shift by -49
        // brings the middle of that onto the turning point; the turn by 82 degrees then lets its
        // length hang almost straight down.
        using (p.At(Keys.Bow.X, 106, 82))
        using (p.At(0, -49))
            Cork(p);
    }

    private static void Cork(Painter p)
    {
        p.Form("M8 22L82 10C90 26 90 62 84 78L14 88C4 70 2 40 8 22Z", new(new(206, 156, 102), Grain.Leather, 1, 0.9f), 5, 4);
        foreach (var (x, y) in new[] { (30f, 34f), (56, 52), (38, 66), (66, 28) })
            p.Ball(x, y, 4, new(new(140, 96, 62), Grain.None));
        p.Ball(24, 50, 5, new(new(214, 236, 255), Grain.None, Gloss: 0.8f));
    }

    /// <summary>Pea soup. It has been warm since ten.</summary>
    public static Sculpture Soup { get; } = new Sculpture(c =>
    {
        c.Turned(Ivory, "M0 0L5 0L5 -1.4C9 -3 12 -7 12.4 -11L0 -11Z", 0.5f);
        // A cut takes away only what is already there, so the bowl is hollowed before soup goes
        // in. The hollow reaches down to height 7.4, and the soup, whose top is at 10.5, stays
        // half a unit below the rim.
        c.Ball(Ivory, new(0, -11.4f, 0), new Vector3(11.4f, 4, 11.4f), cut: true);
        c.Ball(Makings.Glaze(new(122, 158, 62)), new(0, -9.6f, 0), new Vector3(11.2f, 0.9f, 11.2f));
        c.Hoop(Blue, -10.8f, 12.2f, 0.6f);
        c.Hoop(Blue, -2.6f, 8.4f, 0.5f);
        // The root of 150 - x * x keeps each drip on a circle of about 12.25, just inside the rim
        // of 12.4. For x = -6 that is z = 10.7 at the top; at a foot of -5 it draws back by 0.8 +
        // 6 * 0.3 = 2.6 to follow the narrowing bowl.
        foreach (var (x, foot) in new[] { (-6f, -5f), (-3.6f, -7.4f), (7.4f, -6) })                // somebody was in a hurry
            c.Bend(Makings.Glaze(new(122, 158, 62)), 0.9f, 1.1f, 0, new(x, -11.2f, MathF.Sqrt(150 - x * x)), new(x, foot, MathF.Sqrt(150 - x * x) - 0.8f - (foot + 11) * 0.3f));
        // Remainders scatter the lumps without dice, so they lie the same each time. The fourth, i
        // = 3, wraps from 12.3 to 1.3 and lands at x = -4.7.
        for (var i = 0; i < 5; i++)
            c.Ball(Makings.Glaze(new(150, 190, 76)), new(i * 4.1f % 11 - 6, -8.9f, i * 2.7f % 8 - 2), 1.1f);
        c.Bend(Steel.Lit(0.2f), 0.7f, 1, 0, new(4, -9, 1), new(9, -14, 0), new(16, -19, -1));
    }).Seen(0, 24);

    /// <summary>One that nobody lives in.</summary>
    public static Sculpture Mushroom { get; } = new(c =>
    {
        c.Turned(Makings.Glaze(new(224, 206, 172)), "M0 0L3 0C3.6 -2 2.4 -4 2.4 -7L0 -7Z", 0.6f);
        c.Turned(Makings.Glaze(new(164, 96, 58)), "M0 -5.6L7 -5.6C7.6 -9 4.6 -12.4 0 -12.6Z", 0.8f);
        c.Ball(Makings.Glaze(new(206, 150, 104)), new(-2.4f, -9.6f, 4.6f), new Vector3(1.6f, 1.1f, 0.8f));
    });

    /// <summary>As it comes in soups.</summary>
    public static Sculpture Fish { get; } = new(c =>
    {
        var scales = Makings.Glaze(new(86, 140, 184));
        c.Ball(scales, new(0, -4.4f, 0), new Vector3(8, 4.2f, 2.4f));
        c.Cut(scales.Lit(-0.15f), "M6 -4.4L13 -9C12 -6 12 -3 13 0Z", 1.2f, 0.4f, join: 1);
        c.Cut(scales.Lit(-0.15f), "M-3 -8L3 -11L4 -7.4Z", 1, 0.3f);
        c.Ball(Ivory, new(-4.8f, -5.4f, 2), 1.1f);
        c.Ball(Dark, new(-5, -5.4f, 2.9f), 0.6f);
        // Three bowed lines, 2.4 apart, stand for scales. Like the eye they are only on the side
        // with positive z, so the fish is bare when seen from behind.
        for (var i = 0; i < 3; i++)
            c.Bend(scales.Lit(0.25f), 0.25f, 0.25f, 0, new(-1 + i * 2.4f, -6.6f, 2.2f), new(-0.2f + i * 2.4f, -4.6f, 2.5f),
                new(-1 + i * 2.4f, -2.6f, 2.1f));
    });

    // ---- the workshop

    /// <summary>Copper, and asleep.</summary>
    public static Sculpture Kettle { get; } = new(c =>
    {
        c.Turned(Material.Copper, "M0 0L12 0C17 -6 14 -18 7 -21L0 -21Z", 0.8f);
        c.Turned(Material.Copper.Lit(0.14f), "M0 -20.4L7.4 -20.4C6.4 -23 3 -24 0 -24Z", 0.4f);
        c.Ball(Brass, new(0, -25.4f, 0), 1.7f);
        // The spout begins at x = 11 and height 6, well inside the belly, which is more than 14
        // wide there, and thins from 2.9 to 1.3. Starting it further out would risk a gap at the
        // joint.
        c.Bend(Material.Copper, 2.9f, 1.3f, 1.6f, new(11, -6, 0), new(16.4f, -7.8f, 0), new(18.6f, -13, 0), new(20, -18, 0), new(24.6f, -21.4f, 0));
        c.Mouth(Material.Copper.Lit(0.14f), new(23.8f, -20.8f, 0), 1.6f, 30);
        c.Bend(Dark, 1.3f, 1.3f, 0, new(-10, -18, 0), new(-11, -29, 0), new(0, -34, 0), new(11, -29, 0), new(10, -18, 0));
        c.Blush(Material.Copper, new(70, 50, 50, 180), new(-6, -1, 9), 6);
    });

    /// <summary>Glass between two caps, and a thread of copper in it.</summary>
    public static Sculpture Fuse { get; } = new(c =>
    {
        // One cap profile, rolled a quarter turn to either side, closes both ends. The glass runs
        // to 6 and the caps start at 5.6, so they overlap by 0.4.
        foreach (var side in Sides)
            using (c.At(side * 5.6f, 0, 0, 0, 0, side * 90))
                c.Turned(Brass, "M0 0L2.7 0L2.7 -3L0 -3Z", 0.4f);
        c.Bend(Material.Copper, 0.35f, 0.35f, 0, new(-6, 0, 0), new(-3, -1, 0), new(0, 0.8f, 0), new(3, -1, 0), new(6, 0, 0));
        using (c.At(0, 0, 0, 0, 0, 90))
            c.Turned(Material.Glass.Of(new(214, 222, 208)), "M0 6L2.2 6L2.2 -6L0 -6Z", 0.3f);
    });

    /// <summary>A fuse that has worked as a pendulum.</summary>
    public static Sculpture FuseOnThread { get; } = new(c =>
    {
        // The fuse is 8.6 long to either side of its middle. Stood on end about height 9 it
        // reaches 17.6, so the thread, which stops at 17, ends inside the upper cap.
        c.Rod(Cotton, 0.25f, 0.25f, 0, new(0, -25, 0), new(0, -17, 0));
        using (c.At(0, -9, 0, 0, 0, 90))
            c.Put(Fuse);
    });

    /// <summary>Red rubber on a wooden handle.</summary>
    public static Sculpture SuctionCup { get; } = new(c =>
    {
        c.Turned(Red, "M0 0L8.8 0C9.2 -1 8.6 -2.4 7 -3.4C4.6 -5 3.4 -7 3 -10L0 -10Z", 0.5f);
        c.Hoop(Red.Lit(-0.25f), -0.8f, 8.7f, 0.5f);
        // The shaft overlaps at both ends: it starts at 9 within rubber that goes up to 10, and
        // ends at 17 within a handle that begins at 16.5.
        c.Rod(Steel, 1.3f, 1.3f, 0, new(0, -9, 0), new(0, -17, 0));
        c.Block(Material.Oak.Lit(0.1f), new(0, -18.4f, 0), new(18, 3.8f, 4), 1.2f);
        foreach (var side in Sides)
            c.Block(Brass, new(side * 8, -18.4f, 0), new(1.6f, 4.2f, 4.4f), 0.4f);
    });

    /// <summary>A flat band, wound up like a snail, with a hook at its end.</summary>
    public static Sculpture Spring { get; } = new Sculpture(c =>
    {
        // The spiral is 58 short plates, 16 to a turn, which makes a little over three and a half
        // turns. Radius grows by 0.15 a plate, or 2.4 a turn, against a thickness of 0.5, so the
        // windings stay apart. A plate is 0.066 * i long where the gap to bridge is about 0.059 *
        // i, so neighbours overlap and the band looks unbroken.
        for (var i = 6; i < 64; i++)
        {
            // Sine for x and minus cosine for y start the winding at the top. The roll of i * 22.5
            // degrees is the same angle as here, and the two must change together or the plates
            // stop following the curve.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 16);
            using (c.At(sin * i * 0.15f, -10 - cos * i * 0.15f, 0, roll: i * 22.5f))
                c.Block(Brass.Lit(0.1f), default, new(i * 0.066f, 0.5f, 4.4f), 0.2f);
        }
        // The last plate ends near x = -1.7 and height 19.5, and the hook sets out from there.
        // Another number of plates would move that end and leave the hook loose.
        c.Bend(Brass.Lit(0.1f), 0.7f, 0.7f, 0, new(-1.6f, -19.2f, 0), new(2.6f, -20.4f, 0), new(4.4f, -22.6f, 0), new(2.4f, -24, 0));
        c.Rod(Steel, 1.3f, 1.3f, 0, new(0, -10, -3), new(0, -10, 3));
    }).Seen(-26, 18);

    /// <summary>A flat spring about a place.</summary>
    public static void Coil(Painter p, float x, float y, float radius, int turns, Material? metal = null) =>
        p.Put(MuseumClay.Coil((metal ?? Brass) with { Gloss = 0.4f }, turns), x, y + radius, radius * 2, Footing.Hanging);

    /// <summary>Blue, with a moon. On its back stands who is up when.</summary>
    public static Sculpture NightCard { get; } = new(c =>
    {
        var (card, gold) = (new Material(new(46, 66, 134), Grain.Paper, 1, 0.5f, 0.1f), Makings.Glaze(new(232, 204, 130)));
        c.Block(card, new(0, -9, 0), new(13, 18, 0.8f), 0.4f);
        // A rod does not close by itself: the first corner is repeated at the end to draw the
        // fourth side of the border.
        c.Rod(gold, 0.2f, 0.2f, 0, new(-5.4f, -1.2f, 0.4f), new(5.4f, -1.2f, 0.4f), new(5.4f, -16.8f, 0.4f), new(-5.4f, -16.8f, 0.4f), new(-5.4f, -1.2f, 0.4f));
        using (c.At(0, -9.4f, 0.5f))
            c.Cut(gold, "M1.6 -3.8C-1.4 -4.6 -4.2 -2.2 -3.8 1C-3.4 4.2 0 5 2.4 3.2C-1 2.6 -2.2 -1.4 1.6 -3.8Z", 0.8f, 0.3f);
        // One star shape is used at two sizes; the scale belongs to the frame, so its thickness
        // shrinks with it.
        foreach (var (x, y, size) in new[] { (3.4f, -13.6f, 0.7f), (-3.6f, -14.4f, 0.5f), (3, -4.4f, 0.5f), (-3.4f, -3.6f, 0.7f) })
            using (c.At(x, y, 0.5f, scale: size))
                c.Cut(gold, Makings.Cog(5, 0.6f, 1.5f, 0.02f), 0.7f, 0.1f);
    });

    /// <summary>For letters: it shows what it is good for.</summary>
    public static Sculpture Wax { get; } = new(c =>
    {
        var red = Makings.Glaze(new(190, 40, 38));
        c.Block(red, new(0, -3, 0), new(20, 6, 6), 0.7f);
        c.Ball(red, new(9.4f, -0.9f, 1), new Vector3(3.6f, 1, 4), join: 0.8f);              // it has been melted before
        // From here to the end of the recipe everything lies in the tilted, smaller frame of the
        // seal. Anything meant for the stick itself has to be added above this line.
        using var seal = c.At(-2, -5.4f, 2.2f, nod: -50, scale: 0.84f);
        c.Cut(red.Lit(0.16f), Makings.Cog(9, 3.9f, 4.4f, 0.1f), 1.4f, 0.6f);
        c.Ring(red.Lit(0.3f), new(0, 0, 0.7f), 3, 0.4f);
        // Disc, ring and star are the same red, each lighter than the last, because the seal would
        // not be readable in one tone.
        c.Cut(red.Lit(0.4f), Makings.Cog(5, 0.9f, 2.3f, 0.02f), 2, 0.2f);
    });

    /// <summary>A small flame below a spoon.</summary>
    public static Sculpture Burner { get; } = new Sculpture(c =>
    {
        c.Turned(Brass, "M0 0L7.6 0L5.4 -6L0 -6Z", 0.6f);
        c.Turned(Brass.Lit(-0.2f), "M0 -5.6L1.8 -5.6L1.8 -8L0 -8Z", 0.3f);
        // The outer and inner flame share one outline. At 0.55 the inner one would vanish inside
        // the outer, so 1 - size moves it 0.45 towards the eye.
        foreach (var (colour, size) in new[] { (new SKColor(255, 176, 74), 1f), (new(255, 236, 170), 0.55f) })
            using (c.At(0, -7.6f, 1 - size, scale: size))
                c.Cut(new(colour, Grain.None) { Glow = 0.6f }, "M0 0C-2.4 -0.4 -2.4 -3 0 -6C2.4 -3 2.4 -0.4 0 0Z", 1.6f, 0.5f);
        c.Bend(Brass, 0.6f, 0.6f, 0, new(-6.4f, -4, 0), new(-10, -9, 0), new(-8.4f, -14.4f, 0), new(-4.6f, -15, 0));
        using (c.At(0, SpoonHigh, 0))
            Spoon(c, isFull: false);
    }).Seen(0, 20);

    /// <summary>Where the spoon of the burner is.</summary>
    public const float SpoonHigh = -14.4f;

    /// <summary>Its bowl lies about a place, the handle to the right.</summary>
    private static void Spoon(Clay c, bool isFull)
    {
        // The order matters. The block takes off all that is above the rim, the smaller ball
        // hollows what is left to a wall of about 0.8 at the ends, and only then comes the handle:
        // its first stretch passes through the space of the block and would have been cut away
        // with the rest.
        var steel = Steel.Lit(0.18f);
        c.Ball(steel, default, new Vector3(5.4f, 1.9f, 3.4f));
        c.Block(steel, new(0, -5, 0), new(20, 10, 20), 0.2f, cut: true);
        c.Ball(steel, new(0, -0.3f, 0), new Vector3(4.6f, 1.4f, 2.7f), cut: true);
        c.Bend(steel, 0.7f, 0.9f, 0, new(5, 0, 0), new(9, -0.6f, 0), new(14, -2, 0));
        if (isFull)
            c.Ball(Makings.Glass(new(196, 38, 38)), new(0, 0.2f, 0), new Vector3(4.5f, 0.7f, 2.6f));
    }

    /// <summary>
    /// Looked at from the same 20 degrees above as the burner, so that a picture of this spoon can
    /// be laid over the empty one without a change of angle.
    /// </summary>
    public static Sculpture SpoonOfWax { get; } = new Sculpture(c => Spoon(c, isFull: true)).Seen(0, 20);

    /// <summary>Yellowed, in quarters, a tiny swallow on it.</summary>
    public static Sculpture FoldedDrawing { get; } = new(c =>
    {
        var paper = Material.Parchment.Of(new(222, 196, 142));
        // Three sheets suggest the quarters: each lies 0.3 further right and 0.5 nearer, turned
        // from -1 to 1 degree, and the shade rises from -0.08 to 0.02 so that the front one is the
        // brightest.
        for (var i = 0; i < 3; i++)
            using (c.At(i * 0.3f, -8.5f, i * 0.5f - 1, roll: i - 1))
                c.Block(paper.Lit(i * 0.05f - 0.08f), default, new(22, 17, 0.5f), 0.25f);
        c.Rod(paper.Lit(-0.3f), 0.14f, 0.14f, 0, new(-10, -9, 0.4f), new(10.8f, -8.4f, 0.4f));
        using (c.At(0.6f, -8.7f, 0.4f, roll: 38, scale: 0.085f))
            c.Cut(Makings.Glaze(new(104, 64, 48)), Engraving.SwallowOutline, 5, 0.6f);
    });

    // ---- the cloakroom

    public static Sculpture Hat { get; } = new(c =>
    {
        c.Turned(Green, "M0 -3L9.4 -3C9 -9 6 -14 0 -14.6Z", 0.6f);
        c.Turned(Green.Lit(0.1f), "M0 0L9.8 0L9.8 -5L0 -5Z", 1.4f);
        // Ribs and stitches share the angle, so each of the 26 ribs rises from a stitch of the
        // brim. The ribs close in from a radius of 9.2 to 2.4 at the crown.
        for (var i = 0; i < 26; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 26);
            c.Bend(Green.Lit(-0.14f), 0.45f, 0.3f, 0, new(sin * 9.2f, -5, cos * 9.2f), new(sin * 7.6f, -10, cos * 7.6f),
                new(sin * 2.4f, -14, cos * 2.4f));
            c.Rod(Green.Lit(0.2f), 0.8f, 0.8f, 0, new(sin * 9.5f, -1.2f, cos * 9.5f), new(sin * 9.5f, -3.9f, cos * 9.5f));
        }
    });

    /// <summary>It sits on that hat.</summary>
    public static Sculpture Bobble { get; } = new(c =>
    {
        // Given in the measures of the hat: the ball reaches down to 13.8 and the crown up to
        // 14.6, so the two touch without being shifted. Move one and the other has to follow.
        c.Ball(Cream, new(0, -18, 0), 4.2f);
        // Nine rings of the ball's own radius, each tilted differently by multiples of 40, 67 and
        // 31 degrees, look like wound wool. The remainder by 3 gives neighbouring threads
        // different shades.
        for (var i = 0; i < 9; i++)
            using (c.At(0, -18, 0, i * 40, i * 67, i * 31))
                c.Ring(Cream.Lit(i % 3 * 0.1f - 0.1f), default, 4.2f, 0.55f);
    });

    /// <summary>Green wool with much too hard a bobble.</summary>
    public static Sculpture BobbleHat { get; } = new(c =>
    {
        c.Put(Hat);
        c.Put(Bobble);
    });

    public static Sculpture Stethoscope { get; } = Finds.Stethoscope;

    /// <summary>A boot as a picture has it: what grows together softly would be a lump in this size.</summary>
    private static Sculpture SmallBoot { get; } = new(c =>
    {
        var hide = Makings.Glaze(new(150, 90, 54));
        c.Rod(hide, 5.6f, 5, 0, new(-5, -27, 0), new(-5, -7, 0));
        c.Ball(hide, new(4, -6, 0), new Vector3(11, 5.4f, 5));
        c.Block(Dark, new(2.4f, -1, 0), new(26, 2.6f, 11), 0.6f);
        c.Rod(hide.Lit(-0.3f), 1.4f, 1.4f, 0, new(-10.6f, -31, 3), new(0.6f, -31, 3));
    });

    /// <summary>Four picture wheels in a tin lid.</summary>
    public static Sculpture TipBox { get; } = TipBoxWith(0, 0, 0, 0);

    /// <param name="pictures">Which one each wheel shows.</param>
    public static Sculpture TipBoxWith(params int[] pictures) => new Sculpture(c =>
    {
        var tin = Makings.Glaze(new(180, 58, 62));
        c.Block(tin, new(0, -8, 0), new(26, 16, 12), 1.4f);
        c.Block(tin.Lit(0.12f), new(0, -16, 0), new(27.4f, 4, 13.4f), 1.4f);
        c.Block(Dark, new(0, -17.8f, 2), new(6, 0.8f, 1.2f), 0.2f);
        c.Block(Brass, new(0, -7, 5.9f), new(23, 9.6f, 1), 0.5f);
        // Needs a picture number for each of the four wheels; a shorter list fails on its index
        // here, when the model is built. The windows are 4.8 wide and stand 5.4 apart, at -8.1,
        // -2.7, 2.7 and 8.1, so the row is centred.
        for (var i = 0; i < 4; i++)
        {
            c.Block(Ivory, new(i * 5.4f - 8.1f, -7, 6.3f), new(4.8f, 7.8f, 0.8f), 0.4f);
            // The first picture of the last wheel is replaced by the plain boot; the others come
            // from the founder's choices as they are.
            var thing = i == 3 && pictures[i] == 0 ? SmallBoot : Founder.Choices[i][pictures[i]];
            // The tighter side decides. A thing 20 wide and 40 high could be scaled by 0.2 for its
            // width but only by 0.14 for its height, so it gets 0.14 and keeps its proportions.
            var size = MathF.Min(4 / thing.Bounds.Width, 5.6f / thing.Bounds.Height);
            // Scaling works from the thing's own origin, often its foot, so its scaled middle is
            // subtracted to bring it to the middle of the window.
            using (c.At(i * 5.4f - 8.1f - thing.Bounds.MidX * size, -7 - thing.Bounds.MidY * size, 7.2f, scale: size))
                c.Put(thing);
        }
    }).Seen(0, 8);

    /// <summary>A card with a clock.</summary>
    public static Sculpture StaffCard { get; } = new(c =>
    {
        c.Block(new(new(222, 214, 194), Grain.Paper, 1, 0.3f, 0.1f), new(0, -5.5f, 0), new(17, 11, 0.7f), 0.5f);
        c.Block(Makings.Glaze(new(126, 58, 112)), new(0, -1.9f, 0.2f), new(16.9f, 1.8f, 0.6f), 0.1f);
        c.Dial(new(-4.4f, -6.8f, 0.4f), 2.8f, Brass, 0, 0.98f);
        foreach (var (y, end) in new[] { (-8.4f, 7f), (-6.6f, 5.4f), (-4.8f, 6.4f) })
            c.Rod(Makings.Glaze(new(96, 70, 92)), 0.26f, 0.26f, 0, new(0.4f, y, 0.4f), new(end, y, 0.4f));
    });

    /// <summary>Turned from ivory, flat like a mushroom, on a brass foot.</summary>
    public static Sculpture Knob { get; } = new(c =>
    {
        c.Turned(Brass, "M0 0L3.6 0L3 -1.6L0 -1.6Z", 0.3f);
        c.Turned(Ivory, "M0 -1.4L6.4 -1.4L7 -2L7 -5.4L6 -6.4L0 -6.4Z", 0.4f);
        // Sixteen darker rods set into the edge, at the radius of the ivory itself, show half
        // their thickness and give the knob its grip.
        for (var i = 0; i < 16; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 16);
            c.Rod(Ivory.Lit(-0.3f), 0.5f, 0.5f, 0, new(sin * 7, -2, cos * 7), new(sin * 7, -5.4f, cos * 7));
        }
        c.Rod(Brass, 0.8f, 0.8f, 0, new(0, -6.5f, 0.6f), new(0, -6.5f, 5));
    });

    // ---- the clock hall

    /// <summary>Thick and round, and still a little red.</summary>
    public static Figure JarBottom { get; } = new(new SKRect(-100, -100, 100, 100), p =>
    {
        using (var glass = Paths.Circle(0, 0, 98))
        {
            using (var body = new SKPaint { IsAntialias = true })
            {
                // The glass is clearer in the middle and denser at the edge, with alpha from 120
                // up to 245, which makes it look thick. The centre of the light is off to the
                // upper left, so the far rim lies about 121 away, beyond the radius of 112; Clamp
                // carries the last colour on to there.
                body.Shader = SKShader.CreateRadialGradient(new(-14, -18), 112,
                    [new(232, 244, 232, 120), new(190, 222, 206, 170), new(126, 176, 164, 225), new(226, 246, 236, 245)],
                    [0, 0.6f, 0.86f, 1], SKShaderTileMode.Clamp);
                p.Canvas.DrawPath(glass, body);
            }
            p.Line(glass, new SKColor(236, 250, 244).Fade(0.8f), 4);
        }
        // The rest goes over the body in order: the moulded ring, the jam, and last the shine,
        // which has to lie over both.
        using (var ring = Paths.Circle(0, 0, 66))
            p.Line(ring, new SKColor(120, 168, 154).Fade(0.9f), 8);
        using (var jam = Paths.Parse("M-46 20C-40 -6 -16 6 4 -4C26 -12 46 4 42 24C32 50 -30 54 -46 20Z"))
            p.SoftFill(jam, new SKColor(206, 38, 62).Fade(0.85f), 3);
        p.SoftLine(Paths.Parse("M-72 -16C-64 -52 -36 -74 0 -78"), SKColors.White.Fade(0.9f), 13, 4);
    });

    /// <summary>Round, on a red ribbon.</summary>
    public static Sculpture AlarmKey { get; } = new(c =>
    {
        using var lies = c.At(0, -5, 0);
        c.Ring(Steel.Lit(0.2f), new(-6, 0, 0), 3.4f, 1.1f);
        c.Rod(Steel.Lit(0.2f), 1.1f, 1.1f, 0.4f, new(-2, 0, 0), new(8, 0, 0));
        // A cog of three broad teeth serves as the bit of the key.
        using (c.At(9.6f, 0, 0))
            c.Cut(Steel.Lit(0.1f), Makings.Cog(3, 2, 3.4f, 0.36f), 1.6f, 0.3f);
        // The two ends of the ribbon leave one knot and part by 3 units. The second is brought 0.6
        // nearer at its bend, so that it passes in front of the first.
        foreach (var (x, turn) in new[] { (-9f, 0f), (-6, 0.6f) })
            c.Bend(Makings.Cloth(new(190, 42, 50)), 0.9f, 0.7f, 0, new(-8, 0.6f, 0.4f), new(x - 1, 4, 1 + turn), new(x, 8, 0.6f),
                new(x + 2, 12, 1));
    });

    /// <summary>The same in its switch.</summary>
    public static void AlarmKeyInLock(Painter p)
    {
        // The ribbon is painted before the key, so that the bow covers the place where it is tied.
        p.Drape("M-86 26C-100 60 -98 100 -84 132L-58 126C-66 96 -66 62 -56 26Z", Material.Velvet.Of(new(206, 44, 52)), 8,
            "M-72 40C-80 70 -80 96 -72 122");
        Keys.InLock(Steel.Lit(0.2f)).Draw(p);
    }

    /// <summary>Three written lines.</summary>
    public static Figure MyNote { get; } = new(new SKRect(0, 0, 250, 170), p =>
    {
        p.Form("M6 14L240 4L246 152L12 164Z", Material.Parchment.Of(new(250, 242, 222)), 3, 5);
        p.Scrawl(new SKRect(26, 26, 226, 140), Writing.YoungHand, 30, new(70, 58, 112));
    });

    /// <summary>A round mirror in a silver lid.</summary>
    public static Sculpture PocketMirror { get; } = MuseumFinds.PocketMirror;
}
