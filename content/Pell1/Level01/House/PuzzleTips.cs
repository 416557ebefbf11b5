/*
 * Draws the tip pages of the ring lock, the picture tiles and the lamp case by copying the
 * puzzles' own paintings in small and marking them in red. Each page is set once through
 * TipPages.Page. Places, radii and links come mostly from the puzzle classes, so the marks follow
 * the boards when those change; the helpers below centre, ring, number and point.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>What the tips of the three puzzles show: the boards themselves in small, with Velmira's red pencil on them.</summary>
internal static class PuzzleTips
{
    private const float MiddleX = 410, MiddleY = 226;

    public static Painting Flaps { get; } = TipPages.Page("rings-flaps", p =>
    {
        using var place = p.At(MiddleX, MiddleY, scale: 0.47f);
        p.Copy(RingLockPaintings.Door, -430, -430, 1);
        for (var i = 0; i < 3; i++)
            Lay(p, RingLockPaintings.Ring(i), 0, 0);
        Lay(p, RingLockPaintings.Key, 0, 0);
        for (var i = 0; i < 3; i++)
        {
            // The flap sits at 30 degrees on its track and is turned by as much; its number stands
            // further round at 58 degrees, clear of it.
            var pivot = OnTrack(i, 30);
            using (p.At(pivot.X, pivot.Y, 30))
                Lay(p, RingLockPaintings.Flap, 0, 0);
            Number(p, i + 1, OnTrack(i, 58), 34);
        }
        using var ring = Paths.Circle(OnTrack(0, 30).X, OnTrack(0, 30).Y, 66);
        p.Line(ring, TipPages.Red, 11);
    });

    public static Painting RingSteps { get; } = TipPages.Page("rings-steps", p =>
    {
        // Written out here and not read from RingLock, so a change to the lock doesn't reach these
        // counts.
        var turns = new[] { 2, 2, 1 };
        for (var i = 0; i < turns.Length; i++)
        {
            // Columns stand at 120, 315 and 510, with an arrow 98 to the right of each; the last
            // arrow, at 608, leads to the key, which is cut off at 640.
            var x = 120 + i * 195f;
            p.Print("game-icons:clockwise-rotation", x, 126, 128, TipPages.Red);
            Lay(p, RingLockPaintings.Flap, x, 126, 0.62f);
            using var ring = Paths.Circle(x, 306, 62);
            // The wider ink stroke goes first, so that 3 of it shows on both sides of the colour.
            p.Line(ring, TipPages.Ink, 30);
            p.Line(ring, RingLockPaintings.Stones[i].Color, 24);
            p.Text($"{turns[i]}×", x + 3, 326, 58, TipPages.Ink);
            Arrow(p, x + 98, 226, 0);
        }
        using (p.Inside(new SKRect(640, 24, 790, 330)))
            Lay(p, RingLockPaintings.Key, 705, 190);
        Arrow(p, 705, 330, 90);
    });

    public static Painting UpperRow { get; } = TipPages.Page("tiles-upper-row", p =>
    {
        Harbour(p);
        using var row = Paths.Box(Paths.Rect(MiddleX - 206, MiddleY - 206, 412, 142), 10);
        p.Line(row, TipPages.Red, 7);
    });

    public static Painting WholeHarbour { get; } = TipPages.Page("tiles-harbour", p =>
    {
        Harbour(p);
        // Covers the lower right tile, from 68 to 202 off the middle. The lines come after it, at
        // -67 and 68, and so stay visible around the gap.
        p.Fill(Paths.Rect(MiddleX + 68, MiddleY + 68, 134, 134), Material.Walnut.Color.Lit(-0.6f));
        for (var line = 1; line < 3; line++)
        {
            p.Line(MiddleX - 202, MiddleY - 202 + line * 135, MiddleX + 202, MiddleY - 202 + line * 135, TipPages.Ink, 4);
            p.Line(MiddleX - 202 + line * 135, MiddleY - 202, MiddleX - 202 + line * 135, MiddleY + 202, TipPages.Ink, 4);
        }
    });

    public static Painting OneSwitch { get; } = TipPages.Page("lamps-one-switch", p => Case(p, () =>
    {
        const int Shown = 1;
        var from = LampCase.OnRing(Shown, LampCase.SwitchRadius);
        Ring(p, from, 56);
        // Reads the lamps from the puzzle's own table, so the rings agree with what is listed for
        // that switch.
        foreach (var lamp in LampCase.Lamps[Shown])
            Ring(p, LampCase.OnRing(lamp, LampCase.LampRadius), 62);
    }));

    public static Painting FourSwitches { get; } = TipPages.Page("lamps-four-switches", p => Case(p, () =>
    {
        for (var i = 1; i <= 4; i++)
            Ring(p, LampCase.OnRing(i, LampCase.SwitchRadius), 56);
    }));

    private static void Case(Painter p, Action marks)
    {
        // Shifts the plate so that its point (630, 427) falls on the middle of the page: 107.6 +
        // 630 × 0.48 = 410. The marks run while this place still holds, and so use the plate's own
        // coordinates.
        using var place = p.At(MiddleX - 630 * 0.48f, MiddleY - 427 * 0.48f, scale: 0.48f);
        p.Copy(LampCase.Plate, 0, 0, 1);
        for (var i = 0; i < 6; i++)
            Lay(p, LampCasePaintings.Switch(i), LampCase.OnRing(i, LampCase.SwitchRadius).X,
                LampCase.OnRing(i, LampCase.SwitchRadius).Y);
        marks();
    }

    private static void Harbour(Painter p)
    {
        p.Shadow(Paths.Rect(MiddleX - 204, MiddleY - 204, 408, 408), 5);
        Lay(p, PictureTilesPaintings.Whole, MiddleX, MiddleY, 0.6f);
    }

    private static void Lay(Painter p, Painting painting, float x, float y, float scale = 1) =>
        p.Copy(painting, x - painting.Width * scale / 2, y - painting.Height * scale / 2, scale);

    private static void Ring(Painter p, SKPoint middle, float radius)
    {
        using var ring = Paths.Circle(middle.X, middle.Y, radius);
        p.Line(ring, TipPages.Red, 12);
    }

    private static void Number(Painter p, int number, SKPoint place, float radius)
    {
        using var disc = Paths.Circle(place.X, place.Y, radius);
        p.Fill(disc, Material.Parchment.Color);
        p.Line(disc, TipPages.Red, 7);
        p.Text($"{number}", place.X, place.Y + 18, 50, TipPages.Red);
    }

    private static void Arrow(Painter p, float x, float y, float turn)
    {
        using var place = p.At(x, y, turn);
        using var head = Paths.Polygon(new(16, 0), new(-12, -16), new(-12, 16));
        p.Fill(head, TipPages.Red);
    }

    /// <summary>
    /// Half a gap off the ring's own step: Outer + Gap / 2 for ring 0, Outer - Gap / 2 for ring 1.
    /// It is measured from (0, 0), so the caller must have moved the painter to the lock's middle.
    /// </summary>
    private static SKPoint OnTrack(int ring, float degrees) =>
        Marbles.At(default(SKPoint), RingLock.Outer - RingLock.Gap * (ring - 0.5f), degrees);
}
