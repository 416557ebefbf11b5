using System.Globalization;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using SkiaSharp;
using UTF;

namespace Orvel_Kestrin;

/// <summary>Makes a picture of the screen for friends, with the player's link beside it if he has one.</summary>
public sealed class LevelCompleteRewardShare : Component
{
    public PushButton? Share, LeaderboardShareBtn;

    /// <summary>What is of no use in a picture.</summary>
    public List<SceneObject> hideObjects = [];

    /// <summary>Stands only in the picture, and tells others what game that is.</summary>
    public Group? Signature;

    /// <summary>A part of it for the name that the player has chosen.</summary>
    public Label? PlayerName;

    private static GameData Game => DataManager.Instance.gameData;

    public void AddScreenShot()
    {
        ReferralShare.Note(UtilityClass.ReferralShareFirstClickLevelComplete, UtilityClass.AnalyticsReferralSharedBtnLevelComplete);
        CaptureAndShareScreenshot(Share!);
    }

    public void LeaderboardShare()
    {
        ReferralShare.Note(report: static () => UtilityClass.AnalyticsLevelCategoryLeaderboardShare(
            Game.CurrentLevelCategory, UtilityClass.GetCurrentLevelNumberFromCategory(Game.CurrentLevelCategory, Game.CurrentLevel)));
        CaptureAndShareScreenshot(LeaderboardShareBtn!);
    }

    protected override void Created()
    {
        Share?.Clicked.Add(AddScreenShot);
        LeaderboardShareBtn?.Clicked.Add(LeaderboardShare);
    }

    private async void CaptureAndShareScreenshot(PushButton button)
    {
        button.IsBusy = true;
        var file = string.Create(CultureInfo.InvariantCulture, $"hollowmere {Host.Clock.DeviceTime:yyyy-MM-dd HH.mm.ss}.png");
        var picture = TakePicture();
        var png = await Host.Beside(() =>
        {
            using var data = picture.Encode(SKEncodedImageFormat.Png, 100);
            return data.ToArray();
        });
        var link = await ReferralShare.GetReferralLink();
        var result = OutsideServices.Current.ShareSheet.Share(ReferralShare.Subject, link is "" ? "" : ReferralShare.WriteLetter(link), new(file, png));
        if (!this.Exists())
            return;
        button.IsBusy = false;
        if (result.HasFlag(ShareResult.AmongPictures))
            Page.Open<SharedPicturePage>(Host, page => page.Show(picture, file, hasLetter: result.HasFlag(ShareResult.OnClipboard)));
        else
            PopUpPage.ShowPopup(ShareResult.Nowhere);
    }

    /// <summary>Turns the page into what friends shall see.</summary>
    /// <returns>Turns it back.</returns>
    public Action Pose()
    {
        var buttons = new[] { Share, LeaderboardShareBtn }.OfType<PushButton>().Select(button => button.Object).ToList();
        buttons.ForEach(button => button.Get<Tip>()?.Hide());
        var hidden = hideObjects.Concat(buttons).Select(item => item.GetOrAdd<Group>()).Select(group => (Group: group, group.Opacity)).ToList();
        hidden.ForEach(item => item.Group.Opacity = 0);
        PlayerName?.Text = PellUserProfileManager.ChosenName;
        Signature?.Opacity = 1;
        return () =>
        {
            Signature?.Opacity = 0;
            hidden.ForEach(item => item.Group.Opacity = item.Opacity);
        };
    }

    // It is drawn once for the picture, and nobody sees that on the screen.
    private SKImage TakePicture()
    {
        var turnBack = Pose();
        var picture = Host.TakePicture();
        turnBack();
        return picture;
    }
}
