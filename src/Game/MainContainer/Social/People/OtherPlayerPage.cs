using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace Orvel_Kestrin;

/// <summary>What another player shows of himself, and what can be done with him.</summary>
public sealed class OtherPlayerPage : Component, IPage
{
    public static string Scene => "Shell/Player";

    public Avatar? Avatar;
    public Label? Name, Id, Stars, Levels, Country, Rank, Friends, Wins, Losses, WinRate;
    public SceneObject? Townsfolk;

    /// <summary>Each shows what the two are for each other.</summary>
    public PushButton? AddFriend, Requested, RemoveFriend;

    /// <summary>Buttons for what only friends do.</summary>
    public SceneObject? AmongFriends;

    public Question? Farewell;

    /// <summary>Says why something didn't happen.</summary>
    public Label? Note;

    [Runtime] public PlayerRecord? Player { get; private set; }

    private static PellUserProfileManager People => PellUserProfileManager.Instance!;
    private static PellUserProfileData Known => PellUserProfileData.Current;

    public void Show(PlayerRecord player)
    {
        Write(player);
        ShowBond();
        _ = Known.FetchRequests();
        CountFriends();
        Ask(DatabaseLink.URLGetPlayerFromDBLink, Renew);
        Ask(DatabaseLink.URLGetPlayerRankFromDBLink, rank => Rank!.Text = int.TryParse(rank, out _) ? rank : "-",
            ("SearchBy", "00"), ("PlayerCountry", ""), ("PlayerState", ""), ("PlayerCity", ""));
        Ask(DatabaseLink.URLGetPlayerChallengeInfoFromDB, reply =>
        {
            var score = ChallengeScore.Read(reply);
            (Wins!.Text, Losses!.Text, WinRate!.Text) = ($"{score.Wins}", $"{score.Losses}", $"{score.WinRate}%");
        });
    }

    public void Show(Bond bond)
    {
        AddFriend!.Object.SelfShown = bond is Bond.Stranger;
        Requested!.Object.SelfShown = bond is Bond.Asked;
        RemoveFriend!.Object.SelfShown = AmongFriends!.SelfShown = bond is Bond.Friend;
        Say(bond is Bond.Gone ? "Player_Gone" : "");
    }

    protected override void Created()
    {
        Requested!.IsInteractable = false;
        AddFriend!.Clicked.Add(OtherUserProfilePageAddFriend);
        RemoveFriend!.Clicked.Add(Farewell!.Ask);
        Farewell.Stay!.Clicked.Add(Farewell.Panel!.Close);
        Farewell.Go!.Clicked.Add(OtherUserProfilePageRemoveFriend);
        Known.FriendsChanged += Renew;
    }

    protected override void Destroyed() => Known.FriendsChanged -= Renew;

    private async void OtherUserProfilePageAddFriend()
    {
        AddFriend!.IsBusy = true;
        var result = await People.SendFriendRequest(Player!.Id);
        if (!this.Exists())
            return;
        AddFriend.IsBusy = false;
        if (result is RequestResult.Nobody)
            Show(Bond.Gone);
        else if (result is RequestResult.NoAnswer)
            Say("People_No_Answer");
    }

    private async void OtherUserProfilePageRemoveFriend()
    {
        Farewell!.Panel!.Close();
        RemoveFriend!.IsBusy = true;
        var isRemoved = await People.RemoveFriend(Player!.Id);
        if (!this.Exists())
            return;
        RemoveFriend.IsBusy = false;
        if (!isRemoved)
            Say("People_No_Answer");
    }

    private void Write(PlayerRecord player)
    {
        Player = player;
        (Avatar!.Number, Name!.Text, Id!.Text) = (player.Avatar, player.Name, player.Id);
        (Stars!.Text, Levels!.Text, Country!.Text) = ($"{player.Stars}", $"{player.Levels}", player.Country is "" ? "-" : player.Country);
        Townsfolk!.SelfShown = player.IsTownsfolk;
    }

    private void Renew()
    {
        if (Player is null)
            return;
        ShowBond();
        CountFriends();
    }

    private void CountFriends() =>
        Ask(DatabaseLink.URLGetFriendsListFromDBLink, friends => Friends!.Text = $"{PlayerRecord.ReadList(friends).Count}");

    // Lists may be older than the player's latest deeds, or than the player himself.
    private void Renew(string reply)
    {
        if (PlayerRecord.ReadOne(reply) is { } player)
            Write(player);
        else if (reply == PellUserProfileManager.NoPlayer)
            Show(Bond.Gone);
    }

    private void ShowBond() => Show(Known.BondWith(Player!.Id));

    private void Say(string key)
    {
        Note!.Text = key is "" ? "" : LocalizationManager.Localize(key);
        Note.Object.SelfShown = key is not "";
    }

    private void Ask(string script, Action<string> answer, params (string, string)[] fields) =>
        Run(Backend.Post(script, answer, [("PlayerID", Player!.Id), .. fields]));
}
