using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level11;

/// <summary>The watchman of the museum: a round back, a cap, a spoon. A dark outline against the lantern, like all people
/// here.</summary>
internal static class Watchman
{
    private static readonly SKColor Night = new(28, 32, 66), Rim = new(255, 210, 130);

    private static readonly Material Cloth = new(new(70, 92, 160), Grain.Cloth);

    /// <summary>On his chair, chin on his chest, the spoon still in his hand. 340 high.</summary>
    public static Figure Asleep { get; } = new(new SKRect(-94, -340, 100, 0), p =>
    {
        Chair(p);
        Shape(p,
            "M-40 -262C-66 -250 -72 -180 -66 -128L44 -122C70 -120 74 -108 72 -92L70 -16L92 -10L92 0L44 0L46 -84"
                + "L-44 -84C-66 -86 -74 -110 -70 -140",
            "M-46 -262C-20 -286 26 -280 40 -250C54 -210 54 -160 46 -122L-62 -122C-74 -170 -72 -236 -46 -262Z");
        using (p.At(22, -270, 16))
            Head(p);
        p.Line(Paths.Parse("M-6 -226C6 -190 26 -172 58 -168"), Night, 26);
        p.Line(58, -168, 78, -196, Material.Steel.Color.Lit(0.2f), 6);
        p.Ball(82, -204, 11, Material.Steel.Lit(0.2f));
    });

    /// <summary>He runs after something small, to the left, and still has his spoon.</summary>
    public static Sculpture Running(int step) => Puppets.Watchman.In(Pose.Run[step], (c, j) =>
    {
        var hand = j.RightHand;
        c.Rod(Material.Steel, 0.7f, 0.9f, 0, hand + new Vector3(0, 2, 6), hand + new Vector3(0, -12, 12));
        c.Ball(Material.Steel, hand + new Vector3(0, -15, 13.4f), new Vector3(2.4f, 3.6f, 1));
    }).Seen(-44);

    /// <summary>He has caught it.</summary>
    public static Figure WithCar { get; } =
        Standing(p => p.Put(new Prop(MuseumThings.ToyCar) { Turn = 12 }, 18, -160, 52, Footing.Free));

    /// <summary>He brings something to sit on.</summary>
    public static Figure WithChair { get; } = Standing(p =>
    {
        using (p.At(70, -90, 12, 0.8f))
            Chair(p);
    });

    private static Figure Standing(Action<Painter> holds) => new(new SKRect(-90, -344, 130, 0), p =>
    {
        Shape(p, "M-36 -130L-38 -10L-44 0L-4 0L-2 -100L12 -100L16 0L56 0L46 -12L40 -130Z",
            "M-46 -264C-20 -286 30 -282 44 -250C58 -210 58 -150 48 -116L-50 -116C-66 -170 -68 -236 -46 -264Z");
        using (p.At(8, -288))
            Head(p);
        holds(p);
        p.Line(Paths.Parse("M-30 -232C-44 -180 -20 -162 22 -168"), Night, 24);
        p.Line(Paths.Parse("M34 -236C52 -206 66 -206 86 -214"), Night, 22);
    });

    /// <summary>It lies on its back, and its legs point to the left.</summary>
    public static Figure FallenChair { get; } = new(new SKRect(-106, -128, 176, 6), p =>
    {
        var wood = Material.Oak.Of(new(236, 178, 124));
        void Rod(float x0, float y0, float x1, float y1, float light) => p.Line(x0, y0, x1, y1, wood.Color.Lit(light), 11);
        Rod(40, -34, -54, -30, -0.3f);
        Rod(40, -106, -54, -104, -0.2f);
        Rod(40, -30, 166, -28, -0.15f);
        foreach (var x in new[] { 52f, 88, 124 })
            Rod(x, -4, x + 40, -28, -0.2f);
        p.Form("M-4 2L-4 -94L44 -118L44 -24Z", wood, 4, 4);
        Rod(-2, -6, -98, -2, 0);
        Rod(-2, -84, -98, -80, 0.1f);
        Rod(0, -2, 128, -2, 0);
    });

    /// <summary>A round head with a nose, looking to the right, and the cap that makes him a watchman.</summary>
    private static void Head(Painter p)
    {
        Shape(p, "M-30 -14C-34 20 -12 34 10 30C22 28 29 18 29 6C36 6 40 0 34 -6L29 -14Z");
        p.Form("M-38 -12C-46 -44 36 -52 36 -16Z", Cloth, 3);
        p.Form("M-36 -14L38 -18L60 -8L58 -2L-36 -4Z", Cloth.Lit(-0.4f), 2);
        p.Ball(12, -28, 6, Material.Brass);
    }

    private static void Chair(Painter p)
    {
        var wood = Material.Oak.Of(new(150, 104, 74));
        p.Line(-58, -100, -84, -250, wood.Color.Lit(-0.2f), 11);
        p.Line(-66, -150, -30, -150, wood.Color.Lit(-0.3f), 7);
        foreach (var x in new[] { -56f, 34 })
            p.Line(x, -100, x * 1.1f, -2, wood.Color.Lit(-0.15f), 11);
        p.Form(Paths.Rect(-70, -110, 118, 16), wood, 5);
    }

    /// <summary>Dark, with a rim of light from above.</summary>
    private static void Shape(Painter p, params string[] outlines)
    {
        foreach (var outline in outlines)
            using (var shape = Paths.Parse(outline))
            {
                using (p.At(-2.4f, -2.4f))
                    p.Fill(shape, Rim);
                p.Fill(shape, Night);
            }
    }
}
