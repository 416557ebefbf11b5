/*
 * Models a wall of coils and spirals, in which one brass spring is kept apart from the rest. That
 * spring is a picture of its own, so a scene can lay it over the ground and take it away without
 * leaving a hole. Level11Scene's Workshop method does so and offers it as a collectable.
 */
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level11;

/// <summary>From pea to plate. One fits a hand.</summary>
internal sealed class Springs() : SmallSet(MuseumLight.Workshop, centimetre: 14, above: 5, far: 150)
{
    private static readonly Springs View = new();
    public static Painting Ground { get; } = View.Background("springs");
    public static Painting WallMainspring { get; } = View.Part("wall-mainspring");

    protected override void Build(Set set)
    {
        var (wood, steel) = (Material.Walnut.Of(new(128, 88, 56)), Material.Steel.Of(new(150, 166, 168)));
        set.Wall(wood, 0, 40, -5, 110, 90, 9);
        set.Boards(wood.Lit(0.1f), 0, 26, 2, 110, 14, boards: 1);
        // Each row is x, y, size, turns and metal; sizes run from 0.34 to 1.4. The rows keep clear
        // of the middle, where the brass mainspring hangs at 0, -13.
        foreach (var (x, y, size, turns, metal) in new[] { (-31f, -27f, 1.4f, 5, steel), (30, -26, 1.15f, 4, Material.Copper), (-29, 5, 0.78f, 4, steel.Lit(0.1f)),
            (27, 2, 0.95f, 5, steel), (13, -27, 0.4f, 3, steel), (-13, 8, 0.34f, 3, Material.Copper) })
            set.Put(MuseumClay.Coil(metal, turns), x, y, -2, scale: size);
        set.Put(MuseumClay.Spiral(steel, 11), -14, -27, -1);
        set.Put(MuseumClay.Spiral(Material.Copper, 7), 14, -12, -1);
        set.Put(Finds.OilCan, -34, 26, 2, turn: 20, scale: 0.6f);
        set.Put(Set.Lying(Finds.Paintbrush, 80), -8, 26, 4, scale: 0.8f);
        set.Put(Finds.Gear, 14, 26, 0, turn: 20, roll: 8, scale: 0.7f);
        set.Put(Finds.Tin, 34, 26, 1, scale: 0.6f);
        // The name has to be the one that WallMainspring asks for above. Put instead of Apart
        // would paint the spring into the ground, and it would still be seen after it was taken.
        set.Apart("wall-mainspring", MuseumClay.Coil(Material.Brass), 0, -13, 0, scale: 1.06f);
    }
}
