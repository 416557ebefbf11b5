using System.Numerics;
using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>A flat surface of the room. It is painted in two coordinates of its own, u and v; the matrix lays them into the picture.</summary>
/// <param name="Normal">Points to the side that is seen and lit.</param>
public readonly record struct Plane(SKMatrix Matrix, Vector3 Origin, Vector3 U, Vector3 V, Vector3 Normal)
{
    /// <summary>Whether it faces the viewer, so that nothing on it is foreshortened.</summary>
    public bool FacesViewer => Normal.Z > 0.5f;

    public Vector3 At(float u, float v) => Origin + U * u + V * v;

    /// <summary>The point of the plane that lies nearest, in its own coordinates.</summary>
    public SKPoint Below(Vector3 point) => new(Vector3.Dot(point - Origin, U), Vector3.Dot(point - Origin, V));

    /// <summary>How far in front of the plane a point lies; negative behind it.</summary>
    public float HeightOf(Vector3 point) => Vector3.Dot(point - Origin, Normal);
}
