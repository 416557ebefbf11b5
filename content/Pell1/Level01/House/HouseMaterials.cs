using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>What Harrow House is made of. Rooms and their close-ups share it, so that one is recognised in the other.</summary>
internal static class HouseMaterials
{
    public static readonly Material KitchenWood = Material.Oak.Lit(-0.14f) with { Carved = 1 };
    public static readonly Material KitchenTiles = Material.Tile.Of(new(96, 132, 158));
    public static readonly Material KitchenWall = Material.Plaster.Of(new(176, 150, 118));
    public static readonly Material KitchenFloor = Material.Sandstone.Of(new(150, 120, 96));
    public static readonly Material AtticWood = Material.Oak.Lit(-0.12f) with { Carved = 1 };
    /// <summary>Somebody once painted the gable blue.</summary>
    public static readonly Material AtticWall = AtticWood.Of(new(88, 124, 152));
    public static readonly Material CellarBrick = Material.Brick.Of(new(122, 138, 164));
    public static readonly Material CellarIron = Material.Iron.Of(new(112, 124, 120));
    public static readonly Material CellarStone = Material.Granite.Of(new(128, 132, 138));
    /// <summary>Of the signs that Grandfather paints on whatever he puts away.</summary>
    public static readonly Material SignPaint = new(new(226, 190, 110), Grain.None, Gloss: 0.2f);
    public static readonly Material WorkshopWood = Material.Mahogany.Lit(0.06f) with { Carved = 1 };
    public static readonly Material WorkshopPaper = Material.Wallpaper.Of(new(92, 140, 128));
}
