using BrindleCove.Content.Kit;
using BrindleCove.Game.Interface;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

public sealed partial class Level01Scene
{
    private ZoomShot AtKitchenShelf()
    {
        var shelf = ZoomShot(2, kitchen.ByMoon.Area("shelf", 710, 240, 180, 230).Hidden(), KitchenShelf.Ground);
        shelf.Opened.Calls(script.BG1ShelfHasopened);
        shelf.Collectable(Screwdriver, KitchenShelf.Screwdriver);
        shelf.Collectable(OilCan, KitchenShelf.OilCan);
        shelf.Collectable(Battery, KitchenShelf.Battery);
        return shelf;
    }
}

/// <summary>The shelf behind the right shutter: jars, and three things to take.</summary>
internal sealed class KitchenShelf() : CloseUp(HouseLight.Moonlight)
{
    private static readonly KitchenShelf View = new();
    public static Painting Ground { get; } = View.Background("kitchen-shelf");
    public static Painting Screwdriver { get; } = View.Part("kitchen-shelf-screwdriver");
    public static Painting OilCan { get; } = View.Part("kitchen-shelf-oil-can");
    public static Painting Battery { get; } = View.Part("kitchen-shelf-battery");

    protected override void Arrange(Scenery s)
    {
        var boards = Grounds.BoardsOf(Whole, 2);
        s.OnBack(p =>
        {
            p.ShelfGround(Whole, HouseMaterials.KitchenWood, 2);
            foreach (var (x, content, full, sign, height) in new[]
            {
                (130f, new SKColor(150, 62, 48), 0.8f, "game-icons:tomato", 250f),
                (306, new(214, 178, 110), 0.6f, "game-icons:wheat", 280),
                (900, new(96, 60, 40), 0.75f, "game-icons:coffee-beans", 240),
                (1096, new(112, 130, 74), 0.5f, "game-icons:herbs-bundle", 270),
            })
                p.Put(Crockery.Jar(content, full, sign), x, boards[0], height);
            p.Put(Crockery.LiddedBowl(new(70, 108, 138)), 604, boards[0], 230);
            p.Put(Crockery.Jar(new(226, 214, 196), 0.35f), 312, boards[1], 200);
            p.Put(Crockery.Plates(new(222, 220, 208)), 850, boards[1], 130);
        });
        s.Apart("kitchen-shelf-screwdriver", p => p.Put(Items.Screwdriver with { Turn = 20 }, 198, boards[1] + 6, 220));
        s.Apart("kitchen-shelf-oil-can", p => p.Put(Items.OilCan, 630, boards[1], 220));
        s.Apart("kitchen-shelf-battery", p => p.Put(Items.Battery, 1060, boards[1], 200));
    }
}
