/*
 * Paints the iron box close up: the shut lid on its planks makes the common back, while the open
 * lid and the weight are separate parts, each under its own name.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Fixtures.KeepersHut;

/// <summary>The iron box in the chest. Behind its lid lies a lead weight.</summary>
internal sealed class StrongBoxView : CloseUp
{
    public const string OpenLid = "box-open", Weight = "weight-in-box";

    private static readonly Material Steel = Material.Iron.Lit(0.24f);
    private static readonly SKRect Lid = new(150, 110, 1110, 750);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Planks(Whole, Material.Walnut.Lit(-0.4f), 110);
            p.Plate(Lid, Steel, 26, 12);
            p.Rivets(Lid, 44, 13, Steel);
            p.Sink(Lid.Shrink(84), 4, 16);
        });
        // The open box is painted over the same Lid rectangle as the shut one, so it covers the
        // shut plate only as long as both keep to Lid.
        s.Apart(OpenLid, () => s.OnBack(p =>
        {
            var inside = Lid.Shrink(26);
            p.Plate(Lid, Steel.Lit(-0.2f), 26, 12);
            p.VelvetGround(inside, new(64, 34, 62));
        }));
        s.Apart(Weight, () => s.OnBack(p => Weights.Put(p, 630, 590, 300)));
    }
}
