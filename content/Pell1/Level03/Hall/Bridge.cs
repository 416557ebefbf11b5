/*
 * Wires the puzzle of the harbour wall and models the close view of the bridge. Harbour makes the
 * hidden opening, the bridge shot, the chart shot inside it and the three areas that refuse the
 * player, and hands script the objects it has to switch. Equip then adds one step each for
 * steamer, wheel and handle, and the start of each step calls script back. When script raises
 * WallIsOpen, bridge and chart go, and the opening and the way through it appear.
 */
using System.Numerics;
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
        // The way runs from 862 to 1118, the width of the gap HallRoom paints for ChartParted, so
        // the two must move together.
        toComputers = LeadsOn(hall.Way("through the wall", computers, 862, 198, 256, 572), 0).Hidden();
        var bridge = ZoomShot(11, hall.Area("bridge", 610, 178, 760, 400), Bridge.Ground);
        var view = ZoomShot(10, bridge.Area("chart", 130, 40, 1000, 780).Hidden(), SeaChart.Ground);
        view.Opened.Calls(script.FirstLookAtChart);
        var waits = bridge.Group("harbour at rest");
        // These areas lie over what Build sets up. The sea is the Chart rectangle, 130 to 1130 by
        // 40 to 520, and Post at x -16 falls at 630 - 160 = 470, the middle of its area.
        var (sea, post, telegraph) = (waits.Area("sea", 130, 40, 1000, 480), waits.Area("post", 290, 380, 360, 480),
            waits.Area("telegraph", 750, 340, 280, 520));
        sea.Refuses("Pell_L3_NoBerth").Clicked.Calls(script.SayWhatShipLacks);
        post.Refuses(Line(52)).Clicked.Calls(script.SayWhatPostLacks);
        telegraph.Refuses("Pell_L3_NoOrder").Clicked.Calls(script.SayWhatTelegraphLacks);
        (script.SolvingButton, script.SolvingButtonFalse) = (view.Trigger.Object, waits.Object);
        // The first three stand in the order of the Equip calls below: steamer, wheel, handle. The
        // marks come last.
        script.Equipment =
        [
            bridge.Part(Bridge.Steamer).Hidden(), bridge.Part(Bridge.Wheel).Hidden(),
            bridge.Part(Bridge.Handle).Hidden(), bridge.Part(Bridge.Marks).Hidden(),
        ];

        script.SideClueBG2 = view.Part(SeaChart.Pencil).Hidden();
        chart = Lock(0, view, new HarbourBoard(), script.BGChange, tips: 0);
        chart.Manager.SolvingSideHint = script.SideClueBG2;
        chart.Manager.OnSolvingSideHint.Calls(script.BG2SideClueShow);
        script.WallIsOpen.Hides(bridge, view).Shows(parted, toComputers);

        Equip(10, Steamer, hall.Spot("slip", 620, 268, 170, 120), HallRoom.ChartSteamer, 21, "Pell_L3_Moored", bridge, sea)
            .Started.Calls(script.SolvingButtonEnabled1);
        Equip(11, Wheel, hall.Spot("post", 900, 590, 180, 270), HallRoom.BridgeWheel, 19, "Pell_L3_Helm", post)
            .Refuses(Line(52)).Started.Calls(script.SolvingButtonEnabled2);
        Equip(12, Handle, hall.Spot("telegraph", 1140, 590, 130, 260), HallRoom.TelegraphHandle, 20, "Pell_L3_Ahead", telegraph)
            .Started.Calls(script.SolvingButtonEnabled3);
    }

    /// <summary>What the harbour needs fits into the room, and just as well into the view of the bridge.</summary>
    private Step Equip(int sequence, int item, Thing place, Painting picture, int held, string thanks, params Thing[] alsoOn)
    {
        // Zoom(11) asks for the bridge shot by its number, so Harbour makes that shot before it
        // calls Equip.
        var fitted = hall.Part(picture).PartOf(Zoom(11).Trigger).Hidden();
        var steps = StepsOn(sequence, place);
        foreach (var other in alsoOn)
            steps.AlsoOn(other);
        // The held line is spoken at the drop and the thanks only on completion. The place is
        // hidden as the fitted picture appears, so the spot does not stay behind.
        var step = steps.Drop(item).Says(Line(held)).Sounds(HouseSounds.LockNotch)
            .Plays(0.5f, clip => clip.Appear(fitted)).Hides(place);
        step.Completed.Says(thanks);
        return step;
    }
}

/// <summary>Post and telegraph, and behind them the chart on the wall.</summary>
internal sealed class Bridge() : SmallSet(QuayLight.Hall, centimetre: 10, above: 8, far: 180)
{
    private static readonly SKRect Chart = new(130, 40, 1130, 520);

    /// <summary>
    /// Column and wheel are both placed by Post, telegraph and lever both by Telegraph. This keeps
    /// the pieces that are painted apart in line with the ground.
    /// </summary>
    private static readonly Vector3 Post = new(-16, 13, 12), Telegraph = new(26, 16, 6);

    private static readonly Bridge View = new();
    public static Painting Ground { get; } = View.Background("bridge");
    public static Painting Marks { get; } = View.Part("bridge-view-marks");
    public static Painting Steamer { get; } = View.Part("bridge-view-steamer");
    public static Painting Wheel { get; } = View.Part("bridge-view-wheel");
    public static Painting Handle { get; } = View.Part("bridge-view-handle");

    protected override void Behind(Painter p)
    {
        p.Planks(Whole, Material.Painted.Of(new(46, 60, 98)), 210, upright: true, length: 3000);
        HallRoom.Sea(p, Chart);
    }

    protected override void Build(Set set)
    {
        var (wood, brass) = (Material.Mahogany.Lit(0.16f), Material.Brass.Lit(-0.05f));
        set.Shape(c =>
        {
            // The bridge has a rail, as on a ship.
            c.Rod(brass, 1.2f, 1.2f, 0, new(-80, 16, -12), new(80, 16, -12));
            for (var i = 0; i < 9; i++)
                c.Rod(brass.Lit(-0.1f), 0.8f, 0.8f, 0, new(i * 18 - 72, 16, -12), new(i * 18 - 72, 60, -12));
            c.Block(Material.Mahogany, new(0, 43, -14), new(170, 8, 4), 1);
        });
        set.Shape(c =>
        {
            // The column's middle lies 8 behind the wheel. Its hub comes 4 forward again, which
            // brings it to the back of the wheel.
            using (c.At(Post.X, Post.Y, Post.Z - 8))
            {
                c.Block(wood, new(0, 20, 0), new(12, 50, 9), 1.6f);
                c.Block(wood.Lit(0.1f), new(0, -6, 0), new(15, 4, 12), 1.4f);
                using (c.At(0, 0, 4, 0, 90))
                    c.Turned(brass, "M0 0L4.4 0L4 -1.6L1.5 -2L1.5 -6L0 -6Z", 0.3f);
            }
        });
        set.Put(OfficeMachines.Telegraph(), Telegraph.X, Telegraph.Y, Telegraph.Z);
        set.Apart("bridge-view-wheel", QuayThings.ShipsWheel, Post.X, Post.Y, Post.Z, scale: 0.82f);
        set.Apart("bridge-view-handle", OfficeMachines.TelegraphLever, Telegraph.X, Telegraph.Y, Telegraph.Z);
        set.Apart("bridge-view-steamer", SteamerPieces.Steamer, -38, -18, -10, -12, scale: 0.55f);
        set.Apart("bridge-view-marks", new(c =>
        {
            // The pairs are shares of the chart, turned from pixels into set units. For the first,
            // 130 + 1000 * 0.14 = 270, and (270 - 630) / 10 = -36. That 10 is the centimetre given
            // to the constructor, so the two must change together.
            foreach (var (x, y) in new[] { (0.14f, 0.4f), (0.26f, 0.66f), (0.4f, 0.22f), (0.52f, 0.62f), (0.62f, 0.36f),
                (0.72f, 0.74f), (0.78f, 0.2f) })
                c.Ball(new(new(255, 226, 160), Grain.None) { Glow = 0.9f },
                    new((Chart.Left + Chart.Width * x - 630) / 10, (Chart.Top + Chart.Height * y - 430) / 10, 0), 1);
        }), 0, 0, -12);
    }
}
