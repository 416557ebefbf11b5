using BrindleCove.Content.Kit;
using BrindleCove.Game.Interface;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level11;

public sealed partial class Level11Scene
{
    private void AtVisitorsBook()
    {
        var book = ZoomShot(29, hall.Area("visitors' book", 350, 610, 216, 200), VisitorsBook.Ground);
        Letter(book.Area("sign", 800, 60, 410, 270), "Pell_L11_Sign", width: 360);
        book.Greets(Remark(26));
        book.Area("what visitors wrote", 50, 110, 690, 690).Says("Pell_L11_Visitors");
        book.Collectable(MyNote, VisitorsBook.Note).Taken.Calls(script.WriteTheNote);
    }
}

/// <summary>Book, pen, cards, and a sign about loans.</summary>
internal sealed class VisitorsBook() : CloseUp(MuseumLight.Hall)
{
    private static readonly VisitorsBook View = new();
    public static Painting Ground { get; } = View.Background("visitors-book");
    public static Painting Note { get; } = View.Part("book-note");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Planks(Whole, Material.Mahogany.Of(new(128, 74, 76)), 172);
            ClockHallRoom.Book(p, new SKRect(50, 110, 740, 640));
            p.Put(new Prop(Finds.FountainPen) { Turn = 20 }, 420, 800, 170, Footing.Lying);
            p.Form(new SKRect(800, 60, 1210, 330), Material.Parchment.Of(new(246, 236, 210)), 8);
            p.Form(new SKRect(800, 420, 1210, 800), Material.Walnut.Lit(0.1f), 16);
            p.Fill(new SKRect(826, 446, 1184, 774), new(60, 40, 50), 8);
            for (var i = 0; i < 4; i++)
                p.Form(Paths.Rect(844, 470 + i * 60, 322, 270 - i * 60), Material.Parchment.Of(new(238, 226, 200)), 5);
        });
        s.Apart("book-note", p => p.Put(new Prop(MuseumThings.MyNote) { Turn = -5 }, 1000, 690, 220, Footing.Lying));
    }
}
