using System.Numerics;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level20;

/// <summary>He is of tin, as tall as a child, and takes his work seriously. His arms stand apart, for they have something to do.</summary>
internal static class TinConductor
{
    private static readonly Material Coat = Glaze(new(70, 96, 172)), Trousers = Glaze(new(52, 62, 112)), Piping = Glaze(new(222, 92, 96)), Face = Glaze(new(232, 206, 178)), Black = Glaze(new(42, 40, 62)),
        Glove = Glaze(new(230, 226, 218)), Gold = Brass.Lit(0.1f);

    /// <summary>Where a whistle belongs.</summary>
    public static readonly Vector3 Mouth = new(0, -85.6f, 16);

    public static Sculpture Body { get; } = new(c =>
    {
        c.Turned(Brass.Lit(-0.14f), "M0 0L24 0L23 -4L0 -5Z", 0.8f);
        foreach (var side in AnimalParts.Sides)
        {
            c.Rod(Trousers, 5.6f, 6.4f, 0, new(side * 8, -8, 0), new(side * 8, -34, 0));
            c.Rod(Piping, 0.7f, 0.7f, 0, new(side * 13.6f, -9, 0), new(side * 14.2f, -33, 0));
            c.Ball(Black, new(side * 9, -7, 5), new Vector3(6.6f, 4.4f, 11));
        }
        c.Turned(Coat, "M0 -28L20 -28L19 -44L17 -52L19 -72L15 -78L0 -79Z", 1.4f);
        c.Hoop(Piping, -28.6f, 19.6f, 1);
        c.Hoop(Black, -50, 17.4f, 1.7f);
        c.Block(Gold, new(0, -50, 18), new(8, 6, 2), 1);
        foreach (var side in AnimalParts.Sides)
        {
            for (var i = 0; i < 3; i++)
                c.Ball(Gold, new(side * 6, -57 - i * 6.4f, 17.2f + i * 0.6f), 1.5f);
            c.Block(Gold, new(side * 15, -77, 0), new(11, 2.6f, 12), 1.2f);
            c.Ball(Gold, new(side * 19, -73, 0), 5.2f);
        }
        c.Turned(Piping, "M0 -76L9 -77L8.4 -82L0 -82Z", 0.6f);
        // a satchel for fares
        c.Bend(Glaze(new(128, 76, 58)), 1, 1, 0, new(13, -80, 0), new(13.4f, -79, 10), new(11.4f, -74, 17), new(5, -66, 19.6f), new(-2, -58, 18.8f), new(-8.4f, -50, 18.4f), new(-13, -44, 17));
        c.Block(Glaze(new(168, 104, 74)), new(-15, -38, 17), new(14, 13, 6), 2);
        c.Ball(Gold, new(-15, -38, 20.4f), 1.3f);
        // the key in his back
        using (c.At(20, -62, -14, 40))
        {
            c.Rod(Gold, 1.3f, 1.3f, 0, new(-5, 0, 0), new(7, 0, 0));
            foreach (var side in AnimalParts.Sides)
                c.Ring(Gold, new(11, side * 5, 0), 4.2f, 1.4f);
        }
        Head(c);
    });

    public static Sculpture CapOn { get; } = new(c =>
    {
        using (c.At(0, -104, 0, nod: -6, scale: 1.06f))
            c.Put(PlatformFinds.WarmCap);
    });

    private static void Head(Clay c)
    {
        c.Turned(Face, "M0 -80L12 -81L15.6 -86L16 -100C15.6 -108 9 -112.6 0 -113Z", 1.2f);
        c.Turned(new(new(112, 108, 142), Grain.Metal, 1, 0.7f, 0.7f), "M0 -105L15.9 -105C15 -109.2 9 -112.9 0 -113.3Z", 0.6f);        // where his cap has always been, the paint is gone
        foreach (var side in AnimalParts.Sides)
        {
            using (c.At(side * 16, -94, 0, side * 90))
                c.Turned(Gold, "M0 0L3.4 0L3.4 1L0 1Z", 0.4f);
            c.Ball(Gold, new(side * 16.8f, -94, 0), new Vector3(1.8f, 3.6f, 3.6f));
            c.Ball(Glove, new(side * 5.6f, -97, 14), new Vector3(4.1f, 4.8f, 2.2f));
            c.Ball(Black, new(side * 5, -96.4f, 16), new Vector3(1.9f, 2.4f, 0.9f));
            c.Ball(Glove, new(side * 5 - 0.7f, -97.4f, 16.8f), 0.6f);
            c.Ball(Piping.Lit(0.2f), new(side * 10.4f, -89.6f, 12), new Vector3(3, 2.4f, 1.4f));
            c.Bend(Black, 1.1f, 0.8f, 0, new(side * 2.6f, -103, 15), new(side * 6, -104.6f, 14.6f), new(side * 9.6f, -102.6f, 12.6f));
            c.Bend(Black, 2.1f, 0.5f, 0.6f, new(side * 0.8f, -91.6f, 16.4f), new(side * 5, -91, 16.6f), new(side * 9, -92.6f, 14.6f), new(side * 11.4f, -95.4f, 13));
        }
        c.Ball(Piping, new(0, -93.8f, 17), new Vector3(2.4f, 2.2f, 2));
        c.Block(Gold, new(0, -85.6f, 15.8f), new(10.4f, 4.6f, 4), 1);        // a slot, as flat as what belongs there
        c.Block(Black, new(0, -85.6f, 17.5f), new(7, 1.2f, 1), 0.4f);
    }

    /// <summary>The arm that salutes: stuck, on its way, at his cap. It's the left one.</summary>
    public static Sculpture[] Salutes { get; } = [Arm(1, new(34, -61, 4), new(46, -50, 12)), Arm(1, new(41, -68, 4), new(43, -86, 12)), Arm(1, new(41, -82, 6), new(25.6f, -96, 15), isFlat: true)];

    /// <summary>The other one: it hangs, and gives.</summary>
    public static Sculpture[] Gives { get; } = [Arm(-1, new(-28, -58, 2), new(-29, -42, 6)), Arm(-1, new(-32, -58, 8), new(-40, -62, 26))];

    private static Sculpture Arm(int side, Vector3 elbow, Vector3 hand, bool isFlat = false) => new(c =>
    {
        Vector3 shoulder = new(side * 20, -72, 1);
        c.Rod(Coat.Lit(0.05f), 4.6f, 4, 0, shoulder, elbow);
        c.Ball(Gold, elbow, 4.7f);
        c.Rod(Coat.Lit(0.05f), 4, 4.4f, 0, elbow, hand);
        var way = Vector3.Normalize(hand - elbow);
        c.Rod(Piping, 5, 5, 0, hand - way * 1.4f, hand + way * 0.4f);
        var palm = hand + way * 5;
        c.Ball(Glove, palm, isFlat ? new Vector3(5.2f, 3, 3.6f) : new Vector3(4.6f));
        for (var i = 0; i < 3; i++)
            c.Rod(Glove, 1.5f, 1.2f, 0.6f, palm + new Vector3(0, i * 2.2f - 2.2f, 1.6f), palm + way * 5.4f + new Vector3(0, i * 2.4f - 2.4f, 2));
        c.Rod(Glove, 1.5f, 1.2f, 0.6f, palm, palm + new Vector3(-side * 3.4f, -4.4f, 2.4f));
    });
}
