using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>
/// The dark of a room whose lamps are out, to be laid over its lit background and all that stands in it. The moon shines in
/// through the windows, and some places can be read by its light. Fade it out, and the lamps come on.
/// </summary>
internal sealed class Veil(Stage stage, Lighting lighting, IReadOnlyList<Solid> solids)
{
    private const float Darkness = 0.42f;

    private static readonly SKColor Night = new(10, 26, 58), Moonlight = new(112, 150, 206), Lamplight = new(255, 164, 78);

    /// <param name="places">What can be found in the dark, in units of the picture.</param>
    /// <param name="ways">Doors and gates, of which the outline is seen.</param>
    /// <param name="moon">How bright it is.</param>
    /// <param name="lamp">A small one that burns all the same.</param>
    public SKImage Paint(float scale, IReadOnlyList<SKRect> places, IReadOnlyList<SKRect> ways, float moon, SKPoint? lamp)
    {
        using var surface = SKSurface.Create(new SKImageInfo((int)MathF.Ceiling(stage.Picture.Width * scale), (int)MathF.Ceiling(stage.Picture.Height * scale)));
        var canvas = surface.Canvas;
        canvas.Scale(scale);
        canvas.Clear(Night.Fade(Darkness / moon));
        foreach (var way in ways)
            Touch(canvas, way, less: 0.5f, more: 0.42f);
        foreach (var place in places)
            Touch(canvas, place, less: 0.9f, more: 0.16f);
        foreach (var beam in lighting.Beams)
            ShineIn(canvas, beam, moon);
        if (lamp is { } flame)
            Burn(canvas, flame);
        return surface.Snapshot();
    }

    /// <summary>Takes the night away around a flame, and leaves its warmth there.</summary>
    private static void Burn(SKCanvas canvas, SKPoint flame)
    {
        foreach (var (mode, color, strength, reach) in new[] { (SKBlendMode.DstOut, SKColors.Black, 1f, 520f), (SKBlendMode.SrcOver, Lamplight, 0.2f, 420) })
        {
            using var light = new SKPaint { BlendMode = mode };
            light.Shader = SKShader.CreateRadialGradient(flame, reach, [color.Fade(strength), color.Fade(strength * 0.4f), color.Fade(0)], [0, 0.45f, 1], SKShaderTileMode.Clamp);
            canvas.DrawPaint(light);
        }
    }

    /// <summary>Thins the veil over a place and lays moonlight there.</summary>
    private static void Touch(SKCanvas canvas, SKRect place, float less, float more)
    {
        using var outline = Paths.Box(place.Shrink(6), 26);
        Lay(canvas, less, more, light =>
        {
            light.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 17);
            canvas.DrawPath(outline, light);
        });
    }

    /// <summary>The window stays as bright as it is; its light hangs in the air and lies on the floor.</summary>
    private void ShineIn(SKCanvas canvas, Beam beam, float moon)
    {
        using (var glass = new SKPaint { BlendMode = SKBlendMode.DstOut, Color = SKColors.Black.Fade(0.9f), MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 2) })
            foreach (var pane in beam.Panes)
                canvas.DrawRect(pane, glass);
        var window = beam.Panes.Aggregate(SKRect.Union);
        using (var halo = new SKPaint())
        {
            halo.Shader = SKShader.CreateRadialGradient(new SKPoint(window.MidX, window.MidY), window.Height * 1.3f * moon, [Moonlight.Fade(0.26f * moon), Moonlight.Fade(0.1f * moon), Moonlight.Fade(0)], [0, 0.4f, 1], SKShaderTileMode.Clamp);
            canvas.DrawPaint(halo);
        }
        Air.PaintShafts(canvas, stage, beam with { Color = Moonlight }, 0.3f * moon, SKBlendMode.SrcOver);
        Lay(canvas, 0.55f, 0.42f * moon, light =>
        {
            light.ColorFilter = SKColorFilter.CreateBlendMode(light.Color, SKBlendMode.SrcIn);
            canvas.SaveLayer(light);
            canvas.Concat(stage.FloorPlane.Matrix);
            new BeamPatches([beam with { Strength = 1 }], solids, stage.FloorPlane).Draw(canvas, new SKRect(stage.Left, 0, stage.Right, 900));
            canvas.Restore();
        });
    }

    /// <summary>Draws the same shape twice: to take night away, and to put moonlight in its place.</summary>
    private static void Lay(SKCanvas canvas, float less, float more, Action<SKPaint> draw)
    {
        foreach (var (mode, color) in new[] { (SKBlendMode.DstOut, SKColors.Black.Fade(less)), (SKBlendMode.SrcOver, Moonlight.Fade(more)) })
        {
            using var light = new SKPaint { BlendMode = mode, Color = color, IsAntialias = true };
            draw(light);
        }
    }
}
