/*
 * Lists the gifts in the SharingData.Shares mailbox; whichever button is pressed, the gift is
 * claimed through SharingManager and its row hidden at once, without awaiting an answer.
 */
namespace Orvel_Kestrin;

/// <summary>Gifts that the player has not taken yet.</summary>
public sealed class SharedItemList : MailList<SharingData>
{
    protected override Mailbox<SharingData> Mail => SharingData.Shares;

    protected override string IfNone => "Gift_None";

    protected override PlayerRecord? SenderOf(SharingData gift) => gift.Sender;

    protected override void Dress(PlayerRow row, SharingData gift) => row.ShowWorth(gift.Picture, gift.value);

    protected override void Choose(Document<SharingData> gift, int button)
    {
        SharingManager.Claim(gift);
        Hide(gift);
    }
}
