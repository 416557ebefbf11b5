using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level15;

public sealed partial class Level15Scene
{
    private Puzzle marks = null!;

    /// <summary>Behind a curtain of weed.</summary>
    private void AtBrassDoor()
    {
        netted = reef.Part(ReefRoom.Netted);
        brassDoor = reef.Part(ReefRoom.BrassDoor);
        var door = ZoomShot(30, reef.Area("brass door", 1010, 260, 300, 480).Hidden(), MarksPlate.Ground);
        var weed = reef.Part(ReefRoom.Weed);
        StepsOn(17, reef.Group("weed")).Click(weed).Sounds(HouseSounds.Cloth).Plays(1.2f, clip => clip.Shift(weed, 90, 30, 0, 1.1f).Vanish(weed, 0.5f, 1.1f)).Hides(weed).Shows(door);
        var found = door.Group("four knobs");
        foreach (var rod in new[] { 0, 1, 2, 4 })
            found.Part(MarksBoard.Knob, (int)MarksBoard.PlaceAtFirst(rod).X - MarksBoard.Knob.Width / 2, (int)MarksBoard.PlaceAtFirst(rod).Y - MarksBoard.Knob.Height / 2);
        var knobs = door.Group("knobs as they were left").Hidden();
        var all = door.Area("five knobs", 90, 60, 1080, 740).Hidden();
        StepsIn(19, door).Drop(Knob, new SkiaSharp.SKRectI(740, 230, 920, 800)).Says(Line(39)).Sounds(InterfaceSounds.BrassLatch).Hides(found).Shows(knobs, all);
        marks = Puzzle(3, all, MarksPlate.Ground, new MarksBoard()).Tips("Pell_L15_Hint_Marks", "Pell_L15_Hint_Marks_2");
        knobs.FromAfar(0, 0, CloseUp.Width, marks);
        marks.Says(marks.Manager.OnPuzzleOpened, Line(40));
        marks.Solved.Calls(script.OnPuzzle3Completed);
    }
}
