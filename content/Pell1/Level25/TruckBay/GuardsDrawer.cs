using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level25;

public sealed partial class Level25Scene
{
    private void AtBenchDrawer()
    {
        var drawer = ZoomShot(1, bay.Area("drawer", BayRoom.DrawerAt), GuardsDrawer.Ground);
        drawer.Trigger.Sounds(HouseSounds.DrawerOpen);
        drawer.Collectable(Pump, GuardsDrawer.Pump);
        drawer.Collectable(Brush, GuardsDrawer.Brush);
        drawer.Trigger.SaysAfterwards("Pell_L25_Bay_Drawer_Done");
        Thirst();
    }

    /// <summary>A bird of brass that wants to drink.</summary>
    private void Thirst()
    {
        var pump = Container(0, Pump, PumpOnTheBench.Ground);
        var drink = StepsIn(0, pump);
        var dry = pump.Part(PumpOnTheBench.Dry);
        var bottle = pump.Part(PumpOnTheBench.Bottle).Hidden();
        var full = Empties(Pump, pump.Collectable(FullPump, PumpOnTheBench.Full).Hidden());
        drink.Drop(Oil, SkiaSharp.SKRectI.Create(300, 120, 700, 560)).Says(Line(1)).Sounds(HouseSounds.WaterDrop)
            .Plays(1.5f, clip => clip.Show(bottle).Turn(bottle, 74, 0.1f, 0.5f).Vanish(bottle, 1.1f, 1.4f).Hide(dry, 0.9f).Show(full, 0.9f)).Hides(bottle, dry).Shows(full);
    }
}

/// <summary>A drawer that was tidied once, by somebody else.</summary>
internal sealed class GuardsDrawer() : BayView(1660, 680, centimetre: 17, above: 62, far: 110)
{
    private static readonly GuardsDrawer View = new();
    public static Painting Ground { get; } = View.Background("bench-drawer");
    public static Painting Pump { get; } = View.Part("pump-in-the-drawer");
    public static Painting Brush { get; } = View.Part("brush-in-the-drawer");

    protected override void Build(Set set)
    {
        set.Box(BayClay.Bench, 0, 10, 0, 62, 40, 12, lining: Makings.Cloth(new(72, 96, 112)));
        set.Shape(c => c.Block(BayClay.Bench.Lit(-0.1f), new(8, 6, 0), new(1.8f, 8, 38), 0.5f));
        set.Put(Finds.Clamp, 20, 10, -9, 70, scale: 0.8f);
        set.Put(Finds.NutAndBolt, 19, 10, 9, 10, scale: 0.7f);
        set.Put(Finds.Sandwich, -22, 10, -12, 24, scale: 0.7f);
        set.Put(Finds.Paperclip, 26, 10, 12, 20, scale: 0.6f);
        set.Apart("brush-in-the-drawer", BayFinds.Brush, -9, 9.4f, 11, 8, scale: 0.92f);
        set.Apart("pump-in-the-drawer", Set.Lying(BayFinds.Pump(isFull: false), 24), -7, 7.6f, -5, scale: 0.92f);
    }
}

internal sealed class PumpOnTheBench : BenchTop
{
    private static readonly PumpOnTheBench View = new();
    public static Painting Ground { get; } = View.Background("pump-on-the-bench");
    public static Painting Dry { get; } = View.Part("thirsty-pump");
    public static Painting Full { get; } = View.Part("full-pump");
    public static Painting Bottle { get; } = View.Part("oil-above-the-pump");

    protected override void Lay(Set set)
    {
        set.Apart("thirsty-pump", BayFinds.Pump(isFull: false), -3, Top, 4, -10, scale: 1.35f);
        set.Apart("full-pump", BayFinds.Pump(isFull: true), -3, Top, 4, -10, scale: 1.35f);
        set.Apart("oil-above-the-pump", BayFinds.Oil, -18, Top - 4, 4, 0, 0, 0, 0.9f);
    }
}
