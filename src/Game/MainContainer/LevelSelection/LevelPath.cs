using System.Numerics;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using SkiaSharp;

namespace Orvel_Kestrin;

/// <summary>The line through the levels of a chapter: drawn out as far as the player has come, dotted from there on.</summary>
public sealed class LevelPath : CanvasElement
{
    private static readonly SKPathEffect dots = SKPathEffect.CreateDash([0.1f, 20], 0);

    private readonly SKPaint pencil = new() { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeCap = SKStrokeCap.Round };

    /// <summary>What the line leads through, all children of the same object as this one.</summary>
    [Runtime] public IReadOnlyList<SceneObject> Stops { get; set => Set(ref field, value); } = [];

    /// <summary>Index of the stop at which the dots begin.</summary>
    [Runtime] public int Reached { get; set => Set(ref field, value); }

    protected override void Draw(SKCanvas canvas, float opacity)
    {
        for (var i = 1; i < Stops.Count; i++)
        {
            using var way = Between(Stops[i - 1].LocalPosition - Object.LocalPosition, Stops[i].LocalPosition - Object.LocalPosition);
            if (i <= Reached)
            {
                Stroke(way, Palette.Walnut700, 15, 0.5f, null);
                Stroke(way, Palette.Claret, 10, 1, null);
            }
            else
            {
                Stroke(way, Palette.SoftInk, 9, 0.75f, dots);
            }
        }

        void Stroke(SKPath way, Colour colour, float width, float strength, SKPathEffect? effect)
        {
            (pencil.ColorF, pencil.StrokeWidth, pencil.PathEffect) = (colour.WithOpacity(strength * opacity), width, effect);
            canvas.DrawPath(way, pencil);
        }
    }

    protected override void Destroyed() => pencil.Dispose();

    /// <summary>A gentle curve that leaves and arrives level; canvases count y downwards.</summary>
    private static SKPath Between(Vector2 from, Vector2 to)
    {
        using var line = new SKPathBuilder();
        var middle = (from.X + to.X) / 2;
        line.MoveTo(from.X, -from.Y);
        line.CubicTo(middle, -from.Y, middle, -to.Y, to.X, -to.Y);
        return line.Detach();
    }

    private void Set<T>(ref T field, T value)
    {
        field = value;
        Changed();
    }
}
