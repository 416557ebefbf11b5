using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level02;

/// <summary>Wooden figures of the children's game. They all look alike, until each stands on its place and wears the ring that
/// lies there.</summary>
internal static class Patients
{
    /// <summary>From left to right. Whoever wears the first one wants to the bed.</summary>
    public static readonly SKColor[] Rings = [new(214, 48, 54), new(64, 104, 214), new(240, 180, 60)];

    public static readonly SKColor Paint = new(92, 168, 142);

    private static readonly Material Robe = new(Paint, Grain.Wood, 0.5f, 0.4f, 0.3f),
        Face = new(new(226, 180, 130), Grain.Wood, 0.5f, 0.4f, 0.3f), Ink = new(new(66, 44, 44), Grain.None);

    /// <summary>A peg with a round head.</summary>
    public static Sculpture Of(SKColor? ring = null) => new(c =>
    {
        c.Turned(Robe, "M0 0L4.2 0C4.8 -1 3.6 -5 3.2 -7C2.8 -9.4 2 -10.6 0 -10.8Z", 0.3f);
        if (ring is { } colour)
            c.Turned(Makings.Glaze(colour), "M0 -4.4L4.2 -4.4L3.7 -6.8L0 -6.8Z", 0.3f);
        c.Ball(Face, new(0, -12, 0), 3);
        foreach (var side in new[] { -1, 1 })
            c.Ball(Ink, c.Skin(new(side * 0.9f, -12.2f, 0), Vector3.UnitZ), new Vector3(0.34f, 0.42f, 0.2f));
        c.Bend(Ink, 0.14f, 0.14f, 0, [.. new[] { (-0.9f, -11f), (0, -10.6f), (0.9f, -11) }
            .Select(at => c.Skin(new(at.Item1, at.Item2, 0), Vector3.UnitZ))]);
    });
}
