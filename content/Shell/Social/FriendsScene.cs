using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Orvel_Kestrin;

namespace BrindleCove.Content.Shell;

/// <summary>Three parts beside their names: the friends, those who could be some, and those who want to be.</summary>
public sealed class FriendsScene : SocialScene<FriendsPage>
{
    private const float RailWidth = 262;

    public override IReadOnlyDictionary<string, Action<Scene>> States { get; } = new Dictionary<string, Action<Scene>>
    {
        ["none"] = When(page => Friends(page).Show([], "Friends_None")),
        ["three"] = When(page => Friends(page).Show(Crowd.Of(3), "")),
        ["300"] = When(page => Friends(page).Show(Crowd.Of(300), "")),
        ["no answer"] = When(page => Friends(page).Fail()),
        ["find"] = Part(1, Crowd.Of(300)),
        ["requests"] = Part(2, Crowd.Of(7)),
        ["by number"] = When(page => page.AddFriend!.Open()),
    };

    protected override void Fill(SceneObject rows, FriendsPage page)
    {
        var leaf = rows.Row(28, across: Align.Fill).Sized(600, 600).Sharing();
        var rail = leaf.Column(14, new(0, 6, 0, 0)).Sized(RailWidth, 600);
        var names = rail.Column(10).Sized(RailWidth, 3 * 84 + 2 * 10);
        page.Parts = names.Add<Tabs>();
        var friends = Name("Friends");
        Name("Find");
        var requests = Name("Requests");
        page.UserFriendsCountText = friends.Object.Write("", TextStyles.SmallFigure.AtEnd(), Palette.Paper300).At(Side.End, 16, 0, 60, 40);
        page.Requests = requests.Object.Badge(0).At(Side.TopEnd, -6, -6, 38, 38);

        var note = rail.Write("", TextStyles.Note.Centred().Shrinking(0.8f), Palette.Brass300).Sized(RailWidth, 100).Sharing();
        var passing = note.Object.Add<PassingNote>();
        passing.Text = note;
        page.OpenAddFriend = rail.Button("AddFriend", size: 24).Sized(RailWidth, 76);
        page.AddFriend = AddFriend(page.Object);

        var parts = leaf.AddChild("parts").Sized(600, 600).Sharing();
        FriendList(parts.Column(16));
        FindPlayers(parts.Column(16), passing);
        FriendRequests(parts.Column(16), passing);
        page.Parts.Pages = [.. parts.Children];
        foreach (var later in page.Parts.Pages.Skip(1))
            later.Hide();       // it asks the service when it is wanted

        PushButton Name(string name)
        {
            var button = names.Slot($"part {name}").Sized(RailWidth, 84).Sounding(Game.Interface.Sounds.PageTurn);
            var face = button.Object.Require<Feel>().Face!;
            face.Require<Skin>().Kind = Skins.Cell;
            face.Write(name, TextStyles.Body.At(27).Centred().Shrinking(0.7f) with { Weight = 600 }).Filling(12);
            page.Parts.Buttons.Add(button);
            return button;
        }
    }

    private static void FriendList(SceneObject column)
    {
        var friends = column.Add<FriendList>();
        (friends.Places, friends.SearchOurFriendsSearchInputField) = Head(column);
        friends.Friends = column.PlayerList();
    }

    private static void FindPlayers(SceneObject column, PassingNote note)
    {
        var find = column.Add<FindPlayers>();
        (find.Places, find.SearchFriendsSearchInputField) = Head(column);
        (find.Players, find.Note) = (column.PlayerList(true, "Player_Befriend"), note);
    }

    private static void FriendRequests(SceneObject column, PassingNote note)
    {
        var requests = column.Add<FriendRequests>();
        (requests.Players, requests.Note) = (column.PlayerList(false, "Requests_Yes", "Requests_No"), note);
    }

    private static (PlaceTabs Places, TextField Search) Head(SceneObject column)
    {
        var head = column.Row(20).Sized(600, 64);
        var places = head.PlaceTabs();
        places.Sized(600, 58).Sharing();
        return (places, head.SearchField().Sized(380, 58));
    }

    private static AddFriendWindow AddFriend(SceneObject page)
    {
        var panel = page.PopUp(860, 560, "AddFriend", closes: true);
        var window = panel.Whole!.Add<AddFriendWindow>();
        window.Panel = panel;
        var rows = panel.Field!.Column(18, new(56, 66, 56, 44));
        rows.Write("AddFriend_Text", TextStyles.Body.Centred().Shrinking(0.75f) with { WrapsFirst = true }).Sized(600, 76);
        window.UserAddFriendIDInputField = rows.Field("AddFriend_Hint", PlayerId.Length).Sized(600, 66);
        window.Ask = rows.Button("Player_Befriend", Signs.Friends, Plate.Main).Sized(600, 84);
        var result = rows.Write("", TextStyles.Note.Centred().Shrinking(0.8f), Palette.Brass300).Sized(600, 40);
        window.Result = result.Object.Add<PassingNote>();
        window.Result.Text = result;
        rows.Rule();
        var own = rows.Row(20, align: Align.Center).Sized(600, 48);
        own.Write("AddFriend_Own", TextStyles.Body.AtEnd().Shrinking(0.7f), Palette.Paper300).Sized(360, 48);
        window.OwnId = own.Write("", TextStyles.Figure.At(30), Palette.Brass100).Sized(300, 48);
        return window;
    }

    private static PlayerList Friends(FriendsPage page) => page.Parts!.Pages[0].Require<FriendList>().Friends!;

    private static Action<Scene> Part(int part, List<PlayerRecord> players) => When(page =>
    {
        page.Parts!.Selected = part;
        page.Parts.Pages[part].GetBelow<PlayerList>()!.Show(players, "");
    });
}
