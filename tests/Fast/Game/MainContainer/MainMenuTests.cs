/*
 * Checks two ways in which the menu deals with the world outside: noticing a newer version in a
 * list from the web, and handing a mail to the system's mail program. Both replace the outside
 * services after the game is built and before the code that uses them runs.
 */
using BrindleCove.Engine;
using Orvel_Kestrin;
using Xunit;

namespace BrindleCove.Tests.Game.MainContainer;

public sealed class MainMenuTests
{
    /// <summary>
    /// The old version behind the new one doesn't cancel the notice. A version that isn't a number,
    /// an empty list and a text that isn't XML count as no news and must not throw.
    /// </summary>
    [Theory]
    [InlineData("<list><version>999999</version><version>1</version></list>", true)]
    [InlineData("<list><version>1</version></list>", false)]
    [InlineData("<list><version>soon</version></list>", false)]
    [InlineData("<list/>", false)]
    [InlineData("no list", false)]
    public void ANewerVersionIsNoticedOnce(string list, bool isNoticed)
    {
        using var game = new ShellGame(content: new HostOptions { Fonts = TestFonts.Book });
        OutsideServices.Current.Web = new FakeWeb().Say("updates", list);
        OutsideServices.Current.Network = new Online();
        Deployment.Current.RateUs = "https://store.example";
        game.Host.Scenes.Open("menu").AddRoot("menu").Add<PlayStoreUpdate>();
        game.Step(5);
        Assert.Equal((isNoticed, isNoticed), (game.Data.gameData.ischeckUpdate, PopUpPage.isPopuP));
    }

    /// <summary>A mail program takes "&amp;" and line ends in a text for its own.</summary>
    [Fact]
    public void AMailCarriesItsWordsWhole()
    {
        using var game = new ShellGame(scenes: new CodeScenes().Add(LocalizationManager.ShellWords,
            new TextTable(["ENGLISH"], new Dictionary<string, string[]> { ["Pell_C_Mail_Subject"] = ["Tea & cake?"], ["Pell_C_Mail_Body"] = ["שלום,\nعزيزي"] })));
        (Deployment.Current.Support, Deployment.Current.SupportCopies) = ("help@cove.example", ["a@cove.example", "b@cove.example"]);
        Uri? opened = null;
        // Keeps the link instead of opening it, and reports success.
        OutsideServices.Current.OpenLink = address => (opened = address) is not null;
        WeblinkManager.OnMailLinkClick();
        // Subject and body are escaped one by one, so their "&" becomes %26 and the line end %0A,
        // while the "&" between the fields and the comma between the copies stay bare.
        Assert.Equal("mailto:help@cove.example?cc=a@cove.example,b@cove.example&subject=Regarding%20Tea%20%26%20cake%3F"
            + "&body=%D7%A9%D7%9C%D7%95%D7%9D%2C%0A%D8%B9%D8%B2%D9%8A%D8%B2%D9%8A", opened?.AbsoluteUri);
    }

    private sealed class Online : INetwork
    {
        public bool IsReachable => true;
        public Task<int?> Ping() => Task.FromResult<int?>(1);
    }
}
