using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level06;

/// <summary>Dusk in the gorge: a tall V of cliffs, a strip of gold on the water, and a green lamp on a white post.</summary>
internal sealed class LandingRoom : OpenAir
{
    private static readonly SKColor Cliff = new(112, 84, 148), River = new(38, 96, 100), White = new(232, 236, 240);

    private static readonly LandingRoom View = new();
    public static Painting Ground { get; } = View.Background("landing");
    public static Painting LockerOpen { get; } = View.Part("locker-open");
    public static Painting NetOnTheLocker { get; } = View.Part("net-on-the-locker");
    public static Painting MotorOnItsStand { get; } = View.Part("motor-on-its-stand");
    public static Painting PropellerOnTheMotor { get; } = View.Part("propeller-on-the-motor");
    public static Painting HoodOnTheMotor { get; } = View.Part("hood-on-the-motor");
    public static Painting KnifeOnTheTable { get; } = View.Part("knife-on-the-table");
    public static Painting HeronOnAPost { get; } = View.Part("heron");
    public static Painting BoatAtTheJetty { get; } = View.Part("boat-at-the-jetty");
    public static Painting BoatLeaves { get; } = View.Part("boat-leaves");

    protected override Finish Finish { get; } = new(new SKColor(38, 18, 86), Contrast: 0.2f, Bloom: 0.55f, Corners: 0.5f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(150, 140, 186), new(146, 138, 178));
        s.Lamp(980, 420, 600, new(255, 204, 140), 0.45f, reach: 800, size: 90);
        s.Lamp(1546, 330, 320, new(110, 240, 160), 0.5f, reach: 380, size: 40);
        s.OnBack(Sky);
        s.OnBack(Gorge);
        s.OnBack(Jetty);
        s.OnBack(SlipFoot);
        s.Apart("heron", p => p.Put(Heron, Water, 1736, 262, 850));
        s.OnBack(Locker);
        s.Apart("locker-open", OpenLocker);
        s.Apart("net-on-the-locker", p => LockerNet(p, LockerBox.Shrink(-10, -6), 26, 3));
        s.OnBack(Table);
        s.Apart("knife-on-the-table", p => p.Put(new Prop(DesertThings.BreadKnife) { Turn = -34 }, 786, 730, 24, Footing.Free));
        s.OnBack(MotorStand);
        s.Apart("motor-on-its-stand", Motor);
        s.Apart("propeller-on-the-motor", p => p.PutAt(DesertThings.Propeller, 1134, 826, 2.5f, Footing.Free));
        s.Apart("hood-on-the-motor", p => p.PutAt(RiverBoat.Hood, 1082, 796, 4.4f, Footing.Free));
        s.Apart("boat-at-the-jetty", p =>
        {
            BelowBoat(p);
            p.Put(RiverBoat.Bare, Water, 1500, 142, 972);
            p.Strand("M1292 892C1280 910 1290 880 1300 866", new(226, 190, 140), 6);
        });
        s.Apart("boat-leaves", p =>
        {
            BelowBoat(p);
            p.PutAt(Machines.DriversBoat, 1484, 966, 3.7f, Footing.Free);
        });
        s.OnBack(Lantern);
    }

    private static readonly Carrier Water = new(new SKRect(1100, 780, 1920, 1080)) { IsWater = true };

    private static readonly SKRect LockerBox = new(380, 540, 580, 820);

    private static void BelowBoat(Painter p)
    {
        using var below = Paths.Oval(new SKRect(1270, 950, 1740, 1016));
        p.SoftFill(below, new SKColor(12, 30, 48).Fade(0.6f), 12);
    }

    internal static void Sky(Painter p)
    {
        var sky = new SKRect(0, 0, 1920, 560);
        p.Blend(sky, new(60, 58, 116), new(120, 100, 152), new(214, 160, 142), new(240, 202, 146));
        p.Stars(new SKRect(600, 0, 1300, 200), 24, p.Dice(sky));
        Lit(p, sky, 0.95f);
    }

    internal static void Gorge(Painter p)
    {
        for (var i = 4; i >= 0; i--)
        {
            var (gap, foot, colour) = (28 + (4 - i) * 92f + (4 - i) * (4 - i) * 20, 540 + (4 - i) * 34f,
                Cliff.Mix(new(226, 150, 142), i * 0.17f).Lit(-0.05f * (4 - i)));
            foreach (var side in new[] { -1, 1 })
                Wall(p, 980 + side * gap, side, foot, colour, i);
        }
        using (var water = Paths.Parse("M940 536L1020 536L1560 760L2000 800L2000 1100L-60 1100L-60 800L420 760Z"))
        {
            p.Blend(water, new SKPoint(0, 536), new SKPoint(0, 1080), new(255, 206, 130), new(176, 140, 124), River,
                River.Lit(-0.3f), River.Lit(-0.5f));
            using (p.Inside(water))
            {
                var dice = p.Dice(new SKRect(0, 0, 3, 3));
                for (var i = 0; i < 130; i++)
                {
                    var near = dice.Between(0, 1);
                    var (y, spread) = (542 + near * near * 520, 20 + near * 330);
                    var (x, half) = (980 + dice.Between(-spread, spread), 8 + near * 50);
                    p.Line(x - half, y, x + half, y,
                        (near < 0.75f ? new SKColor(255, 214, 140) : new(150, 210, 200)).Fade(0.62f - near * 0.5f),
                        1.5f + near * 3);
                }
            }
            p.Shining(water, 0.55f);
        }
        p.Later(q => q.Glow(980, 538, 200, new(255, 196, 120), 0.45f));
    }

    private static void Wall(Painter p, float x, int side, float foot, SKColor colour, int far)
    {
        var dice = p.Dice(new SKRect(x, side, foot, far));
        using var wall = Paths.Make(b =>
        {
            b.MoveTo(x, 1100);
            b.LineTo(x, foot);
            var (at, y) = (x, foot);
            while (y > -20)
            {
                y -= dice.Between(40, 100);
                b.LineTo(at + side * dice.Between(0, 12), y + 16);
                at += side * dice.Between(10, 54);
                b.LineTo(at, y);
            }
            b.LineTo(980 + side * 1100, -20);
            b.LineTo(980 + side * 1100, 1100);
            b.Close();
        });
        p.Blend(wall, new SKPoint(x, 0), new SKPoint(x + side * 560, 0), colour.Lit(0.28f), colour, colour.Lit(-0.35f));
        using var inside = p.Inside(wall);
        for (var i = 0; i < 16; i++)
        {
            var y = dice.Between(0, foot);
            p.Line(Paths.Parse($"M{x} {y}L{x + side * 900} {y - 60}"),
                colour.Lit(dice.Between(-0.4f, 0.15f)).Fade(0.4f), dice.Between(3, 12));
        }
    }

    private static void Jetty(Painter p)
    {
        using (var shore = Paths.Parse("M-10 700L360 706L640 790L600 1090L-10 1090Z"))
            p.Blend(shore, new SKPoint(0, 700), new SKPoint(0, 1080), new(122, 98, 146), new(70, 54, 104));
        foreach (var x in new[] { 700f, 900, 1120, 1320, 1560 })
            p.Form(Paths.Rect(x, 830, 20, 190), Material.Oak.Of(new(92, 76, 112)), 4, upright: true);
        using (var deck = Paths.Parse("M330 812L1640 812L1720 874L250 874Z"))
        {
            p.Shape(deck, Material.Oak.Of(new(176, 150, 158)));
            using (p.Inside(deck))
                for (var i = 0; i < 32; i++)
                    p.Line(330 + i * 42.2f, 812, 250 + i * 47.4f, 874, new SKColor(50, 36, 76).Fade(0.55f), 4);
            p.Raise(deck, 3);
        }
        p.Form(Paths.Rect(250, 872, 1470, 17), Material.Oak.Of(new(128, 104, 130)), 3);
        // Steps up to the camp.
        for (var i = 0; i < 9; i++)
            p.Form(Paths.Rect(196 + i * 2, 784 - i * 46, 146 - i * 6, 21),
                Material.Sandstone.Of(new SKColor(168, 142, 178).Lit(i * 0.02f)), 3);
        p.Line(206, 790, 236, 400, Material.Oak.Color, 8);
        p.Line(344, 790, 304, 400, Material.Oak.Color, 8);
    }

    private static void SlipFoot(Painter p)
    {
        foreach (var x in new[] { 610f, 668 })
            p.Line(x - 110, 330, x + 60, 812, new(136, 108, 130), 13);
        for (var i = 0; i < 8; i++)
            p.Form(Paths.Rect(516 + i * 18, 364 + i * 50, 70, 11), Material.Steel.Of(new(160, 146, 176)), 5);
    }

    private static void Locker(Painter p)
    {
        p.Shadow(LockerBox, 12, 0.7f);
        p.Plate(LockerBox, Material.Iron.Of(new(112, 142, 150)), 8, 6);
        p.Rivets(LockerBox, 16, 5, Material.Steel);
        for (var i = 0; i < 5; i++)
            p.Ball(408 + i * 36, 660, 15, Material.Brass);
        p.Swallow(548, 566, 22, Material.Brass.Color.Lit(0.2f), 1);
    }

    private static void OpenLocker(Painter p)
    {
        var inside = LockerBox.Shrink(12);
        p.Fill(inside, new(36, 40, 62), 4);
        p.Put(Finds.Lifebelt, 432, 748, 62);
        p.Put(Finds.FishingRod, 530, 748, 96);
        p.Form(Paths.Rect(inside.Left, 746, inside.Width, 9), Material.Oak, 2);
        p.Hollow(inside, 18, 4);
        using var door = Paths.Parse("M380 540L318 566L318 850L380 820Z");
        p.Shape(door, Material.Iron.Of(new(96, 124, 134)));
        p.Raise(door, 4);
    }

    internal static void LockerNet(Painter p, SKRect r, float mesh, float thread)
    {
        using var outline = Paths.Parse($"M{r.Left} {r.Top}C{r.MidX} {r.Top - mesh} {r.Right} {r.Top} {r.Right} {r.Top}L{r.Right - mesh * 0.4f} {r.Bottom - mesh}C{r.MidX} {r.Bottom + mesh} {r.Left + mesh} {r.Bottom - mesh * 2} {r.Left + mesh * 0.3f} {r.Bottom - mesh * 0.4f}Z");
        using (p.Inside(outline))
            for (var i = -r.Height; i < r.Width + r.Height; i += mesh)
            {
                p.Line(r.Left + i, r.Top - mesh, r.Left + i + r.Height, r.Bottom + mesh, new(226, 204, 160), thread);
                p.Line(r.Left + i, r.Top - mesh, r.Left + i - r.Height, r.Bottom + mesh, new(206, 180, 140), thread);
            }
        p.Line(outline, new(226, 196, 150), thread * 1.7f);
        for (var i = 0; i < 4; i++)
            p.Ball(r.Left + (i + 0.5f) * r.Width / 4, r.Top - mesh * 0.2f, mesh * 0.42f, new(new(228, 116, 74), Grain.None));
    }

    private static void Table(Painter p)
    {
        foreach (var x in new[] { 650f, 828 })
            p.Form(Paths.Rect(x, 744, 14, 108), Material.Oak, 4, upright: true);
        p.Form(Paths.Rect(630, 732, 230, 16), Material.Oak.Lit(0.24f), 4);
        p.Put(Finds.Loaf, 726, 736, 62);
    }

    private static void MotorStand(Painter p)
    {
        foreach (var (from, to) in new[] { (1000f, 1046f), (1160, 1114) })
            p.Line(from, 856, to, 700, Material.Oak.Color, 15);
        p.Form(Paths.Rect(980, 690, 200, 20), Material.Oak.Lit(0.1f), 5);
    }

    private static void Motor(Painter p)
    {
        p.PutAt(RiverBoat.Motor, 1082, 806, 4.2f, Footing.Free);
        p.Strand("M1100 612C1130 616 1160 610 1172 632", new(226, 186, 130), 5);
        p.Form(Paths.Rect(1160, 628, 30, 15), DesertThings.Enamel(new(206, 62, 50)), 5);
    }

    internal static void Lantern(Painter p)
    {
        p.Form(Paths.Rect(1536, 352, 20, 470), DesertThings.Enamel(White), 6, upright: true);
        p.Form(Paths.Rect(1524, 812, 44, 16), DesertThings.Enamel(White), 4);
        p.Form("M1512 300L1580 300L1570 360L1522 360Z", DesertThings.Enamel(new(60, 190, 120)), 3);
        p.Form("M1500 302L1546 262L1592 302Z", DesertThings.Enamel(White), 3, 4);
        using var glass = Paths.Box(new SKRect(1512, 300, 1580, 360));
        p.Shining(glass);
        p.Later(q =>
        {
            q.Glow(1546, 330, 300, new(40, 220, 120), 0.6f);
            q.Glow(1546, 330, 34, new(200, 255, 210), 0.8f);
        });
    }

    /// <summary>He is fishing.</summary>
    private static Sculpture Heron { get; } = new Sculpture(c =>
    {
        Material grey = new(new(166, 180, 208), Grain.Cloth, 1, 0.8f), dark = grey.Of(new(96, 110, 150)),
            horn = Makings.Glaze(new(232, 166, 72));
        foreach (var side in new[] { -1, 1 })
        {
            c.Rod(horn, 0.9f, 0.9f, 0, new(side * 4, -46, 0), new(side * 4 + 1, -22, -2), new(side * 4, -1, 0));
            for (var toe = -1; toe <= 1; toe++)
                c.Rod(horn, 0.7f, 0.5f, 0.4f, new(side * 4, -1, 0), new(side * 4 - 6, -0.6f, toe * 4));
        }
        c.Ball(grey, new(4, -56, 0), new Vector3(19, 13, 11));
        c.Bend(grey, 6, 3, 4, new(-8, -60, 0), new(-18, -72, 0), new(-10, -86, 0), new(-14, -100, 0));
        foreach (var side in new[] { -1, 1 })
            for (var i = 0; i < 4; i++)
                c.Feather(i % 2 == 0 ? dark : grey, new(-4 + i * 4, -60 + i * 2, side * 10), new(22 + i * 2, -50 + i * 3, side * 6),
                    new(0, 0, side), 5);
        c.Ball(grey.Lit(0.2f), new(-16, -102, 0), new Vector3(7, 5, 4.6f));
        c.Rod(horn, 2, 0.4f, 0, new(-20, -101, 0), new(-43, -97, 0));
        c.Bend(dark, 1.2f, 0.4f, 0, new(-15, -106, 0), new(-6, -107, 0), new(4, -101, 0));
        foreach (var side in new[] { -1, 1 })
            c.Ball(Makings.Dark, new(-18, -103.4f, side * 4), 1.1f);
    });
}
