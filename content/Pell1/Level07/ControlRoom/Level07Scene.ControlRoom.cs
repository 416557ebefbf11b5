/*
 * Builds the control room by calling one method for each of its puzzles, and ties the player's
 * choice between the shaft and the ward door to what can be touched. Control lays out the plain
 * spots first and the puzzles after them, because several share a place and the plain answer is
 * left when the puzzle's spot is hidden. Undecided then swaps whole groups of spots as the script
 * reports the log-in and the choice. The fields hand things from the method that makes them to
 * those that use them later, so the order of calls in Control matters.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common;
using Pell_Common.LevelKit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

// The control room: a recorder, a computer, and two ways into the ward: through an air shaft, or past a door that looks.
public sealed partial class Level07Scene
{
    /// <summary>
    /// Several methods put spots on these places, one over another. Sharing the rectangles keeps
    /// each answer exactly where the one before it was.
    /// </summary>
    private static readonly SKRectI ShaftPlace = ControlRoom.Lens.On(1116, 660, 168, 142),
        DoorPlace = ControlRoom.Lens.On(1546, 262, 206, 600), LockerPlace = ControlRoom.Lens.On(1300, 310, 186, 510),
        TerminalPlace = ControlRoom.Lens.On(462, 430, 106, 290);

    private Thing dormice = null!, think = null!, intoWard = null!, soupList = null!, songSheet = null!;
    private Solving computerLock = null!, clipsLock = null!, lockerLock = null!, caseLock = null!;
    private DynamicGameplayManager choice = null!;

    /// <summary>All that belongs to the long way alone. It is there once that was chosen.</summary>
    private Place longWay = null!;

    private void Control()
    {
        Dust(control, 300, 200, 1200, 600);
        control.Area("monitors", ControlRoom.Lens.On(586, 180, 724, 262)).Says(Line(31));
        control.Area("shut door behind her", 0, 900, 1920, 180).Says(Line(34));
        control.Area("waste bin", ControlRoom.Lens.On(758, 894, 60, 62)).Says("Pell_L7_Bin");
        control.Area("desk drawers", ControlRoom.Lens.On(582, 800, 142, 166)).AlsoTouchedAt(ControlRoom.Lens.On(946, 800, 150, 166))
            .Says("Pell_L7_DeskDrawers");
        control.Area("swivel chair", ControlRoom.Lens.On(334, 824, 174, 200)).Says("Pell_L7_SwivelChair").Sounds(HouseSounds.GearTurns);
        TapDecoration(control.Part(ControlRoom.TelephoneFar).Says(Line(30)), ShakeEffect.ShakeScale, HouseSounds.Cloth);
        TapDecoration(control.Part(ControlRoom.Headphones).Says("Pell_L7_Headphones"), ShakeEffect.ShakeRotation,
            HouseSounds.Cloth);
        SleepRecorderOnDesk();
        Computer();
        // These three are the answers that remain when the shaft, the reader and the locker have
        // nothing more to offer. They are laid before the spots that cover them.
        control.Area("shaft, not taken", ShaftPlace).Says(Line(10));
        control.Area("terminal, done", TerminalPlace).Says("Pell_L7_TerminalDone");
        control.Area("empty locker", LockerPlace).Says("Pell_L7_LockerEmpty");
        AirShaft();
        CrawlPastTheEye();
        AtHighShelf();
        Locker();
        // Made and hidden before WardDoor and ChairAndCase put their spots into it; either would
        // fail on null if it ran earlier.
        longWay = control.Group("past the door");
        longWay.Object.Hide();
        Terminal();
        WardDoor();
        SongCase();
        // Needs the choice that Computer has made, since its spots open that pop-up.
        Undecided();
        ChairAndCase();
        // Clues are joined last, when the locks and the steps exist. Step 21, made in Locker,
        // unfolds the song, which is the clue to the music case.
        lockerLock.Clue(Step(9, 0));
        caseLock.Clue(Step(21, 0));
    }

    /// <summary>Which way it will be, the player decides when he knows the plan of the house.</summary>
    private void Undecided()
    {
        var before = control.Group("before the plan is known");
        before.Area("ward door that looks", DoorPlace).Says("Pell_L7_EyeLooks", "Pell_L7_FirstThePlan");
        before.Area("grille that hums", ShaftPlace).Says("Pell_L7_ShaftWaits", "Pell_L7_FirstThePlan");
        before.Area("reader for two", TerminalPlace).Says("Pell_L7_TwoCards", "Pell_L7_ReaderSleeps");
        var choosing = control.Group("which way").Hidden();
        // After the log-in these places open the choice again, so a player who put it off needn't
        // go back to the screen. An item dropped there gets a refusal instead.
        foreach (var (name, place) in new[] { ("ward door", DoorPlace), ("shaft", ShaftPlace), ("reader", TerminalPlace) })
        {
            var perhaps = choosing.Area($"{name}, perhaps", place);
            perhaps.Clicked.Calls(choice.ShowDynamicGameplayPopUp);
            perhaps.Object.Add<DropRefusal>().Text = "Pell_L7_DoorOrShaft";
        }
        var notTaken = control.Group("not on the way through the shaft").Hidden();
        // The shaft is missing here because it is the way that was taken, and AirShaft shows its
        // own spot for it.
        foreach (var (name, place) in new[] { ("ward door", DoorPlace), ("reader", TerminalPlace) })
            notTaken.Area($"{name}, not taken", place).Says(Line(10));
        script.LoggedIn.Hides(before).Shows(choosing);
        // Both earlier groups are hidden, so it doesn't matter which of them is showing when the
        // choice is made.
        script.DoorChosen.Hides(before, choosing).Shows(longWay);
        script.ShaftChosen.Hides(before, choosing).Shows(notTaken);
    }

    /// <summary>They stand about, and can be taken at any time. Who crawls through the shaft leaves them here.</summary>
    private void ChairAndCase()
    {
        // The case blocks the door only on the long way, while the chair blocks the locker on
        // both. Taking the thing removes its answer and frees the spot below.
        var (inTheWay, onTheLocker) = (longWay.Area("case before the door", DoorPlace).Says(Line(12)),
            control.Area("chair on the locker", LockerPlace).Says(Line(11)));
        control.Collectable(FoldingChair, ControlRoom.ChairOnTheLocker).Hides(onTheLocker);
        control.Collectable(MusicCase, ControlRoom.CaseBeforeTheDoor).Hides(inTheWay);
    }
}
