using System.Numerics;
using SkiaSharp;

namespace BrindleCove.Engine;

/// <summary>Draws all shown things from back to front.</summary>
internal sealed class Renderer(GameHost host)
{
    /// <summary>Pixels of the canvas that is being drawn on for each pixel of the screen.</summary>
    public float Scale { get; private set; } = 1;

    /// <param name="below">Draws only what lies below this.</param>
    /// <param name="scale">Pixels of the canvas for each pixel of the screen.</param>
    public void Draw(SKCanvas canvas, Drawable? below = null, float scale = 1)
    {
        var outer = Scale;          // a backdrop draws what lies below it while it is drawn itself
        Scale = scale;
        canvas.Clear(SKColors.Black);
        var all = canvas.Save();
        ClipArea? clip = null;
        Camera? camera = null;
        var view = Matrix3x2.Identity;
        var items = host.DrawOrder.Items;
        for (var i = below is null ? FirstSeen(items) : 0; i < items.Count && items[i].Drawable != below; i++)
        {
            var item = items[i];
            var opacity = item.Opacity;
            if (opacity <= 0 || below is not null && item.Drawable is Label)     // words out of focus are giant smears
                continue;
            if (item.Camera != camera)
            {
                camera = item.Camera;
                view = camera.ToPixels * Matrix3x2.CreateScale(scale);
            }
            if (item.Clip != clip)
            {
                clip = item.Clip;
                canvas.RestoreToCount(all);
                all = canvas.Save();
                if (clip is not null)
                    ClipTo(canvas, clip, view);
            }
            Place(canvas, item.Drawable.Object.ToWorld * view);
            item.Drawable.Draw(canvas, Math.Min(opacity, 1));
        }
        canvas.RestoreToCount(all);
        canvas.ResetMatrix();
        Scale = outer;
    }

    /// <summary>What a whole backdrop covers needn't be drawn.</summary>
    private static int FirstSeen(List<DrawItem> items)
    {
        for (var i = items.Count - 1; i > 0; i--)
        {
            if (items[i] is { Drawable: Backdrop, Opacity: >= 1 })
                return i;
        }
        return 0;
    }

    // Things draw themselves with y down.
    private static void Place(SKCanvas canvas, in Matrix3x2 m) => canvas.SetMatrix(new SKMatrix(
        m.M11, -m.M21, m.M31,
        m.M12, -m.M22, m.M32,
        0, 0, 1));

    private static void ClipTo(SKCanvas canvas, ClipArea area, in Matrix3x2 view)
    {
        if (area.Outer is not null)
            ClipTo(canvas, area.Outer, view);
        if (area.Object.Box is not { } box)
            return;
        Place(canvas, area.Object.ToWorld * view);
        var opening = new SKRect(box.Min.X, -box.Max.Y, box.Max.X, -box.Min.Y);
        if (!area.IsRound)
        {
            canvas.ClipRect(opening, antialias: true);
            return;
        }
        using var ellipse = new SKRoundRect(opening, opening.Width / 2, opening.Height / 2);
        canvas.ClipRoundRect(ellipse, antialias: true);
    }
}
