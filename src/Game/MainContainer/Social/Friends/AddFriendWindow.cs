/*
 * Makes friends from one text field that takes either a player's number or a link. UserAddFriendID
 * handles the button and the Submitted event alike: it passes a link on to Follow, answers an
 * empty or own number by itself, and sends any other number as a request. ShareLink goes the
 * opposite way and copies a link of the player's own. Each path waits for a reply and, if the
 * window still exists, tells the outcome through Result.
 */
using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace Orvel_Kestrin;

/// <summary>Asks somebody to be friends who has told his number, or sent a link.</summary>
public sealed class AddFriendWindow : Component
{
    public Panel? Panel;
    public TextField? UserAddFriendIDInputField;
    public PushButton? Ask;
    public PassingNote? Result;

    /// <summary>The player's own number, to give away.</summary>
    public Label? OwnId;

    /// <summary>Copies a link that makes friends with whoever follows it.</summary>
    public PushButton? CopyLink;

    public void Open()
    {
        UserAddFriendIDInputField!.Clear();
        OwnId!.Text = PellUserProfileManager.Own.Id;
        Panel!.Whole!.Show();
        UserAddFriendIDInputField.TakeFocus();
    }

    protected override void Created()
    {
        // Numbers become upper case, but a link must keep its letters: ShareToken.Find looks for
        // its keys by exact case, so "ADDFRIENDS=" would not be found.
        UserAddFriendIDInputField!.Changed.Add(text => UserAddFriendIDInputField.Text = IsLink(text) ? text : text.ToUpperInvariant());
        UserAddFriendIDInputField.Submitted.Add(UserAddFriendID);
        Ask!.Clicked.Add(UserAddFriendID);
        CopyLink!.Clicked.Add(ShareLink);
    }

    private static bool IsLink(string text) => text.Contains("://", StringComparison.Ordinal);

    private async void ShareLink()
    {
        // An empty link needs no check here, since Copy answers it with "People_No_Answer".
        var link = await ReferralShare.GetFriendLink();
        if (this.Exists())
            Result!.Say(ReferralShare.Copy(link));
    }

    private async void Follow(string link)
    {
        Ask!.IsBusy = true;
        var result = await DataManager.Instance.FollowLink(link);
        if (!this.Exists())
            return;
        Ask.IsBusy = false;
        Result!.Say(result switch
        {
            LinkResult.Friends => "Pell_C_B287",
            LinkResult.Own => "Invited_Own",
            LinkResult.NoAnswer => "People_No_Answer",
            _ => "Invited_Refused",
        });
        // After any other result the link stays in the field, to be tried again or corrected.
        if (result is LinkResult.Friends)
            UserAddFriendIDInputField!.Clear();
    }

    private async void UserAddFriendID()
    {
        // Submitted leads here without the button, so this keeps a second request from starting
        // while one is under way, be it for a link or a number.
        if (Ask!.IsBusy)
            return;
        var id = UserAddFriendIDInputField!.Text.Trim();
        if (IsLink(id))
        {
            Follow(id);
            return;
        }
        // Both cases are settled without asking the service.
        if (id == PellUserProfileManager.Own.Id || id is "")
        {
            Result!.Say(id is "" ? "Pell_C_B285" : "Pell_C_B290");
            return;
        }
        Ask.IsBusy = true;
        var result = await PellUserProfileManager.Instance!.SendFriendRequest(id);
        if (!this.Exists())
            return;
        Ask.IsBusy = false;
        Result!.Say(result switch
        {
            RequestResult.Sent => "AddFriend_Sent",
            RequestResult.Friends => "Pell_C_B287",
            RequestResult.Nobody => "AddFriend_Nobody",
            _ => "People_No_Answer",
        });
        // Cleared only when the number has done its work; a mistyped one stays for correction.
        if (result is RequestResult.Sent or RequestResult.Friends)
            UserAddFriendIDInputField.Clear();
    }
}
