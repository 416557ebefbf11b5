using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level25;

/// <summary>The cupboard: who is waiting? Above the wheels one dot to four.</summary>
public sealed class ShadowsKeypad() : Keypad("1302", "NumSolvingBg_2Completed", hint: 61)
{
    protected override Painting Plate { get; } = PlateOf("shadows-plate", Mood.Lamplight, Material.Steel, wheels: 4, (p, dots, x, y) =>
    {
        for (var dot = 0; dot <= dots; dot++)
            p.Cut("plain-circle", x + (dot - dots / 2f) * 26, y, 18, Material.Steel.Color.Lit(-0.7f), 2);
    });

    protected override IReadOnlyList<Painting> Faces { get; } = KeypadPaintings.Signs("shadow", "robin-hood-hat", "suckered-tentacle", "hand", "feathered-wing", "steampunk-goggles", "teapot");
}

/// <summary>The winch: how far has she read? Above the wheels the first four chapters, below the ribbon.</summary>
public sealed class ChaptersKeypad() : Keypad("0412", "NumSolvingBg_3Completed", hint: 90)
{
    protected override Painting Plate { get; } = PlateOf("chapters-plate", Mood.Lamplight, Material.Brass, "book-cover", "book-cover", "book-cover", "ribbon");

    protected override IReadOnlyList<Painting> Faces { get; } = KeypadPaintings.Signs("chapter", "sailboat", "sperm-whale", "island", "lantern", "lightning-storm", "cave-entrance", "paper-boat");
}

/// <summary>The red box: what does each of the three like?</summary>
public sealed class LikesKeypad() : Keypad("214", "NumSolvingBg_4Completed", hint: 105, clues: 3)
{
    protected override Painting Plate { get; } = PlateOf("likes-plate", Mood.Lamplight, Material.Steel, "octopus", "egyptian-bird", "gorilla");

    protected override IReadOnlyList<Painting> Faces { get; } = KeypadPaintings.Signs("like", "honey-jar", "musical-notes", "hand", "camp-cooking-pot", "old-lantern", "feather");
}
