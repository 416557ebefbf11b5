using BrindleCove.Game.Toys;

namespace Pell_Common.Earn_Coins_P5;

/// <summary>The Burglar's Pairs: one mistake closes every card of the table.</summary>
public sealed class Manager : PairTable
{
    protected override void Created() => isHard = true;
}
