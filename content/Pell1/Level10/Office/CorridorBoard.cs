using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Pell1.Common;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_10;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level10;

public sealed partial class Level10Scene
{
    /// <summary>The plan of the corridor on a screen, and the film behind it.</summary>
    private (Puzzle Plan, Thing Screen, Thing Film) OnScreen(int puzzle, int sequence, ZoomShot view, Painting behind, SKRectI glass,
        Painting plan, Painting play, string marker)
    {
        var watch = StepsIn(sequence, view);
        var screen = view.Part(plan).Hidden();
        var film = view.Part(play).Hidden();
        var pieces = new CorridorBoard();
        var corridor = Puzzle(puzzle, screen, behind, pieces).Tips("Pell_L10_Hint_Plan", "Pell_L10_Hint_Plan_2");
        corridor.Says(corridor.Manager.OnPuzzleOpened, Play("Plan"));
        pieces.Board.Marker = marker;
        corridor.Solved.Calls(script.BG3_PuzzleComplete);
        var far = CorridorBoard.FromAfar(glass);
        new Place(this, screen.Object, view).FromAfar(far.Left - plan.Place.X, far.Top - plan.Place.Y, far.Width, corridor);
        var start = watch.Click(film).Sounds(InterfaceSounds.SwitchUp);
        start.Started.Calls(script.ShowTaskTwoCompleted).Calls(script.BG3_StartCutsceneSaveData);
        start.Completed.Calls(Hub.ZoomShotManager!.CloseAllZoomShots).Calls(script.BG3_CutsceneStarted);
        return (corridor, screen, film);
    }
}

/// <summary>The plan of the corridor in loose pieces. Somebody with a hat walks as far as it leads: from the door to the cellar
/// stairs.</summary>
public sealed class CorridorBoard : PuzzleDesign
{
    private const int Size = 184;

    private static readonly Material Walls = ClayPlates.Matt(new(252, 236, 196)), Carpet = new(new(214, 62, 60), Grain.Cloth, 0.5f, 0.4f), Floor = new(new(196, 132, 78), Grain.Wood, 0.8f, 0.4f);

    private static readonly SKColor[] Blankets = [new(70, 142, 168), new(226, 150, 62), new(120, 164, 96), new(150, 104, 168), new(222, 112, 108)];

    private static readonly WayMap Grid = WayMap.Cells(new(354, 232), Size, "oooo", "oooo", "oooo");

    /// <summary>Which sides each piece opens, where it lies at first, and where in the solution.</summary>
    private static readonly (Compass One, Compass Other, int Home, int Answer)[] Pieces =
    [
        (Compass.West, Compass.East, 0, 0), (Compass.West, Compass.South, 1, 2), (Compass.West, Compass.East, 2, 11),
        (Compass.North, Compass.West, 3, 6), (Compass.West, Compass.East, 4, 4),
        (Compass.West, Compass.East, 5, 1), (Compass.West, Compass.East, 8, 8), (Compass.East, Compass.South, 9, 5), (Compass.West, Compass.East, 10, 10),
        (Compass.North, Compass.East, 11, 9),
    ];

    /// <summary>Where the whole board would lie if a smaller screen showed it.</summary>
    internal static SKRectI FromAfar(SKRect glass)
    {
        var scale = MathF.Min(glass.Width / 1068, glass.Height / 708);
        return SKRectI.Round(Paths.Rect(glass.MidX - CloseUp.Width / 2f * scale, glass.MidY - CloseUp.Height / 2f * scale, CloseUp.Width * scale, CloseUp.Height * scale));
    }

    /// <summary>Without its pieces: the house with its roof off, as if somebody played with it.</summary>
    internal static readonly Painting Plate = BoardPlate.Of("corridor-board-plate", PensionLight.Office, p =>
    {
        p.Sculpt((c, plan) =>
        {
            plan.Tray(c, ClayPlates.Matt(new(222, 160, 66)), Paths.Rect(60, 40, 1140, 780), 38, ClayPlates.Matt(new(40, 84, 142)));
            foreach (var (row, y) in new[] { 92f, 112, 708, 732, 756 }.Index())              // what is left of the roof
                for (var i = 0; i < 22; i++)
                    plan.Disc(c, ClayPlates.Matt(new SKColor(70, 132, 196).Lit((i * 5 + row * 3) % 4 * 0.05f - 0.1f)), 118 + i * 48 + row % 2 * 16, y, 26, 1.4f + row * 0.12f, 2.4f + row * 0.16f, 0.4f);
            foreach (var place in Grid.Places)
            {
                plan.Slab(c, ClayPlates.Matt(new(28, 56, 108)), Paths.Rect(place.X - 87, place.Y - 87, 174, 174), 1, 2.1f, 0.3f);
                for (var i = 0; i < 5; i++)
                    plan.Slab(c, Floor.Lit(i % 2 * 0.08f - 0.42f), Paths.Rect(place.X - 80, place.Y - 79 + i * 32, 160, 30), 1.4f, 2.4f, 0.3f);
            }
            foreach (var x in new[] { Start.X, End.X })
                foreach (var y in Enumerable.Range(0, 3).Select(row => Grid.Places[row * 4].Y))
                {
                    plan.Slab(c, Walls, Paths.Rect(x - 66, y - 84, 132, 168), 1, 2.8f, 0.7f);
                    if (new SKPoint(x, y) is var place && place != Start && place != End)
                        plan.Slab(c, Floor.Lit(0.14f), Paths.Rect(x - 54, y - 72, 108, 144), 2, 9, 0.6f, cut: true);
                }
            // A door with its knob, and stairs that go down.
            plan.Slab(c, Material.Oak.Of(new(206, 122, 66)), Paths.Rect(Start.X - 38, Start.Y - 60, 76, 122), 2, 3.6f, 0.5f);
            foreach (var y in new[] { -30f, 28 })
                plan.Slab(c, Material.Oak.Of(new(226, 148, 88)), Paths.Rect(Start.X - 25, Start.Y + y - 20, 50, 40), 3, 4, 0.3f);
            c.Ball(Material.Brass.Lit(0.2f), plan.At(Start.X + 26, Start.Y + 2, 4), 0.7f);
            for (var i = 0; i < 5; i++)
                plan.Slab(c, Material.Oak.Of(new SKColor(226, 148, 88).Lit(-i * 0.12f)), new(End.X - 50 + i * 20, End.Y - 54 + i * 22, End.X - 29 + i * 20, End.Y + 58), 2, 4.4f - i * 0.3f, 0.3f);
        });
        // Where nobody walks stands what belongs to a pension.
        p.Fit(Finds.DeskBell, Start.X, Start.Y + Size, 74, 0, 40);
        p.Fit(Furniture.UmbrellaBoot, Start.X, Start.Y + Size * 2, 120, 0, 30);
        p.Fit(Furnishings.LaundryCart, End.X, End.Y - Size * 2, 112, -20, 34);
        p.Fit(Finds.Suitcase, End.X, End.Y - Size, 106, 10, 34);
        p.Shining(Paths.Box(Paths.Rect(96, 76, 1068, 708), 20), 0.35f);
    });

    private static readonly Painting Walker =
        Cutout.Piece("corridor-board-hat", 110, 100, p => p.Put(Bowlers.Hat, 55, 76, 46, Footing.Lying), brightness: 1);

    /// <summary>The picked piece can come here.</summary>
    private static readonly Painting Open = Cutout.Piece("corridor-board-open", Size, Size, p =>
    {
        p.Line(Paths.Box(Paths.Rect(22, 22, Size - 44, Size - 44), 12), new(255, 220, 120, 170), 6);
        p.Shining(Paths.Box(Paths.Rect(0, 0, Size, Size)));
    }, brightness: 1);

    private static SKPoint Start => new(176, 232);

    private static SKPoint End => new(1084, 600);

    /// <summary>A part of the corridor, and the rooms beside it: whoever sleeps there has a blanket of his own.</summary>
    private static Painting Piece(int number) => Cutout.Piece($"corridor-board-{number}", Size, Size, p =>
    {
        using (var shadow = Paths.Box(Paths.Rect(14, 16, Size - 26, Size - 26), 12))
            p.Shadow(shadow, 6, 0.6f);
        Compass[] open = [Pieces[number].One, Pieces[number].Other];
        p.Sculpt(Size / 2f, Size / 2f, (c, _) =>
        {
            const float half = (Size - 16) / 20f;
            c.Block(Walls, default, new(half * 2, half * 2, 3), 0.7f);
            foreach (var side in open)
                using (c.At(0, 0, 0, roll: (int)side * 90))
                    c.Block(Floor, new(0, -half / 2 + 1.8f, 1.8f), new(7.2f, half + 3.6f, 2.2f), 0.3f, cut: true);
            for (var side = 0; side < 4; side++)
                using (c.At(0, 0, 0, roll: side * 90))
                {
                    if (!open.Contains((Compass)side))
                        c.Block(Floor.Lit(-0.1f), new(0, -6, 1.8f), new(7.6f, 3.4f, 2.2f), 0.3f, cut: true);
                    c.Block(Floor.Lit(0.1f), new(6, -6, 1.8f), new(3.2f, 3.2f, 2.2f), 0.3f, cut: true);
                }
            foreach (var (material, wide, z) in new[] { (Makings.Glaze(new(246, 192, 84)), 6f, 0.7f), (Carpet, 4.6f, 0.9f) })        // a golden hem
                foreach (var side in open)
                    using (c.At(0, 0, 0, roll: (int)side * 90))
                        c.Block(material, new(0, -half / 2 + wide / 4, z), new(wide, half + wide / 2, 0.5f), 0.1f);
            foreach (var side in open)
                using (c.At(0, 0, 1.2f, roll: (int)side * 90))
                    foreach (var y in new[] { -3.2f, -6.4f })
                        c.Ball(Makings.Glaze(new(255, 206, 104)), new(0, y, 0), new Vector3(0.6f, 0.6f, 0.16f));
            for (var side = 0; side < 4; side++)
                using (c.At(0, 0, 0, roll: side * 90))
                {
                    if (!open.Contains((Compass)side))
                        Bed(c, Blankets[(number * 3 + side) % 5], side % 2 == 0 ? 1 : -1);
                    Corner(c, (number + side) % 4);
                }
        });
    }, brightness: 1);

    /// <summary>From above, with somebody under the blanket.</summary>
    private static void Bed(Clay c, SKColor blanket, int head)
    {
        using var there = c.At(0, -6, 0.8f);
        c.Block(Makings.White.Lit(0.1f), new(0, 0, 0.3f), new(6.6f, 2.6f, 0.9f), 0.3f);
        c.Block(Makings.Cloth(blanket), new(-head * 0.9f, 0, 0.7f), new(4.6f, 2.8f, 1), 0.4f);
        c.Ball(Makings.Cloth(blanket.Lit(0.1f)), new(-head * 0.6f, 0, 1), new Vector3(1.9f, 0.9f, 0.7f), 0.4f);
        c.Ball(Makings.Hide, new(head * 2.3f, 0, 0.9f), new Vector3(0.7f, 0.7f, 0.5f));
    }

    /// <summary>A lamp, a plant, a washbasin or a rug with slippers.</summary>
    private static void Corner(Clay c, int kind)
    {
        using var there = c.At(6, -6, 0.9f);
        switch (kind)
        {
            case 0:
                c.Ball(new(new(255, 222, 130), Grain.None) { Glow = 0.6f }, default, new Vector3(1.1f, 1.1f, 0.8f));
                break;
            case 1:
                for (var i = 0; i < 6; i++)
                    c.Leaf(Makings.Glaze(new SKColor(92, 160, 92).Lit(i % 2 * 0.12f)), default, 1.5f, roll: i * 60);
                break;
            case 2:
                c.Block(Makings.White.Lit(0.1f), default, new(2, 2, 1), 0.6f);
                c.Ball(Makings.Glaze(new(112, 186, 206)), new(0, 0, 0.4f), new Vector3(0.7f, 0.7f, 0.24f));
                break;
            default:
                c.Ball(Makings.Cloth(new(80, 128, 170)), new(0, 0, -0.2f), new Vector3(1.3f, 1.3f, 0.3f));
                foreach (var side in AnimalParts.Sides)
                    c.Ball(Makings.Cloth(Makings.Mustard), new(side * 0.5f, 0, 0.2f), new Vector3(0.3f, 0.7f, 0.3f));
                break;
        }
    }

    public SlidingTubes Board { get; private set; } = null!;

    protected override void Arrange()
    {
        Put(Plate);
        var board = Board = Field.Add<SlidingTubes>();
        (board.Marker, board.Delay) = (LevelManager_10.SolvedAtComputer, 1);
        (board.AudioManager, board.WinSound) = (Audio(InterfaceSounds.WoodKnock), Use(InterfaceSounds.Star3));
        Nodes(Grid, size: Size, light: Open);
        for (var i = 0; i < Pieces.Length; i++)
        {
            var (one, other, home, answer) = Pieces[i];
            var piece = Put($"piece {i}", Piece(i), Grid.Places[home], takesHits: true).Object.Add<TubePiece>();
            (piece.Ends, piece.Home, piece.Answer) = ([one, other], home, answer);
            Glows(piece, Picked);
        }
        var hat = Put("hat", Walker, Start).Object.Add<Traveller>();
        (hat.Last, hat.Start, hat.Goal) = (Grid.Places.Count - 1, Local(Start), Local(End));
    }

    private static readonly Painting Picked = Cutout.Piece("corridor-board-picked", Size + 20, Size + 20, p =>
    {
        p.Line(Paths.Box(new SKRect(14, 14, Size + 6, Size + 6), 16), new(255, 220, 120), 8);
        p.Shining(Paths.Box(new SKRect(0, 0, Size + 20, Size + 20)));
    }, brightness: 1);
}
