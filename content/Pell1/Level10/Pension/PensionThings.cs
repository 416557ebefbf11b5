/*
 * Models the things of the house as small sculptures, each built by a lambda that adds blocks,
 * rods, balls and turned profiles to a piece of clay. Up is negative y, the ground lies about y 0,
 * and a larger z is nearer to the viewer. Order matters: a part marked as cut takes away from what
 * has been shaped before it, and parts added later stay whole. Where a thing has several states,
 * such as full or empty, a private method with flags builds them all, so that their common parts
 * agree. The materials come first because some of the properties below read them while the class
 * is being initialised.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level10;

/// <summary>What can be carried about the house.</summary>
internal static class PensionThings
{
    /// <summary>
    /// Both outlines stand on the same centre line, and Inside is the smaller one: 4.2 against 5 at
    /// the foot, 9 against 9.8 in height. The difference is what shows as crust.
    /// </summary>
    private const string Slice = "M-5 0L-5.4 -4.6C-7.2 -5.6 -6.8 -9.8 -3.8 -9.8L3.8 -9.8C6.8 -9.8 7.2 -5.6 5.4 -4.6L5 0Z",
        Inside = "M-4.2 -0.8L-4.6 -4.8C-6 -5.8 -5.8 -9 -3.6 -9L3.6 -9C5.8 -9 6 -5.8 4.6 -4.8L4.2 -0.8Z";

    /// <summary>
    /// These must stay above the properties. Static members are initialised from top to bottom, and
    /// FullCup passes Coffee on as a value: further down, it would still be null, which Cup takes
    /// for an empty cup.
    /// </summary>
    private static readonly Material Coffee = Glaze(new(70, 36, 26)), Jam = Glaze(new(112, 30, 74)),
        Red = Glaze(new(196, 42, 38)), Silver = Steel.Lit(0.2f), Rust = Material.Iron.Of(new(170, 106, 66)),
        Linen = Material.Linen.Of(new(224, 220, 210)), BlueThread = Cloth(new(70, 108, 176)), Tape = Cloth(new(196, 42, 38)),
        Rope = Cloth(new(218, 200, 158));

    public static Prop Carafe { get; } = new Sculpture(c =>
    {
        // The water is turned slightly narrower than the glass, 5 against 5.4 at the foot, so that
        // it lies inside the wall, and it ends at half the height of the carafe.
        c.Turned(Glaze(new(126, 184, 210)), "M0 -0.8L5 -0.8C7.4 -3 7.4 -9 5.2 -12.4L0 -12.4Z", 0.4f);
        using (c.At(0, -6.4f, 7.2f, nod: -6))
            c.Cut(White, Cog(5, 1.1f, 2.7f, 0.1f), 0.9f, 0.3f);
        c.Turned(Material.Glass, "M0 0L5.4 0C8.6 -3 8.6 -9.4 6 -13C3.8 -16 2.8 -19 3.8 -25L0 -25Z", 0.4f);
        c.Hoop(Glaze(new(196, 218, 224)), -25, 3.7f, 0.45f);
    });

    /// <summary>Ironed and folded, a corner turned down.</summary>
    public static Prop Handkerchief { get; } = new Sculpture(c =>
    {
        c.Block(Linen.Lit(-0.1f), new(0.5f, -7.4f, -0.9f), new(17, 14.6f, 1), 0.5f);
        c.Block(Linen, new(0, -7.2f, 0), new(16.4f, 14, 1.1f), 0.5f);
        c.Cut(Linen.Lit(0.1f), "M8.4 -14.4L8 -6.6C5 -8 2.6 -10.4 0.4 -14.2Z", 1, 0.4f);
        // The seam leaves out the top edge and stops on the right at y -6, because the turned
        // corner covers that side from about -6.6 upwards.
        foreach (var (from, to) in new[] { (new Vector3(-7, -1.6f, 0.7f), new Vector3(7, -1.6f, 0.7f)),
            (new(-7, -1.6f, 0.7f), new(-7, -13, 0.7f)), (new(7, -1.6f, 0.7f), new(7, -6, 0.7f)) })
            c.Stitches(BlueThread, 7, from, to, 0.36f);
        c.Blossom(Tape, Glaze(Mustard), new(-3.4f, -5.6f, 0.7f), 1.8f, count: 5);
    });

    public static Prop Pot { get; } = CoffeePot(isFull: true);
    public static Prop EmptyPot { get; } = CoffeePot(isFull: false);

    /// <summary>
    /// Only the coffee depends on the flag. Glass, lid and handle are the same, so the two pots can
    /// be exchanged without a jump.
    /// </summary>
    private static Prop CoffeePot(bool isFull) => new Sculpture(c =>
    {
        if (isFull)
            c.Turned(Coffee, "M0 -0.8L4.8 -0.8C7 -3 6.8 -7 5.4 -9.4L0 -9.4Z", 0.3f);
        c.Turned(Material.Glass, "M0 0L5.4 0C8.4 -3 8 -8.6 5.2 -12.6L0 -12.6Z", 0.4f);
        c.Turned(Brass, "M0 -12.4L5.8 -12.4L5.5 -14.4L0 -14.4Z", 0.3f);
        c.Cut(Brass, "M-4.6 -14.4L-8.4 -14.8L-5 -11.6Z", 4, 0.6f, join: 0.6f);
        c.Turned(Dark, "M0 -14.2L4.4 -14.2C4 -15.6 2 -16 0 -16Z", 0.3f);
        c.Ball(Brass, new(0, -17, 0), 1.2f);
        c.Bend(Dark, 1, 1.1f, 0, new(5.4f, -13.4f, 0), new(10.4f, -13.8f, 0), new(11.4f, -8.4f, 0), new(9.4f, -4, 0),
            new(7, -3.4f, 0));
    });

    public static Prop CoffeeTin { get; } = new Sculpture(c =>
    {
        Tin(c, Glaze(new(226, 174, 58)), Glaze(new(118, 58, 36)));
        // The beans follow the round wall of the tin: the further from the middle, the further
        // back and the more turned. At x 1.8 that gives z 5.14 and a turn of 16.2 degrees.
        foreach (var (x, y, roll) in new[] { (-1.7f, -6.4f, -30f), (1.8f, -7.2f, 24), (0.2f, -4, 70) })
            using (c.At(x, y, 5.5f - MathF.Abs(x) * 0.2f, x * 9, 0, roll))
            {
                c.Ball(Coffee, default, new Vector3(1.2f, 1.8f, 0.7f));
                c.Bend(Glaze(new(206, 142, 84)), 0.2f, 0.2f, 0, new(0.1f, -1.5f, 0.5f),
                    new(-0.3f, 0, 0.8f), new(0.1f, 1.5f, 0.5f));
            }
    });

    /// <summary>What the burglar keeps for himself.</summary>
    public static Prop GoodCoffee { get; } = new Sculpture(c =>
    {
        Tin(c, Brass.Lit(0.08f), Glaze(new(122, 36, 42)));
        using (c.At(0, -4.6f, 6))
            c.BowlerSign(2.4f);
    });

    /// <summary>Grapes are painted on it, and plums are in it.</summary>
    public static Sculpture JamTin { get; } = new(c =>
    {
        Tin(c, Glaze(new(196, 84, 64)), White);
        // Three, two and one make a bunch, with every second grape lighter. Taking x * x * 0.1
        // from z comes close to a circle of radius 5.4: at x 1.9 it gives 5.04, where the true
        // wall is at 5.05.
        foreach (var (i, (x, y)) in new[] { (-1.9f, -7f), (0, -7.4f), (1.9f, -7), (-1, -5.3f), (1, -5.3f), (0, -3.6f) }.Index())
            c.Ball(Glaze(Plum).Lit(i % 2 * 0.1f), new(x, y, 5.4f - x * x * 0.1f), new Vector3(1.2f, 1.2f, 0.7f));
        c.Leaf(Green, new(0.2f, -8, 5.7f), 2.2f, roll: 60);
    });

    /// <summary>
    /// The body that the three tins share. Its radius of 5.4 is built into the pictures that the
    /// callers put on its front, so another radius would leave them floating or sunk.
    /// </summary>
    private static void Tin(Clay c, Material paint, Material band)
    {
        c.Turned(paint, "M0 0L5.4 0L5.4 -12L0 -12Z", 0.4f);
        c.Wrap(band, -10.6f, -9.4f);
        foreach (var y in new[] { -0.5f, -11.6f })
            c.Hoop(Brass, y, 5.4f, 0.45f);
        c.Turned(Brass, "M0 -12L5.7 -12L5.6 -13.6L0 -13.8Z", 0.4f);
        c.Ball(Brass.Lit(-0.1f), new(0, -14.2f, 0), new Vector3(1.4f, 0.8f, 1.4f));
    }

    /// <summary>Red enamel with a dent: the burglar's own cup.</summary>
    public static Sculpture RedCup { get; } = Cup(isWashed: false, content: null);
    public static Sculpture WashedCup { get; } = Cup(isWashed: true, content: null);
    public static Sculpture CupOfWater { get; } = Cup(isWashed: true, content: Glaze(new(126, 178, 206)));
    public static Sculpture FullCup { get; } = Cup(isWashed: true, content: Coffee);

    /// <summary>
    /// The two arguments are independent: content fills the cup, and null leaves it empty, while
    /// isWashed only decides about the drips of coffee on the outside.
    /// </summary>
    private static Sculpture Cup(bool isWashed, Material? content) => new Sculpture(c =>
    {
        c.Turned(Red, "M0 0L4.2 0C5 -0.8 5.3 -7 5.3 -8.6L0 -8.6Z", 0.4f);
        c.Bend(Red, 0.8f, 0.8f, 0.5f, new(5, -7.6f, 0), new(8.4f, -7.8f, 0), new(8.6f, -3.4f, 0), new(4.8f, -2.2f, 0));
        // A shallow dent and no hole: the centre of the ball is about 7 from the axis, so with its
        // radius of 2.2 it reaches in to about 4.85, while the wall lies near 5 and the hollow
        // near 4.1.
        c.Ball(Red.Lit(-0.2f), new(-3.7f, -3.8f, 6), new Vector3(2.2f, 2.4f, 2.2f), 0.5f, cut: true);
        // It gets darker towards its bottom, so that one sees that it is empty.
        const int rings = 14;
        // Hollows the cup and leaves a bottom 1 thick. It comes after the handle, so that whatever
        // of the handle reaches inside goes as well.
        c.Turned(White.Lit(-0.3f), "M0 -1L4 -1L4.3 -10L0 -10Z", 0.3f, 0.1f, cut: true);
        for (var ring = 0; ring < rings; ring++)
        {
            // Each ring starts higher and cuts wider than the one before, up through the rim. So
            // it repaints the wall above itself and leaves a strip of the darker shade below. The
            // shade goes from -0.84 at ring 0 to about -0.1 at ring 13; 0.8f comes first in the
            // sum so that the division isn't done in whole numbers.
            var (y, wide) = (-4.9f - ring * 0.26f, 4.1f + ring * 0.03f);
            c.Turned(White.Lit(0.8f * ring / rings - 0.84f), $"M0 {y}L{wide} {y}L{wide + 0.1f} -10L0 -10Z", 0.02f, 0.01f, cut: true);
        }
        // A thin disc just below the rim is enough, as it hides the depth beneath. It has to
        // follow the cuts, which would otherwise take it away.
        if (content != null)
            c.Turned(content, "M0 -7.2L4.5 -7.2L4.5 -7.8L0 -7.8Z", 0.1f);
        c.Hoop(Dark, -8.6f, 4.95f, 0.36f);
        c.Ball(Dark, new(2.6f, -1, 4), new Vector3(0.7f, 0.5f, 0.3f));
        if (!isWashed)
            foreach (var (x, y, length) in new[] { (0.4f, -7f, 1.3f), (1.5f, -6.4f, 2), (-0.8f, -7.4f, 0.8f) })
                c.Ball(Coffee.Lit(0.1f), new(x, y, 5.7f - x * x * 0.1f), new Vector3(0.8f, length * 1.2f, 0.4f));
    }).Seen(0, 17);

    /// <summary>A small sun at the end of its handle: the silver of the house.</summary>
    public static Prop Spoon { get; } = new Sculpture(c =>
    {
        c.Ball(Silver, new(0, -18, 0), new Vector3(3.4f, 4.9f, 1.3f));
        c.Bend(Silver, 0.8f, 1, 1.1f, new(0, -13.4f, 0), new(0, -10, -0.3f), new(0, -3, 0));
        // Hollows the bowl from the front. The cutter reaches back to z 0.5, while the bowl goes
        // to -1.3, so 1.8 of silver is left in the middle, and a rim around it because the cutter
        // is smaller.
        c.Ball(Silver.Lit(-0.1f), new(0, -18.2f, 1.6f), new Vector3(2.8f, 4.1f, 1.1f), join: 0.2f, cut: true);
        c.Blossom(Silver, Brass, new(0, -2, 0.2f), 1.9f, 9);
    });

    public static Prop JamJar { get; } = PlumJar(isOpen: false);
    public static Prop PlumJam { get; } = PlumJar(isOpen: true);

    /// <summary>
    /// The open jar ends early with a bare rim and a run of jam down its side; only the shut one
    /// goes on to the rusty lid and its 22 ridges.
    /// </summary>
    private static Prop PlumJar(bool isOpen) => new Sculpture(c =>
    {
        c.Turned(Jam, "M0 -0.6L4.6 -0.6C5 -1 5 -8.6 4.2 -10L0 -10Z", 0.4f);
        c.Turned(Material.Glass, "M0 0L5 0C5.8 -0.6 5.8 -9.4 4.6 -11.4L4.6 -12.4L0 -12.4Z", 0.4f);
        c.Garment(Paper, 0, 0, (new(0, -8, 0), 5.8f, 5.8f), (new(0, -2.4f, 0), 5.9f, 5.9f));
        // The paper was wrapped all round the jar. This block reaches from z -11.5 to 3.5 and
        // takes away the back and the sides, so that only a label at the front remains.
        c.Block(Brass, new(0, -5, -4), new(14, 10, 15), 0.2f, cut: true);
        c.Ball(Glaze(new(126, 66, 140)), new(-0.4f, -4.8f, 5.7f), new Vector3(1.7f, 1.8f, 0.8f));
        c.Leaf(Green, new(0.2f, -6.2f, 6), 2.2f, roll: 50);
        if (isOpen)
        {
            c.Hoop(Glaze(new(200, 216, 220)), -12.4f, 4.5f, 0.4f);
            c.Rod(Jam, 0.5f, 0.8f, 0, new(3.2f, -12.2f, 3.4f), new(3.6f, -10, 4.4f));
            return;
        }
        c.Turned(Rust, "M0 -11.8L5 -11.8L4.9 -14.4L0 -14.6Z", 0.4f);
        foreach (var at in Circle(22, 5, 0))
            c.Rod(Rust.Lit(0.1f), 0.35f, 0.35f, 0, at + new Vector3(0, -12.2f, 0), at + new Vector3(0, -14, 0));
    }).Seen(0, 12);

    /// <summary>It lives under a lid of rain.</summary>
    public static Prop Butter { get; } = new Sculpture(c =>
    {
        c.Turned(White, "M0 0L5 0L9.4 -1.6L9.4 -2.2L0 -1.2Z", 0.3f);
        c.Hoop(Glaze(Navy), -2.1f, 9.2f, 0.35f);
        using (c.At(0, -1.4f, 0, -22))
        {
            c.Block(Glaze(new(246, 212, 104)), new(-0.6f, -2.6f, 0), new(10, 5, 6), 0.7f);
            // A slice already cut off: the large piece ends at x 4.4 and this one begins at 5,
            // which leaves a narrow gap.
            c.Block(Glaze(new(246, 212, 104)), new(5.6f, -0.8f, 0.4f), new(1.2f, 4.8f, 5.8f), 0.4f);
            for (var i = 0; i < 3; i++)
                c.Rod(Glaze(new(226, 184, 74)), 0.25f, 0.25f, 0, new(i * 2 - 4, -5.2f, -2.8f), new(i * 2 - 4, -5.2f, 2.8f));
        }
        foreach (var (x, y, z) in new[] { (-3f, -6.8f, 1.6f), (1.4f, -6.7f, 0.4f), (-7.4f, -2.6f, 3.2f),
            (6.8f, -2.5f, 4), (0.4f, -2.4f, 7.8f) })
            c.Ball(Glass(new(176, 204, 226)), new(x, y, z), new Vector3(0.8f, 0.5f, 0.8f));      // rain
    }).Seen(0, 18);

    public static Prop Bread { get; } = new Sculpture(c =>
    {
        using (c.At(1.8f, 0, -2.2f, 6, -6, 5))
            Toast(c, 0, 0, 0);
        Toast(c, 0, 0, 0);
    });

    /// <summary>One slice on its way through the toaster: pale, brown, with butter, with jam.</summary>
    /// <param name="bites">How often somebody has bitten off a piece.</param>
    public static Sculpture SliceOfToast(float brown = 0, bool hasButter = false, bool hasJam = false, int bites = 0) =>
        new(c => Toast(c, brown, (hasButter ? 1 : 0) + (hasJam ? 1 : 0), bites));

    /// <summary>
    /// Builds the slice in layers from the bread outwards. The argument spread counts them: 0 is
    /// bare, 1 has butter, 2 has jam on the butter. The argument brown is meant to run from 0 to 1
    /// and darkens crust, crumb and bites together.
    /// </summary>
    private static void Toast(Clay c, float brown, int spread, int bites)
    {
        (float X, float Y, float Size)[] mouthfuls = [(5.8f, -9, 2.7f), (3, -10.2f, 2.3f), (6.4f, -5.6f, 2.1f), (0.4f, -9, 3.4f),
            (4, -6, 3.6f), (-1.6f, -5.6f, 3), (4.6f, -1.6f, 3.9f)];
        // A cut only touches what is there already, so this runs again after each layer. Left out
        // once, that layer would hang over the bitten gap.
        void Bite()
        {
            // No bite takes none of the mouthfuls, one takes the first three, and two or more take
            // all seven, so the order of the list decides what goes first.
            foreach (var (x, y, size) in mouthfuls[..(bites == 0 ? 0 : bites == 1 ? 3 : 7)])
                c.Ball(Crumb.Lit(-brown * 0.4f), new(x, y, 0), size, 0.1f, cut: true);
        }
        c.Cut(Crust.Lit(-brown * 0.3f), Slice, 1.5f, 0.5f);
        Bite();
        // Half brown gives (204, 160, 106), and fully brown (168, 108, 56). Far above 1 the blue
        // would fall below zero, which a byte cannot hold.
        c.Cut(Crumb.Of(new((byte)(240 - 72 * brown), (byte)(212 - 104 * brown), (byte)(156 - 100 * brown))), Inside, 2, 0.3f);
        // Pores scattered without a random number, so that the slice looks the same each time.
        // Pore 4 lies at x 28 % 9 - 4 + 0.3 = -2.7 and y -1.6 - 20 % 7 = -7.6. Across repeats
        // after 9 and down after 7, so no two of the 16 share a spot.
        for (var i = 0; i < 16; i++)
            c.Ball(Crumb.Lit(-0.2f), new(i * 7 % 9 - 4 + i % 3 * 0.3f, -1.6f - i * 5 % 7, 1.1f), 0.2f + i % 3 * 0.12f,
                0.1f, cut: true);
        Bite();
        if (spread > 0)
        {
            // All layers are centred on the same plane, so each must be thicker than the one below
            // to show: crust 1.5, crumb 2, butter 2.7, jam 3.3.
            c.Cut(Glaze(new(248, 216, 108)),
                "M-3.8 -1.6C-2 -1 2 -1.6 3.9 -1.2L4.2 -4.6C5.4 -6 5.2 -8.6 3.4 -8.6" + "C1 -8.2 -1 -8.8 -3.4 -8.5"
                + "C-5 -8 -5.6 -6 -4.2 -4.6Z", 2.7f, 0.5f);
            Bite();
        }
        if (spread > 1)
        {
            c.Cut(Jam,
                "M-3 -2.4C-1 -1.6 1.6 -2.4 3.1 -2L3.2 -4.8C4.2 -6 4 -7.8 2.8 -7.8C0.8 -7.2 -1 -8 -2.8 -7.6"
                    + "C-4.2 -7 -4.4 -5.6 -3.4 -4.6Z",
                3.3f, 0.7f);
            Bite();
        }
    }

    /// <summary>Folded as in a shop: its sleeves lie below it, and its collar looks at whoever opens the suitcase.</summary>
    public static Sculpture FoldedPullover { get; } = new(c =>
    {
        var (wool, trim) = (Cloth(Navy.Lit(0.14f)), Cloth(Cream));
        c.Block(wool.Lit(-0.1f), new(0, -2, 0), new(40, 4.4f, 33), 2.2f);
        c.Block(wool, new(0, -5, 0), new(39, 4.6f, 32), 2.3f);
        foreach (var side in new[] { -1, 1 })            // where the sleeves lie below
            c.Bend(wool.Lit(0.06f), 1.6f, 2.4f, 1.6f, new(side * 14, -6, -13), new(side * 15.6f, -6.2f, 0), new(side * 14.6f, -6, 13));
        c.Block(trim, new(0, -5.2f, 15), new(38, 4.4f, 4), 2);
        // A stripe is a block slightly wider and higher than the wool, 39.6 by 4.8 against 39 by
        // 4.6, and so comes through its surface.
        foreach (var z in new[] { -3f, 4 })        // stripes, a collar and three buttons: the sleeves are folded below
            c.Block(trim, new(0, -5.3f, z), new(39.6f, 4.8f, 3), 2);
        foreach (var side in new[] { 1, -1 })
            using (c.At(side * 5, -7.4f, -12, side * -28))
                c.Block(wool.Lit(0.24f), default, new(11, 1.8f, 5), 0.8f);
        for (var i = 0; i < 3; i++)
            c.Ball(Brass, new(0, -7.4f, -8 + i * 3.6f), new Vector3(1.1f, 0.6f, 1.1f));
    });

    /// <summary>
    /// Taken over from the common finds, as are the screwdriver, the battery and the shears below:
    /// their shapes are changed there and not here.
    /// </summary>
    public static Prop PowerCable { get; } = Finds.Plug;

    /// <summary>A lump that was hit by a spoon, and fell as it fell.</summary>
    public static Prop Sugar { get; } = new Sculpture(c =>
    {
        var white = new Material(new(226, 224, 220), Grain.Stone, 0.5f, 1);
        using (c.At(0, 0, 0, 30))
            c.Block(white, new(0, -2.6f, 0), new(5.4f, 5.2f, 5.4f), 0.5f);
        // The centre is lifted by size and the edge is twice that, so each crumb rests on y 0
        // however large it is.
        foreach (var (x, z, size) in new[] { (4.8f, 2.4f, 0.5f), (5.8f, 1, 0.35f), (-4.6f, 3, 0.45f) })
            c.Block(white, new(x, -size, z), new(size * 2), 0.1f);
    }).Seen(0, 24);

    /// <summary>Two steps, and a seat for whoever is up there already.</summary>
    public static Prop StepStool { get; } = new Sculpture(c =>
    {
        var yellow = Glaze(new(226, 174, 54));
        foreach (var side in new[] { -1, 1 })
        {
            c.Rod(yellow.Lit(-0.12f), 1.5f, 1.5f, 0, new(side * 14, -43, -4), new(side * 17, -1, -15));
            c.Rod(yellow, 1.6f, 1.6f, 0, new(side * 14, -43, 2), new(side * 17, -1, 17));
            c.Ball(Dark, new(side * 17, -1, 17), new Vector3(2.2f, 1.3f, 2.2f));
            c.Ball(Dark, new(side * 17, -1, -15), new Vector3(2.2f, 1.3f, 2.2f));
            c.Ball(Brass, new(side * 16.4f, -22, 9.6f), 1.3f);
        }
        c.Block(yellow.Lit(0.08f), new(0, -44, -1), new(35, 2.8f, 17), 1.1f);
        c.Block(yellow.Lit(0.08f), new(0, -22, 12), new(35, 2.6f, 13), 1.1f);
        c.Rod(yellow.Lit(-0.12f), 1, 1, 0, new(-16, -12, -12), new(16, -12, -12));
        // These heights belong to the two steps: their tops are at -45.4 and -23.3, and the strips
        // lie just on them. Whoever moves a step must move its strips too.
        foreach (var (y, z) in new[] { (-45.5f, -1f), (-23.4f, 12) })       // so that nobody slips
            for (var i = -2; i <= 2; i++)
                c.Rod(Dark, 0.4f, 0.4f, 0, new(-13, y, z + i * 2.4f), new(13, y, z + i * 2.4f));
    }).Seen(-16, 14);

    public static Prop Screwdriver { get; } = Finds.Screwdriver;

    /// <summary>Shut, with his sign on it.</summary>
    public static Prop Laptop { get; } = new Sculpture(c =>
    {
        var grey = new Material(new(142, 148, 164), Grain.Metal, 1, 0.3f, 0.4f);
        c.Block(grey.Lit(-0.1f), new(0, -1, 0), new(33, 2, 21), 0.8f);
        // Four rows of eight, where i % 8 is the column and the whole-number i / 8 the row. Key 13
        // is column 5 of row 1 and lies at x 5.4, z -4.2.
        for (var i = 0; i < 32; i++)
            c.Block(Dark, new(i % 8 * 3.6f - 12.6f, -2.1f, i / 8 * 3.4f - 7.6f), new(3, 0.8f, 2.8f), 0.3f);
        c.Block(grey.Lit(-0.3f), new(0, -2.1f, 7.6f), new(9, 0.5f, 4), 0.3f);
        // The origin is moved to the back edge of the base first, so that the screen leans from
        // its hinge and not about its own middle.
        using (c.At(0, -2, -10.4f, nod: 14))
        {
            c.Block(grey, new(0, -10.6f, -0.6f), new(33, 21, 1.6f), 0.8f);
            c.Block(new Material(new(46, 60, 88), Grain.None, 1, 0, 0.8f), new(0, -10.6f, 0.4f), new(29, 17, 0.8f), 0.4f);
        }
    }).Seen(-18, 24);

    public static Prop Battery { get; } = Finds.Battery;

    public static Prop Shears { get; } = Finds.Scissors;

    /// <summary>It lies in a square case with a shutter.</summary>
    public static Prop CameraDisc { get; } = new Sculpture(c =>
    {
        c.Block(Glaze(new(66, 88, 146)), new(0, -6, 0), new(12, 12, 1.2f), 0.7f);
        c.Block(Steel.Lit(0.1f), new(0, -1.9f, 0.4f), new(7, 3.6f, 1.1f), 0.2f);
        c.Block(Dark, new(1.6f, -1.9f, 0.8f), new(1.3f, 2.4f, 0.6f), 0.1f);
        c.Block(Paper, new(0, -8, 0.5f), new(9.6f, 6.6f, 0.6f), 0.1f);
        // A camera is drawn on its label.
        c.Block(Dark, new(0, -7.6f, 0.9f), new(6.2f, 3.8f, 0.5f), 0.2f);
        c.Block(Dark, new(-1.4f, -9.9f, 0.9f), new(2.2f, 1.2f, 0.5f), 0.2f);
        c.Ball(Paper, new(0, -7.6f, 1.2f), new Vector3(1.4f, 1.4f, 0.3f));
        c.Ball(Dark, new(0, -7.6f, 1.4f), new Vector3(0.7f, 0.7f, 0.3f));
    });

    /// <summary>What is left of a broom that had swept enough.</summary>
    public static Prop Broomstick { get; } = new Sculpture(c =>
    {
        c.Bend(Oak.Of(new(214, 164, 100)), 1.4f, 1.3f, 0, new(0, -1.4f, 0), new(0.4f, -18, 0),
            new(-0.3f, -40, 0), new(0.1f, -57, 0));
        foreach (var (y, m) in new[] { (-5f, Red), (-6.6f, White), (-54.6f, Rope), (-55.6f, Rope) })
            c.Hoop(m, y, 1.35f, 0.45f);
        // Five by three bristles, close together at the stick and spread at the ends. Number 6 is
        // in column -1 of the middle row and ends at y 4 + 42 % 4 = 6. The ends lie at 4 to 7,
        // below the zero on which other things stand.
        for (var i = 0; i < 15; i++)          // a stump of its bristles
            c.Rod(Glaze(Straw.Lit(i % 3 * 0.08f - 0.08f)), 0.7f, 0.5f, 0, new((i % 5 - 2) * 0.7f, -4, (i / 5 - 1) * 0.7f),
                new((i % 5 - 2) * 1.9f, 4 + i * 7 % 4, (i / 5 - 1) * 1.2f));
    });

    public static Prop WashingLine { get; } = new Sculpture(c =>
    {
        using (c.At(0, -9.4f, 0))
        {
            // The remainder keeps fractions and sign, so each winding gets its own shade: z -1.2
            // gives -0.096, and z 1.8 gives 0.144.
            foreach (var (x, y, z, size) in new[] { (0f, 0f, -1.2f, 7.6f), (0.7f, 0.4f, 0, 8),
                (-0.6f, -0.5f, 1, 7.2f), (0.3f, 0.8f, 1.8f, 7.7f),
                (-0.3f, 0, 2.7f, 7) })
                c.Ring(Rope.Lit(z % 2 * 0.08f), new(x, y, z), size, 0.75f);
            foreach (var y in new[] { -1.4f, 0, 1.4f })      // tied in the middle of its left side
                using (c.At(-7.6f, y, 0.8f, nod: 90))
                    c.Ring(Rope.Lit(-0.1f), default, 2.5f, 0.6f);
            c.Bend(Rope, 0.75f, 0.7f, 0, new(-7, 2, 2.6f), new(-9.6f, 5, 3.4f), new(-7.6f, 8.6f, 3), new(-10.4f, 9, 2));
        }
        foreach (var (x, y, roll, color) in new[] { (6.2f, -13f, 30f, Mustard), (7.4f, -8, 84, Teal) })
            using (c.At(x, y, 3.6f, 0, 0, roll))
            {
                foreach (var side in new[] { -1, 1 })
                    c.Block(Oak.Of(color).Lit(0.1f), new(side * 0.75f, 0, 0), new(1.2f, 6.4f, 1.4f), 0.4f);
                c.Hoop(Steel, -0.4f, 1.2f, 0.3f);
            }
    });

    /// <summary>Red paint, worn where hands hold it, and a square hole.</summary>
    public static Sculpture ValveWheel { get; } = new(c =>
    {
        // Holds until the end of the lambda, so everything below is measured from the hub, 10
        // above the ground.
        using var raised = c.At(0, -10, 0);
        c.Ring(Red, default, 8.4f, 1.35f);
        // Circle lays its points flat, in x and z. Using -Z as the height stands the wheel
        // upright; the radius of 1 makes each point a direction, which is stretched to 2 and 8 for
        // the spoke and 8.4 for the screw on the rim.
        foreach (var at in Circle(5, 1, 0))
        {
            c.Rod(Red.Lit(-0.1f), 1, 0.8f, 0, new(at.X * 2, at.Z * -2, 0), new(at.X * 8, at.Z * -8, 0));
            c.Ball(Steel, new(at.X * 8.4f, at.Z * -8.4f, 1.1f), new Vector3(0.8f, 0.6f, 0.4f));
        }
        c.Ball(Red, default, new Vector3(2.9f, 2.9f, 1.6f));
        // The hole is a dark block set on the hub, and nothing is cut out.
        c.Block(Dark, new(0, 0, 1.6f), new(2, 2, 1.2f), 0.1f);
    });

    /// <summary>It cuts keys: a brass body, a crank, and teeth that can be set.</summary>
    public static Prop KeyMachine { get; } = Machine(Idle);

    /// <summary>
    /// As a constant it may stand below KeyMachine, which needs it first; a static field here would
    /// still be null at that moment.
    /// </summary>
    private const string Idle = "----";

    /// <summary>It knows how high the teeth are.</summary>
    public static Prop KeyMachineAtWork { get; } = Machine("3152");

    private static Prop Machine(string shown) => new Sculpture(c =>
    {
        // The display also decides what is clamped in: dashes bring the blank key, and any other
        // text leaves it out.
        if (shown == Idle)          // a key that has no teeth yet
        {
            c.Block(Brass.Lit(0.15f), new(-5, -15, 0), new(2, 5, 1.2f), 0.3f);
            c.Ring(Brass.Lit(0.15f), new(-5, -19.4f, 0), 2.7f, 0.8f);
        }
        c.Cut(Brass, "M-11 0L-10 -9.4C-9.8 -10.8 8.2 -10.8 8.6 -9.4L9.8 0Z", 10, 0.9f);
        c.Block(Dark, new(-3, -7.4f, 5), new(11, 3.4f, 0.8f), 0.3f);
        // Room for four characters: they stand at x -6.6, -4.2, -1.8 and 0.6, centred on the
        // window, which ends at 2.5. A fifth would hang over its edge.
        foreach (var (i, digit) in shown.Index())
            using (c.At(i * 2.4f - 6.6f, -7.4f, 5.5f, scale: 0.55f))
                c.Digit(new(new(150, 236, 160), Grain.None) { Glow = 0.7f }, digit);
        for (var i = 0; i < 10; i++)
            c.Ball(White, new(i % 5 * 2.2f - 7.4f, i / 5 * 2 - 4, 5), new Vector3(0.85f, 0.75f, 0.6f));
        using (c.At(5.6f, -4.8f, 5))
        {
            c.Cut(Steel, Cog(12, 2.1f, 2.8f), 1.2f, 0.15f);
            c.Ball(Brass, new(0, 0, 0.7f), 0.8f);
        }
        c.Block(Steel, new(-5, -12, 0), new(8, 3.8f, 5), 0.5f);
        c.Block(Dark, new(-5, -12, 2.5f), new(6.4f, 0.7f, 0.6f), 0.1f);
        c.Rod(Steel, 0.6f, 0.6f, 0, new(9, -6, 0), new(11.6f, -6, 0), new(11.6f, -10.4f, 0));
        c.Rod(Red, 1.1f, 1.2f, 0, new(12, -10.6f, 0), new(14.4f, -10.6f, 0));
    });

    /// <summary>A digit of seven strokes, or a dash.</summary>
    private static void Digit(this Clay c, Material light, char digit)
    {
        (Vector3 From, Vector3 To)[] strokes =
            [(new(-1, -2, 0), new(1, -2, 0)), (new(1, -2, 0), new(1, 0, 0)), (new(1, 0, 0), new(1, 2, 0)),
            (new(-1, 2, 0), new(1, 2, 0)), (new(-1, 0, 0), new(-1, 2, 0)), (new(-1, -2, 0), new(-1, 0, 0)),
            (new(-1, 0, 0), new(1, 0, 0))];
        // Each text lists strokes by their place in the array: 0 top, 1 and 2 right side
        // downwards, 3 bottom, 4 lower left, 5 upper left, 6 middle. So '4' draws both right
        // strokes, the upper left and the middle. Characters without an entry become a dash, 0, 6,
        // 7 and 9 included: a new number may need a new entry.
        foreach (var stroke in digit switch { '1' => "12", '2' => "01643", '3' => "01236", '4' => "1256",
            '8' => "0123456", '5' => "05623", _ => "6" })
            c.Rod(light, 0.35f, 0.35f, 0, strokes[stroke - '0'].From, strokes[stroke - '0'].To);
    }

    public static Prop Tooth { get; } = new Sculpture(c =>
    {
        c.Cut(Brass.Lit(0.1f), "M-3.2 0L-3.2 -1.8L-1.8 -2.2L-1.8 -5L1.8 -5L1.8 -2.2L3.2 -1.8L3.2 0Z", 1.6f, 0.35f);
        c.Block(Dark, new(0, -2.9f, 0.7f), new(0.6f, 3, 0.4f), 0.1f);            // it slides, and a screw holds it at its height
        c.Screw(new(0, -1.7f, 1), 0.9f);
    }).Seen(14);

    /// <summary>The key of the iron door, in its leather case.</summary>
    public static Prop OldKey { get; } = new Sculpture(c =>
    {
        var leather = Material.Leather.Of(new(150, 84, 52));
        c.Block(leather, new(-3, -5, 0), new(16, 10, 2.4f), 1.3f);
        c.Block(leather.Lit(0.14f), new(-3, -6.2f, 1.1f), new(15.6f, 7, 1), 0.6f);
        c.Stitches(Cloth(Straw), 9, new(-10, -3.4f, 1.7f), new(4, -3.4f, 1.7f), 0.2f);
        // The scale shrinks the thickness along with the outline: 6 becomes 0.36, just enough to
        // show on the leather.
        using (c.At(-3, -6.4f, 1.7f, roll: 12, scale: 0.06f))
            c.Cut(Dark, Engraving.SwallowOutline, 6, 1);
        c.Ball(Brass, new(-3, -2.6f, 1.6f), new Vector3(0.8f, 0.8f, 0.5f));
        // Its bow looks out.
        var old = Brass.Lit(-0.15f);
        c.Rod(old, 1.1f, 1.1f, 0, new(3, -5, 0), new(9.4f, -5, 0));
        c.Rod(old, 1.7f, 1.7f, 0, new(7, -5, 0), new(7.8f, -5, 0));
        foreach (var (x, y) in new[] { (11.4f, -8f), (11.4f, -2), (14.6f, -5) })
            c.Ring(old, new(x, y, 0), 2.3f, 0.85f);
    });

    /// <summary>File 48 with its red ribbon. Its number is stuck on.</summary>
    public static Sculpture File { get; } = Folder(hasRibbon: true);

    /// <summary>He has left the ribbon in his suitcase.</summary>
    public static Sculpture UntiedFile { get; } = Folder(hasRibbon: false);

    /// <summary>For somebody who is painted the other way round: so its number can be read again.</summary>
    public static Sculpture UntiedFileToFlip { get; } = Folder(hasRibbon: false, isToFlip: true);

    private static Sculpture Folder(bool hasRibbon, bool isToFlip = false) => new(c =>
    {
        var folder = new Material(new(214, 188, 142), Grain.Paper);
        c.Block(Paper.Lit(0.1f), new(0.6f, -10.6f, -0.7f), new(27, 19.4f, 1.4f), 0.2f);
        c.Block(folder, new(0, -10, 0.4f), new(28, 20, 0.9f), 0.4f);
        c.Block(folder, new(-8, -20.6f, -0.9f), new(9, 3, 0.8f), 0.6f);
        if (hasRibbon)
        {
            // Both bands are slightly longer and deeper than the cover, so they seem to run round
            // it, and the bow sits where they cross, at (-6, -6).
            c.Block(Tape, new(-6, -10, 0.4f), new(2.6f, 20.6f, 1.5f), 0.3f);
            c.Block(Tape, new(0, -6, 0.4f), new(28.6f, 2.4f, 1.5f), 0.3f);
            c.Bow(Tape, new(-6, -6, 1.6f), 4.6f);
        }
        c.Block(White, new(5.6f, -13.4f, 0.9f), new(11, 7, 0.5f), 0.3f);
        // To be read in a mirrored picture, the digits change places and each is turned round,
        // which mirrors its shape. The '4' moves from x 3.4 to 7.8 and the '8' the other way;
        // mirrored, they read 48 again. The label stays where it is.
        foreach (var (x, digit) in new[] { (-2.2f, '4'), (2.2f, '8') })
            using (c.At(5.6f + (isToFlip ? -x : x), -13.4f, 1.3f, turn: isToFlip ? 180 : 0, scale: 1.25f))
                c.Digit(Dark, digit);
    });
}
