using BrindleCove.Content.Baking;
using BrindleCove.Engine;
using Orvel_Kestrin;
using Xunit;

namespace BrindleCove.Tests.Game.MainContainer;

/// <summary>Two friends who write to each other.</summary>
public sealed class LetterTests : TwoPlayers
{
    private static readonly HostOptions content = PlannedScenes.Open(FirestoreChatManager.Scene, FriendsPage.Scene, OtherPlayerPage.Scene);

    public LetterTests() : base(content)
    {
        Befriend();
        ComeHome();
    }

    private string Place => ChatManager.GetChatId(Id(Ada), Id(Ben));

    /// <summary>Both games are killed before this step, or before none.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void LettersWaitForWhoIsAway(int killedBefore)
    {
        Send(Ada, "One");
        Send(Ada, "Two");
        KillBefore(1);
        Assert.Equal((2, 2, 0), (Unseen(Ben), Waiting(Ben), Waiting(Ada)));

        Open(Ben);
        Wait(1);
        KillBefore(2);
        Assert.Equal((0, 0), (Unseen(Ben), Waiting(Ben)));

        Send(Ben, "Three");
        KillBefore(3);
        Assert.Equal(1, Waiting(Ada));
        Open(Ada);
        Open(Ben);
        Wait(2);
        Assert.Equal(("One Two Three", "One Two Three"), (History(Ada), History(Ben)));
        Assert.Empty(Do(Ada, () => ChatManager.Mail.Load(Place))!);
        Assert.Equal((0, 0), (Waiting(Ada), Waiting(Ben)));

        void KillBefore(int step)
        {
            Wait(1);
            if (step != killedBefore)
                return;
            Kill();
            ComeHome();
        }
    }

    [Fact]
    public void BothSeeALetterAtOnceWithItsWritersName()
    {
        Open(Ben);
        Open(Ada);
        Type(Ada, "Are you there?");
        Press(Ada, Page(Ada).sendButton!);
        Assert.Equal("", Page(Ada).InputField!.Text);
        Wait(0.4f);
        foreach (var game in new[] { Ada, Ben })
            Assert.Equal(("Ada", "Are you there?"), Slips(game).Select(slip => (slip.Nickname!.Text, slip.Content!.Text)).Single());
        Wait(2);
        Assert.Null(Ben.Host.Scenes.Find<PushBanner>(includeHidden: true));         // nobody has to be told
    }

    [Fact]
    public void ANoticeGoesWhenItsLetterIsOpened()
    {
        Send(Ada, "Are you there?");
        Wait(1);
        var notice = Ben.Host.Scenes.Find<PushBanner>();
        Assert.NotNull(notice);
        Open(Ben);
        Assert.False(notice.Exists());
    }

    [Fact]
    public void WhatIsThrownAwayStaysAwayAndOnlyHere()
    {
        Send(Ada, "One");
        Send(Ada, "Two");
        Open(Ada);
        Press(Ada, Page(Ada).BeginDeleting!);
        var aside = Page(Ada).messageContainer!.Object.LocalPosition.X;
        Press(Ada, Slips(Ada).Single(slip => slip.Content!.Text == "One").DeleteButton!);
        Assert.Equal(aside, Page(Ada).messageContainer!.Object.LocalPosition.X);       // the next one can be reached, too
        Send(Ada, "Three");
        Kill();
        ComeHome();
        Open(Ada);
        Open(Ben);
        Wait(1);
        Assert.Equal(("Two Three", "One Two Three"), (History(Ada), History(Ben)));
        Assert.Equal(["Two", "Three"], Slips(Ada).OrderByDescending(slip => slip.Object.AddBox().Offset.Y).Select(slip => slip.Content!.Text));
    }

    [Fact]
    public void WhoeverIsChosenCanBeWrittenToAtOnceAndNobodyMovesUntilATabIsOpened()
    {
        using var cid = Join("Cid");
        Befriend(cid);
        ComeHome();
        Send(Ada, "One");
        Open(Ada);
        var page = Page(Ada);
        var list = page.chatSearchFriends!;
        list.Tabs!.Selected = 1;
        Press(Ada, page.BeginDeleting!);
        Press(Ada, list.Friends!.Rows!.Object.AllBelow<PlayerRow>().Single(row => row.Name!.Text == "Cid").Whole!);
        Ada.Hand.Type("Hi");
        Assert.Equal(("Cid", "Hi"), (page.SelectedPlayerText!.Text, page.InputField!.Text));

        Send(Ben, "Two");
        Ada.Hand.PointAt(page.sendButton!.Object).Wait(0.5f);
        Assert.Equal(["Cid", "Ben"], list.Friends.Players.Select(friend => friend.Name));
        list.Tabs.Selected = 0;
        Assert.Equal(["Ben"], list.Friends.Players.Select(friend => friend.Name));
        Press(Ada, page.sendButton);
        Assert.Equal(["Ben", "Cid"], list.Friends.Players.Select(friend => friend.Name));
    }

    [Fact]
    public void WhoeverLeavesTakesHisLettersAway()
    {
        Send(Ada, "One");
        Wait(1);
        var file = $"chatMessages{Place}.json";
        Ada.Host.Enter();
        Assert.True(PlayerFiles.Current.Folder.Exists(file));
        Assert.True(Do(Ada, () => PellUserProfileManager.Instance!.DeletePlayerAccount()));
        Wait(1);
        Ada.Host.Enter();
        Assert.False(PlayerFiles.Current.Folder.Exists(file));
        Assert.Empty(Ada.Data.chatData.RecentFriends);
    }

    [Fact]
    public void WhoeverWritesFromAPlayersPageTurnsTheBookBelow()
    {
        Ada.Host.Enter();
        Orvel_Kestrin.Section.Open(Ada.Host, FriendsPage.Scene);
        Ada.Hand.Wait(0.5f);
        BrindleCove.Game.Interface.Page.Open<OtherPlayerPage>(Ada.Host);
        Ada.Hand.Wait(0.5f);
        Open(Ada);
        Ada.Hand.Wait(1);
        Assert.Equal([FirestoreChatManager.Scene], Ada.Host.Scenes.All.Select(scene => scene.Name).Skip(1));
        Assert.False(Page(Ada).BeginDeleting!.Object.IsShown);      // there is nothing yet to throw away
    }

    [Fact]
    public void WordsThatDontGoOutAreStillThere()
    {
        Open(Ada);
        Type(Ada, "Hello");
        Silence(Ada);
        Press(Ada, Page(Ada).sendButton!);
        Assert.Equal(("Hello", LocalizationManager.Localize("Letters_Not_Sent")), (Page(Ada).InputField!.Text, Page(Ada).Note!.Text!.Text));
        Assert.Empty(Ada.Data.chatData.RecentFriends);

        Silence(Ada, false);
        Press(Ada, Page(Ada).sendButton!);
        Wait(0.5f);
        Assert.Equal("Hello", History(Ada));
    }

    [Fact]
    public void NobodyWritesInAnothersName()
    {
        Assert.Null(Do(Ada, () => ChatManager.Mail.Add(Place, new() { senderId = Id(Ben), message = "I owe Ada a castle." })));
        Assert.Null(Do(Ada, () => ChatManager.Mail.Add($"{Id(Ben)}_TOWN0001", new() { senderId = Id(Ada), message = "Psst!" })));
        Assert.Null(Do(Ada, () => ChatManager.Mail.Add(Place, new() { senderId = Id(Ada), message = new string('W', 10_000) })));
        Wait(1);
        Assert.Equal(0, Waiting(Ben));
    }

    /// <summary>Words that another program could send, and what is to be read of them.</summary>
    [Theory]
    [InlineData("<b>{0}</b> |--|--| \\n", "<b>{0}</b> |--|--| \\n")]
    [InlineData("Town_Merry_0", "Town_Merry_0")]
    [InlineData("a\nb\0c\u0007", "a b c ")]
    public void WordsAreOnlyWords(string written, string shown)
    {
        Send(Ada, written);
        Open(Ben);
        Wait(1);
        Assert.Equal(shown, Slips(Ben).Single().Content!.Text);
    }

    [Fact]
    public void AVeryLongLetterIsShownInPart()
    {
        Send(Ada, new string('W', 3500));
        Open(Ben);
        Wait(1);
        var slip = Slips(Ben).Single();
        Assert.Equal(Message.Longest, slip.Content!.Text.Length);
        Assert.InRange(slip.Object.AddBox().Height, 100, 1200);
    }

    [Fact]
    public void OnlyLettersInSightHaveSlips()
    {
        var history = new MessageList { messages = [.. Enumerable.Range(0, 10_000).Select(i => new Message { MessageId = $"{i}", Sender = Id(i % 3 == 0 ? Ada : Ben), Content = Words(i) })] };
        Ada.Host.Enter();
        PlayerFiles.Current.Folder.Write($"chatMessages{Place}.json", RecordJson.Write(history));
        Open(Ada);
        var view = Page(Ada).messageContainer!.ScrollView!;
        Assert.Contains(Slips(Ada), slip => slip.Content!.Text == Words(9999));
        for (var notch = 0; notch < 40; notch++)
        {
            view.ScrollBy(notch % 3 == 0 ? 300 : -500);
            Ada.Hand.Wait(0.2f);
            AssertWhole();
        }
        view.Position = view.Position with { Y = 1 };
        Ada.Hand.Wait(0.5f);
        AssertWhole();
        Assert.Contains(Slips(Ada), slip => slip.Content!.Text == Words(0));

        static string Words(int i) => $"{i} {string.Join(' ', Enumerable.Repeat("words", i * 7 % 60))}";

        // One below the other without holes, as far as the window reaches.
        void AssertWhole()
        {
            var slips = Slips(Ada).Select(slip => slip.Object.AddBox()).OrderBy(box => box.Offset.Y).ToList();
            Assert.InRange(slips.Count, 1, 20);
            Assert.All(slips.Zip(slips.Skip(1)), pair => Assert.InRange(pair.Second.Offset.Y - pair.First.Offset.Y - pair.First.Height, 11, 13));
        }
    }

    /// <summary>The menu asks who the friends are.</summary>
    private void ComeHome()
    {
        foreach (var game in new[] { Ada, Ben })
            Do(game, () => PellUserProfileData.Current.FetchFriends());
        Wait(0.5f);
    }

    private string FriendOf(ShellGame game) => Id(game == Ada ? Ben : Ada);

    private void Send(ShellGame game, string text)
    {
        Assert.True(Do(game, () => ChatManager.Instance!.SendChatMessage(FriendOf(game), text)));
        Wait(0.3f);
    }

    private void Open(ShellGame game)
    {
        game.Host.Enter();
        FirestoreChatManager.Write(game.Host, FriendOf(game));
        game.Hand.Wait(0.5f);
    }

    private static void Type(ShellGame game, string text)
    {
        game.Host.Enter();
        Page(game).InputField!.Text = text;
    }

    private string History(ShellGame game)
    {
        game.Host.Enter();
        return string.Join(' ', ChatManager.Instance!.MessagesOf(FriendOf(game)).Select(message => message.Text));
    }

    private int Unseen(ShellGame game)
    {
        game.Host.Enter();
        return ChatManager.Instance!.GetUnseenMessageCount(FriendOf(game));
    }

    private static int Waiting(ShellGame game)
    {
        game.Host.Enter();
        return WaitingPost.Instance![Orvel_Kestrin.Post.Letters] ?? 0;
    }

    private static FirestoreChatManager Page(ShellGame game) => game.Host.Scenes.Find<FirestoreChatManager>()!;

    private static List<MessagePresenter> Slips(ShellGame game) => [.. Page(game).messageContainer!.Object.AllBelow<MessagePresenter>()];
}
