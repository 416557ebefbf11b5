using BrindleCove.Content.Kit;
using Pell_Common.Pell_Level_16;

namespace BrindleCove.Content.Pell1.Level16;

/// <summary>How many fish does the bear eat in this weather? Sun, snow, cloud and wind, in the chalk of the fish store.</summary>
public sealed class WeatherKeypad() : Keypad("7265", LevelManager_16.WeatherKeypadSolved, hint: 106)
{
    private static readonly string[] Weather = ["sun", "snow", "cloud", "wind"];

    protected override Painting Plate { get; } = PlateOf("weather-plate", StationLight.Laboratory, Material.Brass, Weather.Length, Sign, floor: new(70, 140, 176), relief: "polar-bear", body: KeypadBody.Arch);

    private static void Sign(Painter p, int wheel, float x, float y)
    {
        var slate = Paths.Rect(x - 56, y - 50, 112, 104);
        p.Plate(slate, Material.Oak, 8, 3);
        p.Shape(slate.Shrink(8), Material.Granite.Of(new(54, 64, 86)));
        ChalkView.DrawWeather(p, Weather[wheel], x, y + 2, 74);
    }
}
