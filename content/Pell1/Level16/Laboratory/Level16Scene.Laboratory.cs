using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level16;

// Father's laboratory. He isn't here, but his bed is, and below it lie seven cards.
public sealed partial class Level16Scene
{
    private Solving cups = null!;
    private Thing bunk = null!;

    private void Laboratory()
    {
        laboratory.Way("back to the fish store", store, 200, 420, 120, 460);
        laboratory.Area("blackboard", 760, 210, 300, 170).Says(Line(45));
        Covered(34, laboratory.Area("shelf", 520, 260, 150, 150), Burner, sequence: 0, "hat");
        Holds(35, laboratory.Area("desk drawer", 520, 650, 160, 130), Matches);

        var coats = ZoomShot(32, laboratory.Area("coat stand", 340, 260, 130, 430), Blank.View("coats-view")).Stays();
        var unwind = StepsIn(23, coats);
        var (stripes, dill) = (coats.Part(Blank.Part("nine-stripes", 300)).Hidden(), coats.Collectable(Dill, Blank.Part("dill")).Hidden());
        var scarf = coats.Part(Blank.Part("wound-scarf"));
        unwind.Click(scarf).Hides(scarf).Shows(stripes, dill).Started.Says(Line(42));

        var cabinet = ZoomShot(33, laboratory.Area("glass cabinet", 1240, 240, 220, 380), Blank.View("cabinet-view"));
        var order = new CupsBoard();
        cups = Riddle(4, cabinet, order, tips: 8);
        cups.Manager.CanShowSolvingCanvas = true;
        cups.Solved.Calls(script.Solve, "L16ColSolComp");
        order.Board.Refused.Calls(Hub.ShowAlphaText, "Pell_L16_WrongCup");
        StepsIn(24, cabinet).Automatic().Hides(cups).Shows(cabinet.Collectable(Milk, Blank.Part("milk", 300)).Hidden(), cabinet.Collectable(Berries, Blank.Part("berries", 700)).Hidden());

        UnderTheBunk();
        Bench();
    }

    private void UnderTheBunk()
    {
        bunk = laboratory.Area("under the bunk", 1480, 560, 240, 230);
        var search = Search(1, "L16HiddenGame", bunk, Blank.Room("below-the-bunk"));
        foreach (var group in new[] { 0..4, 4..7, 7..10 })
            search.Group([.. Enumerable.Range(0, 10).Take(group).Select(i => (Blank.Part($"find-{i}", 300 + 130 * i, 300 + 40 * i, 110, 110), Blank.Icon($"find-{i}"), $"L16HO{i:00}"))]);
        search.Named("Pell_L16_Find_");
        search.Completed.Calls(script.Bg6HidObjBook);
        Gift(Notebook);
        (script.hiddenGameManager, script.hiddenObjOpen) = (search.Manager, bunk.Object);
    }

    /// <summary>Milk, dill and cloudberries, over a small flame. What becomes of them, the notebook knows.</summary>
    private void Bench()
    {
        var notebook = InnerPanel(2, Notebook, Blank.View("notebook-panel"));
        var page = notebook.Part(Blank.Part("page-to-turn"));
        var read = StepsIn(34, notebook).Click(page).Hides(page);
        read.Started.Says(Line(44));

        var bench = ZoomShot(36, laboratory.Area("bench", 760, 470, 340, 250), Blank.View("bench-view"));
        var (light, fill, cook) = (StepsIn(25, bench, inOrder: true), StepsIn(35, bench), StepsIn(33, bench, inOrder: true));
        bench.Area("tap, too early", 500, 500, 150, 150).Says(Line(37));
        var sauce = Empties(Notebook, bench.Collectable(Sauce, Blank.Part("sauce", 900, 500)).Hidden());
        light.Drop(Burner, Blank.Part("ring", 300, 500)).Says(Line(38));
        var flame = light.Drop(Matches, Blank.Part("wick", 300, 500)).Says(Line(39));
        var tap = Once(bench, flame, read,
            fill.Drop(Milk, Blank.Part("place-with-a-cow", 300, 100)).Says(Line(40)),
            fill.Drop(Dill, Blank.Part("place-with-a-twig", 500, 100)).Says(Line(40)),
            fill.Drop(Berries, Blank.Part("place-with-a-berry", 700, 100)).Says(Line(40))).Part(Blank.Part("tap", 500, 500));
        cook.Click(tap).Hides(tap);
        cook.Drop(Cocoa, Blank.Part("white-sauce", 700, 500)).Says(Line(41)).SaysFirst(Line(37)).Shows(sauce);
    }
}
