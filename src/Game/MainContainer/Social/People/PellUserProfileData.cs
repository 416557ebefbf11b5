using BrindleCove.Engine;

namespace Orvel_Kestrin;

/// <summary>What the service told last, so that a page has something to show at once, also without a network.</summary>
public sealed class PellUserProfileData
{
    /// <summary>That of the running game.</summary>
    public static PellUserProfileData Current => GameHost.Current.State<PellUserProfileData>();

    /// <summary>The player's friends; null as long as nobody has asked.</summary>
    public IReadOnlyList<PlayerRecord>? PlayerFriends { get; private set; }

    /// <summary>The friends are others than before.</summary>
    public Action? FriendsChanged { get; set; }

    /// <summary>Asks for the friends anew. False when the service can't be reached: then the last list stays.</summary>
    public async Task<bool> FetchFriends()
    {
        var reply = await Backend.Ask(DatabaseLink.URLGetFriendsListFromDBLink, ("PlayerID", DataManager.Instance.userData.PlayerID));
        if (reply is "")
            return false;
        var friends = PlayerRecord.ReadList(reply);
        var isNews = PlayerFriends is null || !PlayerFriends.SequenceEqual(friends);
        PlayerFriends = friends;
        if (isNews)
            FriendsChanged?.Invoke();
        return true;
    }

    public bool IsFriend(string playerId) => PlayerFriends?.Any(friend => friend.Id == playerId) ?? false;

    /// <summary>The player is another one.</summary>
    public void Forget()
    {
        PlayerFriends = null;
        FriendsChanged?.Invoke();
    }
}
