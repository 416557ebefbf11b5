using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level16;

/// <summary>The brass figures of the thermometers: star, bell, fish and mitten.</summary>
public sealed class ThermometerKeypad() : Keypad("5982", "L16Bg5NumSolComp", hint: 77)
{
    protected override Painting Plate { get; } = PlateOf("thermometer-plate", Mood.Lamplight, Material.Brass, "round-star", "ringing-bell", "double-fish", "winter-gloves");
}
