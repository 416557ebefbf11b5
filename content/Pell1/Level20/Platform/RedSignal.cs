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
        set.Shape(c =>        // all that light comes out of a bulb like a pea
        {
            using var there = c.At(0, -10, 0, -10);
            c.Ball(PlatformClay.Black, new(0, 0, 4), new Vector3(8.4f, 8.4f, 3));
            c.Ball(new(new(255, 206, 150), Grain.None) { Glow = 0.8f }, new(0, 0, 7.4f), 2.2f);
            c.Ball(Makings.Brass, new(0, 2.6f, 6.6f), new Vector3(1.3f, 1.2f, 1.2f));
        });
        set.Apart("red-signal-glass", PlatformFinds.RedGlass, 1.4f, -0.6f, 8.6f, -10, 0, 9, 1.06f);
    }
}
