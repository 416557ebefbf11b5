using System.Numerics;
using SkiaSharp;

namespace BrindleCove.Engine;

/// <summary>A short fading ribbon behind an object that moves.</summary>
public sealed class Trail : Drawable
{
    private readonly SKPaint paint = new() { IsAntialias = true, Color = SKColors.White };
    private readonly List<(Vector2 World, float Age)> places = [];

    /// <summary>How long the object's way stays visible.</summary>
    public float Seconds { get; set; } = 0.25f;

    /// <summary>At the object, in its own units; it ends in a point.</summary>
    public float Width { get; set; } = 0.5f;

    public override (Vector2 Min, Vector2 Max) Bounds => (new(-Width / 2), new(Width / 2));

    internal override bool LiesBehind => true;

    protected override void Disabled() => places.Clear();

    protected override void LateFrame()
    {
        for (var i = 0; i < places.Count; i++)
            places[i] = places[i] with { Age = places[i].Age + Clock.Delta };
        while (places.Count > 0 && places[0].Age > Seconds)
            places.RemoveAt(0);
        var here = Object.Position;
        if (places.Count == 0 || places[^1].World != here)
            places.Add((here, 0));
        if (places.Count > 1)
            Changed();
    }

    protected internal override void Draw(SKCanvas canvas, float opacity)
    {
        if (places.Count < 2)
            return;
        DrawHalf(canvas, opacity, Width / 2);
        DrawHalf(canvas, opacity, -Width / 2);
    }

    /// <summary>From the middle, where it is brightest, to one of its soft edges.</summary>
    private void DrawHalf(SKCanvas canvas, float opacity, float toEdge)
    {
        var corners = new SKPoint[2 * places.Count];
        var colours = new SKColor[corners.Length];
        for (var i = 0; i < places.Count; i++)
        {
            var way = Local(Math.Min(i + 1, places.Count - 1)) - Local(Math.Max(i - 1, 0));
            var strength = 1 - places[i].Age / Seconds;
            var side = way == Vector2.Zero ? Vector2.Zero : new Vector2(-way.Y, way.X) / way.Length() * (toEdge * strength);
            var middle = Local(i);
            corners[2 * i] = new(middle.X, -middle.Y);
            corners[2 * i + 1] = new(middle.X + side.X, -middle.Y - side.Y);
            colours[2 * i] = Colour.WithOpacity(opacity * strength);
            colours[2 * i + 1] = Colour.WithOpacity(0);
        }
        canvas.DrawVertices(SKVertexMode.TriangleStrip, corners, colours, paint);
    }

    private Vector2 Local(int index) => Object.WorldToLocal(places[index].World);
}
