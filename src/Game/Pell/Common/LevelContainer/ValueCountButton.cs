using BrindleCove.Game.Interface;

namespace Pell_Common;

/// <summary>What a button for help tells: the player's gold coins, and what the help costs.</summary>
public sealed class ValueCountButton
{
    public Counter? CountText;
    public Counter? ReduceValueText;

    public void Show(int coins)
    {
        CountText?.RunTo(coins);
        ReduceValueText?.Value = 0;
    }
}
