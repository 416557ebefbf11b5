/*
 * Paints a sheet of 64-pixel cells in the background, with a row for each look and a column for
 * each of five stages of turning. The constructor starts the work, and Atlas waits for it if it
 * isn't done. Particles draws from the sheet and asks Cell which part to take, so Cell and the
 * painting must agree on the layout. Each drawing method works about the origin, which the inner
 * Paint has moved to the middle of the cell.
 */
using SkiaSharp;

namespace BrindleCove.Engine;

/// <summary>
/// The value is the row on the sheet, so the values must run from 0 without gaps. A new look also
/// needs a case in Paint, or its row stays empty.
/// </summary>
internal enum ParticleLook { Dot, Star, Puff, Streak, Flame, Bubble, Leaf, Coin, Scrap }

/// <summary>
/// The small pictures of all particles on one sheet, a row for each: flat things in several stages of turning. They are white
/// where the particle's colour shall count.
/// </summary>
internal sealed class ParticlePictures : IDisposable
{
    public const int Size = 64;
    private const int Stages = 5;
    private const int StreakWidth = 4;
    private const float Middle = Size / 2f;

    /// <summary>
    /// White without opacity rather than transparent black, so that a light fades out without
    /// turning grey at its edge.
    /// </summary>
    private static readonly SKColor clear = SKColors.White.WithAlpha(0);

    // The first click of a game would wait for it otherwise.
    private readonly Task<SKImage> atlas = Task.Run(Paint);

    /// <summary>
    /// Blocks until the sheet is painted, and throws if the painting failed. Dispose goes through
    /// it too, so it may wait as well.
    /// </summary>
    public SKImage Atlas => atlas.Result;

    public void Dispose() => Atlas.Dispose();

    private static SKImage Paint()
    {
        var looks = Enum.GetValues<ParticleLook>();
        using var surface = SKSurface.Create(new SKImageInfo(Size * Stages, Size * looks.Length));
        surface.Canvas.Clear();
        foreach (var look in looks)
        {
            for (var stage = 0; stage < Stages; stage++)
                Paint(surface.Canvas, look, stage);
        }
        // The snapshot keeps its pixels after the surface is disposed of here.
        return surface.Snapshot();
    }

    /// <summary>The picture of a thing that has tumbled so far, in radians.</summary>
    public static SKRect Cell(ParticleLook look, float tumble)
    {
        // Half the angle makes one full turn run from flat to edge-on and back: 0 gives stage 0,
        // half pi gives 3, pi gives 4, and two pi gives 0 again. The sine is at most 1, so the
        // stage stays on the sheet.
        var stage = (int)MathF.Round(MathF.Abs(MathF.Sin(tumble / 2)) * (Stages - 1));
        // For a streak the cell is cut from 64 to 4 pixels in height about its middle: its row
        // spans 192 to 256, and 222 to 226 is left.
        var cell = SKRect.Create(stage * Size, (int)look * Size, Size, Size);
        // A storm of mostly empty squares would take ten times as long to draw.
        return look == ParticleLook.Streak ? SKRect.Inflate(cell, 0, StreakWidth / 2f - Middle) : cell;
    }

    private static void Paint(SKCanvas canvas, ParticleLook look, int stage)
    {
        // The stages narrow to about 1, 0.92, 0.71 and 0.38; the last would be 0 and vanish, so it
        // stops at 0.12. Only leaf, coin and scrap use it; the other looks are the same in all
        // stages.
        var turned = MathF.Max(0.12f, MathF.Cos(stage * MathF.PI / 2 / (Stages - 1)));
        canvas.Save();
        // The clip keeps a picture from spilling into its neighbours. It is given in sheet
        // coordinates, so it must come before the shift of the origin.
        canvas.ClipRect(SKRect.Create(stage * Size, (int)look * Size, Size, Size));
        canvas.Translate(stage * Size + Middle, (int)look * Size + Middle);
        switch (look)
        {
            case ParticleLook.Dot: Light(canvas, Middle); break;
            case ParticleLook.Star: Star(canvas); break;
            case ParticleLook.Puff: Puff(canvas); break;
            case ParticleLook.Streak: canvas.Scale(1, StreakWidth / (float)Size); Light(canvas, Middle); break;
            case ParticleLook.Flame: Flame(canvas); break;
            case ParticleLook.Bubble: Bubble(canvas); break;
            case ParticleLook.Leaf: canvas.Scale(1, turned); Leaf(canvas); break;
            case ParticleLook.Coin: canvas.Scale(turned, 1); Coin(canvas); break;
            case ParticleLook.Scrap: canvas.Scale(1, turned); Scrap(canvas); break;
        }
        canvas.Restore();
    }

    private static void Light(SKCanvas canvas, float radius, float x = 0, float y = 0, byte strength = 255)
    {
        // Falls from full strength in the middle to 45 percent at about a third of the radius and
        // to nothing at the rim, so the circle shows no edge. A strength of 150 gives 67 there.
        using var shader = SKShader.CreateRadialGradient(
            new(x, y), radius, [SKColors.White.WithAlpha(strength), SKColors.White.WithAlpha((byte)(strength * 0.45f)), clear], [0, 0.35f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader, IsAntialias = true };
        canvas.DrawCircle(x, y, radius, paint);
    }

    private static void Star(SKCanvas canvas)
    {
        Light(canvas, Middle * 0.6f, strength: 150);
        canvas.Save();
        // Squashes a full light into a beam 64 long and about 6 high. Restoring before the second
        // beam keeps the two scales from multiplying.
        canvas.Scale(1, 0.09f);
        Light(canvas, Middle);
        canvas.Restore();
        canvas.Save();
        canvas.Scale(0.09f, 1);
        Light(canvas, Middle);
        canvas.Restore();
    }

    private static void Puff(SKCanvas canvas)
    {
        // The five lights overlap and build up towards the middle. The farthest reaches 29 from
        // the origin, which stays inside the 32 of the cell.
        Light(canvas, 20, -8, 4, 150);
        Light(canvas, 22, 7, 6, 140);
        Light(canvas, 18, 2, -9, 150);
        Light(canvas, 14, -12, -7, 110);
        Light(canvas, 14, 13, -5, 110);
    }

    private static void Flame(SKCanvas canvas)
    {
        using var builder = new SKPathBuilder();
        // Y grows downwards, so this is the tip. The last curve ends here again and closes the
        // outline; its control points differ from those of the first, which makes the tip uneven.
        builder.MoveTo(0, -31);
        builder.CubicTo(3, -14, 19, -2, 19, 12);
        builder.CubicTo(19, 24, 10, 31, 0, 31);
        builder.CubicTo(-10, 31, -19, 24, -19, 12);
        builder.CubicTo(-19, -2, -6, -12, 0, -31);
        using var outline = builder.Detach();
        using var shader = SKShader.CreateLinearGradient(new(0, -31), new(0, 31), [SKColors.White.WithAlpha(170), SKColors.White], SKShaderTileMode.Clamp);
        using var fill = new SKPaint { IsAntialias = true, Shader = shader };
        canvas.DrawPath(outline, fill);
    }

    private static void Bubble(SKCanvas canvas)
    {
        using var rim = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 3, Color = SKColors.White.WithAlpha(170) };
        using var inside = new SKPaint { IsAntialias = true, Color = SKColors.White.WithAlpha(30) };
        canvas.DrawCircle(0, 0, 25, inside);
        canvas.DrawCircle(0, 0, 25, rim);
        Light(canvas, 9, -9, -10);
    }

    private static void Leaf(SKCanvas canvas)
    {
        using var builder = new SKPathBuilder();
        builder.MoveTo(-28, 0);
        builder.CubicTo(-14, -20, 12, -18, 28, 0);
        builder.CubicTo(12, 18, -14, 20, -28, 0);
        using var outline = builder.Detach();
        using var shader = SKShader.CreateLinearGradient(new(0, -14), new(0, 14), [SKColors.White, new SKColor(180, 180, 180)], SKShaderTileMode.Clamp);
        using var fill = new SKPaint { IsAntialias = true, Shader = shader };
        // Draw multiplies the sheet by the particle's colour, so this grey shows as a darker shade
        // of it, at 120 of 255. The line begins 3 pixels outside the blade and so forms a stalk.
        using var rib = new SKPaint { IsAntialias = true, StrokeWidth = 2, Color = new SKColor(120, 120, 120) };
        canvas.DrawPath(outline, fill);
        canvas.DrawLine(-31, 0, 24, 0, rib);
    }

    private static void Coin(SKCanvas canvas)
    {
        // The coin brings its own colours; any tint but white would change them.
        using var shader = SKShader.CreateLinearGradient(
            new(-18, -24), new(18, 24), [new SKColor(255, 236, 150), new SKColor(240, 180, 50), new SKColor(176, 112, 24)], SKShaderTileMode.Clamp);
        using var face = new SKPaint { IsAntialias = true, Shader = shader };
        using var edge = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 3, Color = new SKColor(122, 74, 16) };
        using var ring = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 2.5f, Color = new SKColor(255, 240, 176, 190) };
        canvas.DrawCircle(0, 0, 28, face);
        canvas.DrawCircle(0, 0, 28, edge);
        canvas.DrawCircle(0, 0, 19, ring);
    }

    private static void Scrap(SKCanvas canvas)
    {
        using var fill = new SKPaint { IsAntialias = true, Color = SKColors.White };
        canvas.DrawRoundRect(-26, -15, 52, 30, 3, 3, fill);
    }
}
