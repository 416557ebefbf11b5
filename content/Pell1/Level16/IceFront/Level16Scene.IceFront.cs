using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level16;

// The ice front, at midnight: a red door, and nobody who opens it. Smoke would.
public sealed partial class Level16Scene
{
    private void IceFront()
    {
        front.Way("to the boiler hut", hut, 1540, 360, 190, 430);
        front.Area("letter box", 1035, 600, 70, 90).Says(Line(46));
        var window = ZoomShot(7, front.Area("dining-room window", 900, 400, 160, 130), Blank.View("window-view")).Greets(Line(1));
        var pane = window.Part(Blank.Part("pane"));
        StepsIn(1, window).Click(pane).Hides(pane).Started.Says(Line(2));

        Covered(0, front.Area("snowman", 720, 560, 140, 260), Battery, sequence: 2, "torch").Started.Says(Line(3));
        Holds(1, front.Area("washing line", 440, 360, 240, 190), LongJohns).Taken.Says(Line(4));
        Covered(2, front.Area("ice hole", 480, 820, 200, 120), Magnet, sequence: 3, "spoon").Started.Says(Line(5));
        front.Area("seal", 600, 760, 90, 60).Talks().Says(Line(48)).Refuses(Line(48));
        Holds(3, front.Area("sledge", 940, 820, 240, 130), Scraper);

        var pile = ZoomShot(4, front.Area("woodpile", 210, 600, 210, 200), Blank.View("woodpile-view")).Greets(Line(6));
        var chop = StepsIn(4, pile);
        var wood = pile.Collectable(WetWood, Blank.Part("wet-wood", 300)).Hidden();
        wood.Taken.Says(Line(7));
        var ice = pile.Part(Blank.Part("ice"));
        chop.Drop(IcePick, ice).Says(Line(6)).Refuses(Line(57), Scraper).Hides(ice).Shows(wood);
        RedDoor();
    }

    /// <summary>In case of smoke, everybody walks to the flagpole.</summary>
    private void RedDoor()
    {
        var door = front.Area("red door", 1130, 390, 170, 380).Says(Line(0)).Refuses(Line(0));
        var (enter, crew) = (front.Way("into the corridor", corridor, 1130, 390, 170, 380).Hidden(), front.Area("crew at the flagpole", 380, 150, 300, 170).Talks().Says(Line(47)).Refuses(Line(47)).Hidden());
        var hatch = ZoomShot(6, front.Area("wood hatch", 1350, 600, 120, 130), Blank.View("hatch-view")).Greets(Line(8)).Refuses(Line(8));
        StepsIn(7, hatch).Drop(WetWood, Blank.Part("chute")).Later().SaysFirst(Line(56)).Hides(hatch, door).Shows(enter, crew).ThenCloses().Started.Calls(script.Bg3EnterCut);
    }
}
