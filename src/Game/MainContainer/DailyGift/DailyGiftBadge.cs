/*
 * Adds one for a waiting mystery box to the usable tracks with nothing taken.
 */
namespace Orvel_Kestrin;

/// <summary>Gifts that wait today.</summary>
public sealed class DailyGiftBadge : MenuBadge
{
    protected override int Waiting =>
        GiftTrack.All.Count(track => track.IsOfUse && Data.TakenOf(track) == 0) + (Data.gameData.dailyGift.HasMysteryBox ? 1 : 0);
}
