using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01.CutScenes;

/// <summary>The coast road at sunrise. Behind it, high on the mountain, somebody gives a sign with a lamp.</summary>
internal sealed class MorningRoad : Room
{
    protected override Stage Stage { get; } = new(Left: -200, Ceiling: -200, Right: 2120, Floor: 850);

    protected override void Furnish(Scenery s)
    {
        s.OnBack(p => p.Dusk(SKRect.Create(Stage.Picture), 0.8f));
        s.Apart("mountain-light", () => s.InAir(p => p.Glow(420, 250, 60, new(255, 240, 190))));
        s.Apart("morning-car", () => s.Stand(Cars.Saloon(new(150, 52, 44)), 900, 100, 220));
        s.Apart("morning-garage", () => s.OnBack(p => p.Blocks(new SKRect(0, 300, 500, 880), Material.Brick, 62, 26)));
    }
}
