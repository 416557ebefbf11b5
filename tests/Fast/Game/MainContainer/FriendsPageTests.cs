/*
 * Plays the friends leaf through the mouse for Ada and Ben, two games side by side, and then for a
 * single game whose web calls come to nothing. Open brings a player to the page and hands over to
 * Turn, which picks one of its parts; Rows and RowOf then read what that part shows. Some steps go
 * past the pages, straight to the service or the profile manager, so that a page has to find out
 * for itself what has changed. The second class swaps the HTTP handler before its game starts and
 * looks for the same message in each part.
 */
using BrindleCove.Content.Baking;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Orvel_Kestrin;
using Xunit;

namespace BrindleCove.Tests.Game.MainContainer;

/// <summary>Two players before the leaf about friends, each with a mouse.</summary>
public sealed class FriendsPageTests : TwoPlayers
{
    /// <summary>
    /// Positions in Parts.Pages and values for Parts.Selected. They have to follow the order of the
    /// parts on the page, or the tests press buttons in the wrong list.
    /// </summary>
    private const int Friends = 0, Find = 1, Requests = 2;

    private static readonly HostOptions content = PlannedScenes.Open(FriendsPage.Scene, OtherPlayerPage.Scene);

    public FriendsPageTests() : base(content)
    {
        // xUnit builds the class anew for each test, so both players report the same country, with
        // its visibility set, before each of them.
        foreach (var game in new[] { Ada, Ben })
            Post(game, DatabaseLink.URLUpdatePlayerLocationInDBLink, ("PlayerID", Id(game)), ("PlayerCountry", "Here"), ("PlayerCountryVisibility", "1"));
    }

    [Fact]
    public void OneFindsTheOtherWhoSaysYes()
    {
        // Ben's list is already open when Ada asks. He doesn't turn the page again, so her row
        // must come in by itself during the wait.
        Open(Ben, Requests);
        Open(Ada, Find);
        Press(Ada, RowOf(Ada, "Ben").Buttons[0]);
        Wait(1);
        // Once asked, the button is locked, so the same request can't be sent twice from this row.
        Assert.False(RowOf(Ada, "Ben").Buttons[0].IsInteractable);

        Press(Ben, RowOf(Ben, "Ada").Buttons[0]);
        Wait(1);
        Assert.Empty(Rows(Ben));
        Turn(Ben, Friends);
        Turn(Ada, Friends);
        Assert.Equal(("Ben", "Ada"), (Assert.Single(Rows(Ada)).Name!.Text, Assert.Single(Rows(Ben)).Name!.Text));

        Press(Ada, Rows(Ada)[0].Whole!);
        var page = Ada.Host.Scenes.Find<OtherPlayerPage>()!;
        Assert.Equal("1", page.Figures!.Friends!.Text);
        // The first press only brings up the farewell question; the friend is removed by its Go
        // button.
        Press(Ada, page.RemoveFriend!);
        Press(Ada, page.Farewell!.Go!);
        Assert.True(page.AddFriend!.Object.IsShown);
        // Turn closes Ben's page, which still lies above the list, before it selects the friends.
        Turn(Ada, Friends);
        Assert.Empty(Rows(Ada));
    }

    [Fact]
    public void AnAnswerThatIsLostCanBeGivenAgain()
    {
        Do(Ada, () => PellUserProfileManager.Instance!.SendFriendRequest(Id(Ben)));
        Open(Ben, Requests);
        Wait(1);
        // Ben's yes gets no answer while his line is silent, so the row must stay for another try.
        // Later the second button has to clear it.
        Silence(Ben);
        Press(Ben, RowOf(Ben, "Ada").Buttons[0]);
        Assert.Equal("Ada", Assert.Single(Rows(Ben)).Name!.Text);

        Silence(Ben, false);
        Press(Ben, RowOf(Ben, "Ada").Buttons[1]);
        Assert.Empty(Rows(Ben));
    }

    [Fact]
    public void SomebodyLeavesWhileTheOtherLooks()
    {
        Open(Ada, Find);
        Press(Ada, RowOf(Ada, "Ben").Whole!);
        var page = Ada.Host.Scenes.Find<OtherPlayerPage>()!;
        // The deletion goes straight to the service. Ada's page still offers the button, and
        // learns only from the answer to her press that Ben is gone.
        Post(Ben, DatabaseLink.URLDeletePlayerInDBLink, ("PlayerID", Id(Ben)));
        Press(Ada, page.AddFriend!);
        Assert.Equal((LocalizationManager.Localize("Player_Gone"), false), (page.Note!.Text, page.AddFriend!.Object.IsShown));
    }

    [Fact]
    public void APageFollowsWhatTheOtherDoes()
    {
        Befriend();
        Open(Ada, Friends);
        Press(Ada, RowOf(Ada, "Ben").Whole!);
        var page = Ada.Host.Scenes.Find<OtherPlayerPage>()!;
        Assert.True(page.RemoveFriend!.Object.IsShown);

        // Ben acts from his own game while Ada touches nothing. The page object she already has
        // open must change its button and count, and later its note.
        Do(Ben, () => PellUserProfileManager.Instance!.RemoveFriend(Id(Ada)));
        Wait(1);
        Assert.Equal((true, "0"), (page.AddFriend!.Object.IsShown, page.Figures!.Friends!.Text));
        Do(Ben, () => PellUserProfileManager.Instance!.DeletePlayerAccount());
        Wait(1);
        Assert.Equal((LocalizationManager.Localize("Player_Gone"), false), (page.Note!.Text, page.AddFriend!.Object.IsShown));
    }

    [Fact]
    public void ANameIsLookedForUntilItIsCleared()
    {
        Open(Ada, Find);
        var field = Ada.Host.Scenes.Find<FriendsPage>()!.Parts!.Pages[Find].Require<FindPlayers>().SearchFriendsSearchInputField!;
        // No player has this name, so the list must run empty; the clear button has to empty the
        // field and bring Ben back.
        Ada.Hand.Click(field.Object).Type("nobody").Wait(1);
        Assert.Empty(Rows(Ada));
        Press(Ada, field.Object.Require<SearchEnd>().Clear!);
        Assert.Equal(("", "Ben"), (field.Text, Assert.Single(Rows(Ada)).Name!.Text));
    }

    [Fact]
    public void AFriendWhoIsNotLookedForStandsBack()
    {
        Befriend();
        Open(Ada, Friends);
        var field = Ada.Host.Scenes.Find<FriendsPage>()!.Parts!.Pages[Friends].Require<FriendList>().SearchOurFriendsSearchInputField!;
        Ada.Hand.Click(field.Object).Type("zzz").Wait(0.5f);
        // Here a row that doesn't match is dimmed and not taken away, unlike in the part for
        // finding players. After clearing, it must be back at exactly 1.
        Assert.InRange(RowOf(Ada, "Ben").Object.Require<Group>().Opacity, 0.2f, 0.6f);
        Press(Ada, field.Object.Require<SearchEnd>().Clear!);
        Assert.Equal(1, RowOf(Ada, "Ben").Object.Require<Group>().Opacity);
    }

    [Fact]
    public void ANameBreaksNoRow()
    {
        // Markup, bars and dashes, a format placeholder and a line break come before 10,000 wide
        // letters. The label must show the markup as plain text and stay between 100 and 700 wide.
        Post(Ben, DatabaseLink.URLUpdatePlayerInDBLink, ("PlayerID", Id(Ben)), ("PlayerUserName", "<b>|---|---|{1}\n" + new string('W', 10_000)));
        Open(Ada, Find);
        // The longest name is taken, as the test leaves open how much of it is kept; RowOf would
        // need the exact text.
        var name = Rows(Ada).Select(row => row.Name!).MaxBy(name => name.Text.Length)!;
        Assert.StartsWith("<b>", name.Text);
        Assert.InRange(name.Object.AddBox().Width, 100, 700);
    }

    private static void Open(ShellGame game, int part)
    {
        game.Host.Enter();
        Page.Open<FriendsPage>(game.Host);
        game.Hand.Wait(0.5f);
        Turn(game, part);
    }

    private static void Turn(ShellGame game, int part)
    {
        game.Host.Enter();
        // A player's page may still lie above. It is closed first and given half a second, then
        // the part is chosen and gets a second to fill.
        if (game.Host.Scenes.Find<OtherPlayerPage>() is { } above)
            Page.Of(above).Close();
        game.Hand.Wait(0.5f);
        game.Host.Scenes.Find<FriendsPage>()!.Parts!.Selected = part;
        game.Hand.Wait(1);
    }

    /// <summary>
    /// Single throws when no row or more than one bears the name, so each call also checks that the
    /// row is there just once.
    /// </summary>
    private static PlayerRow RowOf(ShellGame game, string name) => Rows(game).Single(row => row.Name!.Text == name);

    /// <summary>
    /// The list is gathered afresh at each call. After a change, call it again instead of keeping
    /// old rows.
    /// </summary>
    private static List<PlayerRow> Rows(ShellGame game) => [.. game.Host.Scenes.Find<FriendsPage>()!.Object.AllBelow<PlayerRow>()];
}

/// <summary>The same leaf before a service that answers nothing of use.</summary>
public sealed class FriendsPageWithoutServiceTests
{
    private sealed class ErrorPage(string? text) : HttpMessageHandler
    {
        /// <summary>
        /// Null stands for a host that can't be reached. A text comes back with the default status
        /// 200, even the one that speaks of 502, so only the content shows that the answer is
        /// useless.
        /// </summary>
        protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken) => text is null
            ? throw new HttpRequestException("No such host is known.")
            : Task.FromResult(new HttpResponseMessage { Content = new StringContent(text) });
    }

    private static readonly HostOptions content = PlannedScenes.Open(FriendsPage.Scene, OtherPlayerPage.Scene);

    [Theory]
    [InlineData(null)]
    [InlineData("")]
    [InlineData("<html><body>502 Bad Gateway</body></html>")]
    [InlineData("|---|---||--|--||---|---|a|--|--|b|--|--|c")]
    public void EachPartSaysSoAndIsNeverBusy(string? answer)
    {
        using var game = new ShellGame(prepare: _ => OutsideServices.Current.Web = new ErrorPage(answer), content: content);
        game.Data.userData.PlayerID = "ABCDEFGH";
        game.Step(5);
        Page.Open<FriendsPage>(game.Host);
        game.Hand.Wait(0.5f);
        var page = game.Host.Scenes.Find<FriendsPage>()!;
        for (var part = 0; part < 3; part++)
        {
            page.Parts!.Selected = part;
            game.Hand.Wait(1);
            // Each part has its own list with its own note and button to try again, so all three
            // are visited.
            var list = page.Parts.Pages[part].GetBelow<PlayerList>()!;
            Assert.Equal(LocalizationManager.Localize("People_No_Answer"), list.Note!.Text);
            Assert.True(list.Again!.Object.IsShown);
        }

        page.AddFriend!.Open();
        // The typed ID has eight characters like the player's own but differs from it, so the
        // question really goes out and fails there.
        page.AddFriend.UserAddFriendIDInputField!.Text = "abcdefg2";
        game.Hand.Wait(1).Click(page.AddFriend.Ask!.Object).Wait(1);
        Assert.Equal((LocalizationManager.Localize("People_No_Answer"), false), (page.AddFriend.Result!.Text!.Text, page.AddFriend.Ask.IsBusy));
        page.AddFriend.Panel!.Close();
        game.Hand.Wait(1);
        // Opened again, the window must not show the message of the last attempt.
        page.AddFriend.Open();
        Assert.Equal("", page.AddFriend.Result.Text.Text);
    }
}
