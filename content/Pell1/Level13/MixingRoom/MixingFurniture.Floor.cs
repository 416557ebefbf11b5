using System.Numerics;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level13;

// What stands about on the floor.
internal static partial class MixingFurniture
{
    /// <summary>Clean, as far as one knows.</summary>
    public static Sculpture PanTower { get; } = new(c =>
    {
        var (y, pans) = (0f, new[] { (19f, 13f, Copper), (16.4f, 11f, Teal), (14f, 10f, Copper.Lit(0.06f)), (11.6f, 9f, Red), (9.4f, 7f, Glaze(Mustard)) });
        foreach (var (i, (wide, high, m)) in pans.Index())
        {
            using (c.At(i * 3 % 4 - 1.4f, y, 0, i * 50 - 40, 0, i % 2 * 3 - 1.4f))
            {
                c.Turned(m, FormattableString.Invariant($"M0 0L{wide - 1.6f} 0L{wide} {-high}L0 {-high}Z"), 0.9f);
                c.Turned(m.Lit(-0.3f), FormattableString.Invariant($"M0 -2L{wide - 2.6f} -2L{wide - 1.2f} {-high - 1}L0 {-high - 1}Z"), 0.3f, cut: true);
                c.Hoop(m.Lit(0.1f), -high, wide - 0.4f, 0.7f);
                c.Bend(Iron, 1.3f, 1.5f, 0, new(wide, -high + 2, 0), new(wide + 8, -high + 1, 0), new(wide + 17, -high - 1, 0));
            }
            y -= high - 2.4f;
        }
    });

    /// <summary>How high the tower is: there lies a lid.</summary>
    public const float PanTop = -39;

    /// <summary>He was here before the laboratory.</summary>
    public static Sculpture Bear { get; } = new(c =>
    {
        var (fur, pale) = (new Material(new(186, 134, 84), Grain.Cloth, 1.2f, 1.3f), new Material(new(228, 196, 150), Grain.Cloth, 1.2f));
        c.Ball(fur, new(0, -17, 0), new Vector3(14, 16, 12));
        c.Ball(pale, new(0, -16, 6), new Vector3(9.4f, 11, 7.4f), join: 1);
        foreach (var side in new[] { -1, 1 })
        {
            c.Bend(fur, 5.4f, 5, 0, new(side * 9, -7, 4), new(side * 15, -5.4f, 14), new(side * 17, -5.4f, 21));
            c.Ball(pale, new(side * 17.6f, -6, 24.4f), new Vector3(4.8f, 5.6f, 2.2f));
            c.Bend(fur, 4.4f, 4, 0, new(side * 11, -27, 2), new(side * 19, -19, 7), new(side * 15, -11, 12));
        }
        c.Patch(new(new(96, 156, 160), Grain.Cloth, 1.2f), Dark, new(-18.6f, -19.4f, 11.4f), 4, turn: -16);
        using (c.At(0, -42, 2, 0, 0, 5))
        {
            c.Ball(fur, default, new Vector3(13, 12, 11.4f));
            foreach (var side in new[] { -1, 1 })
            {
                c.Ball(fur, new(side * 10, -10, -1), new Vector3(5, 5, 2.8f), join: 1);
                c.Ball(pale, new(side * 10, -9.6f, 1.4f), new Vector3(3, 3, 1.2f));
            }
            c.Ball(pale, new(0, 4, 9.4f), new Vector3(6, 4.8f, 4.4f), join: 1);
            c.Ball(Dark, new(0, 1.4f, 13.4f), new Vector3(2.2f, 1.5f, 1.2f));
            c.Bend(Dark, 0.36f, 0.36f, 0, new(-2.6f, 5.4f, 13), new(0, 6.6f, 13.6f), new(2.6f, 5.4f, 13));
            c.Ball(Dark, new(-4.8f, -2.4f, 10), 1.6f);
            c.Ball(Glaze(new(206, 60, 62)), new(5, -2.4f, 10.6f), new Vector3(2.5f, 2.5f, 1.2f));      // the other eye is a button
            foreach (var x in new[] { 4.3f, 5.7f })
                c.Ball(Dark, new(x, -2.4f, 11.7f), 0.36f);
        }
    });

    /// <summary>Where he wears it.</summary>
    public static Sculpture BearsTie { get; } = new(c =>
    {
        using (c.At(0, -26.4f, 12.6f, 0, -10, 0, 0.9f))
            c.Put(LabThings.BowTie);
    });

    /// <summary>An ice bucket. What is in it doesn't melt: it is glass.</summary>
    public static Sculpture IceBucket { get; } = new(c =>
    {
        c.Turned(LabThings.Silver, "M0 0L12 0L17 -23L0 -23Z", 0.8f);
        c.Turned(LabThings.Silver.Lit(-0.4f), "M0 -8L13 -8L16 -24L0 -24Z", 0.3f, cut: true);
        c.Hoop(LabThings.Silver.Lit(0.06f), -23, 16.6f, 0.9f);
        foreach (var side in new[] { -1, 1 })
            using (c.At(side * 17, -17, 0, 90))
                c.Ring(Brass, default, 3.6f, 0.7f);
        for (var i = 0; i < 24; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            var far = MathF.Sqrt(i / 24f) * 12.4f;
            using (c.At(sin * far, -21 - i * 7 % 4, cos * far, i * 37, i * 53 % 60, i * 29 % 50))
                c.Block(new(new(196, 226, 240), Grain.None, 1, 0, 1), default, new(5.4f, 5.4f, 5.4f), 0.8f);
        }
    });

    /// <summary>For tea, between two explosions.</summary>
    public static Sculpture Kettle { get; } = new(c =>
    {
        var blue = Glaze(new(66, 112, 170));
        c.Turned(blue, "M0 0L13 0C17 -5 16 -14 8 -19L0 -20Z", 1);
        c.Bend(blue, 2.6f, 1.5f, 1, new(-12, -7, 0), new(-18, -9, 0), new(-20, -15, 0), new(-24, -19, 0));
        using (c.At(-24, -19, 0, roll: -42))
            c.Turned(Dark, "M0 0L1.9 0L2.3 -1.6L0 -1.6Z", 0.2f);
        c.Turned(blue.Lit(0.12f), "M0 -18L7 -18L6.4 -20.6L0 -21Z", 0.4f);
        c.Block(Dark, new(0, -22.2f, 0), new(8, 2.2f, 3), 0.5f);
        c.Bend(Dark, 1.2f, 1.2f, 0, new(-9, -18, 0), new(-8, -30, 0), new(8, -30, 0), new(9, -18, 0));
    });
}
