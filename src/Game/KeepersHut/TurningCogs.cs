using BrindleCove.Engine;
using Pell_Common;

namespace BrindleCove.Game.KeepersHut;

/// <summary>Cogs whose marks must all point up. Each takes its right neighbour along.</summary>
public sealed class TurningCogs : Component
{
    private const float QuarterSeconds = 0.3f;

    private int[] quarters = [];
    private bool isMoving;
    private bool isStopped;
    private bool isSolved;

    public PuzzleManager? Puzzle;
    public PuzzleChallengeScript? Moves;
    public List<PushButton> Cogs = [];

    /// <summary>Quarter turns to the right that each cog stands at in the beginning.</summary>
    public List<int> Start = [];

    protected override void Created()
    {
        for (var i = 0; i < Cogs.Count; i++)
        {
            var cog = i;
            Cogs[i].Clicked.Add(() => Press(cog));
        }
        PutBack();
    }

    public void Stop() => isStopped = true;
    public void Continue() => isStopped = false;

    public void PutBack()
    {
        if (isSolved)
            return;
        Cancel(EndMove);
        isMoving = false;
        quarters = [.. Start];
        Lay();
    }

    public void Skip()
    {
        Cancel(EndMove);
        Array.Clear(quarters);
        Lay();
        Win();
    }

    private void Press(int cog)
    {
        if (isMoving || isStopped || isSolved)
            return;
        isMoving = true;
        for (var i = cog; i < Math.Min(cog + 2, Cogs.Count); i++)
        {
            quarters[i] = (quarters[i] + 1) % 4;
            Cogs[i].Object.TurnBy(-90, QuarterSeconds);
        }
        After(QuarterSeconds, EndMove);
    }

    // The last move may win.
    private void EndMove()
    {
        isMoving = false;
        Lay();
        if (Array.TrueForAll(quarters, quarter => quarter == 0))
            Win();
        else
            Moves?.OnMoveUsed();
    }

    private void Win()
    {
        if (isSolved)
            return;
        isSolved = true;
        Puzzle!.OnPlayPuzzleCompletionAnimation.Raise();
    }

    private void Lay()
    {
        for (var i = 0; i < Cogs.Count; i++)
        {
            Cogs[i].Object.KillTweens();
            Cogs[i].Object.LocalAngle = AngleOf(i);
        }
    }

    private float AngleOf(int cog) => -90 * quarters[cog];
}
