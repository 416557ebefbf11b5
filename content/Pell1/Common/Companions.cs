using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Common;

/// <summary>Since the garden in the gorge she has company.</summary>
internal static class Companions
{
    /// <summary>Button rides on her shoulder.</summary>
    public static Sculpture VelmiraWithButton(Pose pose, Sculpture? monkey = null) => Puppets.Velmira.In(pose, (c, j) =>
    {
        var shoulder = j.Shoulder(1);
        using (c.At(shoulder.X + 1, shoulder.Y - 4.4f, shoulder.Z + 1, -8, scale: 0.74f))
            c.Put(monkey ?? ButtonTheMonkey.Sitting());
    });
}
