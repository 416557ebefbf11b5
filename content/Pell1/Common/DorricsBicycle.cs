using System.Numerics;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Common;

/// <summary>
/// Dorric's bicycle: turquoise, with a rat for a bell and a flask of raspberry where others have water. In true centimetres, and it
/// looks to the right. Its lamp is a thing of its own, for somebody takes it.
/// </summary>
internal static class DorricsBicycle
{
    private const float Wheel = 33, Back = -52, Front = 54;

    /// <summary>Where the lamp sits, on the handlebar.</summary>
    public static readonly Vector3 LampAt = new(56, -88, 0);

    public static readonly Material Frame = Glaze(new(70, 186, 182));

    private static readonly Material Berry = Glass(new(214, 60, 110)) with { Glow = 0.12f };

    private static readonly Material Tyre = Glaze(new(222, 212, 190));

    /// <summary>Of leather, with a flap, two straps and his letter.</summary>
    public static Sculpture Bag { get; } = new(c =>
    {
        c.Block(Hide, new(0, 15, 4), new(38, 32, 12), 4);
        c.Block(Hide.Lit(-0.14f), new(0, 6, 10.4f), new(40, 17, 2.4f), 2);
        foreach (var x in new[] { -10f, 10 })
        {
            c.Block(Hide.Lit(-0.34f), new(x, 10, 12), new(3.4f, 22, 1.2f), 0.5f);
            c.Block(Brass, new(x, 18, 12.8f), new(5, 4, 1), 0.5f);
        }
        c.Raise(Brass, "D.", new(0, 9, 11.8f), 9, 0.7f);
    });

    /// <summary>It goes "sorry".</summary>
    public static Sculpture RatBell { get; } = new(c =>
    {
        c.Turned(Brass, "M0 0L4.4 0L4.2 -3L2.8 -5L0 -5.6Z", 0.5f);
        foreach (var side in new[] { -1, 1 })
        {
            c.Ball(Brass.Lit(0.1f), new(-1 + side * 0.2f, -5.4f, side * 2.6f), new Vector3(0.7f, 1.9f, 1.7f));
            c.Ball(Dark, new(3.1f, -3.4f, side * 1.5f), 0.5f);
        }
        c.Rod(Brass, 1.5f, 0.7f, 0, new(3.4f, -2, 0), new(6.2f, -1.4f, 0));
        c.Ball(Glaze(Pink), new(6.4f, -1.5f, 0), 0.7f);
        c.Bend(Steel, 0.5f, 0.2f, 0, new(-4, -0.8f, 0), new(-7, -0.6f, 1), new(-8, -3, 1), new(-10, -3.4f, 0));
    });

    public static Sculpture Whole { get; } = new(c =>
    {
        foreach (var x in new[] { Back, Front })
            using (c.At(x, -Wheel, 0))
            {
                c.Ring(Dark, default, Wheel - 2.6f, 2.6f);
                c.Ring(Tyre, default, Wheel - 5.6f, 0.9f);
                for (var i = 0; i < 14; i++)
                {
                    var (sin, cos) = MathF.SinCos(i * MathF.Tau / 14);
                    c.Rod(Steel, 0.34f, 0.34f, 0, default, new(sin * (Wheel - 6), cos * (Wheel - 6), 0));
                }
                c.Rod(Steel, 2.6f, 2.6f, 0, new(0, 0, -5), new(0, 0, 5));
            }
        c.Rod(Frame, 2.2f, 2.2f, 0, new(Back, -Wheel, 0), new(-6, -30, 0), new(40, -74, 0), new(-17, -70, 0), new(Back, -Wheel, 0));
        c.Rod(Frame, 2.2f, 2.2f, 0, new(-6, -30, 0), new(-20, -84, 0));
        c.Rod(Frame, 2.3f, 2.1f, 0, new(37, -86, 0), new(42, -66, 0), new(Front, -Wheel, 0));
        foreach (var (x, from, to) in new[] { (Back, -2.6f, 0.5f), (Front, -0.9f, 1.3f) })        // mudguards
            c.Bend(Frame.Lit(-0.14f), 1.9f, 1.9f, 0, [.. Enumerable.Range(0, 7).Select(i => MathF.SinCos(from + (to - from) * i / 6)).Select(at => new Vector3(x + at.Sin * (Wheel + 3), -Wheel - at.Cos * (Wheel + 3), 0))]);
        c.Bend(Steel, 1.5f, 1.5f, 0, new(20, -97, 17), new(36, -99, 14), new(40, -92, 0), new(36, -99, -14), new(20, -97, -17));
        c.Rod(Steel, 1.8f, 1.8f, 0, new(37, -84, 0), new(39.6f, -93, 0));
        foreach (var z in new[] { -17f, 17 })
            c.Rod(Hide, 2.5f, 2.3f, 0, new(13, -96, z), new(25, -98, z));
        c.Ball(Hide, new(-20, -88, 0), new Vector3(15, 4, 9));
        c.Ball(Hide, new(-7, -89, 0), new Vector3(9, 3, 4.4f), join: 3);
        c.Ring(Brass, new(-6, -30, 5), 9, 1.6f);
        c.Rod(Steel, 1.3f, 1.3f, 0, new(-6, -30, 7), new(2, -15, 8));
        c.Block(Dark, new(2, -14, 11), new(10, 3, 7), 1);
        using (c.At(11, -50, 3.4f, roll: 41))        // raspberry, in case of thirst
        {
            c.Turned(Berry, "M0 0L5 0L5 -9L2 -15L2 -19L0 -19Z", 0.6f);
            c.Turned(Cork, "M0 -18L1.8 -18L2 -22L0 -22Z", 0.4f);
            c.Hoop(Steel, -4, 5.2f, 0.6f);
        }
        using (c.At(22, -101, 13, 30, scale: 1.2f))
            c.Put(RatBell);
        c.Block(Steel, new(-52, -71, 0), new(42, 1.6f, 15), 0.6f);        // a rack, and on it his bag
        c.Rod(Steel, 0.8f, 0.8f, 0, new(-66, -70, 6), new(Back, -Wheel, 5));
        c.Rod(Steel, 0.8f, 0.8f, 0, new(-33, -70, 6), new(-20, -74, 3));
        using (c.At(-52, -72, 9))
            c.Put(Bag);
    });

    /// <summary>A fat round battery with a bulb at its end; the whole lamp is nothing else. It looks to the right.</summary>
    public static Sculpture Lamp(bool isLit) => new(c =>
    {
        using (c.At(0, 0, 0, roll: 90))
        {
            c.Turned(Glaze(Mustard), "M0 9L7 9L7 -5L0 -5Z", 0.8f);
            c.Turned(Frame, "M0 9.6L7.3 9.6L7.3 5L0 5Z", 0.6f);
            c.Turned(Brass, "M0 12.4L2.4 12.4L2.4 9L0 9Z", 0.3f);
            c.Turned(Steel, "M0 -4L7.4 -4L9.4 -10L8.8 -11L0 -11Z", 0.5f);
            c.Turned(isLit ? new Material(new(255, 222, 140), Grain.None) { Glow = 0.9f } : Glaze(new(176, 186, 176)), "M0 -10L8 -10C7 -13 4 -14 0 -14Z", 0.4f);
        }
        c.Sign(Dark, "electric", new(-1.6f, 0, 6.8f), 7, 0.7f);
    });
}
