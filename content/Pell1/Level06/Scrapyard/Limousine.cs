using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level06;

/// <summary>A pink wing, and the wheel that fits.</summary>
internal sealed class Limousine() : CloseUp(DesertLight.Afternoon)
{
    protected override void Arrange(Scenery s)
    {
        var rust = Material.Copper.Of(new(170, 92, 58));
        s.OnBack(p => WheelArch.Floor(p, new(222, 176, 130)));
        s.Apart("limousine-body", p => WheelArch.Body(p, DesertCars.Pink.Lit(-0.1f)));
        s.Apart("limousine-wheel-on", p => WheelArch.Wheel(p, WheelArch.Hub.X, WheelArch.Hub.Y, DesertCars.Pink, 0, rust));
        s.Apart("limousine-wheel", p => WheelArch.Wheel(p, WheelArch.Hub.X - 16, WheelArch.Hub.Y + 20, DesertCars.Pink, 0, null));
        s.Apart("limousine-jack", WheelArch.Jack);
        s.Apart("limousine-handle", WheelArch.Handle);
    }
}
