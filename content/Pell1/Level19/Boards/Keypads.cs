using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level19;

/// <summary>Gorilla, bird and octopus: which sign stands on the tag of each?</summary>
public sealed class TagKeypad() : Keypad("278", "AlphaNumeric Solving Completed", hint: 21, clues: 3)
{
    private const string Signs = "ABCDEF6789";

    protected override Painting Plate { get; } = PlateOf("tag-plate", Mood.Lamplight, Material.Steel, "gorilla", "egyptian-bird", "octopus");

    protected override IReadOnlyList<Painting> Faces { get; } = [.. Signs.Select((sign, face) => KeypadPaintings.Face($"tag-{sign}", face, Signs.Length,
        (p, i, y) => p.Text($"{Signs[i]}", KeypadPaintings.Width / 2f, y + 28, 82, new SKColor(48, 30, 38))))];
}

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

/// <summary>How full is each tube? Above the wheels its cork: paw, leaf, feather and fish.</summary>
public sealed class TubeKeypad() : Keypad(Code, "Chem Solving Completed", hint: 92)
{
    /// <summary>Up to which line each tube is filled.</summary>
    public const string Code = "8361";

    protected override Painting Plate { get; } = PlateOf("tube-plate", Mood.Lamplight, Material.Brass, "paw-print", "linden-leaf", "feather", "double-fish");
}

/// <summary>Four rubber animals, as they line up in the bath.</summary>
public sealed class BathKeypad() : Keypad("4152", "BG 4 Scroll Solving Completed", hint: 111)
{
    protected override Painting Plate { get; } = PlateOf("bath-plate", Mood.Lamplight, Material.Steel, "water-drop", "water-drop", "water-drop", "water-drop");

    protected override IReadOnlyList<Painting> Faces { get; } = KeypadPaintings.Signs("bath", "sailboat", "plastic-duck", "frog", "double-fish", "sperm-whale", "crab");
}

/// <summary>A finger wrote four digits on a mirror.</summary>
public sealed class MirrorKeypad() : Keypad("1235", "Digi Solving Completed", hint: 122)
{
    protected override Painting Plate { get; } = PlateOf("mirror-plate", Mood.Lamplight, Material.Steel, "mirror-mirror", "mirror-mirror", "mirror-mirror", "mirror-mirror");
}
