/*
 * Wires the close-up of the spyglass and paints it: tube and snail answer when touched, and the
 * loose lens can be taken. Tube and snail are named pieces of the ground, so their paintings serve
 * as places to touch, while the lens is set apart because it has to leave the picture.
 */
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level17;

public sealed partial class Level17Scene
{
    private void AtSpyglass()
    {
        var spyglass = ZoomShot(0, gate.Area(GateRoom.Spyglass), SpyglassView.Ground);
        spyglass.Area("spyglass from near", SpyglassView.Tube.Area).Says("Pell_L17_Spyglass");
        LeavesAWord(spyglass, gate, GateRoom.Spyglass.Area, "Pell_L17_Spyglass");
        spyglass.Area(SpyglassView.Snail).Says("Pell_L17_Snail");
        spyglass.Collectable(Lens, SpyglassView.Lens);
    }
}

/// <summary>It has looked at the same tree for seven years. A snail keeps watch.</summary>
internal sealed class SpyglassView() : GateView(650, 600, centimetre: 11, above: 6, far: 190)
{
    private static readonly SpyglassView View = new();
    public static Painting Ground { get; } = View.Background("spyglass-near");
    public static Painting Lens { get; } = View.Part("loose-lens");
    public static Painting Snail { get; } = View.Detail("snail-on-watch");
    public static Painting Tube { get; } = View.Detail("spyglass-that-lost-its-lens");

    /// <summary>
    /// The ordinary ground still holds the small spyglass, which would show up blurred behind this
    /// one.
    /// </summary>
    protected override Painting Room => GateRoom.WithoutSpyglass;

    protected override void Build(Set set)
    {
        set.Named("spyglass-that-lost-its-lens", CampFinds.Spyglass, -6, 100, -10, -70, scale: 1.25f);
        set.Shape(c =>
        {
            c.Creeps(1.6f, 5, 9, 3, new(-62, 46, -30), new(-30, 30, -10), new(-14, 34, 4), new(2, 52, 6));
            c.Creeps(1.6f, 5, 11, 8, new(64, -44, -40), new(58, -10, -40), new(62, 48, -36));
        });
        // Placed by hand to sit on the tube, so it has to move along with it.
        set.Named("snail-on-watch", Finds.Snail, -14, -19.6f, -15, 30, scale: 0.62f);
        set.Apart("loose-lens", CampFinds.Lens, 24, 6, 9, 60, 0, 14, 1.5f);
    }
}
