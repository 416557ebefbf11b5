namespace Orvel_Kestrin;

/// <summary>Who the player is in the player database, and where.</summary>
public sealed class UserData
{
    public bool IsPlayerAddedToDB, IsPlayerUserCreated, IsPlayerDeviceRegistered;
    public string PlayerID = "", PlayerUserName = "", PlayerUserID = "";
    public int PlayerUserImage, PlayerStarCount, PlayerLevelCount;
    public string PlayerCountry = "", PlayerState = "", PlayerCity = "";
    public int PlayerCountryVisibility = 1;
    public string PlayerSession = "";           // proves to the service that a request comes from this player; shown to nobody
    public string PlayerInvitation = "";        // the service's id for the links that he gives away
    public bool IsNewsLost;                     // the service hasn't heard something of the above
}

/// <summary>One-time clean-ups that are done.</summary>
public sealed class VersionData
{
    public bool IsCurrentVersion236, IsCurrentVersionEarnedCoins6, IsCurrentFullpromotion;
}

public sealed class ChatData
{
    public List<string> RecentFriends = [];     // player ids, the latest first
}

/// <summary>A challenge as a share token carries it.</summary>
public sealed class ChallengeData
{
    public string ChallengerName = "", ChallengerID = "";
    public int LevelNumber;
    public int Timer;                           // seconds
}
