using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level14;

public sealed partial class Level14Scene
{
    private void AtTheTools()
    {
        var block = ZoomShot(32, cages.Area("crate maker's block", 168, 714, 196, 126), CratesBlock.Ground);
        block.Area(CratesBlock.Plan).Says("Pell_L14_CratePlan");
        var chisel = block.Collectable(Chisel, CratesBlock.Chisel);
        chisel.Taken.Says(Line(74));
        cages.FromAfar(197, 634, width: 233, chisel);
        var barrel = ZoomShot(33, cages.Area("nail barrel", 408, 690, 120, 130), NailBarrelView.Ground);
        var hammer = barrel.Collectable(Hammer, NailBarrelView.Hammer);
        hammer.Taken.Says(Line(75));
        cages.FromAfar(358, 637, width: 214, hammer);
        var belt = ZoomShot(36, cages.Area("trousers", 1560, 396, 120, 230), TrousersView.Ground).Collectable(Belt, TrousersView.Belt);
        belt.Taken.Says(Line(53));
        cages.FromAfar(1445, 359, width: 333, belt);
        var kettle = ZoomShot(38, cages.Area("soup kettle", 1630, 684, 126, 120), KettleView.Ground);
        kettle.Area(KettleView.Duck).Says("Pell_L14_Duck");
        var spoon = kettle.Collectable(Spoon, KettleView.Spoon);
        spoon.Taken.Says(Line(76));
        cages.FromAfar(1593, 653, width: 214, spoon);
    }
}

/// <summary>Half a crate, shavings, and a plan that nobody has read.</summary>
internal sealed class CratesBlock() : CagesGround(290, 770, centimetre: 9, above: 32, far: 210)
{
    private const float Top = 4;

    private static readonly CratesBlock View = new();
    public static Painting Ground { get; } = View.Background("crate-makers-block");
    public static Painting Chisel { get; } = View.Part("chisel-in-the-block");
    public static Painting Plan { get; } = View.Detail("plan-of-a-crate");

    protected override void Build(Set set)
    {
        Soil(set, 54, 270, 170, -10);
        set.Shape(c =>
        {
            using var block = c.At(-14, 54, 0, scale: 1.3f);
            c.Put(CagesRoom.Block);
        });
        set.Put(Finds.Saw, 30, 52, 44, 20, -80, scale: 0.9f);
        set.Put(Finds.Clamp, -58, 52, 30, 20);
        set.Named("plan-of-a-crate", new(c =>
        {
            c.Block(Makings.Paper, default, new(26, 18, 0.6f), 0.3f);
            c.Raise(new(new(70, 96, 150), Grain.None), "41 ?", new(0, 3, 0.3f), 9, 0.3f, Writing.YoungHand);
        }), 52, 30, 30, -14, -40, -6);
        set.Apart("chisel-in-the-block", CatcherFinds.Chisel, -20, Top - 1, 8, 10, 0, 16, 1.2f);
    }
}

/// <summary>Nails for forty crates. One thing among them sleeps on its head.</summary>
internal sealed class NailBarrelView() : CagesGround(468, 750, centimetre: 10, above: 38, far: 200)
{
    private static readonly NailBarrelView View = new();
    public static Painting Ground { get; } = View.Background("nail-barrel");
    public static Painting Hammer { get; } = View.Part("hammer-on-its-head");

    protected override void Build(Set set)
    {
        Soil(set, 62, 260, 190, 0);
        set.Put(CagesRoom.NailBarrel, 0, 62, 0, scale: 1.35f);
        set.Put(Finds.Plaster, 46, 61, 34, 20, -76);
        set.Put(Finds.Helmet, -52, 61, 26, -20);
        set.Apart("hammer-on-its-head", CatcherFinds.Hammer, 0, -28, 4, -70, 0, 172, 1.25f);
    }
}

/// <summary>They hang on a line, and they have a belt all the same.</summary>
internal sealed class TrousersView() : CagesGround(1611, 500, centimetre: 5.6f, above: 3, far: 260)
{
    private static readonly TrousersView View = new();
    public static Painting Ground { get; } = View.Background("trousers-on-a-line");
    public static Painting Belt { get; } = View.Part("belt-on-the-trousers");

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            c.Bend(CatcherFinds.Twine, 1, 1, 0, new(-130, -49, 0), new(0, -38, 0), new(130, -49, 0));
            c.Put(Jeans);
        });
        set.Put(Finds.Sock, 66, -8, 0, 0, 0, 6, 1.3f);
        set.Put(Finds.Shirt, -72, -8, 0, scale: 1.9f);
        set.Apart("belt-on-the-trousers", new(c =>
        {
            c.Block(CatcherFinds.Belting, new(0, 0, 0), new(58, 7, 17), 3);
            c.Block(Material.Brass, new(17, 0, 9.4f), new(13, 11, 2), 1.4f);
            c.Block(CatcherFinds.Belting.Lit(-0.2f), new(17, 0, 10.6f), new(7, 6, 1), 0.6f);
        }), 0, -24, 0);
    }

    /// <summary>Seen from the side, one leg behind the other, as they come out of a mangle. The line is 38 above their middle.</summary>
    public static Sculpture Jeans { get; } = new(c =>
    {
        Material cloth = new(new(94, 112, 150), Grain.Cloth), seam = new(new(226, 172, 92), Grain.Cloth), turnedUp = new(new(176, 192, 214), Grain.Cloth);
        using (c.At(9, 0, -6, roll: -13))
        {
            c.Cut(cloth.Lit(-0.2f), "M-24 -20L24 -20C28 10 22 40 21 62L-13 62C-16 40 -26 10 -24 -20Z", 7, 3);
            c.Block(turnedUp.Lit(-0.16f), new(4, 61, 0), new(38, 9, 10), 2);
        }
        c.Cut(cloth, "M-27 -30L27 -30C31 0 20 36 14 66L-19 66C-20 36 -32 4 -27 -30Z", 11, 3.4f);
        c.Block(turnedUp, new(-2.4f, 65, 0), new(38, 10, 14), 2.4f);
        for (var i = 0; i < 12; i++)                                    // along the back of the leg
            c.Rod(seam, 0.7f, 0.7f, 0, new(21.6f - i * 1.05f, -14 + i * 6.2f, 5.8f), new(21 - i * 1.05f, -10.6f + i * 6.2f, 5.8f));
        c.Cut(new(new(206, 66, 60), Grain.Cloth), "M-14 -4L-14 -12C-12 -17 -8 -14 -5 -16C-1 -18 2 -14 6 -15L7 -4Z", 12.8f, 0.8f);        // a handkerchief in the hip pocket
        c.Block(cloth.Lit(0.08f), new(-3.4f, 2, 5.6f), new(25, 21, 3.4f), 1.4f);
        c.Bend(seam, 0.6f, 0.6f, 0, new(-14, -7, 7.2f), new(-14, 8, 7.2f), new(-11, 10.4f, 7.2f), new(4, 10.4f, 7.2f), new(7, 8, 7.2f), new(7, -7, 7.2f));
        for (var i = -1; i <= 1; i++)
            c.Block(cloth.Lit(0.14f), new(i * 20 - 2, -24, 6), new(3, 11, 3), 0.6f);
        c.Patch(new Material(new(86, 150, 214), Grain.Cloth), Makings.White, new(-4, 34, 6), 13);
        foreach (var side in new[] { -1, 1 })
            c.Block(CatcherFinds.Fresh, new(side * 20, -36, 0), new(4, 15, 9), 0.8f);
    });
}

/// <summary>Cold soup, a duck, and a spoon as long as the afternoon.</summary>
internal sealed class KettleView() : CagesGround(1630, 740, centimetre: 12, above: 42, far: 170)
{
    private static readonly KettleView View = new();
    public static Painting Ground { get; } = View.Background("kettle-of-cold-soup");
    public static Painting Spoon { get; } = View.Part("spoon-in-the-soup");
    public static Painting Duck { get; } = View.Detail("duck-in-the-soup");

    protected override void Build(Set set)
    {
        Soil(set, 34, 220, 150, -6);
        set.Put(CampFurniture.Kettle, 0, 33, 0, scale: 1.3f);
        set.Named("duck-in-the-soup", Finds.RubberDuck, -9, 10, 5, 30, scale: 0.7f);
        set.Put(Finds.Cucumber, 40, 33, 10, 20);
        set.Put(Finds.Garlic, -40, 33, 14);
        set.Put(Finds.Mug, 36, 33, -18, -30);
        set.Apart("spoon-in-the-soup", CatcherFinds.Spoon, 5, 13, 2, 10, 0, 28, 1.25f);
    }
}
