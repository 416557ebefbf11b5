using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>The code of the lift: what the harbour painting counts.</summary>
public sealed class LiftKeypad() : Keypad("3715", "BG1Solving1HasCopmpleted", hint: 19)
{
    protected override Painting Plate { get; } =
        PlateOf("lift-keypad-plate", HouseLight.Kitchen, Material.Brass.Lit(-0.1f), "sailboat", "seagull", "lighthouse", BoardSigns.Cloud);
}

/// <summary>The code of the steel door: the hours of four clocks.</summary>
public sealed class DoorKeypad() : Keypad(Code, "Bg4SolvingHasCompleted", hint: 139)
{
    internal const string Code = "6294";

    protected override Painting Plate { get; } =
        PlateOf("door-keypad-plate", HouseLight.Workshop, Material.Steel.Lit(-0.2f), wheels: 4, (p, _, x, y) => p.EmptyClock(x, y, 42));
}
