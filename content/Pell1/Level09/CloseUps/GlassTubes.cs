/*
 * Paints a board of glass tubes and its switch. OnBack draws the dark tubes, the cable and the
 * switch plate; Apart receives the lit tubes, drawn over the same Board, and the knob in two
 * positions.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level09.CloseUps;

/// <summary>Glass tubes on slate, and a porcelain switch.</summary>
internal sealed class GlassTubes() : CloseUp(VillaLight.Hall)
{
    private static readonly SKRect Board = new(150, 60, 900, 800);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Papered(Whole, VillaMaterials.Paper, 190);
            HallThings.Tubes(p, Board, isLit: false);
            p.Swallow(840, 744, 44, Material.Brass.Color.Lit(0.25f), 2);
            // The cable ends at 1060, inside the brass disc painted next, which hides its cut end.
            p.Cable(new(60, 48, 66), 16, new SKPoint(900, 620), new SKPoint(980, 640), new SKPoint(1060, 620));
            p.Ball(1070, 620, 92, Material.Brass);
            p.Ball(1070, 620, 72, VillaThings.Enamel(new(244, 240, 232)));
        });
        s.Apart("tubes-on", p => HallThings.Tubes(p, Board, isLit: true));
        s.Apart("tube-switch-off", p => Knob(p, -40));
        s.Apart("tube-switch-on", p => Knob(p, 50));
    }

    private static void Knob(Painter p, float turn)
    {
        using (p.At(1070, 620, turn))
            p.Form(Paths.Rect(-16, -58, 32, 116), VillaThings.Enamel(new(72, 60, 76)), 14);
    }
}
