using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using UTF;

namespace Orvel_Kestrin;

/// <summary>
/// Covers the screen while a level or a game comes: fetches what is missing, opens the scene behind itself, and goes. What can't be
/// had stays on the page as a word to the player, with a way to try again and a way home.
/// </summary>
public sealed partial class LoadingPage : Component
{
    public const string Template = "Shell/Loading";

    /// <summary>The page stays at least so long: nobody can read one that only flashes.</summary>
    private const float LeastSeconds = 1, LeastForGames = 0.4f;

    /// <summary>How far the bar runs for the download, and from where it does so with the second server.</summary>
    private const float DownloadShare = 0.8f, RetryFrom = 0.3f;

    /// <summary>Seconds between two looks at the line.</summary>
    private const float LineCheck = 1;

    private Destination? destination;
    private Routine? road;
    private double nextLineCheck;

    /// <summary>Global number of the level that is opened.</summary>
    public int LevelNumber => destination?.Number ?? 0;

    /// <summary>Callers want <see cref="DataManager.OpenLevel"/>, which also notes what the player does.</summary>
    internal static void Open(GameHost host, Destination destination)
    {
        var item = host.Scenes.Make(Template) ?? throw new InvalidOperationException($"There is no template '{Template}'. Bake it.");
        host.Scenes.Lasting.AddRoot(item);
        var page = item.Require<LoadingPage>();
        page.destination = destination;
        page.Announce(destination.Title, destination.Subtitle);
        var look = item.GetOrAdd<Group>();
        look.Opacity = 0;
        look.FadeTo(1, Pace.PageChange / 2).InRealTime();
        page.SetOut();
    }

    /// <summary>Leaves a game that was opened on top for the page below, which has rested.</summary>
    public static void ReleaseloadedScene(GameHost host) => PageChange.Through(host, () =>
    {
        var below = host.Scenes.All.Where(scene => scene.IsResting).ToList();
        if (below.Count == 0)
            return host.Scenes.Load(UtilityData.newMainMenuSceneName);
        foreach (var scene in host.Scenes.All.Except(below))
            host.Scenes.Unload(scene);
        below.ForEach(scene => scene.IsResting = false);
        host.Scenes.Find<PageMusic>(below[0])?.Begin();
        return null;
    });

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
        DataManager.Instance.PutOffChallenge();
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

    private static void LetRest(IEnumerable<Scene> scenes)
    {
        foreach (var scene in scenes)
        {
            scene.IsResting = true;
            foreach (var music in scene.Roots.SelectMany(root => root.AllBelow<PageMusic>()))
                music.End();
        }
    }

    private void SetOut()
    {
        road?.Stop();
        road = Run(Road());
    }

    private IEnumerator<Wait> Road()
    {
        var since = Clock.RealSeconds;
        ShowRunning();
        if (destination!.Fetch?.Invoke() is { } download)
        {
            for (; download.End is DownloadEnd.None && !IsCutOff(download.File); Follow(download.File))
                yield return Wait.Frame;
            if (download.End is not DownloadEnd.Done)
            {
                SayWhyNot(download.End);
                yield break;
            }
        }

        var scene = destination.Scene;
        var reading = Host.Beside(() => Host.Options.Scenes.Read(scene) is not null);
        for (; !reading.IsCompleted; FollowMaking())
            yield return Wait.Frame;
        ShowMinutes(null);
        goal = DownloadShare;
        yield return Wait.For(reading);
        if (reading is not { IsCompletedSuccessfully: true, Result: true })
        {
            Host.Log.Error($"'{scene}' can't be opened: {reading.Exception?.InnerException?.ToString() ?? "there is no such scene"}");
            destination.Discard?.Invoke();
            if (destination.Fetch is null)
                SayIncomplete();
            else
                SayWhyNot(destination.Discard is null ? DownloadEnd.TooNew : DownloadEnd.Failed);       // a level is what its list has promised
            yield break;
        }

        goal = 1;
        yield return Wait.Until(() => Share == 1 && Clock.RealSeconds - since >= (destination.IsOnTop ? LeastForGames : LeastSeconds));
        yield return Wait.For(Enter(destination));
    }

    private IEnumerator<Wait> Enter(Destination place)
    {
        HomeButton!.IsInteractable = false;
        var load = place.IsOnTop ? Host.Scenes.LoadOnTop(place.Scene) : Host.Scenes.Load(place.Scene);
        yield return Wait.Until(() => load.IsDone);
        if (load.Scene is not { } scene)
        {
            HomeButton.IsInteractable = true;
            SayWhyNot(DownloadEnd.Failed);
            yield break;
        }
        if (place.IsOnTop)
            LetRest(Host.Scenes.All.Where(other => other != scene));
        DataManager.Instance.ResumeGame();
        place.Arrived?.Invoke();
        yield return Wait.Frame;
        yield return Wait.For(Host.Pictures.Prepare(scene));
        yield return Object.Require<Group>().FadeTo(0, Pace.PageChange).With(Ease.InOutSine).InRealTime();
        Object.Destroy();
    }

    /// <summary>The line is dead in the middle of a download. That goes on by itself, but nobody should have to watch it.</summary>
    private bool IsCutOff(FileDownload? file)
    {
        if (file is null || Clock.RealSeconds < nextLineCheck)
            return false;
        nextLineCheck = Clock.RealSeconds + LineCheck;
        return !UtilityClass.IsConnectedToInternet();
    }

    /// <summary>Tells how long a level takes that must be made before it can be sent or read.</summary>
    private bool FollowMaking()
    {
        if (OutsideServices.Current.BundleMaker?.WaitFor(destination!.Scene) is not { } wait)
            return false;
        goal = DownloadShare * wait.Share;
        ShowMinutes(wait.Minutes);
        return true;
    }

    private void Follow(FileDownload? file)
    {
        if (FollowMaking() || file is null)
            return;
        var from = file.IsRetry ? RetryFrom : 0;
        goal = from + (DownloadShare - from) * file.Progress;
        ShowSize(file.Progress, file.Size);
    }
}
