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

    // Somebody waits for whoever hasn't been there yet.
    private void Show() => Count!.Value = DataManager.Instance.userData.PlayerID is "" ? 1 : Waiting.Total;
}

/// <summary>The player's own emblem, name and figures on the main menu. As long as nobody knows him, it is the name that he would have.</summary>
public sealed class PlayerStrip : Component
{
    private const float AroundTheWords = 122;

    public Avatar? Avatar;
    public Flag? Flag;
    public Label? Name, Stars, Levels, Rank;

    /// <summary>All that is written there. The strip is as long as it takes.</summary>
    public SceneObject? Words;

    private static DataManager Data => DataManager.Instance;
    private static PellUserProfileManager People => PellUserProfileManager.Instance!;

    protected override void Created()
    {
        Object.Require<PushButton>().Clicked.Add(() => SocialRouter.Enter(() => Page.Open<UserProfilePage>(Host)));
        Data.OnUIUpdate += UpdateUI;
        People.Changed += UpdateUI;
        UpdateUI();
    }

    protected override void Destroyed()
    {
        BaseDataManager.Instance?.OnUIUpdate -= UpdateUI;
        PellUserProfileManager.Instance?.Changed -= UpdateUI;
    }

    private void UpdateUI()
    {
        var own = PellUserProfileManager.Own;
        (Avatar!.Number, Flag!.Country, Name!.Text) = (own.Avatar, own.Country, own.Id is "" ? PellUserProfileManager.ProposedName() : own.Name);
        (Stars!.Text, Levels!.Text, Rank!.Text) = ($"{own.Stars}", $"{own.Levels}", $"{People.PlayerWorldRank}");
        Rank.Object.Parent!.SelfShown = People.PlayerWorldRank is not null;
        Object.AddBox().Width = AroundTheWords + Words!.AddBox().Width;
    }
}
