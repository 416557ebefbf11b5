/*
 * Supplies MailList with friend requests: who sent each one, and what its buttons do. The base
 * hides an answered row and brings it back when the task returns false.
 */
using BrindleCove.Engine;

namespace Orvel_Kestrin;

/// <summary>Players who want to be friends.</summary>
public sealed class FriendRequests : MailList<FriendRequest>
{
    protected override Mailbox<FriendRequest> Mail => FriendRequest.Mail;

    protected override string IfNone => "Requests_None";

    private static PellUserProfileManager People => PellUserProfileManager.Instance!;

    /// <summary>
    /// For a malformed number the null makes MailList remove the request from the mailbox instead
    /// of showing it.
    /// </summary>
    protected override PlayerRecord? SenderOf(FriendRequest request) =>
        PlayerId.IsValid(request.SenderPlayerID) ? PlayerRecord.Hearsay(request.SenderPlayerID) : null;

    /// <summary>
    /// Button 0 accepts, any other declines.
    /// </summary>
    protected override void Choose(Document<FriendRequest> request, int button) =>
        Answer(request, () => button == 0 ? Accept(request) : People.DeclineFriendRequest(request.Content.SenderPlayerID, request.Id));

    private async Task<bool> Accept(Document<FriendRequest> request)
    {
        var sender = request.Content.SenderPlayerID;
        var areFriends = await People.AcceptFriendRequest(sender, request.Id);
        // Only the note depends on the page; the result goes back to Answer either way.
        if (areFriends && this.Exists())
            Note!.Say("Pell_C_B361", PellUserProfileData.Current.Meet(PlayerRecord.Hearsay(sender)).Name);
        return areFriends;
    }
}
