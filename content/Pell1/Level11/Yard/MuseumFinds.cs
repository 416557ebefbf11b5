/*
 * Models the objects that SecondChoice hides in the skip as reusable clay sculptures. Each
 * sculpture is a recipe that draws on a Clay surface: the two batteries share Cell with a
 * different paint, the four wheels share Wheel, and the car and mirror carry their own recipes.
 * Shapes build upwards from y = 0 into negative y, so a sculpture's foot is at its origin.
 * SecondChoice gives them their search names when it fills the heap.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level11;

/// <summary>What is searched for in the skip, of clay and in true size.</summary>
internal static class MuseumFinds
{
    /// <summary>
    /// Static initialisers run in textual order, so these paints are set before any sculpture below
    /// can draw with them.
    /// </summary>
    private static readonly Material
        Amber = Paint(new(236, 166, 58)), Black = Paint(new(50, 46, 60)), Red = Paint(new(190, 50, 44)),
            Cream = Paint(new(240, 228, 204)), Silver = Material.Steel.Lit(0.15f);

    public static Sculpture Battery { get; } = new(c => Cell(c, Amber));

    public static Sculpture SecondBattery { get; } = new(c => Cell(c, Paint(new(92, 158, 160))));

    /// <summary>
    /// The four wheels look alike but are separate objects, because SecondChoice lays each one
    /// under its own search name.
    /// </summary>
    public static Sculpture AntlerWheel { get; } = new(Wheel);

    public static Sculpture BootWheel { get; } = new(Wheel);

    public static Sculpture ClockWheel { get; } = new(Wheel);

    public static Sculpture SledWheel { get; } = new(Wheel);

    /// <summary>A race car that stands on its axles.</summary>
    public static Sculpture CarWithoutWheels { get; } = new(c =>
    {
        c.Ball(Red, new(0, -4.2f, 0), new Vector3(11, 3, 4.6f));
        c.Ball(Red, new(-5, -5.4f, 0), new Vector3(5.4f, 2.8f, 3.6f), join: 2);
        c.Ball(Cream, new(-0.6f, -7.2f, 0), new Vector3(2.5f, 2.6f, 2.4f));           // the driver
        c.Ball(Black, new(1.2f, -7.4f, 1), 0.4f);
        c.Ball(Black, new(1.5f, -7.4f, -0.8f), 0.4f);
        c.Ball(Black, new(-1, -8.4f, 0), new Vector3(2.7f, 1.8f, 2.6f));
        c.Rod(Silver, 0.3f, 0.2f, 0, new(-8.4f, -6, 0), new(-10, -13.6f, 0));          // it listens
        c.Ball(Amber, new(-10, -14, 0), 0.9f);
        foreach (var x in new[] { -6.4f, 6.4f })
            c.Rod(Silver, 0.6f, 0.6f, 0, new(x, -2.4f, -6.2f), new(x, -2.4f, 6.2f));
        c.Ball(Cream, new(3.6f, -4.6f, 3.9f), new Vector3(2.2f, 2, 0.9f));
        c.Rod(Black, 0.34f, 0.3f, 0, new(2.7f, -5.5f, 4.9f), new(4.4f, -5.5f, 4.9f), new(3.5f, -3.6f, 5));
        c.Ball(Cream, new(10.4f, -4.2f, 2), new Vector3(0.8f, 1, 1));
    });

    /// <summary>With a rose on its lid.</summary>
    public static Sculpture PocketMirror { get; } = new(c =>
    {
        using (c.At(0, -5.2f, 0, 0, 90))
        {
            c.Turned(Silver, "M0 -1L4.6 -1L4.6 0.8L0 0.8Z", 0.5f);
            c.Turned(Paint(new(128, 66, 104)), "M0 -1.8L3.7 -1.5L3.7 -1L0 -1Z", 0.1f);
        }
        // Five petals at steps of 72 degrees on a circle of 1.5 around the lid's centre. Petal 0
        // has sine 0 and cosine 1, so it lands at y = -6.7, straight above the centre.
        for (var i = 0; i < 5; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 5);
            c.Ball(Paint(new(232, 128, 136)), new(sin * 1.5f, -5.2f - cos * 1.5f, 1.9f), new Vector3(1.2f, 1.2f, 0.6f));
        }
        c.Ball(Amber, new(0, -5.2f, 2.4f), 0.8f);
        c.Ring(Silver, new(0, -11, 0), 0.9f, 0.35f);
        c.Block(Silver, new(0, -0.2f, 0), new(2.4f, 1, 1.6f), 0.3f);
    });

    private static Material Paint(SKColor color) => new(color, Grain.None, 1, 0, 0.5f);

    /// <summary>
    /// The black base reaches up to -3 while the painted sleeve starts at -2.6, an overlap that
    /// keeps a gap from showing between them.
    /// </summary>
    private static void Cell(Clay c, Material paint)
    {
        c.Turned(Black, "M0 0L2.8 0L2.8 -3L0 -3Z", 0.4f);
        c.Turned(paint, "M0 -2.6L2.9 -2.6L2.9 -9L0 -9Z", 0.4f);
        c.Turned(Silver, "M0 -9L2.3 -9L2.3 -9.6L0 -9.6Z", 0.2f);
        c.Turned(Silver, "M0 -9.6L0.9 -9.6L0.9 -10.6L0 -10.6Z", 0.2f);
        c.Cut(Cream, "M0.9 -8.2L-1.5 -5.4L-0.2 -5.4L-0.9 -3.4L1.5 -6.2L0.2 -6.2Z", 7.4f, 0.1f);
    }

    /// <summary>
    /// Tyre, hub and cap share the centre y = -3.4; move one and the others must follow.
    /// </summary>
    private static void Wheel(Clay c)
    {
        c.Ring(Black, new(0, -3.4f, 0), 2.4f, 1.15f);
        using (c.At(0, -3.4f, 0, 0, 90))
            c.Turned(Amber, "M0 -0.7L1.9 -0.7L1.9 0.7L0 0.7Z", 0.3f);
        c.Ball(Silver, new(0, -3.4f, 0.9f), 0.7f);
    }
}
