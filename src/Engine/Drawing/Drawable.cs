using System.Numerics;
using SkiaSharp;

namespace BrindleCove.Engine;

/// <summary>Something visible. It is drawn in its object's own space with x to the right and y down.</summary>
[RunOrder(RunOrder.Engine)]
public abstract class Drawable : Component
{
    private Colour colour = Colour.White;
    private int sortingLayer;
    private int order;

    /// <summary>Tint and opacity.</summary>
    public Colour Colour
    {
        get => colour;
        set
        {
            if (colour == value)
                return;
            colour = value;
            Changed();
        }
    }

    [Runtime]
    public float Opacity
    {
        get => colour.A;
        set => Colour = colour.WithOpacity(value);
    }

    /// <summary>Coarse order among the things of one camera. On a canvas only the canvas' own order counts.</summary>
    public int SortingLayer
    {
        get => sortingLayer;
        set => SetOrder(ref sortingLayer, value);
    }

    /// <summary>Fine order within the layer; higher is nearer to the player.</summary>
    public int Order
    {
        get => order;
        set => SetOrder(ref order, value);
    }

    /// <summary>The area that is drawn, in the object's own space with y up.</summary>
    public abstract (Vector2 Min, Vector2 Max) Bounds { get; }

    /// <summary>Drawn before the other pictures of its object.</summary>
    internal virtual bool LiesBehind => false;

    /// <summary>Draws at the origin; <paramref name="opacity"/> is what the groups above leave of it, its own included.</summary>
    protected internal abstract void Draw(SKCanvas canvas, float opacity);

    /// <summary>Tells the window to draw again.</summary>
    protected void Changed()
    {
        if (HasObject)
            Object.Scene?.Host.PictureChanged();
    }

    private void SetOrder(ref int field, int value)
    {
        if (field == value)
            return;
        field = value;
        if (HasObject)
            Object.Scene?.StructureChanged();
    }
}
