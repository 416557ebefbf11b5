using System.Numerics;
using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>A light in the room: a candle, a fire, a window that lets the sky in.</summary>
/// <param name="Reach">The distance at which its light has fallen to a half.</param>
/// <param name="Size">Radius of what shines. Large lamps throw soft shadows.</param>
public sealed record Lamp(Vector3 Place, SKColor Color, float Strength = 1, float Reach = 500, float Size = 30);

/// <summary>Moon or sun through an opening of the back wall: it draws the opening, bars and all, on what it meets.</summary>
/// <param name="Panes">The glass between the bars, in coordinates of the back wall.</param>
/// <param name="Way">The direction of the light; z points into the room.</param>
public sealed record Beam(IReadOnlyList<SKRect> Panes, Vector3 Way, SKColor Color, float Strength = 1);
