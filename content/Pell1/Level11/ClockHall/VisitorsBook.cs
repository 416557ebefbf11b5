using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level11;

public sealed partial class Level11Scene
{
    private void AtVisitorsBook()
    {
        var book = ZoomShot(29, hall.Area("visitors' book", 310, 616, 220, 214), VisitorsBook.Ground);
        Letter(book.Area("sign", 800, 60, 410, 270), "Pell_L11_Sign", isHand: true, width: 360);
        book.Greets(Remark(26));
        book.Area("what visitors wrote", 50, 110, 690, 690).Says("Pell_L11_Visitors");
        book.Area("bell on its side", 600, 640, 180, 180).Says("Pell_L11_TiredBell");
        book.Collectable(MyNote, VisitorsBook.Note).AlsoTouchedAt(VisitorsBook.Pen.Area).Taken.Calls(script.WriteTheNote);
    }
}

/// <summary>Book, pen, cards, and a sign about loans.</summary>
internal sealed class VisitorsBook() : SmallSet(MuseumLight.Hall, centimetre: 15, above: 80, far: 420)
{
    private static readonly VisitorsBook View = new();
    public static Painting Ground { get; } = View.Background("visitors-book");
    /// <summary>A card that nobody has written on.</summary>
    public static Painting Note { get; } = View.Part("book-note");
    public static Painting Pen { get; } = View.Detail("museum-pen");

    /// <summary>Somebody has knocked it over, so that it can rest.</summary>
    private static Sculpture Bell { get; } = new(c =>
    {
        c.Put(Finds.DeskBell);
        c.Ball(Material.Brass, new(0, -9.3f, 0), new Vector3(1.7f, 1.2f, 1.7f));
    });

    protected override void Build(Set set)
    {
        Material wood = Material.Mahogany.Of(new(112, 62, 66)), paper = Material.Parchment.Of(new(222, 210, 182));
        set.Boards(wood, 0, 6, 0, 110, 80, boards: 5);
        set.Shape(c =>
        {
            c.Block(Material.Leather.Of(new(132, 46, 54)), new(-16, 4.6f, -4), new(49, 2, 36), 0.8f);
            foreach (var side in new[] { -1, 1 })
                for (var i = 0; i < 4; i++)
                    using (c.At(-16 + side * 0.4f, 3.2f - i * 0.7f, -4, roll: side * (3 + i)))
                        c.Block(paper.Lit(i * 0.03f - 0.08f), new(side * 11.4f, 0, 0), new(22.6f - i * 0.3f, 0.6f, 33 - i * 0.3f), 0.2f);
            c.Rod(Makings.Cloth(new(170, 40, 52)), 0.6f, 0.5f, 0, new(-15.4f, 0.6f, -20), new(-15, 0.4f, 8), new(-12, 3.4f, 17));
            c.Block(Material.Brass, new(25, 4, -16), new(29, 2, 20), 0.9f);
            c.Block(paper, new(25, 2.9f, -16), new(27, 0.8f, 18), 0.3f);
        });
        set.Box(Material.Walnut.Lit(0.1f), 25, 6, 13, wide: 23, deep: 21, high: 5, lining: Makings.Cloth(new(60, 40, 56)));
        foreach (var i in new[] { 0, 1, 2 })
            set.Put(new(c => c.Block(paper.Lit(i * 0.04f - 0.05f), default, new(19, 0.6f, 14), 0.25f)), 25 - i * 0.5f, 3.6f - i * 0.7f, 13 + i * 0.6f, turn: i * 4 - 5);
        set.Named("museum-pen", Set.Lying(Finds.FountainPen, 40), -17, 4, 20, scale: 0.6f);
        set.Put(Set.Lying(Bell, 24), 4, 5, 20.4f, scale: 0.95f);
    }

    protected override void Air(Scenery s)
    {
        s.OnBack(p =>
        {
            foreach (var x in new[] { 70f, 412 })
                p.Scrawl(new SKRect(x, 150, x + 276, 560), Writing.OldHand, 34, new SKColor(74, 58, 96).Fade(0.85f));
        });
        s.Apart("book-note", p =>
        {
            using var lies = p.At(1000, 610, -5);
            p.Form(Paths.Rect(-146, -94, 292, 188), Material.Parchment.Of(new(250, 242, 222)), 3);
        });
    }
}
