using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level22;

/// <summary>What the yard between the towers is made of, in true centimetres. Everything stands on y = 0.</summary>
internal static class GateClay
{
    public static readonly Material
        Brick = new(new(96, 82, 130), Grain.Stone, 1, 0.6f) { IsMatt = true }, Butter = new(new(236, 186, 74), Grain.Wood, 1.2f, 0.3f, 0.2f), Metal = Glaze(new(128, 140, 168)), Signal = Glaze(new(206, 52, 46)),
        Night = new(new(38, 32, 66), Grain.None), Lit = new(new(255, 204, 104), Grain.None) { Glow = 0.6f }, Laser = new(new(255, 84, 70), Grain.None) { Glow = 1 }, Uniform = Cloth(new(226, 108, 40));

    /// <summary>A square tower, the middle of its front at x = 0 and z = 0, with battlements like a loaf that somebody has begun to cut.</summary>
    public static Sculpture Tower(float wide, float high, float deep, int seed) => new(c =>
    {
        c.Block(Brick, new(0, -high / 2, -deep / 2), new(wide, high, deep), 2);
        for (var row = 0; row * 26 < high; row++)
            foreach (var side in AnimalParts.Sides)                 // corner stones
                c.Block(Brick.Lit(0.12f + (row + seed) % 3 * 0.05f), new(side * (wide / 2 - (row % 2 == 0 ? 13 : 8)), -13 - row * 26, -10), new(row % 2 == 0 ? 32 : 22, 24.6f, 26), 2.6f);
        for (var i = 0; i < 26; i++)
        {
            var (x, row) = ((i * 0.618f + seed * 0.31f) % 1, (int)(i * 5.7f + seed * 3) % (int)(high / 13));
            c.Block(Brick.Lit(i % 4 * 0.06f - 0.08f), new((x - 0.5f) * (wide - 76), -7 - row * 13, -1), new(25, 11.4f, 5), 1.6f);
        }
        c.Block(Brick.Lit(0.16f), new(0, -high - 5, -deep / 2), new(wide + 22, 15, deep + 22), 3);
        var count = (int)(wide / 48);
        for (var i = 0; i <= count; i++)
            c.Block(Brick.Lit(0.1f + i % 2 * 0.05f), new((i / (float)count - 0.5f) * (wide - 12), -high - 27, -4), new(27, 34, 22), 3);
    });

    /// <summary>On each tower, so that nobody flies into it.</summary>
    public static Sculpture RedLamp { get; } = new(c =>
    {
        c.Rod(Metal.Lit(-0.3f), 3, 3, 0, new(0, 0, 0), new(0, -20, 0));
        c.Turned(Metal.Lit(-0.2f), "M0 -20L12 -20L12 -24L0 -24Z", 0.8f);
        c.Ball(new(new(255, 84, 66), Grain.None) { Glow = 1 }, new(0, -32, 0), new Vector3(10, 12, 10));
        c.Turned(Metal.Lit(-0.2f), "M0 -42L9 -42L0 -50Z", 0.8f);
    });

    /// <summary>Thirty rooms for thirty guards. In most of them a light burns: they dream of soup.</summary>
    public static Sculpture Barracks { get; } = new(c =>
    {
        var wall = Brick.Lit(-0.2f);
        c.Block(wall, new(0, -150, -60), new(420, 300, 120), 4);
        c.Turned(wall.Lit(0.1f), "M0 -300L88 -300C88 -360 60 -384 0 -390Z", 2);
        c.Turned(wall.Lit(0.24f), "M0 -296L96 -296L96 -306L0 -306Z", 2);
        c.Ball(wall.Lit(0.24f), new(0, -396, 0), new Vector3(13, 11, 13));
        for (var i = 0; i < 24; i++)
        {
            var at = new Vector3((i % 8 - 3.5f) * 48, -276 + i / 8 * 46, 0);
            c.Block(i * 5 % 7 == 0 ? Night : Lit.Of(i % 3 == 0 ? new(255, 180, 92) : new(255, 214, 122)), at, new(15, 23, 3), 3);
        }
    });

    /// <summary>The wall between the towers.</summary>
    public static Sculpture Curtain(float wide, float high) => new(c =>
    {
        for (var row = 0; row * 24 < high; row++)
            for (var i = -1; i * 54 < wide; i++)
            {
                var x = Math.Clamp((i + row % 2 * 0.5f) * 54 - wide / 2 + 27, -wide / 2, wide / 2);
                c.Block(Brick.Lit((row * 5 + i * 3 + 10) % 7 * 0.025f - 0.16f), new(x, -12 - row * 24, 0), new(53, 23, 24), 2);
            }
        for (var i = 0; i * 52 < wide; i++)
            c.Block(Brick.Lit(-0.02f), new(i * 52 - wide / 2 + 26, -high - 16, 0), new(29, 30, 26), 3);
    });

    /// <summary>The way back: diamonds of wire, a white oar, and the orange lamp behind them.</summary>
    public static Sculpture HoleInTheFence { get; } = new(c =>
    {
        Material wire = new(new(150, 132, 128), Grain.None, 1, 0, 0.5f), post = new(new(150, 92, 70), Grain.Metal, 1, 0.5f);
        for (var i = 0; i < 8; i++)                 // the night behind it, darker towards the ground
            c.Block(new(new SKColor(206, 108, 62).Mix(new(70, 40, 74), MathF.Abs(i - 1.4f) / 7), Grain.None) { Glow = 0.2f }, new(0, -195 + i * 26, -26), new(128, 26.4f, 3), 0.1f);
        c.Ball(new(new(255, 214, 140), Grain.None) { Glow = 1 }, new(14, -170, -22), new Vector3(9, 6, 4));
        c.Rod(Night.Lit(0.1f), 2.4f, 2.4f, 0, new(14, -164, -22), new(14, 0, -22));
        foreach (var x in new[] { -62f, 62 })
            c.Rod(post, 4, 4, 0, new(x, 0, 0), new(x, -214, 0));
        c.Rod(post, 3, 3, 0, new(-62, -206, 0), new(62, -206, 0));
        for (var i = -9; i < 7; i++)
            foreach (var way in AnimalParts.Sides)
            {
                // Each wire runs from edge to edge; below it is bent up and leaves the hole.
                var (x, top) = (i * 20f + 20, -204f);
                var (from, to) = (x, x + way * 116);
                var (a, b) = (Math.Clamp(from, -60, 60), Math.Clamp(to, -60, 60));
                if (MathF.Abs(a - b) > 8)
                    c.Rod(wire, 0.8f, 0.8f, 0, new(a, top + (a - from) * way, 0), new(b, top + (b - from) * way, 0));
            }
        c.Bend(wire.Lit(0.2f), 1.6f, 1.6f, 0, new(-60, -84, 1), new(-10, -96, 10), new(60, -86, 1));
        c.Rod(new(new(226, 220, 206), Grain.Wood), 2.4f, 2.4f, 0, new(34, 0, 12), new(22, -76, 8));
        c.Ball(White, new(20, -88, 8), new Vector3(7, 17, 2));
        c.Ball(Steel.Lit(-0.1f), new(19.6f, -90, 9.6f), new Vector3(5, 12, 1));        // it's a ladle, hollow side to the viewer
    });

    /// <summary>Tonight's soup. 92 wide, and leeks to 60.</summary>
    public static Sculpture VegetableCrate { get; } = new(c =>
    {
        Material wood = new(new(186, 130, 86), Grain.Wood);
        c.Block(wood.Lit(-0.4f), new(0, -14, 0), new(86, 26, 44), 1);
        foreach (var side in AnimalParts.Sides)
            for (var i = 0; i < 3; i++)
            {
                c.Block(wood.Lit(i * 0.06f - 0.06f), new(0, -6 - i * 12, side * 24), new(92, 10.6f, 3), 0.8f);
                c.Block(wood.Lit(i * 0.06f - 0.1f), new(side * 45, -6 - i * 12, 0), new(3, 10.6f, 46), 0.8f);
            }
        Vegetable[] kinds = [Vegetable.Potato, Vegetable.Carrot, Vegetable.Beetroot, Vegetable.Leek, Vegetable.Potato, Vegetable.Garlic, Vegetable.Carrot, Vegetable.Leek, Vegetable.Beetroot, Vegetable.Potato];
        foreach (var (i, kind) in kinds.Index())
            using (c.At(i % 5 * 17 - 34, -32 - i / 5 * 6, i / 5 * 18 - 10, i * 47 % 60 - 30, 0, kind == Vegetable.Leek ? 64 : i * 31 % 50 - 20, 1.9f))
                c.Put(Vegetables.Of(kind));
    });

    /// <summary>In its box on the wall. The middle of the box is the place.</summary>
    /// <param name="down">Then the door is open.</param>
    public static Sculpture GreenLever(bool down) => new(c =>
    {
        Material green = Glaze(new(70, 190, 104));
        c.Block(Metal.Lit(-0.2f), default, new(26, 46, 8), 3);
        c.Block(Night, new(0, 0, 3), new(8, 34, 4), 2);
        var way = down ? 1 : -1;
        c.Rod(Metal.Lit(0.3f), 2, 2, 0, new(0, 0, 3), new(0, way * 15, 17));
        c.Ball(green, new(0, way * 17, 19), 6);
        c.Ball(new(down ? new(120, 255, 150) : new(255, 90, 70), Grain.None) { Glow = 0.8f }, new(0, -29, 1), new Vector3(4, 4, 3));
    });

    /// <summary>The soup van, as large as life. It looks to the right.</summary>
    public static Sculpture Van { get; } = new(c =>
    {
        using (c.At(0, 0, 0, scale: 2.05f))
        {
            c.Put(Common.Machines.SoupVan);
            c.Block(Lit, new(-6, -38, 5), new(39, 20, 1), 0.4f);
            c.Ball(new(new(255, 226, 150), Grain.None) { Glow = 1 }, new(-16, -47, 18), 1.8f);
        }
    });
}
