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
    public static Painting JunkGlue { get; } = JunkShelvesView.Part("junk-glue", SKRectI.Create(1134, 188, 162, 175));

    /// <summary>The spyglass.</summary>
    public static Painting JunkSpyglass { get; } = JunkShelvesView.Part("junk-spyglass", SKRectI.Create(539, 161, 265, 207));

    /// <summary>The ball of string.</summary>
    public static Painting JunkString { get; } = JunkShelvesView.Part("junk-string", SKRectI.Create(822, 513, 145, 117));

    /// <summary>The jar of paste.</summary>
    public static Painting JunkPaste { get; } = JunkShelvesView.Part("junk-paste", SKRectI.Create(1413, 503, 124, 152));

    /// <summary>The red valve wheel.</summary>
    public static Painting JunkValveWheel { get; } = JunkShelvesView.Part("junk-valve-wheel", SKRectI.Create(531, 429, 255, 197));

    /// <summary>The lump of clay.</summary>
    public static Painting JunkClay { get; } = JunkShelvesView.Part("junk-clay", SKRectI.Create(1400, 785, 120, 128));

    /// <summary>The roll of tape.</summary>
    public static Painting JunkTape { get; } = JunkShelvesView.Part("junk-tape", SKRectI.Create(557, 786, 176, 127));

    /// <summary>The paper tag.</summary>
    public static Painting JunkTag { get; } = JunkShelvesView.Part("junk-tag", SKRectI.Create(1180, 843, 84, 89));
}
