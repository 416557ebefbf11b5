using System.Text;
using Orvel_Kestrin;
using Xunit;

namespace BrindleCove.Tests.Game.MainContainer;

public sealed class SharingTests
{
    [Theory]
    [InlineData("", "")]
    [InlineData("f", "MY")]
    [InlineData("fo", "MZXQ")]
    [InlineData("foo", "MZXW6")]
    [InlineData("foob", "MZXW6YQ")]
    [InlineData("fooba", "MZXW6YTB")]
    public void Base32GoesThereAndBack(string text, string encoded)
    {
        Assert.Equal(encoded, Base32.Encode(Encoding.ASCII.GetBytes(text)));
        Assert.Equal(text, Encoding.ASCII.GetString(Base32.Decode(encoded)));
    }

    [Fact]
    public void ATokenCarriesARecord()
    {
        using var game = new ShellGame();
        var token = ShareToken.Write(new AddFriendsShareData { playerId = "42" });

        Assert.Equal(77, token.Length);
        Assert.Equal("42", ShareToken.Read<AddFriendsShareData>(token)!.playerId);
    }

    [Theory]
    [InlineData("mzxw6")]           // lower case
    [InlineData("MZXW6")]           // less than a block
    [InlineData("AAAAAAAAAAAAAAAAAAAAAAAAAA")]
    public void ATokenThatIsNoneIsRefused(string token)
    {
        using var game = new ShellGame();

        Assert.Null(ShareToken.Read<AddFriendsShareData>(token));
    }

    [Theory]
    [InlineData("https://x/?addfriends=T&x=1", "T")]
    [InlineData("https://x/?addfriends=A&addfriends=B", "A")]
    [InlineData("https://x/?addfriends=", "")]
    [InlineData("https://x/", "")]
    public void TheTokenIsFoundInALink(string link, string token) =>
        Assert.Equal(token, ShareToken.Find(link, ShareToken.AddFriendsKey));

    [Theory]
    [InlineData("https://brindle-cove.example/page", true)]
    [InlineData("http://a", true)]
    [InlineData("mailto:help@brindle-cove.example?subject=Hello%20there", true)]
    [InlineData("file:///bin/sh", false)]
    [InlineData("C:\\Windows\\System32\\calc.exe", false)]
    [InlineData("/bin/sh", false)]
    [InlineData("javascript:alert(1)", false)]
    [InlineData("www.brindle-cove.example", false)]
    [InlineData("", false)]
    public void OnlyPagesAndMailsAreOpened(string address, bool isOpened)
    {
        using var game = new ShellGame();
        var opened = 0;
        OutsideServices.Current.OpenLink = _ => opened++;

        Assert.Equal(isOpened, Links.Open(address));
        Assert.Equal(isOpened ? 1 : 0, opened);
    }
}
