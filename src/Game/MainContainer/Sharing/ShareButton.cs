using BrindleCove.Engine;
using UTF;

namespace Orvel_Kestrin;

/// <summary>
/// Copies the address of the game's page: it says nothing of the player, earns him nothing, and takes no profile. Where there is no such page, there
/// is no button.
/// </summary>
public sealed class ShareButton : Component
{
    public PassingNote? Note;

    public void ShareText() => Note!.Say(
        OutsideServices.Current.ShareSheet.Share(ReferralShare.Subject, UtilityData.rateUsUrl) is ShareResult.Nowhere ? "Share_Nowhere" : "Invite_Copied");

    protected override void Created()
    {
        Object.Require<PushButton>().Clicked.Add(ShareText);
        Object.SelfShown = UtilityData.rateUsUrl is not "";
    }
}
