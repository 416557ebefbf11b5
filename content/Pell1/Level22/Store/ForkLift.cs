using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level22;

public sealed partial class Level22Scene
{
    /// <summary>Forty tins stand before the way on. What could lift them only starts under somebody heavy.</summary>
    private void AtForkLift()
    {
        var (low, high) = (store.Part(TinCity.Load), store.Part(TinCity.LoadUp).Hidden());
        var (leadAfar, driver) = (store.Part(TinCity.Lead).Hidden(), store.Part(TinCity.Driver).Hidden());
        var open = store.Way("to the loading bay", bay, TinCity.DoorAt.Left, TinCity.DoorAt.Top, TinCity.DoorAt.Width, TinCity.DoorAt.Height).Hidden();
        var pallet = store.Area("pallet of soup", TinCity.DoorAt).Says(Line(20));
        var lift = ZoomShot(30, store.Area("fork-lift", TinCity.LiftAt), ForkLift.Ground).Refuses("Pell_L22_OwnKey", BoatKey, ForkKey, RoundKey);
        var start = StepsIn(29, lift);
        var (lead, lamp) = (lift.Part(ForkLift.Lead).Hidden(), lift.Part(ForkLift.Lamp).Hidden());
        var sack = lift.Part(ForkLift.Peas).Hidden();
        var key = lift.Part(ForkLift.Key);
        var (flat, light) = (lift.Area("key of a flat battery", ForkLift.Dashboard).Says(Line(18)), lift.Area("key below nobody", ForkLift.Dashboard).Says(Line(19)).Hidden());
        var heavy = lift.Group("somebody heavy").Hidden();
        var ignition = heavy.Area("ignition", ForkLift.Dashboard).Hidden();
        start.Drop(JumpLead, ForkLift.Lead).Says(Line(18)).Sounds(HouseSounds.Sparks).Plays(1.2f, clip => clip.Appear(lead, 0, 0.3f).Appear(lamp, 0.6f, 0.8f)).Hides(flat).Shows(light, ignition, leadAfar);
        start.Drop(Peas, ForkLift.Peas).Says(Line(19)).Sounds(HouseSounds.Cloth)
            .Plays(0.9f, clip => clip.Show(sack).Shift(sack, 0, 120, 0, 0).Shift(sack, 0, -8, 0, 0.35f, Ease.InQuad).Shift(sack, 0, 10, 0.35f, 0.55f).Shift(sack, 0, 0, 0.55f, 0.8f)).Shows(heavy, driver);
        start.Click(ignition).Sounds(TinSounds.Motor).Plays(1.1f, clip => clip.Turn(key, 50, 0, 0.3f).Shift(sack, 0, 4, 0.4f, 0.5f).Shift(sack, 0, -3, 0.5f, 0.6f).Shift(sack, 0, 4, 0.6f, 0.7f).Shift(sack, 0, 0, 0.7f, 0.8f))
            .Hides(ignition, lift, pallet).Shows(open).ThenCloses(0.2f).Started.Calls(script.ForksUp);
        StepsOn(55, store.Group("forks go up")).Automatic().Plays(5.4f, clip => clip.Shift(low, 0, ForkLift.Lifted, 2, 4.9f, Ease.InOutSine).Hide(low, 5).Show(high, 5).At(4.9f, Sound(HouseSounds.MetalClang).Play)).Completed.Says(Line(44));
    }
}

/// <summary>Its seat has a spring, its battery is flat, and its key is in it, as always.</summary>
internal sealed class ForkLift() : StoreView(1300, 590, centimetre: 6.7f, above: 3, far: 380)
{
    /// <summary>How far its forks go up, in pixels of the room.</summary>
    public const float Lifted = 341;

    /// <summary>Where the key can be turned.</summary>
    public static readonly SKRectI Dashboard = SKRectI.Create(955, 260, 130, 190);

    private const float X = 20, Ground0 = 55;

    private static readonly Vector3 Battery = new(-90, 0, 20);

    private static readonly ForkLift View = new();
    public static Painting Ground { get; } = View.Background("fork-lift-near");
    public static Painting Lead { get; } = View.Part("lead-on-the-battery");
    public static Painting Lamp { get; } = View.Part("fork-lift-is-awake");
    public static Painting Peas { get; } = View.Part("peas-on-the-seat");
    public static Painting Key { get; } = View.Part("key-of-the-fork-lift");

    protected override void Build(Set set)
    {
        set.Stones(new(new(118, 126, 150), Grain.Stone, 1, 0.6f) { IsMatt = true }, 0, Ground0, -10, 190, 110, 30);
        set.Put(TinClay.ForkLift, X, Ground0, 0);
        set.Put(TinClay.Load, X, Ground0, 0);
        set.Put(TinClay.Battery, X + Battery.X, Ground0, Battery.Z);
        set.Apart("lead-on-the-battery", TinClay.Lead(Battery), X, Ground0, 0);
        set.Apart("fork-lift-is-awake", new(c => c.Ball(SwitchClay.Pilot, new(X + 36, Ground0 - 57, 26), 2.6f)), 0, 0, 0);
        set.Apart("peas-on-the-seat", StoreFinds.Peas, X - 12, Ground0 - 76, 6, 0, scale: 0.86f);
        set.Apart("key-of-the-fork-lift", new(c =>
        {
            using (c.At(0, 0, 0, 0, 0, 0, 0.5f))
                c.Put(StoreFinds.ForkKey);
        }), X + 36, Ground0 - 60, 27);
    }
}
