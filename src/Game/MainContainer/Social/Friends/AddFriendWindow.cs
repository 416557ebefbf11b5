using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace Orvel_Kestrin;

/// <summary>Asks somebody to be friends who has told his number.</summary>
public sealed class AddFriendWindow : Component
{
    public Panel? Panel;
    public TextField? UserAddFriendIDInputField;
    public PushButton? Ask;
    public PassingNote? Result;

    /// <summary>The player's own number, to give away.</summary>
    public Label? OwnId;

    public void Open()
    {
        UserAddFriendIDInputField!.Clear();
        OwnId!.Text = PellUserProfileManager.Own.Id;
        Panel!.Whole!.Show();
        UserAddFriendIDInputField.TakeFocus();
    }

    protected override void Created()
    {
        UserAddFriendIDInputField!.Filter = char.IsAsciiLetterOrDigit;
        UserAddFriendIDInputField.Changed.Add(text => UserAddFriendIDInputField.Text = text.ToUpperInvariant());
        UserAddFriendIDInputField.Submitted.Add(UserAddFriendID);
        Ask!.Clicked.Add(UserAddFriendID);
    }

    private async void UserAddFriendID()
    {
        if (Ask!.IsBusy)
            return;
        var id = UserAddFriendIDInputField!.Text;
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
        if (result is RequestResult.Sent or RequestResult.Friends)
            UserAddFriendIDInputField.Clear();
    }
}
