using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level13;

public sealed partial class Level13Scene
{
    private void InLampGlass()
    {
        var glass = Container(7, LampGlass, Blank.View("lamp-glass-panel"));
        var build = StepsIn(24, glass, inOrder: true);
        var popper = Empties(LampGlass, glass.Collectable(Popper, Blank.Part("popper", 1000, 400)).Hidden());
        build.Drop(Strainer, Blank.Part("bottom", 500, 650)).Says(Line(27));
        build.Drop(Lid, Blank.Part("top", 500, 50)).Says(Line(28)).Shows(popper);
    }
}
