/*
 * Shapes small bottles in three forms and an upturned tumbler. Bottle first models the glass for
 * the chosen form and notes in neck and front where its cap and its face are; the cap, label,
 * thread and tag that follow are placed from these two numbers. A new form therefore has to set
 * both. Negative y is up, with the base at 0.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level04;

/// <summary>Small bottles for one evening. Each wears a tag, for the hotel counts them.</summary>
internal static class Drinks
{
    /// <summary>Slim, round, or a flask with shoulders.</summary>
    public static Sculpture Bottle(int shape, SKColor color) => new(c =>
    {
        var (glass, cap) = (Glass(color), shape == 1 ? Cork : Brass);
        // The round bottle keeps this neck; the other two forms set their own.
        var (neck, front) = (-16f, 3.4f);
        switch (shape)
        {
            case 0:
                c.Turned(glass, "M0 0L3.4 0L3.6 -11C3.4 -14 1.3 -15 1.3 -18L1.3 -22L0 -22Z", 0.4f);
                c.Wrap(Paper.Lit(0.04f), -8, -2.8f);
                (neck, front) = (-21, 4.1f);
                break;
            case 1:
                c.Turned(glass, "M0 0L4 0C7.4 -2 7.4 -9 3 -11.6C1.6 -12.6 1.5 -14 1.5 -17L0 -17Z", 0.4f);
                front = 6.4f;
                break;
            // Takes any number but 0 and 1. The block is 4.8 deep, so its face is at 2.4, just
            // behind front.
            default:
                c.Block(glass, new(0, -6, 0), new(9.4f, 12, 4.8f), 1.8f);
                c.Turned(glass, "M0 -11L2.4 -11L1.4 -12.6L1.4 -16L0 -16Z", 0.3f, join: 0.8f);
                front = 2.5f;
                neck = -15;
                break;
        }
        // Neck lies 1 below the top of the glass in all three forms, so the cap overlaps it: for
        // the slim one it spans -21 to -23.6 around glass ending at -22.
        using (c.At(0, neck, 0))
            c.Turned(cap, "M0 0L1.8 0L1.7 -2.6L0 -2.6Z", 0.3f);
        // The label's face ends at front + 0.2, and the marks on it are centred at front + 0.3 to
        // stay visible.
        c.Block(Paper.Lit(0.04f), new(0, -5.4f, front - 0.2f), new(5, 5, 0.8f), 0.3f);
        c.Ball(glass.Lit(-0.1f), new(0, -6, front + 0.3f), new Vector3(1.2f, 1.2f, 0.4f));
        c.Rod(Dark, 0.15f, 0.15f, 0, new(-1.6f, -4, front + 0.3f), new(1.6f, -4, front + 0.3f));
        c.Bend(Cloth(new(214, 60, 56)), 0.2f, 0.2f, 0, new(1.4f, neck + 1.6f, 1), new(3, neck + 4, 2), new(3.6f, neck + 6, 2.4f));
        // Adding to neck goes downwards: the tag starts just above the thread's end at neck + 6.
        using (c.At(3.7f, neck + 5.6f, 2.5f, roll: -12))
            c.Cut(Paper, "M0 0L1.4 1L1.4 4L-1.4 4L-1.4 1Z", 0.4f, 0.15f);
    });

    /// <summary>Upside down, as clean ones stand.</summary>
    public static Sculpture Tumbler { get; } = new(c =>
        c.Turned(Glass(new(196, 216, 224)) with { Clear = 0.4f }, "M0 -8.4L2.8 -8.4L3.6 0L3.1 0L2.4 -7.6L0 -7.6Z", 0.2f));
}
