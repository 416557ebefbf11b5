using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level24;

// Father's room: a lamp with a cord, and tools hidden in games.
public sealed partial class Level24Scene
{
    private Solving cups = null!, birds = null!, cords = null!;
    private Puzzle swallows = null!;

    private void FathersRoom()
    {
        fathersRoom.Way("back to the laboratory", laboratory, 200, 340, 140, 520);
        fathersRoom.Area("candle", 690, 640, 60, 100).Says(Line(57)).Refuses("Pell_L24_Wrong_3", Scanner);
        var father = fathersRoom.Area("Father", 1010, 480, 190, 360).Talks().Says(Line(58), Line(59), Line(60)).Refuses(Line(59));
        script.afterVelmiraDadReleased.Hides(father);
        Collar(lastPull: Window());
        Drawer();
        Chest();
        Switchboard();
        HeavyDoor();
    }

    /// <summary>Four pulls at the lamp's cord, and the kitchen answers.</summary>
    private Step Window()
    {
        var window = ZoomShot(41, fathersRoom.Area("window", 640, 150, 340, 350), Blank.View("window-view"));
        var wave = StepsIn(26, window, inOrder: true);
        var pulls = Enumerable.Range(0, 4).Select(pull => window.Part(Blank.Part($"cord-{pull}", 600, 200, 60, 300)).Hidden()).ToArray();
        var curtain = window.Part(Blank.Part("curtain", 200, 100, 860, 660));
        wave.Click(curtain).Hides(curtain).Shows(pulls[0]).Started.Says(Line(27));
        for (var pull = 0; pull < 3; pull++)
            wave.Click(pulls[pull]).Hides(pulls[pull]).Shows(pulls[pull + 1]);
        wave.Steps[1].Started.Says(Line(42));
        wave.Click(pulls[3]).Hides(pulls[3]).Started.Says(Line(28));
        return wave.Steps[^1];
    }

    /// <summary>First he waves. Then he has time.</summary>
    private void Collar(Step lastPull)
    {
        fathersRoom.Area("he waves first", 1050, 400, 110, 80).Says(Line(61)).Refuses(Line(61));
        var neck = ZoomShot(53, fathersRoom.Area("his collar", 1050, 400, 110, 80).Hidden(), Blank.View("collar-view"));
        lastPull.Shows(neck);
        StepsIn(27, neck).Drop(Scanner, Blank.Part("collar")).Says(Line(29)).Shows(neck.Collectable(Strip, Blank.Part("strip", 900)).Hidden());

        var unrolled = InnerPanel(2, Strip, Blank.View("strip-panel"));
        var unroll = StepsIn(6, unrolled);
        var rolled = unrolled.Part(Blank.Part("rolled-strip", 300, 200, 660, 460));
        unroll.Click(rolled).Hides(rolled).Started.Calls(script.BG6_SolvingOneClueViewed);
    }

    private void Drawer()
    {
        ZoomShot(39, fathersRoom.Area("drawing", 370, 200, 220, 180), Blank.View("drawing-view")).Opened.Calls(script.BG5_SolvingOneClueViewed);
        var drawer = ZoomShot(35, fathersRoom.Area("drawer", 370, 640, 230, 180), Blank.View("drawer-view"));
        var open = StepsIn(22, drawer);
        var scanner = drawer.Collectable(Scanner, Blank.Part("scanner")).Hidden();
        var wheels = new CupsKeypad();
        cups = Riddle(6, drawer, wheels).Tips(14, 7).Lacks("Pell_L24_NoCups");
        wheels.Board.OnCompleted.Calls(script.BG5_SolvingOneCompleted);
        script.bg5_SolvingOneManager = wheels.Board;
        open.Automatic().Hides(cups).Shows(scanner);
    }

    private void Chest()
    {
        fathersRoom.Collectable(PaperSwallow, Blank.Part("paper-swallow", 1050, 130, 100, 100));
        InnerPanel(1, PaperSwallow, Blank.View("paper-swallow-panel")).Opened.Calls(script.BG5_SolvingTwoClueViewed);
        var chest = ZoomShot(37, fathersRoom.Area("chest", 650, 740, 240, 170), Blank.View("chest-view"));
        var lid = StepsIn(23, chest);
        var light = chest.Collectable(NightLight, Blank.Part("night-light")).Hidden();
        var wheels = new BirdsKeypad();
        birds = Riddle(7, chest, wheels).Tips(15, 8).Lacks("Pell_L24_NoBirds");
        wheels.Board.OnCompleted.Calls(script.BG5_SolvingTwoCompleted);
        script.bg5_SolvingTwoManager = wheels.Board;
        lid.Automatic().Hides(birds).Shows(light);
    }

    private void Switchboard()
    {
        var box = ZoomShot(34, fathersRoom.Area("cords", 1250, 280, 160, 200), Blank.View("cords-view"));
        var unplug = StepsIn(21, box);
        var board = box.Collectable(Board, Blank.Part("circuit-board")).Hidden();
        cords = Riddle(5, box, new SwitchboardWires(), tips: 5);
        cords.Manager.CanShowSolvingCanvas = true;
        cords.Solved.Calls(script.BG5_WireSolvingCompleted);
        unplug.Automatic().Hides(cords).Shows(board);
    }

    private void HeavyDoor()
    {
        var toAnimals = fathersRoom.Way("into the animal house", animalHouse, 1480, 280, 220, 560).Hidden();
        var door = ZoomShot(42, fathersRoom.Area("heavy door", 1480, 280, 220, 560), Blank.View("heavy-door-view")).Greets(Line(41));
        var push = StepsIn(25, door);
        var leaf = door.Part(Blank.Part("door-leaf", 200, 100, 860, 660)).Hidden();
        var frame = door.Part(Blank.Part("swallows", 300, 200, 660, 460));
        push.Automatic().Hides(frame).Shows(leaf);
        push.Click(leaf).Hides(door).Shows(toAnimals).ThenCloses();
        swallows = Puzzle(3, frame, Blank.View("swallows-ground"), new SwallowsBoard()).Tips("Pell_L24_Hint_Swallows", "Pell_L24_Hint_Swallows_2");
        swallows.Says(swallows.Manager.OnPuzzleOpened, "Pell_L24_Hint_Swallows");
        swallows.Solved.Calls(script.BG5_PuzzleCompleted);
    }

    private void FathersRoomItems()
    {
        Item(Board, Blank.Icon("Board"));
        Item(Scanner, Blank.Icon("Scanner"));
        Item(Strip, Blank.Icon("Strip"));
        Item(NightLight, Blank.Icon("NightLight"));
        Item(PaperSwallow, Blank.Icon("PaperSwallow"));
    }
}
