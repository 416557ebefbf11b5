using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level13;

public sealed partial class Level13Scene
{
    private void AtSmallDoor()
    {
        var door = Errand(26, test, "small door", 960, 860, 110, 100, Blank.View("small-door-view"), line: 34);
        var ring = StepsIn(11, door);
        var order = door.Part(Blank.Part("his-order", 500, 300, 200, 200)).Says(Line(55)).Hidden();
        var bell = door.Part(Blank.Part("door-bell", 800, 200));
        ring.Click(bell).Hides(bell).Shows(order).Started.Says(Line(55));
    }
}
