using UTF;

namespace BrindleCove.Game.Toys;

/// <summary>The hints of one toy. The first ones are a gift; who has none left is led to the store.</summary>
/// <param name="key">Setting that counts them.</param>
public sealed class HintPurse(ToyFrame frame, string key)
{
    private const int Gift = 2;

    public int Count => frame.Host.Settings.GetInteger(key, Gift);

    /// <summary>Writes their number onto the button.</summary>
    public void Show() => frame.HintCount!.Value = Count;

    public void Add(int hints)
    {
        frame.Host.Settings.Set(key, Count + hints);
        frame.Host.Settings.Save();
        Show();
    }

    /// <summary>Pays one hint; false when there is none, and the store has opened.</summary>
    public bool Take()
    {
        if (Count == 0)
        {
            frame.Bridge!.OpenStorePanel(UtilityData.dailyPuzzleState);
            return false;
        }
        Add(-1);
        return true;
    }
}
