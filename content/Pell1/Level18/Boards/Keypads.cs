using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level18;

/// <summary>Tortoise, giraffe, penguin and elephant walk home, each with a lantern.</summary>
public sealed class LanternKeypad() : Keypad("4231", "afterColorsolvingcompleted", hint: 123)
{
    protected override Painting Plate { get; } = PlateOf("lanterns-plate", Mood.Lamplight, Material.Brass, "tortoise", "deer", "penguin", "elephant");

    protected override IReadOnlyList<Painting> Faces { get; } = KeypadPaintings.Signs("lantern", "candle-holder", "ring", "round-star", "drop", "curled-leaf", "moon");
}
