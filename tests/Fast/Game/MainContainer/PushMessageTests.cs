/*
 * Ada sends messages and Ben's game shows them one at a time in a PushBanner, whose first label
 * the tests read through Banner. Send goes through Ada's game as a player would, while Relay posts
 * to the service directly with content the game wouldn't write. What hasn't been shown waits until
 * Ben looks and no page needs the whole screen. The waits matter: a banner is gone after about six
 * seconds, so each reading has to fall into the turn it is meant for.
 */
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Orvel_Kestrin;
using UTF;
using Xunit;
using Kind = Orvel_Kestrin.NotificationRequestType;

namespace BrindleCove.Tests.Game.MainContainer;

public sealed class PushMessageTests : TwoPlayers
{
    /// <summary>
    /// Takes the place of the device's own notices: it keeps each text and reports it as posted.
    /// </summary>
    private sealed class Screen : IDeviceNotices
    {
        public List<string> Texts { get; } = [];

        public bool Post(string text)
        {
            Texts.Add(text);
            return true;
        }
    }

    /// <summary>What Ben reads.</summary>
    private string? Banner => Ben.Host.Scenes.Find<PushBanner>(includeHidden: true)?.Object.AllBelow<Label>().First().Text;

    [Fact]
    public void EachHasItsTurn()
    {
        Befriend();
        Wait(0.5f);
        Send(Kind.ChallengeFriends);
        Send(Kind.Donate);
        Send(Kind.Donate);
        Send(Kind.Chat);
        Wait(3);
        var seen = new List<string?>();
        // The first reading comes three seconds after sending and the others six apart, one in
        // each turn. Four were sent, but the two Donate messages share a turn, so the fourth
        // reading finds nothing.
        for (var turn = 0; turn < 4; turn++)
        {
            seen.Add(Banner);
            Wait(6);
        }

        Assert.Equal(["Pell_C_B354", "Pell_C_B352", "Pell_C_B398", null], seen);
        Ben.Host.Enter();
        Assert.Equal("", UtilityData.NotificationType);         // he has followed none, so no page opens when he comes to the menu
        // Messages that have been shown don't stay in the mailbox, so they can't come again.
        Assert.Empty(Do(Ben, () => new Mailbox<PushMessage>("PellPush", "Messages").Load(Id(Ben)))!);
    }

    [Theory]
    [InlineData(false, "Pell_C_B351")]
    [InlineData(true, null)]
    public void NoneTellsOfAWishThatHasBeenAnswered(bool isAnswered, string? banner)
    {
        Befriend();
        Wait(0.5f);
        Send(Kind.Claim);
        Assert.True(Do(Ada, () => SharingManager.CreateRequest(Id(Ben), SharingData.Of(5, StorePageID.Key))));
        Wait(2);
        // The inner Do loads Ben's only open request to learn its id, and the outer one removes
        // it. The message is then pointless, and no banner may be left.
        if (isAnswered)
            Do(Ben, () => SharingData.Requests.Remove(Id(Ben), Do(Ben, () => SharingData.Requests.Load(Id(Ben)))!.Single().Id));
        Wait(6);
        Assert.Equal(banner, Banner);
    }

    [Fact]
    public void TheyWaitForAPlayerWhoLooksElsewhere()
    {
        var screen = new Screen();
        Ben.Host.Enter();
        // Set after Ben's game has been entered, so that it is his services that get the screen,
        // and before he looks away.
        OutsideServices.Current.DeviceNotices = screen;
        Ben.Host.FocusLost();
        Wait(0.5f);
        Send(Kind.FriendRequest);
        Wait(8);
        Assert.Equal(["Pell_C_B362"], screen.Texts);
        Assert.Null(Banner);

        // The notice on the device doesn't use the message up: when Ben returns he sees it in the
        // game as well.
        Ben.Host.FocusGained();
        Wait(1);
        Assert.Equal("Pell_C_B362", Banner);
        // The last button of the banner closes it at once, long before its time is over.
        Ben.Hand.Click(Ben.Host.Scenes.Find<PushBanner>()!.Object.AllBelow<PushButton>().Last().Object).Wait(0.1f);
        Assert.Null(Banner);
    }

    [Fact]
    public void TheyWaitWhileAPageNeedsTheWholeScreen()
    {
        Ben.Host.Enter();
        // A scene with nothing but a Page holds the banner back. The same request comes twice, 61
        // seconds apart, yet only one banner follows when the menu replaces the page.
        var page = new SceneObject("page");
        page.Add<Page>();
        Ben.Host.Scenes.Open("page", page);
        Wait(0.5f);
        Send(Kind.FriendRequest);
        Wait(61);
        Send(Kind.FriendRequest);
        Wait(3);
        Assert.Null(Banner);

        Ben.Host.Enter();
        Ben.Host.Scenes.Open("menu", new SceneObject("menu"));
        Wait(1);
        Assert.Equal("Pell_C_B362", Banner);
        Wait(6);
        Assert.Null(Banner);            // once is enough
    }

    [Fact]
    public void AHostileNeighbourIsHeardOnceAtMost()
    {
        // The name tries markup, a placeholder and sheer length at once.
        Post(Ada, DatabaseLink.URLUpdatePlayerInDBLink, ("PlayerID", Id(Ada)), ("PlayerUserName", "<b>{1}" + new string('W', 10_000)));
        Wait(0.5f);
        // Ada isn't Ben's friend here, so a Donate is refused; only friend requests get through
        // from a stranger.
        Assert.Equal("ERROR", Relay("Donate"));
        Assert.Equal("ERROR", Relay("Nonsense"));
        for (var i = 0; i < 30; i++)
            Relay("FriendRequest");
        var letters = Do(Ben, () => new Mailbox<PushMessage>("PellPush", "Messages").Load(Id(Ben)))!;
        // Of thirty requests at least one arrives and at most ten are kept. Body and name together
        // are held to 600 characters, though each was sent with about 10,000.
        Assert.InRange(letters.Count, 1, 10);
        Assert.All(letters, letter => Assert.InRange(letter.Content.Body.Length + letter.Content.SenderName.Length, 0, 600));
        Wait(1);
        Assert.Equal("Pell_C_B362", Banner);
        Wait(6);
        Assert.Null(Banner);
    }

    [Fact]
    public void NotEvenAFriendSendsWhatIsNoMessage()
    {
        Befriend();
        Wait(0.5f);
        // A number that names no type is refused even between friends, while the same call with
        // Donate succeeds.
        Assert.Equal(("ERROR", "Successful"), (Relay("999"), Relay("Donate")));
    }

    /// <summary>
    /// Asks the service for Ben's token first, as the relay is addressed by token and not by player
    /// id.
    /// </summary>
    private string Relay(string type) => Post(Ada, Deployment.Current.PushRelay,
        ("TokenID", Post(Ada, DatabaseLink.URLGetPlayerTokenIDLink, ("PlayerID", Id(Ben)))), ("Type", type), ("Body", new string('x', 10_000)));

    /// <summary>
    /// The short wait lets each message go out before the next, which keeps them in the order of
    /// the calls.
    /// </summary>
    private void Send(Kind type)
    {
        Ada.Do(() => Ada.Data.SendNotification(Id(Ben), type));
        Wait(0.1f);
    }
}
