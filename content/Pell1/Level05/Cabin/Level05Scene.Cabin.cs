using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;

namespace BrindleCove.Content.Pell1.Level05;

// The guest's cabin: a handbook, a cupboard full of spares, and a bed that makes itself.
public sealed partial class Level05Scene
{
    private Thing toEngineRoom = null!, search = null!, harbours = null!;
    private Solving cupboardLock = null!, strongboxLock = null!;

    private void Cabin()
    {
        cabin.Area("drawers without a lock", 876, 662, 84, 130).Says(Line(72));
        Dust(cabin, 400, 180, 900, 400);
        Handbook();
        var cord = ZoomShot(17, cabin.Area("desk", 690, 570, 180, 90), Level05Paintings.GuestDesk).Collectable(Cord, Level05Paintings.GuestDeskCord);
        cord.Taken.Calls(script.BG2CuboardClueViewed);      // its knots can be counted where it lies
        InnerPanel(5, Cord, Level05Paintings.Velvet).Part(Level05Paintings.CordPanelCord);
        Cupboard();
        Strongbox();
        InsideOfTheDoor();
        Bed();
    }

    private void Handbook()
    {
        var shelf = ZoomShot(16, cabin.Area("bookshelf", 424, 204, 206, 266), Level05Paintings.Handbook).Stays();      // it can be read again
        var read = Sequence(16, shelf);
        var pages = shelf.Part(Level05Paintings.HandbookPages).Hidden();
        var opener = shelf.Collectable(LetterOpener, Level05Paintings.HandbookOpener, uses: 2).Hidden();
        var book = shelf.Part(Level05Paintings.HandbookShut);
        var open = read.Click(book).Sounds(HouseSounds.Paper).Plays(0.7f, clip => clip.Vanish(book, until: 0.3f).Appear(pages, 0.2f).Appear(opener, 0.4f)).Hides(book).Shows(pages, opener);
        open.Started.Calls(script.BG2BookClue).Calls(script.bookclue);
        open.Completed.Calls(Hub.ShowAlphaText, Line(47));
    }

    private void Cupboard()
    {
        var cupboard = ZoomShot(11, cabin.Area("cupboard", 1172, 256, 198, 534), Level05Paintings.Cupboard);
        var open = Sequence(8, cupboard);
        search = cupboard.Area("heap of things", 80, 40, 1100, 780).Hidden();
        var doors = cupboard.Part(Level05Paintings.CupboardDoors);
        var beads = ZoomShot(12, cupboard.Area("bead lock", 400, 240, 460, 340), Level05Paintings.Cupboard);
        open.Automatic().Sounds(HouseSounds.DoorOpen).Plays(0.9f, clip => clip.Vanish(doors)).Hides(doors, beads).Shows(search);
        var keypad = new BeadKeypad();
        cupboardLock = Riddle(1, beads, keypad).Tips(-1, 0).Lacks(Line(40));
        cupboardLock.Manager.OnSolvingCompleted.Calls(script.Solving_2_OnComplete);
        script.baseNumberSolving1 = keypad.Board;
        (script.BG2SolvingBTN, script.hiddenggameobjopen) = (beads.Trigger.Object, search.Object);

        var spares = SpareEverything(search);
        spares.Completed.Calls(script.HIddenObjectCollected).Calls(script.hiddengameplaycomplt).Calls(script.hiddengameobjecthint);
        script.hiddengamemanager = spares.Manager;
    }

    private void Strongbox()
    {
        var strongbox = ZoomShot(10, cabin.Area("strongbox", 984, 666, 144, 124), Level05Paintings.Strongbox);
        var open = Sequence(11, strongbox);
        var (card, slide) = (strongbox.Collectable(Card, Level05Paintings.StrongboxCard).Hidden(), strongbox.Collectable(ShadowSlide, Level05Paintings.StrongboxSlide).Hidden());
        var door = strongbox.Part(Level05Paintings.StrongboxDoor);
        var plate = ZoomShot(13, strongbox.Area("sign lock", 330, 240, 600, 380), Level05Paintings.Strongbox);
        open.Automatic().Sounds(HouseSounds.LockOpens).Plays(0.9f, clip => clip.Show(card.Holder.Object).Show(slide.Holder.Object).Vanish(door)).Hides(door, plate).Shows(card, slide);
        var keypad = new SignKeypad();
        strongboxLock = Riddle(2, plate, keypad).Tips(-1, 1).Lacks("Pell_L5_NoCode");
        strongboxLock.Manager.OnSolvingCompleted.Calls(script.BG2_Box_solving_OnComplete);
        script.NumSolving1 = keypad.Board;
    }

    private void InsideOfTheDoor()
    {
        var door = ZoomShot(19, cabin.Area("cabin door from inside", 214, 340, 178, 450), Level05Paintings.NetOnDoor);
        LeadsOn(door.Way("back through the door", engineRoom, 80, 120, 400, 640), 0);
        toEngineRoom = LeadsOn(cabin.Way("into the engine room", engineRoom, 214, 340, 178, 450), 0).Hidden();
        door.Collectable(GlassBall, Level05Paintings.NetBall).Shows(toEngineRoom);
        door.Part(Level05Paintings.Net).Object.Require<Image>().TakesHits = false;
    }

    private void Bed()
    {
        var (down, up) = (cabin.Part(Level05Paintings.BedDown).Says(Line(73)), cabin.Part(Level05Paintings.BedUp).Hidden());
        var table = CourseTable();
        var ladder = cabin.Collectable(Ladder, Level05Paintings.Ladder).Hidden();
        ladder.Shows(table);

        var socket = ZoomShot(18, cabin.Area("socket of the bed", 1404, 438, 84, 84), Level05Paintings.BedSocket);
        var ball = socket.Part(Level05Paintings.BedSocketBall).Hidden();
        var fold = Sequence(20, socket).Drop(GlowingBall, Level05Paintings.BedSocketBall).Says(Line(20)).Sounds(ShipSounds.BedFolds).Plays(1.4f, clip => clip.Appear(ball, until: 0.3f))
            .Hides(socket, down).Shows(ball, up, ladder, cabin.Part(Level05Paintings.BallInItsSocket).Hidden()).ThenCloses();
        fold.Completed.Calls(Hub.ShowAlphaText, Line(48));
    }

    private ZoomShot CourseTable()
    {
        var table = ZoomShot(14, cabin.Area("course table", 1556, 340, 186, 300).Hidden(), Level05Paintings.CourseTable);
        var swing = Sequence(24, table);
        harbours = table.Area("harbours", 150, 80, 960, 700).Hidden();
        var lid = table.Part(Level05Paintings.CourseTableLid);
        var lamps = table.Area("two red lamps", 150, 80, 960, 700).Says(Line(21));
        var handle = table.Part(Level05Paintings.CourseTableHandle).Hidden();
        swing.Click(handle).Sounds(HouseSounds.GearTurns).Plays(0.9f, clip => clip.Vanish(lid).Vanish(handle)).Hides(lid, handle).Shows(harbours);
        (script.puzzlepannel, script.puzzlebtn, script.solvingopenbtn) = (lamps.Object, handle.Object, harbours.Object);
        var rails = new CourseBoard();
        var course = Puzzle(2, harbours, Level05Paintings.CourseTable, rails).Allows(40).Tips("Pell_L5_Hint_Course", "Pell_L5_Hint_Course_2");
        course.Manager.OnPuzzleCompleted.Calls(script.HCShooting);
        rails.Board.Stranded.Calls(course.Manager.CallForReset);
        return table;
    }
}
