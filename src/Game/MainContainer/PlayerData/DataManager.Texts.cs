namespace Orvel_Kestrin;

public sealed partial class DataManager
{
    /// <summary>
    /// Brings the texts of a language, given by its value in <see cref="Languages"/> plus one. Setting
    /// <see cref="LocalizationManager.Language"/> then shows them.
    /// </summary>
    public void LoadLocalizationFromResources(int language) => LocalizationManager.LoadTexts(LanguagePage.LanguageOf(language));

    private void ShowStoredLanguage()
    {
        LoadLocalizationFromResources(gameData.currentLanguage);
        LocalizationManager.Language = LanguagePage.GetLanguageFromInt(gameData.currentLanguage);
    }
}
