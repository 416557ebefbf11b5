using System.Numerics;
using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>
/// All light of a room. Things are painted as in full daylight; then each surface is multiplied with the light that reaches it.
/// The first lamp is the main one: edges, relief and cast shadows of all things follow it.
/// </summary>
public sealed class Lighting
{
    /// <summary>Light on surfaces that look up or stand high, and on those low in the room. Never black: the player must see.</summary>
    public (SKColor Above, SKColor Below) Ambient { get; set; } = (new(120, 126, 160), new(104, 98, 126));

    public List<Lamp> Lamps { get; } = [];

    public List<Beam> Beams { get; } = [];

    public Lamp Main => Lamps.Count > 0 ? Lamps[0] : Daylight;

    private static Lamp Daylight { get; } = new(new Vector3(500, -300, 900), new SKColor(255, 240, 214));

    public Lighting Add(float x, float y, float z, SKColor color, float strength = 1, float reach = 500, float size = 30)
    {
        Lamps.Add(new Lamp(new Vector3(x, y, z), color, strength, reach, size));
        return this;
    }
}
