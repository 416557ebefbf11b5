using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

public sealed partial class Level03Scene
{
    /// <summary>Once sea, post and telegraph have what they lack, the chart can be read, and the wall opens.</summary>
    private void Harbour()
    {
        var parted = hall.Part(HallRoom.ChartParted).Hidden();
        toComputers = LeadsOn(hall.Way("through the wall", computers, 862, 170, 256, 600), 0).Hidden();
        var bridge = ZoomShot(11, hall.Area("bridge", 610, 150, 760, 400), Bridge.Ground);
        var view = ZoomShot(10, bridge.Area("chart", 130, 40, 1000, 780).Hidden(), SeaChart.Ground);
        view.Opened.Calls(script.FirstLookAtChart);
        var waits = bridge.Group("harbour at rest");
        var (sea, post, telegraph) = (waits.Area("sea", 130, 40, 1000, 480), waits.Area("post", 290, 380, 360, 480),
            waits.Area("telegraph", 750, 340, 280, 520));
        foreach (var part in new[] { sea, post, telegraph })
            part.Clicked.Calls(script.SayWhatShipLacks);
        (script.SolvingButton, script.SolvingButtonFalse) = (view.Trigger.Object, waits.Object);
        script.Equipment =
        [
            bridge.Part(Bridge.Steamer).Hidden(), bridge.Part(Bridge.Wheel).Hidden(),
            bridge.Part(Bridge.Handle).Hidden(), bridge.Part(Bridge.Marks).Hidden(),
        ];

        script.SideClueBG2 = view.Part(SeaChart.Pencil).Hidden();
        chart = Riddle(0, view, new HarbourBoard(), tips: 0);
        chart.Manager.SolvingSideHint = script.SideClueBG2;
        chart.Manager.CanShowSolvingCanvas = true;
        chart.Manager.OnSolvingSideHint.Calls(script.BG2SideClueShow);
        chart.Solved.Calls(script.BGChange);
        script.WallIsOpen.Hides(bridge, view).Shows(parted, toComputers);

        Equip(10, Steamer, hall.Spot("slip", 620, 240, 170, 120), HallRoom.ChartSteamer, 21, bridge, sea)
            .Started.Calls(script.SolvingButtonEnabled1);
        Equip(11, Wheel, hall.Spot("post", 900, 590, 180, 270), HallRoom.BridgeWheel, 19, post)
            .Refuses(Line(52)).Started.Calls(script.SolvingButtonEnabled2);
        Equip(12, Handle, hall.Spot("telegraph", 1140, 590, 130, 260), HallRoom.TelegraphHandle, 20, telegraph)
            .Started.Calls(script.SolvingButtonEnabled3);
    }

    /// <summary>What the harbour needs fits into the room, and just as well into the view of the bridge.</summary>
    private Step Equip(int sequence, int item, Thing place, Painting picture, int held, params Thing[] alsoOn)
    {
        var fitted = hall.Part(picture).Hidden();
        var steps = StepsOn(sequence, place);
        foreach (var other in alsoOn)
            steps.AlsoOn(other);
        return steps.Drop(item).Says(Line(held)).Sounds(HouseSounds.LockNotch)
            .Plays(0.5f, clip => clip.Appear(fitted)).Hides(place);
    }
}

/// <summary>Post and telegraph, and behind them the chart on the wall.</summary>
internal sealed class Bridge() : CloseUp(QuayLight.Hall)
{
    private static readonly SKRect Chart = new(130, 40, 1130, 520);

    private static readonly Bridge View = new();
    public static Painting Ground { get; } = View.Background("bridge");
    public static Painting Marks { get; } = View.Part("bridge-view-marks");
    public static Painting Steamer { get; } = View.Part("bridge-view-steamer");
    public static Painting Wheel { get; } = View.Part("bridge-view-wheel");
    public static Painting Handle { get; } = View.Part("bridge-view-handle");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Planks(Whole, Material.Painted.Of(new(46, 60, 98)), 210, upright: true, length: 3000);
            HallRoom.Sea(p, Chart);
            p.Form(new SKRect(-20, 690, 1280, 900), Material.Mahogany, 8);
            p.Moulding(new SKRect(-20, 680, 1280, 712), Material.Brass);
            p.Form(new SKRect(420, 560, 520, 860), Material.Mahogany.Lit(0.1f), 12, upright: true);
            p.Ball(470, 560, 34, Material.Brass);
            p.Form(new SKRect(866, 660, 914, 860), Material.Brass.Lit(-0.1f), 10, upright: true);
            HallRoom.TelegraphDial(p, 890, 590, 120);
        });
        s.Apart("bridge-view-marks", p =>
        {
            foreach (var (x, y) in new[] { (0.14f, 0.4f), (0.26f, 0.66f), (0.4f, 0.22f), (0.52f, 0.62f), (0.62f, 0.36f),
                (0.72f, 0.74f), (0.78f, 0.2f) })
            {
                var (left, top) = (Chart.Left + Chart.Width * x, Chart.Top + Chart.Height * y);
                p.Ball(left, top, 8, new Material(new(255, 236, 190), Grain.None));
                p.Later(q => q.Glow(left, top, 70, new(255, 214, 130), 0.8f));
            }
        });
        s.Apart("bridge-view-steamer", p => p.Put(QuayProps.Steamer, 240, 250, 100, Footing.Free));
        s.Apart("bridge-view-wheel", p => p.Put(QuayProps.ShipsWheel, 470, 740, 360, Footing.Hanging));
        s.Apart("bridge-view-handle", p => HallRoom.TelegraphLever(p, 890, 590, 120));
    }
}
