/*
 * Paints a country's flag as a round shield in a square of 512 units that is scaled to whatever
 * box it gets. Setting Country hides or shows the object and then reports the change; Paint
 * receives the name, and fills the parts that PellWorldFlags finds for it, one over the other, or
 * a globe when it finds none. Shadow, picture, inner shadow and rim build on each other in that
 * order.
 */
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using SkiaSharp;

namespace Orvel_Kestrin;

/// <summary>The flag of a country on a small shield of enamel. A globe stands for countries that have none here.</summary>
public sealed class Flag : PaintedElement<string>
{
    private const float Size = 512, Rim = 30;

    /// <summary>
    /// The radius is 256 - 15 = 241, so a rim 30 wide, drawn along this edge, ends exactly at 256,
    /// the border of the square.
    /// </summary>
    private static readonly SKPath disc = Shapes.Disc(Size / 2, Size / 2, Size / 2 - Rim / 2);

    /// <summary>The country's name; without one nothing is shown.</summary>
    [Runtime]
    public string Country
    {
        get;
        set
        {
            field = value;
            Object.SelfShown = value is not "";
            Changed();
        }
    } = "";

    protected override string Look => Country;

    protected override float Overhang => 3;

    /// <summary>
    /// The initial "" doesn't pass through the setter, so the hiding is done here as well.
    /// </summary>
    protected override void Created() => Object.SelfShown = Country is not "";

    protected override void Paint(SKCanvas canvas, SKRect box, string look)
    {
        var size = Math.Min(box.Width, box.Height);
        // The smaller side counts: a box of 100 by 60 gives a shield of 60, moved 20 from the
        // left.
        canvas.Translate(box.MidX - size / 2, box.MidY - size / 2);
        canvas.Scale(size / Size);
        canvas.Shadow(disc, 14, 14, 0.5f, Colour.Black);
        canvas.Save();
        canvas.ClipPath(disc, antialias: true);
        if (PellWorldFlags.GetWorldFlag(Host, look) is { } flag)
            foreach (var part in flag.Parts)
            {
                using var surface = SKPath.ParseSvgPathData(part.Path);
                canvas.Fill(surface, Colour.Hex(part.Colour));
            }
        else
            PaintGlobe(canvas);
        canvas.InnerShadow(disc, 12, 22, 0.35f);
        // Lifts the clip, which would cut off the outer half of the rim.
        canvas.Restore();
        using var rim = Brush.Pencil(Palette.Brass500, Rim);
        canvas.DrawPath(disc, rim);
    }

    private void PaintGlobe(SKCanvas canvas)
    {
        canvas.Fill(disc, Palette.Night600, Palette.Night700);
        if (InterfaceStore.Of(Host).Sign(Signs.Globe) is not { } sign)
            return;
        using var globe = new SKPath(sign);
        // Scales before it moves; the other way round, the move would be scaled too.
        globe.Transform(SKMatrix.CreateScale(Size * 0.7f, Size * 0.7f).PostConcat(SKMatrix.CreateTranslation(Size / 2, Size / 2)));
        canvas.Fill(globe, Palette.Paper500);
    }
}
