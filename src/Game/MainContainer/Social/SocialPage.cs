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

    /// <summary>Finds out how much waits here for the player, and answers once.</summary>
    public virtual void CountWaiting(Action<int> answer) => answer(0);

    /// <summary>Opens the page. Callers want <see cref="SocialRouter.Open"/>, which looks first whether the player can be there.</summary>
    public abstract void Show();
}

/// <summary>Makes the profile without which nobody can meet other players.</summary>
public interface IProfileMaker
{
    /// <param name="then">Runs once there is a profile.</param>
    void CheckOnPlayerNotCreated(Action then);
}
