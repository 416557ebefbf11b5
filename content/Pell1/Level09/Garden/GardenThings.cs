using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level09;

/// <summary>A dial that has birds for hours.</summary>
internal static class BirdClock
{
    /// <summary>The hours on the dial, and those on the piece that has broken off.</summary>
    public static readonly (string Bird, int Hour)[] OnDial =
        [("owl", 1), ("swan", 3), ("rooster", 4), ("dove", 6), ("parrot", 10), ("goose", 12)],
        OnPiece = [("duck", 7), ("peacock", 8), ("eagle", 9)];

    /// <summary>What has broken off, about the middle of the dial.</summary>
    private const string Piece =
        "M-6 10L-40 96L-18 150L-58 214L-44 262L-76 298L-330 330L-330 -60L-286 -74L-232 -48L-196 -70L-130 -34L-92 -44Z";

    /// <param name="radius">Of the whole, with its iron.</param>
    public static void Dial(Painter p, float x, float y, float radius)
    {
        using var place = p.At(x, y, 0, radius / 322);
        using (var iron = Paths.Circle(0, 0, 322))
            p.Form(iron, Material.Iron.Of(new(112, 88, 104)), 10, 14);
        using var dial = Paths.Circle(0, 0, 296);
        using var piece = Paths.Parse(Piece);
        using var rest = dial.Op(piece, SKPathOp.Difference);
        Enamel(p, rest, OnDial);
        for (var i = 0; i < 2; i++)
            using (p.At(0, 0, i == 0 ? 75 : 165))        // between the numbers
                p.Form(i == 0 ? "M-8 20L-6 -150L0 -176L6 -150L8 20Z" : "M-6 20L-4 -208L0 -230L4 -208L6 20Z",
                    Material.Iron.Lit(-0.2f), 3, 5);
        p.Ball(0, 0, 22, Material.Brass);
    }

    /// <summary>The hours 7, 8 and 9, as they lie in a hand.</summary>
    public static Figure BrokenPiece { get; } = new(new SKRect(-296, -74, -6, 298), p =>
    {
        using var dial = Paths.Circle(0, 0, 296);
        using var piece = Paths.Parse(Piece);
        using var part = dial.Op(piece, SKPathOp.Intersect);
        Enamel(p, part, OnPiece);
    });

    /// <summary>The same where it has broken off, on a dial of that radius.</summary>
    public static void FittedPiece(Painter p, float x, float y, float radius)
    {
        using var place = p.At(x, y, 0, radius / 322);
        BrokenPiece.Draw(p);
    }

    private static void Enamel(Painter p, SKPath shape, (string Bird, int Hour)[] birds)
    {
        p.Form(shape, new(new(244, 240, 230), Grain.None, Gloss: 0.4f), 6, 8);
        using var inside = p.Inside(shape);
        using (var ring = Paths.Circle(0, 0, 278))
            p.Line(ring, new(70, 96, 156), 5);
        for (var hour = 1; hour <= 12; hour++)
        {
            var (sin, cos) = MathF.SinCos(hour * MathF.PI / 6);
            p.Text($"{hour}", sin * 148, -cos * 148 + 19, 54, new(60, 78, 130));
            if (birds.FirstOrDefault(bird => bird.Hour == hour).Bird is { } name)
                p.Put(new Prop(name) { Relief = 0.3f }, sin * 226, -cos * 226 + 41, 82, Footing.Free);
        }
    }
}

internal static class NestingBoxes
{
    /// <summary>A wooden house for a small bird; its foot is at the middle of its lower edge, and it is about 260 high.</summary>
    public static void Box(Painter p)
    {
        var wood = Material.Oak.Of(new(196, 142, 104));
        p.Form(Paths.Rect(-78, -214, 156, 214), wood, 5, upright: true);
        p.Form("M-78 -210L0 -266L78 -210Z", wood.Lit(-0.08f), 2);
        p.Form("M-112 -196L0 -284L112 -196L98 -176L0 -250L-98 -176Z", Material.Painted.Of(new(178, 74, 82)), 5, 8);
        using var hole = Paths.Circle(0, -146, 27);
        p.Fill(hole, new(34, 24, 44));
        p.Hollow(hole, 8);
        p.Form(Paths.Rect(-52, -92, 104, 78), wood.Lit(0.12f), 4);
    }
}

internal static class PottedFlowers
{
    /// <summary>About 110 high; its foot stands at the place.</summary>
    public static void Pot(Painter p, SKColor flower)
    {
        var dice = p.Dice(new SKRect(flower.Red, flower.Green, 300, 300));
        for (var i = 0; i < 9; i++)
            p.Leaf(0, -58, dice.Between(34, 54), -170 + i * 20, new SKColor(92, 142, 100).Lit(dice.Between(-0.2f, 0.2f)));
        for (var i = 0; i < 6; i++)
            p.Blossom(dice.Between(-32, 32), -92 + dice.Between(-24, 14), 13, flower.Lit(dice.Between(-0.1f, 0.15f)));
        p.Form("M-30 -56L30 -56L22 0L-22 0Z", Material.Sandstone.Of(new(206, 116, 84)), 4, 5, upright: true);
        p.Form(Paths.Rect(-36, -66, 72, 18), Material.Sandstone.Of(new(218, 130, 94)), 3);
    }
}
