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
        p.Form($"M{house.Left - 14} 104L130 22L900 22L{house.Right + 14} 104Z",
            new(new(96, 120, 132), Grain.Metal, 1, 0.3f, 0.2f), 7, 10);
        p.Plate(house, HotelMaterials.PaleMarble, 12, 9);
        for (var row = 0; row < House.Length; row++)
            for (var column = 0; column < House[row].Length; column++)
                if (House[row][column] == '#')
                {
                    var room = Paths.Rect(Shafts.Places[0].X + (column - 0.5f) * Cell,
                        Shafts.Places[0].Y + (row - 0.5f) * Cell, Cell, Cell);
                    SKColor[] papers = [new(214, 132, 120), new(126, 170, 160), new(222, 184, 116), new(160, 136, 180)];
                    p.Shape(room, Material.Wallpaper.Of(papers[(House[row].LastIndexOf('.', column) + row * 3 + 1) % 4]), depth: 0.3f);
                    p.Fill(new SKRect(room.Left, room.Bottom - 9, room.Right, room.Bottom), HotelMaterials.Cherry.Color);
                }
        p.Corridors(Shafts, Material.Steel.Of(new(72, 70, 86)), 74);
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
        p.Plate(new SKRect(1012, 300, 1252, 540), HotelMaterials.Mahogany, 110, 7);
    });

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
            p.Form(new SKRect(25, 23, 95, 95), Material.Brass.Lit(0.2f), 9);
            p.Fill(new SKRect(33, 31, 87, 87), new(96, 60, 46), 4);
            p.Put(HotelItems.File, 60, 86, 53, Footing.Hanging);
        }, brightness: 1), Shafts.PlaceOf('S'), takesHits: true).Object.Add<Walker>();
        (car.Home, car.Answer) = (Shafts.Find('S'), Shafts.Find('K'));
        Steering(new(1132, 420), 72);
    }
}
