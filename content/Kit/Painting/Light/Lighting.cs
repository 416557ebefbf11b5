using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>
/// All light of a room. Things are painted as in full daylight; then each surface is multiplied with the light that reaches it.
/// </summary>
internal sealed record Lighting((SKColor Above, SKColor Below) Ambient, IReadOnlyList<Lamp> Lamps, IReadOnlyList<Beam> Beams)
{
    internal static readonly Lamp Daylight = new(new(500, -300, 900), new SKColor(255, 240, 214));

    /// <summary>The lamp that reaches farthest. Edges, relief and cast shadows of all things follow it.</summary>
    public Lamp Main { get; } = Lamps.MaxBy(lamp => lamp.Strength * lamp.Reach) ?? Daylight;
}
