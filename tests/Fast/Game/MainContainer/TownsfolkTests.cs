/*
 * Plays one player's game against the residents that the local services bring along, and checks
 * how they answer friendship, races, gifts, wishes and chat. Each test acts through mailboxes,
 * scripts or the game's data, then lets time pass with GoOn, which closes the game, moves the
 * clock and opens it again. The disk, the services' folder and the clock outlive each of these
 * restarts, while the game object is replaced. Most answers are read from the mailboxes
 * afterwards, so the length and order of the pauses are part of what is tested.
 */
using BrindleCove.Content.Baking;
using BrindleCove.Engine;
using BrindleCove.Services;
using Orvel_Kestrin;
using UTF;
using Xunit;

namespace BrindleCove.Tests.Game.MainContainer;

/// <summary>A player alone with the people of the town. Between what he does and what they answer, the game is closed.</summary>
public sealed class TownsfolkTests : IDisposable
{
    /// <summary>
    /// One shape for all four mailboxes, each of which uses some of the fields: gifts and wishes
    /// have value, type and senderId, friend requests have SenderPlayerID and RequestStatus, chat
    /// has message, senderId and seenBy. The rest keep their defaults.
    /// </summary>
    private sealed class Letter
    {
        public string senderId = "", type = "", message = "", SenderPlayerID = "", RequestStatus = "";
        public int value;
        public List<string> seenBy = [];
    }

    private const string Baker = "TOWN0002", Fisher = "TOWN0003";

    /// <summary>
    /// The owner given with each call says whose box is meant. For chat that is the common id of
    /// the two who talk, not a player.
    /// </summary>
    private static readonly Mailbox<Letter> gifts = new("PellPlayers", "Sharing"), requests = new("PellPlayers", "Requests"),
        friendRequests = new("PellFriendRequest", "Requests"), chat = new("PellChat", "messages");

    private readonly string folder = Directory.CreateTempSubdirectory("brindle-cove-").FullName;
    private readonly MemoryDisk disk = new();
    /// <summary>
    /// Open hands this to the new game, so it has to be changed before the game is opened.
    /// </summary>
    private DateTime now = new(2030, 3, 1, 10, 0, 0);
    private ShellGame game;

    public TownsfolkTests()
    {
        // xUnit makes a new instance for each test, so each begins with an empty folder and disk
        // and a new player. Her id has to be saved at once, or the first GoOn would bring back a
        // game that doesn't know her.
        game = Open();
        game.Data.userData.PlayerID = Ask(DatabaseLink.URLAddNewPlayerToDBLink, ("PlayerUserID", "u"), ("PlayerUserName", "Ada"));
        game.Data.SaveUserData();
        game.Step();
    }

    private string Ada => game.Data.userData.PlayerID;
    private string? Banner => game.Host.Scenes.Find<PushBanner>(includeHidden: true)?.Object.AllBelow<Label>().First().Text;

    public void Dispose()
    {
        game.Dispose();
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void TheyBecomeFriendsAndRace()
    {
        Befriend(Baker);
        Assert.Contains("Bram Kettlewick", Ask(DatabaseLink.URLGetFriendsListFromDBLink, ("PlayerID", Ada)));
        Assert.Equal($"{Baker}|--|--|Accepted", Ask(DatabaseLink.URLGetFriendRequestFromDBLink, ("PlayerID", Ada)));

        // Nobody needs more than 28 minutes, and nobody less than ten.
        Challenge(Baker, seconds: 1681);
        Challenge(Baker, seconds: 599);
        Challenge(Baker, seconds: 599);
        Challenge(Baker, seconds: 60);
        // The newest comes first, and the word is the resident's result. 60 seconds are declined,
        // 599 beat everybody, so the baker is defeated twice, and 1681 are slower than anybody, so
        // she has the victory.
        Assert.Equal(["Declined", "Defeat", "Defeat", "Victory"], Backend.Records(Ask(DatabaseLink.URLGetChallengesFromDB, ("PlayerID", Ada)))
            .Select(record => Backend.Fields(record)[3]));
        // Two races were won, but both on level 1, so there is one claim. Only the win on level 2
        // adds another.
        Assert.Equal("1", Claims());
        GoOn(TimeSpan.FromDays(1));
        Challenge(Baker, seconds: 599);
        Assert.Equal("1", Claims());            // an old victory is won only once
        Challenge(Baker, seconds: 599, level: 2);
        Assert.Equal("2", Claims());
        Assert.Empty(Do(() => ChallengeFriends.Mail.Load(Baker))!);

        string Claims() => Ask(DatabaseLink.URLGetPlayerChallengeClaimCountFromDB, ("PlayerID", Ada));
    }

    [Fact]
    public void ANewFriendChallengesOnce()
    {
        Befriend(Baker);
        Befriend(Fisher);
        GoOn(TimeSpan.FromMinutes(3));
        Assert.Empty(Do(() => ChallengeFriends.Mail.Load(Ada))!);          // there is no level yet that she has finished

        // One finished level is enough for a friend to send a race, and it can only be about that
        // level.
        Ask(DatabaseLink.URLUpdatePlayerInDBLink, ("PlayerID", Ada), ("PlayerLevelCount", "1"));
        GoOn(TimeSpan.FromMinutes(3));
        var first = Assert.Single(Do(() => ChallengeFriends.Mail.Load(Ada))!);
        Assert.Equal((1, "The Lock Without a Key Level 1"), (first.Content.LevelNo, first.Content.TargetName));
        // In seconds: ten minutes to 28.
        Assert.InRange(first.Content.TargetTimer, 600, 1680);
        // The id belongs to the document and is not yet in its content, but CloseChallenge is
        // given the content alone.
        first.Content.ChallengeID = first.Id;
        Assert.True(Do(() => game.Data.CloseChallenge(first.Content, ChallengeFriends.Declined)));
        GoOn(TimeSpan.FromMinutes(3));
        Assert.Empty(Do(() => ChallengeFriends.Mail.Load(Ada))!);
        // Three minutes after the first race was closed there is no other yet. After eleven the
        // other friend sends hers.
        GoOn(TimeSpan.FromMinutes(8));
        var second = Assert.Single(Do(() => ChallengeFriends.Mail.Load(Ada))!);
        Assert.NotEqual(first.Content.ChallengerID, second.Content.ChallengerID);
        Do(() => ChallengeFriends.Mail.Remove(Ada, second.Id));
        // Both friends have had their race by now, so even a day later none of them sends another.
        GoOn(TimeSpan.FromDays(1));
        Assert.Empty(Do(() => ChallengeFriends.Mail.Load(Ada))!);
    }

    /// <summary>What she asks for, one after another, and what she gets. A "-" is a night.</summary>
    [Theory]
    [InlineData("6 Gold Coin, 5 Gold Coin, 4 Gold Coin, 1 Gold Coin, -, 2 Key, 1 Key", "6 Gold Coin, 4 Gold Coin, 2 Key")]
    [InlineData("11 Gold Coin, 3 Key, 0 Gold Coin, -5 Key, 1 Silver Coin, 1 Castle", "")]
    public void TheyGiveLittle(string asked, string given)
    {
        Befriend(Baker);
        Befriend(Fisher);
        var friends = new[] { Baker, Fisher };
        foreach (var wish in asked.Split(", "))
        {
            // The friends take turns, so the limits are seen to hold for the town together and not
            // for each friend. The turn also changes on a night.
            friends = [friends[1], friends[0]];
            if (wish is "-")
                GoOn(TimeSpan.FromDays(1));
            else
                Leave(requests, friends[0], new() { value = int.Parse(wish[..wish.IndexOf(' ')]), type = wish[(wish.IndexOf(' ') + 1)..] });
        }
        // In the first case 6 coins are given, 5 more would make 11 and are refused, 4 make 10,
        // and 1 is again too many. After the night 2 keys are given and the third is refused. In
        // the second case each wish is refused by itself: too much, nothing, less than nothing, or
        // a thing they don't give.
        Assert.Equal(given, string.Join(", ", Do(() => gifts.Load(Ada))!.Select(gift => $"{gift.Content.value} {gift.Content.type}")));
    }

    [Fact]
    public void TheyThank()
    {
        Assert.Null(Do(() => gifts.Add(Baker, new() { value = 5, type = "Key", senderId = Ada })));      // she is no friend yet
        Befriend(Baker);
        GoOn(TimeSpan.FromMinutes(1));
        // Leave opens the game again a minute later, and the banner is one that comes up in those
        // first frames.
        Leave(gifts, Baker, new() { value = 5, type = "Key" });
        Assert.Equal("Pell_C_B353", Banner);
    }

    [Fact]
    public void EachTellsOneStoryADay()
    {
        Befriend(Baker);
        GoOn(TimeSpan.FromMinutes(1));
        Assert.Equal($"{Baker}_1", Read(Baker));
        // Her first answer is a story, the second puts the player off until tomorrow, and after
        // that she is silent for the day, however often she is asked.
        Assert.Equal([$"{Baker}_2", "Town_Tomorrow_0", "", ""], Answers(4));
        GoOn(TimeSpan.FromDays(1));
        Assert.Equal($"{Baker}_3", Read(Baker));        // for what she wrote yesterday
        Assert.Equal(["Town_Tomorrow_1", ""], Answers(2));
        for (var day = 4; day < 9; day++)
        {
            GoOn(TimeSpan.FromDays(1));
            // Days 4 and 5 bring the last two stories. Days 6 to 8 bring Town_Quiet_Merry_0 to 2,
            // as there is no story left.
            Assert.Equal(day < 6 ? $"{Baker}_{day}" : $"Town_Quiet_Merry_{day - 6}", Read(Baker));
            // Only somebody who is written to writes again the next day, so each round leaves a
            // message for the following one.
            AnswerOf(Baker);
        }
        GoOn(TimeSpan.FromDays(1));
        // This takes the reply to the message of the last round. Nothing is written after it, so
        // the next day stays empty.
        Read(Baker);
        GoOn(TimeSpan.FromDays(1));
        Assert.Equal("", Read(Baker));          // she hasn't written again

        List<string> Answers(int count) => [.. Enumerable.Range(0, count).Select(_ => AnswerOf(Baker))];
    }

    [Fact]
    public void EveryGiftIsThankedForOnce()
    {
        const string Joiner = "TOWN0016";       // as merry as the baker
        foreach (var friend in new[] { Baker, Fisher, Joiner })
        {
            Befriend(friend);
            GoOn(TimeSpan.FromMinutes(1));
            // The first stories are read away here, so that only thanks are left to be collected
            // below.
            Read(friend);
        }
        foreach (var friend in new[] { Baker, Fisher, Joiner })
            Leave(gifts, friend, new() { value = 10, type = "Gold Coin" });
        var thanks = new List<string>();
        for (var minute = 0; minute < 12; minute++)
        {
            GoOn(TimeSpan.FromMinutes(1));
            thanks.AddRange(new[] { Baker, Fisher, Joiner }.Select(Read).Where(text => text is not ""));
        }
        // Three gifts, three thanks, and no wording twice: of the two merry friends, one has to
        // borrow the words of another mood.
        Assert.Equal(["Town_Gift_Merry", "Town_Gift_Gruff", "Town_Gift_Dreamy"], thanks);
    }

    /// <summary>First the child who knows every newcomer, then a friend of each who was helped.</summary>
    [Fact]
    public void NeighboursComeByThemselves()
    {
        const string Newsmonger = "TOWN0007", HerFather = "TOWN0006";
        // A day without any friend is enough for the first visitor to come.
        GoOn(TimeSpan.FromDays(1));
        Accept(Newsmonger);
        GoOn(TimeSpan.FromDays(1));
        // Being accepted isn't enough to bring the next neighbour. She has to be helped first.
        Assert.Empty(Visitors());

        var wish = Assert.Single(Do(() => requests.Load(Ada))!);
        Assert.Equal((1, "Key", Newsmonger), (wish.Content.value, wish.Content.type, wish.Content.senderId));
        // A wish is granted in two steps: the request goes out of the player's box, and a gift of
        // the same kind and number goes into the box of the one who asked.
        Do(() => requests.Remove(Ada, wish.Id));
        Leave(gifts, Newsmonger, new() { value = 1, type = "Key" });
        GoOn(TimeSpan.FromMinutes(3));
        var next = Assert.Single(Visitors());
        Assert.Equal(HerFather, next.Content.SenderPlayerID);
        Do(() => friendRequests.Remove(Ada, next.Id));          // she would rather not
        GoOn(TimeSpan.FromDays(1));
        Assert.Empty(Visitors());

        IReadOnlyList<Document<Letter>> Visitors() => Do(() => friendRequests.Load(Ada))!;

        void Accept(string visitor)
        {
            var request = Assert.Single(Visitors());
            Assert.Equal(visitor, request.Content.SenderPlayerID);
            Assert.True(Do(() => PellUserProfileManager.Instance!.AcceptFriendRequest(visitor, request.Id)));
        }
    }

    /// <summary>At first a key, soon; then one thing at a time, more of it from somebody who helps at once and less after a night, and silver only from one who has won much.</summary>
    [Fact]
    public void EachDayOneAsksForSomething()
    {
        foreach (var friend in new[] { Baker, Fisher, "TOWN0016", "TOWN0017" })
        {
            Befriend(friend);
            GoOn(TimeSpan.FromMinutes(1));
            Read(friend);
        }
        Assert.Equal("1 Key", Wish());
        // Noted now, because Grant removes the wish and with it the name.
        var lockedOut = Wishes()[0].Content.senderId;
        Grant();
        Assert.Equal("Town_Gift_House", Read(lockedOut));
        Assert.Empty(Wishes());
        GoOn(TimeSpan.FromDays(1));
        var first = Assert.Single(Wishes()).Content;
        Assert.Equal((100, "Gold Coin"), (first.value, first.type));
        GoOn(TimeSpan.FromDays(1));
        Assert.Equal(first.senderId, Assert.Single(Wishes()).Content.senderId);         // it waits

        Grant();
        // The first nine letters are "Town_Gift". The mood behind them depends on who asked, and
        // that isn't fixed here.
        Assert.Equal("Town_Gift", Read(first.senderId)[..9]);
        Assert.Empty(Wishes());
        GoOn(TimeSpan.FromDays(1));
        Assert.Equal("4 Key", Wish());
        // The day after the gift, the one who was helped tells what became of it.
        Assert.Equal($"{first.senderId}_Granted", Read(first.senderId));
        Grant();
        GoOn(TimeSpan.FromDays(1));
        Assert.Equal("100 Gold Coin", Wish());
        // The stars have to be there before the next wishes are made. Without them silver would
        // not be asked for.
        Ask(DatabaseLink.URLUpdatePlayerInDBLink, ("PlayerID", Ada), ("PlayerStarCount", "150"));
        Grant();
        GoOn(TimeSpan.FromDays(1));
        // The last wish was granted the same day, so this one is for 8 keys. Left for a night, it
        // falls to 4.
        Assert.Equal("8 Key", Wish());
        GoOn(TimeSpan.FromDays(1));
        Assert.Equal("4 Key", Wish());          // after a night, half of it will do
        Grant();
        GoOn(TimeSpan.FromDays(1));
        Assert.Equal("30 Silver Coin", Wish());

        IReadOnlyList<Document<Letter>> Wishes() => Do(() => requests.Load(Ada))!;

        string Wish() => $"{Wishes()[0].Content.value} {Wishes()[0].Content.type}";

        void Grant()
        {
            // Fails unless exactly one wish is open, which checks at each call that they ask one
            // at a time. With the minute that Leave takes, three minutes pass in all.
            var wish = Assert.Single(Wishes());
            Do(() => requests.Remove(Ada, wish.Id));
            Leave(gifts, wish.Content.senderId, new() { value = wish.Content.value, type = wish.Content.type });
            GoOn(TimeSpan.FromMinutes(2));
        }
    }

    /// <summary>A wrong clock, or a child who wants tomorrow's gift.</summary>
    [Fact]
    public void OneStartWithALaterDateSilencesNobody()
    {
        Befriend(Baker);
        Befriend(Fisher);
        GoOn(TimeSpan.FromDays(4000));
        Assert.Single(Do(() => requests.Load(Ada))!);
        // The wish and the gift are now dated 4000 days ahead. After the way back, neither may
        // keep the residents waiting for that day.
        Leave(gifts, Baker, new() { value = 10, type = "Gold Coin" });
        GoOn(-TimeSpan.FromDays(4000));
        Assert.Equal("Town_Gift_Merry", AnswersWithin(minutes: 5));
        // The wish from the far day is still in the box and would block the next one, so it is
        // taken out before the four days pass.
        Do(() => requests.Remove(Ada, Do(() => requests.Load(Ada))![0].Id));
        GoOn(TimeSpan.FromDays(4));
        Assert.Single(Do(() => requests.Load(Ada))!);

        string AnswersWithin(int minutes)
        {
            var said = "";
            // Stops at the first text about a gift. Other news that comes before it is read and
            // passed over.
            for (; minutes > 0 && !said.Contains("Gift", StringComparison.Ordinal); minutes--)
            {
                GoOn(TimeSpan.FromMinutes(1));
                said = Read(Baker);
            }
            return said;
        }
    }

    [Fact]
    public void TheyWriteFirstOneAfterTheOther()
    {
        Befriend(Baker);
        Befriend(Fisher);
        GoOn(TimeSpan.FromDays(1));
        // Both could write after a day, but only one does at a start. The other follows a minute
        // later.
        Assert.Equal(($"{Baker}_1", ""), (Read(Baker), Read(Fisher)));
        GoOn(TimeSpan.FromMinutes(1));
        Assert.Equal(("", $"{Fisher}_1"), (Read(Baker), Read(Fisher)));
        GoOn(TimeSpan.FromDays(1));
        // Nobody has answered them, so they don't write a second time.
        Assert.Equal(("", ""), (Read(Baker), Read(Fisher)));
    }

    [Fact]
    public void TheyNoticeWhatHappens()
    {
        Befriend(Baker);
        GoOn(TimeSpan.FromMinutes(1));
        Read(Baker);
        // 599 seconds are faster than any resident, so the baker has lost. 3600 are slower, so she
        // wins the next one.
        Challenge(Baker, seconds: 599);
        GoOn(TimeSpan.FromMinutes(1));
        Assert.Equal("Town_Lost_Merry", Read(Baker));
        Challenge(Baker, seconds: 3600);
        GoOn(TimeSpan.FromMinutes(1));
        Assert.Equal("", Read(Baker));          // once a day is enough
        // The news of her victory was held back, not lost. It comes as the second answer, after
        // the story and before she puts the player off.
        Assert.Equal(($"{Baker}_2", "Town_Won_Merry", "Town_Tomorrow_0"), (AnswerOf(Baker), AnswerOf(Baker), AnswerOf(Baker)));

        // With one finished level the baker sends a race herself, which the player can then leave.
        Ask(DatabaseLink.URLUpdatePlayerInDBLink, ("PlayerID", Ada), ("PlayerLevelCount", "1"));
        GoOn(TimeSpan.FromMinutes(3));
        var race = Assert.Single(Do(() => ChallengeFriends.Mail.Load(Ada))!);
        race.Content.ChallengeID = race.Id;
        Do(() => game.Data.UpdateChallengeStatus(race.Content, ChallengeFriends.Quit));
        GoOn(TimeSpan.FromDays(1));
        // The story of the day goes first, and the news of the race that was left follows in a
        // later start.
        Assert.Equal($"{Baker}_3", Read(Baker));
        GoOn(TimeSpan.FromMinutes(2));
        Assert.Equal("Town_Left_Merry", Read(Baker));
    }

    [Fact]
    public void TheirWordsExist()
    {
        // 20 residents with 8 texts each make 160 keys, the news adds 4 times 4, and the small
        // talk 6 times 3.
        var words = Enumerable.Range(1, 20).SelectMany(one => new[] { "", "_1", "_2", "_3", "_4", "_5", "_Wish", "_Granted" }.Select(tale => $"TOWN{one:0000}{tale}"))
            .Concat(from news in new[] { "Won", "Lost", "Left", "Gift" } from mood in new[] { "Merry", "Gruff", "Dreamy", "Quick" } select $"Town_{news}_{mood}")
            .Concat(from start in new[] { "Sorry", "Tomorrow", "Quiet_Merry", "Quiet_Gruff", "Quiet_Dreamy", "Quiet_Quick" } from number in new[] { 0, 1, 2 } select $"Town_{start}_{number}");
        // Only a missing key fails. Texts that aren't listed here do no harm.
        Assert.Empty(words.Except(TextSource.Find("Shell")!.Texts.Keys));
    }

    [Fact]
    public async Task TheyPlayALittleEveryDay()
    {
        var before = Levels();
        GoOn(TimeSpan.FromDays(30));
        // Both lists are sorted by the first field, so each pair is the same player before and
        // after.
        Assert.All(Levels().Zip(before), pair => Assert.InRange(pair.First - pair.Second, 5, 50));

        game.Data.StartSignIn();
        var board = await OutsideServices.Current.Leaderboards.GetScores(UtilityData.allLeaderBoard[0], 30);
        Assert.Equal(20, board.Count);
        // The limits of the races again, 600 to 1680 seconds, here in thousandths.
        Assert.All(board, entry => Assert.InRange(entry.Score, 600_000, 1_680_000));

        List<int> Levels() => [.. Backend.Records(Ask(DatabaseLink.URLGetAllPlayersListFromDBLink)).Select(Backend.Fields).OrderBy(fields => fields[0]).Select(fields => int.Parse(fields[5]))];
    }

    private ShellGame Open()
    {
        // The clock is set after the game is built but before its first frame, so the five steps
        // already run at the new time. What the residents do by themselves shows after these.
        var opened = new ShellGame(disk, prepare: _ => LocalServices.Install(Path.Combine(folder, "services.db"), folder, "Ada")) { DeviceTime = now };
        opened.Step(5);
        return opened;
    }

    /// <summary>The game is closed, and opened again after a while.</summary>
    private void GoOn(TimeSpan time)
    {
        // The old game has to be gone before the next one opens the same disk and the same
        // services' file. The time may be negative, which sets the clock back.
        game.Dispose();
        now += time;
        game = Open();
    }

    private void Befriend(string resident)
    {
        // A request has two halves, the letter in the resident's box and the entry in the
        // database. The id of the letter ties them together, so the letter has to come first.
        var id = Do(() => friendRequests.Add(resident, new() { SenderPlayerID = Ada, RequestStatus = "Pending" }))!;
        Ask(DatabaseLink.URLAddFriendRequestInDBLink,
            ("FriendRequestID", id), ("PlayerID", Ada), ("FriendPlayerID", resident), ("RequestStatus", "Pending"));
        // Long enough for the resident to accept. The game is another object afterwards.
        GoOn(TimeSpan.FromSeconds(13));
    }

    private void Challenge(string resident, int seconds, int level = 1)
    {
        // The seconds are the player's own time, which the resident has to beat.
        Assert.True(Do(() => game.Data.SendChallenge(resident, level, seconds)));
        GoOn(TimeSpan.FromMinutes(3));
    }

    private void Leave(Mailbox<Letter> box, string owner, Letter letter)
    {
        // Whatever sender the caller has set is replaced, so a letter from somebody else can't be
        // left this way.
        letter.senderId = Ada;
        Assert.NotNull(Do(() => box.Add(owner, letter)));
        // Each letter costs a minute and a restart. Tests that count time have to add that.
        GoOn(TimeSpan.FromMinutes(1));
    }

    /// <summary>What somebody has written that she hasn't seen yet. Now she has.</summary>
    private string Read(string resident)
    {
        var place = ChatManager.GetChatId(Ada, resident);
        // Her own lines are left out, and so are those she has marked before, so a second Read at
        // once gives an empty text.
        var news = Do(() => chat.Load(place))!.Where(line => line.Content.senderId == resident && !line.Content.seenBy.Contains(Ada)).ToList();
        news.ForEach(line => Do(() => chat.MarkSeen(place, line.Id)));
        // Several new lines come out as one text with spaces between, so a comparison with a
        // single key also proves that nothing else was said.
        return string.Join(' ', news.Select(line => line.Content.message));
    }

    private string AnswerOf(string resident)
    {
        Leave(chat, ChatManager.GetChatId(Ada, resident), new() { message = "Are you there?" });
        return Read(resident);
    }

    private string Ask(string script, params (string, string)[] fields) => Do(() => Backend.Ask(script, fields));

    private T Do<T>(Func<Task<T>> deed)
    {
        game.Host.Enter();
        var task = deed();
        // Nothing is waited for: the local services are expected to have answered when the call
        // returns, and a task still open counts as a timeout at once. A task that failed is
        // completed too, and Result then throws its error.
        return task.IsCompleted ? task.Result : throw new TimeoutException();
    }
}
