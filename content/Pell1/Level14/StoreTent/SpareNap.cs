using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level14;

public sealed partial class Level14Scene
{
    private void AtHammock() =>
        Holds(14, StoreTentRoom.Hammock.Area, SpareNap.Ground, Rope, SpareNap.SpareRope, StoreTentRoom.RopeInTheHammock, around: near =>
        {
            near.Area(SpareNap.Clock).Says("Pell_L14_SleepingClock");
            near.Area(SpareNap.Newspaper).Says("Pell_L14_OldNews");
        }).Says(Line(69));
}

/// <summary>A hammock with all that a nap needs: a pillow, an alarm clock on a cushion, and spare rope.</summary>
internal sealed class SpareNap() : SmallSet(CatcherLight.StoreTent, centimetre: 11, above: 24, far: 170)
{
    private static readonly SpareNap View = new();
    public static Painting Ground { get; } = View.Background("spare-nap");
    public static Painting SpareRope { get; } = View.Part("spare-rope");
    public static Painting Clock { get; } = View.Detail("clock-on-a-cushion", StoreClay.ClockOnACushion);
    public static Painting Newspaper { get; } = View.Detail("newspaper-in-the-hammock", Finds.Newspaper);

    protected override void Behind(Painter p) => StoreTentRoom.Behind(p, -1240, -830);

    protected override void Build(Set set)
    {
        set.Put(Furniture.Hammock, 0, 70, 0, scale: 1.04f);
        set.Put(StoreClay.ClockOnACushion, -17, 14, 3, turn: 10);
        set.Put(Finds.Newspaper, 33, 9, 5, turn: -10, nod: -62, roll: -14);
        set.Apart("spare-rope", CatcherFinds.Rope, 9, 17, 4, turn: -12, nod: -14);
    }
}
