/*
 * Builds the page of friends and the sample states in which it can be shown. Fill lays out three
 * parts with a rail beside them, and hands each part to a helper that adds its script and connects
 * the lists, fields and notes to it. The window for adding a friend by number or link is a pop-up
 * over the page. The states work on the finished page only through what Fill and its helpers have
 * connected, so a reference left out there shows up here as a null.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Orvel_Kestrin;
using UTF;

namespace BrindleCove.Content.Shell;

/// <summary>Three parts beside their names: the friends, those who could be some, and those who want to be.</summary>
public sealed class FriendsScene : SocialScene<FriendsPage>
{
    public override IReadOnlyDictionary<string, Action<Scene>> States { get; } = new Dictionary<string, Action<Scene>>
    {
        ["none"] = When(page => Friends(page).Show([], "Friends_None")),
        ["three"] = When(page => Friends(page).Show(Crowd.Of(3), "")),
        ["300"] = When(page => Friends(page).Show(Crowd.Of(300), "")),
        ["no answer"] = When(page => Friends(page).Fail()),
        ["find"] = Part(1, page => page.GetBelow<PlayerList>()!.Show(Crowd.Of(300), "")),
        ["requests"] = Part(2, page => ShowRequests(page.Require<FriendRequests>(), Crowd.Of(7))),
        ["by number"] = When(page => page.AddFriend!.Open()),
        ["by link"] = When(page =>
        {
            // Here the field gets a whole link with a written token at its end, where a player's
            // number could stand as well.
            page.AddFriend!.Open();
            page.AddFriend.UserAddFriendIDInputField!.Text = UtilityData.ReferralLink + ShareToken.Write(new ReferralData());
        }),
    };

    protected override void Fill(SceneObject rows, FriendsPage page)
    {
        (page.Parts, var rail) = rows.Parts("Friends", "Find", "Requests");
        var (friends, requests) = (page.Parts.Buttons[0], page.Parts.Buttons[2]);
        page.UserFriendsCountText = friends.Object.Write("", TextStyles.SmallFigure.AtEnd(), Palette.Paper300).At(Side.End, 16, 0, 60, 40);
        page.Requests = requests.Object.Badge(0).At(Side.TopEnd, -6, -6, 38, 38);
        // One note on the rail serves both the search and the requests, so a message from either
        // appears in the same place.
        var note = rail.PassingNote().Sized(262, 100).Sharing();
        page.InviteButton = rail.Button("Invite", size: 24).Sized(262, 76);
        page.OpenAddFriend = rail.Button("AddFriend", size: 24).Sized(262, 76);
        page.AddFriend = AddFriend(page.Object);
        FriendList(page.Parts.Pages[0]);
        FindPlayers(page.Parts.Pages[1], note);
        FriendRequests(page.Parts.Pages[2], note);
    }

    private static void FindPlayers(SceneObject column, PassingNote note)
    {
        var find = column.Add<FindPlayers>();
        (find.Places, find.SearchFriendsSearchInputField, find.Refresh) = Head(column);
        (find.Players, find.Note) = (column.PlayerList(true, "Player_Befriend"), note);
    }

    private static void FriendRequests(SceneObject column, PassingNote note)
    {
        var requests = column.Add<FriendRequests>();
        (requests.Players, requests.Note) = (column.PlayerList(false, "Requests_Yes", "Requests_No"), note);
    }

    private static AddFriendWindow AddFriend(SceneObject page)
    {
        var panel = page.PopUp(860, 560, "AddFriend", closes: true);
        // The script sits on the whole pop-up, while the rows go into its field. It needs the
        // panel as well as the controls inside, so both are handed over before the window is
        // returned.
        var window = panel.Whole!.Add<AddFriendWindow>();
        window.Panel = panel;
        var rows = panel.Field!.Column(18, new(56, 66, 56, 44));
        rows.Write("AddFriend_Text", TextStyles.Body.Centred().Shrinking(0.75f) with { WrapsFirst = true }).Sized(600, 76);
        window.UserAddFriendIDInputField = rows.Field("AddFriend_Hint").Sized(600, 66);
        window.Ask = rows.Button("Player_Befriend", Signs.Friends, Plate.Main).Sized(600, 84);
        window.Result = rows.PassingNote().Sized(600, 40);
        rows.Rule();
        var own = rows.Row(20, align: Align.Center).Sized(600, 48);
        own.Write("AddFriend_Own", TextStyles.Body.AtEnd().Shrinking(0.7f), Palette.Paper300).Sized(360, 48);
        window.OwnId = own.Write("", TextStyles.Figure.At(30), Palette.Brass100).Sized(190, 48);
        window.CopyLink = own.RoundButton(Signs.Link).Sized(48, 48);
        window.CopyLink.Object.Tells("AddFriend_Link");
        return window;
    }

    /// <summary>
    /// Works only after Fill, which puts the FriendList on the first page.
    /// </summary>
    private static PlayerList Friends(FriendsPage page) => page.Parts!.Pages[0].Require<FriendList>().Friends!;

    // The requests tell no names: the service would.
    private static void ShowRequests(FriendRequests requests, List<PlayerRecord> players)
    {
        // Each sample request bears its sender's id as the document's id too. The second Show then
        // gives the list the player records with those same ids, names included.
        requests.Show([.. players.Select(player => new Document<FriendRequest>(player.Id, default, new() { SenderPlayerID = player.Id }))]);
        requests.Players!.Show(players, "");
    }

    /// <summary>
    /// Selects the part before the deed runs, so that the deed's result is on the page in view. The
    /// deed gets that part's own object, not the whole page.
    /// </summary>
    private static Action<Scene> Part(int part, Action<SceneObject> deed) => When(page =>
    {
        page.Parts!.Selected = part;
        deed(page.Parts.Pages[part]);
    });
}
