using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level22.FenceClay;

namespace BrindleCove.Content.Pell1.Level22;

/// <summary>One lamp cuts the night in two, and a fence throws its diamonds on the ground. Behind it somebody cooks.</summary>
internal sealed class FenceRoom() : WideSet(centimetre: 2.1f, above: 5, far: 1150)
{
    /// <summary>How far below the middle of the picture the ground lies, and where the fence stands.</summary>
    private const float Floor = 130, Fence = -120;

    /// <summary>The mesh. At its right end stands the house of the iron door.</summary>
    private static readonly SKRect Mesh = new(-560, Floor - 228, 296, Floor - 4);

    private static StageLens Lens => new(Centimetre: 2.1f, Above: 5, Far: 1150);

    private static readonly FenceRoom View = new();
    public static Painting Ground { get; } = View.Background("fence");
    public static SKRectI NoticeCase { get; } = SKRectI.Create(338, 350, 264, 236);
    public static SKRectI Bicycle { get; } = SKRectI.Create(545, 590, 375, 222);
    public static Painting BoxLid { get; } = View.Part("lid-of-the-wheel-box");
    public static Painting WheelBack { get; } = View.Part("wheel-at-its-box");
    public static SKRectI Stool { get; } = SKRectI.Create(325, 680, 212, 204);
    public static SKRectI Boat { get; } = SKRectI.Create(818, 818, 484, 116);
    public static SKRectI HoleAt { get; } = SKRectI.Create(1008, 514, 236, 250);
    public static SKRectI DoorAt { get; } = SKRectI.Create(1616, 336, 168, 420);
    public static Painting Sewn { get; } = View.Part("sewn-up");
    public static Painting Hole { get; } = View.Part("hole-with-an-oar");
    public static SKRectI Pump { get; } = SKRectI.Create(1352, 376, 204, 450);
    public static Painting Canister { get; } = View.Part("canister");
    public static Painting Door { get; } = View.Part("iron-door");
    public static Painting OpenDoor { get; } = View.Part("iron-door-open");

    protected override Finish Finish { get; } = new(new SKColor(24, 30, 92), Contrast: 0.24f, Bloom: 0.62f, Corners: 0.4f);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(56, 70, 142), new(44, 48, 104));
        s.Lamp(1180, 260, 600, new(255, 170, 80), 3.2f, reach: 780, size: 70);
        s.Lamp(-1800, -300, 1500, new(118, 152, 255), 0.22f, reach: 9000, size: 300);
        s.OnBack(p =>
        {
            p.Blend(new SKRect(0, 0, 1920, 800), new(12, 18, 58), new(28, 40, 98), new(66, 66, 126));
            p.Stars(new SKRect(0, 0, 1920, 360), 130, p.Dice(Whole));
            Lit(p, Whole, 0.85f);
        });
    }

    protected override void Build(Set set)
    {
        set.Reach = 30;
        set.Shape(Slabs);
        set.Put(new(c => FenceClay.Wall(c, -860, 800, 250)), 0, Floor + 20, -520);
        set.Put(Keep, -420, Floor + 20, -640);
        set.Shape(Steam);
        set.Put(Mast, 166, Floor, -190);
        set.Shape(Wires);
        foreach (var x in new[] { -470f, -290, -110, 8, 290 })
            set.Put(Post, x, Floor, Fence);
        set.Apart("sewn-up", Seam, 85, Floor, Fence + 3);
        set.Apart("hole-with-an-oar", PropedUp, 85, Floor, Fence + 3);
        set.Put(DoorHouse, 384, Floor, -110, -10);
        set.Apart("iron-door", IronDoor, 382, Floor, -116, -10);
        set.Apart("iron-door-open", FenceClay.OpenDoor, 382, Floor, -116, -10);

        set.Put(FenceClay.NoticeCase, -246, Floor, -76, 8);
        set.Put(WheelBox, -66, Floor, -8, -6);
        set.Apart("lid-of-the-wheel-box", WheelBoxLid, -66, Floor, -8, -6);
        set.Put(FenceClay.Bicycle, -118, Floor, -14, -6);
        set.Apart("wheel-at-its-box", FenceFinds.WheelWithout, -44, Floor, 44, -10, -12);
        set.Put(FishingStool, -214, Floor, 128, 16, scale: 1.15f);
        set.Put(RowingBoat, 40, Floor, 190, -10);
        set.Put(FenceClay.Pump, 236, Floor, -4, -8, scale: 1.08f);
        set.Apart("canister", FenceFinds.Canister, 156, Floor, 74, -20, scale: 1.15f);
        set.Put(Machines.Bollard, -236, Floor, 450, scale: 1.9f);          // cut by the edge of the picture
        set.Put(SoupBowl, 338, Floor, 120, scale: 1.3f);
        set.Put(Finds.Spoon, 326, Floor - 8, 122, 0, 0, 60, 1.5f);
    }

    /// <summary>Large slabs, and on them what the fence leaves of the light.</summary>
    private static void Slabs(Clay c)
    {
        for (var row = 0; row < 13; row++)
            for (var i = -6; i <= 6; i++)
                c.Block(FenceClay.Ground.Lit((row * 5 + i * 3 + 40) % 6 * 0.025f - 0.06f), new(i * 130 + row % 2 * 65, Floor + 12, 420 - row * 74), new(128.6f, 24, 72.6f), 1.2f);
    }

    private static void Wires(Clay c)
    {
        FenceClay.Diamonds(Mesh, 34, 38, (from, to) =>
        {
            // Away from the lamp the night takes it back.
            var wire = Wire.Of(Wire.Color.Mix(new(52, 56, 104), Math.Clamp((MathF.Abs(from.X - 166) - 60) / 330, 0, 0.9f))) with { IsMatt = true };
            for (var part = 0; part < 3; part++)
                c.Rod(wire, 0.9f, 0.9f, 0, new(Vector2.Lerp(from, to, part / 3f), Fence), new(Vector2.Lerp(from, to, (part + 1) / 3f), Fence));
        });
        foreach (var y in new[] { Mesh.Top, Mesh.Bottom })
            for (var x = Mesh.Left; x < Mesh.Right - 10; x += 107)
                c.Rod(Wire.Lit(0.1f), 1.7f, 1.7f, 0, new(x, y, Fence), new(x + 107, y, Fence));
        for (var x = Mesh.Left; x < Mesh.Right - 20; x += 60)       // three strands that nobody climbs over
            foreach (var strand in new[] { 6f, 14, 22 })
                c.Rod(Wire, 0.8f, 0.8f, 0, new(x, Mesh.Top - strand - 2, Fence + strand), new(x + 61, Mesh.Top - strand - 2, Fence + strand));
    }

    /// <summary>From under the lid.</summary>
    private static void Steam(Clay c) => c.LooseSteam(new(new(236, 196, 176), Grain.Cloth) { Glow = 0.16f }, new(-330, Floor - 420, -600), 32, 0.3f);

    /// <summary>A long cut, sewn with wire in cross-stitch.</summary>
    private static Sculpture Seam { get; } = new(c =>
    {
        for (var i = 0; i < 8; i++)
            foreach (var side in AnimalParts.Sides)
                c.Rod(Orange, 1.5f, 1.5f, 0, new(side * 9, -22 - i * 20, 0), new(side * -9, -8 - i * 20, 1));
    });

    /// <summary>The mesh is up like the flap of a letter box. Behind it the yard goes on, as paved as here.</summary>
    private static Sculpture PropedUp { get; } = new(c =>
    {
        const float half = 44, high = 116;
        c.Block(new(new(52, 46, 104), Grain.Plaster), new(0, -high / 2, 0), new(2 * half, high, 2), 0.4f);
        foreach (var (row, (y, deep)) in new[] { (-8f, 16f), (-21, 10), (-30, 8) }.Index())
            for (var i = 0; i < 3; i++)
                c.Block(FenceClay.Ground.Lit((row + i) % 2 * 0.05f - 0.1f), new(i * 30 - 30 + row % 2 * 6 - 3, y, 1.4f), new(29, deep - 0.8f, 1.6f), 0.4f);
        foreach (var side in AnimalParts.Sides)
            c.Rod(Wire, 2.4f, 2.4f, 0, new(side * half, 0, 4), new(side * half, -high, 4));
        c.Rod(Wire, 2.4f, 2.4f, 0, new(-half, -high, 4), new(half, -high, 4));
        using (c.At(0, -high, 5, nod: -60))
        {
            foreach (var (from, to) in new[] { (new Vector3(-half, 0, 0), new Vector3(-half, 96, 0)), (new(half, 0, 0), new(half, 96, 0)), (new(-half, 96, 0), new(half, 96, 0)) })
                c.Rod(Wire.Lit(0.1f), 2, 2, 0, from, to);
            FenceClay.Diamonds(new(-half, 0, half, 96), 29, 32, (from, to) => c.Rod(Wire, 1, 1, 0, new(from.X, from.Y, 0), new(to.X, to.Y, 0)));
        }
        using (c.At(20, 0, 30, 0, 0, -7, 0.8f))
            c.Put(FenceFinds.Oar);
    });

    protected override void Air(Scenery s) => s.InAir(p =>
    {
        for (var i = 0; i < 6; i++)
        {
            using var cone = Paths.Polygon(new(1240, 134), new(1316, 134), new(1500 + i * 70, 1080), new(1000 - i * 84, 1080));
            p.Blend(cone, new SKPoint(1278, 134), new SKPoint(1260, 1000), new SKColor(255, 174, 92).Fade(0.07f), new SKColor(255, 164, 84).Fade(0.035f), new SKColor(255, 160, 80).Fade(0));
        }
        Diamonds(p);
        p.Glow(1278, 130, 260, new(255, 176, 90), 0.8f);
        p.Glow(480, 300, 170, new(255, 240, 200), 0.2f);
        p.Glow(390, 190, 330, new(255, 176, 100), 0.3f);            // the great pot
    });

    /// <summary>What the mesh lets through lies on the ground, larger and paler the farther it falls.</summary>
    private static void Diamonds(Painter p)
    {
        const float wide = 26, high = 30, least = 0.82f;
        var lamp = new Vector3(166, Floor - 300, -260);
        // The boat, its cat, the pump and the steel box stand in that light.
        using var standing = Paths.Parse("M816 905C850 830 950 806 1000 804L990 700L1060 690L1072 804C1180 806 1280 850 1306 905C1200 934 900 936 816 905ZM1392 760H1524V786H1568V826H1358V786H1392ZM72 940L150 900L240 926V1080H72ZM726 718H922V814H726Z");
        for (var row = 0; row * high < Mesh.Height - high * 1.2f; row++)
            for (var x = Mesh.Left + row % 2 * wide; x < Mesh.Right; x += 2 * wide)
            {
                var y = Mesh.Bottom - high * (row + 1.1f);
                var far = MathF.Abs(x - lamp.X) / 420 + row * 0.06f;
                if (far >= 1)
                    continue;
                using var light = Paths.Polygon([.. new[] { (0f, -high), (wide, 0), (0, high), (-wide, 0) }.Select(corner =>
                {
                    var at = new Vector3(x + corner.Item1 * least, y + corner.Item2 * least, Fence);
                    return Lens.Seen(lamp + (at - lamp) * ((Floor - lamp.Y) / (at.Y - lamp.Y)));
                })]);
                using var ground = light.Op(standing, SKPathOp.Difference);
                p.Fill(ground, new SKColor(255, 180, 100).Fade(0.5f * (1 - far)));
            }
    }
}
