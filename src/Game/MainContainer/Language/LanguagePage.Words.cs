namespace Orvel_Kestrin;

// In the order of Languages. The Arabic and Hebrew words are stored as they are displayed, from left to right.
public sealed partial class LanguagePage
{
    /// <summary>How each language calls itself.</summary>
    public static IReadOnlyList<string> Names { get; } =
    [
        "English", "العربية", "Français", "Deutsch", "Ελληνικά", "Italiano", "Polski", "Português", "Русский", "Türkçe", "简体中文", "繁體中文", "Dansk",
        "日本語", "한국어", "Bahasa Melayu", "Español", "Svenska", "Tiếng Việt", "Nederlands", "Čeština", "עברית", "Bahasa Indonesia", "ไทย", "Magyar", "हिन्दी",
    ];

    private static readonly string[] Languages1 =
    [
        "Language", "ﺔﻐﻟ", "Langue", "Sprache", "Γλώσσα", "Lingua", "Język", "Linguagem", "Язык", "Dil", "语言", "語言", "Sprog",
        "言語", "언어", "Bahasa", "Idioma", "Språk", "Ngôn ngữ", "Taal", "Jazyk", "הפש", "Bahasa", "ภาษา", "Nyelv", "भाषा",
    ];

    private static readonly string[] continues =
    [
        "Continue", "ﻞﻤﻜﻳ", "Continuer", "Weitermachen", "Να συνεχίσει", "Continua", "Kontynuować", "Continuar", "Продолжать", "Devam etmek", "继续", "繼續",
        "Blive ved", "続く", "계속하다", "teruskan", "Continuar", "Fortsätta", "Tiếp tục", "Doorgaan", "Pokračovat", "ךיִׁשמַהְל", "Melanjutkan",
        "ดำเนินการต่อ", "Folytatni", "जारी रखना",
    ];
}
