/*
 * Models one picture of the cove that can be had as single plates, as all six together or uncut on
 * a card. Things holds the motifs for all of these: plates 0 to 2 get Above, plates 3 to 5 get
 * Ashore twice, upright and turned over in the water. Motifs are laid out in the coordinates of
 * the whole picture, and Plate moves its own share back to 0. A change to a motif therefore
 * reaches the plates and the postcard alike.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level25;

/// <summary>The cove in enamel, in six round plates, three above three. The water is so still that all of it stands there twice.</summary>
internal static class CoveInEnamel
{
    /// <summary>From the middle of one plate to the next, and how large each is.</summary>
    public const float Pitch = 29, Round = 13.4f;

    /// <summary>
    /// Half of Pitch, and so the middle of the lower row. The waterline runs through the centre of
    /// plates 3 to 5, which is why they look nearly right after half a turn. If Pitch changes, this
    /// has to follow.
    /// </summary>
    private const float Shore = 14.5f;

    /// <summary>
    /// Sea is also the colour that Enamel mixes into reflections, so changing it shifts everything
    /// that stands in the water.
    /// </summary>
    private static readonly SKColor Sea = new(44, 112, 140), Sky = new(104, 160, 200), Horizon = new(146, 192, 208);

    /// <summary>The middle of a plate, from that of the picture.</summary>
    public static Vector2 PlaceOf(int plate) => new((plate % 3 - 1) * Pitch, (plate / 3 - 0.5f) * Pitch);

    /// <summary>One of them alone, its middle at 0.</summary>
    public static Sculpture Plate(int plate) => new(c =>
    {
        // Invariant keeps the decimal point: in a culture that writes 13,4 the outline would be
        // read wrongly.
        using (c.At(0, 0, 0, 0, 90))
            c.Turned(Brass, FormattableString.Invariant($"M0 1.6L{Round} 1.6L{Round + 0.3f} 0L{Round} -1L0 -1Z"), 0.4f);
        // Painted draws at the plate's place in the picture, and this shift cancels it. Plate 5
        // belongs at (29, 14.5), is moved by (-29, -14.5) and ends up with its middle at 0, so it
        // can be turned about its own centre.
        var at = PlaceOf(plate);
        using (c.At(-at.X, -at.Y, 1))
            Painted(c, plate);
        // Lies at 12.9 and so hides the edge of the enamel, which ends at 12.8.
        c.Ring(Brass.Lit(0.06f), new(0, 0, 1.4f), Round - 0.5f, 1);
    });

    public static Sculpture Whole { get; } = new(c =>
    {
        for (var plate = 0; plate < 6; plate++)
            using (c.At(PlaceOf(plate).X, PlaceOf(plate).Y, 0))
                c.Put(Plate(plate));
    });

    /// <summary>The same on a postcard, in one piece: 87 wide, 58 high.</summary>
    public static Sculpture Uncut { get; } = new(c =>
    {
        // The sky reaches from y -28.9 down to 14.5 and the sea from 14.4 to 29, so they overlap
        // by 0.1 at Shore and leave no crack.
        c.Block(Enamel(Sky, false), new(0, -7.2f, -0.6f), new(88, 43.4f, 1), 0.1f);
        c.Block(Enamel(Sea, false), new(0, 21.7f, -0.6f), new(88, 14.6f, 1), 0.1f);
        // Joins the lighthouse across the rows. Its upper piece ends at y -3.1 in plate 1 and its
        // tower begins at 2.9 in plate 4; this block covers -6.1 to 4.9. On the plates the rims
        // lie between them and no joint is needed.
        c.Block(Enamel(new(232, 226, 212), false), new(0, -0.6f, 0.4f), new(7, 11, 1.2f), 0.2f);
        for (var plate = 0; plate < 6; plate++)
            Things(c, plate);
    });

    private static Material Enamel(SKColor color, bool isInWater) => Glaze(isInWater ? color.Mix(Sea, 0.62f) : color);

    /// <summary>Sky and sea within the rim, and on them what belongs there.</summary>
    private static void Painted(Clay c, int plate)
    {
        var at = PlaceOf(plate);
        // The lower plates get a full disc of Horizon first; the sea follows as a second disc, 0.2
        // nearer the viewer.
        using (c.At(at.X, at.Y, 0, 0, 90))
            c.Turned(Enamel(plate < 3 ? Sky : Horizon, false), Disc, 0.1f);
        if (plate >= 3)
            using (c.At(at.X, at.Y, 0.2f))
            {
                using (c.At(0, 0, 0, 0, 90))
                    c.Turned(Enamel(Sea, false), Disc, 0.1f);
                // Cuts away the sea from y -40 to 0 of the plate, so it remains below the middle,
                // level with Shore. The block is 60 wide, far more than the disc's 25.6, and
                // leaves no slivers at the sides.
                c.Block(Enamel(Sea, false), new(0, -20, 0), new(60, 40, 20), 0.1f, cut: true);
            }
        Things(c, plate);
    }

    /// <summary>
    /// Half a cross-section, from the axis out to 12.8, that Turned spins into a flat disc. It
    /// stays inside the brass, which reaches 13.4.
    /// </summary>
    private const string Disc = "M0 0.4L12.8 0.4L12.8 -0.4L0 -0.4Z";

    private static void Things(Clay c, int plate)
    {
        var at = PlaceOf(plate);
        if (plate < 3)
        {
            // Holds until the return, so Above can count from the middle of its plate.
            using var place = c.At(at.X, at.Y, 0.6f);
            Above(c, plate);
            return;
        }
        using (c.At(at.X, Shore, 0.7f))
            Ashore(c, plate, isInWater: false);
        // A half turn and not a mirror image: the boat at x -4.4 comes back at 4.4 below the
        // waterline. That makes the outline match itself when the plate is on its head, and the
        // colours and waves are left to tell which way is up.
        using (c.At(at.X, Shore, 0.7f, 0, 0, 180))
            Ashore(c, plate, isInWater: true);
        // Waves lie below the shore alone and have no counterpart above, so they betray a plate
        // that is upside down.
        using var waves = c.At(at.X, Shore, 1.3f);
        foreach (var (x, y, wide) in new[] { (-6f, 3.4f, 3f), (5, 6.2f, 2.4f), (-3, 9, 2) })
            c.Rod(Enamel(new(206, 232, 232), false), 0.22f, 0.22f, 0, new(x - wide, y, 0), new(x + wide, y, 0));
    }

    private static void Above(Clay c, int plate)
    {
        Material cloud = Enamel(new(234, 228, 216), false), gold = new(new(255, 206, 92), Grain.None) { Glow = 0.3f };
        switch (plate)
        {
            case 0:                     // the sun comes up behind a cloud
                c.Ball(gold, new(1, -2, 0), new Vector3(5.4f, 5.4f, 0.6f));
                for (var i = 0; i < 9; i++)
                {
                    // Nine rays from -1.52 to 1.52 radians, a fan over the upper half. They start
                    // at 6.6, clear of the sun's radius of 5.4, and share its centre (1, -2).
                    var (sin, cos) = MathF.SinCos((i - 4) * 0.38f);
                    c.Rod(gold, 0.5f, 0.3f, 0, new(1 + sin * 6.6f, -2 - cos * 6.6f, 0), new(1 + sin * 9, -2 - cos * 9, 0));
                }
                foreach (var (x, y, size) in new[] { (-5f, 4.6f, 3.4f), (0, 3.2f, 4.4f), (5, 4.8f, 3.2f) })
                    c.Ball(cloud, new(x, y, 0.4f), new Vector3(size * 1.1f, size * 0.8f, 0.8f), 0.6f);
                c.Block(cloud, new(0, 6.6f, 0.4f), new(17, 2.4f, 1.3f), 0.6f, join: 0.4f);
                break;
            case 1:                     // the lamp of the lighthouse
                // The beams are written out for each side and stop at 11.6, short of the enamel's
                // edge.
                foreach (var side in AnimalParts.Sides)
                    c.Cut(gold, side < 0 ? "M-2 0.6L-11.6 -3.6L-11.6 4.8Z" : "M2 0.6L11.6 -3.6L11.6 4.8Z", 0.5f, 0.1f);
                c.Block(Enamel(new(232, 226, 212), false), new(0, 8.4f, 0.4f), new(7, 6, 1.3f), 0.2f);
                c.Block(Enamel(new(206, 56, 50), false), new(0, 6.4f, 0.5f), new(10.4f, 1.6f, 1.6f), 0.3f);
                c.Block(gold with { Glow = 0.6f }, new(0, 1.4f, 0.5f), new(6, 8.4f, 1.3f), 0.4f);
                c.Rod(Enamel(new(206, 56, 50), false), 0.4f, 0.4f, 0, new(0, -2.6f, 1.3f), new(0, 5.4f, 1.3f));
                c.Cut(Enamel(new(206, 56, 50), false), "M-4.8 -2.6L4.8 -2.6L0 -8.4Z", 1.6f, 0.3f);
                c.Ball(gold, new(0, -8.8f, 0.5f), 0.9f);
                break;
            default:                    // gulls, and they know where up is
                foreach (var (x, y, size) in new[] { (-4f, -4f, 1.3f), (4.6f, -1, 1), (-1, 4.6f, 0.8f) })
                    using (c.At(x, y, 0.3f, scale: size))
                    {
                        c.Bend(cloud, 0.5f, 0.8f, 0, new(-5, -1.4f, 0), new(-2.6f, -2.8f, 0), new(0, 0.3f, 0), new(2.6f, -2.8f, 0), new(5, -1.4f, 0));
                        c.Ball(cloud, new(0, 0.9f, 0.1f), new Vector3(1, 1.5f, 0.7f));
                        c.Rod(gold, 0.4f, 0.1f, 0, new(0, 2, 0.3f), new(0, 3.2f, 0.3f));
                    }
                break;
        }
    }

    /// <summary>What stands at the water's edge, and once more in the water.</summary>
    private static void Ashore(Clay c, int plate, bool isInWater)
    {
        // Each colour goes through Enamel with isInWater, which pulls it towards Sea by 0.62. A
        // motif that skips this would look as bright in the water as on land. Outlines count from
        // the waterline at y 0 and rise into negative y.
        Material red = Enamel(new(206, 56, 50), isInWater), white = Enamel(new(232, 226, 212), isInWater), wood = Enamel(new(150, 92, 58), isInWater), green = Enamel(new(96, 142, 92), isInWater);
        switch (plate)
        {
            case 3:
                foreach (var (x, size, sail) in new[] { (-4.4f, 1f, white), (5, 0.74f, Enamel(new(244, 184, 80), isInWater)) })
                    using (c.At(x, 0, 0, scale: size))
                    {
                        c.Cut(red, "M-5 -2.6L5 -2.6L3.4 0L-3.4 0Z", 1, 0.2f);
                        c.Rod(wood, 0.3f, 0.3f, 0, new(0, -2.6f, 0), new(0, -11.6f, 0));
                        c.Cut(sail, "M0.6 -3.4L0.6 -11L5 -3.4Z", 0.8f, 0.1f);
                        c.Cut(sail, "M-0.6 -3.4L-0.6 -9.4L-3.6 -3.4Z", 0.8f, 0.1f);
                    }
                break;
            case 4:
                c.Cut(green, "M-9 0C-8 -3 -5 -3.6 0 -3.6C5 -3.6 8 -3 9 0Z", 0.8f, 0.2f);
                c.Cut(white, "M-4.6 -2L4.6 -2L3.6 -11.6L-3.6 -11.6Z", 1.2f, 0.2f);
                c.Cut(red, "M-4.3 -4.6L4.3 -4.6L4 -7.4L-4 -7.4Z", 1.5f, 0.1f);
                c.Block(wood, new(0, -3.2f, 0.5f), new(1.8f, 2.6f, 1), 0.5f);
                break;
            default:
                c.Block(wood, new(1, -3.8f, 0), new(19, 1.4f, 1.2f), 0.2f);
                // Posts stand at x -7, -2, 3 and 8 and reach down to y 0.2, just past the
                // waterline, so they meet their reflections without a gap.
                for (var i = 0; i < 4; i++)
                    c.Block(wood.Lit(-0.1f), new(i * 5 - 7f, -1.6f, 0), new(1, 3.6f, 0.9f), 0.2f);
                c.Rod(wood, 0.4f, 0.4f, 0, new(-5, -4, 0.2f), new(-5, -9.6f, 0.2f));
                c.Ball(Enamel(new(255, 206, 92), isInWater), new(-5, -10.2f, 0.3f), 1.2f);
                c.Block(red, new(4.4f, -6.2f, 0.2f), new(6, 3.6f, 1), 0.3f);
                c.Cut(white, "M0.8 -7.8L8 -7.8L4.4 -10.6Z", 1.1f, 0.2f);
                break;
        }
    }
}
