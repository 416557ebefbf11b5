using Orvel_Kestrin;

namespace BrindleCove.Game.Toys;

/// <summary>Sells the solutions of a toy, each once. Whoever looks at one gets the lowest prize for the level.</summary>
/// <param name="key">Name of the setting that notes that a level's solution was paid.</param>
public sealed class WalkthroughUnlock(ToyFrame frame, MiniGameFlow flow, Func<int, string> key)
{
    public bool IsPaid(int level) => frame.Host.Settings.GetInteger(key(level)) > 0;

    /// <summary>Shows what the solution of a level costs.</summary>
    public void ShowPrice(int level) => frame.SolutionPrice!.Value = IsPaid(level) ? 0 : Prices.Solution.Coins;

    /// <summary>Gives a solution away, or takes it back.</summary>
    public void Unlock(int level, bool isPaid = true)
    {
        frame.Host.Settings.Set(key(level), isPaid ? 1 : 0);
        frame.Host.Settings.Save();
    }

    /// <summary>
    /// Opens the film of a solution. Where there is none the strip shows the moves. Whoever hasn't bought the solution yet is told first
    /// what it costs.
    /// </summary>
    /// <param name="begin">Lays the level out as at first, for the moves.</param>
    public void Open(int level, IEnumerable<string> moves, Action begin, string film = "")
    {
        if (!IsPaid(level))
        {
            frame.Bridge!.OfferHelp(Prices.Solution, () =>
            {
                Unlock(level);
                ShowPrice(level);
                Open(level, moves, begin, film);
            });
            return;
        }
        flow.Reveal();
        if (film != "")
        {
            frame.Bridge!.LoadLink(film);
        }
        else
        {
            frame.Aim!.Hide();
            frame.Solution!.Show(moves);
            begin();
        }
    }
}
