using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>Doors of brass and felt that turn about a post, seen from above.</summary>
internal static class TurningDoors
{
    /// <param name="room">From the middle of a room to the next.</param>
    /// <param name="leaves">In quarters clockwise from up.</param>
    public static Painting Of(string name, float room, params int[] leaves)
    {
        var (size, width) = ((int)(room * 2), room * 0.085f);
        return Cutout.Of(name, size, size, p =>
        {
            foreach (var leaf in leaves)
            {
                using var place = p.At(room, room, leaf * 90);
                var wing = Paths.Rect(-width / 2, -room * 0.9f, width, room * 0.9f);
                p.Shadow(wing, 6, 0.7f, width / 2);
                p.Shape(wing, Material.Brass, width / 2);
                p.Raise(wing, 3, width / 2);
                p.Fill(wing.Shrink(width * 0.32f, width * 0.7f), new SKColor(122, 36, 44), width * 0.18f);
            }
            p.Knob(room, room, width * 0.9f);
        }, brightness: 0.95f);
    }
}
