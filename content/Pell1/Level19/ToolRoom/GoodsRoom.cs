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

    private static readonly GoodsRoom View = new();
    public static Painting Ground { get; } = View.Background("tool-room");
    public static Painting Magnet { get; } = View.Part("magnet-on-the-wall");
    public static Painting OilCan { get; } = View.Part("oil-can-on-the-shelf");
    public static Painting Tag { get; } = View.Part("tag-on-the-crate");
    public static Painting HatchShut { get; } = View.Part("parcel-hatch-shut");
    public static Painting BirdTag { get; } = View.Part("bird-tag-in-the-hatch");
    public static Painting LockerShut { get; } = View.Part("tool-locker-shut");
    public static Painting TrunkShut { get; } = View.Part("vets-trunk-shut");
    public static Painting ToolWall { get; } = View.Detail("tool-wall");
    public static Painting OilShelf { get; } = View.Detail("oil-shelf");
    public static Painting Crate { get; } = View.Detail("gorillas-crate");
    public static Painting Skins { get; } = View.Detail("banana-skins");
    public static Painting Basket { get; } = View.Detail("dog-basket");
    public static Painting Drain { get; } = View.Detail("drain");

    public static readonly SKRectI StoreDoor = SKRectI.Create(1600, 310, 210, 430), PosterAt = SKRectI.Create(1290, 330, 124, 140), OtherHalfAt = SKRectI.Create(1268, 690, 116, 130), TrunkAt = SKRectI.Create(1390, 760, 240, 180);

    protected override Finish Finish { get; } = new(new SKColor(36, 30, 96), Contrast: 0.2f, Bloom: 0.56f, Corners: 0.44f);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(126, 126, 178), new(108, 106, 154));
        s.Lamp(470, 210, 40, new(196, 170, 255), 1.3f, reach: 900, size: 90);
        s.Lamp(1000, 760, 900, new(255, 206, 140), 0.8f, reach: 1250, size: 160);
        s.Lamp(1760, 470, -300, new(110, 230, 160), 0.7f, reach: 460, size: 60);
        s.OnBack(p => p.Fill(Whole, new(30, 28, 58)));
    }

    protected override void Build(Set set)
    {
        set.Reach = 24;
        set.Shape(Walls);
        set.Shape(WayToStore);
        set.Put(GoodsClay.Tube, -232, Floor - 268, Back + 40);
        set.Named("tool-wall", GoodsClay.ToolWall, -226, Floor - 104, Back + 2);
        set.Apart("magnet-on-the-wall", ToolFinds.Magnet, -184, Floor - 141, Back + 7, scale: 1.1f);
        set.Named("oil-shelf", GoodsClay.OilShelf, -348, Floor - 132, Back + 2);
        set.Apart("oil-can-on-the-shelf", Finds.OilCan, -338, Floor - 136, Back + 16, scale: 1.5f);
        set.Put(GoodsClay.Workbench, -268, Floor, Back + 36);

        set.Put(GoodsClay.Hatch, 118, Floor - 112, Back + 2);
        set.Apart("bird-tag-in-the-hatch", ToolFinds.BirdTag, 118, Floor - 122, Back + 5, scale: 2.2f);
        set.Apart("parcel-hatch-shut", GoodsClay.HatchDoor, 118, Floor - 112, Back + 5);
        set.Put(GoodsClay.Locker.Body, 274, Floor, Back + 28);
        set.Apart("tool-locker-shut", GoodsClay.Locker.Shut, 274, Floor, Back + 28);

        set.Named("gorillas-crate", GoodsClay.Crate, CrateX, Floor, CrateZ);
        set.Apart("tag-on-the-crate", ToolFinds.GorillaTag, CrateX + 91, Floor - 118, CrateZ + 80, scale: 2.1f);
        set.Put(Furniture.Crate.Whole(), 160, Floor, -62, -14, scale: 0.9f);
        set.Named("banana-skins", GoodsClay.BananaSkins, -146, Floor, 34, scale: 1.3f);
        set.Named("dog-basket", GoodsClay.DogBasket, -246, Floor, 56, 20, scale: 1.3f);
        set.Named("drain", GoodsClay.Drain, 84, Floor, 84);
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
            c.Block(GoodsClay.Enamel.Lit((i * 5 + 40) % 4 * 0.02f - 0.1f), new(i * 58 + 29, Floor - 48, Back - 6), new(57, 96, 12), 1.4f);
            c.Block(GoodsClay.Plaster.Lit((i * 3 + 40) % 3 * 0.02f - 0.12f), new(i * 58 + 29, Floor - 212, Back - 8), new(57.8f, 212, 12), 1);
        }
        c.Block(GoodsClay.Lilac.Lit(-0.1f), new(0, Floor - 101, Back - 3), new(960, 9, 12), 1);
        c.Block(GoodsClay.Enamel.Lit(-0.3f), new(0, Floor - 5, Back + 2), new(960, 10, 8), 1.4f);
        foreach (var side in AnimalParts.Sides)
            for (var i = 0; i < 5; i++)
            {
                c.Block(GoodsClay.Enamel.Lit(i % 2 * 0.03f - 0.14f), new(side * 446, Floor - 48, Back + 30 + i * 60), new(12, 96, 59), 1.4f);
                c.Block(GoodsClay.Plaster.Lit(i % 2 * 0.03f - 0.16f), new(side * 448, Floor - 212, Back + 30 + i * 60), new(12, 212, 59.6f), 1);
            }
        c.Block(GoodsClay.Plaster.Lit(-0.34f), new(0, Floor - 324, Back + 60), new(960, 14, 160), 2);
        foreach (var (y, z, thick, colour) in new[] { (-296f, 20f, 8f, GoodsClay.Steel), (-300, 42, 5, GoodsClay.Lilac), (-282, 14, 3.4f, Material.Copper) })
        {
            c.Rod(colour, thick, thick, 0, new(-440, Floor + y, Back + z), new(440, Floor + y, Back + z));
            for (var x = -390; x < 440; x += 130)
                c.Rod(colour.Lit(-0.2f), thick + 1.6f, thick + 1.6f, 0, new(x, Floor + y, Back + z), new(x + 7, Floor + y, Back + z));
        }
        // Follow the yellow line.
        Vector3[] way = [new(-20, Floor - 0.4f, 230), new(60, Floor - 0.4f, 132), new(150, Floor - 0.4f, 118), new(300, Floor - 0.4f, 70), new(356, Floor - 0.4f, -30), new(360, Floor - 0.4f, -180)];
        c.Bend(GoodsClay.Straw with { IsMatt = true }, 4, 4, 0, way);
    }

    /// <summary>The way to the store. A green lamp says that one may leave there, and nobody has.</summary>
    private static void WayToStore(Clay c)
    {
        using var door = c.At(362, Floor, Back);
        Material frame = GoodsClay.Steel.Lit(-0.1f), green = new(new(110, 240, 160), Grain.None) { Glow = 0.8f };
        c.Block(frame, new(0, -112, 2), new(124, 226, 12), 3);
        c.Block(new(new(26, 52, 50), Grain.None), new(0, -105, 6), new(100, 212, 12), 2);
        for (var shelf = 0; shelf < 5; shelf++)                  // what is seen of it: shelves like a library
        {
            c.Block(GoodsClay.Wood.Lit(-0.3f), new(0, -18 - shelf * 42, 12.4f), new(98, 3, 2), 0.5f);
            for (var i = 0; i < 9; i++)
                c.Block(new Material(i % 3 == 0 ? new(150, 122, 60) : i % 3 == 1 ? new(62, 106, 88) : new(110, 78, 66), Grain.Paper), new(-44 + i * 11 + shelf % 2 * 2, -20 - shelf * 42 - 9 - (i * 7 + shelf * 3) % 4 * 2, 12), new(9, 20 + (i * 7 + shelf * 3) % 4 * 4, 2), 0.6f);
        }
        c.Block(GoodsClay.Enamel.Lit(-0.3f), new(0, -236, 8), new(64, 22, 12), 3);
        c.Block(green, new(0, -236, 13), new(54, 14, 4), 2);
        c.Sign(new(new(22, 70, 52), Grain.None), "cat", new(-14, -236, 15.4f), 14);
        c.Sign(new(new(22, 70, 52), Grain.None), "plain-arrow", new(14, -236, 15.4f), 12);
    }

    /// <summary>The light of the lift on the floor, and who stands in it.</summary>
    protected override void Air(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Copy(QueuePoster.Left, PosterAt.Left, PosterAt.Top, 0.2f);
            using (p.At(OtherHalfAt.Left, OtherHalfAt.Top, 3))
                p.Copy(QueuePoster.Right, 0, 0, 0.187f);
        });
        s.InAir(p =>
        {
            using (var door = Paths.Polygon(new(640, 1090), new(760, 850), new(1130, 850), new(1260, 1090)))
            using (var who = Paths.Parse("M918 1090L926 1010C906 1000 900 976 918 962C912 948 918 930 934 926C930 908 962 908 958 926C974 930 980 948 974 962C992 976 986 1000 966 1010L974 1090Z"))
            using (var light = door.Op(who, SKPathOp.Difference))
                p.SoftFill(light!, new SKColor(255, 204, 130).Fade(0.34f), 7);
            using var tube = Paths.Polygon(new(330, 220), new(620, 220), new(760, 640), new(170, 640));
            p.SoftFill(tube, new SKColor(196, 170, 255).Fade(0.12f), 40);
        });
        s.Motes(new SKRect(560, 300, 1240, 940), 70, new(255, 226, 170));
    }
}
