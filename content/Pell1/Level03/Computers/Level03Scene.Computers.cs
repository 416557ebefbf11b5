using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

// The computers: who travels to the Grand Hotel every month?
public sealed partial class Level03Scene
{
    private static readonly string[] Names =
        ["Abelin", "Brusk", "Corvane", "Dimmet", "Eskaro", "Fenwold", "Greel", "Maltrave", "Nordim", "Ostrel", "Pummick", "Quorl", "Rusk", "Sandrel", "Tibbe"];

    private Thing toPrintRoom = null!, toRecords = null!, compasses = null!, rightName = null!, printButton = null!;
    private Solving rackLock = null!;

    private void ComputerRoom()
    {
        LeadsOn(computers.Way("back to the hall", hall, 1290, 290, 170, 500), 0);
        ZoomShot(13, computers.Area("toolbox", 530, 790, 220, 120), Level03Paintings.ToolBox).Collectable(Screwdriver, Level03Paintings.ToolBoxScrewdriver, uses: 2);
        var mug = computers.Part(Level03Paintings.Mug).Hidden();
        computers.Collectable(HardDisk, Level03Paintings.MugDisk).Shows(mug).Taken.Calls(Hub.ShowAlphaText, Line(24));
        CompassDoor();

        var ajar = computers.Part(Level03Paintings.RecordsDoorOpen).Hidden();
        var shut = computers.Area("shut door to the records", 1560, 250, 225, 540).Says("Pell_L3_RedDot");
        toRecords = LeadsOn(computers.Way("to the records", records, 1560, 250, 225, 540), 0).Hidden();
        ServerRack(ajar, shut);

        var slip = InnerPanel(3, Slip, Level03Paintings.Velvet);
        script.SlipOrder = slip.Part(Level03Paintings.SlipPanelSheet).Object;
        Letter(slip.Part(Level03Paintings.SlipPanelTorn), "Pell_L3_Slip");
        slip.Opened.Calls(script.ReadSlip);
    }

    private void CompassDoor()
    {
        var ajar = computers.Part(Level03Paintings.CompassDoorAjar).Hidden();
        toPrintRoom = LeadsOn(computers.Way("to the print room", printRoom, 235, 220, 265, 570), 0).Hidden();
        var door = ZoomShot(17, computers.Area("compass door", 235, 220, 265, 570), Level03Paintings.CompassDoor);
        var unscrew = Sequence(17, door, inOrder: true);
        var swing = Sequence(8, door);
        var asFound = door.Part(Level03Paintings.CompassesAsFound);
        compasses = door.Area("compasses", 110, 290, 1040, 280).Hidden();
        var plate = door.Part(Level03Paintings.CompassDoorPlate);
        var screws = door.Part(Level03Paintings.CompassDoorScrews);
        var loose = door.Part(Level03Paintings.CompassDoorPlateLoose).Hidden();
        unscrew.Drop(Screwdriver, SKRectI.Create(280, 80, 700, 700)).Says(Line(23)).Refuses(Line(51)).Sounds(HouseSounds.GearTurns)
            .Plays(0.9f, clip => clip.Vanish(screws, 0.3f)).Hides(screws, plate).Shows(loose).Started.Calls(Hub.AddCustomStringToSaveData, "ScrewInventory");
        unscrew.Click(loose).Sounds(HouseSounds.MetalClang).Plays(0.6f, clip => clip.Vanish(loose)).Hides(loose)
            .Started.Calls(script.FirstDoorOpen).Calls(Hub.AddCustomStringToSaveData, "PuzzleClickBG5");
        swing.Automatic().Shows(compasses);
        swing.Automatic().Sounds(HouseSounds.DoorOpen).Hides(door).Shows(ajar, toPrintRoom).ThenCloses();
        Puzzle(2, compasses, Level03Paintings.CompassDoor, new CompassBoard()).Tips("Pell_L3_Tip_2", "Pell_L3_Tip_3").AsFound(asFound)
            .Manager.OnPuzzleCompleted.Calls(script.SecondDoorOpen1);
        script.puzzle5Zoom = compasses.Object;
    }

    private void ServerRack(Thing ajar, Thing shut)
    {
        var rack = ZoomShot(14, computers.Area("rack", 866, 196, 348, 585), Level03Paintings.Rack);
        var connect = Sequence(13, rack, inOrder: true);
        connect.Object.Hide();      // nothing goes in through the shut glass
        script.RackInside = connect.Object;
        var slip = rack.Collectable(Slip, Level03Paintings.RackSlip).Hidden().Hides(shut).Shows(ajar, toRecords);
        slip.Taken.Calls(Sound(HouseSounds.LockOpens).Play);
        var screen = SKRectI.Round(Rack.Screen);
        var printer = rack.Area("printer", 640, 560, 530, 230).Says("Pell_L3_Printer");
        var asleep = rack.Area("dark screen", screen).Says("Pell_L3_Screen");
        var awake = rack.Part(Level03Paintings.RackScreenOn).Hidden();
        var monitor = computers.Part(Level03Paintings.MonitorOn).Hidden();
        var names = Monitor(rack);

        var cable = rack.Part(Level03Paintings.RackCable).Hidden();
        connect.Drop(Cable, SKRectI.Create(90, 560, 210, 210)).Says(Line(28)).Sounds(HouseSounds.LockNotch).Plays(0.5f, clip => clip.Appear(cable)).Shows(cable)
            .Started.Calls(Hub.AddCustomStringToSaveData, "CableInventory");
        for (var i = 0; i < 3; i++)
        {
            var disk = rack.Part(new[] { Level03Paintings.RackDisk1, Level03Paintings.RackDisk2, Level03Paintings.RackDisk3 }[i]).Hidden();
            var inRoom = computers.Part(new[] { Level03Paintings.DiskInBay1, Level03Paintings.DiskInBay2, Level03Paintings.DiskInBay3 }[i]).Hidden();
            var bay = SKRectI.Round(Rack.Bay(i));
            var fits = connect.Drop(HardDisk, bay).Says(Line(29)).SaysFirst(Line(28)).Sounds(HouseSounds.LockNotch)
                .Plays(0.5f, clip => clip.Appear(disk)).Shows(disk, inRoom);
            fits.Started.Calls(Hub.AddCustomStringToSaveData, $"Hardisk{i + 1}Inventory");
            if (i == 2)
                fits.Hides(asleep).Shows(awake, names, monitor);
        }
        connect.Automatic().Sounds(QuaySounds.Printer).Plays(1.4f, clip => clip.Appear(slip, 0.3f)).Hides(printer).Shows(slip, oriska).Started.Calls(script.CutScene2);

        var glass = rack.Group("glass door");
        glass.Part(Level03Paintings.RackDoor);
        glass.Area("glass", 40, 30, 1180, 800).Says("Pell_L3_Locked").Refuses("Pell_L3_Locked", Cable, HardDisk);
        var keypad = new RackKeypad();
        rackLock = Riddle(2, ZoomShot(18, glass.Area("rack lock", 530, 320, 240, 210), Level03Paintings.RackLock).Refuses("Pell_L3_Locked"), keypad).Tips(free: -1, paid: 4).Lacks("Pell_L3_NoCode_Rack");
        rackLock.Manager.OnSolvingCompleted.Calls(script.SolvingCompletedHardDisk);
        (script.SolvingImage, script.Solving) = (glass.Object, keypad.Board);
    }

    /// <summary>Fifteen travellers. One of them is looked for.</summary>
    private Place Monitor(ZoomShot rack)
    {
        const int columns = 3, width = 164, height = 54, top = 92;
        var names = rack.Group("names on the monitor");
        names.Object.Hide();
        var chosen = names.Part(Level03Paintings.ChosenName).Hidden();
        for (var i = 0; i < Names.Length; i++)
        {
            var name = names.Area(Names[i], (int)Rack.Screen.Left + 20 + i % columns * width, top + i / columns * (height + 8), width - 10, height);
            name.Object.Write(Names[i], TextStyles.Body.At(28).Centred(), Palette.Moon);
            if (Names[i] == "Maltrave")
                rightName = name;
            else
                name.Says(Line(31));
        }
        rightName.Clicked.Calls(script.NameButtonClick);
        printButton = names.Part(Level03Paintings.PrintButton).Hidden();
        printButton.Clicked.Calls(script.HardAnimation);
        (script.ScroolRect, script.PrintButton) = (names.Object, [chosen.Object, printButton.Object]);
        return names;
    }
}
