using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Shell.Levels;

/// <summary>The walnut table below the map, in the light of one lamp.</summary>
internal sealed class MapTable : Room
{
    private static readonly SKRect Whole = SKRect.Create(1920, 1080);

    protected override Stage Stage { get; } = Stage.Flat(1920, 1080);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(74, 64, 92), new(62, 50, 70));
        s.Lamp(960, 120, 420, new(255, 196, 128), 0.95f, reach: 520, size: 90);
        s.OnBack(p => p.Planks(Whole, Material.Walnut, 118, length: 1300));
    }
}
