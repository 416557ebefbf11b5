using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

public sealed partial class Level01Scene
{
    private void AtToolDrawer(Place things)
    {
        var drawer = ZoomShot(20, things.Area("tool drawer", 600, 520, 190, 120), ToolDrawer.Ground);
        var knife = drawer.Collectable(TinKnife, ToolDrawer.TinKnife).Hidden();
        var shut = drawer.Part(ToolDrawer.Shut);
        StepsIn(11, drawer).Click(shut).Sounds(HouseSounds.DrawerOpen)
            .Plays(0.6f, clip => clip.Show(knife).Vanish(shut));
    }
}

/// <summary>The tool drawer in the cellar, open: everything has rusted but the tin knife.</summary>
internal sealed class ToolDrawer() : CloseUp(HouseLight.Cellar)
{
    private static readonly Material Wood = Material.Walnut.Lit(0.04f);
    private static readonly SKColor Rust = new(206, 140, 104);

    private static readonly ToolDrawer View = new();
    public static Painting Ground { get; } = View.Background("tool-drawer");
    public static Painting TinKnife { get; } = View.Part("tool-drawer-tin-knife");
    /// <summary>The drawer before it is pulled.</summary>
    public static Painting Shut { get; } = View.Part("tool-drawer-shut");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.DrawerGround(Whole, Wood, new SKColor(92, 96, 84));
            using (var stain = Paths.Oval(new SKRect(300, 300, 620, 520)))
                p.SoftFill(stain, new SKColor(120, 66, 40).Fade(0.4f), 30);
            foreach (var (tool, x, y, height, turn) in new (Prop, float, float, float, float)[]
            {
                (Tools.Spanner(), 320, 630, 330, 24), (Tools.Hacksaw(Material.Oak.Lit(-0.3f)), 860, 350, 170, -8),
                (Tools.Rod(), 450, 290, 36, 12),
                (Tools.Screwdriver(Material.Walnut), 500, 650, 300, -32), (Spares.Bolt(Material.Steel, null), 950, 610, 140, 70),
                (Spares.Bolt(Material.Steel, null), 1010, 490, 110, 160),
            })
                p.Put(tool with { Turn = turn, Tint = Rust }, x, y, height, Footing.Lying);
        });
        s.Apart("tool-drawer-tin-knife", p => p.Put(Items.TinKnife with { Turn = 52 }, 730, 596, 240, Footing.Lying));
        s.Apart("tool-drawer-shut", p =>
        {
            p.Shape(Whole, Wood.Lit(-0.2f));
            for (var i = 0; i < 3; i++)
            {
                var front = new SKRect(70, -150, 1190, 1010).Cell(i, 1, 3, 36);
                p.Fill(front.Shrink(-7), Tone.Shade.Fade(0.85f), 6);
                p.Panel(front, Wood, 26);
                p.Handle(front.MidX, front.MidY - 26, 250, Material.Steel);
                p.Keyhole(front.Left + 170, front.MidY, 26, Material.Steel);
            }
        });
    }
}
