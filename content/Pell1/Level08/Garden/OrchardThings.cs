using BrindleCove.Content.Kit;
using SkiaSharp;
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
    public static Figure Ladder(bool isWhole) => new(new SKRect(-62, -372, 62, 0), p =>
    {
        var wood = isWhole ? Ash : Ash.Of(new(152, 138, 118));
        for (var i = 0; i < Rungs; i++)
            if (isWhole || i is not (2 or 3))
                p.Form(Paths.Rect(-50, -48 - i * 58, 100, 14), isWhole && i is 2 or 3 ? Ash.Lit(0.22f) : wood.Lit(0.05f), 6);
            else
                foreach (var x in new[] { -46f, 34 })
                    p.Fill(Paths.Oval(Paths.Rect(x, -46 - i * 58, 12, 12)), Tone.Shade.Fade(0.85f));
        foreach (var x in new[] { -60f, 42 })
        {
            p.Form(Paths.Rect(x, -370, 18, 370), wood, 4, upright: true);
            if (!isWhole)
                foreach (var i in new[] { 2, 3 })
                    p.Fill(Paths.Circle(x + 9, -41 - i * 58, 4.5f), Tone.Shade);
        }
    });

    public static Figure TwoRungs { get; } = new(new SKRect(-112, -44, 112, 44), p =>
    {
        using (p.At(0, -14, -12))
            Rung(p);
        using (p.At(0, 14, 8))
            Rung(p);
    });

    public static void Rung(Painter p)
    {
        p.Shadow(Paths.Rect(-104, -11, 208, 22), 4, radius: 10);
        p.Form(Paths.Rect(-104, -11, 208, 22), Ash.Lit(0.22f), 10);
        foreach (var x in new[] { -104f, 96 })
            p.Form(Paths.Rect(x, -8, 8, 16), Ash.Lit(0.34f), 4);
    }

    /// <summary>Brass, with a swallow.</summary>
    public static Figure Knob { get; } = new(new SKRect(-72, -72, 72, 72), p =>
    {
        using (var rose = Paths.Circle(0, 0, 70))
            p.Form(rose, Material.Brass.Lit(-0.15f), 5, 4);
        p.Ball(0, 0, 56, Material.Brass);
        p.Swallow(0, 0, 62, Material.Brass.Color.Lit(-0.6f), 2);
    });

    /// <summary>A red cheek and two leaves.</summary>
    public static Figure Peach { get; } = new(new SKRect(-78, -168, 84, 2), PaintPeach);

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
    public static Figure Nails { get; } = new(new SKRect(-76, -92, 76, 92), p =>
    {
        foreach (var (x, turn) in new[] { (-26f, -24f), (28, 18) })
            using (p.At(x, 0, turn))
                Nail(p);
    });

    public static void Nail(Painter p)
    {
        p.Strand("M0 -66C8 -30 -8 4 2 40L0 78", new(156, 120, 104), 11);
        using var head = Paths.Oval(Paths.Rect(-19, -78, 38, 17));
        p.Form(head, Rust.Lit(0.2f), 3, 2);
    }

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
    public static Figure BeeVilla(SKColor paint, bool hasKnob = false) => new(new SKRect(-90, -250, 90, 0), p =>
    {
        foreach (var x in new[] { -60f, 44 })
            p.Form(Paths.Rect(x, -50, 16, 50), Ash.Lit(-0.3f), 3, upright: true);
        p.Form(Paths.Rect(-72, -176, 144, 130), new(paint, Grain.Wood, 1, 0.5f), 4);
        for (var y = -150; y < -50; y += 24)
            p.Line(-70, y, 70, y, paint.Lit(-0.35f).Fade(0.5f), 2);
        foreach (var x in new[] { -44f, 20 })
        {
            p.Form(Paths.Rect(x, -158, 26, 34), Enamel(new(250, 246, 232)), 4);
            p.Fill(Paths.Rect(x + 5, -153, 16, 24), new SKColor(250, 196, 96), 2);
        }
        p.Form("M-18 -50L-18 -88C-18 -108 18 -108 18 -88L18 -50Z", Enamel(new(250, 246, 232)), 3);
        p.Form("M-12 -50L-12 -84C-12 -98 12 -98 12 -84L12 -50Z", new(paint.Lit(-0.5f), Grain.Wood), 2);
        if (hasKnob)
            p.Ball(34, -76, 9, Material.Brass);
        p.Form(Paths.Rect(-82, -54, 164, 10), Enamel(new(250, 246, 232)), 3);
        p.Form("M-90 -170L0 -246L90 -170L78 -162L0 -226L-78 -162Z", Slate.Lit(0.1f), 3, 3);
        p.Form("M-78 -164L0 -228L78 -164Z", new(paint.Lit(0.1f), Grain.Wood, 1, 0.5f), 2);
        p.Fill(Paths.Circle(0, -186, 12), new(72, 52, 60));
        p.Form(Paths.Rect(40, -240, 18, 40), Material.Brick, 2);
    });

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
