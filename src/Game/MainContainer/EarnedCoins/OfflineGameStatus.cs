/*
 * Keeps a progress bar, a download button and a delete button in step with the state of one toy,
 * whose number Show sets. While enabled it listens to the data manager: status changes redraw all
 * three, progress moves the bar, and a failed download is heard. Both buttons only ask first; the
 * work starts from the question's callback.
 */
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using UTF;

namespace Orvel_Kestrin;

/// <summary>Shows whether a toy lies on this device, is coming or could come, and lets the player change that.</summary>
public sealed class OfflineGameStatus : Component
{
    private const int Mebibyte = 1 << 20;

    public PushButton? DownloadBtn, DeleteBtn;

    /// <summary>Shown while it is coming.</summary>
    public ProgressBar? Progress;

    /// <summary>The toy's number.</summary>
    [Runtime] public int gameIndex { get; private set; }

    private static DataManager Data => DataManager.Instance;

    /// <summary>At least 1; 0 for a toy that isn't here, as long as no server has told.</summary>
    private int Megabytes
    {
        get
        {
            var scene = UtilityClass.GetTheAddressableKeyForMiniGame(gameIndex);
            // The catalog's size goes first; without one, the length of the bundle on disk counts,
            // and 0 if there is none.
            var bytes = ContentCatalog.Current.Find(scene) is { Size: > 0 and var size } ? size : Host.Options.Disk.Read(AddressableBundleName.PathOf(scene))?.Length ?? 0;
            // Rounds up: 1 byte gives 1, 1048577 bytes give 2, and 0 stays 0.
            return (int)((bytes + Mebibyte - 1) / Mebibyte);
        }
    }

    public void Show(EarnCoinGame toy)
    {
        gameIndex = toy.State;
        // Otherwise the bar would show the previous toy's progress until the next report.
        Progress!.Value = 0;
        Refresh();
    }

    protected override void Created()
    {
        DownloadBtn!.Clicked.Add(Download);
        DeleteBtn!.Clicked.Add(() => DownloadQuestion.DeleteToy.Ask(Host, () => Data.DeleteMiniGame(gameIndex), Megabytes));
    }

    protected override void Enabled()
    {
        Data.MiniGamesDownloadStatusChecker += Refresh;
        Data.MiniGamesProgressUpdater += UpdateProgress;
        Data.DownloadCompleted += Complete;
        // Catches up on what changed while nothing was subscribed.
        Refresh();
    }

    protected override void Disabled()
    {
        // The manager may be gone already, and then there is nothing to unsubscribe from.
        if (BaseDataManager.Instance is not DataManager data)
            return;
        data.MiniGamesDownloadStatusChecker -= Refresh;
        data.MiniGamesProgressUpdater -= UpdateProgress;
        data.DownloadCompleted -= Complete;
    }

    private void Download()
    {
        if (UtilityClass.IsConnectedToInternet())
            DownloadQuestion.DownloadToy.Ask(Host, () => Data.DownloadSpecificLevel(gameIndex), Megabytes);
        else
            Data.NoInternetPopUp?.Invoke();
    }

    private void Refresh()
    {
        var isComing = Data.IsDownloading(gameIndex);
        // Coming outranks being here, so exactly one of bar, download and delete is shown.
        var isHere = !isComing && Data.HasMiniGame(gameIndex);
        Progress!.Object.SelfShown = isComing;
        DownloadBtn!.Object.SelfShown = !isComing && !isHere;
        DeleteBtn!.Object.SelfShown = isHere;
    }

    private void UpdateProgress(int game, float progress)
    {
        // Reports for other toys arrive here, too.
        if (game == gameIndex)
            Progress!.Value = progress;
    }

    private void Complete(int game, bool isHere)
    {
        // Success is silent, and the buttons are left to Refresh.
        if (game == gameIndex && !isHere)
            Host.Sound(Sounds.Refused);
    }
}
