using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level13;

public sealed partial class Level13Scene
{
    private void AtWarmer()
    {
        var warmer = ZoomShot(10, mixing.Area("warmer", 870, 560, 120, 110), Blank.View("warmer-view"));
        var warm = StepsIn(13, warmer, inOrder: true);
        warmer.Refuses(Line(11), Cup);
        var salts = warmer.Collectable(WarmSalts, Blank.Part("warm-salts")).Hidden();
        warm.Drop(Matches, Blank.Part("tea-light", 300)).Says(Line(10));
        warm.Drop(ColdSalts, Blank.Part("plate", 700)).Says(Line(11)).Shows(salts);
    }
}
