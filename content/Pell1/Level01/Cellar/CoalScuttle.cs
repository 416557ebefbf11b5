using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level01;

public sealed partial class Level01Scene
{
    private void AtCoalScuttle(Place things)
    {
        var sack = cellar.ByLight.Part(CellarRoom.CoalSack).Says("Pell_L1_Inter_38");
        ZoomShot(19, things.Area("coal scuttle", 400, 760, 150, 150), CoalScuttle.Ground).Hides(sack)
            .Collectable(FoodTin, CoalScuttle.FoodTin);
    }
}

/// <summary>The coal scuttle in the corner, full to the brim.</summary>
internal sealed class CoalScuttle() : OnTheFloor(HouseLight.Cellar, centimetre: 14, above: 38, far: 140, floor: 26, wall: 78)
{
    private static readonly Material Iron = Material.Iron.Lit(0.2f) with { Gloss = 0.5f };

    private static readonly CoalScuttle View = new();
    public static Painting Ground { get; } = View.Background("coal-scuttle");
    /// <summary>A tin, half buried in the coal.</summary>
    public static Painting FoodTin { get; } = View.Part("coal-scuttle-food-tin");

    protected override void Fill(Set set)
    {
        set.Shape(Scuttle);
        set.Shape(c => HouseFinds.Coal(c, new(0, -4, 0), 20, 12, 110));
        set.Shape(c => HouseFinds.Coal(c, new(-38, 25, 6), 12, 3, 16));
        set.Put(Finds.Shovel, 40, 26, -8, roll: 12);
        set.Apart("coal-scuttle-food-tin", HouseFinds.FoodTin, 3, -6, 8, turn: -12, nod: -12, roll: -22);
    }

    /// <summary>As it stands in the cellar.</summary>
    public static Sculpture InTheRoom { get; } = new(c =>
    {
        using var ground = c.At(0, -26, 0);
        Scuttle(c);
        HouseFinds.Coal(c, new(0, -4, 0), 20, 12, 40);
    });

    private static void Scuttle(Clay c)
    {
        c.Turned(Iron, "M0 26L20 26L28 -8L0 -8Z", 1);
        c.Turned(Iron.Lit(-0.3f), "M0 20L19 20L26 -9L0 -9Z", 0.5f, cut: true);
        c.Hoop(Iron.Lit(0.1f), -8, 27.6f, 1.2f);
        c.Hoop(Iron.Lit(0.06f), 20, 21.8f, 0.8f);
        foreach (var side in new[] { -1, 1 })
            c.Ball(Material.Brass, new(side * 28.4f, -4, 0), 2);
        c.Bend(Iron, 1.1f, 1.1f, 0, new(-28, -4, 0), new(-27, -18, -17), new(0, -24, -27), new(27, -18, -17), new(28, -4, 0));
    }
}
