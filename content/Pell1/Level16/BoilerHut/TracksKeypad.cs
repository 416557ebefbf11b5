using BrindleCove.Content.Kit;
using Pell_Common.Pell_Level_16;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level16;

/// <summary>Above each wheel a track, on it six animals: fox, gull, bear, hare, reindeer and seal.</summary>
public sealed class TracksKeypad() : Keypad("1234", LevelManager_16.TracksKeypadSolved, hint: 33)
{
    protected override Painting Plate { get; } = PlateOf("tracks-plate", StationLight.BoilerHut, Material.Steel.Lit(0.1f), 4, (p, wheel, x, y) =>
    {
        p.Sculpt(Paths.Rect(x - 58, y - 58, 116, 116), Makings.Glaze(new(214, 228, 236)));
        p.Track(wheel + 1, x, y, 82, new SKColor(58, 84, 140));
    }, floor: new(66, 122, 168), relief: "snowflake-2", body: KeypadBody.House);

    protected override IReadOnlyList<Painting> Faces { get; } = KeypadPaintings.Signs("track-of", Tracks.Animals);
}
