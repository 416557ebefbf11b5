/*
 * Models workshop and garage objects as static properties, each holding one Sculpture made from a
 * recipe that adds shapes to the surface c. Height runs negative: y = 0 is the ground and a lower
 * number is higher up, while a larger z lies nearer the viewer. A call to At moves and turns the
 * frame for the shapes that follow until it is disposed, so the reach of a using decides what it
 * carries. Positions are matched by hand, so moving one part means checking whatever touches it.
 */
using System.Numerics;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Kit;

/// <summary>Things to search for from workshop and garage.</summary>
public static partial class Finds
{
    public static Sculpture Saw { get; } = new(c =>
    {
        // Seventeen teeth, two units apart, run from right to left: i = 0 gives L35 0L34 -1.9 and
        // i = 16 gives L3 0L2 -1.9. The path then leaves for 0 -1.9, so a new count or pitch must
        // still end right of x = 0.
        var teeth = string.Concat(Enumerable.Range(0, 17).Select(i => $"L{35 - i * 2} 0L{34 - i * 2} -1.9"));
        c.Cut(Steel, $"M0 -12L36 -6L36 -1.9{teeth}L0 -1.9Z", 0.5f, 0.1f);
        c.Cut(Oak.Lit(0.08f),
            "M4 -13L3 -9L5 -5L3 -1C-1 0.4 -6 0 -9 -1.6C-12 -3 -13 -6 -12 -9C-11 -12 -9 -15 -5 -15.6C-2 -16 2 -15 4 -13Z M-1 " +
            "-11.6C-4 -13.4 -7.4 -12 -8.4 -9C-9.4 -6 -8 -3.8 -5 -3.4C-3 -3.2 -1.4 -3.8 -0.6 -4.6C-2 -6.6 -2.2 -9.4 -1 -11.6Z",
            2.2f, 0.6f);
        foreach (var y in new[] { -11, -3.4f })
            c.Ball(Brass, new(1.8f, y, 1), new Vector3(0.9f, 0.9f, 0.4f));
        c.Blush(Steel, new(186, 104, 62, 170), new(29, -5, 0), 7);
    });

    public static Sculpture Screwdriver { get; } = new(c =>
    {
        var grip = Glass(new(226, 118, 36));
        c.Turned(grip, "M0 0L1.7 0C2.7 -1 2.7 -7 1.9 -8.6L1.3 -10L0 -10Z", 0.4f);
        foreach (var at in Circle(7, 2.5f, 0))
            c.Rod(grip, 0.5f, 0.5f, 0.1f, at + new Vector3(0, -2, 0), at + new Vector3(0, -7, 0));
        c.Turned(Brass, "M0 -10L1.2 -10L1 -11.4L0 -11.4Z", 0.25f);
        c.Rod(Steel, 0.65f, 0.65f, 0, new(0, -11, 0), new(0, -21, 0));
        using (c.At(0, -21, 0))
            c.Cut(Steel, "M-0.6 0.6L0.6 0.6L1.2 -1.4L0.9 -3.2L-0.9 -3.2L-1.2 -1.4Z", 0.8f, 0.2f);
        c.Chips(Glaze(Sky), 0.55f, new(0, -5, 0), new(0.5f, -0.5f, 1), new(-0.6f, 0.4f, 1), new(0.2f, 0.9f, 1));
    });

    public static Sculpture OilCan { get; } = new(c =>
    {
        var paint = Glaze(Teal);
        c.Turned(paint, "M0 0L6.4 0L6.6 -5C6 -8 2 -9 1.4 -12L0 -12Z", 0.3f);
        c.Hoop(Brass, -5.2f, 6.7f, 0.4f);
        c.Hoop(Brass, -0.4f, 6.5f, 0.4f);
        c.Bend(Brass, 1.2f, 0.35f, 0, new(0, -11, 0), new(1, -16, 0), new(6, -21, 0), new(14, -24, 0));
        c.Bend(paint, 0.7f, 0.7f, 0, new(-1, -11, 0), new(-7, -13, 0), new(-10.4f, -8, 0), new(-6.6f, -3, 0));
        c.Turned(Brass, "M0 -11.6L1.9 -11.6L1.6 -13.4L0 -13.4Z", 0.25f);
        // The drop hangs from the spout: its top is at -22.6 - 1.1 = -23.7, just inside the
        // spout's underside at -24 + 0.35 = -23.65.
        c.Ball(Glass(new(190, 120, 30)), new(14.3f, -22.6f, 0), new Vector3(0.7f, 1.1f, 0.7f));
        c.Blush(paint, new(120, 66, 40, 190), new(-4, -2, 5), 3.4f);
    });

    public static Sculpture Clamp { get; } = new(c =>
    {
        var paint = Glaze(Red);
        c.Rod(paint, 1.3f, 1.3f, 0, new(3, -19, 0), new(-6, -19, 0), new(-7.4f, -17, 0), new(-7.4f, -5, 0), new(-6, -3, 0),
            new(3, -3, 0));
        c.Chips(Steel, 0.8f, new(-7, -11, 0), new(0, 0.6f, 1), new(0.1f, -3, 1), new(0, 4, 1));
        // From here the parts form a stack that must stay in contact: the upper pad ends at -16,
        // the two boards span -16.15 to -14.65 and -14.55 to -13.05, and the lower pad starts at
        // -13.1. The white glue begins in the 0.1 gap between the boards.
        c.Ball(Steel, new(3.4f, -17, 0), new Vector3(2, 1, 2));
        c.Block(Oak, new(4, -15.4f, 0.6f), new(11, 1.5f, 7), 0.3f);            // the glue must dry
        c.Block(Oak.Lit(0.25f), new(4.4f, -13.8f, 0.4f), new(11, 1.5f, 7), 0.3f);
        c.Bend(White, 0.4f, 0.6f, 0, new(6.4f, -14.6f, 4), new(6.6f, -13, 4.3f), new(6.6f, -11.6f, 4.2f));
        c.Ball(paint, new(3.4f, -3, 0), 2);
        c.Rod(Steel, 0.8f, 0.8f, 0, new(3.4f, -12, 0), new(3.4f, 5, 0));
        // The thread is fourteen separate hoops at y -11 to 2, not a spiral. The last argument
        // shifts them to x 3.4, so it must follow the screw if that moves.
        for (var i = 0; i < 14; i++)
            c.Hoop(Steel, -11 + i, 0.85f, 0.3f, 3.4f);
        c.Ball(Steel, new(3.4f, -12.2f, 0), new Vector3(2, 0.9f, 2));
        c.Rod(Brass, 0.5f, 0.5f, 0, new(-0.6f, 4.8f, 0), new(7.4f, 4.8f, 0));
        c.Ball(Brass, new(-0.8f, 4.8f, 0), 0.9f);
        c.Ball(Brass, new(7.6f, 4.8f, 0), 0.9f);
    });

    public static Sculpture Gear { get; } = new(c =>
    {
        // This frame stays open to the end of the recipe, so everything below is placed around the
        // wheel's centre. At -8 with an outer radius of 7.9, the rim clears the ground by 0.1.
        using var up = c.At(0, -8, 0);
        c.Cut(Brass, Cog(12, 6.2f, 7.9f), 2, 0.3f);
        // Five windows, 72 degrees apart, leave the spokes between them. The cutter is 4 deep
        // against a wheel 2 thick, so it comes out through both faces.
        foreach (var i in Enumerable.Range(0, 5))
            using (c.At(0, 0, 0, roll: i * 72))
                c.Cut(Brass, "M-1.3 -2.6L1.3 -2.6L2.4 -4.6C1 -5.4 -1 -5.4 -2.4 -4.6Z", 4, 0.2f, cut: true);
        using (c.At(0, 0, 0, 0, 90))
            c.Turned(Brass.Lit(-0.15f), "M1 -1.8L2 -1.8L2 1.8L1 1.8Z", 0.25f);
        c.Ball(Dark, new(0, 0, 0.6f), 0.9f);
        using (c.At(0, 0, 0, roll: 60))          // a false tooth
            c.Cut(Walnut, "M-1.5 -5.9L-1.2 -8.1L1.2 -8.1L1.5 -5.9Z", 2.5f, 0.25f);
    });

    public static Sculpture Vice { get; } = new(c =>
    {
        var paint = Glaze(Teal);
        c.Turned(paint, "M0 0L7 0L6.4 -2L0 -2Z", 0.4f);
        c.Block(paint, new(0, -5, 0), new(6, 7, 6), 1);
        c.Block(paint, new(-3.6f, -11, 0), new(5, 8, 9), 0.9f);
        c.Block(paint, new(6.4f, -11, 0), new(4, 8, 9), 0.9f);
        c.Block(Steel, new(2, -8, 0), new(14, 2.6f, 3), 0.4f);
        // The jaw faces leave a gap from -0.4 to 3.7. The walnut at x 1.7 with a half-width of 2.1
        // spans -0.4 to 3.8, so it touches both; opening the vice means resizing the nut too.
        c.Block(Steel, new(-0.9f, -13.4f, 0), new(1, 3.4f, 8.6f), 0.2f);
        c.Block(Steel, new(4.2f, -13.4f, 0), new(1, 3.4f, 8.6f), 0.2f);
        c.Rod(Steel, 0.9f, 0.9f, 0, new(8, -9, 0), new(13, -9, 0));
        c.Rod(Steel, 0.5f, 0.5f, 0, new(12.4f, -13.4f, 2), new(12.4f, -4.4f, -2));
        c.Ball(Glaze(Red), new(12.4f, -13.6f, 2.1f), 1);
        c.Ball(Glaze(Red), new(12.4f, -4.2f, -2.1f), 1);
        // A walnut for the joiner.
        c.Ball(new(new(190, 132, 78), Grain.Stone, 1, 1), new(1.7f, -14.6f, 0.6f), new Vector3(2.1f, 2.5f, 2.2f));
        using (c.At(1.7f, -14.6f, 0.6f, 90))
            c.Ring(Walnut, default, 2.3f, 0.25f);
        c.Chips(Steel, 0.6f, new(-3.6f, -10, 0), new(-0.4f, 0.4f, 1), new(0.2f, -0.3f, 1));
    });

    public static Sculpture Plane { get; } = new(c =>
    {
        c.Block(Oak, new(0, -2.8f, 0), new(25, 5.4f, 6), 0.5f);
        c.Block(Steel, new(0, -0.3f, 0), new(25.4f, 0.6f, 6.2f), 0.2f);
        c.Bend(Walnut, 1.5f, 1.1f, 0, new(-9, -5, 0), new(-8, -8, 0), new(-9.6f, -11, 0), new(-12, -12, 0));
        using (c.At(9, -5, 0))
            c.Turned(Walnut, "M0 0L1.4 0L1 -1.4C2.6 -2.6 2.2 -4.6 0 -4.8Z", 0.3f);
        using (c.At(-0.6f, -7, 0, roll: -34))
            c.Block(Steel, default, new(0.8f, 9, 4.2f), 0.2f);
        // Blade and wedge share one slant. Shifted by 1.2, they lie 1.2 x cos 34 = 0.99 apart
        // across it, against half-thicknesses of 0.4 and 0.6, so they just meet.
        using (c.At(0.6f, -7, 0, roll: -34))
            c.Block(Walnut, default, new(1.2f, 6, 3.6f), 0.4f);
        // The shaving is a spiral round (3, -8.6): fifteen points, 0.62 radians apart, whose
        // radius shrinks from 3.1 to 0.72 over about 1.4 turns. The sine is subtracted because up
        // is negative. ToArray fixes the points once for the four strands that reuse them.
        var curl = Enumerable.Range(0, 15).Select(i => (Turn: i * 0.62f, Off: 3.1f - i * 0.17f))
            .Select(at => new Vector3(3 + MathF.Cos(at.Turn) * at.Off, -8.6f - MathF.Sin(at.Turn) * at.Off, 0)).ToArray();
        foreach (var z in new[] { -1.2f, -0.4f, 0.4f, 1.2f })
            c.Rod(Oak.Lit(0.4f), 0.45f, 0.4f, z < -1 ? 0 : 0.2f, [.. curl.Select(at => at + new Vector3(0, 0, z))]);
    });

    public static Sculpture TapeMeasure { get; } = new(c =>
    {
        using (c.At(0, -5, 0, 0, 90))
        {
            c.Turned(Hide, "M0 -1.6L4.6 -1.6L4.6 1.6L0 1.6Z", 0.5f);
            c.Turned(Brass, "M4.4 -2.1L5.1 -2.1L5.1 -1.7L4.4 -1.7Z", 0.2f);
            c.Turned(Brass, "M0 -2.1L1.5 -2.1L1.2 -3L0 -3Z", 0.2f);
        }
        c.Rod(Brass, 0.35f, 0.35f, 0, new(0, -5, 3), new(2.8f, -6.8f, 3));
        c.Ball(Brass, new(2.8f, -6.8f, 3.5f), 0.7f);
        c.Block(Cloth(Mustard).Lit(0.15f), new(9, -0.5f, 0), new(15, 0.35f, 2.6f), 0.1f);
        for (var i = 0; i < 7; i++)
            c.Block(Dark, new(4.6f + i * 1.8f, -0.7f, 0.5f), new(0.35f, 0.3f, i % 2 == 0 ? 1.8f : 1), 0.05f);
        c.Block(Brass, new(16.6f, -0.8f, 0), new(0.7f, 1.6f, 2.9f), 0.2f);
    });

    public static Sculpture Torch { get; } = new(c =>
    {
        using var lying = c.At(0, -4.2f, 0, -34, 0, 90);
        // The outer frame lays the torch on its side, 4.2 up because the lamp head has a radius of
        // 4. This shift therefore runs along the torch's own axis: the body spans 1.2 to -18.6,
        // and adding 9 centres it near the pivot, at 10.2 to -9.6.
        using (c.At(0, 9, 0))
        {
            c.Turned(Glaze(Navy), "M0 0L2 0L2.2 -12L0 -12Z", 0.4f);
            c.Turned(Steel, "M0 1.2L1.6 1.2L2.4 0L2.4 -1L0 -1Z", 0.25f);
            c.Turned(Steel, "M0 -12L2.4 -12L4 -16L4 -18.6L3.4 -18.6L3.2 -17.6L0 -17.6Z", 0.3f);
            c.Ball(Glaze(new(255, 222, 128)), new(0, -18, 0), new Vector3(3.3f, 1.1f, 3.3f));
            foreach (var y in new[] { -2.6f, -3.6f, -4.6f })
                c.Hoop(Steel, y, 2.4f, 0.22f);
            c.Block(Steel, new(-2.5f, -9, 0), new(0.6f, 4, 1.6f), 0.2f);
            c.Ball(Glaze(Red), new(-3, -9.4f, 0), new Vector3(0.6f, 1, 0.7f));
        }
    });

    public static Sculpture Toolbox { get; } = new(c =>
    {
        var paint = Glaze(Red);
        c.Block(paint, new(0, -6, 0), new(32, 12, 14), 0.9f);
        // Hollows the box from its top at -12 down to -10, leaving walls 1.5 thick. It comes
        // before the tools because they pass through this space; they start at y -8 to -10, at or
        // below the floor, so they look rooted in the box.
        c.Block(Dark, new(0, -12, 0), new(29, 4, 11), 0.2f, cut: true);
        c.Block(paint.Lit(-0.2f), new(0, -8.4f, 0), new(32.5f, 0.7f, 14.5f), 0.3f);
        foreach (var side in new[] { -1, 1 })
        {
            c.Block(paint.Lit(-0.15f), new(side * 15.2f, -15, 0), new(1, 9, 5), 0.4f);
            c.Block(Brass, new(side * 9, -8.4f, 7.3f), new(2.6f, 3.4f, 0.8f), 0.3f);
        }
        c.Rod(Oak, 1.1f, 1.1f, 0, new(-16.4f, -18, 0), new(16.4f, -18, 0));
        c.Rod(Oak, 0.9f, 1.1f, 0, new(-7, -8, 3), new(-10, -19, 4));
        c.Block(Steel, new(-10.4f, -20, 4.1f), new(8, 2.6f, 2.6f), 0.5f);
        c.Rod(Glass(new(214, 112, 36)), 1.5f, 1.3f, 0, new(4, -10, 2), new(5.4f, -15, 3));
        c.Rod(Steel, 0.8f, 0.8f, 0, new(9, -9, 0), new(11, -14.6f, 3));
        c.Ring(Steel, new(11.4f, -15.8f, 3), 1.3f, 0.6f, join: 0.3f);
        c.Chips(Steel, 0.8f, new(0, -4, 0), new(-1.6f, 0.3f, 1), new(0.6f, 0.2f, 1), new(1.7f, -0.1f, 1), new(-0.3f, 0.35f, 1));
    });

    public static Sculpture LightBulb { get; } = new(c =>
    {
        c.Turned(Dark, "M0 0L0.8 0L1.4 -0.8L0 -0.8Z", 0.2f);
        for (var i = 0; i < 4; i++)
            c.Hoop(Brass, -1.3f - i * 0.7f, 1.3f, 0.42f);
        c.Turned(Brass, "M0 -0.8L1.2 -0.8L1.4 -4L0 -4Z", 0.2f);
        c.Turned(Glass(new(250, 222, 150)), "M0 -4L1.4 -4C1.6 -5.4 3.4 -6.6 3.4 -9C3.4 -11.4 1.6 -12.6 0 -12.6Z", 0.2f);
    });

    public static Sculpture Hammer { get; } = new(c =>
    {
        c.Rod(Oak.Lit(0.1f), 1.5f, 1.1f, 0, new(0, -1.4f, 0), new(0, -9, 0), new(0, -22, 0));
        c.Rod(Glaze(Red), 1.7f, 1.6f, 0, new(0, -1.4f, 0), new(0, -8, 0));
        c.Block(Steel, new(0, -24, 0), new(5, 3.6f, 3.4f), 0.6f);
        using (c.At(2, -24, 0, roll: 90))
            c.Turned(Steel, "M0 0L1.4 0L1.4 -2L2.3 -2.6L2.3 -4.4L0 -4.4Z", 0.3f);
        // The two claws merge at the root, where each has a radius of 1.2 and is only 0.6 off
        // centre. They part at the tips, where 1.4 - 0.5 leaves 0.9 clear on each side.
        foreach (var side in new[] { -1, 1 })
            c.Bend(Steel, 1.2f, 0.5f, 0, new(-2, -24, side * 0.6f), new(-5, -24.4f, side * 1.1f), new(-8, -21.6f, side * 1.4f));
        c.Block(Oak, new(0, -26, 0), new(1.8f, 1, 1.4f), 0.2f);
        for (var i = 0; i < 4; i++)          // somebody's thumb has the other half
            c.Hoop(new(new(240, 196, 160), Grain.None), -14.6f - i * 0.6f, 1.25f, 0.35f);
    });

    /// <summary>The big wheel turns the small one.</summary>
    public static Sculpture HandDrill { get; } = new(c =>
    {
        var steel = Steel.Lit(0.1f);
        c.Rod(steel, 0.5f, 0.9f, 0, new(0, -0.6f, 0), new(0, -9, 0));
        for (var i = 0; i < 5; i++)
            using (c.At(0, -2 - i * 1.4f, 0, 0, 74, 14))
                c.Ring(steel.Lit(0.16f), default, 0.9f, 0.26f);
        c.Turned(Brass, "M0 -8.6L1.8 -9L2.5 -13L1.6 -15L0 -15Z", 0.3f);
        c.Rod(Dark, 1.1f, 1.1f, 0, new(0, -14, 0), new(0, -34, 0));
        c.Cut(Glaze(new(206, 70, 62)), "M-1.8 -17L1.8 -17L1.8 -31L-1.8 -31Z", 2.6f, 0.5f);
        // The wheel hangs in front of the frame, whose face is at z 1.3, as its own back is at 2.4
        // - 0.6 = 1.8. Crank and grip share this origin, so they move with it.
        using (c.At(0, -23, 2.4f))
        {
            c.Cut(Brass, Cog(26, 6.2f, 7, 0.22f), 1.2f, 0.2f);
            c.Ball(Brass.Lit(0.12f), new(0, 0, 0.8f), 1.6f);
            c.Rod(steel, 0.8f, 0.7f, 0, new(0, 0, 1.2f), new(9.4f, 3, 1.4f));
            c.Rod(Oak.Lit(0.1f), 1.5f, 1.5f, 0, new(9.4f, 3, 1.6f), new(9.4f, 3, 6.4f));
        }
        c.Turned(Oak.Lit(0.1f), "M0 -33L1.7 -33L3.4 -39L3 -44L0 -45.6Z", 0.8f);
    });

    /// <summary>Soft: a hand has tried it.</summary>
    public static Sculpture LumpOfClay { get; } = new Sculpture(c =>
    {
        Material clay = new(new(196, 112, 78), Grain.Stone, 1, 0.5f), pressed = clay.Lit(-0.4f);
        c.Block(clay, new(0, -7.4f, 0), new(16, 15, 7), 3.2f);
        c.Ball(clay, new(-5, -4, -0.4f), new Vector3(5, 4.4f, 3.4f), join: 2);
        c.Ball(clay, new(6, -6, -0.4f), new Vector3(3.4f, 5, 3.2f), join: 2);
        c.Ball(clay, new(3, -12.6f, -0.4f), new Vector3(4.4f, 3.4f, 3), join: 2);
        // The handprint is centred at z 3.6, just proud of the block's face at 3.5, so the palm,
        // 1.3 deep, sinks in by 1.2.
        c.Ball(pressed, new(0.6f, -5, 3.6f), new Vector3(2.9f, 2.9f, 1.3f), cut: true);
        // Each groove runs from the palm through a knuckle point to a fingertip. The first four go
        // upwards, the last goes sideways as the thumb. The fingertip is passed twice, as the
        // third and fourth points.
        foreach (var (x, y, toX, toY) in new[] { (-1.1f, -6.4f, -2.6f, -10.8f), (0, -7, -0.4f, -12.2f), (1.3f, -7, 1.8f, -12), (2.4f, -6.4f, 4, -10.6f), (-1, -4, -4.6f, -6.6f) })
            c.Groove(pressed, 0.95f, new(0.6f, -5, 3.6f), new(x, y, 3.6f), new(toX, toY, 3.6f), new(toX, toY, 3.6f));
    }).Seen(-6, 8);
}
