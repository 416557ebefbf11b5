/*
 * Builds the shut and the open bag, the joke pistol and its loose pieces as static sculptures,
 * each described by a lambda that adds solids to a builder. Negative y is up, so a piece that
 * stands on the ground ends near y 0 and rises into the minus. A place opened with At holds until
 * it is disposed, and Put sets one finished sculpture into another: Tickler is made of Grip,
 * Barrel and Feathers in this way. Static initializers run from top to bottom, which is why the
 * list that reads the pieces stands last.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

/// <summary>Grandfather's bag and what he packed, for every weather and for burglars. Four pieces are his tickler,
/// apart.</summary>
internal static class OldBagThings
{
    private static readonly Material Brass = Material.Brass, Steel = Material.Steel, Wood = Material.Mahogany.Lit(0.2f),
        Leather = new(new(168, 100, 60), Grain.Leather, 1, 0.6f, 0.2f);

    /// <summary>
    /// Feathers picks one by index for its three plumes, so this needs at least three colours.
    /// </summary>
    private static readonly SKColor[] Plumes = [new(226, 88, 72), new(232, 178, 84), new(92, 170, 164)];

    /// <summary>The bag itself, shut.</summary>
    public static Sculpture Bag { get; } = new(c =>
    {
        // The sections run from the mouth down to the floor. The mouth has 3.4 where the belly has
        // 11, which pinches the bag shut; OpenBag has 11 there as well.
        c.Garment(Leather, 0.8f, 0, (new(0, -25, 0), 16, 3.4f), (new(0, -18, 0), 20, 9),
            (new(0, -2, 0), 22, 11), (new(0, 0, 0), 21, 10));
        c.Block(Brass, new(0, -25.6f, 0), new(34, 3, 8), 1.2f);
        c.Block(Brass.Lit(0.1f), new(0, -24, 4.4f), new(6, 6, 1.8f), 0.8f);
        c.Ball(new(new(50, 40, 42), Grain.None), new(0, -23.6f, 5.3f), new Vector3(0.7f, 1.1f, 0.4f));
        c.Bend(Leather.Lit(-0.2f), 1.2f, 1.2f, 0, new(-8, -26, 0), new(-7.4f, -33, 0), new(0, -35, 0),
            new(7.4f, -33, 0), new(8, -26, 0));
        // Seven stitches down either side, 1.4 long with a gap of 1: the first runs from y -4 to
        // -5.4, the last from -18.4 to -19.8. Skin finds both ends on the leather from a point on
        // the axis and a direction, so the seam follows the garment if its sections change.
        foreach (var side in new[] { -1, 1 })
            for (var i = 0; i < 7; i++)
                c.Rod(Material.Parchment, 0.24f, 0.24f, 0, c.Skin(new(0, -4 - i * 2.4f, 0), new(side * 0.9f, 0, 1)),
                    c.Skin(new(0, -5.4f - i * 2.4f, 0), new(side * 0.9f, 0, 1)));
        // This place lasts to the end of the lambda, so whatever is added below moves with the
        // tag.
        using var tag = c.At(11, -18, 10, 24, -10, 14);
        c.Block(Material.Parchment, new(0, 4, 0), new(5, 8, 0.6f), 0.3f);
    });

    /// <summary>The same, open: half the house looks out.</summary>
    public static Sculpture OpenBag { get; } = new(c =>
    {
        c.Garment(Leather, 0.8f, 0, (new(0, -24, 0), 20, 11), (new(0, -16, 0), 21, 12),
            (new(0, -2, 0), 22, 11), (new(0, 0, 0), 21, 10));
        c.Ball(new(new(84, 50, 62), Grain.Cloth), new(0, -27, 0), new Vector3(18, 15, 9.4f), cut: true);
        // Front half of the frame. It shares its two end points with the back half below; move
        // them together or the ring opens.
        c.Bend(Brass, 1.3f, 1.3f, 0, new(-20, -24, 0), new(-14, -25, 9), new(0, -25.4f, 11.4f), new(14, -25, 9), new(20, -24, 0));
        c.Bend(Brass, 1.3f, 1.3f, 0, new(-20, -24, 0), new(-14, -25.4f, -9), new(0, -26, -11.4f),
            new(14, -25.4f, -9), new(20, -24, 0));
        c.Bend(Leather.Lit(-0.2f), 1.2f, 1.2f, 0, new(-8, -25, 11), new(-9, -19, 15), new(0, -17, 16),
            new(9, -19, 15), new(8, -25, 11));
        c.Block(Brass.Lit(0.1f), new(0, -22, 12), new(6, 5, 1.8f), 0.8f);
        // The place is closed after every thing, so turns and sizes don't add up from one to the
        // next.
        foreach (var (thing, x, y, z, roll, size) in new[] { (Finds.Umbrella, -9f, -4f, -3f, -16f, 0.62f),
            (Finds.Scarf, 7, -14, 0, 16, 0.7f), (Finds.AlarmClock, -4, -19, 3, -10, 0.8f),
            (Finds.Sock, 13, -16, 3, 20, 0.7f), (Finds.TreasureMap, 3, -15, -5, 8, 0.8f) })
            using (c.At(x, y, z, 0, 0, roll, size))
                c.Put(thing);
    });

    /// <summary>As a pirate would hold it, with its trigger.</summary>
    public static Sculpture Grip { get; } = new(c =>
    {
        // Shrinks the loose piece. Tickler puts it in at 1.25, and 0.8 * 1.25 = 1 brings back the
        // measures written here.
        using var size = c.At(0, 0, 0, scale: 0.8f);
        c.Cut(Wood, "M-7 -14L5 -14C8 -14 8.6 -12 7.6 -10C8 -6.6 10 -3.4 11.4 -0.6C10 1.6 7 2.4 4.6 1.8C3.4 -2 2 -5 -0.4 -8.4L-7 -9.4Z", 4, 1.2f);
        c.Bend(Brass, 1.9f, 2.1f, 0, new(5.2f, 1, 0), new(8, 0.8f, 0), new(10.8f, -0.6f, 0));
        c.Bend(Brass.Lit(0.1f), 0.55f, 0.55f, 0, new(-6, -9.4f, 0), new(-6.4f, -5, 0), new(-3, -2.6f, 0), new(0.6f, -3.2f, 0), new(1.8f, -5, 0));
        // The trigger starts at y -9, a little above the wood's lower edge there, so that no gap
        // shows.
        c.Bend(Steel, 0.8f, 0.5f, 0, new(-2.4f, -9, 0), new(-3.2f, -6.8f, 0), new(-2.2f, -5, 0));
        c.Ball(Brass, new(3, -10.6f, 2), new Vector3(1, 1, 0.5f));
    });

    public static Sculpture Barrel { get; } = new(c =>
    {
        // The profiles below are drawn upright, with x as the radius and y along the tube; the
        // roll of 90 lays the whole barrel down.
        using var lying = c.At(0, -4, 0, 0, 0, 90);
        c.Turned(Brass, "M0 -10L3 -10L3 7C3.2 10 4.4 12 6 13.4L0 13.4Z", 0.4f);
        // Ends at 14.4, one past the brass mouth at 13.4, so that the hollow breaks through the
        // end. Its radius of 5.2 stays below the 6 of the rim and leaves a wall.
        c.Turned(new(new(46, 36, 40), Grain.None), "M0 10L2.8 10L5.2 14.4L0 14.4Z", cut: true);
        // Rings of radius 3.7 on a tube of 3. The last one ends at y 6.6, just before the flare
        // begins at 7.
        foreach (var y in new[] { -7f, -1, 5 })
            c.Turned(Brass.Lit(0.12f), $"M0 {y}L3.7 {y}L3.7 {y + 1.6f}L0 {y + 1.6f}Z", 0.3f);
    });

    /// <summary>
    /// Eight steps make one turn, so 73 points give nine full turns. Each step moves 0.22 along x,
    /// from -8 to 7.84.
    /// </summary>
    public static Sculpture Spring { get; } = new(c => c.Rod(Steel.Lit(0.1f), 0.55f, 0.55f, 0, [.. Enumerable.Range(0, 73)
        .Select(i => new Vector3(i * 0.22f - 8, -3.4f + MathF.Cos(i * MathF.Tau / 8) * 3, MathF.Sin(i * MathF.Tau / 8) * 3))]));

    public static Sculpture Feathers { get; } = new(c =>
    {
        c.Ball(Brass, new(0, -1.6f, 0), 1.8f);
        // Fanned at -27, 0 and 27 degrees and set 0.6 apart in depth, so that the overlapping
        // plumes don't share a plane.
        for (var i = 0; i < 3; i++)
            using (c.At(0, -2, i * 0.6f - 0.6f, 0, 0, i * 27 - 27))
            {
                c.Cut(new(Plumes[i], Grain.Cloth, 1, 1.3f), "M0 0C-3.4 -4 -3.6 -12 0.6 -16C4 -12 3.6 -4 0 0Z", 1.1f, 0.4f);
                c.Bend(Material.Parchment, 0.35f, 0.2f, 0, new(0, 1, 0.5f), new(0.2f, -8, 0.7f), new(0.6f, -15, 0.5f));
            }
    });

    /// <summary>The tickler in one piece: it makes watchmen sit down and laugh.</summary>
    public static Sculpture Tickler { get; } = new(c =>
    {
        using (c.At(6, -1, 0, scale: 1.25f))
            c.Put(Grip);
        using (c.At(0, -12, 0))
            c.Put(Barrel);
        // Rooted at x -9, inside the barrel, and turned to lie along it, so the brass ball is
        // hidden and the plumes stick out of the mouth.
        using (c.At(-9, -16, 0, 0, 0, -90, 1.1f))
            c.Put(Feathers);
    });

    public static Sculpture Strap { get; } = new(c =>
    {
        // Folded together, with its buckle in front.
        foreach (var side in new[] { -1, 1 })
        {
            // The sign of side sets the layer's depth and its shade, and below it the end that
            // gets a fold.
            c.Block(Leather.Lit(side * 0.06f), new(0, -3.8f, side * 1.2f), new(15, 5.4f, 0.9f), 0.3f);
            c.Rod(Leather, 1.6f, 1.6f, 0, new(side * 7.4f, -2.6f, 0), new(side * 7.4f, -5, 0));
        }
        using (c.At(-2, -3.8f, 2.1f))
        {
            // The inner outline runs the other way round from the outer one, which leaves the
            // window open.
            c.Cut(Brass.Lit(0.1f), "M-3 -3.8L3 -3.8L3 3.8L-3 3.8ZM-1.8 -2.7L-1.8 2.7L1.8 2.7L1.8 -2.7Z", 0.9f, 0.3f);
            c.Rod(Brass.Lit(0.2f), 0.5f, 0.4f, 0, new(-2.4f, 0, 0.6f), new(3, 0, 0.8f));
        }
        using (c.At(6, -3.5f, 2.2f, 0, 0, 5))         // its end, with the holes
        {
            c.Cut(Leather.Lit(0.14f), "M-5 -2.4L4 -2.4L6.2 0L4 2.4L-5 2.4Z", 0.8f, 0.3f);
            for (var i = 0; i < 3; i++)
                c.Ball(Makings.Dark, new(i * 2.4f - 2, 0, 0.3f), 0.45f);
        }
    });

    /// <summary>
    /// The pieces under their names. The spring is here though Tickler doesn't show it.
    /// </summary>
    public static IReadOnlyList<(string Name, Sculpture Thing)> All { get; } =
        [("grip", Grip), ("barrel", Barrel), ("spring", Spring), ("feathers", Feathers),
            ("strap", Strap), ("glass", Finds.Magnifier),
            ("lock", Finds.Padlock), ("sandwich", Finds.Sandwich)];
}
