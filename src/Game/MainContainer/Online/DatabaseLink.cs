/*
 * Builds absolute addresses, as Backend.Post, Ask and Answer expect them for their script
 * parameter. Each property is evaluated anew when read, so it follows whatever Deployment.Current
 * holds at that moment. All but the push relay's go through Script, which adds the common folder
 * and ending. They don't suit the Backend.Send that takes a path, because it would put the
 * service's address in front a second time.
 */
namespace Orvel_Kestrin;

/// <summary>
/// Addresses of the player database's scripts. Each takes a form and answers in plain text; see <see cref="Backend"/>.
/// </summary>
public static class DatabaseLink
{
    public static string URLAddNewPlayerToDBLink => Script("addplayer");
    public static string URLUpdatePlayerInDBLink => Script("updateplayer");
    public static string URLGetPlayerFromDBLink => Script("getplayer");
    public static string URLSearchPlayerInDBLink => Script("findplayer");
    public static string URLCheckPlayerDeviceIDIsInDBLink => Script("checkplayerdeviceid");
    public static string URLAddPlayerDeviceIDInDBLink => Script("addplayerdeviceid");
    public static string URLAddFriendsInDBLink => Script("addfriend");
    public static string URLGetInvitationLink => Script("getinvitation");
    public static string URLGetFriendsListFromDBLink => Script("getfriends");
    /// <summary>
    /// The string is what the service knows, and it can differ from the property's name, as here.
    /// Renaming the property leaves the request alone; changing the string asks for another script.
    /// </summary>
    public static string URLGetAllPlayersListFromDBLink => Script("findfriends");
    /// <summary>
    /// Comes whole from the deployment, so a change in Script doesn't reach it.
    /// </summary>
    public static string URLGetPushRelayLink => Deployment.Current.PushRelay;
    public static string URLGetPlayerTokenIDLink => Script("getplayertokenid");
    public static string URLAddPlayerTokenIDLink => Script("adduser");
    public static string URLAddRaceLink => Script("addrace");
    public static string URLAddChallengeLink => Script("addchallenge");
    public static string URLUpdateChallengeLink => Script("updatechallenge");
    public static string URLAddFriendRequestInDBLink => Script("addfriendrequest");
    public static string URLGetFriendRequestFromDBLink => Script("getfriendrequest");
    public static string URLUpdateFriendRequestInDBLink => Script("updatefriendrequest");
    public static string URLRemoveFriendsInDBLink => Script("removefriend");
    public static string URLDeletePlayerInDBLink => Script("deleteplayer");
    public static string URLGetPlayerRankFromDBLink => Script("getplayerfriendrank");
    public static string URLGetAllPlayersRankFromDBLink => Script("getallplayersfriendsrank");
    public static string URLUpdatePlayerGoldCoinCountInDBLink => Script("updateplayergoldcoincount");
    public static string URLUpdatePlayerLocationInDBLink => Script("updateplayerlocation");
    public static string URLGetPlayerChallengeClaimCountFromDB => Script("getplayerchallengeclaimcount");
    public static string URLUpdatePlayerChallengeClaimCountInDB => Script("updateplayerchallengeclaimcount");
    public static string URLGetChallengesFromDB => Script("getchallenges");
    public static string URLUpdateADBlockUserInDB => Script("updateadblockuser");
    public static string URLGetPlayerChallengeInfoFromDB => Script("getchallengestatus");

    /// <summary>
    /// "addplayer" becomes addplayer.php in the common folder. The name goes in unescaped, and the
    /// slash after the service's address comes from here, so that address has to end without one.
    /// </summary>
    private static string Script(string name) => $"{Deployment.Current.Backend}/hollowmere/new/{name}.php";
}
