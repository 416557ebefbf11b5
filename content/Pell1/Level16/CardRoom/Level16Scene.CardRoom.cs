using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level16;

// The room where cards are made, and where Father knitted.
public sealed partial class Level16Scene
{
    private Puzzle skaters = null!;
    private Solving pictures = null!;

    private void CardRoom()
    {
        cardRoom.Way("back to the corridor", corridor, 1560, 300, 160, 540);
        cardRoom.Area("game of patience", 640, 730, 130, 80).Says(Line(55));
        Holds(20, cardRoom.Area("armchair", 260, 600, 230, 250), Sock);
        var sock = InnerPanel(0, Sock, Blank.View("sock-panel"));
        var outside = sock.Part(Blank.Part("sock-outside"));
        StepsIn(26, sock).Click(outside).Hides(outside).Started.Says(Line(25)).Calls(script.Bg4NumClueViewed);

        var cupboard = ZoomShot(21, cardRoom.Area("cupboard", 540, 280, 200, 260), Blank.View("cupboard-view"));
        var counts = new SockKeypad();
        pictures = Lock(2, cupboard, counts, StepsIn(14, cupboard).Automatic().Shows(Empties(Sock, cupboard.Collectable(Ribbon, Blank.Part("ribbon")).Hidden()))).Lacks("Pell_L16_NoCode_Sock");
        script.bg4NumSol = counts.Board;

        var musicBox = ZoomShot(24, cardRoom.Area("music box", 800, 560, 170, 150), Blank.View("music-box-view"));
        var ponds = musicBox.Part(Blank.Part("two-ponds"));
        StepsIn(15, musicBox).Automatic().Hides(ponds).Shows(musicBox.Collectable(Stamp, Blank.Part("stamp")).Hidden());
        skaters = Puzzle(2, ponds, Blank.View("ponds-puzzle"), new PondsBoard()).Tips("Pell_L16_Tip_Skaters", "Pell_L16_Tip_Skaters_2");
        skaters.Solved.Calls(script.Solve, "L16Puzzle2Save");
        CardMachine();
    }

    private void CardMachine()
    {
        var machine = ZoomShot(23, cardRoom.Area("card machine", 1080, 300, 380, 500), Blank.View("machine-view"));
        var print = StepsIn(16, machine);
        var card = machine.Collectable(FreeCard, Blank.Part("free-card", 900)).Hidden();
        card.Taken.Says(Line(24));
        var lever = Once(machine,
            print.Drop(Box, Blank.Part("machine-socket", 100)).Says(Line(26)),
            print.Drop(Ribbon, Blank.Part("spool", 300)).Says(Line(27)),
            print.Drop(Stamp, Blank.Part("press")).Says(Line(28)),
            print.Drop(GuestCard, Blank.Part("card-mouth", 700)).Says(Line(29))).Part(Blank.Part("lever", 900));
        print.Click(lever).Hides(lever).Shows(card);
    }
}
