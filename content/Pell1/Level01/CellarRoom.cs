using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>The cellar of Harrow House: a brick vault with pipes, in green-grey light.</summary>
internal sealed class CellarRoom : Room
{
    private static readonly Material Brick = Material.Brick.Of(new(134, 118, 104));

    protected override Stage Stage { get; } = new(Left: 190, Ceiling: 90, Right: 1750, Floor: 800) { Eye = new SKPoint(960, 420) };

    protected override Finish Finish { get; } = new(new SKColor(24, 56, 64));

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(104, 122, 128), new(84, 98, 108));
        s.Lamp(975, 290, 240, new(255, 214, 150), 1.1f, reach: 480, size: 40);
        s.Lamp(290, 400, 60, new(150, 190, 190), 0.5f, reach: 260, size: 60);

        s.Floor((p, r) => p.Blocks(r, Material.Granite.Of(new(112, 112, 108)), 150, 110, 5, 0.5f, 0.14f, 6));
        s.Ceiling((p, r) => p.Blocks(r, Brick.Lit(-0.3f), 64, 28, 4));
        s.Walls((p, r) => p.Blocks(r, Brick, 64, 28, 4));
        s.OnBack(p =>
        {
            p.Pipe(190, 150, 1750, 150, 34, Material.Copper.Lit(-0.2f));
            p.Pipe(190, 196, 1750, 196, 20, Material.Steel.Lit(-0.2f));
            p.Pipe(1400, 196, 1400, 800, 26, Material.Copper.Lit(-0.2f));
            p.Wheel(1400, 420, 34, new Material(new(160, 54, 44), Grain.Metal, Gloss: 0.4f));
            p.FuseLocker(new SKRect(1130, 270, 1330, 570), Material.Iron.Lit(0.1f));
            p.Cable(Tone.Shade.Lit(0.2f), 7, new(1180, 270), new(1180, 210));
            p.Door(new SKRect(1590, 360, 1730, 800), Material.Painted.Of(new(92, 104, 84)), panels: 2);
        });
        s.StairsUp(new SKRect(220, 330, 360, 800), Material.Granite);
        s.Cupboard(new SKRect(600, 530, 780, 800), 60, 60, Material.Walnut);
        s.Stand("postal-horn", 1270, 90, 100);
        s.Barrel(1030, 110, 210, Material.Oak.Lit(-0.15f));
        s.WashTub(650, 200, 150);
        s.Basket(845, 230, 190, Material.Linen.Of(new(150, 70, 62)));
        s.Stand("guide-dog", 845, 215, 100, 770);
    }
}
