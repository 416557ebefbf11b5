/*
 * Models the things the player carries, so that room, close-up and bar can share one shape. A
 * thing is built either from solid parts in a Sculpture or from flat painting in a Figure, and is
 * then held as a Prop. In the sculptures y is 0 at the foot and falls going up, and a larger z is
 * nearer to the viewer. Shared helpers such as Key, Hoop and FortyEight carry the shapes that
 * recur, so a change in one of them shows in several things.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level04;

/// <summary>What the player carries: drawn once, for the room, the close-up and the bar.</summary>
internal static class HotelItems
{
    /// <summary>
    /// Shared by several things below, from the scissors to the photo, so a new tint here changes
    /// them together.
    /// </summary>
    private static readonly Material Red = new(new(190, 46, 50), Grain.None, Gloss: 0.4f),
        Cream = Material.Parchment.Of(new(246, 234, 206));

    public static Prop Scissors { get; } = new Sculpture(c =>
    {
        // One half is built twice, mirrored by side. Both turn about the pivot at -8.6, 9 degrees
        // each way, and the small step in z lays one blade in front of the other.
        foreach (var side in new[] { -1, 1 })
            using (c.At(0, -8.6f, side * 0.4f, roll: side * 9))
            {
                c.Cut(Material.Steel.Lit(0.16f), "M-1 1L-0.9 -7L0 -9.6L0.9 -7L1 1Z", 0.7f, 0.25f);
                c.Rod(Red, 0.9f, 0.8f, 0, new(0, 0.4f, 0), new(-side * 1.3f, 3.4f, 0));
                c.Ring(Red, new(-side * 2, 5.4f, 0), 2.2f, 0.75f);
            }
        c.Ball(Material.Brass, new(0, -8.6f, 0.9f), new Vector3(0.8f, 0.8f, 0.5f));
    });

    public static Prop Duster { get; } = new Sculpture(c =>
    {
        c.Rod(HotelMaterials.Mahogany, 0.9f, 0.8f, 0, new(0, -0.9f, 0), new(0, -11, 0));
        c.Ball(Material.Brass, new(0, -0.8f, 0), 1.1f);
        for (var i = 0; i < 28; i++)
        {
            // The colour repeats after three plumes and the tilt after five, so a pair of both
            // returns only after fifteen.
            var plume =
                new Material((i % 3) switch { 0 => new SKColor(226, 164, 74), 1 => new(196, 112, 58), _ => new(228, 196, 132) },
                Grain.Cloth);
            // Each plume turns 137.5 degrees, the golden angle, past the one before, so they
            // spread evenly without falling into rows. The tilt runs through 5, 14, 23, 32 and 41;
            // plume 7, for example, gets 5 + 2 * 9 = 23.
            using (c.At(0, -11.6f, 0, i * 137.5f, 5 + i % 5 * 9))
            {
                c.Ball(plume, new(0, -6.4f, 0), new Vector3(1.7f, 6.4f, 0.8f));
                c.Rod(plume.Lit(-0.3f), 0.25f, 0.15f, 0, new(0, -1, 0.8f), new(0, -11, 0.7f));
            }
        }
        c.Turned(Material.Brass, "M0 -10.4L1.7 -10.4L2.2 -13L0 -13Z", 0.3f);
    });

    /// <summary>
    /// Prints nothing, so what remains is the bare card that GuestCard has too.
    /// </summary>
    public static Prop BlankCard { get; } = Card(p => { });

    /// <summary>With a bed pressed into it. It says: Guest.</summary>
    public static Prop GuestCard { get; } = Card(p =>
    {
        p.Engrave("game-icons:bed", 66, 80, 82, new(176, 118, 44), 0, 1.6f);
        p.Text("Guest", 170, 92, 37, new(120, 40, 44));
    });

    /// <summary>
    /// Draws the common card, then calls print last so that its marks lie on the cream. The marks
    /// use the card's own coordinates, 240 by 156.
    /// </summary>
    private static Prop Card(Action<Painter> print) => new(new Figure(new SKRect(0, 0, 240, 156), p =>
    {
        p.Form(Paths.Rect(2, 2, 236, 152), HotelMaterials.Gold, 14);
        p.Form(Paths.Rect(9, 9, 222, 138), Cream, 9);
        print(p);
    })) { Relief = 0.2f };

    public static Prop LiftLever { get; } = new Sculpture(c =>
    {
        c.Block(Material.Brass.Lit(-0.1f), new(0, -2, 0), new(4.6f, 4, 3.6f), 0.6f);
        c.Rod(Material.Brass, 1.3f, 0.9f, 0, new(0, -3.6f, 0), new(0, -18.6f, 0));
        c.Turned(Material.Brass.Lit(0.1f), "M0 -17L1.8 -17L1.5 -18.4L0 -18.4Z", 0.2f);
        // The ball reaches down to -21.4 + 3.6 = -17.8 while the rod ends at -18.6, so the rod is
        // sunk in it and no gap shows.
        c.Ball(Red, new(0, -21.4f, 0), 3.6f);
    });

    public static Prop Wrench { get; } = new Sculpture(c =>
    {
        // Only leans the shared spanner; a change of its shape in Finds appears here as well.
        using (c.At(0, -0.6f, 0, roll: -28))
            c.Put(Finds.Spanner);
    });

    /// <summary>An old key with a thread of wool.</summary>
    public static Prop PantryKey { get; } = new Sculpture(c =>
    {
        Key(c, Material.Brass.Lit(0.1f));
        var wool = new Material(new(228, 100, 104), Grain.Cloth);
        // The wool starts at the lower edge of the key's ring, about -8.4 + 2.7 = -5.7. If Key
        // moves its ring, the wool and its bow must move too.
        c.Bend(wool, 0.5f, 0.4f, 0, new(-7.6f, -6.4f, 0.8f), new(-10.8f, -5.4f, 1.4f), new(-10, -2, 1.4f), new(-11.6f, 0, 1.4f));
        c.Bow(wool, new(-7.6f, -5.8f, 1.4f), 3, roll: 10);
    });

    /// <summary>An old one, lying: its bow at the left, its bit at the right.</summary>
    private static void Key(Clay c, Material metal)
    {
        // Used by PantryKey and RoomKey, which differ in metal and size. Ring, shaft and collars
        // share the axis y = -8.4, and the two teeth start on it: a block 4 high with its middle
        // at -6.4 reaches from -8.4 to -4.4.
        c.Ring(metal, new(-7.6f, -8.4f, 0), 2.7f, 0.8f);
        c.Rod(metal, 0.8f, 0.7f, 0, new(-4.4f, -8.4f, 0), new(9.4f, -8.4f, 0));
        // The profile is turned about an upright axis, so a roll of 90 lays each collar around the
        // level shaft.
        foreach (var x in new[] { -3.4f, -2, 3.4f })
            using (c.At(x, -8.4f, 0, roll: 90))
                c.Turned(metal.Lit(0.08f), "M0 -0.4L1.3 -0.4L1.3 0.4L0 0.4Z", 0.2f);
        c.Block(metal, new(7.8f, -6.4f, 0), new(1.8f, 4, 1), 0.25f);
        c.Block(metal, new(5.2f, -6.8f, 0), new(1.6f, 3.2f, 1), 0.25f);
    }

    /// <summary>
    /// The middle is raised by 4.7 + 1.1 = 5.8, the radius and the thickness, so the ring rests on
    /// y = 0.
    /// </summary>
    public static Prop RubberRing { get; } = new Sculpture(c =>
        c.Ring(new(new(204, 62, 54), Grain.Leather, 0.7f, 0.4f, 0.15f), new(0, -5.8f, 0), 4.7f, 1.1f));

    public static Prop Steak { get; } = new Sculpture(c =>
    {
        const string slice = "M-9.6 -0.4C-9 -5 -3 -6.4 3 -6.2C8.6 -5.6 11 -1.6 10 2.2C9 6 3 7 -2.4 6.4C-7.6 6 -10.4 3 -9.6 -0.4Z";
        using var lying = c.At(0, -5.4f, 0, nod: -32);
        c.Cut(new(new(226, 204, 176), Grain.None, 1, 0, 0.3f), slice, 3, 1.2f);
        // The same outline at 0.82 and a little nearer, so a rim of the pale fat stays visible
        // around the red.
        using (c.At(0, 0, 0.5f, scale: 0.82f))
            c.Cut(new(new(186, 62, 58), Grain.None, 1, 0, 0.45f), slice, 3.6f, 1.1f);
        foreach (var (x, y) in new[] { (-1f, -2.8f), (2.4f, 0), (-0.6f, 2.6f) })
            c.Bend(new(new(232, 186, 166), Grain.None), 0.35f, 0.25f, 0, new(x - 2, y, 2.2f), new(x + 1, y - 0.7f, 2.2f),
                new(x + 4.4f, y + 0.4f, 2.2f));
        c.Ball(Cream, new(-5, -0.6f, 1.8f), new Vector3(1.9f, 1.5f, 0.9f));
        c.Ball(Red.Lit(-0.2f), new(-5, -0.6f, 2.6f), new Vector3(0.8f, 0.6f, 0.3f));
    });

    /// <summary>A black file, tied with a ribbon of cold green.</summary>
    public static Prop File { get; } = new Sculpture(c =>
    {
        var cover = new Material(new(58, 50, 68), Grain.Leather, 1, 0.7f, 0.15f);
        // The sheets stick out above the covers, which end at -18.4: the first reaches -10.6 - 8.7
        // = -19.3 before its roll. The roll also sets the shade, so that the sheets can be told
        // apart.
        foreach (var (x, y, roll) in new[] { (1.6f, -10.6f, 4f), (2.4f, -9.6f, -3), (0.8f, -11.4f, -7) })       // more than it was made for
            using (c.At(x, y, 0, roll: roll))
                c.Block(Cream.Lit(roll * 0.012f - 0.04f), default, new(14, 17.4f, 0.7f), 0.15f);
        foreach (var z in new[] { -1.3f, 1.3f })
            c.Block(cover, new(0, -9.2f, z), new(15, 18.4f, 0.7f), 0.3f);
        c.Rod(cover.Lit(-0.2f), 1.6f, 1.6f, 0, new(-7.2f, -1.6f, 0), new(-7.2f, -16.8f, 0));
        c.Block(Cream, new(0.4f, -13.2f, 1.7f), new(8.4f, 5, 0.3f), 0.12f);
        // The label's face is at 1.7 + 0.15 = 1.85, so the figures at z = 2 stand out from it.
        FortyEight(c, cover, new(0.4f, -11.4f, 2), 0.9f);
    });

    /// <summary>The number, drawn with a thick pen; it stands on its place.</summary>
    public static void FortyEight(Clay c, Material ink, Vector3 at, float size)
    {
        // The given place is the foot of the figures, and size scales them about it, so they grow
        // upward and to the sides but keep their base line. The caller must choose a z in front of
        // the surface behind.
        using var there = c.At(at.X, at.Y, at.Z, scale: size);
        c.Rod(ink, 0.4f, 0.4f, 0, new(-1.6f, -4, 0), new(-3.2f, -1.4f, 0), new(-0.5f, -1.4f, 0));
        c.Rod(ink, 0.4f, 0.4f, 0, new(-1.2f, -2.8f, 0), new(-1.2f, 0, 0));
        // The two rings are 2 apart and their radii add up to 1.85; their thickness closes the
        // rest, and they read as one 8.
        c.Ring(ink, new(1.9f, -3.1f, 0), 0.8f, 0.35f);
        c.Ring(ink, new(1.9f, -1.1f, 0), 1.05f, 0.38f);
    }

    /// <summary>The net of a corner pocket, green, with its ring.</summary>
    public static Prop PocketNet { get; } = new Sculpture(c =>
    {
        var cord = new Material(new(92, 176, 116), Grain.Cloth);
        // Thirteen cords wind one way and thirteen the other, and their crossings make the mesh.
        // Each cord is bent through six points, with low going from 0 at the rim to 1 at the
        // bottom.
        foreach (var way in new[] { -1, 1 })
            for (var i = 0; i < 13; i++)
                c.Bend(cord, 0.3f, 0.3f, 0, [.. Enumerable.Range(0, 6).Select(step => step / 5f).Select(low =>
                {
                    // Way times low turns the cord by up to 1.5 radians on its way down; with low
                    // = 0 both sets start at the same thirteen places on the rim.
                    var (sin, cos) = MathF.SinCos(i * MathF.Tau / 13 + way * low * 1.5f);
                    // The width follows a rounded bag: about 7.68 at y = -16 for low = 0, and
                    // about 1.07 at y = -1 for low = 1. The 1.02 keeps the root above zero at the
                    // bottom and leaves a small opening, where the brass ball sits.
                    return new Vector3(sin, 0, cos) * 7.6f * MathF.Sqrt(1.02f - low * low) + new Vector3(0, low * 15 - 16, 0);
                })]);
        c.Hoop(cord.Lit(-0.2f), -16, 7.7f, 0.8f);
        c.Ball(Material.Brass, new(0, -1, 0), 1);
    });

    public static Prop Cue { get; } = new Sculpture(c =>
    {
        // The pieces of the cue overlap by a little along its length, shaft and butt between -15
        // and -16 for example, so that no gap opens at a joint.
        c.Turned(Material.Oak.Of(new(226, 184, 120)), "M0 -15L1 -15L0.6 -42L0 -42Z", 0.1f);
        c.Turned(HotelMaterials.Mahogany.Lit(-0.3f), "M0 0L1.3 0L1 -16L0 -16Z", 0.3f);
        foreach (var y in new[] { -1.6f, -15.4f, -17 })
            using (c.At(0, y, 0))
                c.Turned(HotelMaterials.Gold, "M0 0L1.4 0L1.4 -0.6L0 -0.6Z", 0.1f);
        c.Turned(Makings.White, "M0 -41.6L0.7 -41.6L0.7 -45.2L0 -45.2Z", 0.1f);
        c.Turned(new(new(58, 128, 214), Grain.None), "M0 -45L0.7 -45L0.6 -46L0 -46Z", 0.1f);         // chalk
    });

    public static Prop CatchBook { get; } = new Sculpture(c =>
    {
        var (leather, gold) = (Material.Leather.Of(new(52, 104, 112)), Material.Brass.Lit(0.1f));
        c.Block(Cream, new(0.5f, -11, 0), new(16, 21, 2.6f), 0.3f);
        // The covers are 22 high against 21 for the pages and share their middle, so they stand
        // out by 0.5 above and below.
        foreach (var z in new[] { -1.6f, 1.6f })
            c.Block(leather, new(0, -11, z), new(17, 22, 0.8f), 0.35f);
        c.Rod(leather.Lit(-0.25f), 2, 2, 0, new(-8, -2, 0), new(-8, -20, 0));
        // The hook lies at z = 2.3, before the cover's face at 1.6 + 0.4 = 2. Its eye and its barb
        // start from the two ends of this bend and must follow them.
        c.Bend(gold, 0.6f, 0.5f, 0, new(1.4f, -16.4f, 2.3f), new(1.4f, -9.4f, 2.3f), new(-1, -6.4f, 2.3f),
            new(-3.6f, -8.4f, 2.3f), new(-3.4f, -11, 2.3f));
        c.Ring(gold, new(1.4f, -17.4f, 2.3f), 0.9f, 0.4f);
        c.Rod(gold, 0.5f, 0.1f, 0, new(-3.4f, -11, 2.3f), new(-2.2f, -9.4f, 2.3f));
        c.Stitches(Cream, 12, new(-5.4f, -1, 2.1f), new(-5.4f, -21, 2.1f), 0.16f);
    });

    /// <summary>A hoop on a joint: a net without a net.</summary>
    public static Prop NetFrame { get; } = new Sculpture(c => Hoop(c, 25));

    /// <summary>The ring of the net, its top so high, and the joint below it.</summary>
    private static void Hoop(Clay c, float top)
    {
        // Top is the height of the whole thing above y = 0. The ring's radius and thickness make
        // 8.7 + 0.8 = 9.5, so its highest edge lies just at -top; with 25 the middle is at -15.5
        // and the joint's rod ends at -0.8.
        c.Ring(Material.Brass, new(0, 9.5f - top, 0), 8.7f, 0.8f);
        c.Block(Material.Brass.Lit(-0.12f), new(0, 19.6f - top, 0), new(3.2f, 3.2f, 2.4f), 0.6f);
        c.Rod(Material.Brass, 1.1f, 1.1f, 0, new(0, 20.6f - top, 0), new(0, 24.2f - top, 0));
        c.Ball(Material.Steel, new(0, 19.6f - top, 1.3f), new Vector3(0.8f, 0.8f, 0.4f));
    }

    public static Prop LandingNet { get; } = Net(47);

    /// <summary>The same as one holds it, with the net hanging down.</summary>
    public static Prop HeldNet { get; } = new Sculpture(c =>
    {
        // Reuses the pocket net, and the ! relies on PocketNet being made from a Sculpture. At
        // 1.25 its rim comes to -16 * 1.25 = -20 and 7.7 * 1.25 = 9.6, which is why the brass hoop
        // below has -20 and 9.8.
        using (c.At(0, 0, 0, scale: 1.25f))
            c.Put(PocketNet.Sculpture!);
        c.Hoop(Material.Brass, -20, 9.8f, 1);
        c.Rod(Material.Brass, 1.2f, 1.2f, 0, new(9, -20, 0), new(14, -21.4f, 0));
        c.Rod(Material.Oak.Of(new(214, 166, 102)), 1.5f, 1.5f, 0, new(13, -21, 0), new(32, -26.4f, 0));
        c.Rod(HotelMaterials.Mahogany, 1.9f, 1.9f, 0, new(31, -26.2f, 0), new(42, -29.4f, 0));
    });

    /// <param name="length">With its handle; the hoop is 19 wide.</param>
    public static Prop Net(float length) => new Sculpture(c =>
    {
        // Must equal the radius of the ring in Hoop, or the cords end short of it or stick out.
        const float reach = 8.7f;
        var cord = new Material(new(92, 176, 116), Grain.Cloth);
        using (c.At(0, 9.5f - length, 0))
            foreach (var way in new[] { 45, -45 })
                using (c.At(0, 0, 0, roll: way))
                    for (var x = -7.2f; x < 8; x += 2.4f)
                    {
                        // Half the chord of the hoop at x, so that a cord ends on the ring: x =
                        // 7.2 gives the root of 75.69 - 51.84, about 4.9. The loop stops below 8,
                        // which admits 7.2 in spite of rounding and keeps x under reach, so the
                        // root stays real.
                        var half = MathF.Sqrt(reach * reach - x * x);
                        c.Bend(cord, 0.28f, 0.28f, 0, new(x, -half, 0), new(x * 0.9f, 0, -half * 0.4f), new(x, half, 0));
                    }
        Hoop(c, length);
        // The handle runs from inside the joint down to -9, where the grip covers its end. Length
        // must be more than 32, since at 32 both ends would meet at -9.
        c.Rod(Material.Oak.Of(new(214, 166, 102)), 1.2f, 1.2f, 0, new(0, 23 - length, 0), new(0, -9, 0));
        c.Turned(HotelMaterials.Mahogany.Lit(-0.2f), "M0 -2.8L1.6 -2.8L1.3 -10L0 -10Z", 0.1f);
        foreach (var y in new[] { -4f, -5.4f, -6.8f, -8.2f })
            c.Hoop(cord, y, 1.5f, 0.34f);
        c.Ring(cord, new(0, -1.5f, 0), 1.3f, 0.34f);
    });

    /// <summary>A hotel key on its brass tag, for the rack.</summary>
    public static Prop RackKey { get; } = new Figure(new SKRect(0, -2, 46, 150), p => Fob(p, 32, 0, new(190, 56, 60)));

    /// <summary>The key of 48: a red tassel, and a tag as heavy as a conscience.</summary>
    public static Prop RoomKey { get; } = new Sculpture(c =>
    {
        // Scaled and raised, the key has the lower edge of its ring near -14.2; the plush ribbon
        // starts there and leads to the tag.
        using (c.At(0, -7.4f, 0, scale: 1.2f))
            Key(c, HotelMaterials.Gold);
        c.Bend(HotelMaterials.Plush, 0.5f, 0.5f, 0, new(-9, -14.4f, 1), new(-6, -11.4f, 2), new(-3.4f, -12.4f, 2));
        using (c.At(-3.4f, -12.6f, 2, roll: -12))
        {
            c.Cut(HotelMaterials.Gold.Lit(0.06f), "M0 -0.6L3.8 1.6L3.4 9L-3.4 9L-3.8 1.6Z", 1.6f, 0.5f);
            FortyEight(c, Red.Lit(-0.4f), new(0.4f, 7.4f, 0.9f), 1);
            // The threads start 0.6 apart and end 0.9 apart, so the tassel widens as it falls.
            for (var i = 0; i < 6; i++)
                c.Rod(Red, 0.5f, 0.6f, i == 0 ? 0 : 0.3f, new(i * 0.6f - 1.5f, 8.8f, 0), new(i * 0.9f - 2.2f, 12.8f, 0.4f));
        }
    });

    /// <summary>The tag of 48, hanging from where it is tied, with its tassel.</summary>
    public static void Tag(Painter p)
    {
        // The origin is the point where the tag is tied, so a caller moves the painter there
        // first. The tassel is painted after the gold and covers its lower edge.
        p.Form("M0 0L34 18L30 84L-30 84L-34 18Z", HotelMaterials.Gold, 4, 5);
        p.Text("48", 0, 68, 46, new(92, 30, 34));
        p.Form("M-16 82L16 82L28 116L-28 116Z", HotelMaterials.Plush, 2, 2);
        for (var i = 0; i < 5; i++)
            p.Line(-10 + i * 5, 86, -22 + i * 11, 114, new SKColor(90, 14, 26), 2);
    }

    public static Prop Coin { get; } = new Sculpture(c =>
    {
        // The disc is turned about an upright axis and would lie flat; the nod of 90 stands it up
        // with its face to the viewer.
        using (c.At(0, -5, 0, nod: 90))
            c.Turned(HotelMaterials.Gold, "M0 -0.6L4.7 -0.6L4.7 0.6L0 0.6Z", 0.3f);
        c.Ring(HotelMaterials.Gold.Lit(0.1f), new(0, -5, 0.5f), 4.3f, 0.5f);
        using (c.At(0, -4.8f, 0.7f))
            c.Cut(HotelMaterials.Gold.Lit(-0.3f), "M-2.3 1.6L-2.7 -1.6L-1.2 -0.2L0 -2.4L1.2 -0.2L2.7 -1.6L2.3 1.6Z", 0.7f, 0.2f);
    });

    public static Prop Battery { get; } = new(Finds.Battery);

    /// <summary>A butterfly key for clockwork.</summary>
    public static Prop WindingKey { get; } = new(Finds.WindingKey);

    /// <summary>Velmira at eleven, with a tooth missing.</summary>
    public static Prop Photo { get; } = new(new Figure(new SKRect(0, 0, 190, 240), p =>
    {
        p.Form(Paths.Rect(2, 2, 186, 236), Cream, 3);
        // Leaves a border of 12 at the top and sides and 46 below, as on an instant photo.
        Girl(p, Paths.Rect(14, 14, 162, 178));
    })) { Relief = 0.2f };

    public static void Girl(Painter p, SKRect r)
    {
        // Sizes and places come from r, so the portrait fits any frame. The clip set next lasts to
        // the end of the method and cuts off what hangs over: the figure's foot is set 4 percent
        // below the frame on purpose.
        p.Blend(r, new(250, 204, 142), new(240, 156, 116), new(164, 96, 110));
        using var clip = p.Inside(r);
        p.Later(q => q.Glow(r.Left + r.Width * 0.76f, r.Top + r.Height * 0.24f, r.Width * 0.5f, new(255, 224, 150), 0.5f));
        p.Put(AtEleven, r.MidX, r.Bottom + r.Height * 0.04f, r.Height * 0.96f, Footing.Free);
    }

    /// <summary>A wide smile with a gap in it.</summary>
    private static readonly Sculpture AtEleven = (Puppets.Velmira with { HeadSize = 1.2f }).In(
        Pose.Standing with { Face = Feeling.Glad, Look = -8 }, (c, pose) =>
        {
            // Removes the body below this point of the back, which leaves a bust for the portrait.
            c.CutBelow(pose.Back(22).Y);
            using (c.OnHead(pose))
            {
                // Takes the place from the surface of the face, within the head's own coordinates,
                // so the dark gap stays in the smile when the pose turns the head.
                var gap = c.Skin(new(1.5f, 9.2f, 3), Vector3.UnitZ);
                c.Ball(new(new(70, 26, 34), Grain.None), gap, new Vector3(0.9f, 1.2f, 0.5f));
            }
        });

    /// <summary>A small mobile phone with real keys.</summary>
    public static Sculpture MobilePhone { get; } = new(c =>
    {
        var shell = new Material(new(70, 82, 116), Grain.None, 1, 0, 0.4f);
        c.Rod(shell.Lit(-0.4f), 0.8f, 0.7f, 0, new(4.2f, -23, 0), new(4.2f, -26.4f, 0));
        c.Block(shell, new(0, -12, 0), new(12, 24, 3.4f), 1.6f);
        c.Block(shell.Lit(-0.5f), new(0, -18.4f, 1.5f), new(9.8f, 8.4f, 0.8f), 0.3f);
        c.Block(new(new(134, 152, 130), Grain.None, 1, 0, 0.8f), new(0, -18.4f, 1.9f), new(8.2f, 6.6f, 0.4f), 0.15f);
        foreach (var (x, color) in new[] { (-3f, new SKColor(92, 176, 112)), (3, new(206, 76, 70)) })
            c.Block(new(color, Grain.None, 1, 0, 0.4f), new(x, -12.4f, 1.8f), new(2.6f, 1.3f, 0.8f), 0.3f);
        // Three columns and four rows: i % 3 gives x as -3, 0 or 3, and the whole-number division
        // i / 3 gives the row. Key 7 is in column 1 and row 2, at x = 0 and y = -9.6 + 4.8 = -4.8.
        for (var i = 0; i < 12; i++)
            c.Block(new(new(206, 212, 222), Grain.None, 1, 0, 0.3f), new(i % 3 * 3 - 3, -9.6f + i / 3 * 2.4f, 1.8f),
                new(2.4f, 1.6f, 0.8f), 0.4f);
    });

    /// <summary>
    /// Reads MobilePhone while the class is being initialised, so it must stay below that property.
    /// </summary>
    public static Prop Mobile { get; } = new(MobilePhone);

    /// <summary>A key that hangs from its ring, with a heavy tag below; x and y are the ring.</summary>
    public static void Fob(Painter p, float x, float y, SKColor enamel)
    {
        // Moves the origin to the ring until the method ends. The tag reaches 30 to the left and
        // the key's bit 12 to the right, which is why RackKey hangs it at 32 in a figure 46 wide.
        using var place = p.At(x, y);
        p.MetalRing(0, 10, 10, 6, Material.Brass);
        p.Form("M-4 18L4 18L4 62L12 62L12 70L4 70L4 76L10 76L10 84L-4 84Z", Material.Brass.Lit(0.1f), 1.4f, 2, upright: true);
        p.Form("M-22 62C-22 54 -10 54 -8 62L-4 136C-8 150 -26 150 -30 136Z", new(enamel, Grain.None, Gloss: 0.3f), 2, 2);
    }

    /// <summary>A net of cord inside an outline.</summary>
    public static void Netting(Painter p, string outline, SKColor cord, float mesh, float width)
    {
        using var shape = Paths.Parse(outline);
        var r = shape.Bounds;
        using (p.Inside(shape))
            for (var at = -r.Height; at < r.Width + r.Height; at += mesh)
            {
                p.Line(r.Left + at, r.Top, r.Left + at - r.Height, r.Bottom, cord.Lit(-0.35f), width);
                p.Line(r.Left + at - r.Height, r.Top, r.Left + at, r.Bottom, cord, width);
            }
        // Drawn after the clip is lifted, so the border keeps its full width and covers the cut
        // ends of the cords.
        p.Line(shape, cord.Lit(0.1f), width);
    }
}
