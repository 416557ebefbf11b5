/*
 * Builds a scene with ten plates, each of which opens one board of the level, so that boards can
 * be tried alone. Build places the plates and wires each design to a puzzle or a close-up, while
 * States offers two entries for each design that lead to Open. Both sides find each other by name:
 * the field goes by the design's type name, and its plate by the same name after "open ".
 */
using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using Pell_Common;
using Pell_Common.LevelKit;

namespace BrindleCove.Content.Pell1.Level01.Boards;

/// <summary>
/// All boards of level 1 in their close-ups and puzzles, to look at and to try without the level around them. Each opens from its plate,
/// and has two states: as it begins, and solved.
/// </summary>
public sealed class BoardSheet : LevelScene
{
    /// <summary>
    /// The position in this list also serves as label, place in the grid and number of the puzzle
    /// or close-up.
    /// </summary>
    private static readonly (BoardDesign Design, Painting Ground)[] Boards =
    [
        (new RingLock(), Level01Paintings.RingCabinet), (new PictureTiles(), Level01Paintings.HarbourPicture), (new LampCase(), Level01Paintings.SteelCasePanel),
        (new LiftKeypad(), Level01Paintings.LiftKeypad), (new LineLock(), Level01Paintings.LineLock), (new SignStrips(), Level01Paintings.SignStripsPanel),
        (new WireBoard(), Level01Paintings.WireBoard), (new StarLine(), Level01Paintings.NotebookLockPanel), (new HousePath(), Level01Paintings.WorkshopWall),
        (new DoorKeypad(), Level01Paintings.WorkshopWall),
    ];

    public override string Name => "Pell1/Level01/Boards";

    /// <summary>
    /// Ten designs give twenty states, such as "LiftKeypad" and "LiftKeypad solved". The type name
    /// is the key, so a second entry of the same type would make ToDictionary throw.
    /// </summary>
    public override IReadOnlyDictionary<string, Action<Scene>> States { get; } = Boards.Select(board => board.Design.GetType().Name)
        .SelectMany(name => new[] { (Name: name, IsSolved: false), (Name: name, IsSolved: true) })
        .ToDictionary(state => state.IsSolved ? $"{state.Name} solved" : state.Name, state => (Action<Scene>)(scene => Open(scene, state.Name, state.IsSolved)));

    protected override bool IsInChapter => false;

    protected override string SaveName => "Boards";

    protected override int Number => 1;

    protected override string TextPrefix => "Pell_L1";

    protected override void Build()
    {
        var room = Background(Level01Paintings.Kitchen);
        for (var i = 0; i < Boards.Length; i++)
        {
            var (design, ground) = Boards[i];
            // Five plates to a row: number 7 falls in column 2 of row 1, at 460 + 440 = 900 and
            // 380 + 260 = 640.
            var plate = room.Part(KeypadPaintings.Label(i), 460 + i % 5 * 220, 380 + i / 5 * 260);
            plate.Object.Name = $"open {design.GetType().Name}";
            // What is not a PuzzleDesign must be a SolvingDesign, or the cast below throws. In
            // both branches Join comes after Instance, since a keypad's Join already needs the
            // Board that its Arrange creates.
            if (design is PuzzleDesign overlay)
            {
                var puzzle = Puzzle(i, plate, ground);
                Instance(design, puzzle.Object);
                overlay.Join(puzzle.Manager);
            }
            else
            {
                var solving = Solving(i, ZoomShot(i, plate, ground));
                Instance(design, solving.Object);
                ((SolvingDesign)design).Join(solving.Manager);
                solving.Manager.CanShowSolvingCanvas = true;
                (design as Keypad)?.Board.NumberOfClues.Clear();     // its clue lies elsewhere in the level
            }
        }
    }

    private static void Open(Scene scene, string name, bool isSolved)
    {
        // Hidden objects are searched too, because the field is not open yet. The win is set
        // before the plate is pressed, so the board opens as solved; a field without a Board
        // component just opens.
        var field = scene.Host.Scenes.FindNamed(name, scene, includeHidden: true)!;
        if (isSolved && field.Get<Board>() is { } board)
            board.IsWon = true;
        scene.Host.Scenes.FindNamed($"open {name}", scene)!.Require<PushButton>().Press();
    }
}
