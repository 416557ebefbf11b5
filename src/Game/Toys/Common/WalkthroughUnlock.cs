using BrindleCove.Game.Interface;
using UTF;

namespace BrindleCove.Game.Toys;

/// <summary>Sells the solutions of a toy, each once.</summary>
/// <param name="key">Name of the setting that notes that a level's solution was paid.</param>
public sealed class WalkthroughUnlock(ToyFrame frame, Func<int, string> key)
{
    public const int Price = 5;

    public bool IsPaid(int level) => frame.Host.Settings.GetInteger(key(level)) > 0;

    /// <summary>Shows what the solution of a level costs.</summary>
    public void ShowPrice(int level) => frame.SolutionPrice!.Value = IsPaid(level) ? 0 : Price;

    /// <summary>Gives a solution away, or takes it back.</summary>
    public void Unlock(int level, bool isPaid = true)
    {
        frame.Host.Settings.Set(key(level), isPaid ? 1 : 0);
        frame.Host.Settings.Save();
    }

    /// <summary>Pays if that is due, and opens the film. Where there is none the strip shows the moves, from the start of the level on.</summary>
    /// <returns>False when the coins don't reach.</returns>
    public bool Open(int level, IEnumerable<string> moves, string film = "")
    {
        if (!IsPaid(level))
        {
            if (!frame.Bridge!.reduceCoinCountOfMini(Price, UtilityData.dailyPuzzleState))
            {
                frame.Host.Sound(Sounds.Refused);
                return false;
            }
            Unlock(level);
            ShowPrice(level);
        }
        if (film != "")
            frame.Bridge!.LoadLink(film);
        else
            frame.Solution!.Show(moves);
        return true;
    }
}
