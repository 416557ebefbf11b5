using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Common.MachineParts;

namespace BrindleCove.Content.Pell1.Level06;

/// <summary>Five o'clock. The low sun stands in a notch between two towers of red rock, and the road has stopped.</summary>
internal sealed class CampRoom : OpenAir
{
    private static readonly SKColor Rock = new(184, 104, 90), Soil = new(212, 150, 122),
        Lilac = new SKColor(104, 66, 134).Fade(0.5f), Teal = new(44, 150, 146);

    private static readonly SKPoint Sun = new(1130, 372);

    private static readonly CampRoom View = new();
    public static Painting Ground { get; } = View.Background("camp");
    public static Painting CrankOnThePole { get; } = View.Part("crank-on-the-pole");
    public static Painting CrankOnTheWinch { get; } = View.Part("crank-on-the-winch");
    public static Painting FatByTheFire { get; } = View.Part("fat-by-the-fire");
    public static Painting PanByTheFire { get; } = View.Part("pan-by-the-fire");
    public static Painting GoatByTheTent { get; } = View.Part("goat");
    public static Painting BareBoat { get; } = View.Part("bare-boat");
    public static Painting CoveredBoat { get; } = View.Part("covered-boat");
    public static Painting[] KnotsOnTheBoat { get; } =
        [.. Enumerable.Range(0, RiverBoat.Knots).Select(i => View.Part($"knot-{i}-on-the-boat"))];

    protected override Finish Finish { get; } = new(new SKColor(96, 36, 92), Contrast: 0.18f, Bloom: 0.5f, Corners: 0.4f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(180, 154, 184), new(160, 128, 160));
        s.Lamp(Sun.X, Sun.Y, 460, new(255, 196, 122), 1, reach: 900, size: 60);
        s.OnBack(Evening);
        s.OnBack(Hills);
        s.OnBack(Towers);
        s.OnBack(Tent);
        s.ApartBehind("crank-on-the-pole",
            () => s.OnBack(p => p.Put(new Prop(DesertThings.Crank) { Turn = 52 }, 812, 506, 58, Footing.Hanging)));
        s.OnBack(p =>
        {
            p.Form(Paths.Rect(686, 424, 152, 9), Material.Oak.Lit(0.06f), 3);
            p.Line(706, 430, 706, 446, MachineParts.Straw.Color, 3);
            p.Put(Finds.Lantern, 706, 492, 50, Footing.Hanging);
            p.Put(new Prop(DesertThings.Cap) { Turn = 24 }, 814, 466, 34, Footing.Hanging);
        });
        s.OnBack(Slip);
        s.OnBack(Barrier);
        s.OnBack(p =>
        {
            Shade(p, "M330 892L560 892L450 940L200 940Z", Lilac, 8);
            p.PutAt(DesertThings.Hearth, 446, 890, 2, Footing.Free);
        });
        s.Apart("fat-by-the-fire", p => p.PutAt(DesertThings.Fat, 302, 896, 2.9f));
        s.Apart("pan-by-the-fire", p => p.PutAt(DesertThings.Pan, 278, 902, 3.1f));
        s.Apart("crank-on-the-winch", p => p.PutAt(DesertThings.Crank, 869, 716, 3.3f, Footing.Free));
        s.Apart("goat", Goat);
        s.Apart("bare-boat", p => Boat(p, RiverBoat.Bare));
        s.Apart("covered-boat", p => Boat(p, RiverBoat.UnderCanvas));
        for (var i = 0; i < RiverBoat.Knots; i++)
        {
            var knot = i;
            s.Apart($"knot-{i}-on-the-boat", p => Boat(p, RiverBoat.Covered.Only(knot)));
        }
        s.OnBack(InFront);
    }

    private static void Boat(Painter p, Sculpture boat) => RiverBoat.Put(p, boat, 1090, 752, 3.75f, 4);

    private static void Evening(Painter p)
    {
        p.Blend(new SKRect(0, 0, 1920, 620), new(112, 106, 156), new(186, 134, 156), new(226, 166, 140), new(240, 200, 150));
        Lit(p, new SKRect(0, 0, 1920, 620), 0.85f);
        p.Clouds(new SKRect(0, 60, 1920, 300), 7, new(255, 186, 150, 110), 560, p.Dice(Whole));
    }

    private static void Hills(Painter p)
    {
        Ridge(p, new(196, 132, 146), new(206, 146, 140), 640, (0, 470), (300, 430), (620, 500), (900, 520),
            (1300, 510), (1600, 440), (1920, 500));
    }

    private static void Towers(Painter p)
    {
        p.Later(q =>
        {
            q.Glow(Sun.X, Sun.Y, 400, new(255, 186, 112), 0.55f);
            using var sun = Paths.Circle(Sun.X, Sun.Y, 46);
            q.Fill(sun, new(255, 244, 206));
        });
        p.PutAt(FarRocks, 960, 640, 4, Footing.Free);
        p.PutAt(Rocks, 960, 654, 4, Footing.Free);
        using (var ground = Paths.Parse("M-20 650C130 630 300 646 470 640C640 634 760 654 930 642C1100 630 1230 648 1400 638C1600 626 1780 644 1940 632L1940 1090L-20 1090Z"))
            p.Blend(ground, new SKPoint(0, 638), new SKPoint(0, 1080), Soil.Lit(0.16f), Soil, new(170, 106, 100));
        DesertLand.Ripples(p, new SKRect(0, 690, 1920, 1080), new(110, 50, 92), 70);
        // Behind the barrier the ground falls away.
        using (var gorge = Paths.Parse("M1180 668C1220 652 1270 656 1310 642C1370 634 1420 646 1480 634C1560 628 1620 640 1700 626C1780 622 1850 632 1940 618L1940 690C1600 668 1300 682 1180 668Z"))
        {
            p.Blend(gorge, new SKPoint(0, 622), new SKPoint(0, 684), new(196, 118, 108), new(122, 70, 110), new(66, 40, 92));
            using var inside = p.Inside(gorge);
            for (var i = 0; i < 4; i++)               // its far wall lies in layers
                p.SoftLine(Paths.Parse($"M1170 {654 + i * 9}C1400 {638 + i * 10} 1660 {646 + i * 9} 1940 {630 + i * 12}"), Rock.Lit(i % 2 * 0.3f - 0.3f).Fade(0.5f), 4, 1.5f);
        }
        using (var road = Paths.Parse("M1360 674L1560 674L1400 1090L760 1090Z"))
        {
            p.Blend(road, new SKPoint(0, 670), new SKPoint(0, 1080), new(196, 128, 118), new(146, 92, 102));
            for (var i = 1; i < 5; i++)
                p.Line(1454 - i * i * 15 - i * 8, 676 + i * i * 17, 1448 - i * i * 18 - i * 11, 690 + i * i * 21,
                    new(250, 222, 176), 6 + i * 3);
        }
        foreach (var shadow in new[] { "M604 650L960 650L560 900L-40 900L-40 800Z",
            "M1270 690L1640 690L1760 760L1930 800L1930 900L1560 800Z" })
            Shade(p, shadow, Lilac.Fade(0.34f), 14);
        Pebbles(p, new SKRect(0, 690, 1920, 1070), new(210, 126, 100), 80);
        p.PutAt(Fallen, 960, 660, 4, Footing.Free);
        p.PutAt(Edge.SeenFrom(new(0, -60, 300), 0), 1480, 690, 4, Footing.Free);
        Stairs(p);
    }

    private static Sculpture Rocks { get; } = new Sculpture(c =>
    {
        c.Tower(Rock, new(-45, 6, 0), new(96, 152, 60), 3, 0.56f, 0.9f);
        c.Tower(Rock.Lit(-0.06f), new(-92, 6, 14), new(56, 74, 40), 8, 0.7f, 0.9f);
        c.Tower(Rock, new(121, 6, 0), new(104, 142, 60), 5, 0.52f, 0.9f);
        c.Tower(Rock.Lit(-0.06f), new(170, 6, 12), new(52, 86, 40), 12, 0.66f, 0.9f);
        c.Rubble(Rock.Lit(-0.05f), new(-20, 4, 30), 40, 12);
        c.Rubble(Rock.Lit(-0.05f), new(104, 4, 30), 40, 12);
    }).Seen(0, 3);

    /// <summary>What has come down lies where the plain meets the rocks.</summary>
    private static Sculpture Fallen { get; } = new Sculpture(c =>
    {
        foreach (var (x, reach, count) in new[] { (-222f, 34f, 9), (-150, 26, 8), (-66, 40, 12), (6, 22, 7), (52, 30, 9), (118, 42, 10), (190, 34, 9), (236, 24, 6) })
            c.Rubble(Rock.Lit(0.06f), new(x, 0, 0), reach, count);
    }).Seen(0, 5);

    /// <summary>Tables of rock, as far as one sees.</summary>
    private static Sculpture FarRocks { get; } = new Sculpture(c =>
    {
        var far = Rock.Mix(new(232, 166, 150), 0.62f);
        foreach (var (i, (x, wide, high)) in new[] { (-226f, 60f, 64f), (-168, 40, 88), (18, 34, 30), (60, 26, 42),
            (212, 64, 58), (246, 40, 92) }.Index())
            c.Tower(far.Lit(i % 2 * 0.06f), new(x, 6, 0), new(wide, high, 30), i + 30, 0.74f, 0.9f);
    }).Seen(0, 2);

    /// <summary>The rim of the gorge, and the first of many steps: the others are below it.</summary>
    private static Sculpture Edge { get; } = new(c =>
    {
        var dice = new Dice(new SKRect(1, 2, 3, 4));
        for (var x = -104f; x < 124;)
        {
            var wide = dice.Between(9, 20);
            if (x + wide < 22 || x > 64)
                using (c.At(x + wide / 2, dice.Between(-2, 1), dice.Between(-4, 3), dice.Between(-12, 12),
                    0, dice.Between(-5, 5)))
                    c.Block(new(Rock.Lit(dice.Between(-0.12f, 0.14f)), Grain.Stone, 1.2f), default,
                        new(wide, dice.Between(6, 12), 14), 2.4f);
            x += wide * 0.94f;
        }
    });

    /// <summary>Where the steps begin: the rails go down behind the edge, and the rest is below it.</summary>
    private static void Stairs(Painter p)
    {
        using (var notch = Paths.Parse("M1566 676L1736 676L1764 812L1540 812Z"))
        {
            p.Blend(notch, new SKPoint(0, 676), new SKPoint(0, 812), new(92, 54, 108), new(44, 26, 70));
            p.Hollow(notch, 16);
            using var inside = p.Inside(notch);
            for (var i = 5; i >= 0; i--)              // each lies deeper, and farther from the sun
                p.Form(Paths.Rect(1652 - 100 + i * 6, 786 - i * 21, 200 - i * 12, 19 - i), new(Rock.Lit(0.26f - i * 0.15f), Grain.Stone, 1.2f), 4);
        }
        p.PutAt(Rails, 1652, 846, 4, Footing.Free);
    }

    private static Sculpture Rails { get; } = new Sculpture(c =>
    {
        Material stone = new(Rock.Lit(0.24f), Grain.Stone, 1.2f);
        foreach (var (i, (x, z, wide)) in new[] { (-15f, 2f, 27f), (13, 3, 28), (-20, 19, 20),
            (4, 20, 25), (25, 18, 16) }.Index())
            using (c.At(x, -0.6f, z - 4, i * 5 - 8))
                c.Block(stone.Lit(i % 3 * 0.06f - 0.08f), default, new(wide, 4, 15), 1.6f);
        c.Block(stone.Lit(-0.2f), new(0, 0, -24), new(47, 5, 12), 1.4f);
        c.Block(stone.Lit(-0.42f), new(0, 2, -50), new(44, 5, 10), 1.4f);
        foreach (var side in Sides)
        {
            (float Out, float Top, float Foot, float Z)[] posts = [(29, -27, 2, 4), (26, -21, 0, -40), (23.4f, -17, -4, -86)];
            foreach (var (i, (to, top, foot, z)) in posts.Index())
                c.Rod(Oak.Lit(i * -0.14f), 2.3f - i * 0.4f, 2.4f - i * 0.4f, 0, new(side * to, top, z), new(side * to, foot, z));
            c.Bend(Straw.Lit(-0.1f), 1.1f, 0.6f, 0, new(side * 29, -24, 4), new(side * 27.4f, -16, -18), new(side * 26, -19, -40),
                new(side * 24.6f, -11, -62), new(side * 23.4f, -15, -86));
        }
        using (c.At(32, -36, 6, 0, 0, -4))           // which way the river is
        {
            c.Rod(Oak, 1.8f, 1.9f, 0, new(0, -10, -1), new(0, 36, -1));
            c.Cut(Oak.Lit(0.16f), "M-16 -7L10 -7L10 -10L20 -1L10 8L10 5L-16 5Z", 2.4f, 0.8f);
            c.Bend(Turquoise, 0.9f, 0.9f, 0, new(-12, -2, 1.6f), new(-8, 0.6f, 1.6f), new(-4, -2, 1.6f),
                new(0, 0.6f, 1.6f), new(4, -2, 1.6f),
                new(8, 0.6f, 1.6f));
        }
    }).Seen(0, 14);

    /// <summary>Like a sail between the towers.</summary>
    private static void Tent(Painter p)
    {
        Shade(p, "M470 724L990 724L760 880L180 880Z", Lilac, 8);
        p.PutAt(TentOfStripes, 760, 738, 3.9f, Footing.Free);
    }

    private static Sculpture TentOfStripes { get; } = new Sculpture(c =>
    {
        Material light = new(new(236, 220, 192), Grain.Cloth, 1.2f), teal = new(Teal, Grain.Cloth, 1.2f);
        const int stripes = 22;
        for (var i = 2; i < stripes - 1; i++)
        {
            var (sin, cos) = MathF.SinCos((i - 0.5f) * MathF.Tau / stripes);
            c.Bend(i % 2 == 0 ? light : teal, 0.9f, 8.4f, i == 2 ? 0 : 0.8f,
                new(sin * 1.5f, -90, cos * 1.5f), new(sin * 17, -54, cos * 12),
                new(sin * 36, -24, cos * 26), new(sin * 62, -2, cos * 40));
        }
        c.Block(light, new(0, 50, 0), new(300, 100, 300), 0.4f, cut: true);
        c.Ball(new(new(92, 52, 76), Grain.Cloth), new(0, -14, 0), new Vector3(30, 40, 14));
        c.Block(light, new(0, 50, 0), new(300, 100, 300), 0.4f, cut: true);
        c.Rod(Oak.Lit(0.1f), 1.4f, 1.5f, 0, new(0, -97, 4), new(0, 0, 26));
        c.Ball(Brass, new(0, -98, 4), 2);
        foreach (var (x, z) in new[] { (-84f, 30f), (86, 24) })
        {
            c.Rod(Straw, 0.5f, 0.5f, 0, new(0, -90, 2), new(x, -1, z));
            c.Rod(Oak, 1.3f, 1, 0, new(x - 1, -6, z), new(x + 1, 1, z));
        }
        c.Put(new(mat =>
        {
            for (var i = 0; i < 7; i++)
                mat.Block(i % 2 == 0 ? Scarlet : Linen, new(-15 + i * 5, -0.8f, 40), new(5, 1.6f, 24), 0.6f);
        }));
    }).Seen(0, 9);

    private static void Slip(Painter p)
    {
        Shade(p, "M860 752L1330 752L1180 830L720 830Z", Lilac, 8);
        using (var below = Paths.Parse("M836 780L1522 780L1530 826L800 826Z"))          // it rests on the road
            p.SoftFill(below, new SKColor(46, 22, 62).Fade(0.72f), 7);
        p.PutAt(RiverBoat.Slip, 1090, 758, 3.75f, Footing.Free);
        p.PutAt(RiverBoat.Winch, 869, 716, 3.3f, Footing.Free);
    }

    /// <summary>The road stops here. It doesn't say why.</summary>
    private static void Barrier(Painter p) => p.PutAt(Sign, 1460, 672, 2.5f);

    private static Sculpture Sign { get; } = new Sculpture(c =>
    {
        Material red = Glaze(206, 62, 54), white = Glaze(236, 224, 200);
        foreach (var side in Sides)
        {
            c.Rod(Oak, 2.2f, 2.2f, 0, new(side * 28, 0, 6), new(side * 28, -46, 0));
            c.Rod(Oak, 2.2f, 2.2f, 0, new(side * 28, 0, -12), new(side * 28, -40, 0));
        }
        for (var i = 0; i < 9; i++)
            using (c.At(-34 + i * 8.5f, -34, 3))
                c.Cut(i % 2 == 0 ? red : white, "M-6 7L0 -7L8.7 -7L2.7 7Z", 2.6f, 0.5f);
        c.Rod(Steel, 1.7f, 1.7f, 0, new(0, -2, -4), new(0, -80, -4));
        using (c.At(0, -84, -2, 0, 90))
        {
            c.Turned(white, "M0 0L19 0L19 2L0 2Z", 0.5f);
            c.Turned(red, "M0 -1L17.4 -1L17.4 1L0 1Z", 0.4f);
        }
        c.Block(white, new(0, -84, -0.6f), new(25, 7, 1.4f), 0.5f);
    }).Seen(-8, 6);

    /// <summary>She has eaten the timetable, from Sunday on.</summary>
    private static void Goat(Painter p)
    {
        Shade(p, "M600 838L720 838L590 884L440 884Z", Lilac, 6);
        p.Put(Animals.Goat.Seen(58), 650, 852, 206);
    }

    /// <summary>What the sun leaves dark: rocks and a thorny plant, right before the viewer.</summary>
    private static void InFront(Painter p) => p.PutAt(Thorns, 700, 1084, 5.8f, Footing.Free);

    private static Sculpture Thorns { get; } = new Sculpture(c =>
    {
        c.Rubble(Rock.Lit(-0.42f), new(0, 0, 0), 46, 16);
        for (var i = 0; i < 16; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            c.Bend(new(new SKColor(72, 118, 116).Lit(i % 4 * 0.07f), Grain.Leather), 2.6f, 0.3f, 0, new(-12, -4, 4),
                new(-12 + sin * 9, -16 - i % 3 * 4, 4 + cos * 8),
                new(-12 + sin * 22, -24 - i % 4 * 5, 4 + cos * 18));
        }
    }).Seen(0, 12);
}
