using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level19;

/// <summary>How many kittens sleep in each basket? Above the wheels stripes, dots, checks and plain wicker.</summary>
public sealed class KittenKeypad() : Keypad("3524", "Brown Solving Completed", hint: 53)
{
    protected override Painting Plate { get; } = PlateOf("kitten-plate", Mood.Lamplight, Material.Steel, 4, (p, basket, x, y) =>
    {
        var wicker = Paths.Rect(x - 36, y - 30, 72, 60);
        p.Fill(wicker, new SKColor(206, 168, 108), 10);
        for (var i = 0; i < 3 && basket < 3; i++)
            for (var row = 0; row < 3; row++)
                if (basket == 0 ? row == 0 : basket == 1 || (i + row) % 2 == 0)
                    p.Fill(basket == 0 ? Paths.Rect(x - 26 + i * 22, y - 30, 9, 60) : basket == 1 ? Paths.Rect(x - 26 + i * 22, y - 22 + row * 18, 9, 9) : Paths.Rect(x - 33 + i * 22, y - 27 + row * 18, 22, 18), new SKColor(96, 60, 40), basket == 1 ? 4.5f : 0);
    });
}

/// <summary>What stands below a portrait, once both halves of the plate are there.</summary>
public sealed class PlateKeypad() : Keypad("2406", "Final Solving Completed", hint: 169)
{
    protected override Painting Plate { get; } = PlateOf("birthday-plate", Mood.Lamplight, Material.Brass, "round-star", "round-star", "round-star", "round-star");
}
