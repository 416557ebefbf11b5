/*
 * Keeps the materials and small models that several of the level's pictures use: a sheet of paper
 * for a hand, a broom, an iron door and a set of collars. Door and collars take a flag, and Story
 * makes task icons from both states, so the two must stay recognisable as one thing.
 */
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level24;

/// <summary>What the films share, and what stands on the telephone.</summary>
internal static class StoryClay
{
    public static readonly Material Stone = new(new(104, 112, 160), Grain.Stone, 1, 0.6f), Cream = new(new(222, 204, 166), Grain.Plaster, 1, 0.4f),
        Ink = new(new(62, 82, 146), Grain.Wood, 1, 0.4f), Green = new(new(112, 142, 118), Grain.Wood, 1, 0.4f);

    /// <summary>Four lines. He has read it to the end.</summary>
    public static void Recipe(Clay c, Pose pose)
    {
        // The sheet is placed from the fist of the pose it is given, so it follows when a figure's
        // hands are moved.
        var hand = pose.Fist(1);
        using var sheet = c.At(hand.X - 3, hand.Y - 6, hand.Z + 4, 20, 14, -8);
        c.Block(Makings.Paper.Lit(0.08f), default, new(16, 21, 0.7f), 0.3f);
        // Odd lines stop at 2 instead of 5, like written ones, and the last is raspberry.
        for (var i = 0; i < 4; i++)
            c.Rod(i == 3 ? LabClay.Raspberry : Makings.Dark, 0.5f, 0.5f, 0, new(-5, -6 + i * 4, 0.6f), new(5 - i % 2 * 3, -6 + i * 4, 0.6f));
    }

    /// <summary>As tall as whoever hides behind it.</summary>
    public static Sculpture Broom(Material ribbon) => new(c =>
    {
        c.Rod(Material.Oak.Lit(0.1f), 1.5f, 1.5f, 0, new(0, -26, 0), new(0, -158, 0));
        c.Garment(new(new(222, 178, 96), Grain.Cloth), 1.6f, 0, (new(0, -30, 0), 3, 3), (new(0, -22, 0), 8, 5), (new(0, 0, 0), 13, 6));
        c.Rod(ribbon, 1.1f, 1.1f, 0, new(-7, -20, 5), new(7, -20, 5));
    });

    public static Sculpture IronDoor(bool isOpen) => new(c =>
    {
        c.Block(LabClay.Indigo, new(0, -50, -3), new(66, 102, 8), 3);
        if (isOpen)
            c.Block(new(new(120, 246, 210), Grain.None) { Glow = 0.6f }, new(0, -47, 1.4f), new(50, 92, 1), 1);
        // The origin moves to the left edge and the leaf is built from there, so it turns by 66
        // about its hinge. The glowing plate behind it has the leaf's size and is made for the
        // open door alone.
        using var leaf = c.At(-25, 0, 3, isOpen ? -66 : 0);
        c.Block(LabClay.Plate, new(25, -47, 0), new(50, 92, 6), 2);
        foreach (var y in new[] { -84f, -10 })
            for (var i = 0; i < 4; i++)
                c.Ball(LabClay.Plate.Lit(0.2f), new(7 + i * 12, y, 3), 1.8f);
        c.Block(Makings.Brass, new(40, -46, 3), new(10, 18, 2), 1.4f);
        c.Ball(LabClay.Soot, new(40, -46, 4), new System.Numerics.Vector3(1.6f, 2.4f, 0.8f));
    });

    /// <summary>One, one, one and eight: somebody has measured arms.</summary>
    public static Sculpture Collars(bool areOpen) => new(c =>
    {
        // The index goes along as the number that varies tilt and brass. The eight small collars
        // count from 0 again.
        foreach (var (i, (x, y, size)) in new[] { (-24f, -20f, 17f), (15, -17, 14), (40, -11, 8) }.Index())
            Collar(c, x, y, size, areOpen, i);
        for (var i = 0; i < 8; i++)
            Collar(c, i * 11.4f - 42, -48 + i % 2 * 4, 5.2f, areOpen, i);
    });

    private static void Collar(Clay c, float x, float y, float size, bool isOpen, int number)
    {
        // Gives neighbours a different turn and roll without chance: numbers 0, 1 and 2 roll by
        // -15, 2 and -11.
        using var there = c.At(x, y, 0, number % 3 * 10 - 10, 0, number * 17 % 30 - 15);
        var count = 20;
        // Twenty steps need 21 points. Closed, the last falls on the first at the top. Open, the
        // ring runs from 0.5 to Tau - 0.5 and leaves a gap of one radian there.
        c.Rod(Makings.Brass.Lit(number % 2 * 0.06f), size * 0.2f, size * 0.2f, 0, [.. Enumerable.Range(0, count + 1).Select(i => MathF.SinCos((isOpen ? 0.5f : 0) + i * (MathF.Tau - (isOpen ? 1 : 0)) / count)).Select(at => new System.Numerics.Vector3(at.Sin * size, -at.Cos * size, 0))]);
        // The open collar's light sits on the first end of the ring: sin 0.5 is 0.48 and cos 0.5
        // is 0.88. Change the gap and these must change too. Closed, it sits at the top.
        c.Ball(isOpen ? new Material(new(120, 246, 150), Grain.None) { Glow = 0.7f } : new Material(new(255, 90, 90), Grain.None) { Glow = 0.5f }, isOpen ? new(size * 0.48f, -size * 0.88f, size * 0.1f) : new(0, -size, size * 0.16f), size * 0.27f);
    }
}
