using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level15;

public sealed partial class Level15Scene
{
    private void ShaftPanel()
    {
        var shaft = Container(5, Shaft, Blank.View("shaft-panel"));
        StepsIn(20, shaft).Drop(Knife, Blank.Part("tip", 900)).Says(Line(42)).Shows(Empties(Shaft, shaft.Collectable(Arrow, Blank.Part("arrow")).Hidden()));
    }

    /// <summary>It threw lines to people in need.</summary>
    private void AtLineThrower()
    {
        var bow = ZoomShot(31, reef.Area("line thrower", 600, 330, 190, 170), Blank.View("bow-view"));
        var shoot = StepsIn(21, bow, inOrder: true);
        var lever = bow.Part(Blank.Part("bow-lever", 900)).Hidden();
        shoot.Drop(Cord, Blank.Part("bow-arms", 200)).Says(Line(43));
        shoot.Drop(Arrow, Blank.Part("groove", 600)).Says(Line(44)).SaysFirst(Line(43)).Refuses(Line(42), Shaft).Shows(lever);
        var press = shoot.Click(lever).Hides(lever, bow);
        press.Started.Says(Line(45));
        press.Completed.Calls(script.OnArrowShot);
    }
}
