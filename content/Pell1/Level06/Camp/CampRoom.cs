using BrindleCove.Content.Kit;
using SkiaSharp;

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
        s.Ambient = (new(206, 170, 176), new(188, 146, 156));
        s.Lamp(Sun.X, Sun.Y, 460, new(255, 196, 122), 0.75f, reach: 900, size: 60);
        s.OnBack(Evening);
        s.OnBack(Hills);
        s.OnBack(Towers);
        s.OnBack(Tent);
        s.ApartBehind("crank-on-the-pole",
            () => s.OnBack(p => p.Put(new Prop(DesertThings.Crank) { Turn = 52 }, 764, 520, 62, Footing.Hanging)));
        s.OnBack(p => p.Put(new Prop(DesertThings.Cap), 760, 462, 42, Footing.Hanging));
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
        Rocks(p,
            "M560 640L580 470L612 440L604 300L650 250L664 120L720 70L800 62L836 96L860 220L898 250L904 370L960 420"
                + "L980 560L1010 640Z",
            true);
        Rocks(p,
            "M1196 640L1216 500L1262 470L1270 330L1310 300L1322 170L1370 120L1470 100L1520 150L1540 290L1590 330"
                + "L1600 470L1660 520L1690 640Z",
            false);
        p.Blend(new SKRect(0, 620, 1920, 1080), Soil.Lit(0.16f), Soil, new(170, 106, 100));
        // Behind the barrier the ground falls away.
        using (var gorge = Paths.Parse("M1010 626C1180 600 1500 606 1930 590L1930 664C1600 652 1300 664 1060 652Z"))
            p.Blend(gorge, new SKPoint(0, 600), new SKPoint(0, 664), new(112, 66, 116), new(66, 40, 92));
        using (var road = Paths.Parse("M1360 660L1560 660L1400 1090L760 1090Z"))
        {
            p.Blend(road, new SKPoint(0, 660), new SKPoint(0, 1080), new(196, 128, 118), new(146, 92, 102));
            for (var i = 0; i < 5; i++)
                p.Line(1454 - i * i * 15 - i * 8, 676 + i * i * 17, 1448 - i * i * 18 - i * 11, 690 + i * i * 21,
                    new(250, 222, 176), 6 + i * 3);
        }
        foreach (var shadow in new[] { "M604 640L960 640L560 900L-40 900L-40 800Z",
            "M1270 640L1640 640L1760 760L1930 800L1930 900L1560 800Z" })
            Shade(p, shadow, Lilac.Fade(0.34f), 14);
        Pebbles(p, new SKRect(0, 680, 1920, 1070), new(210, 126, 100), 80);
    }

    private static void Rocks(Painter p, string outline, bool isLeft)
    {
        using var rock = Paths.Parse(outline);
        var b = rock.Bounds;
        var (lit, dark) = (Rock.Lit(0.34f), Rock.Lit(-0.4f));
        p.Blend(rock, new SKPoint(b.Left, 0), new SKPoint(b.Right, 0), isLeft ? [dark, Rock, lit] : [lit, Rock, dark]);
        using var inside = p.Inside(rock);
        var dice = p.Dice(b);
        for (var y = b.Top + 20; y < b.Bottom; y += dice.Between(16, 34))          // layer upon layer, none quite level
        {
            using var layer = Paths.Parse($"M{b.Left - 10} {y}C{b.Left + b.Width * 0.3f} {y + dice.Between(-22, 6)} "
                + $"{b.Left + b.Width * 0.6f} {y + dice.Between(-6, 26)} {b.Right + 10} {y + dice.Between(-10, 10)}");
            p.SoftLine(layer, Rock.Lit(dice.Between(-0.5f, 0.3f)).Fade(0.5f), dice.Between(5, 20), 3);
        }
        p.Raise(rock, 6);
    }

    /// <summary>Like a sail between the towers.</summary>
    private static void Tent(Painter p)
    {
        Shade(p, "M470 720L960 720L760 860L200 860Z", Lilac, 8);
        using (var back = Paths.Parse("M760 384L960 716L560 716Z"))
            p.Fill(back, new(96, 56, 84));
        using (var sail = Paths.Parse("M760 380C740 500 640 640 500 716L720 724C736 640 752 500 760 380ZM760 380"
            + "C780 500 880 640 990 706L820 722C790 620 770 500 760 380Z"))
        {
            p.Shape(sail, new(new(244, 232, 208), Grain.Cloth));
            using (p.Inside(sail))
                foreach (var (foot, colour) in new[] { (540f, Teal), (620, Teal), (700, Teal), (850, Teal), (930, Teal) })
                    using (var stripe = Paths.Parse($"M758 376L764 376L{foot + 18} 730L{foot - 22} 730Z"))
                        p.Fill(stripe, colour);
            p.Raise(sail, 3);
        }
        using (var opening = Paths.Parse("M760 470C750 560 738 650 722 722L818 720C792 640 772 560 760 470Z"))
        {
            p.Blend(opening, new SKPoint(0, 470), new SKPoint(0, 720), new(110, 60, 78), new(190, 104, 80));
            p.Hollow(opening, 12);
        }
        p.Line(760, 372, 760, 724, Material.Oak.Color.Lit(0.1f), 9);
        foreach (var (x, y) in new[] { (430f, 742f), (1040, 726) })
            p.Line(760, 384, x, y, new(240, 214, 176), 2.4f);
    }

    private static void Slip(Painter p)
    {
        Shade(p, "M860 752L1330 752L1180 830L720 830Z", Lilac, 8);
        foreach (var y in new[] { 742f, 772 })
        {
            p.Line(840, y - 18, 1560, y + 28, new(92, 56, 70), 15);
            p.Line(840, y - 21, 1560, y + 25, Material.Oak.Color.Lit(0.12f), 9);
        }
        for (var i = 0; i < 9; i++)
            DesertThings.Roller(p, 918 + i * 76, 752 + i * 4.6f, 14);
        // The winch, with an empty square.
        p.Form(Paths.Rect(838, 690, 62, 76), Material.Iron.Of(new(122, 90, 102)), 8);
        p.Ball(869, 716, 21, Material.Steel);
        p.Fill(Paths.Rect(863, 710, 12, 12), Tone.Shade);
        p.Strand("M886 736C930 740 940 720 960 716", new(206, 156, 96), 6);
    }

    /// <summary>The road stops here. It doesn't say why.</summary>
    private static void Barrier(Painter p)
    {
        foreach (var x in new[] { 1396f, 1480 })
            p.Form(Paths.Rect(x, 520, 13, 140), Material.Oak.Lit(-0.1f), 3, upright: true);
        var board = Paths.Rect(1366, 560, 190, 34);
        p.Form(board, DesertThings.Enamel(new(244, 232, 208)), 3);
        using (p.Inside(board))
            for (var i = 0; i < 5; i++)
                p.Fill(Paths.Parse($"M{1372 + i * 42} 596L{1394 + i * 42} 596L{1410 + i * 42} 556L{1388 + i * 42} 556Z"),
                    new SKColor(206, 62, 54));
        using (var sign = Paths.Circle(1444, 470, 46))
        {
            p.Form(Paths.Rect(1438, 510, 12, 54), Material.Steel, 3, upright: true);
            p.Form(sign, DesertThings.Enamel(new(206, 62, 54)), 4, 6);
            p.Fill(Paths.Rect(1412, 460, 64, 19), new(248, 238, 218), 3);
        }
        // Steps down into the gorge.
        using (var hole = Paths.Parse("M1560 660L1730 640L1760 850L1540 870Z"))
            p.Fill(hole, new(70, 42, 92));
        for (var i = 0; i < 7; i++)
        {
            var (y, shrink) = (846 - i * 27f, i * 5f);
            p.Form(Paths.Rect(1546 + shrink, y - i, 204 - shrink * 2, 17), Material.Sandstone.Of(Rock.Lit(0.3f - i * 0.1f)), 3);
        }
        foreach (var x in new[] { 1536f, 1752 })
            p.Form(Paths.Rect(x, 700, 13, 180), Material.Oak, 4, upright: true);
        p.Strand("M1542 708C1600 750 1700 750 1758 708", new(214, 166, 108), 7);
    }

    /// <summary>She has eaten the timetable, from Sunday on.</summary>
    private static void Goat(Painter p)
    {
        Shade(p, "M480 706L610 706L520 744L370 744Z", Lilac, 6);
        p.Put(Animals.Goat.Seen(58), 550, 712, 168, Footing.Free);
    }
}
