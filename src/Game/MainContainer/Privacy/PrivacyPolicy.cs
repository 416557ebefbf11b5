using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using UTF;

namespace Orvel_Kestrin;

/// <summary>A text to read, with a way to write to the makers where they have an address.</summary>
public sealed class PrivacyPolicy : Component
{
    private const string Subject = "Pell_C_Mail_Subject", Body = "Pell_C_Mail_Body";

    public Panel? PrivacyPanel;
    public ScrollView? privacyScrollView;
    public PushButton? contactUs;

    /// <summary>Opens a page of the makers' website; where there is none, this one.</summary>
    public void Open(string address)
    {
        if (address == "")
            PrivacyPanel!.Whole!.Show();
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

    protected override void Created() => contactUs?.Clicked.Add(OnContactUsClick);

    protected override void Enabled()
    {
        privacyScrollView!.Position = new(0, 1);
        contactUs?.Object.SelfShown = Deployment.Current.Support != "";
    }
}
