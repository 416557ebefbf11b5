using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level14;

/// <summary>Things of the bar on dark velvet, and what becomes of each with another one.</summary>
internal sealed class CatcherPanels() : SmallSet(Mood.Lamplight, centimetre: 14, above: 32, far: 170)
{
    private const float Velvet = 14;

    private static readonly (string Name, Sculpture Look, float Turn, float Scale)[] Things =
    [
        ("rope", CatcherFinds.Rope, -20, 1.7f), ("rope-with-grapnel", CatcherFinds.GrapnelRope, -10, 1.3f),
        ("palm-leaf", Set.Lying(CatcherFinds.PalmLeaf, 66), 0, 1.5f), ("fan", Set.Lying(CatcherFinds.Fan, 20), 0, 1.7f),
        ("flagpole", Set.Lying(CatcherFinds.Flagpole, 70), 0, 1.3f), ("broom", Set.Lying(CatcherFinds.Broom, 66), 0, 1.3f),
        ("melon", CatcherFinds.Melon, -16, 1.5f), ("slices", CatcherFinds.Slices, 0, 1.6f),
        ("net", CatcherFinds.Net, -24, 1.8f), ("heavy-net", CatcherFinds.HeavyNet, -14, 1.7f),
        ("net-gun", CatcherFinds.NetGun, -10, 1.5f), ("loaded-gun", CatcherFinds.LoadedGun, -10, 1.5f),
        ("shaft", Set.Lying(CatcherFinds.Shaft, 74), 0, 1.3f), ("stick", Set.Lying(CatcherFinds.Stick, 70), 0, 1.8f),
    ];

    private static readonly CatcherPanels View = new();
    public static Painting Ground { get; } = View.Background("catcher-panels");

    /// <summary>Each thing by its name.</summary>
    public static Dictionary<string, Painting> Parts { get; } = Things.ToDictionary(thing => thing.Name, thing => View.Part($"panel-{thing.Name}"));

    protected override void Behind(Painter p) => p.VelvetGround(Whole, ItemPanel.DarkVelvet);

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            Material felt = new(new(122, 78, 142), Grain.Cloth, 1, 0.8f);
            c.Block(felt, new(0, Velvet + 1, 2), new(80, 1.6f, 46), 0.7f);
            foreach (var side in new[] { -1, 1 })
                for (var i = 0; i < 12; i++)
                    c.Rod(felt.Lit(i % 2 * 0.12f + 0.1f), 0.5f, 0.3f, 0, new(side * 40, Velvet + 0.6f, i * 4 - 20), new(side * 44, Velvet + 1, i * 4 - 20));
        });
        foreach (var (name, look, turn, scale) in Things)
            set.Apart($"panel-{name}", look, 0, Velvet, 0, turn, scale: scale);
    }
}
