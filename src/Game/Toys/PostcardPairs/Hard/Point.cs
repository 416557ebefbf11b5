using BrindleCove.Game.Toys;

namespace Pell_Common.Earn_Coins_P5;

/// <summary>One card.</summary>
public sealed class Point : PairCard;
