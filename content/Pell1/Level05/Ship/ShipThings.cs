/*
 * Models the small things of the ship in clay: each shape is a lambda that puts blocks, rods,
 * balls and cut outlines on a Clay, with y growing downwards and z towards the viewer. Things
 * shown face on go through Flat, which turns the lambda into a Prop seen straight from the front;
 * others are seen from above or stay bare Sculptures for a scene to place. Shapes that come in
 * variants share a private builder, such as Key, Ball, Tube and Drive. The bead and door sign
 * painters draw in two dimensions, but read the same tables as the models, so that clue and answer
 * agree.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level05;

/// <summary>What can be carried on the Patience, of clay. What is long lies across.</summary>
internal static class ShipThings
{
    /// <summary>
    /// Static initialisers run in the order of the text. Keep these materials and the tables below
    /// them above the properties, or a shape built at once would find them not yet set.
    /// </summary>
    private static readonly Material
        Copper = Material.Copper.Lit(0.05f), Iron = Material.Iron.Lit(0.24f), Wood = Oak.Lit(0.06f),
            RedPaint = Glaze(new(182, 52, 46)),
            Petrol = Glaze(new(70, 116, 128)), Black = Glaze(new(52, 52, 68)), Sheet = Material.Parchment.Of(new(236, 226, 204)),
        Twine = new(new(190, 154, 100), Grain.Cloth, 1, 0.8f);

    /// <summary>Colours of the four honeys, of their glasses and of the wheels: yellow, red, pink, green.</summary>
    public static readonly SKColor[] Honeys = [new(248, 190, 60), new(206, 64, 44), new(236, 128, 152), new(134, 182, 78)];

    /// <summary>Of the beads.</summary>
    private static readonly SKColor[] Colours = [new(84, 132, 176), new(186, 70, 56), new(222, 170, 74), new(96, 150, 96)];

    /// <summary>
    /// Icon names by bead number, in step with Colours: number 1 is a red square. Cord draws the
    /// same signs from its own outlines, so a new order has to be made in Colours, here, and in the
    /// knots and signs of Cord.
    /// </summary>
    private static readonly string[] Beads = ["drop", "plain-square", "circle", "beveled-star"];

    /// <summary>It has wiped many a wheel.</summary>
    public static Prop Rag { get; } = Flat(c =>
    {
        // Where two red threads cross it is dark, where none do it is white.
        SKColor[] weave = [new(226, 204, 178), new(186, 84, 74), new(134, 46, 48)];
        // The index i % 2 + row % 2 picks the thread colour: both even gives 0, the pale one, one
        // odd gives 1, red, and both odd gives 2, dark. So a quarter of the patches is pale, half
        // is red and a quarter dark.
        for (var row = 0; row < 10; row++)
            for (var i = 0; i < 10; i++)
            {
                // A wave runs through the cloth. The tilt of each patch below is the cosine of the
                // same phase, so it follows the slope: 0.8 * 0.75 over a step of 1.6 is 0.375, or
                // about 20 degrees. Change the phase in both places.
                var lift = MathF.Sin(i * 0.75f + row * 0.22f) * 0.8f + MathF.Sin(row * 0.5f) * 0.3f;
                // Patches of 2 by 1.9 stand 1.6 and 1.56 apart, so they overlap before the sines
                // push them about. Only the very first has nothing to join, hence its join of 0.
                using (c.At(i * 1.6f - 7.2f + MathF.Sin(row * 0.7f) * 0.5f, row * 1.56f - 7 + MathF.Sin(i * 0.6f) * 0.7f, lift, MathF.Cos(i * 0.75f + row * 0.22f) * -20))
                    c.Block(Cloth(weave[i % 2 + row % 2]), default, new(2, 1.9f, 0.9f), 0.3f, join: row + i == 0 ? 0 : 0.5f);
            }
    });

    public static Prop Lever { get; } = Flat(c =>
    {
        c.Rod(Steel, 1.1f, 1.3f, 0, new(0, -6, 0), new(0, 9, 0));
        c.Block(RedPaint, new(0, -7.6f, 0), new(11, 3.6f, 3.4f), 1.2f);          // a grip for a whole hand
        foreach (var x in new[] { -5.6f, 5.6f })
            c.Block(Brass, new(x, -7.6f, 0), new(1.2f, 4, 3.8f), 0.4f);
        c.Block(Iron, new(0, 9.8f, 0), new(3.8f, 3.4f, 2.4f), 0.6f);
        c.Block(Dark, new(0, 9.8f, 1.2f), new(1.5f, 1.5f, 0.6f), 0.1f);
    });

    public static Prop CabinKey { get; } = Flat(c =>
    {
        // The key sits 2 lower than the middle, which leaves the twine and the paper tag to
        // balance it on the left.
        Key(c, Steel.Lit(0.15f), 0, 2);
        c.Bend(Twine, 0.3f, 0.3f, 0, new(-7, 1, 0.6f), new(-8, -3, 1), new(-6, -5, 1));
        // The tag is drawn round its own origin and then moved and tilted as one, so its outline
        // and its brass eyelet stay together.
        using (c.At(-3, -5, 0.6f, 0, 0, -8))
        {
            c.Cut(new(new(88, 152, 96), Grain.Paper), "M-3.6 -1.8L2.8 -1.8L2.8 1.8L-3.6 1.8L-4.6 0Z", 0.6f, 0.2f);
            c.Ring(Brass, new(-3.2f, 0, 0.3f), 0.5f, 0.2f);
        }
    });

    public static Prop TinyKey { get; } = Flat(c => Key(c, Brass.Lit(0.1f), 0, 0));

    public static Prop SmallKey { get; } = Flat(c =>
    {
        c.Ball(Steel, new(-5.6f, 0, 0), new Vector3(2.8f, 2.8f, 0.8f));
        // The cutting ball reaches 4 deep where the bow is only 0.8, so the hole goes right
        // through and not just into the front.
        c.Ball(Steel, new(-6.6f, 0, 0), new Vector3(0.7f, 0.7f, 4), cut: true);
        c.Block(Steel, new(1.6f, 0, 0), new(11, 1.8f, 0.9f), 0.3f);
        // The teeth alternate in height, 1 and 1.7, round one centre line at 1.1. They reach down
        // to 1.6 and 1.95, while the shaft ends at 0.9.
        for (var i = 0; i < 4; i++)
            c.Block(Steel, new(1 + i * 1.6f, 1.1f, 0), new(1, 1 + i % 2 * 0.7f, 0.8f), 0.15f);
    });

    /// <summary>An old key, its bow at the left.</summary>
    private static void Key(Clay c, Material m, float x, float y)
    {
        // The shift lasts until the method returns and place is disposed. What a caller adds after
        // Key, such as the twine of CabinKey, is therefore in the caller's own coordinates again.
        using var place = c.At(x, y, 0);
        foreach (var (dx, dy) in new[] { (-8.6f, 0f), (-6.2f, -1.7f), (-6.2f, 1.7f) })
            c.Ring(m, new(dx, dy, 0), 1.5f, 0.5f);
        c.Rod(m, 0.7f, 0.6f, 0, new(-4.6f, 0, 0), new(8.6f, 0, 0));
        c.Ball(m, new(-3.6f, 0, 0), new Vector3(0.5f, 1.2f, 1.2f));
        // Each bit is centred at half its height, so it hangs from the axis of the shaft at y = 0
        // down to 2.2 or 2.8.
        foreach (var (dx, high) in new[] { (5.4f, 2.2f), (7.8f, 2.8f) })
            c.Block(m, new(dx, high / 2, 0), new(1.4f, high, 0.8f), 0.2f);
    }

    public static Prop Chip { get; } = Flat(c =>
    {
        // Turned spins its outline round the upright axis, which would show the disc from its
        // edge. Tipping by 90 turns the face to the viewer. The outline starts at radius 1 and not
        // at 0, and that leaves the hole in the middle.
        using var lying = c.At(0, 0, 0, 0, 90);
        c.Turned(Brass, "M1 -0.7L4.7 -0.7L4.7 0.7L1 0.7Z", 0.35f);
        c.Hoop(Brass.Lit(0.2f), -0.9f, 3.7f, 0.25f);
        foreach (var at in Circle(10, 2.5f, -0.95f))
            c.Ball(Brass.Lit(-0.25f), at, 0.3f);
    });

    public static Prop Brush { get; } = Flat(c =>
    {
        // Bristles stand 1.02 apart at the root and 1.06 at the tip, so they fan out slightly, and
        // their lengths alternate between 3.6 and 3.9. The roots are at y = 0, inside the wooden
        // block that reaches down to 0.6, so no gap shows.
        for (var i = 0; i < 13; i++)
            for (var z = -1; z <= 1; z++)
                c.Rod(Dark.Lit(i % 3 * 0.08f), 0.5f, 0.35f, 0, new(-11 + i * 1.02f, 0, z),
                    new(-11.4f + i * 1.06f, 3.6f + i % 2 * 0.3f, z));
        c.Block(Wood, new(-4.8f, -1, 0), new(14.6f, 3.2f, 4.2f), 1.2f);
        c.Bend(Wood, 1.5f, 1, 1, new(1.6f, -1, 0), new(6, -0.4f, 0), new(11.4f, -1, 0));
        c.Ball(Dark, new(10.6f, -1, 0), new Vector3(0.4f, 0.4f, 3), cut: true);
    });

    /// <summary>A tin with a slot in its lid.</summary>
    public static Prop CoinTin { get; } = new(new Sculpture(c =>
    {
        // The tin stands on y = 0 and rises into negative y: the body to -10, the lid from -8.9 to
        // -12.3, so the two overlap. The cloud is 10.2 deep against the 9 of the body, which makes
        // it stand out from the wall.
        c.Block(Petrol, new(0, -5, 0), new(16.4f, 10, 9), 1.2f);
        c.Block(Petrol.Lit(0.2f), new(0, -10.6f, 0), new(17.8f, 3.4f, 10.2f), 1);
        c.Block(Dark, new(0, -12.3f, 1), new(6.4f, 0.8f, 1), 0.1f);
        // A cloud: five lobes of all sizes on a flat foot.
        c.Cut(Sheet.Lit(0.1f), "M-4.4 -2.4C-6 -2.4 -6 -4.8 -4.4 -4.8C-4.4 -6.8 -2.2 -7.4 -1.2 -6.2C-0.4 -8.4 2.8 -8 2.8 -5.8C4 -6.4 5 -5.4 4.6 -4.4C6 -4.2 5.8 -2.4 4.6 -2.4Z", 10.2f, 0.2f);
    }).Seen(0, 18));

    public static Prop BoltCutter { get; } = Flat(c =>
    {
        // One turn of the loop makes one half, mirrored by the sign of side. The small z offset
        // keeps the arms apart in depth where they meet at the pivot, y = -5. The jaw outlines are
        // written out for each side, so a change to one needs the same change with x negated in
        // the other.
        foreach (var side in new[] { -1, 1 })
        {
            c.Bend(RedPaint, 1, 1.1f, 0, new(side * 0.6f, -5, side * 0.3f), new(side * 2.6f, 2, 0), new(side * 2.4f, 14, 0));
            c.Rod(Dark, 1.3f, 1.3f, 0, new(side * 2.4f, 9, 0), new(side * 2.3f, 14.4f, 0));
            c.Cut(Steel,
                side < 0 ? "M0.2 -5C-2.6 -6 -3.2 -9 -2.4 -12.4L-0.2 -14.4L-0.1 -9Z"
                    : "M-0.2 -5C2.6 -6 3.2 -9 2.4 -12.4L0.2 -14.4L0.1 -9Z",
                1.5f, 0.3f);
        }
        c.Ball(Brass, new(0, -5, 1.2f), new Vector3(1.2f, 1.2f, 0.6f));
    });

    /// <summary>Knots below the beads drop, square, ring and star: 2, 5, 1, 4.</summary>
    public static Prop Cord { get; } = Flat(c =>
    {
        // Knot counts by bead number, in the order of Colours and signs. A cord ends at y = 11 and
        // its knots are 2.7 apart from -3, so five end at 7.8; a seventh would hang at 13.2, below
        // the cord.
        int[] knots = [2, 5, 1, 4];
        // Outlines drawn round the origin, one for each bead number. Number 2 takes the Ring
        // branch in the loop, so its sign is made there and not from this table.
        string[] signs =
            ["M0 -1.5C0.6 -0.5 1.1 0.1 1.1 0.7C1.1 1.9 -1.1 1.9 -1.1 0.7C-1.1 0.1 -0.6 -0.5 0 -1.5Z", "M-1 -1L1 -1L1 1L-1 1Z",
            "", "M0 -1.6L0.45 -0.5L1.6 -0.5L0.7 0.25L1 1.4L0 0.7L-1 1.4L-0.7 0.25L-1.6 -0.5L-0.45 -0.5Z"];
        c.Bend(Twine, 0.8f, 0.8f, 0, new(-9, -10, 0), new(-4, -11.4f, 0), new(4, -11.4f, 0), new(9, -10, 0));
        for (var i = 0; i < 4; i++)
        {
            // The four cords hang at -7.2, -2.4, 2.4 and 7.2, even about the middle.
            var x = -7.2f + i * 4.8f;
            c.Bend(Twine.Lit(i % 2 * 0.1f), 0.5f, 0.45f, 0, new(x, -10.8f, 0), new(x + 0.3f, -3, 0),
                new(x - 0.3f, 4, 0), new(x, 11, 0));
            c.Ball(Glaze(Colours[i]), new(x, -7, 0.2f), 2);
            using (c.At(x, -7, 2))
                if (i == 2)
                    c.Ring(White, default, 0.9f, 0.3f);
                else
                    c.Cut(White, signs[i], 0.7f, 0.12f);
            for (var knot = 0; knot < knots[i]; knot++)
            {
                c.Ball(Twine.Lit(-0.08f), new(x, -3 + knot * 2.7f, 0.1f), new Vector3(1.15f, 0.95f, 1.1f));
                c.Bend(Twine.Lit(0.12f), 0.3f, 0.3f, 0, new(x - 1, -3.4f + knot * 2.7f, 0.6f), new(x, -3 + knot * 2.7f, 1.25f),
                    new(x + 1, -2.6f + knot * 2.7f, 0.6f));
            }
        }
    });

    /// <summary>Drop, square, ring and star.</summary>
    public static void Bead(Painter p, int number, float x, float y, float radius)
    {
        // The number indexes both Colours and Beads, so it has to be 0 to 3; anything else throws
        // an IndexOutOfRangeException.
        p.Ball(x, y, radius, new(Colours[number], Grain.None, Gloss: 0.5f));
        p.Print($"game-icons:{Beads[number]}", x, y, radius * 1.15f, new(250, 240, 220));
    }

    /// <summary>A relay: a small box with four loose wires.</summary>
    public static Prop Relay { get; } = Flat(c =>
    {
        // The wires leave the box 1.9 apart and end 3 apart, at y -4.8, -1.8, 1.2 and 4.2, with
        // every second one 0.6 longer.
        foreach (var (i, color) in new[] { new SKColor(198, 62, 52), new(66, 110, 190),
            new(92, 160, 88), new(92, 196, 200) }.Index())
        {
            c.Bend(Glaze(color), 0.45f, 0.45f, 0, new(4, -3 + i * 1.9f, 0),
                new(7, -3.4f + i * 1.8f, i % 2), new(8.4f, -1 + i * 1.2f, 1),
                new(9.4f + i % 2 * 0.6f, -4.8f + i * 3, 0.6f));
            // The bare copper starts at the very point where the coloured wire ends. The
            // expression is the same in both calls and has to stay so, or the tip comes off.
            c.Rod(Copper, 0.2f, 0.2f, 0, new(9.4f + i % 2 * 0.6f, -4.8f + i * 3, 0.6f),
                new(10.4f + i % 2 * 0.6f, -5.2f + i * 3, 0.6f));
        }
        // The box reaches to x = 4.8 and the wires begin at 4, so their ends are buried in it.
        c.Block(Petrol.Lit(0.1f), new(-2, 0, 0), new(13.6f, 10.6f, 5), 1.2f);
        c.Block(Brass, new(-2, 0, 2.4f), new(9.4f, 6.6f, 0.8f), 0.4f);
        using (c.At(-2, 0, 2.9f))
            c.Cut(Glaze(new(74, 38, 38)), "M1 -2.6L-1.7 0.4L-0.3 0.4L-1 2.6L1.7 -0.6L0.3 -0.6Z", 0.5f, 0.1f);
        foreach (var (x, y) in new[] { (-7.4f, -4f), (3.4f, -4), (-7.4f, 4), (3.4f, 4) })
            c.Ball(Steel, new(x, y, 2.4f), new Vector3(0.5f, 0.5f, 0.3f));
    });

    public static Prop Crank { get; } = Flat(c =>
    {
        c.Rod(Iron, 1.15f, 1.15f, 0, new(-8, -4.8f, 0), new(-8, 5.4f, 0));
        c.Rod(Iron.Lit(0.1f), 1, 1, 0, new(-8, -4.8f, 0), new(4, -4.8f, 0));
        c.Block(Wood, new(7.4f, -4.8f, 0), new(7, 4.2f, 4.2f), 0.7f);
        foreach (var x in new[] { 3.6f, 11.2f })
            c.Block(Brass, new(x, -4.8f, 0), new(0.9f, 5, 5), 0.25f);
        // The dark bands are 4.4 high and deep on a grip of 4.2, so they stand 0.1 proud and show
        // as lines on all sides.
        for (var i = 0; i < 3; i++)
            c.Block(Wood.Lit(-0.4f), new(5.6f + i * 1.8f, -4.8f, 0), new(0.4f, 4.4f, 4.4f), 0.1f);
        c.Block(Iron.Lit(0.1f), new(-8, 5.8f, 0), new(4.6f, 2.6f, 4), 0.5f);
        c.Block(Dark, new(-8, 6, 2), new(1.4f, 1.4f, 0.6f), 0.1f);
    });

    public static Prop Card { get; } = Flat(c =>
    {
        c.Block(Glaze(new(62, 98, 114)), default, new(22, 14, 0.9f), 0.4f);
        c.Block(Brass, new(0, 4.3f, 0.3f), new(21.6f, 1.8f, 0.7f), 0.15f);
        using (c.At(-5.6f, -1.6f, 0.6f, scale: 0.62f))
            c.Sign(Sign.Helm, Brass.Lit(0.1f));
        // Three lines of print, each 1.6 shorter than the one above: they end at 9, 7.4 and 5.8.
        for (var i = 0; i < 3; i++)
            c.Rod(Sheet, 0.3f, 0.3f, 0, new(0.6f, -4 + i * 2.3f, 0.5f), new(9 - i * 1.6f, -4 + i * 2.3f, 0.5f));
    });

    public static Prop LetterOpener { get; } = Flat(c =>
    {
        c.Cut(Steel.Lit(0.1f), "M-4.4 -1L12 -0.6L14 0L12 0.5L-4.4 1Z", 0.6f, 0.15f);
        c.Ball(Brass, new(-9, 0, 0), new Vector3(5, 1.7f, 0.9f));
        c.Ball(Brass.Lit(0.1f), new(-4.2f, 0, 0), new Vector3(0.7f, 1.9f, 1.1f));
        // The bird is drawn upright round the origin and rolled by 90, so that it lies along the
        // handle.
        using (c.At(-9, 0, 0.8f, 0, 0, 90))       // a swallow
            c.Cut(Glaze(new(90, 56, 36)),
                "M0 -1.5C0.5 -1.4 0.6 -1 0.6 -0.7C1.4 -0.9 1.7 0 1.6 0.8C1.2 0.2 1 0.1 0.5 0.4" + "L0.8 2.1L0 1.2L-0.8 2.1"
                + "L-0.5 0.4C-1 0.1 -1.2 0.2 -1.6 0.8C-1.7 0 -1.4 -0.9 -0.6 -0.7C-0.6 -1 -0.5 -1.4 0 -1.5Z", 0.5f, 0.05f);
    });

    /// <summary>Black paper in a frame: four shadows in a row.</summary>
    public static Prop ShadowSlide { get; } = Flat(c =>
    {
        c.Block(Sheet, default, new(23, 9.4f, 0.6f), 0.2f);
        foreach (var side in new[] { -1, 1 })
        {
            c.Block(Copper, new(0, side * 5, 0), new(25, 1.4f, 1.5f), 0.4f);
            c.Block(Copper, new(side * 11.8f, 0, 0), new(1.4f, 11, 1.5f), 0.4f);
        }
        // The black paper comes forward to z = 0.6, in front of the sheet at 0.3, and the signs
        // lie on it at 0.7. Moved back, they would sink into the black.
        c.Block(Dark, new(0, 0, 0.3f), new(22.4f, 8.8f, 0.6f), 0.2f);
        // Answers counts in eighths of a turn: a 2 rolls the sign by 90 degrees. Shadow uses the
        // same table and the same 45, so what the slide shows and what is painted large agree.
        for (var i = 0; i < 4; i++)          // too small for anybody's eyes: it wants a lamp, and a wall
            using (c.At((i - 1.5f) * 5.2f, 0, 0.7f, roll: SignsBoard.Answers[i] * 45))
            {
                c.Ball(Sheet, default, new Vector3(1.9f, 1.9f, 0.3f));
                // A round disc looks the same at every angle. The two dark spots lie off its
                // centre, and they alone let the roll be seen.
                c.Ball(Dark, new(0, -0.2f, 0.2f), new Vector3(0.7f, 0.9f, 0.3f));
                c.Ball(Dark, new(0.2f, 0.6f, 0.2f), new Vector3(0.4f, 0.5f, 0.3f));
            }
    });

    /// <summary>The signs of the centre door as they have to stand.</summary>
    public static void Shadows(Painter p, float x, float y, float size)
    {
        // The row is centred on x with a gap of 0.12 of the size: at size 100 the signs stand at
        // -168, -56, 56 and 168 from x.
        for (var i = 0; i < 4; i++)
            Shadow(p, i, x + (i - 1.5f) * size * 1.12f, y, size);
    }

    /// <summary>
    /// The number picks both the sign and its answer, so it has to be valid in both tables.
    /// </summary>
    public static void Shadow(Painter p, int number, float x, float y, float size) =>
        p.Shadow(ShipFittings.DoorSigns[number], x, y, size, SignsBoard.Answers[number] * 45, 0.3f);

    public static Prop GlassBall { get; } = Flat(c => Ball(c, new(new(168, 190, 202), Grain.None, 1, 0, 1)));

    public static Prop GlowingBall { get; } = Flat(c => Ball(c, new(new(255, 206, 116), Grain.None, 1, 0, 0.9f) { Glow = 0.8f }));

    /// <summary>Its light ends where the picture does.</summary>
    public static Prop GlowingBallInTheBar { get; } = Flat(c => Ball(c, new(new(255, 214, 120), Grain.None, 1, 0, 0.9f) { Glow = 0.25f }));

    /// <summary>
    /// Shared by the balls, which differ only in their glass and glow.
    /// </summary>
    private static void Ball(Clay c, Material glass)
    {
        c.Ball(glass, default, 4.4f);
        // The specks lie just under the skin: this one is 4.02 from the centre and 0.4 in radius,
        // so it breaks the surface at 4.4 by a hair. Moved further in, they would be seen only
        // through the glass.
        c.Ball(glass.Lit(-0.2f), new(1.2f, 1, 3.7f), 0.4f);
        c.Ball(glass.Lit(-0.2f), new(0.4f, 2.2f, 3.6f), 0.25f);
    }

    public static Sculpture Screw { get; } = new(c =>
    {
        c.Turned(Steel, "M0 0L0.9 -2L1.5 -4L1.5 -15.6L0 -15.6Z", 0.2f);
        // Nine flat hoops, 1.35 apart from -3.4 to -14.2, stand in for a thread; the tilt of 9
        // degrees gives them its slant.
        for (var i = 0; i < 9; i++)
            using (c.At(0, -3.4f - i * 1.35f, 0, 0, 0, 9))
                c.Hoop(Steel.Lit(-0.15f), 0, 1.55f, 0.32f);
        c.Turned(Steel.Lit(0.1f), "M0 -15.4L3.8 -15.4C3.8 -18 2 -19.6 0 -19.6Z", 0.35f);
        // The slot is 8 long and the head 7.6 across, so it runs out at both sides.
        c.Block(Dark, new(0, -19.6f, 0), new(8, 1.6f, 1), 0.1f, cut: true);
    });

    public static Sculpture Tape { get; } = new(c =>
    {
        // The roll has an outer radius of 6.4 and is lifted by as much, so it rests on y = 0 when
        // tipped onto its rim.
        using var standing = c.At(0, -6.4f, 0, 10, 90);
        c.Turned(new(new(176, 186, 198), Grain.Cloth, 0.6f, 0.4f, 0.3f), "M3.4 -2.4L6.4 -2.4L6.4 2.4L3.4 2.4Z", 0.3f);
        c.Turned(Cork, "M2.8 -2.5L3.5 -2.5L3.5 2.5L2.8 2.5Z", 0.15f);
        c.Hoop(Steel.Lit(-0.1f), -2.5f, 5, 0.14f);
        c.Block(new(new(190, 198, 208), Grain.Cloth, 0.6f, 0.4f, 0.3f), new(6.4f, 0, 2.6f), new(0.5f, 4.6f, 5.4f), 0.15f);
    });

    /// <summary>A golden drop between two glasses.</summary>
    public static Prop HoneySlide { get; } = Flat(c =>
    {
        // The drop is 0.7 deep each way and the glass 0.9, so the honey lies wholly inside and is
        // seen through it.
        c.Ball(Glass(new(244, 178, 56)), default, new Vector3(2.7f, 2.7f, 0.7f));
        c.Block(Glass(new(206, 226, 234)) with { Clear = 0.4f }, default, new(23.6f, 7.6f, 1.8f), 0.4f);
    });

    public static Prop Eyepiece { get; } = Flat(Tube);

    /// <summary>The same, its lens turned to the viewer.</summary>
    public static Prop EyepieceInTheBar { get; } = Flat(c =>
    {
        // Only the view differs from Eyepiece: the tilt lasts for the whole lambda and the shape
        // comes from Tube, so the two cannot drift apart.
        using var turned = c.At(0, 0, 0, 0, 50);
        Tube(c);
    });

    private static void Tube(Clay c)
    {
        // Brass, black cup and lens are turned one above the other, each starting 0.2 inside the
        // last: brass ends at -2, the cup begins at -1.8. Keep the overlap when a length changes,
        // or a slit opens.
        c.Turned(Brass, "M0 6L3.2 6L3.2 -2L0 -2Z", 0.4f);
        c.Turned(Black, "M0 -1.8L4.8 -1.8L4.4 -5.6L0 -5.6Z", 0.5f);
        c.Turned(Glass(new(150, 190, 206)), "M0 -5.4L3.2 -5.4C2.4 -6.2 1 -6.4 0 -6.4Z", 0.1f);
        c.Hoop(Brass.Lit(-0.2f), 3.4f, 3.3f, 0.3f);
    }

    /// <summary>A flask of honey.</summary>
    public static Prop Honey(int number) => new(new Sculpture(c =>
    {
        // The number has to be 0 to 3; outside that the lookup throws when the shape is built.
        // Each call to Honey makes a new Prop, unlike the properties, which keep theirs.
        var honey = Glass(Honeys[number]);
        c.Turned(honey, "M0 0L3.2 0C6.4 -1.6 6.2 -7.4 3.6 -9.4C2 -10.4 1.7 -11 1.7 -13.6L0 -13.6Z", 0.4f);
        c.Turned(Cork, "M0 -13.2L1.9 -13.2L2.3 -17L0 -17Z", 0.3f);
        c.Hoop(honey.Lit(0.2f), -13, 1.8f, 0.4f);
        c.Ball(White, new(0, -4.8f, 4.6f), new Vector3(3.3f, 3, 1.4f));        // a bee on its label
        c.Ball(Glaze(Mustard), new(0, -4.4f, 5.8f), new Vector3(2.1f, 1.3f, 0.8f));
        foreach (var x in new[] { -0.8f, 0.7f })
            c.Rod(Dark, 0.34f, 0.34f, 0, new(x, -5.4f, 6.3f), new(x, -3.4f, 6.3f));
        foreach (var x in new[] { -0.6f, 0.9f })
            c.Ball(Glass(new(150, 196, 222)), new(x, -6.2f, 6), new Vector3(0.7f, 1, 0.4f));
        c.Bend(Twine, 0.24f, 0.24f, 0, new(-1.8f, -11.6f, 1.2f), new(0, -11.4f, 2.2f), new(1.8f, -11.8f, 1.2f));
    }));

    public static Prop Laptop { get; } = new(new Sculpture(c =>
    {
        c.Block(Iron.Lit(0.2f), new(0, -0.9f, 4), new(24, 1.8f, 15), 0.7f);
        // Thirty keys in three rows of ten: i % 10 gives the column and the whole-number i / 10
        // the row, so key 29 lies at x = 9, z = 5.
        for (var i = 0; i < 30; i++)
            c.Block(Dark, new(i % 10 * 2 - 9, -2, 0.6f + i / 10 * 2.2f), new(1.6f, 0.5f, 1.7f), 0.2f);
        c.Block(Dark.Lit(0.1f), new(0, -1.9f, 9), new(6, 0.3f, 3), 0.1f);
        // The origin moves to the hinge at the back of the base, so the screen leans back about
        // its lower edge and not about its middle.
        using (c.At(0, -1.4f, -3.4f, 0, -10))
        {
            c.Block(Iron.Lit(0.2f), new(0, -7.6f, 0), new(23, 15, 1.4f), 0.65f);
            c.Block(Glaze(new(40, 76, 92)) with { Glow = 0.15f }, new(0, -7.8f, 0.6f), new(20, 12, 0.5f), 0.2f);
        }
    }).Seen(0, 20));

    public static Prop PenDrive { get; } = Drive(Glaze(new(90, 70, 70)));

    public static Prop Answer { get; } = Drive(Glaze(new(110, 240, 130)) with { Glow = 0.8f });

    /// <summary>
    /// Both drives have this body and differ only in the lamp, so a change of shape reaches both.
    /// </summary>
    private static Prop Drive(Material lamp) => Flat(c =>
    {
        c.Block(Steel.Lit(0.1f), new(7.2f, 0, 0), new(6.4f, 4, 1.5f), 0.25f);
        foreach (var y in new[] { -0.9f, 0.9f })
            c.Block(Dark, new(8, y, 0.6f), new(1.3f, 0.8f, 0.6f), 0.1f);
        c.Block(Petrol, new(-2.8f, 0, 0), new(14.4f, 6.6f, 3), 1.3f);
        c.Ball(lamp, new(-7, 0, 1.5f), new Vector3(1.1f, 1.1f, 0.7f));
    });

    public static Prop FireAxe { get; } = Flat(c =>
    {
        c.Bend(Wood, 0.95f, 1.15f, 0, new(0, -12.4f, 0), new(0.3f, 0, 0), new(0, 12.6f, 0));
        c.Cut(RedPaint, "M-1.6 -11.6L1.6 -11.6L5.4 -13C6.8 -10 6.8 -6 5.4 -3.6L1.6 -6L-1.6 -6L-4.4 -7.6L-4.4 -10Z", 2, 0.4f);
        // The bright edge follows the curve of the blade's outline between y -13 and -3.6; reshape
        // the two together.
        c.Bend(Steel.Lit(0.3f), 0.5f, 0.5f, 0, new(5.6f, -13, 0), new(6.7f, -8.4f, 0), new(5.6f, -3.6f, 0));
        c.Turned(Brass, "M0 10L1.4 10L1.4 11.4L0 11.4Z", 0.2f);
    });

    public static Prop Log { get; } = Flat(c =>
    {
        var cover = Cloth(new(52, 84, 142));
        // The pages fill z from -1.5 to 1.5 and the covers begin at 1.35 on either side, so the
        // book has no gap between paper and cloth.
        c.Block(cover.Lit(-0.15f), new(0.6f, 0.5f, -1.8f), new(21.6f, 14.4f, 0.9f), 0.3f);
        c.Block(Sheet, new(0.6f, 0.4f, 0), new(20.8f, 13.6f, 3), 0.2f);
        c.Block(cover, new(0, 0, 1.8f), new(21.6f, 14.4f, 0.9f), 0.35f);
        c.Rod(cover.Lit(-0.2f), 1.8f, 1.8f, 0, new(-10.2f, -5.6f, 0), new(-10.2f, 5.6f, 0));
        c.Ring(Brass, new(0.6f, 0, 2.3f), 3.2f, 0.42f);              // a ship's wheel
        // Each rod passes through the middle, so four of them at 0, 45, 90 and 135 degrees make
        // eight spokes. They reach 4.6, past the ring at 3.2, as handles.
        for (var i = 0; i < 4; i++)
            using (c.At(0.6f, 0, 2.3f, 0, 0, i * 45))
                c.Rod(Brass, 0.26f, 0.26f, 0, new(0, -4.6f, 0), new(0, 4.6f, 0));
        foreach (var (x, y) in new[] { (10f, -6.4f), (10, 6.4f) })
            c.Ball(Brass, new(x, y, 1.8f), new Vector3(1.2f, 1.2f, 0.9f));
    });

    public static Prop Ladder { get; } = Flat(c =>
    {
        // The rails lean together, from 4.4 at the foot to 3.9 at the top. The rungs keep one
        // half-width of 4.2, which ends inside the rail at either height.
        foreach (var side in new[] { -1, 1 })
            c.Rod(Wood, 0.8f, 0.7f, 0, new(side * 4.4f, 14, 0), new(side * 3.9f, -14, 0));
        for (var i = 0; i < 8; i++)
            c.Rod(Wood.Lit(i % 3 * 0.06f), 0.5f, 0.5f, 0, new(-4.2f, 12 - i * 3.5f, 0.3f), new(4.2f, 12 - i * 3.5f, 0.3f));
    });

    /// <summary>
    /// Wraps a shape as a Prop seen with both angles at 0. Shapes that need a view from above, such
    /// as CoinTin and Laptop, call Seen themselves.
    /// </summary>
    private static Prop Flat(Action<Clay> shape) => new(new Sculpture(shape).Seen(0, 0));

    // ---- tools in the bag, as they lie in the cupboard

    public static Sculpture Drill { get; } = new(c =>
    {
        // Reuses the drill from Finds, rolled by 90 to lie down and shrunk to 0.62, so its shape
        // is kept in one place.
        using var lying = c.At(-14, -6.6f, 0, 0, 0, 90, 0.62f);
        c.Put(Finds.HandDrill);
    });

    public static Sculpture Stapler { get; } = new(c =>
    {
        c.Block(Iron, new(0, -0.9f, 0), new(20.8f, 1.8f, 4.6f), 0.7f);
        // The upper arm is drawn from the hinge and tilted by 10 degrees about it. The steel pin
        // below is placed at the same point and has to move with it.
        using (c.At(-8, -3.6f, 0, 0, 0, -10))
        {
            c.Block(RedPaint, new(8.4f, -1.2f, 0), new(19, 3, 4), 1.2f);
            c.Block(Steel, new(8.8f, 0.5f, 0), new(18, 0.9f, 2.6f), 0.2f);
        }
        c.Ball(Steel.Lit(0.2f), new(-8, -3.6f, 0), new Vector3(1.2f, 1.2f, 2.8f));
    });

    public static Sculpture SprayCan { get; } = new(c =>
    {
        c.Turned(RedPaint, "M0 0L3.8 0L3.8 -15.4L0 -15.4Z", 0.5f);
        c.Wrap(Sheet, -11, -4.6f);
        // The badge is at -7.8, halfway up the label, which runs from -11 to -4.6.
        c.Ball(Glaze(new(56, 118, 132)), new(0, -7.8f, 4.2f), new Vector3(1.9f, 1.9f, 0.5f));
        c.Turned(Steel, "M0 -15L3.6 -15C3.4 -16.8 2 -17.4 0 -17.4Z", 0.25f);
        c.Turned(White, "M0 -17L1.3 -17L1.2 -20.4L0 -20.4Z", 0.3f);
        c.Ball(Dark, new(0, -19.2f, 1.2f), 0.35f);
    });

    public static Sculpture GlueGun { get; } = new(c =>
    {
        var orange = Glaze(new(218, 124, 54));
        c.Block(Black, new(4, -5.6f, 0), new(4, 11, 3.4f), 1.3f);
        c.Block(orange, new(0.4f, -12, 0), new(13.8f, 5, 4.2f), 1.6f);
        // The nozzle narrows from 1.6 to 0.8 towards the left, and the drop of glue added last
        // hangs just below its mouth.
        c.Rod(Steel, 1.6f, 0.8f, 0, new(-6.6f, -12, 0), new(-10, -11.8f, 0));
        c.Rod(Sheet.Lit(0.1f), 0.9f, 0.9f, 0, new(7, -12.4f, 0), new(11, -12.4f, 0));
        c.Bend(orange.Lit(-0.2f), 0.5f, 0.5f, 0, new(0.6f, -9.6f, 0), new(0.4f, -6.8f, 0), new(2, -5.6f, 0));
        c.Ball(Glass(new(244, 214, 150)), new(-10.4f, -10.8f, 0), new Vector3(0.6f, 1.2f, 0.6f));
    });

    public static Sculpture SolderingIron { get; } = new(c =>
    {
        // Lifts the whole iron by 2, because the handle is up to 1.9 thick from its axis and would
        // otherwise sink below y = 0.
        using var place = c.At(0, -2, 0);
        c.Bend(Black, 0.5f, 0.5f, 0, new(9, 0, 0), new(12, -0.6f, 1), new(13, 1, 3), new(10, 1.4f, 4));
        c.Rod(Copper, 0.25f, 0.8f, 0, new(-13, 0, 0), new(-9.6f, 0, 0), new(-6.4f, 0, 0));
        c.Rod(Steel, 1.3f, 1.3f, 0, new(-6.4f, 0, 0), new(-1, 0, 0));
        // A ring faces the viewer by default; the turn of 90 puts it round the shaft. At 1.35
        // against a shaft of 1.3 it just stands out.
        for (var i = 0; i < 3; i++)
            using (c.At(-5.4f + i * 1.7f, 0, 0, 90))
                c.Ring(Steel.Lit(-0.25f), default, 1.35f, 0.2f);
        c.Rod(new(new(176, 92, 60), Grain.Wood), 1.9f, 1.5f, 0, new(0.4f, 0, 0), new(8.6f, 0, 0));
    });
}
