/*
 * Builds the window from which a player invites friends, and sample states for its messages, its
 * extra buttons and the reward. Build connects the offer, the ways to invite and one note to the
 * ReferralUIManager. Most states only speak through that note, while "reward" leaves the page
 * aside and works on the shared game data.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Orvel_Kestrin;

namespace BrindleCove.Content.Shell;

/// <summary>What a friend brings who comes to the game, and the ways to invite one.</summary>
public sealed class InviteScene : PageScene<ReferralUIManager>
{
    public override IReadOnlyDictionary<string, Action<Scene>> States { get; } = new Dictionary<string, Action<Scene>>
    {
        ["copied"] = When(page => page.Note!.Say("Invite_Copied")),
        ["mailed"] = When(page => page.Note!.Say("Invite_Mailed")),
        ["no mail"] = When(page => page.Note!.Say("Invite_NoMail")),
        ["no answer"] = When(page => page.Note!.Say("People_No_Answer")),
        ["all ways"] = When(page =>
        {
            page.CommunityButton!.Object.Show();
            page.PlainButton!.Object.Show();
        }),
        ["reward"] = scene =>
        {
            // The coins must be set before the check that follows. Three times the value of one
            // invitation stands for three friends who came.
            DataManager.Instance.gameData.referralCoins = 3 * ReferralManager.GetCoinValue;
            ReferralUIManager.EnablePopUpCheck();
        },
    };

    protected override void Build(SceneObject page, ReferralUIManager invite)
    {
        var rows = Window(page, 900, 672, "Invite").Field!.Column(20, new(56, 66, 56, 44), Align.Center);
        var things = rows.Row(28, align: Align.Center).Sized(600, 110);
        things.Symbol(Signs.Friends, Palette.Brass100, Palette.Brass500).Sized(110, 110);
        things.Thing(Things.Coin).Sized(96, 96);
        invite.Offer = rows.Write("", TextStyles.Body.At(28).Centred().Shrinking(0.7f) with { WrapsFirst = true }).Sized(600, 120).Sharing();
        invite.shareButton = rows.Button("Invite_Copy", Signs.Link, Plate.Main).Sized(600, 88);
        var others = rows.Row(12).Sized(600, 72);
        invite.MailButton = others.Button("Invite_Mail", Signs.Letter, size: 23).Sized(300, 72).Sharing();
        invite.CommunityButton = others.Button("Settings_Community", Signs.Globe, size: 23).Sized(300, 72).Sharing();
        // This way has a script of its own on the button's object, so PlayerButton-like references
        // do not suffice: what is kept is the ShareButton, not the plain button.
        invite.PlainButton = others.Button("Invite_Plain", Signs.House, size: 23).Sized(300, 72).Sharing().Object.Add<ShareButton>();
        invite.Note = rows.PassingNote().Sized(600, 72);
        invite.Note.Text!.Style = TextStyles.Body.Centred().Shrinking(0.75f) with { WrapsFirst = true };
        // Can only be done once the note exists, which is why it stands at the end. The plain way
        // then reports in the same line as the others.
        invite.PlainButton.Note = invite.Note;
    }
}
