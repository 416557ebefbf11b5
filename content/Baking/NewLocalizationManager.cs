using System.Text.Json;
using BrindleCove.Content.Baking;
using BrindleCove.Engine;
using Orvel_Kestrin;
using UTF;

namespace Pell_Common.Localization;

/// <summary>Writes the texts of a sheet in all languages into one file, for other programs. The game itself finds them in its bundles.</summary>
public static class NewLocalizationManager
{
    private const string Levels = "Pell1/Level";

    /// <param name="LanguageData">By language, its value in <see cref="Languages"/> plus one: its texts by their keys.</param>
    public sealed record LanguageLocalization(SortedDictionary<int, Dictionary<string, string>> LanguageData);

    /// <summary>One file for each level, and one for all that stands around them.</summary>
    /// <returns>Their number.</returns>
    public static int CreateFiles(string folder)
    {
        string[] levels = [.. Bakery.AllScenes.Where(scene => scene.StartsWith(Levels, StringComparison.Ordinal) && TextSource.Find(scene) is not null)];
        foreach (var level in levels)
            CreateLocalizationFile(level, $"Level {int.Parse(level[Levels.Length..])}", folder);
        CreateLocalizationFile(LocalizationManager.ShellWords, UtilityData.maincontainerCsv, folder);
        return levels.Length + 1;
    }

    private static void CreateLocalizationFile(string scene, string fileName, string folder)
    {
        var table = TextSource.Find(scene)!;
        var data = Enum.GetValues<Languages>().ToDictionary(language => (int)language + 1, language => table.In(language.ToString()));
        WholeFile.Write(Path.Combine(folder, $"localization_data{fileName}.json"), JsonSerializer.SerializeToUtf8Bytes(new LanguageLocalization(new(data))));
    }
}
