using System.Text.RegularExpressions;
using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using CsvHelper;
using Orvel_Kestrin;

namespace BrindleCove.Content.Baking;

/// <summary>
/// Reads the Texts.csv of a level or of the shell: the first column holds the keys, each other one the texts of the language it is
/// headed with, English first. An empty field is a text still to be translated; a new row may end after the English text.
/// </summary>
public static partial class TextSource
{
    private const int NewRow = 2;

    internal static readonly CsvReaderOptions Format = new()
    {
        Separator = ',',
        TrimWhitespace = true,
        TrimInsideQuotes = true,
        TrackLineNumbers = true,
        MalformedData = CsvMalformedDataHandling.Throw,
        FieldCountMismatch = CsvFieldCountHandling.Allow,
    };

    /// <summary>The texts of all scenes, also of those that this program doesn't know.</summary>
    public static IEnumerable<TextTable> All => Packages.OwnFiles(Packages.ContentFolder, ".csv").Select(Read);

    /// <summary>Where the texts of a scene lie: beside its code.</summary>
    public static string PathOf(string scene) => Path.Combine(Packages.ContentFolder, scene, "Texts.csv");

    /// <summary>The texts of a scene; none when it has no words of its own.</summary>
    /// <exception cref="BakeException">The table has a fault; the message names the line.</exception>
    public static TextTable? Find(string scene) => File.Exists(PathOf(scene)) ? Read(PathOf(scene)) : null;

    /// <exception cref="BakeException">The table has a fault; the message names the line.</exception>
    public static TextTable Read(string path)
    {
        using var csv = CsvReader.FromFile(path, Format);
        try
        {
            return Read(csv);
        }
        catch (CsvFormatException error)
        {
            throw new BakeException($"{path}, line {error.LineNumber}: {error.Message}", error);
        }
        catch (InvalidDataException error)
        {
            throw new BakeException($"{path}, line {csv.LineNumber}: {error.Message}", error);
        }
    }

    /// <summary>The same table with marks in the Thai texts where a line may end.</summary>
    public static TextTable SeparateThaiWords(TextTable table)
    {
        var column = table.Languages.ToList().IndexOf(nameof(Languages.THAI));
        if (column < 0)
            return table;
        var thai = ThaiWords.Separate([.. table.Texts.Values.Select(row => row[column])]);
        return table with
        {
            Texts = table.Texts.Zip(thai).ToDictionary(pair => pair.First.Key, pair => (string[])[.. pair.First.Value[..column], pair.Second, .. pair.First.Value[(column + 1)..]]),
        };
    }

    private static TextTable Read(CsvReader csv)
    {
        string[] languages = [.. csv.Headers.Skip(1)];
        if (languages.FirstOrDefault() != nameof(Languages.ENGLISH))
            throw new InvalidDataException($"the second column must be {nameof(Languages.ENGLISH)}, which stands in for missing texts.");
        if (languages.Except(Enum.GetNames<Languages>()).FirstOrDefault() is { } unknown)
            throw new InvalidDataException($"the game has no language \"{unknown}\". The names are those of {nameof(Languages)}.");

        var texts = new SortedDictionary<string, string[]>(StringComparer.Ordinal);
        while (csv.Read())
        {
            var key = csv.GetString(0);
            if (key.Length == 0)
                continue;
            if (csv.FieldCount != NewRow && csv.FieldCount != csv.Headers.Count)
                throw new InvalidDataException($"\"{key}\" has {csv.FieldCount - 1} texts for {languages.Length} languages. Is a text with a comma without quotes?");
            string[] row = [.. languages.Select((_, column) => column + 1 < csv.FieldCount ? csv.GetString(column + 1) : "")];
            if (row[0].Length == 0)
                throw new InvalidDataException($"\"{key}\" has no English text.");
            var places = Places(row[0]);
            if (languages.Zip(row).FirstOrDefault(text => text.Second.Length > 0 && !places.SetEquals(Places(text.Second))).First is { } language)
                throw new InvalidDataException($"\"{key}\" doesn't have the same places for values, such as {{0}}, in {language} and in English.");
            if (!texts.TryAdd(key, row))
                throw new InvalidDataException($"\"{key}\" is there twice.");
        }
        return new(languages, texts);
    }

    private static HashSet<string> Places(string text) => [.. Place.Matches(text).Select(place => place.Value)];

    [GeneratedRegex(@"\{\d+\}")]
    private static partial Regex Place { get; }
}
