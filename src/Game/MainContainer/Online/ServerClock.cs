using System.Globalization;

namespace Orvel_Kestrin;

/// <summary>The date and time of the game's own server, from its plain-text reply.</summary>
public static class ServerClock
{
    private const string Prefix = "Current date and local time on this server is ";
    private const string Format = "dd-MM-yyyy HH:mm:ss";
    private const int ZoneTag = 6;          // " (XYZ)"

    /// <summary>Null for any other text, and for a time that no server can have.</summary>
    public static DateTime? Parse(string reply)
    {
        if (!reply.StartsWith(Prefix, StringComparison.Ordinal))
            return null;
        var text = reply[Prefix.Length..];
        var tag = text.IndexOf('(', StringComparison.Ordinal) - 1;
        if (tag >= 0 && tag + ZoneTag <= text.Length)
            text = text.Remove(tag, ZoneTag);
        return DateTime.TryParseExact(text, Format, CultureInfo.InvariantCulture, DateTimeStyles.None, out var time) && time.Year is > 2000 and < 3000
            ? time
            : null;
    }

    /// <summary>What the server's script answers: days begin when they do where it stands.</summary>
    public static string Write(DateTime time) =>
        Prefix + (time.Kind is DateTimeKind.Utc ? time.ToLocalTime() : time).ToString(Format, CultureInfo.InvariantCulture);
}
