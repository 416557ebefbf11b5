/*
 * Builds what belongs to others: coat, drawer, locker, fire axe, and the laptop with its riddle.
 * The script's IssolvingNotComplete swaps a polite refusal for the thing itself, while
 * WasRightAtOnce lays a farewell over the place. One find leads to the next: the coat gives the
 * key to the drawer with the pen drive, the axe splits the locker with the laptop, and drive and
 * laptop together lead to the answer. Build must have set script, engineRoom and cabin before
 * OtherPeoplesPockets runs.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level05;

// What a guest only touches when a door has asked him a question.
public sealed partial class Level05Scene
{
    /// <summary>
    /// Both fields stay empty until DentedLaptop fills them, whatever null! tells the compiler, so
    /// steps earlier in Build can't use them.
    /// </summary>
    private Thing screen = null!;
    private Solving keys = null!;

    private void OtherPeoplesPockets()
    {
        var coat = ZoomShot(31, Private(cabin, "coat", 24, 98, 968, 262, 136, 300), Level05Paintings.GuestCoat);
        coat.Greets(Line(35));
        coat.Collectable(SmallKey, Level05Paintings.GuestCoatKey).Taken.Calls(script.OnKeyCollect);
        DeskDrawer();
        Locker();
        var axe = engineRoom.Collectable(FireAxe, Level05Paintings.FireAxe).Hidden();
        axe.Taken.Calls(Hub.ShowAlphaText, Line(28));
        // The axe that only answers and the axe that can be taken share one painting, so the swap
        // changes what a click does and not the look. Private won't do here: it returns a bare
        // area, not a collectable.
        script.IssolvingNotComplete.Hides(engineRoom.Part(Level05Paintings.FireAxe).Says(Line(27))).Shows(axe);
        StaysPrivate(engineRoom, "fire axe", 101, Level05Paintings.FireAxe.Area);
        ZoomShot(34, cabin.Area("map of journeys", 684, 214, 246, 170), Level05Paintings.JourneyMap).Opened.Calls(script.CuboardClueView).Calls(script.LapClue);
        DentedLaptop();
    }

    /// <summary>What belongs to others answers with good manners, until a door has asked.</summary>
    /// <param name="farewell">Said when the door has opened without a question.</param>
    private Thing Private(Background room, string name, int manners, int farewell, int x, int y, int width, int height)
    {
        var thing = room.Area(name, x, y, width, height).Hidden();
        script.IssolvingNotComplete.Hides(room.Area($"somebody's {name}", x, y, width, height).Says(Line(manners))).Shows(thing);
        StaysPrivate(room, name, farewell, SKRectI.Create(x, y, width, height));
        return thing;
    }

    private void StaysPrivate(Background room, string name, int farewell, SKRectI place) =>
        script.WasRightAtOnce.Shows(room.Area($"{name}, for good", place).Says(Line(farewell)).Hidden());

    private void DeskDrawer()
    {
        var drawer = ZoomShot(32, Private(cabin, "desk drawer", 25, 99, 676, 662, 84, 130), Level05Paintings.GuestDrawer);
        var unlock = Sequence(32, drawer);
        var drive = drawer.Collectable(PenDrive, Level05Paintings.GuestDrawerDrive).Hidden();
        drive.Taken.Calls(script.OnpendriveCollect);
        var front = drawer.Part(Level05Paintings.GuestDrawerFront);
        // The clip shows the drive's holder while the front vanishes, so the drawer isn't seen
        // empty. Hides and Shows then name the state that remains.
        unlock.Drop(SmallKey, SKRectI.Create(480, 200, 300, 280)).Says(Line(56)).Sounds(HouseSounds.DrawerOpen).Plays(0.9f, clip => clip.Show(drive.Holder.Object).Vanish(front, 0.3f)).Hides(front).Shows(drive);
    }

    private void Locker()
    {
        var locker = ZoomShot(33, Private(cabin, "sealed locker", 26, 100, 424, 626, 206, 164), Level05Paintings.Locker);
        var split = Sequence(33, locker);
        // The same boards as seen from the cabin. They go together with those in the close-up, or
        // the room would still show a nailed locker after the axe.
        var nailed = cabin.Part(Level05Paintings.BoardsOnTheLocker);
        var laptop = locker.Collectable(Laptop, Level05Paintings.LockerLaptop).Hidden();
        laptop.Taken.Calls(script.CuboardOnCompleted);
        var boards = locker.Part(Level05Paintings.LockerBoards);
        split.Drop(FireAxe, Level05Paintings.LockerBoards).Says(Line(36)).Sounds(ShipSounds.BoardsSplit).Plays(0.9f, clip => clip.Show(laptop.Holder.Object).Vanish(boards, 0.3f))
            .Hides(boards, nailed).Shows(laptop).Started.Calls(script.Axedargcompleted);
    }

    /// <summary>It can write an answer on a pen drive, if somebody tells it where the ship has been.</summary>
    private void DentedLaptop()
    {
        var desktop = Container(3, Laptop, Level05Paintings.Velvet);
        var dark = desktop.Area("dark screen and keys", 60, 50, 1140, 770).Says(Line(94));
        // Takes over from the dark area once the drive is in, but only from y 600 down: both end
        // at 820, and the screen above is left free for its own click.
        var crumbs = desktop.Area("keys", 60, 600, 1140, 220).Says(Line(95)).Hidden();
        var use = Sequence(27, desktop);
        desktop.Part(Level05Paintings.LaptopPanelLaptop);
        var drive = desktop.Part(Level05Paintings.LaptopPanelDrive).Hidden();
        var answer = Empties(Laptop, desktop.Collectable(Answer, Level05Paintings.LaptopPanelAnswer).Hidden());
        answer.Taken.Calls(script.updatependrive);
        screen = desktop.Part(Level05Paintings.LaptopPanelScreen).Hidden();
        use.Drop(PenDrive, SKRectI.Create(20, 640, 260, 170)).Later().Says(Line(32)).Sounds(HouseSounds.LockNotch).Plays(0.8f, clip => clip.Appear(drive, until: 0.3f).Appear(screen, 0.4f))
            .Hides(dark).Shows(drive, screen, crumbs).Started.Calls(script.pendrivenormaldrag);
        // The second step of the sequence, so it comes after the drive. It hides the screen again,
        // and with it the way into the panel of places.
        use.Automatic().Sounds(InterfaceSounds.SwitchUp).Plays(0.8f, clip => clip.Appear(answer, 0.3f)).Hides(screen, drive).Shows(answer);

        var places = InnerPanel(4, screen, Level05Paintings.Velvet);
        places.Record.InnerPanelHintID = 86;
        var board = new PlacesBoard();
        keys = Riddle(6, places, board).Tips(8, 5);
        keys.Manager.OnSolvingPaidHint.Calls(script.dynamicsolvingpannel);
        keys.Manager.OnSolvingCompleted.Calls(script.Dynamic_SolvingOnComplete);
        keys.Manager.CanShowSolvingCanvas = true;       // who knows the journey needs no map
        places.Opened.Calls(script.AskForTheJourney);
        script.solvingBTN = screen.Object;
        board.Board.Refused.Calls(Hub.ShowAlphaText, Line(90));
        script.DYsolvinghintpanel = board.SideHint;
    }
}
