using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level24;

// The corridor: soup, a table laid for a birthday, and a broom cupboard.
public sealed partial class Level24Scene
{
    private Solving soups = null!, party = null!;

    private void Corridor()
    {
        corridor.Way("back to the study", study, 200, 340, 140, 520);
        corridor.Area("brooms", 1200, 250, 180, 580).Says(Line(16));
        ZoomShot(10, corridor.Area("guards' bench", 360, 720, 190, 180), Blank.View("bench-view")).Collectable(Menu, Blank.Part("half-a-menu"));
        ZoomShot(11, corridor.Area("soup trolley", 600, 620, 190, 250), Blank.View("trolley-view")).Collectable(OtherHalf, Blank.Part("other-half"));
        var menu = InnerPanel(0, Menu, Blank.View("menu-panel"));
        StepsIn(4, menu).Drop(OtherHalf, Blank.Part("torn-edge", 700, 200, 400, 400)).Says(Line(2)).Shows(menu.Part(Blank.Part("whole-menu", 700, 200, 400, 400)).Hidden())
            .Started.Calls(script.BG3_SolvingTwoClueViewed);

        var keys = ZoomShot(16, corridor.Area("key cabinet", 590, 240, 170, 220), Blank.View("key-cabinet-view"));
        var vegetables = new SoupKeypad();
        var swing = StepsIn(13, keys);
        var card = keys.Collectable(Card, Blank.Part("guards-card")).Hidden();
        soups = Riddle(4, keys, vegetables).Tips(13, 4).Lacks("Pell_L24_NoSoup");
        vegetables.Board.OnCompleted.Calls(script.BG3_SolvingTwoCompleted);
        swing.Automatic().Hides(soups).Shows(card);

        ZoomShot(13, corridor.Area("birthday table", 850, 560, 320, 280), Blank.View("birthday-table-view")).Opened.Calls(script.BG3_SolvingOneFirstClueViewed);
        var cabinet = ZoomShot(21, corridor.Area("red cabinet", 900, 220, 180, 210), Blank.View("red-cabinet-view"));
        var counted = new PartyKeypad();
        var glass = StepsIn(12, cabinet);
        var matches = cabinet.Collectable(Matches, Blank.Part("matches")).Hidden();
        party = Riddle(3, cabinet, counted).Tips(12, 3).Lacks("Pell_L24_NoParty");
        counted.Board.OnCompleted.Calls(script.BG3_SolvingOneCompleted);
        glass.Automatic().Hides(party).Shows(matches);
        (script.bg3_SolvingTwoManager, script.bg3_SolvingOneManager) = (vegetables.Board, counted.Board);

        var toLaboratory = corridor.Way("into the laboratory", laboratory, 1480, 280, 220, 560).Hidden();
        var door = ZoomShot(17, corridor.Area("laboratory's door", 1480, 280, 220, 560), Blank.View("laboratory-door-view"));
        StepsIn(14, door).Drop(Card, Blank.Part("slot")).Says(Line(4)).Hides(door).Shows(toLaboratory).ThenCloses();

        var cupboard = ZoomShot(19, Late(corridor).Area("broom cupboard", 1200, 250, 180, 580), Blank.View("broom-cupboard-view")).Stays();
        var knock = StepsIn(17, cupboard);
        var handle = cupboard.Collectable(Handle, Blank.Part("handle", 500, 700)).Hidden();
        cupboard.Area("Dorric behind it", 300, 100, 660, 500).Talks().Says(Line(62)).Refuses(Line(62));
        var narrow = cupboard.Part(Blank.Part("narrow-door", 300, 100, 660, 500));
        cupboard.Greets(Line(70), of: narrow);
        knock.Click(narrow).Hides(narrow).Shows(handle).Started.Says(Line(25));
        script.afterVelmiraDadReleased.Hides(cupboard).Shows(corridor.Part(Blank.Part("brooms-only", 1200, 250, 180, 580)).Says(Line(66)).Hidden());
    }

    private void CorridorItems()
    {
        Item(Matches, Blank.Icon("Matches"));
        Item(Handle, Blank.Icon("Handle"));
        Item(Menu, Blank.Icon("Menu"));
        Item(OtherHalf, Blank.Icon("OtherHalf"));
        Item(Card, Blank.Icon("Card"));
    }
}
