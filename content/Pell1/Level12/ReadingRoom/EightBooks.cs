using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

/// <summary>An empty board of a shelf. Eight tall books stand on it.</summary>
internal sealed class EightBooks() : CloseUp(LibraryLight.ReadingRoom)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(Shelf);
        s.Apart("card-beside-the-books", p => p.Put(LibraryThings.WarmCard with { Turn = 4 }, 1131, 330, 134, Footing.Hanging));
    }

    private static void Shelf(Painter p)
    {
        p.Shape(Whole, Material.Walnut.Lit(-0.1f), upright: true);
        var bay = new SKRect(92, 110, 958, 724);
        p.Blend(bay, new(24, 16, 30), new(70, 44, 40));
        p.Hollow(bay, 40);
        p.Moulding(new SKRect(70, 60, 980, 112), Material.Walnut.Lit(0.16f));
        p.Moulding(new SKRect(70, 722, 980, 780), Material.Walnut.Lit(0.16f));
        foreach (var x in new[] { 44f, 958 })
            p.Form(Paths.Rect(x, 40, 48, 800), Material.Walnut.Lit(0.08f), 6, upright: true);
        p.Panel(new SKRect(1026, 60, 1236, 800), LibraryLight.Green.Lit(-0.1f), 12, upright: true);
    }
}
