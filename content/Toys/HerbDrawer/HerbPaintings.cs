/*
 * Draws the drawer, its lid, the seven things laid in it and the linen beneath, and sets the
 * measures that the scene builds on. Places is the one source for the grid: Drawer paints its
 * hollows there and the scene puts its compartments on the same points. The order of Things is the
 * order of the game and of the embroidery. Static members are set from top to bottom, so the
 * materials, Inside and Places must stay above the pictures that read them.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Toys.HerbDrawer;

/// <summary>What Oriska keeps in her drawer, and the drawer itself.</summary>
internal static class HerbPaintings
{
    /// <summary>Of a compartment from side to side, and from one row to the next.</summary>
    public const float Cell = 160, Row = Cell * 0.866f;

    private const int Thing = 150, Wall = 34;

    private static readonly Material Pine = Material.Oak.Of(new(196, 150, 96)), Cloth = Material.Linen.Of(new(232, 222, 198));

    /// <summary>
    /// Room for the six cells of the middle row, and for two steps between rows plus the height of
    /// one pointed hexagon, which is 1.155 times its width. This comes to 1028 by 529; the fraction
    /// of 461.92 is cut off before the walls are added. Below Drawer and Lid it would still be zero
    /// when they take their size from it.
    /// </summary>
    private static readonly SKSizeI Inside = new((int)(6 * Cell) + 2 * Wall, (int)(2 * Row + Cell * 1.155f) + 2 * Wall);

    /// <summary>Where the compartments lie, from the middle of the drawer, y up. Three rows of five, six and five.</summary>
    public static IReadOnlyList<SKPoint> Places { get; } =
        [.. new[] { 5, 6, 5 }.SelectMany((count, row) => Enumerable.Range(0, count).Select(i => new SKPoint((i - (count - 1) / 2f) * Cell, (1 - row) * Row)))];

    /// <summary>From the kernel to the jar of tea; three of each make the next.</summary>
    public static IReadOnlyList<Painting> Things { get; } =
    [
        Card("kernel", DogRose.Kernel), Card("shoot", DogRose.Shoot), Card("leaf", DogRose.Leaf), Card("bud", DogRose.Bud), Card("blossom", DogRose.Blossom),
        Card("fruit", DogRose.Hip), Card("jar", p => p.Put(Tea with { Relief = 0.5f }, 0, 61, 122, Footing.Hanging)),
    ];

    private static Prop Tea => Crockery.Jar(new(206, 126, 46), 0.72f, "game-icons:linden-leaf");

    public static Painting Drawer { get; } = Cutout.Of("drawer", Inside.Width + 40, Inside.Height + 90, p =>
    {
        var box = Paths.Rect(20, 14, Inside.Width, Inside.Height);
        p.Shadow(box, 16, 0.6f, 10);
        p.Shape(box, Pine, 10);
        p.Raise(box, 4, 10);
        var floor = new SKRect(box.Left + 16, box.Top + 16, box.Right - 16, box.Bottom - 16);
        p.Shape(floor, Pine.Lit(-0.22f), 6);
        p.Hollow(floor, 14);
        foreach (var place in Places)
            using (var cell = Hexagon(box.MidX + place.X, box.MidY - place.Y, Cell * 0.545f))
            {
                p.Shape(cell, Cloth, depth: 0.4f);
                p.Sink(cell, 7);
            }
        // Comes after the box and overlaps its lower edge by 6, so no gap shows between them. It
        // stands out 14 on either side.
        var front = Paths.Rect(6, box.Bottom - 6, Inside.Width + 28, 50);
        p.Shadow(front, 10, 0.6f, 8);
        p.Shape(front, Pine.Lit(0.12f), 8);
        p.Raise(front, 4, 8);
        p.Ball(front.MidX, front.MidY + 2, 17, Material.Brass);
    }, brightness: 0.95f);

    /// <summary>A soft light in a compartment.</summary>
    public static Painting Light { get; } = Cutout.Of("compartment-light", 180, 180, p =>
    {
        // Smaller than the hollow in Drawer, so that the soft edge of the light stays on the
        // cloth.
        using var cell = Hexagon(90, 90, Cell * 0.5f);
        p.SoftFill(cell, new(255, 206, 92, 190), 9);
    }, brightness: 1);

    /// <summary>The board that the drawer slides under.</summary>
    public static Painting Lid { get; } = Cutout.Of("lid", Inside.Width, Inside.Height, p =>
    {
        var r = SKRect.Create(Inside.Width, Inside.Height);
        p.Shape(r, Pine.Lit(0.05f));
        for (var i = 1; i < 4; i++)
            p.Line(0, r.Height * i / 4, r.Width, r.Height * i / 4, new(70, 40, 30, 150), 4);
        p.Raise(r, 6);
    }, brightness: 0.95f);

    public static Painting Spoon { get; } = Cutout.Of("spoon", 380, 170, p =>
    {
        using (var handle = Paths.Parse("M150 74L352 58C372 58 372 92 352 92L150 100Z"))
            p.Form(handle, Material.Oak, 3, 6);
        using var bowl = Paths.Oval(new SKRect(14, 18, 174, 150));
        p.Form(bowl, Material.Oak, 4, 8);
        using var hollow = Paths.Oval(new SKRect(28, 30, 160, 138));
        p.Shape(hollow, Material.Oak.Lit(-0.14f));
        p.Hollow(hollow, 12);
    }, brightness: 0.95f);

    /// <summary>Linen with a hem. Along it the seven things are embroidered in their order.</summary>
    public static void Linen(Painter p, SKRect r)
    {
        p.Shape(r, Cloth.Lit(0.06f), depth: 0.6f);
        const float step = 132, y = 74, size = 84;
        for (var i = 0; i < Things.Count; i++)
        {
            // 3 is the middle index of the seven things, which centres the row. It has to change
            // if the number of things does.
            var x = r.MidX + (i - 3) * step;
            p.Copy(Things[i], x - size / 2, y - size / 2, size / Thing);
            // Four stitches lead from one thing to the next, from 46 to 86 past its middle,
            // between card edges at 42 and 90. The last thing has none after it.
            for (var stitch = 0; stitch < 4 && i < Things.Count - 1; stitch++)
                p.Line(x + 46 + stitch * 11, y, x + 53 + stitch * 11, y, new(150, 92, 70), 4);
        }
        for (var at = r.Left + 20; at < r.Right - 20; at += 18)
            p.Line(at, 128, at + 10, 128, new(164, 66, 58, 190), 3);
        SKColor[] herbs = [new(96, 122, 62), new(138, 128, 76), new(104, 96, 122)];
        for (var i = 0; i < herbs.Length; i++)
            using (p.At(r.Right - 120 - i * 108, r.Bottom - 172, 8 - i * 7, 2.6f))
                p.HerbBunch(0, 0, 48, herbs[i], p.Dice(r, i));
    }

    private static Painting Card(string name, Action<Painter> draw) => Cutout.Of(name, Thing, Thing, p =>
    {
        // Moves the origin to the middle of the card, which the drawings in DogRose count on.
        using (p.At(Thing / 2f, Thing / 2f))
            draw(p);
    }, brightness: 1);

    /// <summary>
    /// The first corner lies straight above the middle, so flat sides face the neighbours in the
    /// same row.
    /// </summary>
    private static SKPath Hexagon(float x, float y, float radius) => Paths.Polygon(
        [.. Enumerable.Range(0, 6).Select(i => new SKPoint(x + radius * MathF.Sin(i * MathF.PI / 3), y - radius * MathF.Cos(i * MathF.PI / 3)))]);
}
