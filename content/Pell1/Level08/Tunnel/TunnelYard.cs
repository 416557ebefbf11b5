/*
 * Builds the fixed things before the tunnel as modelled shapes and turns them into painting
 * actions for TunnelRoom. Stage.Paint wraps a modelling function, and Stage.At sets the origin of
 * a thing at a point of the picture, from which y counts upwards as negative. Ground holds all
 * that stays; the gate and the open suitcase are separate actions because they change. The methods
 * for the single things only add shapes to the Clay they are given, so they have to be called
 * inside such a function.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;
using static BrindleCove.Content.Pell1.Level08.GardenMaterials;

namespace BrindleCove.Content.Pell1.Level08;

/// <summary>What stands before the tunnel for good: wall, paving, shed, lift and bird house.</summary>
internal static class TunnelYard
{
    /// <summary>
    /// These turn units of the wall into points of the picture: x is 960 + 4 times the unit, y is
    /// 762 - 4 times the height.
    /// </summary>
    private const float Pixels = 4, Middle = 960, Foot = 762;

    /// <summary>
    /// Has to stand above Ground and OpenSuitcase, whose initialisers already call it.
    /// </summary>
    private static readonly GardenStage Stage = new(Foot, eye: 600);

    private static readonly SKColor Rock = new(122, 114, 118);

    private static readonly Material Moss = GardenClay.Moss, Planks = Tar.Of(new(70, 62, 66)), Door = Tar.Of(new(92, 76, 72)), Iron = Material.Iron.Lit(0.1f);

    public static Action<Painter> Ground { get; } = Stage.Paint(c =>
    {
        Wall(c);
        Paving(c);
        using (Stage.At(c, 714, Foot, 0))
            c.Arch(Rock.Lit(0.22f), 60, 109, 8.4f);
        using (Stage.At(c, 1750, 800, 10))
        {
            c.Arch(Rock.Lit(0.22f), 27, 62, 6.4f);
            c.Block(Slate.Of(Rock.Lit(0.16f)), new(0, -0.4f, 7), new(42, 5, 12), 1.4f);      // its threshold
        }
        Ledge(c);
        using (Stage.At(c, 1396, 792))
            Shed(c);
        using (Stage.At(c, 1072, 642, 4))
            WinchBox(c);
        using (Stage.At(c, 1618, 790))
            BirdHouse(c);
        // The slab is 9 high, and Suitcase stands on the same point raised by 9, so the two have
        // to be moved together.
        using (Stage.At(c, 664, 926))
            c.Cut(Slate.Of(Rock.Lit(0.1f)) with { IsMatt = true }, "M-35 -9L35 -9L36 0L-36 0Z", 30, 1);
        Suitcase(c, isOpen: false);
    });

    /// <summary>The gate's hinges are at the right edge of the hole.</summary>
    /// <param name="turn">How far it stands open, in degrees.</param>
    public static Action<Painter> Gate(float turn) => Stage.Paint(c =>
    {
        // The origin is the hinge, and the turn is applied inside it, so the leaf swings around
        // its edge and not its middle. At 0 it closes the hole; at -116 its free end comes to lie
        // about 26 units, or 104 pixels, to the right of the hinge, before perspective.
        using (Stage.At(c, TunnelRoom.Hole.Right, Foot, 3))
        using (c.At(0, 0, 0, turn))
            Leaf(c);
    });

    public static Action<Painter> OpenSuitcase { get; } = Stage.Paint(c => Suitcase(c, isOpen: true));

    /// <summary>Slabs as they broke. Where one stands out, moss has settled on it.</summary>
    private static void Wall(Clay c)
    {
        var dice = new Dice(new SKRect(0, 0, 480, 200));
        // A dark sheet behind the slabs, which shows through their joints. Its outline stays below
        // the rim, about 100 pixels at x 1296, so it doesn't look out above the stones.
        using (c.At(0, 0, -9))
            c.Cut(Slate.Of(Rock.Lit(-0.65f)), "M-260 10L-260 -200L22 -200L30 -176L58 -150L84 -124L132 -104L207 -82L260 -68L260 10Z", 4, 0.5f);
        for (var y = 0f; y < 196;)
        {
            var thick = dice.Between(9, 21);
            for (var x = -250 - dice.Between(0, 30); x < 250;)
            {
                var (length, near) = (dice.Between(20, 56), dice.Between(-2.4f, 2.6f));
                // The second roll is made only if the slab stands out by more than 0.9. Adding,
                // dropping or moving a roll shifts all later ones and so changes the rest of the
                // wall.
                var (middle, isMossy) = (x + length / 2, near > 0.9f && dice.Between(0, 1) < 0.6f);
                // Has to come before the continue: otherwise a slab that is left out would be
                // tried at the same place without end.
                x += length;
                // Leaves out slabs whose upper edge would rise above the rim. With its middle at
                // 100 a slab lies at x 1360, where the rim is at 196: with its top 75 units up it
                // reaches y 462 and is kept, with 155 it reaches 142 and is dropped.
                if (Foot - (y + thick) * Pixels < Rim(Middle + middle * Pixels))
                    continue;
                using (c.At(middle, -y - thick / 2, near - 4, dice.Between(-2, 2), dice.Between(-3, 3), dice.Between(-1.4f, 1.4f)))
                {
                    // Each block is a little smaller than its place, by 0.7 and 0.6, and this
                    // leaves the joints.
                    c.Block(Slate.Of(Rock.Lit(dice.Between(-0.17f, 0.13f))), default, new(length - 0.7f, thick - 0.6f, 9), 1.7f);
                    if (isMossy)
                        for (var i = 0; i < 5; i++)
                            c.Ball(Moss.Lit(dice.Between(-0.14f, 0.1f)), new((i - 2) * length * 0.13f, -thick / 2 + 0.4f, 2.6f),
                                new Vector3(length * 0.1f, dice.Between(1.4f, 3), 3), i == 0 ? 0 : 1.4f);
                }
            }
            y += thick;
        }
    }

    /// <summary>Where the wall ends and the sky begins.</summary>
    public static float Rim(float x)
    {
        (float X, float Y)[] rim = [(1130, -60), (1206, 70), (1296, 170), (1490, 250), (1790, 340), (2000, 400)];
        // Finds the first point to the right of x and draws a straight line from the one before,
        // so the points have to be in order of X with no two alike. For 1400 that is 170 + 80 *
        // 104 / 194, about 213. Left of 1130 the first line runs on upwards, at 960 to about -351,
        // so there the wall fills the whole height.
        var next = Math.Clamp(Array.FindIndex(rim, point => point.X > x), 1, rim.Length - 1);
        var (from, to) = (rim[next - 1], rim[next]);
        return from.Y + (to.Y - from.Y) * (x - from.X) / (to.X - from.X);
    }

    private static void Paving(Clay c) => c.Paving(new(98, 112, 126), new(0, 0, 143), 560, 300, 34);

    /// <summary>Where the monkey sits.</summary>
    private static void Ledge(Clay c)
    {
        // Placed from TunnelRoom.Ledge, so the stone follows the monkey's seat.
        using var place = Stage.At(c, TunnelRoom.Ledge.X - 10, TunnelRoom.Ledge.Y + 4, 8);
        c.Cut(Slate.Of(Rock.Lit(0.26f)), "M-30 0L25 -1L28 2L19 9L-14 12L-27 6Z", 18, 1.4f);
        for (var i = 0; i < 6; i++)
            c.Ball(Moss.Lit(i % 3 * 0.06f), new(-27 + i * 2.6f, 0.4f, 7.6f), new Vector3(3, 1.6f + i % 2, 2.6f), i == 0 ? 0 : 1);
    }

    /// <summary>Tarred boards below a roof of slate. Its door is a plane with the front.</summary>
    private static void Shed(Clay c)
    {
        // Nine boards 9.1 wide at a distance of 9.45, which leaves a narrow gap between them. The
        // door is built in front of them, not into an opening.
        for (var i = 0; i < 9; i++)
            c.Block(Planks.Lit(i * 5 % 4 * 0.05f - 0.1f), new(-37.8f + i * 9.45f, -51, -2), new(9.1f, 102, 4), 0.6f);
        foreach (var side in new[] { -1, 1 })
        {
            c.Block(Planks.Lit(-0.1f), new(side * 41, -51, -14), new(3, 102, 26), 0.8f);
            c.Block(Planks.Lit(0.08f), new(side * 41.4f, -51, 0.6f), new(4.4f, 102, 4), 0.8f);
        }
        c.Block(Planks.Lit(0.06f), new(0, -101, 1.4f), new(90, 4, 4), 0.8f);
        // The door.
        foreach (var x in new[] { -6.5f, 36.6f })
            c.Block(Planks.Lit(0.14f), new(x, -45.4f, 1), new(3, 91, 3.4f), 0.7f);
        c.Block(Planks.Lit(0.14f), new(15, -91, 1), new(46, 3, 3.4f), 0.7f);
        // The five boards cover about x 1377 to 1536 of the picture. TunnelRoom.OpenShed paints
        // its doorway there, 1384 to 1528, with numbers of its own, so a change here needs one
        // there.
        for (var i = 0; i < 5; i++)
            c.Block(Door.Lit(i * 3 % 4 * 0.05f - 0.08f), new(-0.9f + i * 8, -44.6f, 0.4f), new(7.7f, 88, 2), 0.6f);
        foreach (var y in new[] { -75f, -18 })
        {
            c.Rod(Iron, 1.3f, 0.9f, 0, new(-5, y, 1.8f), new(26, y, 1.8f));
            c.Ball(Iron, new(27, y, 1.8f), new Vector3(2.2f, 2, 0.9f));
        }
        c.Block(Planks.Lit(-0.3f), new(15, -0.6f, 2), new(50, 2.6f, 9), 0.8f);
        // The whole roof is tilted by 36. Inside it each row lies 8 further back while a slate is
        // 11 deep, so the rows overlap by 3, and every second row is shifted by 4 to break the
        // joints.
        using (c.At(0, -103, 8, nod: 36))
            for (var row = 0; row < 4; row++)
                for (var i = 0; i < 9; i++)
                    using (c.At(-46 + i * 11 + row % 2 * 4, 0, -row * 8 + 3, nod: -6))
                        c.Block(Slate.Of(new SKColor(78, 88, 108).Lit((i * 3 + row * 5 + 9) % 5 * 0.06f - 0.14f)) with { IsMatt = true }, default, new(10.6f, 2, 11), 0.8f);
        for (var i = 0; i < 26; i++)
            c.Ball(Moss.Lit(i * 7 % 5 * 0.05f - 0.1f), new(-46 + i * 3.8f, -118 - i * 5 % 3, -12), new Vector3(3.6f, 2.4f + i % 3, 4), i == 0 ? 0 : 1.4f);
    }

    /// <summary>Seen from below, like a notice board: what the lift wants is painted on it.</summary>
    private static void WinchBox(Clay c)
    {
        var wood = Ash.Of(new(122, 76, 56));
        for (var i = 0; i < 4; i++)
            c.Block(wood.Lit(i % 2 * 0.06f), new(0, -5.4f - i * 10.8f, 3), new(33, 10.6f, 7), 0.6f);
        foreach (var side in new[] { -1, 1 })
            c.Block(wood.Lit(-0.14f), new(side * 16.4f, -21.7f, 3.4f), new(2.6f, 44, 9), 0.7f);
        foreach (var side in new[] { -1, 1 })
            using (c.At(side * 9.4f, -47.4f, 5, 0, 0, side * 17))
                c.Block(Slate.Of(new(78, 88, 108)), default, new(21.4f, 2, 15), 0.8f);
        // Stays empty here; TunnelRoom.TeaLift paints the basket and the peach on it.
        c.Block(Glaze(new(176, 170, 150)), new(0, -33.4f, 6.6f), new(25, 11, 1), 0.5f);
        c.Block(Brass, new(0, -16.6f, 6.6f), new(21, 12.4f, 1.2f), 0.6f);
        for (var i = 0; i < 4; i++)
            c.Block(Glaze(new(178, 170, 150)), new(-6.9f + i * 4.6f, -16.4f, 7.4f), new(3.5f, 7.6f, 1), 0.4f);
    }

    private static void BirdHouse(Clay c)
    {
        var (wall, roof) = (new Material(new(208, 184, 128), Grain.Wood, 1, 0.6f), Glaze(new(168, 70, 58)));
        c.Rod(Ash.Of(new(146, 116, 92)), 2.2f, 2, 0, new(0, 0, 0), new(0.6f, -86, 0));
        using var house = c.At(0, -86, 0, turn: -18);
        c.Block(Ash, new(0, 0, 1), new(28, 2, 18), 0.7f);
        c.Cut(wall, "M-10 0L-10 -22L0 -33L10 -22L10 0Z", 13, 0.5f);
        // Cuts the entrance out of the front. The dark disc in the next line lies deeper and shows
        // through it, and the key in TunnelRoom is placed at this spot, about 100 units above the
        // foot of the post.
        c.Ball(wall, new(0, -14, 7), new Vector3(3.8f, 3.8f, 5), cut: true);
        c.Ball(Dark, new(0, -14, 3), new Vector3(3.7f, 3.7f, 1));
        c.Rod(Ash, 0.8f, 0.8f, 0, new(0, -7, 6), new(0, -7, 10));
        foreach (var side in new[] { -1, 1 })
            using (c.At(side * 7, -28, 0, 0, 0, side * 47))
                c.Block(roof, default, new(20, 1.8f, 18), 0.7f);
    }

    /// <summary>Leather, with a brass plate on its front.</summary>
    private static void Suitcase(Clay c, bool isOpen)
    {
        var (hide, dark) = (Material.Leather.Of(new(156, 92, 58)), Material.Leather.Of(new(104, 60, 42)));
        using var slab = Stage.At(c, 664, 926);
        using var place = c.At(0, -9, 0, turn: -9);
        // The height changes with the state and the middle with it, so the lower edge stays at 0
        // both times. The open box is 14.8 high; the lid of 5.4 makes up the rest of the closed
        // 20.
        c.Block(hide, new(0, isOpen ? -7.4f : -10, 0), new(46, isOpen ? 14.8f : 20, 17), 2.4f);
        if (isOpen)
        {
            // Hollows the box out from the top down to -11, and the thin lining then covers the
            // floor of the hollow.
            c.Block(Cloth(new(66, 100, 122)), new(0, -14, 0), new(42, 6, 13), 1, cut: true);
            c.Block(Cloth(new(66, 100, 122)), new(0, -11, 0), new(42, 1, 13), 0.4f);
            // The origin is the upper back edge of the box, so the lid turns around it like a
            // hinge.
            using (c.At(0, -14, -8, nod: -76))
            {
                c.Block(hide, new(0, -2.6f, 8), new(46, 5.4f, 17), 2);
                c.Block(Cloth(new(66, 100, 122)), new(0, 0.2f, 8), new(41, 1, 13), 0.4f);
            }
        }
        foreach (var x in new[] { -14f, 14 })
        {
            c.Block(dark, new(x, isOpen ? -7 : -10, 0.2f), new(3.4f, isOpen ? 14.4f : 20.8f, 18), 0.8f);
            c.Block(Brass, new(x, -11, 9.2f), new(4.4f, 3.4f, 1), 0.5f);
        }
        c.Block(Brass, new(0, -9.4f, 8.6f), new(11, 8, 1), 0.8f);
        using (c.At(0, -9.4f, 9.2f, scale: 0.07f))
            c.Cut(Dark, Engraving.SwallowOutline, 5, 1);
        // The handle sits on the top of the closed case at about -20, where the open box has
        // nothing to carry it.
        if (!isOpen)
            c.Bend(dark, 1, 1, 0, new(-6, -19.6f, 0), new(-5, -23.4f, 0), new(5, -23.4f, 0), new(6, -19.6f, 0));
    }

    /// <summary>Sheet iron with bands: its hinges are at x = 0, and it reaches to the left.</summary>
    private static void Leaf(Clay c)
    {
        var iron = new Material(new(52, 86, 90), Grain.Stone, 0.7f, 0.5f, 0.15f);
        // 59.4 wide against the arch's 60, with the same height of 109, so the shut leaf fills the
        // opening with only a little play.
        c.Cut(iron, "M-59.4 0L-59.4 -79C-59.4 -95.6 -46 -109 -29.7 -109C-13.4 -109 0 -95.6 0 -79L0 0Z", 3, 0.7f);
        // Bands and rivets are put on both faces, because the open gate shows its back.
        foreach (var z in new[] { -1.8f, 1.8f })
            foreach (var y in new[] { -76f, -43, -10 })
            {
                c.Block(Iron, new(-29.7f, y, z), new(58, 5, 1), 0.5f);
                // Five rivets, from -55 to -4.6. The factor 1.3 brings them to 2.34, just in front
                // of the band's face at 2.3.
                for (var x = -55f; x < 0; x += 12.6f)
                    c.Ball(Steel, new(x, y, z * 1.3f), new Vector3(1, 1, 0.7f));
            }
    }
}
