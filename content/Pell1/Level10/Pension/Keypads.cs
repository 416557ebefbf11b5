using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level10;

/// <summary>The lock of the sideboard: whose egg wears which hat. Above the wheels stand armchair, high chair, rocking chair and stool.</summary>
public sealed class HatKeypad() : Keypad("4210", "BG 2 Solving Custom Complete", hint: 43)
{
    private const int Hats = 6;

    protected override IReadOnlyList<Painting> Faces { get; } =
        [.. Enumerable.Range(0, Hats).Select(hat => KeypadPaintings.Face($"hat-keypad-{hat}", hat, Hats, (p, i, y) => Furnishings.EggHat(p, i, KeypadPaintings.Width / 2f, y + 2, 78)))];

    protected override Painting Plate { get; } = PlateOf("hat-keypad-plate", PensionLight.Breakfast, Material.Brass.Lit(-0.06f), wheels: 4, (p, i, x, y) => p.Put(Furnishings.Chairs[i], x, y + 52, new[] { 88f, 122, 108, 50 }[i], Footing.Free));
}

/// <summary>The lock of the linen cupboard: the shoes before each door.</summary>
public sealed class ShoeKeypad() : Keypad(Code, "BG 4 Solving Custom Complete", hint: 91)
{
    internal const string Code = "6132";

    internal static readonly string[] Signs = ["beveled-star", "moon", BoardSigns.Cloud, "sun"];

    protected override Painting Plate { get; } = PlateOf("shoe-keypad-plate", PensionLight.Stairs, Material.Brass.Lit(-0.06f), Signs);
}

/// <summary>The lock of the good coffee. It shows no signs: the cups have them, and the tubes the numbers.</summary>
public sealed class CoffeeKeypad() : Keypad(Code, "BG 5 Solving 1 Custom Complete", hint: 104, clues: 2)
{
    internal const string Code = "7235";

    protected override Painting Plate { get; } = PlateOf("coffee-keypad-plate", PensionLight.Cellar, Material.Iron.Lit(0.24f), wheels: 4, (p, _, x, y) =>
        p.Line(Paths.Oval(Paths.Rect(x - 30, y - 30, 60, 60)), new(70, 52, 62), 5));
}
