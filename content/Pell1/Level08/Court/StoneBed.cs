/*
 * Models the bed once, as the static Asleep, in a space where y grows downwards and a larger z is
 * nearer to the viewer. Its delegate makes wheels, frame and pillow, then hands the same clay to
 * Foot, Quilt, Girl and Bear, which add their share to it and return nothing. Their places are
 * plain numbers that fit one another, so moving the mattress, the pillow or the knee means moving
 * what lies on it too.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level08;

/// <summary>
/// A stone bed on wheels. A stone girl smiles in it below a quilt of many colours; somebody paints her anew each year. One of her feet
/// is too warm.
/// </summary>
internal static class StoneBed
{
    private static readonly Material White = Painted(new(214, 208, 192)), Cloud = Painted(new(132, 176, 206)), Moon = Painted(new(240, 196, 84)),
        Red = Painted(new(208, 74, 66)), Skin = Painted(new(236, 184, 150)), Hair = Painted(new(186, 98, 48)), Fur = Painted(new(164, 112, 70)),
        Ink = new(new(84, 52, 52), Grain.None), Ribbon = Makings.Cloth(new(236, 184, 56));

    /// <summary>
    /// It reads materials from the field above and must stay below it, since static fields are set
    /// in the order they are written. The place in the list matters as well: Patches[1] is also the
    /// girl's nightdress, sleeve and cap, and the cloth at her foot.
    /// </summary>
    private static readonly Material[] Patches = [Red, Painted(new(70, 118, 178)), Moon, Painted(new(92, 160, 132)), White, Painted(new(226, 130, 138))];

    public static Sculpture Asleep { get; } = new Sculpture(c =>
    {
        // A turned shape stands upright, so a nod of 90 degrees lays its axle towards the viewer
        // and shows the wheel's face.
        foreach (var x in new[] { -62f, 62 })
            using (c.At(x, -9, 22, nod: 90))
            {
                c.Turned(Red, "M0 -3L9 -3L9 3L0 3Z", 0.8f);
                c.Ball(Moon, default, new Vector3(3.4f, 4, 3.4f));
            }
        // The head of the bed: a cloud, and the moon on it.
        using (c.At(54, -30, -22))
        {
            c.Cut(Cloud, "M-32 10L-32 -34C-44 -42 -38 -62 -24 -60C-22 -82 8 -86 14 -68C30 -74 42 -50 32 -36L32 10Z", 7, 2.4f);
            using (c.At(-19, -50, 3.6f, roll: -14, scale: 0.6f))
                c.Cut(Moon, "M4 -14C-12 -14 -17 8 -2 13C4 15 11 12 14 7C4 8 -5 0 4 -14Z", 3, 0.6f);
        }
        c.Block(Cloud, new(0, -23, 0), new(166, 8, 56), 1.6f);
        c.Block(White, new(0, -34, 0), new(160, 16, 54), 5);
        c.Block(Cloud, new(-82, -38, 0), new(6, 40, 56), 3);
        c.Ring(Material.Iron, new(-87, -28, 2), 5, 1.3f);
        // A plump pillow with its corners.
        c.Block(White.Lit(0.06f), new(56, -46, -2), new(48, 14, 42), 6);
        foreach (var side in new[] { -1, 1 })
            c.Rod(White.Lit(0.06f), 4, 1, 3, new(56 + side * 19, -46, 14), new(56 + side * 27, -50, 20));
        Foot(c);
        Quilt(c);
        Girl(c);
        Bear(c);
    }).Seen(0, 12);

    private static Material Painted(SKColor color) => new(color, Grain.Plaster, 0.6f, 0.3f);

    /// <summary>Puffed patches over a raised knee. They hang down to the wheels.</summary>
    private static void Quilt(Clay c)
    {
        for (var column = 0; column < 7; column++)
        {
            // The seven columns run from x = 27 at the girl's side to -47.4 near her foot.
            var x = 27 - column * 12.4f;
            var knee = Rise(x);
            // Up is negative, so the height on the right is taken from that on the left to get the
            // roll. At x = 2.2 the quilt rises from 1.3 to 5.8 over 12 units, which gives about 20
            // degrees.
            var slope = MathF.Atan2(Rise(x - 6) - Rise(x + 6), 12) * 180 / MathF.PI;
            for (var row = 0; row < 2; row++)
                using (c.At(x, -48 - knee + row * 1.4f, row * 25 - 12, roll: slope))
                    c.Ball(Patch(row), default, new Vector3(8.4f, 5, 15 - row * 2.6f));
            // The hanging side grows with the knee, so the patches are counted anew for each
            // column and then stretched to fill it. At x = 27 there are three, 10.7 high; at x =
            // -22.6, close to the top of the knee, four of 10.9.
            var rows = (int)MathF.Round((32 + knee) / 11);
            var high = (32 + knee) / rows;
            for (var row = 0; row < rows; row++)
            {
                var y = -19 - (row + 0.5f) * high - column % 2;
                // Row 0 is the lowest. Whatever lies above -44 leans back towards the bed, so the
                // top patch at x = -22.6, with y about -57.3, moves from z 28.6 to 24.6. The top
                // row also takes part of the slope, to meet the puffed patches.
                using (c.At(x, y, 28.6f - MathF.Max(0, -y - 44) * 0.3f, roll: row == rows - 1 ? slope * 0.7f : 0))
                    c.Block(Patch(row + 4), default, new(12.8f, high + 0.6f, 6), 2.6f);
            }

            // The next column is two steps further in the list of six, so along a row the colours
            // come round after three columns: 0, 2, 4, 0. The front asks for row + 4, which
            // carries the pattern on from the top.
            Material Patch(int row) => Patches[(column * 2 + row * 5 + row / 2) % Patches.Length];
        }

        // A bell curve with its top of 12 at x = -20. It has sunk to about 4.4 at 19 units to
        // either side.
        static float Rise(float x) => MathF.Exp(-MathF.Pow((x + 20) / 19, 2)) * 12;
    }

    /// <summary>Its sole, and five toes.</summary>
    private static void Foot(Clay c)
    {
        c.Rod(Patches[1], 5.4f, 5.4f, 0, new(-46, -48, 14), new(-56, -48, 16));
        c.Rod(Skin, 4, 4, 0, new(-54, -48, 16), new(-65, -48, 20));
        c.Ball(Skin, new(-66, -50, 23), new Vector3(4.8f, 5, 3.6f), join: 2);
        c.Ball(Skin, new(-66.6f, -57, 23), new Vector3(6, 5, 3.2f), join: 4);
        // The blush needs a z close to the front of its ball: the ball of the foot reaches 23 +
        // 3.2 = 26.2, and this lies at 26.
        c.Blush(Skin, new(232, 110, 100, 170), new(-66.6f, -57.4f, 26), 4);
        c.Blush(Skin, new(232, 110, 100, 170), new(-66, -49, 26.4f), 3);
        foreach (var (x, y, size) in new[] { (-4.6f, -63.6f, 2.5f), (-1, -64.2f, 1.9f), (2, -63.4f, 1.7f), (4.4f, -62, 1.6f), (6.3f, -60, 1.4f) })
            c.Ball(Skin, new(-66.6f + x, y, 23.4f), size, 0.3f);
    }

    private static void Bear(Clay c)
    {
        using var there = c.At(15, -66, 17, turn: 10, roll: 10);
        c.Ball(Fur, new(0, 6, 0), new Vector3(5.4f, 6, 4.6f));
        c.Ball(Fur, new(0, -3.4f, 1), new Vector3(5.4f, 5, 4.8f));
        foreach (var side in new[] { -1, 1 })
        {
            c.Ball(Fur.Lit(-0.06f), new(side * 4.2f, -7.4f, 0), 2.1f);
            c.Ball(Ink, new(side * 2, -4, 5.4f), 0.6f);
        }
        c.Ball(White, new(0, -2, 5), new Vector3(2.3f, 1.8f, 1.6f));
        c.Ball(Ink, new(0, -2.8f, 6.6f), 0.8f);
    }

    /// <summary>She dreams between two plaits, in a nightcap.</summary>
    private static void Girl(Clay c)
    {
        c.Ball(Patches[1], new(44, -52, 4), new Vector3(16, 9, 13));
        using (c.At(53, -71, 10, roll: 13))
            Head(c);
        // One arm lies round the bear.
        c.Bend(Patches[1], 4, 3.2f, 0, new(39, -54, 17), new(32, -56, 24), new(24, -57, 26));
        c.Ball(Skin, new(18, -58.8f, 26), new Vector3(4.4f, 3.2f, 2.6f), join: 1);
        for (var i = -1; i <= 1; i++)
            c.Rod(Skin, 1.1f, 0.9f, 0.5f, new(16, -58.8f + i * 1.7f, 26), new(12, -59.4f + i * 1.9f, 24.6f));
        // Each link is two balls that lean against each other, one half a drop lower than the
        // other. The plait comes forward for four links and then hangs straight. The bows below
        // sit at fixed places by the last links, so a change of lean, drop or links means moving
        // them.
        foreach (var (x, z, lean, drop, links) in new[] { (41f, 18f, -0.2f, 4, 8), (64, 17, 1.6f, 2, 5) })
            for (var i = 0; i < links; i++)
                foreach (var side in new[] { -1, 1 })
                    using (c.At(x + i * lean + side * 1.5f, -58 + (i + side * 0.25f) * drop, z + MathF.Min(i, 4) * 3, roll: side * -38))      // over and under
                        c.Ball(Hair.Lit(side * 0.12f), default, new Vector3(3.6f, 2.1f, 2.4f) * (1 - i * 0.03f));
        c.Bow(Ribbon, new(39.4f, -25, 32), 7);
        c.Bow(Ribbon, new(72.4f, -47.6f, 30), 5);
        foreach (var side in new[] { -1, 1 })
            c.Bend(Ribbon, 1.2f, 1.1f, 0, new(39.4f, -25, 32), new(39.4f + side * 3, -20, 33), new(39.4f + side * 2.4f, -16, 32.6f));
    }

    private static void Head(Clay c)
    {
        c.Ball(Hair, new(0, -1, -3), new Vector3(14.4f, 13.4f, 11));
        c.Ball(Skin, new(0, 2, 3), new Vector3(12.4f, 11.8f, 10));
        // Take this directly after the ball of skin, before anything else is added: On uses it to
        // lay eyes, cheeks, nose and mouth on that ball and not on the hair.
        var face = c.Last;
        foreach (var side in new[] { -1, 1 })
        {
            c.Bend(Hair.Lit(0.06f), 2.6f, 1.6f, 0.5f, On(side * 0.6f, -9), On(side * 6, -7), On(side * 11, -1));
            // Larger y is lower, so an eye whose middle lies below its ends is a closed lid. The
            // mouth becomes a smile in the same way.
            Line(1.5f, (side * 7.4f, -1.6f), (side * 5, 0.4f), (side * 2.4f, -1.4f));
            c.Blush(Skin, new(228, 84, 84, 230), On(side * 7, 4), 3.6f);
        }
        c.Ball(Skin.Of(new(232, 146, 122)), On(0, 1.6f), 1.7f);
        Line(1.4f, (-4.2f, 5.4f), (0, 7.6f), (4.2f, 5.4f));
        // The cap has slipped to one side.
        c.Bend(Patches[1], 12, 2.4f, 0, new(0, -11, -2), new(6, -19, -1), new(16, -20, 1), new(22, -11, 3));
        c.Bend(White.Lit(0.06f), 2.9f, 2.9f, 0, new(-12.6f, -6, 3), new(-7, -10.4f, 9), new(0, -11.6f, 10.6f), new(7, -10.4f, 9), new(12.6f, -6, 3));
        c.Ball(White.Lit(0.06f), new(23, -7, 4), 4);

        // The numbers x and y count from the middle of the face, which lies at (0, 2, 3).
        Vector3 On(float x, float y) => c.Skin(new(x, 2 + y, 3), Vector3.UnitZ, face);

        void Line(float thick, params (float X, float Y)[] places) =>
            c.Bend(Ink, thick / 2, thick / 2, 0, [.. places.Select(at => On(at.X, at.Y))]);
    }
}
