using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

// The hidden-object picture and its eight wanted things.
public static partial class Level01Paintings
{
    private static readonly JunkShelves JunkShelvesView = new();

    /// <summary>The inside of the junk cupboard, crowded with things that nobody needs now.</summary>
    public static Painting JunkShelves { get; } = JunkShelvesView.Background("junk-shelves");

    /// <summary>The bottle of glue.</summary>
    public static Painting JunkGlue { get; } = JunkShelvesView.Part("junk-glue", SKRectI.Create(312, 254, 90, 151));

    /// <summary>The spyglass.</summary>
    public static Painting JunkSpyglass { get; } = JunkShelvesView.Part("junk-spyglass", SKRectI.Create(1360, 233, 204, 177));

    /// <summary>The ball of string.</summary>
    public static Painting JunkString { get; } = JunkShelvesView.Part("junk-string", SKRectI.Create(624, 585, 121, 114));

    /// <summary>The jar of paste.</summary>
    public static Painting JunkPaste { get; } = JunkShelvesView.Part("junk-paste", SKRectI.Create(1070, 575, 114, 126));

    /// <summary>The red valve wheel.</summary>
    public static Painting JunkValveWheel { get; } = JunkShelvesView.Part("junk-valve-wheel", SKRectI.Create(934, 252, 175, 154));

    /// <summary>The lump of clay.</summary>
    public static Painting JunkClay { get; } = JunkShelvesView.Part("junk-clay", SKRectI.Create(415, 886, 104, 113));

    /// <summary>The roll of tape.</summary>
    public static Painting JunkTape { get; } = JunkShelvesView.Part("junk-tape", SKRectI.Create(835, 885, 138, 114));

    /// <summary>The paper tag.</summary>
    public static Painting JunkTag { get; } = JunkShelvesView.Part("junk-tag", SKRectI.Create(1283, 896, 85, 90));
}
