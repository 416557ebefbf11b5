using BrindleCove.Content.Kit;
using BrindleCove.Game.Interface;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

public sealed partial class Level01Scene
{
    private void AtToolBelt(Place things)
    {
        var belt = ZoomShot(28, things.Area("tool belt", 620, 330, 110, 100), ToolBelt.Ground);
        belt.Area("pouches", 240, 290, 760, 330).Says("Pell_L1_Pouches");
        belt.Collectable(Spanner, ToolBelt.Spanner);
    }
}

/// <summary>A tool belt on two nails.</summary>
internal sealed class ToolBelt() : CloseUp(HouseLight.Cellar)
{
    private static readonly Material Leather = Material.Leather.Lit(0.06f);

    private static readonly ToolBelt View = new();
    public static Painting Ground { get; } = View.Background("tool-belt");
    public static Painting Spanner { get; } = View.Part("tool-belt-spanner");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blocks(Whole, HouseMaterials.CellarBrick, 260, 116, 14);
            p.Hollow(Whole, 90, strength: 0.6f);
            using (var strap = Paths.Parse("M170 210C340 340 900 340 1090 200"))
            {
                p.SoftLine(strap, Tone.Shade.Fade(0.7f), 110, 14);
                p.Line(strap, Leather.Color.Lit(-0.5f), 96);
                p.Line(strap, Leather.Color, 86);
                foreach (var y in new[] { -34f, 34 })
                    using (p.At(0, y))
                        p.Line(strap, Material.Parchment.Color.Fade(0.35f), 3);
            }
            foreach (var (x, y) in new[] { (170f, 190f), (1090, 180) })
                p.Rivet(x, y, 24, Material.Iron.Lit(0.2f));
            using (var buckle = Paths.Box(new SKRect(1000, 190, 1064, 306), 12))
            {
                p.SoftLine(buckle, Tone.Shade.Fade(0.6f), 22, 5);
                p.Line(buckle, Material.Brass.Color, 15);
            }
            Pouch(p, new SKRect(250, 300, 480, 610));
            Pouch(p, new SKRect(810, 296, 990, 520));
            Loop(p);
        });
        s.Apart("tool-belt-spanner", p =>
        {
            p.Put(Items.Spanner with { Turn = 4 }, 632, 640, 300, Footing.Hanging);
            Loop(p);
        });
    }

    /// <summary>It holds the spanner by its neck.</summary>
    private static void Loop(Painter p)
    {
        p.Form("M570 388L690 388L696 448L564 448Z", Leather.Lit(-0.08f), 8, 8);
        foreach (var x in new[] { 584f, 676 })
            p.Knob(x, 418, 9);
    }

    private static void Pouch(Painter p, SKRect r)
    {
        p.Plate(r, Leather.Lit(-0.06f), 30, 5);
        var flap = new SKRect(r.Left - 8, r.Top - 10, r.Right + 8, r.Top + r.Height * 0.44f);
        p.Shadow(flap, 10, radius: 26);
        p.Form(flap, Leather.Lit(0.08f), 26);
        using (var seam = Paths.Box(flap.Shrink(12), 18))
            p.Line(seam, Material.Parchment.Color.Fade(0.4f), 2.4f);
        p.Knob(flap.MidX, flap.Bottom - 22, 13);
    }
}
