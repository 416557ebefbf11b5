using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level13;

public sealed partial class Level13Scene
{
    private void AtPopcornStand()
    {
        var stand = ZoomShot(9, mixing.Area("popcorn stand", 1030, 530, 160, 170), Blank.View("stand-view"));
        var pop = StepsIn(4, stand, inOrder: true);
        var popcorn = stand.Collectable(Popcorn, Blank.Part("popcorn", 1000, 500)).Hidden();
        var crank = stand.Part(Blank.Part("crank", 1000, 100)).Hidden();
        pop.Drop(Popper, Blank.Part("ring", 300, 200)).Says(Line(6));
        pop.Drop(Corn, Blank.Part("mouth", 500, 100)).Says(Line(7));
        pop.Drop(TongueGlass, Blank.Part("dish", 700, 600)).Says(Line(8)).Refuses(Line(60), HotFlask).Shows(crank);
        pop.Click(crank).Hides(crank).Shows(popcorn);
    }
}
