using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level13;

public sealed partial class Level13Scene
{
    private void AtInspectorsBed()
    {
        var bed = ZoomShot(11, mixing.Area("cradle", 1230, 400, 190, 160), Blank.View("cradle-view"));
        var wake = StepsIn(6, bed);
        var cradle = bed.Collectable(Cradle, Blank.Part("cradle")).Hidden();
        var asleep = bed.Part(Blank.Part("inspector-asleep"));
        wake.Drop(Popcorn, Blank.Part("nose")).Says(Line(9)).Refuses(Line(47)).Hides(asleep).Shows(cradle);
    }
}

/// <summary>The cradle, and in it somebody who has slept through two explosions.</summary>
internal sealed class InspectorsBed
{
    public static Sculpture Asleep { get; } = new(c =>
    {
        c.Put(LabThings.Cradle);
        using (c.At(-3, -9, 3, scale: 0.74f))
            c.Put(Animals.InspectorInHisSock(0));
    });
}
