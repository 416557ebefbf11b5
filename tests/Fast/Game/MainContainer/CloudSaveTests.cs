/*
 * Plays one player's progress through several simulated devices that meet only in the copy held by
 * an account. A test usually opens a Device, lets Sync earn something and save it, and then
 * compares the devices, or reads the copy itself through Copy. The first meeting of a device with
 * an account merges both sides, later ones follow rules of their own for stars, purses and
 * settings, and LoadGame and KeepDevice let one side win. Nothing here waits by itself: work goes
 * on only while a game is stepped, which Sync and Do take care of.
 */
using System.Text.RegularExpressions;
using BrindleCove.Content.Baking;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using BrindleCove.Services;
using Orvel_Kestrin;
using Pell_Common;
using UTF;
using Xunit;

namespace BrindleCove.Tests.Game.MainContainer;

/// <summary>The copy of a player's progress that his account keeps.</summary>
public sealed class CloudSaveTests
{
    private const int Done = UtilityData.COMPLETED_STATE;

    /// <summary>
    /// Keeps the saved games in memory and answers for both services at once, so that a test can
    /// change the sign-in and the storage in one place. Texts maps the name of a saved game to its
    /// text, which lets tests damage or clear the copy directly.
    /// </summary>
    private sealed class Account : ISavedGames, IGameService
    {
        public Dictionary<string, string> Texts { get; } = [];

        /// <summary>
        /// Makes reads and writes fail alike, whereas a name in Refused stops only the writing of
        /// that one saved game.
        /// </summary>
        public bool IsBroken { get; set; }
        public bool IsSignedIn { get; set; } = true;
        public string UserId { get; set; } = "";

        /// <summary>Names of saved games that it doesn't take.</summary>
        public HashSet<string> Refused { get; } = [];

        public string UserName => "Ada";
        /// <summary>
        /// A call switches the flag on, so a game that signed in of its own accord would undo the
        /// signed-out state a test has set.
        /// </summary>
        public Task<bool> SignIn() => Task.FromResult(IsSignedIn = true);
        public Task<string> RequestServerCode() => Task.FromResult("");

        /// <summary>
        /// A name that was never written reads as an empty text and not as an error, which is how a
        /// new account differs from a dead line.
        /// </summary>
        public Task<string> Read(string name) => IsBroken ? Task.FromException<string>(new IOException("The line is dead.")) : Task.FromResult(Texts.GetValueOrDefault(name, ""));

        public Task Write(string name, string text)
        {
            // The failure comes before the assignment, so the text written earlier stays readable
            // after a refused write.
            if (IsBroken || Refused.Contains(name))
                return Task.FromException(new IOException("The line is dead."));
            Texts[name] = text;
            return Task.CompletedTask;
        }
    }

    /// <summary>
    /// The test framework builds a new instance of the class for each test case, so every case
    /// starts with an empty account, while the devices within one case share it.
    /// </summary>
    private readonly Account account = new();

    /// <summary>What was earned on one computer, what on another, where one sees it, and what both have once they have met.</summary>
    public static TheoryData<string, Action<DataManager>, Action<DataManager>, Func<DataManager, object>, object> Earned => new()
    {
        {
            "levels of different chapters", data => Finish(data, 3, 1, stars: 2), data => Finish(data, 51, 4, stars: 3),
            data => (data.levelData.Chapters[2].LevelCompleted[0], data.levelData.Chapters[50].LevelState[3], data.gameData.TotalStarCount), (Done, Done, 5)
        },
        {
            "stars of the same level", data => Finish(data, 2, 1, stars: 1), data => Finish(data, 2, 1, stars: 3),
            data => (data.levelData.Chapters[1].LevelStars[0], data.gameData.TotalStarCount), (3, 3)
        },
        {
            "stars of a toy, and of a level", data => data.AddStarEarnedCoinCount(40, -1), data => Finish(data, 1, 1, stars: 3),
            data => data.gameData.TotalStarCount, 43
        },
        {
            "best times", data => data.gameData.bestTimeCompletions[6] = new() { initialCheck = true, bestTimeCompletion = 300 },
            data => data.gameData.bestTimeCompletions[6] = new() { initialCheck = true, bestTimeCompletion = 200 },
            data => UtilityClass.GetBestTimeCompletion(7), 200
        },
        {
            "best times of the last chapter", _ => { }, data => data.gameData.bestTimeCompletions[1000] = new() { initialCheck = true, bestTimeCompletion = 200 },
            data => UtilityClass.GetBestTimeCompletion(1001), 200
        },
        {
            "the list of times", data => data.gameData.AllCompletedLevels = [new() { LevelNo = 1, LevelTime = 90 }, new() { LevelNo = 2, LevelTime = 50 }],
            data => data.gameData.AllCompletedLevels = [new() { LevelNo = 2, LevelTime = 70 }, new() { LevelNo = 9, LevelTime = 30 }],
            data => string.Join(' ', data.gameData.AllCompletedLevels.OrderBy(time => time.LevelNo).Select(time => $"{time.LevelNo}:{time.LevelTime}")), "1:90 2:50 9:30"
        },
        {
            "codes", data => data.gameData.savepromocode = ["LANTERN"], data => data.gameData.savepromocode = ["OWL", "LANTERN"],
            data => string.Join(' ', data.gameData.savepromocode.Order()), "LANTERN OWL"
        },
        {
            "achievements", data => data.gameData.achievementData.allAchievements[7] = true, data => data.gameData.achievementData.FreeSpinWheelCount = 9,
            data => (data.gameData.achievementData.allAchievements[7], data.gameData.achievementData.FreeSpinWheelCount), (true, 9)
        },
        {
            "ratings", data => data.gameData.ratingValues.rating_1_50 = "5".PadRight(50, '0'), data => data.gameData.ratingValues.rating_1_50 = "04".PadRight(50, '0'),
            data => data.gameData.ratingValues.rating_1_50[..3], "540"
        },
        {
            "what the pig gave", data => data.gameData.PiggyBankFreeReward1 = "100000", data => data.gameData.PiggyBankFreeReward1 = "010000",
            data => data.gameData.PiggyBankFreeReward1, "110000"
        },
        {
            "won toys", data => data.SetLevelCompletedFruitMiniGame(1), data => data.SetLevelCompletedCarMiniGame(5),
            data => (data.GetLevelCompletedFruitsGame(), data.GetLevelCompletedCarGame()), (1, 1)
        },
    };

    /// <summary>
    /// Different gains add up, equal ones don't: two and three stars on two levels make 5, but one
    /// and three on the same level make 3. Ratings merge digit by digit, so "50…" and "04…" become
    /// "54…", and the smaller of two best times wins, 200 over 300.
    /// </summary>
    [Theory]
    [MemberData(nameof(Earned))]
    public void NothingThatEitherSideHasEarnedIsLost(string what, Action<DataManager> one, Action<DataManager> other, Func<DataManager, object> see, object both)
    {
        // The order matters. The second device has to merge its own gains with what the first has
        // left in the copy, the first then learns of them without earning more, and the third
        // starts empty, so whatever it shows can only come from the copy.
        using var first = Device();
        Sync(first, one);
        using var second = Device();
        Sync(second, other);
        Assert.True(both.Equals(see(second.Data)), $"{what}: the new device has {see(second.Data)}");
        Sync(first, _ => { });
        Assert.True(both.Equals(see(first.Data)), $"{what}: the old device has {see(first.Data)}");
        using var third = Device();
        Sync(third, _ => { });
        Assert.True(both.Equals(see(third.Data)), $"{what}: the copy has {see(third.Data)}");
    }

    /// <summary>Both computers hold what was won before; only what each has won since then comes together.</summary>
    [Fact]
    public void StarsThatBothComputersWinAddUp()
    {
        using var first = Device();
        Sync(first, data => data.AddStarEarnedCoinCount(100, -1));
        using var second = Device();
        // Takes over the 100 stars, so that the 40 and 30 won afterwards are gains on a common
        // base: 100 + 40 + 30 = 170. Adding up whole totals would give 140 + 130 = 270.
        Sync(second, _ => { });
        Sync(first, data => data.AddStarEarnedCoinCount(40, -1));
        Sync(second, data => data.AddStarEarnedCoinCount(30, -1));
        // The second round earns nothing, so a merge that counted a device's stars again at each
        // meeting would go beyond 170 here.
        for (var times = 0; times < 2; times++)
        {
            Sync(first, _ => { });
            Sync(second, _ => { });
            Assert.Equal((170, 170), (first.Data.gameData.TotalStarCount, second.Data.gameData.TotalStarCount));
        }
        using var third = Device();
        // This device gets its stars by loading instead of merging. The 5 it wins next must still
        // count as its own, on top of the loaded 170.
        Assert.True(Do(third, GooglePlaySaveManager.LoadGame()));
        Sync(third, data => data.AddStarEarnedCoinCount(5, -1));
        Sync(first, _ => { });
        Assert.Equal((175, 175), (first.Data.gameData.TotalStarCount, third.Data.gameData.TotalStarCount));
    }

    /// <summary>The save folder was copied to a new computer, and both are used.</summary>
    [Fact]
    public void StarsOfACopiedFolderCountToo()
    {
        var disk = new MemoryDisk();
        using var first = Device(disk);
        Sync(first, data => data.AddStarEarnedCoinCount(100, -1));
        // The copied folder holds the same 100 stars and the same records, so only the machine's
        // name tells the two devices apart. If both counted as one device, the 40 and the 30 would
        // compete for one entry instead of adding up.
        using var second = Device(disk.Copy(), machine: "another one");
        Sync(first, data => data.AddStarEarnedCoinCount(40, -1));
        Sync(second, data => data.AddStarEarnedCoinCount(30, -1));
        Sync(first, _ => { });
        Assert.Equal((170, 170), (first.Data.gameData.TotalStarCount, second.Data.gameData.TotalStarCount));
    }

    /// <summary>The save of an older version has no name for itself yet.</summary>
    [Fact]
    public void StarsCountOnceWheneverTheGameIsKilled()
    {
        var disk = new MemoryDisk();
        // The total says 140, but the list credits only 100 of them to a device, under a name of
        // its own. The remaining 40 have to be credited once, during the next sync.
        using (var old = Device(disk))
        {
            (old.Data.gameData.TotalStarCount, old.Data.gameData.wonStars, old.Data.gameData.firstTimeLogin) = (140, [new() { device = "this one", stars = 100 }], true);
            old.Data.SaveGameData();
            old.Step();
        }
        using var killed = Device(disk);
        Sync(killed, _ => { });
        // Copying the disk while the other game is still open leaves this one with just what had
        // been written by then, as after a kill. Crediting the 40 stars a second time would lift
        // the total to 180.
        using var game = Device(disk.Copy());
        Sync(game, _ => { });
        Assert.Equal(140, game.Data.gameData.TotalStarCount);
    }

    /// <summary>The settings are still there, and with them what the device calls itself.</summary>
    [Fact]
    public void StarsWonAfterTheRecordWasLostCountToo()
    {
        var disk = new MemoryDisk();
        using (var old = Device(disk))
            Sync(old, data => data.AddStarEarnedCoinCount(100, -1));
        // Removes all progress but keeps the settings, so the device returns under its known name
        // with no stars. The copy credits that name with 100 and the new record brings 30. Keeping
        // only the larger figure would end at 100 instead of 130.
        foreach (var file in disk.Files("").Where(file => !file.StartsWith("Settings", StringComparison.Ordinal)))
            disk.Delete(file);
        using var game = Device(disk);
        Sync(game, data => data.AddStarEarnedCoinCount(30, -1));
        Assert.Equal(130, game.Data.gameData.TotalStarCount);
    }

    /// <summary>It knows sums alone, and whatever it writes must not count again and again.</summary>
    [Fact]
    public void StarsOfAnOlderVersionCountOnce()
    {
        using var first = Device();
        Sync(first, data => data.AddStarEarnedCoinCount(100, -1));
        // Each round leaves a bare total with no list of who won what. From 100, a total of 110
        // means 10 more, the same 110 again means nothing new, and 120 means another 10.
        foreach (var stars in new[] { 110, 110, 120 })
        {
            // The lazy match ends at the first closing bracket, which is enough as long as no
            // entry of the list contains a bracket itself.
            Edit(UtilityData.onlineSaveFileName, "\"wonStars\":\\[.*?\\]", "\"wonStars\":[]");
            Edit(UtilityData.onlineSaveFileName, "\"TotalStarCount\":\\d+", $"\"TotalStarCount\":{stars}");
            Sync(first, _ => { });
            Assert.Equal(stars, first.Data.gameData.TotalStarCount);
        }
    }

    [Theory]
    [InlineData(UtilityData.onlineSaveFileName, "TotalStarCount", int.MaxValue)]
    [InlineData(UtilityData.onlineSaveFileName, "TotalStarCount", int.MinValue)]
    [InlineData(UtilityData.onlineSaveFileName, "stars", int.MaxValue)]
    [InlineData(UtilityData.onlineSaveFileName, "GoldCoinCount", -5)]
    [InlineData(UtilityData.onlineLevelDataSaveFileName, "LevelStars", int.MaxValue)]
    public void AWrongNumberInTheCopyTakesNothing(string file, string field, int number)
    {
        using (var old = Device())
            Sync(old, data => data.AddStarEarnedCoinCount(10, -1));
        // The group keeps the field's name, its colon and an opening bracket if there is one, so
        // in a list only the first number changes. The braces in ${1} are needed because digits
        // follow: without them the group number and the new number would run together.
        Edit(file, $"({field}[^\"]*\":\\[?)\\d+", $"${{1}}{number}");
        using (var game = Device())
        {
            Assert.True(Do(game, GooglePlaySaveManager.LoadGame()));
            // Loading has to succeed and bring the number into a sane range: neither a negative
            // total nor one near the limit of an integer, where the next star would overflow.
            Assert.InRange(game.Data.gameData.TotalStarCount, 0, 2_000_000);
            Assert.Equal(0, game.Data.gameData.GoldCoinCount);
        }
        using (var game = Device())
        {
            // A device that earns something while it meets the damaged copy must keep all of it,
            // hence the lower bound of 40 for the stars and exactly 30 coins.
            Sync(game, data =>
            {
                data.gameData.GoldCoinCount = 30;
                data.AddStarEarnedCoinCount(40, -1);
            });
            Assert.InRange(game.Data.gameData.TotalStarCount, 40, 2_000_000);
            Assert.Equal(30, game.Data.gameData.GoldCoinCount);
        }
    }

    [Fact]
    public void AnOddPurseInTheCopyStopsNothing()
    {
        using (var old = Device())
            Sync(old, data => data.gameData.GoldCoinCount = 30);
        // Puts three odd entries before the real purse: a null, one without a name or gold, and
        // one with negative gold. The comma at the end needs a purse behind it, which the first
        // device has just written.
        Edit(UtilityData.onlineSaveFileName, "\"purses\":\\[", "\"purses\":[null,{\"save\":\"\"},{\"save\":\"x\",\"gold\":-7},");
        using var game = Device();
        Sync(game, _ => { });
        // Two purses hold 30: the one of the old device and the one this device writes for itself
        // after taking over the fuller amount. The count would throw on a null entry, so it also
        // shows that the null wasn't written back.
        Assert.Equal((30, 2), (game.Data.gameData.GoldCoinCount, Copy(game)?.Game.purses.Count(purse => purse.gold == 30)));
    }

    [Fact]
    public void WhatWasBoughtForToysOnOneComputerOutlastsTheOther()
    {
        using var first = Device();
        Sync(first, _ => first.Host.Settings.Set("hints", 5));
        using var second = Device();
        Sync(second, _ =>
        {
            second.Host.Settings.Set("solution", 1);
            second.Host.Settings.Set("board", "half done");
        });
        // The hints were used up after the second device had joined, so the newer 0 must beat the
        // 5 that went through both. The solution, which the first device never set itself, has to
        // survive this write, while the text of a half-finished board stays on its own device.
        Sync(first, _ => first.Host.Settings.Set("hints", 0));
        using var third = Device();
        Sync(third, _ => { });
        Assert.Equal((1, 0, ""), (third.Host.Settings.GetInteger("solution"), third.Host.Settings.GetInteger("hints"), third.Host.Settings.GetText("board")));
    }

    /// <summary>Whoever has said what adverts may know isn't asked again, and no yes from elsewhere takes back a no.</summary>
    [Theory]
    [InlineData(0, null, 0)]
    [InlineData(0, 1, 1)]
    [InlineData(1, 0, 1)]
    public void AnAnswerAboutAdvertsGoesWithTheAccount(int copied, int? here, int joined)
    {
        const string refusal = "advert refusal";
        using var first = Device();
        Sync(first, _ => first.Host.Settings.Set(refusal, copied));
        using var second = Device();
        Sync(second, _ =>
        {
            // With null the setting is left unset, which differs from an explicit 0: only the
            // unset one counts as not answered yet.
            if (here is { } answer)
                second.Host.Settings.Set(refusal, answer);
        });
        // A 1 on either side wins, so the result is the larger of the two answers. The default of
        // -1 tells a 0 that has arrived from a setting that is still missing.
        Assert.Equal(joined, second.Host.Settings.GetInteger(refusal, otherwise: -1));
    }

    /// <summary>It comes along with the account to whoever hasn't chosen yet. Nothing turns back on what was turned off.</summary>
    [Theory]
    [InlineData(true, null, true)]
    [InlineData(true, false, false)]
    [InlineData(false, true, true)]
    public void WhatWasChosenHereStaysChosen(bool copied, bool? here, bool joined)
    {
        using var first = Device();
        Sync(first, _ => first.Host.Settings.Set(Pace.LessMotion, copied));
        using var second = Device();
        if (here is { } choice)
            second.Host.Settings.Set(Pace.LessMotion, choice);
        Sync(second, _ => { });
        Assert.Equal(joined, Pace.IsCalm(second.Host));
        // The first device now forces its own state into the copy and the second loads it in full.
        // Even then, a choice made on the second device must hold against the loaded one.
        Assert.True(Do(first, GooglePlaySaveManager.KeepDevice()));
        Assert.True(Do(second, GooglePlaySaveManager.LoadGame()));
        Assert.Equal(joined, Pace.IsCalm(second.Host));
    }

    [Theory]
    [InlineData(500, 300, 500)]
    [InlineData(500, 700, 700)]
    public void ThePurseIsFullerAtFirstAndThenFollowsTheDevice(int copied, int here, int joined)
    {
        using (var old = Device())
            Sync(old, data => data.gameData.GoldCoinCount = copied);
        using var game = Device();
        // The first meeting takes the larger purse, 500 over 300 but 700 over 500. The volume
        // comes from the device in both cases, so a fuller purse in the copy doesn't drag the
        // other settings along.
        Sync(game, data => (data.gameData.GoldCoinCount, data.gameData.MusicVolume) = (here, 0.2f));
        Assert.Equal((joined, 0.2f), (game.Data.gameData.GoldCoinCount, game.Data.gameData.MusicVolume));

        Sync(game, data => data.gameData.GoldCoinCount = 20);       // coins that were spent stay spent
        Assert.Equal((20, 20), (game.Data.gameData.GoldCoinCount, Copy(game)?.Game.GoldCoinCount));
    }

    /// <summary>One player with two computers: whichever has written last, a new one gets the fuller purse, and each goes on with its own.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ANewComputerGetsTheFullestPurse(bool isPoorOneLast)
    {
        // Both devices meet the account while it is still without coins. If the poor one met it
        // for the first time after the rich one had saved, it would take over the 3000 and the
        // test would lose its poor purse.
        using var rich = Device();
        Sync(rich, _ => { });
        using var poor = Device();
        Sync(poor, _ => { });
        foreach (var (game, gold, hints) in isPoorOneLast ? new[] { (rich, 3000, 30), (poor, 10, 2) } : [(poor, 10, 2), (rich, 3000, 30)])
            Sync(game, data => (data.gameData.GoldCoinCount, data.gameData.HintCount) = (gold, hints));
        using var fresh = Device();
        Sync(fresh, _ => { });
        // One more meeting, now with two purses of 3000 in the copy, must leave the poor device at
        // its 10.
        Sync(poor, _ => { });
        Assert.Equal((3000, 30, 10), (fresh.Data.gameData.GoldCoinCount, fresh.Data.gameData.HintCount, poor.Data.gameData.GoldCoinCount));
    }

    /// <summary>Ben plays on Ada's computer, and the shop has signed him in. Nothing of either changes until somebody says whose game it is.</summary>
    [Fact]
    public void AnotherAccountIsAskedForFirst()
    {
        using var game = new ShellGame(content: PlannedScenes.Open(UtilityData.popSceneName));
        (OutsideServices.Current.SavedGames, OutsideServices.Current.GameService) = (account, account);
        Deployment.Current = new() { Backend = "https://play.example" };
        game.Step();
        account.UserId = "ada";
        Sync(game, data => data.gameData.GoldCoinCount = 10);
        var copyOfAda = new Dictionary<string, string>(account.Texts);

        account.UserId = "ben";
        using (var home = new ShellGame())
        {
            // Empties the store, so that Ben's account begins without a copy. The id is the only
            // thing by which the first game can notice that the account has changed.
            account.Texts.Clear();
            (OutsideServices.Current.SavedGames, OutsideServices.Current.GameService) = (account, account);
            Deployment.Current = new() { Backend = "https://play.example" };
            Sync(home, data => data.gameData.GoldCoinCount = 5000);
        }
        // The other game has used the shared statics in the meantime, so this one is entered again
        // before it goes on.
        game.Host.Enter();
        Sync(game, _ => { });
        // Nothing has moved in either direction: a merge would have raised the device to 5000, and
        // a plain save would have put 10 into Ben's copy.
        Assert.Equal((10, 5000), (game.Data.gameData.GoldCoinCount, Copy(game)?.Game.GoldCoinCount));

        game.Do(GooglePlaySaveManager.JoinAccount);
        game.Step(10);
        Assert.Equal((5000, 5000), (game.Data.gameData.GoldCoinCount, Copy(game)?.Game.GoldCoinCount));
    }

    /// <summary>The account refuses what is too large. That costs nobody his coins, nor brings back what he has spent.</summary>
    [Fact]
    public void ThePurseIsKeptWhateverTheAccountRefuses()
    {
        // Only the toys' part fails to be written; the other saved games still arrive. A device
        // whose save fails in part must not pass for a new one at its next sync, or the larger 900
        // would come back in place of the 700 left after spending.
        account.Refused.Add(UtilityData.onlineToySaveFileName);
        using (var old = Device())
        {
            Sync(old, data => data.gameData.GoldCoinCount = 900);
            Sync(old, data => data.gameData.GoldCoinCount = 700);
            Assert.Equal(700, old.Data.gameData.GoldCoinCount);
        }
        using var fresh = Device();
        Sync(fresh, _ => { });
        Assert.Equal(700, fresh.Data.gameData.GoldCoinCount);
    }

    [Fact]
    public void ThePlayerHearsWhenThereHasBeenNoCopyForDays()
    {
        using var game = new ShellGame(content: PlannedScenes.Open(UtilityData.popSceneName));
        (OutsideServices.Current.SavedGames, OutsideServices.Current.GameService) = (account, account);
        game.Host.Scenes.Open(UtilityData.newMainMenuSceneName);
        UtilityData.MainMenuAnimShown = true;
        var told = new List<int>();
        for (var day = 0; day < 12; day++, game.DeviceTime += TimeSpan.FromDays(1))
        {
            // Copies succeed on days 0 and 5 only. Four days after each of them the message is
            // due, on days 4 and 9, and days 10 and 11 show that it isn't repeated daily.
            account.IsBroken = day is not (0 or 5);
            Sync(game, _ => { });
            game.Step(200);
            if (game.Host.Scenes.Find<PopUpPage>() is not { } page)
                continue;
            Assert.Equal(LocalizationManager.Localize("Account_NoCopy"), page.Object.GetBelow<Question>()!.Text!.Text);
            told.Add(day);
            // A page left open would be found again the next day and counted as a new message.
            page.Close();
            game.Step(100);
        }
        Assert.Equal([4, 9], told);
    }

    [Fact]
    public void ThePlayerChoosesWhichOneCounts()
    {
        using (var old = Device())
        {
            Finish(old.Data, 1, 1, stars: 3);
            Sync(old, data => data.gameData.GoldCoinCount = 500);
        }

        using var game = Device();
        game.Data.gameData.GoldCoinCount = 900;
        Assert.True(Do(game, GooglePlaySaveManager.LoadGame()));
        // Loading isn't merging: the account's 500 replaces the larger 900 of the device.
        Assert.Equal((500, 1), (game.Data.gameData.GoldCoinCount, game.Data.GetTotalLevelsCompleted()));

        game.Data.gameData.GoldCoinCount = 7;
        // The save isn't awaited, so the choice below arrives while it is still running. Whatever
        // order the two finish in, the copy must end with the 7 coins of the device.
        GooglePlaySaveManager.SaveGame();       // still under way
        Assert.True(Do(game, GooglePlaySaveManager.KeepDevice()));
        Assert.Equal(7, Copy(game)?.Game.GoldCoinCount);
        account.IsBroken = true;
        // An unreachable account makes both choices answer false instead of throwing, so a caller
        // can rely on the result alone.
        Assert.Equal((false, false), (Do(game, GooglePlaySaveManager.LoadGame()), Do(game, GooglePlaySaveManager.KeepDevice())));
    }

    [Theory]
    [InlineData(true, true)]
    [InlineData(false, false)]
    public void WithoutAWayToTheCopyEverythingStays(bool isBroken, bool isSignedIn)
    {
        using var game = Device();
        (account.IsBroken, account.IsSignedIn) = (isBroken, isSignedIn);
        Sync(game, data => data.gameData.GoldCoinCount = 30);
        // A failed try must not count as the first meeting. The flag stays false, so the next sync
        // that gets through still joins both sides and carries the 30 coins over.
        Assert.Equal((30, false), (game.Data.gameData.GoldCoinCount, game.Data.gameData.firstTimeLogin));

        (account.IsBroken, account.IsSignedIn) = (false, true);
        Sync(game, _ => { });
        Assert.Equal(30, Copy(game)?.Game.GoldCoinCount);
    }

    /// <summary>Or nothing would ever be kept there again. What can still be read isn't lost with the rest.</summary>
    [Theory]
    [InlineData(UtilityData.onlineSaveFileName, 30, 1)]
    [InlineData(UtilityData.onlineLevelDataSaveFileName, 500, 0)]
    public void ADamagedPartOfTheCopyIsReplaced(string part, int coins, int levels)
    {
        using (var old = Device())
        {
            Finish(old.Data, 1, 1, stars: 3);
            Sync(old, data => data.gameData.GoldCoinCount = 500);
        }

        // A hundred characters leave a text that can't be parsed. Coins lie in one part and
        // finished levels in the other, so each case loses just one: 30 coins with 1 level, or 500
        // coins with none.
        account.Texts[part] = account.Texts[part][..100];
        using var game = Device();
        Sync(game, data => data.gameData.GoldCoinCount = 30);
        Assert.Equal((coins, levels), (game.Data.gameData.GoldCoinCount, game.Data.GetTotalLevelsCompleted()));
        Assert.Equal((coins, levels), (Copy(game)?.Game.GoldCoinCount, Copy(game)?.Levels.Chapters[0].CompletedLevels));
    }

    /// <summary>A page of some gateway, sent as if all were well, says nothing about the copy.</summary>
    [Fact]
    public void AnErrorPageOverwritesNothing()
    {
        using var line = new WebLine();
        using var game = new ShellGame(prepare: line.WithServices);
        game.Step(5);
        game.Data.gameData.GoldCoinCount = 500;
        // Signing in brings the 500 coins into the copy, which must happen before the line starts
        // to answer with a page.
        SignIn(game);
        line.Page = "<html>Bad gateway</html>";
        Sync(game, data => data.gameData.GoldCoinCount = 30);
        // An answer that can't be understood counts as not reached. Taken for an empty copy, it
        // would let the 30 coins replace the 500.
        Assert.False(Do(game, GooglePlaySaveManager.Load()).IsReached);
        line.Page = null;
        Assert.Equal(500, Copy(game)?.Game.GoldCoinCount);
    }

    /// <summary>The computer is lost with all that was on it; only the service still knows the player.</summary>
    [Fact]
    public void WhoeverLosesAComputerGetsEverythingBack()
    {
        // This file is all that the two computers share. Three levels were finished with 3 + 1 + 2
        // = 6 stars.
        var services = Path.GetTempFileName();
        using (var old = Computer(services))
        {
            Finish(old.Data, 1, 12, stars: 3);
            Finish(old.Data, 3, 2, stars: 1);
            Finish(old.Data, 51, 1, stars: 2);
            old.Data.gameData.GoldCoinCount = 321;
            SaveManager.TakeEarnedCoinsPuzzle(new() { currentPuzzleName = "Box_Slide", currentPuzzleState = 17 });
            old.Host.Settings.Set("P11_hint", 6);
            SignIn(old);
            Sync(old, _ => { });
        }

        using (var fresh = Computer(services))
        {
            var device = DeviceId.Current;
            Assert.Equal(0, fresh.Data.GetTotalLevelsCompleted());
            SignIn(fresh);
            Assert.Equal((3, 6, 321), (fresh.Data.GetTotalLevelsCompleted(), fresh.Data.gameData.TotalStarCount, fresh.Data.gameData.GoldCoinCount));
            Assert.Equal((17, 6), (SaveManager.FindEarnedCoinsPuzzle("Box_Slide")?.currentPuzzleState, fresh.Host.Settings.GetInteger("P11_hint")));
            // The old computer's name for itself must not come along with its settings, or both
            // would count as one device when stars are added up.
            Assert.Equal(device, DeviceId.Current);
        }
        File.Delete(services);
    }

    private void Edit(string file, string pattern, string text)
    {
        // A pattern without a match would leave the text as it was, and the test would pass
        // without having damaged anything.
        Assert.Matches(pattern, account.Texts[file]);
        account.Texts[file] = Regex.Replace(account.Texts[file], pattern, text);
    }

    private static ShellGame Computer(string services)
    {
        var game = new ShellGame(prepare: _ => LocalServices.Install(services, "no content", "Ada"));
        game.Step(5);
        return game;
    }

    private static void SignIn(ShellGame game)
    {
        var isSignedIn = false;
        game.Data.StartSignIn(answer => isSignedIn = answer);
        game.Step(30);
        Assert.True(isSignedIn);
    }

    /// <summary>
    /// Without a disk the device starts empty. The machine's name is the same unless a test passes
    /// another, so devices normally differ by what is on their disks. The account is set after the
    /// game has been built and before its first step.
    /// </summary>
    private ShellGame Device(IDisk? disk = null, string machine = "the first one")
    {
        var game = new ShellGame(disk, _ => OutsideServices.Current.Machine = machine);
        (OutsideServices.Current.SavedGames, OutsideServices.Current.GameService) = (account, account);
        game.Step();
        return game;
    }

    /// <summary>
    /// Earns and saves in one go, then steps the game until the save has had time to end. It
    /// doesn't check the outcome, which is why tests with a broken account can use it too.
    /// </summary>
    private static void Sync(ShellGame game, Action<DataManager> earn)
    {
        game.Do(() =>
        {
            earn(game.Data);
            GooglePlaySaveManager.SaveGame();
        });
        game.Step(10);
    }

    private static CloudCopy? Copy(ShellGame game) => Do(game, GooglePlaySaveManager.Load()).Copy;

    /// <summary>
    /// The task is already running when it is passed in, and stepping the game moves it on. Asking
    /// for the result of an unfinished task would block the very thread that has to do the
    /// stepping, hence the exception.
    /// </summary>
    private static T Do<T>(ShellGame game, Task<T> deed)
    {
        game.Step(10);
        return deed.IsCompleted ? deed.Result : throw new TimeoutException();
    }

    /// <param name="chapter">Counted from 1, as its level.</param>
    private static void Finish(DataManager data, int chapter, int level, int stars)
    {
        var progress = data.levelData.Chapters[chapter - 1];
        (progress.LevelCompleted[level - 1], progress.LevelState[level - 1], progress.LevelStars[level - 1]) = (Done, Done, stars);
        // Adds to the total without looking at earlier stars, so a level should be finished only
        // once per device.
        data.gameData.TotalStarCount += stars;
    }
}
