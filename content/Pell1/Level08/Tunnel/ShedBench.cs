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
        finds.Group(Finds(0, LevelManager_8.FirstFinds));
        finds.Group(Finds(6, LevelManager_8.SecondFinds));
        finds.Completed.Calls(script.AddAllobejctintheinventory).Says("Pell_L8_Spares");
        (script.hiddenGameManager, script.hiddenObjectBtn, script.hiddenObjectBgTriggerBtn) = (finds.Manager, search.Object,
            shed.Trigger.Object);
    }

    private static (Painting, Painting, string)[] Finds(int first, string[] markers) =>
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
internal sealed class ShedBench : Room
{
    private static readonly float[] Floors = [330, 620, 900];

    protected override Stage Stage { get; } = Stage.Flat(1920, 1080);

    protected override Finish Finish { get; } = new(new SKColor(52, 30, 60), Contrast: 0.2f, Bloom: 0.4f, Corners: 0.42f);

    /// <summary>What is asked for, six at a time, in the order of the list.</summary>
    public static IReadOnlyList<(string Name, Prop Thing)> Wanted { get; } =
    [
        ("engine", SpareThings.Engine), ("grease-gun", TunnelThings.GreaseGun()), ("push-rod", SpareThings.PushRod),
        ("ball-bearing", SpareThings.BallBearing),
        ("fan-wheel", SpareThings.FanWheel), ("battery", SpareThings.Battery),
        ("chain-wheel", SpareThings.ChainWheel), ("front-wheel", TunnelThings.FrontWheel),
        ("exhaust-pipe", TunnelThings.ExhaustPipe), ("spanner", TunnelThings.Spanner),
        ("side-cover", SpareThings.SideCover), ("drill-point", SpareThings.DrillPoint),
    ];

    private static readonly ShedBench View = new();
    public static Painting Ground { get; } = View.Background("shed-bench");
    /// <summary>In the order of the list.</summary>
    public static IReadOnlyList<Painting> Spares { get; } =
    [
        View.Part("spare-engine"),
        View.Part("spare-grease-gun"),
        View.Part("spare-push-rod"),
        View.Part("spare-ball-bearing"),
        View.Part("spare-fan-wheel"),
        View.Part("spare-battery"),
        View.Part("spare-chain-wheel"),
        View.Part("spare-front-wheel"),
        View.Part("spare-exhaust-pipe"),
        View.Part("spare-spanner"),
        View.Part("spare-side-cover"),
        View.Part("spare-drill-point"),
    ];
    public static IReadOnlyList<Painting> SpareIcons { get; } =
        [.. Wanted.Select(thing => ItemIcon.Of($"spare-{thing.Name}-icon", thing.Thing))];

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(196, 172, 164), new(166, 144, 152));
        s.Lamp(1010, 120, 560, new(255, 206, 140), 0.95f, reach: 1200, size: 70);
        s.OnBack(Shelves);
        s.OnBack(p =>
        {
            p.Put(new Prop(Lanterns.Storm(Material.Brass, true)), 1010, 214, 190, Footing.Hanging);
            p.Later(q => q.Glow(1010, 150, 420, new(255, 176, 90), 0.4f));
        });
        // Each hides among things of its colour, and behind what comes after it.
        Want(s, 7, 246, 336, 220, 8);
        Want(s, 9, 1424, 176, 150, 12);
        Want(s, 1, 1284, 336, 84, 8);
        Hang(s, 0, ("postal-horn", 460, 120), ("ice-skate", 640, 110), ("gloves", 1190, 120),
            ("chains", 1420, 150), ("knot", 1640, 120));
        Stand(s, 0, ("potted-plant", 130, 190, 0), ("mantelpiece-clock", 330, 160, 0), ("drum", 520, 120, 0),
            ("books", 700, 130, 0), ("honey-pot", 850, 116, 0), ("teapot", 1180, 120, 0), ("hiking-boot", 1380, 130, 0),
            ("radio", 1560, 150, 0), ("top-hat", 1760, 120, 0));
        Stand(s, 0, ("onion", 240, 60, 0), ("candle", 1064, 96, 0), ("spiral-shell", 610, 56, 0));
        Hang(s, 1, ("red-paper-lantern", 800, 110));
        Want(s, 5, 250, 626, 96, 0);
        Want(s, 2, 972, 572, 20, 74);
        Want(s, 0, 1420, 626, 150, 0);
        Want(s, 11, 1748, 626, 196, 6);
        Want(s, 4, 560, 626, 118, 12);
        Hang(s, 1, ("umbrella", 1750, 150));
        Stand(s, 1, ("toolbox", 170, 140, 0), ("nest-with-eggs", 380, 92, 0), ("seedling", 500, 120, 0), ("amphora", 640, 140, 0),
            ("garlic", 780, 84, 0), ("telescope", 960, 150, 0), ("jar", 1120, 130, 0), ("accordion", 1300, 160, 0),
            ("teddy-bear", 1520, 140, 0), ("plunger", 1660, 150, 12));
        Stand(s, 1, ("chestnut", 700, 56, 0), ("tulip", 1830, 130, 6), ("yarn", 1600, 66, 0), ("egg", 1210, 50, 0));
        Want(s, 6, 172, 826, 130, 9);
        Want(s, 3, 1062, 906, 96, 0);
        Want(s, 8, 1330, 884, 76, -16);
        Want(s, 10, 620, 906, 116, -8);
        Stand(s, 2, ("bucket", 160, 150, 0), ("guitar", 400, 220, 20), ("cactus", 706, 150, 0), ("camera", 860, 110, 0),
            ("alarm-clock", 1000, 116, 0), ("saxophone", 1250, 190, 0), ("trumpet", 1440, 130, 0), ("basket", 1640, 130, 0));
        Stand(s, 2, ("mouse-trap", 560, 60, 0), ("soap", 780, 46, 0), ("light-bulb", 1120, 76, 30),
            ("mushroom", 1560, 64, 0), ("yarn", 1780, 70, 0));
        s.Motes(new SKRect(300, 60, 1700, 900), 40, new(255, 214, 150), 1.5f);
    }

    private static void Shelves(Painter p)
    {
        p.Planks(new SKRect(0, 0, 1920, 1080), Tar.Of(new(116, 88, 76)), 110, upright: true, length: 700);
        for (var i = 0; i < Floors.Length; i++)
        {
            p.Hollow(new SKRect(-60, i == 0 ? -60 : Floors[i - 1] + 26, 1980, Floors[i]), 60, strength: 0.7f);
            p.Form(Paths.Rect(-10, Floors[i], 1940, i == 2 ? 190 : 34), Ash.Of(new(176, 126, 84)), 3);
        }
    }

    private static void Stand(Scenery s, int floor, params (string Icon, float X, float Height, float Turn)[] things) =>
        s.OnBack(p =>
    {
        foreach (var (icon, x, height, turn) in things)
            p.Put(new Prop(icon) { Turn = turn }, x, Floors[floor] + 4, height);
    });

    private static void Hang(Scenery s, int floor, params (string Icon, float X, float Height)[] things) => s.OnBack(p =>
    {
        foreach (var (icon, x, height) in things)
        {
            var top = floor == 0 ? 30 : Floors[floor - 1] + 44;
            p.Line(x, top - 12, x, top + 8, Material.Brass.Color, 6);
            p.Put(icon, x, top + height, height, Footing.Hanging);
        }
    });

    private static void Want(Scenery s, int index, float x, float foot, float height, float turn) =>
        s.ApartBehind($"spare-{Wanted[index].Name}",
            () => s.OnBack(p => p.Put(Wanted[index].Thing with { Turn = turn }, x, foot, height, Footing.Lying)));
}
