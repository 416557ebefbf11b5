using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level16;

/// <summary>Arches one behind the other, like the hoops of a barrel. The midnight sun comes in by the portholes and lays a gold coin opposite each.</summary>
internal sealed class CorridorRoom() : WideSet(centimetre: 1.9f, above: 0, far: 650)
{
    /// <summary>The round wall: half its width, its height above the axis, the axis and the floor, from the eye of the viewer down.</summary>
    private const float Wide = 300, High = 204, Axis = 36, Floor = 190;

    private const int Staves = 26;

    private const float AtDoors = 70;

    private static readonly float[] Hoops = [410, 205, AtDoors, -75, -230, -400, -590];

    private static readonly float[] Portholes = [138, -2, -152, -315, -495];

    private static readonly Material Cream = Makings.Glaze(new(226, 214, 186)) with { Gloss = 0.12f }, Mint = Makings.Glaze(new(132, 188, 168)) with { Gloss = 0.12f };

    private static StageLens Lens => new(Centimetre: 1.9f, Above: 0, Far: 650);

    private static readonly CorridorRoom View = new();
    public static Painting Ground { get; } = View.Background("corridor");
    public static Painting Cocoa { get; } = View.Part("cocoa-on-the-table");
    public static Painting CardsShut { get; } = View.Part("card-room-shut");
    public static Painting CardsOpen { get; } = View.Part("card-room-open");
    public static Painting StoreShut { get; } = View.Part("fish-store-shut");
    public static Painting StoreOpen { get; } = View.Part("fish-store-open");

    /// <summary>What lies behind a close-up: the room around that place of it, out of focus.</summary>
    public static void Behind(Painter p, float x, float y, float scale = 2.4f) =>
        p.BlurredAround(Ground, x, y, scale);

    protected override Finish Finish { get; } = new(new SKColor(40, 50, 88), Contrast: 0.2f, Bloom: 0.5f, Corners: 0.42f);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(168, 156, 156), new(142, 128, 136));
        s.Lamp(-5200, -2600, 5200, new(255, 214, 150), 0.28f, reach: 24000, size: 400);
        s.Lamp(960, 560, 420, new(255, 206, 136), 1.1f, reach: 520, size: 80);
        s.Lamp(960, 330, 560, new(255, 190, 116), 0.8f, reach: 760, size: 140);          // it lies under the roof, too
        s.OnBack(p => p.Fill(Whole, new(70, 80, 84)));
    }

    protected override void Build(Set set)
    {
        set.Reach = 30;
        for (var i = 0; i + 1 < Hoops.Length; i++)
            Section(set, Hoops[i], Hoops[i + 1], i);
        foreach (var z in Hoops[1..])
            set.Shape(c => Hoop(c, z));
        foreach (var z in Portholes)
            set.Shape(c => Window(c, z));
        set.Shape(End);
        set.Put(TalkingDoors.Housing(new(246, 196, 112)), -196, Floor, 46, turn: 34);
        set.Apart("card-room-shut", TalkingDoors.Shut(isFish: false), -196, Floor, 46, turn: 34);
        set.Apart("card-room-open", TalkingDoors.Open(isFish: false), -196, Floor, 46, turn: 34);
        set.Put(TalkingDoors.Housing(new(96, 150, 220)), 196, Floor, 46, turn: -34);
        set.Apart("fish-store-shut", TalkingDoors.Shut(isFish: true), 196, Floor, 46, turn: -34);
        set.Apart("fish-store-open", TalkingDoors.Open(isFish: true), 196, Floor, 46, turn: -34);
        set.Put(CorridorClay.Table, 0, Floor, 96);
        set.Apart("cocoa-on-the-table", HouseFinds.Cocoa, 26, Floor - CorridorClay.TableTop, 86, turn: 10, scale: 1.5f);
        for (var i = 0; i < 14; i++)        // seven pairs, and who sleeps here is as different as they are
            set.Put(Finds.Boot, i / 2 * 27 - 81 + i % 2 * 7, Floor, 176 - i % 2 * 10, turn: -58 + i / 2 * 6, scale: 0.7f + i / 2 * 5 % 7 * 0.09f);
        set.Put(Finds.Skis, -176, Floor, 186, turn: 24, roll: -9, scale: 1.5f);
    }

    /// <summary>A point of the round wall and how it is turned there; 0 is the crown.</summary>
    private static (float X, float Y, float Roll, float Step) Wall(float degrees)
    {
        var (sin, cos) = MathF.SinCos(degrees * MathF.PI / 180);
        return (Wide * sin, Axis - High * cos, MathF.Atan2(High * sin, Wide * cos) * 180 / MathF.PI, MathF.Sqrt(High * High * sin * sin + Wide * Wide * cos * cos));
    }

    /// <summary>Staves, cream above and mint below, and brown linoleum.</summary>
    private static void Section(Set set, float near, float far, int number) => set.Shape(c =>
    {
        const float from = -139, step = 278f / Staves;
        var (middle, length) = ((near + far) / 2, near - far);
        for (var i = 0; i < Staves; i++)
        {
            var degrees = from + (i + 0.5f) * step;
            var (x, y, roll, size) = Wall(degrees);
            var paint = MathF.Abs(degrees) > 84 ? Mint : Cream;
            using (c.At(x, y, middle, roll: roll))
                c.Block(paint.Lit((i * 7 + number * 3) % 5 * 0.018f - 0.05f), new(0, -4, 0), new(size * step * MathF.PI / 180 - 0.6f, 8, length + 2), 1.6f);
        }
        c.Block(StationLight.Linoleum, new(0, Floor + 5, middle), new(430, 10, length + 0.4f), 0.2f);
        foreach (var x in new[] { -104, 104 })
            c.Block(StationLight.Linoleum.Lit(0.34f), new(x, Floor + 0.6f, middle), new(5, 2, length + 0.4f), 0.2f);
    });

    /// <summary>The one at the doors ends behind them.</summary>
    private static void Hoop(Clay c, float z)
    {
        const int parts = 34;
        var behind = z == AtDoors ? 4 : 0;
        for (var i = behind; i < parts - behind; i++)
        {
            var (from, to) = (Wall(-139 + i * 278f / parts), Wall(-139 + (i + 1) * 278f / parts));
            c.Rod(StationLight.Copper.Lit(-0.24f), 7, 7, 0, new(from.X * 0.985f, from.Y, z), new(to.X * 0.985f, to.Y, z));
        }
    }

    /// <summary>A porthole full of sun, and its coin on the other side.</summary>
    private static void Window(Clay c, float z)
    {
        var (x, y, roll, _) = Wall(-70);
        using (c.At(x, y, z, roll: roll))
        using (c.At(0, 3, 0, nod: 90))
        {
            c.Ball(new(new(255, 220, 140), Grain.None) { Glow = 0.42f }, default, new Vector3(31, 31, 2.4f));
            c.Ring(Material.Brass, new(0, 0, 1), 31, 4.4f);
        }
        (x, y, roll, _) = Wall(67);
        using (c.At(x, y, z - 26, roll: roll))
            c.Ball(new(new(255, 192, 78), Grain.None) { Glow = 0.42f }, new(0, 4, 0), new Vector3(26, 3, 39));
    }

    /// <summary>The red door, from inside.</summary>
    private static void End(Clay c)
    {
        const float z = -600;
        c.Block(Mint.Lit(-0.56f), new(0, Axis, z - 8), new(640, 470, 8), 1);
        c.Block(Cream, new(0, Floor - 118, z), new(150, 236, 12), 6);
        c.Block(StationLight.Red, new(0, Floor - 110, z + 5), new(122, 218, 10), 5);
        c.Block(StationLight.Red.Lit(-0.34f), new(0, Floor - 56, z + 9.4f), new(94, 80, 3), 3);
        c.Block(StationLight.Red.Lit(-0.06f), new(0, Floor - 56, z + 10.6f), new(80, 66, 3), 4);
        c.Ball(new(new(255, 206, 112), Grain.None) { Glow = 0.2f }, new(0, Floor - 158, z + 9), new Vector3(30, 30, 3));
        c.Ring(Material.Brass, new(0, Floor - 158, z + 11), 30, 4.4f);
        c.Ball(Material.Brass, new(46, Floor - 96, z + 13), 5);
    }

    /// <summary>Sun and dust, from each window to its coin.</summary>
    protected override void Air(Scenery s)
    {
        s.InAir(p =>
        {
            foreach (var (i, z) in Portholes.Index())
            {
                var ((x, y, _, _), (end, low, _, _)) = (Wall(-70), Wall(67));
                p.Canvas.SaveLayer(null);
                foreach (var (degrees, deep, long0, at) in new[] { (-70f, 29f, 29f, z), (67, 26, 38, z - 26) })
                {
                    using var coin = Paths.Polygon([.. Enumerable.Range(0, 24).Select(k =>
                    {
                        var (sin, cos) = MathF.SinCos(k * MathF.Tau / 24);
                        var there = Wall(degrees + sin * deep / 4.2f);
                        return Lens.Seen(there.X * 0.985f, there.Y, at + cos * long0);
                    })]);
                    p.SoftFill(coin, new SKColor(255, 222, 160).Fade(0.6f), 3);
                    if (i > 0)
                        continue;
                    var (middle, reach) = (Lens.Seen(Wall(degrees).X * 0.985f, Wall(degrees).Y, at), 1.9f * 650 / (650 - at) * 46);
                    p.Glow(middle.X, middle.Y, reach, new(255, 206, 140), 0.4f);
                }
                if (i > 0)        // the doors stand before the others
                    using (var fade = new SKPaint { BlendMode = SKBlendMode.DstIn, Shader = SKShader.CreateLinearGradient(new(0, 360), new(0, 476), [SKColors.Black, SKColors.Transparent], SKShaderTileMode.Clamp) })
                        p.Canvas.DrawPaint(fade);
                p.Canvas.Restore();
                using var beam = Paths.Polygon(Lens.Seen(x, y - 28, z), Lens.Seen(end, low - 24, z - 26), Lens.Seen(end, low + 24, z - 26), Lens.Seen(x, y + 28, z));
                p.SoftFill(beam, new SKColor(255, 206, 120).Fade(0.13f / (1 + i)), 9);
            }
        });
        s.Motes(new SKRect(240, 260, 1700, 560), 50, new(255, 226, 160));
    }
}

/// <summary>What stands in the corridor.</summary>
internal static class CorridorClay
{
    public const float TableTop = 76;

    /// <summary>Round, with eight wet rings. The plates went out with the soup.</summary>
    public static Sculpture Table { get; } = new(c =>
    {
        var top = Makings.Glaze(new(214, 204, 178));
        c.Turned(StationLight.Cocoa, "M0 0L30 0L28 -4L9 -9L7 -40L9 -70L0 -70Z", 1);
        c.Turned(StationLight.Cocoa.Lit(0.1f), "M0 -68L62 -68L66 -71L66 -75L0 -75Z", 1);
        c.Turned(top, "M0 -74L63 -74L62 -76L0 -76Z", 0.4f);
        Material wet = new(new(122, 150, 156), Grain.None, 1, 0, 1);
        for (var i = 0; i < 8; i++)
        {
            var (sin, cos) = MathF.SinCos((i + 0.5f) * MathF.Tau / 8);
            c.Hoop(wet, -76, 9.6f, 0.8f, sin * 46, cos * 46);
        }
        using (c.At(-12, -76, 10, 30))
            c.Put(Finds.Salt);
    });
}
