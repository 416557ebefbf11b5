/*
 * Defines the two keypads of the level by what sets them apart: code, painted plate, hint number
 * and save key. The wheels, buttons and checking come from Keypad, whose Arrange runs first in
 * each override because it creates the Board.
 */
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level01.Boards;

/// <summary>The code of the lift: what the harbour painting counts.</summary>
public sealed class LiftKeypad : Keypad
{
    /// <summary>
    /// One sign for each digit of the code, in the same order, so the seagull belongs to the 7.
    /// </summary>
    private static readonly string[] Signs = ["sailboat", "seagull", "lighthouse", BoardSigns.Cloud];

    protected override string Code => "3715";

    protected override Painting Plate { get; } = BoardPlate.Of("lift-keypad-plate", HouseLight.Kitchen, KeypadPaintings.Plate(
        Material.Brass.Lit(-0.1f), [.. Signs.Select((_, i) => Wheel(i))], Lock, (p, i, x, y) => p.Cut(Signs[i], x, y, 70, Material.Brass.Color.Lit(-0.7f), 3)));

    protected override void Arrange()
    {
        base.Arrange();
        (Board.HintUniqueID, Board.SaveCompleteString) = (19, "BG1Solving1HasCopmpleted");
    }
}

/// <summary>The code of the steel door: the hours of four clocks.</summary>
public sealed class DoorKeypad : Keypad
{
    protected override string Code => "6294";

    /// <summary>
    /// Four places for the four digits, each with an empty clock above its wheel.
    /// </summary>
    protected override Painting Plate { get; } = BoardPlate.Of("door-keypad-plate", HouseLight.Workshop, KeypadPaintings.Plate(
        Material.Steel.Lit(-0.2f), [.. Enumerable.Range(0, 4).Select(Wheel)], Lock, (p, _, x, y) => p.EmptyClock(x, y, 42)));

    protected override void Arrange()
    {
        base.Arrange();
        (Board.HintUniqueID, Board.SaveCompleteString) = (139, "Bg4SolvingHasCompleted");
    }
}
