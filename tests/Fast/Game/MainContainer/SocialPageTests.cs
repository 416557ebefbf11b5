/*
 * Checks which social pages the main menu opens by itself, and how banners lead to pages or
 * vanish. MainMenuOpenPageOrder sits on the menu object and the pages lie below it. It asks them
 * for their turn, for what waits and for the message they answer, so a test describes a whole
 * situation through the fields of a few Page objects and reads the names of those that were shown.
 */
using BrindleCove.Engine;
using Orvel_Kestrin;
using UTF;
using Xunit;

namespace BrindleCove.Tests.Game.MainContainer;

/// <summary>What opens by itself when the main menu comes up.</summary>
public sealed class SocialPageTests
{
    /// <summary>
    /// Gives back whatever the test has put into its fields. Shown must be set before the page can
    /// open, as Show calls it without a check.
    /// </summary>
    private sealed class Page : SocialPage
    {
        public StartUpTurn At;
        public NotificationRequestType? Message;
        public int Waiting;
        public Action<string>? Shown;

        public override StartUpTurn Turn => At;
        public override bool Answers(NotificationRequestType message) => message == Message;
        public override void CountWaiting(Action<int> answer) => answer(Waiting);
        public override void Show() => Shown!(Object.Name);
    }

    private sealed class Line(bool isReachable) : INetwork
    {
        public bool IsReachable => isReachable;
        public Task<int?> Ping() => Task.FromResult<int?>(1);
    }

    [Fact]
    public void ABannerLeadsToItsPage()
    {
        var shown = "";
        using var game = new ShellGame();
        OutsideServices.Current.Network = new Line(true);
        (game.Data.userData.PlayerID, game.Data.userData.IsPlayerUserCreated) = ("42", true);
        var menu = new SceneObject("menu");
        menu.Add<MainMenuOpenPageOrder>();
        menu.AddChild("gifts").Add(new Page { Message = NotificationRequestType.Donate, Shown = name => shown = name });
        game.Host.Scenes.Open("menu", menu);
        // The banner's type is text and matches the page's Donate message; nothing else ties the
        // two together. Clicking it shows the page and removes the banner.
        var banner = PushBanner.Show(game.Host, new() { Type = "Donate" });
        game.Hand.Wait(1).Click(banner.Object).Wait(0.1f);
        Assert.Equal(("gifts", false), (shown, banner.Exists()));
    }

    [Fact]
    public void ABannerGoesWhenItIsAnswered()
    {
        using var game = new ShellGame();
        var waiting = WaitingPost.Instance!;
        waiting.Set(Post.FriendRequests, 1);
        // The last argument ties the banner to a count in WaitingPost. It stays through a whole
        // second while that is 1, and goes soon after it falls to 0.
        var banner = PushBanner.Show(game.Host, new() { Type = "FriendRequest", SenderName = "Wenna" }, Post.FriendRequests);
        game.Hand.Wait(1);
        Assert.True(banner.Exists());
        waiting.Set(Post.FriendRequests, 0);
        game.Hand.Wait(0.1f);
        Assert.False(banner.Exists());
    }

    /// <summary>Each page that opens is closed again, which brings the next.</summary>
    [Theory]
    [InlineData("42", true, "", "coins requests")]
    [InlineData("", true, "", "")]
    [InlineData("42", false, "", "")]
    [InlineData("42", true, "FriendRequest", "friends")]
    [InlineData("42", true, "Nonsense", "")]
    [InlineData("42", false, "FriendRequest", "offline")]
    [InlineData("", true, "FriendRequest", "")]
    public void PagesWhereSomethingWaitsComeOneAfterAnother(string player, bool isOnline, string message, string expected)
    {
        // Without a message, the pages where something waits open: coins with 1 and requests with
        // 2, but not friends with 0. With "FriendRequest" just the friends page opens, although
        // nothing waits there, or the offline notice if there is no network. An unknown message
        // opens nothing, and neither does a player without an ID.
        var shown = new List<string>();
        using var game = new ShellGame();
        OutsideServices.Current.Network = new Line(isOnline);
        game.Data.userData.PlayerID = player;
        game.Data.NoInternetPopUp += () => shown.Add("offline");
        UtilityData.NotificationType = message;

        OpenMenu();
        Assert.Equal(expected, string.Join(' ', shown));
        // The message is used up in each case, even where no page was opened for it.
        Assert.Equal("", UtilityData.NotificationType);
        // The second menu has new pages with the same things waiting, so whatever remembers the
        // first round must outlive the menu.
        OpenMenu();
        Assert.Equal(expected, string.Join(' ', shown));       // once a run

        void OpenMenu()
        {
            var menu = new SceneObject("menu");
            menu.Add<MainMenuOpenPageOrder>();
            // Added in another order than they are expected to open, so the result shows that the
            // turn decides and not the place below the menu.
            Add("requests", StartUpTurn.Requests, 2);
            Add("friends", StartUpTurn.FriendRequests, 0, NotificationRequestType.FriendRequest);
            Add("coins", StartUpTurn.SharedCoins, 1);
            game.Host.Scenes.Open("menu", menu);
            game.Step(2);

            void Add(string name, StartUpTurn turn, int waiting, NotificationRequestType? kind = null)
            {
                var page = new Page { At = turn, Waiting = waiting, Message = kind };
                page.Shown = shownName =>
                {
                    shown.Add(shownName);
                    // Posted and not raised at once, so that Show has returned before the page
                    // reports that it is closed and the next one opens.
                    page.Host.MainThread.Post(page.Closed.Raise);
                };
                menu.AddChild(name).Add(page);
            }
        }
    }
}
