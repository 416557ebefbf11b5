/*
 * Paints one large picture per find over a common background: Things lists name, look, turn and
 * size, Lay sets them apart under "panel-" and the name, and Parts fetches them by that same name.
 */
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level18;

/// <summary>A stick that lacks something, and a purse.</summary>
internal sealed class OfficePanels : ZooTable
{
    private static readonly (string Name, Sculpture Look, float Turn, float Scale)[] Things =
    [
        ("stick", Set.Lying(OfficeFinds.Stick, 74), 0, 0.84f), ("picker", Set.Lying(OfficeFinds.Picker, 74), 0, 0.84f),
        ("purse", OfficeFinds.Purse, -10, 2.2f),
        ("card", new(c =>
        {
            using (c.At(0, -9.4f, 0.6f, 0, -14, 8, 0.66f))
                c.Put(OfficeFinds.Card);
        }), -10, 2.2f),
    ];

    /// <summary>
    /// Stands below Things and above Ground and Parts, which need both as soon as they are
    /// initialised.
    /// </summary>
    private static readonly OfficePanels View = new();
    public static Painting Ground { get; } = View.Background("office-panels");

    /// <summary>Each thing by its name.</summary>
    public static Dictionary<string, Painting> Parts { get; } = Things.ToDictionary(thing => thing.Name, thing => View.Part($"panel-{thing.Name}"));

    protected override void Lay(Set set)
    {
        foreach (var (name, look, turn, scale) in Things)
            set.Apart($"panel-{name}", look, 0, Top, 2, turn, scale: scale);
    }
}
