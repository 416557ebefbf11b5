using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

/// <summary>The quay in the last light. Velmira has a photo and an address, and both are right.</summary>
internal sealed class ArrivalAtTheQuay() : WideSet(centimetre: 4.6f, above: 0, far: 520)
{
    private const float Quay = 96, ShedZ = -380;

    private static readonly Sculpture WithPhoto = Puppets.Velmira.In(Pose.Standing with
    {
        RightHand = new(25, -112, 25), RightGrip = 0.7f, LeftHand = new(-17, -84, 12), Look = -6, Tilt = -6, Face = Mouth.SmallSmile,
    }, (c, pose) =>
    {
        var hand = pose.Fist(1);
        using (c.At(hand.X + 2, hand.Y - 15, hand.Z + 1, -42, -4, 7, 1.4f))
            Photo(c);
    });

    public static Painting Ground { get; } = new ArrivalAtTheQuay().Background("arrival-at-the-quay");

    protected override Finish Finish { get; } = new(new SKColor(24, 30, 92), Contrast: 0.18f, Bloom: 0.5f, Corners: 0.55f);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(108, 122, 172), new(88, 96, 142));
        s.Lamp(1440, 60, 120, QuayMaterials.Neon, 0.6f, reach: 900, size: 120);
        s.Lamp(1500, 300, 60, new(255, 200, 126), 0.14f, reach: 420, size: 60);
        s.Lamp(1240, 330, 900, new(255, 200, 144), 0.75f, reach: 900, size: 90);
        s.Lamp(1010, 330, 560, new(255, 214, 166), 0.8f, reach: 170, size: 40);             // on the photo
        s.Lamp(120, 160, 1000, new(150, 176, 246), 0.6f, reach: 1500, size: 140);
        s.OnBack(p =>
        {
            using (p.At(0, -136))
                YardRoom.Evening(p);
            Water(p);
            Lit(p, Whole, 0.92f);
        });
    }

    /// <summary>The last of the evening lies on it in streaks, broad before the quay and narrow far out.</summary>
    private static void Water(Painter p)
    {
        var sea = new SKRect(0, 540, 1920, 800);
        p.Blend(sea, new(214, 112, 128), new(108, 82, 140), new(44, 58, 116), new(24, 36, 82));
        var dice = p.Dice(sea);
        for (var i = 0; i < 260; i++)
        {
            var near = dice.Between(0, 1f);
            var (x, y, half) = (dice.Between(380, 1200), sea.Top + 4 + near * near * 240, (8 + near * 46) * dice.Between(0.5f, 1.2f));
            using var wave = Paths.Oval(new SKRect(x - half, y - 0.8f - near * 2.2f, x + half, y + 0.8f + near * 2.2f));
            p.Fill(wave, (i % 3 == 0 ? new SKColor(24, 34, 86) : new(255, 150, 124)).Fade(dice.Between(0.2f, 0.7f) * (1 - near * 0.5f)));
        }
    }

    protected override void Air(Scenery s) => s.InAir(p =>
    {
        p.Glow(1500, 130, 420, QuayMaterials.Neon, 0.34f);
        p.Glow(1500, 262, 150, new(255, 206, 136), 0.14f);
    });

    protected override void Build(Set set)
    {
        set.Reach = 30;
        set.Shape(Paving);
        set.Shape(Shed);
        set.Put(Machines.RedCar, -196, Quay, -80, -24, scale: 2.1f);
        set.Put(WithPhoto, -52, Quay, 56, 40);
        set.Put(QuayThings.Carton(64, 42, 46), 62, Quay, 6, -14);
        set.Put(Dog.Biscuit.Sitting, 60, Quay - 42, 4, -24);
        set.Put(Machines.Bollard, -104, Quay, 128, -20, scale: 2.1f);
    }

    /// <summary>Father, with grey hair and his feather. He comes out of the card, as on a medal.</summary>
    private static void Photo(Clay c)
    {
        Material skin = Makings.Glaze(new(236, 178, 142)) with { Gloss = 0.1f }, grey = Makings.Glaze(new(214, 214, 222)) with { Gloss = 0.1f },
            felt = Makings.Glaze(new(122, 76, 58)) with { Gloss = 0.1f };
        c.Block(Makings.Paper.Of(new(240, 232, 214)), default, new(17, 21, 0.8f), 0.3f);
        c.Block(new(new(206, 158, 128), Grain.None), new(0, -1.8f, 0.4f), new(14, 14.6f, 0.5f), 0.2f);
        c.Cut(Makings.Glaze(new(128, 86, 58)), "M-6 5.3C-5.8 2.6 -3 1.6 0 1.6C3 1.6 5.8 2.6 6 5.3Z", 3.6f, 1.2f);
        c.Ball(Makings.Cloth(Makings.Mustard), new(0, 1.7f, 1.6f), new Vector3(2.7f, 1, 1.8f));
        using var head = c.At(0, -1.9f, 1.4f, 10, 0, -4);
        foreach (var side in new[] { -1, 1 })
        {
            c.Ball(grey, new(side * 3, -0.6f, -0.4f), new Vector3(1.2f, 2.2f, 1.8f));
            c.Ball(Makings.White, new(side * 1.25f, -0.7f, 2.5f), new Vector3(0.72f, 0.85f, 0.5f));
            c.Ball(Makings.Dark, new(side * 1.25f + 0.2f, -0.6f, 3), new Vector3(0.36f, 0.44f, 0.3f));
            c.Bend(grey.Lit(-0.3f), 0.26f, 0.2f, 0, new(side * 0.5f, -1.9f, 2.8f), new(side * 1.3f, -2.2f, 2.7f), new(side * 2.1f, -1.8f, 2.2f));
        }
        c.Ball(skin, default, new Vector3(3.1f, 3.4f, 2.8f));
        c.Ball(skin.Lit(-0.08f), new(0, 0.5f, 3), new Vector3(0.7f, 0.75f, 0.8f), join: 0.3f);
        c.Bend(Makings.Glaze(new(150, 70, 60)), 0.2f, 0.14f, 0, new(-1.1f, 1.6f, 2.7f), new(0, 2.1f, 2.7f), new(1.2f, 1.5f, 2.6f));
        using (c.At(0, -2.7f, 0, 0, -8))
        {
            c.Ball(felt, default, new Vector3(5.2f, 0.6f, 4));
            c.Ball(felt, new(0, -1.3f, -0.2f), new Vector3(2.9f, 1.9f, 2.5f));
            c.Ball(felt.Lit(-0.4f), new(0, -0.6f, -0.2f), new Vector3(3.1f, 0.5f, 2.7f));
        }
        c.Bend(Makings.Glaze(new(236, 190, 92)), 0.5f, 0.2f, 0, new(2.4f, -3.4f, 1.4f), new(3.6f, -5, 1.2f), new(4.2f, -6.4f, 0.8f));
    }

    /// <summary>Stones that are still wet.</summary>
    private static void Paving(Clay c)
    {
        var dice = new Dice(new SKRect(0, 0, 34, 26));
        for (var row = 0; row < 14; row++)
            for (var (i, x) = (0, -470f - row % 2 * 30); x < 470; i++)
            {
                var wide = dice.Between(58, 96);
                c.Block(new(new SKColor(96, 104, 142).Lit(dice.Between(-0.12f, 0.1f)), Grain.Stone, 1, 0.5f, 0.2f) { IsMatt = true }, new(x + wide / 2, Quay + 7 + dice.Between(0, 0.8f), row * 54 - 476), new(wide - 1.6f, 14, 52.4f), 2.6f);
                x += wide;
            }
        c.Block(new(new(52, 58, 92), Grain.Stone), new(0, Quay + 7.2f, -100), new(900, 12, 790), 1);
    }

    /// <summary>Bricks, the green door with its lamp, and the sign on the roof.</summary>
    private static void Shed(Clay c)
    {
        const float left = 84, right = 504, high = 216, door = 196, half = 56;
        using var there = c.At(0, Quay, ShedZ);
        var (brick, teal) = (QuayMaterials.Brick, new Material(new(66, 118, 126), Grain.Wood, 1, 0.4f));
        c.Block(brick.Lit(-0.5f), new((left + right) / 2, -high / 2, -20), new(right - left, high, 40), 1);
        for (var row = 0; row < 15; row++)
            for (var x = left - row % 2 * 17; x < right; x += 34)
            {
                Brick(row, MathF.Max(x, left), MathF.Min(x + 33, door - half));
                Brick(row, MathF.Max(x, door + half), x + 33);
            }
        c.Block(Material.Granite.Of(new(112, 110, 136)), new(door, -99, 0.6f), new(half * 2 + 14, 202, 8), 2);
        for (var i = 0; i < 5; i++)
            c.Block(teal.Lit(i * 3 % 4 * 0.04f), new(door - 36 + i * 18, -90, 3), new(17.4f, 180, 5), 1);
        foreach (var y in new[] { -146f, -40 })
            c.Block(Material.Iron.Lit(-0.1f), new(door, y, 6), new(88, 6, 2), 0.6f);
        c.Ball(Material.Brass, new(door + 34, -88, 9), 3.6f);
        using (c.At(door, -high + 4, 12))
        {
            c.Ball(new(new(255, 228, 170), Grain.None) { Glow = 0.9f }, new(0, 8, 0), new Vector3(8, 4, 8));
            c.Turned(Makings.Glaze(new(70, 124, 102)), "M0 6L15 6C14 -1 8 -5 3 -7L0 -7Z", 1);
        }
        c.Block(Material.Iron.Lit(-0.1f), new((left + right) / 2, -high - 6, 0), new(right - left + 24, 13, 56), 3);
        foreach (var x in new[] { 122f, 342 })
            c.Rod(Material.Iron.Lit(-0.2f), 2.4f, 2.4f, 0, new(x, -high, 0), new(x, -high - 66, 0));
        foreach (var y in new[] { 26f, 52 })
            c.Rod(Material.Iron.Lit(-0.2f), 1.6f, 1.6f, 0, new(122, -high - y, 0), new(342, -high - y, 0));
        c.Raise(new(new(255, 150, 66), Grain.None) { Glow = 1 }, "QUAY 9", new(232, -high - 20, 6), 58, 4);

        void Brick(int row, float from, float to)
        {
            if (to - from > 5)
                c.Block(brick.Lit((row * 5 + (int)(from / 34) * 3) % 7 * 0.03f - 0.08f), new((from + to) / 2, -high + 7.4f + row * 14.4f, 0), new(to - from, 13.2f, 6), 1.4f);
        }
    }
}
