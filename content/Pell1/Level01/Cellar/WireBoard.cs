using BrindleCove.Content.Kit;
using Pell_Common.Pell_Level_1.Solving_3;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>The board behind the wire box: four cables, each in a wrong terminal. Beside a terminal stand the colours that it
/// takes; only one of them is left for it in the end.</summary>
public sealed class WireBoard() : WireDesign<Manage>(Plate, Sources)
{
    private const string Red = "red", Blue = "blue", Green = "green", Cyan = "cyan";

    internal static readonly (string Name, SKColor Colour, int Answer)[] Sources =
        [(Red, new(206, 58, 48), 2), (Blue, new(64, 104, 206), 0), (Green, new(72, 160, 84), 3), (Cyan, new(70, 186, 200), 1)];

    private static readonly string[][] Takes = [[Cyan, Blue], [Red, Cyan], [Green, Red], [Green]];

    internal static readonly Painting Plate = BoardPlate.Of("wire-board-plate", Mood.Board,
        WirePaintings.Plate([.. Enumerable.Range(0, Sources.Length).Select(Terminal)], Label));

    private static void Label(Painter p, int number, SKPoint terminal)
    {
        var colours = Takes[number];
        p.Plate(Paths.Rect(BesideTerminals - 34, terminal.Y - 50, 60, 100), new(new(226, 220, 206), Grain.Plaster, 1, 0.2f), 12, 3);
        for (var i = 0; i < colours.Length; i++)
            using (var dot = Paths.Circle(BesideTerminals - 4, terminal.Y + (i - (colours.Length - 1) / 2f) * 42, 16))
            {
                p.Fill(dot, Sources.First(source => source.Name == colours[i]).Colour);
                p.Sink(dot, 2);
            }
    }
}
