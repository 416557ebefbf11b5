using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level15;

public sealed partial class Level15Scene
{
    private Puzzle marks = null!;

    /// <summary>Behind a curtain of weed.</summary>
    private void AtBrassDoor()
    {
        var door = ZoomShot(30, reef.Area("brass door", 1010, 260, 300, 480).Hidden(), Blank.View("brass-door-view"));
        var weed = reef.Part(Blank.Part("curtain-of-weed", 1010, 260, 300, 480));
        StepsOn(17, reef.Group("weed")).Click(weed).Hides(weed).Shows(door);
        var knobs = door.Part(Blank.Part("five-knobs", 300)).Hidden();
        StepsIn(19, door).Drop(Knob, Blank.Part("bare-rod", 900)).Says(Line(39)).Shows(knobs);
        marks = Puzzle(3, knobs, Blank.View("marks-puzzle"), new MarksBoard()).Tips("Pell_L15_Hint_Marks", "Pell_L15_Hint_Marks_2");
        marks.Says(marks.Manager.OnPuzzleOpened, Line(40));
        marks.Solved.Calls(script.OnPuzzle3Completed);
    }
}
