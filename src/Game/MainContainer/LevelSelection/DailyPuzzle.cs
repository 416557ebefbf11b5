using BrindleCove.Engine;
using UTF;

namespace Orvel_Kestrin;

/// <summary>Every day another toy of the cupboard. Once it has brought some stars, it rests until the next one comes.</summary>
public sealed class DailyPuzzle : Component
{
    public PushButton? dailyPuzzleBtn;
    public Image? Toy;

    /// <summary>Of the toys that are made, in their order.</summary>
    public List<Picture> Pictures = [];

    /// <summary>Counts down to the next toy.</summary>
    public DayCountdown? timeLeftText;

    private static DataManager Data => DataManager.Instance;

    private static DateTime Now => Data.Clock.DeviceTime;

    /// <summary>None as long as there are no toys.</summary>
    public static EarnCoinGame? Today =>
        EarnCoinGame.All.Where(toy => toy.IsThere).ToList() is { Count: > 0 } toys ? toys[(Now - DateTime.MinValue).Days % toys.Count] : null;

    public static bool IsSolved =>
        Data.gameData is var game && game.inprogress[game.DAILYPUZZLE] && game.TimerStart[game.DAILYPUZZLE].Date == Now.Date;

    /// <summary>A toy has brought stars.</summary>
    public static void Note(EarnCoinGame? toy)
    {
        if (toy is not null && toy == Today && !IsSolved)
            UtilityClass.SetTimerForDailyPuzzle();
    }

    public void LoadDailyPuzzle()
    {
        if (Today is { } toy && !IsSolved)
            Data.OpenMiniGame(toy.State, toy.Name);
    }

    protected override void Created()
    {
        dailyPuzzleBtn!.Clicked.Add(LoadDailyPuzzle);
        timeLeftText!.Ask = answer =>
        {
            answer(IsSolved ? (int)Math.Ceiling((Now.Date.AddDays(1) - Now).TotalSeconds) : 0);
            UpdateUi();
        };
    }

    protected override void Enabled()
    {
        Data.OnUIUpdate += UpdateUi;
        UpdateUi();
    }

    protected override void Disabled() => BaseDataManager.Instance?.OnUIUpdate -= UpdateUi;

    private void UpdateUi()
    {
        var toy = Today;
        Object.Require<Group>().Opacity = toy is null ? 0 : 1;
        Toy!.Picture = toy is null ? null : Pictures[EarnCoinGame.All.ToList().IndexOf(toy)];
        dailyPuzzleBtn!.IsInteractable = toy is not null && !IsSolved;
        timeLeftText!.Object.SelfShown = IsSolved;
    }
}
