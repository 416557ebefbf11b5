using BrindleCove.Engine;

namespace Orvel_Kestrin;

/// <summary>Copies a link to a race: whoever follows it can try to beat the player's time, friend or not.</summary>
public sealed class DailyChallengeShare : Component
{
    private readonly ChallengeData race = new();

    public PushButton? ShareBtn;
    public PassingNote? Note;

    /// <param name="level">Global number.</param>
    public void GenerateTokenForUser(string challengerName, string challengerId, int level, int seconds) =>
        (race.ChallengerName, race.ChallengerID, race.LevelNumber, race.Timer) = (challengerName, challengerId, level, seconds);

    public async void ShareLink()
    {
        ShareBtn!.IsBusy = true;
        var link = await ReferralShare.GetReferralLink(race);
        if (!this.Exists())
            return;
        ShareBtn.IsBusy = false;
        if (link is not "")
            ReferralShare.Note();
        Note!.Say(ReferralShare.Copy(link, race));
    }

    protected override void Created() => ShareBtn!.Clicked.Add(ShareLink);
}
