using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level14;

public sealed partial class Level14Scene
{
    /// <summary>On what it hangs, also in the film.</summary>
    private Action<Place> kettleFromAfar = null!;

    private void AtFireplace()
    {
        var fire = ZoomShot(5, camp.Area("fireplace", 1180, 670, 186, 184).AlsoTouchedAt(SKRectI.Create(1216, 604, 104, 66)), Fireplace.Ground);       // beside its chain lies the way into the tent
        var hang = StepsIn(4, fire);
        fire.Area(Fireplace.Cat).Says("Pell_L14_Firewood");
        var grapnel = fire.Collectable(Grapnel, Fireplace.Grapnel).Hidden();
        var (before, after) = (fire.Part(Fireplace.KettleOnAGrapnel), fire.Part(Fireplace.KettleOnAHook).Hidden());
        fire.Area("duck in the bucket", 156, 705, 160, 145).Says("Pell_L14_FireBucket").Sounds(HouseSounds.Squeak);
        kettleFromAfar = from => from.FromAfar(1106, 616, width: 340, before, after);
        kettleFromAfar(camp);
        hang.Drop(Hook, Fireplace.KettleOnAGrapnel).Says(Line(10)).Sounds(HouseSounds.MetalClang).Plays(1, clip => clip.Shift(before, 0, 26, 0, 0.4f).Vanish(before, 0.4f, 0.6f).Appear(after, 0.4f, 0.6f).Appear(grapnel, 0.5f, 0.8f));
    }
}

/// <summary>The soup hangs on a chain, and on something that is made for climbing.</summary>
internal sealed class Fireplace() : CampGround(1272, 700, centimetre: 7, above: 12, far: 260)
{
    private const float Ground0 = 50;

    private static readonly Fireplace View = new();
    public static Painting Ground { get; } = View.Background("fireplace");
    public static Painting KettleOnAGrapnel { get; } = View.Part("kettle-on-a-grapnel");
    public static Painting KettleOnAHook { get; } = View.Part("kettle-on-a-hook");
    public static Painting Grapnel { get; } = View.Part("grapnel-by-the-fire");
    public static Painting Cat { get; } = View.Detail("last-of-the-firewood");

    protected override void Build(Set set)
    {
        Soil(set, Ground0, 330, 190, -20);
        set.Put(CampFurniture.Fire, 0, Ground0, 0);
        set.Named("last-of-the-firewood", Finds.Chair, 62, Ground0, 14, -30, 0, 70, 1.5f);
        set.Put(Finds.Firewood, -66, Ground0, -14, 30, scale: 1.1f);
        set.Put(Finds.Bucket, -52, Ground0, 26, scale: 0.9f);
        set.Put(Finds.Salt, -34, Ground0, 34, scale: 0.7f);
        set.Apart("kettle-on-a-grapnel", new(c =>
        {
            using (c.At(0, -36, 0, scale: 0.9f))
                c.Put(CatcherFinds.Grapnel);
            Link(c, -59.5f);
            using (c.At(0, 0, 0, scale: 0.96f))
                c.Put(CampFurniture.Kettle);
        }), 0, Ground0 - 23, 0);
        set.Apart("kettle-on-a-hook", new(c =>
        {
            using (c.At(0.6f, -38, 0, scale: 0.9f))
                c.Put(CatcherFinds.Hook);
            Link(c, -61.5f);
            using (c.At(0, 0, 0, scale: 0.96f))
                c.Put(CampFurniture.Kettle);
        }), 0, Ground0 - 23, 0);
        set.Apart("grapnel-by-the-fire", CatcherFinds.Grapnel, 36, Ground0 - 2, 40, 30, 0, 76, 1.2f);
    }

    /// <summary>Holds whatever holds the kettle on its chain.</summary>
    private static void Link(Clay c, float y)
    {
        using var ring = c.At(0, y, 0, 70);
        c.Ring(CatcherFinds.Soot.Lit(0.2f), default, 4, 1);
    }

    protected override void Air(Scenery s) => s.InAir(p => p.Glow(630, 690, 300, new(255, 150, 70), 0.3f));
}
