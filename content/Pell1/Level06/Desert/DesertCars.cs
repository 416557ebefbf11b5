using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level06;

/// <summary>Cars with fins, as they were loved once. They look to the left.</summary>
internal static class DesertCars
{
    /// <summary>Where the wheels stand, and how large they are.</summary>
    public const float Front = 116, Rear = 408, Radius = 48;

    public static readonly SKColor Turquoise = new(58, 180, 176), Pink = new(236, 138, 158), Cream = new(244, 234, 208);

    private const string Body =
        "M4 -70C0 -104 8 -126 40 -134C88 -144 130 -146 158 -150L196 -218C204 -232 216 -238 236 -240L350 -240"
            + "C372 -240 386 -234 396 -220L430 -154L514 -170C526 -172 530 -160 522 -148L508 -114L512 -70"
            + "C510 -54 500 -44 486 -44L26 -44C12 -44 6 -54 4 -70Z";

    private static readonly SKRect Size = new(0, -240, 528, 0);

    /// <param name="hasWheels">One without stands on bricks.</param>
    /// <param name="front">The colour of the front wheel, if it comes from another car.</param>
    /// <param name="hasRear">It has kept the wheel at the back.</param>
    public static Figure Car(SKColor paint, SKColor roof, bool hasWheels = true, bool isDriven = false,
        SKColor? front = null, bool hasRear = true) =>
        new(Size, p =>
    {
        foreach (var x in new[] { Front, Rear })
            using (var arch = Paths.Circle(x, -54, Radius + 7))
                p.Fill(arch, Tone.Shade);
        using (var body = Paths.Parse(Body))
        using (var arches = Paths.Make(b => { b.AddCircle(Front, -46, Radius + 7); b.AddCircle(Rear, -46, Radius + 7); }))
        using (var shell = body.Op(arches, SKPathOp.Difference))
        {
            p.Blend(shell, new SKPoint(0, -180), new SKPoint(0, -44), paint.Lit(0.42f), paint.Lit(0.1f), paint.Lit(0.36f), paint,
                paint.Lit(-0.18f), paint.Lit(-0.42f));
            p.Raise(shell, 3);
        }
        p.Form("M184 -196L196 -218C204 -232 216 -238 236 -240L350 -240C372 -240 386 -234 396 -220L410 -196Z",
            new Material(roof, Grain.None, Gloss: 0.3f), 2);
        foreach (var glass in new[] { "M172 -156L204 -212C208 -218 214 -220 224 -220L284 -220L284 -156Z",
            "M298 -220L348 -220C362 -220 370 -216 376 -206L402 -156L298 -156Z" })
            using (var pane = Paths.Parse(glass))
            {
                p.Blend(pane, new SKPoint(180, -220), new SKPoint(400, -150), new(196, 226, 232),
                    new(92, 140, 162), new(58, 92, 120));
                if (isDriven)
                    using (p.Inside(pane))
                        Driver(p);
                p.Sink(pane, 3);
            }
        p.Form("M14 -108L150 -118L430 -118L512 -126L510 -118L430 -106L150 -106L14 -98Z",
            Material.Steel.Lit(0.5f) with { Gloss = 0.9f }, 1);
        p.Line(Paths.Parse("M292 -156L292 -56M168 -150L174 -60"), paint.Lit(-0.5f), 2.4f);
        p.Form(Paths.Rect(244, -142, 34, 8), Material.Steel.Lit(0.4f), 4);
        using (var lamp = Paths.Oval(new SKRect(6, -130, 34, -92)))
        {
            p.Form(lamp, Material.Steel.Lit(0.4f), 3);
            p.Fill(Paths.Oval(new SKRect(9, -124, 27, -98)), new(255, 250, 222));
        }
        p.Form("M508 -160L522 -156L514 -132L504 -132Z", new(new(214, 54, 46), Grain.None, Gloss: 0.5f), 1.4f);
        foreach (var x in new[] { -2f, 470 })
            p.Form(Paths.Rect(x, -68, 58, 18), Material.Steel.Lit(0.4f) with { Gloss = 0.9f }, 8);
        if (hasWheels)
            Wheel(p, Front, -Radius, Radius, front ?? paint);
        if (hasWheels && hasRear)
            Wheel(p, Rear, -Radius, Radius, paint);
    });

    /// <summary>A white-walled tyre and a hubcap that one can shave in.</summary>
    public static void Wheel(Painter p, float x, float y, float radius, SKColor paint)
    {
        p.Ball(x, y, radius, new(new(56, 52, 62), Grain.Leather));
        using (var wall = Paths.Circle(x, y, radius * 0.72f))
            p.Fill(wall, new(234, 228, 214));
        using (var rim = Paths.Circle(x, y, radius * 0.56f))
        {
            p.Fill(rim, paint.Lit(-0.1f));
            p.Sink(rim, radius * 0.05f);
        }
        p.Ball(x, y, radius * 0.42f, Material.Steel.Lit(0.35f) with { Gloss = 1 });
        using var shine = Paths.Circle(x, y, radius * 0.16f);
        p.Raise(shine, radius * 0.05f);
    }

    /// <summary>It has given up.</summary>
    public static void FlatWheel(Painter p, float x, float foot, float radius, SKColor paint)
    {
        using (var arch = Paths.Parse("M-56 -4L-56 -50C-54 -106 54 -106 56 -50L56 -4Z", x, foot, radius / 48))
            p.Fill(arch, Tone.Shade);
        using (var tyre =
            Paths.Parse("M-50 -40C-48 -82 48 -82 50 -40C52 -22 68 -12 66 -4C62 2 -62 2 -66 -4C-68 -12 -52 -22 -50 -40Z",
            x, foot, radius / 48))
        {
            p.Shape(tyre, new(new(62, 56, 66), Grain.Leather));
            p.Raise(tyre, radius * 0.06f);
        }
        using (var wall = Paths.Oval(Paths.Rect(x - radius * 0.74f, foot - radius * 1.42f, radius * 1.48f, radius * 1.3f)))
            p.Fill(wall, new(226, 218, 204));
        using (var rim = Paths.Circle(x, foot - radius * 0.78f, radius * 0.54f))
            p.Fill(rim, paint.Lit(-0.1f));
        p.Ball(x, foot - radius * 0.78f, radius * 0.42f, Material.Steel.Lit(0.3f));
    }

    /// <summary>Flat cap, broad shoulders.</summary>
    private static void Driver(Painter p)
    {
        using var driver = Paths.Parse("M186 -150C190 -172 206 -180 218 -182L218 -188C206 -192 204 -204 208 -210"
            + "L190 -210C196 -226 244 -230 250 -208C252 -196 246 -186 240 -182C262 -178 272 -166 274 -150Z");
        p.Fill(driver, new(30, 28, 50));
        p.Line(Paths.Parse("M184 -152L196 -184"), new(30, 28, 50), 6);
    }
}
