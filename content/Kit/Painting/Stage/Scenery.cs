using System.Numerics;
using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>
/// Collects what stands in a room, from the farthest to the nearest, and the lamps that light it. Furniture is added by
/// extension methods; a candle or a hearth brings its own lamp.
/// </summary>
public sealed class Scenery(Stage stage)
{
    private readonly List<Layer> layers = [];
    private readonly List<(Solid Solid, string? Part)> solids = [];
    private readonly List<(Lamp Lamp, string? Part)> lamps = [];
    private readonly List<Beam> beams = [];
    private string? part;
    private float blur;
    private SKPath? opening;

    public Stage Stage => stage;

    /// <summary>The light from everywhere: high in the room and low in it. Never black, for the player must see.</summary>
    public (SKColor Above, SKColor Below) Ambient { get; set; } = (new(120, 126, 160), new(104, 98, 126));

    internal Lighting Lighting(string? withPart) =>
        new(Ambient, [.. from entry in lamps where entry.Part == null || entry.Part == withPart select entry.Lamp], beams);

    internal IEnumerable<Layer> Layers(string? ofPart) => layers.Where(layer => layer.Part == ofPart);

    internal List<Solid> Solids(string? withPart) =>
        [.. from entry in solids where entry.Part == null || entry.Part == withPart select entry.Solid];

    /// <param name="reach">The distance at which the light has fallen to a half.</param>
    /// <param name="size">Radius of what shines. Large lamps throw soft shadows.</param>
    public void Lamp(float x, float y, float z, SKColor color, float strength = 1, float reach = 500, float size = 30) =>
        lamps.Add((new Lamp(new Vector3(x, y, z), color, strength, reach, size), part));

    public void Beam(Beam beam) => beams.Add(beam);

    /// <summary>Paints on a plane. What reaches beyond the area is cut off, so leave room for shadows.</summary>
    public void On(Plane plane, SKRect area, Action<Painter> draw) => layers.Add(new Layer(plane, area, draw) { Part = part, Blur = blur, Opening = opening });

    /// <summary>Paints a thing that lies on a level surface. It is drawn as if it faced the viewer, so that it can be read, but lit from above.</summary>
    /// <param name="area">In coordinates of the facing plane at z.</param>
    internal void Lying(float z, SKRect area, Action<Painter> draw)
    {
        var ground = stage.Level(area.MidY);
        layers.Add(new Layer(stage.Facing(z), area, draw)
        {
            Part = part, Blur = blur, Opening = opening,
            LitAs = (ground, new SKRect(area.Left, z - area.Height, area.Right, z + area.Height)),
        });
    }

    /// <summary>Adds light to the air: beams, dust, smoke. Paint it in the coordinates of the picture, after the things behind it.</summary>
    public void InAir(Action<Painter> draw) => layers.Add(new Layer(stage.BackWall, SKRect.Empty, draw) { Part = part, IsLight = true });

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
