/*
 * Turns the hand wheel into a crank in two ordered steps: a steel rod is dropped on the wheel,
 * then the nut that appears with it is clicked tight. HandWheelPanel paints wheel, rod and nut
 * from one sculpture and the crank from another, while the background is borrowed from BenchTop.
 * The finished crank can then be collected.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level01;

public sealed partial class Level01Scene
{
    private void CrankInParts()
    {
        var panel = Container(8, HandWheel, BenchTop.Ground);
        var steps = StepsIn(8, panel, inOrder: true);
        var crank = Empties(HandWheel, panel.Collectable(Crank, HandWheelPanel.Crank).Hidden());
        var wheel = panel.Part(HandWheelPanel.Wheel);
        var rod = panel.Part(HandWheelPanel.Rod).Hidden();
        // The nut is small, so a touch on the rod counts as well.
        var nut = panel.Part(HandWheelPanel.Nut).AlsoTouchedAt(HandWheelPanel.Rod.Area).Hidden();
        steps.Drop(SteelRod, HandWheelPanel.Wheel).Says("Pell_L1_Inter_36").Sounds(HouseSounds.MetalClang)
            .Plays(0.6f, clip => clip.Appear(rod).Appear(nut, 0.4f))
            .Completed.Calls(script.TightenNut);
        // The crank is a picture of the whole thing, so the three loose parts must go, or they
        // would still lie there once it is taken. It comes in at 0.7, just before the turn ends at
        // 0.8.
        steps.Click(nut).Sounds(HouseSounds.GearTurns)
            .Plays(0.9f, clip => clip.Spin(nut, 360, 0, 0.8f).Appear(crank, 0.7f)).Hides(wheel, rod, nut);
    }
}

/// <summary>The hand wheel. It needs a rod and its nut to be a crank.</summary>
internal sealed class HandWheelPanel : OnTheBench
{
    /// <summary>
    /// Places in the order of Parts, where the wheel is 0.
    /// </summary>
    private const int SteelRod = 1, HexNut = 2;

    private static readonly Sculpture Parts = new Sculpture(c =>
    {
        // Holds to the end of the builder, so wheel, rod and nut are turned as one.
        using var turned = c.At(0, 0, 0, 24);
        c.Put(HouseFinds.HandWheel);
        c.Put(new(rod => rod.Rod(Material.Steel, 1, 1, 0, new(0, -10, 2), new(0, -10, -18))));
        // The rod's near end is at depth 2, and the nut sits just before it at 2.8, on the same
        // height of -10.
        using (c.At(0, -10, 2.8f))
            c.Put(new(nut => nut.Cut(Material.Steel.Lit(0.1f), Makings.Hexagon, 1.6f, 0.2f)));
    }).Seen(24);

    private static readonly HandWheelPanel View = new();
    /// <summary>The hand wheel with its empty hub.</summary>
    public static Painting Wheel { get; } = View.Part("hand-wheel-panel-wheel");
    /// <summary>The steel rod in the hub.</summary>
    public static Painting Rod { get; } = View.Part("hand-wheel-panel-rod");
    /// <summary>The loose nut on the rod.</summary>
    public static Painting Nut { get; } = View.Part("hand-wheel-panel-nut");
    /// <summary>The finished crank.</summary>
    public static Painting Crank { get; } = View.Part("hand-wheel-panel-crank");

    protected override void Arrange(Scenery s)
    {
        Lay("hand-wheel-panel-wheel", Parts.Without(SteelRod, HexNut));
        Lay("hand-wheel-panel-rod", Parts.Without(HexNut).Only(SteelRod));
        Lay("hand-wheel-panel-nut", Parts.Only(HexNut));
        Lay("hand-wheel-panel-crank", HouseFinds.Crank.Seen(48));

        void Lay(string name, Sculpture seen) => s.Apart(name, p => p.PutAt(seen, 630, 770, 34, Footing.Lying));
    }
}
