using Orvel_Kestrin;

namespace UTF;

// Addresses of pages and services. The hosts are settings of the installation.
public static partial class UtilityData
{
    public static string privacyPolicy => Deployment.Current.PrivacyPolicy;
    public static string termsAndConditions => Deployment.Current.TermsAndConditions;
    public static string moreGamesUrl => Deployment.Current.MoreGames;
    public static string rateUsUrl => Deployment.Current.RateUs;
    public static string ReferralLink => Deployment.Current.Referral;
    public static string FaceBookLinkText => Deployment.Current.Facebook;
    public static string InstagramLinkText => Deployment.Current.Instagram;
    public static string TwitterLinkText => Deployment.Current.Twitter;
    public static string WhatsAppLinkText => Deployment.Current.WhatsApp;
    public static string WhatsAppChannelLinkText => Deployment.Current.WhatsAppChannel;
    public static string AddFriendsLink => Deployment.Current.AddFriends;

    /// <summary>An XML list whose first "version" is the newest.</summary>
    public static string linkForUpdatePopUp => Deployment.Current.Updates;

    /// <summary>The local time follows.</summary>
    public static string TimerServerLink => Deployment.Current.ServerClock;
    public static string apiUrl => Deployment.Current.Location;
}
