using System.Globalization;
using BrindleCove.Engine;
using BrindleCove.Game.Toys;

namespace Pell_Common.Pell_Extra_4;

/// <summary>
/// Paper lanterns: three of a colour flare up, and what hangs on nothing sinks. All must be gone before the balls run out, and none may
/// hang as low as the cord.
/// </summary>
public sealed class LevelManager : Component
{
    /// <summary>The row at the cord.</summary>
    public const int LimitRow = 13;

    public const int Rows = 16;

    private const float LoadSeconds = 0.7f, LookSeconds = 0.2f, EndSeconds = 0.2f, ShellDelay = 2, SinkDepth = 420;

    private MiniGameFlow flow = null!;
    private LanternBalls balls;

    /// <summary>Shots that are left, and balls whose work isn't done yet.</summary>
    private int ballCount, atWork;

    public EarnedCoinsPuzzleManager? earnedPuzzleManager;
    public ToyFrame? Toy;
    public BallNet? Net;
    public BallCannon? cannonController;

    /// <summary>Lanterns, the balls in their order, and how many may be shot, with a semicolon between them.</summary>
    public List<string> Levels = [];

    /// <summary>Between the walls.</summary>
    public float Width;

    private HexBallCore Core => Net!.Core;

    /// <summary>The player begins the level anew.</summary>
    public void StageReset() => flow.Again();

    /// <summary>Leads to the next level.</summary>
    public void SkipBalls()
    {
        Toy!.SkipButton!.Object.Hide();
        flow.Next();
    }

    protected override void Started()
    {
        (cannonController!.Shot, cannonController.Swapped, cannonController.Landed) = (MoveNextBall, () => balls.Swap(), CheckBall);
        flow = new(Toy!, Levels.Count, Lay);
        flow.Begin();
    }

    private void Lay(int level)
    {
        CancelAll();
        StopRoutines();
        Net!.Empty(Width, Rows);
        cannonController!.Empty();
        var parts = Levels[level].Split(';');
        Net.Fill(parts[0]);
        (balls, atWork) = (new(parts[1]), 0);
        Toy!.Counter!.RunTo(ballCount = int.Parse(parts[2], CultureInfo.InvariantCulture));
        cannonController.Load(Net.Spare(balls.Loaded));
        cannonController.LaySpare(Net.Spare(balls.Spare));
        cannonController.LayNext(Net.Spare(balls.Next));
        cannonController.IsPlayable = true;
        cannonController.AimWell();
    }

    // ---- a shot

    private void MoveNextBall()
    {
        atWork++;
        balls.Shoot(Core);
        if (--ballCount == 0)
            return;
        cannonController!.CallNext(LoadSeconds);
        if (ballCount > 1)
            cannonController.LayNext(Net!.Spare(balls.Next));
    }

    private void CheckBall(int cell)
    {
        if (!cannonController!.IsPlayable)
        {
            Sink([cell]);
            return;
        }
        Toy!.Counter!.RunTo(ballCount);
        if (Core.InRow(LimitRow).Any(Core.IsTaken))
            End(earnedPuzzleManager!.ShowCurrentPuzzleResetPanel);
        else
            Run(Resolve(cell));
    }

    private IEnumerator<Wait> Resolve(int cell)
    {
        yield return Wait.Seconds(LookSeconds);
        // Another ball may have taken this one along meanwhile.
        if (Core.IsTaken(cell) && Core.Group(cell) is { Count: >= HexBallCore.Enough } group)
        {
            Net!.Burst(group);
            Sink(Core.Loose());
        }
        atWork--;
        balls.Renew(Core);
        cannonController!.Change(balls.Loaded, balls.Spare, balls.Next);
        if (Core.IsEmpty)
            End(() => earnedPuzzleManager!.ShowCoinCollectEffect(ShellDelay));
        else if (ballCount + atWork == 0)
            End(earnedPuzzleManager!.ShowCurrentPuzzleResetPanel);
    }

    private void Sink(List<int> cells) => Net!.Take(cells).ForEach(lantern => lantern.Sink(SinkDepth, 1.4f + 0.5f * Host.Random.NextSingle()));

    /// <summary>Who has lost may leave the level out.</summary>
    private void End(Action ask)
    {
        if (!cannonController!.IsPlayable)
            return;
        cannonController.IsPlayable = false;
        Toy!.SkipButton!.Object.SelfShown = !Core.IsEmpty;
        After(EndSeconds, ask);
    }
}
