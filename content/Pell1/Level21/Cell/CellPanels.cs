using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level21;

public sealed partial class Level21Scene
{
    private void GlassAndNapkin()
    {
        var glass = Container(9, GlassPane, GlassPanel.Ground);
        var cover = StepsIn(3, glass);
        var tray = Empties(GlassPane, glass.Collectable(Tray, GlassPanel.Tray).Hidden());
        var bare = glass.Part(GlassPanel.Bare);
        cover.Drop(Napkin, GlassPanel.Bare).Says(Line(9)).Sounds(HouseSounds.Cloth).Plays(0.5f, clip => clip.Appear(tray, until: 0.4f).Vanish(bare, 0.2f));
    }
}

/// <summary>A thing of the cell on its table, beside the soup.</summary>
internal abstract class CellTable() : CellView(1000, 600, centimetre: 14, above: 52, far: 160)
{
    /// <summary>How far below the middle of the picture its boards are.</summary>
    protected const float Top = 8;

    protected abstract void Lay(Set set);

    protected sealed override void Build(Set set)
    {
        set.Boards(CellFurniture.Wood.Lit(0.06f), 0, Top, 0, 190, 120, 4, 6);
        set.Shape(c => CellFurniture.SoupBowl(c, new(-42, Top, -24), 1.5f));
        set.Put(Finds.Spoon, 42, Top, -22, 0, -88, 30, 1.3f);
        set.Put(Finds.Loaf, 40, Top, 24, 60, scale: 0.6f);
        Lay(set);
    }
}

/// <summary>On bare glass a key would ring like a bell.</summary>
internal sealed class GlassPanel : CellTable
{
    private static readonly GlassPanel View = new();
    public static Painting Ground { get; } = View.Background("glass-panel");
    public static Painting Tray { get; } = View.Part("glass-panel-tray");
    public static Painting Bare { get; } = View.Part("glass-panel-bare");

    protected override void Lay(Set set)
    {
        set.Apart("glass-panel-tray", Set.Lying(CellFinds.Tray, 6), 0, Top, 2, scale: 1.2f);
        set.Apart("glass-panel-bare", Set.Lying(CellFinds.Pane, 6), 0, Top, 2, scale: 1.2f);
    }
}
