using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace Orvel_Kestrin;

/// <summary>A reward of the piggy bank: how many stars it still takes, and the button that takes it.</summary>
public sealed class PiggyStep : Component
{
    /// <summary>The reward's place among all.</summary>
    public int Index;

    public Skin? Star;
    public ProgressBar? Bar;
    public Label? StarText;

    /// <summary>Pale until it can be had.</summary>
    public Group? Gifts;
    public PushButton? CollectButton;
    public SceneObject? Taken;

    public PiggyReward Reward => PiggyReward.All[Index];

    public void Show(DataManager data)
    {
        var stars = data.gameData.TotalStarCount;
        var isFull = stars >= Reward.Stars;
        (Star!.IsLit, Bar!.Value) = (isFull, Reward.Fullness(stars));
        Bar.Object.SelfShown = stars >= Reward.From && !Reward.IsExtra;      // one bar fills at a time
        StarText!.Vertical = Bar.Object.SelfShown ? Align.Start : Align.Center;
        StarText.Text = Reward.IsExtra ? LocalizationManager.Localize("PiggyBank_Extra") : $"\u200E{Math.Clamp(stars, 0, Reward.Stars)} / {Reward.Stars}";
        Gifts!.Opacity = isFull ? 1 : 0.55f;
        (CollectButton!.Object.SelfShown, CollectButton.IsInteractable) = (!data.HasTaken(Reward), isFull);
        Taken!.SelfShown = data.HasTaken(Reward);
    }
}
