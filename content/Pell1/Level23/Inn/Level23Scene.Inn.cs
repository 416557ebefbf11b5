using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level23;

// The inn below the great wheel of the cable car.
public sealed partial class Level23Scene
{
    private Puzzle cabins = null!;
    private MiniGame drinks = null!;

    private void Inn()
    {
        inn.Way("to the forest gate", gate, 200, 400, 90, 480);
        var guest = inn.Area("broad guest", 400, 600, 300, 280).Talks().Says(Line(46));
        var winner = inn.Part(Blank.Part("best-costume", 400, 600, 300, 280)).Talks().Says(Line(47)).Hidden();

        var shelf = ZoomShot(27, inn.Area("pot shelf", 300, 330, 200, 170), Blank.View("pot-shelf-view")).Refuses("Pell_L23_Wrong_4", Grease);
        var wake = StepsIn(27, shelf, inOrder: true);
        var (pot, blanket) = (shelf.Collectable(EmptyPot, Blank.Part("empty-pot", 700)).Hidden(), shelf.Part(Blank.Part("blanket")).Hidden());
        wake.Drop(Strawberries, Blank.Part("nose")).Says(Line(37)).Shows(blanket);
        var taken = wake.Click(blanket).Hides(blanket).Shows(pot).Started;
        taken.Calls(script.BG5ClothHasDropped);
        taken.Says(Line(38));

        var oiled = Later(inn, "lever", 1390, 430, 110, 270, line: 41);
        var axle = ZoomShot(28, inn.Area("axle", 840, 130, 200, 180), Blank.View("axle-view"));
        var clean = StepsIn(28, axle, inOrder: true);
        clean.Drop(Cloth, Blank.Part("soot")).Says(Line(39));
        clean.Drop(Grease, Blank.Part("bare-axle")).Says(Line(40)).Hides(axle).Shows(oiled).ThenCloses();
        var lever = ZoomShot(29, oiled, Blank.View("lever-view"));
        StepsIn(30, lever).Drop(Handle, Blank.Part("thread")).Says(Line(42)).Hides(lever).ThenCloses().Started.Calls(script.BG5FinalObjectsDropCountandWin);

        var cabinet = ZoomShot(30, inn.Area("control cabinet", 1530, 180, 180, 230), Blank.View("cabinet-view"));
        var unlock = StepsIn(31, cabinet);
        var pegs = cabinet.Part(Blank.Part("pegs", 700)).Hidden();
        unlock.Drop(Pass, Blank.Part("pass-slot", 300)).Says(Line(43)).Shows(pegs);
        cabins = Puzzle(2, pegs, Blank.View("cabins-ground"), new CabinBoard()).Tips("Pell_L23_Hint_Cabins", "Pell_L23_Hint_Cabins_2").AgainstTheClock(240, script.Puzzletaskshown);
        cabins.Says(cabins.Manager.OnPuzzleOpened, "Pell_L23_Hint_Cabins");
        cabins.Solved.Calls(script.BG5PuzzleHasComPeleted);
        (script.puzzleChallengeScript2, script.cabinet) = (cabins.Limits, cabinet.Trigger.Object);

        var handle = inn.Collectable(Handle, Blank.Part("handle", 1300, 490, 80, 60)).Hidden();
        var bar = ZoomShot(31, inn.Area("bar", 940, 520, 340, 260), Blank.View("bar-view"));
        var fill = StepsIn(34, bar);
        var bottles = bar.Part(Blank.Part("three-bottles", 700)).Hidden();
        fill.Drop(Elderflower, Blank.Part("gap", 300)).Says(Line(44)).Shows(bottles);
        drinks = MiniGame(2, bottles, Blank.View("drinks-ground"), new DrinksGame()).Tips("Pell_L23_Hint_Drinks", "Pell_L23_Hint_Drinks_2");
        drinks.Manager.OnMiniGameCompleted.Calls(script.BG5MinigameHasCompleted);
        script.BG5MiniGameEndState.Hides(bar, guest).Shows(handle, winner);

        var turns = StepsOn(29, inn.Group("wheel")).Automatic().Started;
        turns.Calls(script.TaskFourHasCompleted);
        turns.Says(Line(62));
    }

    private void InnItems()
    {
        Item(EmptyPot, Blank.Icon("EmptyPot"));
        Item(Cloth, Blank.Icon("Cloth"));
        Item(Handle, Blank.Icon("Handle"));
    }
}
