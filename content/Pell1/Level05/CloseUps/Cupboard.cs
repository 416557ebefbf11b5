using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level05.CloseUps;

/// <summary>The spare-everything cupboard, and its lock of beads.</summary>
internal sealed class Cupboard() : CloseUp(ShipLight.Cabin)
{
    /// <summary>Its lock.</summary>
    public static readonly SKRect Plate = new(440, 320, 820, 520);

    protected override void Arrange(Scenery s)
    {
        var violet = Material.Painted.Of(new(146, 112, 160));
        s.OnBack(p =>
        {
            p.OpenCabinetGround(Whole, violet, 150);
            foreach (var (icon, x, y, height, turn) in new[]
            {
                ("trumpet", 400f, 600f, 220f, -20f), ("closed-umbrella", 900, 620, 330, 12), ("alarm-clock", 620, 620, 170, -8), ("ring-buoy", 520, 380, 190, 10), ("hiking-boot", 760, 620, 210, 0), ("drum", 820, 360, 170, 8),
                ("gloves", 380, 330, 160, -16), ("amphora", 690, 380, 190, 0),
            })
                p.Put(new Prop(icon) { Turn = turn }, x, y + 14, height);
        });
        s.Apart("cupboard-doors", p =>
        {
            foreach (var leaf in new[] { new SKRect(40, -20, 626, 900), new SKRect(634, -20, 1220, 900) })
            {
                p.Form(leaf, violet, 6, upright: true);
                p.Panel(leaf.Shrink(64, 80), violet.Lit(0.08f), 18, upright: true);
            }
            p.Plate(Plate, Material.Brass, 20, 9);
            for (var i = 0; i < 4; i++)
                p.Ball(Plate.Left + 62 + i * 86, Plate.MidY, 34, new(new[] { new SKColor(84, 132, 176), new(186, 70, 56), new(222, 170, 74), new(96, 150, 96) }[i], Grain.None, Gloss: 0.5f));
        });
    }
}
