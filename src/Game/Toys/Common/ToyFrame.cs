using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Orvel_Kestrin;
using Pell_Common;
using UTF;

namespace BrindleCove.Game.Toys;

/// <summary>What every toy has around its board: it shows how the player stands, and leads home.</summary>
public sealed class ToyFrame : Component
{
    /// <summary>Seconds in one level after which the player may be glad of help.</summary>
    private const float StuckSeconds = 90;

    private const float OfferSeconds = 5;

    private int shown;

    /// <summary>The number by which the shell knows the toy, and what it pays.</summary>
    public int State;

    /// <summary>Leads to the shell.</summary>
    public EarnedCoinsPuzzleManager? Bridge;

    public PushButton? HomeButton, HintButton, UndoButton, AgainButton, SolutionButton, SkipButton;

    /// <summary>Only in toys with a clock.</summary>
    public PauseDialog? Pause;

    public Label? LevelText;

    /// <summary>What the toy is about, in the first level. Toys without levels say it the first time.</summary>
    public SceneObject? Aim;

    /// <summary>On their buttons.</summary>
    public Counter? HintCount, SolutionPrice;

    /// <summary>Only in toys whose solutions can be bought.</summary>
    public SolutionStrip? Solution;

    /// <summary>What else counts in this toy: turns, balls, brass buttons.</summary>
    public Counter? Counter;

    /// <summary>What the level pays as it stands; only toys with three prizes have them.</summary>
    public PayLamps? Lamps;

    /// <summary>A mistake: wood on wood, no reproach.</summary>
    public void Knock() => Host.Sound(Sounds.Refused);

    /// <summary>A level begins, or begins anew.</summary>
    public void ShowLevel(int level)
    {
        if (shown == level)
            return;
        shown = level;
        Aim!.SelfShown = level == 1;
        LevelText!.Text = LocalizationManager.Localize("Mini_Level", level);
        Cancel(OfferHelp);
        After(StuckSeconds, OfferHelp);
    }

    /// <summary>The player seems to be stuck: the button that helps says so.</summary>
    public void OfferHelp()
    {
        Cancel(OfferHelp);
        var button = HintButton is { Object.SelfShown: true } ? HintButton : SolutionButton;
        if (button is not { Object.SelfShown: true })
            return;
        if (Interlude.IsGoingOn(Host))
        {
            After(1, OfferHelp);
            return;
        }
        button.Object.PunchScale(0.3f, 1.2f, 4);
        button.Object.Require<Tip>().Say(OfferSeconds);
    }

    protected override void Created()
    {
        UtilityData.dailyPuzzleState = State;       // a toy can also be opened without the cupboard, which sets it
        if (EarnCoinGame.All.Any(toy => toy.State == State && toy.IsEndless))
            Introduce();
        HomeButton!.Clicked.Add(() => Bridge!.EarnCoinManager!.OpenHomePage());
    }

    private void Introduce()
    {
        var setting = $"Known toy {State}";
        if (Host.Settings.GetInteger(setting) > 0)
            return;
        Aim!.Show();
        Host.Settings.Set(setting, 1);
        Host.Settings.Save();
    }
}
