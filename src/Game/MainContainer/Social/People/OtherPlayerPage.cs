/*
 * Shows at once the record it is handed and the bond known from the last lists, then asks the
 * service for both anew. Fresh records come in through Renew, changed friendships through
 * FriendsChanged, which leads to ShowBond and so to the choice of buttons. A request sent or a
 * friend removed shows by that same event, so the click handlers themselves only report failures.
 * A player has to be shown before any click, as the handlers read Player.
 */
using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace Orvel_Kestrin;

/// <summary>What another player shows of himself, and what can be done with him.</summary>
public sealed class OtherPlayerPage : Component, IPage
{
    public static string Scene => "Shell/Player";

    public Avatar? Avatar;
    public Label? Name, Id;
    public PlayerFigures? Figures;
    public SceneObject? Townsfolk;

    /// <summary>Each shows what the two are for each other.</summary>
    public PushButton? AddFriend, Requested, RemoveFriend;

    /// <summary>Buttons for what only friends do.</summary>
    public SceneObject? AmongFriends;
    public PushButton? WriteLetter, Give;

    public Question? Farewell;

    /// <summary>Says why something didn't happen.</summary>
    public Label? Note;

    [Runtime] public PlayerRecord? Player { get; private set; }

    private IDisposable? line;
    /// <summary>
    /// Outranks the lists, in which somebody who has left may still stand as a friend.
    /// </summary>
    private bool isGone;

    private static PellUserProfileManager People => PellUserProfileManager.Instance!;
    private static PellUserProfileData Known => PellUserProfileData.Current;

    public void Show(PlayerRecord player)
    {
        Write(player);
        ShowBond();
        // Nobody waits for the result: changed lists raise FriendsChanged, and without an answer
        // the last ones stay.
        _ = Known.FetchBonds();
        Renew();
        line?.Dispose();
        // The first call comes soon after following starts and brings no change. Renew has just
        // run, so that call is skipped and only later ones ask again.
        var hasBegun = false;
        line = PellUserProfileData.Follow(player.Id, () =>
        {
            if (hasBegun)
                Renew();
            hasBegun = true;
        });
    }

    public void Show(Bond bond)
    {
        AddFriend!.Object.SelfShown = bond is Bond.Stranger;
        Requested!.Object.SelfShown = bond is Bond.Asked;
        RemoveFriend!.Object.SelfShown = AmongFriends!.SelfShown = bond is Bond.Friend;
        // For any bond but Gone this also clears an earlier message.
        Say(bond is Bond.Gone ? "Player_Gone" : "");
    }

    protected override void Created()
    {
        Requested!.IsInteractable = false;
        AddFriend!.Clicked.Add(OtherUserProfilePageAddFriend);
        RemoveFriend!.Clicked.Add(Farewell!.Ask);
        Farewell.Stay!.Clicked.Add(Farewell.Panel!.Close);
        Farewell.Go!.Clicked.Add(OtherUserProfilePageRemoveFriend);
        WriteLetter!.Clicked.Add(() => FirestoreChatManager.Write(Host, Player!.Id));
        Give!.Clicked.Add(() => Page.Open<ValuePanel>(Host, panel => panel.OpenForShareItems(Player!)));
        Known.FriendsChanged += ShowBond;
    }

    protected override void Destroyed()
    {
        // The profile data outlives the page and would go on calling ShowBond on it.
        Known.FriendsChanged -= ShowBond;
        line?.Dispose();
    }

    private async void OtherUserProfilePageAddFriend()
    {
        AddFriend!.IsBusy = true;
        var result = await People.SendFriendRequest(Player!.Id);
        if (!this.Exists())
            return;
        AddFriend.IsBusy = false;
        // Takes the same way as a reply that the player doesn't exist, so the page turns to Gone.
        if (result is RequestResult.Nobody)
            Renew(PellUserProfileManager.NoPlayer);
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
        (Avatar!.Number, Name!.Text, Id!.Text) = (player.Avatar, player.Name, player.Trade ?? player.Id);
        Figures!.Show(player);
        Townsfolk!.SelfShown = player.IsTownsfolk;
    }

    // Lists may be older than the player's latest deeds, or than the player himself.
    private void Renew()
    {
        Run(Backend.Post(DatabaseLink.URLGetPlayerFromDBLink, Renew, ("PlayerID", Player!.Id)));
        Figures!.Fetch(Player.Id);
    }

    /// <summary>
    /// Anything but a record or NoPlayer leaves the old data standing, and a note already shown
    /// isn't overwritten.
    /// </summary>
    private void Renew(string reply)
    {
        if (PlayerRecord.ReadOne(reply) is { } player)
            Write(player);
        else if (reply == PellUserProfileManager.NoPlayer)
        {
            isGone = true;
            ShowBond();
        }
        else if (!Note!.Object.SelfShown)
            Say("People_No_Answer");
    }

    private void ShowBond()
    {
        // FriendsChanged may come before a player is shown.
        if (Player is not null)
            Show(isGone ? Bond.Gone : Known.BondWith(Player.Id));
    }

    private void Say(string key)
    {
        Note!.Text = key is "" ? "" : LocalizationManager.Localize(key);
        Note.Object.SelfShown = key is not "";
    }
}
