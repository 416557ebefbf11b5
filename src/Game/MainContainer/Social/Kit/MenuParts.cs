using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace Orvel_Kestrin;

/// <summary>Opens the book about other players, where something waits for the player if it does.</summary>
public sealed class NeighboursDoor : Component
{
    public Counter? Count;

    private static WaitingPost Waiting => WaitingPost.Instance!;

    protected override void Created()
    {
        Object.Require<PushButton>().Clicked.Add(() => SocialRouter.Enter(Open));
        Waiting.Changed += Show;
        Show();
    }

    protected override void Destroyed() => WaitingPost.Instance?.Changed -= Show;

    private void Open()
    {
        var section = Section.All.FirstOrDefault(section => section.Posts.Any(post => Waiting[post] > 0)) ?? Section.All[0];
        Page.Open(Host, section.Scene, isWhole: false);
    }

    private void Show() => Count!.Value = Waiting.Total;
}

/// <summary>The player's own emblem, name and rank on the main menu. As long as nobody knows him, it is the name that he would have.</summary>
public sealed class PlayerStrip : Component
{
    private const float Widest = 440, AroundTheName = 118, CupAndRank = 126;

    public Avatar? Avatar;
    public Label? Name, Rank;
    public SceneObject? Cup;

    private static PellUserProfileManager People => PellUserProfileManager.Instance!;

    protected override void Created()
    {
        Object.Require<PushButton>().Clicked.Add(() => SocialRouter.Enter(() => Page.Open<UserProfilePage>(Host)));
        People.Changed += UpdateUI;
        UpdateUI();
    }

    protected override void Destroyed() => PellUserProfileManager.Instance?.Changed -= UpdateUI;

    private void UpdateUI()
    {
        var own = PellUserProfileManager.Own;
        (Avatar!.Number, Name!.Text, Rank!.Text) = (own.Avatar, own.Id is "" ? People.ProposedName() : own.Name, $"{People.PlayerWorldRank}");
        Cup!.SelfShown = Rank.Object.SelfShown = People.PlayerWorldRank is not null;
        Object.AddBox().Width = Math.Min(Widest, AroundTheName + Name.SizeIn(float.PositiveInfinity).X + (Cup.SelfShown ? CupAndRank : 0));
    }
}
