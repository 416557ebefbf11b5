using BrindleCove.Engine;
using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_2;

// The recipe, and the medicine behind Father's game.
public sealed partial class LevelManager_
{
    private const int GameSteps = 19, TraySteps = 34, DollsHouse = 33;

    private static readonly string[] Figures = ["PuzzlePiece1", "PuzzlePiece2", "PuzzlePiece3"];

    public PuzzleManager puzzle_2 = null!;

    /// <summary>Opens the places for the figures.</summary>
    public SceneObject PuzzleZoomOpenButton = null!;

    /// <summary>The game with all its figures, which can be played.</summary>
    public List<SceneObject> PuzzleOpenButton = [];

    private void RestoreSurgery(RestoreRows rows)
    {
        rows.On("MedicineBookOpen", MedicineBookOpen);
        rows.Always(PuzzlePiecesDrop);
        rows.On("Puzzle2CompletedSave", Puzzle2Completed);
    }

    public void MedicineBookOpen()
    {
        Mark("MedicineBookOpen");
        AllowDrop(TraySteps, 1);
    }

    public void DollsHouseOpened()
    {
        if (Count(Figures) == 0)
            Caption("Pell_L2_Inter_53");
    }

    public void PuzzlePiecesDrop()
    {
        if (Count(Figures) < Figures.Length)
            return;
        Show(PuzzleOpenButton);
        Hide(PuzzleZoomOpenButton);
        if (IsRestoring)
            return;
        CloseZoom();
        puzzle_2.PuzzleOpen();
    }

    public void Puzzle2Completed()
    {
        Mark("Puzzle2CompletedSave");
        HintDone(171);
        Hide(PuzzleOpenButton[0]);
        Reveal(GameSteps, 1);
        OpenZoom(DollsHouse);
    }
}
