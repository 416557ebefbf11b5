using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level14;

/// <summary>Things of the bar, and what becomes of each with another one.</summary>
internal sealed class CatcherPanels() : SmallSet(Mood.Lamplight, centimetre: 14, above: 32, far: 170)
{
    private const float Table = 14;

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

    protected override void Behind(Painter p) => StoreTentRoom.Behind(p, -1240, -830);

    protected override void Build(Set set)
    {
        set.Boards(Material.Oak.Of(new(170, 118, 78)), 0, Table + 1.9f, 4, 150, 84, 4);
        set.Put(Finds.Compass, -35, Table + 0.2f, -14, 24, scale: 0.7f);
        set.Put(Finds.Pear, 36, Table + 0.2f, -14, -20, scale: 0.7f);
        set.Shape(c =>
        {
            Material felt = new(new(62, 116, 122), Grain.Cloth, 1, 0.8f);
            c.Block(felt, new(0, Table + 1, 2), new(80, 1.6f, 46), 0.7f);
            foreach (var side in new[] { -1, 1 })
                for (var i = 0; i < 12; i++)
                    c.Rod(felt.Lit(i % 2 * 0.12f + 0.1f), 0.5f, 0.3f, 0, new(side * 40, Table + 0.6f, i * 4 - 20), new(side * 44, Table + 1, i * 4 - 20));
        });
        foreach (var (name, look, turn, scale) in Things)
            set.Apart($"panel-{name}", look, 0, Table, 0, turn, scale: scale);
    }
}
