/*
 * Paints the shredder's mouth flat, as a metal front with a slot and nine steel rollers, and sets
 * the last page apart as a piece that can be removed from it.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

/// <summary>Its rollers, and between them the last page.</summary>
internal sealed class ShredderMouth() : CloseUp(QuayLight.PrintRoom)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Shape(Whole, new(new(52, 50, 64), Grain.Metal, 1, 0.5f, 0.3f));
            var slot = new SKRect(90, 480, 1170, 740);
            p.Plate(slot.Shrink(-40), new(new(74, 72, 90), Grain.Metal, 1, 0.5f, 0.3f), 40, 12);
            p.Fill(slot, Tone.Shade, 30);
            p.Hollow(slot, 50, 30);
            // Nine rollers, 100 wide at steps of 114, run from 124 to 1136 and leave 34 free at
            // both ends of the slot.
            for (var i = 0; i < 9; i++)
            {
                var wheel = Paths.Rect(124 + i * 114, 500, 100, 220);
                p.Form(wheel, Material.Steel, 18, upright: true);
                for (var y = wheel.Top + 18; y < wheel.Bottom - 10; y += 26)
                    p.Line(wheel.Left + 8, y, wheel.Right - 8, y + 8, Tone.Shade.Fade(0.55f), 6);
            }
        });
        s.Apart("shredder-mouth-page", p =>
        {
            // The torn foot lies between 606 and 660, inside the slot, which reaches from 480 to
            // 740, so the page seems to stick in the rollers.
            using var page = Paths.Parse("M300 610L330 60C480 20 780 90 930 40L960 610L900 650L850 606L800 656L740 610L690 660L630 612L570 656L520 606L470 652L410 610L360 654Z");
            p.Form(page, Material.Parchment.Of(new(242, 234, 214)), 4, 18);
            using (p.Inside(page))
            {
                QuayProps.Writing(p, new SKRect(390, 130, 870, 420), 6, 14);
                p.Engrave("game-icons:sailboat", 630, 510, 130, new(178, 58, 50), 0, 0);
            }
        });
    }
}
