using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01.CutScenes;

/// <summary>Behind the steel door: Aldous in his chair between his clocks, the small brass lock in his hands.</summary>
internal sealed class StrongRoom : Room
{
    protected override Stage Stage { get; } = new(Left: 420, Ceiling: 60, Right: 1500, Floor: 800);

    protected override void Furnish(Scenery s)
    {
        s.Floor((p, r) => p.Planks(r, Material.Oak, 74, upright: true));
        s.Walls((p, r) => p.Planks(r, HouseMaterials.WorkshopWood, 74, upright: true));
        s.Stand("old-man", 960, 100, 300);
        s.Apart("strong-room-light", () => s.InAir(p => p.Glow(700, 500, 600, new(255, 220, 160), 0.4f)));
        s.Apart("strong-room-door", () => s.On(s.Stage.Facing(300), new SKRect(-200, -200, 2200, 1300), p => p.SteelDoor(new SKRect(560, 60, 1360, 850), Material.Steel)));
    }
}
