/*
 * Models the furniture of the room from simple solids, for the room and its close-ups to place.
 * Pieces with one look are built once as static properties; the wardrobe and the mini bar are
 * methods, because they are built either shut or open. Up is negative y, standing pieces have
 * their foot at about y 0, and a larger z is nearer to the viewer. Most numbers lean on each
 * other: a part that rests on another repeats its height, so a change to one measure has to be
 * followed through the same piece.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level04;

/// <summary>What belongs to room 48. All of it was broken once, and somebody has mended it with red wire.</summary>
internal static class RoomFurniture
{
    /// <summary>
    /// Wire mends the lamp and the chair and also paints the red of the lighthouse, so a new colour
    /// shows in all three.
    /// </summary>
    private static readonly Material Wood = HotelMaterials.Cherry.Of(new(186, 100, 72)) with { Gloss = 0.2f }, Wire = Glaze(new(214, 60, 56));

    public static Sculpture Wardrobe(bool isOpen) => new(c =>
    {
        if (isOpen)
            Opened(c);
        else
            c.Cupboard(Wood, 98, 238, 40, metal: HotelMaterials.Gold);
        // The crown is the same on both wardrobes and sits on their top, so it is built outside
        // the choice.
        using (c.At(0, -240, 16))
            c.Cut(Wood.Lit(0.06f), "M-54 0L-54 -6C-30 -6 -20 -11 0 -11C20 -11 30 -6 54 -6L54 0Z", 8, 2);
        if (isOpen)
            return;
        // Only the shut wardrobe gets its lock. The namespace is needed in the name, because plain
        // Wardrobe means the method here.
        using (c.At(0, -124, 25, scale: 0.62f))
            Level04.Wardrobe.Lock(c);
    });

    /// <summary>Coats at both sides, and between them what somebody has mended.</summary>
    private static void Opened(Clay c)
    {
        c.Feet(Wood.Lit(-0.2f), 98, 40, 5);
        c.Case(Wood.Lit(-0.14f), new(0, -122, 0), new(98, 232, 40), 4);
        c.Block(Wood, new(0, -12, 1), new(104, 10, 45), 2.6f);
        c.Block(Wood.Lit(0.05f), new(0, -238, 1), new(108, 7, 48), 2.8f);
        // Hangs at y -208, the height at which the coats are placed below; change both together.
        c.Rod(HotelMaterials.Gold, 1.5f, 1.5f, 0, new(-45, -208, 2), new(45, -208, 2));
        // The numbers are x, the index in Coats.All and the turn. Coats crowd at both ends, turned
        // opposite ways, and leave the middle free; the list must hold at least five.
        foreach (var (x, coat, turn) in new[] { (-38f, 0, 72f), (-29, 1, 64), (30, 3, -64), (38, 4, -72) })
            using (c.At(x, -208, 2, turn, scale: 1.25f))
                c.Put(Coats.All[coat]);
        foreach (var (x, wide, high, thing) in new[] { (-22f, 38f, 26f, Finds.Teddy), (18, 36, 32, Finds.CuckooClock) })
        {
            // The foot stands at -high, but the box reaches from -17 up to -17 - high, so the
            // lowest 17 sink into it. The teddy stands at -26 in a box whose top is at -43, and
            // looks out over the edge.
            using (c.At(x, -high, 0))
                c.Put(thing);
            c.Block(new(new(190, 146, 100), Grain.Paper, 1, 0.6f), new(x, -17 - high / 2, 4), new(wide, high, 22), 1);
        }
        // Hinged at 46 and 45.6 wide, the doors would all but meet in the middle if they were
        // shut.
        foreach (var side in new[] { -1, 1 })
            c.Door(Wood.Lit(0.08f), new(side * 46, -18, 21), side, 45.6f, 214, 0.88f, 2, HotelMaterials.Gold);
    }

    /// <summary>The only guest that this room has always had: a lighthouse, in oil.</summary>
    public static Sculpture Harbour { get; } = new(c =>
    {
        Material sky = Glaze(new(240, 176, 124)), sea = Glaze(new(62, 118, 138)), rock = Glaze(new(96, 74, 92));
        // The picture is built in layers, each a little nearer: frame, inner edge, sky, sea, and
        // then what stands in front of it.
        c.Block(HotelMaterials.Gold, new(0, -38, 0), new(104, 76, 4), 2.4f);
        c.Block(HotelMaterials.Gold.Lit(-0.25f), new(0, -38, 1.6f), new(92, 64, 4), 1);
        c.Block(sky, new(0, -38, 2.6f), new(88, 60, 3), 0.4f);
        c.Ball(Glaze(new(255, 226, 160)), new(-18, -34, 4), new Vector3(9, 9, 0.8f));
        c.Block(sea, new(0, -19, 3.4f), new(88, 22, 3), 0.4f);
        // i * 7 is reckoned before % 15, so the waves go 0, 7, 14, 6, 13, 5 below -26. That looks
        // scattered, yet stays the same each time and keeps within the sea.
        for (var i = 0; i < 6; i++)
            c.Bend(sea.Lit(0.3f), 0.7f, 0.7f, 0, new(-38 + i * 13, -26 + i * 7 % 15, 5), new(-33 + i * 13, -27.4f + i * 7 % 15, 5), new(-28 + i * 13, -26 + i * 7 % 15, 5));
        c.Ball(rock, new(26, -25, 4), new Vector3(15, 8, 2));
        c.Cut(White, "M21 -29L31 -29L29 -54L23 -54Z", 11, 0.4f);
        c.Block(Wire, new(26, -41, 5), new(8.6f, 6, 2), 0.4f);
        c.Cut(Wire, "M21 -54L31 -54L26 -61Z", 11, 0.4f);
        c.Cut(White, "M-30 -24L-30 -40L-19 -24Z", 11, 0.3f);
        c.Cut(rock, "M-35 -23L-17 -23L-21 -18L-31 -18Z", 11.6f, 0.4f);
    });

    public static Sculpture Sconce { get; } = new(c =>
    {
        c.Ball(HotelMaterials.Gold, new(0, -12, 0), new Vector3(6, 9, 1.6f));
        // The arm ends at y -20 and z 11, where the cup sits and around which the shade is
        // centred.
        c.Bend(HotelMaterials.Gold, 1.3f, 1.1f, 0, new(0, -10, 1), new(0, -6, 8), new(0, -14, 11), new(0, -20, 11));
        c.Ball(HotelMaterials.Gold, new(0, -20, 11), new Vector3(4, 1.4f, 4));
        c.Garment(Cloth(new(240, 206, 172)) with { Glow = 0.3f }, 0.5f, 0, (new(0, -42, 11), 5, 5), (new(0, -32, 11), 8, 8), (new(0, -22, 11), 11, 11));
    });

    public static Sculpture Nightstand { get; } = new(c =>
    {
        const float wide = 58, high = 93, deep = 32;
        c.Legs(Wood.Lit(-0.1f), wide, deep, 18, 3.6f, 2.6f, 1);
        c.Block(Wood.Lit(-0.14f), new(0, -52, 0), new(wide, 72, deep), 2.4f);
        // Centred 2 below -high and 4 thick, so the upper face is exactly at -93.
        c.Block(Wood.Lit(0.08f), new(0, -high + 2, 1), new(wide + 7, 4, deep + 7), 1.8f);
        c.Drawer(Wood.Lit(0.04f), new(0, -77, deep / 2), wide - 6, 18, deep - 4, metal: HotelMaterials.Gold);
        c.Door(Wood.Lit(0.04f), new(wide / 2 - 3, -19, deep / 2), 1, wide - 6, 47, 0, metal: HotelMaterials.Gold);
    });

    /// <summary>Its wire is too red.</summary>
    public static Sculpture Lamp { get; } = new(c =>
    {
        c.Turned(HotelMaterials.Gold, "M0 0L9 0L8 -2.4L3 -4L0 -4Z", 0.6f);
        c.Turned(HotelMaterials.Gold, "M0 -3L1.6 -3L1.2 -14L3.4 -19L1.2 -24L1.2 -44L0 -44Z", 0.5f);
        c.Garment(Cloth(new(240, 206, 172)) with { Glow = 0.22f }, 0.7f, 0, (new(0, -70, 0), 9, 9), (new(0, -56, 0), 14, 14), (new(0, -41, 0), 19, 19));
        // Runs down in front of the stem, from inside the shade to the foot, swinging from side to
        // side.
        c.Bend(Wire, 0.9f, 0.9f, 0, new(2, -42, 2), new(6, -32, 3), new(-4, -22, 4), new(4, -12, 4), new(7, -1, 6));
    });

    /// <summary>It hums all night, and tells nobody what it holds.</summary>
    public static Sculpture MiniBar(bool isOpen) => new(c =>
    {
        const float wide = 84, high = 66, deep = 42;
        c.Feet(Wood.Lit(-0.2f), wide, deep, 4);
        if (isOpen)
        {
            // A hollow case, so that back wall, shelf and bottles can be seen; the shut one is a
            // plain block of the same size.
            c.Case(Wood.Lit(-0.14f), new(0, -high / 2 - 3, 0), new(wide, high - 6, deep));
            c.Block(new(new(150, 180, 200), Grain.None, 1, 0, 0.4f), new(0, -high / 2 - 3, 4 - deep / 2), new(wide - 7, high - 13, 3), 1);
            c.Block(White.Lit(-0.1f), new(0, -high / 2 - 2, 0), new(wide - 6, 1.6f, deep - 6), 0.4f);
            // Five bottles on the shelf and five on the floor, 15 apart from -30 to 30. Shape goes
            // by i % 3 and colour by i % 4, a pair that repeats only after 12, so no two of the
            // ten are alike.
            for (var i = 0; i < 10; i++)
                using (c.At(i % 5 * 15 - 30, i < 5 ? -high / 2 - 3 : -7, 6, scale: 0.8f))
                    c.Put(Drinks.Bottle(i % 3, new[] { new SKColor(158, 48, 62), new(214, 172, 84), new(62, 110, 116), new(92, 132, 74) }[i % 4]));
        }
        else
            c.Block(Wood.Lit(-0.14f), new(0, -high / 2 - 3, 0), new(wide, high - 6, deep), 2.4f);
        c.Block(HotelMaterials.PaleMarble, new(0, -high, 1), new(wide + 8, 6, deep + 8), 2);
        c.Door(Wood.Lit(0.06f), new(-wide / 2 + 4, -8, deep / 2 + 1), -1, wide - 8, high - 14, isOpen ? 0.94f : 0, metal: HotelMaterials.Gold);
        if (isOpen)
            return;
        // A snowflake of six arms, 60 degrees apart, each with two twigs. It lies just in front of
        // the shut door, so the open bar returns before it.
        for (var i = 0; i < 6; i++)
            using (c.At(0, -high / 2 - 1, deep / 2 + 5, roll: i * 60))
            {
                c.Rod(White, 1.1f, 1.1f, 0, default, new(0, -12, 0));
                foreach (var side in new[] { -1, 1 })
                    c.Rod(White, 0.9f, 0.8f, 0, new(0, -6.6f, 0), new(side * 3.6f, -10, 0));
            }
    });

    /// <summary>One of its legs is too pale.</summary>
    public static Sculpture Chair { get; } = new(c =>
    {
        foreach (var side in new[] { -1, 1 })
        {
            c.Bend(Wood, 2.5f, 2.1f, 0, new(side * 19, -1, -20), new(side * 18, -46, -16), new(side * 17, -76, -19), new(side * 16, -100, -25));
            // Only the left front leg is whole; the right one is pieced together after the loop.
            if (side < 0)
                c.Rod(Wood, 2.6f, 2, 0, new(side * 19, -43, 17), new(side * 20, -2, 19));
        }
        c.Rod(Wood, 2.6f, 2.6f, 0, new(19, -43, 17), new(19.4f, -25, 18));
        // The pale piece starts at -29 and the stump ends at -25, so they overlap by 4, and the
        // four hoops of wire bind them there.
        c.Rod(new(new(244, 208, 148), Grain.Wood), 2.5f, 2, 0, new(19.6f, -29, 19.4f), new(20.4f, -2, 20));
        foreach (var y in new[] { -29f, -27, -25, -23 })
            c.Hoop(Wire, y, 3.4f, 0.7f, 19.6f, 18.6f);
        c.Block(Wood, new(0, -43, 0), new(43, 5, 41), 2);
        c.Block(HotelMaterials.RoseCloth.Lit(0.1f), new(0, -47, 1), new(39, 7, 37), 3.2f);
        for (var i = -2; i <= 2; i++)
            c.Rod(Wood.Lit(0.06f), 1.3f, 1.3f, 0, new(i * 6.4f, -60, -17), new(i * 6, -92, -22.6f));
        c.Bend(Wood, 3, 3, 0, new(-18, -60, -17), new(0, -60, -18.6f), new(18, -60, -17));
        // Tipped back by 12, close to the lean of the posts, which go back 6 over their last 24.
        using (c.At(0, -88, -22.4f, nod: -12))
            c.Cut(Wood.Lit(0.08f), "M-20 4L-20 -10C-12 -16 12 -16 20 -10L20 4Z", 4.4f, 1.6f);
    });
}
