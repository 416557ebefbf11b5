/*
 * Models the furniture of the cloakroom as sculptures, each built around its own origin, with up
 * as negative y. Fixed pieces are properties made once, while Safe, Bag and Mirror build a new one
 * for the state asked for, and Rail one for the reach of its arms. The bag borrows velvet and
 * umbrellas from ClaspBoard, and the stand reads CloakroomRoom.HandlesUp, the same list that gives
 * that board its answer. HatBox is modelled at the height of the seat's top, so it belongs where
 * Seat is put.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level11;

/// <summary>What stands and hangs about in the cloakroom.</summary>
internal static class CloakroomPieces
{
    private static readonly int[] Sides = [-1, 1];

    private static readonly Material Brass = Material.Brass, Steel = Material.Steel, Wood = Material.Mahogany.Of(new(132, 72, 74)),
        Iron = new(new(112, 106, 130), Grain.Metal, 1, 0.5f, 0.2f), Leather = Material.Leather.Of(new(134, 84, 176)) with { Strength = 0.3f };

    /// <summary>Its knob is worn bright.</summary>
    public static Sculpture Safe(bool isOpen) => new(c =>
    {
        c.Block(Iron, new(0, -27, 0), new(54, 54, 8), 2.4f);
        c.Ring(Iron.Lit(0.2f), new(0, -27, 4), 22.6f, 1.6f);
        c.Bolts(Steel, new(0, -27, 4), 45, 45);
        if (isOpen)
            c.Ball(Makings.Dark, new(0, -27, 3.4f), new Vector3(20.6f, 20.6f, 1.4f));
        // The hinge is at the left edge, and this placing lasts to the end of the lambda. The
        // door's parts are therefore measured from the hinge: while it is shut, 21 to the right is
        // -21 + 21 = 0, the middle of the safe.
        using var door = isOpen ? c.At(-21, -27, 4, turn: -104) : c.At(-21, -27, 4);
        using (c.At(21, 0, 0, 0, 90))
            c.Turned(Iron.Lit(-0.3f), "M0 -1L20 -1L21 1L18 4.4L0 5Z", 0.8f);
        using (c.At(21, 0, 5, 0, 90))
            c.Turned(Steel.Lit(0.2f), "M0 -1L6 -1L5 2.4L0 2.4Z", 0.6f);
        c.Block(Steel, new(21, 0, 8), new(2.4f, 9, 2.4f), 0.9f);
        foreach (var y in new[] { -8f, 8 })
            c.Rod(Steel, 2, 2, 0, new(-1, y - 4, 1), new(-1, y + 4, 1));
    });

    /// <summary>Where coats are handed over.</summary>
    public static Sculpture Counter { get; } = new(c =>
    {
        c.Block(Wood.Lit(-0.1f), new(0, -3, 0), new(104, 6, 42), 1.2f);
        c.Block(Wood, new(0, -18, 0), new(98, 28, 36), 1.4f);
        for (var i = -1; i < 2; i++)
        {
            c.Block(Wood.Lit(-0.24f), new(i * 32, -18, 17.4f), new(28, 20, 2), 0.8f);
            c.Block(Wood.Lit(0.1f), new(i * 32, -18, 18), new(23, 15, 2.6f), 1.2f);
        }
        c.Block(Wood.Lit(0.2f), new(0, -34, 0), new(108, 5, 46), 1.8f);
        // The top is 5 thick around -34, so its surface, where the bell stands, is at -36.5.
        using (c.At(43, -36.5f, 8))
            c.Put(Finds.DeskBell);
    });

    /// <summary>Square and violet. Another doctor has one like it.</summary>
    public static Sculpture Bag(bool isOpen) => new(c =>
    {
        c.Block(Leather, new(0, -18, 0), new(63, 36, 26), 4);
        c.Block(Leather.Lit(-0.55f), new(0, -36, 0), new(56, 20, 19), 2, cut: true);
        foreach (var x in new[] { -28f, 28 })
            for (var y = -31; y < -2; y += 5)
                c.Rod(Makings.Cloth(new(226, 196, 140)), 0.4f, 0.4f, 0, new(x, y, 13), new(x, y + 2.8f, 13));
        c.Block(Brass, new(0, -17, 13), new(38, 20, 1.6f), 1.4f);
        c.Block(ClaspBoard.Velvet, new(0, -17, 13.6f), new(34.4f, 16.4f, 1.2f), 0.5f);
        for (var i = 0; i < 5; i++)
            using (c.At(i * 6 - 12, -16.6f, 14, scale: 0.17f))
                ClaspBoard.Furled(c);
        foreach (var side in Sides)
            c.Ball(isOpen ? Makings.Glaze(new(226, 214, 188)) : Makings.Dark, new(side * 8.6f, -12, 13.8f), isOpen ? new Vector3(4, 4, 2) : new(2.4f, 2.4f, 0.9f));
        if (isOpen)        // nobody needs these tonight
            using (c.At(-20, -22, -4, roll: -8))
                c.Put(Finds.Thermometer);
        // The hinge is the upper back edge, half the depth of 26 behind the middle. The lid's
        // parts lie around 13 in front of it, so at 0 they close over the bag, and at -100 the lid
        // leans 10 degrees back past upright.
        using (c.At(0, -36, -13, nod: isOpen ? -100 : 0))
        {
            c.Block(Leather.Lit(0.06f), new(0, -4, 13), new(64, 9, 27), 4);
            c.Block(Brass, new(0, 0.4f, 13), new(65, 2.4f, 28), 0.8f);
            c.Block(Makings.Cloth(new(92, 52, 88)), new(0, 1.2f, 13), new(59, 2.4f, 22), 0.8f);
            c.Bend(Leather.Lit(-0.3f), 1.9f, 1.9f, 0, new(-12, -8, 14), new(-9, -17, 14), new(9, -17, 14), new(12, -8, 14));
            c.Block(Brass.Lit(0.1f), new(0, 0, 27), new(9, 6, 2), 0.8f);
        }
    });

    /// <summary>Tall, with a frame of bulbs. It shows the room once more.</summary>
    public static Sculpture Mirror(bool isLit) => new(c =>
    {
        var bulb = isLit ? new Material(new(255, 236, 200), Grain.None) { Glow = 0.8f } : Makings.Glass(new(132, 116, 140));
        foreach (var side in Sides)
            c.Bend(Brass.Lit(-0.1f), 2.2f, 2.2f, 0, new(side * 19, -14, -9), new(side * 20, -9, 0), new(side * 20, -2, 13));
        c.Block(Brass.Lit(-0.05f), new(0, -90, 0), new(50, 164, 8), 6);
        c.Block(Makings.Dark, new(0, -90, 4), new(29, 143, 10), 3, cut: true);
        c.Block(isLit ? Makings.Glass(new(206, 166, 196)) with { Glow = 0.16f } : Makings.Glass(new(64, 52, 84)), new(0, -90, 0.4f), new(30, 144, 1), 0.4f);
        foreach (var (x, y, colour) in new[] { (-5f, -58f, new SKColor(112, 104, 150)), (6, -54, new(158, 106, 118)) })
            using (c.At(x, y, 1.6f, scale: 0.46f))
                c.Garment(Makings.Cloth(colour), 1.4f, 0, (new(0, -105, 0), 7, 2), (new(0, -98, 0), 17, 3), (new(0, -50, 0), 18, 3), (new(0, 0, 0), 25, 3));
        // Taking the thickness off the depth keeps both streaks level at the front: 0.8 + 1.6 and
        // 1.7 + 0.7 are both 2.4.
        foreach (var (x, thick) in new[] { (-8f, 1.6f), (-3, 0.7f) })
            c.Rod(Makings.White, thick, thick, 0, new(x, -128, 2.4f - thick), new(x + 9, -154, 2.4f - thick));
        for (var i = 0; i < 8; i++)
            foreach (var side in Sides)
                c.Ball(bulb, new(side * 19.7f, -21 - i * 20, 6), 3.5f);
        c.Ball(bulb, new(0, -166, 6), 3.5f);
    });

    /// <summary>One leaf beside the other. Behind it is the hall.</summary>
    public static Sculpture DoubleDoor { get; } = new(c =>
    {
        // Each leaf hangs on its outer edge at 65 and is 64.6 wide, which leaves a gap of 0.8
        // between the two.
        foreach (var side in Sides)
            c.Door(Wood.Lit(0.06f), new(side * 65, 0, 0), side, 64.6f, 188, 0, panels: 3);
        using (c.At(29, -67, 2.4f, 0, 90))
            c.Turned(Brass, "M0 0L5 0L5 1.4L0 1.4Z", 0.4f);
        c.Block(Makings.Dark, new(29, -66, 4), new(1.8f, 5, 1), 0.4f);
    });

    public static Sculpture DoorFrame { get; } = new(c =>
    {
        foreach (var side in Sides)
        {
            c.Block(Brass.Lit(-0.12f), new(side * 70, -97, 0), new(9, 194, 8), 2);
            c.Block(Brass.Lit(-0.04f), new(side * 70, -4, 1), new(13, 8, 11), 1.4f);
        }
        // The leaves are 188 high and the underside of this beam is at -188.5, so they fit just
        // below it.
        c.Block(Brass.Lit(-0.06f), new(0, -194, 0), new(158, 11, 10), 2);
    });

    /// <summary>A ring of rail that hangs from the ceiling. Its hooks stand outside.</summary>
    /// <param name="left">How far its arms reach, in centimetres.</param>
    public static Sculpture Rail(float left, float right) => new(c =>
    {
        // Forty steps round need 41 points, as the last repeats the first and closes the ring.
        // Height and depth both follow the cosine, so the ring is tilted: its front is 13 higher
        // than the middle and its back 13 lower.
        c.Rod(Brass, 2.6f, 2.6f, 0, [.. Enumerable.Range(0, 41).Select(i => MathF.SinCos(i * MathF.Tau / 40)).Select(at => new Vector3(at.Sin * 63, at.Cos * -13, at.Cos * 21))]);
        // Left is a position and not a length: the rod runs from -63 to it, so an arm that reaches
        // outwards needs a value below -63.
        foreach (var (from, to) in new[] { (-63f, left), (63, right) })
        {
            c.Rod(Brass.Lit(-0.05f), 2, 2, 0, new(from, 0, 0), new(to, 0, 0));
            c.Ball(Brass.Lit(0.12f), new(to, 0, 0), 3.4f);
        }
        foreach (var side in Sides)
        {
            // These points lie on the ring: at x = 50 the sine is 50 / 63 and the cosine about
            // 0.61, and 21 times that is 12.8. The factor -0.62 is the ring's tilt, -13 / 21. A
            // ring of another size needs new numbers here.
            foreach (var z in new[] { -12.8f, 12.8f })
            {
                c.Rod(Brass.Lit(-0.15f), 1.5f, 1.5f, 0, new(side * 50, z * -0.62f, z), new(side * 50, -110, z));
                c.Ball(Brass, new(side * 50, z * -0.62f, z), 3.6f);
            }
        }
    });

    /// <summary>Five in a row, some of them upside down.</summary>
    public static Sculpture UmbrellaStand { get; } = new(c =>
    {
        // With its handle up an umbrella stands from -8. Any other is rolled by 180 about its
        // origin and so reaches down instead of up, which is why it starts at -84. Steps of 9.4
        // from -18.8 to 18.8 centre five of them.
        for (var i = 0; i < CloakroomRoom.HandlesUp.Length; i++)
            using (c.At(i * 9.4f - 18.8f, CloakroomRoom.HandlesUp[i] ? -8 : -84, 0, turn: i * 8 - 16, roll: CloakroomRoom.HandlesUp[i] ? 0 : 180, scale: 1.3f))
                c.Put(MuseumClay.Umbrella(CloakroomRoom.Cloth[i]));
        c.Feet(Brass.Lit(-0.1f), 52, 18, 3);
        c.Block(Brass.Lit(-0.1f), new(0, -5, 0), new(54, 4, 20), 1);
        foreach (var x in new[] { -26f, 26 })
            foreach (var z in new[] { -9f, 9 })
            {
                c.Rod(Brass.Lit(-0.05f), 1.5f, 1.5f, 0, new(x, -4, z), new(x, -36, z));
                c.Ball(Brass, new(x, -38, z), 2.2f);
            }
        c.Rod(Brass.Lit(0.12f), 1.4f, 1.4f, 0, new(-26, -34, 9), new(26, -34, 9), new(26, -34, -9), new(-26, -34, -9), new(-26, -34, 9));
    });

    /// <summary>Buttoned velvet, for those who wait.</summary>
    public static Sculpture Seat { get; } = new(c =>
    {
        var velvet = new Material(new(176, 62, 84), Grain.Cloth, 0.5f, 0.5f);
        for (var i = 0; i < 5; i++)
        {
            // The half step keeps a foot from standing exactly in front: the five come at 36, 108,
            // 180, 252 and 324 degrees, and the front is 0.
            var (sin, cos) = MathF.SinCos((i + 0.5f) * MathF.Tau / 5);
            c.Ball(Brass, new(sin * 31, -3, cos * 31), 3.4f);
        }
        c.Turned(velvet.Lit(-0.16f), "M0 -6L40 -6L41 -20L0 -20Z", 2.4f);
        c.Turned(velvet, "M0 -19L42 -19C46 -22 45 -29 39 -31L0 -32Z", 2);
        c.Hoop(Brass.Lit(-0.05f), -19, 42, 1.3f);
        for (var i = 0; i < 12; i++)
        {
            var (sin, cos) = MathF.SinCos((i + 0.5f) * MathF.Tau / 12);
            c.Ball(Brass, new(sin * 25, -32.2f, cos * 25), new Vector3(1.6f, 0.8f, 1.6f));
            // The seam leans outwards with the side of the seat, which widens from 40 to 41 on its
            // way up, and keeps about half a centimetre outside it so that it shows.
            c.Rod(velvet.Lit(-0.3f), 0.5f, 0.5f, 0, new(sin * 40.6f, -7, cos * 40.6f), new(sin * 41.4f, -18, cos * 41.4f));
        }
        using (c.At(16, -32, 12, turn: -30))
            c.Put(Finds.Glove);
    });

    /// <summary>Nobody has fetched it from the seat.</summary>
    public static Sculpture HatBox { get; } = new(c =>
    {
        using var place = c.At(-12, -32, 4, turn: 20);
        c.Turned(new(new(226, 206, 170), Grain.Paper), "M0 0L15 0L15 -15L0 -15Z", 0.8f);
        // The lid is 1 wider than the box all round and overlaps it by 2.
        c.Turned(Makings.Cloth(Makings.Teal), "M0 -13L16 -13L16 -18L0 -18Z", 0.8f);
        c.Hoop(Makings.Cloth(Makings.Mustard), -7, 15.2f, 1);
        c.Bow(Makings.Cloth(Makings.Mustard), new(0, -19, 2), 7);
    });
}
