/*
 * Sets up the puzzle in which the car is steered through the shafts of a house shown in section.
 * House is the one plan behind it: Shafts turns it into places to travel between, Plate cuts and
 * papers the rooms from it, and Arrange sets the car on S with K as its answer. Picture and paths
 * both measure from Shafts, which keeps them aligned.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_4;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level04;

/// <summary>The hotel cut open like a doll's house. The dumb waiter goes through its shafts, past other people's
/// afternoons.</summary>
public sealed class HatchBoard : PuzzleDesign
{
    private const float Cell = 84;

    /// <summary>
    /// # is a room, the rest is shaft. From S the way goes left to column 8, down to row 2, right
    /// to 10, down to row 6, left to 8, up to row 4, left to 6, up to row 2, left to 4, down to row
    /// 4, left to 2, down to row 6 and left to K. Other branches are dead ends, so closing a cell
    /// on this route cuts K off.
    /// </summary>
    private static readonly string[] House =
    [
        "...#......S",
        "##.#####.##",
        "...#...#...",
        ".###.#.###.",
        ".#...#...#.",
        ".#.#####.#.",
        "K..#.......",
    ];

    /// <summary>
    /// Has to follow House, which it reads during static initialisation.
    /// </summary>
    private static readonly WayMap Shafts = WayMap.Cells(new(96, 172), Cell, House);

    /// <summary>One large thing for each room between the shafts: what is seen, and where, in cells.</summary>
    private static readonly (Sculpture Look, float Column, int Row)[] Rooms =
    [
        (Furniture.CuckooClock.Body, 3, 0), (Furniture.Sofa, 0.5f, 1), (Finds.Bathtub, 4, 1), (Furniture.Washbasin, 6.2f, 1),
        (Furniture.WritingDesk.Body, 9.5f, 1), (Furniture.KitchenChair, 3, 2), (Furniture.TileStove.Body, 7, 2), (Furniture.Daybed, 2, 3),
        (Furniture.LongClock.Body, 5, 3), (Furniture.Bar, 8, 3), (Furniture.TallMirror, 1, 4), (Finds.TopHat, 5, 4),
        (Furniture.BoxTelephone, 9, 4), (Furniture.Stool, 1, 5), (Furniture.RoundTable, 4, 5), (Furniture.DeckChair, 6.4f, 5),
        (Finds.FishOnWheels, 9, 5), (Finds.Suitcase, 3, 6),
    ];

    private static readonly Painting Plate = BoardPlate.Of("hatch-board-plate", HotelLight.Kitchen, p =>
    {
        var house = new SKRect(30, 96, 1002, 742);
        p.Sculpt((c, plan) =>
        {
            c.Reach = 7;
            var (wall, shaft) = (Makings.White.Lit(0.08f), Makings.Glaze(new(70, 92, 150)) with { Gloss = 0.2f });
            c.Tiles(11, 8, plan.At(630, 430, -5), new(13.4f, 12.4f, 1), (column, row) => Makings.Glaze(new(158, 206, 198)).Lit((column + row * 3) % 4 * 0.03f));
            using (plan.From(c, house.MidX, 100, -1))
                c.Cut(Makings.Glaze(new(216, 84, 66)), "M-50 0L-38 -8L38 -8L50 0Z", 8, 0.8f);
            foreach (var x in new[] { 250f, 760 })
                plan.Slab(c, Makings.Glaze(new(190, 110, 90)), Paths.Rect(x, 10, 56, 70), -1, 4, 0.5f);
            plan.Slab(c, wall, house, -2, 5, 0.9f);
            // Cuts the rooms out of the wall before the second pass papers them, so no cut can
            // take paper away with it.
            for (var row = 0; row < House.Length; row++)
                for (var column = 0; column < House[row].Length; column++)
                    if (House[row][column] == '#')
                        plan.Slab(c, wall, Room(column, row), 1, 12, 0.1f, cut: true);
            plan.Channels(c, shaft, Shafts, 74, 0.6f);
            for (var row = 0; row < House.Length; row++)
                for (var column = 0; column < House[row].Length; column++)
                    if (House[row][column] == '#')
                    {
                        SKColor[] papers = [new(244, 150, 136), new(126, 200, 184), new(250, 204, 120), new(186, 156, 220)];
                        var room = Room(column, row);
                        // LastIndexOf finds the shaft to the left, which is the same for the cells
                        // of one room, so a wide room gets one colour. In row 1, columns 3 to 7
                        // give 2 + 3 + 1, and 6 % 4 picks the third. Without a shaft to the left
                        // it returns -1, and the + 1 keeps the index from going negative.
                        plan.Slab(c, Makings.Glaze(papers[(House[row].LastIndexOf('.', column) + row * 3 + 1) % 4]) with { Gloss = 0.1f }, room, 0.4f, 1.2f, 0.1f);
                        plan.Slab(c, HotelMaterials.Cherry.Lit(0.1f), room with { Top = room.Bottom - 8 }, 0.6f, 4.4f, 0.2f);
                    }
        });
        // Feet stand 0.41 of a cell, about 34, below its middle, on the edge of the floor strip.
        // Something twice as wide as high becomes 36 high in row 0, but in row 1 its 75 is capped
        // at 74.
        foreach (var (look, column, row) in Rooms)
            p.Put(look, Shafts.Places[0].X + column * Cell, Shafts.Places[0].Y + (row + 0.41f) * Cell,
                MathF.Min(74, (column % 1 == 0 && row % 2 == 0 ? 72 : 150) * look.Bounds.Height / look.Bounds.Width));
        var goal = Shafts.PlaceOf('K');
        // An open hatch, lit from the kitchen: nothing that could be taken for the car.
        var hatch = Paths.Rect(goal.X - 34, goal.Y - 34, 68, 68);
        p.Form(hatch.Shrink(-6), Material.Steel, 4);
        p.Blend(hatch, new(255, 214, 130), new(244, 150, 70));
        p.Shining(Paths.Box(hatch), 0.8f);
        p.Cut("cooking-pot", goal.X, goal.Y + 2, 50, new(110, 44, 24));
        p.Later(q => q.Glow(goal.X, goal.Y, 90, new(255, 180, 90), 0.4f));
        // Its middle is (1132, 420), where Arrange puts the steering. Move both together.
        p.Plate(new SKRect(1012, 300, 1252, 540), HotelMaterials.Mahogany, 110, 7);
    });

    /// <summary>
    /// Takes the first place as the middle of the top left cell, so that cell has to remain the
    /// first place.
    /// </summary>
    private static SKRect Room(int column, int row) => SKRect.Create(Shafts.Places[0].X + (column - 0.5f) * Cell, Shafts.Places[0].Y + (row - 0.5f) * Cell, Cell, Cell);

    protected override void Arrange()
    {
        Put(Plate);
        var board = Field.Add<NodeMover>();
        (board.Marker, board.AudioManager, board.WinSound, board.MoveSeconds) =
            (LevelManager_4.HatchBoardSolved, Audio(InterfaceSounds.WoodKnock), Use(HouseSounds.ShipBell), 0.26f);
        Nodes(Shafts, Cell);
        var car = Put("car", Cutout.Piece("hatch-board-car", 120, 120, p =>
        {
            p.Later(q => q.Glow(60, 60, 58, new(255, 214, 130), 0.6f));
            p.Form(new SKRect(25, 23, 95, 95), Makings.Glaze(new(236, 70, 58)), 9);
            p.Fill(new SKRect(33, 31, 87, 87), new(255, 232, 180), 4);
            p.Put(HotelItems.File, 60, 86, 53, Footing.Hanging);
        }, brightness: 1), Shafts.PlaceOf('S'), takesHits: true).Object.Add<Walker>();
        (car.Home, car.Answer) = (Shafts.Find('S'), Shafts.Find('K'));
        Steering(new(1132, 420), 72);
    }
}
