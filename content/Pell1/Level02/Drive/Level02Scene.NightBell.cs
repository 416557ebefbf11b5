/*
 * Wires the puzzle of the night bell as chains of steps, where finishing one hides and shows the
 * things that the next one needs. NightBell builds the close-up and hands its parts to the
 * helpers: Batteries gives back the steps that open and close the battery box, PhoneLock puts the
 * pattern riddle behind the window, and PlanOfTheGarage prepares the view that follows. Several
 * objects are also handed to script, which gets calls as steps start or complete. The garage must
 * be set before NightBell runs, because the plan's step refers to it.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level02;

// The night bell: without power it takes no ticket, and without a ticket it rings for nobody.
public sealed partial class Level02Scene
{
    private Thing bookPage = null!;
    private Solving pattern = null!;
    private InnerPanel phoneScreen = null!;
    private Step wayIsKnown = null!;

    private void NightBell()
    {
        var lampInRoom = drive.Part(Level02Paintings.DriveLamp).Hidden();
        var bell = ZoomShot(9, drive.Area("night bell", 1318, 460, 92, 264), CloseUps.NightBell.Ground);
        var steps = Sequence(5, bell);
        var asleep = bell.Part(CloseUps.NightBell.Phone);
        // The woken telephone exists twice with the same painting: as a plain picture behind the
        // pane, and as the thing to collect. The last step swaps them, so it can't be taken while
        // the pane is still there.
        var awake = bell.Part(CloseUps.NightBell.Awake).Hidden();
        var phone = bell.Collectable(Phone, CloseUps.NightBell.Awake).Hidden();
        phone.Taken.Calls(script.AfterMoblieCollected);
        var pane = bell.Part(CloseUps.NightBell.Pane).Says(Line(63));
        var window = bell.Area("window", 700, 90, 340, 470).Hidden();
        var ticket = bell.Part(CloseUps.NightBell.Ticket).Hidden();
        bell.Part(CloseUps.NightBell.Slot);
        bell.Part(CloseUps.NightBell.Button);
        var rings = bell.Over(CloseUps.NightBell.Button).Hidden();
        // Three areas answer for the front, by state: dead until the battery box is opened,
        // unfinished while it is open, and waits until the ticket is in. The button's own area
        // appears with the ticket.
        var waits = bell.Area("front without a ticket", 210, 370, 410, 190).Says(Line(9));
        var dead = bell.Area("dead front", 210, 90, 410, 470).Says(Line(8));
        var unfinished = bell.Area("front with its foot open", 210, 90, 410, 470).Says(Line(64)).Hidden();
        var lamp = bell.Part(CloseUps.NightBell.Lamp).Hidden();
        var lid = ZoomShot(6, bell.Area("battery lid", 430, 680, 400, 170), BatteryBox.Ground);
        var screw = bell.Part(CloseUps.NightBell.Screw);

        // The ticket fades in and out within the clip, so it needs no Shows or Hides of its own.
        steps.Drop(Ticket, CloseUps.NightBell.Slot).Later().Says(Line(9)).SaysFirst(Line(8)).Refuses(Refusal(3)).Sounds(HouseSounds.Paper)
            .Plays(0.8f, clip => clip.Appear(ticket, until: 0.2f).Vanish(ticket, 0.4f)).Hides(waits).Shows(rings);
        // The two telephones cross-fade from 1.2 seconds on. The window is shown at the end, which
        // gives access to the pattern lock.
        steps.Click(rings).Sounds(HouseSounds.Telephone)
            .Plays(2, clip => clip.Vanish(asleep, 1.2f, 1.5f).Appear(awake, 1.2f, 1.6f)).Hides(rings, asleep).Shows(awake, window).Completed.Calls(Hub.ShowAlphaText, Line(12));
        steps.Automatic().Sounds(HouseSounds.LockOpens).Plays(0.9f, clip => clip.Show(phone.Holder.Object).Vanish(pane)).Hides(window, pane, awake).Shows(phone);
        script.M_1SolvingobjectsToDeactivate = [window.Object];

        var (opened, closed) = Batteries(lid);
        // The screw seen from the bell follows the box: gone once its first step is done, back
        // when the last has tightened it. Both lamps, near and in the room, light up at that same
        // moment.
        opened.Hides(screw, dead).Shows(unfinished);
        closed.Hides(unfinished).Shows(screw, lamp, lampInRoom);
        PhoneLock(window);
        PlanOfTheGarage();
    }

    /// <summary>Returns the first step, which opens the box, and the last one.</summary>
    private (Step Opened, Step Closed) Batteries(ZoomShot box)
    {
        // The steps are declared in playing order: unscrew, lift the lid, fill the holes, shut,
        // screw tight. With inOrder set, moving a declaration changes the puzzle.
        var steps = Sequence(3, box, inOrder: true);
        // ToList matters: the query adds parts to the box as it runs, and without the list each
        // later use would add them again.
        var batteries = BatteryBox.Holes.Select((hole, i) =>
        {
            box.Part(hole);
            return box.Part(BatteryBox.Batteries[i]).Hidden();
        }).ToList();
        var aside = box.Part(BatteryBox.LidAside).Hidden();
        var lid = box.Part(BatteryBox.Lid);
        var screw = box.Part(BatteryBox.Screw);
        var (lifts, shuts) = (box.Over(BatteryBox.Lid).Hidden(), box.Over(BatteryBox.LidAside).Hidden());

        var opens = steps.Drop(Screwdriver, BatteryBox.Screw).Says(Line(10)).Sounds(HouseSounds.GearTurns)
            .Plays(0.9f, clip => clip.Spin(screw.Object, -540, 0, 0.7f).Vanish(screw, 0.6f)).Hides(screw).Shows(lifts);
        opens.Started.Calls(Hub.AddCustomStringToSaveData, "ScrewDriverDrop");
        var lifted = steps.Click(lifts).Sounds(HouseSounds.MetalClang).Plays(0.5f, clip => clip.Vanish(lid).Appear(aside)).Hides(lifts, lid).Shows(aside);
        for (var i = 0; i < batteries.Count; i++)
        {
            // A fresh local for each turn, because the clip's lambda captures it. It would
            // otherwise share i, which stands at batteries.Count once the loop is over.
            var battery = batteries[i];
            var hole = Waits(steps.Drop(Battery, BatteryBox.Holes[i]).Says(Line(11)).Sounds(HouseSounds.LockNotch).Plays(0.4f, clip => clip.Appear(battery)));
            hole.Hides(hole).Shows(battery).Started.Calls(Hub.AddCustomStringToSaveData, $"BatteryDrop{i + 1}").Calls(script.BatteryPlacement);
            hole.Completed.Calls(script.NextBattery);
            lifted.Shows(hole);
        }
        // No step here shows this area; its object goes to script instead.
        script.BatteryPannelcloseButton = shuts.Object;
        var closed = steps.Click(shuts).Sounds(HouseSounds.DrawerShut).Plays(0.5f, clip => clip.Vanish(aside).Appear(lid)).Hides(shuts, aside).Shows(lid);
        closed.Completed.Calls(Hub.ShowAlphaText, Line(66));
        // Uses the same tool and place as the first step, so it stays hidden until the lid is
        // shut. The screw turns 540 degrees, the reverse of its way out.
        var tight = Waits(steps.Drop(Screwdriver, BatteryBox.Screw).Says(Line(66)).Sounds(HouseSounds.GearTurns).Plays(1, clip => clip.Appear(screw, until: 0.2f).Spin(screw.Object, 540, 0.2f)));
        closed.Shows(tight);
        tight.Hides(tight, box).Shows(screw).Completed.Calls(script.AfterScrewTied);
        return (opens, tight);
    }

    /// <summary>The place of a step is hidden until the one before shows it.</summary>
    private static Step Waits(Step step)
    {
        step.Thing.Hidden();
        return step;
    }

    private void PhoneLock(Thing window)
    {
        phoneScreen = InnerPanel(4, window, PhoneScreen.Ground);
        var bandage = new BandageLine();
        pattern = Riddle(3, phoneScreen, bandage, tips: 2);
        bandage.Board.Undone.Calls(Hub.ShowAlphaText, Line(78));
        pattern.Manager.OnSolvingCompleted.Calls(script.MoblieSolving_1);
        // Lies over the phone's screen and answers that the pattern is unknown. Script receives it
        // as PatternCover, together with the riddle's manager.
        var unknown = phoneScreen.Area("unknown pattern", 230, 26, 800, 808).Says(Line(13));
        (script.MobileSolving1, script.PatternCover) = (pattern.Manager, unknown.Object);

        var book = InnerPanel(5, Bandages, BandageBookPanel.Ground);
        var page = book.Part(BandageBookPanel.Page).Hidden();
        bookPage = book.Part(BandageBookPanel.Cover).Sounds(InterfaceSounds.PageTurn);
        var opens = book.Object.Add<Engine.Animator>();
        // Cover and page cross-fade; at 0.5 the cover is hidden outright, since a faded one would
        // still be there. The clip's name must match the one given to Play.
        opens.Clip("opens", 0.5f).Vanish(bookPage).Appear(page).Hide(bookPage.Object, at: 0.5f);
        bookPage.Clicked.Calls(opens.Play, "opens").Calls(script.BookOpened);
    }

    /// <summary>Opens by itself once the player has the telephone.</summary>
    private void PlanOfTheGarage()
    {
        var plan = ZoomShot(7, drive.Area("telephone in the hand", 1318, 460, 92, 264).Hidden(), GaragePlan.Ground);
        var steps = Sequence(4, plan);
        var dots = plan.Part(GaragePlan.Dots).Hidden();
        // The dots are complete after 1.2 of the 2.6 seconds, which leaves time to look before the
        // view closes.
        wayIsKnown = steps.Automatic().Plays(2.6f, clip => clip.Appear(dots, 0.4f, 1.2f)).Shows(dots).ThenCloses(0.3f).TellsOf(garage, Line(14));
    }
}
