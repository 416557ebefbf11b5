/*
 * Checks how announcements of other games are read, chosen, kept and shown. GameLists works on
 * bare text: NewerId looks for a higher news number, and Parse and Take pick an entry by an index
 * held in GamePromotion. AllPromotionManager fetches the lists from the web, keeps them on the
 * disk and hands them to its callers, and a promotion place on a page shows the result. The tests
 * with a whole game put a FakeWeb in place while the game is prepared, so that no request goes out
 * before it.
 */
using BrindleCove.Engine;
using Orvel_Kestrin;
using SkiaSharp;
using Xunit;

namespace BrindleCove.Tests.Game.MainContainer;

public sealed class PromotionTests
{
    /// <summary>
    /// Four entries, of which only "a" and "c" are fit to show; between them stand the game's own
    /// name and one that looks like a path. There is no list of trending games.
    /// </summary>
    private const string Lists = "<GameLists><LatestGames><Game><Name>a</Name><Link>x</Link></Game><Game><Name>brindlecove</Name></Game>"
        + "<Game><Name>../b</Name></Game><Game><Name>c</Name></Game></LatestGames></GameLists>";

    /// <summary>
    /// With 3 known, "x" is no number and 3 is no higher, so 5 is the answer, and the 4 behind it
    /// doesn't matter. A page of HTML or a text that breaks off gives null, not an exception.
    /// </summary>
    [Theory]
    [InlineData("<apps><app><promotiongameid>x</promotiongameid></app><app><promotiongameid>3</promotiongameid></app><app><promotiongameid>5</promotiongameid></app><app><promotiongameid>4</promotiongameid></app></apps>", 5)]
    [InlineData("<apps><app><promotiongameid>2</promotiongameid></app></apps>", null)]
    [InlineData("<html>Not found</html>", null)]
    [InlineData("<apps>", null)]
    public void TheFirstHigherNumberAnnouncesNews(string text, int? id) => Assert.Equal(id, GameLists.NewerId(text, known: 3));

    /// <summary>Reading one as a tree would take a minute, and nothing else moves meanwhile.</summary>
    [Theory]
    [InlineData("<apps>", 7000, "</apps>")]
    [InlineData("<app><promotiongameid>9</promotiongameid></app>", 3000, "")]
    public void NewsThatWouldHoldTheGameUpAreNone(string begin, int times, string end)
    {
        const string news = "<app><promotiongameid>9</promotiongameid></app>";
        // The short text shows that the news itself is good, so the null below can come only from
        // the bulk: 7000 elements nested in each other, or 3000 side by side.
        Assert.Equal(9, GameLists.NewerId($"<apps>{news}</apps>", known: 3));
        Assert.Null(GameLists.NewerId($"<apps>{news}{Many(begin)}{Many(end)}</apps>", known: 3));

        string Many(string part) => string.Concat(Enumerable.Repeat(part, times));
    }

    /// <summary>An entry without a picture, the game itself and a place beyond the end are passed over.</summary>
    [Theory]
    [InlineData(0, "a")]
    [InlineData(1, "c")]
    [InlineData(9, "a")]
    public void AListTellsWhatThePageCanShow(int index, string name)
    {
        var record = new GamePromotion { currentIndexLatestGame = index };
        var lists = GameLists.Parse(Lists)!;
        // Index 1 leads past the entries that don't fit to "c", and 9, beyond the end, begins
        // again with "a". The fixed seed keeps the outcome repeatable.
        Assert.Equal(name, lists.Take(record, FullPromotionType.LatestGame, entry => entry.Name is "a" or "c", new Random(1))?.Name);
        Assert.InRange(record.currentIndexLatestGame, 0, 2);
        // Every entry would be accepted here, but the text has no trending list, so there is
        // nothing to take.
        Assert.Null(lists.Take(record, FullPromotionType.TrendingGame, _ => true, new Random(1)));
    }

    [Fact]
    public void WhatIsNoListIsNotKeptAndEachCallerHearsOnce()
    {
        // Disk and web outlive the single games. The HTML must not be kept as a list, the real one
        // must be, and when the web has no answers left the third game can have its lists only
        // from the disk.
        var (disk, web) = (new MemoryDisk(), new FakeWeb().Say("game_lists.xml", "<html>Sorry</html>"));
        Assert.Equal("none none", Ask());
        web.Say("game_lists.xml", Lists);
        Assert.Equal("some some", Ask());
        web.Answers.Clear();
        Assert.Equal("some some", Ask());

        string Ask()
        {
            using var game = new ShellGame(disk, _ => OutsideServices.Current.Web = web);
            var (manager, heard) = (game.Data.Object.Add<AllPromotionManager>(), new List<string>());
            // Both callers ask before the game has made a step, so they wait for the same load. A
            // caller who heard twice would add a third word to the answer.
            for (var i = 0; i < 2; i++)
                manager.LoadGameLists(lists => heard.Add(lists is null ? "none" : "some"));
            game.Step(20);
            return string.Join(' ', heard);
        }
    }

    /// <summary>Only a game with a page of its own, and with a picture that is one.</summary>
    [Theory]
    [InlineData("https://cove.example/a", true, "a")]
    [InlineData("https://cove.example/a", false, "")]
    [InlineData("", true, "")]
    [InlineData("file:///bin/sh", true, "")]
    public void AnotherGameComesUpWithItsPicture(string link, bool hasPicture, string shown)
    {
        using var bitmap = new SKBitmap(8, 5);
        using var png = bitmap.Encode(SKEncodedImageFormat.Png, 100);
        var web = new FakeWeb().Say("game_lists.xml", $"<GameLists><TrendingGames><Game><Name>a</Name><Link>{link}</Link></Game></TrendingGames></GameLists>");
        // The picture is asked for under the entry's name, "a" giving "a.png".
        web.Answers["a.png"] = _ => new() { Content = new ByteArrayContent(hasPicture ? png.ToArray() : [1, 2, 3]) };
        using var game = new ShellGame(content: new HostOptions { Fonts = TestFonts.Book }, prepare: _ => OutsideServices.Current.Web = web);
        game.Data.Object.Add<AllPromotionManager>();
        var place = game.Host.Scenes.Open("page").AddRoot("page").Promotion(isFlat: true);
        // The list has to arrive before its picture can be asked for, so there are plenty of
        // steps.
        game.Step(60);
        Assert.Equal((shown is not "", shown), (place.Object.IsShown, place.Name!.Text));
    }

    /// <summary>Only where there is room for it, and only news that the game has words for.</summary>
    [Theory]
    [InlineData("News_Pig", true, "News_Pig")]
    [InlineData("News_Pig", false, null)]
    [InlineData("News_Owl", true, "")]
    public void WithoutOtherGamesTheTownHasSomethingToTell(string name, bool hasNews, string? shown)
    {
        var web = new FakeWeb().Say("game_lists.xml", $"<GameLists><TrendingGames><Game><Name>{name}</Name><Link></Link></Game></TrendingGames></GameLists>");
        // Only News_Pig has words, so News_Owl is an entry the game can't tell.
        var words = new TextTable(["ENGLISH"], new Dictionary<string, string[]> { ["News_Pig"] = ["A pig was seen."] });
        using var game = new ShellGame(content: new HostOptions { Fonts = TestFonts.Book, Scenes = new CodeScenes().Add(LocalizationManager.ShellWords, words) },
            prepare: _ => OutsideServices.Current.Web = web);
        game.Data.Object.Add<AllPromotionManager>();
        var place = game.Host.Scenes.Open("page").AddRoot("page").Promotion(isFlat: true, hasNews: hasNews);
        game.Step(60);
        // The expected value has three meanings: a key means the headline is shown, an empty one
        // that it exists but stays hidden, and null that the place was made without a headline.
        Assert.Equal((shown is { Length: > 0 }, shown), (place.Object.IsShown, place.Headline?.LocalizationKey));
    }
}
