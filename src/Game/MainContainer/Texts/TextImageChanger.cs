using BrindleCove.Engine;

namespace Orvel_Kestrin;

/// <summary>Shows pictures with English words in them to English players, and texts to all others.</summary>
public sealed class TextImageChanger : Component
{
    public List<SceneObject> Images = [];
    public List<SceneObject> Texts = [];

    public void SetImageText()
    {
        var isEnglish = LanguagePage.LanguageOf(DataManager.Instance.gameData.currentLanguage) is Languages.ENGLISH;
        Images.ForEach(item => item.SelfShown = isEnglish);
        Texts.ForEach(item => item.SelfShown = !isEnglish);
    }

    protected override void Enabled() => SetImageText();
}
