using BrindleCove.Content.Kit;
using Pell_Common.Pell_Level_16;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level16;

/// <summary>Above each wheel a track, on it six animals: fox, gull, bear, hare, reindeer and seal.</summary>
public sealed class TracksKeypad() : Keypad("1234", LevelManager_16.TracksKeypadSolved, hint: 33)
{
    protected override Painting Plate { get; } = PlateOf("tracks-plate", StationLight.BoilerHut, Material.Steel, 4, (p, wheel, x, y) =>
    {
        p.Form(Paths.Rect(x - 58, y - 58, 116, 116), new Material(new(206, 220, 232), Grain.Plaster, 1, 0.5f), 14);
        p.Track(wheel + 1, x, y, 82, new SKColor(58, 84, 140));
    });

    protected override IReadOnlyList<Painting> Faces { get; } = KeypadPaintings.Signs("track-of", Tracks.Animals);
}
