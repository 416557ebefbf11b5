using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level05;

public sealed partial class Level05Scene
{
    private void AtHopper()
    {
        var hopper = ZoomShot(3, engineRoom.Area("ballast hopper", 230, 590, 160, 190), Hopper.Ground);
        var pour = StepsIn(3, hopper, inOrder: true);
        var key = hopper.Collectable(CabinKey, Hopper.Key).Hidden();
        key.Taken.Says(Line(3));
        var sand = hopper.Part(Hopper.Sand);
        hopper.Collectable(Relay, Hopper.Relay);
        var latch = hopper.Part(Hopper.Latch);
        var drawn = hopper.Part(Hopper.LatchDrawn).Hidden();
        pour.Click(latch).Sounds(HouseSounds.LockNotch).Plays(0.4f, clip => clip.Vanish(latch, until: 0.2f).Appear(drawn, until: 0.2f));
        var lever = hopper.Part(Hopper.Lever).Hidden();
        var pull = pour.Drop(Lever, Hopper.Lever).Says(Line(2)).SaysFirst(Line(2))
            .Refuses(Line(75), Crank).Refuses("Pell_L5_BrushForSand", Brush).Sounds(ShipSounds.SandRuns)
            .Plays(2.5f, clip => clip.Appear(lever, until: 0.3f).Show(key).Vanish(sand, 0.4f, 2.2f));
        pull.Shows(engineRoom.Part(EngineRoom.BallastOut).Hidden());
        Confirms(pull, 0);
        LooseWires();
    }
}

/// <summary>The ballast: a funnel full of sand, a latch, and a square shaft without its lever.</summary>
internal sealed class Hopper() : SmallSet(ShipLight.EngineRoom, centimetre: 13, above: 30, far: 190)
{
    private static readonly Hopper View = new();
    public static Painting Ground { get; } = View.Background("hopper");
    public static Painting Key { get; } = View.Part("hopper-key");
    public static Painting Sand { get; } = View.Part("hopper-sand");
    public static Painting Relay { get; } = View.Part("hopper-relay");
    public static Painting Latch { get; } = View.Part("hopper-latch");
    public static Painting LatchDrawn { get; } = View.Part("hopper-latch-drawn");
    public static Painting Lever { get; } = View.Part("hopper-lever");

    protected override void Build(Set set)
    {
        set.Wall(ShipLight.NearPetrol, 0, 50, -52, 190, 120, 11);
        set.Boards(Material.Walnut.Of(new(92, 76, 74)), 0, 50, 0, 190, 110, 4, 7);
        set.Shape(c =>
        {
            using var place = c.At(0, -6, -6);
            c.Funnel();
            c.FunnelWorks();
        });
        set.Put(Finds.Bucket, -44, 50, 24, turn: 20);
        set.Apart("hopper-key", ShipThings.CabinKey.Sculpture!, -1, -5, -4, nod: -50, roll: 8, scale: 1.25f);
        set.Apart("hopper-sand", new(c => c.Sand()), 0, -6, -6);
        set.Moves("hopper-relay", ShipThings.Relay.Sculpture!, -27, -16, 17, turn: 14, nod: -24, roll: -14, scale: 0.95f);
        var bolt = new Sculpture(c =>
        {
            c.Rod(Material.Steel.Lit(0.1f), 1.5f, 1.5f, 0, new(-10, 0, 0), new(10, 0, 0));
            c.Rod(Material.Steel.Lit(0.1f), 0.8f, 0.8f, 0, new(-3, 0, 0), new(-3, 1.4f, 4));
            c.Ball(Makings.Glaze(new(176, 56, 46)), new(-3, 1.6f, 4.8f), 1.8f);
        });
        set.Apart("hopper-latch", bolt, -14, 8, 33);
        set.Apart("hopper-latch-drawn", bolt, -27, 8, 33);
        set.Apart("hopper-lever", ShipThings.Lever.Sculpture!, 17, -6.6f, 36, scale: 1.5f);
    }
}
