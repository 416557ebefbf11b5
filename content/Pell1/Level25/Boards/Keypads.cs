using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level25;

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
