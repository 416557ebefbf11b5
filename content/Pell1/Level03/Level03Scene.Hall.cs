using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Pell1.Level03.Boards;
using Pell_Common;

namespace BrindleCove.Content.Pell1.Level03;

// The hall with the harbour on its wall.
public sealed partial class Level03Scene
{
    private Thing toComputers = null!, woodWool = null!;
    private Solving chart = null!;

    private void Hall()
    {
        LeadsOn(hall.Way("back to the passage", passage, 190, 290, 130, 310), 0);
        var reception = ZoomShot(7, hall.Area("reception", 205, 600, 400, 250), Level03Paintings.Reception);
        var handle = reception.Collectable(Handle, Level03Paintings.ReceptionHandle);
        var card = reception.Collectable(TimeCard, Level03Paintings.ReceptionTimeCard);
        handle.Below(card);

        var crate = ZoomShot(8, hall.Area("crate", 1410, 640, 320, 220), Level03Paintings.Crate);
        woodWool = crate.Area("wood wool", 70, 60, 1120, 740);
        var search = Search(1, "Hidden", woodWool, Level03Paintings.InTheCrate);
        EightThings(search, Level03Paintings.CrateThings, Level03Paintings.CrateIcons);
        search.Completed.Calls(script.HiddenObjectsCollected);
        script.HiddenManager = search.Manager;

        var marks = hall.Part(Level03Paintings.SeaMarks).Hidden();
        var dark = hall.Group("dark sea marks");
        script.DisplayHide = [marks.Object, dark.Object];
        Harbour();
        Equip(10, Steamer, hall.Spot("slip", 620, 410, 190, 140), Level03Paintings.ChartSteamer, 21).Started.Calls(script.SolvingButtonEnabled1);
        Equip(11, Wheel, hall.Spot("post", 900, 590, 180, 270), Level03Paintings.BridgeWheel, 19).Refuses(Line(52)).Started.Calls(script.SolvingButtonEnabled2);
        Equip(12, Handle, hall.Spot("telegraph", 1140, 590, 130, 260), Level03Paintings.TelegraphHandle, 20).Started.Calls(script.SolvingButtonEnabled3);
    }

    private Step Equip(int sequence, int item, Thing place, Painting picture, int held)
    {
        var fitted = hall.Part(picture).Hidden();
        return Sequence(sequence, place).Drop(item).Says(Line(held)).Sounds(HouseSounds.LockNotch).Plays(0.5f, clip => clip.Appear(fitted)).Hides(place).Shows(fitted);
    }

    private void Harbour()
    {
        var parted = hall.Part(Level03Paintings.ChartParted).Hidden();
        toComputers = LeadsOn(hall.Way("through the wall", computers, 862, 170, 256, 600), 0).Hidden();
        var bridge = ZoomShot(11, hall.Area("bridge", 610, 150, 760, 240), Level03Paintings.Bridge);
        var view = ZoomShot(10, bridge.Area("chart", 130, 40, 1000, 480).Hidden(), Level03Paintings.SeaChart);
        view.Opened.Calls(script.FirstLookAtChart);
        var waits = bridge.Area("chart at rest", 130, 40, 1000, 480);
        waits.Clicked.Calls(script.SayWhatShipLacks);
        (script.SolvingButton, script.SolvingButtonFalse) = (view.Trigger.Object, waits.Object);
        script.Equipment =
        [
            bridge.Part(Level03Paintings.BridgeViewSteamer).Hidden().Object, bridge.Part(Level03Paintings.BridgeViewWheel).Hidden().Object,
            bridge.Part(Level03Paintings.BridgeViewHandle).Hidden().Object, bridge.Part(Level03Paintings.BridgeViewMarks).Hidden().Object,
        ];

        script.SideClueBG2 = view.Part(Level03Paintings.SeaChartPencil).Hidden().Object;
        chart = Riddle(0, view, new HarbourBoard(), tips: 0);
        chart.Manager.CanShowSolvingCanvas = true;
        chart.Manager.OnSolvingSideHint.Calls(script.BG2SideClueShow);
        chart.Manager.OnSolvingCompleted.Calls(script.BGChange);
        script.WallIsOpen.Hides(bridge, view).Shows(parted, toComputers);
    }
}
