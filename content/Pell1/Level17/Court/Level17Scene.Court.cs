using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level17;

// The court: a bird that has lost its colours, a whistler who has lost his head, and a pool with something on its floor.
public sealed partial class Level17Scene
{
    private Puzzle mural = null!;
    private Solving courtLock = null!;

    private void Court()
    {
        court.Way("back to the hall", hall, 200, 330, 160, 520);
        court.Area("frieze", 1210, 150, 300, 110).Says(Line(62));
        ZoomShot(16, court.Area("reeds", 390, 640, 170, 230), Blank.View("reeds-view")).Collectable(Reed, Blank.Part("reed"));

        var wall = ZoomShot(15, court.Area("mural", 420, 190, 460, 370), Blank.View("mural-view"));
        var flap = StepsIn(12, wall);
        var head = wall.Collectable(StoneHead, Blank.Part("stone-head")).Hidden();
        var bleached = wall.Part(Blank.Part("bleached-feathers", 200, 150, 800, 500));
        flap.Automatic().Hides(bleached).Shows(head);
        mural = Puzzle(1, bleached, Blank.View("mural-ground"), new MuralBoard()).Tips("Pell_L17_Hint_Mural", "Pell_L17_Hint_Mural_2");
        mural.Says(mural.Manager.OnPuzzleOpened, "Pell_L17_Hint_Mural");
        mural.Solved.Calls(script.Bg3PuzzleCompleted);

        Whistler();

        var intoStore = court.Way("into the store", store, 1240, 290, 240, 540).Hidden();
        var door = ZoomShot(22, court.Area("door", 1240, 290, 240, 540), Blank.View("court-door-view"));
        var opens = StepsIn(16, door).Automatic();
        var signs = new SignKeypad();
        courtLock = Riddle(0, door, signs, tips: 0).Lacks("Pell_L17_NoSigns");
        signs.Board.OnCompleted.Calls(script.Bg3SolvingCompleteDoorOpen);
        opens.Hides(courtLock, door).Shows(intoStore).ThenCloses(1);
        script.baseNumberSolvingBg3 = signs.Board;
    }

    /// <summary>The wind blows through him: three notes. The same comes back from the tower.</summary>
    private void Whistler()
    {
        var plug = ZoomShot(18, court.Area("plug", 1010, 700, 140, 110).Hidden(), Blank.View("plug-view"));
        StepsOn(28, court.Group("slab")).Automatic().Shows(plug);
        var water = court.Area("pool", 600, 720, 380, 170).Says(Line(28));
        var floor = ZoomShot(19, court.Area("pool floor", 600, 720, 380, 170).Hidden(), Blank.View("pool-view"));
        var chain = plug.Part(Blank.Part("chain"));
        var drain = StepsIn(13, plug).Click(chain).Hides(plug, water).Shows(floor).ThenCloses();
        drain.Started.Calls(script.Bg3SymbolSolvingClueViwed1);
        drain.Started.Says(Line(27));

        var whistler = ZoomShot(17, court.Area("whistler", 950, 290, 200, 400), Blank.View("whistler-view"));
        var mend = StepsIn(18, whistler, inOrder: true);
        mend.Drop(Reed, Blank.Part("neck", 300, 100, 600, 500)).Says(Line(24));
        mend.Drop(StoneHead, Blank.Part("shoulders", 300, 100, 600, 500)).Says(Line(25)).Hides(whistler).ThenCloses().Started.Calls(script.HeadDropAfterBoxClickAnim);
    }
}
