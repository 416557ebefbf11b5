using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level24;

/// <summary>What the moon lays on a floor: the shape of a window.</summary>
internal static class Moonlight
{
    /// <param name="floor">How far below the middle of the stage it lies.</param>
    /// <param name="pane">Its corners, in x and z.</param>
    public static void OnFloor(Painter p, StageLens lens, float floor, float strength, IEnumerable<Vector2> pane)
    {
        using var patch = Paths.Polygon([.. pane.Select(at => lens.Seen(at.X, floor, at.Y))]);
        using var paint = new SKPaint { IsAntialias = true, Color = new SKColor(150, 186, 255).Fade(strength), BlendMode = SKBlendMode.Plus, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 3) };
        p.Canvas.DrawPath(patch, paint);
    }
}
