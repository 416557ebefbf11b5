/*
 * Draws the emblems that LabThings sets on bottles, labels and boxes, as extension methods on
 * Clay, and gives each salt its colour. An emblem opens a frame at the given place, scaled by its
 * size, and is modelled inside it in units of about one; the frame closes when the method returns.
 * Y grows downwards and z towards the viewer. Label works differently: it stays in the bottle's
 * own frame, so its radius must suit the bottle.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level13;

/// <summary>The salts of the organ, from the left.</summary>
internal enum Salt { Lavender, Lemon, Mint, Pine }

/// <summary>Small signs on bottles, labels and boxes. All face the viewer.</summary>
internal static class LabSigns
{
    private static readonly Material Bone = Glaze(new(236, 230, 214)), Black = Glaze(new(44, 30, 40));

    /// <summary>
    /// Pine has no arm of its own but takes the last one, and so would any salt added later.
    /// </summary>
    public static SKColor Colour(this Salt salt) => salt switch
    {
        Salt.Lavender => new(154, 116, 214),
        Salt.Lemon => new(246, 212, 70),
        Salt.Mint => new(132, 220, 188),
        _ => new(44, 118, 76),
    };

    /// <summary>A paper label that goes round the front of a bottle.</summary>
    public static void Label(this Clay c, float radius, float foot, float top)
    {
        // Invariant keeps the decimal point in every culture; a decimal comma would read as a
        // separator in the path. Foot is the larger number: -2.8 and -10 give a label 7.2 high.
        c.Turned(Paper.Lit(0.08f), FormattableString.Invariant($"M0 {foot}L{radius} {foot}L{radius} {top}L0 {top}Z"), 0.1f);
        // Takes the back away: the block reaches from -1.5 to 0.6 times the radius in z, so with
        // radius 5.4 only paper in front of 3.24 stays. It overshoots by one unit above and below.
        c.Block(Paper, new(0, (foot + top) / 2, -radius * 0.45f), new(radius * 3, foot - top + 2, radius * 2.1f), 0.1f, cut: true);
    }

    /// <param name="size">Half of its height.</param>
    public static void Skull(this Clay c, Vector3 at, float size, bool smiles = false)
    {
        using var there = c.At(at.X, at.Y, at.Z, scale: size);
        c.Ball(Bone, new(0, -0.22f, 0), new Vector3(0.84f, 0.74f, 0.24f));
        c.Block(Bone, new(0, 0.56f, 0), new(0.9f, 0.6f, 0.36f), 0.14f, join: 0.1f);
        foreach (var side in new[] { -1, 1 })
            c.Ball(Black, new(side * 0.34f, -0.12f, 0.2f), new Vector3(0.22f, 0.25f, 0.1f));
        c.Ball(Black, new(0, 0.24f, 0.2f), new Vector3(0.09f, 0.12f, 0.08f));
        // The middle point lies lower than the corners, 0.72 against 0.5, which turns the mouth
        // up. Without a smile, three upright strokes make teeth.
        if (smiles)
            c.Bend(Black, 0.07f, 0.07f, 0, new(-0.34f, 0.5f, 0.2f), new(0, 0.72f, 0.22f), new(0.34f, 0.5f, 0.2f));
        else
            for (var i = -1; i <= 1; i++)
                c.Rod(Black, 0.05f, 0.05f, 0, new(i * 0.22f, 0.56f, 0.2f), new(i * 0.22f, 0.82f, 0.2f));
    }

    public static void Flame(this Clay c, Vector3 at, float size)
    {
        using var there = c.At(at.X, at.Y, at.Z, scale: size);
        c.Cut(Glaze(new(226, 72, 44)), "M0 -1.1C0.9 -0.3 0.9 0.9 0 0.9C-0.9 0.9 -0.9 0 -0.4 -0.3C-0.2 -0.5 0 -0.8 0 -1.1Z", 0.2f, 0.05f);
        c.Ball(Glaze(new(250, 196, 78)), new(0, 0.4f, 0.08f), new Vector3(0.34f, 0.42f, 0.1f));
    }

    /// <summary>With a cherry. Its foot is at the place.</summary>
    public static void Cupcake(this Clay c, Vector3 at, float size)
    {
        using var there = c.At(at.X, at.Y, at.Z, scale: size);
        c.Cut(Glaze(new(206, 118, 74)), "M-0.5 0L0.5 0L0.7 -0.8L-0.7 -0.8Z", 0.3f, 0.08f);
        c.Ball(Glaze(new(244, 168, 186)), new(0, -1.1f, 0), new Vector3(0.84f, 0.5f, 0.22f));
        c.Ball(Glaze(new(206, 36, 52)), new(0, -1.7f, 0.06f), 0.24f);
    }

    /// <summary>In the middle of it.</summary>
    public static void Cockerel(this Clay c, Vector3 at, float size)
    {
        using var there = c.At(at.X, at.Y, at.Z, scale: size);
        var (red, gold) = (Glaze(new(206, 48, 44)), Glaze(new(232, 164, 56)));
        c.Ball(gold, new(0.06f, 0.34f, 0), new Vector3(0.62f, 0.44f, 0.2f));
        c.Bend(gold, 0.26f, 0.2f, 0.1f, new(-0.36f, 0.2f, 0), new(-0.5f, -0.2f, 0), new(-0.5f, -0.52f, 0));
        // The feathers share one root; each next tip ends 0.26 lower, which spreads the tail.
        foreach (var (i, colour) in new[] { new SKColor(44, 110, 104), new(206, 80, 50), new(70, 70, 130) }.Index())
            c.Bend(Glaze(colour), 0.14f, 0.08f, 0, new(0.5f, 0.2f, 0), new(0.9f + i * 0.04f, -0.3f + i * 0.2f, 0), new(1.1f, 0.1f + i * 0.26f, 0));
        for (var i = 0; i < 3; i++)
            c.Ball(red, new(-0.64f + i * 0.15f, -0.8f + i % 2 * -0.06f, 0), 0.13f);
        // The two halves of the beak end at -0.74 and -0.3, so it stands open, to the left.
        c.Cut(Glaze(new(240, 190, 60)), "M-0.66 -0.62L-1.06 -0.74L-0.68 -0.44Z", 0.14f, 0.03f);
        c.Cut(Glaze(new(240, 190, 60)), "M-0.66 -0.46L-0.98 -0.3L-0.6 -0.36Z", 0.14f, 0.03f);
        c.Ball(Black, new(-0.52f, -0.56f, 0.18f), 0.06f);
        foreach (var x in new[] { -0.12f, 0.2f })
            c.Rod(gold.Lit(-0.2f), 0.06f, 0.06f, 0, new(x, 0.7f, 0), new(x, 1, 0));
    }
}
