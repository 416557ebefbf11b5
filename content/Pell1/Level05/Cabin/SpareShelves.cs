using BrindleCove.Content.Kit;
using Pell_Common.Pell_Level_5;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level05;

public sealed partial class Level05Scene
{
    /// <summary>Thirteen spares, of which three matter.</summary>
    private Search SpareEverything(Thing opensFrom)
    {
        var search = Search(1, LevelManager_5.SearchDone, opensFrom, SpareShelves.Ground);
        search.Group(
            (SpareShelves.Drill, SpareShelves.Listed("drill"), "DrillerHasCollected"),
            (SpareShelves.Stapler, SpareShelves.Listed("stapler"), "stabllerhascompleted"),
            (SpareShelves.Clay, SpareShelves.Listed("clay"), "clayHasOnCompleted"),
            (SpareShelves.Screw, SpareShelves.Listed("screw"), "srowHascompleted"));
        search.Group(
            (SpareShelves.Spray, SpareShelves.Listed("spray"), "SprayHasOncompleted"),
            (SpareShelves.Tape, SpareShelves.Listed("tape"), "selloHasOnCompleted"),
            (SpareShelves.Glue, SpareShelves.Listed("glue"), "CluegunHasCompleted"),
            (SpareShelves.Iron, SpareShelves.Listed("iron"), "soldringHasCompkleted"));
        search.Group(
            (SpareShelves.Compass, SpareShelves.Listed("compass"), "CompassFound"),
            (SpareShelves.Timer, SpareShelves.Listed("timer"), "TimerFound"),
            (SpareShelves.Magnet, SpareShelves.Listed("magnet"), "MagnetFound"),
            (SpareShelves.Torch, SpareShelves.Listed("torch"), "TorchFound"),
            (SpareShelves.Yarn, SpareShelves.Listed("yarn"), "YarnFound"));
        search.Riddle(SpareShelves.Compass.Name, "Pell_L5_Find_0");
        search.Riddle(SpareShelves.Timer.Name, "Pell_L5_Find_1");
        search.Riddle(SpareShelves.Yarn.Name, "Pell_L5_Find_2");
        search.NextTime(new SpareShelves(visit: 2));
        return search;
    }
}

/// <summary>The inside of the spare-everything cupboard, in green lamplight: shelves, a corner for what is long, and a
/// heap.</summary>
internal sealed class SpareShelves(int visit = 1) : CrowdedPlace(ShipLight.Cabin, centimetre: 8f, above: 17, wanted: 13, visit)
{
    private static readonly Material Wood = Material.Painted.Of(new(140, 108, 156)) with { Strength = 0.4f };

    private static readonly SpareShelves View = new();

    /// <summary>As the list of what is wanted shows it.</summary>
    public static Painting Listed(string thing) => View.Icon($"spare-{thing}");

    public static Painting Ground { get; } = View.Background("spare-shelves");
    public static Painting Drill { get; } = View.Find("spare-drill");
    public static Painting Stapler { get; } = View.Find("spare-stapler");
    public static Painting Clay { get; } = View.Find("spare-clay");
    public static Painting Screw { get; } = View.Find("spare-screw");
    public static Painting Spray { get; } = View.Find("spare-spray");
    public static Painting Tape { get; } = View.Find("spare-tape");
    public static Painting Glue { get; } = View.Find("spare-glue");
    public static Painting Iron { get; } = View.Find("spare-iron");
    public static Painting Compass { get; } = View.Find("spare-compass");
    public static Painting Timer { get; } = View.Find("spare-timer");
    public static Painting Magnet { get; } = View.Find("spare-magnet");
    public static Painting Torch { get; } = View.Find("spare-torch");
    public static Painting Yarn { get; } = View.Find("spare-yarn");

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(188, 176, 206), new(166, 154, 186));
        s.Lamp(380, 120, 520, new(206, 255, 196), 1.35f, reach: 1200, size: 90);
        s.Lamp(960, 760, 480, new(255, 226, 190), 1.4f, reach: 1200, size: 90);
        s.Lamp(1700, 300, 420, new(255, 186, 170), 0.9f, reach: 700, size: 90);
    }

    protected override void Fill(Crowd c)
    {
        c.Deep = 36;
        c.Cloths = [new(140, 116, 170), new(96, 140, 150), new(170, 120, 130)];
        c.OnBack(p => p.Planks(new SKRect(0, 0, 1920, 1080), Wood.Lit(-0.06f), 130, upright: true, length: 3000));
        foreach (var (x, foot, high) in new[] { (20f, 1080f, 150f), (706, 650, 90), (1296, 650, 90), (1900, 1080, 150) })
            c.Front(x, foot, 36, post => post.Block(Wood.Lit(-0.08f), new(0, -high / 2, -18), new(3.4f, high, 36), 0.8f));
        c.Boards = Wood;
        var drawer = Holder.Drawer(Wood.Lit(0.1f), Material.Brass, 60, 10, 28);
        c.Held(330, 570, drawer, [Finds.OilCan, Finds.Hammer, Finds.HandDrill, Finds.Clamp, Finds.Pencil, ShipThings.Drill.Wanted("spare-drill"), Finds.Paintbrush], before: 7);
        c.Held(1500, 600, Holder.Crate(Wood.Lit(0.24f), 36, 11, 22), [Finds.BottlePost, Finds.Plunger, Finds.Ruler, Finds.TinOpener, ShipThings.SprayCan.Wanted("spare-spray")]);
        c.Below(1010, 370, ShipFittings.Rope.Sized(0.5f).Called("rope"));
        c.Below(880, 370, Finds.Plug);
        c.Below(1220, 370, Finds.KeyRing);
        c.Below(1760, 300, Finds.WindChime);
        c.Row(40, 690, 280, CupboardThings.Amphora, Finds.Telescope, Finds.LightBulb, Finds.Battery, Finds.SafetyPin,
            ShipThings.Tape.Wanted("spare-tape"), Finds.Compass.Wanted("spare-compass"), Finds.Paperclip);
        c.Row(40, 690, 570, Finds.Padlock, Finds.NutAndBolt);
        c.Row(730, 1280, 370, Finds.Globe, Finds.WeatherCock, Finds.MouseTrap, Finds.PushPin, Finds.Timer.Wanted("spare-timer"),
            ShipThings.GlueGun.Wanted("spare-glue"));
        c.Row(1320, 1880, 300, Finds.Microscope, Finds.Projector, Finds.Thermometer,
            Finds.LumpOfClay.Wanted("spare-clay"), ShipThings.Stapler.Wanted("spare-stapler"));
        c.Row(730, 1280, 640, Finds.OilDrum, Finds.CuckooClock, Finds.Tin, Finds.TapeMeasure);
        c.Row(1320, 1880, 600, Finds.Vice, Finds.Sponge, Finds.Magnet.Wanted("spare-magnet"));
        c.Boards = null;
        c.Pile(new SKRect(30, 710, 1890, 900),
            Finds.Wheel, Finds.Toolbox, Finds.Lifebelt, Finds.Ladder, Finds.Gear, CupboardThings.Gloves, CupboardThings.Boot, CupboardThings.Trumpet,
            ShipThings.SolderingIron.Wanted("spare-iron"), ShipThings.Screw.Wanted("spare-screw"), ShipFittings.LeatherHood,
            Finds.Sled, Finds.Balloon, Finds.Firewood, Finds.Anchor, Finds.Bus, Finds.PedalWithArm, Finds.Capsules,
            Finds.Torch.Wanted("spare-torch"),
            Finds.Glove, Finds.Scarf, Finds.Yarn.Wanted("spare-yarn"), Finds.Rocket, Finds.Abacus, Finds.TableTennis, Finds.HotDog);
        c.Front(960, 906, c.Deep, ground => ground.Block(Wood.Lit(0.06f), new(0, 2, -c.Deep / 2), new(244, 4, c.Deep), 0.6f));
        c.Front(960, 1050, 42, edge =>
        {
            edge.Block(Wood, new(0, 0, 0), new(244, 34, 5), 1.4f);
            edge.Block(Material.Brass, new(0, -17.4f, 0), new(244, 1.6f, 5.6f), 0.5f);
        });
    }

    protected override void Air(Scenery s) => s.Motes(new SKRect(260, 120, 1660, 900), 40, new(220, 255, 214));
}
