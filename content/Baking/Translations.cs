using System.Security.Cryptography;
using System.Text;
using System.Text.RegularExpressions;
using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using Orvel_Kestrin;

namespace BrindleCove.Content.Baking;

/// <summary>
/// The texts of a scene on their way to a translator and back. He gets a sheet in the form of the scene's own, with the English beside
/// the column that is his, and notes that tell what is painted and what the hand does where the words alone would lead him astray. Which
/// English was translated is kept in a file beside the sheet, so that no translation outlives it unseen.
/// </summary>
/// <param name="scenes">The folder of all scenes.</param>
/// <param name="scene">The one whose texts these are. It has a sheet.</param>
public sealed partial class Translations(string scenes, string scene)
{
    /// <summary>Those of all scenes that players read.</summary>
    public static IEnumerable<Translations> All =>
        Bakery.AllScenes.Where(scene => !scene.StartsWith("Fixtures/", StringComparison.Ordinal) && File.Exists(TextSource.PathOf(scene))).Select(scene => new Translations(Packages.ContentFolder, scene));

    private readonly TextSheet sheet = TextSheet.Read(SheetOf(scenes, scene));
    private readonly string sourcesFile = Path.Combine(scenes, scene, "Texts.sources"), notesFile = NotesOf(scenes, scene);

    /// <summary>Keys whose English is another than the one that was translated. Whoever deletes their lines in the file says that the translations still hold.</summary>
    public IReadOnlyCollection<string> Outdated
    {
        get
        {
            var sources = ReadSources();
            return [.. sheet.Rows.Where(row => sources.TryGetValue(row.Key, out var source) && source != MarkOf(row.Texts[0])).Select(row => row.Key)];
        }
    }

    /// <summary>Writes down all that a language lacks or has from another English.</summary>
    /// <returns>The number of texts.</returns>
    public int Give(Languages language, string folder)
    {
        var column = sheet.ColumnOf(language);
        var outdated = Outdated;
        var given = TextSheet.For(language);
        foreach (var (key, texts) in sheet.Rows.Where(row => row.Texts[column].Length == 0 || outdated.Contains(row.Key)))
            given.Add(key, [texts[0], texts[column]]);
        if (given.Rows.Count == 0)
            return 0;
        given.Write(SheetOf(folder, scene));
        var notes = ReadNotes().Where(note => given.Find(note.Key) is not null).Select(note => $"{note.Key} {note.Value}\n").ToList();
        if (notes.Count > 0)
            WholeFile.Write(NotesOf(folder, scene), Encoding.UTF8.GetBytes(string.Concat(notes)));
        return given.Rows.Count;
    }

    /// <summary>Takes the texts of a language out of such a sheet.</summary>
    /// <returns>The number of texts, and the keys of those that were left out, since their English is another by now.</returns>
    public (int Taken, IReadOnlyList<string> Refused) Take(Languages language, string folder)
    {
        if (!File.Exists(SheetOf(folder, scene)))
            return (0, []);
        var given = TextSheet.Read(SheetOf(folder, scene));
        var (from, column) = (given.ColumnOf(language), sheet.ColumnOf(language));
        var outdated = Outdated;
        var sources = ReadSources();
        var refused = new List<string>();
        var taken = 0;
        foreach (var (key, news) in given.Rows.Where(row => row.Texts[from].Length > 0))
        {
            if (sheet.Find(key) is not { } texts || texts[0] != news[0])
            {
                refused.Add(key);
                continue;
            }
            for (var other = 1; other < texts.Count && outdated.Contains(key); other++)
                texts[other] = "";      // the others say it in English, too, until they have it anew
            texts[column] = news[from];
            sources[key] = MarkOf(texts[0]);
            taken++;
        }
        sheet.Write(SheetOf(scenes, scene));
        WriteSources(sources);
        return (taken, refused);
    }

    /// <summary>Says which languages lack texts, and what has to be translated anew.</summary>
    public static void Report(TextWriter output)
    {
        var all = All.ToList();
        foreach (var language in Enum.GetValues<Languages>())
        {
            if (all.SelectMany(texts => texts.Missing(language)).ToList() is { Count: > 0 } missing)
                output.WriteLine($"{language} lacks {missing.Count} texts: {string.Join(", ", missing.Take(5))}{(missing.Count > 5 ? ", …" : "")}");
        }
        if (all.SelectMany(texts => texts.Outdated).ToList() is { Count: > 0 } outdated)
            output.WriteLine($"Translated from another English: {string.Join(", ", outdated)}. Where the translations still hold, delete the lines in Texts.sources.");
        if (all.SelectMany(texts => texts.Unexplained()).ToList() is { Count: > 0 } unexplained)
            output.WriteLine($"Riddles and hints without a line in Texts.notes, which tells translators what is seen and done there: {string.Join(", ", unexplained)}.");
        if (all.SelectMany(texts => texts.ReadNotes().Keys.Where(key => texts.sheet.Find(key) is null)).ToList() is { Count: > 0 } gone)
            output.WriteLine($"Notes for texts that are gone: {string.Join(", ", gone)}.");
        all.ForEach(texts => texts.Remember());
    }

    private IEnumerable<string> Missing(Languages language)
    {
        var column = sheet.ColumnOf(language);
        return sheet.Rows.Where(row => row.Texts[column].Length == 0).Select(row => row.Key);
    }

    private IEnumerable<string> Unexplained()
    {
        var notes = ReadNotes();
        return sheet.Rows.Select(row => row.Key).Where(key => Riddles().IsMatch(key) && !notes.ContainsKey(key));
    }

    [GeneratedRegex("^Pell_L.*_(Find|Hint|Riddle|Tip)")]
    private static partial Regex Riddles();

    /// <summary>Keeps the English of what was translated without this file.</summary>
    private void Remember()
    {
        var sources = ReadSources();
        var count = sources.Count;
        foreach (var (key, texts) in sheet.Rows.Where(row => row.Texts.Skip(1).Any(text => text.Length > 0)))
            sources.TryAdd(key, MarkOf(texts[0]));
        foreach (var gone in sources.Keys.Where(key => sheet.Find(key) is null).ToList())
            sources.Remove(gone);
        if (sources.Count != count)
            WriteSources(sources);
    }

    private static string SheetOf(string folder, string scene) => Path.Combine(folder, scene, "Texts.csv");

    private static string NotesOf(string folder, string scene) => Path.Combine(folder, scene, "Texts.notes");

    private Dictionary<string, string> ReadNotes() =>
        File.Exists(notesFile) ? File.ReadLines(notesFile).Select(line => line.Split(' ', 2)).ToDictionary(note => note[0], note => note[1]) : [];

    private static string MarkOf(string english) => Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(english)))[..8];

    private SortedDictionary<string, string> ReadSources() => new(
        File.Exists(sourcesFile) ? File.ReadLines(sourcesFile).ToDictionary(line => line[..^9], line => line[^8..]) : [], StringComparer.Ordinal);

    private void WriteSources(SortedDictionary<string, string> sources) =>
        WholeFile.Write(sourcesFile, Encoding.UTF8.GetBytes(string.Concat(sources.Select(source => $"{source.Key} {source.Value}\n"))));
}
