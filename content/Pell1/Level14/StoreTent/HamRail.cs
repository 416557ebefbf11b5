using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level14;

public sealed partial class Level14Scene
{
    private void AtHamRail() =>
        Holds(10, SKRectI.Create(200, 186, 350, 150), HamRail.Ground, Hook, HamRail.FreeHook, StoreTentRoom.HookOnTheRail, around: rail => rail.Area("seven hooks", 0, 0, 1260, 420).Says("Pell_L14_TightHooks")).Says(Line(25));
}

/// <summary>Eight hooks and no ham. Somebody has kept a list.</summary>
internal sealed class HamRail() : SmallSet(CatcherLight.StoreTent, centimetre: 10.6f, above: 3, far: 190)
{
    private static readonly HamRail View = new();
    public static Painting Ground { get; } = View.Background("ham-rail");
    public static Painting FreeHook { get; } = View.Part("free-hook");

    protected override void Behind(Painter p) => StoreTentRoom.Behind(p, -340, -260);

    protected override void Build(Set set)
    {
        set.Put(StoreClay.Rail, 4, 166, 0, turn: -4);
        set.Put(StoreClay.HamList, -26, 29, 4, roll: 3);
        var at = StoreClay.HookAt(StoreClay.FreeHook);
        set.Apart("free-hook", CatcherFinds.Hook, 4 + at.X, 166 + at.Y, at.Z, turn: 6);
    }
}
