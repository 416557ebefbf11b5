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

    private static readonly SKColor Ground = new(34, 86, 128), Light = new(214, 240, 244), Carpet = new(86, 150, 178);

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

    /// <summary>Without its pieces.</summary>
    internal static readonly Painting Plate = BoardPlate.Of("corridor-board-plate", PensionLight.Office, p =>
    {
        p.Form(Paths.Rect(60, 40, 1140, 780), new(new(58, 66, 92), Grain.None, Gloss: 0.3f), 40);
        using var screen = Paths.Box(new SKRect(96, 76, 1164, 784), 20);
        p.Blend(screen, new SKPoint(0, 76), new SKPoint(0, 784), new(52, 124, 166), Ground);
        foreach (var place in Grid.Places)
            p.Fill(Paths.Rect(place.X - 86, place.Y - 86, 172, 172), new(22, 60, 98), 14);
        foreach (var (x, y, sign) in new[] { (Start.X, Start.Y, "door"), (End.X, End.Y, "stairs") })
        {
            p.Fill(Paths.Rect(x - 60, y - 70, 120, 140), Light, 14);
            p.Print($"game-icons:{sign}", x, y, 92, new(30, 70, 108));
        }
        p.Shining(screen, 0.9f);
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

    private static Painting Piece(Compass one, Compass other) =>
        Cutout.Piece($"corridor-board-{one}-{other}".ToLowerInvariant(), Size, Size, p =>
    {
        var tile = Paths.Rect(8, 8, Size - 16, Size - 16);
        p.Form(tile, new(Light, Grain.Paper, 1, 0.2f), 12);
        using (p.Inside(tile))
            foreach (var side in new[] { one, other })
                using (p.At(Size / 2f, Size / 2f, (int)side * 90))
                {
                    p.Fill(new SKRect(-36, -100, 36, 36), new(30, 70, 108));
                    p.Fill(new SKRect(-28, -100, 28, 28), Carpet);
                }
        using (p.Inside(tile))
            foreach (var side in new[] { one, other })
                using (p.At(Size / 2f, Size / 2f, (int)side * 90))
                    p.Fill(new SKRect(-28, -100, 28, 28), Carpet);
    }, brightness: 1);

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
            var piece = Put($"piece {i}", Piece(one, other), Grid.Places[home], takesHits: true).Object.Add<TubePiece>();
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
