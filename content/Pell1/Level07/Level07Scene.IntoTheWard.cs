using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Pell1.Level07.Boards;
using BrindleCove.Content.Pell1.Level07.CloseUps;
using BrindleCove.Engine;
using Pell_Common.Pell_Level_7;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

// Two ways into the ward: through an air shaft, or past a door that looks at whoever comes.
public sealed partial class Level07Scene
{
    private static readonly SKRectI ShaftPlace = SKRectI.Create(1116, 660, 168, 142), DoorPlace = SKRectI.Create(1546, 262, 206, 600), LockerPlace = SKRectI.Create(1300, 310, 186, 510), TerminalPlace = SKRectI.Create(462, 430, 106, 290),
        CasePlace = SKRectI.Create(1550, 760, 200, 110);

    private Thing intoShaft = null!, intoWard = null!, soupList = null!, songSheet = null!;
    private Solving clipsLock = null!, lockerLock = null!, caseLock = null!;

    /// <summary>All that belongs to the long way. It is there once that was chosen.</summary>
    private Place longWay = null!;

    private void WaysIntoTheWard()
    {
        control.Area("shaft, not taken", ShaftPlace).Says(Line(10));
        control.Area("terminal, done", TerminalPlace).Says("Pell_L7_TerminalDone");
        control.Area("empty locker", LockerPlace).Says("Pell_L7_LockerEmpty");
        AirShaft();
        longWay = control.Group("past the door");
        longWay.Object.Hide();
        HighShelf();
        Terminal();
        Locker();
        WardDoor();
        SongCase();
        Undecided();
    }

    private void AirShaft()
    {
        var open = control.Part(Level07Paintings.ShaftOpen).Hidden();
        intoShaft = LeadsOn(control.Way("into the shaft", ward, ShaftPlace.Left, ShaftPlace.Top, ShaftPlace.Width, ShaftPlace.Height), 0).Hidden();
        intoShaft.Clicked.Calls(script.CrawlThroughTheShaft);
        var grille = ZoomShot(31, control.Area("air shaft", ShaftPlace).Hidden(), Level07Paintings.Grille);
        grille.Opened.Calls(Hub.ShowAlphaText, Line(35));
        clipsLock = Riddle(2, grille, new ClipsBoard(), tips: 4);
        clipsLock.Manager.CanShowSolvingCanvas = true;
        clipsLock.Object.GetBelow<L7_TriangleSelectSolving>(includeHidden: true)!.TooEarly.Calls(Hub.ShowAlphaText, "Pell_L7_ClipStays");
        clipsLock.Manager.OnSolvingCompleted.Calls(script.DynamicFalseBG2);
        script.ShaftChosen.Shows(grille);
        script.ShaftOpen.Hides(grille);
        var card = control.Part(Level07Paintings.CardOnTheDesk).Says("Pell_L7_CardStays").Hidden();
        var flap = Sequence(31, control.Group("flap of the shaft")).Automatic().Sounds(HouseSounds.MetalClang).Plays(0.7f, clip => clip.Appear(open).Appear(card)).Shows(open, intoShaft, card);
        flap.Started.Calls(Hub.InventoryObjectManager!.RemoveInventoryObject, PorterCard);
        flap.Completed.Calls(Hub.ShowAlphaText, "Pell_L7_CardStays");
    }

    private void HighShelf()
    {
        var shelfPlace = SKRectI.Create(214, 190, 226, 126);
        var standing = control.Part(Level07Paintings.ChairBelowTheShelf).Hidden();
        var shelf = ZoomShot(8, control.Area("high shelf", shelfPlace).Hidden(), Level07Paintings.HighShelf);
        shelf.Collectable(SecondCard, Level07Paintings.ShelfCard);
        shelf.Part(Level07Paintings.ShelfBox);
        var tooHigh = control.Area("too high", shelfPlace).Says(Line(7));
        var floor = longWay.Area("floor below the shelf", 214, 640, 240, 260);
        Sequence(10, floor).AlsoOn(tooHigh).Drop(FoldingChair).Says(Line(17)).Sounds(HouseSounds.Footstep1).Plays(0.5f, clip => clip.Appear(standing)).Hides(floor, tooHigh).Shows(standing, shelf);
    }

    private void Terminal()
    {
        var terminal = ZoomShot(7, longWay.Area("two slots", TerminalPlace), Level07Paintings.TwoSlots);
        var insert = Sequence(7, terminal);
        foreach (var (item, painting, slot, used) in new[] { (PorterCard, Level07Paintings.LeftCard, 0, (Action)script.Accesscard1BG2), (SecondCard, Level07Paintings.RightCard, 1, script.Accesscard2BG2) })
        {
            var card = terminal.Part(painting).Hidden();
            insert.Drop(item, TwoSlots.Slots[slot]).Says(Line(13)).Refuses("Pell_L7_OtherSlot", slot == 0 ? SecondCard : PorterCard).Sounds(HouseSounds.LockNotch).Plays(0.5f, clip => clip.Appear(card)).Shows(card).Started.Calls(used);
        }
        var ready = control.Part(Level07Paintings.SlotsReady).Hidden();
        var (drawer, list) = (control.Part(Level07Paintings.DrawerOpen).Hidden(), control.Collectable(SoupList, Level07Paintings.SoupListInTheDrawer).Hidden());
        Sequence(32, control.Group("drawer")).Automatic().Sounds(HouseSounds.DrawerOpen).Plays(0.7f, clip => clip.Appear(drawer).Appear(list, 0.3f)).Hides(terminal).Shows(ready, drawer, list);

        var page = InnerPanel(1, SoupList, Level07Paintings.Velvet);
        page.Part(Level07Paintings.SoupStrokes);
        soupList = page.Part(Level07Paintings.SoupList).Touchable();
        Sequence(9, page).Click(soupList).Sounds(HouseSounds.Paper).Plays(0.4f, clip => clip.Vanish(soupList)).Hides(soupList).Started.Calls(script.ClueViewed1BG2);
    }

    private void Locker()
    {
        var (roomDoor, hangs, aside) = (control.Part(Level07Paintings.LockerOpen).Hidden(), control.Part(Level07Paintings.CoatInTheLocker).Hidden(), control.Part(Level07Paintings.CoatAside).Hidden());
        var view = ZoomShot(9, longWay.Area("locker", LockerPlace), Level07Paintings.Locker);
        var open = Sequence(8, view);
        var song = view.Collectable(SongSheet, Level07Paintings.LockerSong).Hidden();
        var handle = view.Collectable(Handle, Level07Paintings.LockerHandle).Hidden();
        song.Below(handle);
        var coat = view.Part(Level07Paintings.LockerCoat).Hidden();
        var door = view.Part(Level07Paintings.LockerDoor);
        var wheels = ZoomShot(10, view.Area("locker wheels", 340, 240, 600, 420), Level07Paintings.Locker);
        open.Automatic().Sounds(HouseSounds.DoorOpen).Plays(0.9f, clip => clip.Appear(coat, until: 0.1f).Vanish(door, 0.2f)).Hides(door, wheels).Shows(coat, roomDoor, hangs);
        open.Click(coat).Sounds(HouseSounds.Cloth).Plays(0.7f, clip => clip.Appear(song, until: 0.1f).Appear(handle, until: 0.1f).Move(coat.Object, coat.Object.Box!.Offset + new Vector2(420, 0), 0, 0.6f).Vanish(coat, 0.3f)).Hides(coat, hangs).Shows(handle, song, aside);
        wheels.Part(Level07Paintings.LockerDoor);
        var keypad = new FaceKeypad();
        lockerLock = Riddle(3, wheels, keypad, tips: 6).Lacks("Pell_L7_NoCode_Faces");
        keypad.Board.OnCompleted.Calls(script.Solving1CompletedBG2);
        script.Solving1BG2 = keypad.Board;

        var sheet = InnerPanel(5, SongSheet, Level07Paintings.Velvet);
        sheet.Part(Level07Paintings.SongOpen);
        songSheet = sheet.Part(Level07Paintings.SongFolded).Touchable();
        Sequence(21, sheet).Click(songSheet).Sounds(HouseSounds.Paper).Plays(0.4f, clip => clip.Vanish(songSheet)).Hides(songSheet).Started.Calls(script.BG2BoxSolvingClue);
    }

    private void SongCase()
    {
        var box = Container(2, MusicCase, Level07Paintings.Velvet);
        var lid = Sequence(11, box);
        box.Part(Level07Paintings.CaseOpen);
        var roll = Empties(MusicCase, box.Collectable(MusicRoll, Level07Paintings.CaseRoll).Hidden());
        var shut = box.Part(Level07Paintings.CaseLid);
        var wheels = InnerPanel(3, box.Area("wheels of the case", 300, 200, 660, 440), Level07Paintings.Velvet);
        lid.Automatic().Sounds(HouseSounds.LockOpens).Plays(0.9f, clip => clip.Appear(roll, until: 0.1f).Vanish(shut, 0.2f)).Hides(shut, wheels.Trigger!).Shows(roll);
        var keypad = new SongKeypad();
        caseLock = Riddle(4, wheels, keypad, tips: 8).Lacks("Pell_L7_NoCode_Song");
        keypad.Board.OnCompleted.Calls(script.BG2BoxSolvingCompleted);
        script.BoxSolving1BG2 = keypad.Board;
    }

    /// <summary>Only a lullaby shuts its eye.</summary>
    private void WardDoor()
    {
        var (asleep, open) = (control.Part(Level07Paintings.EyeAsleep).Hidden(), control.Part(Level07Paintings.WardDoorOpen).Hidden());
        intoWard = LeadsOn(control.Way("into the ward", ward, DoorPlace.Left, DoorPlace.Top, DoorPlace.Width, DoorPlace.Height), 0).Hidden();
        intoWard.Clicked.Calls(script.BG3ButtonClick);
        var door = ZoomShot(14, longWay.Area("ward door", DoorPlace), Level07Paintings.EyeDoor);
        door.Opened.Calls(Hub.ShowAlphaText, Line(14));
        var sing = Sequence(14, door, inOrder: true);
        var (wide, blinks, shut) = (door.Part(Level07Paintings.EyeOpen), door.Part(Level07Paintings.EyeBlinks).Hidden(), door.Part(Level07Paintings.EyeShut).Hidden());
        var (roll, handle, notes) = (door.Part(Level07Paintings.DoorRoll).Hidden(), door.Part(Level07Paintings.DoorHandle).Hidden(), door.Part(Level07Paintings.DoorNotes).Hidden());
        handle.Object.Box!.MovePivot(EyeDoor.HandleAxle(Level07Paintings.DoorHandle));
        var latch = door.Part(Level07Paintings.DoorLatch);
        var lift = door.Area("latch", 100, 570, 330, 240).Hidden();
        sing.Drop(MusicRoll, EyeDoor.Slot).Says(Line(15)).Refuses(Line(32), Handle).Sounds(HouseSounds.Paper).Plays(0.5f, clip => clip.Appear(roll)).Shows(roll);
        sing.Drop(Handle, EyeDoor.Axle).Says(Line(16)).SaysFirst(Line(32)).Sounds(HouseSounds.GearTurns).Plays(0.5f, clip => clip.Appear(handle)).Shows(handle);
        sing.Click(handle).Sounds(ClinicSounds.Lullaby).Hides(wide).Shows(shut, asleep, lift).Plays(8, clip =>
        {
            clip.Appear(notes, 0.2f, 0.8f).Vanish(notes, 7, 7.6f);
            var place = notes.Object.Box!.Offset;
            for (var i = 0; i < 7; i++)
                clip.Turn(handle.Object, -(i + 1) * 1440 / 7f, i, i + 1, Ease.Linear).Move(notes.Object, place + new Vector2(i % 2 * 30, i * 12), i, i + 1, Ease.InOutSine);
            clip.Show(blinks.Object).Fade(blinks.Object, 0, until: 0);
            foreach (var (from, until) in new[] { (1.6f, 2.1f), (3.2f, 3.9f), (4.8f, 6f) })       // slower each time
                clip.Fade(blinks.Object, 1, from, from + 0.15f).Fade(blinks.Object, 0, until, until + 0.15f);
            clip.Appear(shut, 6.1f, 6.6f).Vanish(wide, 6.3f, 6.6f);
        }).Completed.Calls(Hub.ShowAlphaText, "Pell_L7_EyeShut");
        sing.Click(lift).Sounds(HouseSounds.LockOpens).Plays(0.6f, clip => clip.Move(latch.Object, latch.Object.Box!.Offset + new Vector2(0, 60))).Hides(lift, door, asleep).Shows(intoWard, open).ThenCloses(0.5f);
    }

    /// <summary>Chair and music case stand about. Who takes the long way can take them, too.</summary>
    private void Undecided()
    {
        var (inTheWay, onTheLocker) = (longWay.Area("case before the door", DoorPlace).Says(Line(12)), longWay.Area("chair on the locker", LockerPlace).Says(Line(11)));
        var (chair, box) = (control.Part(Level07Paintings.ChairOnTheLocker), control.Part(Level07Paintings.CaseBeforeTheDoor));
        longWay.Collectable(FoldingChair, Level07Paintings.ChairOnTheLocker).Hides(onTheLocker);
        longWay.Collectable(MusicCase, Level07Paintings.CaseBeforeTheDoor).Hides(inTheWay);
        var before = control.Group("before the plan is known");
        before.Area("ward door that looks", DoorPlace).Says("Pell_L7_EyeLooks", "Pell_L7_FirstThePlan");
        before.Area("somebody's case", CasePlace).Says("Pell_L7_CaseWaits");
        before.Area("somebody's locker", LockerPlace).Says("Pell_L7_LockerWaits", "Pell_L7_FirstThePlan");
        before.Area("grille that hums", ShaftPlace).Says("Pell_L7_ShaftWaits", "Pell_L7_FirstThePlan");
        before.Area("reader for two", TerminalPlace).Says("Pell_L7_TwoCards", "Pell_L7_FirstThePlan");
        var choosing = control.Group("which way");
        choosing.Object.Hide();
        foreach (var (name, place) in new[] { ("ward door", DoorPlace), ("case", CasePlace), ("locker", LockerPlace), ("shaft", ShaftPlace), ("reader", TerminalPlace) })
            choosing.Area($"{name}, perhaps", place).Clicked.Calls(choice.ShowDynamicGameplayPopUp);
        script.LoggedIn.Hides(before).Shows(choosing);
        script.DoorChosen.Hides(before, choosing, chair, box).Shows(longWay);
        var notTaken = control.Group("not on the way through the shaft");
        notTaken.Object.Hide();
        foreach (var (name, place) in new[] { ("ward door", DoorPlace), ("locker", LockerPlace), ("reader", TerminalPlace) })
            notTaken.Area($"{name}, not taken", place).Says(Line(10));
        notTaken.Area("case, not taken", CasePlace).Says("Pell_L7_CaseWaits");
        script.ShaftChosen.Hides(before, choosing).Shows(notTaken);
    }
}
