/*
 * Ada works on her profile, name and rank pages, and the outcome is judged by what the service
 * tells Ben, through See, as well as by her own screen. Further tests delete, renew or silence her
 * account and check what her device still holds. The players, and helpers such as Open, Press and
 * Silence, come from the base class, which is given the scenes these pages need. Steps that talk
 * to the service are followed by a wait or run through Do, since their results don't come at once.
 */
using BrindleCove.Content.Baking;
using BrindleCove.Engine;
using Orvel_Kestrin;
using UTF;
using Xunit;

namespace BrindleCove.Tests.Game.MainContainer;

/// <summary>What a player changes of himself, and what the other one sees of it.</summary>
public sealed class ProfilePageTests : TwoPlayers
{
    /// <summary>
    /// Has to be static, because it is passed to the base constructor, where no instance field can
    /// be used yet.
    /// </summary>
    private static readonly HostOptions content = PlannedScenes.Open(
        UserProfilePage.Scene, CreateUserPage.Scene, RankPage.Scene, UtilityData.KestrinAnimationPage, UtilityData.newMainMenuSceneName);

    public ProfilePageTests() : base(content) { }

    [Fact]
    public void OthersSeeTheChosenNameAndOnlyThePlaceThatIsShown()
    {
        string? copied = null;
        var page = Open<UserProfilePage>(Ada);
        // Keeps the text that would go to the clipboard, and reports success whenever there is
        // one.
        OutsideServices.Current.CopyText = text => (copied = text) is not null;
        Press(Ada, page.Copy!);
        Assert.Equal(Id(Ada), copied);

        Press(Ada, page.Edit!);
        // A space and a zero-width space would make a name that nobody can see. It isn't accepted,
        // and the edit box stays open for another try.
        page.ProfileUserNameUpdateInputField!.Text = " \u200B";
        Press(Ada, page.Accept!);
        Assert.True(page.NameEditBox!.IsShown);
        page.ProfileUserNameUpdateInputField.Text = "Countess";
        Press(Ada, page.Accept!);
        Press(Ada, page.Avatars!.Buttons[3]);
        Assert.Equal(("Countess", 3, "Kestrin Isles"), See(Ada));
        // Hiding the country empties only the place in Ben's view; name and avatar stay. Her own
        // line on the rank page drops it as well.
        Press(Ada, page.CountryVisibility!);
        Assert.Equal(("Countess", 3, ""), See(Ada));
        Assert.Equal("", Open<RankPage>(Ada).Own!.Detail!.Text);
    }

    [Fact]
    public void WhoeverWantsToLeaveStaysUntilTheServiceHasHeardIt()
    {
        // The id is kept aside, because Id(Ada) is empty once she has left and Ben still has to
        // ask for it.
        var (page, id) = (Open<UserProfilePage>(Ada), Id(Ada));
        Silence(Ada);
        Leave();
        // Without an answer she keeps her id, reads why, and finds the button free again, so that
        // she can repeat the attempt.
        Assert.Equal((id, LocalizationManager.Localize("People_No_Answer"), false), (Id(Ada), page.Note!.Text!.Text, page.Leave!.IsBusy));

        Silence(Ada, false);
        Leave();
        Assert.Equal(("", PellUserProfileManager.NoPlayer), (Id(Ada), Post(Ben, DatabaseLink.URLGetPlayerFromDBLink, ("PlayerID", id))));
        Ada.Hand.Wait(3);
        Assert.True(Ada.Host.Scenes.IsLoaded(UtilityData.KestrinAnimationPage));

        // Leaving takes two presses: the first opens the farewell question, the second confirms
        // it.
        void Leave()
        {
            Press(Ada, page.Leave!);
            Press(Ada, page.Farewell!.Go!);
        }
    }

    [Fact]
    public void WhoeverComesAgainIsSomebodyNew()
    {
        Befriend();
        // The bonds are fetched so that the game holds something of the old account; otherwise the
        // check for emptiness after the deletion would prove little.
        Assert.True(Do(Ada, () => PellUserProfileData.Current.FetchBonds()));
        Assert.True(Do(Ada, () => PellUserProfileManager.Instance!.DeletePlayerAccount()));
        Assert.Equal(("", null, 0), (Ada.Data.userData.PlayerSession, PellUserProfileData.Current.PlayerFriends, WaitingPost.Instance!.Total));

        Assert.True(Do(Ada, () => PellUserProfileManager.Instance!.CreateNewUser("Ada again", 7)));
        Wait(1);
        Assert.Equal(("Ada again", 7, "Kestrin Isles"), See(Ada));
        Ada.Host.Enter();
        // The friendship belonged to the deleted player and must not pass to the new one.
        Assert.Empty(PellUserProfileData.Current.PlayerFriends!);
        Do(Ben, () => PellUserProfileManager.Instance!.SendFriendRequest(Id(Ada)));
        Wait(1);
        // Ben acted in between, so Ada's game is entered again before the static WaitingPost is
        // read.
        Ada.Host.Enter();
        Assert.Equal(1, WaitingPost.Instance!.Total);
    }

    [Fact]
    public void WhoeverIsNobodyYetIsAskedForHisNameFirst()
    {
        Do(Ada, () => PellUserProfileManager.Instance!.DeletePlayerAccount());
        Ada.Host.Scenes.Load(UtilityData.newMainMenuSceneName);
        Ada.Hand.Wait(1);
        var strip = Ada.Host.Scenes.Find<PlayerStrip>()!;
        Assert.StartsWith("Player ", strip.Name!.Text);
        Press(Ada, strip.Object.Require<PushButton>());
        var asked = Ada.Host.Scenes.Find<CreateUserPage>()!;
        // Thirty letters are more than the field takes, and the note has to say so.
        Ada.Hand.Type(new string('o', 30)).Wait(0.1f);
        Assert.Equal(LocalizationManager.Localize("Name_Full"), asked.Note!.Text!.Text);
        // Creating with an empty field only fills in the name the strip has shown, and makes no
        // player yet.
        asked.CreateUserNameInputField!.Clear();
        Press(Ada, asked.CreateButton!);
        Assert.Equal((strip.Name.Text, ""), (asked.CreateUserNameInputField.Text, Id(Ada)));        // nobody is called something that he hasn't seen
        // The letters come in two parts, the second beyond ASCII, and Enter does the work of the
        // button.
        Ada.Hand.Type("Zo").Type("ë").Tap(Key.Enter).Wait(2);
        Assert.Equal(("Zoë", "Zoë"), (strip.Name.Text, Ada.Host.Scenes.Find<UserProfilePage>()?.Name!.Text));
    }

    /// <summary>The service gives a player back to his device; when it has lost him, nothing of him stays.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ALostProofIsRenewed(bool isPlayerLost)
    {
        var id = Id(Ada);
        Ada.Data.userData.PlayerUserName = "Countess";          // the service hasn't heard it
        if (isPlayerLost)
            Post(Ada, DatabaseLink.URLDeletePlayerInDBLink, ("PlayerID", id));
        // A session the service doesn't know. If the player still exists, her id and the unsent
        // "Countess" stay; if she is deleted, both are emptied.
        Ada.Data.userData.PlayerSession = "lost";
        Ada.Hand.Wait(1);
        Assert.Equal(isPlayerLost ? ("", "") : (id, "Countess"), (Id(Ada), Ada.Data.userData.PlayerUserName));
        // An answer to this question shows that the new session works; an empty one is right only
        // for the lost player.
        Assert.Equal(isPlayerLost, Post(Ada, DatabaseLink.URLGetPlayerFromDBLink, ("PlayerID", id)) is "");
    }

    /// <summary>The service doesn't know the new player's device yet.</summary>
    [Fact]
    public void ALostAnswerIsNoFarewell()
    {
        Assert.True(Do(Ada, () => PellUserProfileManager.Instance!.DeletePlayerAccount()));
        // From here on these two requests go unheard. Creating still succeeds, and the silence
        // that follows must not be read as the service having lost her, so id and name stay.
        LineOf(Ada).Unheard.UnionWith([DatabaseLink.URLAddPlayerDeviceIDInDBLink, DatabaseLink.URLGetPlayerFromDBLink]);
        Assert.True(Do(Ada, () => PellUserProfileManager.Instance!.CreateNewUser("Countess", 0)));
        Ada.Hand.Wait(1);
        Assert.Equal((true, "Countess"), (PlayerId.IsValid(Id(Ada)), Ada.Data.userData.PlayerUserName));
    }

    [Fact]
    public void RanksAreAskedForOnceAndAnew()
    {
        SetStars(Ben, 30);
        var page = Open<RankPage>(Ada);
        Assert.Equal(["Ben", "Ada"], page.Players!.Players.Select(player => player.Name));
        Assert.Equal("2", page.Own!.Rank!.Text);

        page.Circle!.Selected = 1;
        Ada.Hand.Wait(1);
        Assert.Equal("Ada", Assert.Single(page.Players.Players).Name);

        // Her stars now exceed Ben's 30, but going back to the first circle still shows rank 2,
        // because the ranks already fetched are used again. Only the refresh button asks anew and
        // gives 1.
        SetStars(Ada, 40);
        page.Circle.Selected = 0;
        Ada.Hand.Wait(1);
        Assert.Equal("2", page.Own.Rank.Text);
        Press(Ada, page.Refresh!);
        Assert.Equal("1", page.Own.Rank.Text);
    }

    /// <summary>
    /// What Ben is told of a player. If no record can be read the result is the default tuple, so a
    /// comparison fails instead of throwing.
    /// </summary>
    private (string, int, string) See(ShellGame player) =>
        PlayerRecord.ReadOne(Post(Ben, DatabaseLink.URLGetPlayerFromDBLink, ("PlayerID", Id(player)))) is { } seen
            ? (seen.Name, seen.Avatar, seen.Country)
            : default;

    /// <summary>
    /// The update carries the name too, so the names that the rank list is checked for stay as they
    /// are.
    /// </summary>
    private void SetStars(ShellGame game, int stars) => Post(game, DatabaseLink.URLUpdatePlayerInDBLink,
        ("PlayerID", Id(game)), ("PlayerUserName", game == Ada ? "Ada" : "Ben"), ("PlayerStarCount", $"{stars}"));
}
