using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using UTF;

namespace Orvel_Kestrin;

/// <summary>
/// Covers the screen while a level comes: fetches what is missing, opens the scene behind itself, and goes. What can't be had stays
/// on the page as a word to the player, with a way to try again and a way home.
/// </summary>
public sealed partial class LoadingPage : Component
{
    public const string Template = "Shell/Loading";

    /// <summary>The page stays at least so long: nobody can read one that only flashes.</summary>
    private const float LeastSeconds = 1;

    /// <summary>How far the bar runs for the download, and from where it does so with the second server.</summary>
    private const float DownloadShare = 0.8f, RetryFrom = 0.3f;

    private Routine? road;

    /// <summary>Global number of the level to open.</summary>
    [Runtime] public int LevelNumber { get; private set; }

    /// <summary>Callers want <see cref="DataManager.OpenLevel"/>, which also notes what the player does.</summary>
    internal static void Open(GameHost host, int level)
    {
        var item = host.Scenes.Make(Template) ?? throw new InvalidOperationException($"There is no template '{Template}'. Bake it.");
        host.Scenes.Lasting.AddRoot(item);
        var page = item.Require<LoadingPage>();
        page.ShowLevel(level);
        var look = item.GetOrAdd<Group>();
        look.Opacity = 0;
        look.FadeTo(1, Pace.PageChange / 2).InRealTime();
        page.SetOut();
    }

    /// <summary>Tries once more.</summary>
    public void RefreshFunction()
    {
        if (UtilityClass.IsConnectedToInternet())
            SetOut();
        else
            Host.Sound(Sounds.Refused);
    }

    /// <summary>Gives up and goes to the main menu. What is being downloaded comes all the same, for the next time.</summary>
    public void unLoadCurrentLoadingScene()
    {
        road?.Stop();
        HomeButton!.IsInteractable = false;
        DataManager.Instance.gameData.isPlayerInLevel = 0;
        DataManager.Instance.SaveGameData();
        PageChange.Through(Host, () =>
        {
            Object.Destroy();
            return Host.Scenes.Load(UtilityData.newMainMenuSceneName);
        });
    }

    protected override void Created()
    {
        HomeButton!.Clicked.Add(unLoadCurrentLoadingScene);
        RefreshButton!.Clicked.Add(RefreshFunction);
    }

    protected override void Enabled() => UtilityData.isLoading = true;

    protected override void Disabled() => UtilityData.isLoading = false;

    private void SetOut()
    {
        road?.Stop();
        road = Run(Road());
    }

    private IEnumerator<Wait> Road()
    {
        var since = Clock.RealSeconds;
        ShowRunning();
        if (!UtilityClass.CheckIsCurrentIsOfflineSendedData(LevelNumber))
        {
            var download = AddressableDownloadManager.Instance!.OnStartDownloadPellLevel(LevelNumber);
            for (; download.End is DownloadEnd.None; Follow(download.File))
                yield return Wait.Frame;
            if (download.End is not DownloadEnd.Done)
            {
                SayWhyNot(download.End);
                yield break;
            }
        }

        goal = DownloadShare;
        var scene = UtilityClass.GetPellAddressableKeyForLevel(LevelNumber);
        var reading = Host.Beside(() => Host.Options.Scenes.Read(scene) is not null);
        yield return Wait.For(reading);
        if (reading is not { IsCompletedSuccessfully: true, Result: true })
        {
            Host.Log.Error($"Level {LevelNumber} can't be read: {reading.Exception?.InnerException?.Message ?? $"there is no scene '{scene}'"}");
            SayWhyNot(DownloadEnd.Failed);
            yield break;
        }

        goal = 1;
        yield return Wait.Until(() => Share == 1 && Clock.RealSeconds - since >= LeastSeconds);
        yield return Wait.For(Enter(scene));
    }

    private IEnumerator<Wait> Enter(string scene)
    {
        HomeButton!.IsInteractable = false;
        var load = Host.Scenes.Load(scene);
        yield return Wait.Until(() => load.IsDone);
        if (load.Scene is not { } level)
        {
            HomeButton.IsInteractable = true;
            SayWhyNot(DownloadEnd.Failed);
            yield break;
        }
        DataManager.Instance.ResumeGame();
        AddressableDownloadManager.Instance!.DownloadNextLevel(LevelNumber);
        yield return Wait.Frame;
        yield return Wait.For(Task.WhenAll(level.Roots.Select(root => Host.Pictures.Prepare(root, includeHidden: false))));
        yield return Object.Require<Group>().FadeTo(0, Pace.PageChange).With(Ease.InOutSine).InRealTime();
        Object.Destroy();
    }

    private void Follow(FileDownload? file)
    {
        if (file is null)
            return;
        var from = file.IsRetry ? RetryFrom : 0;
        goal = from + (DownloadShare - from) * file.Progress;
        ShowSize(file.Progress, file.Size);
    }
}
