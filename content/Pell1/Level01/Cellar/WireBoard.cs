using BrindleCove.Content.Kit;
using Pell_Common.Pell_Level_1.Solving_3;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>The board behind the wire box: four cables, each in a wrong terminal, and a lamp for each that is right.</summary>
public sealed class WireBoard() : WireDesign<Manage>(Plate, Sources)
{
    internal static readonly (string Name, SKColor Colour, int Answer)[] Sources =
        [("red", new(206, 58, 48), 2), ("blue", new(64, 104, 206), 0), ("green", new(72, 160, 84), 3),
            ("cyan", new(70, 186, 200), 1)];

    internal static readonly Painting Plate = BoardPlate.Of("wire-board-plate", HouseLight.Cellar,
        WirePaintings.Plate([.. Enumerable.Range(0, Sources.Length).Select(Terminal)],
            (p, _, terminal) => WirePaintings.Lamp(p, terminal, BesideTerminals)));

    protected override void Beside(int terminal, float y) =>
        Board.Lights.Add(Put($"lamp {terminal}", WirePaintings.Light, new(BesideTerminals, y)));
}
