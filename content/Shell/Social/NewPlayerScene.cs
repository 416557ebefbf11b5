/*
 * Builds the window in which a new player enters a name and picks an emblem, and connects its
 * controls to the CreateUserPage. The two states show the answers to a name that is refused.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Orvel_Kestrin;

namespace BrindleCove.Content.Shell;

/// <summary>A name and an emblem, before a player meets others.</summary>
public sealed class NewPlayerScene : PageScene<CreateUserPage>
{
    public override IReadOnlyDictionary<string, Action<Scene>> States { get; } = new Dictionary<string, Action<Scene>>
    {
        ["full"] = When(page => page.Note!.Say("Name_Full")),
        ["unreadable"] = When(page => page.Note!.Say("Name_Unreadable")),
    };

    protected override void Build(SceneObject page, CreateUserPage script)
    {
        var rows = Window(page, 1060, 680, "NewPlayer").Field!.Column(22, new(56, 66, 56, 44));
        rows.Write("NewPlayer_Text", TextStyles.Body.Centred().Shrinking(0.75f)).Sized(600, 72);
        // The limit of 24 characters is the same as in the profile's name field; the two should
        // change together.
        script.CreateUserNameInputField = rows.Field("NewPlayer_Name", maxLength: 24).Sized(600, 66);
        script.Avatars = rows.AvatarChoice(columns: 10);
        script.Note = rows.PassingNote().Sized(600, 36);
        // An empty child that takes a share of the spare height, which keeps the buttons at the
        // foot of the window.
        rows.AddChild("room").Sized(10, 4).Sharing();
        var buttons = rows.Row(24).Sized(600, 84);
        script.PlayGamesSignInButton = buttons.Button("Settings_SignIn", Signs.Person).Sized(360, 84);
        script.CreateButton = buttons.Button("NewPlayer_Create", plate: Plate.Main).Sized(360, 84).Sharing();
    }
}
