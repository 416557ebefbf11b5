/*
 * Paints the close views of things that are examined on their own: pencil case, notepad, X-ray
 * film and eye chart. Each class has a single View; its static properties ask that view for a
 * background or for a named part, and Arrange says how these are painted. OnBack fills the fixed
 * ground, while Apart keeps a piece separate so that it can appear or vanish over it. The names in
 * Part and Apart have to match, and a part also states its rectangle as left, top, width and
 * height.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level02;

/// <summary>The pencil case, zipped and open.</summary>
internal sealed class PencilCasePanel : ItemPanel
{
    /// <summary>
    /// Stands first because static initialisers run in the order of the text and the paintings
    /// below call it.
    /// </summary>
    private static readonly PencilCasePanel View = new();

    public static Painting Ground { get; } = View.Background("pencil-case-panel");
    public static Painting Pencil { get; } = View.Part("pencil-case-panel-pencil", SKRectI.Create(262, 302, 721, 123));
    public static Painting Tweezers { get; } = View.Part("pencil-case-panel-tweezers", SKRectI.Create(359, 447, 550, 118));
    public static Painting Shut { get; } = View.Part("pencil-case-panel-shut", SKRectI.Create(2, 164, 1262, 571));

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            using var leather = Paths.Box(new SKRect(130, 200, 1130, 670), 130);
            p.Form(leather, SurgeryMaterials.PinkLeather, 9, 18);
            using var inside = Paths.Box(new SKRect(190, 280, 1070, 590), 110);
            p.Shape(inside, new Material(new(92, 158, 142), Grain.Cloth));
            p.Hollow(inside, 50);
            // Gives 30 teeth along each edge, from x 250 to 1004, every one 13 wide with a gap of
            // 13. The two rows sit on the upper and lower edge of the lining.
            for (var x = 250; x < 1020; x += 26)
                foreach (var y in new[] { 274f, 590 })
                    p.Fill(SKRect.Create(x, y, 13, 16), Material.Brass.Color, 3);
        });
        // The with expression turns a copy, so Items.Pencil keeps its own angle wherever else it
        // is shown.
        s.Apart("pencil-case-panel-pencil", p => p.Put(Items.Pencil with { Turn = -4 }, 620, 400, 72, Footing.Lying));
        s.Apart("pencil-case-panel-tweezers", p => p.Put(Items.Tweezers with { Turn = 5 }, 630, 560, 120, Footing.Lying));
        s.Apart("pencil-case-panel-shut", p => p.Put(Items.PencilCase, 630, 690, 450, Footing.Lying));
    }
}

/// <summary>A blank notepad. Rubbed with a pencil, it shows what was written on the sheet before.</summary>
internal sealed class NotepadPanel : ItemPanel
{
    private static readonly SKRect Sheet = new(330, 90, 930, 800);
    private static readonly NotepadPanel View = new();

    public static Painting Ground { get; } = View.Background("notepad-panel");
    public static Painting Page { get; } = View.Part("notepad-panel-page", SKRectI.Create(375, 359, 480, 154));
    public static Painting Rubbed { get; } = View.Part("notepad-panel-rubbed", SKRectI.Create(346, 282, 567, 342));

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            // Runs backwards so that the top sheet is painted last and lies exactly on Sheet. The
            // lowest one sticks out by 15 to the right and 20 below, and is the darkest.
            for (var i = 5; i >= 0; i--)
                p.Form(new SKRect(Sheet.Left + i * 3, Sheet.Top + i * 4, Sheet.Right + i * 3, Sheet.Bottom + i * 4), new Material(new SKColor(248, 240, 224).Lit(-0.04f * i), Grain.Paper, 1, 0.4f), 8);
            p.Form(new SKRect(Sheet.Left - 6, Sheet.Top - 20, Sheet.Right + 6, Sheet.Top + 84), new Material(SurgeryMaterials.PinkEnamel.Color, Grain.Leather, 0.8f, 0.5f), 12);
            p.Engrave("game-icons:hospital-cross", 630, Sheet.Top + 32, 70, new(255, 244, 230), depth: 0);
        });
        s.Apart("notepad-panel-page", p =>
        {
            // A light copy, 1.5 to the right and below, under a very faint dark one makes the
            // digits look pressed in. The digits and their x recur in the rubbed part and have to
            // be changed there as well.
            foreach (var (digit, x) in new[] { ("2", 430f), ("7", 560), ("4", 690), ("1", 810) })      // pressed through: barely seen
            {
                p.Text(digit, x + 1.5f, 501.5f, 170, SKColors.White.Fade(0.16f));
                p.Text(digit, x, 500, 170, new SKColor(150, 130, 140).Fade(0.05f));
            }
        });
        s.Apart("notepad-panel-rubbed", p =>
        {
            var dice = p.Dice(Sheet);
            using (var patch = Paths.Parse("M356 330C420 290 560 320 640 296C760 270 860 300 906 320C914 420 900 520 908 590C800 620 700 590 600 616C500 630 420 600 352 604C346 500 360 420 356 330Z"))
            using (p.Inside(patch))
                for (var i = 0; i < 190; i++)
                {
                    // Strokes rise to the right, from y + 60 to y - 50. With y running from 250 to
                    // about 704 they reach beyond the patch above and below, so no corner of it
                    // stays bare.
                    var y = 250 + i * 2.4f;
                    p.Line(340 + dice.Between(-10, 20), y + 60, 920 + dice.Between(-20, 10), y - 50, new SKColor(84, 82, 100).Fade(dice.Between(0.35f, 0.7f)), dice.Between(2, 5));
                }
            // The digits come last and light on the grey strokes, as if the pencil had skipped the
            // grooves. They are a bit larger than the pressed ones, 180 against 170.
            foreach (var (digit, x) in new[] { ("2", 430f), ("7", 560), ("4", 690), ("1", 810) })
                p.Text(digit, x, 516, 180, new(252, 246, 232));
        });
    }
}

/// <summary>An X-ray film. With light behind it, four hands hold up their fingers.</summary>
internal sealed class FilmPanel : ItemPanel
{
    private static readonly SKRect Film = new(120, 130, 1140, 730);
    private static readonly SKColor Bone = new(224, 246, 255), Flesh = new(110, 170, 206);
    private static readonly FilmPanel View = new();

    public static Painting Ground { get; } = View.Background("film-panel");
    /// <summary>
    /// The rectangle is Film grown by 4 on each side, (116, 126) with 1028 by 608. It is written
    /// out rather than derived, so a change to Film has to be carried over here and to Lit.
    /// </summary>
    public static Painting Unlit { get; } = View.Part("film-panel-dark", SKRectI.Create(116, 126, 1028, 608));
    public static Painting Lit { get; } = View.Part("film-panel-lit", SKRectI.Create(116, 126, 1028, 608));

    protected override void Arrange(Scenery s)
    {
        s.Apart("film-panel-dark", p =>
        {
            p.Form(Film, new Material(new(22, 26, 44), Grain.None, Gloss: 0.12f), 16);
            // A faint triangle across the upper left corner is the reflection that makes the unlit
            // film look glossy.
            using var shine = Paths.Polygon(new(Film.Left, Film.Top), new(480, Film.Top), new(Film.Left, 560));
            p.Fill(shine, SKColors.White.Fade(0.08f));
        });
        s.Apart("film-panel-lit", p =>
        {
            p.Form(Film, new Material(new(44, 74, 116), Grain.None, Gloss: 0.12f), 16);
            using (var film = Paths.Box(Film, 16))
            {
                p.Blend(film, new SKPoint(630, 130), new SKPoint(630, 730), new(52, 92, 140), new(96, 150, 190), new(44, 80, 126));
                p.Shining(film, 0.9f);
            }
            Hands(p);
            p.Later(q => q.Glow(630, 430, 520, new(150, 210, 255), 0.3f));
        });
    }

    private static void Hands(Painter p)
    {
        // The numbers go to the hands from left to right, one every 248, starting at x 258.
        int[] raised = [3, 5, 1, 4];
        for (var i = 0; i < 4; i++)
            using (p.At(258 + i * 248, 560))
                Hand(p, raised[i]);
    }

    /// <summary>Thumb first at five; else the fingers from the first one on.</summary>
    public static void Hand(Painter p, int raised)
    {
        (float Turn, float Length, float X)[] fingers = [(-58, 0.74f, -46), (-17, 0.95f, -34), (-4, 1.06f, -10), (8, 0.98f, 14), (22, 0.78f, 38)];
        using (var palm = Paths.Parse("M-56 -10C-62 -60 -50 -110 -40 -130L48 -126C60 -90 56 -30 44 10L36 110L-32 110Z"))
            p.SoftFill(palm, Flesh.Fade(0.4f), 7);
        for (var i = 0; i < 5; i++)
        {
            // Five raises everything including the thumb, index 0. Any smaller number leaves the
            // thumb folded: 1 raises only index 1, and 4 raises indexes 1 to 4.
            var isRaised = raised == 5 || i > 0 && i <= raised;
            var (turn, length, x) = fingers[i];
            using var place = p.At(x, i == 0 ? -30 : -118, turn);
            // Up is negative. The first finger reaches -190 * 0.95 = -180.5 when raised, a folded
            // one only -44 whatever its length.
            var reach = isRaised ? -190 * length : -44;
            p.Line(0, 0, 0, reach, Flesh.Fade(0.4f), 42);
            var from = 0f;
            // The numbers are the ends of the bones as shares of the reach: three bones for a
            // raised finger, two for a folded one.
            foreach (var to in isRaised ? new[] { 0.46f, 0.76f, 1 } : [0.5f, 1])
            {
                p.Line(0, from * reach - 8, 0, to * reach + 4, Bone, isRaised ? 15 : 17);
                from = to;
            }
        }
        // The bones of the palm fan out from half the finger's x to its full x, and end at -106,
        // just short of the finger's root at -118. The thumb has its own line because its root
        // lies lower.
        for (var i = 1; i < 5; i++)
            p.Line(fingers[i].X * 0.5f, -16, fingers[i].X, -106, Bone.Fade(0.85f), 14);
        p.Line(-12, -10, -40, -34, Bone.Fade(0.85f), 14);
        foreach (var x in new[] { -16f, 16 })
            p.Line(x, 16, x * 0.9f, 104, Bone.Fade(0.85f), 18);
    }
}

/// <summary>The eye chart, unrolled.</summary>
internal sealed class EyeChartPanel : ItemPanel
{
    private static readonly EyeChartPanel View = new();

    public static Painting Ground { get; } = View.Background("eye-chart-panel");

    protected override void Arrange(Scenery s) => s.OnBack(p =>
    {
        var chart = new SKRect(340, 60, 920, 800);
        p.Shadow(chart, 18);
        p.Shape(chart, new Material(new(250, 244, 228), Grain.Paper, 1, 0.5f), depth: 0.5f);
        foreach (var y in new[] { 46f, 790 })
        {
            p.Form(new SKRect(300, y, 960, y + 30), Material.Oak with { Gloss = 0.3f }, 14);
            foreach (var x in new[] { 300f, 960 })
                p.Ball(x, y + 15, 20, Material.Brass);
        }
        string[] rows = ["5", "29", "714", "6083", "94257"];
        var foot = 250f;
        for (var row = 0; row < rows.Length; row++)
        {
            // Size and line distance shrink together. The sizes are 190, 157, 124, 91 and 58, on
            // base lines at 250, 400, 536, 658 and 766, so the last row still ends above the lower
            // rod at 790.
            var size = 190 - row * 33f;
            // Centres the row on x 630. The division by 2f keeps the half for rows of even length:
            // the two digits of the second row land about 67.5 to either side.
            for (var i = 0; i < rows[row].Length; i++)
                p.Text($"{rows[row][i]}", 630 + (i - (rows[row].Length - 1) / 2f) * size * 0.86f, foot, size, new(56, 46, 66));
            foot += 150 - row * 14;
        }
    });
}
