using BrindleCove.Engine;
using Orvel_Kestrin;
using Xunit;

namespace BrindleCove.Tests.Game.MainContainer;

public sealed class PromotionTests
{
    private const string Lists = "<GameLists><LatestGames><Game><Name>a</Name><Link>x</Link></Game><Game><Name>brindlecove</Name></Game>"
        + "<Game><Name>../b</Name></Game><Game><Name>c</Name></Game></LatestGames></GameLists>";

    [Theory]
    [InlineData("<apps><app><promotiongameid>x</promotiongameid></app><app><promotiongameid>3</promotiongameid></app><app><promotiongameid>5</promotiongameid></app><app><promotiongameid>4</promotiongameid></app></apps>", 5)]
    [InlineData("<apps><app><promotiongameid>2</promotiongameid></app></apps>", null)]
    [InlineData("<html>Not found</html>", null)]
    [InlineData("<apps>", null)]
    public void TheFirstHigherNumberAnnouncesNews(string text, int? id) => Assert.Equal(id, GameLists.NewerId(text, known: 3));

    /// <summary>An entry without a picture, the game itself and a place beyond the end are passed over.</summary>
    [Theory]
    [InlineData(0, "a")]
    [InlineData(1, "c")]
    [InlineData(9, "a")]
    public void AListTellsWhatThePageCanShow(int index, string name)
    {
        var record = new GamePromotion { currentIndexLatestGame = index };
        var lists = GameLists.Parse(Lists)!;
        Assert.Equal(name, lists.Take(record, FullPromotionType.LatestGame, known => known is "a" or "c", new Random(1))?.Name);
        Assert.InRange(record.currentIndexLatestGame, 0, 2);
        Assert.Null(lists.Take(record, FullPromotionType.TrendingGame, _ => true, new Random(1)));
    }

    [Fact]
    public void WhatIsNoListIsNotKeptAndEachCallerHearsOnce()
    {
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
            for (var i = 0; i < 2; i++)
                manager.LoadGameLists(lists => heard.Add(lists is null ? "none" : "some"));
            game.Step(20);
            return string.Join(' ', heard);
        }
    }
}
