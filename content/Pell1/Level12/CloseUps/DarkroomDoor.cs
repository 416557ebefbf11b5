/*
 * Paints the close-up in two layers: a backdrop with the door leaf, and the felt knocker as a part
 * of its own under a separate key.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12.CloseUps;

/// <summary>A door without a handle. Behind its hatch is a knocker in felt.</summary>
internal sealed class DarkroomDoor() : CloseUp(LibraryLight.Treasury)
{
    private static readonly Material Felt = new(new(154, 70, 96), Grain.Cloth);

    public static readonly SKRect Keyhole = new(800, 480, 960, 680);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            LibraryGrounds.Treasury(p);
            TreasuryRoom.DoorLeaf(p, new SKRect(260, 40, 1000, 1100));
        });
        s.Apart("knocker-in-felt", p =>
        {
            p.Plate(new SKRect(450, 440, 690, 540), Material.Brass, 24, 8);
            // One curve is stroked at 50 in dark felt and again at 40 in the plain colour, which
            // leaves a dark edge. Its lowest point is (570, 665), so the ball at (570, 672) hangs
            // there.
            using (var ring = Paths.Parse("M500 500C440 720 700 720 640 500"))
            {
                p.Line(ring, Felt.Color.Lit(-0.5f), 50);
                p.Line(ring, Felt.Color, 40);
                using (p.At(-7, -5))
                    p.Line(ring, Felt.Color.Lit(0.3f), 8);
            }
            p.Ball(570, 672, 42, Felt);
        });
    }
}
