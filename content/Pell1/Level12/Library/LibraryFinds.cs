/*
 * Models the things of the level as solids built in code: each property holds a Sculpture whose
 * recipe places turned, bent and cut pieces on a Clay. Height runs towards negative y with the
 * ground near 0, and z points at the viewer. An outline given to Turned is half a profile, radius
 * against height, spun around the upright axis. At opens a local frame that lasts until its using
 * ends. Order counts, since a piece with cut takes away from what is already there. The private
 * helpers at the end hold shapes that several recipes share.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level12;

/// <summary>What can be carried through the library, in clay: each is the same in its room, from near, and in the bar.</summary>
internal static class LibraryFinds
{
    /// <summary>
    /// Static initializers run from top to bottom, so these materials stand above the sculptures
    /// that use them.
    /// </summary>
    private static readonly Material Iron = Material.Iron.Lit(0.35f) with { Gloss = 0.5f }, Felt = new(new(160, 98, 206), Grain.Cloth, 1.4f, 0.8f),
        Thread = new(new(248, 220, 156), Grain.Cloth), Rubber = new(new(52, 48, 60), Grain.None, 1, 0, 0.25f),
        Bottle = Makings.Glaze(new(40, 116, 88));

    /// <summary>Open, upside down, and full to the brim.</summary>
    public static Sculpture Umbrella { get; } = new(c =>
    {
        // Local, because the canopy, its lining and its ribs are all shades of this one silk.
        var silk = new Material(new(206, 62, 52), Grain.Cloth, 1, 0.6f, 0.2f);
        c.Turned(Brass, "M0 0L0.7 0L1 -4L0 -4Z", 0.2f);
        c.Turned(silk, "M0 -3L4 -4L15 -10L23 -18L26 -24L0 -24Z", 0.6f);
        // Hollows the canopy into a bowl. The water has to follow this line, as it lies in the
        // very space that is cut out here.
        c.Turned(silk.Lit(-0.3f), "M0 -6L13 -12L22 -19L25 -25L0 -25Z", 0.3f, cut: true);
        // The surface lies at 21.8, a little below the rim at 24. Its edge of 23.6 is slightly
        // wider than the hollow there, so it runs into the silk and leaves no gap.
        c.Turned(Material.Water.Of(new(116, 164, 190)) with { Clear = 0 }, "M0 -16L23 -20.6L23.6 -21.8L0 -21.8Z", 0.2f);
        // Eight ribs, 45 degrees apart. The extra 22 puts the front one beside the middle instead
        // of straight at the viewer.
        for (var i = 0; i < 8; i++)
            using (c.At(0, 0, 0, i * 45 + 22))
            {
                c.Bend(silk.Lit(-0.25f), 0.5f, 0.6f, 0, new(0, -3.4f, 2), new(0, -9.6f, 14.8f), new(0, -17.6f, 23), new(0, -23.6f, 26));
                c.Ball(Brass, new(0, -24.4f, 26.2f), 0.9f);
            }
        // Two ripples, exactly at the height of the water's surface; move both if the water level
        // changes.
        foreach (var (x, z, size) in new[] { (-9f, 6f, 4f), (8, 9, 2.6f) })
            c.Hoop(Material.Water.Of(new(196, 222, 234)) with { Clear = 0 }, -21.8f, size, 0.22f, x, z);
        c.Rod(Steel, 0.8f, 0.8f, 0, new(0, -4, 0), new(0, -36, 0));
        // Starts where the steel rod ends, at 36, and curls over at 52 to come back down to 44.
        c.Bend(Oak.Lit(0.06f), 1.5f, 1.5f, 0, new(0, -36, 0), new(0, -45, 0), new(2, -50, 0), new(7, -52, 0), new(11, -48, 0), new(11, -44, 0));
    });

    public static Sculpture DrawerKey { get; } = new(c => Key(c, Brass, 13, 1));

    /// <summary>Long, and finer than its cupboard.</summary>
    public static Sculpture CupboardKey { get; } = new(c => Key(c, Iron, 20, 3));

    /// <summary>For the smallest lock in the house.</summary>
    public static Sculpture GlassKey { get; } = new(c => Key(c, Makings.Glass(new(150, 212, 232)) with { Clear = 0.35f }, 12, 2));

    /// <summary>Its bow is a flat disc.</summary>
    public static Sculpture FlatKey { get; } = new(c =>
    {
        // The groove below is a darker shade of the same copper, so both follow this one value.
        var copper = Material.Copper.Lit(0.06f);
        c.Cut(copper, "M-4.6 -14C-4.6 -20 4.6 -20 4.6 -14C4.6 -11.6 3 -10 1.6 -9.6L1.6 0L-0.2 0L-1.2 -1.4L-0.2 -2.6L-1.4 -4L-0.2 -5.2L-1.2 -6.6L-1.4 -9.6C-3 -10 -4.6 -11.6 -4.6 -14Z", 1.3f, 0.3f);
        // Drills the hole of the bow. It reaches 3 in depth while the plate is 1.3 thick, so it
        // goes right through.
        c.Ball(copper, new(0, -15.8f, 0), new Vector3(1.4f, 1.4f, 3), cut: true);
        c.Rod(copper.Lit(-0.3f), 0.2f, 0.2f, 0, new(0.8f, -8.6f, 0.7f), new(0.8f, -0.8f, 0.7f));
    });

    /// <summary>Steel, with a red tag on a string.</summary>
    public static Sculpture DarkroomKey { get; } = new(c =>
    {
        // Drawn before the tag's frame is opened, because that frame lasts to the end of the
        // recipe.
        Key(c, Steel.Lit(0.16f), 17, 1);
        c.Bend(Thread, 0.25f, 0.25f, 0, new(-2, -15, 0.6f), new(-4.6f, -13, 1.4f), new(-6.4f, -10, 1));
        // From here on positions count from the tag, which hangs tilted by 14 degrees. Its hole at
        // (0, -3) lands near (-7.3, -8.9), just by the end of the thread.
        using var tag = c.At(-8, -6, 0.8f, 0, 0, 14);
        c.Cut(Makings.Glaze(new(204, 44, 40)), "M-3 4.4L-3 -2.6L-1 -5L1 -5L3 -2.6L3 4.4Z", 0.7f, 0.2f);
        c.Ball(Dark, new(0, -3, 0.4f), 0.6f);
        c.Rod(White, 0.3f, 0.3f, 0, new(-1.8f, 0, 0.5f), new(1.8f, 0, 0.5f));
        c.Rod(White, 0.3f, 0.3f, 0, new(-1.8f, 1.8f, 0.5f), new(1, 1.8f, 0.5f));
    });

    /// <summary>It makes no sound in its lock.</summary>
    public static Sculpture FeltKey { get; } = new(c =>
    {
        c.Ring(Felt, new(0, -17, 0), 4.4f, 2);
        c.Rod(Felt, 1.9f, 1.8f, 0.8f, new(0, -12, 0), new(0, -1.8f, 0));
        c.Block(Felt, new(3, -3, 0), new(4.4f, 2.8f, 2.8f), 1.1f, join: 0.6f);
        c.Block(Felt, new(2.6f, -7.4f, 0), new(3.6f, 2.6f, 2.8f), 1.1f, join: 0.6f);
        // Twelve stitches, 30 degrees apart, beginning at the top of the ring. Each runs outwards
        // from radius 4.4 to 5.4 and back from z 2 to 1.7, so it follows the round front of the
        // felt.
        for (var i = 0; i < 12; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 12);
            c.Rod(Thread, 0.28f, 0.28f, 0, new(sin * 4.4f, -17 - cos * 4.4f, 2), new(sin * 5.4f, -17 - cos * 5.4f, 1.7f));
        }
        c.Stitches(Thread, 5, new(0, -12, 1.95f), new(0, -2, 1.9f), 0.28f);
    });

    public static Sculpture Cocoa { get; } = new(c =>
    {
        // The handle comes before the hollow is cut, because its upper end starts at radius 5,
        // inside the cup. Laid after the cut, it would poke through the wall.
        c.Bend(White, 0.9f, 0.9f, 0, new(5, -8.4f, 0), new(9.4f, -8.6f, 0), new(9.4f, -3.6f, 0), new(4.4f, -2.6f, 0));
        c.Turned(White, "M0 0L4 0C6 -2 6.6 -6 6.6 -11L0 -11Z", 0.5f);
        c.Turned(White.Lit(-0.2f), "M0 -2L4 -2C5.4 -4 5.8 -7 5.8 -12L0 -12Z", 0.2f, cut: true);
        // Fills the hollow again up to 9.8, below the brim at 11, and so must come after the cut.
        c.Turned(Makings.Glaze(Makings.Cocoa), "M0 -3L5.6 -3L5.9 -9.8L0 -9.8Z", 0.2f);
        // A painted band, 0.1 inside the widest radius of the cup, so it is half sunk into the
        // glaze.
        c.Hoop(Bottle, -8.6f, 6.5f, 0.5f);
        c.Ball(White, new(-1.6f, -10, 1.4f), new Vector3(1.7f, 0.8f, 1.5f));
        c.Ball(White, new(1.8f, -10, -0.6f), new Vector3(1.5f, 0.8f, 1.6f));
        c.Steam(new(new(240, 238, 232), Grain.None, 1, 0, 0) { Clear = 0.3f }, new(0, -12, 0), 1.5f, 6, 1);
    });

    public static Sculpture Corkscrew { get; } = new(c =>
    {
        c.Rod(Makings.Glaze(new(214, 126, 62)), 1.9f, 1.9f, 0, new(-6, -19.4f, 0), new(6, -19.4f, 0));
        foreach (var side in new[] { -1, 1 })
            c.Ball(Brass, new(side * 6.6f, -19.4f, 0), 2);
        c.Turned(Brass, "M0 -14L1.5 -14L1.9 -18L0 -18Z", 0.3f);
        // A step of 0.785 is an eighth of a turn, so 33 points make four full turns. They go down
        // from 13 to 0.2 while the wire thins from 0.75 to 0.35. The extra first point on the axis
        // leads the coil out of its brass socket.
        c.Bend(Steel.Lit(0.16f), 0.75f, 0.35f, 0, [new(0, -14, 0), .. Enumerable.Range(0, 33).Select(i =>
            new Vector3(MathF.Sin(i * 0.785f) * 1.8f, -13 + i * 0.4f, MathF.Cos(i * 0.785f) * 1.8f))]);
    });

    /// <summary>As long as a man, for windows that are higher.</summary>
    public static Sculpture Pole { get; } = new(c =>
    {
        // Ends at 68, inside the brass cap that runs from 62 to 67 and the steel that starts at
        // 66, so the joint stays hidden.
        c.Rod(Oak.Lit(0.1f), 1.9f, 1.9f, 0, new(0, -3, 0), new(0, -68, 0));
        c.Turned(Brass, "M0 0L2 0L2.5 -7L0 -7Z", 0.5f);
        c.Turned(Brass, "M0 -62L2.5 -62L2.5 -67L0 -67Z", 0.3f);
        c.Rod(Steel, 1.1f, 1.1f, 0, new(0, -66, 0), new(0, -71.4f, 0));                // a thread, for what is screwed on
        // Four rings at 67.8, 68.9, 70 and 71.1 stand in for the winding; the last still fits on
        // the steel, which ends at 71.4.
        for (var i = 0; i < 4; i++)
            c.Hoop(Steel.Lit(0.16f), -67.8f - i * 1.1f, 1.1f, 0.4f);
        foreach (var y in new[] { -24f, -46 })
            c.Hoop(Brass, y, 1.9f, 0.4f);
    });

    /// <summary>It says Sunday.</summary>
    public static Sculpture DateStamp { get; } = new(c =>
    {
        c.Turned(Bottle, "M0 -12L2.2 -12C2 -15 3.4 -17 4 -19C4.4 -22 2 -24 0 -24Z", 0.5f);
        c.Block(Brass, new(0, -7, 0), new(14, 9, 8), 1.4f);
        c.Block(Dark, new(0, -7, 4), new(11.6f, 6, 0.8f), 0.4f);
        // Three drums lie on their sides, with their middles at x -3.7, 0 and 3.7. Each is 3.2
        // wide, which leaves a gap of 0.5 between neighbours.
        for (var i = 0; i < 3; i++)
            using (c.At(i * 3.7f - 3.7f, -7, 0.6f, roll: 90))
                c.Turned(Paper.Lit(0.06f), "M0 -1.6L4.2 -1.6L4.2 1.6L0 1.6Z", 0.4f);
        // The front of the drums is at 0.6 + 4.2 = 4.8. Strokes of radius 0.42 around 5.1 begin at
        // 4.68, so the letters touch the paper and still stand out. Move this along with the
        // drums.
        var z = 5.1f;
        // An S, a U and an N follow, one for each drum and centred on it; the strokes are laid by
        // hand, not taken from a font.
        c.Bend(Dark, 0.42f, 0.42f, 0, new(-2.8f, -8.3f, z), new(-3.7f, -8.9f, z), new(-4.7f, -8, z), new(-3.7f, -7, z), new(-2.7f, -6, z), new(-3.7f, -5.1f, z), new(-4.8f, -5.7f, z));
        c.Bend(Dark, 0.42f, 0.42f, 0, new(-1, -8.8f, z), new(-1, -6, z), new(0, -5.1f, z), new(1, -6, z), new(1, -8.8f, z));
        c.Rod(Dark, 0.42f, 0.42f, 0, new(2.7f, -5.1f, z), new(2.7f, -8.8f, z), new(4.7f, -5.1f, z), new(4.7f, -8.8f, z));
        c.Block(Rubber, new(0, -1.4f, 0), new(15.6f, 2.8f, 9), 0.6f);
    });

    public static Sculpture Hook { get; } = new(c =>
    {
        c.Turned(Brass, "M0 -10L2.2 -10L2.6 -18L0 -18Z", 0.4f);
        // The winding of the socket: four rings from 11.4 to 16.5, all within the brass that runs
        // from 10 to 18.
        for (var i = 0; i < 4; i++)
            c.Hoop(Brass.Lit(-0.1f), -11.4f - i * 1.7f, 2.4f, 0.4f);
        c.Bend(Brass, 1.1f, 0.7f, 0, new(0, -11, 0), new(0, -5, 0), new(-1.6f, -1.4f, 0), new(-5, -1, 0), new(-7, -4, 0), new(-6.4f, -7.4f, 0));
        c.Ball(Brass, new(-6.2f, -7.8f, 0), 1.1f);
    });

    /// <summary>Folded twice, and soft.</summary>
    public static Sculpture Cloth { get; } = new(c =>
    {
        var (wool, stripe) = (new Material(new(238, 200, 104), Grain.Cloth, 1.3f, 0.9f), new Material(new(206, 92, 66), Grain.Cloth, 1.3f));
        // Four layers, each 2.1 above the last but 2.3 thick, so they overlap and no light shows
        // between them. Every second one is shifted by 0.8, which gives the folded edge its
        // zigzag.
        for (var i = 0; i < 4; i++)
        {
            c.Block(wool.Lit(i * 0.03f - 0.06f), new(i % 2 * 0.8f, -1.3f - i * 2.1f, i * -0.3f), new(19 - i * 0.7f, 2.3f, 13 - i * 0.4f), 1.1f);
            // The stripe follows its layer's shift, height and depth, and is 0.2 taller, so it
            // comes out 0.1 above and below the wool.
            c.Block(stripe, new(-6.6f + i % 2 * 0.8f, -1.3f - i * 2.1f, i * -0.3f), new(1.3f, 2.5f, 13.1f - i * 0.4f), 0.9f);
        }
        c.Block(wool.Lit(0.06f), new(5.4f, -9.3f, 3.6f), new(9, 1, 8), 0.5f);
        c.Bend(wool, 1.1f, 1.1f, 0, new(9, -8.4f, 6), new(10.4f, -5, 7), new(10.8f, -1.4f, 7.6f));
    });

    /// <summary>A round mirror with two pins to hang it in a fork.</summary>
    public static Sculpture Mirror { get; } = new(c => Glass(c, isBlind: false));

    public static Sculpture DustyMirror { get; } = new(c => Glass(c, isBlind: true));

    public static Sculpture LampOil { get; } = new(c =>
    {
        c.Turned(new(new(222, 146, 42), Grain.None, 1, 0, 0.6f), "M0 -1L5.6 -1L5.6 -11L0 -11Z", 0.6f);
        // Not hollowed: the oil of radius 5.6 simply sits within glass of radius 6.4, which leaves
        // a wall of 0.8 to see around it.
        c.Turned(Material.Glass, "M0 0L6.4 0L6.4 -13C6 -16 2.4 -16 2.2 -19L2.2 -22L0 -22Z", 0.5f);
        c.Turned(Cork, "M0 -20L1.7 -20L2.3 -24L0 -24Z", 0.4f);
        c.Hoop(Brass, -19.6f, 2.3f, 0.4f);
        c.Block(Paper.Lit(0.06f), new(0, -6.4f, 6.2f), new(7.4f, 7, 0.7f), 0.3f);
        // The frame sits on the front of the label, whose face is at 6.2 + 0.35 = 6.55.
        using var flame = c.At(0, -6.2f, 6.8f);
        c.Cut(Makings.Glaze(new(206, 74, 44)), "M0 -3C2.4 -0.6 2.2 2.4 0 2.4C-2.2 2.4 -2.2 0 -1 -0.8C-0.6 -1.4 0 -2 0 -3Z", 0.5f, 0.1f);
    });

    /// <summary>It can stand on its grip, as a sword would.</summary>
    public static Sculpture Screwdriver { get; } = new(c =>
    {
        var grip = Makings.Glaze(new(52, 88, 176));
        c.Turned(grip, "M0 0L1.6 0C2.8 -1 2.8 -9 2 -10.4L1.2 -11.4L0 -11.4Z", 0.4f);
        // Eight ridges along the grip, one every 45 degrees, keep it from looking like a plain
        // turned piece.
        for (var i = 0; i < 8; i++)
            using (c.At(0, 0, 0, i * 45))
                c.Rod(grip.Lit(0.1f), 0.45f, 0.45f, 0, new(0, -1.6f, 2.3f), new(0, -9, 2.2f));
        c.Rod(Steel.Lit(0.16f), 0.8f, 0.8f, 0, new(0, -11, 0), new(0, -24, 0));
        c.Block(Steel.Lit(0.2f), new(0, -25.4f, 0), new(2.4f, 3, 0.8f), 0.3f);
    });

    /// <summary>Round as an apple.</summary>
    public static Sculpture RoundLamp { get; } = new(c => Lamp(c, "M0 -6L2.4 -6C3 -9 6.8 -10 6.8 -15C6.8 -19.6 3.6 -21.8 0 -21.8Z", -16));

    /// <summary>Long as a finger.</summary>
    public static Sculpture LongLamp { get; } = new(c => Lamp(c, "M0 -6L2.6 -6L3.5 -8.6L3.5 -26C3.5 -28.4 1.6 -29.4 0 -29.4Z", -25));

    /// <summary>The ladder's missing wheel.</summary>
    public static Sculpture BrassWheel { get; } = new(c =>
    {
        // The hub is 8 above the ground, since the tyre reaches 7 + 1.1 = 8.1 from it. All that
        // follows is placed around the hub.
        using var up = c.At(0, -8, 0);
        c.Ring(Rubber, default, 7, 1.1f);
        c.Ring(Brass, default, 5.8f, 0.8f);
        // Six spokes, 60 degrees apart, from just outside the middle of the hub to 5.6, where they
        // run into the brass rim of radius 5.8.
        for (var i = 0; i < 6; i++)
            using (c.At(0, 0, 0, roll: i * 60))
                c.Rod(Brass, 0.8f, 0.6f, 0.2f, new(0, -1, 0), new(0, -5.6f, 0));
        c.Ball(Brass.Lit(0.06f), default, new Vector3(2, 2, 1.5f));
        c.Ball(Dark, new(0, 0, 1.3f), 0.7f);
    });

    public static Sculpture Crank { get; } = new(c =>
    {
        c.Rod(Steel.Lit(0.08f), 1.1f, 1.1f, 0, new(-8, -1.2f, 0), new(-8, -11, 0), new(5, -11, 0));
        c.Block(Steel, new(-8, -1.6f, 0), new(3.6f, 3.2f, 3.6f), 0.5f);
        // A roll of 90 degrees turns "up" into "right": the grip is drawn standing and then lies
        // from x 5 to 14.4, where the knob closes it.
        using (c.At(5, -11, 0, roll: 90))
            c.Turned(Oak.Lit(0.1f), "M0 0L1.7 0C2.6 -2 2.8 -6 2 -9.4L0 -9.4Z", 0.4f);
        c.Ball(Brass, new(14.8f, -11, 0), 1.2f);
    });

    /// <summary>Corked like a bottle.</summary>
    public static Sculpture Tube { get; } = new(c => TubeOf(c, isCorked: true));

    public static Sculpture OpenTube { get; } = new(c => TubeOf(c, isCorked: false));

    public static Sculpture SteelBar { get; } = new(c =>
    {
        c.Block(Steel.Lit(0.08f), new(0, -16, 0), new(2.4f, 29, 2.4f), 0.5f);
        c.Ball(Steel, new(0, -1.9f, 0), 2.1f);
        c.Ball(Steel, new(0, -30.4f, 0), 2.1f);
    });

    /// <summary>Three groups of dots: three, one, two.</summary>
    public static Sculpture BrassPlate { get; } = new(c =>
    {
        // Lifts the plate by half its height of 8, so that it stands on the ground.
        using var up = c.At(0, -4, 0);
        c.Block(Brass, default, new(27, 8, 1.4f), 0.6f);
        foreach (var (x, dots) in new[] { (-8.6f, 3), (0, 1), (8.6f, 2) })
        {
            c.Block(Brass.Lit(-0.34f), new(x, 0, 0.6f), new(7.6f, 5.6f, 0.7f), 0.3f);
            // Centres a group on its x: three dots lie at -2.3, 0 and 2.3, two at -1.15 and 1.15,
            // one at 0. The division has to stay a float one, or a pair would sit at 0 and 2.3.
            for (var i = 0; i < dots; i++)
                c.Ball(Makings.Glaze(new(240, 228, 200)), new(x + (i - (dots - 1) / 2f) * 2.3f, 0, 1), 0.9f);
        }
    });

    /// <summary>Moon green and quite cool: it can't burn a book.</summary>
    public static Sculpture ColdLamp { get; } = new(c =>
    {
        c.Turned(Brass, "M0 0L6 0L5 -4.6L0 -4.6Z", 0.5f);
        c.Ball(new(new(128, 226, 172), Grain.None, 1, 0, 0.6f) { Glow = 0.75f }, new(0, -9.6f, 0), 5.6f);
        c.Turned(Brass, "M0 -14.6L3 -14.6L2 -16.8L0 -16.8Z", 0.4f);
        // The handle goes over the lamp in one line, starting and ending at 5.6 on the foot, and
        // passes the globe at radius 7, clear of its 5.6.
        c.Bend(Brass, 0.5f, 0.5f, 0, new(-5.6f, -3, 0), new(-7, -10, 0), new(-5.4f, -17.6f, 0), new(0, -20.6f, 0), new(5.4f, -17.6f, 0), new(7, -10, 0), new(5.6f, -3, 0));
    });

    /// <summary>Miss Quill, seven years old, with a bell.</summary>
    public static Sculpture Picture { get; } = new(c =>
    {
        // Lifts the middle of the picture, so the coordinates below run from the centre of the
        // frame.
        using var up = c.At(0, -15, 0);
        var (hair, skin, dress) = (new Material(new(128, 76, 46), Grain.Cloth), Makings.Glaze(new(234, 186, 148)) with { Gloss = 0.1f }, new Material(new(42, 116, 84), Grain.Cloth, 1, 0.7f));
        c.Block(new(new(196, 196, 152), Grain.Paper, 1, 0.6f), new(0, 0, -1), new(21, 26, 1), 0.2f);
        c.Ball(dress, new(0, 9.4f, 0.4f), new Vector3(7.4f, 5.4f, 2.6f));
        foreach (var side in new[] { -1, 1 })
        {
            c.Ball(hair, new(side * 5.2f, -7.4f, 0.4f), 2.3f);
            c.Bend(dress.Lit(0.06f), 1.5f, 1.3f, 0, new(side * 5.4f, 7, 1.6f), new(side * 5.8f, 10, 2.6f), new(side * 2.6f, 10.6f, 3.4f));
            c.Ball(skin, new(side * 2.4f, 10.4f, 3.8f), 1.1f);
        }
        // Hair, skin and fringe overlap in depth: the hair ends at z 1.8, behind the face at 3.6,
        // and the fringe comes forward to 3.6 to cover the forehead.
        c.Ball(hair, new(0, -3, -0.2f), new Vector3(5.6f, 5.8f, 2));
        c.Ball(skin, new(0, -1.6f, 1.2f), new Vector3(4.4f, 4.9f, 2.4f));
        c.Ball(hair, new(0, -5.6f, 1.6f), new Vector3(4.2f, 1.9f, 2));
        foreach (var side in new[] { -1, 1 })
        {
            c.Ball(Dark, new(side * 1.7f, -1.9f, 3.4f), 0.55f);
            c.Ball(Makings.Glaze(new(226, 132, 116)), new(side * 2.7f, 0.2f, 2.7f), new Vector3(0.9f, 0.7f, 0.5f));
            using (c.At(side * 1.9f, 4.6f, 2.6f, 0, 0, side * 24))
                c.Block(White, default, new(3.8f, 2.4f, 0.8f), 0.3f);
        }
        c.Bend(Makings.Glaze(new(170, 76, 68)), 0.25f, 0.25f, 0, new(-1.2f, 1, 3.3f), new(0, 1.6f, 3.5f), new(1.2f, 1, 3.3f));
        // DeskBell is declared further down and is still null while Picture is being set, so this
        // recipe must only run once the class is initialized. The bell is about 22 high, and a
        // scale of 0.24 makes it a little over 5.
        using (c.At(0, 11, 4.2f, scale: 0.24f))
            c.Put(DeskBell!);
        // Each pass lays one upright and one crossbar, with a darker inner edge to both, so two
        // passes close the frame.
        foreach (var side in new[] { -1, 1 })
        {
            c.Block(Material.Gilt.Lit(0.1f), new(side * 11.6f, 0, 1), new(3.4f, 30, 5.6f), 1.2f);
            c.Block(Material.Gilt.Lit(0.1f), new(0, side * 14, 1), new(26.6f, 3.4f, 5.6f), 1.2f);
            c.Block(Material.Gilt.Lit(-0.3f), new(side * 9.8f, 0, 2), new(0.8f, 25, 4), 0.3f);
            c.Block(Material.Gilt.Lit(-0.3f), new(0, side * 12.2f, 2), new(20, 0.8f, 4), 0.3f);
        }
    });

    public static Sculpture Wire { get; } = new(c =>
    {
        var skin = Makings.Glaze(new(226, 172, 62));
        // Three loops of radius 5, 4.7 and 4.4, each 1.1 further to the front; the middle one is
        // lighter, to tell them apart.
        for (var i = 0; i < 3; i++)
            using (c.At(0, -6, i * 1.1f - 1, 0, 0, i * 50))
                c.Ring(i == 1 ? skin.Lit(0.06f) : skin, default, 5 - i * 0.3f, 0.75f);
        foreach (var side in new[] { -1, 1 })
        {
            // The insulated ends leave the coil on both sides; the bare copper takes up exactly
            // where each one stops, at 10.
            c.Bend(skin, 0.75f, 0.75f, 0, new(side * 2, -1.4f, 1), new(side * 6, -0.8f, 1.6f), new(side * 10, -1.6f, 1));
            c.Rod(Material.Copper, 0.4f, 0.3f, 0, new(side * 10, -1.6f, 1), new(side * 12.6f, -2.2f, 0.8f));
        }
    });

    /// <summary>A hat with a bobble, pulled over something round.</summary>
    public static Sculpture WoollenHat { get; } = new(c =>
    {
        Material red = new(new(206, 74, 58), Grain.Cloth, 1.6f), cream = new(new(236, 216, 178), Grain.Cloth, 1.6f);
        c.Turned(red.Lit(-0.1f), "M0 0L12 0C12.4 -9 8 -15 0 -15.6Z", 0.6f);
        for (var i = 0; i < 8; i++)
        {
            // The share of the dome's height, from about 0.07 to 0.88. Dividing by 8.6 keeps it
            // below 1, so the root in the next line never becomes zero or less.
            var high = (i + 0.6f) / 8.6f;
            // Radius and height follow an ellipse, so the hoops hug the dome: the lowest is about
            // 12 wide in radius, the highest about 5.5. Halving i first makes the stripes two
            // hoops thick: cream, red, cream, red.
            c.Hoop(i / 2 % 2 == 0 ? cream : red, -3 - high * 12, 12.2f * MathF.Sqrt(1 - high * high) - 0.2f, 1.15f);
        }
        // The ribbed brim: 28 ribs in two alternating shades. An even count keeps two equal shades
        // from meeting where the circle closes.
        for (var i = 0; i < 28; i++)
            using (c.At(0, 0, 0, i * 360 / 28f))
                c.Rod(red.Lit(i % 2 * 0.08f), 1.25f, 1.25f, 0, new(0, -0.9f, 12.2f), new(0, -4.2f, 12.4f));
        c.Ball(cream, new(0, -17.6f, 0), 3);
        var dice = new Dice(new SKRect(3, 1, 4, 1));
        // Tufts of radius 1 sit 2.7 from the middle of the bobble, whose radius is 3, so each
        // stands out by up to 0.7.
        for (var i = 0; i < 26; i++)
        {
            var way = Vector3.Normalize(new(dice.Between(-1, 1), dice.Between(-1, 1), dice.Between(-1, 1)));
            c.Ball(cream.Lit(dice.Between(-0.08f, 0.08f)), new Vector3(0, -17.6f, 0) + way * 2.7f, 1);
        }
    });

    public static Sculpture Spring { get; } = new(c => SpringFrom(c, 0));

    public static Sculpture Clapper { get; } = new(c =>
    {
        // Striker draws its arm to the right; the roll of 90 degrees lets it hang down from its
        // ring.
        using var hangs = c.At(0, -14, 0, roll: 90);
        Striker(c);
        // Covers the smaller ball that Striker has already put at 9: that one has radius 2 and
        // lies only 1 away, well within 3.2.
        c.Ball(Brass, new(10, 0.5f, 0), 3.2f);
    });

    public static Sculpture Dome { get; } = new(c =>
    {
        // Roof draws the dome where it sits on the bell, with its rim at 4.4. This lowers it by as
        // much, so it rests on the ground by itself.
        using var down = c.At(0, 4.4f, 0);
        Roof(c);
    });

    /// <summary>The foot of a desk bell. A cork sits where the spring should be.</summary>
    public static Sculpture BellFoot { get; } = new(c =>
    {
        Foot(c);
        // The cork reaches from 5 to 14.6 and so hides the steel pin of the foot, which ends at
        // 13.4.
        Stopper(c);
    });

    public static Sculpture DeskBell { get; } = new(c =>
    {
        // Spring and clapper are left out, because Roof is a solid shape and would swallow them.
        Foot(c);
        Roof(c);
        Push(c);
    });

    /// <summary>
    /// The pieces from here to ButtonInPlace share one origin, the underside of the foot. Drawn at
    /// the same spot they fit together, so a change of height in one has to be matched in the
    /// others.
    /// </summary>
    public static Sculpture FootInPlace { get; } = new(Foot);
    public static Sculpture CorkInPlace { get; } = new(Stopper);
    /// <summary>
    /// The spring starts 4.6 up, just above the brass plate of the foot, which ends at 4.4.
    /// </summary>
    public static Sculpture SpringInPlace { get; } = new(c => SpringFrom(c, -4.6f));
    public static Sculpture ClapperInPlace { get; } = new(c =>
    {
        // At a scale of 0.9 the arm's ball reaches 9.9 from the middle, which keeps it within the
        // dome.
        using var high = c.At(0, -11, 0, scale: 0.9f);        // below the dome
        Striker(c);
    });

    /// <summary>It reaches out between two coils.</summary>
    public static Sculpture ClapperInTheSpring { get; } = new(c =>
    {
        c.Put(SpringInPlace);
        c.Put(ClapperInPlace);
    });
    public static Sculpture DomeInPlace { get; } = new(Roof);
    public static Sculpture ButtonInPlace { get; } = new(Push);

    /// <summary>The Waking Drops: a thin book with a bee.</summary>
    public static Sculpture Book { get; } = new(c =>
    {
        var (cover, page) = (new Material(new(206, 146, 44), Grain.Leather, 1, 0.6f, 0.2f), Paper.Lit(0.1f));
        c.Block(cover, new(0, -13, -1.5f), new(19, 26, 0.9f), 0.4f);
        // The pages are smaller than the covers and moved 0.4 away from the spine, so the covers
        // stand over them on the open sides. In depth they run slightly into both covers, which
        // leaves no slit.
        c.Block(page, new(0.4f, -13, 0), new(17.6f, 24.4f, 2.4f), 0.3f);
        c.Block(cover, new(0, -13, 1.5f), new(19, 26, 0.9f), 0.4f);
        c.Block(cover.Lit(-0.14f), new(-9.2f, -13, 0), new(1.4f, 26, 4), 0.6f);
        foreach (var side in new[] { -1, 1 })
        {
            // The border is centred on 0.8, not 0, since the spine takes up some of the left side;
            // bee and drop use the same middle.
            c.Block(cover.Lit(-0.4f), new(0.8f + side * 7, -13, 2), new(0.5f, 21.6f, 0.4f), 0.1f);
            c.Block(cover.Lit(-0.4f), new(0.8f, -13 + side * 10.8f, 2), new(14.4f, 0.5f, 0.4f), 0.1f);
        }
        Bee(c, new(0.8f, -10.4f, 2.4f), 1);
        using var drop = c.At(0.8f, -20.4f, 2.2f);
        c.Cut(Material.Honey with { Clear = 0 }, "M0 -2.2C1.6 0 1.8 1.8 0 1.9C-1.8 1.8 -1.6 0 0 -2.2Z", 0.9f, 0.3f);
    });

    /// <summary>Small ones. They have gone far.</summary>
    public static Sculpture Boots { get; } = new(c =>
    {
        foreach (var x in new[] { -6f, 6 })
            using (c.At(x, 0, x * 0.2f, 40, scale: 0.7f))
                c.Put(Finds.Boot);
    });

    /// <summary>It lets paper sleep.</summary>
    public static Sculpture RedLamp { get; } = new(c =>
    {
        var iron = Material.Iron.Lit(0.1f) with { Gloss = 0.5f };
        c.Rod(iron, 1.1f, 1.1f, 0, new(0, -48, 0), new(0, -34, 0));
        c.Turned(iron, "M0 -36L4 -36L15 -27L15 -25L0 -25Z", 0.6f);
        c.Ball(new(new(240, 52, 38), Grain.None, 1, 0, 0.5f) { Glow = 1 }, new(0, -16, 0), new Vector3(10, 11.4f, 10));
        // Six wires start at the shade, bulge around the glass and all end at the same point below
        // it, which closes the cage.
        for (var i = 0; i < 6; i++)
            using (c.At(0, 0, 0, i * 60 + 20))
                c.Bend(iron, 0.45f, 0.45f, 0, new(0, -25, 9), new(0, -18, 11.6f), new(0, -8, 9.6f), new(0, -2, 0));
        // Ties the wires together near their widest place, where they are 11.6 from the middle.
        c.Hoop(iron, -15, 11.5f, 0.45f);
    });

    /// <summary>A bee that sits on a wall, a cover or a patch and faces the viewer, 9 wide.</summary>
    public static void Bee(Clay c, Vector3 at, float size)
    {
        // Everything below is drawn in the bee's own frame, so size scales it around the given
        // point and the caller's frame returns at the end.
        using var place = c.At(at.X, at.Y, at.Z, scale: size);
        var (body, wing) = (Makings.Glaze(new(98, 58, 30)), new Material(new(240, 232, 210), Grain.None, 1, 0, 0.5f));
        foreach (var side in new[] { -1, 1 })
        {
            using (c.At(side * 2.6f, -0.8f, 0, 0, 0, side * 66))
                c.Ball(wing, new(0, -1, 0.2f), new Vector3(1.3f, 3, 0.4f));
            using (c.At(side * 2, 1, 0, 0, 0, side * 104))
                c.Ball(wing.Lit(-0.1f), new(0, -0.8f, 0.2f), new Vector3(0.9f, 2, 0.4f));
            c.Bend(body, 0.16f, 0.16f, 0, new(side * 0.5f, -3.6f, 0.6f), new(side * 1, -4.8f, 0.8f), new(side * 1.8f, -5.2f, 0.8f));
        }
        c.Ball(body, new(0, -3, 0.5f), 1.2f);
        c.Ball(body.Lit(0.1f), new(0, -1, 0.5f), new Vector3(1.5f, 1.5f, 1.3f));
        c.Ball(Makings.Glaze(new(236, 178, 60)), new(0, 2.4f, 0.4f), new Vector3(1.9f, 3, 1.3f));
        // Each stripe is flat and reaches z 1.85, against 1.7 for the body below it, so it shows
        // on the front.
        foreach (var (y, wide) in new[] { (1f, 1.7f), (2.5f, 1.8f), (4, 1.4f) })
            c.Ball(body, new(0, y, 0.5f), new Vector3(wide, 0.4f, 1.35f));
    }

    private static void Key(Clay c, Material m, float high, int rings)
    {
        // One ring, a heart for 2, and for any other number a clover of three rings. The bow hangs
        // from the top, so high is about the whole length of the key.
        if (rings == 1)
            c.Ring(m, new(0, -high + 3.4f, 0), 2.7f, 0.8f);
        else if (rings == 2)
            c.Heart(m, new(0, -high + 2.6f, 0), 2.6f);
        else
            foreach (var (x, y) in new[] { (0f, 2.2f), (-2.3f, 5), (2.3f, 5) })
                c.Ring(m, new(x, -high + y, 0), 1.9f, 0.65f);
        // The shaft begins where the bow ends. With a height of 13 and one ring that is -7, close
        // to the ring's lower edge at -6.9; the clover is deeper and needs 0.8 more.
        var top = -high + (rings == 3 ? 6.8f : 6);
        c.Rod(m, 0.85f, 0.75f, 0, new(0, top, 0), new(0, -0.6f, 0));
        c.Ball(m.Lit(0.06f), new(0, top + 0.4f, 0), new Vector3(1.5f, 0.8f, 1.5f));
        // The two bits keep their height whatever the length is. The shortest key, 12, has its
        // shaft from 6 down, just above the upper bit's edge at 5.15; a much shorter one would run
        // bow and bits together.
        c.Block(m, new(1.9f, -1.4f, 0), new(3, 1.5f, 1), 0.3f);
        c.Block(m, new(1.6f, -4.2f, 0), new(2.4f, 1.9f, 1), 0.3f);
    }

    private static void Glass(Clay c, bool isBlind)
    {
        // Half the height of the mirror: ring and rim reach 15.4 + 1.7 = 17.1 from the middle,
        // which sets it on the ground.
        using var up = c.At(0, -17, 0);
        c.Ring(LibraryLight.Silver, default, 15.4f, 1.7f);
        foreach (var side in new[] { -1, 1 })
            c.Ball(Brass, new(side * 17.2f, 0, 0), 1.5f);
        var glass = isBlind ? new Material(new(148, 136, 124), Grain.Plaster, 0.6f, 1) : new(new(116, 152, 194), Grain.None, 1, 0, 1);
        // The disc is turned lying flat, then tipped by 90 degrees to face the viewer. Its radius
        // of 14.8 goes under the ring, whose inner edge is at 13.7.
        using (c.At(0, 0, -0.4f, 0, 90))
            c.Turned(glass, "M0 -0.8L14.8 -0.8L14.8 0.8L0 0.8Z", 0.2f);
        if (isBlind)                // somebody has tried it with a sleeve
            foreach (var (x, y, radius) in new[] { (-6f, -3f, 9f), (-1, -6, 9), (3, -5, 7), (-5, 3, 7) })
                c.Blush(glass, new(112, 168, 222), new(x, y, 0.6f), radius);
        // Two slanted gleams, a broad one and a thin one. On the dusty mirror they are moved and
        // shrunk to 0.68, so that they stay on the wiped patches.
        foreach (var (x, half, thick) in new[] { (-4f, 9.4f, 1.5f), (0.6f, 11, 0.6f) })
            using (isBlind ? c.At(x - 0.6f, -2.6f, 0.6f, 0, 0, 38, 0.68f) : c.At(x, 0, 0.6f, 0, 0, 38))
                c.Block(new(new(206, 224, 240), Grain.None, 1, 0, 1), default, new(thick * 2, half * 2, 0.5f), 0.2f);
    }

    private static void Lamp(Clay c, string glass, float top)
    {
        // The two posts end 3 below top, where the outer ends of the filament sit. The filament
        // rises to 1 below top at most, so top has to lie within the given glass.
        foreach (var side in new[] { -1, 1 })
            c.Rod(Steel, 0.25f, 0.25f, 0, new(side * 0.9f, -6, 0), new(side * 1.5f, top + 3, 0));
        c.Bend(Material.Copper.Lit(0.1f), 0.25f, 0.25f, 0, new(-1.5f, top + 3, 0), new(-0.8f, top + 1, 0), new(0, top + 3, 0), new(0.8f, top + 1, 0), new(1.5f, top + 3, 0));
        c.Turned(new(new(236, 232, 214), Grain.None, 1, 0, 1) { Clear = 0.6f }, glass, 0.3f);
        // Covers the lower edge of the glass, which begins at 6, as the cap goes up to 7.
        c.Turned(Brass, "M0 -1.4L2.3 -1.4L2.5 -7L0 -7Z", 0.3f);
        for (var i = 0; i < 3; i++)
            c.Hoop(Brass.Lit(-0.08f), -2.6f - i * 1.4f, 2.4f, 0.42f);
        c.Ball(Steel, new(0, -1, 0), 1.2f);
    }

    private static void TubeOf(Clay c, bool isCorked)
    {
        if (isCorked)
            c.Turned(Cork, "M0 -30L2.7 -30L3.3 -36L0 -36Z", 0.5f);
        c.Turned(LibraryLight.Teal with { Gloss = 0.4f }, "M0 -1L4 -1L4 -31L0 -31Z", 0.5f);
        // The value picks one of two outlines: 0 gives the cap at the bottom, the other the collar
        // around the mouth. The first is a float, so the comparison with 0 is exact.
        foreach (var y in new[] { 0f, -28 })
            c.Turned(Brass, y == 0 ? "M0 0L4.7 0L4.7 -3.6L0 -3.6Z" : "M0 -28L4.7 -28L4.7 -32L0 -32Z", 0.6f);
        // Has to come after the body and the collar, as it bores through both. It goes up to 33,
        // past the collar's edge at 32, so that no skin is left over the mouth.
        if (!isCorked)
            c.Turned(Dark, "M0 -24L3.4 -24L3.4 -33L0 -33Z", 0.2f, cut: true);
        c.Block(Paper.Lit(0.06f), new(0, -16, 4), new(5, 9, 1.2f), 0.4f);
        c.Sign(Dark, "open-book", new(0, -16, 4.6f), 4.2f, 0.6f);
    }

    private static void Foot(Clay c)
    {
        var wood = Makings.Glaze(new(158, 74, 54)) with { Gloss = 0.3f };
        c.Turned(wood, "M0 0L15 0L15.4 -2L13 -3.6L0 -3.6Z", 0.6f);
        foreach (var (y, radius) in new[] { (-0.9f, 15.8f), (-3.9f, 12.6f), (-4.1f, 11) })          // as the lathe left it
            c.Hoop(wood.Lit(-0.3f), y, radius, 0.14f);
        c.Turned(Brass, "M0 -3.4L9.6 -3.4L9.2 -4.4L0 -4.4Z", 0.3f);
        c.Turned(Steel, "M0 -4L0.7 -4L0.7 -13.4L0 -13.4Z", 0.1f);
        for (var i = 0; i < 8; i++)         // its thread
            c.Hoop(Steel.Lit(-0.2f), -6 - i, 0.7f, 0.2f);
    }

    private static void Stopper(Clay c) => c.Turned(Cork, "M0 -5L3.2 -5L3.8 -14.6L0 -14.6Z", 0.6f);

    /// <summary>
    /// Forty steps of an eighth of a turn make five coils, rising 8.8 in all. A coil climbs 1.76
    /// and the wire is 1.1 thick, so there is a gap for the clapper's arm.
    /// </summary>
    private static void SpringFrom(Clay c, float y) => c.Bend(Steel.Lit(0.16f), 0.55f, 0.55f, 0, [.. Enumerable.Range(0, 41).Select(i =>
        new Vector3(MathF.Sin(i * 0.785f) * 3.4f, y - 0.6f - i * 0.22f, MathF.Cos(i * 0.785f) * 3.4f))]);

    private static void Striker(Clay c)
    {
        // The ring is at the origin and the arm runs to the right from there; callers turn, lift
        // or scale the frame first.
        c.Ring(Steel, default, 1.5f, 0.6f);
        c.Rod(Steel.Lit(0.1f), 0.7f, 0.55f, 0, new(1.4f, 0, 0), new(7.4f, 0.4f, 0));
        c.Ball(Brass, new(9, 0.5f, 0), 2);
    }

    private static void Roof(Clay c)
    {
        var blue = Material.Steel.Of(new(96, 126, 168)) with { Gloss = 0.9f };
        // The outline starts and ends on the axis, so the dome is solid down to its rim at 4.4.
        c.Turned(blue, "M0 -17C6.4 -17 11.6 -13 12.4 -6L13.6 -5.2L13.6 -4.4L0 -4.4Z", 0.4f);
        c.Hoop(blue.Lit(-0.3f), -6.4f, 12.4f, 0.36f);
    }

    private static void Push(Clay c)
    {
        // Begins at 16.4, just inside the dome whose top is at 17, so the button appears to come
        // out of it.
        c.Turned(Steel, "M0 -16.4L1.3 -16.4L1.3 -19.4L0 -19.4Z", 0.2f);
        c.Ball(Brass.Lit(0.1f), new(0, -20.2f, 0), new Vector3(2.2f, 1.7f, 2.2f));
    }
}
