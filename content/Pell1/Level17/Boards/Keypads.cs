using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level17;

/// <summary>Above each wheel an animal. On the floor of the pool each has its sign.</summary>
public sealed class SignKeypad() : Keypad("2507", "Bg3SolvingCompleteDoorOpen", hint: 56)
{
    protected override Painting Plate { get; } = PlateOf("animals-plate", Mood.Lamplight, Material.Brass, "frog", "snake", "monkey", "tiger");

    protected override IReadOnlyList<Painting> Faces { get; } =
        KeypadPaintings.Signs("pool-sign", "sun", "moon", "curled-leaf", "drop", "spiral-shell", "flowers", "feather", "eyeball", "stairs");
}

/// <summary>How many did Father count? A dot is one, a bar is five, as on the turtles.</summary>
public sealed class StoresKeypad() : Keypad("8461", "Bg4SolvingCompleted", hint: 83)
{
    protected override Painting Plate { get; } = PlateOf("stores-plate", Mood.Lamplight, Material.Brass, "jelly-beans", "corn", "coffee-beans", "bee");

    protected override IReadOnlyList<Painting> Faces { get; } =
        [.. Enumerable.Range(0, 9).Select(face => KeypadPaintings.Face($"shell-number-{face + 1}", face, 9, (p, i, y) => p.ShellNumber(i + 1, KeypadPaintings.Width / 2f, y, 70, new(48, 30, 38))))];
}

internal static class ShellNumbers
{
    /// <summary>Dots above bars.</summary>
    public static void ShellNumber(this Painter p, int number, float x, float y, float size, SKColor ink)
    {
        var (dots, bars) = (number % 5, number / 5);
        for (var i = 0; i < dots; i++)
            p.Ball(x + (i - (dots - 1) / 2f) * size * 0.27f, y - bars * size * 0.15f, size * 0.11f, Material.Iron.Of(ink));
        for (var i = 0; i < bars; i++)
            p.Fill(Paths.Rect(x - size / 2, y + (i - bars / 2f + (dots > 0 ? 0.4f : 0)) * size * 0.3f, size, size * 0.18f), ink, size * 0.06f);
    }
}
