using BrindleCove.Game.Toys;

namespace Pell_Common.Earn_Coins_P1;

/// <summary>Postcard Pairs.</summary>
public sealed class Manager : PairTable;
