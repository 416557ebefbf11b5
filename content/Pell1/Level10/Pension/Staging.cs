using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level10;

/// <summary>For what stands free in a room and is easier drawn by the pixels of the picture.</summary>
internal static class Staging
{
    /// <summary>Paints on a plane that faces the viewer, in pixels of the picture.</summary>
    /// <param name="z">Distance from the back wall: whatever is nearer covers it.</param>
    public static void Flat(this Scenery s, float z, SKRect picture, Action<Painter> draw)
    {
        var plane = s.Stage.FromPicture(picture, z);
        var scale = plane.Width / picture.Width;
        s.On(s.Stage.Facing(z), plane, p =>
        {
            using (p.At(plane.Left - picture.Left * scale, plane.Top - picture.Top * scale, 0, scale))
                draw(p);
        });
    }
}
