/*
 * Models the guests of the ball out of simple clay shapes, with y growing downwards and the face
 * towards positive z. In puts a whole figure together from legs, cloak, tail, arms and head, and
 * hands it a Glass if a colour is given. Head and Glass also serve alone: the cabin puzzle shrinks
 * the heads for its cabins and tiles, and the broad guest has empty glasses before him. The number
 * of the kind picks the cloak and the cases in Tail and Head, so these have to agree.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level23;

/// <summary>Who comes to the ball: a cloak, two gloves and a head of papier mâché. Nobody asks who is below it. 165 tall with the ears.</summary>
internal static class Guests
{
    /// <summary>
    /// Each number is also a place in Cloaks, and one without a colour there makes In throw. Head
    /// is more lenient and draws a snail for it.
    /// </summary>
    public const int Fox = 0, Hare = 1, Owl = 2, Frog = 3, Badger = 4, Snail = 5;

    private static readonly SKColor[] Cloaks = [new(64, 120, 116), new(196, 92, 96), new(112, 92, 158), new(222, 158, 70), new(70, 92, 140), new(168, 78, 110)];

    private static Material Paste(SKColor colour) => new(colour, Grain.Paper, 1, 0.8f, 0.2f);

    /// <summary>Below the chin he is the same everywhere: on the floor, on a chair, behind the bar.</summary>
    /// <param name="glass">What colour he drinks; nothing yet, and his gloves lie on his stomach.</param>
    /// <param name="sits">Only what is above the edge of a table.</param>
    public static Sculpture In(int kind, SKColor? glass = null, float nod = 0, float turn = 0, bool sits = false) => new(c =>
    {
        // Sitting leaves nothing out. The whole figure sinks by 42, so legs and hem drop below the
        // origin and a table has to hide them.
        using var seat = c.At(0, sits ? 42 : 0, 0);
        var cloak = Cloth(Cloaks[kind]);
        foreach (var side in AnimalParts.Sides)
        {
            c.Rod(Dark.Of(new(74, 62, 84)), 6, 5, 0, new(side * 11, -26, 0), new(side * 11, -6, 0));
            c.Ball(Glaze(new(92, 52, 48)), new(side * 12, -5, 6), new Vector3(7.4f, 5.4f, 13));
        }
        c.Garment(cloak, 4, 0, (new(0, -124, 0), 12, 9), (new(0, -113, 0), 21, 14), (new(0, -84, 0), 23, 16), (new(0, -44, 0), 28, 20), (new(0, -15, 0), 33, 24));
        // At -20 the cloak is about 32.1 wide to each side, so a hem of 32.8 lies just outside of
        // it and stays visible. It ends at -12, below the cloak's own -15.
        c.Garment(cloak.Lit(0.34f), 4, 0, (new(0, -20, 0), 32.8f, 24), (new(0, -12, 0), 34.2f, 25));        // a hem, sewn by himself
        c.Garment(cloak.Lit(-0.2f), 2.6f, 0, (new(0, -124, 0), 13, 10), (new(0, -114, 0), 24, 16), (new(0, -97, 0), 29, 20));
        Tail(c, kind);
        // Thirteen points for twelve steps: the last falls on the first and closes the ring. The
        // cosine also lowers it in front, to -119, and raises it behind, to -123.
        c.Bend(cloak.Lit(0.16f), 4.4f, 4.4f, 0, [.. Enumerable.Range(0, 13).Select(i => MathF.SinCos(i * MathF.Tau / 12)).Select(at => new Vector3(at.Sin * 14, -121 + at.Cos * 2, at.Cos * 11))]);
        // Skin looks for the surface in front of the axis, so the buttons follow the cloak, and
        // the garments must be laid before them.
        for (var i = 0; i < 3; i++)
            c.Ball(Brass, c.Skin(new(0, -104 + i * 14, 0), Vector3.UnitZ), new Vector3(1.9f, 1.9f, 1));
        foreach (var side in new[] { -1, 1 })
        {
            // Only the hand at side 1 lifts, and only if there is a glass; the other stays on the
            // stomach. No colour means no glass here, while Glass(null) is an empty one.
            var lifts = glass != null && side == 1;
            var hand = lifts ? new Vector3(17, -112, 27) : new Vector3(side * 9, -84, 22);
            c.Bend(cloak.Lit(0.06f), 7, 5.6f, 3, new(side * 18, -112, 0), new(side * 29, -90, 8), hand);
            c.Ball(White.Lit(-0.06f), hand + new Vector3(-side * 2, lifts ? -3 : 0, 4), new Vector3(5, 5.4f, 4.4f));
            if (lifts)
                using (c.At(hand.X - 2, hand.Y - 4, hand.Z + 7))
                    c.Put(Glass(glass!.Value));
        }
        // Turn and nod act on this frame alone, so the head moves and the body stays still.
        using var head = c.At(0, -138, 2, turn, nod);
        Head(c, kind);
    });

    /// <summary>Of the inn: a short stem, and as much in it as there is. 15 high.</summary>
    public static Sculpture Glass(SKColor? colour) => new(c =>
    {
        // The drink is 4.6 wide at its top, between the glass's inner wall at about 4.25 and its
        // outer one at 4.77, so no gap shows between the two.
        if (colour is { } drink)
            c.Turned(new(drink, Grain.None, 1, 0, 0.8f) { Glow = 0.24f }, "M0 -5L3.6 -5.6L4.6 -12L0 -12Z", 0.3f);
        c.Turned(new(new(206, 226, 236), Grain.None, 1, 0, 1) { Clear = 0.72f }, "M0 0L4.4 0L4 -0.8L1 -1.2L1 -4L3.6 -5L5.2 -14.6L4.6 -14.6L3.4 -5.6L0 -5Z", 0.2f);
    });

    /// <summary>What no cloak can hide.</summary>
    private static void Tail(Clay c, int kind)
    {
        // Frog, badger and snail have no case and get no tail.
        switch (kind)
        {
            case Fox:
                c.Bend(Paste(new(222, 112, 52)), 5, 10, 0, new(0, -52, -16), new(5, -40, -32), new(14, -34, -38));
                c.Rod(Paste(new(238, 222, 196)), 9.4f, 3, 4, new(16, -33, -39), new(26, -40, -38));
                break;
            case Hare:
                // The balls stand one radian apart on a circle of 4, so six go nearly round. The
                // first has join 0 and begins the tuft; the others melt into it.
                for (var i = 0; i < 6; i++)
                    c.Ball(Paste(new(240, 228, 208)), new(MathF.Sin(i) * 4, -56 + MathF.Cos(i) * 4, -23), 5.4f, i == 0 ? 0 : 1);
                break;
            case Owl:
                for (var i = -1; i <= 1; i++)
                    c.Feather(Paste(new(138, 100, 78)).Lit(i * 0.1f), new(i * 4, -62, -18), new(i * 11, -36, -27), new(0, 0, -1), 5);
                break;
        }
    }

    /// <summary>
    /// The origin is the middle of the head, so callers place and scale it by their own frame. A
    /// case that breaks gets the common eyes at the end; one that draws its own must return.
    /// </summary>
    public static void Head(Clay c, int kind)
    {
        switch (kind)
        {
            case Fox:
                // The cases share one scope, so each needs a name of its own for its colour.
                var rust = Paste(new(222, 112, 52));
                c.Ball(rust, default, new Vector3(19, 17, 16));
                foreach (var side in new[] { -1, 1 })
                {
                    c.Ball(Paste(new(238, 222, 196)), new(side * 13, 6, 5), new Vector3(9, 7, 10), join: 4);
                    // The frame ends with each turn of the loop, so the second ear does not start
                    // from the first. The inner ear is cut 8 deep against 6 and therefore stands
                    // out of the fur.
                    using var ear = c.At(side * 12, -9, 0, roll: side * 20);
                    c.Cut(rust, "M-9 4L0 -21L9 4Z", 6, 2.4f);
                    c.Cut(Paste(new(96, 52, 44)), "M-5 1L0 -14L5 1Z", 8, 1);
                }
                c.Rod(Paste(new(238, 222, 196)), 8, 3.4f, 4, new(0, 5, 12), new(0, 6, 27));
                c.Ball(Dark, new(0, 4, 30), 3);
                break;
            case Hare:
                var tan = Paste(new(200, 164, 128));
                c.Ball(tan, default, new Vector3(16, 18, 16));
                foreach (var side in new[] { -1, 1 })
                {
                    Ear(c, tan, new(side * 7, -14, 0), side * 9, 38, 6, new(230, 156, 146));
                    c.Ball(Paste(new(240, 228, 208)), new(side * 5, 7, 13), new Vector3(6.4f, 5.4f, 6), join: 2);
                }
                c.Ball(Glaze(Pink), new(0, 2, 18.4f), new Vector3(2.6f, 1.9f, 1.6f));
                c.Block(White, new(0, 12.6f, 17), new(4.4f, 5, 2), 0.6f);
                break;
            case Owl:
                var brown = Paste(new(138, 100, 78));
                c.Ball(brown, default, new Vector3(20, 18, 16));
                foreach (var side in new[] { -1, 1 })
                {
                    Ear(c, brown.Lit(-0.1f), new(side * 13, -13, 2), side * 30, 13, 5, new(186, 140, 100));
                    c.Ball(Paste(new(236, 208, 160)), new(side * 8, -1, 10), new Vector3(10, 11, 7), join: 1);
                }
                c.Rod(Glaze(new(232, 160, 54)), 4, 0.8f, 0, new(0, 1, 16), new(0, 10, 20));
                break;
            case Frog:
                var green = Paste(new(116, 168, 84));
                c.Ball(green, new(0, 3, 0), new Vector3(21, 14, 17));
                foreach (var side in new[] { -1, 1 })
                {
                    c.Ball(green, new(side * 11, -11, 5), 8, join: 3);
                    c.Ball(White, new(side * 11, -12, 10), 5.4f);
                    c.Ball(Dark, new(side * 11, -12, 14.4f), new Vector3(2.6f, 3.4f, 1.4f));
                }
                c.Bend(Dark, 1, 1, 0, new(-16, 4, 11), new(-8, 9, 17), new(0, 10, 18), new(8, 9, 17), new(16, 4, 11));
                // The eyes already sit on the bulges; going on would give the frog a second pair.
                return;
            case Badger:
                c.Ball(Paste(new(234, 228, 220)), default, new Vector3(17, 17, 16));
                foreach (var side in new[] { -1, 1 })
                {
                    c.Ball(Paste(new(62, 58, 72)), new(side * 9, -2, 5), new Vector3(5.4f, 15, 13), join: 1);
                    c.Ball(Paste(new(62, 58, 72)), new(side * 14, -13, -2), new Vector3(5.4f, 5.4f, 3), join: 1);
                }
                c.Rod(Paste(new(234, 228, 220)), 8, 4.4f, 4, new(0, 5, 11), new(0, 7, 24));
                c.Ball(Dark, new(0, 5, 28), 3.6f);
                break;
            default:
                var shell = Paste(new(214, 142, 96));
                c.Ball(Paste(new(226, 200, 150)), new(0, 6, 3), new Vector3(14, 12, 14));
                // Turned by 90, the coil stands along the head, and from the front only its edge
                // is seen.
                using (c.At(0, -8, -5, 90))
                    for (var i = 0; i < 22; i++)
                    {
                        // Half a radian for each ball, while the circle shrinks from 17 to 1.9 and
                        // the ball from 6.4 to 3. From the 25th ball on the radius would be
                        // negative and the coil would grow again on the other side.
                        var (sin, cos) = MathF.SinCos(i * 0.5f);
                        c.Ball(shell.Lit(i % 2 * 0.1f), new(sin * (17 - i * 0.72f), cos * (17 - i * 0.72f), 0), 6.4f - i * 0.16f, i == 0 ? 0 : 2);
                    }
                foreach (var side in new[] { -1, 1 })
                {
                    c.Rod(Paste(new(226, 200, 150)), 2, 1.6f, 1, new(side * 6, -2, 12), new(side * 10, -20, 17));
                    c.Ball(White, new(side * 10, -22, 17), 4);
                    c.Ball(Dark, new(side * 10, -22, 20.4f), 1.9f);
                }
                c.Bend(Dark, 0.8f, 0.8f, 0, new(-6, 9, 15.4f), new(0, 12, 17), new(6, 9, 15.4f));
                return;
        }
        foreach (var side in new[] { -1, 1 })
        {
            // The owl's pale face discs come forward to 10 + 7 = 17. Eyes at 14.6 would end at 17
            // too and drown in them, so they sit at 17.4.
            var at = new Vector3(side * 7.4f, -3, kind == Owl ? 17.4f : 14.6f);
            c.Ball(Dark, at, new Vector3(3.4f, 4, 2.4f));
            // The glint is shifted by -1 on both eyes and not mirrored, as if one light fell on
            // them.
            c.Ball(White, at + new Vector3(-1, -1.4f, 2), 1.1f);
        }
    }

    private static void Ear(Clay c, Material m, Vector3 at, float lean, float high, float wide, SKColor inside)
    {
        // The frame stands at the root, so the ear leans from there and not about its middle.
        using var ear = c.At(at.X, at.Y, at.Z, roll: lean);
        // Half the height plus 4 sinks the ear into the skull: with 38 it runs from 4 below the
        // root to 42 above it.
        c.Ball(m, new(0, -high / 2, 0), new Vector3(wide, high / 2 + 4, 4), join: 1);
        // It comes forward to 5.2 against the 4 of the outer ear, so the lining shows in front
        // only.
        c.Ball(Paste(inside), new(0, -high / 2, 2.6f), new Vector3(wide * 0.55f, high / 2 - 1, 2.6f));
    }
}
