/*
 * Builds the cellar's heavy props as sculptures, each from a function that adds blocks, rods and
 * turned shapes to a canvas. Heights grow negative upwards from y = 0, and a block is given by its
 * centre and its size. CellarRoom stands the finished pieces in the room, and picks one of two
 * shoe racks that share a builder and differ only in their shoes.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level10;

/// <summary>What is too heavy to be carried upstairs.</summary>
internal static class CellarFurniture
{
    private static readonly Material Steel = new(new(118, 126, 150), Grain.Metal, 1, 0.3f, 0.35f), Copper = Material.Copper,
        Wood = PensionLight.Wood.Of(new(168, 104, 64));

    /// <summary>Aurora keeps her coffee in it.</summary>
    public static Sculpture Safe { get; } = new(c =>
    {
        c.Feet(Steel.Lit(-0.3f), 80, 34, 4);
        c.Block(Steel.Lit(-0.1f), new(0, -51, 0), new(82, 94, 34), 4);
        // The body's front face lies at z = 17, so the door straddles it and ends at 18.5, with
        // the bolts just proud of that at 18.6.
        c.Block(Steel.Lit(0.1f), new(0, -51, 17), new(68, 80, 3), 3);
        c.Bolts(Brass, new(0, -51, 18.6f), 58, 70, 2);
        foreach (var y in new[] { -78f, -24 })
            c.Rod(Steel.Lit(0.2f), 2.4f, 2.4f, 0, new(-37, y - 6, 18), new(-37, y + 6, 18));
        c.Block(Brass, new(0, -51, 19), new(40, 22, 2.4f), 2.4f);
        // Offsets of -12.9, -4.3, 4.3 and 12.9 centre four labels on the plate, as many as
        // CoffeeKeypad.Code has digits.
        for (var i = 0; i < 4; i++)
            c.Block(Paper, new(i * 8.6f - 12.9f, -51, 20), new(6.6f, 13, 1.8f), 0.7f);
        c.Bend(Brass, 1.3f, 1.3f, 0, new(26, -40, 18), new(26, -38, 22), new(26, -26, 22), new(26, -24, 18));
    });

    /// <summary>One block of stone, and a hollow in it.</summary>
    public static Sculpture Sink { get; } = new(c =>
    {
        var stone = Material.Sandstone.Of(new(200, 180, 158));
        foreach (var side in new[] { -1, 1 })
            c.Block(stone.Lit(-0.16f), new(side * 34, -19, 0), new(20, 38, 36), 2);
        c.Block(stone, new(0, -54, 0), new(100, 34, 47), 3);
        // The hollow reaches from -83 to -49: past the trough's top at -71, so that it is open
        // above, and 12 short of its underside.
        c.Block(stone.Lit(-0.24f), new(0, -66, 1), new(88, 34, 35), 3, 1, cut: true);
        c.Turned(Steel, "M0 0L15 0L18 -17L16.4 -17L13.4 -1.6L0 -1.6Z", 0.5f);                 // a bucket for what drips
    });

    /// <summary>Down the wall, with a hole where a wheel belongs, and a tap at its end. Its foot is where the tap begins.</summary>
    public static Sculpture Pipe { get; } = new(c =>
    {
        c.Bend(Copper, 5.4f, 5.4f, 0, new(52, -71, 0), new(12, -71, 0), new(0, -66, 0), new(0, -54, 0), new(0, 2, 0));
        foreach (var (x, y) in new[] { (30f, -71f), (0, -20) })
            c.Ball(Copper.Lit(0.1f), new(x, y, 0), new Vector3(x > 0 ? 2.4f : 7, x > 0 ? 7 : 2.4f, 7));
        c.Ball(Copper.Lit(0.08f), new(0, -44, 2), new Vector3(12.4f, 12.4f, 9));
        c.Block(Brass, new(0, -44, 9), new(13, 13, 5), 1.4f);
        c.Block(Makings.Dark, new(0, -44, 11.6f), new(7, 7, 2), 0.6f);
        c.Block(Brass, new(0, -8, 1), new(17, 6, 12), 1.6f);
        c.Bend(Brass, 4.6f, 3.8f, 0, new(0, -4, 2), new(2, 5, 8), new(8, 8, 17), new(10, 18, 19));
        c.Ball(Brass.Lit(0.1f), new(10, 18, 19), new Vector3(5, 1.8f, 5));
    });

    /// <summary>Three shelves of odd shoes, as high as a door.</summary>
    public static Sculpture ShoeRack { get; } = Rack(hasShoes: true);
    public static Sculpture EmptyShoeRack { get; } = Rack(hasShoes: false);

    private static Sculpture Rack(bool hasShoes) => new(c =>
    {
        const float wide = 116, high = 190, deep = 28, shelf = 58;
        c.Case(Wood.Lit(-0.1f), new(0, -high / 2, 0), new(wide, high, deep), 4, 2);
        c.Block(Wood.Lit(0.1f), new(0, -high, 1), new(wide + 8, 6, deep + 6), 2);
        for (var row = 0; row < 3; row++)
            c.Block(Wood.Lit(0.14f), new(0, Foot(row) + 1.8f, 1), new(wide - 6, 3.6f, deep), 1);
        for (var i = 0; i < 18 && hasShoes; i++)
            if (OddShoes.KindAt(i) is var kind and >= 0)
                using (c.At(i % 6 * 18.2f - 45.5f, Foot(i / 6), 0, -52 - i * 5 % 4 * 5, scale: 1.4f))
                    c.Put(Furnishings.Shoe(kind));

        // Row 0 is the top shelf: the feet are at -126, -68 and -10. Boards are 3.6 thick and
        // centred 1.8 lower, so their upper face meets the soles.
        static float Foot(int row) => -10 - (2 - row) * shelf;
    });

    /// <summary>For the boiler next door.</summary>
    public static Sculpture Coals { get; } = new(c =>
    {
        var coal = new Material(new(66, 58, 72), Grain.Stone, 1, 0.5f, 0.5f);
        for (var i = 0; i < 26; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            // The square root spreads the lumps evenly over the ground while the angle winds on.
            // The first lies at y = -28, and from lump 20 outwards the slope is used up and they
            // rest at -4.
            var out1 = MathF.Sqrt(i) * 7.4f;
            using (c.At(sin * out1, -4 - MathF.Max(0, 24 - out1 * 0.74f), cos * out1 * 0.8f, i * 37, i * 23, i * 51))
                c.Block(coal.Lit(i % 4 * 0.06f), default, new(12 + i % 3 * 2, 10, 11), 2.6f);
        }
    });
}
