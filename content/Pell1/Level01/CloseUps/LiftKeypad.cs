using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01.CloseUps;

/// <summary>The code lock of the lift. Above its wheels stand the signs of what is to be counted: boats, gulls, lighthouses, clouds.</summary>
internal sealed class LiftKeypad() : CloseUp(HouseLight.Kitchen)
{
    protected override void Arrange(Scenery s) => s.OnBack(p =>
    {
        p.Planks(Whole, HouseMaterials.KitchenWood.Lit(-0.06f), 180, upright: true, length: 3000);
        WheelLock.Paint(p, Material.Brass, ["game-icons:sailboat", "", "game-icons:lighthouse", ""]);
        var ink = Material.Brass.Color.Lit(-0.74f);
        using (var gull = Paths.Parse("M-11 -5C-7 -9 -2 -7 0 -1C2 -7 7 -9 11 -5C7 -6 3 -4 1.4 2L-1.4 2C-3 -4 -7 -6 -11 -5Z"))
            p.Engrave(gull, WheelLock.Window(1).MidX, WheelLock.SignHeight + 16, 4.6f, ink, depth: 4);
        using var cloud = Paths.Parse("M-46 24C-64 22 -64 -6 -42 -6C-40 -28 -14 -34 -4 -18C8 -36 38 -24 34 -4C58 -6 60 22 42 24Z");
        p.Engrave(cloud, WheelLock.Window(3).MidX, WheelLock.SignHeight, 0.94f, ink, depth: 4);
    });
}
