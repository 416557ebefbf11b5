/*
 * Models a small flask with a face, in several moods. Awake and Tired both start with Flask, add
 * the stopper unless it is open, and then set a face on the front of the glass; colour and glow of
 * the brew do the rest. The ready-made flasks are built once, while WithTea builds a new one at
 * each call.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Common;

/// <summary>The flask that all are after. It was mixed in Dorric's cellar, wide awake; a drop that was taken makes it cloudy, one that was given gold.</summary>
internal static class WakingDrops
{
    public static readonly Material Clear = new(new(198, 224, 226), Grain.None, 1, 0, 1) { Clear = 0.72f };

    /// <summary>
    /// Stands above Raspberry because static fields are set in the order of the text, and Awake is
    /// handed this value while that happens.
    /// </summary>
    private static readonly Material Fresh = new(new SKColor(222, 48, 104).Lit(0.06f), Grain.None, 1, 0, 0.8f) { Glow = 0.5f };

    private static readonly Material Snow = Glaze(new(236, 234, 228)), Black = new(new(52, 40, 40), Grain.Stone, 1, 0.6f);

    /// <summary>All five senses in one bulb: raspberry red.</summary>
    public static Sculpture Raspberry { get; } = Awake(Fresh);

    /// <summary>Something is to go in.</summary>
    public static Sculpture RaspberryOpen { get; } = Awake(Fresh, isOpen: true);

    /// <summary>Still hopeful.</summary>
    /// <param name="stirred">From 0 to 1.</param>
    public static Sculpture WithTea(float stirred) => Awake(new(new((byte)(232 + stirred * 14), (byte)(78 + stirred * 52), (byte)(90 - stirred * 34)), Grain.None, 1, 0, 0.8f) { Glow = 0.5f + stirred * 0.2f }, isOpen: true);

    public static Sculpture Cloudy { get; } = Tired(isOpen: false);

    public static Sculpture CloudyOpen { get; } = Tired(isOpen: true);

    /// <summary>It has swallowed something that nobody gave. It would rather lie down.</summary>
    private static Sculpture Tired(bool isOpen) => new(c =>
    {
        Flask(c, new Material(new(150, 140, 160), Grain.None, 1, 0, 0.6f) { Glow = 0.14f });
        if (!isOpen)
            Stopper(c);
        foreach (var side in AnimalParts.Sides)
        {
            c.Ball(Snow.Lit(-0.1f), new(side * 2.4f, -6.4f, 6.3f), new Vector3(1.9f, 1.9f, 0.9f));
            c.Ball(Black, new(side * 2.3f, -5.7f, 7.1f), new Vector3(0.9f, 0.8f, 0.4f));
            // The lid spans y -8.6 to -6.4 before its tilt, which is the upper half of the eye
            // below it. Multiplying the tilt by side makes the two lids mirror each other.
            using (c.At(side * 2.4f, -7.5f, 6.9f, 0, 0, side * 14))
                c.Ball(Glaze(new(176, 164, 186)), default, new Vector3(2.2f, 1.1f, 0.8f));
        }
        c.Bend(Black, 0.3f, 0.3f, 0, new(-1.5f, -2.4f, 7.1f), new(-0.5f, -3, 7.3f), new(0.6f, -2.6f, 7.3f), new(1.5f, -3, 7.1f));
    });

    /// <summary>Somebody has asked, and somebody has given.</summary>
    public static Sculpture Gold { get; } = Awake(new(new(255, 202, 74), Grain.None, 1, 0, 0.8f) { Glow = 0.9f }, isGlad: true);

    /// <summary>Round, with anything in it.</summary>
    public static void Flask(Clay c, Material? brew)
    {
        // Without a brew the flask stays empty. The outline of the brew keeps inside that of the
        // glass and ends at -9.2, well below the neck.
        if (brew is not null)
            c.Turned(brew, "M0 -0.5L3 -0.5C6.9 -1.4 7 -7 6 -9.2L0 -9.2Z", 0.3f);
        c.Turned(Clear, "M0 0L3.2 0C8 -1 8.2 -9.6 4.2 -12C2.5 -13 2.2 -13.6 2.2 -15L2.2 -18L0 -18Z", 0.4f);
        c.Hoop(Clear with { Clear = 0.3f }, -18, 2.4f, 0.5f);
        c.Bend(Glaze(new(232, 230, 222)), 0.28f, 0.2f, 0, new(-4.6f, -9.6f, 4.6f), new(-5.8f, -7.4f, 4.4f), new(-6.1f, -5.2f, 4.2f));
    }

    /// <summary>
    /// It goes 2 deep into the neck, whose rim is at -18. There it is about 2.1 in radius and the
    /// neck 2.2, so it fits without cutting through the glass.
    /// </summary>
    private static void Stopper(Clay c) => c.Turned(Cork, "M0 -16L1.8 -16L2.5 -20.4L0 -20.4Z", 0.4f);

    private static Sculpture Awake(Material brew, bool isGlad = false, bool isOpen = false) => new(c =>
    {
        Flask(c, brew);
        if (!isOpen)
            Stopper(c);
        foreach (var side in AnimalParts.Sides)
        {
            c.Ball(Snow, new(side * 2.4f, -6.6f, 6.3f), new Vector3(1.9f, 2.2f, 0.9f));
            c.Ball(Black, new(side * 2.2f, -6.4f, 7.1f), new Vector3(0.9f, 1.1f, 0.4f));
            // The glint is shifted by -0.4 on both eyes, not mirrored by side, so that both seem
            // to catch the same light.
            c.Ball(Snow, new(side * 2.2f - 0.4f, -6.9f, 7.5f), 0.3f);
        }
        if (isGlad)
            using (c.At(0, -3.7f, 7.1f, 0, 8))
                c.Cut(Black, "M-2.2 0L2.2 0C2 1.9 -2 1.9 -2.2 0Z", 0.7f, 0.2f);
        else
            c.Bend(Black, 0.3f, 0.3f, 0, new(-1.4f, -3.2f, 7.2f), new(0, -2.5f, 7.2f), new(1.4f, -3.2f, 7.2f));
    });
}
