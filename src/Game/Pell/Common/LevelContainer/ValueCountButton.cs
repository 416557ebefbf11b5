using BrindleCove.Game.Interface;

namespace Pell_Common;

/// <summary>What a button for help tells: the player's gold coins, and what the help costs.</summary>
public sealed class ValueCountButton
{
    public Counter? CountText;
    public Counter? ReduceValueText;

    private bool hasShown;

    /// <summary>The counter runs to each new number; the first one is just there.</summary>
    public void Show(int coins)
    {
        if (hasShown)
            CountText?.RunTo(coins);
        else
            CountText?.Value = coins;
        hasShown = true;
        ReduceValueText?.Value = 0;
    }
}
