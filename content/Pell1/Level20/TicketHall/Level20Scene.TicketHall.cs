using BrindleCove.Content.Kit;
using Pell_Common.Pell_Level_20;

namespace BrindleCove.Content.Pell1.Level20;

// The ticket hall: a punched ticket fits a poster, and two stops of the line have lost their plates.
public sealed partial class Level20Scene
{
    private Thing search = null!;
    private Solving shapes = null!;

    private void TicketHall()
    {
        hall.Way("back to the pump house", pumpHouse, 200, 330, 130, 500);
        hall.Area("clock", 1190, 130, 130, 130).Says(Line(65));

        var fares = ZoomShot(15, hall.Area("poster", 370, 250, 190, 250), Blank.View("figures-view"));
        var read = StepsIn(7, fares);
        var figures = fares.Spot("figures", 300, 100, 600, 650);
        var poster = fares.Part(Blank.Part("poster", 300, 100, 600, 650));
        fares.Greets(Line(13), of: poster);
        var lift = read.Click(poster).Hides(poster);
        lift.Started.Calls(script.BG3OnNumberSolvingCLueview);
        lift.Completed.Says(Line(14));
        var lay = read.Drop(PunchedTicket, figures).Says(Line(14)).Shows(fares.Part(Blank.Part("four-figures", 300, 100, 600, 650)).Hidden());
        lay.Started.Calls(script.BG3OnNumberSolvingClue2View);
        lay.Completed.Says(Line(70));

        var coat = ZoomShot(17, hall.Area("coat", 370, 560, 190, 290), Blank.View("coat-view"));
        var search = StepsIn(8, coat);
        var punched = coat.Collectable(PunchedTicket, Blank.Part("punched-ticket")).Hidden();
        var pocket = coat.Part(Blank.Part("pocket"));
        search.Click(pocket).Hides(pocket).Shows(punched).Completed.Says(Line(15));

        var office = ZoomShot(14, hall.Area("ticket office", 620, 300, 270, 330), Blank.View("office-view"));
        var opens = StepsIn(10, office).Automatic()
            .Shows(office.Collectable(Whistle, Blank.Part("whistle", 300, 400)).Hidden(), office.Collectable(StationPlate, Blank.Part("plate-with-a-ticket", 700, 400)).Hidden());
        var wheels = new ShapeKeypad();
        shapes = Wheels(2, office, view: 23, wheels, opens, script.BG3NumberSolvingOnCompleted).Lacks("Pell_L20_NoFigures", "Pell_L20_NoTicket");
        script.BG3NumberSolving = wheels.Board;

        var scales = ZoomShot(9, hall.Area("scales", 940, 680, 160, 240), Blank.View("scales-view"));
        var weigh = StepsIn(11, scales);
        var coin = scales.Collectable(Token, Blank.Part("token", 500, 100)).Hidden();
        var footplate = scales.Part(Blank.Part("footplate", 300, 600, 500));
        weigh.Click(footplate).Hides(footplate).Shows(coin).Started.Says(Line(16));

        var cupboard = ZoomShot(10, hall.Area("cleaner's cupboard", 1180, 360, 150, 300), Blank.View("cupboard-view"));
        var aside = StepsIn(13, cupboard);
        var can = cupboard.Collectable(OilCan, Blank.Part("oil-can"), uses: 2).Hidden();
        var mop = cupboard.Part(Blank.Part("mop"));
        aside.Click(mop).Hides(mop).Shows(can).Started.Says(Line(17));
        LostProperty();
        LineMap();
    }

    private void LostProperty()
    {
        search = hall.Area("lost property", 930, 330, 220, 300);
        var shelves = Search(1, "hiddengamecopleted", search, Blank.Room("lost-property"));
        foreach (var (row, names) in LevelManager_20.Finds.Index())
            shelves.Group([.. names.Select((name, i) => (Blank.Part(name, 400 + i * 250, 250 + row * 250, 90, 90), Blank.Icon($"find-{name}"), name))]);
        shelves.Completed.Calls(script.HiddengameplayOnCpmpleted);
        shelves.Completed.Says(Line(18));
        Gift(StarScrewdriver);
        (script.hiddengame, script.HiddengameBtn) = (shelves.Manager, search.Object);
    }

    private void LineMap()
    {
        var stairs = hall.Way("down the stairs", platform, 1370, 250, 270, 560).Hidden();
        var map = ZoomShot(12, hall.Area("line map", 1370, 250, 270, 560), Blank.View("map-view"));
        var fit = StepsIn(9, map);
        fit.Drop(StationPlate, Blank.Part("first-gap", 300)).Says(Line(19)).Started.Calls(script.PlateFitted);
        fit.Drop(StationPlate, Blank.Part("second-gap", 500)).Says(Line(19)).Started.Calls(script.PlateFitted);
        var rises = fit.Automatic().Hides(map).Shows(stairs).ThenCloses(2);
        rises.Started.Says(Line(20));
        rises.Completed.Says(Line(21));
    }

    private void TicketHallItems()
    {
        Item(Whistle, Blank.Icon("Whistle"));
        Item(OilCan, Blank.Icon("OilCan"));
        Item(StarScrewdriver, Blank.Icon("StarScrewdriver"));
        Item(Token, Blank.Icon("Token"));
        Item(PunchedTicket, Blank.Icon("PunchedTicket"));
    }
}
