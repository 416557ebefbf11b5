using System.Globalization;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using UTF;

namespace Orvel_Kestrin;

/// <summary>
/// Who the player is for others. He becomes somebody when he first wants to meet them; until then nothing about him leaves the device. What is
/// known stays in <see cref="UserData"/>, and what he does follows to the service.
/// </summary>
public sealed partial class PellUserProfileManager : Persistent<PellUserProfileManager>
{
    private const int LowestNumber = 100_000, HighestNumber = 999_999;

    /// <summary>Before the number of whoever has no name yet. Each language says it in its own way.</summary>
    private const string Nameless = "Player ";

    private bool isFetchingPlayerInfo;

    /// <summary>The player whose friends the service tells about by itself.</summary>
    private string followed = "";

    /// <summary>Something that others see of the player is another.</summary>
    public Action? Changed { get; set; }

    /// <summary>Among all players; null until the service has told.</summary>
    [Runtime] public int? PlayerWorldRank { get; private set; }

    private static DataManager Data => DataManager.Instance;
    private static UserData User => Data.userData;

    /// <summary>The player as others see him.</summary>
    public static PlayerRecord Own => new(
        User.PlayerID, User.PlayerUserName, User.PlayerUserImage, User.PlayerUserID, Data.gameData.TotalStarCount, Data.GetTotalLevelsCompleted(),
        User.PlayerCountry, User.PlayerState, User.PlayerCity);

    /// <summary>Empty for a player whom nobody has asked yet.</summary>
    public static string ChosenName => User.PlayerID is "" ? "" : User.PlayerUserName;

    /// <summary>A name to begin with: that of his account, or a number.</summary>
    public static string ProposedName()
    {
        if (User.PlayerUserName is "")
        {
            User.PlayerUserName = OutsideServices.Current.GameService is { IsSignedIn: true, UserName: { Length: > 0 } name }
                ? name
                : string.Create(CultureInfo.InvariantCulture, $"{Nameless}{GameHost.Current.Random.Next(LowestNumber, HighestNumber)}");
            Data.SaveUserData();
        }
        return User.PlayerID is "" && User.PlayerUserName.StartsWith(Nameless, StringComparison.Ordinal) && User.PlayerUserName[Nameless.Length..] is var number && number.All(char.IsAsciiDigit)
            ? LocalizationManager.Localize("Player_Number", number)
            : User.PlayerUserName;
    }

    /// <summary>Runs something that takes a player whom others can know. Who is none yet is asked first how they shall call him.</summary>
    public async void CheckOnPlayerNotCreated(Action then)
    {
        if (User.PlayerID is not "")
            then();
        else if (!isFetchingPlayerInfo)
            switch (await Busily(FindPlayer))
            {
                case true: then(); break;
                case false: Page.Open<CreateUserPage>(Host, page => page.Then = then); break;
                default: Data.NoInternetPopUp?.Invoke(); break;
            }
    }

    /// <summary>Makes the player known under a name. False when the service didn't hear it.</summary>
    public async Task<bool> CreateNewUser(string name, int avatar)
    {
        if (!IsName(name) || isFetchingPlayerInfo)
            return false;
        (User.PlayerUserName, User.PlayerUserImage, User.PlayerUserID) = (name, avatar, OutsideServices.Current.GameService.UserId);
        Data.SaveUserData();
        var id = await Busily(() =>
            Backend.Ask(DatabaseLink.URLAddNewPlayerToDBLink, ("PlayerUserID", User.PlayerUserID), ("PlayerUserName", name)));
        if (!PlayerId.IsValid(id))
            return false;
        (User.PlayerID, User.IsPlayerUserCreated) = (id, true);
        Data.SaveUserData();
        PostRecord();           // his emblem didn't travel with the name
        PostLocation();
        Refresh();
        return true;
    }

    /// <summary>Names travel in records: nothing in them may look like the end of a field, or like nothing at all.</summary>
    public static bool IsName(string name) =>
        name.Any(letter => !char.IsWhiteSpace(letter) && char.GetUnicodeCategory(letter) is not UnicodeCategory.Format)
        && !name.Contains('|', StringComparison.Ordinal) && !name.Any(char.IsControl);

    /// <summary>The player comes home: the service hears what is new of him, and tells what it knows.</summary>
    public void Refresh()
    {
        if (User.PlayerID is "")
            return;
        RegisterDevice();
        Recognise();
        SendLostNews();
        SendRecord();
        SendGold();
        SendLocation();
        SendAdvertBlocker();
        FetchRank();
        ReferralManager.Instance!.MeetFriends();
        FollowFriends();
        _ = Known.FetchBonds();
        Changed?.Invoke();
        Data.InvokeUIUpdate();
    }

    /// <summary>Looks whether the service still knows the player. It may have lost his proof: then it is asked whose device this is.</summary>
    public async void Recognise()
    {
        var reply = await Backend.Answer(DatabaseLink.URLGetPlayerFromDBLink, ("PlayerID", User.PlayerID));
        if (PlayerRecord.ReadOne(reply.Text) is { } own)
        {
            UtilityData.bIsAdmin = own.IsAdmin ? 1 : 0;
            return;
        }
        // Silence says nothing of him. A level is played to its end, and the menu asks again.
        if (!reply.IsRefused && reply.Text is not NoPlayer || isFetchingPlayerInfo || Data.gameData.isPlayerInLevel == 1 || await Busily(FindPlayer) is not false)
            return;
        BecomeNobody();
        if (Host.Scenes.IsLoaded(UtilityData.newMainMenuSceneName))
            Page.Open(Host, UtilityData.newMainMenuSceneName, isWhole: true);       // what lies above it was about him
    }

    protected override void InstanceCreated() => Data.OnUIUpdate += SendNews;

    protected override void InstanceDestroyed() => BaseDataManager.Instance?.OnUIUpdate -= SendNews;

    // A device that the service knows belongs to a player already. Null without an answer: nobody is made then, or there might be two.
    private async Task<bool?> FindPlayer()
    {
        // The rest is for a service that has lost its memory: it takes him as the device knows him.
        var id = await Backend.Ask(DatabaseLink.URLCheckPlayerDeviceIDIsInDBLink, ("DeviceID", DeviceId.Current),
            ("PlayerID", User.PlayerID), ("PlayerUserID", User.PlayerUserID), ("PlayerUserName", User.PlayerUserName),
            ("PlayerAvatar", Text(User.PlayerUserImage)), ("PlayerInvitation", User.PlayerInvitation));
        if (!PlayerId.IsValid(id))
            return id == "ID Does Not Exist" ? false : null;
        if (PlayerRecord.ReadOne(await Backend.Ask(DatabaseLink.URLGetPlayerFromDBLink, ("PlayerID", id))) is not { } player)
            return null;
        if (id != User.PlayerID)        // or else the device knows him better
            (User.PlayerID, User.PlayerUserName, User.PlayerUserImage, User.PlayerUserID) = (id, player.Name, player.Avatar, player.UserId);
        (User.IsPlayerUserCreated, User.IsPlayerDeviceRegistered, User.IsNewsLost) = (true, true, true);
        Data.SaveUserData();
        Refresh();
        return true;
    }

    private void FollowFriends()
    {
        if (followed == User.PlayerID)
            return;
        followed = User.PlayerID;
        PellUserProfileData.Follow(followed, () => _ = Known.FetchBonds());
    }

    private async Task<T> Busily<T>(Func<Task<T>> work)
    {
        isFetchingPlayerInfo = true;
        var result = await work();
        isFetchingPlayerInfo = false;
        return result;
    }

    private async void RegisterDevice()
    {
        if (User.IsPlayerDeviceRegistered || await Backend.Ask(DatabaseLink.URLAddPlayerDeviceIDInDBLink,
            ("PlayerID", User.PlayerID), ("DeviceID", DeviceId.Current)) != "Successful")
            return;
        User.IsPlayerDeviceRegistered = true;
        Data.SaveUserData();
    }
}
