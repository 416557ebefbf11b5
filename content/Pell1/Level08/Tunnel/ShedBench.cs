using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.Pell_Level_8;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level08.GardenMaterials;

namespace BrindleCove.Content.Pell1.Level08;

public sealed partial class Level08Scene
{
    private void AtShedBench(ZoomShot shed)
    {
        var finds = Search(1, "Pell_L8_HG_Done", search, ShedBench.Ground);
        finds.Group(SparesOf(0, LevelManager_8.FirstFinds));
        finds.Group(SparesOf(6, LevelManager_8.SecondFinds));
        finds.Completed.Calls(script.AddAllobejctintheinventory).Says("Pell_L8_Spares");
        (script.hiddenGameManager, script.hiddenObjectBtn, script.hiddenObjectBgTriggerBtn) = (finds.Manager, search.Object,
            shed.Trigger.Object);
    }

    private static (Painting, Painting, string)[] SparesOf(int first, string[] markers) =>
        [.. markers.Select((marker, i) => (ShedBench.Spares[first + i], ShedBench.SpareIcons[first + i], marker))];

    private void GreaseGunPanel()
    {
        var panel = Container(2, GreaseGun, BarPanels.Ground);
        var unscrew = StepsIn(7, panel);
        var gun = panel.Part(BarPanels.PanelGun);
        var ready = Empties(GreaseGun, panel.Collectable(Grease, BarPanels.PanelGun).Hidden());
        var cap = panel.Part(BarPanels.PanelCap);
        unscrew.Drop(Spanner, BarPanels.PanelCap).Says(Line(19)).Sounds(HouseSounds.GearTurns)
            .Plays(0.7f, clip => clip.Spin(cap, -200, until: 0.5f).Vanish(cap, 0.3f))
            .Hides(gun).Shows(ready);
    }
}

/// <summary>The gardener's bench by lantern light: two shelves, and more than they can hold.</summary>
internal sealed class ShedBench(int visit = 1) : CrowdedPlace(Mood.Lamplight, centimetre: 8.6f, above: 13, wanted: 12, visit)
{
    private static readonly Material Boards = new(new(140, 98, 66), Grain.Wood, 1, 0.5f);

    /// <summary>What is asked for, six at a time, in the order of the list.</summary>
    private static readonly Belonging[] Wanted =
    [
        SpareThings.Engine.Wanted("spare-engine"), TunnelThings.FullGun.Wanted("spare-grease-gun"),
        SpareThings.PushRod.Wanted("spare-push-rod"),
        SpareThings.BallBearing.Wanted("spare-ball-bearing"), SpareThings.FanWheel.Wanted("spare-fan-wheel"),
        SpareThings.Battery.Wanted("spare-battery"), SpareThings.ChainWheel.Wanted("spare-chain-wheel"),
        TunnelThings.FrontWheel.Wanted("spare-front-wheel"), TunnelThings.ExhaustPipe.Wanted("spare-exhaust-pipe"),
        Finds.Spanner.Wanted("spare-spanner"), SpareThings.SideCover.Wanted("spare-side-cover"),
        SpareThings.DrillPoint.Wanted("spare-drill-point"),
    ];

        private static readonly ShedBench View = new();
    public static Painting Ground { get; } = View.Background("shed-bench");

    /// <summary>In the order of the list.</summary>
    public static IReadOnlyList<Painting> Spares { get; } = [.. Wanted.Select(thing => View.Find(thing.Name!))];
    public static IReadOnlyList<Painting> SpareIcons { get; } = [.. Wanted.Select(thing => View.Icon(thing.Name!))];

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(186, 166, 164), new(156, 138, 150));
        s.Lamp(960, 150, 420, new(255, 206, 140), 1.3f, reach: 1000, size: 80);
    }

    protected override void Fill(Crowd c)
    {
        c.Deep = 36;
        c.OnBack(p => p.Planks(new SKRect(0, 0, 1920, 1080), Tar.Of(new(104, 80, 72)), 110, upright: true, length: 700));
        foreach (var x in new[] { 26f, 1894 })
            c.Front(x, -20, 36, upright => upright.Block(Boards.Lit(-0.2f), new(0, 62, -18), new(4, 124, 36), 0.8f));
        c.Boards = Boards;
        c.Row(50, 1870, 322, Wanted[7], Wanted[1], Wanted[9], Finds.PostHorn, Finds.MantelClock, Finds.Drum, Finds.Honey,
            Finds.Teapot, Finds.Radio, Finds.TopHat,
            Finds.Onion, Finds.Basket, Finds.Lantern, Finds.Tin, Finds.Camera, Finds.Shell);
        c.Row(50, 1870, 612, Wanted[5], Wanted[2], Wanted[0], Wanted[4], Wanted[11], Finds.Toolbox, Finds.Vase, Finds.Accordion,
            Finds.Teddy, Finds.Cactus, Finds.Telescope,
            Finds.Garlic, Finds.Iron, Finds.Candlestick, Finds.Egg, Finds.Thread, Finds.WeatherCock);
        c.Row(50, 1870, 900, Wanted[6], Wanted[3], Wanted[8], Wanted[10], Finds.Bucket, Finds.Boot, Finds.AlarmClock,
            Finds.Vice, Finds.OilCan, Finds.Suitcase,
            Finds.Gear, Finds.Colander, Finds.MouseTrap, Finds.LightBulb, Finds.Plane, Finds.Clamp, Finds.Yarn, Finds.Toadstool);
        c.Hook(420, 40, Finds.Skate);
        c.Hook(760, 40, Finds.Saw);
        c.Hook(1180, 40, Finds.Glove);
        c.Hook(1640, 40, Finds.Umbrella);
        c.Hook(620, 350, Finds.Violin);
        c.Hook(1320, 350, Finds.Lifebelt);
        c.Hook(1560, 640, Finds.Saxophone);
        c.Hook(300, 640, Finds.Trumpet);
    }

    protected override void Air(Scenery s)
    {
        s.InAir(p => p.Glow(960, 150, 420, new(255, 190, 110), 0.36f));
        s.Motes(new SKRect(300, 60, 1700, 900), 40, new(255, 214, 150), 1.5f);
    }
}
