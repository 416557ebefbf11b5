using UTF;

namespace Orvel_Kestrin;

/// <summary>A page where players meet.</summary>
/// <param name="Report">Notes that somebody went there.</param>
public sealed record WeblinkSO(string Name, string Url, Action Report);

/// <summary>The ways to the makers: their pages, and mails to them.</summary>
public static class WeblinkManager
{
    private const string Subject = "Pell_C_Mail_Subject", Body = "Pell_C_Mail_Body";

    /// <summary>The pages that this installation knows.</summary>
    public static IReadOnlyList<WeblinkSO> Community =>
    [
        .. new WeblinkSO[]
        {
            new("Facebook", UtilityData.FaceBookLinkText, UtilityClass.AnalyticsForFaceBook),
            new("Instagram", UtilityData.InstagramLinkText, UtilityClass.AnalyticsForInstagram),
            new("Twitter", UtilityData.TwitterLinkText, UtilityClass.AnalyticsForTwitter),
            new("WhatsApp", UtilityData.WhatsAppLinkText, UtilityClass.AnalyticsForWhatsAppNumber),
            new("WhatsApp Channel", UtilityData.WhatsAppChannelLinkText, UtilityClass.AnalyticsForWhatsAppChannel),
        }.Where(place => place.Url != ""),
    ];

    public static void OnLinkClick(WeblinkSO place)
    {
        if (Links.Show(place.Url))
            place.Report();
    }

    /// <summary>Begins a mail to the makers with its first words in the player's language.</summary>
    public static void OnMailLinkClick()
    {
        var here = Deployment.Current;
        Links.Show(Mail(here.Support, $"Regarding {LocalizationManager.Localize(Subject)}", LocalizationManager.Localize(Body), here.SupportCopies), here.Support);
        UtilityClass.AnalyticsForMail();
    }

    /// <summary>A link that begins a mail. Its words arrive whole, whatever they hold.</summary>
    /// <param name="receiver">Empty for a mail whose receiver the player chooses.</param>
    public static string Mail(string receiver, string subject, string body, params string[] copies) =>
        $"mailto:{receiver}?{(copies.Length > 0 ? $"cc={string.Join(',', copies)}&" : "")}subject={Uri.EscapeDataString(subject)}&body={Uri.EscapeDataString(body)}";
}
