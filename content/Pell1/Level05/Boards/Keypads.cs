using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level05.Boards;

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

/// <summary>The code of the log: the corners of four crystals.</summary>
public sealed class HoneyKeypad() : Keypad("4365", "Final Zs", hint: 120)
{
    protected override Painting Plate { get; } = PlateOf("honey-keypad-plate", ShipLight.Cockpit, Material.Brass, wheels: 4, (p, i, x, y) =>
    {
        p.Ball(x, y, 42, Material.Brass.Lit(-0.3f));
        p.Ball(x, y, 34, new(ShipThings.Honeys[i], Grain.None, Gloss: 0.6f));
        p.Later(q => q.Glow(x, y, 60, ShipThings.Honeys[i], 0.4f));
    });
}
