using BrindleCove.Engine;

namespace Orvel_Kestrin;

/// <summary>
/// Carries letters between the player and his friends, as long as the game runs. The service keeps a letter until both have seen it; then only
/// their own copies are left.
/// </summary>
public sealed class ChatManager : Persistent<ChatManager>
{
    public static readonly Mailbox<ChatLetter> Mail = new("PellChat", "messages");

    private sealed class Chat(string friend, string id)
    {
        public readonly HashSet<string> Read = [];      // letters that the player had before him
        public IReadOnlyList<Document<ChatLetter>> Letters = [];
        public IDisposable? Listener;
        public Routine? Tidying;

        public string Friend => friend;
        public string Id => id;

        /// <summary>Read when somebody asks for it: there may be hundreds of friends.</summary>
        public NewContainer History => field ??= new(id);
    }

    private readonly Dictionary<string, Chat> chats = [];
    private readonly Dictionary<string, string> drafts = [];
    private string userId = "";

    /// <summary>A letter has come or gone out: the friend's id, and the letter.</summary>
    public Action<string, Message>? MessageAdded { get; set; }

    /// <summary>How much the player hasn't seen yet, or who wrote last, is another.</summary>
    public Action? UpdateUnseenMessages { get; set; }

    /// <summary>Whose letters are wanted next, or are on the table.</summary>
    [Runtime] public string selectedUserId { get; private set; } = "";

    /// <summary>The player sits before the page of letters.</summary>
    [Runtime] public bool InsideChat { get; set; }

    private static DataManager Data => DataManager.Instance;
    private static PellUserProfileData Known => PellUserProfileData.Current;
    private static List<string> Recent => Data.chatData.RecentFriends;

    /// <summary>Where two players write to each other: both find the same place.</summary>
    public static string GetChatId(string one, string other) =>
        string.CompareOrdinal(one, other) < 0 ? $"{one}_{other}" : $"{other}_{one}";

    /// <summary>Puts the letters of a friend on the table.</summary>
    public void Select(string friend)
    {
        selectedUserId = friend;
        if (chats.TryGetValue(friend, out var chat))
            MarkMessagesAsSeen(chat);
    }

    /// <summary>The player sees what this friend writes as soon as it comes.</summary>
    public bool IsReading(string friend) => InsideChat && selectedUserId == friend;

    public IEnumerable<Message> MessagesOf(string friend) => chats.TryGetValue(friend, out var chat) ? chat.History.Messages : [];

    /// <summary>When the two last wrote to each other.</summary>
    public DateTime? LastMessageTime(string friend) => chats.GetValueOrDefault(friend)?.History.Last?.Time;

    public int GetUnseenMessageCount(string friend) => chats.TryGetValue(friend, out var chat) ? Unseen(chat) : 0;

    /// <summary>What was begun for a friend and not sent yet.</summary>
    public string DraftFor(string friend) => drafts.GetValueOrDefault(friend, "");

    public void Keep(string friend, string draft) => drafts[friend] = draft;

    /// <summary>Sends a letter. False when it didn't go out: then it is a draft again.</summary>
    public async Task<bool> SendChatMessage(string friend, string text)
    {
        drafts.Remove(friend);
        if (await Mail.Add(GetChatId(userId, friend), new() { message = text, senderId = userId, receiverId = friend }) is null)
        {
            drafts[friend] = text + DraftFor(friend);
            return false;
        }
        Data.SendNotification(friend, NotificationRequestType.Chat);
        AddRecentFriendsInChat(friend);
        return true;
    }

    /// <summary>Throws the player's own copy away.</summary>
    public void DeleteMessage(string friend, Message message)
    {
        if (chats.TryGetValue(friend, out var chat))
            chat.History.DeleteMessage(message, IsAtService(chat, message.MessageId));
    }

    /// <summary>Throws away all that somebody has written and read here: he leaves.</summary>
    public static void DeleteLetters(string player)
    {
        foreach (var friend in Recent)
            NewContainer.Delete(GetChatId(player, friend));
        Recent.Clear();
        Data.SaveChatData();
    }

    protected override void InstanceCreated() => Known.FriendsChanged += Initialize;

    protected override void InstanceDestroyed() => Known.FriendsChanged -= Initialize;

    /// <summary>Listens to all friends, and to nobody else.</summary>
    private void Initialize()
    {
        if (userId != Data.userData.PlayerID)
        {
            End(chats.Values);
            drafts.Clear();
            (userId, selectedUserId) = (Data.userData.PlayerID, "");
        }
        if (Known.PlayerFriends is not { } friends)
            return;
        End(chats.Values.Where(chat => !Known.IsFriend(chat.Friend)));
        foreach (var friend in friends.Where(friend => !chats.ContainsKey(friend.Id)))
        {
            var chat = chats[friend.Id] = new(friend.Id, GetChatId(userId, friend.Id));
            chat.Listener = Mail.Listen(chat.Id, letters => Hear(chat, letters));
        }
        Count();
    }

    private void End(IEnumerable<Chat> ended)
    {
        foreach (var chat in ended.ToList())
        {
            chat.Listener?.Dispose();
            chat.Tidying?.Stop();
            chats.Remove(chat.Friend);
        }
    }

    private void Hear(Chat chat, IReadOnlyList<Document<ChatLetter>> letters)
    {
        if (letters.Count == 0 && chat.Letters.Count == 0)
            return;
        // Nobody else has a say here, whatever the service lets through.
        chat.Letters = [.. letters.Where(letter => letter.Content.senderId == userId || letter.Content.senderId == chat.Friend)];
        var news = chat.Letters.Select(Message.From).Where(chat.History.AddMessage).ToList();
        chat.History.Forget(id => IsAtService(chat, id));
        if (news.Count > 0)
            AddRecentFriendsInChat(chat.Friend);
        foreach (var message in news)
            MessageAdded?.Invoke(chat.Friend, message);
        MarkMessagesAsSeen(chat);
    }

    private void MarkMessagesAsSeen(Chat chat)
    {
        if (IsReading(chat.Friend))
            chat.Read.UnionWith(chat.Letters.Select(letter => letter.Id));
        chat.Tidying?.Stop();
        chat.Tidying = Run(Tidy(chat));
        Count();
    }

    // Tells the service what the player has seen, and clears away what both have. Each step changes the place, so the rest may follow when it is heard again.
    private IEnumerator<Wait> Tidy(Chat chat)
    {
        yield return Wait.Frame;        // by then the player's copies are on the disk
        foreach (var letter in chat.Letters)
        {
            var seenBy = letter.Content.seenBy;
            var step = !seenBy.Contains(userId) ? chat.Read.Contains(letter.Id) ? Mail.MarkSeen(chat.Id, letter.Id) : null
                : seenBy.Contains(chat.Friend) ? Mail.Remove(chat.Id, letter.Id) : null;
            if (step is not null)
                yield return Wait.For(step);
        }
    }

    private void Count()
    {
        WaitingPost.Instance!.Set(Post.Letters, chats.Values.Sum(Unseen));
        UpdateUnseenMessages?.Invoke();
    }

    private int Unseen(Chat chat) => chat.Letters.Count(letter =>
        letter.Content.senderId != userId && !letter.Content.seenBy.Contains(userId) && !chat.Read.Contains(letter.Id));

    private static bool IsAtService(Chat chat, string id) => chat.Letters.Any(letter => letter.Id == id);

    private static void AddRecentFriendsInChat(string friend)
    {
        Recent.Remove(friend);
        Recent.Insert(0, friend);
        Data.SaveChatData();
    }
}
