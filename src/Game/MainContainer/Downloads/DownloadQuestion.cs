using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace Orvel_Kestrin;

/// <summary>Asks before something is downloaded or removed, until the player has had enough of it.</summary>
public sealed class DownloadQuestion
{
    public static readonly DownloadQuestion
        DownloadChapter = new("Download_Chapter", static data => ref data.DontShowDownloadChapterPanel),
        DeleteChapter = new("Remove_Chapter", static data => ref data.DontShowDeleteChapterPanel),
        DownloadLevel = new("Download_Level", static data => ref data.DontShowDownloadLevelPanel),
        DeleteLevel = new("Remove_Level", static data => ref data.DontShowDeleteLevelPanel),
        DownloadToy = new("Download_Toy", static data => ref data.DontShowMiniGame) { TellsSizeLast = true },
        DeleteToy = new("Remove_Toy", static data => ref data.DontShowMiniGame) { TellsSizeLast = true };

    private delegate ref bool Mark(GameData data);

    private readonly string key;
    private readonly Mark isSkipped;

    private DownloadQuestion(string key, Mark isSkipped) => (this.key, this.isSkipped) = (key, isSkipped);

    /// <summary>Behind the text, and only if it is known.</summary>
    private bool TellsSizeLast { get; init; }

    /// <summary>Does it after a yes, or at once for a player who doesn't want to be asked.</summary>
    /// <param name="megabytes">What it is about, where a text tells it.</param>
    public void Ask(GameHost host, Action go, int megabytes = 0)
    {
        if (isSkipped(DataManager.Instance.gameData))
        {
            go();
            return;
        }
        var page = host.Scenes.Active!.AddRoot(key).LyingOver(Over.Question);
        var size = TellsSizeLast && megabytes > 0 ? $" ({Say("Download_Size", megabytes)})" : "";
        var question = page.Question(Say(key), Say($"{key}_Text", megabytes) + size, Say($"{key}_Yes"), Say("Download_No"));
        question.Middle!.Sized(600, 56).TickRow(Say("PopUp_Hint_DontAsk")).Changed.Add(Skip);
        question.Go!.Clicked.Add(() =>
        {
            question.Panel!.Close();
            go();
        });
        question.Stay!.Clicked.Add(question.Panel!.Close);
        question.Panel.Closed.Add(page.Destroy);
        question.Ask();
    }

    private void Skip(bool value)
    {
        isSkipped(DataManager.Instance.gameData) = value;
        DataManager.Instance.SaveGameData();
    }

    private static string Say(string key, params object[] values) => LocalizationManager.Localize(key, values);
}
