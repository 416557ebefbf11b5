/*
 * Builds the vector outlines that painters fill and stroke. Each method that returns a path makes
 * a new one, detached from its builder, and the caller has to dispose it. The paths in static
 * fields are shared instead, so a user must neither dispose nor transform them.
 */
using SkiaSharp;

namespace BrindleCove.Game.Interface;

/// <summary>The outlines that the interface is cut from.</summary>
internal static class Shapes
{
    public static SKRect Grown(this SKRect box, float by) => SKRect.Inflate(box, by, by);

    public static SKPath Rounded(this SKRect box, float radius)
    {
        using var path = new SKPathBuilder();
        path.AddRoundRect(box, radius, radius);
        return path.Detach();
    }

    /// <summary>
    /// Half the shorter side makes the ends round: a box of 100 by 40 gets radius 20, and a square
    /// becomes a circle.
    /// </summary>
    public static SKPath Pill(this SKRect box) => box.Rounded(Math.Min(box.Width, box.Height) / 2);

    public static SKPath Disc(float x, float y, float radius)
    {
        using var path = new SKPathBuilder();
        path.AddCircle(x, y, radius);
        return path.Detach();
    }

    /// <summary>A plate whose corners are cut by inward arcs: the shape of every text button and title.</summary>
    public static SKPath Plate(this SKRect box, float cut)
    {
        using var path = new SKPathBuilder();
        path.MoveTo(box.Left + cut, box.Top);
        path.LineTo(box.Right - cut, box.Top);
        // Follows a circle around the corner itself, from its left point at 180 degrees back to
        // its lowest at 90, so the arc bends into the plate. Each next corner starts 90 degrees
        // further on. The cut may be at most half the shorter side, or the straight edges run
        // backwards.
        path.ArcTo(Around(box.Right, box.Top), 180, -90, false);
        path.LineTo(box.Right, box.Bottom - cut);
        path.ArcTo(Around(box.Right, box.Bottom), 270, -90, false);
        path.LineTo(box.Left + cut, box.Bottom);
        path.ArcTo(Around(box.Left, box.Bottom), 0, -90, false);
        path.LineTo(box.Left, box.Top + cut);
        path.ArcTo(Around(box.Left, box.Top), 90, -90, false);
        path.Close();
        return path.Detach();

        SKRect Around(float x, float y) => new(x - cut, y - cut, x + cut, y + cut);
    }

    public static SKPath Star(float x, float y, float radius, float turn = 0)
    {
        using var path = new SKPathBuilder();
        var corners = new SKPoint[10];
        for (var i = 0; i < corners.Length; i++)
        {
            // Ten corners stand 36 degrees apart, and -90 puts the first straight above the
            // centre; odd ones reach half as far and form the notches. A positive turn is
            // clockwise, in degrees.
            var (sin, cos) = MathF.SinCos((i * 36 - 90 + turn) * MathF.PI / 180);
            var reach = i % 2 == 0 ? radius : radius / 2;
            corners[i] = new(x + cos * reach, y + sin * reach);
        }
        path.AddPoly(corners, true);
        return path.Detach();
    }

    /// <summary>An arrow to the right, 1 unit long and centred.</summary>
    public static readonly SKPath Arrow = SKPath.ParseSvgPathData("M-.36 0L.34 0M.06-.3L.36 0L.06 .3");

    /// <summary>A hook that points down, 1 unit wide.</summary>
    public static readonly SKPath Hook = SKPath.ParseSvgPathData("M-.5-.25L0 .3L.5-.25");

    /// <summary>The pattern of the blue fields.</summary>
    public static readonly SKPath Damask = SKPath.ParseSvgPathData(
        "M0-34C22-20 26 4 0 34C-26 4-22-20 0-34M-30 0Q-16-10-10 12Q-26 14-30 0M30 0Q16-10 10 12Q26 14 30 0");
}
