using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level06;

/// <summary>Five nuts, a tyre without air, and a sill above a spot for a jack.</summary>
internal sealed class FlatWheel() : CloseUp(DesertLight.Noon)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p => WheelArch.Floor(p, new(226, 184, 122)));
        s.Apart("wheel-body", p => WheelArch.Body(p, DesertCars.Turquoise));
        s.Apart("wheel-flat", p => WheelArch.Wheel(p, WheelArch.Hub.X, WheelArch.Hub.Y, DesertCars.Turquoise.Lit(-0.1f), 1, Material.Steel));
        s.Apart("wheel-loose", p => WheelArch.Wheel(p, WheelArch.Hub.X - 30, WheelArch.Hub.Y + 14, DesertCars.Turquoise.Lit(-0.1f), 1, null));
        s.Apart("wheel-new", p => WheelArch.Wheel(p, WheelArch.Hub.X, WheelArch.Hub.Y, DesertCars.Pink, 0, Material.Steel));
        s.Apart("wheel-soft", p => WheelArch.Wheel(p, WheelArch.Hub.X, WheelArch.Hub.Y, DesertCars.Pink, 1, Material.Steel));
        s.Apart("wheel-jack", WheelArch.Jack);
        s.Apart("wheel-handle", WheelArch.Handle);
    }
}
