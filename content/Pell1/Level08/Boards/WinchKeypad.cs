using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Level08.Things;

namespace BrindleCove.Content.Pell1.Level08.Boards;

/// <summary>The lock of the tea lift: what stands on a chalk table.</summary>
public sealed class WinchKeypad() : Keypad(Code, "Bg1SolvingCompleted", hint: 136)
{
    internal const string Code = "4683";

    protected override Painting Plate { get; } =
        PlateOf("winch-keypad-plate", GardenLight.Tunnel, Material.Brass.Lit(-0.04f), wheels: 4, (p, i, x, y) => ChalkWall.Sign(p, i, x, y, 74, new(74, 46, 36), 6));
}
