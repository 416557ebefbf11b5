/*
 * Paints a first-aid cupboard in layers: case, shelf, bandages and box belong to the back, while
 * syringe, bottle and door are pieces of their own that can be handled separately. The door comes
 * last and spans nearly the whole case, so it hides the contents while it is in place. Body and
 * Inside give the measures that case and door share.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03.CloseUps;

/// <summary>The white tin cupboard by the door: for people, and tonight for a lock.</summary>
internal sealed class FirstAid() : CloseUp(QuayLight.Yard)
{
    private static readonly Material Tin = Material.Painted.Of(new(226, 226, 216));
    private static readonly SKRect Body = new(220, 40, 1040, 820), Inside = Body.Shrink(36);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blocks(Whole, QuayMaterials.Brick, 230, 96, 13);
            p.Plate(Body, Tin, 14, 8);
            p.Shape(Inside, Tin.Lit(-0.3f), 6);
            p.Hollow(Inside, 44);
            // The shelf's upper edge is 392. The box ends there exactly, and the rolls, with a
            // radius of 58 about 330, end at 388.
            p.Form(new SKRect(Inside.Left, 392, Inside.Right, 414), Tin.Lit(-0.05f), 2);
            foreach (var (x, turn) in new[] { (380f, 0f), (520, 8) })
                using (p.At(x, 330, turn))
                {
                    p.Ball(0, 0, 58, Material.Linen.Lit(0.2f));
                    p.Ball(0, 0, 20, Material.Linen.Lit(-0.3f));
                }
            p.Plate(new SKRect(660, 232, 900, 392), Tin.Lit(0.04f), 8, 4);
            p.Fill(new SKRect(764, 262, 796, 362), new(176, 50, 44), 3);
            p.Fill(new SKRect(730, 296, 830, 328), new(176, 50, 44), 3);
        });
        s.Apart("first-aid-syringe", p => p.Put(QuayProps.Syringe with { Turn = -12 }, 480, 690, 120, Footing.Lying));
        s.Apart("first-aid-spirit", p => p.Put(QuayProps.Spirit, 820, 776, 320));
        s.Apart("first-aid-door", p =>
        {
            p.Plate(Body.Shrink(10), Tin.Lit(0.04f), 12, 8);
            p.Panel(Body.Shrink(60), Tin.Lit(0.06f), 9);
            // Both bars are centred on (630, 430), the middle of Body, but in fixed numbers: a
            // change to Body does not move the cross or the latch.
            p.Fill(new SKRect(580, 250, 680, 610), new(176, 50, 44), 6);
            p.Fill(new SKRect(450, 380, 810, 480), new(176, 50, 44), 6);
            p.Worn(Body.Shrink(12), 12, new(128, 84, 66));
            p.Form(new SKRect(930, 396, 1070, 436), Material.Steel, 10);
            p.Ball(1000, 416, 26, Material.Steel.Lit(0.06f));
            QuayMaterials.Tag(p, 330, 210, -8, 4);
        });
    }
}
