using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_14;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level14;

/// <summary>Two keys on their way to their keyholes. Small gates stand in the way, and each opens from a plate with its sign. Whoever is home first bars the other's way.</summary>
public sealed class KeysBoard : PuzzleDesign
{
    private const float Cell = 140;

    private static readonly string[] Rows = ["14..z.", "y#w...", "b3###2", "#a#Ax.", "#B#..."];

    /// <summary>A and B go to a and b. The plate w opens gate 1, and so on.</summary>
    private static readonly WayMap Maze = WayMap.Cells(new(280, 150), Cell, Rows);

    private static readonly (string Sign, SKColor Colour)[] Gates = [("clownfish", new(72, 146, 190)), ("coffee-cup", new(222, 142, 60)), ("round-star", new(226, 190, 74)), ("moon", new(150, 120, 196))];

    private static readonly Material Iron = Material.Iron.Lit(0.3f) with { Gloss = 0.4f }, Square = Material.Steel.Lit(0.2f), Round = Material.Copper.Lit(0.08f);

    internal static Painting Plate { get; } = BoardPlate.Of("keys-board-plate", CatcherLight.Camp, p =>
    {
        p.Plate(new SKRect(60, 30, 1200, 830), Iron, 26, 9);
        var field = new SKRect(Maze.Places[0].X - Cell * 0.58f, 68, Maze.Places[0].X + Cell * 5.58f, 792);
        p.Form(field, new(new(206, 178, 140), Grain.Wood), 6);
        for (var row = 0; row < Rows.Length; row++)
            for (var column = 0; column < Rows[row].Length; column++)
                if (Rows[row][column] == '#')
                {
                    var (x, y) = (280 + column * Cell, 150 + row * Cell);
                    p.Form(new SKRect(x - 62, y - 62, x + 62, y + 62), Iron.Lit(-0.1f), 12);
                    foreach (var (dx, dy) in new[] { (-40, -40), (40, -40), (-40, 40), (40, 40) })
                        p.Ball(x + dx, y + dy, 7, Material.Brass);
                }
        foreach (var (i, (sign, colour)) in Gates.Index())
        {
            var place = Maze.PlaceOf("wxyz"[i]);
            p.Ball(place.X, place.Y, 46, new(colour, Grain.None, Gloss: 0.3f));
            p.Cut(sign, place.X, place.Y, 56, colour.Lit(-0.6f));
        }
        foreach (var hole in "ab")
        {
            var (x, y) = (Maze.PlaceOf(hole).X, Maze.PlaceOf(hole).Y);
            var metal = hole == 'a' ? Square : Round;
            if (hole == 'a')
                p.Form(new SKRect(x - 50, y - 50, x + 50, y + 50), metal, 6);
            else
                p.Ball(x, y, 52, metal);
            using var dark = Paths.Parse(FormattableString.Invariant($"M{x - 9} {y + 30}L{x - 6} {y + 2}A17 17 0 1 1 {x + 6} {y + 2}L{x + 9} {y + 30}Z"));
            p.Fill(dark, new(34, 28, 46));
        }
    });

    protected override void Arrange()
    {
        var board = Field.Add<GridSys>();
        (board.Marker, board.AudioManager, board.WinSound, board.FindsItsWay, board.MoveSeconds) =
            (LevelManager_14.KeysBoardSolved, Audio(InterfaceSounds.BrassLatch), Use(HouseSounds.LockOpens), true, 0.13f);
        Put(Plate);
        Nodes(Maze, Cell, Light);
        foreach (var (plate, gate) in new[] { ('w', '1'), ('x', '2'), ('y', '3'), ('z', '4') })
        {
            var bars = Spot($"gate {gate}", Maze.PlaceOf(gate)).Add<Gate>();
            (bars.Plate, bars.Node, bars.Bars) = (Maze.Find(plate), Maze.Find(gate), Put("bars", Bars(gate - '1'), new(50, 50), on: bars.Object));
        }
        foreach (var key in "AB")
        {
            var walker = Put($"key {key}", Key(key == 'A'), Maze.PlaceOf(key), takesHits: true).Object.Add<Walker>();
            (walker.Home, walker.Answer) = (Maze.Find(key), Maze.Find(char.ToLowerInvariant(key)));
            Glows(walker, HaloPainting);
        }
    }

    private static readonly Painting Light = Cutout.Piece("keys-board-light", 80, 80, p => p.Later(q => q.Glow(40, 40, 38, new(255, 214, 120), 0.7f)), brightness: 1);

    /// <summary>Four bars, and the sign of the plate that opens them.</summary>
    private static Painting Bars(int gate) => Cutout.Piece($"keys-board-gate-{gate}", 132, 132, p =>
    {
        for (var i = 0; i < 4; i++)
            p.Form(new SKRect(17 + i * 28, 8, 31 + i * 28, 124), Iron.Lit(0.1f), 5, upright: true);
        foreach (var y in new[] { 14f, 106 })
            p.Form(new SKRect(8, y, 124, y + 13), Iron.Lit(0.2f), 4);
        var (sign, colour) = Gates[gate];
        p.Ball(66, 66, 35, new(colour, Grain.None, Gloss: 0.3f));
        p.Cut(sign, 66, 66, 44, colour.Lit(-0.6f));
    }, brightness: 1);

    /// <summary>Its bow has the shape and the colour of its keyhole.</summary>
    private static Painting Key(bool isSquare) => Cutout.Piece(isSquare ? "keys-board-steel-key" : "keys-board-copper-key", 110, 110, p =>
    {
        var metal = isSquare ? Square : Round;
        p.Form(new SKRect(49, 50, 61, 102), metal, 5, upright: true);
        p.Form(new SKRect(58, 80, 80, 88), metal, 3);
        p.Form(new SKRect(58, 93, 76, 101), metal, 3);
        if (isSquare)
            p.Form(new SKRect(28, 8, 82, 58), metal, 6);
        else
            p.Ball(55, 34, 28, metal);
        p.Ball(55, isSquare ? 33 : 34, 11, new(new(60, 46, 58), Grain.None));
    }, brightness: 1);
}
