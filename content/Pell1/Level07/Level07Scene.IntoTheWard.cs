using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Pell1.Level07.Boards;
using BrindleCove.Content.Pell1.Level07.CloseUps;
using BrindleCove.Engine;
using Pell_Common;
using Pell_Common.Pell_Level_7;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

// Two ways into the ward: through an air shaft, or past a door that looks at whoever comes.
public sealed partial class Level07Scene
{
    private static readonly SKRectI ShaftPlace = SKRectI.Create(1116, 660, 168, 142), DoorPlace = SKRectI.Create(1546, 262, 206, 600), LockerPlace = SKRectI.Create(1300, 310, 186, 510), TerminalPlace = SKRectI.Create(462, 430, 106, 290);

    private Thing intoWard = null!, soupList = null!, songSheet = null!;
    private Solving clipsLock = null!, lockerLock = null!, caseLock = null!;

    /// <summary>All that belongs to the long way alone. It is there once that was chosen.</summary>
    private Place longWay = null!;

    private void WaysIntoTheWard()
    {
        control.Area("shaft, not taken", ShaftPlace).Says(Line(10));
        control.Area("terminal, done", TerminalPlace).Says("Pell_L7_TerminalDone");
        control.Area("empty locker", LockerPlace).Says("Pell_L7_LockerEmpty");
        AirShaft();
        BehindTheEye();
        HighShelf();
        Locker();
        longWay = control.Group("past the door");
        longWay.Object.Hide();
        Terminal();
        WardDoor();
        SongCase();
        Undecided();
        ChairAndCase();
    }

    private void AirShaft()
    {
        var grille = ZoomShot(31, control.Area("air shaft", ShaftPlace).Hidden(), Level07Paintings.Grille);
        grille.Greets(Line(35));
        clipsLock = Riddle(2, grille, new ClipsBoard(), tips: 4);
        clipsLock.Manager.CanShowSolvingCanvas = true;
        clipsLock.Object.GetBelow<L7_TriangleSelectSolving>(includeHidden: true)!.TooEarly.Calls(Hub.ShowAlphaText, "Pell_L7_ClipStays");
        clipsLock.Manager.OnSolvingCompleted.Calls(script.DynamicFalseBG2);
        script.ShaftChosen.Shows(grille);
        script.ShaftOpen.Hides(grille);
    }

    /// <summary>Grandmother's footsteps: she crawls while it looks away. Whoever moves under its eye is only a draught.</summary>
    private void BehindTheEye()
    {
        var open = control.Part(Level07Paintings.ShaftOpen).Hidden();
        var shaft = ZoomShot(32, LeadsOn(control.Area("into the shaft", ShaftPlace), 0).Hidden(), Level07Paintings.BehindTheEye).Stays();
        shaft.Greets("Pell_L7_EyeFromBehind");
        var card = control.Part(Level07Paintings.CardOnTheDesk).Says("Pell_L7_CardStays").Hidden();
        var flap = Sequence(31, control.Group("flap of the shaft")).Automatic().Sounds(HouseSounds.MetalClang).Plays(0.7f, clip => clip.Appear(open).Appear(card)).Shows(open, shaft, card);
        flap.Started.Calls(Hub.InventoryObjectManager!.RemoveInventoryObject, PorterCard);
        flap.Completed.Calls(Hub.ShowAlphaText, "Pell_L7_CardStays");

        var crawl = Sequence(33, shaft, inOrder: true);
        var tube = shaft.Framed("tube");
        var (seams, watcher) = (tube.Part(Level07Paintings.SeamsOfTheShaft).Object, tube.Group("eye"));
        var eye = watcher.Object;
        eye.LocalScale = new(0.36f);
        var floor = SKRectI.Create(60, 110, 1140, 690);
        var ahead = Enumerable.Range(0, 3).Select(i => shaft.Area($"on, {i + 1}", floor)).ToArray();
        for (var i = 0; i < ahead.Length; i++)
        {
            var (from, size) = (eye.LocalScale.X * MathF.Pow(CloseUps.BehindTheEye.Nearer, i), eye.LocalScale.X * MathF.Pow(CloseUps.BehindTheEye.Nearer, i + 1));
            var step = crawl.Click(ahead[i]).Sounds(HouseSounds.Cloth).Hides(ahead[i]).Plays(0.9f, clip => clip
                .Scale(eye, from, until: 0).Scale(eye, i == 2 ? size * 2 : size, 0, 0.8f, Ease.InOutSine).At(0.35f, Sound(HouseSounds.Footstep1).Play)
                .Scale(seams, 1, until: 0).Scale(seams, CloseUps.BehindTheEye.Nearer, 0, 0.8f, Ease.InOutSine).Scale(seams, 1, 0.81f, 0.81f));
            if (i < 2)
                step.Shows(ahead[i + 1].Hidden());
            else
                step.Started.Calls(script.CrawlThroughTheShaft);
        }
        ItTurnsRound(watcher, shaft.Area("it looks", 30, 20, 1200, 820).Says("Pell_L7_ItLooks", "Pell_L7_ItLooks_2", "Pell_L7_ItLooks_3"));
    }

    /// <param name="seen">Lies over the way on as long as it looks.</param>
    private void ItTurnsRound(Place eye, Thing seen)
    {
        var (away, round) = (eye.Part(Level07Paintings.EyeLooksAway).Object, eye.Part(Level07Paintings.EyeLooksRound).Object);
        away.Box!.MovePivot(CloseUps.BehindTheEye.MiddleOf(Level07Paintings.EyeLooksAway));
        round.Box!.MovePivot(CloseUps.BehindTheEye.MiddleOf(Level07Paintings.EyeLooksRound));
        Vector2 wide = Vector2.One, thin = new(0.06f, 1);
        var turns = Always(eye, 5.6f).Hide(seen.Object).Show(seen.Object, 2.2f).Hide(seen.Object, 5.3f)
            .Fade(round, 0, until: 0).Scale(round, thin, until: 0).Fade(away, 1, until: 0).Scale(away, wide, until: 0);
        foreach (var (angle, until) in new[] { (0f, 2f), (7, 2.1f), (-6, 2.25f), (4, 2.4f), (0, 2.5f) })       // it has heard something
            turns.Turn(away, angle, until: until, ease: Ease.InOutSine);
        turns.At(2, Sound(HouseSounds.GearTurns).Play).Scale(away, thin, 2.5f, 2.7f, Ease.InQuad).Fade(away, 0, 2.7f, 2.7f).Fade(round, 1, 2.7f, 2.7f).Scale(round, wide, 2.7f, 2.95f)
            .Scale(round, new Vector2(1.06f), 3.6f, 3.8f).Scale(round, wide, 4.6f, 4.8f)
            .Scale(round, thin, 4.9f, 5.1f, Ease.InQuad).Fade(round, 0, 5.1f, 5.1f).Fade(away, 1, 5.1f, 5.1f).Scale(away, wide, 5.1f, 5.3f);
    }

    private void HighShelf()
    {
        var shelfPlace = SKRectI.Create(214, 190, 226, 126);
        var standing = control.Part(Level07Paintings.ChairBelowTheShelf).Hidden();
        var shelf = ZoomShot(8, control.Area("high shelf", shelfPlace).Hidden(), Level07Paintings.HighShelf);
        shelf.Collectable(SecondCard, Level07Paintings.ShelfCard);
        shelf.Part(Level07Paintings.ShelfBox);
        var tooHigh = control.Area("too high", shelfPlace).Says(Line(7));
        var floor = control.Area("floor below the shelf", 214, 740, 240, 160);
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
        var view = ZoomShot(9, control.Area("locker", LockerPlace), Level07Paintings.Locker);
        var open = Sequence(8, view);
        var song = view.Collectable(SongSheet, Level07Paintings.LockerSong).Hidden();
        var handle = view.Collectable(Handle, Level07Paintings.LockerHandle).Hidden();
        song.Below(handle);
        var (coat, pushed) = (view.Part(Level07Paintings.LockerCoat).Hidden(), view.Part(Level07Paintings.LockerCoatAside).Hidden());
        var door = view.Part(Level07Paintings.LockerDoor);
        var wheels = ZoomShot(10, view.Area("locker wheels", 340, 240, 600, 420), Level07Paintings.Locker);
        open.Automatic().Sounds(HouseSounds.DoorOpen).Plays(0.9f, clip => clip.Appear(coat, until: 0.1f).Vanish(door, 0.2f)).Hides(door, wheels).Shows(coat, roomDoor, hangs);
        open.Click(coat).Sounds(HouseSounds.Cloth).Plays(0.7f, clip => clip.Appear(song, until: 0.1f).Appear(handle, until: 0.1f)
            .Move(coat.Object, coat.Object.Box!.Offset + new Vector2(332, 0), 0, 0.6f).Scale(coat.Object, new Vector2(0.56f, 1), 0, 0.6f).Appear(pushed, 0.6f, 0.61f).Vanish(coat, 0.62f, 0.68f)).Hides(coat, hangs).Shows(handle, song, aside, pushed);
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
        var (open, asleep) = (control.Part(Level07Paintings.WardDoorOpen).Hidden(), control.Part(Level07Paintings.EyeAsleep).Hidden());
        asleep.Object.Box!.MovePivot(new(0.97f, 0.5f));       // its hinges
        intoWard = LeadsOn(control.Way("into the ward", ward, DoorPlace.Left, DoorPlace.Top, DoorPlace.Width, DoorPlace.Height), 0).Hidden();
        intoWard.Clicked.Calls(script.BG3ButtonClick);
        var door = ZoomShot(14, longWay.Area("ward door", DoorPlace), Level07Paintings.EyeDoor);
        door.Greets(Line(14));
        var sing = Sequence(14, door, inOrder: true);
        var (wide, shut) = (door.Part(Level07Paintings.EyeLids[0]), door.Part(Level07Paintings.EyeLids[^1]).Hidden());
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
            // The lid sinks, starts up, sinks deeper, and at last it only peeps once.
            foreach (var (from, until, first, last) in new[] { (1, 1.6f, 1, 3), (2.1f, 2.3f, 2, 0), (2.9f, 3.8f, 1, 5), (4.4f, 4.6f, 4, 2), (5, 6, 3, 7), (6.6f, 6.7f, 6, 5), (7, 7.5f, 6, 8) })
                for (var i = 0; i <= Math.Abs(last - first); i++)
                    clip.Exchange(wide.Object, Use(Level07Paintings.EyeLids[first + i * Math.Sign(last - first)]), from + (until - from) * i / Math.Abs(last - first));
        }).Completed.Calls(Hub.ShowAlphaText, "Pell_L7_EyeShut");
        sing.Click(lift).Sounds(HouseSounds.LockOpens).Plays(0.6f, clip => clip.Move(latch.Object, latch.Object.Box!.Offset + new Vector2(0, 60))).Hides(lift, door).ThenCloses(0.3f).Started.Calls(script.LiftTheLatch);
        Sequence(34, control.Group("ward door opens")).Automatic().Sounds(HouseSounds.DoorOpen).Plays(2, clip => clip
            .Appear(open, until: 0).Scale(asleep.Object, Vector2.One, until: 0.3f).Scale(asleep.Object, new Vector2(0.17f, 1), 0.3f, 1.7f, Ease.InOutSine).Vanish(asleep, 1.7f, 1.8f)).Hides(asleep).Shows(intoWard, open);
    }

    /// <summary>Which way it will be, the player decides when he knows the plan of the house.</summary>
    private void Undecided()
    {
        var before = control.Group("before the plan is known");
        before.Area("ward door that looks", DoorPlace).Says("Pell_L7_EyeLooks", "Pell_L7_FirstThePlan");
        before.Area("grille that hums", ShaftPlace).Says("Pell_L7_ShaftWaits", "Pell_L7_FirstThePlan");
        before.Area("reader for two", TerminalPlace).Says("Pell_L7_TwoCards", "Pell_L7_ReaderSleeps");
        var choosing = control.Group("which way");
        choosing.Object.Hide();
        foreach (var (name, place) in new[] { ("ward door", DoorPlace), ("shaft", ShaftPlace), ("reader", TerminalPlace) })
        {
            var perhaps = choosing.Area($"{name}, perhaps", place);
            perhaps.Clicked.Calls(choice.ShowDynamicGameplayPopUp);
            perhaps.Object.Add<DropRefusal>().Text = "Pell_L7_DoorOrShaft";
        }
        var notTaken = control.Group("not on the way through the shaft");
        notTaken.Object.Hide();
        foreach (var (name, place) in new[] { ("ward door", DoorPlace), ("reader", TerminalPlace) })
            notTaken.Area($"{name}, not taken", place).Says(Line(10));
        script.LoggedIn.Hides(before).Shows(choosing);
        script.DoorChosen.Hides(before, choosing).Shows(longWay);
        script.ShaftChosen.Hides(before, choosing).Shows(notTaken);
    }

    /// <summary>They stand about, and can be taken at any time. Who crawls through the shaft leaves them here.</summary>
    private void ChairAndCase()
    {
        var (inTheWay, onTheLocker) = (longWay.Area("case before the door", DoorPlace).Says(Line(12)), control.Area("chair on the locker", LockerPlace).Says(Line(11)));
        control.Collectable(FoldingChair, Level07Paintings.ChairOnTheLocker).Hides(onTheLocker);
        control.Collectable(MusicCase, Level07Paintings.CaseBeforeTheDoor).Hides(inTheWay);
    }
}
