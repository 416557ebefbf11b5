using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level20;

public sealed partial class Level20Scene
{
    private void RopePanel()
    {
        var panel = Container(0, Rope, RopeTable.Ground);
        panel.Opened.Says(Line(1));
        Binoculars(panel);
        NotTogether(Knife, Rope, "Pell_L20_NotCut");
        var untie = StepsIn(1, panel);
        var cord = Empties(Rope, panel.Collectable(Cord, RopeTable.Cord).Hidden());
        var (coil, knot) = (panel.Part(RopeTable.Coil), panel.Part(RopeTable.Knot));
        untie.Click(knot).Says(Line(1)).Refuses("Pell_L20_NotCut", Knife).Sounds(HouseSounds.Cloth).Plays(1.5f, clip => clip.Turn(knot, 24, 0, 0.3f).Turn(knot, -30, 0.3f, 0.7f).Scale(knot, 1.16f, 0.3f, 0.7f).Scale(knot, 0.4f, 0.7f, 1.1f).Vanish(knot, 0.8f, 1.1f)
            .Appear(cord, 0.9f, 1.4f).Vanish(coil, 0.9f, 1.4f));
    }

    private static void Binoculars(Place table) => table.Area("binoculars", 1130, 265, 130, 240).Says("Pell_L20_Binoculars");

    private void DriftwoodPanel()
    {
        var panel = Container(1, Driftwood, PoleTable.Ground);
        Binoculars(panel);
        var scrape = StepsIn(2, panel);
        var pole = Empties(Driftwood, panel.Collectable(BarePole, PoleTable.BarePole).Hidden());
        var old = panel.Part(PoleTable.Driftwood);
        var knife = panel.Part(PoleTable.Knife).Hidden();
        scrape.Drop(Knife, PoleTable.Driftwood).Says(Line(2)).Plays(2.2f, clip => clip.Show(knife).Shift(knife, -250, 0, 0, 0).At(0, Sound(MarshSounds.Scrape).Play).Shift(knife, 210, 10, 0, 0.8f)
            .At(0.9f, Sound(MarshSounds.Scrape).Play).Shift(knife, -200, 0, 0.9f, 1.7f).Appear(pole, 0.6f, 1.7f).Vanish(old, 0.7f, 1.8f).Vanish(knife, 1.7f, 2));
    }
}

/// <summary>A coil that doesn't want to become a line.</summary>
internal sealed class RopeTable : DriftTable
{
    private static readonly RopeTable View = new();
    public static Painting Ground { get; } = View.Background("rope-table");
    public static Painting Coil { get; } = View.Part("coil-on-the-table");
    public static Painting Knot { get; } = View.Part("fat-knot");
    public static Painting Cord { get; } = View.Part("free-line");

    protected override void Lay(Set set)
    {
        set.Apart("free-line", MarshFinds.Cord, -2, Top, 2, scale: 1.9f);
        set.Apart("coil-on-the-table", MarshFinds.Coil, -4, Top, -4, scale: 1.55f);
        set.Apart("fat-knot", MarshFinds.FatKnot, -4, Top - 9, 20, 0, -40, scale: 1.3f);
    }
}

/// <summary>Too long for any table. So it lies across.</summary>
internal sealed class PoleTable : DriftTable
{
    private static readonly PoleTable View = new();
    public static Painting Ground { get; } = View.Background("pole-table");
    public static Painting Driftwood { get; } = View.Part("driftwood-on-the-table");
    public static Painting BarePole { get; } = View.Part("bare-pole-on-the-table");
    public static Painting Knife { get; } = View.Part("knife-scrapes");

    protected override void Lay(Set set)
    {
        set.Apart("bare-pole-on-the-table", Kit.Set.Lying(MarshFinds.BarePole, 78), 0, Top, 5, scale: 0.72f);
        set.Apart("driftwood-on-the-table", Kit.Set.Lying(MarshFinds.Driftwood, 78), 0, Top, 5, scale: 0.72f);
        set.Apart("knife-scrapes", Kit.Set.Lying(MarshFinds.Knife, -40), 2, Top - 5, 13, scale: 0.9f);
    }
}
