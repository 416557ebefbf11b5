using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level19;

/// <summary>
/// A crate as high as a shed, open, empty and tidy. Above the workbench hums a lilac tube; behind the viewer the goods lift stands open,
/// and its light lies on the floor, with a bun and a scarf in it.
/// </summary>
internal sealed class GoodsRoom() : WideSet(centimetre: 2.5f, above: 10, far: 900)
{
    /// <summary>How far below the middle of the picture the floor lies, and how far behind it the wall.</summary>
    private const float Floor = 134, Back = -190;

    private const float CrateX = -36, CrateZ = -66;

    /// <summary>The shadow of a bun, a scarf and a coat.</summary>
    private const string Her = "M908 905A34 40 0 1 1 976 905A34 40 0 1 1 908 905ZM955 858A19 19 0 1 1 993 858A19 19 0 1 1 955 858Z"
        + "M906 940L978 940L984 968L900 968Z"
        + "M900 964L984 964C1000 1000 996 1040 1010 1110L874 1110C888 1040 884 1000 900 964Z"
        + "M900 992C888 998 868 1010 850 1030C860 1040 874 1050 890 1058L884 1080C862 1070 838 1050 820 1030C846 996 876 970 904 964Z"
        + "M980 964C1008 970 1038 996 1064 1030C1046 1050 1022 1070 1000 1080L994 1058C1010 1050 1024 1040 1034 1030C1016 1010 996 998 984 992Z";

    private static readonly GoodsRoom View = new();
    public static Painting Ground { get; } = View.Background("tool-room");
    public static Painting Magnet { get; } = View.Part("magnet-on-the-wall");
    public static Painting OilCan { get; } = View.Part("oil-can-on-the-shelf");
    public static Painting Tag { get; } = View.Part("tag-on-the-crate");
    public static Painting Teddy { get; } = View.Part("teddy-in-the-crate");
    public static Painting[] Matron { get; } = [View.Part("matron-passes-0"), View.Part("matron-passes-1")];
    public static Painting HatchShut { get; } = View.Part("parcel-hatch-shut");
    public static Painting BirdTag { get; } = View.Part("bird-tag-in-the-hatch");
    public static Painting BoxFront { get; } = View.Part("front-of-the-far-toolbox");
    public static Painting LockerShut { get; } = View.Part("tool-locker-shut");
    public static Painting TrunkShut { get; } = View.Part("vets-trunk-shut");

    /// <summary>Lies over the tube and its light while it is out.</summary>
    public static Painting TubeOff { get; } = Cutout.Of("tube-is-out", 340, 150, p =>
    {
        using var glow = Paths.Box(Paths.Rect(26, 40, 288, 72), 20);
        using var tube = Paths.Box(Paths.Rect(20, 64, 300, 26), 8);
        p.SoftFill(glow, new SKColor(40, 34, 92).Fade(0.5f), 16);
        p.SoftFill(tube, new SKColor(64, 54, 120).Fade(0.8f), 4);
    }, brightness: 1);

    public static Painting ToolWall { get; } = View.Detail("tool-wall");
    public static Painting OilShelf { get; } = View.Detail("oil-shelf");
    public static Painting Crate { get; } = View.Detail("gorillas-crate");
    public static Painting Skins { get; } = View.Detail("banana-skins");
    public static Painting Basket { get; } = View.Detail("dog-basket");
    public static Painting Drain { get; } = View.Detail("drain");

    public static readonly SKRectI StoreDoor = SKRectI.Create(1570, 310, 230, 430), PosterAt = SKRectI.Create(1128, 556, 106, 120), OtherHalfAt = SKRectI.Create(1268, 690, 116, 130), TrunkAt = SKRectI.Create(1390, 760, 240, 180);

    protected override Finish Finish { get; } = new(new SKColor(36, 30, 96), Contrast: 0.2f, Bloom: 0.56f, Corners: 0.44f);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(92, 96, 150), new(82, 82, 130));
        s.Lamp(470, 210, 40, new(196, 170, 255), 0.7f, reach: 620, size: 90);
        s.Lamp(870, 560, 240, new(255, 196, 112), 0.8f, reach: 380, size: 60);        // somebody has left his night-light on
        s.Lamp(1000, 760, 900, new(255, 206, 140), 0.8f, reach: 1250, size: 160);
        s.Lamp(1670, 420, -420, new(120, 240, 170), 1, reach: 560, size: 60);
        s.OnBack(p => p.Fill(Whole, new(30, 28, 58)));
    }

    protected override void Build(Set set)
    {
        set.Reach = 24;
        set.Shape(Walls);
        set.Shape(WayToStore);
        for (var step = 0; step < 2; step++)
            set.Apart($"matron-passes-{step}", Critter.GreyCat.Walking(step), 380, Floor, Back - 122, 96, scale: 1.4f);
        set.Put(GoodsClay.Tube, -232, Floor - 268, Back + 40);
        set.Named("tool-wall", GoodsClay.ToolWall, -226, Floor - 104, Back + 2);
        set.Apart("magnet-on-the-wall", ToolFinds.Magnet, -184, Floor - 141, Back + 7, scale: 1.1f);
        set.Named("oil-shelf", GoodsClay.OilShelf, -348, Floor - 132, Back + 2);
        set.Apart("oil-can-on-the-shelf", Finds.OilCan, -338, Floor - 136, Back + 16, scale: 1.5f);
        set.Put(GoodsClay.Workbench, -268, Floor, Back + 36);

        set.Put(GoodsClay.Hatch, 118, Floor - 112, Back + 2);
        set.Apart("bird-tag-in-the-hatch", ToolFinds.BirdTag, 118, Floor - 122, Back + 5, scale: 2.2f);
        set.Apart("parcel-hatch-shut", GoodsClay.HatchDoor, 118, Floor - 112, Back + 5);
        set.Put(GoodsClay.Locker.Body, 238, Floor, Back + 28);
        set.Apart("front-of-the-far-toolbox", GoodsClay.FrontInTheLocker, 238, Floor, Back + 28);
        set.Apart("tool-locker-shut", GoodsClay.Locker.Shut, 238, Floor, Back + 28);

        set.Named("gorillas-crate", GoodsClay.Crate, CrateX, Floor, CrateZ);
        set.Put(new(c =>
        {
            c.Bend(Makings.Cloth(new(188, 44, 48)), 0.9f, 0.9f, 0, new(0, -22, 0), new(0, -44, 0));
            c.Put(Finds.Lantern);
        }), CrateX - 34, Floor - 146, CrateZ + 6, scale: 1.3f);
        set.Apart("teddy-in-the-crate", Finds.Teddy, CrateX + 30, Floor - 32, CrateZ + 4, -24, scale: 1.7f);
        set.Apart("tag-on-the-crate", ToolFinds.GorillaTag, CrateX + 91, Floor - 118, CrateZ + 80, scale: 2.1f);
        set.Put(Furniture.Crate.Whole(), 160, Floor, -62, -14, scale: 0.9f);
        set.Named("banana-skins", GoodsClay.BananaSkins, -146, Floor, 34, scale: 1.3f);
        set.Named("dog-basket", GoodsClay.DogBasket, -246, Floor, 56, 20, scale: 1.3f);
        set.Named("drain", GoodsClay.Drain, 84, Floor, 84);
        set.Put(GoodsClay.Parcels, -318, Floor, 190, 18);
        set.Put(GoodsClay.Trunk.Body, 216, Floor, 58, -16);
        set.Apart("vets-trunk-shut", GoodsClay.Trunk.Shut, 216, Floor, 58, -16);
    }

    /// <summary>Flags of concrete with a line to follow, as in any hospital; above them enamel, and pipes that hum.</summary>
    private static void Walls(Clay c)
    {
        for (var z = 0; z < 8; z++)
            for (var x = -7; x < 7; x++)
                c.Block(GoodsClay.Concrete.Lit((x * 5 + z * 3 + 80) % 7 * 0.02f - 0.07f), new(x * 72 + 36 + z % 2 * 24, Floor + 10, Back + 30 + z * 60), new(71.2f, 20, 59.2f), 1);
        for (var i = -8; i < 8; i++)
        {
            if (i is 5 or 6)            // the way to the store
                continue;
            c.Block(GoodsClay.Enamel.Lit((i * 5 + 40) % 4 * 0.02f - 0.1f), new(i * 58 + 29, Floor - 48, Back - 6), new(57, 96, 12), 1.4f);
            c.Block(GoodsClay.Plaster.Lit((i * 3 + 40) % 3 * 0.02f - 0.12f), new(i * 58 + 29, Floor - 212, Back - 8), new(57.8f, 212, 12), 1);
        }
        c.Block(GoodsClay.Plaster.Lit(-0.1f), new(348, Floor - 266, Back - 8), new(116, 104, 12), 1);
        foreach (var (from, to) in new[] { (-480f, 290f), (406, 480) })
        {
            c.Block(GoodsClay.Lilac.Lit(-0.1f), new((from + to) / 2, Floor - 101, Back - 3), new(to - from, 9, 12), 1);
            c.Block(GoodsClay.Enamel.Lit(-0.3f), new((from + to) / 2, Floor - 5, Back + 2), new(to - from, 10, 8), 1.4f);
        }
        foreach (var side in AnimalParts.Sides)
            for (var i = 0; i < 5; i++)
            {
                c.Block(GoodsClay.Enamel.Lit(i % 2 * 0.03f - 0.14f), new(side * 446, Floor - 48, Back + 30 + i * 60), new(12, 96, 59), 1.4f);
                c.Block(GoodsClay.Plaster.Lit(i % 2 * 0.03f - 0.16f), new(side * 448, Floor - 212, Back + 30 + i * 60), new(12, 212, 59.6f), 1);
            }
        c.Block(GoodsClay.Plaster.Lit(-0.34f), new(0, Floor - 326, Back + 150), new(960, 14, 340), 2);
        foreach (var (y, z, thick, colour) in new[] { (-296f, 20f, 8f, GoodsClay.Steel), (-300, 42, 5, GoodsClay.Lilac), (-282, 14, 3.4f, Material.Copper) })
        {
            c.Rod(colour, thick, thick, 0, new(-440, Floor + y, Back + z), new(440, Floor + y, Back + z));
            for (var x = -390; x < 440; x += 130)
                c.Rod(colour.Lit(-0.2f), thick + 1.6f, thick + 1.6f, 0, new(x, Floor + y, Back + z), new(x + 7, Floor + y, Back + z));
        }
        // Follow the yellow line.
        Vector3[] way = AnimalParts.Flow(new(-60, Floor, 250), new(40, Floor, 140), new(190, Floor, 128), new(330, Floor, 90), new(348, Floor, -60), new(348, Floor, -250));
        for (var i = 1; i < way.Length; i++)
        {
            var (from, to) = (way[i - 1], way[i]);
            using var strip = c.At((from.X + to.X) / 2, Floor, (from.Z + to.Z) / 2, MathF.Atan2(to.X - from.X, to.Z - from.Z) * 180 / MathF.PI);
            c.Block(GoodsClay.Straw with { IsMatt = true }, default, new(8, 0.9f, Vector3.Distance(from, to) + 3), 0.2f);
        }
    }

    /// <summary>The way to the store. A green lamp says that one may leave there, and nobody has.</summary>
    private static void WayToStore(Clay c)
    {
        using var door = c.At(348, Floor, Back);
        Material frame = GoodsClay.Steel.Lit(-0.1f), green = new(new(110, 240, 160), Grain.None) { Glow = 0.8f };
        foreach (var side in AnimalParts.Sides)
        {
            c.Block(frame, new(side * 59, -108, 2), new(12, 216, 16), 2);
            c.Block(GoodsClay.Plaster.Lit(-0.24f), new(side * 62, -108, -60), new(8, 216, 110), 1);
        }
        c.Block(frame, new(0, -216, 2), new(130, 12, 16), 2);
        for (var i = 0; i < 3; i++)
            c.Block(GoodsClay.Concrete.Lit(-0.12f), new(0, 10, -30 - i * 60), new(130, 20, 59), 1);
        for (var shelf = 0; shelf < 6; shelf++)                  // what is seen of it: shelves like a library
        {
            c.Block(GoodsClay.Wood.Lit(-0.2f), new(0, -4 - shelf * 40, -150), new(190, 4, 24), 0.5f);
            for (var i = 0; i < 13; i++)
                if ((i + shelf * 3) % 7 != 0)
                    c.Block(new Material(i % 3 == 0 ? new(190, 150, 66) : i % 3 == 1 ? new(74, 132, 104) : new(136, 92, 74), Grain.Paper), new(-78 + i * 13, -6 - shelf * 40 - 10 - (i * 7 + shelf * 3) % 4 * 2, -146), new(11, 21 + (i * 7 + shelf * 3) % 4 * 4, 16), 0.8f);
        }
        c.Block(new(new(44, 58, 62), Grain.None), new(0, -120, -164), new(200, 250, 4), 1);
        c.Block(GoodsClay.Enamel.Lit(-0.3f), new(0, -240, 8), new(64, 22, 12), 3);
        c.Block(green, new(0, -240, 13), new(54, 14, 4), 2);
        c.Sign(new(new(22, 70, 52), Grain.None), "cat", new(-14, -240, 15.4f), 14);
        c.Sign(new(new(22, 70, 52), Grain.None), "plain-arrow", new(14, -240, 15.4f), 12);
    }

    /// <summary>The light of the lift on the floor, and who stands in it.</summary>
    protected override void Air(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Copy(QueuePoster.Left, PosterAt.Left, PosterAt.Top, 0.171f);
            using (p.At(OtherHalfAt.Left, OtherHalfAt.Top, 3))
                p.Copy(QueuePoster.Right, 0, 0, 0.187f);
        });
        s.OnBack(p =>
        {
            using var who = Paths.Parse(Her);
            p.SoftFill(who, new SKColor(34, 26, 84).Fade(0.5f), 7);
        });
        s.InAir(p =>
        {
            using (var door = Paths.Polygon(new(560, 1100), new(700, 846), new(1170, 846), new(1330, 1100)))
            using (var who = Paths.Parse(Her))
            using (var light = door.Op(who, SKPathOp.Difference))
            {
                p.SoftFill(light!, new SKColor(255, 196, 112).Fade(0.5f), 6);
                p.SoftFill(light!, new SKColor(255, 206, 130).Fade(0.16f), 50);
            }
            using var tube = Paths.Polygon(new(330, 220), new(620, 220), new(760, 640), new(170, 640));
            p.SoftFill(tube, new SKColor(196, 170, 255).Fade(0.06f), 40);
        });
        s.InAir(p =>
        {
            p.Glow(784, 470, 110, new(255, 214, 140), 0.4f);
            p.Glow(830, 560, 330, new(255, 180, 90), 0.16f);
        });
        s.Motes(new SKRect(560, 300, 1240, 940), 70, new(255, 226, 170));
    }
}
