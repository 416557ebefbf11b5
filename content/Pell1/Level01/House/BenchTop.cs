/*
 * Paints a bench seen from above as the ground for item panels. OnTheBench draws boards, a rag and
 * a few tools in Table, and BenchTop adds nothing in Arrange, so its Ground is the bare bench,
 * painted once when the class is first used.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>What lies in attic, cellar and workshop is looked at on a bench, from above. Somebody mended something there.</summary>
internal abstract class OnTheBench : ItemPanel
{
    protected override void Table(Painter p)
    {
        p.Boarded(Whole.Shrink(-20), Material.Oak.Lit(-0.16f), 180, 4000, upright: false);
        var rag = new SKRect(-60, 600, 210, 920);
        // The tilt holds only inside this block, so shadow, cloth and raised edge turn together
        // while the tools keep their own angles.
        using (p.At(0, 0, -8))
        {
            p.Shadow(rag, 8, 0.7f);
            p.Shape(rag, Material.Linen.Of(new(74, 112, 118)), depth: 0.8f);
            p.Raise(rag, 3);
        }
        p.Hollow(Whole, 90, strength: 0.5f);
        p.Lay(Finds.Pencil, 70, 440, 280, 14);
        p.Lay(Finds.NutAndBolt, 1190, 760, 120, -24);
        p.Lay(Finds.TapeMeasure, 1196, 210, 130, 12);
    }
}

internal sealed class BenchTop : OnTheBench
{
    public static Painting Ground { get; } = new BenchTop().Background("bench-top");

    protected override void Arrange(Scenery s) { }
}
