using UTF;

namespace BrindleCove.Game.Toys;

/// <summary>
/// The road through the levels of a toy: which one lies on the board, what it pays as it stands, and which one follows. Behind the last
/// the first begins again.
/// </summary>
/// <param name="levels">Their number.</param>
/// <param name="lay">Lays a level onto the board, counted from 0.</param>
/// <param name="key">Setting that holds the level, too.</param>
public sealed class MiniGameFlow(ToyFrame frame, int levels, Action<int> lay, string? key = null)
{
    public const int Highest = 3;

    private const float ShellDelay = 2;

    /// <summary>Counted from 0.</summary>
    public int Level { get; private set; }

    /// <summary>What the level pays now; the lamps show it.</summary>
    public int Prize
    {
        get;
        set
        {
            field = Math.Max(value, 1);
            frame.Lamps!.Show(field);
        }
    }

    /// <summary>Goes on where the player left.</summary>
    public void Begin()
    {
        Level = Math.Max(frame.Bridge!.GetCurrentEarnedCoinsPuzzleState(), 0) % levels;
        Lay(Highest);
    }

    /// <summary>The level is won. The shell pays, and raises its events when the player has taken the stars.</summary>
    public void Win() => frame.Bridge!.ShowCoinCollectEffect(Prize, ShellDelay);

    /// <summary>Saves the next level at once, so that nobody is paid twice for the last one, and lays it out.</summary>
    public void Next()
    {
        if (++Level == levels)
        {
            frame.Bridge!.MiniGameLevelCompleted(levels, UtilityData.dailyPuzzleState);
            Level = 0;
        }
        frame.Bridge!.SaveCurrentEarnedCoinsPuzzleState(Level);
        if (key is not null)
        {
            frame.Host.Settings.Set(key, Level);
            frame.Host.Settings.Save();
        }
        Lay(Highest);
    }

    /// <summary>The player begins the level anew, for one star less.</summary>
    public void Again()
    {
        if (Prize < Highest)
            frame.OfferHelp();      // not for the first time
        Lay(Prize - 1);
    }

    /// <summary>Leaves the level out for now. The next one pays no more than this one did.</summary>
    public void Skip()
    {
        Level = (Level + 1) % levels;
        Lay(Prize);
    }

    private void Lay(int prize)
    {
        Prize = prize;
        frame.ShowLevel(Level + 1);
        lay(Level);
    }
}
