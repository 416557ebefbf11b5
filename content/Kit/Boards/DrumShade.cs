using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>Lies over what turns behind a window: the upper and lower end of a drum are in the dark.</summary>
internal static class DrumShade
{
    /// <param name="strength">Less for what is told by its colours.</param>
    public static Painting Of(string name, int width, int height, float strength = 1) => Cutout.Of(name, width, height, p =>
    {
        var (dark, dim, none) = (Tone.Shade.Fade(0.94f * strength), Tone.Shade.Fade(0.4f * strength), Tone.Shade.Fade(0.02f));
        p.Blend(new SKRect(0, 0, width, height), dark, dim, none, none, dim, dark);
    }, brightness: 1);
}
