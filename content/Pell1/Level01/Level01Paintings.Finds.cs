using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

// What can be looked at, though nobody needs it.
public static partial class Level01Paintings
{
    private static readonly MountainAtNight MountainView = new();

    /// <summary>A letter from near, without its words.</summary>
    public static Painting Letter { get; } = new LetterOnLeather().Background("letter");

    /// <summary>The mountain through the telescope.</summary>
    public static Painting MountainAtNight { get; } = MountainView.Background("mountain-at-night");

    /// <summary>The lamp up there. It blinks four times.</summary>
    public static Painting MountainLamp { get; } = MountainView.Part("mountain-lamp", SKRectI.Create(631, 333, 162, 161));
}
