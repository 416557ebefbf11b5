using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level13;

public sealed partial class Level13Scene
{
    private void AtChilliPlant()
    {
        var plant = ZoomShot(8, mixing.Area("chilli plant", 1440, 560, 120, 250), Blank.View("chilli-view"));
        var cut = StepsIn(3, plant).Drop(Knife, Blank.Part("stalk")).Says(Line(1));
        cut.Shows(plant.Collectable(Chilli, Blank.Part("chilli")).Hidden());
    }
}
