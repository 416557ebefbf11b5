using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level17;

public sealed partial class Level17Scene
{
    private void AtQuiver(Place light)
    {
        var (arrowAfar, leafAfar) = (hall.Part(HallRoom.Arrow), hall.Part(HallRoom.ArrowLeaf));
        var quiver = ZoomShot(13, light.Area(HallRoom.Quiver).AlsoTouchedAt(HallRoom.Arrow.Area, HallRoom.ArrowLeaf.Area), Quiver.Ground);
        var dip = StepsIn(11, quiver, inOrder: true);
        var (arrow, burning) = (quiver.Part(Quiver.Arrow), quiver.Part(Quiver.Burning).Hidden());
        var leaf = quiver.Part(Quiver.Leaf);
        dip.Click(leaf).Sounds(HouseSounds.Paper).Plays(0.9f, clip => clip.Shift(leaf, 60, -160, 0, 0.9f).Turn(leaf, 50, 0, 0.9f).Vanish(leaf, 0.4f, 0.9f)).Hides(leaf, leafAfar).Started.Says(Line(20));
        dip.Drop(Torch, Quiver.Burning).Says(Line(21)).SaysFirst(Line(20)).Sounds(RuinSounds.FireCatches).Plays(1.2f, clip => clip.Appear(burning, 0.1f, 0.6f).Vanish(arrow, 0.3f, 0.6f)).Hides(quiver, arrowAfar).ThenCloses().Started.Calls(script.AddInventoryFireArrow);
        Gift(BurningArrow);
    }
}

/// <summary>One arrow, and nobody who could have been hurt by it.</summary>
internal sealed class Quiver() : HallView(1130, 690, centimetre: 9.4f, above: 6, far: 230)
{
    private static readonly Quiver View = new();
    public static Painting Ground { get; } = View.Background("quiver-near");
    public static Painting Arrow { get; } = View.Part("arrow-in-the-quiver");
    public static Painting Burning { get; } = View.Part("arrow-burns");
    public static Painting Leaf { get; } = View.Part("leaf-round-the-tip");

    private static readonly Material Hide = new(new(168, 96, 62), Grain.Leather, 1, 0.6f, 0.2f);

    /// <summary>It stands on the origin and leans a little.</summary>
    public static Sculpture Case { get; } = Leaning(c =>
    {
        c.Turned(Hide, "M0 0L11 0L14 -48L0 -48Z", 1.4f);
        c.Turned(Makings.Dark, "M0 -44L12 -44L12 -50L0 -50Z", 0.3f, cut: true);
        foreach (var (y, size) in new[] { (-46f, 14f), (-8, 11.6f) })
            c.Hoop(HallClay.Bronze, y, size, 1.5f);
        for (var i = 0; i < 6; i++)
            c.Bend(Makings.Cloth(Makings.Straw), 0.7f, 0.7f, 0, new(i * 4 - 10, -36, 13 - MathF.Abs(i - 2.5f)), new(i * 4 - 8, -28, 13.4f - MathF.Abs(i - 2.5f)), new(i * 4 - 10, -20, 12.6f - MathF.Abs(i - 2.5f)));
    });

    public static Sculpture ArrowInside { get; } = Leaning(c =>
    {
        using (c.At(2, -7, 0))
            c.Put(CampFinds.Arrow);
    });

    public static Sculpture LeafOnTip { get; } = Leaning(c =>
    {
        using var tip = c.At(2, -68, 1);
        Material dry = new(new(176, 132, 70), Grain.Paper, 1, 0.6f);
        c.Ball(dry, default, new System.Numerics.Vector3(4.6f, 8, 4.6f));
        foreach (var roll in new[] { -24, 16 })
            c.Blade(new(0, 3, 3), 17, 0, 10, roll, dry.Lit(roll * 0.005f));
        c.Bow(Makings.Cloth(Makings.Red), new(0, 3, 5), 3.4f);
    });

    private static Sculpture Leaning(Action<Clay> shape) => new(c =>
    {
        using (c.At(0, 0, 0, roll: 6))
            shape(c);
    });

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            c.Block(HallClay.Wall.Lit(0.08f), new(0, 62, -20), new(190, 50, 60), 4);
            c.Bend(HallClay.Fur, 26, 22, 0, new(66, -60, -26), new(58, 10, -16), new(56, 60, -10));
        });
        set.Put(Case, -12, 40, 0);
        set.Shape(c => c.Bend(Hide.Lit(-0.2f), 1.5f, 1.5f, 0, new(5, -3, 0), new(24, -26, -6), new(40, -10, 4)));
        set.Apart("arrow-in-the-quiver", ArrowInside, -12, 40, 0);
        set.Apart("arrow-burns", CampFinds.BurningArrow, -9, 33, 0, 0, 0, 6, 1);
        set.Apart("leaf-round-the-tip", LeafOnTip, -12, 40, 0);
    }
}
