/*
 * Models the things that can be carried away from the shore and registers them as items. The room,
 * the near views and the item bar use the same sculptures, so a change here shows in all of them.
 * What is put together later is built from the same helpers as its pieces: Stick, Plate and
 * WingNut make the shovel, Tube and Cap the torch. That way a finished thing matches its parts.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level21;

public sealed partial class Level21Scene
{
    /// <summary>
    /// The turn belongs to the item only; the sculpture itself stays upright, and the views lay it
    /// down as they need.
    /// </summary>
    private void ShoreItems()
    {
        Item(Pole, ShoreFinds.Pole, turn: 42);
        Item(ToyCar, ShoreFinds.Car);
        Item(Blade, ShoreFinds.Blade, turn: -10);
        Item(Shovel, ShoreFinds.Shovel, turn: 42);
        Item(TorchBody, ShoreFinds.TorchBody, turn: 52);
        Item(Battery, ShoreFinds.Battery);
        Item(Torch, ShoreFinds.Torch, turn: 52);
        Item(Crowbar, ShoreFinds.Crowbar, turn: 40);
    }
}

/// <summary>What the sea and the guards have left on the shore, in clay: the same in its place, from near, and in the bar.</summary>
internal static class ShoreFinds
{
    public static readonly Material
        Driftwood = new(new(176, 170, 162), Grain.Wood, 1.2f), Rust = new(new(176, 98, 62), Grain.Stone, 0.7f, 0.7f, 0.15f), Salt = new(new(232, 230, 222), Grain.Stone, 0.5f, 0.6f),
        Tin = Glaze(new(58, 116, 186)), Iron = new(new(88, 104, 128), Grain.Metal, 1, 0.5f, 0.5f);

    /// <summary>Grey from the sea. Something was screwed on at its end.</summary>
    public static Sculpture Pole { get; } = new(c => Stick(c));

    /// <summary>It has been a rudder, and before that a shovel.</summary>
    public static Sculpture Blade { get; } = new(c => Plate(c));

    public static Sculpture Shovel { get; } = new(c =>
    {
        // Lifts the pole by 28, which brings its hole from -5 to -33, right by the stud of the
        // plate at -32. The nut goes to the same -32, so these numbers depend on each other.
        using (c.At(0, -28, 0))
            Stick(c);
        Plate(c);
        WingNut(c, new(0, -32, 3.4f));
    });

    /// <summary>
    /// Starts at the foot, y 0, and goes up to the crosspiece at -83. The hole for the blade is at
    /// the foot.
    /// </summary>
    private static void Stick(Clay c)
    {
        c.Bend(Driftwood, 2.5f, 2.2f, 0, new(0, 0, 0), new(0.6f, -26, 0), new(-0.5f, -54, 0), new(0.3f, -82, 0));
        c.Rod(Driftwood.Lit(0.1f), 2.4f, 2.4f, 0, new(-7, -83, 0), new(7.4f, -83, 0));
        c.Ball(Driftwood.Lit(-0.2f), new(1.6f, -47, 1.2f), new Vector3(1.6f, 2.4f, 1.4f));
        // Nodded by 90, the dark plug points at the viewer and reads as a hole through the wood.
        using (c.At(0, -5, 0, nod: 90))
            c.Turned(Driftwood.Lit(-0.6f), "M0 -3L1.1 -3L1.1 3L0 3Z", 0.1f);
        // Five shells in a zigzag, at x -0.7 and 0.5 by turns, each a little darker than the last.
        for (var i = 0; i < 5; i++)        // somebody tiny lives here
            c.Turned(c.At(i % 2 * 1.2f - 0.7f, -60 + i * 3.4f, 1.9f, nod: 90), Salt.Lit(-0.05f * i), "M0 0L1.5 0L0.7 -1.5L0 -1.5Z");
    }

    private static void Plate(Clay c)
    {
        c.Cut(Rust, "M0 2C-8 0 -12.6 -6 -12.6 -14L-12 -27C-8 -29 8 -29 12 -27L12.6 -14C12.6 -6 8 0 0 2Z", 1.8f, 0.6f);
        c.Rod(Rust.Lit(0.1f), 1, 3, 0.8f, new(0, -12, 0.8f), new(0, -27, 1), new(0, -36, 0.4f));
        foreach (var (x, y, size) in new[] { (-7f, -8f, 3f), (6, -21, 3.6f), (8, -10, 2), (-8, -22, 2) })
            c.Blush(Rust, Salt.Color.Fade(0.7f), new(x, y, 1), size);
        c.Ball(Iron.Lit(-0.4f), new(0, -32, 2), 1);
    }

    /// <summary>
    /// Size works around the given point, so a larger nut stays where it was put.
    /// </summary>
    public static void WingNut(Clay c, Vector3 at, float size = 1)
    {
        using var place = c.At(at.X, at.Y, at.Z, scale: size);
        c.Ball(Brass, default, new Vector3(1.8f, 1.8f, 1.4f));
        foreach (var side in AnimalParts.Sides)
            c.Ball(Brass, new(side * 3, -0.9f, 0.4f), new Vector3(2, 1.5f, 0.6f), join: 0.6f);
    }

    /// <summary>Red, and number 7.</summary>
    public static Sculpture Car { get; } = new(c =>
    {
        c.Put(Finds.ToyCar);
        c.Ball(Glaze(Cream), new(-1.4f, -5.6f, 4), new Vector3(2.1f, 2.1f, 0.5f));
        // Stands 0.6 before the middle of the cream disc, or the disc would swallow the figure.
        c.Raise(Dark, "7", new(-1.4f, -4.4f, 4.6f), 3.4f, 0.3f);
    });

    public static Sculpture Battery { get; } = new(c => c.Put(Finds.Battery));

    /// <summary>A tube of blue tin, and nothing in it.</summary>
    public static Sculpture TorchBody { get; } = new(c => Tube(c, isLit: false, cap: false));

    public static Sculpture Torch { get; } = new(c => Tube(c, isLit: true, cap: true));

    /// <param name="cap">It is screwed shut.</param>
    public static void Tube(Clay c, bool isLit, bool cap)
    {
        // The tube stands on its open end, with the glass at the top near -23. Light and cap are
        // chosen separately, but the two sculptures above set both or neither.
        c.Turned(Tin, "M0 0L3 0L3 -15L0 -15Z", 0.3f);
        if (cap)
            Cap(c);
        else
            c.Turned(Dark, "M0 1L2.4 1L2.4 -3L0 -3Z", 0.1f, cut: true);
        c.Turned(Steel, "M0 -15L3.2 -15L5.4 -19L5.4 -22L0 -22Z", 0.4f);
        c.Hoop(Brass, -15, 3.2f, 0.5f);
        // A lit torch swaps the glass for a material that glows by itself.
        c.Turned(isLit ? new(new(255, 226, 140), Grain.None) { Glow = 1 } : Glass(new(206, 216, 214)), "M0 -21.4L4.6 -21.4L3.8 -22.8L0 -23.2Z", 0.3f);
        c.Block(Steel, new(0, -10, 3), new(1.8f, 4.6f, 0.8f), 0.3f);
        // The switch slides from -9 to -11, towards the lamp, and stays on its plate, which
        // reaches from -7.7 to -12.3.
        c.Ball(Glaze(Red), new(0, isLit ? -11 : -9, 3.6f), new Vector3(0.8f, 1.1f, 0.6f));
    }

    /// <summary>
    /// TorchPanel makes a sculpture straight from this method, so it has to go on taking a Clay and
    /// nothing else.
    /// </summary>
    public static void Cap(Clay c)
    {
        c.Turned(Steel, "M0 3L2.2 3L3.3 2L3.3 -1L0 -1Z", 0.3f);
        // 3.3 is also the widest radius of the outline above, which puts the knobs on the rim.
        foreach (var side in Circle(10, 3.3f, 0.4f))
            c.Ball(Steel.Lit(0.16f), side, 0.45f);
    }

    /// <summary>Bent at one end, split at the other. It still has sand on it.</summary>
    public static Sculpture Crowbar { get; } = new(c =>
    {
        c.Bend(Iron, 1.7f, 1.7f, 0, new(0, 0, 0), new(0, -30, 0), new(0, -50, 0), new(2, -57, 0), new(8, -58, 0), new(12, -53, 0));
        c.Cut(Iron, "M8.6 -55L13.8 -54L16 -47L13.4 -48.4L11.6 -47.4L9 -49Z", 3, 0.4f);
        c.Cut(Iron, "M-1.6 -3L1.6 -3L2.4 5L0.6 5.4L0 2L-0.6 5.4L-2.4 5Z", 2.4f, 0.4f);
        // At 1.95 the paint stands 0.25 outside the iron; at the same 1.7 it would not show
        // cleanly.
        c.Rod(Glaze(new(214, 74, 58)), 1.95f, 1.95f, 0, new(0, -12, 0), new(0, -32, 0));
        for (var i = 0; i < 7; i++)
            c.Ball(ShoreClay.Sand, new(MathF.Sin(i * 2.2f) * 1.4f, -4 - i * 6.4f, 1.4f), 0.5f);
    });

    /// <summary>
    /// The caller's At has already moved the clay before this runs, since arguments are worked out
    /// first. The method takes over that place and gives it back afterwards, so the caller must not
    /// dispose of it.
    /// </summary>
    private static void Turned(this Clay c, Clay.Restore place, Material m, string outline)
    {
        using (place)
            c.Turned(m, outline, 0.2f);
    }
}
