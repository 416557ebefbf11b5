/*
 * Models the tools and finds that lie before a tunnel, as lambdas that build on a Clay, with
 * negative y upward and the ground at y = 0. What comes off a larger thing shares a helper with
 * it: LidOf, Ball, Smoke and Cap keep the coordinates of the pot or gun, so a piece drawn by
 * itself lies where the whole has it. InPot sets a thing into the lidless pot held in Open. Static
 * members initialise from top to bottom, so SparkPlug and Rags must stand above the members that
 * pass them to InPot.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;
using static BrindleCove.Content.Pell1.Level08.GardenMaterials;

namespace BrindleCove.Content.Pell1.Level08;

/// <summary>What is found before the tunnel.</summary>
internal static class TunnelThings
{
    private static readonly Material Cord = Hemp.Of(new(196, 160, 104)), Paint = Glaze(new(192, 50, 44)),
        Blue = Steel.Of(new(92, 122, 142)), Old = new(new(112, 124, 128), Grain.Metal, 1, 0.9f, 0.35f);

    private static readonly SKColor RustRed = new(116, 78, 56, 150);

    /// <summary>Hemp, coiled.</summary>
    public static Sculpture Rope { get; } = new(c => Coil(c));

    public static void Coil(Clay c)
    {
        using (c.At(0, -10.4f, 0))
        {
            // Five rings, one behind the other along z, lighter toward the viewer and a little off
            // centre. The farthest reach below the middle is 0.7 + 8.7 + 0.95 = 10.35, against a
            // lift of 10.4, so the coil just rests on the ground.
            foreach (var (x, y, z, size) in new[] { (0f, 0f, -2.4f, 8.6f), (0.8f, 0.4f, -1, 9),
                (-0.7f, -0.5f, 0.4f, 8.2f), (0.3f, 0.7f, 1.6f, 8.7f),
                (-0.3f, 0, 2.8f, 7.9f) })
                c.Ring(Cord.Lit(z * 0.03f), new(x, y, z), size, 0.95f);
            foreach (var (turn, i) in new[] { 20, 140, 260 }.Select((turn, i) => (turn, i)))
                using (c.At(0, 0, 0, roll: turn))
                    for (var lap = -3; lap <= 3; lap++)          // thin string: thick turns look like fingers
                        using (c.At(lap * 0.66f, -8.4f, 0.4f, 90))
                            c.Ring(Cloth(new(168, 72, 54)), default, 3.2f, 0.44f);
            c.Bend(Cord, 0.95f, 0.8f, 0, new(6, 6, 2.4f), new(9, 9, 3.4f), new(11.4f, 8.4f, 3), new(12.4f, 10, 3));
        }
    }

    /// <summary>A key whose bow is at the left.</summary>
    public static void Key(Clay c, Material metal, params (float X, float Deep)[] teeth)
    {
        c.Ring(metal, new(-7, -4, 0), 3, 0.95f);
        c.Rod(metal, 0.95f, 0.85f, 0.3f, new(-3.4f, -4, 0), new(9.4f, -4, 0));
        c.Ball(metal, new(-2.6f, -4, 0), new Vector3(0.9f, 1.5f, 1.5f));
        // Adding half of deep to the centre holds the top of a tooth at -3.6, inside the shaft,
        // whatever its length. A deep of 3.6 reaches 0, so a longer one would go below the ground;
        // x belongs between -3.4 and 9.4, where the shaft is.
        foreach (var (x, deep) in teeth)
            c.Block(metal, new(x, -3.6f + deep / 2, 0), new(1.5f, deep, 1.2f), 0.25f, 0.2f);
    }

    /// <summary>Rusty; a snail sits on its bow.</summary>
    public static Sculpture ShedKey { get; } = new(c =>
    {
        Key(c, Rust, (8.4f, 3.6f), (5.6f, 2.8f));
        // The snail is placed at -7.6, a little below the bow's upper edge at -7.95, so that it
        // sits on the metal and does not float.
        using (c.At(-6.6f, -7.6f, 0, 16, 0, 0, 0.42f))
            c.Put(Finds.Snail);
    });

    /// <summary>Red grips, and jaws like a crab's.</summary>
    public static Sculpture Pincers { get; } = new(c =>
    {
        foreach (var side in new[] { -1, 1 })
        {
            // Grip and jaw of one side share a depth of 0.6 or -0.6 at the pivot, so the halves
            // pass before and behind each other. The jaws end 0.7 from the middle and are 1.1
            // thick to each side, so they meet.
            c.Bend(Paint, 1.2f, 1.5f, 0, new(side * -0.4f, -15.6f, side * 0.6f), new(side * 3.8f, -10, side * 0.4f),
                new(side * 5, -5, 0), new(side * 4.2f, -1.4f, 0));
            c.Bend(Steel, 1.7f, 1.1f, 0, new(side * 0.4f, -16, side * 0.6f), new(side * 4.6f, -19.6f, 0),
                new(side * 4.4f, -24, 0), new(side * 0.7f, -26.6f, 0));
        }
        c.Ball(Chrome, new(0, -16, 1.6f), new Vector3(1.5f, 1.5f, 0.9f));
    });

    /// <summary>Two pieces of an old sack, with its blue stripe, and frayed where they were torn off.</summary>
    public static Sculpture Rags { get; } = new(c =>
    {
        foreach (var (x, z, lean, light) in new[] { (-2.8f, -1.8f, -18f, -0.2f), (1.6f, 1, 8, 0f) })
            using (c.At(x, 0, z, 0, 0, lean))
            {
                Material jute = Cloth(new SKColor(176, 146, 108).Lit(light)), stripe = Cloth(new SKColor(70, 104, 150).Lit(light));
                c.Block(jute, new(0, -7, 0), new(12.4f, 11, 1.2f), 0.6f);
                foreach (var fold in new[] { -4.4f, -1.2f, 2.6f, 5 })
                    c.Rod(jute, 0.9f, 1.5f, 1.6f, new(fold * 0.8f, -11.4f, 0.1f), new(fold, -2.4f, 0.5f));
                // The stripes rise to z = 1.7 at x = -4.4, -1.2, 2.6 and 5, just where the folds
                // above end, and dip between them. Move a fold and these points must move too, or
                // the cloth will cover the stripe.
                foreach (var (y, thick) in new[] { (-5.6f, 0.75f), (-7.8f, 0.35f) })
                    c.Bend(stripe, thick, thick, 0, new(-6.3f, y, 0.7f), new(-4.4f, y, 1.7f), new(-2.8f, y, 1), new(-1.2f, y, 1.7f),
                        new(0.8f, y, 0.9f), new(2.6f, y, 1.7f), new(3.8f, y, 1.4f), new(5, y, 1.7f), new(6.4f, y, 0.7f));
                for (var i = 0; i < 10; i++)
                    c.Rod(jute.Lit(0.16f), 0.42f, 0.16f, 0, new(-5.6f + i * 1.25f, -2, 0.3f),
                        new(-6.2f + i * 1.4f, 0.9f - i % 3 * 0.7f, 0.5f));
            }
    });

    /// <summary>Dented, without a handle. With a horn's ball, rags and a match it becomes a smoker.</summary>
    public static Sculpture Teapot(bool hasLid = true, bool hasBall = false, bool smokes = false) => new(c =>
    {
        c.Turned(Old, "M0 0L6 0C9.6 -2.4 9.8 -8 7.2 -11L0 -11Z", 0.5f);
        c.Bend(Old, 1.9f, 1.1f, 1.2f, new(7.4f, -4.4f, 0), new(11, -6, 0), new(12.4f, -10, 0), new(14.8f, -12.8f, 0));
        c.Ball(Old.Lit(-0.1f), new(3.6f, -4.6f, 11.4f), new Vector3(3.4f, 3, 3), 0.6f, cut: true);
        // The body is turned solid, so an open pot needs its inside cut out, from a floor at -3 up
        // past the rim at -11. Under a lid the hollow would not be seen.
        if (!hasLid)
            c.Turned(Dark, "M0 -3L5 -3L5.4 -13L0 -13Z", 0.3f, 0.1f, cut: true);
        c.Mouth(Old.Lit(0.1f), new(14.4f, -12.4f, 0), 1.3f, 26);
        c.Hoop(Old.Lit(0.1f), -11, 5.8f, 0.6f);
        c.Hoop(Old.Lit(-0.15f), -2.4f, 8, 0.3f);
        foreach (var y in new[] { -3.8f, -8.8f })
            c.Block(Old.Lit(-0.2f), new(-9, y, 0), new(2.4f, 1.2f, 4), 0.3f);
        foreach (var (at, size) in new[] { (new Vector3(-5, -2, 7), 5f), (new(7, -10, 3), 4),
            (new(-3, -11, 5), 4), (new(12, -8, 1), 3) })
            c.Blush(Old, RustRed, at, size);
        if (hasBall)
            Ball(c);
        if (hasLid)
            LidOf(c);
        if (smokes)
            Smoke(c);
    });

    /// <summary>In the same place as on the pot.</summary>
    public static Sculpture LidOnPot { get; } = new(LidOf);

    public static Sculpture BallOnPot { get; } = new(Ball);

    public static Sculpture SmokeOfPot { get; } = new(Smoke);

    private static void LidOf(Clay c)
    {
        c.Turned(Old.Lit(0.08f), "M0 -11.2L6.3 -11.2C5.6 -13.6 3 -14.4 0 -14.4Z", 0.4f);
        c.Ball(Dark, new(0, -15.8f, 0), 1.6f);
    }

    private static void Ball(Clay c)
    {
        // Laid on its side, the ball points its neck at the pot: 13 * 0.85 is about 11, so it ends
        // near x = -9, midway between the stubs at -3.8 and -8.8. HornBall is initialised after
        // BallOnPot, so this method must not run until the type is ready.
        using var aside = c.At(-20, -6.3f, 0, roll: 90, scale: 0.85f);
        c.Put(HornBall);
    }

    /// <summary>Three little clouds, each by itself.</summary>
    private static void Smoke(Clay c)
    {
        var wool = Cloth(new(224, 226, 228)) with { Clear = 0.3f };
        // The clouds grow from 1 to 1.8 as they climb from the spout. The last argument is 0 for
        // the first ball of each, the one with aside below -1, which keeps a cloud from running
        // into the one before it.
        foreach (var (x, y, size) in new[] { (16.4f, -16.8f, 1), (17, -20, 1.4f), (14.4f, -23.6f, 1.8f) })
            foreach (var (aside, up, part) in new[] { (-1.1f, 0.1f, 0.7f), (-0.2f, -0.4f, 1), (0.9f, -0.1f, 0.8f), (1.7f, 0.2f, 0.5f) })
                c.Ball(wool, new(x + aside * size, y + up * size, 0), size * part, aside < -1 ? 0 : size * 0.2f);
    }

    /// <summary>What is left of many peaches, in an enamel bowl.</summary>
    public static Sculpture PeachStones { get; } = new Sculpture(c =>
    {
        c.Turned(White, "M0 0L8 0L15 -6L15.4 -7.6L0 -7.6Z", 0.4f);
        c.Turned(White.Lit(-0.1f), "M0 -2L7.6 -2L14 -7L14.4 -10L0 -10Z", 0.2f, cut: true);
        c.Hoop(Glaze(new(62, 104, 160)), -7.6f, 15, 0.6f);
        for (var i = 0; i < 34; i++)
        {
            // A spiral of 2.4 radians a step, with the square root spreading the stones evenly out
            // to about 12.2, inside the bowl's 14. Their height falls from -11.4 in the middle to
            // about -7.7 at the edge, which makes a heap of a single layer.
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            var far = MathF.Sqrt(i / 34f) * 12.4f;
            using (c.At(sin * far, -11.4f + far * 0.3f, cos * far, i * 50, i % 3 * 20, i % 5 * 16 - 30))
            {
                c.Ball(Ash.Of(new SKColor(206, 138, 88).Lit(i % 4 * 0.07f - 0.1f)), default, new Vector3(2.7f, 2, 1.9f));
                c.Ring(Ash.Of(new(140, 80, 52)), default, 2, 0.24f);
            }
        }
    }).Seen(0, 24);

    /// <summary>The teapot's lid by itself.</summary>
    public static Sculpture Lid { get; } = new(c =>
    {
        using var down = c.At(0, 11.2f, 0);
        LidOf(c);
    });

    public static Sculpture SparkPlug { get; } = new(c =>
    {
        c.Turned(Steel, "M0 -24L1 -24L1 -27L0 -27Z", 0.25f);
        c.Turned(White, "M0 -13L2.1 -13L1.8 -24.4L0 -24.4Z", 0.4f);
        foreach (var y in new[] { -16f, -18, -20 })
            c.Hoop(White, y, 1.9f, 0.5f);
        // Enlarges the kit's outline by swapping its numbers as text, each by about 17/12: 2.4
        // becomes 3.4, 1.2 becomes 1.7. No new number contains a text searched for later. Were
        // Hexagon written with other numbers, Replace would find nothing and the nut would keep
        // its small size without an error.
        using (c.At(0, -12, 0, nod: 90))
            c.Cut(Steel.Lit(0.1f), Hexagon.Replace("2.4", "3.4").Replace("1.2", "1.7").Replace("2.08", "2.94"), 3.4f, 0.3f);
        c.Turned(Steel, "M0 -2.4L1.9 -2.4L1.9 -10.4L0 -10.4Z", 0.3f);
        for (var i = 0; i < 6; i++)
            c.Hoop(Steel.Lit(0.1f), -3.4f - i * 1.2f, 1.9f, 0.35f);
        c.Bend(Steel, 0.45f, 0.45f, 0, new(1.4f, -2.6f, 0), new(1.5f, -0.6f, 0), new(0, -0.5f, 0));
    });

    private static readonly Sculpture Open = Teapot(hasLid: false);

    /// <summary>What is seen of a thing that stands in the open pot.</summary>
    private static Sculpture InPot(Sculpture thing, float x, float y, float lean, float size) => new Sculpture(c =>
    {
        // The thing goes in first because Only(0) selects by index; the pot is put second, to hide
        // what stands inside it.
        using (c.At(x, y, 0, 0, 0, lean, size))
            c.Put(thing);
        c.Put(Open);
    }).Only(0);

    public static Sculpture PlugInPot { get; } = InPot(SparkPlug, -0.6f, -4.4f, 12, 0.5f);

    public static Sculpture RagsInPot { get; } = InPot(Rags, 0, -16.4f, 184, 0.66f);

    /// <summary>A fat tube with a lever to pump, and a thin pipe from which yellow grease comes.</summary>
    public static Sculpture GreaseGun(bool hasCap = true) => new(c =>
    {
        var grease = Glaze(new(238, 176, 52));
        // A roll of 90 degrees turns up into right: the outline from -7 to 9 becomes a tube from x
        // = 7 to x = -9. The nose below goes on from 7 to 12 in the same way.
        using (c.At(0, -4, 0, roll: 90))
            c.Turned(Blue, "M0 -7L3.7 -7L3.7 9L0 9Z", 0.4f);
        c.Block(White, new(-1.4f, -4, 3.6f), new(7.4f, 4.4f, 1), 0.2f);
        using (c.At(-1.4f, -4, 4.2f))
            c.Cut(Dark, Cog(8, 1.8f, 1.2f, 0.4f), 0.4f, 0.1f);
        using (c.At(0, -4, 0, roll: 90))
            c.Turned(Steel, "M0 -7L4 -7L3.4 -10L1.6 -12L0 -12Z", 0.4f);
        c.Bend(Steel.Lit(0.14f), 0.9f, 0.9f, 0, new(8, -7, 0), new(6.6f, -10.4f, 0), new(2, -11.6f, 0), new(-6, -13.4f, 0));
        c.Rod(Dark, 1.5f, 1.5f, 0, new(-4, -13, 0), new(-11, -14.6f, 0));
        c.Bend(Steel.Lit(0.14f), 0.8f, 0.7f, 0, new(11, -4, 0), new(14, -4, 0), new(16.4f, -5.4f, 0), new(18, -8, 0));
        c.Rod(Material.Brass, 1.3f, 0.4f, 0, new(17.6f, -7.4f, 0), new(19.6f, -10.8f, 0));
        c.Bend(grease, 0.5f, 0.3f, 0, new(19.5f, -10.6f, 0), new(20.6f, -10.8f, 0.2f), new(20.9f, -9, 0.3f), new(20.4f, -6.8f, 0.3f));
        c.Ball(grease, new(12, -3.2f, 0.8f), new Vector3(1.8f, 1.3f, 1.4f));
        if (hasCap)
            Cap(c);
        else
            c.Ball(grease, new(-9.2f, -4, 0), new Vector3(1.4f, 3.3f, 3.3f));
    });

    public static Sculpture FullGun { get; } = GreaseGun();

    /// <summary>In the same place as on the gun.</summary>
    public static Sculpture GunCap { get; } = new(Cap);

    private static void Cap(Clay c)
    {
        // After the roll the cap reaches from x = -12.8 to -8.6 and so slips 0.4 over the tube's
        // end; its 4.2 is wider than the tube's 3.7.
        using (c.At(-10.6f, -4, 0, roll: 90))
            c.Turned(Steel.Lit(-0.08f), "M0 -2L4.2 -2L4.2 1.4L3 2.2L0 2.2Z", 0.4f);
        c.Rod(Steel, 0.6f, 0.6f, 0, new(-12, -4, 0), new(-16, -4, 0));
        c.Rod(Steel, 0.9f, 0.9f, 0, new(-16, -7, 0), new(-16, -1, 0));
    }

    /// <summary>On a red tag.</summary>
    public static Sculpture MotorKey { get; } = new(c =>
    {
        Key(c, Steel, (8.6f, 2.4f), (6.6f, 3.2f), (4.6f, 2.2f));
        using (c.At(-10.4f, -2.4f, 0.6f, 90))
            c.Ring(Steel.Lit(0.2f), default, 1.7f, 0.35f);
        using (c.At(-13.6f, 0.4f, 1, 0, 0, -34))
        {
            c.Cut(Paint, "M-4 -2.2L2.4 -2.2L4.4 0L2.4 2.2L-4 2.2Z", 0.9f, 0.35f);
            c.Ball(Dark, new(2.4f, 0, 0.5f), new Vector3(0.5f, 0.5f, 0.3f));
        }
    });

    /// <summary>Black rubber in folds, as large as a fist.</summary>
    public static Sculpture HornBall { get; } = new(c =>
    {
        c.Ball(Rubber, new(0, -5, 0), new Vector3(5.6f, 5, 5.4f));
        foreach (var (y, wide) in new[] { (-1.6f, 4.2f), (-3.3f, 5.3f), (-5, 5.6f), (-6.7f, 5.3f), (-8.4f, 4.2f) })
            c.Hoop(Rubber.Lit(0.12f), y, wide, 0.5f);
        c.Turned(Brass, "M0 -9L2.2 -9L1.8 -13L0 -13Z", 0.3f);
        c.Hoop(Brass.Lit(0.1f), -9.4f, 2.1f, 0.5f);
    });

    /// <summary>Off the motor, with a piece of the horn.</summary>
    public static Sculpture LooseHornBall { get; } = new(c =>
    {
        c.Put(HornBall);
        // Starts at -12.6, inside the neck that ends at -13, and flares from 1.5 to 4.6. It is
        // solid; the dark disc at its top makes it look open.
        c.Turned(Brass.Lit(0.1f), "M0 -12.6L1.5 -12.6C1.6 -16 2.2 -18 4.6 -20L0 -20Z", 0.3f);
        c.Hoop(Brass.Lit(0.2f), -20, 4.5f, 0.55f);
        c.Ball(Dark, new(0, -20.4f, 0), new Vector3(3.4f, 0.5f, 3.4f));
        c.Ball(Rubber, new(3.6f, -4, 5.4f), new Vector3(2.6f, 2.4f, 2), 0.8f, cut: true);
    });

    /// <summary>Spokes and a fat tyre.</summary>
    public static Sculpture FrontWheel { get; } = new(c =>
    {
        // The axle is 8.9 + 1.7 = 10.6 above the ground, so that the tyre touches it; a new tyre
        // size must change this too. The parts below are measured from the axle.
        using var hub = c.At(0, -10.6f, 0);
        c.Ring(Rubber, default, 8.9f, 1.7f);
        for (var i = 0; i < 28; i++)
            using (c.At(0, 0, 0, roll: i * 360f / 28))
                c.Block(Rubber.Lit(0.2f), new(0, -10.5f, 0), new(0.9f, 0.6f, 2.4f), 0.2f);
        c.Ring(Chrome, default, 7.2f, 0.55f);
        for (var i = 0; i < 12; i++)
        {
            // Spokes leave the hub at z = -0.6 and 0.6 in turn and come together in the plane of
            // the rim. They end at 7, inside its metal at 7.2.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 12);
            c.Rod(Steel.Lit(0.3f), 0.18f, 0.18f, 0, new(sin * 1.2f, -cos * 1.2f, i % 2 * 1.2f - 0.6f), new(sin * 7, -cos * 7, 0));
        }
        c.Ball(Chrome, default, new Vector3(1.7f, 1.7f, 1.9f));
        using (c.At(0, 0, 1.8f, scale: 0.45f))
            c.Cut(Steel, Hexagon, 1.6f, 0.2f);
    });

    /// <summary>Chrome, with a dent.</summary>
    public static Sculpture ExhaustPipe { get; } = new(c =>
    {
        c.Bend(Chrome, 1.1f, 1.2f, 0, new(-15, -9.6f, 0), new(-12, -9, 0), new(-9.6f, -5.4f, 0), new(-5, -4, 0));
        // Cone, barrel and cone: each next part begins where the last one ends and with the same
        // thickness, 3.2 at x = -3 and at 11, so that no step shows.
        c.Rod(Chrome, 1.8f, 3.2f, 0, new(-6, -4, 0), new(-3, -4, 0));
        c.Rod(Chrome, 3.2f, 3.2f, 0.4f, new(-3, -4, 0), new(11, -4, 0));
        c.Rod(Chrome, 3.2f, 1.7f, 0.4f, new(11, -4, 0), new(14.6f, -4, 0));
        c.Ball(Chrome.Lit(-0.2f), new(4, -5, 4.6f), new Vector3(3, 2, 2), 0.5f, cut: true);
        foreach (var x in new[] { -2.4f, 10.4f })
            using (c.At(x, -4, 0, 90))
                c.Ring(Steel, default, 3.3f, 0.4f);
        c.Ball(Dark, new(15.6f, -4, 0), new Vector3(0.9f, 1.2f, 1.2f));
    });

    /// <summary>Wild vine, coiled.</summary>
    public static Sculpture Vine { get; } = new(c =>
    {
        using var middle = c.At(0, -10, 0);
        var bark = new Material(new(126, 102, 64), Grain.Wood);
        foreach (var (x, y, z, size) in new[] { (0f, 0f, -1f, 8f), (0.6f, 0.4f, 0.4f, 8.6f), (-0.6f, -0.2f, 1.6f, 7.6f) })
            c.Ring(bark.Lit(z * 0.06f), new(x, y, z), size, 0.8f);
        for (var i = 0; i < 13; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 13);
            // Multiplying i by 28 turns each leaf along with its place on the ring, 360 / 13 being
            // about 27.7. Adding 60 or -40 in turn lets the leaves point to either side of the
            // vine.
            c.Leaf(Green.Lit(i % 3 * 0.08f - 0.1f), new(sin * 8, -cos * 8, 2), 3.6f + i % 2, 0, -20,
                i * 28 + (i % 2 == 0 ? 60 : -40));
        }
        c.Bend(bark, 0.5f, 0.3f, 0, new(7, 4, 2), new(10, 7, 3), new(9, 9.4f, 3), new(7.6f, 8.4f, 3));
    });

    /// <summary>Off a red coat.</summary>
    public static Sculpture CoatButton { get; } = new(c =>
    {
        using var flat = c.At(0, -5, 0, nod: 90);
        c.Turned(Glaze(new(172, 46, 52)), "M0 -0.7L3.6 -0.7L4 -1.3L5 -1.3L5 0.7L0 0.7Z", 0.4f);
        // The holes are dark spots, not cuts. They reach from -1.2 to -0.4, so they show over the
        // middle at -0.7 yet stay below the raised rim at -1.3.
        foreach (var (x, z) in new[] { (-1.2f, -1.2f), (1.2f, -1.2f), (-1.2f, 1.2f), (1.2f, 1.2f) })
            c.Ball(Dark, new(x, -0.8f, z), new Vector3(0.6f, 0.4f, 0.6f));
    });
}
