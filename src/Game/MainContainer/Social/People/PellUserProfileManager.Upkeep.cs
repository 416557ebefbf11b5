using System.Globalization;
using System.Text.Json;
using System.Text.Json.Nodes;
using UTF;

namespace Orvel_Kestrin;

// What the service hears of the player while he plays. A request that fails is made again with the next change, or the next start.
public sealed partial class PellUserProfileManager
{
    private int goldSent;
    private bool isBlockerKnown;

    /// <summary>Another name, if it is one that others can read.</summary>
    public bool UpdatePlayerUserName(string name)
    {
        if (!IsName(name))
            return false;
        User.PlayerUserName = name;
        Keep();
        return true;
    }

    public void ChangePlayerUserImage(int avatar)
    {
        if (avatar == User.PlayerUserImage)
            return;
        User.PlayerUserImage = avatar;
        Keep();
    }

    /// <summary>Whether others may know where the player lives.</summary>
    public void UpdatePlayerCountryVisibility(bool isShown)
    {
        User.PlayerCountryVisibility = isShown ? 1 : 0;
        Data.SaveUserData();
        PostLocation();
        Changed?.Invoke();
    }

    /// <summary>Takes the player out of the service with all that others know of him. False when that failed: then he is still there.</summary>
    public async Task<bool> DeletePlayerAccount()
    {
        if (await Backend.Ask(DatabaseLink.URLDeletePlayerInDBLink, ("PlayerID", User.PlayerID)) != "Successful")
            return false;
        BecomeNobody();
        return true;
    }

    /// <summary>Asks where the player stands among all others.</summary>
    public async void FetchRank()
    {
        var reply = await Backend.Ask(DatabaseLink.URLGetPlayerRankFromDBLink,
            ("PlayerID", User.PlayerID), ("SearchBy", "00"), ("PlayerCountry", ""), ("PlayerState", ""), ("PlayerCity", ""));
        if (!int.TryParse(reply, NumberStyles.None, CultureInfo.InvariantCulture, out var rank) || rank == PlayerWorldRank)
            return;
        PlayerWorldRank = rank;
        Changed?.Invoke();
    }

    // Nothing of this player may follow whoever is the next one here.
    private void BecomeNobody()
    {
        ChatManager.DeleteLetters(User.PlayerID);
        Data.DeleteUserData();
        (PlayerWorldRank, goldSent, isBlockerKnown, followed) = (null, 0, false, "");
        (UtilityData.bIsAdmin, UtilityData.NotificationType) = (0, "");
        CurrentActiveChallenge.End();
        LiveDocuments.Instance!.Forget();
        PellUserProfileData.Current.Forget();
        Changed?.Invoke();
        Data.InvokeUIUpdate();
    }

    private void Keep()
    {
        Data.SaveUserData();
        PostRecord();
        Changed?.Invoke();
    }

    private void SendNews()
    {
        if (User.PlayerID is "")
            return;
        SendRecord();
        SendGold();
    }

    // What the device has reached counts: the service follows. An account may come later than the player.
    private void SendRecord()
    {
        var (stars, levels) = (Data.gameData.TotalStarCount, Data.GetTotalLevelsCompleted());
        var account = User.PlayerUserID is "" ? OutsideServices.Current.GameService.UserId : User.PlayerUserID;
        if ((stars, levels, account) == (User.PlayerStarCount, User.PlayerLevelCount, User.PlayerUserID))
            return;
        (User.PlayerStarCount, User.PlayerLevelCount, User.PlayerUserID) = (stars, levels, account);
        Keep();
    }

    private void SendLostNews()
    {
        if (!User.IsNewsLost)
            return;
        User.IsNewsLost = false;
        PostRecord();
        PostLocation();
    }

    private void SendGold()
    {
        if (Data.gameData.GoldCoinCount == goldSent)
            return;
        goldSent = Data.gameData.GoldCoinCount;
        _ = Backend.Ask(DatabaseLink.URLUpdatePlayerGoldCoinCountInDBLink, ("PlayerID", User.PlayerID), ("PlayerGoldCoinCount", Text(goldSent)));
    }

    /// <summary>Keeps where the player is, as far as somebody has told, and lets the service know.</summary>
    internal static void SendLocation()
    {
        if (ReadPlace() is not { } place || place == (User.PlayerCountry, User.PlayerState, User.PlayerCity))
            return;
        (User.PlayerCountry, User.PlayerState, User.PlayerCity) = place;
        Data.SaveUserData();
        PostLocation();
    }

    private void SendAdvertBlocker()
    {
        if (isBlockerKnown || UtilityData.bADBlockDetected < 0)
            return;
        isBlockerKnown = true;
        _ = Backend.Ask(DatabaseLink.URLUpdateADBlockUserInDB, ("PlayerID", User.PlayerID), ("AdBlockUser", Text(UtilityData.bADBlockDetected)));
    }

    private static void PostRecord() => Post(DatabaseLink.URLUpdatePlayerInDBLink,
        ("PlayerUserID", User.PlayerUserID), ("PlayerUserName", User.PlayerUserName), ("PlayerAvatar", Text(User.PlayerUserImage)),
        ("PlayerStarCount", Text(User.PlayerStarCount)), ("PlayerLevelCount", Text(User.PlayerLevelCount)));

    private static void PostLocation() => Post(DatabaseLink.URLUpdatePlayerLocationInDBLink,
        ("PlayerCountry", User.PlayerCountry), ("PlayerState", User.PlayerState), ("PlayerCity", User.PlayerCity),
        ("PlayerCountryVisibility", Text(User.PlayerCountryVisibility)));

    private static async void Post(string script, params (string, string)[] fields)
    {
        var user = User;
        if (user.PlayerID is "" || await Backend.Ask(script, [("PlayerID", user.PlayerID), .. fields]) == "Successful" || user != User)
            return;
        user.IsNewsLost = true;
        Data.SaveUserData();
    }

    // Null as long as nobody has told. A place needn't have a region or a city, but without a country it is none.
    private static (string, string, string)? ReadPlace()
    {
        try
        {
            return UtilityData.jsonResponseIpApi is { Length: > 0 } text && JsonNode.Parse(text) is JsonObject place && Part("country") is not ""
                ? (Part("country"), Part("regionName"), Part("city"))
                : null;

            string Part(string name) => place[name]?.ToString() ?? "";
        }
        catch (Exception error) when (error is JsonException or ArgumentException)
        {
            return null;
        }
    }

    private static string Text(int number) => number.ToString(CultureInfo.InvariantCulture);
}
