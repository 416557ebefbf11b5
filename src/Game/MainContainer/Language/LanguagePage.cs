using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using UTF;

namespace Orvel_Kestrin;

/// <summary>
/// Lets the player pick a language. While he tries them, two labels greet him in each; all other texts follow once the page has gone.
/// </summary>
public sealed partial class LanguagePage : Component, IPage
{
    public static string Scene => "Shell/Languages";

    public List<LanguageSlot> languageSlotObjects = [];
    public Label? LanguageText, ContinueText;

    public PushButton? ContinueButton;

    /// <summary>The ticked language: its value in <see cref="Languages"/> plus one.</summary>
    [Runtime] public int currentLanguagePageIndex { get; private set; }

    private static GameData Data => DataManager.Instance.gameData;

    /// <summary>The one that was saved, by its value plus one. English for a language that only a newer game knows.</summary>
    public static Languages LanguageOf(int index) => Enum.IsDefined((Languages)(index - 1)) ? (Languages)(index - 1) : Languages.ENGLISH;

    public static string GetLanguageFromInt(int index) => LanguageOf(index).ToString();

    public void HandleSlotManager(LanguageSlot slot)
    {
        currentLanguagePageIndex = slot.LanguageId;
        LocalizationManager.Language = GetLanguageFromInt(slot.LanguageId);
        updateUi();
    }

    public void Continue()
    {
        Choose();
        Page.Of(this).Close();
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
        ContinueButton!.Clicked.Add(Continue);
        Page.Of(this).Closed.Add(ShowChosen);
        currentLanguagePageIndex = (int)LanguageOf(Data.currentLanguage) + 1;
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

    private static void ShowChosen()
    {
        LocalizationManager.Language = GetLanguageFromInt(Data.currentLanguage);
        DataManager.Instance.InvokeUIUpdate();
    }

    private void Greet(Label label, IReadOnlyList<string> words)
    {
        var language = LanguageOf(currentLanguagePageIndex);
        label.Style = label.Style with { Raw = language is Languages.ARABIC or Languages.HEBREW };
        label.Text = words[(int)language];
    }
}
