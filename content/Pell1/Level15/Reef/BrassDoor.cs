/*
 * Sets up the brass door in the reef: weed to pull aside, a missing knob to put back, and the
 * puzzle of the marks. Each stage shows what the next one needs, and the knobs on the distant door
 * are kept in step with those in the close-up.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level15;

public sealed partial class Level15Scene
{
    /// <summary>Where the close-up of the door lies in the reef.</summary>
    private const int FarX = 1028, FarY = 561, FarWidth = 270;

    private Puzzle marks = null!;
    private Place farKnobs = null!;

    /// <summary>Behind a curtain of weed.</summary>
    private void AtBrassDoor()
    {
        netted = reef.Part(ReefRoom.Netted);
        brassDoor = reef.Part(ReefRoom.BrassDoor);
        farKnobs = reef.Group("knobs on the door");
        var door = ZoomShot(30, reef.Area("brass door", 1010, 260, 300, 480).Hidden(), MarksPlate.Ground);
        var weed = reef.Part(ReefRoom.Weed);
        StepsOn(17, reef.Group("weed")).Click(weed).Sounds(HouseSounds.Cloth).Plays(1.2f, clip => clip.Shift(weed, 90, 30, 0, 1.1f).Vanish(weed, 0.5f, 1.1f)).Hides(weed).Shows(door);
        var found = door.Group("four knobs");
        // Rod 3 is left out, since its knob is the one to be found. PlaceAtFirst gives the middle
        // of a knob, so half its size is taken off to get the corner.
        farKnobs.FromAfar(FarX, FarY, FarWidth, [.. new[] { 0, 1, 2, 4 }.Select(rod =>
            found.Part(MarksBoard.Knob, (int)MarksBoard.PlaceAtFirst(rod).X - MarksBoard.Knob.Width / 2, (int)MarksBoard.PlaceAtFirst(rod).Y - MarksBoard.Knob.Height / 2))]);
        var (knobs, farLeft) = (door.Group("knobs as they were left").Hidden(), farKnobs.Group("as they were left").Hidden());
        var all = door.Area("five knobs", 90, 60, 1080, 740).Hidden();
        // One drop replaces the four loose knobs by the full set, near and far, and opens the area
        // of the puzzle.
        StepsIn(19, door).Drop(Knob, new SkiaSharp.SKRectI(740, 230, 920, 800)).Says(Line(39)).Sounds(InterfaceSounds.BrassLatch).Hides(found).Shows(knobs, farLeft, all);
        marks = Puzzle(3, all, MarksPlate.Ground, new MarksBoard()).Tips("Pell_L15_Hint_Marks", "Pell_L15_Hint_Marks_2");
        knobs.FromAfar(0, 0, CloseUp.Width, marks);
        farLeft.FromAfar(FarX, FarY, FarWidth, marks);
        marks.Says(marks.Manager.OnPuzzleOpened, Line(40));
        marks.Solved.Calls(script.OnPuzzle3Completed);
    }
}
