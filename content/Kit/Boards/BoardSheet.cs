using BrindleCove.Engine;
using Pell_Common;
using Pell_Common.LevelKit;

namespace BrindleCove.Content.Kit;

/// <summary>
/// All boards of a level in their close-ups and puzzles, to look at and to try without the level around them. Each opens from its plate,
/// and has two states: as it begins, and solved.
/// </summary>
public abstract class BoardSheet(params (BoardDesign Design, Painting Ground)[] boards) : LevelScene
{
    public override IReadOnlyDictionary<string, Action<Scene>> States { get; } = boards.Select(board => board.Design.GetType().Name)
        .SelectMany(name => new[] { (Name: name, IsSolved: false), (Name: name, IsSolved: true) })
        .ToDictionary(state => state.IsSolved ? $"{state.Name} solved" : state.Name, state => (Action<Scene>)(scene => Open(scene, state.Name, state.IsSolved)));

    protected override bool IsInChapter => false;

    protected override string SaveName => "Boards";

    protected override int Number => 1;

    protected override void Build()
    {
        var room = Background(boards[0].Ground);
        for (var i = 0; i < boards.Length; i++)
        {
            var (design, ground) = boards[i];
            var plate = room.Part(KeypadPaintings.Label(i), 100 + i % 5 * 225, 180 + i / 5 * 220);
            plate.Object.Name = $"open {design.GetType().Name}";
            if (design is PuzzleDesign overlay)
            {
                Puzzle(i, plate, ground, overlay);
            }
            else if (design is MiniGameDesign game)
            {
                MiniGame(i, plate, ground, game);
            }
            else
            {
                Riddle(i, ZoomShot(i, plate, ground), (SolvingDesign)design).Manager.CanShowSolvingCanvas = true;
                design.Field.Get<BaseNumberSolving>()?.NumberOfClues.Clear();     // its clue lies elsewhere in the level
            }
        }
    }

    private static void Open(Scene scene, string name, bool isSolved)
    {
        var field = scene.Host.Scenes.FindNamed(name, scene, includeHidden: true)!;
        if (isSolved && field.Get<Board>() is { } board)
            board.IsWon = true;
        scene.Host.Scenes.FindNamed($"open {name}", scene)!.Require<PushButton>().Press();
    }
}
