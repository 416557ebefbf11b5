using BrindleCove.Engine;

namespace Orvel_Kestrin;

/// <summary>All that the player and one friend have written to each other. It lies on this device alone, as plain JSON.</summary>
public sealed class NewContainer
{
    private const string fileName = "chatMessages";

    private readonly string filePath;
    private readonly MessageList messages;
    private readonly HashSet<string> messageHashes;

    public NewContainer(string chatId)
    {
        filePath = PathOf(chatId);
        messages = Folder.Read(filePath, content => RecordJson.Read<MessageList>(content) ?? new()) ?? new();
        messageHashes = [.. messages.messages.Select(Hash)];
    }

    /// <summary>The oldest first.</summary>
    public IEnumerable<Message> Messages => messages.messages.Where(IsKept);

    public Message? Last => messages.messages.FindLast(IsKept);

    public static void Delete(string chatId) => Folder.Delete(PathOf(chatId));

    /// <summary>False for one that is there already, or was.</summary>
    public bool AddMessage(Message message)
    {
        if (!messageHashes.Add(Hash(message)))
            return false;
        messages.messages.Add(message);
        SaveMessages();
        return true;
    }

    /// <param name="comesBack">It is still at the service, and would be taken for a new one: its place stays, without a word.</param>
    public void DeleteMessage(Message message, bool comesBack)
    {
        message.Content = "";
        if (!comesBack)
            messages.messages.Remove(message);
        SaveMessages();
    }

    /// <summary>Clears the places of deleted messages that have left the service.</summary>
    public void Forget(Func<string, bool> isAtService)
    {
        if (messages.messages.RemoveAll(message => !IsKept(message) && !isAtService(message.MessageId)) > 0)
            SaveMessages();
    }

    private static string PathOf(string chatId) => $"{fileName}{chatId}.json";

    private static DataFolder Folder => PlayerFiles.Current.Folder;

    private static bool IsKept(Message message) => message.Content is not "";

    private static string Hash(Message message) => $"{message.MessageId}_{message.Sender}";

    private void SaveMessages() => Folder.Write(filePath, () => RecordJson.Write(messages));
}
