using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

public sealed partial class Level03Scene
{
    private void AtCapsuleShelf()
    {
        var last = desk.Part(TicketDeskRoom.LastCapsule);
        var shelf = ZoomShot(31, desk.Area("capsules", 334, 376, 222, 164), CapsuleShelf.Ground);
        shelf.Area("post horn", 176, 0, 422, 161).Says("Pell_L3_PostHorn");
        shelf.Area("letters", 764, 0, 345, 161).Says("Pell_L3_Letters");
        shelf.Collectable(Capsule, CapsuleShelf.Capsule)
            .Hides(last);
        NotTogether(Capsule, Slip, "Pell_L3_LowerHalf");
        var panel = InnerPanel(4, Capsule, SheetPanel.Counter);
        var fill = StepsIn(25, panel);
        var (open, shut) = (panel.Part(CapsulePanel.Open), panel.Part(CapsulePanel.Shut).Hidden());
        fill.Drop(Order, SKRectI.Create(240, 250, 800, 380)).Says(Line(45)).Refuses("Pell_L3_LowerHalf", Slip).Sounds(HouseSounds.Paper)
            .Plays(0.8f, clip => clip.Vanish(open, 0.2f).Appear(shut, 0.2f)).ThenClosesPanel()
            .Started.Calls(script.FillCapsule).Says("Pell_L3_Rolled");
    }
}

/// <summary>Holes for twelve capsules. One is left.</summary>
internal sealed class CapsuleShelf() : SmallSet(QuayLight.TicketDesk, centimetre: 11.4f, above: 7, far: 130)
{
    private static readonly CapsuleShelf View = new();
    public static Painting Ground { get; } = View.Background("capsule-shelf");
    public static Painting Capsule { get; } = View.Part("capsule-shelf-capsule");

    protected override void Behind(Painter p) =>
        p.Blocks(Whole, Material.Tile.Of(new(206, 190, 164)), 126, 126, 7, shift: 0, vary: 0.06f);

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            c.Block(Material.Mahogany.Lit(0.14f), new(0, 5, 0), new(82, 50, 20), 1.6f);
            for (var i = 0; i < 12; i++)
                using (c.At(At(i).X, At(i).Y, 8, 0, 90))
                    c.Turned(Material.Mahogany.Lit(-0.6f), "M0 12L5.2 12L5.2 -4L0 -4Z", 0.2f, cut: true);
        });
        set.Shape(c =>
        {
            c.Block(Material.Mahogany.Lit(0.24f), new(0, -21.6f, 1), new(88, 3.4f, 25), 1.2f);
            c.Block(Material.Mahogany.Lit(0.2f), new(0, 31, 1), new(87, 3.4f, 24), 1.2f);
            for (var i = 0; i < 12; i++)
            {
                c.Ring(Material.Brass, new(At(i).X, At(i).Y, 10), 5.6f, 0.7f);
                c.Block(Material.Brass.Lit(0.1f), new(At(i).X, At(i).Y + 7.6f, 10), new(6, 2, 0.8f), 0.3f);
                c.Raise(Makings.Dark, $"{i + 1}", new(At(i).X, At(i).Y + 8.2f, 10.4f), 2, 0.2f);
            }
            using (c.At(-30, -14, 11, 0, 0, -5))
                c.Put(QuayThings.Tag);
        });
        set.Put(Finds.PostHorn, -22, -23.4f, 2, 14);
        set.Put(Finds.RubberStamp, 14, -23.4f, 3, -20);
        set.Put(Finds.Envelope, 30, -23.4f, 0, -14);
        set.Apart("capsule-shelf-capsule", new(c =>
        {
            using (c.At(0, 0, 0, 90))
            using (c.At(0, 3.6f, 0))
                c.Put(QuayThings.Capsule);
        }), At(6).X, At(6).Y, 2, scale: 1.15f);
    }

    private static Vector3 At(int hole) => new((hole % 4 - 1.5f) * 19, hole / 4 * 15.4f - 11.6f, 0);
}

/// <summary>The post capsule, open, with room for one slip of paper.</summary>
internal sealed class CapsulePanel : CounterPanel
{
    private static readonly CapsulePanel View = new();
    public static Painting Open { get; } = View.Part("capsule-panel-open");
    public static Painting Shut { get; } = View.Part("capsule-panel-shut");

    protected override void Arrange(Scenery s)
    {
        s.Apart("capsule-panel-open", p => p.Put(new Prop(QuayThings.OpenCapsule) { Turn = -8 }, 630, 560, 260, Footing.Lying));
        s.Apart("capsule-panel-shut", p => p.Put(new Prop(QuayThings.FullCapsule) { Turn = -8 }, 630, 570, 290, Footing.Lying));
    }
}
