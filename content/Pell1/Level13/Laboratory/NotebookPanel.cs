using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level13;

public sealed partial class Level13Scene
{
    private void InNotebook()
    {
        var notes = InnerPanel(0, Notebook, Blank.View("notebook-panel"));
        var turn = StepsIn(17, notes);
        var drawings = notes.Part(Blank.Part("how-inspector-wakes-up", 640, 100, 500, 600)).Hidden();
        var page = notes.Part(Blank.Part("page-to-turn", 640, 100, 500, 600));
        turn.Click(page).Hides(page).Shows(drawings);
    }
}
