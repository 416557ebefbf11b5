using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level06;

/// <summary>What can be carried on the road to the gorge. Each is drawn once, for room, close-up and bar.</summary>
internal static class DesertThings
{
    private static readonly Material Chrome = Material.Steel.Lit(0.35f) with { Gloss = 1 };
    private static readonly SKColor Blue = new(56, 116, 190), Yellow = new(236, 184, 58), Red = new(204, 58, 48);

    public static Material Enamel(SKColor color) => new(color, Grain.None, Gloss: 0.35f);

    /// <summary>The gate key, on something that no pocket takes.</summary>
    public static Figure GateKey { get; } = new(new SKRect(0, 0, 240, 270), p =>
    {
        Hubcap(p, 120, 116, 112, DesertCars.Turquoise);
        p.Strand("M120 116C150 150 168 160 176 186", new(196, 60, 52), 7);
        using (p.At(184, 192, -28))
            p.Put(new Prop(Keys.Old(Material.Brass)) { Turn = 90 }, 20, 66, 92, Footing.Lying);
    });

    public static void Hubcap(Painter p, float x, float y, float radius, SKColor ring)
    {
        p.Ball(x, y, radius, Chrome);
        using (var edge = Paths.Circle(x, y, radius))
            p.Raise(edge, radius * 0.06f);
        using (var band = Paths.Circle(x, y, radius * 0.74f))
            p.Line(band, ring, radius * 0.1f);
        p.Ball(x, y, radius * 0.46f, Chrome.Lit(0.2f));
        using var dome = Paths.Circle(x, y, radius * 0.46f);
        p.Sink(dome, radius * 0.04f);
    }

    public static Figure Brush { get; } = new(new SKRect(0, 0, 260, 110), p =>
    {
        for (var i = 0; i < 26; i++)
            p.Line(108 + i * 5.4f, 50, 102 + i * 6, 104 - i % 3 * 4, Blue.Lit(i % 2 * 0.2f - 0.1f), 5);
        p.Form("M4 30C4 14 18 12 34 16L96 24C110 10 230 8 250 22C256 34 254 50 248 56L106 58C96 52 90 46 82 46L24 46"
            + "C10 46 4 40 4 30Z",
            Material.Oak.Lit(0.12f), 4, 5);
        p.Fill(Paths.Circle(24, 31, 5), Tone.Shade);
    });

    public static Figure Pliers { get; } = new(new SKRect(-62, 0, 62, 260), p =>
    {
        foreach (var side in new[] { -1, 1 })
            using (var grip =
                Paths.Parse("M4 96C30 110 50 150 46 200C44 232 40 250 30 254C18 256 16 244 20 222C26 180 14 146 -10 118Z",
                0, 0, side, 1))
                p.Form(grip, Enamel(Red), 4, 5);
        foreach (var side in new[] { -1, 1 })
            using (var jaw = Paths.Parse("M-2 112C20 104 30 90 28 66C26 36 12 12 2 4L2 60Z", 0, 0, side, 1))
                p.Form(jaw, Material.Steel.Lit(0.1f), 3, 4);
        for (var y = 20; y < 58; y += 7)
            p.Line(-6, y, 6, y, Tone.Shade.Fade(0.6f), 2);
        p.Ball(0, 92, 12, Chrome);
    });

    public static Figure ToolRoll { get; } = new(new SKRect(0, 0, 270, 120), p =>
    {
        p.Form("M18 18C60 6 210 6 252 18C266 40 266 84 252 104C210 116 60 116 18 104C4 84 4 40 18 18Z",
            Material.Leather.Of(new(160, 92, 54)), 4, 8);
        foreach (var x in new[] { 18f, 252 })
            using (var end = Paths.Oval(Paths.Rect(x - 14, 18, 28, 86)))
            {
                p.Shape(end, Material.Leather.Of(new(120, 66, 42)));
                p.Line(Paths.Parse($"M{x - 6} 60C{x - 8} 36 {x + 8} 36 {x + 7} 62C{x + 6} 84 {x - 2} 84 {x - 1} 64"),
                    Tone.Shade.Fade(0.6f), 3);
            }
        Wire(p);
    });

    /// <summary>The wire alone, round the roll.</summary>
    public static void Wire(Painter p)
    {
        foreach (var x in new[] { 96f, 108, 160, 172 })
            p.Strand($"M{x} 8C{x + 12} 40 {x + 12} 82 {x} 114", Material.Steel.Color.Lit(0.3f), 5);
        p.Strand("M102 30C130 12 150 46 168 26", Material.Steel.Color.Lit(0.3f), 5);
    }

    /// <summary>Yellow, with a drop of oil on it.</summary>
    public static Figure OilTin(bool isOpen) => new(new SKRect(0, 0, 170, 270), p =>
    {
        p.Form("M12 92L158 92L158 262L12 262Z", Enamel(Yellow), 5, 6, upright: true);
        p.Form("M12 92L64 62L106 62L158 92Z", Enamel(Yellow.Lit(0.15f)), 4);
        if (isOpen)
            p.Form("M70 64L100 64L96 34L142 6L150 18L108 48L104 64Z", Chrome, 3, 3);
        else
            p.Form(Paths.Rect(62, 32, 46, 36), Material.Iron.Lit(0.2f), 6);
        p.Form(Paths.Rect(12, 120, 146, 106), Enamel(new(70, 50, 44)), 3);
        p.Cut("drop", 85, 172, 84, Yellow.Lit(0.2f), 1);
    });

    /// <summary>Blue, with a drop of water on it.</summary>
    public static Figure Canister(bool isOpen) => new(new SKRect(0, 0, 220, 270), p =>
    {
        p.Form("M10 82C10 66 18 58 32 58L134 58L206 96L206 246C206 258 198 264 188 264L28 264C16 264 10 256 10 246Z",
            Enamel(Blue), 5, 7);
        for (var i = 0; i < 2; i++)
            p.Form(Paths.Rect(42 + i * 50, 22, 14, 42), Enamel(Blue.Lit(-0.1f)), 4, upright: true);
        p.Form(Paths.Rect(34, 14, 78, 16), Enamel(Blue.Lit(0.1f)), 7);
        using (p.At(168, 70, 28))
            if (isOpen)
                p.Fill(Paths.Oval(new SKRect(-20, -8, 20, 8)), Tone.Shade);
            else
                p.Form(Paths.Rect(-24, -24, 48, 30), Material.Brass, 6);
        p.Line(Paths.Parse("M28 100L186 244M186 112L28 244"), Blue.Lit(-0.3f), 7);
        p.Ball(108, 172, 46, Enamel(Blue.Lit(0.4f)));
        p.Cut("drop", 108, 172, 62, Blue.Lit(-0.3f), 1);
    });

    /// <summary>On a string, as the scarecrow wears it.</summary>
    public static Figure ShedKey { get; } = new(new SKRect(0, 0, 110, 240), p =>
    {
        p.Strand("M10 4C30 60 44 70 54 84C66 70 84 60 100 4", new(214, 190, 150), 6);
        p.Put(new Prop(Keys.Old(Material.Brass)) { Turn = 90 }, 55, 194, 62, Footing.Lying);
    });

    public static Prop Spanner { get; } = Tools.Spanner();

    public static Figure Wheel { get; } =
        new(new SKRect(-100, -100, 100, 100), p => DesertCars.Wheel(p, 0, 0, 100, DesertCars.Pink));

    public static readonly (string Name, string Sign, SKColor Glass)[] Marbles =
        [("red", "sun", new(220, 62, 48)), ("green", "oak-leaf", new(58, 158, 84)), ("blue", "drop", new(52, 106, 214)),
            ("pink", "spiral-shell", new(232, 122, 172)), ("yellow", "polar-star", new(238, 184, 46))];

    /// <summary>Five marbles rattle in it.</summary>
    public static Figure MarbleBox { get; } = new(new SKRect(0, 0, 240, 170), p =>
    {
        p.Vessel(new SKRect(6, 20, 234, 164), 0.36f, Material.Oak, Material.Oak.Color, 0.94f);
        using var lid = Paths.Oval(new SKRect(2, 4, 238, 98));
        p.Form(lid, Material.Oak.Lit(0.16f), 5, 4);
        using (var ring = Paths.Oval(new SKRect(24, 14, 216, 86)))
            p.Line(ring, Material.Brass.Color, 5);
        for (var i = 0; i < 5; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 5);
            p.Ball(120 + sin * 66, 50 - cos * 24, 13, Enamel(Marbles[i].Glass));
        }
    });

    /// <summary>An iron cross for nuts of four sizes.</summary>
    public static Figure Wrench { get; } = new(new SKRect(-110, -110, 110, 110), p =>
    {
        var iron = Material.Steel.Of(new(168, 178, 194));
        foreach (var turn in new[] { 0, 90 })
            using (p.At(0, 0, turn))
            {
                p.Form(Paths.Rect(-92, -9, 184, 18), iron, 8);
                foreach (var x in new[] { -108f, 78 })
                    p.Form(Paths.Rect(x, -15, 30, 30), iron.Lit(0.2f), 5);
            }
        p.Ball(0, 0, 17, iron.Lit(0.1f));
    });

    /// <param name="height">How far it is wound up, from the ground to its head.</param>
    public static Figure JackOf(float height) => new(new SKRect(-120, -height, 120, 0), p =>
    {
        var green = Enamel(new(74, 146, 86));
        p.Form(Paths.Rect(-62, -16, 124, 16), green.Lit(-0.2f), 4);
        var (middle, reach) = (-height / 2, MathF.Sqrt(MathF.Max(900, 10000 - height * height / 4)));
        foreach (var (x, y) in new[] { (-14f, -14f), (14, -14), (-14, -height + 14), (14, -height + 14) })
            p.Line(x, y, MathF.Sign(x) * reach, middle, green.Color.Lit(-0.4f), 25);
        foreach (var (x, y) in new[] { (-14f, -14f), (14, -14), (-14, -height + 14), (14, -height + 14) })
            p.Line(x, y, MathF.Sign(x) * reach, middle, green.Color, 18);
        p.Form(Paths.Rect(-reach - 12, middle - 7, reach * 2 + 24, 14), Chrome, 6);
        foreach (var x in new[] { -reach, reach })
            p.Ball(x, middle, 15, Material.Steel);
        p.Form(Paths.Rect(-36, -height, 72, 18), green.Lit(0.1f), 5);
    });

    public static Figure Jack { get; } = JackOf(96);

    public static Figure Nozzle { get; } = new(new SKRect(0, 0, 270, 190), p =>
    {
        p.Form("M96 40L182 34C224 34 250 66 264 122L240 130C228 86 212 66 180 66L96 74Z", Chrome, 4, 5);
        p.Form("M60 26L132 22L140 84L112 88L84 184L26 170L58 78Z", Material.Brass, 5, 6);
        p.Line(Paths.Parse("M128 84C142 130 118 164 86 160"), Material.Brass.Color.Lit(-0.3f), 12);
        p.Line(Paths.Parse("M112 88C116 120 104 140 92 146"), Enamel(Red).Color, 10);
        p.Form(Paths.Rect(92, 28, 14, 52), Material.Brass.Lit(0.2f), 4);
    });

    public static Figure JackHandle { get; } = new(new SKRect(0, 0, 300, 120), p =>
    {
        p.Strand("M12 24L156 24C170 24 172 34 172 44L172 92C172 104 180 106 190 106L288 106", Material.Steel.Color.Lit(0.1f), 17);
        p.Form(Paths.Rect(206, 94, 88, 24), Enamel(new(74, 146, 86)), 11);
        p.Form(Paths.Rect(0, 12, 24, 24), Chrome, 4);
    });

    /// <param name="blades">Four; the old one has kept one.</param>
    public static Figure Fan(int blades = 4) => new(new SKRect(-105, -105, 105, 105), p =>
    {
        for (var i = 0; i < 4; i++)
            using (p.At(0, 0, i * 90 + 20))
                if (i < blades)
                    p.Form("M-14 -18C-50 -40 -52 -92 -14 -102C22 -104 34 -58 14 -18Z",
                        Enamel(blades == 4 ? DesertCars.Turquoise : new(150, 108, 84)), 4, 6);
                else
                    p.Form("M-12 -18L-18 -40L-4 -34L6 -46L14 -18Z", Enamel(new(150, 108, 84)), 3, 4);
        p.Ball(0, 0, 30, Chrome);
        p.Nut(0, 0, 15, Material.Steel);
    });

    public static Figure Coin { get; } = new(new SKRect(-70, -70, 70, 70), p =>
    {
        p.Ball(0, 0, 68, Material.Brass.Lit(0.1f));
        using (var edge = Paths.Circle(0, 0, 68))
            p.Raise(edge, 7);
        using (var ring = Paths.Circle(0, 0, 54))
            p.Sink(ring, 4);
        p.Engrave("game-icons:sun", 0, 0, 76, Material.Brass.Color.Lit(-0.25f));
    });

    /// <summary>Cooking fat, with the dent of a thumb in it.</summary>
    public static Figure Fat { get; } = new(new SKRect(0, 0, 190, 160), p =>
    {
        p.Vessel(new SKRect(6, 6, 184, 154), 0.28f, Enamel(new(238, 234, 222)), new(250, 238, 196), 0.98f);
        p.Form(Paths.Rect(12, 82, 166, 44), Enamel(new(90, 146, 170)), 4);
        p.Cut("cooking-pot", 95, 104, 38, new(244, 240, 226), 1);
        using var dent = Paths.Oval(new SKRect(82, 20, 126, 40));
        p.Fill(dent, new(222, 200, 142));
        p.Sink(dent, 3);
    });

    /// <summary>A frying pan that somebody has turned over.</summary>
    public static Figure Pan { get; } = new(new SKRect(0, 18, 334, 116), p =>
    {
        var iron = Material.Iron.Of(new(96, 90, 112));
        p.Form("M136 70L16 88C2 90 4 108 18 107L140 96Z", Material.Oak.Lit(0.1f), 5, 5);
        p.Fill(Paths.Circle(22, 98, 4.6f), Tone.Shade);
        p.Form("M112 86C116 72 130 54 146 46L300 46C316 54 328 72 332 86C332 102 290 114 222 114C154 114 112 102 112 86Z",
            iron, 5, 6);
        using var bottom = Paths.Oval(new SKRect(142, 26, 304, 70));
        p.Shape(bottom, iron.Lit(0.14f));
        p.SoftLine(Paths.Parse("M170 40C200 32 250 32 276 42"), SKColors.White.Fade(0.3f), 7, 3);
    });

    /// <summary>A stone from the road, never round.</summary>
    public static void Stone(Painter p, float x, float y, float size)
    {
        var dice = p.Dice(new SKRect(x, y, x + size, y + size));
        var corners = new SKPoint[7];
        for (var i = 0; i < corners.Length; i++)
        {
            var (sin, cos) = MathF.SinCos((i + dice.Between(-0.22f, 0.22f)) * MathF.Tau / corners.Length);
            corners[i] = new(x + sin * size * dice.Between(0.92f, 1.14f), y - cos * size * dice.Between(0.62f, 0.78f));
        }
        using var stone = Paths.Polygon(corners);
        p.Form(stone, Material.Sandstone.Of(new SKColor(176, 128, 122).Lit(dice.Between(-0.22f, 0.12f))),
            MathF.Max(2, size * 0.1f), size * 0.16f);
    }

    /// <summary>A round of stones, the fire in it, and a kettle on three legs.</summary>
    /// <param name="size">Half of its width.</param>
    public static void Hearth(Painter p, float x, float y, float size)
    {
        Ring(0.5f, 1);
        using (var ash = Paths.Oval(new SKRect(x - size * 0.8f, y - size * 0.24f, x + size * 0.8f, y + size * 0.24f)))
            p.SoftFill(ash, new SKColor(58, 38, 50).Fade(0.8f), size * 0.06f);
        foreach (var turn in new[] { -16f, 14 })
            using (p.At(x, y, turn))
                p.Form(Paths.Rect(-size * 0.56f, -size * 0.07f, size * 1.12f, size * 0.14f),
                    Material.Oak.Lit(-0.3f), size * 0.06f);
        p.Line(x - size * 0.8f, y, x, y - size * 1.75f, Material.Iron.Color, size * 0.075f);
        p.Line(x + size * 0.8f, y, x, y - size * 1.75f, Material.Iron.Color, size * 0.075f);
        p.Line(x, y - size * 1.75f, x, y - size * 1.2f, Material.Iron.Color, size * 0.035f);
        p.Put("teapot", x, y - size * 0.5f, size * 0.8f, Footing.Free);
        Ring(0, 0.5f);
        p.Later(q =>
        {
            q.Glow(x, y - size * 0.2f, size * 2, new(255, 150, 70), 0.55f);
            foreach (var (off, height) in new[] { (-0.24f, 0.4f), (0, 0.58f), (0.24f, 0.36f) })
                using (var flame = Paths.Parse("M0 0C-14 -6 -12 -22 -4 -32C-2 -24 2 -28 2 -46C14 -30 16 -10 0 0Z", x + off * size,
                    y - size * 0.02f, height * size / 46))
                    q.Fill(flame, new SKColor(255, 206, 110).Fade(0.9f));
        });

        // From 0 to 0.5 are those before the fire, the others lie behind it.
        void Ring(float from, float to)
        {
            for (var i = 0; i < 12; i++)
            {
                var turn = (i + 0.5f) / 12;
                if (turn < from || turn >= to)
                    continue;
                var (sin, cos) = MathF.SinCos(turn * MathF.Tau);
                Stone(p, x + cos * size * 0.98f, y + sin * size * 0.34f, size * (0.17f + 0.04f * sin));
            }
        }
    }

    /// <summary>It lies between two rails and is seen from its end.</summary>
    public static void Roller(Painter p, float x, float y, float radius)
    {
        var steel = Material.Steel.Of(new(168, 140, 144));
        using (p.At(radius * 0.34f, -radius * 0.3f))
            p.Ball(x, y, radius, steel.Lit(-0.35f));
        p.Ball(x, y, radius, steel);
        using (var end = Paths.Circle(x, y, radius * 0.86f))
            p.Fill(end, steel.Color.Lit(0.08f));
        using (var rim = Paths.Circle(x, y, radius * 0.86f))
            p.Raise(rim, radius * 0.1f);
        p.Nut(x, y, radius * 0.36f, Material.Iron.Lit(0.15f));
    }

    public static Figure Crank { get; } = new(new SKRect(0, 0, 250, 200), p =>
    {
        p.Form(Paths.Rect(8, 8, 44, 44), Material.Iron.Lit(0.2f), 5);
        p.Line(Paths.Parse("M30 30L170 150"), Material.Iron.Color.Lit(-0.2f), 25);
        p.Line(Paths.Parse("M30 30L170 150"), Material.Iron.Color.Lit(0.25f), 17);
        p.Ball(170, 150, 18, Material.Steel);
        p.Form("M168 130L232 118C244 118 246 158 234 164L172 170Z", Material.Oak.Lit(0.15f), 5, 5);
    });

    public static Figure Propeller { get; } = new(new SKRect(-105, -105, 105, 105), p =>
    {
        for (var i = 0; i < 3; i++)
            using (p.At(0, 0, i * 120))
                p.Form("M-12 -14C-62 -46 -48 -104 8 -100C46 -94 42 -42 14 -10Z", Material.Brass.Lit(i * 0.05f), 5, 6);
        p.Ball(0, 0, 24, Material.Brass.Lit(0.15f));
        using var hole = Paths.Circle(0, 0, 10);
        p.Fill(hole, Tone.Shade);
    });

    public static Figure BreadKnife { get; } = new(new SKRect(0, 0, 330, 70), p =>
    {
        p.Form("M112 18L310 14C328 18 328 30 322 36L316 44L306 38L296 46L286 39L276 47L266 40L256 48L246 41L236 49"
            + "L226 42L216 50L206 43L196 51L186 44L176 52L166 45L156 52L146 46L112 50Z",
            Chrome, 2, 4);
        p.Form("M4 22C10 8 100 12 118 16L118 54C90 54 60 60 28 62C8 62 0 40 4 22Z", Material.Oak, 4, 5);
        foreach (var x in new[] { 34f, 66, 98 })
            p.Ball(x, 35, 5, Material.Brass);
    });

    /// <summary>The Driver's. Lost at Easter.</summary>
    public static Figure Purse { get; } = new(new SKRect(0, 0, 210, 170), p =>
    {
        p.Form("M30 46L180 46C202 80 214 130 196 154C170 170 40 170 14 154C-4 130 8 80 30 46Z",
            Material.Leather.Of(new(206, 50, 56)), 5, 8);
        p.Form(Paths.Rect(24, 34, 162, 18), Material.Brass, 7);
        foreach (var x in new[] { 94f, 116 })
            p.Ball(x, 22, 13, Material.Brass.Lit(0.15f));
        p.Line(Paths.Parse("M40 66C60 90 56 130 50 152M170 66C150 90 154 130 160 152"), new SKColor(120, 22, 34).Fade(0.5f), 4);
    });

    public static Figure Cap { get; } = new(new SKRect(0, 0, 220, 110), p =>
    {
        var tweed = new Material(new(150, 122, 92), Grain.Cloth);
        p.Form("M14 66C10 22 70 4 122 6C172 8 200 34 200 68C150 88 60 88 14 66Z", tweed, 4, 6);
        p.Form("M110 74C150 64 200 62 216 84C206 104 150 104 110 92Z", tweed.Lit(-0.2f), 3, 4);
        p.Ball(112, 10, 7, tweed);
        p.Line(Paths.Parse("M112 12C70 24 40 44 30 70M112 12C116 40 112 60 108 80M112 12C150 24 174 44 184 70"),
            tweed.Color.Lit(-0.4f).Fade(0.6f), 2.6f);
    });

    /// <summary>It was here first.</summary>
    public static Figure Lizard { get; } = new(new SKRect(0, 0, 320, 130), p =>
    {
        var skin = new Material(new(104, 176, 86), Grain.Leather, 1, 0.6f, 0.1f);
        foreach (var leg in new[] { "M96 74C80 96 70 108 58 112L44 106M58 112L48 120M58 112L64 122",
            "M178 78C186 100 198 112 210 112L222 104M210 112L222 118M210 112L204 122" })
            p.Line(Paths.Parse(leg), skin.Color.Lit(-0.25f), 9);
        p.Form("M8 58C8 40 26 28 48 34C66 26 90 40 110 42C150 34 186 44 208 60C240 82 280 88 298 66C306 50 292 38 280 46"
            + "C276 34 300 20 314 46C322 84 282 112 236 102C200 94 180 92 150 92C110 96 80 88 60 78C36 82 10 76 8 58Z",
            skin, 4, 5);
        for (var i = 0; i < 7; i++)
            p.Ball(84 + i * 19, 54 + i * 3.4f, 5, Enamel(new(236, 206, 90)));
        p.Ball(34, 48, 7, Enamel(new(246, 216, 96)));
        p.Ball(33, 48, 3.4f, new(Tone.Shade, Grain.None));
        p.Line(Paths.Parse("M10 62C24 68 36 66 46 62"), skin.Color.Lit(-0.6f), 3);
    });
}
