/*
 * Builds the settings page used outside the levels, on top of the rows that CommonSettings
 * supplies. Language and credits open their pages by themselves; the other buttons of the table
 * are stored in the SettingsManager, which has to act on them. The states change what is visible
 * or waiting after Build has filled those fields.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Orvel_Kestrin;

namespace BrindleCove.Content.Shell;

/// <summary>The settings outside the levels.</summary>
public sealed class SettingsScene : PageScene<SettingsManager>
{
    public override IReadOnlyDictionary<string, Action<Scene>> States { get; } = new Dictionary<string, Action<Scene>>
    {
        ["all"] = When(settings =>
        {
            // These three are shown explicitly, so the state does not depend on what the manager
            // has decided about them.
            foreach (var button in new[] { settings.gdprBtn!, settings.rateUs!, settings.restoreProcess! })
                button.Object.Show();
            // With sign-in hidden, nine of the ten buttons are left.
            settings.LoginButton!.Object.Hide();
        }),
        ["gifts"] = When(static settings =>
        {
            // The counts are set in the shared WaitingPost, not on this page, so its instance must
            // exist before the state runs.
            WaitingPost.Instance!.Set(Post.Gifts, 2);
            WaitingPost.Instance.Set(Post.Requests, 1);
        }),
    };

    protected override void Build(SceneObject page, SettingsManager settings)
    {
        var window = Window(page, SettingsRows.Width, 0, "Settings");
        // Negative distances let the button stand out by 22 over the corner of the window.
        var gifts = window.Object.RoundButton(Signs.Gift).At(Side.TopStart, -22, -22, 72, 72);
        // The badge starts at 0 and is given to GiftsDoor as the label for its count.
        gifts.Object.Tells("Gifts").Add<GiftsDoor>().Count = gifts.Badge(0);
        var (rows, _) = window.CommonSettings();
        rows.Rule();
        var buttons = rows.Table(76, columns: 3);
        buttons.Button("Settings_Language", Signs.Globe, size: 25).Opens<LanguagePage>();
        settings.LoginButton = buttons.Button("Settings_SignIn", Signs.Person, size: 25);
        settings.restoreProcess = buttons.Button("Restore", Signs.Loading, size: 25);
        buttons.Button("Credits", Signs.Star, size: 25).Opens<CreditsManager>();
        settings.termsBtn = buttons.Button("Terms_Title", Signs.Book, size: 25);
        settings.pribvacyPolicyBtn = buttons.Button("Privacy_Title", Signs.Lock, size: 25);
        settings.rateUs = buttons.Button("Settings_Rate", Signs.Trophy, size: 25);
        settings.gdprBtn = buttons.Button("Settings_Adverts", Signs.Newsreel, size: 25);
        settings.InviteButton = buttons.Button("Invite", Signs.Letter, size: 25);
        settings.QuitButton = buttons.Button("Settings_Quit", Signs.Door, size: 25);
    }
}
