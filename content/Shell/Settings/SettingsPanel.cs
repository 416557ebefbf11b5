/*
 * Builds the settings as a pop-up of the main menu and wires its buttons to the SettingsManager it
 * returns. The terms, privacy, restore and language pages are made under the same parent as the
 * pop-up, not inside it, and the manager gets references to them.
 */
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Orvel_Kestrin;

namespace BrindleCove.Content.Shell;

/// <summary>The settings of the main menu.</summary>
internal static class SettingsPanel
{
    public static SettingsManager Settings(this SceneObject pages)
    {
        var panel = pages.PopUp(1060, 900, "Settings", closes: true);
        panel.Whole!.Name = "settings";
        // The manager sits on the whole pop-up, while rows and buttons go into its field.
        var page = panel.Whole.Add<SettingsManager>();
        page.settingsPanel = panel;
        var rows = panel.Field!.Column(14, new(56, 64, 56, 40), Align.Center);
        rows.CommonSettings();
        rows.Rule();
        // Buttons fill the table in the order of the calls: nine of them make three full rows.
        var buttons = rows.Table(76, columns: 3);
        page.LanguageButton = buttons.Button("Settings_Language", Signs.Globe, size: 25);
        page.LoginButton = buttons.Button("Settings_SignIn", Signs.Person, size: 25);
        page.restoreProcess = buttons.Button("Restore", Signs.Cloud, size: 25);
        page.CreditsButton = buttons.Button("Credits", Signs.Star, size: 25);
        page.termsBtn = buttons.Button("Terms_Title", Signs.Book, size: 25);
        page.pribvacyPolicyBtn = buttons.Button("Privacy_Title", Signs.Lock, size: 25);
        page.rateUs = buttons.Button("Settings_Rate", Signs.Trophy, size: 25);
        page.gdprBtn = buttons.Button("Settings_Adverts", Signs.Film, size: 25);
        page.QuitButton = buttons.Button("Settings_Quit", Signs.Door, size: 25);
        (page.Terms, page.Policy, page.RestorePage) = (pages.TermsOfUse(), pages.Privacy(), pages.RestoreProgress());

        // Languages gives back the page and its confirming button; the click has to be connected
        // here.
        var (languages, go) = pages.Languages();
        page.languagePanel = languages.languagePanel;
        go.Clicked.Calls(languages.Continue);
        return page;
    }
}
