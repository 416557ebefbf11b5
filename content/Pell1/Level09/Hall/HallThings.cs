using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level09;

/// <summary>What stands about in the hall.</summary>
internal static class HallThings
{
    private static readonly Material Copper = new(new(150, 82, 52), Grain.Metal, 1, 0.6f, 0.8f), Canvas = new(new(164, 144, 116), Grain.Cloth);
    public static readonly Material White = Material.Painted.Of(new(232, 224, 216)), Sheet = new(new(222, 208, 198), Grain.Cloth, 0.4f, 0.35f);
    private static readonly Material Seam = new(new(112, 92, 160), Grain.Cloth, 0.4f, 0.35f);

    /// <summary>It stands there like a butler, a napkin over its arm: 190 high.</summary>
    /// <param name="hasWindow">Nobody has unscrewed it yet.</param>
    public static Sculpture DivingSuit(bool hasWindow = true) => hasWindow ? Diver : DiverOpen;

    private static readonly Sculpture Diver = DiverOf(hasWindow: true), DiverOpen = DiverOf(hasWindow: false);

    /// <summary>Copper on a ring with bolts. Its middle is the place; the window looks at the viewer.</summary>
    public static Sculpture HelmetOpen { get; } = new(c =>
    {
        c.Turned(Copper.Lit(-0.06f), "M0 17L16 17C21 19 27 23 29 33L0 33Z", 0.8f);
        c.Turned(Material.Brass, "M0 11L17.4 11L18.4 13L18.4 16L17 18L0 18Z", 0.6f);
        foreach (var at in Makings.Circle(12, 18.4f, 14.4f))
            c.Ball(Material.Brass.Lit(0.08f), at, new Vector3(1.3f, 1.3f, 1.3f));
        foreach (var at in Makings.Circle(10, 27.4f, 28.6f))
            c.Ball(Material.Brass, at, 1.3f);
        c.Ball(Copper, default, new Vector3(17.6f, 18.4f, 17.6f));
        foreach (var (x, y, z) in new[] { (-11f, -14f, 12f), (13, -11, 12), (-15, 8, 12) })
            c.Ball(Copper.Lit(-0.06f), new(x * 1.25f, y * 1.25f, z * 1.25f), new Vector3(6, 5, 5), cut: true);         // dents
        c.Ball(Carpentry.Dark, new(0, 0, 12), new Vector3(8.6f, 8.6f, 12), cut: true);
        c.Ring(Material.Brass, new(0, 0, 15.4f), 10, 2.3f);
        foreach (var side in new[] { -1, 1 })
        {
            using var port = c.At(side * 15.6f, -1, 7, side * 66);
            c.Ring(Material.Brass, default, 4.6f, 1.5f);
            c.Ball(Carpentry.Dark, default, new Vector3(4.2f, 4.2f, 1));
            for (var i = -1; i <= 1; i++)
                c.Rod(Material.Brass, 0.5f, 0.5f, 0, new(i * 2.2f, -4, 0.8f), new(i * 2.2f, 4, 0.8f));
        }
        using (c.At(0, -17.6f, 0))
            c.Turned(Material.Brass, "M0 0L4.4 0L4 -2L2.6 -2.6L2.6 -4.6L0 -5Z", 0.4f);
    });

    private static readonly Material Nut = new(new(164, 170, 186), Grain.Metal, 1, 0.2f, 0.6f);

    /// <summary>The round window with its six nuts. The hall is seen in it: the fire below, the stair window above.</summary>
    public static void Pane(Clay c)
    {
        c.Ball(new(new(44, 66, 82), Grain.None, 1, 0, 1), new(0, 0, 14), new Vector3(9.4f, 9.4f, 4));
        foreach (var (x, y) in new[] { (-4.4f, -4.2f), (-2.6f, -4.8f), (-4.6f, -2.2f), (-2.8f, -2.8f) })
            c.Block(new(new(150, 180, 226), Grain.None) { Glow = 0.15f }, new(x, y, 17.2f), new(1.5f, 1.6f, 0.4f), 0.3f);
        c.Ball(new(new(255, 146, 66), Grain.None) { Glow = 0.3f }, new(4, 4.4f, 16.8f), new Vector3(1.9f, 1.2f, 0.4f));
        c.Ring(Material.Brass.Lit(0.06f), new(0, 0, 17.4f), 9.6f, 1.7f);
        for (var i = 0; i < 6; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.PI / 3);
            using (c.At(sin * 9.8f, -cos * 9.8f, 19, roll: i * 17))
            {
                c.Ball(Material.Brass.Lit(-0.16f), new(0, 0, -0.6f), new Vector3(2.9f, 2.9f, 0.8f));
                c.Cut(Nut, Makings.Hexagon, 2.4f, 0.7f);
                c.Ring(Nut.Lit(-0.5f), new(0, 0, 1.1f), 1.15f, 0.2f);
                c.Ball(Nut.Lit(0.12f), new(0, 0, 1.1f), new Vector3(1, 1, 0.8f));
            }
        }
    }

    private static Sculpture DiverOf(bool hasWindow) => new(c =>
    {
        foreach (var side in new[] { -1, 1 })
        {
            c.Bend(Canvas, 12.6f, 10, 0, new(side * 11, -86, 0), new(side * 13, -50, 2), new(side * 13, -14, 0));
            c.Ball(Material.Iron.Lit(0.2f), new(side * 14, -6, 5), new Vector3(10.6f, 7, 16));
            c.Hoop(Material.Brass, -14, 10, 1.6f, side * 13);
        }
        c.Garment(Canvas, 1.6f, 0, (new(0, -142, 0), 27, 17), (new(0, -112, 0), 25, 18), (new(0, -76, 0), 27, 19));
        c.Hoop(Material.Leather, -88, 25, 2.4f);
        c.Block(Material.Brass, new(0, -88, 24.6f), new(9, 6, 2.4f), 0.8f);
        c.Bend(Canvas.Lit(0.05f), 9.4f, 8, 2, new(-25, -134, 0), new(-35, -112, 2), new(-35, -88, 5));
        c.Ball(Material.Leather, new(-35, -79, 6), new Vector3(7, 9, 7));
        c.Bend(Canvas.Lit(0.05f), 9.4f, 8, 2, new(25, -134, 0), new(36, -114, 4), new(30, -104, 20), new(10, -104, 28));
        c.Ball(Material.Leather, new(4, -104, 30), new Vector3(9, 8.6f, 7));
        c.Rod(Material.Leather, 3.4f, 2.8f, 1, new(7, -109, 32), new(3, -118, 33));             // his thumb
        for (var i = 0; i < 3; i++)
            c.Bend(Material.Leather, 3, 2.6f, i == 0 ? 0 : 0.3f, new(4, -108 + i * 4.6f, 35), new(-3, -108 + i * 4.6f, 36), new(-7, -107.6f + i * 4.4f, 31));
        c.Garment(Sheet, 1.6f, 0, (new(22, -113, 25), 9, 6), (new(22, -102, 27), 9.4f, 10), (new(22, -76, 27), 10, 10));
        using (c.At(0, -172, 0, scale: 1.16f))
        {
            c.Put(HelmetOpen);
            if (hasWindow)
                Pane(c);
        }
    });

    /// <summary>Long and white, with a dark band at its hem. It hangs from the place and is 100 long.</summary>
    public static Sculpture WhiteCoat { get; } = new(c =>
    {
        var (cloth, band) = (new Material(new(222, 216, 204), Grain.Cloth), new Material(new(48, 70, 66), Grain.Cloth));
        c.Garment(cloth, 2.4f, 0, (new(0, 5, 0), 12, 6), (new(0, 14, 0), 19, 9), (new(0, 50, 0), 20, 9), (new(0, 98, 1), 25, 11));
        c.Garment(band, 2.5f, 0, (new(0, 85, 0.7f), 25.8f, 12.4f), (new(0, 92, 1), 26.8f, 13.2f));
        foreach (var side in new[] { -1, 1 })
        {
            c.Bend(cloth.Lit(-0.04f), 6.4f, 5.6f, 1.4f, new(side * 15, 13, 1), new(side * 23, 34, 3), new(side * 23, 62, 5));
            using (c.At(side * 23, 63, 5, nod: -38))         // nobody is in it
            {
                c.Block(Makings.Dark, new(0, 7, 0), new(15, 14, 18), 0.1f, cut: true);
                c.Hoop(band, -0.6f, 6, 0.9f);
            }
            c.Cut(cloth.Lit(0.05f), side < 0 ? "M0 4L-9 2L-11 9L0 22Z" : "M0 4L9 2L11 9L0 22Z", 3, 0.8f);
        }
        for (var i = 0; i < 5; i++)
            c.Ball(band, new(2.4f, 28 + i * 10, 10.2f), new Vector3(1.5f, 1.5f, 1));
        c.Rod(cloth.Lit(-0.2f), 0.5f, 0.5f, 0, new(-0.6f, 22, 10), new(-0.6f, 50, 10.4f), new(-0.6f, 82, 11.6f));          // where it closes
        foreach (var (x, y, wide) in new[] { (-10.4f, 56f, 10f), (12.4f, 56, 10), (11, 30, 7.4f) })
        {
            c.Block(cloth.Lit(0.04f), new(x, y, 9.6f), new(wide, wide, 2), 0.8f);
            c.Block(band, new(x, y - wide / 2 + 0.8f, 10), new(wide + 0.4f, 1.8f, 2), 0.6f);
        }
        c.Bend(cloth.Lit(-0.1f), 1.2f, 1.2f, 0, new(-9, 6, 0), new(0, 1, 0), new(9, 6, 0));
    });

    /// <summary>A horse on rockers, a sheet over its back like a blanket. It looks for the door.</summary>
    public static Sculpture RockingSheet { get; } = new(c =>
    {
        foreach (var z in new[] { -9f, 9 })
            c.Bend(Makings.Glaze(new(178, 62, 52)), 1.8f, 1.8f, 0, new(-46, -13, z), new(-26, -4, z), new(0, -1.8f, z), new(26, -4, z), new(46, -13, z));
        c.Cover(new(horse =>
        {
            horse.Ball(Sheet, new(-4, -34, 0), new Vector3(25, 9, 9));
            horse.Rod(Sheet, 8, 7, 4, new(12, -38, 0), new(18, -46, 0));
            horse.Block(Sheet, new(-8, -44, 0), new(14, 4, 12), 2, join: 2);
        }), Sheet, Seam, foot: -15, folds: 3);
        Material paint = Makings.Glaze(new(206, 150, 96)), red = Makings.Glaze(new(178, 62, 52)), mane = Makings.Cloth(new(92, 56, 52));
        foreach (var z in new[] { -5.4f, 5.4f })          // its hoofs stand on the rockers
        {
            c.Rod(paint, 3.4f, 2.4f, 0, new(14, -30, z), new(25, -7, z * 1.6f));
            c.Rod(paint, 3.4f, 2.4f, 0, new(-18, -30, z), new(-28, -8, z * 1.6f));
        }
        c.Rod(paint, 8, 5.6f, 0, new(13, -41, 0), new(25, -63, 0));
        c.Ball(paint, new(27, -66, 0), new Vector3(7.4f, 6.6f, 5.6f), join: 3);
        c.Rod(paint, 5.2f, 4.4f, 3, new(29, -65, 0), new(41, -57, 0));
        foreach (var side in new[] { -1, 1 })
        {
            using (c.At(23, -71, side * 3.4f, 0, side * -14, -16))
                c.Cut(paint.Lit(0.06f), "M-2.6 2L-2 -4L0 -8L2.2 -4L2.6 2Z", 1.8f, 0.6f);
            c.Ball(HallThings.White, new(30, -67.4f, side * 4.9f), new Vector3(2.1f, 2.3f, 1.2f));
            c.Ball(Makings.Dark, new(30.6f, -67.2f, side * 5.8f), new Vector3(1.3f, 1.5f, 0.7f));
            c.Ball(Makings.Dark, new(44, -58, side * 2.6f), 0.9f);
            c.Bend(red, 0.9f, 0.9f, 0, new(36.6f, -66, 0), new(36.6f, -61, side * 5.6f), new(34.6f, -55.6f, 0));
            c.Bend(red, 0.8f, 0.8f, 0, new(36.4f, -60.6f, side * 5.3f), new(28, -59, side * 6.2f), new(18, -53, side * 7.4f));
        }
        for (var i = 0; i < 8; i++)          // a mane of wool
            c.Ball(mane.Lit(i % 2 * 0.12f), new(25.6f - i * 2.4f, -73 + i * i * 0.28f + i * 1.9f, i % 2 * 1.6f - 0.8f), new Vector3(3.4f, 3.6f, 3));
    });

    /// <summary>A wing chair that nobody sits in.</summary>
    public static Sculpture SheetedChair { get; } = new(c => c.Cover(new(chair =>
    {
        chair.Block(Sheet, new(0, -22, 6), new(56, 44, 54), 5);
        chair.Block(Sheet, new(0, -62, -18), new(58, 84, 13), 6);
        foreach (var side in new[] { -1, 1 })
        {
            chair.Rod(Sheet, 7, 7, 0, new(side * 32, -52, -14), new(side * 32, -52, 26));
            chair.Block(Sheet, new(side * 28, -82, -8), new(8, 36, 20), 3.4f);
        }
    }), Sheet, Seam, folds: 4));

    /// <summary>A door of a child's height; its picture begins at the upper left corner.</summary>
    public static void CupboardDoor(Painter p, SKRect r, bool isTurned)
    {
        p.Form(r, White, 6, upright: true);
        p.Panel(r.Shrink(r.Width * 0.08f), White.Lit(0.04f), r.Width * 0.03f);
        p.Ball(r.Right - r.Width * 0.09f, r.MidY + r.Height * 0.1f, r.Width * 0.05f, Material.Brass);
        using var place = p.At(r.MidX, r.Top + r.Height * 0.3f, 0, r.Width / 760);
        Slate(p, isTurned);
    }

    /// <summary>A child's slate on a string, 420 wide and 320 high about the place. On its front stands a lighthouse, on its back
    /// a lock.</summary>
    public static void Slate(Painter p, bool isTurned)
    {
        p.Line(Paths.Parse("M-130 -150L0 -236L130 -150"), new(196, 156, 104), 7);
        p.Ball(0, -238, 11, Material.Brass);
        var frame = Paths.Rect(-216, -166, 432, 332);
        p.Form(frame, Material.Oak.Of(new(206, 154, 100)), 16);
        var field = frame.Shrink(26);
        p.Shape(field, Material.Granite.Of(new(62, 66, 82)), 6);
        p.Sink(field, 5, 6);
        if (isTurned)
            return;
        var chalk = new SKColor(244, 240, 232).Fade(0.9f);
        foreach (var line in new[]
        {
            "M-26 112L-16 -66L18 -66L28 112Z", "M-24 74L24 74M-20 30L20 30M-18 -14L18 -14",
            "M-24 -66L24 -66L14 -96L-14 -96ZM0 -96L0 -116", "M-44 -82L-150 -110M-44 -76L-160 -70M44 -82L150 -110M44 -76L160 -70",
            "M-170 116C-150 100 -130 130 -110 114C-90 100 -70 128 -50 114M60 114C80 100 100 130 120 114"
                + "C140 100 156 124 172 112",
            "M96 20C110 4 122 12 124 26C130 10 146 8 152 22",
        })
            p.Line(Paths.Parse(line), chalk, 6);
        foreach (var y in new[] { 52f, 8 })
            p.SoftLine(Paths.Parse($"M-16 {y}L18 {y}"), new SKColor(226, 96, 88).Fade(0.9f), 22, 3);
    }

    /// <summary>A ring of brass with twelve bulbs on three chains, about 300 wide; it hangs from the place.</summary>
    public static void Chandelier(Painter p, bool isLit)
    {
        foreach (var x in new[] { -130f, 0, 130 })
            p.Line(0, 0, x, 118, Material.Brass.Color.Lit(-0.3f), 5);
        p.Ball(0, 4, 12, Material.Brass);
        Bulbs(0, 6);
        using (var ring = Paths.Make(b =>
        {
            b.AddOval(new SKRect(-150, 92, 150, 158));
            b.AddOval(new SKRect(-134, 100, 134, 148));
        }, SKPathFillType.EvenOdd))
            p.Form(ring, Material.Brass, 4, 5);
        p.Form("M-150 125C-150 168 150 168 150 125L150 138C150 182 -150 182 -150 138Z", Material.Brass, 3, 4);
        Bulbs(6, 12);
        p.Line(0, 170, 0, 204, Material.Brass.Color, 4);
        using (var pull = Paths.Circle(0, 218, 15))
            p.Line(pull, Material.Brass.Color.Lit(0.2f), 6);

        void Bulbs(int from, int to)
        {
            for (var i = from; i < to; i++)
            {
                var (sin, cos) = MathF.SinCos((i + 0.5f) / 12 * MathF.Tau);
                p.Put(VillaThings.Bulb(isLit), cos * 143, 125 - sin * 30, 40, Footing.Free);
            }
        }
    }

    /// <summary>Nailed boards with the stamps of ships.</summary>
    public static void Crate(Painter p, SKRect r)
    {
        var wood = Material.Oak.Of(new(190, 138, 90));
        p.Planks(r, wood, r.Height / 4);
        foreach (var x in new[] { r.Left, r.Right - r.Width * 0.1f })
            p.Form(Paths.Rect(x, r.Top, r.Width * 0.1f, r.Height), wood.Lit(0.1f), 3, upright: true);
        p.Print("game-icons:anchor", r.Left + r.Width * 0.33f, r.MidY, r.Height * 0.42f, new(150, 48, 46));
        p.Print("game-icons:sailboat", r.Left + r.Width * 0.66f, r.MidY, r.Height * 0.42f, new(52, 74, 116));
        p.Raise(r, 3);
    }

    /// <summary>Six tubes of glass on enamel, and a porcelain switch.</summary>
    public static void Tubes(Painter p, SKRect r, bool isLit)
    {
        p.Form(r, TubesBoard.Enamel, 8);
        p.Rivets(r, r.Width * 0.1f, r.Width * 0.03f, Material.Brass);
        p.Ball(r.Right + 14, r.Bottom - 50, 11, Material.Brass);          // its switch
        using (p.At(r.Right + 14, r.Bottom - 50, isLit ? 50 : -40))
            p.Form(Paths.Rect(-2.5f, -8, 5, 16), VillaThings.Enamel(new(78, 62, 80)), 2);
        for (var i = 0; i < 6; i++)
        {
            var tube = r.Shrink(r.Width * 0.16f, r.Height * 0.1f).Cell(i, 3, 2, r.Width * 0.12f);
            var round = tube.Width / 2;
            p.Form(tube, Material.Glass.Of(isLit ? new(255, 214, 130) : new(128, 146, 160)), round);
            p.SoftLine(Paths.Parse($"M{tube.Left + round * 0.7f} {tube.Top + round}"
                + $"L{tube.Left + round * 0.7f} {tube.Bottom - round}"),
                SKColors.White.Fade(0.7f), round * 0.3f, round * 0.1f);
            if (!isLit)
                continue;
            using var glass = Paths.Box(tube, round);
            p.Shining(glass);
            p.Later(q => q.Glow(tube.MidX, tube.MidY, tube.Height * 0.9f, new(255, 196, 96), 0.4f));
        }
    }
}
