using System.Numerics;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level22;

/// <summary>What stands at the dock, in true centimetres.</summary>
internal static class DockClay
{
    public static readonly Material
        Stone = new(new(122, 140, 150), Grain.Stone, 1.6f, 0.7f) { IsMatt = true }, Wet = new(new(86, 120, 122), Grain.Stone, 1.4f, 0.7f, 0.3f),
        Chalk = new(new(184, 190, 180), Grain.Stone, 1.2f, 0.6f), Iron = new(new(66, 104, 112), Grain.Metal, 1, 0.7f, 0.3f), Rust = new(new(176, 98, 62), Grain.Metal, 1.2f, 0.8f, 0.2f),
        Weed = Glaze(new(74, 128, 96)), Feathers = new(new(150, 176, 188), Grain.Metal, 0.8f, 0.6f, 0.3f), Beak = Glaze(new(236, 172, 66)), Tarpaulin = Cloth(new(104, 140, 84)),
        Copper = new(new(214, 122, 74), Grain.Metal, 1, 0.4f, 0.5f), Water = new(new(110, 206, 210), Grain.None, 1, 0, 1) { Glow = 0.25f }, Rope = new(new(226, 190, 116), Grain.Wood, 1, 0.9f), Ember = new(new(255, 186, 98), Grain.None) { Glow = 0.7f }, GreenGlow = new(new(120, 255, 186), Grain.None) { Glow = 0.9f }, Enamel = Glaze(new(70, 108, 168)), Cream = Glaze(new(226, 212, 180));

    /// <summary>A crane that was built by somebody who liked birds. It sleeps on both legs, its cab between its wings.</summary>
    public static Sculpture Heron { get; } = new(c =>
    {
        foreach (var (x, z) in new[] { (-16f, -20f), (14, 22) })
        {
            c.Rod(Beak.Lit(-0.16f), 5, 5, 0, new(x, -130, z), new(x - 12, -66, z), new(x + 2, -4, z));
            c.Ball(Beak.Lit(-0.3f), new(x - 12, -66, z), 8);
            foreach (var toe in new[] { -26f, 0, 26 })
                c.Rod(Beak.Lit(-0.16f), 4.6f, 3, 0, new(x + 2, -4, z), new(x + 34, -3, z + toe));
            c.Rod(Beak.Lit(-0.16f), 4.6f, 3, 0, new(x + 2, -4, z), new(x - 24, -3, z));
        }
        c.Ball(Feathers, new(0, -158, 0), new Vector3(66, 36, 40));
        c.Ball(Feathers, new(-62, -146, 0), new Vector3(34, 13, 20), join: 16);
        for (var i = 0; i < 4; i++)        // folded wings of sheet iron
            using (c.At(-16 - i * 13, -160 + i * 3, 36 - i * 2.4f, roll: 14))
            {
                c.Ball(Feathers.Lit(-0.1f - i * 0.07f), default, new Vector3(42, 19 - i * 2, 5));
                for (var rivet = 0; rivet < 4; rivet++)
                    c.Ball(Feathers.Lit(0.2f), new(rivet * 13 - 14, 11 - i * 1.6f, 4), 1.6f);
            }
        c.Block(Enamel, new(32, -150, 33), new(40, 44, 16), 5);        // where somebody sits by day
        c.Block(Ember.Of(new(255, 196, 116)) with { Glow = 0.4f }, new(32, -156, 40), new(28, 22, 4), 3);
        c.Rod(Enamel, 1.4f, 1.4f, 0, new(32, -167, 42), new(32, -145, 42));
        c.Bend(Feathers, 17, 9, 0, new(46, -168, 0), new(86, -190, 0), new(80, -226, 0), new(54, -252, 0), new(58, -288, 0), new(86, -302, 0));
        for (var i = 0; i < 6; i++)
            c.Ball(Feathers.Lit(-0.3f), new(92 - i * 7.4f + (i > 3 ? i * 2 : 0), -188 - i * 17, 11 - i * 0.6f), new Vector3(4, 5, 3));
        c.Ball(Feathers.Lit(0.12f), new(94, -304, 0), new Vector3(25, 16, 15));
        c.Bend(Iron.Lit(-0.2f), 4, 1.4f, 0, new(102, -318, 0), new(76, -322, 0), new(44, -314, 0), new(18, -300, 0));
        c.Ball(Cream, new(103, -306, 13), new Vector3(6, 6, 3));        // asleep
        c.Ball(Feathers.Lit(-0.06f), new(103, -307.6f, 14), new Vector3(6.8f, 5.6f, 3.4f));
        c.Bend(Iron.Lit(-0.4f), 1, 1, 0, new(97, -304, 16), new(103, -301.4f, 17.6f), new(109, -304, 16));
        c.Rod(Beak, 9, 3.4f, 0, new(114, -303, 0), new(318, -264, 0));
        c.Rod(Beak.Lit(-0.2f), 5, 2.4f, 0, new(112, -294, 0), new(300, -260, 0));
        c.Rod(Iron, 1.2f, 1.2f, 0, new(40, -190, 0), new(180, -286, 0));
        c.Ring(Iron, new(296, -258, 0), 9, 3);
    });

    public static Sculpture GreenLamp { get; } = new(c =>
    {
        c.Turned(Iron, "M0 0L15 0L15 -8L7 -12L5 -180L0 -180Z", 1.4f);
        c.Turned(GreenGlow, "M0 -184L11 -184L15 -212L0 -214Z", 2);
        c.Hoop(Iron, -184, 12, 2.6f);
        c.Turned(Iron, "M0 -210L18 -210L10 -224L0 -230Z", 1);
        foreach (var at in Circle(4, 15, -198))
            c.Rod(Iron, 1.4f, 1.4f, 0, at with { Y = -184 } * new Vector3(0.84f, 1, 0.84f), at with { Y = -212 });
    });

    /// <summary>The fort's wall, and warm light behind a door. Steps lead up to the yard.</summary>
    public static Sculpture Doorway { get; } = new(c =>
    {
        for (var row = 0; row < 10; row++)
            foreach (var (x, wide) in row % 2 == 0 ? [(-84f, 80f), (-180, 108), (84, 80)] : new[] { (-72f, 56f), (-156, 108), (-240, 56), (72, 56) })
                if (row < 6)
                    c.Block(Stone.Lit((row * 3 + (int)x) % 5 * 0.03f - 0.2f), new(x, -20 - row * 39, 0), new(wide - 2, 37.6f, 60), 3);
        c.Block(Stone.Lit(-0.1f), new(-60, -254, 2), new(410, 38, 66), 4);
        using (c.At(0, -70, -20))
            c.Glimpse(92, 164, new(246, 168, 96), new(150, 96, 84));
        for (var i = 0; i < 5; i++)
            c.Block(Stone.Lit(0.04f * i), new(0, -8 - i * 16, 24 - i * 11), new(88, 17, 14), 2);
        foreach (var radius in new[] { 9f, 15, 21 })        // a hose, coiled up for the night
            c.Ring(Glaze(new(196, 60, 50)), new(-84, -138, 34), radius, 3.2f);
        c.Rod(Iron, 2, 2, 0, new(60, -214, 30), new(60, -214, 52));
        using var lamp = c.At(60, -200, 54);
        c.Turned(Ember, "M0 0L7 0L10 -16L0 -18Z", 1.4f);
        c.Turned(Iron, "M0 -15L14 -15L4 -26L0 -27Z", 1);
    });

    /// <summary>A crate of soup, open at the top.</summary>
    public static Sculpture TinsForTheStation { get; } = new(c =>
    {
        for (var i = 0; i < 3; i++)
            foreach (var side in AnimalParts.Sides)
            {
                c.Block(Material.Oak.Lit(i * 0.05f), new(0, -7 - i * 13, side * 20), new(62, 12, 3), 0.8f);
                c.Block(Material.Oak.Lit(i * 0.05f), new(side * 30, -7 - i * 13, 0), new(3, 12, 40), 0.8f);
            }
        for (var i = 0; i < 8; i++)
            using (c.At(i % 4 * 14 - 21, -22, i / 4 * 16 - 8))
            {
                c.Turned(i % 3 == 0 ? Glaze(new(230, 140, 60)) : Glaze(new(206, 62, 50)), "M0 0L6.4 0L6.4 -20L0 -20Z", 0.4f);
                c.Turned(Steel, "M0 -19L6.8 -19L6.8 -21L0 -21Z", 0.4f);
            }
        c.Raise(Dark, "48", new(0, -14, 21.6f), 15, 0.8f);
    });

    /// <summary>Drum, rope and cogs; a square axle waits for a handle.</summary>
    public static Sculpture Winch { get; } = new(c =>
    {
        c.Put(Frame!);
        using (c.At(0, -60, 27))
            c.Cut(Brass, Cog(14, 15, 18.6f), 4, 0.5f);
        c.Block(Steel, new(0, -60, 34), new(8, 8, 14), 0.8f);
    });

    private static Sculpture Frame { get; } = new(c =>
    {
        foreach (var z in new[] { -20f, 20 })
            c.Cut2(Enamel, "M-34 0L-24 -74C-20 -88 20 -88 24 -74L34 0L20 0L12 -40L-12 -40L-20 0Z", z, 6);
        c.Block(Iron, new(0, -4, 0), new(84, 8, 60), 2);
        using (c.At(0, -60, 0, 0, 90))
        {
            c.Turned(Iron, "M0 -17L20 -17L20 17L0 17Z", 1);
            for (var i = 0; i < 6; i++)
                c.Hoop(Rope, -13 + i * 5.2f, 21, 2.7f);
        }
    });

    /// <summary>A piece of something larger, in its place there.</summary>
    public static Sculpture At(Sculpture piece, Vector3 place) => new(c =>
    {
        using (c.At(place.X, place.Y, place.Z))
            c.Put(piece);
    });

    private static void Cut2(this Clay c, Material m, string outline, float z, float thick)
    {
        using var there = c.At(0, 0, z);
        c.Cut(m, outline, thick, 1.4f);
    }

    /// <summary>Green canvas, tied with a rope. The cog looks out: it is too wide for it.</summary>
    public static Sculpture WinchCovered { get; } = new(c =>
    {
        c.Cover(Frame, Tarpaulin, Tarpaulin.Lit(-0.2f), -6, 3.4f, 1.4f);
        using (c.At(0, -60, 29))
            c.Cut(Brass, Cog(14, 15, 18.6f), 5, 0.5f);
        c.Block(Steel, new(0, -60, 34), new(8, 8, 14), 0.8f);
        foreach (var lift in new[] { 0f, 5 })
            c.Bend(Rope, 1.5f, 1.5f, 0, new(-37, -27 - lift, 10), new(-30, -26 - lift, 28), new(0, -24 - lift, 30), new(30, -26 - lift, 28), new(37, -27 - lift, 10));
        c.Bow(Rope, new(16, -28, 31), 7);
    });

    /// <summary>A column with a round head. Behind its lid a dial wears a shell.</summary>
    public static Sculpture Meter(bool isOpen) => new(c =>
    {
        c.Turned(Iron, "M0 0L24 0L24 -8L12 -14L9 -90L14 -98L0 -98Z", 1.4f);
        using (c.At(0, -126, 0))
        {
            using (c.At(0, 0, 0, 0, 90))
                c.Turned(Brass, "M0 -9L30 -9L32 0L30 9L0 9Z", 1.4f);
            if (!isOpen)
            {
                using (c.At(0, 0, 10, 0, 90))
                    c.Turned(Brass.Lit(0.14f), "M0 -3L26 -3L27 0L0 1Z", 0.8f);
                c.Sign(Dark, "spiral-shell", new(0, -4, 15.4f), 26, 1.2f);
                for (var i = 0; i < 4; i++)
                    c.Ball(Dark, new(i * 6 - 9, 15, 15), new Vector3(1.8f, 1.8f, 0.8f));
            }
        }
        c.Bend(Copper, 3, 3, 0, new(18, -110, -4), new(36, -96, -4), new(36, -30, -4), new(50, -4, -4));
    });

    /// <summary>Father's: three glasses of water above three wheels, and a swallow on top.</summary>
    public static Sculpture Clock { get; } = new(c =>
    {
        c.Block(Enamel.Lit(-0.2f), new(0, -6, 0), new(66, 12, 40), 2);
        c.Block(Brass.Lit(-0.1f), new(0, -76, 0), new(58, 130, 32), 5);
        c.Block(Brass.Lit(0.1f), new(0, -142, 0), new(68, 9, 42), 3);
        foreach (var (i, sign) in new[] { "anchor", "double-fish", "spiral-shell" }.Index())
        {
            var x = i * 17 - 17f;
            c.Sign(Dark, sign, new(x, -124, 17), 12, 0.8f);
            c.Rod(Water, 5, 5, 0, new(x, -112 + i * 6, 15), new(x, -78, 15));
            c.Block(Cream, new(x, -56, 16), new(12, 20, 3), 1);
        }
        c.Ball(Glaze(new(164, 48, 52)), new(0, -28, 16), new Vector3(9, 9, 4));
        using (c.At(0, -154, 4, scale: 0.14f))
            c.Cut(Brass.Lit(0.2f), Engraving.SwallowOutline, 14, 2);
    });

    /// <summary>What lets the sea in: a slot for a lever, and above it three lamps.</summary>
    public static Sculpture Stand { get; } = new(c =>
    {
        c.Block(Iron, new(0, -5, 0), new(64, 10, 46), 2);
        c.Block(Rust.Of(new(188, 74, 52)), new(0, -52, 0), new(46, 88, 32), 6);
        c.Block(Dark, new(0, -54, 15), new(11, 46, 4), 3);
        c.Ball(Steel, new(0, -42, 15), new Vector3(8, 8, 5));
        c.Rod(Iron, 5, 5, 0, new(0, -94, 0), new(0, -124, 0));
        c.Block(Iron.Lit(0.1f), new(0, -140, 0), new(72, 36, 18), 5);
        foreach (var (i, sign) in new[] { "planks", "sailboat", "stopwatch" }.Index())
        {
            using (c.At(i * 21 - 21, -146, 9, 0, 90))
                c.Turned(Iron.Lit(-0.3f), "M0 -2L8 -2L8 2L0 2Z", 0.6f);
            c.Sign(Chalk, sign, new(i * 21 - 21, -129.4f, 9), 8.4f, 0.6f);
        }
        c.Bend(Iron, 6, 6, 0, new(-24, -30, -8), new(-54, -30, -8), new(-66, -14, -8), new(-66, 10, -8));
    });

    /// <summary>One of the three, when its work is done.</summary>
    public static Sculpture StandLamp { get; } = new(c => c.Ball(GreenGlow, default, new Vector3(7, 7, 3)));

    /// <summary>Boards on iron, held by a chain. Its hinge is at 0.</summary>
    public static Sculpture Platform { get; } = new(c =>
    {
        for (var i = 0; i < 7; i++)
            c.Block(Material.Oak.Lit(i * 3 % 4 * 0.06f + 0.04f), new(-76, 0, i * 17 - 51), new(146, 5, 16.2f), 1);
        foreach (var z in new[] { -50f, 50 })
            c.Block(Iron, new(-76, 5, z), new(150, 6, 7), 1);
        for (var i = 0; i < 9; i++)
            c.Block(i % 2 == 0 ? Beak : Dark, new(-8 - i * 17, 0.6f, 61), new(17, 8, 4), 0.6f);
    });

    /// <summary>As she needs them, in her own size.</summary>
    public static Sculpture Slings { get; } = new(c =>
    {
        var rope = Rope.Lit(0.1f);
        foreach (var (x, z) in new[] { (-47f, 15f), (-47, -15), (41, 16), (41, -16) })
            c.Rod(rope, 1.1f, 1.1f, 0, new(-4, -84, 0), new(x, -20, z), new(x * 0.94f, -4, z * 0.9f));
        c.Ring(Steel, new(-4, -87, 0), 4, 1.3f);
    });

    /// <summary>Large enough for thirty guards, or for one passenger.</summary>
    public static Sculpture Kettle { get; } = new(c =>
    {
        c.Turned(Enamel, "M0 0L26 0C40 -2 44 -16 42 -40L44 -44L0 -44Z", 1.4f);
        c.Turned(Enamel.Lit(-0.3f), "M0 -6L22 -6C34 -8 38 -18 37 -48L0 -48Z", 0.6f, cut: true);
        c.Hoop(Cream, -43, 42, 2.2f);
        c.Ball(Cloth(new(206, 66, 58)), new(0, -36, 0), new Vector3(33, 8, 33));
        foreach (var side in AnimalParts.Sides)
        {
            c.Ball(Brass, new(side * 42, -36, 0), 4.4f);
            c.Bend(Steel, 2, 2, 0, new(side * 43, -36, 0), new(side * 40, -84, 0), new(0, -136, 0));
        }
        c.Ball(Iron, new(0, -138, 0), 6);
    });

    /// <summary>She has travelled worse.</summary>
    /// <param name="rope">How long it is, in centimetres.</param>
    public static Sculpture KettleWithVelmira(float rope) => new(c =>
    {
        using (c.At(0, 34, 0))
            c.Put(Puppets.Velmira.In(Pose.Standing with { Face = Feeling.Surprised, LeftHand = new(-36, -100, 6), RightHand = new(36, -100, 6), Grip = 0.9f, Wind = 14 }, (clay, _) => clay.CutBelow(-66)));
        c.Put(Kettle);
        c.Rod(Rope, 1.8f, 1.8f, 0, new(0, -140, 0), new(0, -rope, 0));
    });

    /// <summary>Bars in a frame, and two holes for a hook.</summary>
    public static Sculpture Grate(bool isOpen) => new(c =>
    {
        c.Block(Dark, new(0, -0.4f, 0), new(92, 1.4f, 58), 1);
        foreach (var z in new[] { -30f, 30 })
            c.Block(Chalk, new(0, -1.4f, z), new(106, 5, 8), 1.6f);
        foreach (var x in new[] { -50f, 50 })
            c.Block(Chalk, new(x, -1.4f, 0), new(8, 5, 60), 1.6f);
        if (isOpen)
            c.Block(new(new(70, 150, 120), Grain.None) { Glow = 0.2f }, new(0, -1, 0), new(88, 1, 54), 1);
        using var lid = c.At(isOpen ? -64 : 0, isOpen ? -8 : -2, isOpen ? 12 : 0, isOpen ? 14 : 0, 0, isOpen ? -14 : 0);
        for (var i = 0; i < 8; i++)
            c.Block(Rust, new(i * 12 - 42, 0, 0), new(6, 4, 54), 1);
        foreach (var z in new[] { -25f, 0, 25 })
            c.Block(Rust.Lit(0.12f), new(0, -0.6f, z), new(92, 4.4f, z == 0 ? 12 : 6), 1);
        foreach (var x in new[] { -6f, 6 })
            c.Ball(Dark, new(x, -3, 0), new Vector3(2.4f, 1, 2.4f));
    });
}
