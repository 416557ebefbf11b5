using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level13;

public sealed partial class Level13Scene
{
    private void InJamTube()
    {
        var tube = Container(8, JamTube, Blank.View("jam-tube-panel"));
        var eat = StepsIn(8, tube);
        var clean = Empties(JamTube, tube.Collectable(CleanTube, Blank.Part("clean-tube")).Hidden());
        var jam = tube.Part(Blank.Part("jam"));
        eat.Click(jam).Hides(jam).Shows(clean).Started.Says(Line(51));
    }
}
