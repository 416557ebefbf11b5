using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using UTF;

namespace Orvel_Kestrin;

/// <summary>Lets the player invite friends to the game, and tells him when one has come.</summary>
public sealed class ReferralUIManager : Component, IPage
{
    public static string Scene => "Shell/Invite";

    /// <summary>What a friend who comes is worth.</summary>
    public Label? Offer;

    public PushButton? shareButton, MailButton;

    /// <summary>Leads to the pages where players meet, if there are any.</summary>
    public PushButton? CommunityButton;

    public ShareButton? PlainButton;

    public PassingNote? Note;

    private static GameData Game => DataManager.Instance.gameData;

    public static void Open()
    {
        UtilityClass.AnalyticsTitleShare();
        SocialRouter.Enter(static () => Page.Open<ReferralUIManager>(GameHost.Current));
    }

    public static void OpenFriends() => SocialRouter.Enter(static () => Page.Open<FriendsPage>(GameHost.Current));

    /// <summary>Tells what friends have earned who came by the player's link. It is paid already.</summary>
    public static void EnablePopUpCheck()
    {
        if (Game.referralCoins == 0)
            return;
        (UtilityData.REFERRAL_GIVE_COINS, Game.referralCoins) = (Game.referralCoins, 0);
        Game.referredCount++;
        DataManager.Instance.SaveGameData();
        UtilityClass.AnalyticsClaimReward();
        UtilityClass.AnalyticsReferredCount(Game.referredCount);
        PopUpPage.ShowPopup(POPUPID.REFFERAL_PANEL_GET_COINS);
        AchievementManager.Instance!.CommonAchievements_51();
    }

    public static void ClaimPopUp() => DataManager.Instance.ShowPaid(StorePageID.Coin, UtilityData.REFERRAL_GIVE_COINS);

    /// <summary>What a link brings, and how far it reaches.</summary>
    public static string Promise => LocalizationManager.Localize(Deployment.Keeper is null ? "Invite_Text_Here" : "Invite_Text", ReferralManager.GetCoinValue);

    public void ShareText() => Send(shareButton!, static link => ReferralShare.Copy(link));

    /// <summary>Who has no mail program gets the letter all the same.</summary>
    public void SendMail() => Send(MailButton!, static link =>
        Links.Open(WeblinkManager.Mail("", ReferralShare.Subject, ReferralShare.WriteLetter(link))) ? "Invite_Mailed"
        : ReferralShare.Copy(link) is "Invite_Copied" ? "Invite_NoMail" : "Share_Nowhere");

    protected override void Created()
    {
        Offer!.Text = Promise;
        shareButton!.Clicked.Add(ShareText);
        MailButton!.Clicked.Add(SendMail);
        CommunityButton!.Clicked.Add(() => PopUpPage.ShowPopup(POPUPID.COMMUNITYPAGE));
        CommunityButton.Object.SelfShown = WeblinkManager.Community.Count > 0;
    }

    /// <param name="way">Brings the link on its way, and says what to tell the player.</param>
    private async void Send(PushButton button, Func<string, string> way)
    {
        button.IsBusy = true;
        var link = await ReferralShare.GetReferralLink();
        if (!this.Exists())
            return;
        button.IsBusy = false;
        if (link is not "")
            ReferralShare.Note(UtilityClass.ReferralShareFirstClick, UtilityClass.AnalyticsReferralSharedBtn);
        Note!.Say(link is "" ? "People_No_Answer" : way(link));
    }
}
