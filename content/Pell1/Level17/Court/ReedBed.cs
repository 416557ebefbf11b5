using System.Numerics;
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level17;

public sealed partial class Level17Scene
{
    private void AtReedBed()
    {
        var reeds = ZoomShot(16, court.Area("reeds", 350, 540, 230, 285), ReedBed.Ground);
        reeds.Area("snail on its way", 169, 684, 172, 169).Says("Pell_L17_Relief");
        reeds.Area("dragonfly", 858, 176, 204, 230).Says("Pell_L17_Dragonfly");
        reeds.Collectable(Reed, ReedBed.Reed);
    }
}

/// <summary>Reeds, a dragonfly, and one stalk that is hollow.</summary>
internal sealed class ReedBed() : CourtView(470, 660, centimetre: 9, above: 14, far: 220)
{
    private const float Bank = 40;

    private static readonly ReedBed View = new();
    public static Painting Ground { get; } = View.Background("reed-bed");
    public static Painting Reed { get; } = View.Part("hollow-reed");

    /// <summary>As long as an arm; its upper end is a dark ring.</summary>
    public static Sculpture Hollow { get; } = new(c =>
    {
        var straw = CourtClay.Reed.Lit(0.26f);
        c.Rod(straw, 1.7f, 1.7f, 0, new(0, 0, 0), new(0, -40, 0));
        foreach (var y in new[] { -3f, -17, -31 })
            c.Hoop(straw.Lit(-0.2f), y, 1.7f, 0.5f);
        c.Turned(straw.Lit(0.1f), "M0 -38L2.1 -38L2.1 -41.6L0 -41.6Z", 0.2f);
        c.Ball(CourtClay.Hole, new(0, -41.7f, 0), new Vector3(1.4f, 0.5f, 1.4f));
    });

    protected override void Build(Set set)
    {
        set.Stones(CourtClay.Flag, 0, Bank, -20, 190, 130, 34);
        set.Put(new(c => CourtClay.Reeds(c, 26, 118, 40, 92)), 0, Bank, -26);
        set.Shape(c =>
        {
            for (var i = 0; i < 12; i++)
                CourtClay.Tuft(c, new(i * 0.618f % 1 * 130 - 65, Bank, -12 + i * 7 % 30), 7 + i % 3 * 2, i);
        });
        set.Put(Finds.Snail, -41, Bank - 2, 22, 30, scale: 0.8f);
        set.Put(Dragonfly, 31, -13, 8, -24, 10, 14);
        set.Apart("hollow-reed", Hollow, 4, Bank - 2, 14, 0, 0, 9, 1.3f);
    }

    private static Sculpture Dragonfly { get; } = new(c =>
    {
        Material blue = Makings.Glaze(new(44, 142, 172)), wing = Material.Glass.Of(new(206, 232, 232)) with { Clear = 0.5f };
        c.Rod(blue, 1.2f, 0.6f, 0, new(0, 0, 0), new(15, 3, 0));
        c.Ball(blue.Lit(0.1f), new(-2, -0.4f, 0), new Vector3(3, 2, 2));
        foreach (var side in AnimalParts.Sides)
        {
            c.Ball(Makings.Glaze(new(224, 92, 70)), new(-5, -0.8f, side * 1.2f), 1.6f);
            c.Feather(wing, new(-1, -1, side), new(-5, -14, side * 5), new(0, 0, 1), 2.6f);
            c.Feather(wing, new(1, -1, side), new(7, -13, side * 5), new(0, 0, 1), 2.4f);
        }
    });
}
