using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level13;

public sealed partial class Level13Scene
{
    private void TheTasting()
    {
        var passed = test.Area("the tasting", 800, 560, 330, 270).Hidden();
        script.Tasted.Shows(passed);
        var dance = ZoomShot(25, passed, Blank.View("dance-view"));
        var stamp = StepsIn(12, dance);
        var form = dance.Part(Blank.Part("form")).Hidden();
        stamp.Click(form).Hides(form, passed).ThenCloses(1).Started.Calls(script.ShowTask2Completed);
        stamp.Automatic().Shows(form);
    }
}
