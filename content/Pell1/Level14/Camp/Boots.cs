/*
 * Opens the close view of the boots and builds the picture for it. AtBoots uses the pair and the
 * snail as places to click and the wheel as a thing to take, and Build has to give them the names
 * by which the static pictures ask for them.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;

namespace BrindleCove.Content.Pell1.Level14;

public sealed partial class Level14Scene
{
    private void AtBoots()
    {
        var boots = ZoomShot(1, camp.Area("boots", 516, 782, 300, 84), Boots.Ground);
        boots.Area(Boots.FirstPair).Says("Pell_L14_Boots");
        boots.Area(Boots.Snail).Says("Pell_L14_Snail");
        boots.Collectable(RightWheel, Boots.Wheel).Taken.Says(Line(1));
    }
}

/// <summary>Six boots, asleep. In one of them something shines.</summary>
internal sealed class Boots() : CampGround(670, 790, centimetre: 11, above: 17, far: 190)
{
    /// <summary>
    /// Top of the soil, on which the things stand; a greater y lies lower.
    /// </summary>
    private const float Ground0 = 26;

    private static readonly Boots View = new();
    public static Painting Ground { get; } = View.Background("six-boots");
    public static Painting Wheel { get; } = View.Part("wheel-in-a-boot");
    public static Painting FirstPair { get; } = View.Detail("first-pair-of-boots");
    public static Painting Snail { get; } = View.Detail("snail-by-the-boots");

    protected override void Build(Set set)
    {
        Soil(set, Ground0, 260, 150, -20);
        set.Shape(c =>
        {
            c.Tower(CampFurniture.Rock, new(52, Ground0 + 4, -78), new(64, 60, 26), 14, 0.84f, 0.5f);
            c.Tower(CampFurniture.Rock.Lit(0.06f), new(-62, Ground0 + 4, -80), new(50, 38, 26), 9, 0.9f, 0.5f);
        });
        // In here the boots count from the pair's own place, so -9 and 9 come to x = -45 and -27
        // in the set.
        set.Named("first-pair-of-boots", new(c =>
        {
            foreach (var (x, z, turn) in new[] { (-9f, 0f, -60f), (9, 3, -84) })
                using (c.At(x, 0, z, turn))
                    c.Put(Finds.Boot);
        }), -36, Ground0, -4);
        foreach (var (x, z, turn) in new[] { (-8f, -3f, -96f), (34, -6, -74), (50, 2, -50) })
            set.Put(Finds.Boot, x, Ground0, z, turn);
        set.Put(Finds.Boot, 11, Ground0, 0, -70);
        set.Put(Finds.Sunglasses, 27, Ground0, 22, -24, scale: 1.1f);
        set.Named("snail-by-the-boots", Finds.Snail, -50, Ground0, 18, 30, scale: 0.6f);
        set.Put(Finds.Newspaper, -2, Ground0, -30, 10, -70, scale: 1.2f);
        // A picture of its own, so that the boot can stay when the wheel is taken. It lies 25
        // above the soil by the boot at x = 11, and the two have to be moved together.
        set.Apart("wheel-in-a-boot", CatcherFinds.RightWheel, 9.4f, Ground0 - 25, -4, 14, 0, 10, 0.95f);
    }
}
