using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level02;

// The garage: a car without power, two locks with clues, and a machine that gives out number 48.
public sealed partial class Level02Scene
{
    private Thing carSeat = null!;
    private Solving toolboxCode = null!, drawerCode = null!;
    private Puzzle lamps = null!;

    private void Garage()
    {
        LeadsOn(garage.Way("to the drive", drive, 145, 280, 215, 610), 90).Sounds(HouseSounds.Footstep2);
        garage.Area("jars", 570, 325, 70, 80).Says(Line(57));
        ToolboxWithCode();
        DrawerWithCode();
        Radio();
        Machine();
        CarWithoutPower();
        garage.Collectable(Notepad, Level02Paintings.GarageNotepad);
        garage.Collectable(PencilCase, Level02Paintings.GaragePencilCase);
        garage.Area("hook of the cable", 1030, 230, 84, 84).Says(Line(80));
        garage.Collectable(Cable, Level02Paintings.GarageCable);
        garage.Area("film frame", 665, 190, 145, 140).Says(Line(62));
        garage.Collectable(XRay, Level02Paintings.GarageFilm);
        garage.Collectable(Torch, Level02Paintings.GarageTorch);
        NotTogether(Torch, Battery, Refusal(7));

        PencilsAndTweezers();
        RubbedNotepad();
        HandsOnTheFilm();
    }

    private void ToolboxWithCode()
    {
        var box = ZoomShot(14, garage.Area("toolbox", 394, 478, 134, 86), Toolbox.Ground);
        var steps = Sequence(8, box);
        var screwdriver = box.Collectable(Screwdriver, Toolbox.Screwdriver, uses: 2).Hidden();
        var lid = box.Part(Toolbox.Lid);
        var view = ZoomShot(15, box.Area("toolbox lock", 420, 356, 420, 290), ToolboxLock.Ground);
        steps.Automatic().Sounds(HouseSounds.DrawerOpen).Plays(0.8f, clip => clip.Show(screwdriver.Holder.Object).Vanish(lid)).Hides(view, lid).Shows(screwdriver);

        var keypad = new ToolboxKeypad();
        toolboxCode = Riddle(1, view, keypad).Tips(-1, 0).Lacks("Pell_L2_NoCode_Toolbox");
        toolboxCode.Manager.OnSolvingCompleted.Calls(script.ToolBoxSolvingCompleted);
        script.ToolBoxSolvingobjectsToDeactivate = [view.Trigger.Object];
        script.toolBoxSolving = keypad.Board;
    }

    private void DrawerWithCode()
    {
        var drawer = ZoomShot(18, garage.Area("drawer", 402, 606, 182, 74), BenchDrawer.Ground);
        var steps = Sequence(10, drawer);
        var rest = drawer.Area("what stays in the drawer", 120, 150, 1020, 520).Says(Line(68)).Hidden();
        var (first, second) = (drawer.Collectable(Battery, BenchDrawer.Battery1).Hidden(), drawer.Collectable(Battery, BenchDrawer.Battery2).Hidden());
        var front = drawer.Part(BenchDrawer.Front);
        var view = ZoomShot(19, drawer.Area("drawer lock", 420, 180, 420, 290), DrawerLock.Ground);
        steps.Automatic().Sounds(HouseSounds.DrawerOpen)
            .Plays(0.8f, clip => clip.Show(first.Holder.Object).Show(second.Holder.Object).Vanish(front)).Hides(view, front).Shows(rest, first, second);

        var keypad = new DrawerKeypad();
        drawerCode = Riddle(2, view, keypad).Tips(-1, 1).Lacks("Pell_L2_NoCode_Drawer");
        drawerCode.Manager.OnSolvingCompleted.Calls(script.DrawyerSolvingCompleted);
        script.DrawerSolvingobjectsToDeactivate = [view.Trigger.Object];
        script.DrawyerSolving = keypad.Board;
    }

    private void Radio()
    {
        var radio = ZoomShot(20, garage.Area("radio", 430, 320, 118, 86), RadioBack.Ground);
        var steps = Sequence(14, radio);
        var (upper, lower) = (radio.Collectable(Battery, RadioBack.Battery1).Hidden(), radio.Collectable(Battery, RadioBack.Battery2).Hidden());
        var lid = radio.Part(RadioBack.Lid);
        var opens = steps.Click(lid).Sounds(HouseSounds.DrawerOpen)
            .Plays(0.6f, clip => clip.Show(upper.Holder.Object).Show(lower.Holder.Object).Vanish(lid)).Hides(lid).Shows(upper, lower);
        opens.Completed.Calls(Hub.ShowAlphaText, Line(22));
    }

    private void Machine()
    {
        var machine = ZoomShot(16, garage.Area("ticket machine", 892, 322, 106, 180), TicketMachine.Ground);
        var steps = Sequence(13, machine, inOrder: true);
        var spindle = machine.Part(TicketMachine.Spindle);
        var roll = machine.Part(TicketMachine.Roll).Hidden();
        var jam = machine.Part(TicketMachine.Jam);
        machine.Part(TicketMachine.Button);
        var waits = machine.Over(TicketMachine.Button).Says(Line(20));
        var button = machine.Over(TicketMachine.Button).Hidden();
        var ticket = machine.Collectable(Ticket, TicketMachine.Ticket).Hidden();
        ticket.Taken.Calls(Hub.ShowAlphaText, Line(21));
        steps.Drop(Tweezers, TicketMachine.Jam).Says(Line(19)).Sounds(HouseSounds.Paper).Plays(0.7f, clip => clip.Vanish(jam, 0.2f)).Hides(jam);
        steps.Drop(Roll, TicketMachine.Spindle).Says(Line(20)).SaysFirst(Line(19)).Sounds(HouseSounds.LockNotch)
            .Plays(0.6f, clip => clip.Vanish(spindle, 0.2f).Appear(roll)).Hides(spindle, waits).Shows(roll, button);
        steps.Click(button).Sounds(InterfaceSounds.BrassLatch).Plays(0.9f, clip => clip.At(0.2f, Sound(HouseSounds.Paper).Play).Appear(ticket, 0.3f)).Hides(button).Shows(ticket);
    }

    // ---- the car

    private void CarWithoutPower()
    {
        garage.Area("searched car", 634, 516, 516, 324).Says(Line(81));
        var car = ZoomShot(13, garage.Area("car", 634, 516, 516, 324), CarFlap.Ground);
        var steps = Sequence(7, car);
        var socket = car.Part(CarFlap.Socket);
        var cable = car.Part(CarFlap.Cable).Hidden();
        car.Part(CarFlap.Switch);
        var empty = car.Over(CarFlap.Switch).Says(Line(15));
        var switchOn = car.Over(CarFlap.Switch).Hidden();
        var (up, lit) = (car.Part(CarFlap.SwitchOn).Hidden(), car.Part(CarFlap.Panel).Hidden());
        var panel = car.Area("lamps", 90, 60, 580, 396).Hidden();
        car.Area("locked car", 770, 0, 490, 800).Says(Line(58));
        var open = car.Part(CarFlap.OpenDoor).Hidden();
        carSeat = car.Area("car seat", 770, 0, 490, 800).Hidden();
        steps.Drop(Cable, CarFlap.Socket).Says(Line(15)).Refuses(Refusal(4), Battery).Sounds(HouseSounds.LockNotch)
            .Plays(0.7f, clip => clip.Vanish(socket, 0.2f).Appear(cable)).Hides(socket, empty).Shows(cable, switchOn);
        steps.Click(switchOn).Sounds(HouseSounds.LampOn).Plays(0.9f, clip => clip.Appear(up, 0.05f).Appear(lit, 0.2f)).Hides(switchOn).Shows(up, lit, panel);
        steps.Automatic().Sounds(HouseSounds.LockOpens).Plays(0.8f, clip => clip.Appear(open).At(0.2f, Sound(HouseSounds.DoorOpen).Play)).Shows(open, carSeat);

        lamps = Puzzle(1, panel, DrawerLock.Ground, new BatteryLamps()).Tips("Pell_L2_Hint_Lamps", "Pell_L2_Hint_Lamps_2", TipPages.LampsFree, TipPages.LampsPaid);
        lamps.Manager.HintUniqueID = 62;
        lamps.Manager.OnPuzzleCompleted.Calls(script.Puzzle1Completed);
        script.puzzle1objectsToDeactivate = [panel.Object];
        (script.hiddenButton, script.carZoomButton) = (carSeat.Object, car.Trigger.Object);
        SearchTheCar();
        Gift(Roll);
        Gift(Bandages);
    }

    // ---- clues

    private void PencilsAndTweezers()
    {
        var panel = Container(6, PencilCase, PencilCasePanel.Ground);
        var steps = Sequence(16, panel);
        var (pencil, tweezers) = (panel.Collectable(Pencil, PencilCasePanel.Pencil).Hidden(), panel.Collectable(Tweezers, PencilCasePanel.Tweezers).Hidden());
        var zip = panel.Part(PencilCasePanel.Shut);
        steps.Click(zip).Sounds(HouseSounds.Cloth)
            .Plays(0.6f, clip => clip.Show(pencil.Holder.Object).Show(tweezers.Holder.Object).Vanish(zip)).Hides(zip).Shows(pencil, tweezers);
        pencil.Taken.Calls(script.TakenFromPencilCase);
        tweezers.Taken.Calls(script.TakenFromPencilCase);
    }

    private void RubbedNotepad()
    {
        var pad = InnerPanel(7, Notepad, NotepadPanel.Ground);
        var rub = Sequence(17, pad).Drop(Pencil, NotepadPanel.Rubbed).Says(Line(16)).Sounds(HouseSounds.Paper);
        var blank = pad.Part(NotepadPanel.Page);
        var rubbed = pad.Part(NotepadPanel.Rubbed).Hidden();
        rub.Plays(1.2f, clip => clip.Appear(rubbed).Vanish(blank).At(0.5f, Sound(HouseSounds.Paper).Play)).Hides(blank).Shows(rubbed);
        rub.Started.Calls(script.ToolBoxSolving);
        rub.Completed.Calls(Hub.ShowAlphaText, Line(17));
    }

    private void HandsOnTheFilm()
    {
        var film = InnerPanel(8, XRay, FilmPanel.Ground);
        var light = Sequence(18, film).Drop(Torch, FilmPanel.Unlit).Says(Line(18)).Sounds(HouseSounds.LampOn);
        var dark = film.Part(FilmPanel.Unlit);
        var lit = film.Part(FilmPanel.Lit).Hidden();
        light.Plays(0.8f, clip => clip.Appear(lit, 0.2f)).Hides(dark).Shows(lit).Started.Calls(script.Drawyersolving);
    }
}
