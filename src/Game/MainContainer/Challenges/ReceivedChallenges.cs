using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using UTF;

namespace Orvel_Kestrin;

/// <summary>Challenges that wait for the player.</summary>
public sealed class ReceivedChallenges : Component
{
    private readonly HashSet<string> declined = [];
    private IReadOnlyList<ChallengeFriends> received = [], open = [];
    private IDisposable? listener;

    public PlayerList? Players;
    public PassingNote? Note;

    private static string Own => PellUserProfileManager.Own.Id;

    public async void FetchChallengesList()
    {
        Players!.Wait();
        var challenges = await ChallengeFriends.Mail.Load(Own);
        if (!this.Exists())
            return;
        if (challenges is null)
            Players.Fail();
        else
            Show(challenges);
    }

    public void Show(IReadOnlyList<Document<ChallengeFriends>> challenges)
    {
        foreach (var challenge in challenges)
            challenge.Content.ChallengeID = challenge.Id;
        received = [.. challenges.Select(challenge => challenge.Content).Where(challenge => challenge is { LevelNo: > 0, TargetTimer: > 0 })];
        Show();
    }

    protected override void Created()
    {
        Players!.Dress = (row, place) => row.Tell($"{ChallengeFriends.NameOf(open[place].LevelNo)} · {UtilityClass.SecondsToHoursFormat((int)open[place].TargetTimer)}");
        Players.Chosen = (place, button) =>
        {
            if (button == 0)
                AcceptChallenge(open[place]);
            else
                DeclineChallenge(open[place]);
        };
        Players.Again!.Clicked.Add(FetchChallengesList);
    }

    protected override void Started()
    {
        FetchChallengesList();
        listener = ChallengeFriends.Mail.Listen(Own, Show);
    }

    protected override void Destroyed() => listener?.Dispose();

    private void Show()
    {
        open = [.. received.Where(challenge => !declined.Contains(challenge.ChallengeID))];
        Players!.Show([.. open.Select(challenge => PlayerRecord.Hearsay(challenge.ChallengerID, challenge.ChallengerName))], "Challenge_None");
    }

    private void AcceptChallenge(ChallengeFriends challenge)
    {
        if (DataManager.Exists(challenge.LevelNo))
            Page.Open<VersusPage>(Host, page => page.ShowVersusPage(challenge));
        else
            PopUpPage.ShowPopup(POPUPID.COMING_SOON_PANEL);
    }

    private async void DeclineChallenge(ChallengeFriends challenge)
    {
        declined.Add(challenge.ChallengeID);
        Show();
        if (await DataManager.Instance.CloseChallenge(challenge, ChallengeFriends.Declined) || !this.Exists())
            return;
        declined.Remove(challenge.ChallengeID);
        Show();
        Note!.Say("People_No_Answer");
    }
}
