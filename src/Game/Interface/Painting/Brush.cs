/*
 * Paints wood, brass, paper and grooves on a canvas from a few shared steps: a plain or gradient
 * fill, grain over it where the material has one, then blurred or stroked edges. The order counts,
 * because grain blends with what is already painted and later steps cover earlier ones. Shaders,
 * filters and paints are made for a single call and disposed at its end, except that Pencil hands
 * its paint to the caller.
 */
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Game.Interface;

/// <summary>Paints shapes in the materials of the interface. All light comes from the upper left.</summary>
internal static class Brush
{
    public static readonly Colour BrassLine = Colour.Hex("#6B4118");
    private static readonly Colour shade = Colour.Hex("#060410");
    private static readonly Colour tarnish = Colour.Hex("#8A4414");
    private static readonly Colour[] brass = [Colour.Hex("#FFE3A0"), Colour.Hex("#F0BE66"), Colour.Hex("#CF923F")];

    /// <summary>
    /// A call with one colour lands here and not in the overload with params, since C# prefers the
    /// plain form.
    /// </summary>
    public static void Fill(this SKCanvas canvas, SKPath shape, Colour colour)
    {
        using var paint = new SKPaint { IsAntialias = true, ColorF = colour };
        canvas.DrawPath(shape, paint);
    }

    /// <summary>Colours from the top of the shape to its foot.</summary>
    public static void Fill(this SKCanvas canvas, SKPath shape, params Colour[] fromTop)
    {
        var box = shape.Bounds;
        using var shader = Gradient(new(0, box.Top), new(0, box.Bottom), fromTop);
        Fill(canvas, shape, shader);
    }

    /// <summary>Colours from a place outwards.</summary>
    public static void FillRound(this SKCanvas canvas, SKPath shape, float x, float y, float radius, params Colour[] fromMiddle)
    {
        using var shader = SKShader.CreateRadialGradient(new(x, y), radius, Colours(fromMiddle), SKShaderTileMode.Clamp);
        Fill(canvas, shape, shader);
    }

    public static void Outline(this SKCanvas canvas, SKPath shape, Colour colour, float width)
    {
        using var paint = Pencil(colour, width);
        canvas.DrawPath(shape, paint);
    }

    /// <summary>
    /// The caller owns the paint and disposes it; Rim and InnerShadow first add a shader or a blur.
    /// </summary>
    public static SKPaint Pencil(Colour colour, float width) => new()
    {
        IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = width, StrokeCap = SKStrokeCap.Round, StrokeJoin = SKStrokeJoin.Round,
        ColorF = colour,
    };

    public static void Wood(this SKCanvas canvas, SKPath shape, Colour hue, bool isUpright = false, float shift = 0)
    {
        canvas.Fill(shape, hue.Lit(0.13f), hue, hue.Lit(-0.25f));
        (isUpright ? Grain.WoodUpright : Grain.WoodAcross).Lay(canvas, shape, 0.6f, SKBlendMode.SoftLight, shift);
    }

    /// <param name="light">Brighter, or tarnished below 0.</param>
    public static void Brass(this SKCanvas canvas, SKPath shape, float light = 0)
    {
        var box = shape.Bounds;
        // Below 0 the blend weight is twice the amount: -0.25 gives 0.5, and -0.5 already gives 1.
        Colour[] colours = [.. brass.Select(colour => light >= 0 ? colour.Lit(light) : Colour.Blend(colour, tarnish, -light * 2))];
        // A box 200 by 40 gives 2 to the side for 40 down, so a band of colour climbs 10 across
        // the full width, a quarter of the height. The width is a divisor and must be above 0.
        using var shader = Gradient(new(box.Left, box.Top), new(box.Left + box.Height * box.Height * 0.25f / box.Width, box.Bottom), colours);
        Fill(canvas, shape, shader);
        // Shifting by the top edge gives shapes at different heights different parts of the tile.
        Grain.Brushed.Lay(canvas, shape, 0.28f, SKBlendMode.SoftLight, box.Top);
    }

    public static void Paper(this SKCanvas canvas, SKPath shape)
    {
        var box = shape.Bounds;
        canvas.FillRound(shape, box.MidX, box.MidY, Math.Max(box.Width, box.Height) * 0.62f, Palette.Paper100, Colour.Hex("#F1DFB8"), Palette.Paper300);
        Grain.Clouds.Lay(canvas, shape, 0.5f, SKBlendMode.SoftLight);
        Grain.Fibres.Lay(canvas, shape, 0.16f, SKBlendMode.Multiply);
        canvas.InnerShadow(shape, 0, 16, 0.5f, Colour.Hex("#8A5A2A"));
    }

    /// <summary>A brass edge.</summary>
    public static void Rim(this SKCanvas canvas, SKPath shape, float width, float opacity = 1)
    {
        var box = shape.Bounds;
        // The shader replaces the white; opacity therefore sits in the gradient's colours.
        using var paint = Pencil(Colour.White, width);
        using var shader = SKShader.CreateLinearGradient(
            new(box.Left, box.Top), new(box.Left + Math.Min(box.Width, box.Height * 1.6f), box.Bottom),
            Colours([.. new[] { Palette.Brass100, Palette.Brass300, Palette.Brass500, Palette.Brass700, Palette.Brass500 }.Select(colour => colour.WithOpacity(opacity))]),
            [0, 0.18f, 0.45f, 0.8f, 1], SKShaderTileMode.Clamp);
        paint.Shader = shader;
        canvas.DrawPath(shape, paint);
    }

    /// <summary>
    /// Draws the whole blurred shape, not just its edge, so it must come before the shape itself.
    /// </summary>
    public static void Shadow(this SKCanvas canvas, SKPath shape, float down, float blur, float opacity, Colour? colour = null)
    {
        using var soft = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur);
        using var paint = new SKPaint { IsAntialias = true, MaskFilter = soft, ColorF = (colour ?? shade).WithOpacity(opacity) };
        canvas.Save();
        canvas.Translate(0, down);
        canvas.DrawPath(shape, paint);
        canvas.Restore();
    }

    /// <summary>The shadow of a shape's edge on what lies deeper inside.</summary>
    public static void InnerShadow(this SKCanvas canvas, SKPath shape, float down, float blur, float opacity, Colour? colour = null)
    {
        using var soft = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur);
        // The stroke is centred on the edge, so half of it, one blur wide, lies inside.
        using var paint = Pencil((colour ?? Colour.Black).WithOpacity(opacity), blur * 2);
        paint.MaskFilter = soft;
        canvas.Save();
        // Clipping comes before the move: the clip stays on the shape while only the stroke slides
        // down.
        canvas.ClipPath(shape, antialias: true);
        canvas.Translate(0, down);
        canvas.DrawPath(shape, paint);
        canvas.Restore();
    }

    /// <summary>A dark groove with a brass rim, in which values are shown.</summary>
    public static void Groove(this SKCanvas canvas, SKPath shape, float rim)
    {
        canvas.Fill(shape, Colour.Hex("#0A0B1A"), Palette.Night700);
        canvas.InnerShadow(shape, 3, 5, 0.55f);
        // The rim comes last, over the edge of the shadow.
        canvas.Rim(shape, rim);
    }

    private static void Fill(SKCanvas canvas, SKPath shape, SKShader shader)
    {
        using var paint = new SKPaint { IsAntialias = true, Shader = shader };
        canvas.DrawPath(shape, paint);
    }

    /// <summary>
    /// Without positions the colours spread evenly: three stand at 0, 0.5 and 1.
    /// </summary>
    private static SKShader Gradient(SKPoint from, SKPoint to, Colour[] colours) =>
        SKShader.CreateLinearGradient(from, to, Colours(colours), SKShaderTileMode.Clamp);

    private static SKColor[] Colours(Colour[] colours) => [.. colours.Select(colour => (SKColor)colour)];
}
