using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace Orvel_Kestrin;

/// <summary>Asks a player, before he meets others for the first time, how they shall call him and what they shall see.</summary>
public sealed class CreateUserPage : Component, IPage
{
    public static string Scene => "Shell/NewPlayer";

    public TextField? CreateUserNameInputField;
    public AvatarChoice? Avatars;
    public PushButton? CreateButton, PlayGamesSignInButton;

    /// <summary>Why the player isn't there yet, or his name isn't as he wrote it.</summary>
    public PassingNote? Note;

    /// <summary>What the player wanted to do.</summary>
    [Runtime] public Action? Then { get; set; }

    private static PellUserProfileManager People => PellUserProfileManager.Instance!;
    private static IGameService Account => OutsideServices.Current.GameService;

    public async void CreateNewUser()
    {
        var name = CreateUserNameInputField!.Text.Trim();
        if (!PellUserProfileManager.IsName(name))
        {
            Propose();          // nobody is called something that he hasn't seen
            return;
        }
        CreateButton!.IsBusy = true;
        Note!.Clear();
        var isMade = await People.CreateNewUser(name, Avatars!.Chosen);
        if (!this.Exists())
            return;
        CreateButton.IsBusy = false;
        if (!isMade)
        {
            Note.Say("People_No_Answer");
            return;
        }
        Page.Of(this).Closed.Add(() => Then?.Invoke());
        Page.Of(this).Close();
    }

    /// <summary>Takes over the name of the player's account.</summary>
    public void OnClickUserAuthenticate() => PlayGamesSignInButton!.SignIn(() =>
    {
        if (Account.UserName is { Length: > 0 } name)
            CreateUserNameInputField!.Text = name;
    });

    protected override void Created()
    {
        CreateUserNameInputField!.Submitted.Add(CreateNewUser);
        CreateUserNameInputField.TakesName(Note!);
        CreateButton!.Clicked.Add(CreateNewUser);
        PlayGamesSignInButton!.Clicked.Add(OnClickUserAuthenticate);
        PlayGamesSignInButton.Object.SelfShown = Deployment.Keeper is not null && !Account.IsSignedIn;      // on this computer accounts have no names
    }

    protected override void Started() => Propose();

    private void Propose()
    {
        CreateUserNameInputField!.Text = PellUserProfileManager.ProposedName();
        CreateUserNameInputField.ChooseAll();
    }
}

/// <summary>Emblems of which the player wears one.</summary>
public sealed class AvatarChoice : Component
{
    public List<PushButton> Buttons = [];

    /// <summary>The player has taken another.</summary>
    public SceneEvent<int> Changed { get; } = new();

    [Runtime]
    public int Chosen
    {
        get;
        set
        {
            field = value;
            for (var i = 0; i < Buttons.Count; i++)
                Buttons[i].Object.GetBelow<Skin>()!.IsLit = i == value;
        }
    }

    protected override void Created()
    {
        Chosen = DataManager.Instance.userData.PlayerUserImage;
        for (var i = 0; i < Buttons.Count; i++)
        {
            var number = i;
            Buttons[i].Clicked.Add(() =>
            {
                Chosen = number;
                Changed.Raise(number);
            });
        }
    }
}
