/*
 * Sets up the close-up of the bench drawer and models the picture behind it. AtBenchDrawer links
 * the two: taking the pliers in the close-up swaps the shut drawer in the room for the open one.
 * It takes its paintings and click areas from GuardsDrawer, whose Build sets out the things they
 * show.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level25;

public sealed partial class Level25Scene
{
    private void AtBenchDrawer()
    {
        var (shut, open) = (bay.Part(BayRoom.DrawerShut), bay.Part(BayRoom.DrawerOpen).Hidden());
        var drawer = ZoomShot(1, bay.Area("drawer", BayRoom.DrawerAt), GuardsDrawer.Ground);
        drawer.Trigger.Sounds(HouseSounds.DrawerOpen);
        drawer.Area("sandwich", GuardsDrawer.SandwichAt).Says("Pell_L25_Bay_Drawer_Done");
        // The index picks the text, so ToysAt must keep the order of the texts: the yo-yo at 0
        // says Pell_L25_Bay_Toy_0.
        foreach (var (i, place) in GuardsDrawer.ToysAt.Index())
            drawer.Area($"toy {i}", place).Says($"Pell_L25_Bay_Toy_{i}");
        drawer.Collectable(Pliers, GuardsDrawer.Pliers).Hides(shut).Shows(open);
        drawer.Trigger.SaysAfterwards("Pell_L25_Bay_Drawer_Done");
    }
}

/// <summary>A drawer that was tidied once, by somebody else.</summary>
internal sealed class GuardsDrawer() : BayView(1660, 680, centimetre: 17, above: 62, far: 110)
{
    /// <summary>
    /// Static members are set from top to bottom, so this must stay above the paintings, which
    /// would otherwise find it null.
    /// </summary>
    private static readonly GuardsDrawer View = new();
    public static Painting Ground { get; } = View.Background("bench-drawer");
    public static Painting Pliers { get; } = View.Part("pliers-in-the-drawer");

    public static readonly SKRectI SandwichAt = SKRectI.Create(200, 235, 290, 220);

    /// <summary>A yo-yo, a nut on its bolt, and cards.</summary>
    public static readonly SKRectI[] ToysAt = [SKRectI.Create(180, 460, 140, 245), SKRectI.Create(800, 195, 300, 245), SKRectI.Create(790, 445, 310, 235)];

    protected override void Build(Set set)
    {
        set.Box(BayClay.Bench, 0, 10, 0, 62, 40, 12, lining: Makings.Cloth(new(72, 96, 112)));
        // Y grows downward: a height of 8 around 6 reaches from 2 to 10, so this divider stands on
        // the drawer's floor.
        set.Shape(c => c.Block(BayClay.Bench.Lit(-0.1f), new(8, 6, 0), new(1.8f, 8, 38), 0.5f));
        set.Put(Finds.NutAndBolt, 18, 10, -8, 10, scale: 0.9f);
        set.Put(Finds.Cards, 20, 10, 10, 24, scale: 0.8f);
        set.Put(Finds.Sandwich, -19, 10, -9, 24, scale: 0.9f);
        set.Put(Finds.YoYo, -23, 10, 11, 60, scale: 0.8f);
        set.Apart("pliers-in-the-drawer", Set.Lying(BayFinds.Pliers, 64), -3, 8.4f, 4, scale: 1);
    }
}
