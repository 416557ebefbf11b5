using BrindleCove.Engine;
using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_2;

// The recipe, and the medicine behind Father's game.
public sealed partial class LevelManager_
{
    private const int GameSteps = 19, TraySteps = 34, AirSteps = 26, TeaSteps = 28, TinSteps = 39, DollsHouse = 33;
    private const int TurnDoors = 171;

    private static readonly string[] Figures = ["PuzzlePiece1", "PuzzlePiece2", "PuzzlePiece3"];

    public PuzzleManager puzzle_2 = null!;

    /// <summary>Opens the places for the figures.</summary>
    public SceneObject PuzzleZoomOpenButton = null!;

    /// <summary>The game with all its figures, which can be played.</summary>
    public List<SceneObject> PuzzleOpenButton = [];

    /// <summary>The small figures on the cupboard, before the game and after it.</summary>
    public List<SceneObject> OnTheirPlaces = [];

    /// <inheritdoc cref="OnTheirPlaces"/>
    public SceneObject InTheHospital = null!;

    private void RestoreSurgery(RestoreRows rows)
    {
        rows.Always(OfferTea);
        rows.On("MedicineBookOpen", MedicineBookOpen);
        rows.Always(PuzzlePiecesDrop);
        rows.On(RevolvingDoorsSolved, Puzzle2Completed);
    }

    /// <summary>Sit, breathe, tea: Grandfather sits before he can be asked, and drinks once there is air.</summary>
    public void OfferTea()
    {
        if (IsDone(AirSteps, 1))
            AllowDrop(TeaSteps, 1);
    }

    public void MedicineBookOpen()
    {
        Mark("MedicineBookOpen");
        AllowDrop(TraySteps, 1);
        var steps = Sequence(TraySteps).AnimationTypes;
        steps[0].LocalizationText = steps[1].EarlyText = steps[2].EarlyText = "Pell_L2_Inter_42";      // now she knows the order
    }

    /// <summary>While he counted clocks, somebody was hungry.</summary>
    public void LookForBiscuits()
    {
        if (!IsDone(TinSteps, 1))
            GreetWith("Pell_L2_Inter_75");
    }

    public void DollsHouseOpened()
    {
        if (Count(Figures) == 0)
            GreetWith("Pell_L2_Inter_53");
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
        Mark(RevolvingDoorsSolved);
        HintDone(TurnDoors);
        Hide([.. PuzzleOpenButton, .. OnTheirPlaces]);
        Show(InTheHospital);
        Reveal(GameSteps, 1);
        OpenZoom(DollsHouse);
    }
}
