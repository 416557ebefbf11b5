using System.Numerics;
using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>Paints layers into a picture: each flat and in full colour at first, then in the light that it gets, then in perspective.</summary>
internal sealed class LayerPainter(SKCanvas picture, Stage stage, Lighting lighting, IReadOnlyList<Solid> solids)
{
    /// <summary>Pixels a unit for surfaces seen at a slant: enough for their near end, where they are largest.</summary>
    private const float Across = 1.7f;

    public void Paint(Layer layer)
    {
        if (layer.IsCover)
            Hide(layer with { IsCover = false });
        else if (layer.IsLight)
            PaintLight(layer, SKMatrix.Identity, layer.Draw);
        else if (layer.Plane.FacesViewer)
            PaintStraight(layer);
        else
            PaintSlanted(layer);
    }

    /// <summary>Cuts a nearer thing out of what is painted already. Its shadow stays, for the background has it too.</summary>
    private void Hide(Layer layer)
    {
        if (layer.IsLight)
            return;
        using var cut = new SKPaint { BlendMode = SKBlendMode.DstOut };
        picture.SaveLayer(cut);
        Paint(layer);
        picture.Restore();
    }

    private void PaintStraight(Layer layer)
    {
        var matrix = layer.Plane.Matrix.PostConcat(picture.TotalMatrix);
        // What is blurred needs what lies around the picture as well, or it would fade at its edges.
        var around = 3 * layer.Blur;
        var seen = SKRect.Intersect(matrix.MapRect(layer.Area), SKRect.Inflate(picture.DeviceClipBounds, around, around));
        if (seen.IsEmpty)
            return;
        var pixels = SKRectI.Ceiling(seen, true);
        var flat = matrix.PostConcat(SKMatrix.CreateTranslation(-pixels.Left, -pixels.Top));
        PaintFlat(layer, flat, pixels.Size, image =>
        {
            picture.ResetMatrix();
            using var focus = Focus(layer);
            picture.DrawImage(image, pixels.Left, pixels.Top, SKSamplingOptions.Default, focus);
        });
    }

    private void PaintSlanted(Layer layer)
    {
        var density = picture.TotalMatrix.ScaleX * stage.Detail;
        var (plane, area) = (layer.Plane, layer.Area);
        var runsDown = plane.V == Vector3.UnitZ; // on floors and roofs z is the second coordinate, on side walls the first
        var (wide, high) = runsDown ? (Across * density, density) : (density, Across * density);
        if (runsDown)
            area.Bottom = MathF.Min(area.Bottom, Nearest(t => plane.At(area.Left + area.Width * t, 0)));
        else
            area.Right = MathF.Min(area.Right, Nearest(t => plane.At(0, area.Top + area.Height * t)));
        if (area.Width <= 0 || area.Height <= 0)
            return;
        var size = new SKSizeI((int)MathF.Ceiling(area.Width * wide), (int)MathF.Ceiling(area.Height * high));
        var flat = SKMatrix.CreateTranslation(-area.Left, -area.Top).PostConcat(SKMatrix.CreateScale(size.Width / area.Width, size.Height / area.Height));
        PaintFlat(layer, flat, size, image =>
        {
            picture.Concat(layer.Plane.Matrix);
            using var focus = Focus(layer);
            picture.DrawImage(image, area, new SKSamplingOptions(SKFilterMode.Linear), focus);
        });
    }

    /// <summary>The z at which an edge of the area, from 0 to 1, is out of the picture as a whole.</summary>
    private float Nearest(Func<float, Vector3> edge) => Enumerable.Range(0, 33).Max(i => stage.NearestSeen(edge(i / 32f))) + 12;

    /// <summary>Paints and lights a layer on a sheet of its own, then lays it into the picture.</summary>
    private void PaintFlat(Layer layer, SKMatrix matrix, SKSizeI size, Action<SKImage> lay)
    {
        var glows = new Glows();
        using var sheet = new SKBitmap(new SKImageInfo(size.Width, size.Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        sheet.Erase(SKColors.Transparent);
        using (var canvas = new SKCanvas(sheet))
        {
            canvas.SetMatrix(matrix);
            layer.Draw(new Painter(canvas, lighting.Main, layer.Plane.Below(lighting.Main.Place), glows, stage.From) { Room = (lighting, layer.Plane), Without = stage.Without, IsClay = stage.IsClay });
        }
        using (var light = LightOn(layer, matrix, size, glows))
            Upscaled.Multiply(sheet, light);
        picture.Save();
        if (layer.Opening != null)
            picture.ClipPath(layer.Opening, antialias: true);
        using (var image = SKImage.FromPixels(sheet.PeekPixels()))
            lay(image);
        picture.Restore();
        foreach (var (way, draw) in glows.Later)
            PaintLight(layer, way, draw);
    }

    private SKBitmap LightOn(Layer layer, SKMatrix matrix, SKSizeI size, Glows glows)
    {
        var small = Upscaled.SizeFor(size.Width, size.Height);
        var map = new SKBitmap(new SKImageInfo(small.Width, small.Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(map);
        canvas.Scale(1f / Upscaled.Step);
        canvas.Save();
        var (plane, way) = (layer.Plane, matrix);
        if (layer.LitAs is { } lit)
            (plane, way) = (lit.Plane, Stretch(lit.Area, layer.Area).PostConcat(matrix));
        canvas.Concat(way);
        var area = way.Invert().MapRect(SKRect.Create(small.Width * Upscaled.Step, small.Height * Upscaled.Step));
        new LightMap(lighting, stage, solids, plane).Draw(canvas, area);
        canvas.Restore();
        foreach (var (path, amount) in glows.Shining)
        {
            using var paint = new SKPaint { IsAntialias = true, Color = SKColors.White.Fade(amount) };
            canvas.DrawPath(path, paint);
            path.Dispose();
        }
        return map;
    }

    private static SKMatrix Stretch(SKRect from, SKRect to) => SKMatrix.CreateTranslation(-from.Left, -from.Top)
        .PostConcat(SKMatrix.CreateScaleTranslation(to.Width / from.Width, to.Height / from.Height, to.Left, to.Top));

    /// <summary>Paints what adds light, in the coordinates that a matrix leads from to those of the layer's plane.</summary>
    private void PaintLight(Layer layer, SKMatrix way, Action<Painter> draw)
    {
        picture.Save();
        if (layer.Opening != null)
            picture.ClipPath(layer.Opening, antialias: true);
        picture.Concat(layer.Plane.Matrix);
        picture.Concat(way);
        draw(new Painter(picture, lighting.Main, SKPoint.Empty, new Glows()));
        picture.Restore();
    }

    /// <summary>Near things at the edge are blurred; all others need no paint of their own.</summary>
    private static SKPaint? Focus(Layer layer) => layer.Blur > 0
        ? new SKPaint { ImageFilter = SKImageFilter.CreateBlur(layer.Blur, layer.Blur), IsAntialias = true }
        : layer.Plane.FacesViewer ? null : new SKPaint { IsAntialias = true };
}
