using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level21;

// The cell: a key that sticks on the other side of the door, and a map that serves as a shoe.
public sealed partial class Level21Scene
{
    private void Cell()
    {
        ZoomShot(5, cell.Area("window", 760, 180, 330, 250), Blank.View("window-view")).Greets(Line(0)).Opened.Calls(script.eightsymbolsolvingClueViewed_1);
        var picture = ZoomShot(6, cell.Area("watercolour", 470, 300, 200, 160), Blank.View("watercolour-view")).Greets(Line(1));
        picture.Opened.Calls(script.eightsymbolsolvingClueViewed_2);
        picture.Area("sheet", 200, 100, 860, 660).Says(Line(2)).Refuses("Pell_L21_Wrong_0", Pencil);

        var bunk = ZoomShot(0, cell.Area("bunk", 300, 620, 420, 230), Blank.View("bunk-view"));
        var lift = StepsIn(0, bunk);
        Uncovers(lift, bunk, Blank.Part("pillow"), bunk.Collectable(Napkin, Blank.Part("napkin")).Hidden());

        var frame = ZoomShot(2, cell.Area("house rules", 1190, 260, 150, 200), Blank.View("house-rules-view"));
        var turn = StepsIn(1, frame);
        var pane = frame.Collectable(GlassPane, Blank.Part("pane")).Hidden();
        var nails = frame.Part(Blank.Part("bent-nails")).Hidden();
        var front = frame.Part(Blank.Part("front", 300, 100, 600, 600));
        frame.Greets(Line(3), of: front);
        turn.Click(front).Hides(front).Shows(nails).Started.Says(Line(4));
        turn.Click(nails).Hides(nails).Shows(pane);

        var leg = ZoomShot(3, cell.Area("table leg", 880, 740, 110, 150), Blank.View("table-leg-view")).Greets(Line(5));
        var raise = StepsIn(2, leg);
        Uncovers(raise, leg, Blank.Part("short-leg", 300, 100, 200, 500), leg.Collectable(Map, Blank.Part("folded-map")).Hidden());

        var glass = Container(9, GlassPane, Blank.View("glass-panel"));
        StepsIn(3, glass).Drop(Napkin, Blank.Part("bare-glass", 300, 200, 300, 300)).Says(Line(9)).Shows(Empties(GlassPane, glass.Collectable(Tray, Blank.Part("tray", 800)).Hidden()));
        MapOfTheCoast();
        TheKeyBehindTheDoor();
    }

    private void TheKeyBehindTheDoor()
    {
        var toGuardroom = cell.Way("to the guardroom", guardroom, 1420, 260, 250, 600).Hidden();
        var door = ZoomShot(7, cell.Area("door", 1420, 260, 250, 600), Blank.View("door-view")).Stays().Greets(Line(11));
        var open = StepsIn(5, door, inOrder: true);
        var (gap, keyhole) = (door.Spot("gap", 400, 700, 400, 120), door.Spot("keyhole", 500, 300, 200, 200));
        var key = door.Collectable(CellKey, Blank.Part("key-on-the-napkin", 500, 600)).Hidden();
        var corner = door.Part(Blank.Part("corner-of-the-napkin", 500, 700)).Hidden();
        open.Drop(Tray, gap).Says(Line(8)).Refuses(Line(9), GlassPane).Refuses("Pell_L21_Wrong_1", Napkin);
        open.Drop(Pencil, keyhole).Says(Line(12)).SaysFirst(Line(10)).Shows(corner);
        open.Click(corner).Hides(corner).Shows(key).Started.Says(Line(13));
        open.Drop(CellKey, keyhole).Says(Line(11)).Hides(door).Shows(toGuardroom).ThenCloses().Started.Says(Line(14));
    }

    /// <summary>It has a pencil in its folds. On the shore the sun falls through it, and it can be turned over.</summary>
    private void MapOfTheCoast()
    {
        var sheet = InnerPanel(5, Map, Blank.View("map-panel"));
        var (unfold, look) = (StepsIn(22, sheet), StepsIn(23, sheet));
        var pencil = sheet.Collectable(Pencil, Blank.Part("pencil", 200, 600)).Hidden();
        pencil.Taken.Says(Line(6));
        var home = sheet.Part(Blank.Part("harbour-by-day", 300, 100, 700, 500)).Says(Line(69)).Hidden();
        var corner = sheet.Part(Blank.Part("corner", 900, 600)).Hidden();
        var sun = sheet.Group("sun");
        sun.Hidden();
        script.sunOnMap = sun.Object;
        var edge = sun.Part(Blank.Part("edge-before-the-sun", 600, 600));
        Uncovers(unfold, sheet, Blank.Part("folds", 200, 100, 800, 600), pencil);
        look.Click(edge).Hides(edge).Shows(corner).Started.Says(Line(48));
        var turned = look.Click(corner).Plays(8, clip => clip.Appear(home, 2, 6)).Hides(corner).Shows(home);
        turned.Started.Calls(script.Mapinner_Clueviewed);
        turned.Started.Says(Line(49));
        turned.Completed.Says(Line(50));
    }
}
