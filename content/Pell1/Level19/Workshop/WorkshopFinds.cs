using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;
using static BrindleCove.Content.Pell1.Level19.WorkshopClay;

namespace BrindleCove.Content.Pell1.Level19;

public sealed partial class Level19Scene
{
    private void WorkshopItems()
    {
        Item(Cutter, WorkshopFinds.Cutter.Seen(-8, 20), turn: -20);
        Item(YellowBottle, WorkshopFinds.YellowBottle);
        Item(OldTags, WorkshopFinds.OldTags.Seen(0, 62));
        Item(Strap, WorkshopFinds.Strap.Seen(-20, 16));
        Item(Solder, WorkshopFinds.Solder.Seen(0, 24));
        Item(Polish, WorkshopFinds.Polish.Seen(0, 24));
        Item(Bell, Keepsakes.SelasBell);
        Item(HalfPlate, WorkshopFinds.HalfPlate);
        Item(Drill, Finds.HandDrill, turn: 34);
        Item(Remote, WorkshopFinds.Remote, turn: 20);
        Item(GuestCollar, GuestsCollar.Seen(38, 12));
        Item(Punches, WorkshopFinds.Punches.Seen(-18, 16));
        Item(BlankTag, WorkshopFinds.BlankTag, turn: -24);
        Item(Tag49, WorkshopFinds.Tag49, turn: -24);
        Item(Lens, WorkshopFinds.Lens.Seen(66, 6));
        Item(Slip, WorkshopFinds.Slip, turn: -8);
        Item(DoorCollar, WorkshopFinds.DoorCollar.Seen(38, 12));
    }
}

/// <summary>What is found in the collar workshop, and what is made there.</summary>
internal static class WorkshopFinds
{
    public static readonly Material
        Violet = new(new(150, 96, 214), Grain.None, 1, 0, 0.9f), Green = new(new(168, 226, 150), Grain.None, 1, 0, 0.9f),
        Pewter = Steel.Of(new(176, 180, 196)), Worn = Steel.Of(new(150, 146, 156));

    /// <summary>What is left in <see cref="Bone"/> when its rim is of tin.</summary>
    public const string InnerBone = "M-4.9 -1.2C-4.9 -3.6 -7.8 -4 -8.1 -1.9C-8.1 -1.1 -7.6 -0.6 -6.9 0C-7.6 0.6 -8.1 1.1 -8.1 1.9C-7.8 4 -4.9 3.6 -4.9 1.2"
        + "L4.9 1.2C4.9 3.6 7.8 4 8.1 1.9C8.1 1.1 7.6 0.6 6.9 0C7.6 -0.6 8.1 -1.1 8.1 -1.9C7.8 -4 4.9 -3.6 4.9 -1.2Z";

    /// <summary>For biscuits, in a house full of dogs.</summary>
    public static Sculpture Cutter { get; } = new(c =>
    {
        using var stands = c.At(0, -5.4f, 0);
        c.Cut(Tin, Bone, 7, 0.2f);
        c.Cut(Tin.Lit(-0.3f), InnerBone, 12, 0.1f, cut: true);
    });

    /// <summary>Three corners, also on its cork. What is in it smells of what it did.</summary>
    public static Sculpture YellowBottle { get; } = new(c => Bottle(c, 0));

    /// <summary>Worn smooth on walks. Nobody threw them away.</summary>
    public static Sculpture OldTags { get; } = new(c =>
    {
        foreach (var (kind, x, z, roll) in new[] { (0, -6.4f, 0f, -42f), (5, 6.4f, 0.4f, 42), (1, 0, 3, 0) })
            using (c.At(x, kind == 1 ? -2.2f : -0.8f, z, 0, -88, roll, 0.8f))
                OldTag(c, kind);
        for (var i = 0; i < 3; i++)             // and their rings
            using (c.At(i * 2 - 2, -1.4f - i % 2, -6, i * 40 - 40, -70))
                c.Ring(Brass.Lit(0.1f), default, 2.6f, 0.5f);
    });

    /// <summary>A bone, a coin or a heart, about 16 wide.</summary>
    public static void OldTag(Clay c, int number)
    {
        var metal = number % 4 == 0 ? Brass.Lit(-0.06f) : Worn.Lit(number % 3 * 0.08f);
        if (number % 3 == 0)
            c.Cut(metal, Bone, 1.6f, 0.6f);
        else if (number % 3 == 1)
            c.Ball(metal, default, new Vector3(7, 7, 1.1f));
        else
            c.Heart(metal, default, 7);
        c.Ring(metal.Lit(0.14f), new(0, -5.6f, 0.4f), 1.7f, 0.7f);
        if (number % 3 == 1)
            c.Sign(Makings.Dark, "paw-print", new(0, 1.4f, 1), 7.4f, 0.6f);
    }

    /// <summary>Flat, with a point, five holes and a seam on both edges.</summary>
    public static Sculpture Strap { get; } = new(c =>
    {
        using var up = c.At(0, -10, 0, roll: -32);
        c.Cut(Leather, "M-14 -3L9.6 -3L14 0L9.6 3L-14 3Z", 1.2f, 0.4f);
        for (var i = 0; i < 5; i++)
            c.Ball(Black, new(9.4f - i * 3, 0, 0.6f), new Vector3(0.7f, 0.7f, 0.3f));
        foreach (var y in AnimalParts.Sides)
        {
            c.Stitches(Linen, 9, new(-13, y * 2.1f, 0.6f), new(9, y * 2.1f, 0.6f), 0.2f);
            c.Ball(Brass, new(-11.4f, y * 0.9f, 0.6f), new Vector3(0.7f, 0.7f, 0.5f));
        }
    });

    /// <summary>A paste that holds hands with metal.</summary>
    public static Sculpture Solder { get; } = new(c => Jar(c, Violet, "flame"));

    /// <summary>It makes rough things smooth.</summary>
    public static Sculpture Polish { get; } = new(c => Jar(c, Green, "round-star"));

    /// <summary>Two small pots that want to be filled: with solder, and with polish.</summary>
    public static Sculpture[] EmptyPots { get; } = [new(c => Jar(c, Violet, "flame", isEmpty: true)), new(c => Jar(c, Green, "round-star", isEmpty: true))];

    /// <summary>Two digits, and an edge like a coast.</summary>
    public static Sculpture HalfPlate { get; } = new(c => NamePlate(c, isRight: true));

    /// <summary>One button. Whoever loses it has switched off a hundred collars.</summary>
    public static Sculpture Remote { get; } = new(c =>
    {
        c.Block(Enamel, new(0, -8, 0), new(8.4f, 16, 3.4f), 1.7f);
        c.Block(Black, new(0, -9.4f, 1.3f), new(6.4f, 7.6f, 1.4f), 0.8f);
        c.Ball(new(new(255, 92, 78), Grain.None, 1, 0, 0.8f) { Glow = 0.25f }, new(0, -9.4f, 2.1f), new Vector3(2.5f, 2.5f, 1.2f));
        c.Rod(Tin, 0.4f, 0.3f, 0, new(2.4f, -15.4f, 0), new(3.6f, -22, 0), new(6, -26, 0));
        c.Ball(Gold, new(6, -26, 0), 0.9f);
        c.Sign(Ivory, "paw-print", new(0, -3.2f, 1.6f), 3.4f, 0.5f);
    });

    /// <summary>Ten steel pins, from 0 to 9, in a block of wood.</summary>
    public static Sculpture Punches { get; } = new(c =>
    {
        c.Block(Bench, new(0, -3, 0), new(22, 6, 8), 1);
        for (var i = 0; i < 10; i++)
        {
            var at = new Vector3(i % 5 * 4 - 8, 0, i / 5 * 4 - 2);
            c.Rod(Pewter, 1.2f, 1.2f, 0, at with { Y = -5 }, at with { Y = -13 + i * 3 % 4 * 0.5f });
            c.Ball(i is 4 or 9 ? Gold : Pewter.Lit(0.16f), at with { Y = -13 + i * 3 % 4 * 0.5f }, new Vector3(1.5f, 0.8f, 1.5f));
        }
        c.Raise(Ivory, "0-9", new(0, -1.6f, 4), 4, 0.4f);
    });

    /// <summary>Cast in sand, out of old friends.</summary>
    public static Sculpture BlankTag { get; } = new(c => BoneTag(c));

    /// <summary>48 is taken.</summary>
    public static Sculpture Tag49 { get; } = new(c =>
    {
        BoneTag(c);
        c.Raise(Black, "49", new(0, -2.8f, 0.9f), 5.2f, 0.4f);
    });

    /// <summary>As small as a coin, with a rim of brass. A magpie swallowed it.</summary>
    public static Sculpture Lens { get; } = new(c =>
    {
        using var up = c.At(0, -6.4f, 0);
        c.Ball(Glass(new(206, 240, 248)) with { Clear = 0.3f }, default, new Vector3(5.2f, 5.2f, 3.6f));
        c.Ring(Brass, default, 5.4f, 0.5f);
        c.Bend(Glaze(SKColors.White), 0.34f, 0.2f, 0, new(-3, -0.6f, 2.5f), new(-2.2f, -2.4f, 2.4f), new(-0.6f, -3.2f, 2.4f));
    });

    /// <summary>One bird, one gorilla, eight rings, a tunnel and a little train, for carters who don't read.</summary>
    public static Sculpture Slip { get; } = new(c =>
    {
        Material paper = new(new(244, 176, 184), Grain.Paper, 1, 0.5f), ink = Glaze(new(98, 44, 82));
        using var up = c.At(0, -11, 0);
        c.Cut(paper, "M-8 -11L8 -11L8 10L6 11L4 10L2 11L0 10L-2 11L-4 10L-6 11L-8 10Z", 0.5f, 0.1f);
        c.Sign(ink, "egyptian-bird", new(-4, -7, 0.3f), 5, 0.4f);
        c.Sign(ink, "gorilla", new(3.6f, -7, 0.3f), 5.4f, 0.4f);
        for (var i = 0; i < 8; i++)
            c.Ring(ink, new(i % 4 * 3.4f - 5.1f, i / 4 * 3.2f - 1.8f, 0.4f), 1, 0.3f);
        c.Bend(ink, 0.4f, 0.4f, 0, new(-6, 8, 0.4f), new(-6, 5.6f, 0.4f), new(-3.6f, 4, 0.4f), new(-1.2f, 5.6f, 0.4f), new(-1.2f, 8, 0.4f));
        for (var i = 0; i < 3; i++)
        {
            c.Block(ink, new(1.4f + i * 2.5f, 6.4f, 0.4f), new(2, i == 0 ? 2.6f : 1.8f, 0.4f), 0.3f);
            c.Ball(ink, new(1.4f + i * 2.5f, 8, 0.4f), 0.55f);
        }
    });

    /// <summary>It says who she is, and it rings.</summary>
    public static Sculpture DoorCollar { get; } = new(c =>
    {
        c.Band(DarkLeather, 8.4f, 4.4f, 0.9f);
        c.Ring(Brass, new(0, 18.6f, 0), 1, 0.3f);
        using (c.At(-1.4f, 25.4f, 0.6f, -30, 0, -12, 0.62f))
            c.Put(Tag49!);
        using (c.At(6, 26, 1, -30, scale: 0.9f))
            c.Put(Keepsakes.SelasBell);
    });

    /// <summary>On a plate of brass that broke in two: 24 is its left half, 06 the right one. About 15 wide.</summary>
    public static void NamePlate(Clay c, bool isRight)
    {
        using var up = c.At(0, -5, 0);
        c.Cut(Gold, isRight ? "M-6 -5L8 -5L8 5L-7 5L-5.4 2.6L-7.4 0.4L-5 -2.4Z" : "M8 -5L-8 -5L-8 5L7 5L8.6 2.6L6.6 0.4L9 -2.4Z", 1, 0.2f);
        c.Raise(Black, isRight ? "06" : "24 ·", new(isRight ? 1.4f : -0.4f, 2.8f, 0.5f), 7.6f, 0.5f);
        c.Screw(new(isRight ? 6.6f : -6.6f, -3.6f, 0.6f), 0.7f);
    }

    /// <summary>Glass, cork and a label with the shape of its foot, for whom colours are hard to tell.</summary>
    /// <param name="shape">0 has three corners, 1 is round, 2 square, 3 tall.</param>
    public static void Bottle(Clay c, int shape)
    {
        var colour = new[] { new SKColor(246, 194, 60), new(222, 66, 70), new(74, 184, 104), new(72, 128, 230) }[shape];
        Material glass = new(colour, Grain.None, 1, 0, 1) { Clear = 0.3f, Glow = 0.1f };
        var (middle, front) = (-8f, 7f);
        if (shape == 0)
            c.Cut(glass, "M-9.6 -1.2C-9.6 0 -9 0 -8.4 0L8.4 0C9 0 9.6 0 9.6 -1.2L3 -16.4L-3 -16.4Z", 13, 1.4f);
        else if (shape == 1)
            c.Ball(glass, new(0, -8.6f, 0), 8.8f);
        else if (shape == 2)
            c.Block(glass, new(0, -8, 0), new(14, 16, 14), 1.8f);
        else
            c.Turned(glass, "M0 0L5.4 0L5.8 -1L5.6 -18L3 -21L2.8 -25L0 -25Z", 0.8f);
        if (shape < 3)
            c.Turned(glass, "M0 -15L3 -15L2.8 -20L0 -20Z", 0.5f);
        if (shape == 1)
            (middle, front) = (-8.6f, 8.8f);
        else if (shape != 2)
            (middle, front) = shape == 0 ? (-6, 6.6f) : (-10, 5.7f);
        c.Turned(Cork, shape == 3 ? "M0 -24L2.7 -24L3.1 -27.6L0 -27.6Z" : "M0 -19L2.7 -19L3.1 -22.6L0 -22.6Z", 0.4f);
        if (shape == 3)
            c.Block(Ivory, new(0, middle, front - 0.6f), new(7, 9, 2), 0.9f);
        else
            c.Ball(Ivory, new(0, middle, front - 0.9f), new Vector3(4.6f, 4.6f, 1.4f));
        using var label = c.At(0, middle, front + 0.4f, scale: 0.9f);
        c.Cut(Glaze(colour).Lit(-0.1f), Feet[shape], 0.8f, 0.2f);
    }

    /// <summary>The shape of each bottle's foot, about 6 wide.</summary>
    public static readonly string[] Feet =
        ["M0 -3.4L3.6 2.6L-3.6 2.6Z", "M-2.8 0C-2.8 -3.7 2.8 -3.7 2.8 0C2.8 3.7 -2.8 3.7 -2.8 0Z", "M-2.6 -2.6L2.6 -2.6L2.6 2.6L-2.6 2.6Z", "M-1.5 -3.6L1.5 -3.6L1.5 3.6L-1.5 3.6Z"];

    private static void BoneTag(Clay c)
    {
        using var up = c.At(0, -4.6f, 0);
        c.Cut(Pewter, Bone, 1.6f, 0.6f);
        c.Ring(Pewter.Lit(0.14f), new(0, -3, 0), 1.5f, 0.5f);
    }

    private static void Jar(Clay c, Material paste, string sign, bool isEmpty = false)
    {
        c.Turned(Ivory, "M0 0L6 0L7 -1L7 -9L6.2 -9L6 -2L0 -2Z", 0.4f);
        if (!isEmpty)
        {
            c.Ball(paste, new(0, -8.2f, 0), new Vector3(6.2f, 3.4f, 6.2f));
            c.Ball(paste.Lit(0.16f), new(1, -10.8f, 0.6f), new Vector3(2.6f, 1.9f, 2.6f), join: 1.4f);
        }
        c.Hoop(Brass, -8.8f, 6.7f, 0.5f);
        c.Sign(paste.Lit(-0.2f), sign, new(0, -4.6f, 7), 4.6f, 1.4f);
    }
}
