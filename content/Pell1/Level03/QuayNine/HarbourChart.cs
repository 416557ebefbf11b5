using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

/// <summary>The ways through the harbour, from the open sea to Quay 9. Currents lead one way only.</summary>
internal static class HarbourChart
{
    /// <summary>Where the steamer starts, and where she wants to go.</summary>
    public const char OpenSea = 's', Quay = 'q';

    public static WayMap Ways { get; } = new(new(180, 100), across: 150, down: 130, """
        s   o - o   o   o   o - o
        |   |   |   |   |   |   |
        o   o < o - o - o - o - o
        |   |       |           |
        o   o < o - o - o - o - o
        |   |   |   ^           |
        o   o   o   o - o - o > o
        |   |   |   |       |   |
        o - o < o - o < o - o   o
        |       |   |   |
        o < o - o   o   o - o - q
        """);

    /// <summary>How the way begins.</summary>
    private static readonly int[] PencilWay = [0, 7, 14, 21, 28, 29, 22, 15, 8, 1];

    /// <summary>Water lanes, with white waves where a current runs.</summary>
    public static void Lanes(Painter p)
    {
        var ways = Ways.Ways.ToHashSet();
        foreach (var (from, to) in ways)
            if (from < to || !ways.Contains((to, from)))
                p.Line(Ways.Places[from].X, Ways.Places[from].Y, Ways.Places[to].X, Ways.Places[to].Y, new(96, 150, 216), 30);
        foreach (var (from, to) in ways.Where(way => !ways.Contains((way.To, way.From))))
            Current(p, Ways.Places[from], Ways.Places[to]);
        foreach (var place in Ways.Places)
            p.Fill(Paths.Circle(place.X, place.Y, 21), new(120, 174, 232));
    }

    /// <summary>The beginning of the way, as somebody once drew it.</summary>
    public static void Pencil(Painter p)
    {
        using var line = Paths.Make(b =>
        {
            b.MoveTo(Ways.Places[PencilWay[0]]);
            foreach (var node in PencilWay[1..])
                b.LineTo(Ways.Places[node].X + node % 3 * 3 - 3, Ways.Places[node].Y + node % 2 * 4 - 2);
        });
        p.Line(line, new SKColor(250, 240, 214).Fade(0.9f), 7);
    }

    private static void Current(Painter p, SKPoint from, SKPoint to)
    {
        var turn = MathF.Atan2(to.Y - from.Y, to.X - from.X) * 180 / MathF.PI;
        using var place = p.At((from.X + to.X) / 2, (from.Y + to.Y) / 2, turn);
        foreach (var x in new[] { -26f, 2, 30 })
            p.Line(Paths.Parse("M-12 -15C2 -12 6 -4 7 0C6 4 2 12 -12 15", x, 0), new(244, 250, 255), 7);
    }
}
