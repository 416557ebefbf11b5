using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;

namespace BrindleCove.Content.Pell1.Level03;

// The hall with the harbour on its wall.
public sealed partial class Level03Scene
{
    private Thing toComputers = null!, woodWool = null!;
    private Solving chart = null!;

    private void Hall()
    {
        LeadsOn(hall.Way("back to the passage", passage, 190, 290, 130, 270), 0);
        TapDecoration(hall.Area("bell", 285, 575, 64, 50), ShakeEffect.Shakeposition, HouseSounds.ShipBell);
        var reception = ZoomShot(7, hall.Area("reception", 205, 600, 400, 250), Level03Paintings.Reception);
        reception.Area("letter", 245, 215, 230, 190).Says("Pell_L3_Letter");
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
        hall.Area("round window", 1410, 96, 150, 150).Says("Pell_L3_Neon");
        var (bridge, sea, post, telegraph) = Harbour();
        Equip(10, Steamer, hall.Spot("slip", 620, 240, 170, 120), Level03Paintings.ChartSteamer, 21, bridge, sea).Started.Calls(script.SolvingButtonEnabled1);
        Equip(11, Wheel, hall.Spot("post", 900, 590, 180, 270), Level03Paintings.BridgeWheel, 19, post).Refuses(Line(52)).Started.Calls(script.SolvingButtonEnabled2);
        Equip(12, Handle, hall.Spot("telegraph", 1140, 590, 130, 260), Level03Paintings.TelegraphHandle, 20, telegraph).Started.Calls(script.SolvingButtonEnabled3);
    }

    /// <summary>What the harbour needs fits into the room, and just as well into the view of the bridge.</summary>
    private Step Equip(int sequence, int item, Thing place, Painting picture, int held, params Thing[] alsoOn)
    {
        var fitted = hall.Part(picture).Hidden();
        var steps = Sequence(sequence, place);
        foreach (var other in alsoOn)
            steps.AlsoOn(other);
        return steps.Drop(item).Says(Line(held)).Sounds(HouseSounds.LockNotch).Plays(0.5f, clip => clip.Appear(fitted)).Hides(place).Shows(fitted);
    }

    /// <summary>Its trigger in the room, and sea, post and telegraph as they are seen from the bridge.</summary>
    private (Thing Bridge, Thing Sea, Thing Post, Thing Telegraph) Harbour()
    {
        var parted = hall.Part(Level03Paintings.ChartParted).Hidden();
        toComputers = LeadsOn(hall.Way("through the wall", computers, 862, 170, 256, 600), 0).Hidden();
        var bridge = ZoomShot(11, hall.Area("bridge", 610, 150, 760, 400), Level03Paintings.Bridge);
        var view = ZoomShot(10, bridge.Area("chart", 130, 40, 1000, 780).Hidden(), Level03Paintings.SeaChart);
        view.Opened.Calls(script.FirstLookAtChart);
        var waits = bridge.Group("harbour at rest");
        var (sea, post, telegraph) = (waits.Area("sea", 130, 40, 1000, 480), waits.Area("post", 290, 380, 360, 480), waits.Area("telegraph", 750, 340, 280, 520));
        foreach (var part in new[] { sea, post, telegraph })
            part.Clicked.Calls(script.SayWhatShipLacks);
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
        return (bridge, sea, post, telegraph);
    }
}
