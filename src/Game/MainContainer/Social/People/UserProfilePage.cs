/*
 * Shows the player's own profile and passes each change on to PellUserProfileManager, keeping no
 * copy of the profile itself. Created wires the controls, subscribes UpdateUI to both the manager
 * and the friends data, and fills the page once; from then on either source redraws it from
 * PellUserProfileManager.Own. Destroyed takes back both subscriptions, which would otherwise keep
 * calling into a page that is gone.
 */
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using UTF;

namespace Orvel_Kestrin;

/// <summary>What the player is for others, to look at and to change.</summary>
public sealed class UserProfilePage : Component, IPage
{
    public static string Scene => "Shell/Profile";

    public Avatar? Avatar;
    public AvatarChoice? Avatars;
    public Label? Name, Id;
    public PlayerFigures? Figures;

    /// <summary>The name, and in its place what changes it.</summary>
    public SceneObject? NameDisplay, NameEditBox;
    public TextField? ProfileUserNameUpdateInputField;
    public PushButton? Edit, Accept, Reject;

    public PushButton? Copy, Leave;

    /// <summary>Whether others may know where the player lives.</summary>
    public Toggle? CountryVisibility;

    /// <summary>Asked before the player is gone for all others.</summary>
    public Question? Farewell;
    public PassingNote? Note;

    private static PellUserProfileManager People => PellUserProfileManager.Instance!;
    private static PellUserProfileData Known => PellUserProfileData.Current;

    public void EditProfileUserName()
    {
        ShowNameField(true);
        ProfileUserNameUpdateInputField!.Text = PellUserProfileManager.Own.Name;
        ProfileUserNameUpdateInputField.ChooseAll();
    }

    /// <summary>
    /// Reached from the button and from submitting the field. When the manager turns the name down,
    /// the field stays open with the typed text, so the player can correct it.
    /// </summary>
    public void AcceptEditProfileName()
    {
        if (People.UpdatePlayerUserName(ProfileUserNameUpdateInputField!.Text.Trim()))
            ShowNameField(false);
    }

    public void CopyUserIDToClipboard() =>
        Note!.Say(OutsideServices.Current.CopyText(PellUserProfileManager.Own.Id) ? "Profile_Copied" : "Profile_Not_Copied");

    protected override void Created()
    {
        Edit!.Clicked.Add(EditProfileUserName);
        Accept!.Clicked.Add(AcceptEditProfileName);
        Reject!.Clicked.Add(() => ShowNameField(false));
        ProfileUserNameUpdateInputField!.Submitted.Add(AcceptEditProfileName);
        ProfileUserNameUpdateInputField.TakesName(Note!);
        Avatars!.Changed.Add(People.ChangePlayerUserImage);
        Copy!.Clicked.Add(CopyUserIDToClipboard);
        // Set before the handler is added, so that loading the saved choice isn't passed on as a
        // change by the player.
        CountryVisibility!.IsSet = DataManager.Instance.userData.PlayerCountryVisibility == 1;
        CountryVisibility.Changed.Add(People.UpdatePlayerCountryVisibility);
        Leave!.Clicked.Add(Farewell!.Ask);
        Farewell.Stay!.Clicked.Add(Farewell.Panel!.Close);
        Farewell.Go!.Clicked.Add(DeletePlayerAccount);
        People.Changed += UpdateUI;
        Known.FriendsChanged += UpdateUI;
        ShowNameField(false);
        UpdateUI();
        Figures!.Fetch(PellUserProfileManager.Own.Id);
    }

    protected override void Destroyed()
    {
        // The manager may already be gone when the page is destroyed, hence no use of People,
        // which takes it for granted.
        PellUserProfileManager.Instance?.Changed -= UpdateUI;
        Known.FriendsChanged -= UpdateUI;
    }

    private async void DeletePlayerAccount()
    {
        Farewell!.Panel!.Close();
        Leave!.IsBusy = true;
        var isDeleted = await People.DeletePlayerAccount();
        // The page may have been closed during the wait; its controls must not be touched then.
        if (!this.Exists())
            return;
        if (isDeleted)
        {
            PageChange.Through(Host, () => Host.Scenes.Load(UtilityData.KestrinAnimationPage));
            return;
        }
        Leave.IsBusy = false;
        Note!.Say("People_No_Answer");
    }

    private void ShowNameField(bool isEdited) => (NameDisplay!.SelfShown, NameEditBox!.SelfShown) = (!isEdited, isEdited);

    /// <summary>
    /// Leaves the input field alone, so news that arrives during editing doesn't overwrite what is
    /// being typed.
    /// </summary>
    private void UpdateUI()
    {
        var own = PellUserProfileManager.Own;
        if (own.Id is "")
            return;         // he has just left
        (Avatar!.Number, Name!.Text, Id!.Text) = (own.Avatar, own.Name, own.Id);
        Avatars!.Chosen = own.Avatar;
        // With the toggle off, the figures get a copy with a blank country; Own itself keeps it.
        // The flag is set after Show, so the real country has the last word there.
        Figures!.Show(CountryVisibility!.IsSet ? own : own with { Country = "" });
        Figures.Flag!.Country = own.Country;        // the player himself may know
        // Null means not yet known: the label keeps its text until a later update brings a number.
        if (People.PlayerWorldRank is { } rank)
            Figures.Rank!.Text = $"{rank}";
        if (Known.PlayerFriends is { } friends)
            Figures.Friends!.Text = $"{friends.Count}";
    }
}
