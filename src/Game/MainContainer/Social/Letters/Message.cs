using System.Globalization;
using System.Text;

namespace Orvel_Kestrin;

/// <summary>A letter between friends, as it lies at the service until both have seen it.</summary>
public sealed class ChatLetter
{
    public string message = "", senderId = "", receiverId = "";
    public List<string> seenBy = [];
}

/// <summary>The same as the player keeps it.</summary>
public sealed class Message
{
    /// <summary>In letters. Who writes with this game can't send more.</summary>
    public const int Longest = 500;

    public string MessageId = "", Sender = "", Content = "", SendTime = "", Timestamp = "";

    public static Message From(Document<ChatLetter> letter) => new()
    {
        MessageId = letter.Id,
        Sender = letter.Content.senderId,
        Content = Plain(letter.Content.message),
        SendTime = letter.Time.ToLocalTime().ToString(CultureInfo.InvariantCulture),
    };

    /// <summary>When it arrived at the service, by the player's own clock.</summary>
    public DateTime? Time => DateTime.TryParse(SendTime, CultureInfo.InvariantCulture, out var time) ? time : null;

    /// <summary>What there is to read. The people of the town say keys of texts, and only they.</summary>
    public string Text => PlayerId.IsTownsfolk(Sender) ? LocalizationManager.Localize(Content) : Content;

    // Others may write with anything.
    private static string Plain(string text)
    {
        var plain = new StringBuilder();
        foreach (var rune in text.EnumerateRunes())
        {
            if (plain.Length + rune.Utf16SequenceLength > Longest)
                break;
            plain.Append(Rune.IsControl(rune) ? " " : rune.ToString());
        }
        return plain.ToString();
    }
}

public sealed class MessageList
{
    public List<Message> messages = [];
}
