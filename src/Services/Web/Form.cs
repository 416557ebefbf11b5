using System.Globalization;
using System.Web;

namespace BrindleCove.Services;

/// <summary>An HTML form as it was posted. A missing field reads as an empty text.</summary>
internal sealed class Form(string body)
{
    private const int LongestText = 300;

    private readonly System.Collections.Specialized.NameValueCollection fields = HttpUtility.ParseQueryString(body);

    /// <summary>Without what separates fields and records in replies, or turns around the words of others that stand beside it.</summary>
    public string this[string name]
    {
        get
        {
            var text = string.Concat((fields[name] ?? "").Where(letter => !Breaks(letter)));
            return text[..Math.Min(text.Length, LongestText)];
        }
    }

    private static bool Breaks(char letter) =>
        letter is '|' or (>= '\u202A' and <= '\u202E') or (>= '\u2066' and <= '\u2069') || char.IsControl(letter);

    /// <summary>0 for anything that is no number.</summary>
    public long Number(string name) =>
        long.TryParse(fields[name], NumberStyles.Integer, CultureInfo.InvariantCulture, out var number) ? number : 0;
}
