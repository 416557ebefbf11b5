using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level14;

public sealed partial class Level14Scene
{
    private void AtPole() =>
        Holds(11, SKRectI.Create(926, 250, 130, 220), LivingPole.Ground, Lantern, LivingPole.BurningLantern, StoreTentRoom.LanternOnThePole,
            around: near => near.Area(LivingPole.Nest).Says("Pell_L14_Nest")).Says(Line(26));
}

/// <summary>A pole that was a tree. A swallow still takes it for one, and a lantern burns at noon.</summary>
internal sealed class LivingPole() : SmallSet(CatcherLight.StoreTent, centimetre: 7.6f, above: 4, far: 150)
{
    private static readonly LivingPole View = new();
    public static Painting Ground { get; } = View.Background("tent-pole");
    public static Painting BurningLantern { get; } = View.Part("burning-lantern");
    public static Painting Nest { get; } = View.Detail("nest-on-the-pole", StoreClay.Nest);

    protected override void Behind(Painter p) => StoreTentRoom.Behind(p, -1780, -300);

    protected override void Build(Set set)
    {
        set.Put(StoreClay.Pole, -6, 162, 0);
        set.Put(StoreClay.Nest, -51, -35, 2);
        set.Put(Finds.Sunglasses, -6, 14, 10, turn: 6, scale: 0.9f);
        set.Apart("burning-lantern", StoreClay.BurningLantern, 14, 46, 12, turn: -8, scale: 1.5f);
    }
}
