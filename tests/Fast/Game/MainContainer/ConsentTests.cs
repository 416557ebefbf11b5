/*
 * Checks when the consent form may appear and when adverts may start. Platform plays the consent
 * service, the form and the adverts at once and records the order of events in Steps. The script
 * has to wait for the accepted terms, and repeated calls must not repeat a step.
 */
using Orvel_Kestrin;
using Xunit;
using static Orvel_Kestrin.ConsentStatus;

namespace BrindleCove.Tests.Game.MainContainer;

public sealed class ConsentTests
{
    private sealed class Platform(bool hasForm, params ConsentStatus[] statuses) : IConsentPlatform, IConsentForm, IAdverts
    {
        private int answered;

        public List<string> Steps { get; } = [];
        /// <summary>
        /// Each answered form moves on to the next status and the last one repeats, so Required,
        /// Obtained changes after one form.
        /// </summary>
        public ConsentStatus Status => statuses[Math.Min(answered, statuses.Length - 1)];
        public bool IsFormAvailable => hasForm;
        /// <summary>
        /// Fails only for an unknown status without a form, as if the service were out of reach; no
        /// adverts start then.
        /// </summary>
        public Task Update() => Status == Unknown && !hasForm ? Task.FromException(new HttpRequestException("No answer.")) : Task.CompletedTask;
        public Task<IConsentForm> LoadForm() => Task.FromResult<IConsentForm>(this);
        public void Initialize() => Steps.Add("adverts");
        public Task Watch(Action watched) => Task.CompletedTask;

        public Task Show()
        {
            Steps.Add("form");
            answered++;
            return Task.CompletedTask;
        }
    }

    [Theory]
    [InlineData(true, "form", true, Required, Obtained)]
    [InlineData(true, "", true, Obtained)]
    [InlineData(true, "adverts", false, NotRequired)]
    [InlineData(true, "adverts", false, Unknown)]
    [InlineData(false, "", false, NotRequired)]
    [InlineData(false, "", false, Unknown)]
    public void AdvertsWaitForThePlayersConsent(bool hasForm, string steps, bool wasAsked, params ConsentStatus[] statuses)
    {
        var platform = new Platform(hasForm, statuses);
        using var game = new ShellGame();
        (OutsideServices.Current.Consent, OutsideServices.Current.Adverts) = (platform, platform);
        var script = game.Data.Object.Add<GDPRScript>();
        game.Step(5);
        Assert.Empty(platform.Steps);       // the terms come first

        game.Data.gameData.PrivacyPolicyAccepted = true;
        script.InitializeConsentForm();
        // The second call comes while the first is still under way and must add neither a form nor
        // a start of the adverts.
        script.InitializeConsentForm();
        game.Step(9);
        Assert.Equal((steps, wasAsked), (string.Join(' ', platform.Steps), game.Data.gameData.isConsentFormShown));
    }

    [Fact]
    public void TheAnswerCanBeChanged()
    {
        var platform = new Platform(true, Obtained);
        using var game = new ShellGame();
        OutsideServices.Current.Consent = platform;
        game.Data.gameData.PrivacyPolicyAccepted = true;
        var script = game.Data.Object.Add<GDPRScript>();
        // This first call only gets the form ready; showing it takes the second one, so Steps ends
        // with a single form.
        script.ShowForm();
        game.Step(5);
        Assert.True(script.CanShowForm);
        script.ShowForm();
        game.Step(9);
        Assert.Equal(["form"], platform.Steps);
    }
}
