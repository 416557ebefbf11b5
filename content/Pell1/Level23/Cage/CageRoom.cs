using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level23.CageClay;

namespace BrindleCove.Content.Pell1.Level23;

/// <summary>Blue under the firs, and one hard yellow lamp. In the middle something large under a cloth, like furniture in a house that is shut.</summary>
internal sealed class CageRoom() : WideSet(centimetre: 2, above: Above, far: Far)
{
    private const float Above = 5, Far = 1150, Level = 130;

    private static readonly SKPoint Bulb = new(422, 262);

    private static readonly CageRoom View = new();
    public static Painting Ground { get; } = View.Background("cage");
    public static Painting Winter { get; } = View.Part("winter-on-the-cage");
    public static Painting BearFromBehind { get; } = View.Part("bear-leans-on-the-door");
    public static Painting BearStands { get; } = View.Part("bear-has-room");
    public static Painting Door { get; } = View.Part("cage-door");
    public static Painting OpenDoor { get; } = View.Part("cage-door-open");
    public static Painting BoatHook { get; } = View.Part("boat-hook-at-the-table");

    protected override Finish Finish { get; } = new(new SKColor(18, 26, 84), Contrast: 0.22f, Bloom: 0.56f, Corners: 0.4f);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(94, 112, 184), new(74, 82, 140));
        s.Lamp(Bulb.X, Bulb.Y, 560, new(255, 204, 96), 2.2f, reach: 1500, size: 60);
        s.Lamp(4200, -2600, 900, new(132, 160, 255), 0.34f, reach: 12000, size: 400);
        s.OnBack(p =>
        {
            p.Blend(new SKRect(0, 0, 1920, 760), new(20, 34, 92), new(40, 66, 128), new(74, 108, 150));
            p.Stars(new SKRect(700, 0, 1300, 260), 40, p.Dice(Whole));
            p.Firs(-40, 1960, 640, 560, new(36, 58, 112), p.Dice(new SKRect(0, 0, 10, 10)));
            p.Firs(-40, 1960, 690, 470, new(26, 44, 92), p.Dice(new SKRect(0, 0, 20, 10)));
            Lit(p, Whole, 0.8f);
        });
    }

    protected override void Build(Set set)
    {
        set.Reach = 34;
        set.Shape(Needles);
        foreach (var (i, (px, py, scale)) in new[] { (560f, 660f, 2f), (700, 640, 1.8f), (1240, 640, 1.9f), (1400, 650, 2.2f), (1600, 670, 2.1f), (1760, 700, 2.4f), (120, 720, 2.2f), (1930, 860, 3f) }.Index())
            Stand(set, CliffClay.Fir(i), px, py, i * 24, scale);
        Stand(set, CageClay.Lamp, 400, 720, 20);
        Stand(set, Cage, 990, 780, -8);
        Stand(set, Bear.In(Bear.Waiting with { Nod = 16, Tilt = 7, Turn = -14 }), 990, 752, 172, apart: "bear-leans-on-the-door");
        Stand(set, Bear.In(Bear.Waiting with { Turn = -12, Face = new(Smile: 1) }), 990, 730, -8, apart: "bear-has-room");
        Stand(set, CageClay.Door(), 990, 780, -8, apart: "cage-door");
        Stand(set, CageClay.Door(118), 990, 780, -8, apart: "cage-door-open");
        Stand(set, new(c =>
        {
            c.Put(CageClay.Winter);
            using (c.At(Ring.X, Ring.Y, Ring.Z))
                c.Put(RingOfTheCloth);
        }), 990, 780, -8, apart: "winter-on-the-cage");
        Stand(set, Table, 540, 830, 12, 1.1f);
        Heap(set);
        foreach (var (i, (x, y, size)) in new[] { (250f, 880f, 44f), (720, 880, 26), (1240, 870, 30), (1820, 940, 60), (1690, 780, 40), (690, 760, 30) }.Index())
            Stand(set, CliffClay.Bracken(size, i), x, y, i * 30);
    }

    /// <summary>All that the catchers thought they might need against a bear.</summary>
    private static void Heap(Set set)
    {
        foreach (var (thing, x, y, turn, roll, scale) in new (Sculpture, float, float, float, float, float)[]
        {
            (Furniture.Crate.Body, 1440, 800, 14, 0, 0.9f), (Finds.Skis, 1520, 796, 10, 12, 1.7f), (Finds.Sled, 1560, 830, -30, 0, 1.7f), (Finds.Suitcase, 1380, 850, 24, 0, 1.8f), (Finds.Umbrella, 1610, 850, 0, 24, 1.4f),
            (Finds.Bucket, 1470, 874, 10, 0, 1.5f), (Finds.Boot, 1540, 880, 40, 0, 1.4f),
        })
        {
            var (px, pz) = On(x, y);
            set.Put(thing, px, Level, pz, turn, 0, roll, scale);
        }
    }

    private static void Stand(Set set, Sculpture thing, float px, float py, float turn = 0, float scale = 1, string? apart = null)
    {
        var (x, z) = On(px, py);
        if (apart == null)
            set.Put(thing, x, Level, z, turn, scale: scale);
        else
            set.Apart(apart, thing, x, Level, z, turn, scale: scale);
    }

    private static void Needles(Clay c)
    {
        foreach (var (i, (from, to)) in new[] { (430f, -60f), (-60, -330), (-330, -640) }.Index())
            c.Block(CageClay.Ground, new(0, Level + 30, (from + to) / 2), new(1300 + i * 360, 60, from - to + 2), 0.05f, i == 0 ? 0 : 0.01f);
        for (var i = 0; i < 46; i++)
            c.Ball(CageClay.Ground, new(i * 0.618f % 1 * 1160 - 580, Level + 3, i * 0.367f % 1 * 640 - 250), new Vector3(44 + i % 4 * 18, 5 + i % 3 * 2, 26), 1);
        for (var i = 0; i < 50; i++)
            c.Blush(CageClay.Ground, i % 2 == 0 ? new(128, 120, 92, 170) : new(64, 80, 104, 180), new(i * 0.7549f % 1 * 1080 - 540, Level, i * 0.5698f % 1 * 560 - 180), 30 + i % 3 * 12);
        for (var i = 0; i < 70; i++)
        {
            var (x, z) = On(200 + i * 0.618f % 1 * 1560, 740 + MathF.Sqrt(i * 0.367f % 1) * 320);
            CliffClay.Grass(c, new(x, Level, z), 9 + i % 4 * 3, i, 5);
        }
    }

    protected override void Air(Scenery s) => s.InAir(p =>
    {
        using var cone = Paths.Polygon(new(Bulb.X - 40, Bulb.Y), new(Bulb.X + 40, Bulb.Y), new(1080, 1080), new(-60, 1080));
        p.Blend(cone, Bulb, new SKPoint(Bulb.X + 60, 1040), new SKColor(255, 214, 110).Fade(0.2f), new SKColor(255, 210, 110).Fade(0.06f), new SKColor(255, 210, 110).Fade(0));
        p.Glow(Bulb.X, Bulb.Y, 230, new(255, 206, 100), 0.7f);
        var dice = p.Dice(Whole);
        for (var i = 0; i < 11; i++)         // moths
        {
            var (x, y, size) = (Bulb.X + dice.Between(-90, 90), Bulb.Y + dice.Between(-70, 90), dice.Between(3, 7));
            using var wings = Paths.Parse(FormattableString.Invariant($"M{x} {y}L{x - size} {y - size}L{x - size * 0.7f} {y + size * 0.6f}ZM{x} {y}L{x + size} {y - size * 0.8f}L{x + size * 0.8f} {y + size * 0.5f}Z"));
            p.Fill(wings, new SKColor(255, 244, 206).Fade(0.9f));
        }
    });

    /// <summary>The place on the ground that is seen at a pixel.</summary>
    private static (float X, float Z) On(float px, float py)
    {
        var (sin, cos) = MathF.SinCos(Above * MathF.PI / 180);
        var down = py - 540;
        var z = (down * (Far + Level * sin) - 2 * Far * Level * cos) / (2 * Far * sin + down * cos);
        return ((px - 960) / (2 * Far) * (Far - z * cos + Level * sin), z);
    }
}
