/*
 * Defines two three-digit locks that hand their code to the shared Keypad base and override the
 * paintings that it shows.
 */
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level18;

/// <summary>Who came first, second, third? Whoever walked through the flour.</summary>
public sealed class SignInKeypad() : Keypad("253", "ComputersolvingCompleted", hint: 73)
{
    protected override Painting Plate { get; } = PlateOf("sign-in-plate", Mood.Lamplight, Material.Steel, 3, (p, i, x, y) => p.Text($"{i + 1}", x, y + 24, 70, new(40, 40, 56)));

    protected override IReadOnlyList<Painting> Faces { get; } = KeypadPaintings.Signs("who-works-here", "elephant", "goat", "duck", "boots", "chicken", "cat");
}

/// <summary>Bananas, mangoes, eggs, at sunrise.</summary>
public sealed class BreakfastKeypad() : Keypad("472", "afterCompletedThreedigitsolving", hint: 131)
{
    /// <summary>
    /// The pictures stand in the order of the digits: HouseClay.Menu has 4 bananas, 7 fruits and 2
    /// eggs below its sun.
    /// </summary>
    protected override Painting Plate { get; } = PlateOf("breakfast-plate", Mood.Lamplight, Material.Steel, "banana", "pear", "big-egg");
}
