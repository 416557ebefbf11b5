/*
 * Models the wet street and the Pension's front for rooms that want the house at a chosen place in
 * the picture. Light sets the lamps and paints the sky and the lit bedroom on the back; Build
 * stands up the ground, the neighbours and the house in clay; a subclass such as HouseFront adds
 * its own parts in Air. The two offsets are in pixels but the clay is in centimetres, so clay
 * places divide them by Pixels, while lamps and the painted window add them as they are.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level10;

/// <summary>The street of the Pension Aurora in the rain. Everybody else is asleep, or nearly.</summary>
/// <param name="right">With <paramref name="down"/>: where the house stands in the picture, from its place in the first one.</param>
internal abstract class AuroraStreet(float right = 0, float down = 0) : WideSet(centimetre: 1.75f, above: 2, far: 760)
{
    /// <summary>
    /// Front is the depth at which the house stands, and Pixels depends on it: 1.75 * 760 / (760 +
    /// 80) is 1.583, from the set's centimetre and far. Move Front and Pixels must be worked out
    /// again. Middle and WindowY are the centre of the bedroom window in the house's own frame,
    /// where up is negative.
    /// </summary>
    private const float Front = -80, Middle = 216, WindowY = -326;

    /// <summary>How large a centimetre of the house is in the picture.</summary>
    protected const float Pixels = 1.583f;

    /// <summary>How large the room is behind its window.</summary>
    private const float Near = 0.5f;

    /// <summary>
    /// These stand above Leaf because static fields are filled in text order, and Leaf is made from
    /// Navy.
    /// </summary>
    private static readonly Material
        Flag = new(new(64, 74, 128), Grain.Stone, 1, 0.5f) { IsMatt = true }, Mustard = new(new(206, 146, 62), Grain.Plaster, 1.2f, 0.6f), Navy = Makings.Glaze(new(52, 66, 122)),
        Lamp = new(new(255, 214, 130), Grain.None) { Glow = 0.9f };

    /// <summary>
    /// The height of the ground in centimetres, larger being lower. With down at 195 it is 97 + 195
    /// / 1.583, about 220.
    /// </summary>
    protected float Street => 97 + down / Pixels;

    protected override Finish Finish { get; } = new(new SKColor(16, 20, 78), Contrast: 0.22f, Bloom: 0.6f, Corners: 0.45f);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(104, 116, 172), new(88, 96, 150));
        s.Lamp(-1800, -1600, 2400, new(160, 184, 255), 0.35f, reach: 20000, size: 300);
        // This one burns at the lantern over the door: 960 + 112 * 1.583 is about 1137, and 540 +
        // (97 - 206) * 1.583 about 367. It is placed by hand, so it must follow if FrontDoor moves
        // its lantern.
        s.Lamp(1140 + right, 368 + down, 130, new(255, 200, 108), 1.5f, reach: 420, size: 50);
        s.Lamp(960 + right, 390 + down, 900, new(255, 204, 120), 1.2f, reach: 380, size: 80);
        s.OnBack(p =>
        {
            p.Blend(new SKRect(0, 0, 1920, 1080), new(18, 24, 78), new(42, 54, 120), new(70, 78, 142));
            p.Clouds(new SKRect(0, 20, 1920, 300), 9, new(28, 34, 90, 190), 520, p.Dice(Whole));
            // The bedroom is painted on the back and seen through the hole that Pension cuts. That
            // hole is about 310 by 222 pixels, so this rectangle leaves some 40 to spare at the
            // sides. The subtraction brings the bedroom's point (1264, 520), at half size, to the
            // middle of the window.
            var window = SKRect.Create(1110 + right, 38 + down, 390, 290);
            using (p.Inside(window))
                p.Blurred(BedroomRoom.Ground, window.MidX - 1264 * Near, window.MidY - 520 * Near, Near, 1);
            Lit(p, Whole, 0.9f);
        });
    }

    protected override void Build(Set set)
    {
        set.Reach = 46;
        set.Shape(c => c.Block(Flag.Lit(-0.5f), new(0, Street + 6, -100), new(2600, 6, 1100), 1));
        set.Stones(Flag, 0, Street, 190, 1700, 560, 34);
        foreach (var (i, (x, z, high)) in new[] { (-90f, -170f, 280f), (-250, -130, 230), (-420, -190, 300), (-590, -150, 250), (500, -160, 270), (650, -200, 320) }.Index())
            set.Put(Neighbour(new SKColor(62, 74, 136).Lit(i % 3 * 0.08f - 0.06f), high, i is 1 or 3 ? 1 : 0), x + right / Pixels, Street, z, scale: 1.25f);
        set.Shape(Pension);
    }

    /// <summary>A narrow house with sills, a door and a gutter.</summary>
    internal static Sculpture Neighbour(SKColor colour, float high, int lit) => new(c =>
    {
        Material wall = new(colour, Grain.Plaster) { IsMatt = true }, trim = new(colour.Lit(0.24f), Grain.Stone) { IsMatt = true }, roof = new(colour.Lit(-0.4f), Grain.Stone) { IsMatt = true };
        c.Put(NarrowHouse.Of(wall, high, lit));
        foreach (var side in AnimalParts.Sides)
        {
            // Six steps of 11 in and 11 up; the last tile, 15 wide and centred at 7, just meets
            // its twin at the ridge.
            for (var i = 0; i < 6; i++)                  // tiles that look over the gable
                c.Block(roof.Lit(i % 2 * 0.12f), new(side * (62 - i * 11), -high - 5 - i * 11, 6), new(15, 12, 52), 2);
            // The condition keeps the sills above the foot of the wall: at 280 high there are
            // four, from -220 down to -34.
            for (var row = 0; row * 62 < high - 60; row++)
                c.Block(trim, new(side * 27, 60 - high + row * 62, 28), new(30, 4, 8), 1);
            c.Rod(roof, 2, 2, 0, new(side * 58, 0, 27), new(side * 58, -high, 27));
        }
        c.Block(trim, new(0, -5, 26), new(126, 10, 6), 1);
        c.Block(roof, new(0, -27, 26), new(26, 54, 5), 2);
        c.Ball(Material.Brass, new(8, -26, 29), 1.6f);
    });

    private void Pension(Clay c)
    {
        // Everything below, with FrontDoor and Sign, is measured in this frame until the method
        // ends.
        using var house = c.At(right / Pixels, Street, Front);
        c.Block(Mustard, new(200, -250, -10), new(440, 520, 30), 3);
        // The cut goes right through the wall, which is only 30 thick, and opens it to the bedroom
        // on the back. It must follow the wall it cuts.
        c.Block(Mustard, new(Middle, WindowY, -10), new(196, 140, 80), 1, cut: true);
        foreach (var side in AnimalParts.Sides)
            for (var row = 0; row < 14; row++)
                c.Block(Navy.Lit(row % 2 * 0.06f), new(200 + side * 214, -18 - row * 37, 8), new(row % 2 * 8 + 24, 36, 14), 2);
        c.Block(Navy.Lit(0.1f), new(200, -232, 10), new(450, 12, 26), 3);
        for (var row = 0; row < 4; row++)                // the eaves
            for (var i = 0; i < 15; i++)
                c.Block(Navy.Lit((row + i) % 3 * 0.08f - 0.1f), new(-24 + i * 32, -506 - row * 18, 22 - row * 10), new(31, 22, 8), 3);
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
        Sign(c);
        // nobody is at breakfast yet
        c.Block(Navy, new(300, -110, 8), new(124, 130, 10), 2);
        c.Block(new(new(34, 44, 100), Grain.None, 1, 0, 0.6f), new(300, -110, 11), new(108, 114, 8), 1);
        c.Rod(Navy, 2.6f, 2.6f, 0, new(300, -168, 16), new(300, -52, 16));
        c.Rod(Navy, 2.6f, 2.6f, 0, new(246, -124, 16), new(354, -124, 16));
        c.Block(Navy.Lit(0.16f), new(300, -40, 18), new(136, 8, 26), 3);
    }

    /// <summary>Of the front door. Its foot is the sill.</summary>
    protected static Sculpture Leaf { get; } = new(c =>
    {
        // The origin is the middle of the foot, and the leaf is 90 by 180. HouseFront relies on
        // both when it hangs the leaf open or shut.
        c.Block(Navy.Lit(-0.06f), new(0, -90, 0), new(90, 180, 10), 2);
        foreach (var side in AnimalParts.Sides)
            foreach (var (y, high) in new[] { (-138f, 62f), (-52, 76) })
                c.Block(Navy.Lit(0.08f), new(side * 20, y, 5), new(32, high, 5), 2.4f);
        c.Ball(Material.Brass, new(34, -86, 10), 4.4f);
    });

    private static void FrontDoor(Clay c)
    {
        using var door = c.At(112, 0, 6);
        c.Block(Flag.Lit(0.3f), new(0, -7, 24), new(150, 14, 50), 3);
        c.Block(Navy.Lit(0.14f), new(0, -106, 2), new(112, 196, 12), 3);
        using (c.At(0, -12, 7))
            c.Put(Leaf);
        c.Bend(Material.Brass, 2, 2, 0, new(0, -220, 4), new(0, -226, 22), new(0, -214, 34));
        // Measured within the door's frame, so the lantern moves with the door. The frames close
        // in reverse order at the end.
        using var lamp = c.At(0, -206, 34);
        c.Turned(Material.Brass, "M0 0L24 0L9 -12L0 -14Z", 1);
        c.Ball(Lamp, new(0, 3, 0), new Vector3(11, 8, 11));
    }

    /// <summary>Aurora is the dawn.</summary>
    private static void Sign(Clay c)
    {
        using var sign = c.At(203, -132, 8, scale: 0.72f);
        c.Block(Navy.Lit(0.14f), new(0, -32, 0), new(88, 76, 5), 5);
        c.Block(Navy.Lit(-0.16f), new(0, -32, 1.4f), new(80, 68, 4), 4);
        using (c.At(0, -20, 3.4f, scale: 0.4f))
            c.Put(BedroomFurniture.Sun);
        c.Raise(Material.Brass, "AURORA", new(0, -2, 4), 17, 2);
    }
}
