using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>The light of a close-up. Its lamp shines from the upper left.</summary>
/// <param name="Above">The light from everywhere, high in the picture.</param>
/// <param name="Below">The same at its foot.</param>
/// <param name="Shadows">The tint that the darkest parts take.</param>
public sealed record Mood(SKColor Above, SKColor Below, SKColor Lamp, SKColor Shadows, float Strength = 0.95f)
{
    public static readonly Mood Lamplight = new(new(176, 164, 184), new(150, 138, 160), new(255, 214, 156), new(56, 36, 80));

    /// <summary>A lamp that somebody holds close to a board: all colours are clear, whatever the light of the room.</summary>
    public static readonly Mood Board = new(new(206, 196, 212), new(178, 166, 190), new(255, 226, 178), new(56, 36, 92));
}
