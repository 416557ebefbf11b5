/*
 * Paints the papers that are looked at from near: a card, a slip whole and torn, a page of strips
 * and the outline of a rack. The static properties ask the one View for pictures by key, and
 * Arrange draws all of them but the counter, so a key must read the same in both places. Sheet
 * gives the card and the slip the same paper.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

/// <summary>Sheets that can be read. The game writes their words.</summary>
internal sealed class SheetPanel : CounterPanel
{
    /// <summary>
    /// Static fields are set in the order they stand, so View must stay above the pictures that are
    /// taken from it.
    /// </summary>
    private static readonly SheetPanel View = new();
    /// <summary>Most things lie on it.</summary>
    public static Painting Counter { get; } = View.Background("counter");
    /// <summary>The caretaker's card.</summary>
    public static Painting Card { get; } = View.Part("card-panel-sheet");
    public static Painting Slip { get; } = View.Part("slip-panel-sheet");
    /// <summary>Its upper half.</summary>
    public static Painting TornSlip { get; } = View.Part("slip-panel-torn");
    public static Painting WholePage { get; } = View.Part("whole-page");
    /// <summary>What is drawn across the strips.</summary>
    public static Painting RackOutline { get; } = View.Part("rack-outline");

    protected override void Arrange(Scenery s)
    {
        s.Apart("card-panel-sheet", p =>
        {
            Sheet(p, new SKRect(360, 60, 900, 800), 20);
            for (var i = 0; i < 8; i++)
            {
                // Sine goes to x and minus cosine to y, so lamp 0 is at the top (630, 126) and
                // lamp 2 at the right (704, 200).
                var (sin, cos) = MathF.SinCos(i * MathF.PI / 4);
                p.Ball(630 + sin * 74, 200 - cos * 74, 15, new(new(236, 168, 66), Grain.None, Gloss: 0.4f));
            }
            p.Line(Paths.Parse("M630 200L630 152"), new(110, 60, 84), 9);
        });
        s.Apart("slip-panel-sheet", p =>
        {
            Sheet(p, new SKRect(360, 40, 900, 700), 4);
            p.Engrave("game-icons:anchor", 630, 110, 70, new(60, 90, 130), 0, 0);
            // Twenty dashes of 13 with gaps of 13: the last starts at 864 and ends at 877, inside
            // the sheet's edge at 900.
            for (var x = 370; x < 890; x += 26)
                p.Line(x, 560, x + 13, 560, new SKColor(150, 48, 52).Fade(0.7f), 4);
            p.Scrawl(new SKRect(410, 580, 850, 680), Writing.Typewriter, 26, new(66, 54, 78));
        });
        s.Apart("whole-page", p =>
        {
            // Moves the origin to the page's upper left corner, so that the page is centred on
            // (630, 430) whatever the size of the strips.
            using var place = p.At(630 - StripBoard.Width * StripBoard.Count / 2f, 430 - StripBoard.Height / 2f);
            p.Shadow(new SKRect(0, 0, StripBoard.Width * StripBoard.Count, StripBoard.Height), 14);
            StripBoard.Page(p);
        });
        s.Apart("rack-outline", p =>
        {
            using var rack = Paths.Box(Paths.Rect(30, 330, 150, 170), 8);
            p.Line(rack, new(226, 200, 150), 6);
            for (var i = 0; i < 3; i++)
                p.Line(52, 366 + i * 30, 108, 366 + i * 30, new(226, 200, 150), 6);
        });
        s.Apart("slip-panel-torn", p =>
        {
            // Left, top and right edges and the anchor match the whole slip, and the ragged edge
            // runs along its dashes at 560, so the two pictures agree.
            using var sheet = Paths.Parse("M360 40L900 40L900 560L870 548L840 566L806 550L770 566L734 548L700 564"
                + "L664 550L630 566L594 548L560 566L524 550L490 564L454 548L420 566L390 550L360 562Z");
            p.Form(sheet, Material.Parchment.Of(new(242, 236, 220)), 4, 18);
            p.Engrave("game-icons:anchor", 630, 110, 70, new(60, 90, 130), 0, 0);
        });
    }

    private static void Sheet(Painter p, SKRect r, float radius)
    {
        p.Shadow(r, 18, radius: radius);
        p.Shape(r, Material.Parchment.Of(new(242, 236, 220)), radius, depth: 0.5f);
        p.Raise(r, 4, radius);
        p.Hollow(r, 40, radius, 0.2f);
    }
}
