using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>
/// The kitchen before any lamp burns: the first thing that a player sees. One moonbeam comes through the window and the bottles on its
/// sill, and ends beside the umbrella stand, where there is something to find. The only warm light is that of the pilot flame in the
/// stove, below its shutter.
/// </summary>
internal static class KitchenNight
{
    private static readonly SKColor Moon = new(146, 176, 255), Lamplight = new(255, 168, 84), Pale = new(196, 210, 255), Air = new(112, 152, 255), Deep = new(8, 10, 40);

    public static void Light(Scenery s)
    {
        s.Ambient = (new(66, 70, 142), new(70, 74, 138));
        s.Lamp(1020, 480, 200, Moon, 2f, reach: 260, size: 60);       // on sill and shutter
        s.Lamp(640, 340, 230, Moon, 1.9f, reach: 150, size: 50);       // on the owl
        s.Lamp(690, 560, 260, Moon, 2.2f, reach: 190, size: 50);       // on teapot and bread
        s.Lamp(KitchenClay.Alcove.MidX, 790, 150, Lamplight, 2.6f, reach: 190, size: 40);       // from the stove
        s.Lamp(1250, 670, 780, Lamplight, 2.2f, reach: 180, size: 40);       // and on the apples
        s.Lamp(306, 800, 190, Pale, 1.3f, reach: 130, size: 40);
    }

    /// <summary>What comes in below the front door and out of the stove, and dust in the air.</summary>
    public static void OnTheFloor(Scenery s)
    {
        var stage = s.Stage;
        s.On(stage.FloorPlane, new SKRect(stage.Left, 0, stage.Right, 620), p => p.Later(q =>
        {
            var gap = new SKRect(stage.Left - 4, 62, stage.Left + 7, 268);        // below the front door
            using (var light = Paths.Box(gap, 3))
                q.SoftFill(light, Pale, 2);
            using (var fan = Paths.Polygon(new(stage.Left, 70), new(stage.Left + 250, 20), new(stage.Left + 290, 330), new(stage.Left, 260)))
                q.SoftFill(fan, Pale.Fade(0.16f), 22);
            var door = KitchenClay.Alcove;
            using (var light = Paths.Box(new SKRect(door.Left - 4, 24, door.Right + 4, 36), 4))
                q.SoftFill(light, new(255, 220, 150), 3);
            using (var fan = Paths.Polygon(new(door.Left, 8), new(door.Right, 8), new(door.Right + 60, 260), new(door.Left - 60, 260)))
                Shine(q, fan, Lamplight.Fade(0.36f), 22, 260, -230);
        }));
        s.Motes(new SKRect(480, 420, 1100, 920), 20, new(190, 214, 255));
    }

    /// <summary>Light on what is there already: its pattern stays.</summary>
    /// <param name="edge">Where it begins to come up softly, over how long a way.</param>
    private static void Shine(Painter p, SKPath area, SKColor light, float blur, float? edge = null, float way = 110)
    {
        using var paint = new SKPaint { Color = light, BlendMode = SKBlendMode.Plus, IsAntialias = true, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur) };
        if (edge is { } from)
            paint.Shader = SKShader.CreateLinearGradient(new(0, from - blur), new(0, from + way), [light.Fade(0), light], SKShaderTileMode.Clamp);
        p.Canvas.DrawPath(area, paint);
    }

    /// <summary>
    /// Lays the night over the room: as it is where nothing changes, and as a mere shade over shutters and doors, which may be open by then.
    /// </summary>
    public static Painting Over(Stage room, Painting day, Painting night, IReadOnlyList<Painting> movable) => new("kitchen-dark", room.Picture.Width, room.Picture.Height, scale =>
    {
        using var surface = SKSurface.Create(new SKImageInfo((int)MathF.Ceiling(room.Picture.Width * scale), (int)MathF.Ceiling(room.Picture.Height * scale)));
        var canvas = surface.Canvas;
        using (var dark = night.Render(scale))
            canvas.DrawImage(dark, 0, 0, SKSamplingOptions.Default);
        byte[] bodies = [.. Enumerable.Range(0, 256).Select(alpha => (byte)Math.Clamp((alpha - 150) * 3, 0, 255))];
        using (var solid = SKColorFilter.CreateTable(bodies, bodies, bodies, bodies))          // no shadows
        using (var cut = new SKPaint { BlendMode = SKBlendMode.DstOut, ColorFilter = solid })
        using (var whole = SKImageFilter.CreateDilate(3 * scale, 3 * scale))          // without cracks
        using (var soft = SKImageFilter.CreateBlur(3 * scale, 3 * scale, whole))
        {
            cut.ImageFilter = soft;
            foreach (var part in movable)
                using (var shape = part.Render(scale))
                    canvas.DrawImage(shape, part.Place.X * scale, part.Place.Y * scale, SKSamplingOptions.Default, cut);
        }
        using (var below = new SKPaint { BlendMode = SKBlendMode.DstOver })
        using (var shade = Shade(day, night))
            canvas.DrawImage(shade, canvas.LocalClipBounds, new SKSamplingOptions(SKCubicResampler.Mitchell), below);
        canvas.Scale(scale);
        Deepen(canvas);
        Beam(canvas, room);
        return surface.Snapshot();
    });

    /// <summary>Night gathers below the ceiling, in the corners and about the dresser.</summary>
    private static void Deepen(SKCanvas canvas)
    {
        using var paint = new SKPaint();
        paint.Shader = SKShader.CreateLinearGradient(new(0, 0), new(0, 320), [Deep.Fade(0.5f), Deep.Fade(0)], SKShaderTileMode.Clamp);
        canvas.DrawPaint(paint);
        paint.Shader = SKShader.CreateRadialGradient(new(900, 740), 1080, [Deep.Fade(0), Deep.Fade(0), Deep.Fade(0.4f)], [0, 0.42f, 1], SKShaderTileMode.Clamp);
        canvas.DrawPaint(paint);
        paint.Shader = SKShader.CreateLinearGradient(new(1400, 0), new(1800, 0), [Deep.Fade(0), Deep.Fade(0.24f)], SKShaderTileMode.Clamp);
        canvas.DrawPaint(paint);
        paint.Shader = SKShader.CreateRadialGradient(new(1016, 800), 360, [Lamplight.Fade(0.26f), Lamplight.Fade(0.12f), Lamplight.Fade(0)], [0, 0.45f, 1], SKShaderTileMode.Clamp);
        paint.BlendMode = SKBlendMode.Plus;          // the flame, through its shutter
        canvas.DrawPaint(paint);
    }

    /// <summary>
    /// The moonlight on its way through the room, before all that stands behind it, and the window once more where it ends: red and
    /// green where it came through a bottle.
    /// </summary>
    private static void Beam(SKCanvas canvas, Stage room)
    {
        var window = KitchenClay.Window;
        using var paint = new SKPaint { BlendMode = SKBlendMode.Plus, IsAntialias = true };
        var (from, to) = (new SKPoint(window.MidX, window.MidY), Fallen(window.MidX, window.MidY));
        paint.Shader = SKShader.CreateLinearGradient(from, to, [Air.Fade(0.24f), Air.Fade(0.1f), Air.Fade(0.05f)], [0, 0.5f, 1], SKShaderTileMode.Clamp);
        foreach (var (left, right) in new[] { (window.Left + 8, window.MidX - 6), (window.MidX + 6, window.Right - 8) })
            Shine(9, new(left, window.Top), new(right, window.Top), new(right, window.Bottom), Fallen(right, window.Bottom), Fallen(left, window.Bottom), Fallen(left, window.Top));
        paint.Shader = null;
        foreach (var pane in Windows.Panes(window))
        {
            paint.Color = Moon.Fade(0.4f);
            Shine(3, Fallen(pane.Left, pane.Top), Fallen(pane.Right, pane.Top), Fallen(pane.Right, pane.Bottom), Fallen(pane.Left, pane.Bottom));
        }
        foreach (var (x, color) in new[] { (1018f, new SKColor(255, 90, 80)), (1046, new(80, 220, 150)), (1132, new(120, 140, 255)), (1160, new(255, 110, 180)) })
        {
            paint.Color = color.Fade(0.3f);
            Shine(6, Fallen(x - 10, 390), Fallen(x + 10, 390), Fallen(x + 12, 450), Fallen(x - 12, 450));
        }

        void Shine(float blur, params SKPoint[] corners)
        {
            paint.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur);
            using var area = Paths.Polygon(corners);
            canvas.DrawPath(area, paint);
        }

        SKPoint Fallen(float x, float y)
        {
            var high = room.Floor - y;
            return room.InPicture(window.MidX + (x - window.MidX) * 1.5f - high * 0.8f, room.Floor, high * 1.6f - 500);
        }
    }

    /// <summary>What makes night of day, too coarse to show what stands there.</summary>
    private static SKImage Shade(Painting day, Painting night)
    {
        const float coarse = 1 / 36f;
        using var light = Small(day);
        using var dark = Small(night);
        var shade = new SKBitmap(light.Info.WithAlphaType(SKAlphaType.Unpremul));
        for (var y = 0; y < light.Height; y++)
            for (var x = 0; x < light.Width; x++)
            {
                var (from, to) = (light.GetPixel(x, y), dark.GetPixel(x, y));
                var left = Math.Clamp((to.Red + to.Green + to.Blue + 6f) / (from.Red + from.Green + from.Blue + 6f), 0.05f, 0.82f);
                shade.SetPixel(x, y, new(Over(from.Red, to.Red), Over(from.Green, to.Green), Over(from.Blue, to.Blue), (byte)(255 * (1 - left))));

                byte Over(byte was, byte now) => (byte)Math.Clamp((now - was * left) / (1 - left), 0, 255);
            }
        shade.SetImmutable();
        return SKImage.FromBitmap(shade);

        static SKBitmap Small(Painting room)
        {
            using var whole = room.Render(coarse * 4);
            var small = new SKBitmap(new SKImageInfo((int)(room.Width * coarse), (int)(room.Height * coarse)));
            using var fine = SKBitmap.FromImage(whole);
            fine.ScalePixels(small, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
            return small;
        }
    }
}
