using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level13;

// The clock, its hours, and what it wears.
internal static partial class MixingFurniture
{
    /// <summary>The middle of the clock's face, and how far from it the hours lie.</summary>
    public const float ClockMiddle = -49, HourRing = 18.6f;

    /// <summary>The laboratory's clock without its hours.</summary>
    public static Sculpture ClockCase { get; } = new(c =>
    {
        c.Block(Wood!.Lit(-0.05f), new(0, -15, -3), new(34, 30, 12), 3);
        c.Block(Wood.Lit(-0.4f), new(0, -14, 0), new(25, 22, 12), 1.4f, cut: true);
        c.Block(Wood.Lit(-0.5f), new(0, -14, -5.4f), new(25, 22, 0.8f), 0.2f);
        c.Rod(Brass, 0.8f, 0.8f, 0, new(0, -30, -3), new(0, -12, -3));
        c.Ball(Brass.Lit(0.08f), new(0, -10, -3), new Vector3(5, 5, 1.4f));
        using (c.At(0, ClockMiddle, 0, 0, 90))
            c.Turned(Brass.Lit(-0.04f), "M0 7L24 7L27 3L27 -4L24.6 -6L24.6 -3L0 -3Z", 0.8f);
    });

    /// <summary>It says six, and means it. Its small door is open.</summary>
    public static Sculpture ClockAtSix { get; } = new(c =>
    {
        c.Hours(Enumerable.Range(0, 12).Select(i => i == 0 ? 12 : i));
        c.Hands(0.5f, 0);
        using var door = c.At(-13, -14, 4, -104);
        c.ClockDoor();
    });

    /// <summary>As it was found: shut, and all at sixes and sevens.</summary>
    public static Sculpture ClockMuddled { get; } = new(c =>
    {
        using (c.At(-13, -14, 4))
            c.ClockDoor();
        c.Hours(HoursBoard.Start);
    });

    public static Sculpture ClockHands { get; } = new(c => c.Hands(0.36f, 0.62f));

    /// <summary>Hung at its left edge.</summary>
    private static void ClockDoor(this Clay c)
    {
        c.Block(Wood.Lit(0.1f), new(13, 0, 0), new(27, 24, 1.8f), 0.8f);
        c.Ring(Brass, new(13, 1, 1), 7, 1);
        c.Ball(new(new(52, 70, 84), Grain.None, 1, 0, 1), new(13, 1, 0.6f), new Vector3(6.6f, 6.6f, 0.7f));
        c.Ball(Brass, new(24, 0, 1.6f), 1.3f);
    }

    /// <summary>A white face with an hour at each of its twelve places, clockwise from the top.</summary>
    private static void Hours(this Clay c, IEnumerable<int> hours)
    {
        using var middle = c.At(0, ClockMiddle, 3);
        using (c.At(0, 0, 0, 0, 90))
            c.Turned(Enamel.Lit(-0.08f), "M0 0.5L23.4 0.5L23.4 -1L0 -1Z", 0.4f);
        foreach (var (place, hour) in hours.Index())
        {
            var (sin, cos) = MathF.SinCos(place * MathF.Tau / 12);
            using (c.At(sin * HourRing, -cos * HourRing, 1.2f))
                c.Hour(hour);
        }
    }

    /// <summary>One hour, which can be moved.</summary>
    public static void Hour(this Clay c, int hour)
    {
        c.Ball(hour % 3 == 0 ? Glaze(LabThings.Raspberry) : Teal.Lit(0.06f), default, new Vector3(4.5f, 4.5f, 1));
        c.Ring(Brass.Lit(0.06f), new(0, 0, 0.2f), 4.4f, 0.6f);
        var size = hour > 9 ? 4.6f : 5.6f;
        c.Raise(Enamel, $"{hour}", new(0, size * 0.36f, 1), size);
    }

    /// <summary>Two arrows that go round each other.</summary>
    public static void Swap(this Clay c, Vector3 at, float size)
    {
        foreach (var turn in new[] { 0, 180 })
            using (c.At(at.X, at.Y, at.Z, roll: turn, scale: size))
            {
                c.Bend(Dark, 0.13f, 0.13f, 0, new(-0.8f, -0.2f, 0), new(-0.4f, -0.62f, 0), new(0.2f, -0.66f, 0), new(0.6f, -0.4f, 0));
                c.Cut(Dark, "M0.3 -0.24L0.9 -0.72L0.94 0Z", 0.16f, 0.03f);
            }
    }

    private static void Hands(this Clay c, float hour, float minute)
    {
        using var middle = c.At(0, ClockMiddle, 6);
        foreach (var (turn, length, wide) in new[] { (hour, 9.6f, 1.3f), (minute, 14.4f, 0.9f) })
            using (c.At(0, 0, wide, roll: turn * 360))
            {
                c.Rod(Dark, wide, wide * 0.6f, 0, new(0, 2.4f, 0), new(0, -length, 0));
                c.Ring(Dark, new(0, -length - 1.4f, 0), 1.4f, wide * 0.5f);
            }
        c.Ball(Brass, new(0, 0, 1.6f), 1.9f);
    }

    /// <summary>Knitted for a teapot, and worn by the clock.</summary>
    public static Sculpture Cosy { get; } = new(c =>
    {
        Material[] wool = [.. new SKColor[] { new(226, 84, 110), new(240, 206, 120), new(74, 156, 156), new(238, 226, 206) }.Select(colour => new Material(colour, Grain.Cloth, 1.6f, 1.4f))];
        for (var row = 0; row < 16; row++)
        {
            var wide = 29 * MathF.Sqrt(1 - MathF.Pow(row / 16f, 4.4f));
            c.Rod(wool[row / 2 % 4], 4.4f, 4.4f, row == 0 ? 0 : 1.1f, new(-wide, -4 - row * 3.5f, 0), new(0, -4 - row * 3.5f, 5), new(wide, -4 - row * 3.5f, 0));
        }
        foreach (var side in new[] { -1, 1 })                   // the slits for handle and spout
            c.Bend(Dark, 0.9f, 0.9f, 0, new(side * 25, -14, 4.4f), new(side * 24, -24, 5), new(side * 23, -34, 4.4f));
        for (var i = 0; i < 22; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            var up = 1 - i / 11f;
            var far = MathF.Sqrt(1 - up * up) * 5;
            c.Ball(wool[i % 4], new(sin * far, -66 - up * 5, cos * far), 2.5f, join: i == 0 ? 0 : 0.3f);
        }
    });
}
