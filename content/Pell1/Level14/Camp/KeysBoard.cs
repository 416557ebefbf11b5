using System.Numerics;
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

    /// <summary>What stands on each plate and on its gate, and the bowl that it lies in.</summary>
    private static readonly (string Sign, SKColor? Paint, SKColor Bowl)[] Gates =
        [("clownfish", null, new(46, 132, 188)), ("coffee-cup", new(250, 238, 212), new(206, 84, 50)), ("round-star", new(255, 208, 70), new(58, 138, 92)), ("moon", new(255, 232, 160), new(132, 92, 186))];

    private static readonly Material Iron = Makings.Glaze(new(92, 122, 142)) with { Gloss = 0.2f }, Tile = new(new(98, 80, 132), Grain.Stone, 1, 0.3f),
        Square = Makings.Glaze(new(198, 212, 226)), Round = Makings.Glaze(new(212, 96, 46));

    /// <summary>The lid of the strongbox, which lies in its straw.</summary>
    internal static Painting Plate { get; } = BoardPlate.Of("keys-board-plate", CatcherLight.Camp, p =>
    {
        p.BlurredAround(CatchersCamp.Ground, 314, 738);
        p.Sculpt((c, plan) =>
        {
            for (var i = 0; i < 90; i++)
            {
                var (x, y) = (i % 2 == 0 ? i * 7 % 80 : 1260 - i * 7 % 80, i * 10.4f - 30);
                plan.Bend(c, CampFurniture.Hay.Lit(i % 4 * 0.1f + 0.1f), 9, (x - 90, y, -5 + i % 4), (x, y + i * 13 % 60 - 30, -2 + i % 4), (x + 90, y + i * 29 % 110 - 55, -5 + i % 3));
            }
            plan.Slab(c, Iron, new(64, 22, 1196, 838), -3, 4, 2);
            foreach (var place in Maze.Places)
                plan.Slab(c, Iron.Lit(-0.3f), Around(place, 71), 0.6f, 9, 0.4f, cut: true);
            foreach (var (i, place) in Maze.Places.Index())
                plan.Slab(c, Tile.Lit(i * 5 % 4 * 0.05f - 0.08f), Around(place, 68), 0, 1.4f, 0.6f);
            foreach (var x in new[] { 130f, 1130 })
            {
                plan.Slab(c, Makings.Brass, new(x - 36, 14, x + 36, 846), -2, 5.2f, 0.9f);
                foreach (var y in new[] { 90f, 260, 430, 600, 770 })
                    plan.Disc(c, Makings.Brass.Lit(0.12f), x, y, 14, 5, 6.6f, 0.6f);
            }
            for (var row = 0; row < Rows.Length; row++)
                for (var column = 0; column < Rows[row].Length; column++)
                    if (Rows[row][column] == '#')
                        plan.Disc(c, Makings.Brass.Lit(0.1f), 280 + column * Cell, 150 + row * Cell, 24, 3.6f, 5, 0.7f);
            foreach (var (i, gate) in Gates.Index())
            {
                var place = Maze.PlaceOf("wxyz"[i]);
                plan.Disc(c, Makings.Brass.Lit(0.08f), place.X, place.Y, 54, 0.4f, 1.6f, 0.4f);
                Sign(c, plan, gate, place.X, place.Y, 46, 1.6f);
            }
            foreach (var hole in "ab")
            {
                var (x, y) = (Maze.PlaceOf(hole).X, Maze.PlaceOf(hole).Y);
                if (hole == 'a')
                    plan.Slab(c, Square, new(x - 52, y - 52, x + 52, y + 52), 0, 2.6f, 0.8f);
                else
                    plan.Disc(c, Round, x, y, 54, 0, 2.6f, 0.8f);
                plan.Disc(c, Makings.Dark, x, y - 9, 15, 1, 3.8f, 0.2f);
                plan.Slab(c, Makings.Dark, new(x - 8, y - 8, x + 8, y + 30), 1, 3.8f, 0.3f);
            }
        });
    });

    private static SKRect Around(SKPoint place, float half) => new(place.X - half, place.Y - half, place.X + half, place.Y + half);

    private static void Sign(Clay c, Elevation plan, (string Sign, SKColor? Paint, SKColor Bowl) gate, float x, float y, float radius, float z)
    {
        plan.Bowl(c, Makings.Glaze(gate.Bowl), x, y, radius, z);
        c.Emblem(gate.Sign, plan.At(x, y, z + radius * 0.016f), radius * 0.13f, gate.Paint);
    }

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
        using (var bars = Paths.Box(new SKRect(14, 14, 118, 118), 8))
            p.Shadow(bars, 6, 0.4f);
        p.Sculpt(66, 66, (c, plan) =>
        {
            for (var i = 0; i < 4; i++)
                c.Rod(Bar, 0.75f, 0.75f, 0, new(i * 2.8f - 4.2f, -5.8f, 0), new(i * 2.8f - 4.2f, 5.8f, 0));
            foreach (var y in new[] { -4.6f, 4.6f })
                c.Rod(Bar.Lit(0.14f), 0.7f, 0.7f, 0, new(-5.6f, y, 1), new(5.6f, y, 1));
            Sign(c, plan, Gates[gate], 0, 0, 38, 0.8f);
        });
    }, brightness: 1);

    private static readonly Material Bar = Makings.Glaze(new(176, 186, 204));

    /// <summary>Its bow has the shape and the colour of its keyhole.</summary>
    private static Painting Key(bool isSquare) => Cutout.Piece(isSquare ? "keys-board-steel-key" : "keys-board-copper-key", 110, 110, p =>
    {
        var metal = isSquare ? Square : Round;
        p.Sculpt(55, 55, (c, plan) =>
        {
            c.Rod(metal, 0.85f, 0.8f, 0, new(0, -1, 0), new(0, 4.5f, 0));
            c.Block(metal, new(1.5f, 2, 0), new(2.4f, 1, 1.2f), 0.3f);
            c.Block(metal, new(1.3f, 4, 0), new(2, 1, 1.2f), 0.3f);
            if (isSquare)
                c.Block(metal, new(0, -2.4f, 0), new(5.2f, 5, 1.8f), 0.6f);
            else
                using (c.At(0, -2.3f, 0, nod: 90))
                    c.Turned(metal, "M0 0.9L2.6 0.9L2.6 -0.9L0 -0.9Z", 0.4f);
            c.Ball(Makings.Dark, new(0, -2.6f, 0.8f), new Vector3(1.1f, 1.1f, 0.6f));
        });
    }, brightness: 1);
}
