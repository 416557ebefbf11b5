using System.Globalization;
using System.Web;

namespace BrindleCove.Services;

/// <summary>An HTML form as it was posted. A missing field reads as an empty text.</summary>
internal sealed class Form(string body)
{
    private const int LongestText = 300;

    private readonly System.Collections.Specialized.NameValueCollection fields = HttpUtility.ParseQueryString(body);

    /// <summary>Without the characters that separate fields and records in replies.</summary>
    public string this[string name]
    {
        get
        {
            var text = (fields[name] ?? "").Replace("|", "", StringComparison.Ordinal);
            return text[..Math.Min(text.Length, LongestText)];
        }
    }

    /// <summary>0 for anything that is no number.</summary>
    public long Number(string name) =>
        long.TryParse(fields[name], NumberStyles.Integer, CultureInfo.InvariantCulture, out var number) ? number : 0;
}
