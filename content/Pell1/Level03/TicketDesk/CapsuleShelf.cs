using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

public sealed partial class Level03Scene
{
    private void AtCapsuleShelf()
    {
        var last = desk.Part(TicketDeskRoom.LastCapsule);
        ZoomShot(31, desk.Area("capsules", 334, 376, 222, 164), CapsuleShelf.Ground).Collectable(Capsule, CapsuleShelf.Capsule)
            .Hides(last);
        var panel = InnerPanel(4, Capsule, SheetPanel.Velvet);
        var fill = StepsIn(25, panel);
        var (open, shut) = (panel.Part(CapsulePanel.Open), panel.Part(CapsulePanel.Shut).Hidden());
        fill.Drop(Order, SKRectI.Create(240, 250, 800, 380)).Says(Line(45)).Sounds(HouseSounds.Paper)
            .Plays(0.8f, clip => clip.Vanish(open, 0.2f).Appear(shut, 0.2f)).ThenClosesPanel().Started.Calls(script.FillCapsule);
    }
}

/// <summary>Holes for twelve capsules. One is left.</summary>
internal sealed class CapsuleShelf() : CloseUp(QuayLight.TicketDesk)
{
    private static readonly CapsuleShelf View = new();
    public static Painting Ground { get; } = View.Background("capsule-shelf");
    public static Painting Capsule { get; } = View.Part("capsule-shelf-capsule");

    protected override void Arrange(Scenery s)
    {
        var rack = new SKRect(70, 50, 1190, 810);
        s.OnBack(p =>
        {
            p.Blocks(Whole, Material.Tile.Of(new(222, 208, 178)), 140, 140, 7, shift: 0, vary: 0.06f);
            p.Plate(rack, Material.Mahogany, 20, 12);
            for (var i = 0; i < 12; i++)
            {
                var cell = rack.Shrink(40).Cell(i, 4, 3, 20);
                using var hole = Paths.Circle(cell.MidX, cell.MidY, 92);
                p.Fill(hole, new(34, 22, 32));
                p.Hollow(hole, 30);
                p.Line(hole, Material.Brass.Color.Lit(-0.1f), 12);
            }
        });
        s.Apart("capsule-shelf-capsule", p =>
        {
            var cell = rack.Shrink(40).Cell(6, 4, 3, 20);
            p.Ball(cell.MidX, cell.MidY, 80, Material.Brass);
            p.Ball(cell.MidX, cell.MidY, 52, Material.Brass.Lit(-0.16f));
            p.Ball(cell.MidX, cell.MidY, 22, new(new(176, 50, 44), Grain.Cloth));
        });
    }
}

/// <summary>The post capsule, open, with room for one slip of paper.</summary>
internal sealed class CapsulePanel : ItemPanel
{
    private static readonly CapsulePanel View = new();
    public static Painting Open { get; } = View.Part("capsule-panel-open");
    public static Painting Shut { get; } = View.Part("capsule-panel-shut");

    protected override void Arrange(Scenery s)
    {
        s.Apart("capsule-panel-open", p => p.Put(QuayPapers.OpenCapsule with { Turn = -8 }, 630, 560, 260, Footing.Lying));
        s.Apart("capsule-panel-shut", p => p.Put(QuayPapers.Capsule with { Turn = -8 }, 630, 570, 290, Footing.Lying));
    }
}
