/*
 * Paints the bricks and a soft dark hollow as the background, with the brass box as a named piece.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01.CloseUps;

/// <summary>A niche in the bricks, behind the coal.</summary>
internal sealed class WallNiche() : CloseUp(HouseLight.Cellar)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blocks(Whole, HouseMaterials.CellarBrick, 210, 92, 12);
            p.Fill(new SKRect(330, 200, 930, 680), Tone.Shade, 20);
        });
        // x 630 is the middle of the hollow, (330 + 930) / 2.
        s.Apart("wall-niche-brass-box", p => p.Put(Items.BrassBox, 630, 650, 220));
    }
}
