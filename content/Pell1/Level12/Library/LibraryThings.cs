using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

/// <summary>What can be carried through the library.</summary>
internal static class LibraryThings
{
    private static readonly Material Brass = Material.Brass, Steel = Material.Steel,
        Paper = Material.Parchment.Of(new(240, 230, 206)), Wood = Material.Walnut.Lit(0.08f);
    private static readonly SKColor Ink = new(72, 46, 46);

    /// <summary>Open, upside down, and full to the brim.</summary>
    public static Prop Umbrella { get; } = new Figure(new SKRect(0, 0, 280, 230), p =>
    {
        var cloth = new Material(new(206, 70, 58), Grain.Cloth, 1, 0.6f);
        p.Strand("M140 104L140 34C140 4 176 4 176 32", Wood.Color, 12);
        using (var bowl = Paths.Parse("M8 84C22 160 82 220 140 222C198 220 258 160 272 84C240 104 40 104 8 84Z"))
        {
            p.Form(bowl, cloth, 4, 4);
            using (p.Inside(bowl))
                foreach (var x in new[] { 62f, 108, 172, 218 })
                    p.Line(Paths.Parse($"M{x} 90C{x + (140 - x) * 0.2f} 150 {x + (140 - x) * 0.6f} 200 140 222"),
                        cloth.Color.Lit(-0.5f).Fade(0.7f), 5);
        }
        using var water = Paths.Oval(new SKRect(16, 66, 264, 106));
        p.Blend(water, new SKPoint(0, 66), new SKPoint(0, 106), new(188, 216, 230), new(104, 146, 172));
        p.Line(water, cloth.Color.Lit(0.25f), 6);
        foreach (var (x, y, half) in new[] { (90f, 84f, 26f), (204, 90, 18) })
            p.Line(Paths.Oval(new SKRect(x - half, y - half * 0.2f, x + half, y + half * 0.2f)), SKColors.White.Fade(0.7f), 2.5f);
        p.Strand("M140 88L140 34", Wood.Color, 12);
        p.Ball(140, 222, 7, Brass);
    });

    internal static readonly SKRect Card = new(0, 0, 320, 224);

    public static Prop WarmCard { get; } = Flat(new Figure(Card, DrawWarmCard));

    /// <summary>The card as it is found: nothing on it.</summary>
    public static void DrawBlankCard(Painter p) => p.Form(Card, Paper with { Grain = Grain.None }, 6);

    /// <summary>Lemon juice turns brown when it gets warm.</summary>
    public static void DrawWarmCard(Painter p)
    {
        DrawBlankCard(p);
        using (p.Inside(Card.Shrink(4)))
            BookPicture.OnCard(p, Card);
    }

    public static Prop Coin { get; } = new(new Figure(new SKRect(-50, -50, 50, 50), p =>
    {
        p.Ball(0, 0, 48, Brass.Lit(0.1f));
        p.Raise(Paths.Circle(0, 0, 48), 5);
        p.Sink(Paths.Circle(0, 0, 37), 3);
        p.Engrave("game-icons:owl", 0, 0, 56, new(110, 70, 36), depth: 2);
    })) { Relief = 0.3f };

    public static Prop Envelope { get; } =
        Flat(new Figure(new SKRect(0, 0, 260, 170), p => DrawEnvelope(p, new SKRect(0, 0, 260, 170))));

    /// <summary>Shut, with a green seal in which an M and a Q can't be told apart.</summary>
    public static void DrawEnvelope(Painter p, SKRect r)
    {
        p.Form(r, Paper.Lit(-0.04f), 5);
        var unit = r.Width / 260;
        using var flap =
            Paths.Polygon(new(r.Left + 3, r.Top + 2), new(r.Right - 3, r.Top + 2), new(r.MidX, r.Top + r.Height * 0.58f));
        p.Form(flap, Paper.Lit(0.08f), 2 * unit, 4 * unit);
        p.Ball(r.MidX, r.Top + r.Height * 0.54f, 20 * unit, new(new(40, 118, 84), Grain.None, Gloss: 0.4f));
        p.Engrave("game-icons:quill", r.MidX, r.Top + r.Height * 0.54f, 24 * unit, new(18, 62, 46), depth: unit);
    }

    public static Prop DrawerKey { get; } = Keys.Flat(Brass);

    public static Prop Cocoa { get; } = new Figure(new SKRect(0, 0, 150, 150), p => Cup(p));

    private static void Cup(Painter p)
    {
        var glaze = new Material(new(238, 232, 216), Grain.None, Gloss: 0.4f);
        foreach (var (x, from) in new[] { (50f, 40f), (74, 34), (94, 42) })
            p.SoftLine(Paths.Parse($"M{x} {from}C{x - 12} {from - 14} {x + 10} {from - 22} {x - 2} {from - 34}"),
                SKColors.White.Fade(0.7f), 6, 3);
        p.Strand("M112 74C146 70 144 118 108 116", glaze.Color, 11);
        p.Form("M14 56L124 56C124 110 108 146 88 148L50 148C30 146 14 110 14 56Z", glaze, 4, 4, upright: true);
        using (var top = Paths.Oval(new SKRect(14, 44, 124, 68)))
        {
            p.Fill(top, new(112, 62, 40));
            p.Line(top, glaze.Color.Lit(0.3f), 6);
        }
        p.Line(20, 84, 118, 84, new(40, 118, 84), 7);
    }

    public static Prop Corkscrew { get; } = new Figure(new SKRect(0, 0, 160, 210), p =>
    {
        using (var coil = Paths.Parse("M80 60L80 96C116 100 116 118 80 120C44 122 44 138 80 140C112 142 112 158 80 160"
            + "C50 162 52 178 80 180C96 182 90 196 80 206"))
        {
            p.Line(coil, Steel.Color.Lit(-0.5f), 20);
            p.Line(coil, Steel.Color.Lit(0.3f), 14);
            using (p.At(-3, -3))
                p.Line(coil, Steel.Color.Lit(0.8f), 4);
        }
        p.Form("M4 30C4 10 30 4 80 8C130 4 156 10 156 30C156 50 130 54 80 50C30 54 4 50 4 30Z",
            new(new(232, 150, 84), Grain.Wood, 1, 0.7f, 0.3f), 5, 4);
        p.Form(Paths.Rect(68, 44, 24, 26), Brass, 4);
    });

    public static Prop ReadersCard { get; } =
        Flat(new Figure(new SKRect(0, 0, 250, 160), p => DrawReadersCard(p, new SKRect(0, 0, 250, 160), isStamped: false)));

    public static void DrawReadersCard(Painter p, SKRect r, bool isStamped)
    {
        using var place = p.At(r.Left, r.Top, 0, r.Width / 250);
        p.Form(new SKRect(0, 0, 250, 160), Paper, 8);
        p.Fill(Paths.Rect(0, 10, 250, 24), new(40, 118, 84));
        p.Engrave("game-icons:owl", 50, 92, 72, new(40, 118, 84), depth: 1);
        for (var i = 0; i < 3; i++)
            p.Line(104, 74 + i * 28, 230, 74 + i * 28, Ink.Fade(0.4f), 3);
        if (!isStamped)
            return;
        using var stamp = p.At(168, 96, -12);
        using var frame = Paths.Box(new SKRect(-66, -26, 66, 26), 8);
        p.Line(frame, new(176, 44, 48), 6);
        p.Text("SUN", 0, 15, 42, new(176, 44, 48));
    }

    /// <summary>Longer than any arm.</summary>
    public static Prop Pole { get; } = new Figure(new SKRect(0, 0, 40, 420), p => DrawPole(p));

    private static void DrawPole(Painter p)
    {
        p.Form(Paths.Rect(11, 26, 18, 390), Material.Oak.Lit(0.08f), 8, upright: true);
        p.Form(Paths.Rect(7, 4, 26, 42), Brass, 6, upright: true);
        p.Form(Paths.Rect(8, 386, 24, 32), Brass, 8, upright: true);
        foreach (var y in new[] { 130f, 260 })
            p.Line(11, y, 29, y, Tone.Shade.Fade(0.4f), 3);
    }

    public static Prop DateStamp { get; } = new Figure(new SKRect(0, 0, 150, 210), p =>
    {
        p.Form("M46 34C46 4 104 4 104 34C104 58 88 62 88 80L88 104L62 104L62 80C62 62 46 58 46 34Z",
            new(new(40, 104, 78), Grain.None, Gloss: 0.5f), 5, 4, upright: true);
        p.Form(Paths.Rect(24, 98, 102, 72), Brass, 10);
        p.Fill(Paths.Rect(36, 112, 78, 42), Tone.Shade, 4);
        for (var i = 0; i < 3; i++)
        {
            p.Form(Paths.Rect(40 + i * 25, 108, 21, 50), Paper, 4);
            p.Text("SUN"[i..(i + 1)], 50.5f + i * 25, 142, 24, Ink);
        }
        p.Form(Paths.Rect(14, 166, 122, 38), LibraryLight.Rubber, 6);
    });

    public static Prop CupboardKey { get; } = Keys.Old(Material.Iron.Lit(0.5f));

    public static Prop Hook { get; } = new Figure(new SKRect(0, 0, 120, 170), p =>
    {
        using var hook = Paths.Parse("M60 44L60 96C60 150 10 150 14 108C16 96 24 92 30 96");
        p.Line(hook, Brass.Color.Lit(-0.6f), 20);
        p.Line(hook, Brass.Color, 15);
        using (p.At(-3, -3))
            p.Line(hook, Brass.Color.Lit(0.6f), 4);
        p.Form(Paths.Rect(42, 4, 38, 48), Brass.Lit(-0.06f), 6, upright: true);
        for (var y = 14; y < 48; y += 9)
            p.Line(43, y, 79, y + 3, Tone.Shade.Fade(0.5f), 3);
    });

    public static Prop Cloth { get; } = new Figure(new SKRect(0, 0, 190, 150), p =>
    {
        p.Drape("M14 34C50 8 120 22 172 12C186 52 160 92 182 134C126 150 66 130 12 144C2 104 28 74 14 34Z",
            Material.Linen.Of(new(246, 214, 120)), 16, "M52 22C46 64 70 92 50 138", "M112 20C126 62 100 98 118 142");
        foreach (var y in new[] { 36f, 122 })
            p.Line(18, y, 172, y - 8, new SKColor(206, 92, 66).Fade(0.8f), 5);
    });

    /// <summary>For the smallest lock in the house.</summary>
    public static Prop GlassKey { get; } = Keys.Flat(new(new(176, 222, 236), Grain.None));

    /// <summary>A round mirror with a bow to hang it in a fork.</summary>
    public static Prop Mirror { get; } = new Figure(new SKRect(-100, -100, 100, 100), p => DrawMirror(p, 0));

    public static Prop DustyMirror { get; } = new Figure(new SKRect(-100, -100, 100, 100), p => DrawMirror(p, 1));

    /// <param name="dust">1 is blind.</param>
    public static void DrawMirror(Painter p, float dust)
    {
        using (var rim = Paths.Circle(0, 0, 96))
            p.Form(rim, LibraryLight.Silver, 6, 5);
        foreach (var x in new[] { -94f, 94 })
            p.Ball(x, 0, 9, Brass);
        using var glass = Paths.Circle(0, 0, 80);
        p.Blend(glass, new SKPoint(-60, -70), new SKPoint(60, 70), new(226, 238, 250), new(128, 156, 196), new(216, 230, 246));
        using (p.Inside(glass))
        {
            p.Line(-70, 30, 20, -80, SKColors.White.Fade(0.65f), 20);
            p.Line(-34, 60, 66, -60, SKColors.White.Fade(0.4f), 8);
            if (dust > 0)
            {
                p.Fill(glass, new SKColor(134, 124, 120).Fade(0.86f * dust));
                var dice = p.Dice(new SKRect(-80, -80, 80, 80));
                for (var i = 0; i < 60; i++)
                    p.SoftFill(Paths.Circle(dice.Between(-80, 80), dice.Between(-80, 80), dice.Between(5, 18)),
                        new SKColor(206, 194, 180).Fade(0.3f * dust), 5);
            }
        }
        p.Sink(glass, 5);
    }

    public static Prop LampOil { get; } = Crockery.Bottle(new(222, 158, 60), "game-icons:flame");

    public static Prop Screwdriver { get; } = Tools.Screwdriver(new(new(60, 92, 170), Grain.None, Gloss: 0.4f));

    /// <summary>Round as an apple.</summary>
    public static Prop RoundLamp { get; } = new Figure(new SKRect(0, 0, 130, 180), p => Lamp(p, Paths.Circle(65, 62, 58), 112));

    /// <summary>Long as a finger.</summary>
    public static Prop LongLamp { get; } =
        new Figure(new SKRect(0, 0, 90, 260), p => Lamp(p, Paths.Box(new SKRect(14, 4, 76, 200), 31), 192));

    private static void Lamp(Painter p, SKPath glass, float neck)
    {
        var b = glass.Bounds;
        p.Shadow(glass, 5, 0.4f);
        p.Blend(glass, new SKPoint(b.Left, b.Top), new SKPoint(b.Right, b.Bottom), new(255, 248, 220),
            new(214, 206, 190), new(168, 160, 164));
        p.Hollow(glass, 8, 0.35f);
        p.Line(Paths.Parse($"M{b.MidX - 12} {neck}L{b.MidX - 14} {b.MidY}L{b.MidX - 5} {b.MidY - 14}"
            + $"L{b.MidX + 5} {b.MidY}L{b.MidX + 14} {b.MidY - 12}L{b.MidX + 12} {neck}"),
            new(176, 96, 40), 4);
        using (p.Inside(glass))
            p.SoftLine(Paths.Parse($"M{b.Left + 14} {b.MidY + 10}"
                + $"C{b.Left + 14} {b.MidY - 20} {b.Left + 20} {b.Top + 20} {b.MidX} {b.Top + 12}"),
                SKColors.White, 8, 2);
        var foot = Paths.Rect(b.MidX - 24, neck, 48, 56);
        p.Form(foot, Brass, 6, upright: true);
        for (var i = 0; i < 4; i++)
            p.Line(foot.Left, foot.Top + 12 + i * 10, foot.Right, foot.Top + 16 + i * 10, Tone.Shade.Fade(0.5f), 3);
        p.Ball(b.MidX, foot.Bottom + 2, 8, Steel);
    }

    /// <summary>The ladder's missing wheel.</summary>
    public static Prop BrassWheel { get; } = new Figure(new SKRect(-70, -70, 70, 70), p =>
    {
        using (var tyre = Paths.Circle(0, 0, 68))
            p.Form(tyre, LibraryLight.Rubber, 4, 4);
        p.Wheel(0, 0, 56, Brass, 6);
    });

    public static Prop Crank { get; } = new Figure(new SKRect(0, 0, 230, 150), p =>
    {
        p.Form(Paths.Rect(18, 16, 24, 128), Steel, 6, upright: true);
        p.Form(Paths.Rect(22, 14, 146, 24), Steel.Lit(0.06f), 8);
        p.Form("M146 8C166 0 206 0 222 10C230 18 230 36 222 44C206 54 166 54 146 46Z", Material.Oak.Lit(0.08f), 6, 4);
        p.Form(Paths.Rect(6, 120, 48, 28), Steel.Lit(-0.1f), 5);
    });

    public static Prop Tube { get; } = new Figure(new SKRect(0, 0, 90, 330), p => DrawTube(p, isCorked: true));

    public static void DrawTube(Painter p, bool isCorked)
    {
        if (isCorked)
            p.Form("M24 4L66 4L62 50L28 50Z", new(new(196, 146, 96), Grain.Stone, 0.5f, 0.8f), 5, 3, upright: true);
        p.Form(Paths.Rect(10, 34, 70, 290), LibraryLight.Teal, 14, upright: true);
        foreach (var y in new[] { 34f, 292 })
            p.Form(Paths.Rect(5, y, 80, 32), Brass, 8, upright: true);
        if (!isCorked)
            p.Fill(Paths.Oval(new SKRect(14, 30, 76, 48)), Tone.Shade);
        p.Form(Paths.Rect(24, 120, 42, 90), Paper, 4);
        p.Engrave("game-icons:open-book", 45, 165, 36, Ink, depth: 0);
    }

    public static Prop SteelBar { get; } = new Figure(new SKRect(0, 0, 60, 330), p =>
    {
        p.Form(Paths.Rect(16, 22, 28, 288), Steel, 4, upright: true);
        p.Ball(30, 18, 17, Steel);
        p.Ball(30, 312, 17, Steel);
    });

    /// <summary>Three groups of dots: three, one, two.</summary>
    public static Prop BrassPlate { get; } =
        new(new Figure(new SKRect(0, 0, 420, 130), p => DrawDots(p, new SKRect(0, 0, 420, 130)))) { Relief = 0.2f };

    public static void DrawDots(Painter p, SKRect r)
    {
        p.Plate(r, Brass, 14, 4);
        int[] dots = [3, 1, 2];
        for (var i = 0; i < dots.Length; i++)
        {
            var cell = r.Shrink(10).Cell(i, 3, 1, 14);
            p.Sink(cell, 3, 8);
            for (var dot = 0; dot < dots[i]; dot++)
                p.Ball(cell.MidX + (dot - (dots[i] - 1) / 2f) * r.Width * 0.075f, cell.MidY, r.Width * 0.028f,
                    new(new(70, 38, 40), Grain.None, Gloss: 0.3f));
        }
    }

    /// <summary>Moon green and quite cool: it can't burn a book.</summary>
    public static Prop ColdLamp { get; } = new Figure(new SKRect(0, 0, 140, 190), p =>
    {
        p.Strand("M28 64C26 -10 114 -10 112 64", Brass.Color, 8);
        using (var glass = Paths.Circle(70, 96, 56))
        {
            p.Blend(glass, new SKPoint(40, 50), new SKPoint(100, 150), new(236, 255, 240), new(140, 232, 178), new(56, 146, 118));
            p.Line(glass, new(214, 255, 232), 3);
            using (p.Inside(glass))
                p.SoftLine(Paths.Parse("M32 92C34 68 48 54 66 52"), SKColors.White, 10, 3);
        }
        p.Form("M32 132L108 132L120 184L20 184Z", Brass, 6, 4, upright: true);
        p.Form(Paths.Rect(44, 34, 52, 18), Brass, 6);
    });

    /// <summary>Miss Quill, seven years old, with a bell.</summary>
    public static Prop Picture { get; } =
        Flat(new Figure(new SKRect(0, 0, 220, 260), p => DrawPicture(p, new SKRect(0, 0, 220, 260))));

    public static void DrawPicture(Painter p, SKRect r)
    {
        using var place = p.At(r.Left, r.Top, 0, r.Width / 220);
        var canvas = p.Frame(new SKRect(0, 0, 220, 260), Material.Gilt, 26);
        using var inside = p.Inside(canvas);
        p.Blend(canvas, new(126, 168, 148), new(214, 214, 176));
        var dress = new SKColor(44, 104, 78);
        using (var hair = Paths.Circle(110, 104, 37))
            p.Fill(hair, new(122, 72, 46));
        foreach (var x in new[] { 78f, 142 })
            p.Fill(Paths.Circle(x, 78, 15), new(122, 72, 46));
        p.Fill(Paths.Oval(new SKRect(84, 80, 136, 140)), new(246, 214, 184));
        p.Fill(Paths.Parse("M82 104C84 74 136 74 138 104C122 88 98 88 82 104Z"), new(122, 72, 46));
        foreach (var x in new[] { 99f, 121 })
            p.Fill(Paths.Circle(x, 110, 3.4f), new(48, 34, 44));
        p.Line(Paths.Parse("M102 125C106 128 114 128 118 125"), new(176, 86, 76), 3);
        p.Fill(Paths.Parse("M64 240C64 176 84 146 110 146C136 146 156 176 156 240Z"), dress);
        p.Fill(Paths.Parse("M82 148L110 164L138 148L132 178L110 166L88 178Z"), new(248, 240, 220));
        p.Fill(Paths.Parse("M88 220C88 196 132 196 132 220Z"), Brass.Color.Lit(0.2f));
        p.Fill(Paths.Rect(82, 218, 56, 8), new(96, 58, 44), 3);
        p.Fill(Paths.Circle(110, 199, 5), Brass.Color.Lit(0.5f));
    }

    public static Prop DarkroomKey { get; } = new Figure(new SKRect(0, 0, 230, 140), p =>
    {
        p.Put(Keys.Old(Steel.Lit(0.2f)), 130, 120, 74, Footing.Lying);
        p.Strand("M44 78C24 60 26 40 44 30", new(206, 176, 130), 5);
        p.Form("M30 12L92 4L98 46L36 54Z", new(new(206, 48, 44), Grain.Paper), 4, 4);
        p.Fill(Paths.Circle(84, 26, 6), Tone.Shade);
    });

    public static Prop FlatKey { get; } = Keys.Flat(LibraryLight.Copper.Lit(0.1f));

    public static Prop Wire { get; } = Spares.Wire(new(226, 178, 70));

    /// <summary>A hat with a bobble, pulled over something round.</summary>
    public static Prop WoollenHat { get; } = new Figure(new SKRect(0, 0, 240, 200), p => DrawHat(p));

    private static void DrawHat(Painter p)
    {
        SKColor[] stripes = [new(216, 84, 66), new(246, 226, 186)];
        using (var hat = Paths.Parse("M18 156C14 70 70 34 120 34C170 34 226 70 222 156Z"))
        {
            p.Shadow(hat, 5);
            using (p.Inside(hat))
                for (var i = 0; i < 5; i++)
                    p.Shape(Paths.Rect(10, 30 + i * 26, 220, 27), new(stripes[i % 2], Grain.Cloth));
            p.Raise(hat, 6);
            p.Hollow(hat, 16, 0.4f);
        }
        p.Form(Paths.Rect(6, 142, 228, 50), new(stripes[0].Lit(-0.1f), Grain.Cloth), 20);
        for (var x = 22; x < 226; x += 15)
            p.Line(x, 148, x, 186, Tone.Shade.Fade(0.3f), 4);
        p.Ball(120, 26, 25, new(stripes[1], Grain.Cloth));
        var dice = p.Dice(new SKRect(0, 0, 50, 50));
        for (var i = 0; i < 24; i++)
            p.Line(120, 26, 120 + dice.Between(-28, 28), 26 + dice.Between(-26, 26),
                stripes[1].Lit(dice.Between(-0.2f, 0.2f)), 3);
    }

    /// <summary>It makes no sound in its lock.</summary>
    public static Prop FeltKey { get; } = new Figure(new SKRect(0, 0, 240, 110), p =>
    {
        var felt = new Material(new(154, 92, 196), Grain.Cloth, 1.4f);
        using var key = Paths.Make(b =>
        {
            b.AddCircle(54, 54, 50);
            b.AddCircle(54, 54, 20, SKPathDirection.CounterClockwise);
            b.AddRoundRect(new SKRect(96, 40, 232, 68), 12, 12);
            b.AddRoundRect(new SKRect(170, 60, 192, 102), 8, 8);
            b.AddRoundRect(new SKRect(206, 60, 228, 94), 8, 8);
        });
        p.Form(key, felt, 7, 5);
        for (var i = 0; i < 16; i++)
        {
            var (sin, cos) = MathF.SinCos(i / 16f * MathF.Tau);
            p.Line(54 + cos * 38, 54 + sin * 38, 54 + cos * 44, 54 + sin * 44, new(244, 214, 150), 4);
        }
        for (var x = 112; x < 226; x += 16)
            p.Line(x, 48, x + 8, 48, new(244, 214, 150), 4);
    });

    public static Prop Spring { get; } = new Figure(new SKRect(0, 0, 110, 170), p => BellParts.Spring(p, 55, 10, 160, 46));

    public static Prop Clapper { get; } = new Figure(new SKRect(0, 0, 190, 110), p => BellParts.Clapper(p, 30, 60, 1.3f));

    public static Prop Dome { get; } = new Figure(new SKRect(0, 0, 250, 140), p => BellParts.Dome(p, 125, 132, 1));

    /// <summary>The foot of a desk bell. A cork sits where the spring should be.</summary>
    public static Prop BellFoot { get; } = new Figure(new SKRect(0, 0, 300, 150), p =>
    {
        BellParts.Foot(p, 150, 146, 1);
        BellParts.Cork(p, 150, 92, 1);
    });

    /// <summary>The Waking Drops: a thin book with a bee.</summary>
    public static Prop Book { get; } = new Figure(new SKRect(0, 0, 190, 240), p =>
    {
        p.Form(Paths.Rect(12, 10, 174, 226), Paper, 4);
        DrawCover(p, new SKRect(2, 2, 180, 232));
    });

    public static void DrawCover(Painter p, SKRect r)
    {
        var (unit, cloth) = (r.Width / 178, new Material(new(214, 158, 56), Grain.Cloth));
        p.Form(r, cloth, 8 * unit);
        p.Form(r with { Right = r.Left + 22 * unit }, cloth.Lit(-0.3f), 6 * unit, upright: true);
        using (var border =
            Paths.Box(new SKRect(r.Left + 34 * unit, r.Top + 14 * unit, r.Right - 14 * unit, r.Bottom - 14 * unit), 10 * unit))
            p.Line(border, new(96, 54, 34), 3 * unit);
        p.Engrave("game-icons:bee", r.MidX + 10 * unit, r.MidY - 14 * unit, 96 * unit, new(84, 46, 34), depth: 2 * unit);
        p.Engrave("game-icons:drop", r.MidX + 10 * unit, r.Bottom - 46 * unit, 30 * unit, new(84, 46, 34), depth: unit);
    }

    public static Prop Lens { get; } = Lenses.Borrowed();

    /// <summary>Five strips, black as tea.</summary>
    public static Prop Photo { get; } = Flat(new Figure(new SKRect(0, 0, 530, 330), p =>
    {
        for (var i = 0; i < DarkPhoto.Strips; i++)
            using (p.At(4 + i * 105, i % 2 * 8))
                DarkPhoto.Strip(i, 0.2f).Draw(p);
    }));

    public static Prop RedBulb { get; } = new Figure(new SKRect(0, 0, 220, 210), p => DarkroomThings.RedLamp(p));

    public static Prop Boots { get; } = new Figure(new SKRect(-8, -34, 38, 2), p =>
    {
        foreach (var x in new[] { 0f, 22 })
            p.Form(Paths.Parse(DarkPhoto.Boot, x, 0), new(new(150, 74, 56), Grain.Leather, 1, 0.6f, 0.2f), 1.4f, 1);
    });

    /// <summary>Torn, not read.</summary>
    public static Prop TornPage { get; } = Flat(new Figure(new SKRect(0, 0, 180, 230), p =>
    {
        p.Form("M4 4L176 4L176 150L160 160L146 148L128 168L112 154L92 176L74 160L56 180L38 164L20 182L4 170Z", Paper, 4, 4);
        for (var i = 0; i < 4; i++)
            p.Line(24, 34 + i * 28, 156 - i % 2 * 30, 34 + i * 28, Ink.Fade(0.5f), 5);
        p.Text("4", 140, 130, 44, new(176, 44, 48));
    }));

    /// <summary>A thing of paper.</summary>
    private static Prop Flat(Figure figure) => new(figure) { Relief = 0.1f };
}
