using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Game.Interface;

/// <summary>The page behind a pop-up: blurred, dark, and darker towards the edges.</summary>
public sealed class DimBackdrop : Backdrop
{
    protected override void Finish(SKCanvas canvas, SKRect area)
    {
        canvas.DrawColor(Palette.Night900.WithOpacity(0.38f), SKBlendMode.SrcOver);
        using var shape = area.Rounded(0);
        canvas.FillRound(shape, area.MidX, area.MidY, area.Width * 0.6f,
            Palette.Night900.WithOpacity(0), Palette.Night900.WithOpacity(0.16f), Palette.Night900.WithOpacity(0.6f));
    }
}
