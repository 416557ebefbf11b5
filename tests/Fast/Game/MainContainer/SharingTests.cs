/*
 * Covers what leaves the game for other people: the text coding and tokens inside links, the
 * picture of a finished level, and the addresses handed to the system. The outside services are
 * replaced by small functions or by Sheet, which record what reaches them, so the tests see both
 * the answer to the player and what was really passed on.
 */
using System.Text;
using BrindleCove.Content.Baking;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Orvel_Kestrin;
using SkiaSharp;
using UTF;
using Xunit;

namespace BrindleCove.Tests.Game.MainContainer;

public sealed class SharingTests
{
    /// <summary>
    /// Each letter carries five bits and there is no padding. "f" has eight bits, 01100 and 110
    /// filled up to 11000, which are 12 and 24: M and Y.
    /// </summary>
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

        // At five bits a letter, 77 letters are what 48 bytes need.
        Assert.Equal(77, token.Length);
        Assert.Equal("42", ShareToken.Read<AddFriendsShareData>(token)!.playerId);
    }

    [Theory]
    [InlineData("mzxw6")]           // lower case
    [InlineData("MZXW6")]           // less than a block
    [InlineData("AAAAAAAAAAAAAAAAAAAAAAAAAA")]
    public void ATokenThatIsNoneIsRefused(string token)
    {
        // The second token decodes to 3 bytes and the third to 16. A bad token must give null, not
        // an exception, since links come from outside.
        using var game = new ShellGame();

        Assert.Null(ShareToken.Read<AddFriendsShareData>(token));
    }

    /// <summary>The picture shows neither purse nor buttons. The page looks as before, also where something was hidden anyway.</summary>
    [Fact]
    public void APictureForFriendsLeavesThePageAsItWas()
    {
        using var game = new ShellGame(prepare: ShellGame.WithServices, content: PlannedScenes.Open(UtilityData.congratulationPage, SharedPicturePage.Scene));
        var sheet = new Sheet();
        // Set after the game is built, because WithServices runs inside its constructor and would
        // come too late for a sheet set earlier to be sure of its place.
        OutsideServices.Current.ShareSheet = sheet;
        game.Host.Resize(1280, 720);
        game.Data.EndLevel(LevelEnd.Completed, 600);
        game.Host.Scenes.Load(UtilityData.congratulationPage);
        game.Hand.Wait(5);
        var share = game.Host.Scenes.Find<LevelCompleteRewardShare>()!;
        var faded = share.hideObjects[^1].GetOrAdd<Group>();
        // Half faded beforehand, so that the test can tell putting back the old value from simply
        // setting everything to 1.
        faded.Opacity = 0.5f;

        game.Hand.Click(game.Host.Scenes.Find<CongratulationPage>()!.DetailsButton!.Object).Wait(1).Click(share.Share!.Object).Wait(1);
        // The signature is invisible again, the faded object has its 0.5 back, and an untouched
        // one is fully visible.
        Assert.Equal((0.5f, 0, 1), (faded.Opacity, share.Signature!.Opacity, share.hideObjects[1].Require<Group>().Opacity));
        using var picture = SKBitmap.Decode(Assert.Single(sheet.Pictures).Value);
        Assert.Equal((1280, 720), (picture.Width, picture.Height));
        Assert.Equal(new SKSizeI(1280, 720), game.Host.Scenes.Find<SharedPicturePage>()!.Picture!.Image!.Info.Size);

        // The game's clock stands still unless a test moves it. The second picture needs another
        // file name, for Sheet throws when a name comes twice.
        game.DeviceTime += TimeSpan.FromSeconds(3);
        game.Hand.Tap(Key.Escape).Wait(1).Click(share.Share.Object).Wait(1);
        Assert.Equal(2, sheet.Pictures.Count);      // none takes the place of another
    }

    /// <summary>
    /// A token ends at the next parameter or at white space, and the first of two wins. A missing
    /// key and an empty value both give an empty text.
    /// </summary>
    [Theory]
    [InlineData("https://x/?addfriends=T&x=1", "T")]
    [InlineData("Come! https://x/?addfriends=T\n\nAda", "T")]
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
        // Says yes to the first call and counts them all. A refused address must leave the count
        // at 0: it is not enough that Open returns false.
        OutsideServices.Current.OpenLink = _ => opened++ == 0;

        Assert.Equal(isOpened, Links.Open(address));
        Assert.Equal(isOpened ? 1 : 0, opened);
    }

    [Theory]
    [InlineData(true, "Link_Copied")]
    [InlineData(false, "Share_Nowhere")]
    public void AnAddressThatNothingOpensIsCopied(bool hasClipboard, string answer)
    {
        using var game = new ShellGame(content: PlannedScenes.Open(UtilityData.popSceneName));
        var copied = "";
        OutsideServices.Current.CopyText = text =>
        {
            copied = text;
            return hasClipboard;
        };
        // No way to open links is set here, so the second text is copied: the bare address,
        // without "mailto:" or the subject. Show returns false even when the copy succeeds, and
        // the pop-up tells the player which of the two happened.
        Assert.False(Links.Show("mailto:help@brindle-cove.example?subject=Hello", "help@brindle-cove.example"));
        Assert.Equal("help@brindle-cove.example", copied);
        Assert.Equal(LocalizationManager.Localize(answer), game.Host.Scenes.Find<PopUpPage>()!.Object.GetBelow<Question>()!.Text!.Text);
    }

    private sealed class Sheet : IShareSheet
    {
        public Dictionary<string, byte[]> Pictures { get; } = [];

        public ShareResult Share(string subject, string text, SharedPicture? picture = null)
        {
            // Add, not the indexer, so a picture that would overwrite another fails the test.
            Pictures.Add(picture!.File, picture.Content);
            return ShareResult.AmongPictures;
        }
    }
}
