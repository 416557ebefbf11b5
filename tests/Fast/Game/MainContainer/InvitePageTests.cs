/*
 * Follows an invitation from Ada's share button to Ben's friends page and back to her reward. Copy
 * puts a share sheet in place that keeps the letter in the clipboard field, and the tests then
 * type that text into Ben's window or queue it as an opened link. Arrive brings a player to the
 * main menu, where the waiting question is answered.
 */
using BrindleCove.Content.Baking;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Orvel_Kestrin;
using UTF;
using Xunit;

namespace BrindleCove.Tests.Game.MainContainer;

/// <summary>Ada invites, and Ben follows her link: on the pages, by mouse and clipboard.</summary>
public sealed class InvitePageTests : TwoPlayers
{
    private static readonly HostOptions content = PlannedScenes.Open(
        UtilityData.newMainMenuSceneName, ReferralUIManager.Scene, FriendsPage.Scene, CreateUserPage.Scene, DailyGiftPage.Scene, BrenwickMainMenu.Scene);

    private string clipboard = "";

    public InvitePageTests() : base(content)
    {
    }

    [Fact]
    public void ALetterWithALinkIsPastedAndPays()
    {
        Copy(Ada);
        Assert.Contains(UtilityData.ReferralLink, clipboard);
        Assert.Equal(LocalizationManager.Localize("Invite_Copied"), Ada.Host.Scenes.Find<ReferralUIManager>()!.Note!.Text!.Text);

        var window = Friends(Ben);
        // The whole letter goes in, not just its link, so the window has to find the link itself.
        // Afterwards the field must be empty again.
        Ben.Host.Input.TextTyped(clipboard);
        Press(Ben, window.Ask!);
        Assert.Equal((LocalizationManager.Localize("Pell_C_B287"), ""), (window.Result!.Text!.Text, window.UserAddFriendIDInputField!.Text));

        Arrive(Ada);
        var reward = Ada.Host.Scenes.Find<PopUpPage>()!.Object.GetBelow<Question>()!;
        Assert.Equal(LocalizationManager.Localize("Invite_Reward"), reward.Panel!.Title!.Text);
        Press(Ada, reward.Stay!);
        // The reward has moved into the purse: nothing is left in referralCoins, and one invited
        // player is counted.
        Assert.Equal((ReferralManager.GetCoinValue, 0, 1), (Ada.Data.gameData.GoldCoinCount, Ada.Data.gameData.referralCoins, Ada.Data.gameData.referredCount));
    }

    [Fact]
    public void WithoutAMailProgramTheLetterIsCopied()
    {
        // The letter is put aside and the clipboard emptied, so the later comparison can only hold
        // if the mail button copies it again.
        Copy(Ada);
        (clipboard, var letter) = ("", clipboard);
        OutsideServices.Current.OpenLink = _ => false;
        Press(Ada, Ada.Host.Scenes.Find<ReferralUIManager>()!.MailButton!);
        Assert.Equal(letter, clipboard);
    }

    /// <summary>Somebody begins the game with a link. The menu asks for a name, and then they are friends.</summary>
    [Fact]
    public void ALinkThatOpensTheGameLeadsToAProfile()
    {
        Copy(Ada);
        Do(Ben, () => PellUserProfileManager.Instance!.DeletePlayerAccount());
        // The link must be queued before Ben comes to the menu, which then asks him for a name.
        OutsideServices.Current.OpenedLinks.Enqueue(clipboard);
        Arrive(Ben);
        Press(Ben, Ben.Host.Scenes.Find<PopUpPage>()!.Object.GetBelow<Question>()!.Go!);
        Press(Ben, Ben.Host.Scenes.Find<CreateUserPage>()!.CreateButton!);
        Ben.Hand.Wait(2);
        Assert.Equal("Ada", Assert.Single(PellUserProfileData.Current.PlayerFriends!).Name);
        Assert.NotNull(Ben.Host.Scenes.Find<FriendsPage>());
    }

    private void Copy(ShellGame game)
    {
        // Each game has its own outside services, so this one is entered before the share sheet is
        // set.
        game.Host.Enter();
        OutsideServices.Current.ShareSheet = new Clipboard(text => clipboard = text);
        Press(game, Open<ReferralUIManager>(game).shareButton!);
    }

    private static AddFriendWindow Friends(ShellGame game)
    {
        var window = Open<FriendsPage>(game).AddFriend!;
        window.Open();
        game.Hand.Wait(1);
        return window;
    }

    /// <summary>Comes to the menu, and closes what it has to say first.</summary>
    private static void Arrive(ShellGame game)
    {
        game.Host.Enter();
        // With the bonus marked as claimed, it doesn't add to the coins that are counted.
        game.Data.gameData.StartingWelcomeBonusClaimed = true;
        game.Host.Scenes.Load(UtilityData.newMainMenuSceneName);
        game.Hand.Wait(8);
        // Escape closes one page after another until the menu itself is in front. A pop-up also
        // ends the loop and stays open, since the callers want to answer it.
        while (game.Host.Scenes.Find<PopUpPage>() is null && game.Host.Scenes.Active!.Name != UtilityData.newMainMenuSceneName)
            game.Hand.Tap(Key.Escape).Wait(3);
    }

    private sealed class Clipboard(Action<string> take) : IShareSheet
    {
        public ShareResult Share(string subject, string text, SharedPicture? picture = null)
        {
            take(text);
            // This result makes the page say that the invitation was copied.
            return ShareResult.OnClipboard;
        }
    }
}
