using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level20;

// The platform: three trains that want to go home, a conductor of tin, and a machine that has Velmira's ticket ready.
public sealed partial class Level20Scene
{
    private Solving trains = null!, carriages = null!;

    private void Platform()
    {
        platform.Way("up to the hall", hall, 200, 330, 120, 450);

        var lamp = ZoomShot(21, platform.Area("lamp", 360, 180, 120, 170), Blank.View("lamp-view"));
        var wake = StepsIn(32, lamp);
        var globe = lamp.Collectable(GlassGlobe, Blank.Part("glass-globe")).Hidden();
        var moth = lamp.Part(Blank.Part("moth"));
        wake.Click(moth).Hides(moth).Shows(globe).Started.Says(Line(22));

        ZoomShot(18, platform.Area("crate", 350, 640, 220, 210), Blank.View("crate-view")).Greets(Line(23)).Collectable(GorillaTag, Blank.Part("gorilla-tag"));

        var drinks = ZoomShot(22, platform.Area("drinks machine", 600, 340, 170, 360), Blank.View("drinks-view"));
        var press = StepsIn(12, drinks);
        var cap = drinks.Collectable(Cap, Blank.Part("cap", 500, 600)).Hidden();
        var button = drinks.Part(Blank.Part("lit-button"));
        press.Click(button).Refuses(Line(74), Token).Hides(button).Shows(cap).Started.Says(Line(24));

        ZoomShot(20, platform.Area("signal", 800, 190, 110, 190), Blank.View("signal-view")).Collectable(RedGlass, Blank.Part("red-glass"));
        ZoomShot(25, platform.Area("tool box", 620, 780, 190, 120), Blank.View("tool-box-view")).Collectable(Rasp, Blank.Part("rasp"));
        WhoDrivesToday();
        Conductor();

        platform.Area("sign above the machine", 1160, 350, 190, 60).Says(Line(64));
        var machine = ZoomShot(27, platform.Area("ticket machine", 1180, 420, 150, 310), Blank.View("machine-view"));
        var pay = StepsIn(20, machine, inOrder: true);
        var slot = machine.Spot("slot", 500, 300, 150, 150);
        for (var coin = 0; coin < 3; coin++)
        {
            var dot = machine.Part(Blank.Part($"lit-dot-{coin}", 400 + coin * 160, 100, 80, 80)).Hidden();
            pay.Drop(Token, slot).Says(Line(32)).Shows(dot);
        }
        pay.Steps[^1].Shows(machine.Collectable(Ticket, Blank.Part("ticket", 500, 650)).Hidden()).Completed.Says(Line(33));

        var intoRadio = platform.Way("into the radio room", radio, 1520, 330, 160, 500).Hidden();
        intoRadio.Clicked.Calls(script.OnGoToBG5);
        var iron = ZoomShot(26, platform.Area("iron door", 1520, 330, 160, 500), Blank.View("iron-door-view"));
        var unlock = StepsIn(16, iron);
        unlock.Drop(DoorKey, Blank.Part("keyhole", 700, 400)).Says(Line(34)).Started.Calls(script.FreeTheDoor);
        unlock.Drop(OilCan, Blank.Part("hinge", 200, 400)).Says(Line(35)).Started.Calls(script.FreeTheDoor);
        unlock.Automatic().Hides(iron).Shows(intoRadio).ThenCloses();
    }

    /// <summary>The roster tells it under red glass, the board below the ceiling how long the trains are.</summary>
    private void WhoDrivesToday()
    {
        var cabinet = ZoomShot(29, platform.Area("signal cabinet", 820, 440, 170, 250), Blank.View("cabinet-view"));
        StepsIn(14, cabinet).Automatic().Shows(cabinet.Collectable(Roster, Blank.Part("roster")).Hidden());
        trains = Riddle(3, cabinet, new TrainsBoard(), tips: 4);
        trains.Manager.CanShowSolvingCanvas = true;
        trains.Solved.Calls(script.OnKeySolvingCompleted);
        script.TrackDiagram = trains.Object;

        var sheet = InnerPanel(3, Roster, Blank.View("roster-panel"));
        var read = StepsIn(19, sheet).Drop(RedGlass, Blank.Part("scribble", 300, 200, 500, 400)).Says(Line(25)).Shows(sheet.Part(Blank.Part("four-engines", 300, 200, 500, 400)).Hidden());
        read.Started.Calls(script.OnClue1Viwed);
        read.Completed.Says(Line(26));

        var above = ZoomShot(30, platform.Area("board of trains", 950, 170, 300, 130), Blank.View("trains-view")).Greets(Line(27));
        above.Opened.Calls(script.Onclue2viwed);

        var locker = ZoomShot(31, platform.Area("guard's locker", 1350, 400, 140, 330), Blank.View("guard-view"));
        var opens = StepsIn(17, locker).Automatic()
            .Shows(locker.Collectable(DoorKey, Blank.Part("door-key", 300, 400)).Hidden(), locker.Collectable(Token, Blank.Part("token-in-the-locker", 700, 400)).Hidden());
        var wheels = new CarriageKeypad();
        carriages = Wheels(4, locker, view: 24, wheels, opens, script.OnBG4SolvingCompleted).Lacks("Pell_L20_NoRoster", "Pell_L20_NoCarriages");
        script.BG4NumberSolving = wheels.Board;
    }

    private void Conductor()
    {
        var conductor = ZoomShot(28, platform.Area("conductor", 1020, 400, 140, 350), Blank.View("conductor-view"));
        var dress = StepsIn(15, conductor);
        dress.Drop(Whistle, Blank.Part("mouth", 500, 200)).Says(Line(28)).Started.Calls(script.DressConductor);
        dress.Drop(Cap, Blank.Part("head", 500, 20)).Says(Line(29)).Started.Calls(script.DressConductor);
        dress.Drop(OilCan, Blank.Part("elbow", 300, 350)).Says(Line(30)).Started.Calls(script.DressConductor);
        dress.Automatic().Shows(conductor.Collectable(SquareKey, Blank.Part("square-key", 500, 600)).Hidden()).Started.Says(Line(31));
    }

    private void PlatformItems()
    {
        Item(Cap, Blank.Icon("Cap"));
        Item(GlassGlobe, Blank.Icon("GlassGlobe"));
        Item(Roster, Blank.Icon("Roster"));
        Item(RedGlass, Blank.Icon("RedGlass"));
        Item(GorillaTag, Blank.Icon("GorillaTag"));
        Item(Rasp, Blank.Icon("Rasp"));
        Item(DoorKey, Blank.Icon("DoorKey"));
        Item(SquareKey, Blank.Icon("SquareKey"));
        Item(Ticket, Blank.Icon("Ticket"));
    }
}
