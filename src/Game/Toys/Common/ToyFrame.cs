using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Orvel_Kestrin;
using Pell_Common;

namespace BrindleCove.Game.Toys;

/// <summary>What every toy has around its board: it shows how the player stands, and the way home.</summary>
[RunOrder(RunOrder.Framework)]
public sealed class ToyFrame : Component
{
    /// <summary>Leads to the shell.</summary>
    public EarnedCoinsPuzzleManager? Bridge;

    public PushButton? HomeButton, HintButton, AgainButton, SolutionButton, SkipButton;

    public Label? LevelText;

    /// <summary>On their buttons.</summary>
    public Counter? HintCount, SolutionPrice;

    /// <summary>Only in toys whose solutions can be bought.</summary>
    public SolutionStrip? Solution;

    /// <summary>What else counts in this toy: turns, balls, brass buttons.</summary>
    public Counter? Counter;

    /// <summary>What the level pays as it stands; only toys with three prizes have them.</summary>
    public PayLamps? Lamps;

    public AudioSource? KnockSound;

    /// <summary>A mistake: wood on wood, no reproach.</summary>
    public void Knock() => KnockSound!.Play();

    public void ShowLevel(int level) => LevelText!.Text = LocalizationManager.Localize("Mini_Level", level);

    public void GoHome()
    {
        if (Bridge!.EarnCoinManager is { } shell)
            shell.OpenHomePage();
        else
            Host.Scenes.Unload(Object.Scene!);
    }

    protected override void Created() => HomeButton!.Clicked.Add(GoHome);
}
