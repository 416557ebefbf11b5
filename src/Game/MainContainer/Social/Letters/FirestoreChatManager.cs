/*
 * Joins the list of friends, the sheet of letters and the line for writing to ChatManager, which
 * holds the letters, the drafts and the choice of friend. A choice goes to ChatManager first, and
 * ShowSelected then brings it onto the page; until then shown still names the friend before.
 * ChatManager's events bring new letters and counts back, and a change among the friends makes the
 * page check its choice again. ChatManager outlives the page, so Destroyed takes off the handlers
 * that Created hung on it.
 */
using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace Orvel_Kestrin;

/// <summary>The leaf about letters: the friends, what one of them and the player have written to each other, and a line for the next.</summary>
public sealed class FirestoreChatManager : Component, IPage
{
    public static string Scene => "Shell/Letters";

    public ChatSearchFriends? chatSearchFriends;
    public MessageContainer? messageContainer;
    public TextField? InputField;
    public PushButton? sendButton;

    /// <summary>Whose letters these are.</summary>
    public Avatar? SelectedPlayerImg;
    public Label? SelectedPlayerText;
    public SceneObject? Townsfolk;

    public DeleteMessageMode? DeleteMode;
    public PushButton? BeginDeleting, EndDeleting;

    /// <summary>Says that there are no letters yet.</summary>
    public SceneObject? NoMessages;

    /// <summary>All of that, and what stands there while there is nobody to write to.</summary>
    public SceneObject? Desk, Nobody;
    public PushButton? FindFriends;
    public PassingNote? Note;

    private string shown = "";

    private static ChatManager Chats => ChatManager.Instance!;
    private static PellUserProfileData Known => PellUserProfileData.Current;

    /// <summary>Opens the page before a friend's letters.</summary>
    public static void Write(GameHost host, string friend)
    {
        // Chosen before the page opens, because UpdateFriends takes the friend from ChatManager,
        // at the start and on reopening.
        Chats.Select(friend);
        Section.Open(host, Scene);
    }

    public void Show(PlayerRecord friend, IEnumerable<Message> letters)
    {
        ShowDesk(true);
        (SelectedPlayerText!.Text, SelectedPlayerImg!.Number, Townsfolk!.SelfShown) = (friend.Name, friend.Avatar, friend.IsTownsfolk);
        messageContainer!.Show(friend, letters);
        ShowWhetherEmpty();
    }

    /// <summary>Lays a friend's letters on the table.</summary>
    public void SelectedPlayerListener(string friend)
    {
        if (friend != shown && DeleteMode!.IsActive)
            DeleteMode.SetActive(false);
        Chats.Select(friend);
        ShowSelected();
        if (!DeleteMode!.IsActive)
            InputField!.TakeFocus();
    }

    public async void SendChatMessage()
    {
        // Both are held before the wait, since by its end the player may have turned to another
        // friend or written more.
        var (friend, text) = (shown, InputField!.Text);
        if (text is "")
            return;
        InputField.Clear();
        Note!.Clear();
        if (await Chats.SendChatMessage(friend, text) || !this.Exists())
            return;
        Note.Say("Letters_Not_Sent");
        // ChatManager has made the text a draft again, so with another friend on the page nothing
        // is put back here. Otherwise it goes before what was typed meanwhile: "Hello" that failed
        // and "you" give "Helloyou".
        if (friend == shown)
            InputField.Text = text + InputField.Text;
    }

    protected override void Created()
    {
        chatSearchFriends!.Friends!.Opened = place => SelectedPlayerListener(chatSearchFriends.Friends.Players[place].Id);
        sendButton!.Clicked.Add(SendChatMessage);
        InputField!.Submitted.Add(SendChatMessage);
        InputField.Overflowed.Add(() => Note!.Say("Letters_Full"));
        InputField.Unreadable.Add(() => Note!.Say("Letters_Unreadable"));
        BeginDeleting!.Clicked.Add(() => DeleteMode!.SetActive(!DeleteMode.IsActive));
        EndDeleting!.Clicked.Add(() => DeleteMode!.SetActive(false));
        messageContainer!.Deleted.Add(Delete);
        FindFriends!.Clicked.Add(() => Page.Of(this).TurnTo(FriendsPage.Scene));
        Known.FriendsChanged += UpdateFriends;
        Chats.MessageAdded += Add;
        Chats.UpdateUnseenMessages += chatSearchFriends.Renew;
    }

    protected override void Enabled() => Chats.InsideChat = true;

    protected override void Started()
    {
        UpdateFriends();
        Page.Of(this).Reopened.Add(UpdateFriends);
    }

    protected override void Disabled() => ChatManager.Instance?.InsideChat = false;

    protected override void Destroyed()
    {
        Known.FriendsChanged -= UpdateFriends;
        if (ChatManager.Instance is not { } chats)
            return;
        // Needs ChatManager, so it comes only after the check above.
        KeepDraft();
        chats.MessageAdded -= Add;
        chats.UpdateUnseenMessages -= chatSearchFriends!.Renew;
    }

    private void UpdateFriends()
    {
        var friends = Known.PlayerFriends ?? [];
        ShowDesk(friends.Count > 0);
        if (friends.Count == 0)
            return;
        // He whom the player wants to write to, or who wrote, or wrote last.
        if (!Known.IsFriend(Chats.selectedUserId))
            Chats.Select((friends.FirstOrDefault(friend => Chats.GetUnseenMessageCount(friend.Id) > 0)?.Id
                ?? DataManager.Instance.chatData.RecentFriends.Find(Known.IsFriend)) ?? friends[0].Id);
        // For the same friend only the list is drawn anew; the sheet and the half-written line are
        // left alone.
        if (shown == Chats.selectedUserId)
            chatSearchFriends!.Renew();
        else
            ShowSelected();
    }

    private void ShowSelected()
    {
        // Must come before shown changes, or the old friend's line would be kept as the new one's
        // draft.
        KeepDraft();
        shown = Chats.selectedUserId;
        InputField!.Text = Chats.DraftFor(shown);
        Show(Known.PlayerFriends!.First(friend => friend.Id == shown), Chats.MessagesOf(shown));
        // Chosen once more, because Write may have chosen him while InsideChat was false, and then
        // nothing was marked as read. If ChatManager has a chat with him, this also redraws the
        // list through UpdateUnseenMessages.
        Chats.Select(shown);
    }

    private void Add(string friend, Message message)
    {
        // Letters of other friends show only in the list, which is redrawn when ChatManager counts
        // again.
        if (friend != shown)
            return;
        messageContainer!.AddMessageUI(message);
        ShowWhetherEmpty();
    }

    private void Delete(Message message)
    {
        Chats.DeleteMessage(shown, message);
        ShowWhetherEmpty();
    }

    private void ShowWhetherEmpty()
    {
        var isEmpty = messageContainer!.Count == 0;
        (NoMessages!.SelfShown, BeginDeleting!.Object.SelfShown) = (isEmpty, !isEmpty);
        // BeginDeleting has just been hidden, so the mode ends with the last letter.
        if (isEmpty && DeleteMode!.IsActive)
            DeleteMode.SetActive(false);
    }

    private void ShowDesk(bool isShown) => (Desk!.SelfShown, Nobody!.SelfShown) = (isShown, !isShown);

    private void KeepDraft()
    {
        if (shown is not "")
            Chats.Keep(shown, InputField!.Text);
    }
}
