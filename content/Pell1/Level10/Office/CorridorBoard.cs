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

    private static readonly Material Light = Makings.Glaze(new(250, 238, 206)), Carpet = new(new(214, 62, 60), Grain.Cloth, 0.5f, 0.4f);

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
        p.Sculpt((c, plan) =>
        {
            plan.Tray(c, Makings.Glaze(new(236, 226, 200)), Paths.Rect(60, 40, 1140, 780), 38, Makings.Glaze(new(48, 112, 176)));
            foreach (var place in Grid.Places)
                plan.Slab(c, Makings.Glaze(new(34, 72, 128)), Paths.Rect(place.X - 87, place.Y - 87, 174, 174), 1, 2.1f, 0.3f);
            foreach (var at in new[] { Start, End })
                plan.Slab(c, Light, Paths.Rect(at.X - 60, at.Y - 76, 120, 152), 1, 2.6f, 0.7f);
            // A door with its knob, and stairs that go down.
            plan.Slab(c, Material.Oak.Of(new(206, 122, 66)), Paths.Rect(Start.X - 38, Start.Y - 60, 76, 122), 2, 3.6f, 0.5f);
            foreach (var y in new[] { -30f, 28 })
                plan.Slab(c, Material.Oak.Of(new(226, 148, 88)), Paths.Rect(Start.X - 25, Start.Y + y - 20, 50, 40), 3, 4, 0.3f);
            c.Ball(Material.Brass.Lit(0.2f), plan.At(Start.X + 26, Start.Y + 2, 4), 0.7f);
            for (var i = 0; i < 5; i++)
                plan.Slab(c, Material.Oak.Of(new SKColor(226, 148, 88).Lit(-i * 0.12f)), new(End.X - 50 + i * 20, End.Y - 54 + i * 22, End.X - 29 + i * 20, End.Y + 58), 2, 4.4f - i * 0.3f, 0.3f);
        });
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

    private static Painting Piece(Compass one, Compass other) =>
        Cutout.Piece($"corridor-board-{one}-{other}".ToLowerInvariant(), Size, Size, p =>
    {
        using (var shadow = Paths.Box(Paths.Rect(14, 16, Size - 26, Size - 26), 12))
            p.Shadow(shadow, 6, 0.6f);
        p.Sculpt(Size / 2f, Size / 2f, (c, _) =>
        {
            const float half = (Size - 16) / 20f;
            c.Block(Light, default, new(half * 2, half * 2, 2.4f), 0.7f);
            foreach (var side in new[] { one, other })
                using (c.At(0, 0, 0, roll: (int)side * 90))
                    c.Block(Light.Lit(-0.3f), new(0, -half / 2 + 1.8f, 1.6f), new(7.6f, half + 3.8f, 1.8f), 0.3f, cut: true);
            foreach (var side in new[] { one, other })        // a red carpet with a golden hem
                using (c.At(0, 0, 0, roll: (int)side * 90))
                    c.Block(Makings.Glaze(new(246, 192, 84)), new(0, -half / 2 + 1.5f, 0.7f), new(7, half + 3, 0.5f), 0.1f);
            foreach (var side in new[] { one, other })
                using (c.At(0, 0, 0, roll: (int)side * 90))
                    c.Block(Carpet, new(0, -half / 2 + 1.2f, 0.9f), new(5.4f, half + 2.4f, 0.6f), 0.1f);
        });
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
