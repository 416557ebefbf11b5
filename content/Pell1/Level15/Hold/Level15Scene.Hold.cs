using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level15;

// The hold: quiet cargo before a rack of rockets, and a locker that counts nods.
public sealed partial class Level15Scene
{
    private void Hold()
    {
        hold.Way("up the ladder", library, 200, 200, 150, 640);
        hold.Area("sleeper in a hammock", 400, 420, 320, 210).Talks().Says(Line(28)).Refuses(Line(28));
        hold.Area("empty cages", 1400, 300, 400, 560).Says(Line(55));
        AtSlippers();
        AtStowagePlan();
        AtLocker();
    }
}
