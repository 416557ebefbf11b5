/*
 * Draws the small diagrams on the level's pages of help, one painting for each hint. Most are laid
 * out from the middle of the page, and some borrow the drawing of the puzzle itself, so that hint
 * and puzzle look alike. Card(), Row() and River() hold what several pictures or several pieces of
 * one picture share.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level06;

/// <summary>What the level's pages of help show.</summary>
internal static class TipPages
{
    private const float Middle = TipPage.Width / 2f;

    /// <summary>From the enamel table to the lock.</summary>
    public static Painting Air { get; } = TipPage.Of("air", p =>
    {
        EnamelTable.Table(p, new SKRect(60, 40, 400, 410));
        for (var i = 0; i < 4; i++)
        {
            // The vehicles are looked up through EnamelTable.Wanted, so the page follows if the
            // wanted order changes. Each stands centred over its wheel: 508 is 478 plus half of
            // 60.
            p.Put(EnamelTable.Vehicles[EnamelTable.Wanted[i]].Look, 508 + i * 74, 180, 37, Footing.Lying);
            using var wheel = Paths.Box(Paths.Rect(478 + i * 74, 206, 60, 96), 8);
            p.Line(wheel, TipPage.Ink, 5);
        }
        p.Arrow(350, 352, 500, 320, 7);
    });

    /// <summary>Along the groove to the rim, then round to the cup.</summary>
    public static Painting Marbles { get; } = TipPage.Of("marble", p =>
    {
        using (var disc = Paths.Circle(Middle, 230, 130))
            p.Line(disc, TipPage.Ink, 5);
        // The groove ends 92 right of and 92 below the centre of the disc, about 130 away, which
        // is just its radius. The cup lies outside the rim, at 170.
        p.Line(Middle - 70, 160, Middle + 92, 322, TipPage.Ink, 12);
        p.Ball(Middle - 70, 160, 22, DesertThings.Enamel(new(52, 106, 214)));
        p.Arrow(Middle - 30, 200, Middle + 60, 290);
        using var cup = Paths.Circle(Middle + 170, 230, 26);
        p.Line(cup, new(52, 106, 214), 10);
        using var turn = Paths.Parse($"M{Middle + 120} 330Q{Middle + 174} 310 {Middle + 176} 276");
        p.Line(turn, TipPage.Red, 7);
    });

    /// <summary>Equal halves touch.</summary>
    public static Painting Dominoes { get; } = TipPage.Of("dominoes", p => p.EqualHalves(new(Middle, 220), 130));

    /// <summary>The three and the two have one friend each.</summary>
    public static Painting FirstDominoes { get; } = TipPage.Of("first-dominoes", p =>
    {
        // Cards meet where their numbers agree: the 3 of the lying card touches the upper 3 of the
        // next. The last one sits 90 lower, a half card, so that its 2 meets the lower 2 beside
        // it.
        Card(p, Middle - 310, 140, false, 5, 3);
        Card(p, Middle - 124, 140, true, 3, 5);
        Card(p, Middle + 60, 140, true, 5, 2);
        Card(p, Middle + 154, 230, false, 2, 5);
    });

    private static void Card(Painter p, float x, float y, bool isUpright, int first, int second)
    {
        // One of the two offsets is always 0. A lying card is thus 180 by 90 and an upright one 90
        // by 180, and the second number moves along with its half.
        const int half = 90;
        var (right, down) = isUpright ? (0, half) : (half, 0);
        p.Form(Paths.Rect(x, y, half + right, half + down), Material.Parchment.Lit(0.4f), 12);
        p.Text($"{first}", x + half / 2, y + 66, 64, TipPage.Ink);
        p.Text($"{second}", x + half / 2 + right, y + 66 + down, 64, TipPage.Ink);
    }

    public static Painting Fish { get; } = TipPage.Of("fish", p => Row(p, [40, 40, 40]));

    public static Painting FishHome { get; } = TipPage.Of("fish-home", p =>
    {
        Row(p, [90, 90, 90]);
        p.Arrow(Middle - 200, 390, Middle + 200, 390, 9);
    });

    public static Painting Boat { get; } = TipPage.Of("boat", p =>
    {
        River(p);
        p.Arrow(Middle - 40, 340, Middle - 190, 340, 9);
        p.Arrow(Middle + 40, 340, Middle + 190, 340, 9);
    });

    public static Painting BoatInTheMiddle { get; } = TipPage.Of("boat-in-the-middle", p =>
    {
        River(p);
        // The stone is painted over the river, and the red line leads from the boat round its left
        // side to a point above it.
        p.Ball(Middle + 10, 190, 40, Material.Sandstone);
        using var aside = Paths.Parse($"M{Middle} 330C{Middle - 150} 290 {Middle - 150} 190 {Middle - 30} 130");
        p.Line(aside, TipPage.Red, 8);
    });

    private static void Row(Painter p, float[] turns)
    {
        // Taking 1 from i centres the row only for three plates, at -220, 0 and 220.
        for (var i = 0; i < turns.Length; i++)
            Locker.Plate(p, Middle + (i - 1) * 220, 210, 92, turns[i]);
    }

    private static void River(Painter p)
    {
        // The banks close in from 330 to 50 on either side of the middle, so the river seems to
        // run away from the viewer.
        p.Line(Paths.Parse($"M{Middle - 50} 50L{Middle - 330} 420M{Middle + 50} 50L{Middle + 330} 420"), TipPage.Ink, 7);
        p.Form($"M{Middle} 290C{Middle + 34} 320 {Middle + 34} 370 {Middle + 26} 400L{Middle - 26} 400"
            + $"C{Middle - 34} 370 {Middle - 34} 320 {Middle} 290Z",
            DesertThings.Enamel(DesertCars.Turquoise), 3, 4);
    }
}
