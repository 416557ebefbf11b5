using BrindleCove.Content.Kit;
using Pell_Common.Pell_Level_16;

namespace BrindleCove.Content.Pell1.Level16;

/// <summary>How many of each has he knitted into the sock? Above the wheels a bird, a fish, a hat and a flake, in the same wool.</summary>
public sealed class SockKeypad() : Keypad("1643", LevelManager_16.SockKeypadSolved, hint: 61)
{
    protected override Painting Plate { get; } = PlateOf("sock-plate", StationLight.CardRoom, Material.Steel.Of(new(94, 138, 176)), 4, (p, wheel, x, y) => p.Patch(wheel, x, y + 4, 9), floor: new(196, 78, 66), relief: "socks", body: KeypadBody.Scallops);
}
