using BrindleCove.Engine;
using Orvel_Kestrin;

namespace BrindleCove.Services;

/// <summary>Asks with a page of the game, once, where the installation has adverts. The answer stays in the player's settings.</summary>
internal sealed class LocalConsent(GameHost host) : IConsentPlatform, IConsentForm
{
    /// <summary>
    /// Set to 0 when adverts may suit the player, else to 1. A number, no choice: it belongs to his account, and of two
    /// answers the larger one stays, so no yes from another computer takes back his no.
    /// </summary>
    private const string Setting = "advert refusal";

    public bool IsFormAvailable => Deployment.Current.HasAdverts;

    public ConsentStatus Status => !IsFormAvailable ? ConsentStatus.NotRequired
        : host.Settings.Has(Setting) ? ConsentStatus.Obtained
        : ConsentStatus.Required;

    public Task Update() => Task.CompletedTask;

    public Task<IConsentForm> LoadForm() => Task.FromResult<IConsentForm>(this);

    public async Task Show()
    {
        host.Settings.Set(Setting, await ConsentForm.Ask(host) ? 0 : 1);
        host.Settings.Save();
    }
}
