using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level22;

public sealed partial class Level22Scene
{
    /// <summary>Under the basin, in wet socks.</summary>
    private void AtDrain(Place way, Place far)
    {
        var (shut, open) = (dock.Part(DockRoom.Grate), dock.Part(DockRoom.GrateOpen).Hidden());
        var drain = ZoomShot(40, way.Area("grate", DockRoom.Grate.Area), GrateNear.Ground);
        var grate = drain.Part(GrateNear.Grate);
        var hook = drain.Part(GrateNear.Hook).Hidden();
        StepsIn(42, drain).Drop(GrateHook, drain.Spot("two holes", GrateNear.Grate.Area)).Says(Line(30)).Refuses(Line(66), Crowbar)
            .Sounds(HouseSounds.MetalClang).Plays(2.4f, clip => clip.Appear(hook, 0, 0.2f).Shift(hook, 0, 34, 0.5f, 0.9f).Shift(grate, 0, 34, 0.5f, 0.9f).At(1, Sound(HouseSounds.GearTurns).Play)
                .Shift(hook, -470, 60, 0.9f, 1.7f).Shift(grate, -470, 60, 0.9f, 1.7f).At(1.9f, Sound(HouseSounds.WaterDrop).Play))
            .Hides(drain, shut).Shows(far, open).ThenCloses().Started.Says(Line(52));
    }

    private void DockItems()
    {
        Item(GrateHook, DockFinds.GrateHook, turn: 24);
        Item(CraneWheel, YardFinds.CraneWheel);
    }
}

internal static class DockFinds
{
    /// <summary>Two prongs, and a handle that fits a wet hand. Nine boots hang on its brothers.</summary>
    public static Sculpture GrateHook { get; } = new(c =>
    {
        foreach (var side in AnimalParts.Sides)
            c.Bend(Steel.Lit(0.1f), 1.1f, 0.8f, 0, new(0, -15, 0), new(side * 4, -12, 0), new(side * 4.6f, -5, 0), new(side * 4.6f, 0, 0), new(side * 4.6f, 1, 4));
        c.Rod(Steel.Lit(0.1f), 1.3f, 1.3f, 0, new(0, -14, 0), new(0, -30, 0));
        c.Rod(DockClay.Beak, 2, 2, 0, new(-8, -31, 0), new(8, -31, 0));
        c.Ball(DockClay.Beak.Lit(-0.2f), new(0, -31, 0), 2.6f);
    });
}

/// <summary>Two holes, green water, and somebody who lives there.</summary>
internal sealed class GrateNear() : DockView(430, 860, centimetre: 10, above: 58, far: 230)
{
    private static readonly GrateNear View = new();
    public static Painting Ground { get; } = View.Background("drain-near");
    public static Painting Grate { get; } = View.Part("grate-near");
    public static Painting Hook { get; } = View.Part("hook-in-the-grate");

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            foreach (var (x, z, wide, deep) in new[] { (-88f, 0f, 76f, 180f), (88, 0, 76, 180), (0, -64, 99, 60), (0, 64, 99, 60) })
                c.Block(DockClay.Stone.Lit(x * 0.0006f + 0.02f), new(x, 5, z), new(wide, 10, deep), 1.4f);
            foreach (var side in AnimalParts.Sides)
            {
                c.Block(DockClay.Wet.Lit(-0.1f), new(side * 51, 22, 0), new(6, 40, 70), 1);
                c.Block(DockClay.Wet.Lit(-0.16f), new(0, 22, side * 35), new(104, 40, 6), 1);
            }
            c.Block(new(new(60, 150, 118), Grain.None, 1, 0, 0.9f) { Glow = 0.14f }, new(0, 38, 0), new(104, 4, 70), 0.6f);
            for (var i = 0; i < 5; i++)        // steps of iron, for wet socks
                c.Rod(DockClay.Rust, 1.8f, 1.8f, 0, new(24, 4 + i * 8, -31), new(42, 4 + i * 8, -31));
        });
        set.Put(Finds.RubberDuck, -26, 37, 6, 30, scale: 1.1f);
        set.Put(Finds.Sock, 72, 0, 36, 30, -86, 24, 1.1f);
        set.Apart("grate-near", new(c =>
        {
            for (var i = 0; i < 9; i++)
                c.Block(DockClay.Rust.Lit(i % 3 * 0.04f), new(i * 11 - 44, 0, 0), new(5.6f, 4, 62), 1);
            foreach (var z in new[] { -29f, 29 })
                c.Block(DockClay.Rust.Lit(0.1f), new(0, -0.6f, z), new(98, 5, 7), 1);
            c.Block(DockClay.Rust.Lit(0.14f), new(0, -0.8f, 0), new(98, 5, 18), 1.4f);
            foreach (var x in new[] { -4.6f, 4.6f })
                c.Ball(Makings.Dark, new(x, -3.4f, 0), new Vector3(2.2f, 1.2f, 2.2f));
        }), 0, -1, 0);
        set.Apart("hook-in-the-grate", DockFinds.GrateHook, 0, -2, 0, 0, -12, 0, 1.1f);
    }
}
