using System.Numerics;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Pell1.Common.MachineParts;

namespace BrindleCove.Content.Pell1.Level06;

/// <summary>The Driver's boat, long and turquoise. Its bow looks to the right.</summary>
internal static class RiverBoat
{
    public const int Knots = 3;

    /// <summary>Under canvas, with knots like fists.</summary>
    public static Sculpture Covered { get; } = new Sculpture(c =>
    {
        for (var i = 0; i < Knots; i++)
        {
            var x = -31.5f + i * 28.65f;
            c.Put(new Sculpture(rope => Tied(rope, x)));
        }
        c.Put(new Sculpture(Canvas));
        Hull(c, Oak, Turquoise, new(58, 21, 18));
        foreach (var x in new[] { -26f, 2, 28 })
            c.Block(Walnut, new(x, -13, 0), new(6, 2, 30), 0.8f);
    }).Seen(0, 12);

    /// <summary>Once its knots are cut.</summary>
    public static Sculpture UnderCanvas { get; } = Covered.Without(0, 1, 2);

    public static Sculpture Bare { get; } = UnderCanvas.Without(Knots);

    /// <summary>Places it by its keel, so that all its states keep together.</summary>
    public static void Put(Painter p, Sculpture boat, float x, float y, float centimetre, float turn = 0) =>
        p.Put(new Prop(boat) { Turn = turn }, x + boat.Bounds.MidX * centimetre, y + boat.Bounds.Bottom * centimetre,
            boat.High(centimetre), Footing.Free);

    private static void Canvas(Clay c)
    {
        c.Ball(Linen, new(0, -12, 0), new Vector3(58.6f, 12, 20.4f));
        foreach (var (x, high) in new[] { (-26f, 20.6f), (2, 22.6f), (28, 20.4f) })           // what is below
            c.Bend(Linen, 1.6f, 1.6f, 5, new(x, -10, -17), new(x, -high, -8), new(x, -high, 8), new(x, -10, 17));
        c.Block(Linen, new(0, 41, 0), new(300, 100, 100), 0.4f, cut: true);
    }

    private static void Tied(Clay c, float x)
    {
        var rope = Straw.Of(new(206, 156, 92)) with { Grain = Grain.Cloth };
        c.Bend(rope, 1.2f, 1.2f, 0, new(x - 3, 0, 8), new(x - 2, -6, 18), new(x, -13, 21.4f), new(x + 1.4f, -21, 17.4f),
            new(x + 2, -26.4f, 6), new(x + 2, -26, -8));
        c.Ball(rope.Lit(0.06f), new(x, -13, 22.4f), new Vector3(4.2f, 3.8f, 2.8f));
        c.Bend(rope.Lit(0.14f), 1.1f, 1.1f, 0, new(x - 4.4f, -15, 23), new(x - 1, -11, 25.4f), new(x + 4.4f, -13.6f, 23.4f));
        c.Bend(rope, 0.9f, 0.6f, 0, new(x - 1.4f, -11, 23.4f), new(x - 3.4f, -6.6f, 22.6f), new(x - 5, -4, 21.6f));
        c.Bend(rope, 0.9f, 0.6f, 0, new(x + 1.4f, -11, 23.4f), new(x + 3, -7, 23), new(x + 5.4f, -5, 21.6f));
    }

    /// <summary>It hangs at a stern, or on its stand; its foot is where it is put.</summary>
    public static Sculpture Motor { get; } = new Sculpture(c =>
    {
        var grey = new Material(new(104, 116, 140), Grain.Metal, 1, 0.4f, 0.3f);
        c.Rod(Steel, 3.4f, 3.4f, 0, new(0, -28, 0), new(0, -3, 0));
        c.Ball(Steel, new(0, -2.6f, 0), new Vector3(10, 2.8f, 3.6f), join: 1);
        c.Rod(Steel.Lit(-0.2f), 1, 1, 0, new(6, -2.4f, 0), new(12.4f, -2.4f, 0));
        c.Block(grey, new(0, -37, 0), new(29, 20, 20), 3);
        for (var i = 0; i < 6; i++)
            c.Block(grey.Lit(-0.2f), new(0, -44 + i * 3, 0), new(30, 1.2f, 21), 0.5f);
        using (c.At(0, -46, 8, 0, 90))
        {
            c.Turned(Brass, "M0 -3L4 -3L5.4 -1.6L5.4 2L0 2Z", 0.5f);
            c.Turned(Brass.Lit(-0.2f), "M0 -3.4L2.4 -3.4L2.4 0L0 0Z", 0.3f);
        }
        c.Rod(Rubber, 1.4f, 1.7f, 0, new(-13, -38, 0), new(-22, -40, 2));
    }).Seen(0, 6);

    /// <summary>It keeps one eye on the river.</summary>
    public static Sculpture Hood { get; } = new Sculpture(c =>
    {
        c.Block(Glaze(200, 78, 66), new(0, -38, 0), new(38, 32, 27), 9);
        c.Block(Glaze(200, 78, 66), new(0, -26, 0), new(39.6f, 5, 28.4f), 2);
        c.Ball(White, new(0, -38, 11), new Vector3(10.4f, 6.4f, 4));
        c.Ball(Glaze(44, 92, 140), new(0.8f, -38, 13.4f), new Vector3(4.4f, 4.4f, 2.4f));
        c.Ball(Rubber, new(1, -38, 14.9f), new Vector3(2.2f, 2.2f, 1.2f));
        c.Ball(White, new(2.4f, -39.6f, 16), 0.9f);
        c.Bend(Glaze(168, 56, 50), 1.7f, 1.7f, 0, new(-11, -38, 12), new(-6, -43, 14.4f), new(6, -43, 14.4f), new(11, -38, 12));
    }).Seen(0, 6);
}
