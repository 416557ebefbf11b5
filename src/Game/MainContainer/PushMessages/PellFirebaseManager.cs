using BrindleCove.Engine;
using UTF;

namespace Orvel_Kestrin;

/// <summary>Brings push messages to other players, and those of others to this one: each as a banner, one after another.</summary>
public sealed class PellFirebaseManager : Persistent<PellFirebaseManager>
{
    private const float TriesAgain = 60, RepeatsAfter = 60;     // seconds

    private static readonly Mailbox<PushMessage> letters = new("PellPush", "Messages");

    private readonly HashSet<string> heard = [];
    private readonly Dictionary<(string Kind, string Sender), double> said = [];
    private readonly Queue<(PushMessage Message, Post? About)> waiting = [];
    private bool isAway;

    private static UserData User => DataManager.Instance.userData;

    /// <summary>Begins to send. Nobody is told of a failure: what the message is about lies at the service.</summary>
    public void SendNotification(NotificationData message) => Run(Send(message));

    protected override void InstanceCreated()
    {
        Run(Serve());
        Run(ShowInGameNotifications());
    }

    /// <summary>While the player looks at another window, the banners wait for him.</summary>
    protected override void FocusChanged(bool hasFocus) => isAway = !hasFocus;

    private static IEnumerator<Wait> Send(NotificationData message)
    {
        var handle = Backend.Ask(DatabaseLink.URLGetPlayerTokenIDLink, ("PlayerID", message.ReceiverPlayerID));
        yield return Wait.For(handle);
        if (handle.Result is not "")
            yield return Wait.For(Backend.Ask(DatabaseLink.URLGetPushRelayLink,
                ("TokenID", handle.Result), ("Body", message.Body), ("Type", message.RequestType.ToString())));
    }

    // The player may become another one: an account is deleted, and made anew.
    private IEnumerator<Wait> Serve()
    {
        while (true)
        {
            yield return Wait.Until(() => User.PlayerID is not "");
            var player = User.PlayerID;
            var listener = letters.Listen(player, found => Hear(player, found));
            var registration = Run(Register(player));
            yield return Wait.Until(() => User.PlayerID != player);
            listener.Dispose();
            registration.Stop();
            waiting.Clear();
        }
    }

    /// <summary>Once a run, since a save can come to another device.</summary>
    private static IEnumerator<Wait> Register(string player)
    {
        while (true)
        {
            yield return Wait.Until(UtilityClass.IsConnectedToInternet);
            var reply = Backend.Ask(DatabaseLink.URLAddPlayerTokenIDLink, ("PlayerID", player), ("TokenID", DeviceId.Current));
            yield return Wait.For(reply);
            if (reply.Result == "Successful")
                break;
            yield return Wait.RealSeconds(TriesAgain);
        }
        User.IsPlayerAddedToDB = true;
        DataManager.Instance.SaveUserData();
    }

    private void Hear(string player, IReadOnlyList<Document<PushMessage>> found)
    {
        foreach (var letter in found)
        {
            _ = letters.Remove(player, letter.Id);
            if (heard.Add(letter.Id))
                Receive(letter.Content);
        }
    }

    private void Receive(PushMessage message)
    {
        if (!isAway && IsSeen(message))
            return;
        if (message.Type == nameof(NotificationRequestType.FriendAdded))
            _ = PellUserProfileData.Current.FetchFriends();
        if (isAway)
            OutsideServices.Current.DeviceNotices.Post(PushBanner.TextOf(message));
        var (about, now) = ((message.Type, message.SenderID), Clock.RealSeconds);
        if (said.TryGetValue(about, out var before) && now - before < RepeatsAfter
            || waiting.Any(next => (next.Message.Type, next.Message.SenderID) == about))
            return;
        said[about] = now;
        waiting.Enqueue((message, PostOf(message)));
    }

    private IEnumerator<Wait> ShowInGameNotifications()
    {
        while (true)
        {
            yield return Wait.Until(() => waiting.Count > 0 && !isAway && Announcement.CanBegin(Host) && PushBanner.HasPlace(Host));
            var (message, about) = waiting.Dequeue();
            if (!IsSeen(message) && (about is null || WaitingPost.Instance![about.Value] > 0))
                PushBanner.Show(Host, message, about);
        }
    }

    /// <summary>Where it lies what the message tells of. By its turn the player may have answered it.</summary>
    private static Post? PostOf(PushMessage message) => message.Type == nameof(NotificationRequestType.FriendAdded) ? null
        : Enum.GetValues<Post>().Cast<Post?>().FirstOrDefault(post =>
            WaitingPost.Instance![post!.Value] > 0 && Section.MessagesFor(post.Value).Any(kind => kind.ToString() == message.Type));

    /// <summary>The player has the letter itself before him.</summary>
    public static bool IsSeen(PushMessage message) =>
        message.Type == nameof(NotificationRequestType.Chat) && ChatManager.Instance!.IsReading(message.SenderID);
}
