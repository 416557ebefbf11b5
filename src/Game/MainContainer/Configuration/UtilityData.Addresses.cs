using Orvel_Kestrin;

namespace UTF;

// Addresses of pages and services. The hosts are settings of the installation.
public static partial class UtilityData
{
    private const string ContentFolder = "/hollowmere/androidassets";

    public static string privacyPolicy => Deployment.Current.PrivacyPolicy;
    public static string termsAndConditions => Deployment.Current.TermsAndConditions;
    public static string moreGamesUrl => Deployment.Current.MoreGames;
    public static string rateUsUrl => Deployment.Current.RateUs;
    public static string ReferralLink => Deployment.Current.Referral;
    public static string AddFriendsLink => Deployment.Current.AddFriends;

    /// <summary>The local time follows.</summary>
    public static string TimerServerLink => Deployment.Current.ServerClock;
    public static string apiUrl => Deployment.Current.Location;

    /// <summary>The level number follows.</summary>
    public static string LocalizationLevelFilePathPrimary =>
        $"{MakersServer}{ContentFolder}/languagesheet/{LOCALIZATION_FILE_NAME}";
    public static string LocalizationLevelFilePathAlternative =>
        $"{AlternateServer}{ContentFolder}/languagesheet/{LOCALIZATION_FILE_NAME}";

    public static string CommonShaderOrvelPath => $"{MakersServer}{ContentFolder}/common/";
    public static string CommonShaderAlternativePath => $"{AlternateServer}{ContentFolder}/common/";
    public static string EaredCoinsPuzzleShaderOrvelPath => $"{MakersServer}{ContentFolder}/earnedcoins/";
    public static string EaredCoinsPuzzleAlternativePath => $"{AlternateServer}{ContentFolder}/earnedcoins/";

    // The stand-alone games have no regional servers.
    public static string customLoadMiniGameOrvel => $"{Deployment.Current.ContentServer}{ContentFolder}/customgames/";
    public static string customLoadMiniGameAlternative =>
        $"{Deployment.Current.AlternateContentServer}{ContentFolder}/customgames/";

    public static string newsNewReleasePromotionNewsPageXmlAndLevelsComingSoon =>
        $"{MakersServer}{ContentFolder}/NewsPageNewRelease.xml";

    private static string MakersServer =>
        Run.usesRegionalServers ? Deployment.Current.RegionalContentServer : Deployment.Current.ContentServer;

    private static string AlternateServer =>
        Run.usesRegionalServers ? Deployment.Current.RegionalAlternateContentServer : Deployment.Current.AlternateContentServer;
}
