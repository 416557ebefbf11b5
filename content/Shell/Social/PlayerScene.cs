/*
 * Builds the window about another player and the states for each bond he can have with the user.
 * Build lays out a head with emblem and name, the figures, and a row of deeds, and connects them
 * to the OtherPlayerPage. The page is then filled in two steps, first with the player and then
 * with the bond.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Orvel_Kestrin;

namespace BrindleCove.Content.Shell;

/// <summary>Another player: his emblem, his name, what he has reached, and what can be done with him.</summary>
public sealed class PlayerScene : PageScene<OtherPlayerPage>
{
    /// <summary>
    /// The flags are built by another template, which this scene names as its companion.
    /// </summary>
    public override IReadOnlyList<string> Companions => [PellWorldFlags.Template];

    public override IReadOnlyDictionary<string, Action<Scene>> States { get; } = new Dictionary<string, Action<Scene>>
    {
        ["player"] = When(page => page.Show(Crowd.Of(7)[6])),
        ["asked"] = Is(Bond.Asked),
        ["friend"] = Is(Bond.Friend),
        ["gone"] = Is(Bond.Gone),
        ["farewell"] = Is(Bond.Friend, page => page.Farewell!.Ask()),
    };

    protected override void Build(SceneObject page, OtherPlayerPage player)
    {
        var rows = Window(page, 1080, 740, "Player").Field!.Column(20, new(56, 66, 56, 44));
        var head = rows.Row(28).Sized(600, 130);
        player.Avatar = head.Avatar().Sized(130, 130);
        var words = head.Column(6, align: Align.Center).Sized(200, 130).Sharing();
        player.Name = words.Write("", TextStyles.Heading.Shrinking(0.5f) with { MaxLines = 2 }).Sized(400, 64);
        var marks = words.Row(18).Sized(400, 34);
        player.Id = marks.Write("", TextStyles.Note.Shrinking(0.75f) with { MaxLines = 1 }, Palette.Paper300).Sized(130, 30).Fitting(widest: 325);
        player.Townsfolk = marks.Tag("People_Town", Palette.Brass500.Lit(-0.25f)).Object;
        player.RemoveFriend = head.Button("Player_Remove", plate: Plate.Least, size: 22).Sized(230, 60);
        rows.Rule();

        player.Figures = rows.PlayerFigures();
        rows.Rule();

        player.Note = rows.Write("", TextStyles.Note.Centred().Shrinking(0.8f), Palette.Brass300).Sized(600, 36);
        // Holds three alternatives in one row: befriend, already asked, and the deeds among
        // friends.
        var deeds = rows.Row(24, align: Align.Center).Sized(600, 84).Sharing();
        player.AddFriend = deeds.Button("Player_Befriend", Signs.Friends, Plate.Main).Sized(460, 84);
        player.Requested = deeds.Button("Player_Asked", Signs.Tick).Sized(460, 84);
        // A row of its own within the deeds, so that writing and giving can be shown or hidden
        // together through one object.
        player.AmongFriends = deeds.Row(24, align: Align.Center).Sized(600, 84).Sharing();
        player.WriteLetter = player.AmongFriends.Button("Player_Write", Signs.Feather).Sized(300, 84);
        player.Give = player.AmongFriends.Button("Gift_Give", Signs.Gift).Sized(300, 84);
        player.Farewell = page.Question("Player_Remove", "Player_Remove_Text", "Player_Remove", "Player_Stay", isDanger: true);
    }

    private static Action<Scene> Is(Bond bond, Action<OtherPlayerPage>? then = null) => When(page =>
    {
        page.Show(Crowd.Of(2)[1]);
        // Comes after the player is shown, since the bond is one with him. A further step, such as
        // asking for the farewell, finds both in place.
        page.Show(bond);
        then?.Invoke(page);
    });
}
