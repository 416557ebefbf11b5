using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level16;

/// <summary>How many fish does the bear eat in this weather? Sun, snow, cloud and wind.</summary>
public sealed class WeatherKeypad() : Keypad("7265", "L16Bg6NumSolComp", hint: 106)
{
    protected override Painting Plate { get; } = PlateOf("weather-plate", Mood.Lamplight, Material.Steel, "sun", "snowflake-1", "fluffy-cloud", "windy-stripes");
}
