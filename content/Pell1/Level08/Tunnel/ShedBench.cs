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
        var finds = Search(1, LevelManager_8.SearchDone, search, ShedBench.Ground);
        finds.Group(SparesOf(0, LevelManager_8.FirstFinds));
        finds.Group(SparesOf(6, LevelManager_8.SecondFinds));
        finds.Group(ShedBench.View, ("shed-snail", "Pell_L8_HG_SNAIL"));
        finds.Riddle("shed-snail", "Pell_L8_Find_0");
        finds.Riddle(ShedBench.Spares[4].Name, "Pell_L8_Find_1");
        finds.Riddle(ShedBench.Spares[5].Name, "Pell_L8_Find_2");
        finds.NextTime(new ShedBench(visit: 2));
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
        var gun = panel.Part(BarPanels.PanelGun).Says("Pell_L8_TightGun");
        var ready = Empties(GreaseGun, panel.Collectable(Grease, BarPanels.PanelGun).Hidden());
        var cap = panel.Part(BarPanels.PanelCap);
        unscrew.Drop(Spanner, BarPanels.PanelCap).Says(Line(19)).Sounds(HouseSounds.GearTurns)
            .Plays(0.7f, clip => clip.Spin(cap, -200, until: 0.5f).Vanish(cap, 0.3f))
            .Hides(gun).Shows(ready);
    }
}

/// <summary>The gardener's bench by lantern light: a shelf, a bench, and below it whatever fell from both.</summary>
internal sealed class ShedBench(int visit = 1) : CrowdedPlace(Mood.Lamplight, centimetre: 8.8f, above: 15, wanted: 13, visit)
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

    public static ShedBench View { get; } = new();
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
        c.Deep = 40;
        c.OnBack(p =>
        {
            p.Planks(new SKRect(0, 0, 1920, 1080), Tar.Of(new(88, 70, 66)), 110, upright: true, length: 700);
            p.Hollow(new SKRect(0, 0, 1920, 1080), 160);
        });
        c.Boards = Boards;
        // Nets hang over the corner of the shelf, sacks lean before the bench: what is behind them is seen by half.
        c.Row(330, 1890, 312, Wanted[1], Finds.Helmet, Wanted[5], SpareThings.PlantPots, Finds.Honey, Finds.Toadstool, Wanted[3],
            Finds.Hook, Finds.Radio,
            Finds.Magnet, Finds.Compass);
        c.Row(60, 1560, 604, Wanted[0], Finds.Vice, Wanted[4], Finds.OilCan, Finds.Plane, Finds.TapeMeasure,
            Finds.Clamp, SpareThings.WateringCan, Wanted[6],
            Finds.Toolbox, Wanted[2]);
        c.Pile(new SKRect(70, 720, 1850, 930), Wanted[7], SpareThings.Sack, Finds.Bucket, Finds.Firewood, Wanted[8], Finds.Wheel,
            Finds.Shovel, SpareThings.OtherSack, SpareThings.MorePots,
            Wanted[10], Wanted[11], Finds.Saw, Finds.Broom, Wanted[9], Finds.Knot, Finds.NutAndBolt, Finds.Chisel,
            Finds.Snail.Wanted("shed-snail"), Finds.Thread, Finds.FishingRod, Finds.PetRock);
        c.Hook(1760, 350, SpareThings.HangingNet);
        c.Hook(150, 60, Finds.Lantern);
        c.Hook(1650, 390, Finds.Glove);
        c.Front(960, 1076, 44, edge => edge.Block(Boards.Lit(-0.2f), new(0, -5, 0), new(230, 12, 5), 1));
    }

    protected override void Air(Scenery s)
    {
        s.InAir(p => p.Glow(960, 150, 420, new(255, 190, 110), 0.36f));
        s.Motes(new SKRect(300, 60, 1700, 900), 40, new(255, 214, 150), 1.5f);
    }
}
