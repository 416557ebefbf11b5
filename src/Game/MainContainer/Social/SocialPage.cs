using BrindleCove.Engine;

namespace Orvel_Kestrin;

/// <summary>When a page comes up by itself after a start, because something waits there for the player.</summary>
public enum StartUpTurn { Never, SharedCoins, FriendRequests, Requests, Challenges }

/// <summary>
/// What the main menu knows of a page that deals with other players. It takes part in the start-up order and answers push messages by
/// lying in the scene; nothing else must know of it.
/// </summary>
public abstract class SocialPage : Component
{
    /// <summary>The player has closed it.</summary>
    public SceneEvent Closed { get; } = new();

    public virtual StartUpTurn Turn => StartUpTurn.Never;

    /// <summary>Whether a push message of this kind leads here.</summary>
    public virtual bool Answers(NotificationRequestType message) => false;

    /// <summary>Finds out how much waits here that the player can't know of yet, and answers once.</summary>
    public virtual void CountWaiting(Action<int> answer) => answer(0);

    /// <summary>Opens the page. Callers want <see cref="SocialRouter.Open"/>, which looks first whether the player can be there.</summary>
    public abstract void Show();
}

/// <summary>Such a page whose mail <see cref="WaitingPost"/> counts.</summary>
public sealed class SocialDoor : SocialPage
{
    /// <summary>Seconds after a start in which the service should have told what waits.</summary>
    private const float Patience = 5;

    public string Scene = "";
    public Post Post;
    public StartUpTurn Time;
    public List<NotificationRequestType> Messages = [];

    public override StartUpTurn Turn => Time;

    public override bool Answers(NotificationRequestType message) => Messages.Contains(message);

    public override void CountWaiting(Action<int> answer) => Run(Count(answer));

    public override void Show()
    {
        WaitingPost.Instance?.Wanted = Post;
        Section.Open(Host, Scene, Closed.Raise);
    }

    private IEnumerator<Wait> Count(Action<int> answer)
    {
        var end = Clock.RealSeconds + Patience;
        yield return Wait.Until(() => WaitingPost.Instance?[Post] is not null || Clock.RealSeconds > end);
        answer(WaitingPost.Instance is { } post && post.IsFresh(Post) ? post[Post] ?? 0 : 0);
    }
}
