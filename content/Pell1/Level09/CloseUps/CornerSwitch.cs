/*
 * Paints a round switch in two parts: OnBack draws the brass and porcelain plate, and Apart
 * receives the knob twice, off and on, both through Knob with a different turn.
 */
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level09.CloseUps;

/// <summary>A porcelain knob in a brass ring.</summary>
internal sealed class CornerSwitch() : CloseUp(VillaLight.Archive)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            ArchiveThings.Honeycomb(p, Whole, 190);
            p.Ball(630, 430, 250, Material.Brass);
            using var ring = Paths.Circle(630, 430, 196);
            p.Sink(ring, 9);
            p.Ball(630, 430, 190, VillaThings.Enamel(new(240, 238, 232)));
        });
        s.Apart("porcelain-knob", p => Knob(p, -48));
        s.Apart("porcelain-knob-on", p => Knob(p, 42));
    }

    /// <summary>
    /// The shape is centred on 0, 0, so At turns it about the plate's middle; -48 and 42 are a
    /// quarter turn apart.
    /// </summary>
    private static void Knob(Painter p, float turn)
    {
        using (p.At(630, 430, turn))
            p.Form("M-34 -130C-20 -156 20 -156 34 -130L34 130C20 156 -20 156 -34 130Z", VillaThings.Enamel(new(206, 70, 64)), 9, 14);
    }
}
