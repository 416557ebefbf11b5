using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level24;

/// <summary>A winter garden inside a whale of glass. The moon looks in, and in the back wall is a gate as round as it.</summary>
internal sealed class WinterGarden() : WideSet(Centimetre, above: 6, far: 900)
{
    private const float Centimetre = 1.95f, Floor = 172, Wall = -90, Hole = 122;

    /// <summary>The middle of the gate.</summary>
    private static readonly Vector2 Round = new(0, Floor - Hole - 8);

    private static readonly WinterGarden View = new();
    public static Painting Ground { get; } = View.Background("animal-house");
    public static Painting Animals { get; } = View.Part("three-animals-wait");
    public static Painting TurnedAway { get; } = View.Part("three-animals-turn-away");
    public static Painting Asleep { get; } = View.Part("three-animals-asleep");
    public static Painting Gate { get; } = View.Part("round-gate-shut");
    public static Painting GateOpen { get; } = View.Part("round-gate-rolled-away");
    public static Painting Machine { get; } = View.Part("collar-machine-dark");
    public static Painting MachineLit { get; } = View.Part("collar-machine-lit");
    public static Painting MachineOff { get; } = View.Part("collar-machine-off");
    public static Painting Free { get; } = View.Part("father-and-dorric");

    protected override Finish Finish { get; } = new(new SKColor(14, 32, 70), Contrast: 0.2f, Bloom: 0.6f, Corners: 0.42f);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(76, 94, 148), new(54, 70, 108));
        s.Lamp(1010, 500, 460, new(206, 226, 255), 1.1f, reach: 520, size: 90);        // the moon, on the gate
        s.Lamp(1320, -260, 900, new(190, 216, 255), 0.95f, reach: 2400, size: 120);
        s.Lamp(260, 560, 170, new(255, 182, 96), 1.2f, reach: 620, size: 60);
        s.OnBack(p =>
        {
            p.Blend(Whole, new(14, 22, 62), new(26, 52, 104), new(60, 104, 140), new(60, 104, 140));
            p.Stars(new SKRect(0, 0, 1920, 420), 150, p.Dice(Whole));
            using (var moon = Paths.Circle(1330, 150, 62))
            {
                p.Fill(moon, new(232, 238, 246));
                using var inside = p.Inside(moon);
                foreach (var (x, y, size) in new[] { (1308f, 134f, 15f), (1350, 166, 20), (1338, 118, 9) })
                    using (var sea = Paths.Circle(x, y, size))
                        p.SoftFill(sea, new SKColor(150, 172, 206).Fade(0.6f), 5);
            }
            Lit(p, Whole, 0.9f);
            p.Later(q => q.Glow(1330, 150, 300, new(190, 216, 255), 0.5f));
        });
    }

    protected override void Build(Set set)
    {
        set.Reach = 30;
        set.Shape(Flags);
        set.Shape(c =>
        {
            using var wall = c.At(0, 0, Wall);
            WinterClay.WallWithHole(c, Floor, Hole, Round);
        });
        set.Shape(Den);
        set.Shape(Ribs);
        set.Put(WinterClay.DoorByCandlelight, -400, Floor, -44, 30);
        set.Shape(c => WinterClay.Palm(c, new(-470, Floor, 250), 190, new(52, 112, 104)));
        set.Shape(c => WinterClay.Palm(c, new(452, Floor, -50), 236, new(80, 140, 132)));
        set.Shape(c => WinterClay.Palm(c, new(184, Floor, Wall + 40), 110, new(96, 156, 120)));
        set.Shape(c =>
        {
            foreach (var (i, (x, deep)) in new[] { (-352f, 62f), (-296, 46), (-176, 104), (-126, 58), (150, 62), (214, 146), (268, 96), (392, 76) }.Index())
                WinterClay.Ivy(c, new(x, WinterClay.WallTop + 2, Wall + 19), deep, i);
            WinterClay.IvyOnTop(c, -384, -92, Wall + 18);
            WinterClay.IvyOnTop(c, 116, 424, Wall + 18);
        });
        set.Put(WinterClay.Bale, 366, Floor, 130, -16, scale: 1.2f);
        set.Put(WinterClay.Bale, 356, Floor - 48, 126, 8);
        set.Put(Finds.RubberDuck, -232, Floor, 176, 34, scale: 1.7f);        // somebody has bathed
        set.Put(Finds.Banana, 170, Floor, 214, 20, scale: 1.5f);
        set.Put(Finds.Bucket, 286, Floor, 150, 20, scale: 1.4f);
        set.Apart("three-animals-asleep", Three(isAsleep: true), 0, Floor - 6, Wall - 74, scale: 1.1f);
        set.Apart("three-animals-wait", Three(isAsleep: false), 0, Floor - 6, Wall - 74, scale: 1.1f);
        set.Apart("three-animals-turn-away", Three(isAsleep: false, turned: 180), 0, Floor - 6, Wall - 74, scale: 1.1f);
        set.Apart("round-gate-rolled-away", WinterClay.Gate, -214, Round.Y, Wall - 34, roll: -100, scale: 1.11f);
        set.Apart("round-gate-shut", WinterClay.Gate, Round.X, Round.Y, Wall + 8, scale: 1.11f);
        foreach (var (name, isLit, isDown) in new[] { ("collar-machine-dark", false, false), ("collar-machine-lit", true, false), ("collar-machine-off", false, true) })
            set.Apart(name, WinterClay.Machine(isLit, isDown), -256, Floor, -20, 14, scale: 1.16f);
        set.Apart("father-and-dorric", new(c =>
        {
            using (c.At(-34, 0, 0, 22))
                c.Put(Puppets.Father.In(Pose.Standing with { Look = 24, Face = Feeling.Glad, RightHand = new(20, -108, 18) }));
            using (c.At(36, 0, -8, -34))
                c.Put(Puppets.Dorric.In(Pose.Standing with { Look = -16, Tilt = 6, Face = Feeling.Worried, LeftHand = new(-12, -112, 24) }));
        }), 248, Floor, 20);
    }

    private static void Flags(Clay c)
    {
        for (var row = 0; row < 10; row++)
            for (var i = 0; i < 12; i++)
                c.Block(WinterClay.Stone.Lit((row * 5 + i * 3) % 7 * 0.03f - 0.16f) with { IsMatt = true }, new(i * 92 - 520 + row % 2 * 40, Floor + 10, Wall + 30 + row * 46), new(91, 20, 45), 1.4f);
        WinterClay.StrawOn(c, Floor, 420, 120, 46);
    }

    /// <summary>Behind the gate: moss, straw, and a little moon of their own.</summary>
    private static void Den(Clay c)
    {
        c.Block(WinterClay.Moss.Lit(-0.16f), new(0, 20, Wall - 190), new(560, 320, 10), 1);
        c.Block(WinterClay.Straw.Lit(-0.25f), new(0, Floor + 4, Wall - 100), new(420, 20, 170), 1);
        c.Ball(new(new(190, 214, 250), Grain.None) { Glow = 0.5f }, new(40, -44, Wall - 184), new Vector3(26, 26, 2));
        c.Ring(WinterClay.Stone, new(40, -44, Wall - 183), 28, 4);
        using var straw = c.At(0, 0, Wall - 80);
        WinterClay.StrawOn(c, Floor - 6, 260, 90, 40);
    }

    private static Sculpture Three(bool isAsleep, int turned = 0) => new(c =>
    {
        using (c.At(-56, 0, -20, turned + 14, scale: 0.78f))
            c.Put(isAsleep ? Gorilla.Asleep : Gorilla.In(GorillaPose.HandsOnKnees(new())));
        using (c.At(64, 0, -26, turned - 16))
        {
            c.Put(WinterClay.Perch);
            using var bird = c.At(0, -WinterClay.PerchHigh, 0, scale: 0.9f);
            c.Put(CoralBird.In(isAsleep ? BirdMood.Glad : BirdMood.Curious));
        }
        using (c.At(8, 0, 26, turned - 8, scale: 0.8f))
            c.Put(isAsleep ? TubOnWheels.With(TubOnWheels.SeaWater, tub => ThreeBacks.InHisNightcap(tub, new(Lash: -1))) : turned > 0 ? ThreeBacks.OverHisShoulder : TubOnWheels.Bathing(TubOnWheels.FreshWater, new(-1, 0, 3), deep: 0));
    });

    /// <summary>Between them is glass.</summary>
    private static void Ribs(Clay c)
    {
        Material bone = new(new(150, 178, 186), Grain.Metal, 1, 0.4f, 0.2f);
        foreach (var (z, half, top, thick) in new[] { (Wall + 20f, 500f, -288f, 8f), (40, 452, -262, 12) })
            c.Bend(bone, thick, thick, 0, new(-half, Floor, z), new(-half - 6, -60, z), new(-half * 0.86f, top + 74, z), new(-half * 0.5f, top + 14, z), new(0, top, z),
                new(half * 0.5f, top + 14, z), new(half * 0.86f, top + 74, z), new(half + 6, -60, z), new(half, Floor, z));
        for (var i = -4; i <= 4; i++)                   // they stand on the wall
            c.Bend(bone.Lit(-0.12f), 5, 4, 0, new(i * 104, WinterClay.WallTop, Wall), new(i * 101, -200, Wall + 6), new(i * 92, -276 + i * i * 3.4f, Wall + 20));
        c.Block(WinterClay.Stone, new(0, WinterClay.WallTop - 4, Wall), new(1120, 12, 34), 3);
    }

    /// <summary>Where light that has passed the wall beside a rib meets the floor.</summary>
    private static Vector2 Falls(float x, float z) => new(x + (x - 120) * (z - Wall) / 420, z);

    protected override void Air(Scenery s)
    {
        s.InAir(p =>
        {
            using var beam = Paths.Polygon(new(1240, 0), new(1420, 0), new(1180, 1000), new(640, 1000));
            p.SoftFill(beam, new SKColor(196, 220, 255).Fade(0.13f), 40);
            for (var i = -3; i < 2; i++)        // between the ribs the moon comes in
                foreach (var (far, near) in new[] { (50f, 122f), (132, 260) })
                    Moonlight.OnFloor(p, new(Centimetre, Above: 6, Far: 900), Floor, 0.22f, [Falls(i * 104 + 9, far), Falls(i * 104 + 95, far), Falls(i * 104 + 95, near), Falls(i * 104 + 9, near)]);
        });
        s.Motes(new SKRect(500, 140, 1500, 900), 60, new SKColor(210, 228, 255));
    }
}
