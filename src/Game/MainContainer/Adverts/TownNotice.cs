using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace Orvel_Kestrin;

/// <summary>A newsreel of the town: a short film and its sentence. It goes by itself when it is over.</summary>
public sealed class TownNotice : Component, IPage
{
    private const float Seconds = 5;

    public static string Scene => "Shell/Notice";

    /// <summary>Each with its words.</summary>
    public List<SceneObject> Sheets = [];

    /// <summary>Hangs there when all were read, and says how long it is until others come. It stays until the player closes it.</summary>
    public SceneObject? Empty;
    public Label? EmptyText;

    public ProgressBar? Time;

    /// <summary>Flickers like an old projector.</summary>
    public Group? Light;

    /// <summary>The player has let it stand to its end.</summary>
    public SceneEvent Read { get; } = new();

    protected override void Created()
    {
        if (TownNotices.HasNew(Host))
            Sheets[Host.Random.Next(Sheets.Count)].Show();
        else
            ShowEmpty();
    }

    public void ShowEmpty()
    {
        Empty!.Show();
        Time!.Object.Hide();
        Run(CountDown());
    }

    private IEnumerator<Wait> CountDown()
    {
        while (true)
        {
            var left = OutsideServices.Current.Adverts.UntilNext;
            EmptyText!.Text = LocalizationManager.Localize("Notice_Empty", Written(left));
            yield return Wait.RealSeconds(1);
        }
    }

    internal static string Written(TimeSpan time) => $"\u200E{time:h\\:mm\\:ss}";

    protected override void Frame()
    {
        if (Time!.Value >= 1 || Empty!.SelfShown)
            return;
        Time.Value += Clock.RealDelta / Seconds;
        if (Clock.Breathes && !Pace.IsCalm(Host))
            Light!.Opacity = 0.94f + 0.06f * Host.Random.NextSingle();
        if (Time.Value < 1)
            return;
        Read.Raise();
        Page.Of(this).Close();
    }
}

/// <summary>
/// Stands in for adverts: there are none, but the town has something to say. For wares of the store it has a few words a day; for help in a
/// game and for the daily gift, as many as are wanted.
/// </summary>
public sealed class TownNotices : IAdverts
{
    public const int ADay = 3;

    private const string Day = "Notices Day", Read = "Notices Read";

    private static bool IsForStore =>
        (AdvertReward)DataManager.Instance.gameData.RewardedAdID is <= AdvertReward.DoubleKeys or AdvertReward.FreeSpin;

    public void Initialize() { }

    /// <summary>Some that came today were not read yet.</summary>
    public static bool HasNew(GameHost host) => !IsForStore || !IsDayOver(host);

    /// <summary>Others come at midnight.</summary>
    public TimeSpan UntilNext => IsDayOver(GameHost.Current) ? TimeSpan.FromDays(1) - GameHost.Current.Clock.DeviceTime.TimeOfDay : TimeSpan.Zero;

    public Task Watch(Action watched)
    {
        var end = new TaskCompletionSource();
        DataManager.Instance.Work(Show(GameHost.Current, watched, end));
        return end.Task;
    }

    private static IEnumerator<Wait> Show(GameHost host, Action watched, TaskCompletionSource end)
    {
        var load = host.Scenes.LoadOnTop(TownNotice.Scene);
        yield return Wait.Until(() => load.IsDone);
        if (load.Scene is { } scene)
        {
            var read = host.Scenes.Find<TownNotice>(scene)!.Read;
            read.Add(() => Count(host));
            read.Add(watched);
        }
        yield return Wait.Until(() => load.Scene is not { IsOpen: true });
        end.SetResult();
    }

    private static void Count(GameHost host)
    {
        if (!IsForStore)
            return;
        var (settings, day) = (host.Settings, DayOf(host));
        settings.Set(Read, settings.GetInteger(Day) == day ? settings.GetInteger(Read) + 1 : 1);
        settings.Set(Day, day);
        settings.Save();
    }

    /// <summary>As many were read as a day has.</summary>
    private static bool IsDayOver(GameHost host) =>
        host.Settings.GetInteger(Day) == DayOf(host) && host.Settings.GetInteger(Read) >= ADay;

    private static int DayOf(GameHost host) => DateOnly.FromDateTime(host.Clock.DeviceTime).DayNumber;
}
