/*
 * Shows the guard's coat from near and lets the player take its belt as the black cable.
 * AtGuardsCoat adds the remarks and the belt to the close-up, while GuardsCoat models the pegs
 * with umbrella, coat and cap. The belt is a separate piece in both views.
 */
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level25;

public sealed partial class Level25Scene
{
    private void AtGuardsCoat()
    {
        // The same belt as seen from the room. Taking it from the close-up hides this one too, so
        // it does not stay on the distant coat.
        var far = bay.Part(BayRoom.Belt);
        var coat = ZoomShot(11, bay.Area("guard's coat", BayRoom.CoatAt), GuardsCoat.Ground).Greets("Pell_L25_Bay_Coat");
        coat.Area("cap", GuardsCoat.CapAt).Says("Pell_L25_Bay_Cap");
        coat.Area("umbrella", GuardsCoat.UmbrellaAt).Says("Pell_L25_Bay_Umbrella");
        coat.Collectable(BlackCable, GuardsCoat.Belt).Hides(far);
        coat.Trigger.SaysAfterwards("Pell_L25_Bay_Coat_Done");
    }
}

/// <summary>His belt has a clip at its end, and hums a little.</summary>
internal sealed class GuardsCoat() : BayView(1540, 440, centimetre: 8.6f, above: 4, far: 260)
{
    private static readonly GuardsCoat View = new();
    public static Painting Ground { get; } = View.Background("guards-coat-near");
    public static Painting Belt { get; } = View.Part("black-cable-for-a-belt");

    public static readonly SkiaSharp.SKRectI CapAt = SkiaSharp.SKRectI.Create(195, 70, 205, 135), UmbrellaAt = SkiaSharp.SKRectI.Create(880, 90, 220, 420);

    protected override void Build(Set set)
    {
        Plates(set, -16, 56);
        set.Shape(c =>
        {
            c.Block(BayClay.Bench, new(0, -44, -12), new(116, 12, 5), 1.4f);
            // Three pegs, 40 apart, for the cap on the left, the coat in the middle and the
            // umbrella on the right.
            foreach (var x in new[] { -40f, 0, 40 })
                c.Bend(Material.Brass, 1.8f, 1.6f, 0, new(x, -42, -10), new(x, -40, 0), new(x, -46, 4));
        });
        set.Put(Finds.Umbrella, 42, 6, 0, 20, scale: 0.9f);
        set.Put(BayClay.GuardsCoat, 0, -44, 0);
        set.Put(Finds.Cap, -40, -28, 2, 20, scale: 1.1f);
        // Same origin as the coat, since the belt is modelled on it.
        set.Apart("black-cable-for-a-belt", new(BayClay.Belt), 0, -44, 0);
    }
}
