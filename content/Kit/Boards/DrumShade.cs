using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>Lies over what turns behind a window: the upper and lower end of a drum are in the dark.</summary>
internal static class DrumShade
{
    public static Painting Of(string name, int width, int height) => Cutout.Of(name, width, height, p =>
    {
        var (dark, dim, none) = (Tone.Shade.Fade(0.74f), Tone.Shade.Fade(0.3f), Tone.Shade.Fade(0.02f));
        p.Blend(new SKRect(0, 0, width, height), dark, dim, none, none, dim, dark);
    }, brightness: 1);
}
