using BrindleCove.Engine;
using BrindleCove.Game.Toys;
using BrindleCove.Game.Toys.MarbleTower;

namespace Pell_Common.Pell_Extra_3;

/// <summary>The road through the stages of the marble tower.</summary>
public sealed class PellBallBinManager : Component
{
    private MiniGameFlow flow = null!;

    public EarnedCoinsPuzzleManager? earnedCoinsPuzzleManager;

    public ToyFrame? Toy;

    /// <summary>See <see cref="TowerStage"/>.</summary>
    public List<string> stages = [];

    /// <summary>The tower, which takes the shape of each stage.</summary>
    public Manager? stageManager;

    /// <summary>Nobody has won anything yet.</summary>
    public bool IsFirst => flow.Level == 0;

    protected override void Started()
    {
        flow = new(Toy!, stages.Count, stage => stageManager!.resetGame(new(stages[stage])));
        flow.Begin();
    }

    public void ChangeStage() => flow.Next();

    public void StageReset() => flow.Again();

    internal void Win() => flow.Win();

    internal void Lose()
    {
        Toy!.Knock();
        flow.Fail();
        earnedCoinsPuzzleManager!.ShowCurrentPuzzleResetPanel();
    }
}
