using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level19;

/// <summary>What stands below a portrait, once both halves of the plate are there.</summary>
public sealed class PlateKeypad() : Keypad("2406", "Final Solving Completed", hint: 169)
{
    protected override Painting Plate { get; } = PlateOf("birthday-plate", Mood.Lamplight, Material.Brass, "round-star", "round-star", "round-star", "round-star");
}
