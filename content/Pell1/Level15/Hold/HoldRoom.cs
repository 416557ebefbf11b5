using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level15;

/// <summary>As if inside a whale: tall ribs, and one shaft of daybreak from a hatch high above, with rain in it like threads.</summary>
internal sealed class HoldRoom() : WideSet(centimetre: 2.7f, above: 5, far: 760)
{
    private const float Lean = -4, Floor = 138, Back = -190, Half = 380;

    private static readonly Material Green = HoldFurniture.Green, Rust = HoldFurniture.Rust;

    private static readonly HoldRoom View = new();
    public static Painting Ground { get; } = View.Background("hold");
    public static Painting PlanShut { get; } = View.Part("plan-on-the-wall");
    public static Painting PlanOpen { get; } = View.Part("rack-behind-the-plan");
    public static Painting LockerShut { get; } = View.Part("locker-shut");
    public static Painting LockerGear { get; } = View.Part("locker-gear");

    protected override Finish Finish { get; } = new(new SKColor(8, 38, 48), Contrast: 0.22f, Bloom: 0.6f, Corners: 0.42f);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(112, 136, 140), new(96, 110, 112));
        s.Lamp(1010, 240, 360, new(216, 236, 240), 1.15f, reach: 560, size: 110);
        s.Lamp(480, 620, 420, new(255, 190, 110), 0.75f, reach: 260, size: 50);
        s.OnBack(p => p.Fill(Whole, new(18, 38, 42)));
    }

    protected override void Build(Set set)
    {
        set.Reach = 20;
        Aboard(set, new(Hull));
        Aboard(set, new(Hatch));
        Aboard(set, HoldFurniture.Ladder, -290, Floor, Back + 46, 10);
        Apart(set, "rack-behind-the-plan", HoldFurniture.Rack, -16, -14, Back + 10);
        Apart(set, "plan-on-the-wall", HoldFurniture.Plan, -16, -14, Back + 10);
        Aboard(set, HoldFurniture.Locker, 98, Floor, Back + 40);
        Apart(set, "locker-gear", HoldFurniture.LockerGear, 98, Floor, Back + 40);
        Apart(set, "locker-shut", HoldFurniture.LockerDoor, 98, Floor, Back + 40);
        for (var row = 0; row < 5; row++)
            for (var i = 0; i < 3; i++)
                Aboard(set, HoldFurniture.Cage(isOpen: (row * 3 + i) % 7 == 4), 196 + i * 57 - row % 2 * 3, Floor - row * 52, Back + 66 + i * 26, -16);
        Aboard(set, HoldFurniture.Bales, -70, Floor, Back + 50, -6);
        Aboard(set, HoldFurniture.Sleeper, -172, Floor + 4, -20, 4);
        Aboard(set, HoldFurniture.Slippers, -150, Floor, 60);
        Aboard(set, Furniture.StormLantern, -200, Floor, 46, scale: 0.9f);
        Aboard(set, Furniture.Barrel, 40, Floor, 40, 20, 0.8f);
        Aboard(set, Finds.Mug, 34, Floor - 74 * 0.8f, 44, 30, 1.4f);
    }

    protected override void Air(Scenery s)
    {
        s.InAir(p =>
        {
            using (var shaft = Paths.Polygon(new(880, -10), new(1120, -10), new(1290, 940), new(690, 940)))
                p.SoftFill(shaft, new SKColor(206, 232, 238).Fade(0.17f), 34);
            using (var core = Paths.Polygon(new(930, -10), new(1070, -10), new(1160, 930), new(820, 930)))
                p.SoftFill(core, new SKColor(226, 242, 246).Fade(0.12f), 24);
            var dice = p.Dice(new SKRect(8, 1, 5, 2));
            for (var i = 0; i < 110; i++)
            {
                var (x, y, length) = (dice.Between(-1, 1), dice.Between(0, 900), dice.Between(24, 96));
                var at = 1000 + x * (90 + y * 0.2f);
                p.Line(at, y, at + x * length * 0.2f, y + length, new SKColor(236, 246, 250).Fade(dice.Between(0.12f, 0.42f)), 1.6f);
            }
            p.Glow(484, 690, 190, new(255, 190, 110), 0.4f);
        });
        s.Motes(new SKRect(760, 100, 1240, 900), 60, new(220, 240, 244));
    }

    private static void Aboard(Set set, Sculpture thing, float x = 0, float y = 0, float z = 0, float turn = 0, float scale = 1) => set.Put(Leaning(thing, x, y, z, turn, scale), 0, 0, 0);

    private static void Apart(Set set, string name, Sculpture thing, float x, float y, float z) => set.Apart(name, Leaning(thing, x, y, z, 0, 1), 0, 0, 0);

    private static Sculpture Leaning(Sculpture thing, float x, float y, float z, float turn, float scale) => new(c =>
    {
        using (c.At(0, 0, 0, roll: Lean))
        using (c.At(x, y, z, turn, scale: scale))
            c.Put(thing);
    });

    /// <summary>Plates between ribs that meet high above.</summary>
    private static void Hull(Clay c)
    {
        for (var i = 0; i < 14; i++)
            c.Block(Material.Oak.Of(new(120, 104, 84)).Lit(i * 5 % 4 * 0.05f - 0.14f) with { IsMatt = true }, new(0, Floor + 2, Back + 14 + i * 38), new(900, 4, 37.4f), 0.5f);
        for (var row = 0; row < 7; row++)
            for (var i = 0; i < 8; i++)
                c.Block(Green.Lit((row * 3 + i * 5) % 4 * 0.05f - 0.14f), new(i * 100 - 350 + row % 2 * 30, Floor - 34 - row * 68, Back - 4), new(99, 67, 5), 1.2f);
        foreach (var (x, y, size) in new[] { (-240f, 60f, 16f), (-120, -90, 12), (60, -160, 18), (230, -60, 14) })
            c.Ball(Rust, new(x, y, Back - 2), new Vector3(size, size * 1.8f, 1.4f));
        foreach (var side in new[] { -1, 1 })
            for (var i = 0; i < 6; i++)
                c.Block(Green.Lit(i % 2 * 0.05f - 0.16f), new(side * (Half + 16), -40, Back + 50 + i * 100), new(6, 380, 99), 1.2f);
        foreach (var z in new[] { Back + 10, Back + 130, Back + 260 })
            Rib(c, z);
        c.Block(Rust.Lit(-0.1f), new(0, -262, Back + 150), new(30, 20, 420), 3);                              // the keel of the deck above
    }

    private static void Rib(Clay c, float z)
    {
        var bone = new Material(new(150, 112, 84), Grain.Metal, 1, 0.9f, 0.14f);
        foreach (var side in new[] { -1, 1 })
        {
            c.Bend(bone, 13, 8, 0, new(side * (Half - 30), Floor + 4, z), new(side * (Half - 4), 20, z), new(side * (Half - 30), -110, z), new(side * (Half - 140), -220, z), new(0, -266, z));
            for (var i = 0; i < 9; i++)
            {
                var t = i / 9f * 1.4f;
                c.Ball(bone.Lit(0.2f), new(side * (Half - 22) * MathF.Cos(t * 0.9f), Floor - 60 - MathF.Sin(t) * 320, z + 11), 2.6f);
            }
        }
    }

    /// <summary>High above, where the day comes in.</summary>
    private static void Hatch(Clay c)
    {
        using var there = c.At(24, -232, Back + 110);
        c.Block(new(new(226, 240, 246), Grain.None) { Glow = 0.9f }, new(0, -6, 0), new(90, 3, 80), 1);
        for (var i = 0; i < 4; i++)
            c.Rod(HoldFurniture.Iron, 2, 2, 0, new(i * 22 - 33, -2, -40), new(i * 22 - 33, -2, 40));
        foreach (var side in new[] { -1, 1 })
        {
            c.Block(HoldFurniture.Iron, new(side * 48, -2, 0), new(8, 12, 92), 2);
            c.Block(HoldFurniture.Iron, new(0, -2, side * 44), new(104, 12, 8), 2);
        }
    }
}
