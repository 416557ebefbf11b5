using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level25;

// The expedition store, where a small girl once packed herself, and the control room, which has waited for her thumb.
public sealed partial class Level25Scene
{
    private Solving chapters = null!, likes = null!;

    private void Store()
    {
        store.Area("four cups", 700, 330, 200, 180).Says(Line(34));
        ZoomShot(22, store.Area("largest trunk", 330, 520, 300, 320), Blank.View("trunk-view")).Collectable(Strap, Blank.Part("strap"));
        var trunk = ZoomShot(23, store.Area("small trunk", 680, 700, 220, 180), Blank.View("small-trunk-view")).Greets(Line(32));
        var blanket = trunk.Part(Blank.Part("blanket"));
        StepsIn(22, trunk).Click(blanket).Hides(blanket).Shows(trunk.Collectable(Book, Blank.Part("book", 800)).Hidden());
        var book = InnerPanel(3, Book, Blank.View("book-panel"));
        book.Opened.Calls(script.Solving3Clue);
        book.Opened.Says(Line(33));

        var waits = store.Area("lift that waits", 1340, 260, 280, 600).Says(Line(31));
        var lift = LeadsOn(store.Area("lift", 1340, 260, 280, 600).Hidden(), 0, to: control);
        lift.Clicked.Calls(script.bg3bg4);
        var winch = ZoomShot(26, store.Area("winch", 980, 380, 280, 420), Blank.View("winch-view"));
        var run = StepsIn(15, winch);
        var wheel = winch.Over(Blank.Part("bare-wheel")).Hidden();
        var start = winch.Part(Blank.Part("start", 800)).Hidden();
        (chapters, script.Bg_3NumSolving) = Lock(4, winch, new ChaptersKeypad(), "Chapters", script.NumSolvingBg_3Completed);
        run.Automatic().Hides(chapters).Shows(wheel);
        run.Drop(Strap, wheel).Says(Line(30)).SaysFirst(Line(66)).Shows(start);
        run.Click(start).Hides(winch, waits).Shows(lift).ThenCloses().Completed.Says(Line(29));
    }

    private void ControlRoom()
    {
        ZoomShot(28, control.Area("card on the wall", 380, 220, 130, 150), Blank.View("octopus-card-view")).Opened.Calls(script.OctopusLikes);
        ZoomShot(29, control.Area("drawer with folders", 380, 640, 170, 220), Blank.View("bird-folder-view")).Opened.Calls(script.BirdLikes);
        control.Collectable(Notes, Blank.Part("notes", 600, 780, 130, 100));
        InnerPanel(4, Notes, Blank.View("notes-panel")).Opened.Calls(script.GorillaLikes);

        control.Collectable(RedBox, Blank.Part("red-box", 560, 300, 130, 150)).Taken.Says(Line(40));
        var box = Container(9, RedBox, Blank.View("red-box-panel"));
        var gun = Empties(RedBox, box.Collectable(EmptyGun, Blank.Part("flare-gun")).Hidden());
        (likes, script.Bg_4NumSolving) = Lock(5, box, new LikesKeypad(), "Likes", script.NumSolvingBg_4Completed);
        likes.Lacks("Pell_L25_NoLikes", "Pell_L25_NoLikes_2", "Pell_L25_NoLikes_3");
        StepsIn(42, box).Automatic().Hides(likes).Shows(gun);

        control.Collectable(Cake, Blank.Part("cake", 1090, 580, 150, 130)).Taken.Says(Line(39));
        ZoomShot(31, control.Area("glass dome", 740, 560, 120, 170), Blank.View("dome-view")).Collectable(Thumbprint, Blank.Part("drawing")).Taken.Says(Line(36));

        // Nobody else's finger wakes the desk.
        var toCliff = control.Way("out to the cliff", cliff, 1520, 300, 200, 560).Hidden();
        toCliff.Clicked.Calls(script.MeetMaltrave);
        var mist = control.Area("mist", 720, 160, 560, 330).Says(Line(38)).Hidden();
        var shut = control.Area("shut window", 720, 160, 560, 330).Says(Line(56));
        var asleep = control.Area("lever that sleeps", 1330, 420, 130, 330).Says(Line(67));
        var lever = control.Area("lever with a sun", 1330, 420, 130, 330).Hidden();
        var plate = ZoomShot(32, control.Area("finger plate", 900, 600, 140, 130), Blank.View("plate-view"));
        StepsIn(30, plate).Drop(Thumbprint, Blank.Part("glass")).Says(Line(35)).Hides(plate, asleep).Shows(lever).ThenCloses().Completed.Says(Line(37));
        var rise = StepsOn(31, control.Group("window")).Click(lever).Hides(lever, shut).Shows(mist, toCliff);
        rise.Completed.Says(Line(38));
        rise.Completed.Calls(script.ShowTask3Completed);
    }

    private void UpstairsItems()
    {
        Item(Notes, Blank.Icon("Notes"));
        Item(Strap, Blank.Icon("Strap"));
        Item(EmptyGun, Blank.Icon("EmptyGun"));
        Item(Book, Blank.Icon("Book"));
        Item(Thumbprint, Blank.Icon("Thumbprint"));
        Item(Cake, Blank.Icon("Cake"));
        Item(RedBox, Blank.Icon("RedBox"));
    }
}
