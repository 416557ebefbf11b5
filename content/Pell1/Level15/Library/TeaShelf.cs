using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level15;

public sealed partial class Level15Scene
{
    private void AtTeaShelf()
    {
        var tea = ZoomShot(15, library.Area("tea shelf", 1290, 330, 150, 150), Blank.View("tea-view"));
        var grease = tea.Collectable(Grease, Blank.Part("grease")).Hidden();
        var tin = tea.Part(Blank.Part("biscuit-tin"));
        StepsIn(2, tea).Click(tin).Hides(tin).Shows(grease).Started.Says(Line(21));
    }
}
