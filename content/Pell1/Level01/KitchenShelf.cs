using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>The shelf behind the kitchen's shutters: jars, and three things to take.</summary>
internal sealed class KitchenShelf : CloseUp
{
    public const string Screwdriver = "shelf-screwdriver", OilCan = "shelf-oil-can", Battery = "shelf-battery";

    protected override void Arrange(Scenery s)
    {
        var boards = Grounds.BoardsOf(Whole, 2);
        s.OnBack(p =>
        {
            p.ShelfGround(Whole, Material.Oak, 2);
            foreach (var (thing, x, height) in new[] { ("jar", 190f, 190f), ("teapot", 440f, 170f), ("honey-pot", 690f, 180f), ("salt", 900f, 150f), ("jar", 1080f, 160f) })
                p.Put(thing, x, boards[0], height);
            p.Put("bowl-with-spoon", 400, boards[1], 110);
            p.Put("canned-food", 840, boards[1], 150);
        });
        s.Apart(Screwdriver, () => s.OnBack(p => p.Put(new Prop("screwdriver") { Turn = 48 }, 200, boards[1] - 4, 190, Footing.Lying)));
        s.Apart(OilCan, () => s.OnBack(p => p.Put("oil-drum", 620, boards[1], 190)));
        s.Apart(Battery, () => s.OnBack(p => p.Put("battery", 1060, boards[1], 160)));
    }
}
