/*
 * Paints the kitchen table on which item panels lay their things: boards, a checked cloth set
 * askew, then three small props. Panels that derive from it inherit this table and add only what
 * lies on it.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>Things from the bag are looked at on the kitchen table. Somebody has had breakfast there.</summary>
internal abstract class OnTheTable : ItemPanel
{
    protected override void Table(Painter p)
    {
        p.Boarded(Whole.Shrink(-20), HouseMaterials.KitchenWood.Lit(-0.04f), 225, 4000, upright: false);
        using (p.At(-70, 250, -9))
            Cloth(p, new SKRect(-300, 0, 250, 1000));
        p.Hollow(Whole, 90, strength: 0.5f);
        // Put in after Hollow, so that it doesn't work on the props.
        foreach (var (thing, x, y, height, turn) in new (Prop, float, float, float, float)[]
        {
            (Finds.Spoon, 1176, 420, 300, 16), (Finds.Croissant, 96, 560, 120, -20), (Finds.Peanut, 1170, 806, 64, 30),
        })
            p.Put(thing with { Turn = turn }, x, y, height, Footing.Lying);
    }

    /// <summary>Checked, with a hem.</summary>
    private static void Cloth(Painter p, SKRect r)
    {
        const float check = 50;
        var linen = Material.Linen.Lit(-0.06f);
        p.Shadow(r, 8, 0.7f);
        p.Shape(r, linen, depth: 0.6f);
        // Stripes run from the right edge inwards and leave 80 free as a hem: here they cover 120
        // to 170, 20 to 70 and so on, five in all. The bands below lay the same translucent red
        // across, so crossings come out darker.
        for (var x = r.Right - 80; x > r.Left; x -= check * 2)
            p.Fill(new SKRect(x - check, r.Top, x, r.Bottom), new SKColor(170, 62, 54).Fade(0.42f));
        for (var y = r.Top + 30; y < r.Bottom; y += check * 2)
            p.Fill(new SKRect(r.Left, y, r.Right, y + check), new SKColor(170, 62, 54).Fade(0.42f));
        p.Raise(r, 3);
    }
}
