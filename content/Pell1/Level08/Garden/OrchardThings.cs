using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;
using static BrindleCove.Content.Pell1.Level08.GardenMaterials;

namespace BrindleCove.Content.Pell1.Level08;

/// <summary>What is found among trees and bee houses.</summary>
internal static class OrchardThings
{
    private const int Rungs = 6;

    /// <summary>The flowers of the wet sheet, in the order in which they wake.</summary>
    public static readonly (string Name, SKColor Colour)[] Flowers =
        [("lotus", new(226, 150, 190)), ("sunflower", new(244, 190, 60)), ("hibiscus", new(214, 60, 76)),
            ("rose", new(196, 48, 90)), ("tulip", new(238, 120, 60)), ("blossom", new(246, 208, 214))];

    /// <summary>The old ladder has lost two rungs.</summary>
    /// <param name="hasRungs">Two new ones are in, but loose.</param>
    public static Sculpture Ladder(bool isWhole, bool hasRungs = false) => new(c =>
    {
        var old = isWhole ? Ash : Ash.Of(new(150, 134, 112));
        foreach (var side in new[] { -1, 1 })
        {
            c.Bend(old, 1.25f, 1.15f, 0, new(side * 6.4f, 0, 0), new(side * 6.1f, -20, 0.3f), new(side * 5.6f, -44, 0));
            foreach (var i in new[] { 2, 3 })
                c.Ball(isWhole ? Steel : Dark, new(side * 6, -5 - i * 7, 1.2f), new Vector3(0.5f, 0.5f, 0.3f));
        }
        for (var i = 0; i < Rungs; i++)
            if (isWhole || hasRungs || i is not (2 or 3))
                c.Rod(i is 2 or 3 ? Ash.Lit(0.2f) : old.Lit(0.05f), 0.95f, 0.95f, 0, new(-6.2f, -5 - i * 7, 0),
                    new(6.2f, -5 - i * 7 + i % 2 * 0.4f, 0));
    });

    public static Sculpture TwoRungs { get; } = new(c =>
    {
        foreach (var (y, z, turn) in new[] { (-5.6f, -1.6f, -13f), (-2.6f, 1.6f, 9) })
            using (c.At(0, y, z, 0, 0, turn))
            {
                c.Rod(Ash.Lit(0.2f), 1.5f, 1.5f, 0, new(-10, 0, 0), new(10, 0, 0));
                foreach (var side in new[] { -1, 1 })
                    c.Rod(Ash.Lit(0.3f), 0.9f, 0.9f, 0, new(side * 10, 0, 0), new(side * 12.4f, 0, 0));
            }
    });

    /// <summary>Brass, with a swallow.</summary>
    public static Sculpture Knob { get; } = new(c =>
    {
        using (c.At(0, -7, 0, nod: 90))
            c.Turned(Brass.Lit(-0.16f), "M0 -0.6L6.4 -0.6L7 0.2L6.6 0.9L0 0.9Z", 0.3f);
        c.Ball(Brass, new(0, -7, 3.4f), new Vector3(5.2f, 5.2f, 4));
        using (c.At(0, -7, 5.8f, roll: 38, scale: 0.062f))
            c.Cut(Dark, Engraving.SwallowOutline, 66, 2);
    });

    /// <summary>A red cheek and two leaves.</summary>
    public static Sculpture Peach { get; } = new(c =>
    {
        var skin = new Material(new(232, 152, 78), Grain.Cloth, 0.5f, 0.25f, 0.12f);
        c.Ball(skin, new(-1.6f, -5.6f, 0), new Vector3(5.6f, 5.6f, 5.6f));
        c.Ball(skin, new(1.8f, -5.4f, 0), new Vector3(5.5f, 5.4f, 5.5f), 0.5f);
        c.Ball(skin, new(0, -12.2f, 0), new Vector3(1.6f, 1.6f, 1.6f), 0.8f, cut: true);
        c.Blush(skin, new(196, 44, 52, 200), new(4.4f, -4.4f, 3.4f), 5.4f);
        c.Blush(skin, new(214, 70, 56, 150), new(-4.6f, -3, 3.4f), 3.4f);
        c.Bend(Oak.Lit(-0.3f), 0.45f, 0.5f, 0, new(0.1f, -10.4f, 0), new(0.2f, -12.4f, 0), new(1, -13.8f, 0));
        c.Leaf(Green, new(0.8f, -12.8f, 0.6f), 5, 0, 20, 66);
        c.Leaf(Green.Lit(-0.14f), new(0, -12.4f, 0), 4.2f, 0, 10, -58);
    });

    public static void PaintPeach(Painter p)
    {
        p.Strand("M2 -122C0 -140 8 -152 6 -164", new(122, 88, 58), 7);
        using (var body =
            Paths.Parse("M0 -126C34 -148 78 -116 76 -66C74 -22 40 0 0 0C-40 0 -76 -22 -76 -66C-78 -116 -34 -148 0 -126Z"))
        {
            p.Shadow(body, 4, 0.45f);
            using var paint = new SKPaint { IsAntialias = true };
            paint.Shader = SKShader.CreateRadialGradient(new SKPoint(-28, -88), 132,
                [new(255, 226, 150), new(250, 176, 96), new(222, 84, 66), new(168, 46, 62)],
                [0, 0.34f, 0.74f, 1], SKShaderTileMode.Clamp);
            p.Canvas.DrawPath(body, paint);
            using (p.Inside(body))
            {
                p.SoftLine(Paths.Parse("M0 -128C-16 -86 -14 -36 8 2"), new SKColor(172, 52, 56).Fade(0.6f), 9, 4);
                p.SoftLine(Paths.Parse("M-54 -82C-52 -104 -36 -116 -20 -114"), SKColors.White.Fade(0.45f), 12, 6);
            }
        }
        p.Leaf(6, -136, 74, -16, Apple.Lit(-0.05f));
        p.Leaf(2, -140, 62, 206, Apple.Lit(-0.2f));
    }

    /// <summary>Bent, and straightened again.</summary>
    public static Sculpture Nails { get; } = new(c =>
    {
        foreach (var (x, turn) in new[] { (-2.4f, -22f), (2.6f, 16) })
            using (c.At(x, -7.6f, x * 0.3f, 0, 0, turn))
            {
                c.Bend(Rust, 0.6f, 0.55f, 0, new(0, -6.4f, 0), new(0.6f, -2.4f, 0), new(-0.5f, 2, 0), new(0.1f, 5.4f, 0));
                c.Rod(Rust, 0.55f, 0.1f, 0.2f, new(0.1f, 5.4f, 0), new(0, 7.4f, 0));
                c.Block(Rust.Lit(0.15f), new(0, -6.8f, 0), new(3, 0.8f, 3), 0.35f);
            }
    });

    /// <summary>A garden, and beside each flower a little clock.</summary>
    public static Figure Sheet { get; } = new(new SKRect(-104, -136, 104, 136), p => PaintSheet(p, 104, 136));

    /// <summary>The sheet about (0, 0), half so wide and high.</summary>
    public static void PaintSheet(Painter p, float width, float height)
    {
        var sheet = new SKRect(-width, -height, width, height);
        p.Shadow(sheet, width * 0.05f);
        p.Shape(sheet, Material.Parchment.Lit(0.25f), 4, depth: 0.4f);
        using (p.Inside(sheet))
            for (var i = 0; i < 3; i++)
                using (var stain =
                    Paths.Oval(Paths.Rect(-width + i * width * 0.6f, -height + i * height * 0.7f, width * 0.9f, height * 0.5f)))
                    p.SoftFill(stain, new SKColor(126, 168, 186).Fade(0.2f), width * 0.08f);
        // They don't stand in the order in which they wake.
        for (var i = 0; i < Flowers.Length; i++)
        {
            var flower = new[] { 4, 0, 3, 5, 1, 2 }[i];
            var cell = sheet.Shrink(width * 0.07f).Cell(i, 2, 3);
            p.Put(FlowerOf(flower), cell.Left + cell.Width * 0.3f, cell.MidY + cell.Width * 0.24f,
                cell.Width * 0.5f, Footing.Free);
            p.ClockFace(cell.Left + cell.Width * 0.76f, cell.MidY, cell.Width * 0.19f, 5 + flower,
                Material.Steel, new(250, 246, 232));
        }
    }

    /// <summary>One flower as the sheet and the garden door show it.</summary>
    public static Figure FlowerOf(int flower) => new(new SKRect(-50, -50, 50, 50), p =>
    {
        var colour = Flowers[flower].Colour;
        switch (Flowers[flower].Name)
        {
            case "lotus":
                foreach (var (turn, light) in new[] { (-72f, -0.1f), (72, -0.1f), (-46, 0.05f), (46, 0.05f),
                    (-22, 0.16f), (22, 0.16f), (0, 0.3f) })
                    using (p.At(0, 26, turn, 0.64f))
                        p.Form("M0 0C-20 -24 -15 -54 0 -74C15 -54 20 -24 0 0Z", Enamel(colour.Lit(light)), 1.5f);
                break;
            case "sunflower":
                for (var i = 0; i < 16; i++)
                    using (p.At(0, 0, i * 22.5f))
                        p.Form("M0 -18C-9 -30 -7 -42 0 -49C7 -42 9 -30 0 -18Z", Enamel(colour.Lit(i % 2 * 0.14f)), 1);
                p.Ball(0, 0, 22, new(new(112, 68, 44), Grain.Stone, 0.4f));
                break;
            case "hibiscus":
                for (var i = 0; i < 5; i++)
                    using (p.At(0, 0, i * 72))
                        p.Form("M0 0C-32 -12 -30 -46 -6 -48C2 -42 8 -50 14 -46C32 -38 26 -12 0 0Z",
                            Enamel(colour.Lit(i % 2 * 0.1f)), 1.5f);
                p.Strand("M0 0L22 -28", new(250, 214, 110), 6);
                p.Ball(23, -29, 6, Enamel(new(250, 214, 110)));
                break;
            case "rose":
                p.Rose(0, 0, 42, colour);
                break;
            case "tulip":
                p.Strand("M0 10L0 48", new(90, 140, 80), 7);
                p.Leaf(0, 46, 40, -60, new(90, 140, 80));
                p.Form("M-30 -38L-14 -20L0 -48L14 -20L30 -38C34 0 22 20 0 20C-22 20 -34 0 -30 -38Z", Enamel(colour), 2);
                break;
            default:
                p.Blossom(0, 0, 44, colour);
                break;
        }
    });

    /// <summary>A bee house like a small villa: a roof, a balcony, a door with a bell.</summary>
    /// <param name="hasKnob">The bell is a brass knob.</param>
    public static Sculpture BeeVilla(SKColor paint, bool hasKnob = false) => new Sculpture(c =>
    {
        var (wall, trim, roof) =
            (new Material(paint.Lit(-0.08f), Grain.Wood, 1, 0.35f), Glaze(new(232, 226, 210)), Slate.Lit(0.05f));
        foreach (var (x, z) in new[] { (-1, -1), (1, -1), (-1, 1), (1, 1) })
            c.Rod(Ash.Lit(-0.3f), 1.5f, 1.7f, 0, new(x * 11, -10, z * 7), new(x * 13, -0.6f, z * 9));
        c.Block(wall, new(0, -22, 0), new(30, 26, 20), 0.8f);
        for (var i = 0; i < 5; i++)
            c.Block(wall.Lit(-0.2f), new(0, -13 - i * 4.6f, 0), new(30.3f, 0.5f, 20.3f), 0.2f);
        foreach (var side in new[] { -1, 1 })
        {
            c.Block(trim, new(side * 8.4f, -27, 10), new(6.6f, 8, 1.2f), 0.4f);
            c.Block(new(new(246, 190, 92), Grain.None) { Glow = 0.4f }, new(side * 8.4f, -27, 10.5f), new(4.2f, 5.6f, 1), 0.2f);
            c.Block(trim, new(side * 8.4f, -27, 10.9f), new(0.7f, 6, 0.8f), 0.2f);
        }
        c.Cut(wall, "M-15 -34L0 -47L15 -34Z", 19, 0.5f);
        c.Ball(Dark, new(0, -38.4f, 9.4f), new Vector3(2.2f, 2.2f, 1));
        foreach (var side in new[] { -1, 1 })
            using (c.At(side * 9.4f, -41.4f, 0, roll: side * 41))
            {
                c.Block(roof, default, new(26, 1.8f, 25), 0.6f);
                for (var i = -2; i <= 2; i++)
                    c.Block(roof.Lit(i % 2 * 0.1f - 0.1f), new(i * 4.8f, -0.9f, 0), new(4.5f, 0.8f, 25.4f), 0.3f);
            }
        using (c.At(0, -9.4f, 10))
        {
            c.Cut(trim, "M-4.6 0L-4.6 -8C-4.6 -13 4.6 -13 4.6 -8L4.6 0Z", 1.4f, 0.3f);
            c.Cut(Cloth(paint.Lit(-0.5f)), "M-3.2 0L-3.2 -7.6C-3.2 -11 3.2 -11 3.2 -7.6L3.2 0Z", 2, 0.3f);
        }
        c.Block(trim, new(0, -9, 4), new(34, 1.8f, 22), 0.6f);
        c.Block(Material.Brick, new(8.4f, -48, -2), new(4, 9, 4), 0.4f);
        if (hasKnob)
            c.Ball(Brass, new(7, -15, 10.8f), 1.7f);
    }).Seen(-14, 10);

    public static void Bee(Painter p, float x, float y, float size, float turn = 0)
    {
        using var place = p.At(x, y, turn, size / 40);
        foreach (var side in new[] { -1, 1 })
            using (var wing = Paths.Oval(Paths.Rect(-4 + side * 7, -26, 14, 20)))
                p.Fill(wing, new SKColor(232, 242, 250).Fade(size < 60 ? 0.4f : 0.75f));
        using var body = Paths.Oval(new SKRect(-20, -10, 20, 10));
        p.Fill(body, new(240, 180, 60));
        using (p.Inside(body))
            foreach (var stripe in new[] { -8f, 2, 12 })
                p.Line(stripe, -12, stripe, 12, new(62, 40, 34), 5);
        p.Fill(Paths.Circle(-19, -1, 7), new(62, 40, 34));
    }
}
