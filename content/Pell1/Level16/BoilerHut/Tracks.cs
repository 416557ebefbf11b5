/*
 * Draws the footprints of six animals as plain ink shapes, so that different pictures can show the
 * same tracks. Track moves and scales the painter, then picks a drawing by the animal's number,
 * which is its index in Animals. Most prints are ovals from the local Toes; lines and filled paths
 * do the rest.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level16;

/// <summary>Who leaves what in the snow. The window shows it, and the locker asks for it.</summary>
internal static class Tracks
{
    /// <summary>The animals of the wheels.</summary>
    public static readonly string[] Animals = ["fox", "seagull", "polar-bear", "rabbit", "deer", "juggling-seal"];

    /// <param name="animal">Its number among them.</param>
    public static void Track(this Painter p, int animal, float x, float y, float size, SKColor ink, float turn = 0)
    {
        // The shapes are drawn for a size of 60, so 82 makes them about 1.37 times as big. The
        // painter gets its old position back when the method ends.
        using var there = p.At(x, y, turn, size / 60);
        switch (animal)
        {
            // The numbers follow the order of Animals; whoever reorders the names must reorder the
            // cases too.
            case 0:
                Toes(0, 12, 11, 9);
                foreach (var (left, top) in new[] { (-16f, -4f), (-7, -18), (7, -18), (16, -4) })
                    Toes(left, top, 5, 8);
                break;
            case 1:
                foreach (var toe in new[] { "M0 24L-22 -18", "M0 24L0 -26", "M0 24L22 -18" })
                    using (var line = Paths.Parse(toe))
                        p.Line(line, ink, 7);
                break;
            case 2:
                Toes(0, 12, 24, 14);
                // The toes stand in an arc: i * i * 2 puts the middle one at -11 and the outer
                // ones 8 lower, at -3. Claw tips spread a little wider than the toes, 24.8 against
                // 22.8 at the ends.
                for (var i = -2; i <= 2; i++)
                {
                    Toes(i * 11.4f, -11 + i * i * 2, 5.4f, 7);
                    // Invariant, because a decimal comma from the user's culture would spoil the
                    // path.
                    using var claw = Paths.Parse(FormattableString.Invariant($"M{i * 11.4f - 3} {-21 + i * i * 2}L{i * 12.4f} {-32 + i * i * 2}L{i * 11.4f + 3} {-21 + i * i * 2}Z"));
                    p.Fill(claw, ink);
                }
                break;
            case 3:
                foreach (var side in new[] { -1, 1 })
                {
                    Toes(side * 13, -12, 7, 17);
                    // One print falls at 15 and the other at 25, so this pair is staggered while
                    // the long one is level.
                    Toes(side * 5, 20 + side * 5, 6, 7);
                }
                break;
            case 4:
                foreach (var side in new[] { -1, 1 })
                {
                    using var half = Paths.Parse(FormattableString.Invariant($"M{side * 3} 16C{side * 3} -6 {side * 5} -20 {side * 9} -28C{side * 24} -16 {side * 24} 6 {side * 17} 16Z"));
                    p.Fill(half, ink);
                    Toes(side * 11, 25, 4, 5);
                }
                break;
            // Takes 5, and any number without a case of its own.
            default:
                using (var belly = Paths.Parse("M-9 -30C9 -20 -9 -6 4 4C14 14 -4 22 2 32"))
                    p.Line(belly, ink, 10);
                foreach (var side in new[] { -1, 1 })
                    Toes(side * 21, 0, 4, 10);
                break;
        }

        // Wide and tall are measured from the middle, so the oval is twice as big each way.
        void Toes(float middle, float high, float wide, float tall)
        {
            using var toe = Paths.Oval(new SKRect(middle - wide, high - tall, middle + wide, high + tall));
            p.Fill(toe, ink);
        }
    }
}
