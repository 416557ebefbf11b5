using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

/// <summary>Everything on paper that can be carried from Quay 9.</summary>
internal static class QuayPapers
{
    private static readonly Material White = Material.Parchment.Of(new(242, 236, 220)), Brass = Material.Brass;
    private static readonly SKColor Claret = new(150, 48, 52);

    public static Prop LastPage { get; } = Flat(new Figure(new SKRect(0, 0, 150, 190), p =>
    {
        p.Form("M4 6L146 2L148 170L128 186L108 168L88 186L66 168L46 186L24 170L4 184Z", White, 2, 4);
        QuayProps.Writing(p, new SKRect(20, 20, 130, 120), 5, 6);
        p.Engrave("game-icons:sailboat", 74, 144, 36, Claret, 0, 0);
    }));

    /// <summary>Five strips of what was one page.</summary>
    public static Prop Strips { get; } = Flat(new Figure(new SKRect(0, 0, 170, 180), p =>
    {
        for (var i = 0; i < 5; i++)
            using (p.At(22 + i * 31, 92, (i - 2) * 6 + i % 2 * 5))
            {
                p.Form(Paths.Rect(-13, -84, 26, 168), White.Lit(i % 2 * -0.06f), 2);
                QuayProps.Writing(p, new SKRect(-9, -74, 9, 70), 9, 5);
            }
    }));

    public static Prop MachineCard { get; } = Flat(new Figure(new SKRect(0, 0, 150, 170), p =>
    {
        p.Form(Paths.Rect(4, 4, 142, 162), White, 8);
        QuayProps.Writing(p, new SKRect(20, 24, 130, 62), 2, 7);
        for (var i = 0; i < 8; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.PI / 4);
            p.Ball(75 + sin * 34, 112 - cos * 34, 7, new(new(236, 168, 66), Grain.None));
        }
    }));

    public static Prop Slip { get; } = Flat(new Figure(new SKRect(0, 0, 110, 200), p =>
    {
        Sheet(p, new SKRect(4, 4, 106, 196));
        p.Line(10, 112, 100, 112, Claret.Fade(0.7f), 2.4f);
        QuayProps.Writing(p, new SKRect(16, 20, 94, 100), 4, 6);
        QuayProps.Writing(p, new SKRect(16, 124, 94, 180), 3, 6);
    }));

    /// <summary>The lower half of the slip.</summary>
    public static Prop Order { get; } = Flat(new Figure(new SKRect(0, 0, 130, 110), p =>
    {
        p.Form("M4 18L20 8L38 18L56 6L74 18L92 8L110 18L126 10L126 106L4 106Z", White, 2, 4);
        QuayProps.Writing(p, new SKRect(18, 30, 112, 94), 3, 7);
    }));

    /// <summary>A tube of brass with felt at both ends, for letters in a hurry.</summary>
    public static Prop Capsule { get; } = new Figure(new SKRect(0, 0, 260, 90), p => DrawCapsule(p, isOpen: false));

    public static Prop OpenCapsule { get; } = new Figure(new SKRect(0, 0, 330, 90), p => DrawCapsule(p, isOpen: true));

    public static Prop Wallet { get; } = new Figure(new SKRect(0, 0, 230, 150), p =>
    {
        var leather = Material.Leather.Of(new(134, 48, 52));
        p.Form(Paths.Rect(4, 10, 222, 136), leather, 14);
        p.Form("M4 22C4 14 10 10 18 10L212 10C220 10 226 14 226 22L226 60C180 84 150 92 115 92C80 92 50 84 4 60Z",
            leather.Lit(0.1f), 4, 5);
        p.Ball(115, 84, 13, Brass);
        p.Engrave("game-icons:crown", 115, 44, 40, Brass.Color, 0, 1);
    });

    /// <summary>A ticket for a house far away.</summary>
    /// <param name="signature">0 is none, 1 a firm hand, 2 a wavy scrawl.</param>
    public static Prop Ticket(string house, bool hasCrown, int signature) => Flat(new Figure(new SKRect(0, 0, 190, 300), p =>
    {
        p.Form("M6 6L184 6L184 130A12 12 0 0 0 184 158L184 294L6 294L6 158A12 12 0 0 0 6 130Z", White, 3, 5);
        p.Fill(new SKRect(18, 18, 172, 132), new SKColor(226, 190, 140));
        p.Print($"game-icons:{house}", 95, 78, 96, new(96, 56, 62));
        if (hasCrown)
            p.Engrave("game-icons:crown", 95, 182, 44, Claret, 0, 0);
        else
            QuayProps.Writing(p, new SKRect(36, 166, 154, 196), 2, 6);
        p.Line(30, 262, 160, 262, Tone.Shade.Fade(0.4f), 2);
        Sign(p, 42, 254, signature);
    }));

    /// <summary>A bill of the hotel for room 48, or one for soup.</summary>
    public static Prop Bill(bool isHotel) => Flat(new Figure(new SKRect(0, 0, 200, 280), p =>
    {
        Sheet(p, new SKRect(6, 6, 194, 274));
        if (isHotel)
        {
            p.Engrave("game-icons:crown", 100, 44, 50, Claret, 0, 0);
            p.Text("48", 100, 116, 58, new(84, 52, 70));
        }
        else
            p.Print("game-icons:cauldron", 100, 72, 92, new(84, 58, 62));
        QuayProps.Writing(p, new SKRect(30, 140, 170, 250), 5, 7);
    }));

    public static Prop Rolled { get; } = new Figure(new SKRect(0, 0, 70, 250), p =>
    {
        p.Form(Paths.Rect(8, 6, 54, 238), White, 16, upright: true);
        p.Line(Paths.Parse("M20 8C34 0 52 4 52 16C52 24 34 24 34 14"), Tone.Shade.Fade(0.5f), 3);
        p.Form(Paths.Rect(4, 108, 62, 22), new(Claret, Grain.Cloth), 3);
    });

    public static Prop Folded { get; } = Flat(new Figure(new SKRect(0, 0, 170, 130), p =>
    {
        p.Form("M6 20L164 8L166 118L4 124Z", White, 3, 5);
        p.Form("M6 20L164 8L92 82L78 82Z", White.Lit(-0.06f), 2, 3);
        p.Ball(86, 80, 15, new(Claret, Grain.None, Gloss: 0.4f));
    }));

    private static void Sign(Painter p, float x, float y, int hand)
    {
        if (hand == 1)
            p.Line(Paths.Parse("M0 0L8 -26L18 -4L28 -26L34 0C40 -14 52 -14 48 0C60 -30 64 -20 58 0C66 -16 78 -16 74 0"
                + "C84 -10 96 -12 110 -4",
                x, y),
                new(46, 54, 104), 3.4f);
        else if (hand == 2)
            p.Line(Paths.Parse("M0 -4C8 -22 14 10 22 -8C30 -24 36 8 44 -8C52 -24 58 8 66 -8C74 -24 80 6 88 -8"
                + "C96 -20 102 2 110 -10",
                x, y),
                new(46, 54, 104), 3.4f);
    }

    private static void Sheet(Painter p, SKRect r) => p.Form(r, White, 3);

    private static void DrawCapsule(Painter p, bool isOpen)
    {
        p.Form(Paths.Rect(20, 12, 190, 66), Brass, 14);
        foreach (var x in new[] { 50f, 160 })
            p.Form(Paths.Rect(x, 8, 14, 74), Brass.Lit(0.1f), 4, upright: true);
        var felt = new Material(new(150, 44, 46), Grain.Cloth);
        p.Form(Paths.Rect(2, 4, 24, 82), felt, 8, upright: true);
        if (isOpen)
            p.Fill(Paths.Oval(new SKRect(198, 14, 222, 76)), Tone.Shade);
        p.Form(Paths.Rect(isOpen ? 290 : 230, 4, 24, 82), felt, 8, upright: true);
        if (isOpen)
            p.Form(Paths.Rect(262, 14, 32, 62), Brass.Lit(0.06f), 8);
    }

    private static Prop Flat(Figure paper) => new(paper) { Relief = 0.25f };
}
