/*
 * Paints the surfaces that lie behind locks, as static paintings set once. Each property hands its
 * own brushwork to Of, which wraps it in a close-up with the mood given; Arrange then paints it on
 * the back layer.
 */
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>What locks lie on: wood, wall and iron around them, nearer.</summary>
internal sealed class LockGrounds(Mood light, Action<Painter> paint) : CloseUp(light)
{
    public static Painting CellarDoor { get; } =
        Of("line-lock", HouseLight.Kitchen, p => p.Boarded(Whole.Shrink(-20), Material.Oak, 250, 4000));
    public static Painting Lift { get; } =
        Of("lift-keypad", HouseLight.Kitchen,
            p => p.Boarded(Whole.Shrink(-20), HouseMaterials.KitchenWood.Lit(-0.06f), 215, 4000));
    public static Painting WorkshopWall { get; } =
        Of("workshop-wall", HouseLight.Workshop, p => p.BlurredAround(WorkshopRoom.Ground, 1080, 400));
    public static Painting WireBox { get; } = Of("wire-board", HouseLight.Cellar, p => p.BlurredAround(CellarRoom.Ground, 1240, 420));

    protected override void Arrange(Scenery s) => s.OnBack(paint);

    /// <summary>
    /// The brushwork runs first and Hollow after it, so that all four grounds get the same finish
    /// on top.
    /// </summary>
    private static Painting Of(string name, Mood light, Action<Painter> paint) => new LockGrounds(light, p =>
    {
        paint(p);
        p.Hollow(Whole, 60, strength: 0.6f);
    }).Background(name);
}
