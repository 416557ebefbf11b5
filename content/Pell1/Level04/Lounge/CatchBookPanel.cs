/*
 * Shows the catch book as a panel that is closed at first and, after one click on its cover, lies
 * open at six animals with their weights. The scene's method wires the click, and CatchBookPanel
 * paints cover and page as separate parts, so that opening the book is a swap of one for the
 * other.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level04;

public sealed partial class Level04Scene
{
    private void ReadCatchBook()
    {
        var book = InnerPanel(1, CatchBook, CatchBookPanel.Ground);
        var read = StepsIn(26, book);
        var page = book.Part(CatchBookPanel.Page).Hidden();
        var cover = book.Part(CatchBookPanel.Cover);
        read.Click(cover).Sounds(HouseSounds.Paper).Plays(0.5f, clip => clip.Vanish(cover).Appear(page));
    }
}

/// <summary>Six animals, and what they weighed.</summary>
internal sealed class CatchBookPanel : TrayTablePanel
{
    private static readonly CatchBookPanel View = new();
    public static Painting Ground { get; } = View.Background("catch-book-panel");
    public static Painting Page { get; } = View.Part("catch-book-panel-page");
    public static Painting Cover { get; } = View.Part("catch-book-panel-cover");

    protected override void Arrange(Scenery s)
    {
        s.Apart("catch-book-panel-cover", p => p.Put(HotelItems.CatchBook, 630, 800, 730, Footing.Lying));
        s.Apart("catch-book-panel-page", p =>
        {
            p.Form(new SKRect(130, 70, 1130, 800), Material.Leather.Of(new(52, 104, 112)), 20);
            foreach (var page in new[] { new SKRect(156, 90, 628, 780), new SKRect(632, 90, 1104, 780) })
                p.Form(page, Material.Parchment.Of(new(246, 232, 200)), 8);
            p.Blend(new SKRect(560, 90, 700, 780), Tone.Shade.Fade(0.02f), Tone.Shade.Fade(0.06f));
            p.SoftLine(Paths.Parse("M630 96L630 776"), Tone.Shade.Fade(0.5f), 20, 9);
            // The first three entries fill the left page, the others the right, in rows 220 apart:
            // entry 4 gets x = 760 and y = 206 + 220 = 426, its picture at 498 and its weight at
            // (966, 474). InTheBook must hold at least six animals, or the index fails.
            for (var i = 0; i < 6; i++)
            {
                var (x, y) = (i < 3 ? 284f : 760, 206f + i % 3 * 220);
                var animal = Trophies.InTheBook[i];
                p.Put(Trophies.Animal(animal), x, y + 72, 150, Footing.Lying);
                p.Text($"{Trophies.Weight(animal)}", x + 206, y + 48, 130, new(74, 46, 54));
                p.Line(x - 90, y + 100, x + 290, y + 100, new SKColor(90, 60, 60).Fade(0.35f), 4);
            }
        });
    }
}
