using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using BrindleCove.Game.Toys;

namespace Pell_Common.Earned_Coins.P11;

/// <summary>The tube post: its levels, its hints, and what a letter brings.</summary>
public sealed class MainManager : Component
{
    private const float WinSeconds = 2, BeckonSeconds = 2.5f;

    private static readonly Dictionary<char, string> signs = new() { ['U'] = Signs.Up, ['D'] = Signs.Down, ['L'] = Signs.Back, ['R'] = Signs.Next, [TubeGrid.Turn] = Signs.Clockwise };

    private MiniGameFlow flow = null!;
    private HintPurse hints = null!;
    private WalkthroughUnlock walkthroughs = null!;
    private Routine? beckoning;
    private bool isHintShowed;

    /// <summary>Stamps on the way that was sent last.</summary>
    private int taken;

    public EarnedCoinsPuzzleManager? earnedCoinsPuzzleManager;
    public ToyFrame? Toy;
    public GameManager? Board;

    /// <summary>As text, and the moves that win each.</summary>
    public List<string> allLevels = [], Solutions = [];

    public AudioSource? Sound;
    public SoundClip? Scrape, Hiss, Thump, Bell;

    public int levelindex => flow.Level;

    private string[] Solution => Solutions[flow.Level].Split(' ');

    protected override void Started()
    {
        flow = new(Toy!, allLevels.Count, SpawnLevel, "P11_Level");
        hints = new(Toy!, "P11_hint");
        walkthroughs = new(Toy!, flow, level => $"P11_walk{level}");
        Toy!.Solution!.SignOf = move => new(signs[move[^1]], move[..2].ToUpperInvariant());
        hints.Show();
        flow.Begin();
    }

    public void nextLevel() => flow.Next();

    public void resetLevel() => SpawnLevel(flow.Level);

    public void addHint(int count) => hints.Add(count);

    /// <summary>Shows where the way leads. Once paid, it can be seen again in this level.</summary>
    public void ShowHint()
    {
        if (Board!.isWin || !isHintShowed && !hints.Take())
            return;
        isHintShowed = true;
        Board.ShowWay(Solution);
    }

    public void checkWalk()
    {
        if (!Board!.isWin)
            walkthroughs.Open(flow.Level, Solution, resetLevel);
    }

    internal void Moved(string move)
    {
        beckoning?.Stop();
        Toy!.Solution!.Follow(move);
    }

    /// <summary>Each stamp on the way is a star; whoever arrives has one at least, and whoever has seen the solution no more.</summary>
    internal void Arrived(int stamps)
    {
        taken = stamps;
        After(WinSeconds, Win);
    }

    private void Win() => flow.Win(taken);

    private void SpawnLevel(int level)
    {
        Cancel(Win);
        isHintShowed = false;
        walkthroughs.ShowPrice(level);
        Board!.LoadLevel(allLevels[level]);
        beckoning?.Stop();
        beckoning = level == 0 ? Run(Beckon()) : null;
    }

    /// <summary>Until the first tile slides, it stirs now and then.</summary>
    private IEnumerator<Wait> Beckon()
    {
        while (true)
        {
            yield return Wait.Seconds(BeckonSeconds);
            Board!.Beckon(Solution[0]);
        }
    }
}
