/*
 * Puts the hammock into the waterfall scene, with a close-up from which the pattern can be taken.
 * Taking it also hides the drawing in the far view and tells the script, so that both views agree.
 * RedHammock supplies the close-up, and the pattern is a part of its own there because it has to
 * vanish.
 */
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level08;

public sealed partial class Level08Scene
{
    private void AtRedHammock()
    {
        waterfall.Area("empty hammock", 412, 506, 236, 130).Says("Pell_L8_Hammock");
        var drawing = waterfall.Part(WaterfallRoom.PatternInHammock);
        // Shares its rectangle with the talking area above; move both together.
        var hammock = ZoomShot(27, waterfall.Area("hammock", 412, 506, 236, 130), RedHammock.Ground);
        hammock.Collectable(Pattern, RedHammock.HammockPattern).Hides(drawing).Taken.Calls(script.PatternIsTaken);
        // Gives the taken pattern a panel of its own, where it can be looked at.
        var pattern = InnerPanel(6, Pattern, BarPanels.Ground);
        pattern.Part(BarPanels.PanelPattern);
    }
}

/// <summary>Woven of red cord, still warm, with a drawing in it.</summary>
internal sealed class RedHammock() : WaterfallNear(centimetre: 13, above: 30)
{
    private static readonly RedHammock View = new();
    public static Painting Ground { get; } = View.Background("red-hammock-close-up");
    public static Painting HammockPattern { get; } = View.Part("hammock-pattern");

    protected override void Build(Set set)
    {
        set.Put(WaterfallThings.Hammock, 0, 0, 0);
        set.Put(GardenClay.Cane(90, 3.4f, WaterfallThings.Bamboo.Lit(-0.2f), 6, 4), -30, 44, -46);
        set.Put(GardenClay.Cane(90, 2.6f, WaterfallThings.Bamboo.Lit(-0.3f), 6, 5), 18, 44, -50);
        set.Put(GardenClay.Cane(90, 3.8f, WaterfallThings.Bamboo.Lit(-0.16f), 6, 6), 40, 44, -44);
    }

    protected override void Air(Scenery s) =>
        s.Apart("hammock-pattern", p => p.Put(new Prop(WaterfallThings.Pattern) { Turn = -11 }, 630, 640, 360, Footing.Lying));
}
