using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level10;

/// <summary>Below a suitcase it rains less. Above the door a room is warm, and has a coffee machine.</summary>
internal sealed class OneRoomLeft() : WideSet(centimetre: 1.75f, above: 2, far: 760)
{
    private const float Street = 97, Front = -80, Middle = 216, WindowY = -326;

    private static readonly Material
        Flag = new(new(64, 74, 128), Grain.Stone, 1, 0.5f) { IsMatt = true }, Mustard = new(new(206, 146, 62), Grain.Plaster, 1.2f, 0.6f), Navy = Makings.Glaze(new(52, 66, 122)),
        Lamp = new(new(255, 214, 130), Grain.None) { Glow = 0.9f };

    /// <summary>The suitcase is her roof. Button has found the best view.</summary>
    private static readonly Sculpture Arrives = Puppets.Velmira.In(Pose.Standing with
    {
        LeftHand = new(-29, -176, 2), RightHand = new(29, -176, 2), Grip = 0.6f, Look = 8, Nod = -6, Face = Mouth.SmallSmile,
    }, (c, _) =>
    {
        foreach (var side in AnimalParts.Sides)                                   // her fingers round its lower edge
            for (var i = 0; i < 4; i++)
                c.Rod(Puppets.Velmira.Skin, 1.8f, 1.6f, 0, new(side * 29 + i * 3.4f - 5.1f, -177, 11), new(side * 29 + i * 3.4f - 5.1f, -180, 14.4f), new(side * 29 + i * 3.4f - 5.1f, -186, 14.4f));
    });

    private static readonly OneRoomLeft View = new();
    public static Painting Ground { get; } = View.Background("one-room-left");

    protected override Finish Finish { get; } = new(new SKColor(16, 20, 78), Contrast: 0.22f, Bloom: 0.6f, Corners: 0.45f);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(104, 116, 172), new(88, 96, 150));
        s.Lamp(-1800, -1600, 2400, new(160, 184, 255), 0.35f, reach: 20000, size: 300);
        s.Lamp(1140, 368, 130, new(255, 200, 108), 1.5f, reach: 420, size: 50);
        s.Lamp(960, 390, 900, new(255, 204, 120), 1.2f, reach: 380, size: 80);
        s.OnBack(p =>
        {
            p.Blend(new SKRect(0, 0, 1920, 800), new(18, 24, 78), new(42, 54, 120), new(70, 78, 142));
            p.Clouds(new SKRect(0, 20, 1920, 300), 9, new(28, 34, 90, 190), 520, p.Dice(Whole));
            var window = new SKRect(1110, 38, 1500, 328);
            using (p.Inside(window))
                p.Blurred(BedroomRoom.Ground, window.MidX - 1264 * Near, window.MidY - 520 * Near, Near, 1);
            Lit(p, Whole, 0.9f);
        });
    }

    /// <summary>How large the room is behind its window.</summary>
    private const float Near = 0.5f;

    protected override void Build(Set set)
    {
        set.Reach = 46;
        set.Shape(c => c.Block(Flag.Lit(-0.5f), new(0, Street + 6, -100), new(2600, 6, 1100), 1));
        set.Stones(Flag, 0, Street, 190, 1700, 560, 34);
        foreach (var (i, (x, z, high)) in new[] { (-90f, -170f, 280f), (-250, -130, 230), (-420, -190, 300), (-590, -150, 250), (500, -160, 270), (650, -200, 320) }.Index())
            set.Put(NarrowHouse.Of(new(new SKColor(62, 74, 136).Lit(i % 3 * 0.08f - 0.06f), Grain.Plaster) { IsMatt = true }, high, lit: i * 2), x, Street, z, scale: 1.25f);
        set.Shape(Pension);
        set.Put(Arrives, -118, Street, 340, 20);
        set.Put(Furnishings.Suitcase, -118, Street - 180, 342, 20, roll: -3, scale: 1.15f);
        set.Put(ButtonTheMonkey.HoldingOutHand(), -131, Street - 219, 346, 20, scale: 0.9f);
    }

    private static void Pension(Clay c)
    {
        using var house = c.At(0, Street, Front);
        c.Block(Mustard, new(200, -250, -10), new(440, 520, 30), 3);
        c.Block(Mustard, new(Middle, WindowY, -10), new(196, 140, 80), 1, cut: true);
        foreach (var side in AnimalParts.Sides)
            for (var row = 0; row < 14; row++)
                c.Block(Navy.Lit(row % 2 * 0.06f), new(200 + side * 214, -18 - row * 37, 8), new(row % 2 * 8 + 24, 36, 14), 2);
        c.Block(Navy.Lit(0.1f), new(200, -232, 10), new(450, 12, 26), 3);
        // the window of the last room
        foreach (var side in AnimalParts.Sides)
        {
            c.Block(Navy, new(Middle + side * 102, WindowY, 8), new(12, 160, 12), 2);
            c.Block(Navy, new(Middle, WindowY + side * 74, 8), new(216, 12, 12), 2);
            for (var slat = 0; slat < 9; slat++)
                c.Block(Navy.Lit(slat % 2 * 0.08f + 0.04f), new(Middle + side * 136, WindowY - 64 + slat * 16, 8), new(46, 14, 7), 2);
        }
        c.Rod(Navy, 2.6f, 2.6f, 0, new(Middle, WindowY - 70, 4), new(Middle, WindowY + 70, 4));
        c.Rod(Navy, 2.2f, 2.2f, 0, new(Middle - 98, WindowY - 20, 4), new(Middle + 98, WindowY - 20, 4));
        c.Block(Navy.Lit(0.16f), new(Middle, WindowY + 84, 18), new(240, 9, 30), 3);
        FrontDoor(c);
        // nobody is at breakfast yet
        c.Block(Navy, new(300, -110, 8), new(124, 130, 10), 2);
        c.Block(new(new(34, 44, 100), Grain.None, 1, 0, 0.6f), new(300, -110, 11), new(108, 114, 8), 1);
        c.Rod(Navy, 2.6f, 2.6f, 0, new(300, -168, 16), new(300, -52, 16));
        c.Rod(Navy, 2.6f, 2.6f, 0, new(246, -124, 16), new(354, -124, 16));
    }

    private static void FrontDoor(Clay c)
    {
        using var door = c.At(112, 0, 6);
        c.Block(Flag.Lit(0.3f), new(0, -7, 24), new(150, 14, 50), 3);
        c.Block(Navy.Lit(0.14f), new(0, -106, 2), new(112, 196, 12), 3);
        c.Block(Navy.Lit(-0.06f), new(0, -102, 7), new(90, 180, 10), 2);
        foreach (var side in AnimalParts.Sides)
            foreach (var (y, high) in new[] { (-150f, 62f), (-64, 76) })
                c.Block(Navy.Lit(0.08f), new(side * 20, y, 12), new(32, high, 5), 2.4f);
        c.Ball(Material.Brass, new(34, -98, 17), 4.4f);
        c.Bend(Material.Brass, 2, 2, 0, new(0, -220, 4), new(0, -226, 22), new(0, -214, 34));
        using var lamp = c.At(0, -206, 34);
        c.Turned(Material.Brass, "M0 0L24 0L9 -12L0 -14Z", 1);
        c.Ball(Lamp, new(0, 3, 0), new Vector3(11, 8, 11));
    }

    protected override void Air(Scenery s) => s.InAir(p =>
    {
        p.Glow(1140, 368, 260, new(255, 200, 110), 0.45f);
        p.Glow(1300, 183, 300, new(255, 180, 100), 0.25f);
        using (var pool = Paths.Oval(new SKRect(900, 760, 1400, 900)))
            p.SoftFill(pool, new SKColor(255, 196, 110).Fade(0.34f), 40);
        // The street is wet enough to show the house once more.
        foreach (var (x, wide, foot, colour) in new[] { (1146f, 74f, 960f, new SKColor(255, 206, 120)), (1030, 40, 880, new(255, 176, 84)), (1290, 90, 900, new(255, 150, 84)), (1480, 46, 860, new(255, 176, 84)) })
            for (var (y, i) = (722f, 0); y < foot; y += 22, i++)
                using (var gleam = Paths.Oval(new SKRect(x - wide + i * 7 % 5 * 6, y, x + wide - i * 5 % 7 * 5, y + 9)))
                    p.SoftFill(gleam, colour.Fade(0.44f - i * 0.03f), 5);
        p.Rain(Whole);
    });
}
