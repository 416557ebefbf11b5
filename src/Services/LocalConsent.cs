using BrindleCove.Engine;
using Orvel_Kestrin;

namespace BrindleCove.Services;

/// <summary>Asks with a page of the game, once, where the installation has adverts. The answer stays in the player's settings.</summary>
internal sealed class LocalConsent(GameHost host) : IConsentPlatform, IConsentForm
{
    /// <summary>Set to 1 when adverts may suit the player, else to 0.</summary>
    private const string Setting = "advert consent";

    public bool IsFormAvailable => Deployment.Current.HasAdverts;

    public ConsentStatus Status => !IsFormAvailable ? ConsentStatus.NotRequired
        : host.Settings.Has(Setting) ? ConsentStatus.Obtained
        : ConsentStatus.Required;

    public Task Update() => Task.CompletedTask;

    public Task<IConsentForm> LoadForm() => Task.FromResult<IConsentForm>(this);

    public async Task Show()
    {
        host.Settings.Set(Setting, await ConsentForm.Ask(host) ? 1 : 0);
        host.Settings.Save();
    }
}
