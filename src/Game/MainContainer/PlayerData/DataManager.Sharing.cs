namespace Orvel_Kestrin;

// Links that open the game, or that the player was sent.
public sealed partial class DataManager
{
    /// <summary>
    /// A link from another player makes both friends, as soon as this one has a profile. Any other text does nothing. The link may stand in
    /// the middle of a letter.
    /// </summary>
    public Task<LinkResult> FollowLink(string link)
    {
        if (ReadToken<AddFriendsShareData>(link, ShareToken.AddFriendsKey) is { } friend)
            return ReferralManager.Instance!.Follow(friend.playerId, friend.invitation, isReferral: false);
        var referral = ReadToken<ReferralData>(link, ShareToken.ReferralKey) ?? ReadToken<ReferralData>(link, ShareToken.SecondStoreKey);
        return referral is null
            ? Task.FromResult(LinkResult.None)
            : ReferralManager.Instance!.Follow(referral.playerId, referral.name, isReferral: true, referral.Challanged);
    }

    private static T? ReadToken<T>(string link, string key) where T : class, new() =>
        ShareToken.Find(link, key) is { Length: > 0 } token ? ShareToken.Read<T>(token) : null;
}
