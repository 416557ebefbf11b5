using BrindleCove.Content.Kit;
using BrindleCove.Game.Interface;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

public sealed partial class Level01Scene
{
    private void AtDeskDrawer()
    {
        var drawer = ZoomShot(35, workshop.Area("desk drawer", 430, 620, 260, 190), DeskDrawer.Ground);
        Reads(42, drawer.Area("letter", 215, 185, 300, 230), "Pell_L1_Letter_Drawer");
        drawer.Collectable(Notebook, DeskDrawer.Notebook);
    }
}

/// <summary>The drawer of Grandfather's desk: pens, clock springs and wheels.</summary>
internal sealed class DeskDrawer() : CloseUp(HouseLight.Workshop)
{
    private static readonly DeskDrawer View = new();
    public static Painting Ground { get; } = View.Background("desk-drawer");
    /// <summary>His notebook with the swallow.</summary>
    public static Painting Notebook { get; } = View.Part("desk-drawer-notebook");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.DrawerGround(Whole, HouseMaterials.WorkshopWood, new SKColor(62, 92, 70));
            p.Letter(new SKRect(230, 200, 500, 400), turn: -7, lines: 8);
            p.Put(new Prop(Finds.FountainPen) { Turn = 30 }, 370, 610, 190, Footing.Lying);
            Spring(p, 900, 300, 74, 5);
            Spring(p, 1010, 420, 46, 4);
            foreach (var (x, y, radius, teeth) in new[] { (930f, 560f, 70f, 18), (1040, 600, 42, 12), (860, 630, 30, 10) })
                p.Cog(x, y, radius, teeth, Material.Brass);
        });
        s.Apart("desk-drawer-notebook", p => p.Put(Items.Notebook with { Turn = 6 }, 680, 560, 260, Footing.Lying));
    }

    /// <summary>A clock spring that has come loose.</summary>
    private static void Spring(Painter p, float x, float y, float radius, int turns)
    {
        using var coil = Paths.Make(b =>
        {
            b.MoveTo(x, y);
            for (var t = 0.02f; t <= 1; t += 0.01f)
            {
                var (sin, cos) = MathF.SinCos(t * turns * MathF.Tau);
                b.LineTo(x + cos * radius * t, y + sin * radius * t);
            }
        });
        using (p.At(3, 6))
            p.SoftLine(coil, Tone.Shade.Fade(0.6f), 6, 3);
        p.Line(coil, Material.Steel.Color.Lit(-0.35f), 6);
        using (p.At(-1, -1.6f))
            p.Line(coil, Material.Steel.Color.Lit(0.5f), 2.4f);
    }
}
