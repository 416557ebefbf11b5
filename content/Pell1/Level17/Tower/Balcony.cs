/*
 * Runs the puzzle on the ledge and paints its two close-ups. AtBalcony first lets the player put
 * up the ladder and climb; that reveals the group with everything else in it. From there two
 * chains of steps run independently, rope then net between the rings, and rain then kernels in the
 * bowl. Each step shows or hides parts that FootOfTheWall and Balcony paint separately, and
 * mirrors lasting changes in the distant view of the tower. LieDown takes over with the hammock.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level17;

public sealed partial class Level17Scene
{
    /// <summary>Up the wall, a catcher's net between two rings, and breakfast for two.</summary>
    private void AtBalcony(ZoomShot ledge, ZoomShot foot)
    {
        var climb = StepsIn(22, ledge);
        // Hidden from the start, yet its outline already serves as the place where the ladder is
        // dropped.
        var rungs = ledge.Part(FootOfTheWall.Rungs).Refuses("Pell_L17_FirstIClimb", Net, Kernels, Rope).Hidden();
        var top = ledge.Group("on the ledge");
        top.Hidden();
        top.Part(Balcony.Ground);
        climb.Drop(Ladder, FootOfTheWall.Rungs).Says(Line(42)).Refuses("Pell_L17_LianasHang", Rope).Sounds(InterfaceSounds.WoodKnock).Shows(rungs, ladderAfar);
        // The ledge fades in from 0.6 to 1.2, inside the 1.3 seconds of the clip.
        climb.Click(rungs).Sounds(TowerSounds.Climb).Hides(rungs).Shows(top).Plays(1.3f, clip => clip.Appear(top, 0.6f, 1.2f));

        var between = top.Group("between the rings");
        var hang = StepsIn(24, between, inOrder: true);
        var rings = between.Spot("two rings", 0, 0, 1260, 860);
        var (liana, hammock) = (top.Part(Balcony.Liana).Hidden(), top.Part(Balcony.Hammock).Hidden());
        // A group of its own, so that breakfast can switch off the reply inside it. The net shows
        // that reply and breakfast hides the group around it, so the two chains can be finished in
        // either order.
        var hungry = top.Group("no breakfast yet");
        var tooEarly = hungry.Area("too early", Balcony.Hammock.Area).Says(Line(41)).Hidden();
        hang.Drop(Rope, rings).Says(Line(43)).Sounds(TowerSounds.Leaves).Shows(liana, ropeAfar);
        // The loose liana goes when the net comes, since the hammock's picture has its own liana
        // at both ends.
        hang.Drop(Net, rings).Says(Line(49)).SaysFirst("Pell_L17_NetWouldFall").Sounds(HouseSounds.Cloth).Hides(liana, ropeAfar).Shows(hammock, tooEarly, netAfar);

        var dish = top.Group("dish");
        var serve = StepsIn(26, dish, inOrder: true);
        // A place apart from the picture of the rain, because that picture is hidden by the click
        // and the kernels still need something to land on.
        var bowl = dish.Spot("his bowl", Balcony.Rain.Area);
        var afar = tower.Part(TowerRoom.Breakfast).Hidden();
        var (rain, served) = (top.Part(Balcony.Rain), top.Part(Balcony.Breakfast).Says("Pell_L17_ForTwo").Hidden());
        serve.Click(rain).Sounds(HouseSounds.WaterDrop).Hides(rain).Started.Says(Line(50));
        serve.Drop(Kernels, bowl).Says(Line(63)).SaysFirst(Line(50)).Refuses("Pell_L17_Wrong_3", Nuts).Sounds(TowerSounds.NutsRoll).Hides(hungry).Shows(served, afar);

        LieDown(hang, hammock, ledge, foot);
    }
}

/// <summary>The ledge from below. It is twice as high as she is.</summary>
internal sealed class FootOfTheWall() : SmallSet(TowerLight.Garden, centimetre: 3.5f, above: -6, far: 420)
{
    /// <summary>
    /// Top of the ground. The block's middle lies 12 lower, half its height, so that things can be
    /// put down at Soil itself.
    /// </summary>
    private const float Soil = 112;

    private static readonly FootOfTheWall View = new();
    public static Painting Ground { get; } = View.Background("foot-of-the-wall");
    public static Painting Rungs { get; } = View.Part("ladder-at-the-wall");

    protected override void Behind(Painter p) => p.BlurredAround(TowerRoom.Ground, 1120, 470, 1.9f);

    protected override void Build(Set set)
    {
        set.Reach = 20;
        set.Shape(c => c.Block(TowerClay.Stone.Lit(-0.1f), new(0, Soil + 12, 0), new(420, 24, 240), 4));
        set.Put(Ledge.Shelf, 0, Soil, -60);
        set.Put(Ledge.Below, 0, Soil, -60);
        set.Apart("ladder-at-the-wall", TowerFinds.Ladder, -30, Soil + 3, 86, 10, -16, 4, 1.06f);
    }
}

/// <summary>A stone balcony with two rings, and the whole tower before it.</summary>
internal sealed class Balcony() : SmallSet(TowerLight.Garden, centimetre: 4.4f, above: 10, far: 360)
{
    private const float Floor = 76;

    /// <summary>
    /// Foot of the bowl: its stand is 32 high. The rain is placed here, the whole dish at Floor.
    /// </summary>
    private static readonly Vector3 Dish = new(92, Floor - 32, 44);

    private static readonly Balcony View = new();
    public static Painting Ground { get; } = View.Background("balcony");
    public static Painting Liana { get; } = View.Part("liana-between-the-rings");
    public static Painting Hammock { get; } = View.Part("net-as-a-hammock");
    public static Painting Rain { get; } = View.Part("bowl-of-rain");
    public static Painting Breakfast { get; } = View.Part("breakfast-for-two");

    protected override void Behind(Painter p) => p.BlurredAround(TowerRoom.Ground, TowerRoom.Star.X, TowerRoom.Star.Y + 130, 1.7f, 6);

    protected override void Build(Set set)
    {
        set.Reach = 18;
        set.Shape(c =>
        {
            c.Block(TowerClay.Stone.Lit(0.08f), new(0, Floor + 12, 10), new(330, 24, 190), 4);
            for (var i = 0; i < 9; i++)
                c.Cushion(new(i * 38 - 152, Floor - 2 - i % 3 * 3, -76), new(24, 14 + i % 3 * 5, 14), i);
            foreach (var side in AnimalParts.Sides)
            {
                // Blocks 48 high at steps of 50 leave a joint of 2 between them.
                for (var i = 0; i < 4; i++)
                    c.Block(TowerClay.Stone.Lit(0.1f + i % 2 * 0.07f), new(side * 128, Floor - 26 - i * 50, -20), new(46, 48, 60), 9);
                c.Ring(Material.Brass, new(side * 103, -52, 16), 9, 2.2f);
                c.Ball(Material.Brass.Lit(-0.2f), new(side * 106, -62, 10), 4.6f);
            }
        });
        foreach (var side in AnimalParts.Sides)
            set.Shape(c =>
            {
                for (var i = 0; i < 3; i++)
                    using (c.At(side * (128 + i * 11), -112, 18 + i * 4))
                        c.Hang(TowerClay.Liana.Lit(i * 0.1f - 0.1f), 60 + i * 34, 3, i + side * 2);
            });
        set.Shape(c =>          // what will carry a hammock grows before her nose
        {
            c.Bend(TowerClay.Bark, 5, 3.4f, 0, new(-170, -84, 40), new(-80, -98, 46), new(10, -92, 48), new(90, -101, 44), new(170, -88, 36));
            foreach (var (i, (x, length)) in new[] { (-72f, 34f), (-44, 71), (30, 68), (54, 30), (74, 22) }.Index())        // short before the rings
                using (c.At(x, -95, 48))
                    c.Hang(TowerClay.Liana.Lit(i % 3 * 0.12f - 0.1f), length, 2.4f, i);
            c.Blossom(TowerClay.Pink, TowerClay.Yellow, new(-58, -90, 56), 9, 6, 12);
            c.Blossom(TowerClay.White, TowerClay.Yellow, new(44, -88, 56), 8, 6, -10);
        });
        set.Put(TowerThings.SmallBird(new(236, 140, 120)), -34, Floor, 24, 30, scale: 1.1f);
        set.Put(TowerClay.FernBush(12, 44, 2), -122, Floor, 40);
        set.Put(DishOnItsStand, Dish.X, Floor, Dish.Z);
        set.Apart("bowl-of-rain", new(c => c.Turned(Makings.Glass(new(150, 226, 230)), "M0 -7L12 -7L13.4 -11L0 -11Z", 0.4f)), Dish.X, Dish.Y, Dish.Z);
        set.Apart("breakfast-for-two", ForTwo, Dish.X, Floor, Dish.Z);
        // Its ends at 103, -46, 17 on either side are also the ends of the hammock, which is
        // modelled at depth 0 and put at 17. Move the rings, and both must follow.
        set.Apart("liana-between-the-rings", new(c => c.Bend(TowerClay.Liana, 2.6f, 2.6f, 0, new(-103, -46, 17), new(-60, -20, 17), new(0, -8, 17), new(60, -20, 17), new(103, -46, 17))), 0, 0, 0);
        set.Apart("net-as-a-hammock", HammockNet, 0, 0, 17);
    }

    public static Sculpture DishOnItsStand { get; } = new(c =>
    {
        c.Turned(TowerClay.Stone.Lit(0.16f), "M0 0L20 0L15 -8L15 -24L21 -32L0 -32Z", 2);
        using var bowl = c.At(0, -32, 0);
        c.Turned(TowerClay.Pink.Lit(0.1f) with { Gloss = 0.4f, Strength = 0 }, "M0 0L8 0L17 -13L0 -13Z", 0.5f);
        // The cut reaches to -15, beyond the bowl's edge at -13, so it opens the top completely.
        // The hoop then covers the rim.
        c.Turned(Makings.White, "M0 -2L7 -2L15.4 -15L0 -15Z", cut: true);
        c.Hoop(Makings.White, -12.6f, 16.3f, 0.8f);
    });

    /// <summary>Kernels in the dish, and beside it what she eats herself.</summary>
    public static Sculpture ForTwo { get; } = new(c =>
    {
        using (c.At(0, -37, 0, scale: 1.1f))
            c.Put(TowerFinds.Heap);
        using (c.At(-40, 0, -40, 20, scale: 1.5f))
            c.Put(Finds.Mug);
        using (c.At(-70, 0, -30, -20, scale: 1.6f))
            c.Put(Finds.Sandwich);
    });

    /// <summary>Fine green mesh. Its label says whose it was.</summary>
    private static Sculpture HammockNet { get; } = new(c =>
    {
        Material twine = new(new(150, 214, 140), Grain.Cloth, 0.5f, 0.6f);
        // Maps the net to space, with along and aside each from -1 to 1. The middle hangs lowest,
        // at 18, and the ends at -44; the width shrinks to nothing at both ends, and the long
        // edges are lifted by up to 11. So At(0, 1) is 0, 7, 30. Max keeps the root from a
        // negative number.
        Vector3 At(float along, float aside)
        {
            var wide = MathF.Sqrt(MathF.Max(0, 1 - MathF.Pow(MathF.Abs(along), 3)));
            return new(along * 94, -44 + 62 * (1 - along * along) + MathF.Abs(aside) * -11 * wide, aside * 30 * wide);
        }
        foreach (var side in AnimalParts.Sides)
            c.Bend(TowerClay.Liana, 2.2f, 2.4f, 0, new(side * 103, -46, 0), new(side * 98, -45, 0), At(side, 0));
        // Nine long strands of thirteen points each; the two outermost are thicker and lighter, as
        // a hem.
        for (var i = -4; i <= 4; i++)
            c.Bend(twine.Lit(Math.Abs(i) == 4 ? 0.2f : 0), Math.Abs(i) == 4 ? 1.5f : 0.8f, Math.Abs(i) == 4 ? 1.5f : 0.8f, 0, [.. Enumerable.Range(0, 13).Select(at => At(at / 6f - 1, i / 4f))]);
        // Runs from 1 to 21 and leaves out both ends, where the net has no width and a cross
        // strand would be a single point.
        for (var at = 1; at < 22; at++)
            c.Bend(twine.Lit(-0.08f), 0.7f, 0.7f, 0, [.. Enumerable.Range(-4, 9).Select(i => At(at / 11f - 1, i / 4f))]);
        using (c.At(44, -14, 27, -10, 0, 14))
        {
            c.Block(Makings.White, new(0, 8, 0), new(13, 16, 0.8f), 0.4f);
            c.Raise(Makings.Dark, "M.", new(0, 8, 0.4f), 9, 0.5f);
        }
    });
}
