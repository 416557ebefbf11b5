/*
 * Draws the level's help pages, each a painting made from a name and a drawing function. All holds
 * the numbered pages in order, so an entry put in between shifts those after it; the other
 * paintings are reached by name. Rows of things are spaced by At, while Stars and Ring draw what
 * two pages have in common. Several pages borrow the puzzles' own drawings and solved pictures,
 * and so change along with them.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level08;

/// <summary>What the level's pages of help show.</summary>
internal static class GardenTips
{
    private const float Middle = TipPage.Width / 2f;

    /// <summary>By the numbers of the pages.</summary>
    public static IReadOnlyList<Painting?> All { get; } =
    [
        // Star by star to bed; then who that is.
        TipPage.Of("hooks", p => Stars(p, 230)),
        TipPage.Of("hooks-filled", p =>
        {
            // The stars sit higher than on the page before, to leave room for the animals, which
            // use the same five columns and so stand under their own count.
            Stars(p, 130);
            for (var i = 0; i < 5; i++)
                ChalkWall.Animal(p, i, At(i, 5), 300, 124, TipPage.Ink, 5);
        }),
        TipPage.Of("flowers", p =>
        {
            OrchardThings.PutFlower(p, 0, Middle - 130, 220, 180);
            p.ClockFace(Middle + 130, 220, 84, 5, Material.Steel, new(250, 246, 232));
        }),
        TipPage.Of("flowers-in-order", p =>
        {
            // Six flowers take the first six of seven equal slots; the knob below takes the last.
            for (var i = 0; i < 6; i++)
                OrchardThings.PutFlower(p, i, At(i, 7), 222, 84);
            p.Put(OrchardThings.Knob, At(6, 7), 268, 96, Footing.Free);
            p.Arrow(110, 330, 700, 330);
        }),
        TipPage.Of("leaves", p =>
        {
            p.Put(Animals.Inspector, Middle, 300, 210, Footing.Free);
            // The slab's upper edge lies at 300, the same height at which the animal is put.
            p.Form($"M{Middle - 170} 300L{Middle + 190} 300L{Middle + 160} 350L{Middle - 140} 350Z",
                GardenMaterials.Slate.Lit(0.2f), 5);
        }),
        TipPage.Of("four-leaves", p =>
        {
            for (var i = 0; i < 4; i++)
                WaterfallThings.EnamelLeaf(p, i, At(i, 4), 220, 140);
        }),
        TipPage.Of("water", p =>
        {
            // The stream bends down to end at the middle of the slate's upper edge.
            p.Line(Paths.Parse($"M60 160L{Middle - 90} 160Q{Middle} 160 {Middle} 250"), new(60, 160, 176), 26);
            using (var slate = Paths.Box(Paths.Rect(Middle - 90, 250, 180, 150), 10))
                p.Line(slate, TipPage.Ink, 6);
            // The curve has no head of its own; the very short arrow after it supplies one at its
            // end.
            p.Line(Paths.Parse($"M{Middle + 120} 390Q{Middle + 190} 320 {Middle + 120} 260"), TipPage.Red, 7);
            p.Arrow(Middle + 132, 270, Middle + 118, 258);
        }),
        TipPage.Of("water-runs", p => p.Copy(SlateChannels.Solved, 130, 26, 0.45f)),
        TipPage.Of("pattern", p => Ring(p, isWhole: false)),
        TipPage.Of("pattern-whole", p => Ring(p, isWhole: true)),
        TipPage.Of("table", p =>
        {
            p.Fill(new SKRect(120, 40, 700, 420), new(62, 80, 98), 14);
            ChalkWall.Table(p, new SKRect(190, 66, 630, 396), 4);
        }),
    ];

    public static Painting Gear { get; } = TipPage.Of("gear", p =>
    {
        p.Cog(Middle, 250, 80, 12, Material.Steel);
        foreach (var (x, y) in new[] { (Middle - 170, 250f), (Middle, 80) })
            p.Form(Paths.Rect(x - 46, y - 46, 92, 92), Material.Leather, 12);
        // The curve starts just above the left square, and the arrow carries it on to 20 short of
        // the upper one.
        p.Line(Paths.Parse($"M{Middle - 150} 180Q{Middle - 130} 110 {Middle - 76} 94"), TipPage.Red, 8);
        p.Arrow(Middle - 90, 98, Middle - 66, 90, 8);
    });

    public static Painting FirstAcross { get; } = TipPage.Of("first-across", p =>
    {
        // Squares of 88 stand 100 apart, which leaves 12 between neighbours: a pair at the left
        // and a block of four at the right.
        foreach (var (x, y) in new[] { (170f, 290f), (270, 290), (550, 100), (650, 100), (550, 200), (650, 200) })
            p.Line(Paths.Box(Paths.Rect(x - 44, y - 44, 88, 88), 10), TipPage.Ink, 5);
        p.Swallow(170, 290, 70, TipPage.Ink, 0);
        p.Arrow(230, 260, 620, 214, 8);
    });

    public static Painting Branch { get; } = TipPage.Of("branch", p =>
    {
        // Remainder and whole division turn the number into column and row: 4 gives the middle of
        // the lower row. The circles come first, so the branch lies over them.
        for (var i = 0; i < 6; i++)
            p.Line(Paths.Circle(Middle + (i % 3 - 1) * 180, 130 + i / 3 * 180, 78), TipPage.Ink, 5);
        p.Line(Paths.Parse($"M{Middle - 260} 270C{Middle - 100} 330 {Middle + 60} 270 {Middle + 260} 300"), new(134, 96, 66), 20);
    });

    public static Painting Upright { get; } = TipPage.Of("upright", p => p.Copy(PicnicPlates.Solved, 150, 40, 0.41f));

    /// <summary>
    /// The middle of a slot when a width of 640 is shared equally and centred on the page. With
    /// five slots the step is 128, so number 0 lies 256 left of the middle and number 2 on it.
    /// </summary>
    private static float At(int number, int count) => Middle + (number - (count - 1) / 2f) * 640 / count;

    private static void Stars(Painter p, float y)
    {
        // Column i gets i + 1 stars, stacked upwards in pairs 20 to either side. A last star
        // without a partner is centred: column 2 has two at the bottom and one 38 above them.
        for (var i = 0; i < 5; i++)
            for (var star = 0; star <= i; star++)
                p.Star(At(i, 5) + (star % 2 - (star == i && i % 2 == 0 ? 0 : 0.5f)) * 40, y - star / 2 * 38,
                    20, new(206, 150, 40));
    }

    private static void Ring(Painter p, bool isWhole)
    {
        using (var ring = Paths.Circle(Middle, 226, 150))
            p.Line(ring, TipPage.Ink, 9);
        // Hours count clockwise from the top, hence the minus before the cosine: 3 points straight
        // right. The unfinished ring shows only those notches that are at 12, 2, 3 or 6.
        foreach (var hour in WaterfallThings.Notches)
        {
            var (sin, cos) = MathF.SinCos(hour * MathF.Tau / 12);
            if (isWhole || hour is 12 or 2 or 3 or 6)
                p.Line(Middle + sin * 20, 226 - cos * 20, Middle + sin * 148, 226 - cos * 148, new(74, 140, 72), 15);
        }
        if (!isWhole)
            p.Arrow(Middle + 190, 120, Middle - 190, 120);
    }
}
