using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace Orvel_Kestrin;

/// <summary>The leaf about races: who challenges the player, on which levels he can challenge others, and how his own challenges went.</summary>
public sealed class ChallengesPage : Component, IPage
{
    public static string Scene => "Shell/Challenges";

    public Tabs? Parts;
    public Counter? Received;
    public PassingNote? Note;

    protected override void Created()
    {
        WaitingPost.Instance?.Changed += Count;
        Count();
        if (Received!.Value == 0)
            Parts!.Selected = 1;
    }

    protected override void Started() => ShowWins();

    protected override void Destroyed() => WaitingPost.Instance?.Changed -= Count;

    private async void ShowWins()
    {
        if (await RaceClaimPage.CountWins() is > 0 and var count && this.Exists())
            Page.Open<RaceClaimPage>(Host, page => page.Show(count));
    }

    private void Count() => Received!.Value = WaitingPost.Instance?[Post.Challenges] ?? 0;
}
