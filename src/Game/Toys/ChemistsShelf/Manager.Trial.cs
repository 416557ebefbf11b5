namespace Pell_Common.ReduVezov;

// A board that somebody is making: it can be played, but pays nothing.
public sealed partial class Manager
{
    private readonly List<string> tried = [];
    private Action<string>? solved;

    /// <summary>Lays out a board in the place of the last level.</summary>
    /// <param name="solved">Hears the pushes that have won it.</param>
    internal void Try(BoxMatrixData board, Action<string> solved)
    {
        this.solved = solved;
        tried.Clear();
        boxMatrixDatas[^1] = board;
        Toy!.Bridge!.SaveCurrentEarnedCoinsPuzzleState(boxMatrixDatas.Count - 1);
        Resume();
    }

    internal void EndTrial()
    {
        Clear();
        canPlay = false;
    }

    private void NoteTried(string push)
    {
        if (!isTouched)
            tried.Clear();      // the attempt begins
        tried.Add(push);
    }

    private void Pay()
    {
        if (solved is null)
            flow.Win();
        else
            solved(string.Join(' ', tried));
    }
}
