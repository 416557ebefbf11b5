using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>What light does in the air: shafts, dust, sparks.</summary>
public static class Air
{
    /// <summary>The shafts of a beam, from the glass to the floor, as dusty air shows them.</summary>
    public static void Shafts(this Scenery s, Beam beam, float strength = 0.16f) => s.InAir(p => PaintShafts(p.Canvas, s.Stage, beam, strength, SKBlendMode.Plus));

    internal static void PaintShafts(SKCanvas canvas, Stage stage, Beam beam, float strength, SKBlendMode mode)
    {
        var end = beam.Way * ((stage.Floor - beam.Panes.Max(pane => pane.Bottom)) / beam.Way.Y * 0.92f);
        SKPoint Far(float x, float y) => stage.InPicture(x + end.X, y + end.Y, end.Z);
        using var shafts = Paths.Make(b =>
        {
            foreach (var r in beam.Panes)
                b.AddPoly([new(r.Left, r.Top), new(r.Right, r.Top), Far(r.Right, r.Top), Far(r.Right, r.Bottom), Far(r.Left, r.Bottom), new(r.Left, r.Bottom)], true);
        });
        var middle = new SKPoint(beam.Panes.Average(r => r.MidX), beam.Panes.Average(r => r.MidY));
        using var paint = new SKPaint { BlendMode = mode, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 14) };
        paint.Shader = SKShader.CreateLinearGradient(middle, Far(middle.X, middle.Y),
            [beam.Color.Fade(strength * 0.4f), beam.Color.Fade(strength), beam.Color.Fade(0)], [0, 0.35f, 1], SKShaderTileMode.Clamp);
        canvas.DrawPath(shafts, paint);
    }

    /// <summary>What a window, an open door or a lamp throws on the floor, in its own colour. Furnish first what lies below it, then what stands on it.</summary>
    /// <param name="panes">The corners of each patch, on the floor; the light grows weak towards the viewer.</param>
    public static void LightOnFloor(this Scenery s, SKColor light, float strength, float soft, params SKPoint[][] panes)
    {
        var (left, right) = (panes.Min(pane => pane.Min(corner => corner.X)) - 60, panes.Max(pane => pane.Max(corner => corner.X)) + 60);
        var (far, near) = (panes.Min(pane => pane.Min(corner => corner.Y)), panes.Max(pane => pane.Max(corner => corner.Y)));
        s.On(s.Stage.FloorPlane, new SKRect(left, MathF.Max(0, far - 60), right, near + 60), p => p.Later(q =>
        {
            using var paint = new SKPaint { BlendMode = SKBlendMode.Plus, IsAntialias = true, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, soft) };
            paint.Shader = SKShader.CreateLinearGradient(new(0, far), new(0, near), [light.Fade(strength), light.Fade(strength * 0.4f)], SKShaderTileMode.Clamp);
            foreach (var pane in panes)
                using (var patch = Paths.Polygon(pane))
                    q.Canvas.DrawPath(patch, paint);
        }));
    }

    /// <summary>Dust, sparks or fireflies: soft dots in an area of the picture.</summary>
    public static void Motes(this Scenery s, SKRect area, int count, SKColor color, float size = 1.6f) => s.InAir(p =>
    {
        var dice = p.Dice(area, count);
        for (var i = 0; i < count; i++)
            p.Glow(dice.Between(area.Left, area.Right), dice.Between(area.Top, area.Bottom), size * dice.Between(1, 4), color, dice.Between(0.2f, 0.9f));
    });
}
