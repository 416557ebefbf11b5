/*
 * Makes the puzzle of the shredded page, in which five strips are turned over and put in order.
 * LayStrips opens the board as a lock on the panel for the strips and hands the script what it
 * needs for the solved page and the side hint. StripBoard paints one whole page and cuts every
 * front from it, so the picture joins up only in the right order. Arrange lays the fronts out
 * mixed, each with a white back on top.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_3;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

public sealed partial class Level03Scene
{
    private void LayStrips()
    {
        var panel = InnerPanel(1, Strips, SheetPanel.Counter);
        var (whole, outline) = (panel.Part(SheetPanel.WholePage).Hidden(), panel.Part(SheetPanel.RackOutline).Hidden());
        // The field has to be filled before the next lines, which pass it to the script and reach
        // for its Manager.
        strips = Lock(1, panel, new StripBoard(), script.OnClueViewed, tips: 2);
        (script.SovlvingsBGs, script.SideClueBG6) = ([strips, whole], outline.Object);
        strips.Manager.SolvingSideHint = outline;
        strips.Manager.OnSolvingSideHint.Calls(script.BG6SideClueShow);
    }
}

/// <summary>The shredded page: five strips, to be turned and laid in order.</summary>
public sealed class StripBoard : SolvingDesign
{
    public const int Width = 150, Height = 620, Count = 5;

    /// <summary>Strips from the left, as they lie at first.</summary>
    private static readonly int[] Mixed = [3, 0, 4, 2, 1];

    private static Painting White(int number) => Cutout.Piece($"strip-board-white-{number}", Width, Height, p =>
    {
        using var strip = Shredded(number, 0);
        // The back uses the full outline and the front one 1.5 smaller, so no edge of the print
        // peeps out from under the back.
        p.Sculpt(strip, Material.Parchment.Of(new(252, 242, 218)) with { Strength = 0.4f }, 3);
        using var clip = p.Inside(strip);
        Creases(p, number);
        foreach (var y in new[] { 96f, 310, 524 })        // the paper of the house, alike on all of them
            p.Cut("anchor", Width / 2f, y, 66, new(112, 158, 188), 1);
        foreach (var x in new[] { 16f, Width - 16 })
            p.Line(x, 22, x, Height - 22, new SKColor(150, 186, 206).Fade(0.7f), 3);
    }, brightness: 0.95f);

    private static readonly Painting Picked = Cutout.Piece("strip-board-picked", Width, Height, p =>
    {
        using var edge = Paths.Box(Paths.Rect(6, 6, Width - 12, Height - 12));
        p.Line(edge, new(226, 84, 66), 8);
        p.Shining(Paths.Box(new SKRect(0, 0, Width, Height)));
    }, brightness: 1);

    /// <summary>The outline of a strip: no shredder cuts straight.</summary>
    private static SKPath Shredded(int number, float inset)
    {
        const int teeth = 44;
        // The strip's number goes into the dice, which gives each strip an edge of its own; the 0
        // here and the 1 in Creases keep the two sets of throws apart.
        var dice = new Dice(new SKRect(number, 0, Width, Height));
        var lean = dice.Between(-3, 3);
        // Even teeth stay out, odd ones bite in by up to 5. With no inset the left edge lies near
        // x = 5 and the right one near 145, while y runs from 4 to 616. The lean goes from -lean
        // at the top to +lean at the foot.
        SKPoint Tooth(int side, int i) => new(Width / 2f + side * (Width / 2f - 5 - inset - dice.Between(0, i % 2 * 5)) + lean * (i * 2f / teeth - 1), 4 + inset + i * (Height - 8 - 2 * inset) / teeth);
        // Down the left side and back up the right, or the outline would cross itself.
        return Paths.Polygon([.. Enumerable.Range(0, teeth + 1).Select(i => Tooth(-1, i)), .. Enumerable.Range(0, teeth + 1).Reverse().Select(i => Tooth(1, i))]);
    }

    private static void Creases(Painter p, int number)
    {
        var dice = new Dice(new SKRect(number, 1, Width, Height));
        for (var i = 0; i < 3; i++)
        {
            // Creases start from alternate edges: on strip 0 left, right, left, on strip 1 the
            // other way round.
            var (edge, y, to, slope) = ((i + number) % 2 * Width, 120 + i * 190 + dice.Between(0, 70), dice.Between(50, 100), dice.Between(-40, 40));
            p.Line(edge, y, to, y + slope, Tone.Shade.Fade(0.16f), 4);
            p.Line(edge, y + 4, to, y + slope + 3, SKColors.White.Fade(0.5f), 3);
        }
    }

    /// <summary>The page as it was printed: a drawing of the rack, and four figures.</summary>
    internal static void Page(Painter p)
    {
        // The page is 750 wide, all five strips together. Lines that cross a multiple of 150 are
        // what the player can match from strip to strip.
        var r = new SKRect(0, 0, Width * Count, Height);
        p.Shape(r, Material.Parchment.Of(new(242, 236, 220)), depth: 0.4f);
        var ink = new SKColor(58, 62, 98);
        using (var rack = Paths.Box(new SKRect(130, 60, 620, 400), 12))
            p.Line(rack, ink, 9);
        for (var i = 0; i < 3; i++)
        {
            using var bay = Paths.Box(Paths.Rect(166, 96 + i * 62, 190, 42), 5);
            p.Line(bay, ink, 6);
        }
        using (var screen = Paths.Box(new SKRect(396, 96, 586, 238), 10))
            p.Line(screen, ink, 6);
        using (var padlock = Paths.Box(new SKRect(290, 300, 460, 368), 8))
            p.Line(padlock, new(186, 54, 48), 8);
        for (var i = 0; i < 4; i++)
            p.Line(314 + i * 40, 314, 314 + i * 40, 354, new(186, 54, 48), 6);
        p.Text("2406", r.MidX, 566, 190, new(186, 54, 48));
    }

    protected override void Arrange()
    {
        var board = Field.Add<move>();
        (board.AudioManager, board.WinSound) = (Audio(HouseSounds.Paper, InterfaceSounds.SmallClick), Use(InterfaceSounds.Hint));
        for (var i = 0; i < Count; i++)
            Node($"place {i}", Place(i));
        for (var i = 0; i < Count; i++)
        {
            // Place i gets strip Mixed[i], so strip 3 starts on the far left. Home records where
            // it lies and Answer its number, which is also its place on the page.
            var number = Mixed[i];
            var strip = Put($"strip {number}", Strip(number), Place(i), takesHits: true).Object.Add<Card>();
            (strip.Home, strip.Answer) = (i, number);
            Glows(strip, Picked);
            // The back is hung on the strip and centred on it, so it moves along and hides the
            // print; rotate is given this back as its Paper.
            var back = Put("white", White(number), new(Width / 2f, Height / 2f), takesHits: true, on: strip.Object);
            back.Object.Add<rotate>().Paper = back;
        }
    }

    private static Painting Strip(int number) => Cutout.Piece($"strip-board-{number}", Width, Height, p =>
    {
        using var strip = Shredded(number, 1.5f);
        using (p.Inside(strip))
        {
            // Pushes the page to the left until the wanted piece lies in the strip: number 2 shows
            // the page from 300 to 450.
            using (p.At(-number * Width, 0))
                Page(p);
            Creases(p, number);
        }
    }, brightness: 0.95f);

    /// <summary>
    /// Five places at steps of 158 round the middle one: x = 314, 472, 630, 788 and 946. The 2 is
    /// the middle of five and would have to follow a change of Count.
    /// </summary>
    private static SKPoint Place(int place) => new(630 + (place - 2) * (Width + 8), 430);
}
