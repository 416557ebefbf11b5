using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using UTF;

namespace Orvel_Kestrin;

/// <summary>A newsreel of the town: one picture, one sentence. It goes by itself when it was read.</summary>
public sealed class TownNotice : Component, IPage
{
    private const float Seconds = 2.5f;

    public static string Scene => "Shell/Notice";

    /// <summary>Each with its words.</summary>
    public List<SceneObject> Sheets = [];

    public ProgressBar? Time;

    /// <summary>Flickers like an old projector.</summary>
    public Group? Light;

    /// <summary>The player has let it stand to its end.</summary>
    [Runtime] public bool IsRead { get; private set; }

    protected override void Created() => Sheets[Host.Random.Next(Sheets.Count)].Show();

    protected override void Frame()
    {
        if (IsRead)
            return;
        Time!.Value += Clock.RealDelta / Seconds;
        if (Clock.Breathes && !Pace.IsCalm(Host))
            Light!.Opacity = 0.94f + 0.06f * Host.Random.NextSingle();
        if (Time.Value < 1)
            return;
        IsRead = true;
        Page.Of(this).Close();
    }
}

/// <summary>Stands in for adverts: there are none, but the town always has something to say.</summary>
public sealed class TownNotices : IAdverts
{
    public void Initialize() { }

    public Task<bool> Watch()
    {
        var end = new TaskCompletionSource<bool>();
        DataManager.Instance.Work(Show(GameHost.Current, end));
        return end.Task;
    }

    private static IEnumerator<Wait> Show(GameHost host, TaskCompletionSource<bool> end)
    {
        var load = host.Scenes.LoadOnTop(TownNotice.Scene);
        yield return Wait.Until(() => load.IsDone);
        var notice = load.Scene is { } scene ? host.Scenes.Find<TownNotice>(scene) : null;
        yield return Wait.Until(() => load.Scene is not { IsOpen: true });
        end.SetResult(notice is { IsRead: true });
    }
}
