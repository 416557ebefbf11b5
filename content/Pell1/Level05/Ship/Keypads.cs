using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level05;

/// <summary>The code of the cupboard: the knots in a cord.</summary>
public sealed class BeadKeypad() : Keypad("4251", "HiddenBtn", hint: 42)
{
    protected override Painting Plate { get; } = PlateOf("bead-keypad-plate", ShipLight.Cabin, Material.Brass.Lit(-0.1f), wheels: 4, (p, i, x, y) => ShipThings.Bead(p, (i + 3) % 4, x, y, 44));
}

/// <summary>The code of the strongbox: the needles behind the soot.</summary>
public sealed class SignKeypad() : Keypad("3872", "Solving2 Completed", hint: 46)
{
    protected override Painting Plate { get; } = PlateOf("sign-keypad-plate", ShipLight.Cabin, Material.Steel.Lit(-0.1f), "drop", "snail", "flame", "feather");
}

/// <summary>The code of the log: the corners of four crystals. Each wheel stands under a glass for honey.</summary>
public sealed class HoneyKeypad() : Keypad("4365", "Final Zs", hint: 120)
{
    private const int Width = 110, Height = 190;

    /// <summary>Full glasses, one for each wheel.</summary>
    public static IReadOnlyList<Painting> FullGlasses { get; } =
        [.. Enumerable.Range(0, 4).Select(i => Cutout.Of($"honey-keypad-full-{i}", Width, Height, p => ShipFittings.HoneyGlass(p, new SKRect(10, 9, Width - 10, Height - 9), i, isFull: true)))];

    protected override Painting Plate { get; } = PlateOf("honey-keypad-plate", ShipLight.Cockpit, Material.Brass, wheels: 4, (p, i, x, y) =>
        ShipFittings.HoneyGlass(p, SKRect.Create(PlaceOfGlass(i).Location, PlaceOfGlass(i).Size).Shrink(10, 9), i, isFull: false));

    public static SKRectI PlaceOfGlass(int wheel) => SKRectI.Create(207 + 166 * wheel, 92, Width, Height);
}
