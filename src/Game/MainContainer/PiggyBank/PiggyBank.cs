using System.Numerics;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace Orvel_Kestrin;

/// <summary>A glass pig that fills with the stars of all levels and toys. The fuller it is, the more it gives; a full one gives a purse now and then.</summary>
public sealed class PiggyBank : Component, IPage
{
    /// <summary>Between two kinds of gifts that fly to their counters.</summary>
    private const float FlightSeconds = 2.4f;

    /// <summary>Share of the way that the stars in the pig rise in a second.</summary>
    private const float Rising = 2.5f;

    private float level;

    public static string Scene => "Shell/PiggyBank";

    public List<PiggyStep> Steps = [];

    /// <summary>What the pig gives once, and what stands there when it has.</summary>
    public SceneObject? Once, Again;
    public Label? PurseText;
    public ProgressBar? PurseBar;
    public PushButton? PurseButton;

    public SceneObject? Pig;

    /// <summary>Shows so much of the stars in the pig, from below.</summary>
    public SceneObject? Window;

    /// <summary>The uppermost stars. They lie between the sides of the pig, which are known for every so many units of height.</summary>
    public SceneObject? Crest;
    public List<Vector2> Sides = [];
    public const int SideStep = 10;

    /// <summary>Heights of the window for an empty and for a full pig.</summary>
    public float Empty, Full;

    public Counter? Stars;
    public Label? Words;
    public Particles? Confetti;

    private static DataManager Data => DataManager.Instance;

    public void UpdateUI()
    {
        Stars!.Value = Data.gameData.TotalStarCount;
        Steps.ForEach(step => step.Show(Data));
        Words!.Text = Data.PigSays();
        (Once!.SelfShown, Again!.SelfShown) = (!Data.HasPigGivenAll, Data.HasPigGivenAll);
        (PurseText!.Text, PurseBar!.Value) = ($"\u200E{Data.SavedForPurse} / {DataManager.PurseStars}", Math.Min(1, Data.SavedForPurse / (float)DataManager.PurseStars));
        PurseButton!.IsInteractable = Data.IsPurseWaiting;
    }

    public void CollectFreeReward(PiggyReward reward)
    {
        if (Data.PiggyBankFreeRewardCollect(reward.Id))
            Celebrate(reward.Gifts);
    }

    public void CollectPurse()
    {
        if (Data.TakePurse() is > 0 and var silver)
            Celebrate((StorePageID.SilverCoin, silver));
    }

    private void Celebrate(params (StorePageID Kind, int Amount)[] gifts)
    {
        UpdateUI();
        Host.Sound(Sounds.Star3);
        if (!Pace.IsCalm(Host))
        {
            Pig!.PunchScale(0.08f, 0.5f);
            Confetti!.Restart();
        }
        Run(Show(gifts));
    }

    protected override void Created()
    {
        foreach (var step in Steps)
            step.CollectButton!.Clicked.Add(() => CollectFreeReward(step.Reward));
        PurseButton!.Clicked.Add(CollectPurse);
        Page.Of(this).Closed.Add(Data.InvokeUIUpdate);      // not all may have flown
    }

    protected override void Enabled()
    {
        Data.OnUIUpdate += UpdateUI;
        UpdateUI();
    }

    protected override void Disabled() => BaseDataManager.Instance?.OnUIUpdate -= UpdateUI;

    protected override void Frame()
    {
        var goal = Math.Clamp(Data.gameData.TotalStarCount / (float)PiggyReward.Most, 0, 1);
        if (MathF.Abs(goal - level) < 0.001f)
            return;
        level += (goal - level) * (Pace.IsCalm(Host) ? 1 : Math.Min(1, Rising * Clock.RealDelta));
        ShowStars(level == 0 ? 0 : Empty + (Full - Empty) * level);
    }

    private void ShowStars(float height)
    {
        var window = Window!.Box!;
        window.SizeDelta = window.SizeDelta with { Y = height };
        var (sides, crest) = (Sides[(int)height / SideStep], Crest!.Box!);
        var middle = (sides.X + sides.Y) / 2;
        crest.SizeDelta = crest.SizeDelta with { X = sides.Y - sides.X };
        crest.Offset = new(middle, height);
        var stars = Crest.Children[0].Box!;
        stars.Offset = stars.Offset with { X = window.SizeDelta.X / 2 - middle };
    }

    private static IEnumerator<Wait> Show(IEnumerable<(StorePageID Kind, int Amount)> gifts)
    {
        foreach (var (kind, amount) in gifts)
        {
            Data.ShowPaid(kind, amount);
            yield return Wait.RealSeconds(FlightSeconds);
        }
    }
}
