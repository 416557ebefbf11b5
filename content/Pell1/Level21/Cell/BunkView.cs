using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level21;

public sealed partial class Level21Scene
{
    private void AtBunk()
    {
        var bunk = ZoomShot(0, cell.Area("bunk", 200, 600, 490, 150), BunkView.Ground);
        bunk.Area(BunkView.Spoon).Says("Pell_L21_Spoon");
        var lift = StepsIn(0, bunk);
        var napkin = bunk.Collectable(Napkin, BunkView.Napkin).Hidden();
        var aside = bunk.Part(BunkView.PillowAside).Hidden();
        var pillow = bunk.Part(BunkView.Pillow);
        lift.Click(pillow).Sounds(HouseSounds.Cloth).Plays(0.7f, clip => clip.Show(napkin).Shift(pillow, -60, 90, until: 0.4f).Vanish(pillow, 0.3f, 0.6f).Appear(aside, 0.3f, 0.6f));
    }
}

/// <summary>A pillow with a dent. Whoever slept here left in a hurry, or was let out for soup.</summary>
internal sealed class BunkView() : CellView(420, 640, centimetre: 11, above: 44, far: 190)
{
    private static readonly BunkView View = new();
    public static Painting Ground { get; } = View.Background("bunk-near");
    public static Painting Napkin { get; } = View.Part("napkin-under-the-pillow");
    public static Painting Spoon { get; } = View.Detail("spoon-in-the-bunk");
    public static Painting Pillow { get; } = View.Part("pillow-with-a-dent");
    public static Painting PillowAside { get; } = View.Part("pillow-aside");

    protected override void Build(Set set)
    {
        const float bed = 8;
        set.Shape(c =>
        {
            c.Block(CellFurniture.Wood, new(0, bed + 15, 0), new(160, 6, 84), 1.6f);
            c.Block(CellFurniture.Ticking, new(0, bed + 6, 0), new(152, 12, 76), 5);
            for (var i = 0; i < 12; i++)
                c.Rod(CellFurniture.Blue.Lit(0.1f), 0.45f, 0.45f, 0, new(-66 + i * 12, bed - 0.2f, -35), new(-66 + i * 12, bed - 0.2f, 35));
            c.Block(CellFurniture.Blanket, new(58, bed - 2.4f, 0), new(62, 6, 80), 2.8f);
            c.Block(CellFurniture.Blanket.Lit(0.1f), new(32, bed - 5, 0), new(15, 7, 80), 3.2f);
            foreach (var x in new[] { 46f, 52 })
                c.Rod(Cloth(new(196, 92, 78)), 0.9f, 0.9f, 0, new(x, bed - 5.6f, -38), new(x, bed - 5.6f, 39));
        });
        set.Put(Finds.Sock, 64, bed - 5, 4, 30, -86, 20, 0.9f);
        set.Named("spoon-in-the-bunk", Finds.Spoon, 18, bed, 26, 0, -88, 64, 1.1f);
        set.Shape(c =>
        {
            foreach (var (x, z) in new[] { (10f, 24f), (14, 20), (6, 28), (12, 31) })
                c.Ball(Crust, new(x, bed, z), new System.Numerics.Vector3(1, 0.7f, 0.8f));
        });
        set.Apart("napkin-under-the-pillow", Set.Lying(CellFinds.Napkin, 12), -26, bed, 2, scale: 1.1f);
        set.Apart("pillow-aside", new(c => CellFurniture.Pillow(c, default)), -52, bed + 1, -24, 40, -10, -8, 0.92f);
        set.Apart("pillow-with-a-dent", new(c => CellFurniture.Pillow(c, default)), -28, bed, 2, 4);
    }
}
