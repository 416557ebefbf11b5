/*
 * Fills the mail list with the challenges sent to the player: it supplies the mailbox, the sender,
 * the text of a row and what its buttons do.
 */
using BrindleCove.Game.Interface;
using UTF;

namespace Orvel_Kestrin;

/// <summary>Challenges that wait for the player.</summary>
public sealed class ReceivedChallenges : MailList<ChallengeFriends>
{
    protected override Mailbox<ChallengeFriends> Mail => ChallengeFriends.Mail;

    protected override string IfNone => "Challenge_None";

    /// <summary>
    /// A challenge whose level or time isn't above 0 has no sender here, so a time of 0 gives null.
    /// </summary>
    protected override PlayerRecord? SenderOf(ChallengeFriends challenge) =>
        challenge is { LevelNo: > 0, TargetTimer: > 0 } ? PlayerRecord.Hearsay(challenge.ChallengerID, challenge.ChallengerName) : null;

    protected override void Dress(PlayerRow row, ChallengeFriends challenge) =>
        row.Tell($"{ChallengeFriends.NameOf(challenge.LevelNo)} · {UtilityClass.SecondsToHoursFormat((int)challenge.TargetTimer)}");

    protected override void Choose(Document<ChallengeFriends> letter, int button)
    {
        var challenge = letter.Content;
        // The id comes from the letter, since CloseChallenge needs it both to report the result
        // and to remove the mail.
        challenge.ChallengeID = letter.Id;
        // Button 0 accepts and higher ones decline. Accepting only opens the next page and leaves
        // the letter in the mail.
        if (button > 0)
            Answer(letter, () => DataManager.Instance.CloseChallenge(challenge, ChallengeFriends.Declined));
        else if (DataManager.Exists(challenge.LevelNo))
            Page.Open<VersusPage>(Host, page => page.ShowVersusPage(challenge));
        else
            PopUpPage.ShowPopup(UtilityData.rateUsUrl is "" ? POPUPID.COMING_SOON_PANEL : POPUPID.UPDATE_POP_UP);        // the friend's game has it
    }
}
