using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace Orvel_Kestrin;

/// <summary>A text to read, with a way to write to the makers where they have an address.</summary>
public class PrivacyPolicy : Component, IPage
{
    public static string Scene => "Shell/Privacy";

    public PushButton? contactUs;

    /// <summary>Tells who sees what players share.</summary>
    public LocalizeText? SharedText;

    /// <summary>Opens a page of the makers' website; where there is none, or it can't be opened, one of the game's own.</summary>
    public static void Open<T>(GameHost host, string address) where T : PrivacyPolicy, IPage
    {
        if (address == "" || !Links.Open(address))
            Page.Open<T>(host);
    }

    protected override void Created()
    {
        if (SharedText is not null && Deployment.Keeper is { } host)
            (SharedText.LocalizationKey, SharedText.Object.Require<Label>().Text) = ("", LocalizationManager.Localize("Privacy_There", host));
        contactUs?.Clicked.Add(WeblinkManager.OnMailLinkClick);
        contactUs?.Object.SelfShown = Deployment.Current.Support != "";
    }
}

/// <summary>What the player has accepted at the first start.</summary>
public sealed class TermsOfUse : PrivacyPolicy, IPage
{
    public static new string Scene => "Shell/Terms";
}
