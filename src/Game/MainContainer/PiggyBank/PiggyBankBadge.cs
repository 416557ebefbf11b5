namespace Orvel_Kestrin;

/// <summary>Rewards that the piggy bank has ready.</summary>
public sealed class PiggyBankBadge : MenuBadge
{
    protected override int Waiting => PiggyReward.All.Count(Data.IsWaiting) + (Data.IsPurseWaiting ? 1 : 0);
}
