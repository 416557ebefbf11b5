/*
 * Sets up the hedge shaped like a hippopotamus, where a claw can be collected from between the
 * teeth. AtHedge wires the claw and the areas that merely talk, and YawningHedge models what they
 * lie over. It needs office to be set first.
 */
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level18;

public sealed partial class Level18Scene
{
    private void AtHedge()
    {
        office.Area("hippopotamus", 630, 692, 172, 254).Says("Pell_L18_Yawns");
        // Shares its rectangle with the hippopotamus above, so the two must be moved together.
        var hedge = ZoomShot(1, office.Area("yawning hedge", 630, 692, 172, 254), YawningHedge.Ground);
        var claw = hedge.Collectable(Claw, YawningHedge.Claw).AlsoTouchedAt(YawningHedge.Claw.Area);
        claw.Taken.Says(Line(57));
        office.FromAfar(530, 689, width: 383, claw);
        hedge.Area(YawningHedge.Snail).Says("Pell_L18_Snail");
        // This area and the two below have no named shape in Build, so their rectangles must be
        // adjusted by hand when the model changes.
        hedge.Area("eyes of the hedge", 500, 50, 290, 180).Says("Pell_L18_Hedge");
        hedge.Area("garden scissors", 190, 700, 210, 145).Says("Pell_L18_Scissors");
        hedge.Area("tulips", 960, 510, 150, 280).Says("Pell_L18_Tulips");
    }
}

/// <summary>A hippopotamus of box, and between its teeth something green that doesn't grow.</summary>
internal sealed class YawningHedge() : OfficeView(740, 820, centimetre: 5.6f, above: 7, far: 330)
{
    /// <summary>
    /// Height of the ground, growing downwards: the snail at 70 - 12 = 58 sits above it, and the
    /// claw at 25.4 higher still.
    /// </summary>
    private const float Soil = 70;

    private static readonly YawningHedge View = new();
    public static Painting Ground { get; } = View.Background("yawning-hedge");
    public static Painting Claw { get; } = View.Part("claw-in-the-hedge");
    public static Painting Snail { get; } = View.Detail("snail-on-the-stone");

    protected override void Build(Set set)
    {
        Paving(set, Soil);
        set.Put(OfficeClay.Hippopotamus, 0, Soil, -10, 4);
        set.Named("snail-on-the-stone", Finds.Snail, 36, Soil - 12, 18, -24, scale: 0.9f);
        set.Put(Finds.Scissors, -66, Soil, 20, 20, -80, 30, 1.8f);
        set.Put(Finds.Tulip, 74, Soil, -10, scale: 1.7f);
        set.Put(Finds.Tulip, 88, Soil, -26, 40, scale: 1.5f);
        set.Apart("claw-in-the-hedge", Set.Lying(OfficeFinds.Claw, 74), -12, Soil - 44.6f, 22, 0, 0, 4, 1.8f);
    }
}
