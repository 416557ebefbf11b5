using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level23;

/// <summary>A barrel on wheels, hung full like a wardrobe, and in it a mirror that shines like a little fair.</summary>
internal sealed class WaggonRoom() : WideSet(centimetre: 3.6f, above: 9, far: 800)
{
    private const float Floor = 104, Back = -130, Half = 226, Spring = -40, High = 100;

    private static readonly WaggonRoom View = new();
    public static Painting Ground { get; } = View.Background("dressing-waggon");
    public static Painting Kettle { get; } = View.Part("kettle-on-the-steamer");
    public static Painting CoffeeTin { get; } = View.Part("tin-on-the-steamer");
    public static Painting Charger { get; } = View.Part("charger-on-the-steamer");
    public static Painting PluggedIn { get; } = View.Part("charger-in-its-socket");
    public static Painting HatBoxShut { get; } = View.Part("hat-box-is-shut");
    public static Painting FacePaint { get; } = View.Part("face-paint-on-a-hat");
    public static Painting Pins { get; } = View.Part("pins-on-the-table");
    public static Painting Shoes { get; } = View.Part("shoes-on-the-rack");
    public static Painting TrunkShut { get; } = View.Part("trunk-is-shut");
    public static Painting TrunkOpen { get; } = View.Part("trunk-is-open");
    public static Painting Fan { get; } = View.Part("fan-on-the-pouf");
    public static Painting Gloves { get; } = View.Part("gloves-on-the-stool");
    public static Painting Comb { get; } = View.Part("comb-in-the-wig");
    public static Painting Cape { get; } = View.Part("cape-on-its-hook");
    public static Painting DressedDummy { get; } = View.Part("dummy-in-feathers");
    public static Painting AllEight { get; } = View.Part("all-eight-on-the-table");
    public static Painting DeadBulb { get; } = View.Part("dead-bulb");
    public static Painting Swallow { get; } = View.Part("swallow-in-the-mirror");

    protected override Finish Finish { get; } = new(new SKColor(64, 22, 62), Contrast: 0.16f, Bloom: 0.6f, Corners: 0.4f);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(168, 146, 158), new(140, 118, 134));
        s.Lamp(960, 340, 620, new(255, 214, 150), 0.86f, reach: 1500, size: 200);
        s.Lamp(180, 520, 160, new(170, 130, 255), 0.4f, reach: 560, size: 80);
        s.OnBack(p => p.Fill(Whole, new(38, 26, 56)));
    }

    protected override void Build(Set set)
    {
        set.Reach = 24;
        set.Shape(Barrel);
        set.Shape(WayOut);
        set.Shape(c => Rail(c, -206, 9, 0));
        set.Shape(c => Rail(c, 98, 5, 4));
        set.Put(WaggonClay.Steamer, -166, Floor, -78, 8);
        OnSteamer(set);
        set.Put(WaggonClay.HatStand, -92, Floor, -84);
        set.Apart("face-paint-on-a-hat", WaggonFinds.FacePaint, -92 + WaggonClay.HatPegs[0].X, Floor + WaggonClay.HatPegs[0].Y - 13.4f, -84 + WaggonClay.HatPegs[0].Z, 20, scale: 1.3f);
        set.Put(WaggonClay.Dresser, 0, Floor, -92);
        set.Put(WaggonClay.Mirror, 0, Floor - WaggonClay.DresserTop - WaggonClay.MirrorHigh, -108);
        var bulb = WaggonClay.BulbAt(WaggonClay.DeadBulb);
        set.Apart("dead-bulb", new(c => c.Ball(WaggonClay.Out, default, 4)), bulb.X, Floor - WaggonClay.DresserTop - WaggonClay.MirrorHigh + bulb.Y, -108 + bulb.Z);
        set.Apart("all-eight-on-the-table", new(c =>
        {
            foreach (var (i, thing) in MirrorView.Eight.Index())
                using (c.At(i % 4 * 23 - 34.5f, 0, i / 4 * 15 - 5, 0, 0, 0, 0.8f))
                    c.Put(thing);
        }), 0, Floor - WaggonClay.DresserTop, -92);
        set.Put(WaggonClay.Dummy, 76, Floor, -66, -14);
        set.Apart("dummy-in-feathers", WaggonClay.DressedDummy, 76, Floor, -66, -14);
        set.Put(WaggonClay.SewingTable, 136, Floor, -58, -10);
        set.Apart("pins-on-the-table", WaggonFinds.Pins, 156, Floor - WaggonClay.SewingTop, -44, -20, scale: 1.2f);
        set.Put(WaggonClay.Socket, 192, Floor - 48, -114, -8);
        set.Apart("charger-in-its-socket", WaggonClay.PluggedIn, 192, Floor - 48, -114, -8);
        set.Shape(c => c.Bend(Brass, 1.4f, 1.4f, 0, new(190, -66, Back), new(190, -66, Back + 14), new(190, -72, Back + 18)));
        set.Apart("cape-on-its-hook", BallDress.Cape, 190, -60, Back + 22, -8, scale: 1.25f);

        set.Shape(Wall);
        set.Put(Pouf, -84, Floor, 2);
        set.Apart("fan-on-the-pouf", Finds.Fan, -84, Floor - 28, 2, 10, scale: 1.35f);
        set.Put(WaggonClay.HatBox, -134, Floor, 18, scale: 1.15f);
        set.Apart("hat-box-is-shut", WaggonClay.HatBoxLid, -134, Floor, 18, scale: 1.15f);
        set.Put(WaggonClay.ShoeRack, -22, Floor, 20, 3);
        set.Apart("shoes-on-the-rack", WaggonFinds.DancingShoes, -22, Floor - 23, 21, 0, scale: 0.8f);
        set.Put(WaggonClay.Trunk.Body, 64, Floor, 18, -8);
        set.Apart("trunk-is-shut", WaggonClay.Trunk.Shut, 64, Floor, 18, -8);
        set.Apart("trunk-is-open", WaggonClay.Trunk.Open, 64, Floor, 18, -8);
        set.Put(Stool, 130, Floor, 14);
        set.Put(WaggonClay.Wig, 128, Floor - 30, 14, -20);
        set.Apart("comb-in-the-wig", WaggonFinds.Comb, 130, Floor - 62, 20, -20, -16, 18, 0.9f);
        set.Apart("gloves-on-the-stool", WaggonFinds.Gloves, 147, Floor - 31, 22, 24, 6, 178, 0.76f);
    }

    private static void OnSteamer(Set set)
    {
        set.Apart("kettle-on-the-steamer", WaggonFinds.HotWater, -140, Floor - WaggonClay.SteamerTop, -66, 10, scale: 1.1f);
        set.Apart("tin-on-the-steamer", WaggonFinds.GroundCoffee, -192, Floor - WaggonClay.SteamerTop, -60, 10, scale: 1.1f);
        set.Apart("charger-on-the-steamer", WaggonFinds.Charger, -168, Floor - WaggonClay.SteamerTop, -58, scale: 1.1f);
    }

    private static Sculpture Pouf { get; } = new(c =>
    {
        c.Turned(WaggonClay.Velvet, "M0 0L19 0C22 -8 22 -18 19 -26L0 -28Z", 2);
        c.Hoop(Brass, -13, 21.6f, 0.9f);
        for (var i = 0; i < 14; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 14);
            c.Rod(Brass, 0.9f, 1.3f, 0, new(sin * 21.6f, -12, cos * 21.6f), new(sin * 21.6f, -5, cos * 21.6f));
        }
    });

    private static Sculpture Stool { get; } = new(c =>
    {
        c.Turned(WaggonClay.Peacock, "M0 -26L17 -26L17 -30L0 -30Z", 1);
        for (var i = 0; i < 3; i++)
            using (c.At(0, 0, 0, i * 120 + 20))
                c.Rod(Walnut, 1.8f, 1.5f, 0, new(0, -27, 8), new(0, -1, 15));
    });

    /// <summary>Parasols, a row of flags, and three gowns that are next.</summary>
    private static void Wall(Clay c)
    {
        foreach (var (x, y, size, one, other) in new[] { (-66f, -82f, 20f, WaggonClay.Peacock, WaggonClay.Cream), (64, -88, 24, WaggonClay.Velvet.Lit(0.2f), WaggonClay.Blush), (118, -92, 15, Glaze(Mustard), WaggonClay.Cream) })
            using (c.At(x, y, Back + 5, 0, 0, x, size / 20))
            {
                for (var i = 0; i < 12; i++)
                    using (c.At(0, 0, 0, 0, 0, i * 30))
                        c.Cut(i % 2 == 0 ? one : other, "M0 0L-5.2 -19.4C-2 -18 2 -18 5.2 -19.4Z", 1.6f, 0.5f);
                c.Ball(Brass, new(0, 0, 1.6f), 1.8f);
            }
        for (var i = 0; i < 21; i++)
        {
            var (x, sag) = (i * 18 - 180f, MathF.Abs(i % 7 - 3) * -4);
            using (c.At(x, -112 + x * x * 0.0009f + 10 + sag, -58))
                c.Cut(i % 3 == 0 ? Glaze(Mustard) : i % 3 == 1 ? WaggonClay.Peacock.Lit(0.1f) : WaggonClay.Cream, "M-6 0L6 0L0 12Z", 0.8f, 0.3f);
        }
        c.Bend(WaggonClay.Cream, 0.4f, 0.4f, 0, [.. Enumerable.Range(0, 21).Select(i => new System.Numerics.Vector3(i * 18 - 180, -102 + (i * 18 - 180) * (i * 18 - 180) * 0.0009f + MathF.Abs(i % 7 - 3) * -4, -58))]);
        c.Rod(Brass, 1.3f, 1.3f, 0, new(Half - 12, -36, -60), new(Half - 18, -36, 70));
        foreach (var z in new[] { -50, 60 })
            c.Rod(Brass, 1.1f, 1.1f, 0, new(Half - 14, -36, z), new(Half + 2, -30, z));
        for (var i = 0; i < 3; i++)
            using (c.At(Half - 14 - i * 2, -34, i * 40 - 34, 86 - i * 4, 0, 0, 1.2f))
                WaggonClay.Costume(c, Cloth(i == 0 ? new(206, 150, 112) : i == 1 ? new(176, 70, 96) : new(48, 96, 110)), Brass, 74 + i * 6);
    }

    /// <summary>From plum to cream, as if somebody had sorted the evening.</summary>
    private static void Rail(Clay c, float left, int count, int from)
    {
        SKColor[] evening = [new(92, 44, 92), new(132, 52, 96), new(170, 70, 102), new(196, 96, 116), new(214, 130, 128), new(46, 110, 124), new(40, 92, 112), new(212, 158, 132), new(222, 186, 154), new(220, 200, 170)];
        c.Rod(Brass, 1.3f, 1.3f, 0, new(left - 8, -78, Back + 26), new(left + count * 12.4f, -78, Back + 26));
        foreach (var x in new[] { left - 6, left + count * 12.4f - 2 })
            c.Rod(Brass, 1, 1, 0, new(x, -78, Back + 26), new(x, -78, Back));
        for (var i = 0; i < count; i++)
            using (c.At(left + i * 12.4f, -76, Back + 26, i % 3 * 4 - 4))
                WaggonClay.Costume(c, Cloth(evening[(i + from) % 10]), i % 2 == 0 ? Brass : WaggonClay.Cream.Lit(-0.1f), 68 + i * 5 % 4 * 5);
    }

    private static void Barrel(Clay c)
    {
        Material board = new(new(186, 128, 92), Grain.Wood, 1, 0.6f), wall = new(new(204, 150, 150), Grain.Wood, 0.5f, 0.3f), roof = new(new(38, 104, 122), Grain.Wood, 0.6f, 0.4f);
        for (var i = 0; i < 21; i++)
            for (var half = 0; half < 3; half++)
                c.Block(board.Lit((i * 5 + half * 3) % 7 * 0.025f - 0.08f), new(i * 24 - 240, Floor + 4, Back + 68 + half * 137), new(23.4f, 8, 136), 0.8f);
        for (var i = 0; i < 19; i++)
            c.Block(wall.Lit(i % 2 * 0.07f - 0.03f), new(i * 25 - 225, -20, Back - 6), new(24.6f, 260, 10), 1);
        c.Block(WaggonClay.Cream, new(0, Floor - 5, Back + 1), new(454, 10, 4), 1);
        const int planks = 15;
        for (var ring = 0; ring < 4; ring++)
        {
            for (var i = 0; i < planks; i++)
            {
                var (sin, cos) = MathF.SinCos(MathF.PI * (i + 0.5f) / planks);
                using (c.At(-cos * Half, Spring - sin * High, Back + 34 + ring * 68, roll: MathF.Atan2(-cos * High, sin * Half) * 180 / MathF.PI))
                {
                    c.Block(roof.Lit(i % 2 * 0.05f - ring * 0.02f), new(0, -64, 0), new(66, 126, 67.4f), 1.4f);
                    if ((i + ring) % 2 == 0)
                        c.Ball(Brass, new(i % 3 * 9 - 9, -0.6f, ring * 13 % 40 - 20), 1.8f);
                }
            }
            c.Bend(WaggonClay.Rose, 3, 3, 0, [.. Enumerable.Range(0, 19).Select(i => MathF.SinCos(MathF.PI * i / 18)).Select(at => new System.Numerics.Vector3(-at.Cos * (Half - 3), Spring - at.Sin * (High - 3), Back + 4 + ring * 68))]);
        }
        foreach (var side in AnimalParts.Sides)
            for (var ring = 0; ring < 4; ring++)
                if (side > 0 || ring is 0 or 3)
                    for (var row = 0; row < 3; row++)
                        c.Block(wall.Lit((row + ring) % 2 * 0.06f - 0.08f), new(side * (Half + 6), Spring + 22 + row * 45, Back + 34 + ring * 68), new(12, 44.4f, 67.4f), 1);
        using (c.At(0, Floor, -14))
        {
            c.Ball(WaggonClay.Velvet.Lit(0.06f), default, new System.Numerics.Vector3(176, 1.4f, 62));
            c.Ball(WaggonClay.Blush, new(0, -0.5f, 0), new System.Numerics.Vector3(160, 1.4f, 53));
            c.Ball(WaggonClay.Rose, new(0, -1, 0), new System.Numerics.Vector3(146, 1.4f, 46));
        }
    }

    /// <summary>Down three steps, and back to forty lanterns.</summary>
    private static void WayOut(Clay c)
    {
        using var door = c.At(-Half + 2, Floor, -28, 78);
        c.Block(WaggonClay.Cream, new(0, -86, -4), new(134, 176, 8), 3);
        c.Block(new(new(52, 36, 84), Grain.None), new(0, -82, 0), new(112, 166, 6), 2);
        foreach (var (i, (x, y)) in new[] { (-34f, -132f), (-10, -122), (14, -124), (38, -134) }.Index())
            c.Ball(new(i % 2 == 0 ? new(255, 120, 70) : new(255, 196, 110), Grain.None) { Glow = 0.7f }, new(x, y, 4), new System.Numerics.Vector3(7, 8, 4));
        c.Bend(Makings.Dark, 0.5f, 0.5f, 0, new(-54, -146, 3.4f), new(-10, -130, 3.4f), new(14, -132, 3.4f), new(54, -148, 3.4f));
        foreach (var x in new[] { -30f, 26 })
        {
            c.Rod(new(new(44, 30, 58), Grain.Wood), 7, 5, 0, new(x, 0, 3), new(x * 0.9f, -90, 3));
            c.Ball(new(new(58, 46, 92), Grain.None), new(x * 0.9f, -98, 2), new System.Numerics.Vector3(26, 20, 4));
        }
    }

    protected override void Air(Scenery s)
    {
        s.InAir(p => p.Glow(960, 380, 420, new(255, 214, 150), 0.16f));
        s.Motes(new SKRect(380, 180, 1560, 900), 46, new(255, 226, 190));
        s.Apart("swallow-in-the-mirror", p => WaggonClay.Reflect(p, SKRect.Create(818, 254, 284, 285), BallDress.Swallow));
    }
}
