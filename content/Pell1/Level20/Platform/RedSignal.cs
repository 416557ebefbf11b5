using System.Numerics;
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level20;

public sealed partial class Level20Scene
{
    private void AtSignal()
    {
        var afar = platform.Part(PlatformRoom.RedLamp);
        ZoomShot(20, platform.Area(PlatformRoom.Signal), RedSignal.Ground).Collectable(RedGlass, RedSignal.Glass).Hides(afar);
    }
}

/// <summary>Its red glass sits in a loose ring. The green one was never needed.</summary>
internal sealed class RedSignal() : PlatformNear(1166, 400, centimetre: 13, above: 3)
{
    private static readonly RedSignal View = new();
    public static Painting Ground { get; } = View.Background("red-signal-near");
    public static Painting Glass { get; } = View.Part("red-signal-glass");

    protected override void Build(Set set)
    {
        set.Put(PlatformClay.Signal, 0, 186, 0, -10);
        set.Shape(c =>        // all that light comes out of a bulb like a plum
        {
            using var there = c.At(0, -10, 0, -10);
            c.Ball(PlatformClay.Black, new(0, 0, 4), new Vector3(8.4f, 8.4f, 3));
            foreach (var (radius, lit) in new[] { (7.4f, -0.1f), (6, 0.1f), (4.6f, 0.24f) })        // a mirror of three rings
                c.Ring(Makings.Steel.Lit(lit), new(0, 0, 5.6f), radius, 0.8f);
            c.Ball(Makings.Brass, new(0, 3.4f, 6.6f), new Vector3(2, 1.9f, 1.8f));
            c.Ball(new(new(255, 206, 150), Grain.None) { Glow = 0.8f }, new(0, -0.4f, 7), new Vector3(3.4f, 3.6f, 2.4f));
        });
        set.Apart("red-signal-glass", PlatformFinds.RedGlass, 1.4f, -0.6f, 8.6f, -10, 0, 9, 1.06f);
    }
}
