using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using UTF;

namespace Orvel_Kestrin;

// What the player sees of the road into a level.
public sealed partial class LoadingPage
{
    private const float FillsASecond = 3;
    private const float Mebibyte = 1 << 20;

    private float goal;

    public Label? Title, Subtitle, Megabytes, Percent, Word;
    public ProgressBar? Bar;

    /// <summary>Grows with the share that is done.</summary>
    public Group? Light;

    public PushButton? HomeButton, RefreshButton;

    /// <summary>Stands in the place of the word while all goes well.</summary>
    public SceneObject? Tip;

    /// <summary>A plug beside the word of a missing line.</summary>
    public SceneObject? wifi;

    /// <summary>What the bar shows, 0 to 1.</summary>
    [Runtime]
    public float Share
    {
        get;
        set
        {
            field = value;
            (Bar!.Value, Light!.Opacity) = (value, value);
            Percent!.Text = $"{MathF.Round(100 * value)}%";
        }
    }

    public void Announce(string title, string subtitle) => (Title!.Text, Subtitle!.Text) = (title, subtitle);

    public void ShowSize(float share, long bytes)
    {
        var all = (int)(bytes / Mebibyte);
        Megabytes!.Text = all > 0 ? LocalizationManager.Localize("Loading_Size", (int)(share * all), all) : "";
    }

    public void ShowMinutes(int? left) => Megabytes!.Text = left is { } minutes ? LocalizationManager.Localize("Loading_Minutes", minutes) : "";

    /// <summary>The road has ended before the level.</summary>
    public void SayWhyNot(DownloadEnd end)
    {
        var isOffline = end is DownloadEnd.Failed or DownloadEnd.None && !UtilityClass.IsConnectedToInternet();
        ShowTrouble(true);
        wifi!.SelfShown = isOffline;
        RefreshButton!.Object.SelfShown = end is not DownloadEnd.Missing;
        Word!.Text = LocalizationManager.Localize(end switch
        {
            DownloadEnd.Missing => "Loading_Missing",
            DownloadEnd.NoRoom => "Loading_NoRoom",
            DownloadEnd.TooNew => "Loading_TooNew",
            _ => isOffline ? "Loading_Offline" : "Loading_Failed",
        });
    }

    /// <summary>The level should have come with the game.</summary>
    public void SayIncomplete()
    {
        ShowTrouble(true);
        RefreshButton!.Object.Hide();
        Word!.Text = LocalizationManager.Localize("Loading_Incomplete");
    }

    /// <summary>The bar runs after the truth, which can jump.</summary>
    protected override void Frame()
    {
        if (Share != goal)
            Share = Math.Min(goal, Share + FillsASecond * Clock.RealDelta);
    }

    private void ShowRunning()
    {
        ShowTrouble(false);
        ShowSize(0, 0);
        Share = goal = 0;
    }

    private void ShowTrouble(bool isTrouble)
    {
        Word!.Object.SelfShown = RefreshButton!.Object.SelfShown = isTrouble;
        Tip!.SelfShown = !isTrouble;
        wifi!.Hide();
    }
}
