using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level11;

/// <summary>What can be carried through the Museum of Time. Most of it does somebody else's work.</summary>
internal static class MuseumThings
{
    private static readonly Material Brass = Material.Brass, Steel = Material.Steel,
        Red = new(new(198, 50, 44), Grain.None, Gloss: 0.5f), Ivory = new(new(240, 228, 200), Grain.None, Gloss: 0.4f);

    // ---- the yard

    /// <summary>With earth on the blades.</summary>
    public static Figure Shears { get; } = new(new SKRect(0, 0, 160, 300), p =>
    {
        foreach (var side in new[] { -1, 1 })
            using (p.At(80, 176, side * 13))
            {
                p.Form("M-11 14C-15 -40 -10 -120 0 -172C10 -120 14 -40 11 14Z", Steel, 4, 4, upright: true);
                p.SoftLine(Paths.Parse("M-2 -160L2 -90"), new SKColor(92, 62, 44).Fade(0.8f), 13, 4);
                p.Form($"M-10 8L10 8C16 40 {12 + side * 6} 84 {6 + side * 10} 112C0 122 -14 120 -16 108C-14 80 -14 40 -10 8Z",
                    Red, 5, 4, upright: true);
            }
        p.Screw(80, 176, 13, Brass);
    });

    public static Prop Spanner { get; } = Tools.Spanner();

    /// <summary>Blue, with a claw.</summary>
    public static Figure Crowbar { get; } = new(new SKRect(0, 0, 90, 330), p =>
    {
        var blue = new Material(new(54, 100, 178), Grain.Metal, 1, 0.3f, 0.6f);
        using (var bar = Paths.Parse("M36 318L36 60C36 20 56 10 76 22"))
        {
            p.Line(bar, blue.Color.Lit(-0.55f), 24);
            p.Line(bar, blue.Color, 18);
            p.SoftLine(Paths.Parse("M32 300L32 62C32 30 44 20 54 18"), blue.Color.Lit(0.7f), 5, 2);
        }
        p.Form("M62 6L88 30L82 46L68 34L66 50L54 40Z", Steel, 3, 2);
        p.Form("M26 296L46 296L48 328L24 328Z", Steel, 3, 2);
    });

    /// <summary>A black block with two caps.</summary>
    public static Figure BigBattery { get; } = new(new SKRect(0, 0, 220, 190), p =>
    {
        p.Form(Paths.Rect(4, 40, 212, 146), new(new(60, 62, 78), Grain.Leather, 1, 0.5f, 0.3f), 12);
        p.Form(Paths.Rect(4, 40, 212, 34), new(new(82, 86, 104), Grain.None, Gloss: 0.3f), 8);
        foreach (var (x, paint) in new[] { (48f, Red.Color), (172, new SKColor(60, 112, 190)) })
        {
            p.Form(Paths.Rect(x - 20, 18, 40, 30), Steel, 6, upright: true);
            p.Form(Paths.Rect(x - 26, 2, 52, 22), Red.Of(paint), 7);
        }
        p.Plate(Paths.Rect(34, 94, 152, 68), Brass.Of(new(236, 196, 96)), 6, 2);
        p.Print("game-icons:power-lightning", 110, 128, 52, new(60, 44, 50));
    });

    /// <summary>Thin, with a handle of mother of pearl.</summary>
    public static Figure NailFile { get; } = new(new SKRect(0, 0, 300, 40), p =>
    {
        p.Form("M96 9L276 14C292 16 298 20 298 20C298 20 292 26 276 27L96 31Z", Steel.Lit(0.15f), 3, 3);
        for (var x = 108; x < 276; x += 8)
            p.Line(x, 12, x + 8, 28, Steel.Color.Lit(-0.35f), 1.6f);
        p.Form(Paths.Rect(2, 4, 104, 32), new(new(236, 220, 232), Grain.None, Gloss: 0.6f), 15);
        p.Form(Paths.Rect(94, 4, 12, 32), Brass, 3);
    });

    public static Prop Battery { get; } = Spares.Battery(new(232, 170, 62));

    /// <summary>A race car as children have it. It listens with its aerial.</summary>
    public static Figure ToyCar { get; } = new(new SKRect(0, 0, 300, 170), p =>
    {
        p.Line(70, 84, 56, 6, Steel.Color.Lit(0.1f), 5);
        p.Ball(56, 9, 8, Brass);
        p.Form("M6 122C10 92 60 88 96 86C108 58 170 54 188 84C230 86 288 96 294 124C296 138 290 142 280 142L18 142"
            + "C8 142 4 134 6 122Z",
            Red, 5, 6);
        p.Form("M110 84C120 64 162 62 174 84Z", new(new(150, 196, 226), Grain.None, Gloss: 0.6f), 3);
        p.Form("M2 92L40 88L40 102L4 104Z", Red.Lit(-0.1f), 3, 3);
        p.Ball(222, 112, 18, Ivory);
        p.Text("7", 222, 122, 28, new(60, 40, 50));
        p.Ball(288, 122, 8, new(new(255, 234, 160), Grain.None, Gloss: 0.4f));
        foreach (var x in new[] { 66f, 240 })
            Wheel(p, x, 138, 30);
    });

    private static void Wheel(Painter p, float x, float y, float radius)
    {
        p.Ball(x, y, radius, new(new(52, 50, 64), Grain.None, Gloss: 0.2f));
        p.Ball(x, y, radius * 0.56f, Brass.Of(new(238, 206, 120)));
        p.Ball(x, y, radius * 0.16f, Steel);
    }

    /// <summary>So that it swims.</summary>
    public static Figure KeyOnCork { get; } = new(new SKRect(0, 0, 300, 150), p =>
    {
        p.Put(new Prop(Keys.Old(Brass)), 190, 134, 88, Footing.Free);
        p.Line(Paths.Parse("M92 78C80 70 74 66 66 60"), new(214, 190, 140), 6);
        Cork(p);
    });

    /// <summary>The same in its lock, the cork on its string.</summary>
    public static void KeyOnCorkInLock(Painter p)
    {
        Keys.InLock(Brass).Draw(p);
        p.Strand($"M{Keys.Bow.X} {Keys.Bow.Y}C{Keys.Bow.X - 6} 66 {Keys.Bow.X + 5} 88 {Keys.Bow.X} 112", new(214, 190, 140), 5);
        using (p.At(Keys.Bow.X, 106, 82))
        using (p.At(0, -49))
            Cork(p);
    }

    private static void Cork(Painter p)
    {
        p.Form("M8 22L82 10C90 26 90 62 84 78L14 88C4 70 2 40 8 22Z", new(new(206, 156, 102), Grain.Leather, 1, 0.9f), 5, 4);
        foreach (var (x, y) in new[] { (30f, 34f), (56, 52), (38, 66), (66, 28) })
            p.Ball(x, y, 4, new(new(140, 96, 62), Grain.None));
        p.Ball(24, 50, 5, new(new(214, 236, 255), Grain.None, Gloss: 0.8f));
    }

    // ---- the workshop

    /// <summary>A fuse that has worked as a pendulum.</summary>
    public static Figure FuseOnThread { get; } = new(new SKRect(-60, 0, 60, 250), p =>
    {
        p.Line(0, 0, 0, 70, new(232, 214, 176), 4);
        p.Put(new Prop(Spares.Fuse()) { Turn = 90 }, 0, 182, 52, Footing.Free);
    });

    /// <summary>Red rubber on a wooden handle.</summary>
    public static Figure SuctionCup { get; } = new(new SKRect(0, 0, 180, 230), p =>
    {
        p.Form("M74 6C78 0 102 0 106 6L112 130L68 130Z", Material.Oak.Lit(0.1f), 6, 5, upright: true);
        p.Form("M62 122L118 122C124 160 152 176 176 200C178 214 170 224 156 226L24 226C10 224 2 214 4 200"
            + "C28 176 56 160 62 122Z",
            Red, 7, 6, upright: true);
        p.Line(Paths.Parse("M12 208Q90 222 168 208"), Red.Color.Lit(-0.4f), 5);
    });

    /// <summary>Flat, and wound up like a snail.</summary>
    public static Figure Spring { get; } = new(new SKRect(-100, -100, 112, 100), p => Coil(p, 0, 0, 94, 5));

    /// <summary>A flat spring about a place.</summary>
    public static void Coil(Painter p, float x, float y, float radius, int turns, Material? metal = null)
    {
        var m = metal ?? Brass;
        using var line = Paths.Make(b =>
        {
            b.MoveTo(x, y);
            for (var i = 1; i <= turns * 24; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / 24);
                b.LineTo(x + sin * radius * i / (turns * 24), y - cos * radius * i / (turns * 24));
            }
            b.LineTo(x + radius * 0.12f, y - radius);
        });
        using (p.At(2, 4))
            p.Line(line, Tone.Shade.Fade(0.6f), radius * 0.1f);
        p.Line(line, m.Color.Lit(-0.35f), radius * 0.1f);
        using (p.At(-0.6f, -1.2f))
            p.Line(line, m.Color.Lit(0.35f), radius * 0.045f);
    }

    /// <summary>Blue, with a moon. On its back stands who is up when.</summary>
    public static Figure NightCard { get; } = new(new SKRect(0, 0, 200, 270), p => CardBack(p, new(4, 4, 196, 266)));

    public static void CardBack(Painter p, SKRect r)
    {
        var u = r.Width / 192;
        p.Form(r, new(new(46, 66, 134), Grain.Paper, 1, 0.5f), 14 * u);
        using var rim = Paths.Box(r.Shrink(12 * u), 8 * u);
        p.Line(rim, new(236, 206, 130), 3 * u);
        p.Print("game-icons:moon", r.MidX, r.MidY - 10 * u, 92 * u, new(246, 226, 160));
        foreach (var (x, y) in new[] { (-56f, -84f), (54, -70), (-50, 62), (48, 80), (0, 92) })
            p.Star(r.MidX + x * u, r.MidY + y * u, 8 * u, new(246, 226, 160));
    }

    public static Figure Wax { get; } = new(new SKRect(0, 0, 250, 60), p =>
    {
        p.Form(Paths.Rect(4, 8, 226, 44), Red.Of(new(206, 46, 42)), 10);
        p.Form("M222 10C236 14 248 20 246 32C244 46 232 50 222 50Z", Red.Of(new(226, 84, 66)), 3);
        p.Print("game-icons:pocket-watch", 90, 30, 30, new(140, 24, 30));
    });

    /// <summary>A small flame below a spoon.</summary>
    public static Figure Burner { get; } = new(new SKRect(0, 0, 230, 220), p =>
    {
        p.Form("M40 150L150 150L172 212L18 212Z", Brass, 6, 5, upright: true);
        p.Form(Paths.Rect(80, 132, 30, 22), Brass.Lit(-0.2f), 4);
        Flame(p, 95, 132, 52);
        p.Line(Paths.Parse("M30 152C14 110 18 70 44 62"), Brass.Color.Lit(-0.2f), 8);
        Spoon(p, 95, 62, isFull: false);
    });

    private static void Flame(Painter p, float x, float y, float height)
    {
        using var flame = Paths.Parse("M0 0C-20 -4 -22 -34 0 -62C22 -34 20 -4 0 0Z", x, y, height / 62);
        p.Blend(flame, new(x, y - height), new(x, y), new(255, 236, 170), new(255, 176, 74), new(120, 150, 255));
        p.Shining(flame);
    }

    /// <summary>Its bowl lies about a place, the handle to the right.</summary>
    public static void Spoon(Painter p, float x, float y, bool isFull)
    {
        using var bowl = Paths.Oval(Paths.Rect(x - 52, y - 16, 104, 34));
        p.Line(x + 44, y, x + 130, y - 14, Steel.Color.Lit(-0.3f), 13);
        p.Line(x + 44, y - 2, x + 130, y - 16, Steel.Color.Lit(0.3f), 8);
        p.Form(bowl, Steel.Lit(0.1f), 4, 4);
        using var inside = Paths.Oval(Paths.Rect(x - 42, y - 11, 84, 20));
        p.Fill(inside, isFull ? new(206, 40, 40) : Steel.Color.Lit(-0.35f));
        if (isFull)
            p.SoftLine(Paths.Parse("M-24 -4L4 -6", x, y), SKColors.White.Fade(0.7f), 5, 2);
    }

    public static Figure SpoonOfWax { get; } = new(new SKRect(0, 0, 200, 60), p => Spoon(p, 58, 34, isFull: true));

    /// <summary>Yellowed, in quarters, a tiny swallow on it.</summary>
    public static Figure FoldedDrawing { get; } = new(new SKRect(0, 0, 220, 170), p =>
    {
        p.Form("M10 22L208 8L214 150L16 164Z", Material.Parchment.Of(new(226, 198, 140)), 3, 5);
        p.Form("M8 14L204 4L208 142L12 154Z", Material.Parchment.Of(new(240, 216, 160)), 3, 2);
        p.Line(Paths.Parse("M10 84L206 73"), new SKColor(160, 120, 74).Fade(0.6f), 3);
        p.Swallow(108, 78, 62, new(112, 70, 52), 0.6f);
    });

    // ---- the cloakroom

    /// <summary>Green wool with much too hard a bobble.</summary>
    public static Figure BobbleHat { get; } = new(new SKRect(0, 0, 220, 230), p =>
    {
        Wool(p, 110, 48, 46, new(236, 222, 190));
        var green = Material.Linen.Of(new(64, 138, 88));
        p.Form("M20 180C22 110 60 74 110 74C160 74 198 110 200 180Z", green, 4, 5);
        for (var x = 34; x < 200; x += 19)
            p.Line(Paths.Parse($"M{x} 178Q{x + (110 - x) * 0.3f} 118 {110 + (x - 110) * 0.3f} 80"), green.Color.Lit(-0.35f), 4);
        p.Form(Paths.Rect(8, 168, 204, 56), green.Lit(0.14f), 16);
        for (var x = 24; x < 206; x += 16)
            p.Line(x, 174, x, 218, green.Color.Lit(-0.25f), 4);
    });

    /// <summary>A ball of wool.</summary>
    public static void Wool(Painter p, float x, float y, float radius, SKColor color)
    {
        p.Ball(x, y, radius, new(color, Grain.Cloth));
        using var ball = Paths.Circle(x, y, radius);
        using (p.Inside(ball))
            for (var i = 0; i < 9; i++)
                using (p.At(x, y, i * 40))
                    p.Line(Paths.Parse("M-1 -0.2Q0 -0.75 1 -0.1", 0, 0, radius),
                        color.Lit(i % 2 == 0 ? -0.3f : 0.3f), radius * 0.06f);
    }

    public static Figure Stethoscope { get; } = new(new SKRect(0, 0, 210, 260), p =>
    {
        var tube = new SKColor(58, 72, 120);
        foreach (var side in new[] { -1, 1 })
            p.Line(Paths.Parse($"M{96 + side * 48} 12C{96 + side * 56} 50 {96 + side * 40} 80 96 112"), Steel.Color.Lit(0.1f), 9);
        p.Strand("M96 108C96 170 60 236 110 240C158 244 160 206 160 182", tube, 15);
        foreach (var side in new[] { -1, 1 })
            p.Ball(96 + side * 46, 12, 11, new(new(44, 44, 60), Grain.None, Gloss: 0.5f));
        p.Ball(160, 164, 34, Steel.Lit(0.15f));
        p.Ball(160, 164, 22, Ivory);
    });

    /// <summary>Four picture wheels in a tin lid.</summary>
    public static Figure TipBox { get; } = TipBoxWith(0, 0, 0, 0);

    /// <param name="pictures">Which one each wheel shows.</param>
    public static Figure TipBoxWith(params int[] pictures) => new(new SKRect(0, 0, 280, 190), p =>
    {
        var tin = new Material(new(196, 66, 70), Grain.Metal, 1, 0.4f, 0.3f);
        p.Form(Paths.Rect(6, 22, 268, 162), tin, 16);
        p.Form(Paths.Rect(0, 10, 280, 44), tin.Lit(0.12f), 12);
        p.Plate(Paths.Rect(26, 76, 228, 84), Brass, 8, 3);
        for (var i = 0; i < 4; i++)
        {
            p.Form(Paths.Rect(38 + i * 54, 86, 44, 64), Ivory, 5);
            var thing = Founder.Choices[i][pictures[i]];
            var fit = MathF.Min(32, 36 * thing.Bounds.Height / thing.Bounds.Width);
            p.Put(thing, 60 + i * 54, 118 + fit / 2, fit, Footing.Free);
        }
        p.Fill(Paths.Rect(112, 24, 56, 9), Tone.Shade, 4);
    });

    /// <summary>A card with a clock.</summary>
    public static Figure StaffCard { get; } = new(new SKRect(0, 0, 260, 170), p =>
    {
        p.Form(Paths.Rect(4, 4, 252, 162), new(new(232, 226, 210), Grain.Paper, 1, 0.3f, 0.1f), 14);
        p.Fill(Paths.Rect(4, 118, 252, 26), new SKColor(126, 58, 112));
        p.ClockFace(62, 62, 42, 11.95f);
        p.Line(126, 44, 232, 44, new SKColor(96, 70, 92), 8);
        p.Line(126, 72, 204, 72, new SKColor(96, 70, 92).Fade(0.6f), 8);
    });

    /// <summary>Turned from ivory, flat like a mushroom, on a brass foot.</summary>
    public static Figure Knob { get; } = new(new SKRect(0, 0, 110, 126), p =>
    {
        p.Form("M18 108L92 108L84 124L26 124Z", Brass, 4, upright: true);
        p.Form("M38 64C46 82 44 96 28 110L82 110C66 96 64 82 72 64Z", Ivory.Lit(-0.14f), 3, upright: true);
        p.Form("M2 42C2 16 26 4 55 4C84 4 108 16 108 42C108 62 86 74 55 74C24 74 2 62 2 42Z", Ivory, 6, 5);
        foreach (var (y, sag) in new[] { (46f, 26f), (53, 22) })
            p.Line(Paths.Parse($"M{10 + (y - 46)} {y}Q55 {y + sag} {100 - (y - 46)} {y}"), Ivory.Color.Lit(-0.4f), 3);
    });

    /// <summary>The same from the front, as it sits on the bag.</summary>
    public static void KnobFromTheFront(Painter p, float x, float y, float radius)
    {
        p.Ball(x, y, radius, Brass.Lit(-0.2f));
        p.Ball(x, y - radius * 0.03f, radius * 0.87f, Ivory);
        foreach (var ring in new[] { 0.66f, 0.58f })
            using (var groove = Paths.Circle(x, y - radius * 0.03f, radius * ring))
                p.Line(groove, Ivory.Color.Lit(-0.35f), radius * 0.03f);
    }

    // ---- the clock hall

    /// <summary>Thick and round, and still a little red.</summary>
    public static Figure JarBottom { get; } = new(new SKRect(-100, -100, 100, 100), p =>
    {
        using (var glass = Paths.Circle(0, 0, 98))
        {
            using (var body = new SKPaint { IsAntialias = true })
            {
                body.Shader = SKShader.CreateRadialGradient(new(-14, -18), 112,
                    [new(232, 244, 232, 120), new(190, 222, 206, 170), new(126, 176, 164, 225), new(226, 246, 236, 245)],
                    [0, 0.6f, 0.86f, 1], SKShaderTileMode.Clamp);
                p.Canvas.DrawPath(glass, body);
            }
            p.Line(glass, new SKColor(236, 250, 244).Fade(0.8f), 4);
        }
        using (var ring = Paths.Circle(0, 0, 66))
            p.Line(ring, new SKColor(120, 168, 154).Fade(0.9f), 8);
        using (var jam = Paths.Parse("M-46 20C-40 -6 -16 6 4 -4C26 -12 46 4 42 24C32 50 -30 54 -46 20Z"))
            p.SoftFill(jam, new SKColor(206, 38, 62).Fade(0.85f), 3);
        p.SoftLine(Paths.Parse("M-72 -16C-64 -52 -36 -74 0 -78"), SKColors.White.Fade(0.9f), 13, 4);
    });

    /// <summary>Round, on a red ribbon.</summary>
    public static Figure AlarmKey { get; } = new(new SKRect(0, 0, 230, 170), p =>
    {
        p.Drape("M20 52C-6 90 10 140 34 166L62 148C44 122 36 96 52 64Z", Material.Velvet.Of(new(206, 44, 52)), 8,
            "M34 66C20 100 30 130 46 154");
        p.MetalRing(58, 52, 46, 24, Steel.Lit(0.2f));
        p.Form(Paths.Rect(98, 40, 96, 24), Steel.Lit(0.2f), 9);
        using var head = Paths.Circle(196, 52, 30);
        p.Form(head, Steel.Lit(0.1f), 4, 3);
        foreach (var turn in new[] { 0, 120, 240 })
            using (p.At(196, 52, turn))
                p.Fill(Paths.Rect(-5, -30, 10, 16), Tone.Shade);
    });

    /// <summary>The same in its switch.</summary>
    public static void AlarmKeyInLock(Painter p)
    {
        p.Drape("M-86 26C-100 60 -98 100 -84 132L-58 126C-66 96 -66 62 -56 26Z", Material.Velvet.Of(new(206, 44, 52)), 8,
            "M-72 40C-80 70 -80 96 -72 122");
        Keys.InLock(Steel.Lit(0.2f)).Draw(p);
    }

    /// <summary>Three written lines.</summary>
    public static Figure MyNote { get; } = new(new SKRect(0, 0, 250, 170), p =>
    {
        p.Form("M6 14L240 4L246 152L12 164Z", Material.Parchment.Of(new(250, 242, 222)), 3, 5);
        foreach (var (y, end) in new[] { (48f, 214f), (82, 190), (116, 150) })
            p.Line(Paths.Parse($"M34 {y}q10 -9 20 0t20 0t20 0t20 0L{end} {y - 5}"), new(70, 58, 112), 5);
    });

    /// <summary>A round mirror in a silver lid.</summary>
    public static Figure PocketMirror { get; } = new(new SKRect(0, 0, 200, 200), p =>
    {
        p.Ball(100, 100, 96, Steel.Of(new(206, 212, 226)));
        using var rim = Paths.Circle(100, 100, 78);
        p.Sink(rim, 4);
        p.Print("game-icons:rose", 100, 100, 104, Steel.Color.Lit(-0.35f));
        p.Form(Paths.Rect(80, 0, 40, 18), Steel.Lit(0.2f), 5);
    });
}
