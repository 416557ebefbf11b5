using System.Globalization;
using BrindleCove.Engine;

namespace Orvel_Kestrin;

/// <summary>
/// Every text that the player reads, by its key. The words of buttons and pages are always there, those of a scene while it is open.
/// </summary>
public static class LocalizationManager
{
    /// <summary>The template that holds the words of all buttons and pages.</summary>
    public const string ShellWords = "Shell";

    /// <summary>The template that all levels begin with, and what is said in all of them.</summary>
    public const string LevelWords = "Level/Frame";

    private sealed class Store
    {
        public string Language = nameof(Languages.ENGLISH);
        public Languages TextLanguage;
        public Action? Changed;

        /// <summary>By scene, each once one of its texts was wanted.</summary>
        public readonly Dictionary<string, Dictionary<string, string>> Texts = [];
    }

    /// <summary>Tags in the order of <see cref="Languages"/>.</summary>
    private static readonly Language[] tags =
    [
        .. "en ar fr de el it pl pt ru tr zh-Hans zh-Hant da ja ko ms es sv vi nl cs he id th hu hi".Split(' ').Select(tag => new Language(tag)),
    ];

    private static Store Run => GameHost.Current.State<Store>();

    /// <summary>Whatever shows texts looks them up again.</summary>
    public static event Action OnLocalizationChanged
    {
        add => Run.Changed += value;
        remove => Run.Changed -= value;
    }

    /// <summary>
    /// Name of the language that the player has chosen. Texts and reading direction follow once <see cref="LoadTexts"/> has brought
    /// them: while a player tries languages, the page stays readable.
    /// </summary>
    public static string Language
    {
        get => Run.Language;
        set
        {
            Run.Language = value;
            GameHost.Current.Language = tags[(int)Run.TextLanguage];
            Run.Changed?.Invoke();
        }
    }

    /// <summary>Looks texts up in another language from now on. Setting <see cref="Language"/> then shows them.</summary>
    public static void LoadTexts(Languages language)
    {
        Run.TextLanguage = language;
        Run.Texts.Clear();
    }

    /// <summary>A language by its tag, or by its name in <see cref="Languages"/>; null for one that the game doesn't know.</summary>
    public static Languages? Find(string name) => Array.FindIndex(tags, known => known.Tag == name) is >= 0 and var index ? (Languages)index
        : Enum.TryParse<Languages>(name, ignoreCase: true, out var language) ? language : null;

    /// <summary>Shows everything in a language; English for one that the game doesn't know.</summary>
    public static void Show(string name)
    {
        var language = Find(name) ?? Languages.ENGLISH;
        LoadTexts(language);
        Language = language.ToString();
    }

    /// <summary>The text of a key; one that has none is shown itself.</summary>
    public static string Localize(string key)
    {
        if (TextsOf(ShellWords).TryGetValue(key, out var text))
            return text;
        var scenes = GameHost.Current.Scenes.All;
        for (var i = scenes.Count - 1; i >= 0; i--)
        {
            if (TextsOf(scenes[i].Name).TryGetValue(key, out text))
                return text;
        }
        return TextsOf(LevelWords).GetValueOrDefault(key, key);
    }

    /// <summary>The same with values in place of {0}, {1} and so on.</summary>
    public static string Localize(string key, params object[] values) =>
        string.Format(CultureInfo.InvariantCulture, Localize(key), values);

    private static Dictionary<string, string> TextsOf(string scene)
    {
        var store = Run;
        if (!store.Texts.TryGetValue(scene, out var texts))
            store.Texts[scene] = texts = Read(scene, store.TextLanguage) ?? [];
        return texts;
    }

    private static Dictionary<string, string>? Read(string scene, Languages language)
    {
        var host = GameHost.Current;
        try
        {
            return host.Options.Scenes.ReadTexts(scene)?.In(language.ToString());
        }
        catch (BundleException error)       // the scene is shown with the keys of its texts, and fetched anew next time
        {
            host.Log.Error($"The texts of {scene} can't be read: {error.Message}");
            return null;
        }
    }
}
