using BrindleCove.Engine;
using CsvHelper;
using Orvel_Kestrin;

namespace BrindleCove.Content.Baking;

/// <summary>A table of texts as it lies on the disk, row by row, to be changed and written back.</summary>
internal sealed class TextSheet
{
    private const string Keys = "KEY";

    private static readonly CsvWriterOptions Format = new() { NewLine = "\n" };

    private readonly List<string> languages;
    private readonly Dictionary<string, int> lines = [];

    private TextSheet(IEnumerable<string> languages) => this.languages = [.. languages];

    /// <summary>A key and its texts, in the order of the languages.</summary>
    public List<(string Key, List<string> Texts)> Rows { get; } = [];

    /// <summary>An empty one for whoever translates into a language.</summary>
    public static TextSheet For(Languages language) => new([nameof(Languages.ENGLISH), language.ToString()]);

    /// <exception cref="BakeException">The table has a fault; the message names the line.</exception>
    public static TextSheet Read(string path)
    {
        TextSource.Read(path);
        using var csv = CsvReader.FromFile(path, TextSource.Format);
        var sheet = new TextSheet(csv.Headers.Skip(1));
        while (csv.Read())
        {
            if (csv.GetString(0) is { Length: > 0 } key)
                sheet.Add(key, [.. sheet.languages.Select((_, column) => column + 1 < csv.FieldCount ? csv.GetString(column + 1) : "")]);
        }
        return sheet;
    }

    public void Add(string key, List<string> texts)
    {
        lines[key] = Rows.Count;
        Rows.Add((key, texts));
    }

    /// <summary>The texts of a key, English first; null when there is none.</summary>
    public List<string>? Find(string key) => lines.TryGetValue(key, out var line) ? Rows[line].Texts : null;

    /// <summary>Where the texts of a language stand in each row; it gets its column at the place that it has in <see cref="Languages"/>.</summary>
    public int ColumnOf(Languages language)
    {
        if (languages.IndexOf(language.ToString()) is >= 0 and var known)
            return known;
        var column = languages.Count(name => Enum.Parse<Languages>(name) < language);
        languages.Insert(column, language.ToString());
        Rows.ForEach(row => row.Texts.Insert(column, ""));
        return column;
    }

    public void Write(string path)
    {
        var text = new MemoryStream();
        using (var csv = CsvWriter.Create(text, Format, leaveOpen: true))
        {
            csv.WriteRecord([Keys, .. languages]);
            foreach (var (key, texts) in Rows)
                csv.WriteRecord([key, .. texts]);
        }
        WholeFile.Write(path, text.ToArray());
    }
}
