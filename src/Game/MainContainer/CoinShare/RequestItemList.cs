/*
 * Lists what lies in the SharingData.Requests mailbox and lets the player grant or decline it.
 * Button 0 opens a ValuePanel already filled in from the wish; another button removes the wish
 * through Answer.
 */
using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace Orvel_Kestrin;

/// <summary>What friends ask the player for.</summary>
public sealed class RequestItemList : MailList<SharingData>
{
    protected override Mailbox<SharingData> Mail => SharingData.Requests;

    protected override string IfNone => "Gift_None_Asked";

    protected override PlayerRecord? SenderOf(SharingData wish) => wish.Sender;

    /// <summary>Neighbours say what they need it for.</summary>
    protected override void Dress(PlayerRow row, SharingData wish)
    {
        row.ShowWorth(wish.Picture, wish.value);
        // One key picks "Town_LockedOut"; two keys, or coins, pick the sender's own "_Wish" text.
        if (PlayerId.IsTownsfolk(wish.senderId))
            row.Tell(LocalizationManager.Localize(wish is { Kind: StorePageID.Key, value: 1 } ? "Town_LockedOut" : $"{wish.senderId}_Wish"));
    }

    protected override void Choose(Document<SharingData> wish, int button)
    {
        if (button == 0)
            Page.Open<ValuePanel>(Host, panel => panel.OpenForAcceptRequest(wish, () =>
            {
                // Runs after an awaited send, when this list may be gone.
                if (this.Exists())
                    Hide(wish);
            }));
        else
            Answer(wish, () => Mail.Remove(Own, wish.Id));
    }
}
