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
    public const int Highest = 3, Lowest = 1;

    /// <summary>Notes what the saved level still pays, if that isn't all.</summary>
    private const string Lamps = "Lamps";

    private const float ShellDelay = 2;

    private int prize, tries;
    private int? prizeBefore;       // as long as a try counts as failed

    /// <summary>Counted from 0.</summary>
    public int Level { get; private set; }

    /// <summary>What the level pays now; the lamps show it. Leaving doesn't light them again.</summary>
    public int Prize
    {
        get => prize;
        set => SetPrize(value);
    }

    private int Saved => Math.Max(frame.Bridge!.GetCurrentEarnedCoinsPuzzleState(), 0) % levels;

    /// <summary>Goes on where the player left.</summary>
    public void Begin()
    {
        Level = Saved;
        Lay(int.TryParse(frame.Bridge!.NoteOf(Lamps), out var left) ? left : Highest);
    }

    /// <summary>The level is won. The shell pays, and raises its events when the player has taken the stars.</summary>
    public void Win() => Win(Highest);

    /// <param name="most">What this try is worth, in toys where that shows only at its end.</param>
    public void Win(int most) => frame.Bridge!.ShowCoinCollectEffect(Math.Clamp(most, Lowest, Prize), ShellDelay);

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
        BeginOther();
    }

    /// <summary>The try has failed: a star less, however the player goes on.</summary>
    public void Fail()
    {
        if (prizeBefore is not null)
            return;
        prizeBefore = Prize;
        Prize--;
    }

    /// <summary>The player sees the solution. He was told what that costs before he bought it.</summary>
    public void Reveal()
    {
        prizeBefore = null;
        SetPrize(Lowest, isTold: true);
    }

    /// <summary>The failed try goes on after all, and its star is back.</summary>
    public void GoOn()
    {
        Prize = prizeBefore ?? Prize;
        prizeBefore = null;
    }

    /// <summary>The player begins the level anew, for one star less.</summary>
    public void Again()
    {
        if (tries++ > 0)
            frame.OfferHelp();
        frame.Solution?.BeginAgain();
        Fail();
        Lay(Prize);
    }

    /// <summary>Leaves the level out for now.</summary>
    public void Skip()
    {
        Level = (Level + 1) % levels;
        BeginOther();
    }

    private void BeginOther()
    {
        tries = 0;
        frame.Solution?.Object.Hide();
        Lay(Highest);
    }

    private void SetPrize(int value, bool isTold = false)
    {
        prize = Math.Max(value, Lowest);
        frame.Lamps!.Show(prize, isTold);
        if (Level == Saved)
            frame.Bridge!.Note(Lamps, prize < Highest ? $"{prize}" : null);
    }

    private void Lay(int pays)
    {
        prizeBefore = null;
        Prize = pays;
        frame.ShowLevel(Level + 1);
        lay(Level);
    }
}
