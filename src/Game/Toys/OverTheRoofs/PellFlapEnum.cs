namespace Pell_Common.Earn_Coins_P6;

/// <summary>What something on the stage is to the bird.</summary>
public enum PellFlapEnum { player, coin, obstacle }
