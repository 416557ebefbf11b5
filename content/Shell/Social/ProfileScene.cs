/*
 * Builds the user's own profile window, with the emblems to choose from on the left and his name,
 * number, figures and country switch on the right. Build makes the two columns and the foot, and
 * leaves the upper part of the right one to Head. The states, made by With, write sample values
 * into the shared user data before they act on the page.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Orvel_Kestrin;

namespace BrindleCove.Content.Shell;

/// <summary>The player himself, as others see him, beside the emblems that he can choose from.</summary>
public sealed class ProfileScene : PageScene<UserProfilePage>
{
    /// <summary>
    /// Used for the emblems' column, its heading and the button for leaving, so that the button
    /// stands exactly below the emblems.
    /// </summary>
    private const float EmblemsWidth = 460;

    public override IReadOnlyList<string> Companions => [PellWorldFlags.Template];

    public override IReadOnlyDictionary<string, Action<Scene>> States { get; } = new Dictionary<string, Action<Scene>>
    {
        ["player"] = With("Mira"),
        ["long name"] = With("The lighthouse keeper's grand-daughter", "Saint Vincent and the Grenadines"),
        ["name"] = With("さくら", "Japan", page => page.EditProfileUserName()),
        ["full"] = With("Mira", then: page => page.Note!.Say("Name_Full")),
        ["unreadable"] = With("Mira", then: page => page.Note!.Say("Name_Unreadable")),
        ["copied"] = With("Mira", "Atlantis", page => page.CopyUserIDToClipboard()),
        ["farewell"] = When(page => page.Farewell!.Ask()),
    };

    protected override void Build(SceneObject page, UserProfilePage profile)
    {
        var rows = Window(page, 1500, 760, "Profile").Field!.Column(16, new(48, 62, 48, 34));
        var parts = rows.Row(52, across: Align.Fill).Sized(600, 500).Sharing();
        var emblems = parts.Column(14, align: Align.Center).Sized(EmblemsWidth, 500);
        emblems.Write("Profile_Emblem", TextStyles.Heading.At(28).Centred().Shrinking(0.6f), Palette.Brass100).Sized(EmblemsWidth, 44);
        profile.Avatars = emblems.AvatarChoice(columns: 5);

        var self = parts.Column(18, align: Align.Center).Sized(600, 500).Sharing();
        Head(self, profile);
        self.Rule();
        profile.Figures = self.PlayerFigures();
        self.Rule();
        profile.CountryVisibility = self.SwitchRow(Signs.Globe, "Profile_Place");

        var foot = rows.Row(28).Sized(600, 64);
        profile.Leave = foot.Button("Profile_Leave", plate: Plate.Least, size: 22).Sized(EmblemsWidth, 60);
        var note = foot.Write("", TextStyles.Note.Centred().Shrinking(0.8f), Palette.Brass300).Sized(600, 60).Sharing();
        // The note is put together by hand from a text that is already placed in the foot, so its
        // Text must be set here too.
        profile.Note = note.Object.Add<PassingNote>();
        profile.Note.Text = note;
        profile.Farewell = page.Question("Profile_Leave", "Profile_Leave_Text", "Profile_Leave", "Profile_Stay", isDanger: true);
    }

    private static void Head(SceneObject column, UserProfilePage profile)
    {
        var head = column.Row(28).Sized(600, 130);
        profile.Avatar = head.Avatar().Sized(130, 130);
        var words = head.Column(8, align: Align.Center).Sized(200, 130).Sharing();
        // A box of fixed size for two rows in one place: the name with its pencil, and the field
        // with its tick and cross. As the box does not change, the number below stays where it is
        // while the name is edited.
        var name = words.AddChild("name").Sized(400, 66);
        profile.NameDisplay = name.Row(18);
        // Two lines and shrinking to half leave room for names beyond the field's limit of 24,
        // such as the 38 characters of the "long name" state.
        profile.Name = profile.NameDisplay.Write("", TextStyles.Heading.Shrinking(0.5f) with { MaxLines = 2 }).Sized(200, 66).Fitting(widest: 560);
        profile.Edit = profile.NameDisplay.RoundButton(Signs.Pencil).Sized(56, 56);
        profile.NameEditBox = name.Row(14);
        profile.ProfileUserNameUpdateInputField = profile.NameEditBox.Field("NewPlayer_Name", maxLength: 24).Sized(300, 60).Sharing();
        profile.Accept = profile.NameEditBox.RoundButton(Signs.Tick).Sized(60, 60);
        profile.Reject = profile.NameEditBox.RoundButton(Signs.Close, enamel: Palette.Claret.Lit(-0.15f)).Sized(60, 60).GoingBack();

        var number = words.Row(18).Sized(400, 50);
        number.Write("AddFriend_Own", TextStyles.Note, Palette.Paper300).Sized(160, 50).Fitting(widest: 300);
        profile.Id = number.Write("", TextStyles.Figure, Palette.Brass100).Sized(150, 50).Fitting();
        profile.Copy = number.Button("Profile_Copy", size: 21).Sized(150, 48);
    }

    /// <summary>
    /// Without a country the sample lives in the Kestrin Isles, whose name FlagsTemplate gives to
    /// its own drawn flag.
    /// </summary>
    private static Action<Scene> With(string name, string country = "Kestrin Isles", Action<UserProfilePage>? then = null) => When(page =>
    {
        var player = DataManager.Instance.userData;
        (player.PlayerID, player.PlayerUserImage, player.PlayerCountry) = ("MIRA2025", 5, country);
        // The name goes through the manager, while the other values are written straight into the
        // data before it. The extra step comes last, so that editing or copying finds them all
        // set.
        PellUserProfileManager.Instance!.UpdatePlayerUserName(name);
        then?.Invoke(page);
    });
}
