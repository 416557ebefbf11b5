using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using UTF;

namespace Orvel_Kestrin;

/// <summary>
/// Lets the player pick a language. While he tries them, two labels greet him in each; the texts of the page follow once he goes on.
/// </summary>
public sealed partial class LanguagePage : Component
{
    /// <summary>The panel has gone by then, so nobody sees the texts change.</summary>
    private const float ClosingSeconds = 0.2f;

    private bool isClose;

    public Panel? languagePanel;
    public List<LanguageSlot> languageSlotObjects = [];
    public Label? LanguageText, ContinueText;

    /// <summary>The ticked language: its value in <see cref="Languages"/> plus one.</summary>
    [Runtime] public int currentLanguagePageIndex { get; private set; }

    private static GameData Data => DataManager.Instance.gameData;

    public static string GetLanguageFromInt(int index) =>
        (Enum.IsDefined((Languages)(index - 1)) ? (Languages)(index - 1) : Languages.ENGLISH).ToString();

    public void HandleSlotManager(LanguageSlot slot)
    {
        if (isClose)
            return;
        currentLanguagePageIndex = slot.LanguageId;
        LocalizationManager.Language = GetLanguageFromInt(slot.LanguageId);
        updateUi();
    }

    /// <summary>Goes on among the settings.</summary>
    public void Continue()
    {
        if (isClose)
            return;
        isClose = true;
        if (Data.currentLanguage != currentLanguagePageIndex)
            Choose();
        languagePanel!.Close();
        After(ClosingSeconds, DelayI);
    }

    /// <summary>Goes on to the main menu: the first start is over.</summary>
    public void FirstContinue()
    {
        if (isClose)
            return;
        isClose = true;
        Choose();
        languagePanel!.Close();
        After(ClosingSeconds, OpenMainMenu);
    }

    public void updateUi()
    {
        foreach (var slot in languageSlotObjects)
            slot.MakeItActive(slot.LanguageId == currentLanguagePageIndex);
        Greet(LanguageText!, Languages1);
        Greet(ContinueText!, continues);
    }

    protected override void Created()
    {
        foreach (var slot in languageSlotObjects)
            slot.Object.Require<PushButton>().Clicked.Add(() => HandleSlotManager(slot));
    }

    protected override void Enabled()
    {
        isClose = false;
        currentLanguagePageIndex = Data.currentLanguage;
        updateUi();
    }

    // Saved at once: a player who can't read the page must not lose his language to a crash.
    private void Choose()
    {
        (Data.currentLanguage, Data.currentLang) = (currentLanguagePageIndex, GetLanguageFromInt(currentLanguagePageIndex));
        DataManager.Instance.SaveGameData();
        DataManager.Instance.LoadLocalizationFromResources(currentLanguagePageIndex);
        UtilityClass.AnalyticsLanguage(Data.currentLang);
    }

    private void DelayI()
    {
        isClose = false;
        LocalizationManager.Language = Data.currentLang;
        DataManager.Instance.InvokeUIUpdate();
    }

    private void OpenMainMenu()
    {
        LocalizationManager.Language = Data.currentLang;
        Host.Scenes.Load(UtilityData.newMainMenuSceneName);
    }

    private void Greet(Label label, IReadOnlyList<string> words)
    {
        var index = Math.Max(0, currentLanguagePageIndex - 1);
        label.Style = label.Style with { Raw = (Languages)index is Languages.ARABIC or Languages.HEBREW };
        label.Text = words[index];
    }
}
