using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>The cellar of Harrow House: a brick vault with pipes, in green-grey light.</summary>
internal sealed class CellarRoom : Room
{
    public const string Dog = "biscuit-asleep";

    private static readonly Material Brick = HouseMaterials.CellarBrick;

    protected override Stage Stage { get; } = new(Left: 190, Ceiling: 90, Right: 1750, Floor: 800) { Eye = new SKPoint(960, 420) };

    protected override Finish Finish { get; } = new(new SKColor(24, 56, 64), Corners: 0.4f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(128, 146, 148), new(112, 124, 130));
        s.Lamp(975, 290, 260, new(255, 214, 150), 1.2f, reach: 520, size: 40);
        s.Lamp(290, 400, 60, new(150, 190, 190), 0.5f, reach: 260, size: 60);

        s.Floor((p, r) => p.Blocks(r, HouseMaterials.CellarStone, 150, 110, 5, 0.5f, 0.14f, 6));
        s.Ceiling((p, r) => p.Blocks(r, Brick.Lit(-0.3f), 64, 28, 4));
        s.Walls((p, r) => p.Blocks(r, Brick, 64, 28, 4));
        s.OnBack(p =>
        {
            p.Pipe(190, 150, 1750, 150, 34, Material.Copper.Lit(-0.1f));
            p.Pipe(190, 196, 1750, 196, 20, Material.Steel.Lit(-0.1f));
            p.Pipe(1400, 196, 1400, 800, 26, Material.Copper.Lit(-0.1f));
            p.Wheel(1400, 420, 34, new Material(new(176, 60, 48), Grain.Metal, Gloss: 0.4f));
            p.Cable(new(64, 66, 76), 7, new(1180, 270), new(1180, 206));
            p.FuseLocker(new SKRect(1130, 270, 1330, 570), Material.Iron.Lit(0.2f));
            p.Door(new SKRect(1590, 360, 1730, 800), Material.Painted.Of(new(104, 120, 94)), panels: 2);
            p.Hook(975, 150, 60);
        });
        s.StairsUp(new SKRect(220, 330, 360, 800), Material.Granite);
        var boards = s.Shelves(new SKRect(560, 430, 800, 800), 50, 50, Material.Walnut, 3);
        s.Stand("jar", 620, 30, 58, boards[0]);
        s.Stand("toolbox", 720, 30, 66, boards[0]);
        s.Stand("canned-food", 610, 30, 50, boards[1]);
        s.Stand("honey-pot", 680, 30, 52, boards[1]);
        s.Stand("candle", 750, 30, 60, boards[1]);
        s.Barrel(1030, 110, 210, Material.Oak.Lit(-0.1f));
        s.WashTub(640, 170, 150);
        s.Stand(Workshop.Gramophone(Material.Mahogany, Material.Brass), 1260, 100, 170);
        s.Basket(830, 230, 200, Material.Linen.Of(new(158, 74, 66)));
        s.Apart(Dog, () => s.Stand(Dogs.Asleep(), 830, 231, 58, 758));
    }
}
