using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

/// <summary>What can be carried in the clinic, drawn once for room, close-up and bar.</summary>
internal static class ClinicItems
{
    private static readonly Material Brass = Material.Brass, Paper = Material.Parchment.Of(new(240, 234, 214)),
        Leather = Material.Leather.Of(new(176, 122, 78));
    private static readonly SKColor Ink = new(60, 62, 88);

    /// <summary>Fields with signs: the nine of the steel box.</summary>
    public static readonly string[] Signs =
        ["moon", "sheep", "key", "owl", "candle-light", "sailboat", "bed", "round-star", "feather"];

    public static Prop Wool { get; } = Yarn(new(150, 160, 176));

    public static Figure Yarn(SKColor colour) => new(new SKRect(-52, -52, 78, 52), p =>
    {
        p.Strand("M20 40C50 54 56 30 74 44", colour, 5);
        p.Ball(0, 0, 46, new(colour, Grain.Cloth));
        using var ball = Paths.Circle(0, 0, 45);
        using var inside = p.Inside(ball);
        for (var i = -4; i <= 4; i++)
        {
            p.Line(Paths.Parse($"M-50 {i * 11}C-20 {i * 11 - 16} 20 {i * 11 - 16} 50 {i * 11}"),
                colour.Lit(i % 2 == 0 ? 0.34f : -0.3f).Fade(0.75f), 3.4f);
            if (i > 0)
                p.Line(Paths.Parse($"M{i * 14 - 60} -50C{i * 14 - 30} -20 {i * 14 - 34} 20 {i * 14 - 54} 50"),
                    colour.Lit(0.4f).Fade(0.7f), 3.4f);
        }
    });

    /// <summary>Long and white, with a bobble.</summary>
    public static Prop Nightcap { get; } = new Figure(new SKRect(0, 0, 170, 200), p =>
    {
        var cloth = Material.Linen.Of(new(232, 236, 238));
        p.Drape("M22 160C14 96 40 26 92 20C140 14 160 60 156 116L138 120C134 82 118 66 108 82C100 104 112 130 118 160Z", cloth,
            12, "M46 150C44 96 62 50 96 34", "M78 156C76 118 84 82 104 58");
        for (var i = 0; i < 4; i++)
            p.Line(Paths.Parse($"M{26 + i * 9} {132 - i * 27}"
                + $"C{54 + i * 8} {142 - i * 28} {84 + i * 4} {140 - i * 26} {110 + i * 2} {128 - i * 20}"),
                new SKColor(122, 160, 176).Fade(0.75f), 8);
        p.Form(new SKRect(12, 150, 130, 190), cloth.Lit(0.2f), 18);
        p.Ball(148, 130, 20, new(new(238, 242, 244), Grain.Cloth));
    });

    public static Prop Feather { get; } = new Figure(new SKRect(0, 0, 74, 220), p =>
    {
        p.Form("M38 4C70 30 74 96 52 160L40 172L30 160C4 100 6 40 38 4Z", new(new(240, 242, 240), Grain.Paper, 0.6f), 3,
            4, upright: true);
        for (var y = 30; y < 160; y += 13)
        {
            p.Line(40, y + 16, 16 + y % 3 * 3, y, new SKColor(150, 166, 182).Fade(0.55f), 2);
            p.Line(40, y + 16, 62 - y % 4 * 2, y - 2, new SKColor(150, 166, 182).Fade(0.55f), 2);
        }
        using var quill = Paths.Parse("M38 10C42 70 42 140 34 214");
        p.Line(quill, new(196, 188, 168), 4);
    });

    public static Prop PorterCard { get; } = Card(new(60, 128, 100), "moon");

    public static Prop SecondCard { get; } = Card(new(58, 106, 168), "round-star");

    private static Prop Card(SKColor colour, string sign) => new(new Figure(new SKRect(0, 0, 220, 140), p =>
    {
        p.Form(Paths.Rect(2, 2, 216, 136), new(colour, Grain.Paper, 1, 0.3f, 0.2f), 12);
        p.Fill(Paths.Rect(2, 104, 216, 18), new(32, 36, 52));
        p.Fill(Paths.Rect(20, 20, 66, 70), new(232, 238, 228), 5);
        p.Engrave($"game-icons:{sign}", 53, 55, 52, colour.Lit(-0.3f), 0, 0);
        for (var i = 0; i < 3; i++)
            p.Line(104, 32 + i * 22, 196 - i * 22, 32 + i * 22, new SKColor(240, 244, 226).Fade(0.8f), 7);
    })) { Relief = 0.2f };

    /// <summary>The key of a clockwork: a butterfly and a hollow shaft.</summary>
    public static Prop WindingKey { get; } = new Figure(new SKRect(0, 0, 120, 170), p =>
    {
        p.Form(Paths.Rect(50, 74, 20, 90), Brass, 6, upright: true);
        p.Form("M60 62C30 4 2 12 8 46C10 78 40 84 60 74C80 84 110 78 112 46C118 12 90 4 60 62Z", Brass, 5, 5);
        foreach (var x in new[] { 34f, 86 })
            using (var eye = Paths.Oval(new SKRect(x - 12, 34, x + 12, 60)))
            {
                p.Fill(eye, Tone.Shade.Lit(0.1f));
                p.Sink(eye, 3);
            }
        p.Ball(60, 68, 11, Brass.Lit(0.1f));
        p.Fill(Paths.Oval(new SKRect(54, 156, 66, 163)), Tone.Shade);
    });

    /// <summary>Put in: only its wings are seen, about the hole.</summary>
    public static Prop WindingKeyFromTheFront { get; } = new Figure(new SKRect(-68, -42, 68, 42), p =>
    {
        foreach (var side in new[] { -1, 1 })
        {
            using var wing = Paths.Parse("M4 0C12 -30 40 -40 56 -26C66 -12 66 12 56 26C40 40 12 30 4 0Z", 0, 0, side, 1);
            p.Line(wing, Tone.Shade, 6);
            p.Form(wing, Brass.Lit(0.3f), 4, 5);
            using var eye = Paths.Oval(Paths.Rect(side * 38 - 9, -12, 18, 24));
            p.Fill(eye, Tone.Shade.Lit(0.1f));
            p.Sink(eye, 3);
        }
        p.Ball(0, 0, 15, Brass.Lit(0.14f));
        p.Ball(0, 0, 6, Brass.Lit(-0.4f));
    });

    /// <summary>An oval case with three brass wheels.</summary>
    public static Prop MusicCase { get; } = new Figure(new SKRect(0, 0, 260, 170), p =>
    {
        using (var handle = Paths.Parse("M96 34C98 4 162 4 164 34"))
        {
            p.Line(handle, Tone.Shade, 16);
            p.Line(handle, Leather.Color.Lit(-0.2f), 11);
        }
        using (var body = Paths.Box(new SKRect(6, 28, 254, 164), 66))
            p.Form(body, Leather, 6, 6);
        using (var seam = Paths.Box(new SKRect(20, 42, 240, 150), 54))
            p.Line(seam, Leather.Color.Lit(0.4f).Fade(0.7f), 3);
        p.Plate(new SKRect(72, 62, 188, 112), Brass, 10, 4);
        for (var i = 0; i < 4; i++)
            p.Fill(Paths.Rect(82 + i * 25, 72, 20, 30), new(238, 226, 196), 3);
        p.Engrave("game-icons:musical-notes", 130, 132, 30, Brass.Color, 0, 0);
    });

    /// <summary>A sheet of music, folded once.</summary>
    public static Prop SongSheet { get; } = new(new Figure(new SKRect(0, 0, 190, 230), p =>
    {
        p.Form("M8 10L176 4L184 222L14 226Z", Paper.Lit(-0.08f), 2, 4);
        p.Form("M8 10L176 4L180 118L10 122Z", Paper, 2, 4);
        for (var row = 0; row < 2; row++)
            for (var i = 0; i < 4; i++)
                p.Line(24, 34 + row * 42 + i * 7, 164, 32 + row * 42 + i * 7, Ink.Fade(0.7f), 1.6f);
        foreach (var (x, y) in new[] { (46f, 48f), (76, 40), (108, 52), (140, 44), (54, 92), (90, 84), (128, 78) })
        {
            p.Ball(x, y, 6, new(Ink, Grain.None));
            p.Line(x + 5, y, x + 5, y - 24, Ink, 2.4f);
        }
        p.Line(12, 121, 178, 117, Ink.Fade(0.25f), 4);
    })) { Relief = 0.25f };

    /// <summary>A wooden case on a strap: it writes down how somebody sleeps.</summary>
    public static Prop SleepRecorder { get; } = new Figure(new SKRect(0, 0, 230, 170), p =>
    {
        p.Form(Paths.Rect(8, 26, 214, 136), Material.Oak, 14);
        p.Form(Paths.Rect(8, 26, 214, 42), Material.Oak.Lit(0.12f), 12);
        foreach (var x in new[] { 44f, 162 })
        {
            p.Form(Paths.Rect(x, 14, 26, 152), Leather, 5, upright: true);
            p.Plate(Paths.Rect(x - 4, 84, 34, 26), Brass, 5, 2);
        }
        p.Plate(Paths.Rect(86, 84, 60, 48), Brass, 8, 3);
        p.Engrave("game-icons:night-sleep", 116, 108, 38, new(82, 52, 42), 0, 1);
    });

    /// <summary>Folded flat, as it leans on a wall.</summary>
    public static Prop FoldingChair { get; } = new Figure(new SKRect(0, 0, 130, 290), p =>
    {
        var green = ClinicLight.Enamelled(new(138, 220, 166));
        foreach (var x in new[] { 10f, 104 })
            p.Form(Paths.Rect(x, 8, 16, 276), green, 7, upright: true);
        for (var i = 0; i < 2; i++)
            p.Form(Paths.Rect(14, 26 + i * 38, 102, 24), green.Lit(0.16f), 7);
        p.Form(Paths.Rect(16, 122, 98, 100), green.Lit(0.24f), 9);       // the seat
        for (var i = 1; i < 4; i++)
            p.Line(22, 122 + i * 25, 108, 122 + i * 25, green.Color.Lit(-0.4f), 4);
        p.Form(Paths.Rect(14, 246, 102, 12), green, 5);
        p.Ball(18, 150, 7, ClinicLight.Steel);
        p.Ball(112, 150, 7, ClinicLight.Steel);
    });

    /// <summary>Open, and high enough for a shelf.</summary>
    public static Figure StandingChair { get; } = new(new SKRect(0, 0, 170, 290), p =>
    {
        var green = ClinicLight.Enamelled(new(138, 220, 166));
        p.Line(40, 150, 14, 282, green.Color.Lit(-0.3f), 13);
        p.Line(130, 150, 156, 282, green.Color.Lit(-0.3f), 13);
        foreach (var x in new[] { 24f, 132 })
            p.Form(Paths.Rect(x, 6, 14, 156), green, 6, upright: true);
        for (var i = 0; i < 2; i++)
            p.Form(Paths.Rect(28, 20 + i * 38, 114, 24), green.Lit(0.16f), 7);
        p.Line(34, 168, 140, 284, green.Color, 13);
        p.Line(136, 168, 30, 284, green.Color, 13);
        p.Form("M18 138L152 138L164 172L6 172Z", green.Lit(0.12f), 5, 6);
    });

    /// <summary>A page of a notebook. Somebody keeps account of soup.</summary>
    public static Prop SoupList { get; } = new(new Figure(new SKRect(0, 0, 180, 220), p =>
    {
        p.Form(Paths.Rect(6, 12, 168, 202), Paper, 5);
        for (var i = 0; i < 7; i++)
            p.Ball(24 + i * 22, 14, 5, ClinicLight.Steel);
        p.Put(new Prop("pot-of-food") { Saturation = 0.7f }, 90, 112, 74, Footing.Lying);
        for (var i = 0; i < 3; i++)
            p.Line(28, 138 + i * 24, 152, 138 + i * 24, Ink.Fade(0.4f), 3);
    })) { Relief = 0.2f };

    public static Prop Handle { get; } = new Figure(new SKRect(0, 0, 190, 150), p =>
    {
        p.Form(Paths.Rect(14, 92, 52, 50), Brass, 10);
        p.Fill(Paths.Rect(30, 108, 20, 20), Tone.Shade, 2);
        p.Form("M30 96C34 56 90 40 140 40L142 60C100 62 62 72 56 98Z", Brass.Lit(0.04f), 4, 5);
        p.Form(Paths.Rect(126, 8, 34, 76), Material.Mahogany, 15, upright: true);
    });

    /// <summary>Paper with holes: a song for a machine.</summary>
    public static Prop MusicRoll { get; } = new Figure(new SKRect(0, 0, 220, 130), p =>
    {
        p.Form("M30 30L170 30C200 34 216 70 212 116L64 116C60 70 50 44 30 30Z", Paper, 3, 5);
        for (var i = 0; i < 18; i++)
            p.Fill(Paths.Rect(72 + i % 6 * 22 + i / 6 % 2 * 9, 48 + i / 6 * 21, i % 4 == 1 ? 16 : 8, 8), new(84, 78, 96), 3);
        p.Form(Paths.Rect(6, 8, 204, 34), Paper.Lit(0.16f), 16);
        foreach (var x in new[] { 2f, 202 })
            p.Form(Paths.Rect(x, 4, 16, 42), Material.Oak, 6, upright: true);
    });

    /// <summary>A small bottle, for a very small patient.</summary>
    public static Prop Mash { get; } = new Figure(new SKRect(0, 0, 110, 210), p =>
    {
        using (var glass = Paths.Parse("M40 66L70 66C98 82 104 104 104 130L104 190C104 202 96 206 86 206L24 206"
            + "C14 206 6 202 6 190L6 130C6 104 12 82 40 66Z"))
        {
            p.Shadow(glass, 5, 0.5f);
            p.Fill(glass, new(222, 236, 234));
            using (p.Inside(glass))
                p.Blend(new SKRect(0, 100, 110, 210), new(252, 214, 92), new(238, 174, 64));
            p.Raise(glass, 5, 0.8f);
            p.SoftLine(Paths.Parse("M20 190L20 130C20 112 26 100 34 92"), SKColors.White.Fade(0.8f), 7, 2);
        }
        p.Form(Paths.Rect(30, 46, 50, 26), ClinicLight.Mint, 6);
        p.Form("M44 46C44 20 48 8 55 8C62 8 66 20 66 46Z", new(new(226, 190, 150), Grain.None, Gloss: 0.4f), 3, 3);
        for (var i = 0; i < 4; i++)
            p.Line(84, 122 + i * 20, 100, 122 + i * 20, new(98, 92, 84), 3);
    });

    /// <summary>For feeding: it has no needle.</summary>
    public static Prop Syringe { get; } = Feeder(plunger: 0, isFull: false);

    /// <param name="plunger">How far it is pulled out.</param>
    public static Figure Feeder(float plunger, bool isFull) => new(new SKRect(0, 0, 400, 110), p =>
    {
        p.Form(Paths.Rect(90 + plunger, 46, 236, 18), ClinicLight.Mint, 4);
        p.Form(Paths.Rect(318 + plunger, 16, 18, 78), ClinicLight.Mint.Lit(0.1f), 7, upright: true);
        using (var glass = Paths.Box(Paths.Rect(70, 22, 170, 66), 9))
        {
            p.Shadow(glass, 5, 0.5f);
            p.Fill(glass, new(212, 230, 232));
            if (isFull)
                using (p.Inside(glass))
                    p.Blend(new SKRect(70, 22, 84 + plunger, 88), new(255, 222, 110), new(236, 172, 66));
            p.Form(Paths.Rect(76 + plunger, 28, 22, 54), new(new(76, 92, 106), Grain.None, Gloss: 0.4f), 5, upright: true);
            p.Raise(glass, 4, 0.8f);
        }
        for (var i = 0; i < 6; i++)
            p.Line(104 + i * 22, 26, 104 + i * 22, i % 2 == 0 ? 50 : 40, new(72, 86, 104), 3);
        p.Form(Paths.Rect(228, 10, 16, 90), ClinicLight.Enamel, 6, upright: true);
        p.Form("M72 42L24 48L6 50L6 60L24 62L72 68Z", ClinicLight.Enamel, 3, 4);
    });

    public static Prop RowCard { get; } = SignCard(isRow: true);

    public static Prop ColumnCard { get; } = SignCard(isRow: false);

    private static Prop SignCard(bool isRow) => new(new Figure(new SKRect(0, 0, 220, 160), p =>
    {
        var colour = isRow ? new SKColor(222, 196, 132) : new(154, 196, 206);
        p.Form("M30 4L214 4L214 156L30 156L4 120L4 40Z", new(colour, Grain.Paper), 3, 4);
        using (var hole = Paths.Circle(28, 80, 11))
        {
            p.Fill(hole, Tone.Shade.Lit(0.1f));
            p.Line(hole, Brass.Color, 5);
        }
        for (var i = 0; i < 3; i++)
            if (isRow)
                p.Form(Paths.Rect(60, 26 + i * 40, 132, 26), new(colour.Lit(-0.4f), Grain.Paper), 6);
            else
                p.Form(Paths.Rect(62 + i * 46, 24, 34, 112), new(colour.Lit(-0.4f), Grain.Paper), 6);
    })) { Relief = 0.25f };

    public static Prop Film { get; } = FilmOf(4);

    /// <summary>The month stands on its lid.</summary>
    public static Figure FilmOf(int month) => new(new SKRect(-80, -80, 80, 80), p =>
    {
        p.Ball(0, 0, 76, ClinicLight.Steel);
        using (var lid = Paths.Circle(0, 0, 64))
        {
            p.Shape(lid, ClinicLight.Steel.Lit(0.12f));
            p.Raise(lid, 4);
        }
        p.Form(Paths.Rect(-44, -26, 88, 52), Paper, 7);
        p.Text($"{month:00}", 0, 18, 50, new(66, 60, 80));
    });

    /// <summary>Length of its teeth, from the swallow on.</summary>
    public static readonly int[] Teeth = [2, 5, 1, 4];

    /// <summary>Its bow is a swallow, and its teeth are long and short.</summary>
    public static Prop GateKey { get; } = new Figure(new SKRect(0, 0, 330, 170), p =>
    {
        var steel = ClinicLight.Steel.Lit(0.12f);
        p.Form(Paths.Rect(96, 46, 226, 22), steel, 6);
        for (var i = 0; i < Teeth.Length; i++)
            p.Form(Paths.Rect(136 + i * 47, 60, 32, 12 + Teeth[i] * 17), steel, 4, upright: true);
        p.Ball(56, 58, 52, steel);
        using (var field = Paths.Circle(56, 58, 38))
        {
            p.Fill(field, Tone.Shade.Lit(0.12f));
            p.Sink(field, 4);
        }
        p.Swallow(56, 58, 62, Brass.Color.Lit(0.2f), 1);
    });
}
