/*
 * Models the telephone in two sculptures, a body and a receiver, and a third that lifts the
 * receiver to its place on the body. Up is negative y throughout. The body and the hung receiver
 * share one origin, so they fit only when both are put at the same spot.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level04;

/// <summary>The telephone of room 48: black, heavy, and on its own side.</summary>
internal static class HotelTelephone
{
    public static readonly Material Black = new(new(58, 52, 68), Grain.None, 1, 0, 0.7f);

    /// <summary>Without its receiver.</summary>
    public static Sculpture Body { get; } = new(c =>
    {
        c.Block(Black, new(0, -2.2f, 0), new(27, 4.4f, 21), 1.8f);
        c.Block(Black, new(0, -7, -2), new(19, 12, 14), 3.4f, join: 4);
        c.Block(HotelMaterials.Gold.Lit(-0.1f), new(0, -0.6f, 0), new(28, 1.2f, 22), 0.5f);
        // The dial is shaped flat in this tilted frame, so its holes and number need no slope of
        // their own.
        using (c.At(0, -7, 7, nod: -34))
        {
            using (c.At(0, 0, 0, 0, 90))
            {
                c.Turned(HotelMaterials.Gold, "M0 2L7 2L7 -0.8L0 -0.8Z", 0.4f);
                c.Turned(HotelMaterials.Enamel, "M0 0L6 0L6 -1.2L0 -1.2Z", 0.2f);
            }
            for (var i = 0; i < 10; i++)
            {
                // Ten holes, 0.55 radians apart, run from 0.5 to 5.45 with zero at the top. That
                // leaves a gap of about 1.33 before the first comes round again.
                var (sin, cos) = MathF.SinCos(0.5f + i * 0.55f);
                c.Ball(Dark, new(sin * 4.6f, -cos * 4.6f, 1.1f), new Vector3(0.8f, 0.8f, 0.4f));
            }
            c.Ball(HotelMaterials.Gold, new(0, 0, 1), new Vector3(2.9f, 2.9f, 0.6f));
            HotelItems.FortyEight(c, Dark, new(0.4f, 1.5f, 1.7f), 0.62f);
        }
        // The two prongs of the cradle, mirrored by side. They stand at z -2, the depth at which
        // HungUp puts the receiver.
        foreach (var side in new[] { -1, 1 })
            c.Bend(HotelMaterials.Gold, 0.8f, 0.8f, 0, new(side * 6, -12, -2), new(side * 6, -16, -2), new(side * 8.4f, -17.6f, -2));
    });

    /// <summary>As it lies on something, its cups down.</summary>
    public static Sculpture Receiver { get; } = new(c =>
    {
        c.Bend(Black, 1.7f, 1.7f, 0, new(-11.4f, -3, 0), new(-8, -6.6f, 0), new(0, -7.6f, 0), new(8, -6.6f, 0), new(11.4f, -3, 0));
        foreach (var side in new[] { -1, 1 })
            using (c.At(side * 12, -1, 0, roll: side * -14))
            {
                c.Turned(Black, "M0 1L3.6 1L4 -0.4C3.4 -3 1.8 -4 0 -4Z", 0.5f);
                c.Hoop(HotelMaterials.Gold, 0.4f, 3.7f, 0.4f);
            }
    });

    /// <summary>The receiver where it belongs; it is put together with <see cref="Body"/>.</summary>
    public static Sculpture HungUp { get; } = new(c =>
    {
        // Moves with the prongs of Body: the same z of -2, and a height between their roots at -12
        // and their tips at -17.6.
        using (c.At(0, -12.4f, -2))
            c.Put(Receiver);
    });
}
