using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level21;

/// <summary>A high vault of chalk, washing on its lines like flags, and noon that falls through a portcullis as a net.</summary>
internal sealed class GateHallRoom : Room
{
    private const float GateX = 1490, Unit = 2.25f;

    private static readonly SKRect Gate = new(GateX - HallClay.Wide * Unit / 2, 740 - HallClay.High * Unit, GateX + HallClay.Wide * Unit / 2, 740);

    /// <summary>What can be looked at from near, or walked through.</summary>
    public static readonly SKRectI Way = new(1346, 208, 1660, 744), WashingLine = new(890, 136, 1200, 272), Socks = new(580, 140, 644, 256), Barometer = new(527, 340, 652, 512), SoupTable = new(480, 515, 765, 795),
        Trough = new(795, 634, 1080, 780), Windlass = new(1084, 430, 1334, 792), Basket = new(1568, 716, 1696, 866);

    private static readonly SKColor Noon = new(255, 236, 196);

    /// <summary>From where the sun stands to the floor.</summary>
    private static readonly Vector3 Slant = Vector3.Normalize(new(-0.66f, 0.8f, 0.84f));

    private static readonly GateHallRoom View = new();
    public static Painting Ground { get; } = View.Background("gate-hall");
    public static Painting GateDown { get; } = View.Part("portcullis-down");
    public static Painting NetOfLight { get; } = View.Part("shadow-of-the-portcullis");
    public static Painting Sun { get; } = View.Part("sun-on-the-wall");
    public static Painting SootyTiles { get; } = View.Part("sooty-anchor");
    public static Painting OpenTiles { get; } = View.Part("white-anchor-with-a-hatch");
    public static Painting Pot { get; } = View.Part("pot-in-the-hall");
    public static Painting PotAside { get; } = View.Part("pot-aside-in-the-hall");
    public static Painting SheSits { get; } = View.Part("velmira-on-the-step");
    public static Painting Soap { get; } = View.Part("soap-on-the-floor");
    public static Painting SheGoes { get; } = View.Part("velmira-goes-to-the-gate");
    public static Painting SheSlips { get; } = View.Part("velmira-slips");
    public static Painting SheHasFallen { get; } = View.Part("velmira-on-the-floor");
    public static Painting Dummy { get; } = View.Part("dummy-in-its-suit");
    public static Painting BareDummy { get; } = View.Part("dummy-without-a-suit");

    protected override Stage Stage { get; } = new(Left: 130, Ceiling: -60, Right: 1800, Floor: 740) { Eye = new SKPoint(960, 430), Distance = 1500 };

    protected override Finish Finish { get; } = new(new SKColor(48, 56, 108), Contrast: 0.16f, Bloom: 0.5f, Corners: 0.4f);

    /// <summary>What a close-up has behind it, from a place of the hall on.</summary>
    public static void Behind(Painter p, float x, float y, float nearer = 2.4f) => p.BlurredAround(Ground, x, y, nearer);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(138, 150, 182), new(128, 134, 166));
        s.Lamp(1400, 360, 330, new(255, 236, 200), 0.9f, reach: 560, size: 160);
        s.Lamp(900, 300, 700, new(196, 212, 240), 0.5f, reach: 800, size: 200);
        s.Lamp(330, 470, 240, new(255, 172, 108), 0.8f, reach: 300, size: 60);
        s.Lamp(1790, 330, 250, new(255, 214, 160), 0.9f, reach: 330, size: 60);
        s.Lamp(1470, 330, 620, new(255, 220, 176), 0.8f, reach: 330, size: 60);        // on the dummy
        s.Lamp(560, 660, 900, new(214, 224, 255), 0.6f, reach: 330, size: 90);        // on the basket in front
        Shell(s);
        s.OnBack(Outside);
        s.OnBack(p => GuardroomRoom.Through(p, new SKRect(196, 180, 456, 741)));
        s.PutIn(HallClay.Wicket, GateX, Stage.Floor, 4);
        s.HangIn(new SKRect(538, 330, 642, 512), HallClay.Barometer);
        s.Apart("sun-on-the-wall", () => s.HangIn(new SKRect(706, 306, 804, 406), HallFinds.SunGear));
        s.HangIn(Tiles, HallClay.Tiles(isBlack: false));
        s.ApartBehind("sooty-anchor", () => s.HangIn(Tiles, HallClay.Tiles(isBlack: true)));
        s.ApartBehind("white-anchor-with-a-hatch", () => s.HangIn(Tiles, HallClay.Tiles(isBlack: false, isOpen: true)));
        s.PutIn(HallClay.Tips, GateX, Stage.Floor, 20);
        s.ApartBehind("portcullis-down", () => s.PutIn(HallClay.Portcullis, GateX, Stage.Floor - 4, 20));
        s.Furnish(HallClay.Frame, GateX, 50);
        s.RagRug(new SKRect(590, 330, 1010, 500), new(92, 142, 206), new(232, 226, 210), new(222, 120, 142), new(246, 206, 120));
        Light(s);
        s.Furnish(CellFurniture.Portal, 330, 50, 16);
        s.PutIn(HallClay.LiftingChain, 1176, Stage.Floor, 70);
        s.Furnish(HallClay.Windlass, 1176, 100, -8);
        s.Furnish(HallClay.Trough, 950, 120);
        s.PutIn(HallClay.Line(168, 2), 850, 152, 90);
        s.PutIn(HallClay.Line(170, 0, 16), 760, 40, 330);
        s.Furnish(HallClay.SoupTable, 668, 190, 6);
        s.Apart("pot-in-the-hall", () => s.Furnish(HallClay.PotOnTheTable(0), 668, 190, 6));
        s.Apart("pot-aside-in-the-hall", () => s.Furnish(HallClay.PotOnTheTable(23), 668, 190, 6));
        s.Apart("velmira-on-the-step", () => s.Furnish(OnTheStep, 1400, 140, 196));
        s.Apart("soap-on-the-floor", () => s.Furnish(BallOfSoap, 1270, 300));
        s.Apart("velmira-goes-to-the-gate", () => s.Furnish(Puppets.Velmira.In(Pose.Walking with { Face = Feeling.Glad }), 1190, 290, 70));
        s.Apart("velmira-slips", () => s.Furnish(Puppets.Velmira.In(Pose.Standing with
        {
            Hips = new(0, -66, -8), Lean = -42, LeftFoot = (new(-9, -34, 52), -30), RightFoot = (new(9, -20, 44), -34), LeftHand = new(-40, -126, 8), RightHand = new(42, -120, -14), Grip = 0, Face = Feeling.Surprised,
        }), 1230, 290, 64));
        s.Apart("velmira-on-the-floor", () => s.Furnish(Puppets.Velmira.In(Pose.Standing with
        {
            Hips = new(0, -16, -14), Lean = 10, LeftFoot = (new(-7, -8, 34), 0), RightFoot = (new(7, -8, 32), 0), LeftHand = new(-12, -26, 34), RightHand = new(14, -26, 32), Face = Feeling.Worried, Nod = 12,
        }, (under, _) => under.CutBelow(-1)), 1195, 290, 54));
        s.Apart("dummy-in-its-suit", () => s.Furnish(HallClay.Dummy(), 1590, 330, -18));
        s.Apart("dummy-without-a-suit", () => s.Furnish(HallClay.Dummy(isDressed: false), 1590, 330, -18));
        s.Furnish(SewingBasket, 1450, 400, -10);
        s.Furnish(HallClay.WashingBasket, 600, 770, 10);
        s.InAir(Bubbles);
        s.Motes(new SKRect(500, 200, 1500, 900), 60, Noon);
    }

    private static readonly SKRect Tiles = new(838, 336, 1066, 626);

    private static void Shell(Scenery s)
    {
        var (chalk, tile) = (HallClay.Chalk, new Material(new(150, 176, 196), Grain.Plaster, 1, 0.5f, 0.3f));
        s.Floor((p, r) =>
        {
            p.Blocks(r, HallClay.Chalk.Of(new(168, 180, 194)), 130, 130, 5, 0.5f, 0.1f, 6);
            var dice = p.Dice(r);
            for (var i = 0; i < 9; i++)        // it has been washed, too
            {
                var puddle = Paths.Rect(300 + i * 170 % 1300, 60 + i * 97 % 480, dice.Between(130, 260), dice.Between(40, 90));
                using var oval = Paths.Oval(puddle);
                p.SoftFill(oval, new SKColor(216, 232, 246).Fade(0.34f), 7);
            }
        });
        s.Ceiling((p, r) => p.Blocks(r, chalk.Lit(-0.24f), 110, 60, 4));
        s.Walls((p, r) =>
        {
            p.Blocks(r, chalk.Lit(-0.06f), 124, 66, 4, 0.5f, 0.07f, 5);
            p.Blocks(new SKRect(r.Left, 600, r.Right, r.Bottom), tile, 46, 46, 3, 0, 0.08f, 4);
            p.Blocks(new SKRect(r.Left, 586, r.Right, 600), new(new(232, 166, 178), Grain.Plaster, 1, 0.5f, 0.3f), 92, 14, 3, 0.5f, 0.05f, 3);
        });
        foreach (var z in new[] { 40f, 400 })
            s.CrossArch(z, 70, s.Stage.FromPicture(new SKRect(0, 0, 0, z < 100 ? 60 : 14), z).Bottom, z < 100 ? 350 : 330, chalk.Lit(-0.1f));
    }

    /// <summary>A white yard, the sea, and who else.</summary>
    private static void Outside(Painter p)
    {
        using var inside = p.Inside(Gate);
        p.Blend(Gate, new(92, 156, 206), new(168, 202, 220), new(244, 226, 200));
        p.Mountain(new(Gate.Left - 30, 330, Gate.Right + 10, 546), PeaMountain.Noon with { Foot = new(150, 156, 198), Light = new(236, 208, 214) }, layers: 5);
        p.Blend(new SKRect(Gate.Left, 544, Gate.Right, 590), new(126, 180, 206), new(82, 146, 182));
        p.Blend(new SKRect(Gate.Left, 588, Gate.Right, 640), new(246, 242, 230), new(214, 212, 214));
        p.Blend(new SKRect(Gate.Left, 638, Gate.Right, 741), new(226, 214, 194), new(248, 238, 216));
        p.Shining(Paths.Box(Gate), 0.92f);
        p.Later(q =>
        {
            using var hole = q.Inside(Gate);
            q.Glow(Gate.Right - 66, Gate.Top + 54, 150, new(255, 232, 170), 0.9f);
            using var sun = Paths.Circle(Gate.Right - 66, Gate.Top + 54, 20);
            q.Fill(sun, new(255, 253, 236));
        });
    }

    /// <summary>The sun lies on the floor as wide as the gate. As long as that is down, its bars lie there, too.</summary>
    private static void Light(Scenery s)
    {
        var area = new SKRect(300, 10, 1720, 860);
        SKPoint Thrown(float x, float high) => new(x + Slant.X / Slant.Y * (s.Stage.Floor - high), Slant.Z / Slant.Y * (s.Stage.Floor - high) + 20);
        SKPath Patch(float left, float top, float right, float bottom) => Paths.Polygon(Thrown(left, top), Thrown(right, top), Thrown(right, bottom), Thrown(left, bottom));
        s.On(s.Stage.FloorPlane, area, p => p.Later(q =>
        {
            using var patch = Patch(Gate.Left, Gate.Top, Gate.Right, Gate.Bottom);
            using var paint = new SKPaint { IsAntialias = true, Color = Noon.Fade(0.25f), BlendMode = SKBlendMode.Plus, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 3) };
            q.Canvas.DrawPath(patch, paint);
        }));
        s.ApartBehind("shadow-of-the-portcullis", () => s.On(s.Stage.FloorPlane, area, p =>
        {
            for (var i = 0; i < 7; i++)
            {
                var x = GateX + (i - 3) * HallClay.Wide / 7 * Unit;
                using var bar = Patch(x - 9, Gate.Top, x + 9, Gate.Bottom);
                p.SoftFill(bar, new SKColor(70, 78, 118).Fade(0.62f), 3);
            }
            for (var i = 0; i < 6; i++)
            {
                var y = s.Stage.Floor - (30 + i * 38) * Unit;
                using var bar = Patch(Gate.Left, y - 8, Gate.Right, y + 8);
                p.SoftFill(bar, new SKColor(70, 78, 118).Fade(0.62f), 3);
            }
        }));
    }

    /// <summary>Some have got as far as the washing.</summary>
    private static void Bubbles(Painter p)
    {
        for (var i = 0; i < 13; i++)
        {
            var (x, y, size) = (900 + i * 0.618f % 1 * 240 + i * 6, 620 - i * 31f, 5 + i * 5 % 7 * 1.6f);
            using var bubble = Paths.Circle(x, y, size);
            p.Fill(bubble, new SKColor(214, 232, 250).Fade(0.16f));
            p.Line(bubble, (i % 3 == 0 ? new SKColor(255, 196, 214) : new SKColor(214, 240, 255)).Fade(0.62f), 1.6f);
            using var glint = Paths.Circle(x - size * 0.36f, y - size * 0.4f, size * 0.2f);
            p.Fill(glint, SKColors.White.Fade(0.9f));
        }
    }

    /// <summary>She looks at the sea, and holds her foot.</summary>
    private static Sculpture OnTheStep { get; } = new(c =>
    {
        c.Put(Puppets.Velmira.In(Pose.Sitting with
        {
            Hips = new(0, -48, -6), Lean = 14, IsLeaning = false, LeftFoot = (new(-10, -8, 40), 0), RightFoot = (new(12, -30, 50), -20), LeftHand = new(0, -50, 40), RightHand = new(20, -46, 44), Face = Feeling.Worried, Nod = 12,
        }, (under, _) => under.CutBelow(-1)));
        c.Block(HallClay.Chalk, new(0, -19, -8), new(74, 38, 38), 2.4f);
    });

    private static Sculpture BallOfSoap { get; } = new(c =>
    {
        using (c.At(0, -7, 0))
            HallFinds.Ball(c, 0, 7);
    });

    private static Sculpture SewingBasket { get; } = new(c =>
    {
        using (c.At(0, 0, 0, scale: 1.5f))
            c.Put(Finds.Basket);
        using (c.At(-7, -22, 4, 20))
            c.Put(Finds.Yarn);
        using (c.At(10, -20, 2, 0, 0, 30))
            c.Put(Finds.Sock);
    });
}
