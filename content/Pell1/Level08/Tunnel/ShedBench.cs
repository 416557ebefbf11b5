/*
 * Sets up the hidden-object search at the shed's bench and the panel where a spanner opens the
 * grease gun, and paints the bench itself. AtShedBench takes its paintings from ShedBench's static
 * lists and passes the search's objects to the level script. It reads the field search, so it may
 * run only after Shed has filled that in. ShedBench places its things in Fill and lights them in
 * Light and Air.
 */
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
        // Riddles are tied to positions in Wanted: 4 is the fan wheel and 5 the battery.
        // Reordering that list gives these texts to other things.
        finds.Riddle(ShedBench.Spares[4].Name, "Pell_L8_Find_1");
        finds.Riddle(ShedBench.Spares[5].Name, "Pell_L8_Find_2");
        // The second visit is a new ShedBench with the same static Wanted, so the names asked for
        // stay the same and only the visit number handed to the base differs.
        finds.NextTime(new ShedBench(visit: 2));
        finds.Completed.Calls(script.AddAllobejctintheinventory).Says("Pell_L8_Spares");
        (script.hiddenGameManager, script.hiddenObjectBtn, script.hiddenObjectBgTriggerBtn) = (finds.Manager, search.Object,
            shed.Trigger.Object);
    }

    /// <summary>
    /// Pairs each marker with the spare and icon at first + i, so the markers' length decides how
    /// many are taken. With first = 6, the marker at index 3 gets Spares[9], the spanner. Markers
    /// reaching past index 11 throw, as there are twelve spares.
    /// </summary>
    private static (Painting, Painting, string)[] SparesOf(int first, string[] markers) =>
        [.. markers.Select((marker, i) => (ShedBench.Spares[first + i], ShedBench.SpareIcons[first + i], marker))];

    private void GreaseGunPanel()
    {
        var panel = Container(2, GreaseGun, BarPanels.Ground);
        var unscrew = StepsIn(7, panel);
        var gun = panel.Part(BarPanels.PanelGun).Says("Pell_L8_TightGun");
        // Drawn from the same painting as the fixed gun, so swapping the two when the cap is off
        // shows no jump: only then can the grease be taken.
        var ready = Empties(GreaseGun, panel.Collectable(Grease, BarPanels.PanelGun).Hidden());
        var cap = panel.Part(BarPanels.PanelCap);
        // The cap begins to fade at 0.3 while it still turns until 0.5, so it seems to come off as
        // it unscrews.
        unscrew.Drop(Spanner, BarPanels.PanelCap).Says(Line(19)).Sounds(HouseSounds.GearTurns)
            .Plays(0.7f, clip => clip.Spin(cap, -200, until: 0.5f).Vanish(cap, 0.3f))
            .Hides(gun).Shows(ready);
    }
}

/// <summary>The gardener's bench by lantern light: a shelf, a bench, and below it whatever fell from both.</summary>
internal sealed class ShedBench(int visit = 1) : CrowdedPlace(Mood.Lamplight, centimetre: 8f, above: 16, wanted: 13, visit)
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

    /// <summary>
    /// Static initializers run from top to bottom: View must stay above Ground, Spares and
    /// SpareIcons, which call it, and Wanted above the two lists that go through it.
    /// </summary>
    public static ShedBench View { get; } = new();
    public static Painting Ground { get; } = View.Background("shed-bench");

    /// <summary>In the order of the list.</summary>
    public static IReadOnlyList<Painting> Spares { get; } = [.. Wanted.Select(thing => View.Find(thing.Name!))];
    /// <summary>
    /// Keeps the order of Spares, since SparesOf reads both lists with one index.
    /// </summary>
    public static IReadOnlyList<Painting> SpareIcons { get; } = [.. Wanted.Select(thing => View.Icon(thing.Name!))];


    protected override void Light(Scenery s)
    {
        s.Ambient = (new(186, 166, 164), new(156, 138, 150));
        s.Lamp(300, 300, 420, new(255, 206, 140), 1.1f, reach: 1000, size: 80);
        s.Lamp(1330, 200, 460, new(255, 214, 160), 1, reach: 1100, size: 90);
    }

    /// <summary>
    /// Each entry of Wanted has to be placed here once, because Spares looks it up by name. The
    /// count must agree with wanted: 13 in the base call: crate 1, drawer 2, basket 1, upper row 2,
    /// lower row 2, pile 4, and the snail.
    /// </summary>
    protected override void Fill(Crowd c)
    {
        c.Deep = 40;
        c.Cloths = [new(150, 118, 80), new(110, 86, 66), new(86, 100, 74), new(128, 98, 84)];
        c.OnBack(p =>
        {
            p.Planks(new SKRect(0, 0, 1920, 1080), Tar.Of(new(100, 80, 74)), 110, upright: true, length: 700);
            p.Hollow(new SKRect(0, 0, 1920, 1080), 160);
        });
        c.Boards = Boards;
        // What is used every day hangs on the wall; nets and sacks half hide the rest.
        c.Hook(150, 60, Furniture.StormLantern);
        c.Hook(270, 150, WaterfallThings.Shears);
        c.Hook(1760, 350, SpareThings.HangingNet);
        c.Hook(1650, 350, CourtThings.Hat);
        c.Held(1250, 290, Holder.Crate(Boards.Lit(0.14f), 40, 11, 24), [Finds.Hammer, Finds.Paintbrush, Finds.Plunger, Wanted[1], Finds.Tulip, Finds.Carrot]);
        c.Held(420, 620, Holder.Drawer(Boards.Lit(0.1f), Material.Brass, 62, 10, 28), [Finds.Saw, Finds.Chisel, Finds.Ruler, Wanted[2], Finds.Plug, Wanted[9], Finds.Paperclip], before: 6);
        c.Held(1390, 620, Holder.Basket(new(new(196, 150, 96), Grain.Wood, 1, 0.6f), 36, 10, 24), [Finds.Onion, Finds.Potato, Finds.Pear, Wanted[3], Finds.Sunflower]);
        // The height 290 is shared with the crate and the upper row, as 620 is by drawer, basket
        // and lower row. Move a shelf by changing all of its lines together.
        c.Below(520, 290, Finds.Hook);
        c.Below(760, 290, Finds.Wheat);
        c.Below(1010, 290, Finds.Garlic);
        c.Row(350, 1890, 290, Finds.Helmet, SpareThings.PlantPots, Finds.Toadstool, Finds.Radio, Finds.Magnet, Finds.Cactus, Finds.Bee, Finds.Clover, Finds.Tin, OrchardThings.Peach,
            CourtThings.Matches, Wanted[5], Wanted[4]);
        c.Row(60, 1600, 620, Wanted[0], Finds.OilCan, Finds.Clamp, Wanted[6], Finds.Pedal, Finds.Peanut, Finds.PushPin);
        c.Pile(new SKRect(70, 690, 1850, 900), Wanted[7], SpareThings.Sack, Finds.Firewood, Wanted[8], Finds.Wheel, Finds.Ladder,
            Finds.Shovel, SpareThings.OtherSack, SpareThings.MorePots, Finds.Hibiscus, Finds.Watermelon, Finds.PedalWithArm, Finds.SafetyPin,
            Wanted[10], Wanted[11], Finds.Broom, Finds.Knot, Finds.NutAndBolt, Finds.Glove, Finds.Sponge,
            Finds.Snail.Wanted("shed-snail"), Finds.Thread, Finds.FishingRod, Finds.PetRock);
        c.Front(960, 1076, 44, edge => edge.Block(Boards.Lit(-0.2f), new(0, -10, 0), new(250, 22, 5), 1));
    }

    protected override void Air(Scenery s)
    {
        // Belongs to the storm lantern hooked up at 150, 60 in Fill, and has to follow it if the
        // lantern moves.
        s.InAir(p => p.Glow(176, 300, 330, new(255, 190, 110), 0.4f));
        s.Motes(new SKRect(300, 60, 1700, 900), 40, new(255, 214, 150), 1.5f);
    }
}
