using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using UTF;

namespace Orvel_Kestrin;

/// <summary>A text to read, with a way to write to the makers where they have an address.</summary>
public class PrivacyPolicy : Component, IPage
{
    private const string Subject = "Pell_C_Mail_Subject", Body = "Pell_C_Mail_Body";

    public static string Scene => "Shell/Privacy";

    public PushButton? contactUs;

    /// <summary>Opens a page of the makers' website; where there is none, one of the game's own.</summary>
    public static void Open<T>(GameHost host, string address) where T : PrivacyPolicy, IPage
    {
        if (address == "")
            Page.Open<T>(host);
        else
            Links.Open(address);
    }

    public void OnContactUsClick()
    {
        Links.Open(Mail());
        UtilityClass.AnalyticsForMail();
    }

    /// <summary>A link that begins a mail with its first words in the player's language.</summary>
    private static string Mail()
    {
        var here = Deployment.Current;
        return $"mailto:{here.Support}?cc={string.Join(',', here.SupportCopies)}"
            + $"&subject={Uri.EscapeDataString($"Regarding {LocalizationManager.Localize(Subject)}")}&body={Uri.EscapeDataString(LocalizationManager.Localize(Body))}";
    }

    protected override void Created()
    {
        contactUs?.Clicked.Add(OnContactUsClick);
        contactUs?.Object.SelfShown = Deployment.Current.Support != "";
    }
}

/// <summary>What the player has accepted at the first start.</summary>
public sealed class TermsOfUse : PrivacyPolicy, IPage
{
    public static new string Scene => "Shell/Terms";
}
