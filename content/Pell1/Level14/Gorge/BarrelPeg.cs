using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;

namespace BrindleCove.Content.Pell1.Level14;

public sealed partial class Level14Scene
{
    private void AtBarrel(Place yard)
    {
        var barrel = ZoomShot(25, yard.Area(GorgeRoom.Barrel), BarrelPeg.Ground);
        var loose = barrel.Collectable(Peg, BarrelPeg.Loose).Hidden();
        var drop = barrel.Part(BarrelPeg.LastDrop).Hidden();
        var bung = barrel.Part(BarrelPeg.InTheBarrel);
        StepsIn(24, barrel).Click(bung).Sounds(HouseSounds.WaterDrop)
            .Plays(1.4f, clip => clip.Shift(bung, 0, 60, until: 0.3f).Vanish(bung, 0.3f, 0.5f).Appear(drop, 0.4f, 0.5f)
                .Shift(drop, 0, -250, 0.6f, 1.1f, Ease.InQuad).Fade(drop, 0, 1.1f, 1.2f).Appear(loose, 1, 1.4f)).Hides(drop).Started.Says(Line(42));
    }
}

/// <summary>A barrel with a peg. What was in it is long forgotten, but for one drop.</summary>
internal sealed class BarrelPeg() : SmallSet(CatcherLight.Gorge, centimetre: 13, above: 14, far: 150)
{
    private static readonly BarrelPeg View = new();
    public static Painting Ground { get; } = View.Background("barrel-peg");
    public static Painting InTheBarrel { get; } = View.Part("peg-in-the-barrel");
    public static Painting LastDrop { get; } = View.Part("last-drop");
    public static Painting Loose { get; } = View.Part("loose-peg");

    protected override void Behind(Painter p) => GorgeRoom.Behind(p, -230, -1600);

    protected override void Build(Set set)
    {
        set.Shape(c => c.Block(new(GorgeClay.Brick.Lit(0.16f), Grain.Stone), new(0, 30, -10), new(260, 10, 150), 1));
        set.Put(GorgeClay.LyingBarrel, 0, 25, -6, turn: 10);
        set.Shape(c => c.Ball(Makings.Dark, new(0, -3, 18.6f), new System.Numerics.Vector3(2.7f, 2.7f, 1.2f)));        // where the peg sits
        set.Put(Finds.Goblet, 36, 25, 20, turn: -10, scale: 0.9f);
        set.Put(Finds.Snail, -36, 25, 20, turn: 30, scale: 0.8f);
        set.Apart("loose-peg", Set.Lying(new(CatcherFinds.Peg), 66), 8, 25, 18, scale: 1.1f);
        set.Apart("last-drop", GorgeClay.Drop, 2, 2, 19);
        set.Apart("peg-in-the-barrel", CatcherFinds.Peg, 0, -3, 12, nod: 62, scale: 1.1f);
    }
}
