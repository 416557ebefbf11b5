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
        var belt = ZoomShot(36, cages.Area("trousers", 1500, 396, 110, 230), TrousersView.Ground).Collectable(Belt, TrousersView.Belt);
        belt.Taken.Says(Line(53));
        cages.FromAfar(1429, 387, width: 252, belt);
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
        set.Apart("hammer-on-its-head", CatcherFinds.Hammer, 0, -28, 4, 20, 0, 172, 1.25f);
    }
}

/// <summary>They hang on a line, and they have a belt all the same.</summary>
internal sealed class TrousersView() : CagesGround(1555, 500, centimetre: 7.4f, above: 3, far: 260)
{
    private static readonly TrousersView View = new();
    public static Painting Ground { get; } = View.Background("trousers-on-a-line");
    public static Painting Belt { get; } = View.Part("belt-on-the-trousers");

    private static readonly Material Jeans = new(new(94, 112, 150), Grain.Cloth);

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            c.Bend(CatcherFinds.Twine, 1, 1, 0, new(-100, -46, 0), new(0, -38, 0), new(100, -46, 0));
            foreach (var side in new[] { -1, 1 })
            {
                c.Bend(Jeans.Lit(side * 0.04f), 15, 11, side < 0 ? 0 : 4, new(side * 12, -8, 0), new(side * 17, 40, 1), new(side * 22, 84, -1));
                c.Block(CatcherFinds.Fresh, new(side * 22, -36, 0), new(4, 15, 5), 0.8f);
            }
            c.Block(Jeans, new(0, -18, 0), new(60, 24, 25), 6, join: 4);
            for (var i = -2; i <= 2; i++)
                c.Block(Jeans.Lit(0.12f), new(i * 12, -24, 13), new(2.4f, 11, 2), 0.6f);
            c.Patch(new Material(new(86, 150, 214), Grain.Cloth), Makings.White, new(-17, 38, 14), 16);
        });
        set.Put(Finds.Sock, 58, -8, 0, 0, 0, 6, 1.1f);
        set.Put(Finds.Shirt, -62, -12, 0, scale: 1.5f);
        set.Apart("belt-on-the-trousers", new(c =>
        {
            c.Block(CatcherFinds.Belting, new(0, 0, 0), new(63, 7, 29), 3);
            c.Block(Material.Brass, new(2, 0, 15.4f), new(13, 11, 2), 1.4f);
            c.Block(CatcherFinds.Belting.Lit(-0.2f), new(2, 0, 16.6f), new(7, 6, 1), 0.6f);
        }), 0, -24, 0);
    }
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
