using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Common.MachineParts;

namespace BrindleCove.Content.Pell1.Level14;

/// <summary>What stands in the catchers' store tent, in centimetres. Room and close-ups show the same things.</summary>
internal static class StoreClay
{
    public static readonly Material
        Stripe = new(new(238, 216, 172), Grain.Cloth, 1.6f, 0.7f), Faded = new(new(206, 92, 66), Grain.Cloth, 1.6f, 0.7f),
        Olive = new(new(112, 124, 74), Grain.Wood, 1, 0.7f), Timber = Oak.Lit(0.06f), Rope = Straw.Lit(-0.06f),
        Iron = Material.Iron.Lit(0.2f), Ink = new(new(62, 46, 50), Grain.None);

    /// <summary>Half of the way round, for that is all one sees. Its crown is above the pole, and two stripes are drawn aside.</summary>
    public static Sculpture Canvas { get; } = new(c =>
    {
        const int stripes = 34, ways = 7;
        const float far = 330, eaves = -168, crown = -282;
        var half = far * MathF.Tan(MathF.PI / stripes) + 0.6f;
        var (slant, lean) = (MathF.Sqrt(far * far + (crown - eaves) * (crown - eaves)), MathF.Atan2(far, eaves - crown) * 180 / MathF.PI);
        for (var i = -13; i <= 13; i++)
        {
            var round = Math.Clamp(i, -8.5f, 8.5f);                     // from there on the walls run straight to the viewer
            var (sin, cos) = MathF.SinCos(round * MathF.Tau / stripes);
            var (cloth, top) = (i % 2 == 0 ? Faded : Stripe, round == i ? 1 : half);
            using (c.At(sin * far, 0, MathF.Abs(i - round) * half * 2 - cos * far, -round * 360f / stripes))
            {
                if (i is ways or ways + 1)
                    c.Garment(cloth, 3, 0, (new(i == ways ? -half + 2 : half - 2, eaves, 0), half * 0.7f, 4), (new(i == ways ? -half - 2 : half + 2, eaves * 0.42f, 2), 6, 5),
                        (new(i == ways ? -half - 2 : half + 2, 0, 2), 13, 7));
                else
                    c.Block(cloth, new(0, eaves / 2, -1), new(half * 2, -eaves + 10, 3), 1);
                using (c.At(0, eaves, 0, nod: lean))
                    c.Cut(cloth with { Glow = 0.05f }, FormattableString.Invariant($"M{-half} 2L{half} 2L{top} {-slant}L{-top} {-slant}Z"), 3, 1);
                // A frill where the roof begins, and a rope at each seam.
                c.Ball(cloth.Lit(0.05f), new(0, eaves + 4, 3), new Vector3(half * 0.94f, 15, 3));
                if (i is not (ways or ways + 1))
                    c.Rod(Rope, 1.4f, 1.2f, 0, new(half, 0, 3), new(half, eaves, 3));
                c.Rod(Rope, 1.4f, 1.2f, 0, new(half, eaves, 3), new(half * 0.5f, (eaves + crown) / 2, far / 2 + 3));
            }
        }
    });

    /// <summary>It was a tree, and still behaves like one.</summary>
    public static Sculpture Pole { get; } = new(c =>
    {
        c.Bend(Timber, 11, 7.4f, 0, new(0, 2, 0), new(2, -60, 0), new(-2, -130, 0), new(0, -196, 0), new(1, -284, 0));
        foreach (var (x, z, turn) in new[] { (11f, 5f, 0f), (-12, 4, 1), (4, 13, 2), (-5, 12, 3) })
            c.Bend(Timber.Lit(-0.06f), 5.4f, 1.6f, 4, new(x * 0.3f, -5, z * 0.4f), new(x, -3.4f, z), new(x * 2.1f, 0, z * 1.7f));
        foreach (var (side, low, reach, high) in new[] { (-1f, -178f, 118f, -250f), (1, -192, 128, -247), (-1, -216, 62, -266), (1, -228, 58, -268) })
            c.Bend(Timber.Lit(0.04f), 5.4f, 3, 4, new(0, low, 0), new(side * reach * 0.42f, low - 17, 2), new(side * reach * 0.8f, high + 16, 4), new(side * reach, high, 5));
        c.Ball(Timber.Lit(-0.34f), c.Skin(new(0, -88, 0), new(0.3f, 0, 1)), new Vector3(3, 4.4f, 1));
        for (var i = 0; i < 5; i++)                                     // a rope around it, for whatever hangs here
            c.Hoop(Rope, -146 - i * 2.1f, 9.4f, 1.3f);
        c.Bend(Iron, 1.1f, 1.1f, 0, new(8, -152, 4), new(18, -155, 10), new(22, -149, 12), new(19, -145, 12));
    });

    /// <summary>For eight hams. One of its hooks can be taken.</summary>
    public static Sculpture Rail { get; } = new(c =>
    {
        foreach (var side in Sides)
        {
            foreach (var lean in Sides)
                c.Rod(Timber, 3, 3.2f, 0, new(side * 62, -170, 0), new(side * 66, 0, lean * 30));
            c.Rod(Timber, 2, 2, 0, new(side * 64, -44, -22), new(side * 64, -44, 22));
        }
        c.Rod(Timber.Lit(0.1f), 3, 3, 0, new(-74, -168, 0), new(74, -168, 0));
        for (var i = 0; i < 8; i++)
            if (i != FreeHook)
                HangingHook(c, HookAt(i), i * 9 - 30);
        // Somebody has tried to do without.
        using (c.At(37, -133, 3, -10, scale: 0.8f))
            c.Put(Finds.Broccoli);
        using (c.At(22.4f, -130, 3, 20, scale: 0.8f))
            c.Put(Finds.Cabbage);
        c.Rod(Rope, 0.5f, 0.5f, 0, new(22.8f, -147.6f, 3), new(22.4f, -140, 3));
        foreach (var x in new[] { -52.4f, -7.4f })
            using (c.At(x + 4.2f, -130.4f, 3, roll: -40, scale: 0.8f))
                c.Put(Finds.Carrot);
        using (c.At(0, -187, 0, roll: -3))
        {
            c.Block(Olive.Lit(0.16f), default, new(58, 20, 3), 1.4f);
            Ham(c, new(0, 0, 1.4f), 1);
        }
    });

    public const int FreeHook = 4;

    public static Vector3 HookAt(int i) => new(i * 15 - 52.5f, -146, 3);

    private static void HangingHook(Clay c, Vector3 at, float turn)
    {
        using (c.At(at.X, at.Y, at.Z, turn))
            c.Put(CatcherFinds.Hook);
    }

    /// <summary>It has seen many onions.</summary>
    public static Sculpture ChoppingBlock { get; } = new(c =>
    {
        c.Turned(Timber.Lit(-0.2f), "M0 0L27 0L25.4 -12L26 -46L0 -46Z", 1.6f);
        c.Turned(Timber.Lit(0.2f), "M0 -45L24 -45L24 -47L0 -47Z", 0.6f);
        for (var i = 0; i < 3; i++)
            c.Hoop(Timber.Lit(0.02f), -47.2f, 6 + i * 6.2f, 0.34f);
        foreach (var (x, z, turn) in new[] { (-12f, 8f, 20f), (6, 14, -34), (-4, -10, 70) })
            using (c.At(x, -47.2f, z, turn))
                c.Block(Timber.Lit(-0.4f), default, new(12, 0.7f, 0.7f), 0.2f);
    });

    /// <summary>A crate of the catchers: olive, with a paw on it.</summary>
    public static Sculpture PawCrate { get; } = new(c =>
    {
        c.Block(Olive.Lit(-0.2f), new(0, -24, 0), new(62, 44, 44), 1);
        for (var i = 0; i < 4; i++)
            c.Block(Olive.Lit(i % 2 * 0.08f), new(0, -6.6f - i * 11.6f, 22), new(66, 11, 3), 0.9f);
        for (var i = 0; i < 4; i++)
            c.Block(Olive.Lit(i % 2 * 0.07f + 0.1f), new(0, -48, -18 + i * 12), new(66, 3, 11.6f), 0.9f);
        foreach (var side in Sides)
            c.Block(Olive.Lit(0.12f), new(side * 29, -24, 24), new(8, 48, 3), 1);
        c.Paw(Stripe, new(0, -22, 24), 10.8f);
    });

    /// <summary>A strong man on paper. He has a moustache and no trousers to speak of.</summary>
    public static Sculpture Poster { get; } = new(c =>
    {
        c.Block(Paper, new(0, -34, 0), new(46, 66, 0.8f), 0.3f);
        c.Block(Faded, new(0, -34, 0.2f), new(41, 61, 0.8f), 0.3f);
        c.Block(Stripe, new(0, -35, 0.5f), new(38, 58, 0.8f), 0.3f);
        using var _ = c.At(0, 0, 1);
        var skin = new Material(new(226, 150, 104), Grain.None);
        c.Cut(skin, "M-10 -35C-10 -29 -5 -25 -5 -21L-7 -8L-2 -8L0 -16L2 -8L7 -8L5 -21C5 -25 10 -29 10 -35Z", 1.4f, 0.3f);
        foreach (var side in Sides)
            c.Bend(skin, 2.4f, 1.8f, 0, new(side * 8, -33, 0.6f), new(side * 14, -36, 0.6f), new(side * 13, -43, 0.6f), new(side * 12, -49, 0.6f));
        c.Ball(skin, new(0, -40, 0.4f), new Vector3(4.2f, 4.8f, 1));
        c.Bend(Ink, 0.6f, 0.5f, 0, new(-5, -40.4f, 1.5f), new(-2.4f, -38, 1.5f), new(0, -39.2f, 1.6f), new(2.4f, -38, 1.5f), new(5, -40.4f, 1.5f));
        foreach (var side in Sides)
        {
            c.Ball(Ink, new(side * 1.7f, -42, 1.3f), new Vector3(0.6f, 0.8f, 0.5f));
            c.Block(Stripe.Of(new(150, 52, 48)), new(side * 5.4f, -8.4f, 0.5f), new(6.4f, 3.6f, 1.8f), 0.7f);
        }
        c.Cut(Olive.Of(new(66, 84, 132)), "M-5.8 -22L5.8 -22L5.4 -15L0 -17L-5.4 -15Z", 2.2f, 0.3f);
        c.Rod(Ink, 0.9f, 0.9f, 0, new(-17, -50, 0.8f), new(17, -50, 0.8f));
        foreach (var side in Sides)
        {
            c.Ball(Ink, new(side * 16.6f, -50, 0.8f), new Vector3(2.8f, 4.2f, 1.2f));
            c.Ball(skin, new(side * 11.6f, -50, 1.4f), new Vector3(2.3f, 2.1f, 1));
        }
        c.Ball(Brass, new(0, -66, 0.6f), 1);
    });

    public static Sculpture Mat { get; } = new(c =>
    {
        for (var i = 0; i < 7; i++)
            c.Block(i % 2 == 0 ? new(new(72, 104, 142), Grain.Cloth) : new(new(92, 126, 160), Grain.Cloth), new(i * 13 - 39, -1.4f, 0), new(13, 3, 54), 1.2f);
        c.Rod(new(new(72, 104, 142), Grain.Cloth), 5, 5, 0, new(50, -4, -26), new(50, -4, 26));
    });

    /// <summary>Without a lid: red velvet.</summary>
    public static Sculpture GunCaseBelow { get; } = new(c =>
    {
        c.Block(CaseLeather, new(0, -13, 0), new(112, 22, 42), 3);
        foreach (var side in Sides)
        {
            c.Block(Brass, new(side * 53, -13, 19), new(8, 20, 6), 1.4f);
            c.Block(Brass, new(side * 24, -19, 21.4f), new(7, 9, 2), 0.8f);
        }
        c.Bend(Material.Leather.Lit(-0.3f), 1.5f, 1.5f, 0, new(-11, -13, 21), new(-9, -9, 25), new(9, -9, 25), new(11, -13, 21));
        Quilt(c, new(0, -23.4f, 0), -90);
        c.Block(Material.Velvet.Lit(-0.3f), new(6, -26, 0), new(58, 5, 8), 2.4f, cut: true);        // made to measure
        c.Block(Material.Velvet.Lit(-0.3f), new(-19.6f, -26, 5), new(10, 5, 17), 2.4f, cut: true);
    });

    /// <summary>Velvet with buttons, 104 wide and 35 deep.</summary>
    private static void Quilt(Clay c, Vector3 at, float nod)
    {
        using var place = c.At(at.X, at.Y, at.Z, nod: nod);
        for (var i = 0; i < 14; i++)
            c.Ball(Brass, new(i % 7 * 13 - 39, i / 7 * 11.6f - 5.8f, 1.7f), 0.8f);
        c.Block(Material.Velvet, default, new(104, 35, 3), 1);
        for (var i = 0; i < 24; i++)
            c.Ball(Material.Velvet, new(i % 8 * 13 - 45.5f, i / 8 * 11.6f - 11.6f, 1), new Vector3(7, 6.2f, 1.9f), 0.5f);
    }

    /// <summary>On its lid lies a desert of inlaid wood, and somebody who has to cross it.</summary>
    public static Sculpture GunCase { get; } = new(c =>
    {
        c.Put(GunCaseBelow);
        c.Block(CaseLeather.Lit(0.08f), new(0, -26, 0), new(113, 6, 43), 2.6f);
        c.Block(Straw, new(0, -28.6f, 0), new(100, 2, 34), 0.5f);
        foreach (var (row, cells) in CamelBoard.Squares.Index())
            foreach (var (column, cell) in cells.Index())
            {
                var (x, z) = (column * 15.4f - 38.5f, row * 6.3f - 12.6f);
                c.Block((row + column) % 2 == 0 ? Straw.Of(new(226, 176, 104)) : Straw.Of(new(196, 132, 76)), new(x, -29, z), new(15, 2.2f, 6), 0.2f);
                using var here = c.At(x, -30, z, column * 25);
                if (cell == '#')
                    c.Block(new(new(176, 92, 70), Grain.Stone, 0.6f), new(0, -1, 0), new(5, 4, 4.4f), 1.2f);
                else if (cell == '1')
                    c.Ball(new(new(62, 134, 186), Grain.Leather), new(0, -2, 0), 2.2f);
            }
        using (c.At(-36, -30, 13, nod: -24, scale: 0.14f))
        using (c.At(0, 0, 0, 78))         // from the side: a hump, a neck and a head
            c.Put(Camel.Thirsty);
    });

    public static Sculpture RaisedLid { get; } = new(c =>
    {
        using var hinge = c.At(0, -25, -21, nod: -14);
        c.Block(CaseLeather, new(0, -20, 0), new(112, 40, 5), 2);
        Quilt(c, new(0, -20, 2), 0);
    });

    public static Sculpture GunCaseOpen { get; } = new(c =>
    {
        c.Put(GunCaseBelow);
        c.Put(RaisedLid);
    });

    private static Material CaseLeather => Material.Leather.Lit(0.04f);

    /// <summary>A table for false post.</summary>
    public static Sculpture PostTable { get; } = new(c =>
    {
        foreach (var side in Sides)
        {
            c.Rod(Timber, 2.3f, 2.4f, 0, new(side * 40, -62, -14), new(side * 32, 0, 20));
            c.Rod(Timber, 2.3f, 2.4f, 0, new(side * 40, -62, 14), new(side * 32, 0, -20));
        }
        for (var i = 0; i < 4; i++)
            c.Block(Olive.Lit(0.14f + i % 2 * 0.07f), new(0, -65, i * 11.6f - 17.4f), new(100, 4, 11.3f), 1);
    });

    /// <summary>Two poles and a line between them. Socks.</summary>
    public static Sculpture WashingLine(int things) => new(c =>
    {
        foreach (var side in Sides)
            c.Rod(Timber, 2.6f, 3, 0, new(side * 78, -186, 0), new(side * 80, 0, 0));
        c.Bend(Rope, 0.8f, 0.8f, 0, new(-78, -180, 0), new(-30, -173, 0), new(30, -173, 0), new(78, -180, 0));
        for (var i = 0; i < things; i++)
            Sock(c, i * 17 - 62, -175 + MathF.Abs(i - 2) * 0.6f, i % 3 == 0 ? Makings.Teal : i % 3 == 1 ? Makings.Mustard : Makings.Plum, i % 2 == 0);
    });

    public static void Sock(Clay c, float x, float y, SKColor colour, bool isMended)
    {
        using var _ = c.At(x, y, 1.4f, roll: x % 7 - 3);
        Material wool = new(colour, Grain.Cloth, 1, 1), other = new(Makings.Cream, Grain.Cloth, 1, 1);
        c.Rod(other, 4, 4, 0, new(0, 1, 0), new(0, 5, 0));
        c.Rod(wool, 4.2f, 4, 0.6f, new(0, 6, 0), new(0, 20, 0));
        c.Rod(other, 4, 3.6f, 0.6f, new(0, 22, 0), new(7, 25, 1));
        if (isMended)
        {
            c.Block(wool, new(5, 24, 4.2f), new(4, 3.6f, 1), 0.4f);
            for (var i = 0; i < 4; i++)
                c.Rod(wool.Lit(-0.4f), 0.25f, 0.25f, 0, new(3.6f + i % 2 * 2.8f, 22 + i / 2 * 3.4f, 4.8f), new(3.6f + i % 2 * 2.8f, 23 + i / 2 * 3.4f, 4.8f));
        }
        c.Block(Timber.Lit(0.2f), new(0, -1, 3), new(1.6f, 7, 1.6f), 0.4f);
    }

    /// <summary>Washed, and hung up by its corners.</summary>
    public static Sculpture HangingNet { get; } = new(c =>
    {
        float Sag(float x) => 3 - 3 * x * x / 784;
        for (var x = -28; x <= 28; x += 7)
        {
            c.Bend(CatcherFinds.Twine, 0.6f, 0.6f, 0, new(x, Sag(x), 0), new(x * 0.94f + 2, 18, 2), new(x * 0.9f - 2, 36, 1), new(x * 0.96f, 52 - MathF.Abs(x) * 0.3f, 3));
            var y = (x + 28) * 0.86f;
            c.Bend(CatcherFinds.Twine.Lit(-0.08f), 0.6f, 0.6f, 0, new(-28, Sag(28) + y, 0), new(-9, y + 5, 2), new(10, y + 5, 1), new(28, Sag(28) + y, 0));
        }
        foreach (var side in Sides)
            c.Block(Timber.Lit(0.2f), new(side * 28, -1, 1.4f), new(1.8f, 8, 2), 0.4f);
    });

    /// <summary>It has cut one onion, and stays in it.</summary>
    public static Sculpture KnifeInWood { get; } = new(c =>
    {
        using (c.At(0, -29.4f, 0, roll: 192))
            c.Put(CatcherFinds.Knife);
    });

    /// <summary>On a board, or on a list.</summary>
    private static void Ham(Clay c, Vector3 at, float size)
    {
        using var _ = c.At(at.X, at.Y, at.Z, scale: size);
        c.Cut(Stripe, "M8 -2L17 -3.4C17 -6 21 -6 21 -3C24 -2 23 2 20 1.4C19 3.4 16 2.6 16.6 0.6L8 3Z", 1.6f, 0.4f);
        c.Cut(Glaze(214, 108, 100), "M-20 0C-20 -9 -4 -9 10 -3C12 -1 12 2 10 4C-4 9 -20 9 -20 0Z", 2.4f, 0.7f);
        c.Cut(Glaze(240, 176, 160), "M-16 0C-16 -5 -10 -5 -9 0C-10 5 -16 5 -16 0Z", 3.2f, 0.4f);
    }

    /// <summary>Eight hams, and a stroke through each.</summary>
    public static Sculpture HamList { get; } = new(c =>
    {
        c.Block(Paper, new(0, -14, 0), new(22, 28, 0.6f), 0.3f);
        for (var i = 0; i < 8; i++)
        {
            var at = new Vector3(i % 2 * 10 - 5, -24 + i / 2 * 6.4f, 0.4f);
            Ham(c, at, 0.2f);
            c.Rod(Ink, 0.3f, 0.3f, 0, at + new Vector3(-4, 1.6f, 0.7f), at + new Vector3(4, -1.6f, 0.7f));
        }
        c.Ball(Red, new(0, -27, 0.8f), 1);
    });

    /// <summary>The tree doesn't know that it is a pole.</summary>
    public static Sculpture Nest { get; } = new(c =>
    {
        for (var i = 0; i < 16; i++)
            using (c.At(0, -1.6f - i % 4 * 1.4f, 0, i * 47, 90 + i % 3 * 6 - 6))
                c.Ring(Straw.Lit(i % 4 * 0.08f - 0.2f), default, 7.4f + i % 4 * 0.7f, 0.8f);
        c.Ball(Straw.Lit(-0.4f), new(0, -2, 0), new Vector3(7, 2, 7));
        foreach (var (x, turn) in new[] { (-4.6f, 24f), (4.4f, 60), (0.2f, 44) })
            using (c.At(x, -9.4f, x == 0.2f ? 2.4f : 0, turn, -18, scale: 0.42f))
                HungryChick(c);
    });

    /// <summary>Its beak is wide open, and pointed.</summary>
    private static void HungryChick(Clay c)
    {
        Material navy = new(new(62, 74, 124), Grain.Cloth, 1, 1), beak = Glaze(232, 186, 60);
        c.Ball(navy, default, new Vector3(11.6f, 11, 11));
        c.Rod(beak, 4.6f, 0.7f, 0, new(0, 0.6f, 8), new(0, -3, 21));
        c.Rod(beak.Lit(-0.1f), 4.2f, 0.7f, 0, new(0, 4.4f, 7), new(0, 7.4f, 19));
        c.Eyes(0.72f, -5, 2.3f, Makings.White, 1.5f);
    }

    public static Sculpture HalfOnion { get; } = new(c =>
    {
        var skin = Glaze(222, 150, 74);
        c.Ball(skin, new(0, -3.6f, 0), new Vector3(5.4f, 4.6f, 5.4f));
        c.Block(skin, new(0, 20, 0), new(40, 40, 40), 0.2f, cut: true);
        c.Block(skin, new(6.2f, -4, 0), new(10, 20, 20), 0.2f, cut: true);
        for (var i = 0; i < 4; i++)
            using (c.At(1.3f, -3.4f, 0, 90))
                c.Ring(i % 2 == 0 ? Makings.White : Glaze(206, 218, 168), default, 4.4f - i * 1.1f, 0.5f);
    });

    public static Sculpture Handkerchief { get; } = new(c =>
    {
        Material cloth = new(new(74, 116, 176), Grain.Cloth);
        for (var i = 0; i < 4; i++)
            c.Block(cloth, new(i * 2.6f - 4, -1 - MathF.Sin(i * 1.9f) * 0.6f, i % 2 * 0.8f), new(3.6f, 1.6f, 11), 0.7f, i == 0 ? 0 : 0.8f);
        for (var i = 0; i < 8; i++)
            c.Ball(Makings.White, c.Skin(new(i % 4 * 2.6f - 4, -1, i / 4 * 5 - 2.4f), -Vector3.UnitY), new Vector3(0.7f, 0.3f, 0.7f));
    });

    /// <summary>A whole sheet of the same stamp: a paw, a little crooked.</summary>
    public static Sculpture Stamps { get; } = new(c =>
    {
        for (var i = 0; i < 12; i++)
        {
            var (x, z) = (i % 4 * 5.2f - 7.8f, i / 4 * 6 - 6f);
            c.Block(Makings.White, new(x, -0.3f, z), new(5, 0.5f, 5.8f), 0.2f);
            using (c.At(x, -0.7f, z, i * 5 - 30, -90))
            {
                c.Block(i % 2 == 0 ? Red : Turquoise, default, new(3.8f, 4.6f, 0.4f), 0.2f);
                c.Paw(Makings.White, new(0, 0, 0.2f), 1.8f);
            }
        }
    });

    /// <summary>With holes to breathe, and no stamp yet.</summary>
    public static Sculpture Parcel { get; } = new(c =>
    {
        Material card = new(new(196, 146, 96), Grain.Paper);
        c.Block(card, new(0, -8, 0), new(22, 16, 16), 0.8f);
        for (var i = 0; i < 6; i++)
            c.Ball(Ink, new(i % 3 * 4 - 8, -11 + i / 3 * 4, 8), new Vector3(0.9f, 0.9f, 0.3f));
        c.Rod(Rope, 0.5f, 0.5f, 0, new(4.6f, -16.2f, -8), new(4.6f, -16.2f, 8.2f), new(4.6f, 0, 8.2f));
        c.Rod(Rope, 0.5f, 0.5f, 0, new(-11.2f, -16.2f, 0), new(11.2f, -16.2f, 0), new(11.2f, 0, 0));
        c.Bow(Rope, new(4.6f, -17, 1), 4);
    });

    /// <summary>So that nobody wakes up.</summary>
    public static Sculpture ClockOnACushion { get; } = new(c =>
    {
        using (c.At(0, -3.4f, 0))
            c.Put(Finds.AlarmClock);
        c.Block(new(Makings.Plum, Grain.Cloth, 1, 1), new(0, -2, 0), new(21, 4.4f, 14), 2);
        for (var i = -1; i <= 1; i++)
            c.Block(new(Makings.Cream, Grain.Cloth), new(i * 6.6f, -2, 0), new(1.8f, 4.8f, 14.4f), 2);
    });

    /// <summary>A sheep is on the bottle.</summary>
    public static Sculpture WoolSoap { get; } = new(c =>
    {
        c.Turned(Glaze(118, 176, 214), "M0 0L7 0C8 -6 7.4 -14 6 -18L2.4 -21L0 -21Z", 0.8f);
        c.Turned(Makings.White, "M0 -20L2.8 -20L2.8 -25L0 -25Z", 0.6f);
        for (var i = 0; i < 7; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 0.9f);
            c.Ball(Makings.White, new(sin * 3 - 1, -9 + cos * 2.4f, 7.4f), new Vector3(2.1f, 2.1f, 1.6f));
        }
        c.Ball(Makings.White, new(-1, -9, 7.8f), new Vector3(3, 2.4f, 1.6f));
        c.Ball(Ink, new(3.4f, -10.4f, 8), new Vector3(1.7f, 2.1f, 1.4f));
        foreach (var eye in new[] { 2.8f, 4.1f })
            c.Ball(Makings.White, new(eye, -11, 9.4f), 0.45f);
        foreach (var x in new[] { -3.4f, -1.8f, 0.2f, 1.6f })
            c.Rod(Ink, 0.5f, 0.5f, 0, new(x, -5.4f, 8.1f - x * x * 0.06f), new(x, -3.4f, 8.1f - x * x * 0.06f));
    });

    /// <summary>A spider trusts them to stay.</summary>
    public static Sculpture DustyDumbbells { get; } = new(c =>
    {
        using (c.At(0, 0, 0, scale: 1.25f))
            c.Put(CatcherFinds.Dumbbells);
        var silk = Makings.Glaze(new(236, 236, 240));
        for (var i = 0; i < 7; i++)
            c.Bend(silk, 0.16f, 0.16f, 0, new(-11 + i * 0.7f, -8 + i * 0.8f, 6), new(-1 + i * 0.3f, -6.4f + i * 0.6f, 3), new(9 - i * 0.6f, -9 + i * 1.1f, 4));
        for (var i = 0; i < 4; i++)
            c.Bend(silk, 0.16f, 0.16f, 0, new(-7 + i * 4.6f, -8.2f, 5), new(-6.6f + i * 4.4f, -6, 4.6f), new(-6 + i * 4, -3.4f, 5.6f));
        c.Ball(Ink, new(3, -7.6f, 4.6f), 0.9f);
    });

    /// <summary>At noon.</summary>
    public static Sculpture BurningLantern { get; } = new(c =>
    {
        c.Put(CatcherFinds.Lantern);
        c.Turned(new(new(255, 206, 116), Grain.None) { Glow = 0.8f }, "M0 -6L4 -6.4C6.3 -8.6 5.9 -12.6 4 -15L0 -15.4Z", 0.2f);
    });
}
