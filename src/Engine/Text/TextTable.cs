using System.Text.Encodings.Web;
using System.Text.Json;

namespace BrindleCove.Engine;

/// <summary>The texts of one scene in all its languages. Each key is stored once, with a row of texts.</summary>
/// <param name="Languages">The first one stands in for texts that another lacks.</param>
/// <param name="Texts">By key: the texts in the order of the languages, "" where one is missing.</param>
public sealed record TextTable(IReadOnlyList<string> Languages, IReadOnlyDictionary<string, string[]> Texts)
{
    private static readonly JsonSerializerOptions Options = new()
    {
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,      // or most languages would take twice the room
        RespectNullableAnnotations = true,
        RespectRequiredConstructorParameters = true,
    };

    /// <exception cref="BundleException">The bytes are no text table.</exception>
    public static TextTable Parse(ReadOnlySpan<byte> json)
    {
        try
        {
            return JsonSerializer.Deserialize<TextTable>(json, Options) ?? throw new BundleException("A text table is empty.");
        }
        catch (JsonException error)
        {
            throw new BundleException("A text table can't be read. Fetch or bake its bundle again.", error);
        }
    }

    public byte[] ToBytes() => JsonSerializer.SerializeToUtf8Bytes(this, Options);

    /// <summary>All texts in one language, by key.</summary>
    public Dictionary<string, string> In(string language)
    {
        var column = Math.Max(0, Languages.ToList().IndexOf(language));
        var texts = new Dictionary<string, string>(Texts.Count);
        foreach (var (key, row) in Texts)
            texts.Add(key, row?.ElementAtOrDefault(column) is { Length: > 0 } text ? text : row?.FirstOrDefault() ?? "");     // what was fetched may hold anything
        return texts;
    }
}
