using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level08;

/// <summary>
/// What stands in a place for good, as one sculpture: things throw their shadows on each other. Places are those of the picture; a
/// unit is four of its pixels where the ground begins.
/// </summary>
/// <param name="foot">How low in the picture the ground begins.</param>
/// <param name="eye">How low the viewer's eye is.</param>
internal sealed class GardenStage(float foot, float eye)
{
    private const float Pixels = 4, Far = 420, Middle = 960;

    public Action<Painter> Paint(Action<Clay> shape)
    {
        var seen = new Sculpture(shape).SeenFrom(new(0, (eye - foot) / Pixels, Far), 0);
        return p => p.PutAt(seen, Middle, foot, Pixels, Footing.Free);
    }

    /// <summary>Works where the picture has that place, if it is on the ground.</summary>
    public Clay.Restore At(Clay c, float x, float y) => At(c, x, y, Far * (1 - (foot - eye) / (y - eye)));

    /// <summary>Works where the picture has that place, so far in front of where the ground begins.</summary>
    public Clay.Restore At(Clay c, float x, float y, float z)
    {
        var size = (Far - z) / Far;
        return c.At((x - Middle) / Pixels * size, ((y - eye) * size + eye - foot) / Pixels, z, scale: size);
    }
}
