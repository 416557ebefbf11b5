using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level22;

public sealed partial class Level22Scene
{
    /// <summary>Above the street hangs a tin as big as a bath. Somebody has lost a key in it.</summary>
    private void AtChainHoist()
    {
        var (up, down) = (store.Part(TinCity.TinUp), store.Part(TinCity.TinDown).Hidden());
        var hoist = ZoomShot(29, store.Area("chain hoist", TinCity.HoistAt).AlsoTouchedAt(TinCity.PostAt), ChainHoist.Ground);
        var lower = StepsIn(28, hoist, inOrder: true);
        var (above, below) = (hoist.Part(ChainHoist.Above), hoist.Part(ChainHoist.Below).Hidden());
        var key = hoist.Collectable(RoundKey, ChainHoist.Key).Hidden();
        var handle = hoist.Part(ChainHoist.Handle).Hidden();
        store.FromAfar(840, 509, width: 264, handle);
        var grip = hoist.Area("crank on the axle", ChainHoist.Handle.Area).Hidden();
        lower.Drop(Crank, ChainHoist.Handle).Says(Line(17)).Refuses(Line(67), PumpHandle, WinchHandle).Sounds(InterfaceSounds.BrassLatch).Plays(0.4f, clip => clip.Appear(handle, 0, 0.2f)).Shows(grip);
        lower.Click(grip).Sounds(TinSounds.Chain).Plays(3.2f, clip => clip.Turn(handle, 1080, 0, 2.3f, Ease.InOutSine).Hide(above, 0.1f).Shift(below, 0, ChainHoist.Way, 0, 0.05f).Show(below, 0.1f).Shift(below, 0, 0, 0.1f, 2.4f, Ease.InOutSine).Show(key, 2.5f))
            .Hides(grip, up).Shows(down);
    }
}

/// <summary>A red box of cogs, a square axle, and a very long chain.</summary>
internal sealed class ChainHoist() : StoreView(640, 300, centimetre: 8.4f, above: 12, far: 300)
{
    /// <summary>How far the tin comes down, in pixels.</summary>
    public const float Way = 640;

    private static readonly ChainHoist View = new();
    public static Painting Ground { get; } = View.Background("chain-hoist-near");
    public static Painting Handle { get; } = View.Part("crank-on-its-axle");
    public static Painting Above { get; } = View.Part("big-tin-above");
    public static Painting Below { get; } = View.Part("big-tin-below");
    public static Painting Key { get; } = View.Part("key-in-the-tomatoes");

    protected override void Build(Set set)
    {
        set.Put(TinClay.HoistPost, -40, 150, 0, scale: 1.5f);
        set.Shape(c =>        // the street below the tin
        {
            foreach (var (i, tins) in new[] { 4, 3, 5, 2, 4, 3 }.Index())
                c.Tower(-14 + i * TinClay.Wide, 88, -62 - i % 2 * 18, tins, i, 0.12f);
        });
        set.Apart("crank-on-its-axle", new(c =>
        {
            using (c.At(0, 0, 0, scale: 1.3f))
            using (c.At(9, 4, 0))
                c.Put(StoreFinds.Crank);
        }), -40, -18, 33);
        set.Apart("big-tin-above", new(c => TinClay.BigTin(c, isOpen: false)), 32, -30, -10, 10);
        set.Apart("big-tin-below", new(c =>
        {
            TinClay.BigTin(c, isOpen: true);
            const int tomatoes = 40;
            for (var i = 0; i < tomatoes; i++)
            {
                var (sin, cos) = MathF.SinCos(i * 2.4f);
                var far = 5.6f * MathF.Sqrt(i);
                using var place = c.At(sin * far, -82 - 5 * (1 - i / (float)tomatoes) + i % 3, cos * far, i * 50, 24, i % 3 * 16 - 16);
                c.Ball(Glaze(new SKColor(216, 54, 42).Lit(i % 3 * 0.08f - 0.06f)), default, new Vector3(5.6f, 4.8f, 5.6f));
                foreach (var way in Circle(4, 1.3f, 0))
                    c.Ball(Glaze(new(96, 160, 62)), way + new Vector3(0, -4.6f, 0), new Vector3(1.3f, 0.5f, 1.3f));
            }
        }), 32, 45, -10, 10);
        set.Apart("key-in-the-tomatoes", new(c =>
        {
            using (c.At(0, 0, 0, 14, 0, 170, 1.2f))
                c.Put(StoreFinds.RoundKey);
        }), 30, -48, 6, scale: 0.9f);
    }
}
