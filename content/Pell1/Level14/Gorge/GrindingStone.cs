using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level14;

public sealed partial class Level14Scene
{
    private void AtWhetstone(Place yard)
    {
        yard.Collectable(RustyKey, GorgeRoom.KeyOnItsNail);
        var stone = ZoomShot(17, yard.Area(GorgeRoom.Whetstone), GrindingStone.Ground);
        var grind = StepsIn(21, stone);
        stone.Area(GrindingStone.OilCan).Says("Pell_L14_OilCan");
        var wheel = stone.Part(GrindingStone.Wheel);
        var sparks = stone.Part(GrindingStone.Sparks).Hidden();
        var bright = stone.Collectable(BrightKey, GrindingStone.ShiningKey).Hidden();
        grind.Drop(RustyKey, GrindingStone.Wheel).Says(Line(33)).Refuses("Pell_L14_NotToGrind").Sounds(HouseSounds.Sparks)
            .Plays(1.8f, clip => clip.Turn(wheel, 720, until: 1.5f).Show(sparks).Fade(sparks, 0, until: 0).Fade(sparks, 1, 0.1f, 0.3f).Fade(sparks, 0.5f, 0.5f, 0.7f)
                .Fade(sparks, 1, 0.8f, 1).Fade(sparks, 0, 1.2f, 1.5f).Appear(bright, 1.4f, 1.8f)).Hides(sparks);
    }
}

/// <summary>A stone, a trough and a treadle: rust comes here once.</summary>
internal sealed class GrindingStone() : SmallSet(CatcherLight.Gorge, centimetre: 10.4f, above: 12, far: 170)
{
    private static readonly GrindingStone View = new();
    public static Painting Ground { get; } = View.Background("grinding-stone");
    public static Painting Wheel { get; } = View.Part("grinding-wheel");
    public static Painting Sparks { get; } = View.Part("sparks");
    public static Painting OilCan { get; } = View.Detail("oil-can-by-the-stone");
    public static Painting ShiningKey { get; } = View.Part("shining-key");

    protected override void Behind(Painter p) => GorgeRoom.Behind(p, -860, -1560);

    protected override void Build(Set set)
    {
        set.Shape(c => c.Block(new(GorgeClay.Brick.Lit(0.16f), Grain.Stone), new(0, 51, -20), new(320, 10, 170), 1));
        set.Apart("grinding-wheel", new(GorgeClay.WhetWheel), 0, 46, 0);
        set.Put(GorgeClay.WhetFrame, 0, 46, 0);
        set.Named("oil-can-by-the-stone", Finds.OilCan, -46, 46, 6, turn: 20, scale: 1.1f);
        set.Put(GorgeClay.SharpThings, 50, 46, -6, turn: -20);
        set.Apart("sparks", GorgeClay.Sparks, -25, -8, 8);
        set.Apart("shining-key", Set.Lying(new(CatcherFinds.BrightKey), 74), 0, 10, 15, scale: 1.1f);
    }
}
