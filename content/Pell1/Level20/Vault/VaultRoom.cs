using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level20.VaultClay;

namespace BrindleCove.Content.Pell1.Level20;

/// <summary>A round door in rings, like a target or like a sun. Two rails run below it, and nobody asks why.</summary>
internal sealed class VaultRoom : Room
{
    public static readonly Mood Near = new(new(178, 168, 200), new(146, 136, 174), new(255, 218, 158), new(44, 28, 88), 0.95f);

    private const float DoorX = 980, DoorY = 452, DoorSize = 2.16f;

    private static readonly VaultRoom View = new();
    public static Painting Ground { get; } = View.Background("vault");
    public static Painting WithoutBench { get; } = View.Background("vault-without-bench", without: "bench");
    public static Painting EyeShut { get; } = View.Part("eye-of-the-door-shut");
    public static Painting EyeOpen { get; } = View.Part("eye-of-the-door-open");
    public static Painting EyeLit { get; } = View.Part("eye-of-the-door-lit");
    public static Painting Curtain { get; } = View.Part("iron-curtain");
    public static Painting OpenFuses { get; } = View.Part("fuse-box-stands-open");
    public static Painting GateShut { get; } = View.Part("gate-is-shut");
    public static Painting GateOpen { get; } = View.Part("gate-is-open");

    /// <summary>Where things are to be touched.</summary>
    public static readonly SKRectI
        DoorAt = SKRectI.Create(700, 172, 560, 560), EyeAt = SKRectI.Create(884, 372, 192, 160), Bench = SKRectI.Create(360, 660, 290, 210), FuseAt = SKRectI.Create(366, 280, 140, 210),
        HooksAt = SKRectI.Create(1322, 326, 240, 130), GateAt = SKRectI.Create(1330, 570, 200, 260), Enter = SKRectI.Create(1320, 204, 150, 110), Wait = SKRectI.Create(512, 404, 116, 96), WayBack = SKRectI.Create(186, 250, 126, 560), PosterAt = SKRectI.Create(1656, 236, 144, 380);

    public static void Behind(Painter p, float x, float y, float nearer = 2.4f) => p.BlurredAround(Ground, x, y, nearer);

    protected override Stage Stage { get; } = new(Left: 330, Ceiling: 16, Right: 1622, Floor: 752) { Eye = new SKPoint(960, 430) };

    protected override Finish Finish { get; } = new(new SKColor(44, 26, 96), Contrast: 0.24f, Bloom: 0.62f, Corners: 0.48f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(64, 66, 118), new(62, 60, 106));
        s.Lamp(620, 170, 170, new(255, 186, 96), 3, reach: 300, size: 30);        // it rakes over the door
        s.Lamp(960, 60, 900, new(214, 206, 255), 0.4f, reach: 900, size: 200);
        s.Lamp(DoorX, 690, 330, new(255, 196, 104), 1.8f, reach: 360, size: 60);        // what comes through below the curtain
        s.Lamp(230, 470, 240, new(110, 255, 206), 0.9f, reach: 420, size: 100);

        s.Floor((p, r) =>
        {
            p.Blocks(r, new(new(158, 146, 176), Grain.Stone, 1, 0.4f, 0.3f), 150, 110);
            foreach (var x in new[] { DoorX - 120, DoorX + 120 })
            {
                p.Fill(new SKRect(x - 15, r.Top, x + 15, r.Bottom), new SKColor(62, 50, 88));
                p.Plate(new SKRect(x - 7, r.Top, x + 7, r.Bottom), Material.Steel.Lit(0.24f), 1, 2);
            }
            for (var i = 0; i < 26; i++)       // wet rings: somebody with eight arms was led to the door
            {
                var (way, side) = (i / 2 / 12f, i % 2 * 2 - 1);
                using var sucker = Paths.Circle(700 + way * 230 + MathF.Sin(way * 9) * 34 + side * 17, 600 - way * 540 + side * 9, 13 - way * 4);
                p.SoftFill(sucker, new SKColor(58, 48, 92).Fade(0.6f), 2);
                p.Line(sucker, new SKColor(206, 200, 240).Fade(0.5f), 2.2f);
            }
        });
        s.Ceiling((p, r) => p.Blocks(r, Iron.Lit(-0.2f), 240, 130));
        s.Walls((p, r) =>
        {
            p.Shape(r, new Material(new(104, 98, 140), Grain.Metal, 1, 0.5f), depth: 0.4f);
            Plates(p, r, 184);
        });
        s.LeftWall((p, _) => ScreenRoom.Door(p, new SKRect(40, 262, 250, 750), ScreenRoom.Ground, 1000, new(140, 255, 206)));

        s.RightWall((p, _) => Poster(p, new SKRect(130, 290, 330, 570)));
        s.Lamp(1668, 230, 230, new(255, 204, 134), 1.2f, reach: 420, size: 40);

        s.PutIn(Frame, DoorX, DoorY, 12, DoorSize, hangs: true);
        s.Apart("eye-of-the-door-shut", () => s.PutIn(VaultClay.EyeShut, DoorX, DoorY, 20, DoorSize, hangs: true));
        s.Apart("eye-of-the-door-open", () => s.PutIn(VaultClay.EyeOpen, DoorX, DoorY, 20, DoorSize, hangs: true));
        s.Apart("eye-of-the-door-lit", () => s.PutIn(VaultClay.EyeLit, DoorX, DoorY, 20, DoorSize, hangs: true));
        s.Apart("iron-curtain", () => s.PutIn(VaultClay.Curtain, DoorX, s.Stage.Floor, 46, DoorSize));

        s.PutIn(FuseBox, 436, 480, 10, 2.1f, hangs: true);
        s.Apart("fuse-box-stands-open", () => s.PutIn(FuseBoxOpen, 436, 480, 10, 2.1f, hangs: true));
        s.PutIn(Orders.Of("hourglass"), 558, 452, 8, 1.9f, hangs: true);
        s.PutIn(Orders.Of("entry-door", chalked: Chalked.Wiped), 1376, 260, 8, 2, hangs: true);
        s.PutIn(Hooks, 1442, 400, 10, 2.2f, hangs: true);
        s.PutIn(Bulb, 640, 120, 330, 2.4f, hangs: true);
        s.Named("bench", () => s.Furnish(Furniture.Bench, 560, 230, 14, 1.9f));
        s.Furnish(Gate, 1360, 250, -10, 2.1f);
        s.Apart("gate-is-shut", () => s.PutIn(VaultClay.GateShut, 1360, s.Stage.Floor, 250, 2.1f, -10));
        s.Apart("gate-is-open", () => s.PutIn(VaultClay.GateOpen, 1360, s.Stage.Floor, 250, 2.1f, -10));
        s.Furnish(ScreenRoom.Luggage, 1560, 330, -20, 1.7f);
        s.InAir(p =>
        {
            p.Glow(541, 84, 210, new(255, 196, 110), 0.8f);
            p.Glow(620, 230, 640, new(255, 166, 30), 0.4f);
            using (var below = Paths.Polygon(new(690, 768), new(1272, 768), new(1560, 1080), new(400, 1080)))
                p.SoftFill(below, new SKColor(255, 184, 92).Fade(0.3f), 34);
            p.Glow(DoorX, 790, 400, new(255, 186, 96), 0.3f);
            using var ray = Paths.Polygon(new(560, 70), new(1240, 300), new(1180, 720), new(548, 110));
            p.SoftFill(ray, new SKColor(255, 190, 110).Fade(0.13f), 40);
        });
        s.Motes(new SKRect(500, 120, 1500, 900), 40, new(255, 226, 176));
    }

    /// <summary>Riveted to the wall in rows.</summary>
    public static void Plates(Painter p, SKRect r, float size)
    {
        for (var x = r.Left; x < r.Right; x += size + 2)
            for (var y = r.Top; y < r.Bottom; y += size)
            {
                var plate = new SKRect(x + 3, y + 3, MathF.Min(x + size - 1, r.Right), MathF.Min(y + size - 3, r.Bottom));
                p.Plate(plate, new Material(new SKColor(92, 84, 140).Mix(new(62, 104, 138), Math.Clamp((y - r.Top) / r.Height, 0, 1)), Grain.Metal, 1, 0.4f), 5, 3);
                p.Rivets(plate, 13, 4, Material.Steel);
            }
    }

    /// <summary>Where the line once went on Sundays, below a lamp that nobody has switched off.</summary>
    private static void Poster(Painter p, SKRect r)
    {
        p.Plate(r.Shrink(-12), Material.Brass, 6, 5);
        p.Blend(r, new(118, 84, 150), new(232, 120, 104), new(255, 206, 126));
        using (var sun = Paths.Circle(r.MidX + 20, r.Top + 150, 36))
        {
            p.Fill(sun, new SKColor(255, 236, 180));
            p.Shining(sun, 0.5f);
        }
        p.Fill(new SKRect(r.Left, r.Bottom - 96, r.Right, r.Bottom), new SKColor(64, 110, 140));
        p.Engrave("game-icons:sailboat", r.MidX - 36, r.Bottom - 108, 74, new(250, 236, 214), 0, 1);
        using var bulb = Paths.Circle(r.MidX, r.Top - 62, 20);
        p.Plate(new SKRect(r.MidX - 30, r.Top - 100, r.MidX + 30, r.Top - 78), Material.Brass, 6, 4);
        p.Fill(bulb, new SKColor(255, 232, 176));
        p.Shining(bulb);
        p.Later(q => q.Glow(r.MidX, r.Top - 62, 130, new(255, 204, 130), 0.4f));
    }

    /// <summary>It hangs from 0 on its own wire.</summary>
    private static Sculpture Bulb { get; } = new(c =>
    {
        c.Rod(Makings.Dark, 0.6f, 0.6f, 0, new(0, -60, 0), new(0, 4, 0));
        c.Rod(Gold, 3, 3, 0, new(0, 4, 0), new(0, 9, 0));
        c.Ball(Sunrise, new(0, 17, 0), new System.Numerics.Vector3(7, 8.4f, 7));
    });
}
