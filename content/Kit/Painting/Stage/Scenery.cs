using System.Numerics;
using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>Collects what stands in a room, from the farthest to the nearest. Furniture is added by extension methods.</summary>
public sealed class Scenery(Stage stage)
{
    private readonly List<Layer> layers = [];
    private readonly List<(Solid Solid, string? Part)> solids = [];
    private string? part;
    private float blur;
    private SKPath? opening;

    public Stage Stage => stage;

    internal IEnumerable<Layer> Layers(string? ofPart) => layers.Where(layer => layer.Part == ofPart);

    internal List<Solid> Solids(string? withPart) =>
        [.. from entry in solids where entry.Part == null || entry.Part == withPart select entry.Solid];

    /// <summary>Paints on a plane. What reaches beyond the area is cut off, so leave room for shadows.</summary>
    public void On(Plane plane, SKRect area, Action<Painter> draw) => layers.Add(new Layer(plane, area, draw) { Part = part, Blur = blur, Opening = opening });

    /// <summary>Says that a box stands here, so that it keeps light off what lies behind it. The front has z, its back is that much deeper.</summary>
    public void Blocks(SKRect front, float z, float depth) =>
        solids.Add((new Solid(new Vector3(front.Left, front.Top, z - depth), new Vector3(front.Right, front.Bottom, z)), part));

    /// <summary>Things that are no part of the background: they can be taken away, or cover it when something changes.</summary>
    public void Apart(string name, Action furnish)
    {
        var outer = part;
        part = name;
        furnish();
        part = outer;
    }

    /// <summary>Things so near to the viewer that they are out of focus.</summary>
    public void OutOfFocus(float radius, Action furnish)
    {
        blur = radius;
        furnish();
        blur = 0;
    }

    /// <summary>Things seen through an opening of a plane: what stands in a cupboard, a fire in its hearth.</summary>
    public void Through(Plane plane, SKPath hole, Action furnish)
    {
        opening = new SKPath(hole);
        opening.Transform(plane.Matrix);
        furnish();
        opening = null;
    }
}
