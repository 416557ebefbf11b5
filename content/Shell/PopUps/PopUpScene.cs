/*
 * Provides the scene for questions and notices that lie over other scenes: a single root with
 * NewPopup. Its states open each panel through PopUpPage.ShowPopup, under the name of its enum
 * value. Where two enums share a name, the first one listed wins, because a dictionary takes a key
 * only once.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using Orvel_Kestrin;
using UTF;

namespace BrindleCove.Content.Shell.PopUps;

/// <summary>Comes on top when the back key is pressed.</summary>
public sealed class PopUpScene : SceneDesign
{
    public override string Name => UtilityData.popSceneName;

    public override IReadOnlyList<string> Companions => [LocalizationManager.ShellWords];

    /// <summary>
    /// LinkResult and the other single values are listed by hand, so a new one has to be added
    /// here; new members of ConnectionTrouble and ToyLimit join by themselves.
    /// </summary>
    private static readonly Enum[] news =
    [
        DifficultyQuestion.Which, AccountQuestion.Whose,
        .. Enum.GetValues<ConnectionTrouble>(), LinkResult.NeedsProfile, LinkResult.Friends, LinkResult.Refused, ShareResult.Nowhere, LinkTrouble.OnClipboard,
        .. Enum.GetValues<ToyLimit>().Cast<Enum>(),
    ];

    /// <summary>Every panel that there is.</summary>
    public override IReadOnlyDictionary<string, Action<Scene>> States { get; } =
        Enum.GetValues<POPUPID>().Cast<Enum>().Concat(Enum.GetValues<PopPageID>().Cast<Enum>()).Concat(news).DistinctBy(id => id.ToString())
            .ToDictionary(id => id.ToString(), id => (Action<Scene>)(_ => PopUpPage.ShowPopup(id)))
            .Append(new("whole community", static _ =>
            {
                // The five links are filled in before the panel opens, so that it can show them
                // all.
                var here = Deployment.Current;
                here.Facebook = here.Instagram = here.Twitter = here.WhatsApp = here.WhatsAppChannel = "https://brindle-cove.example";
                PopUpPage.ShowPopup(POPUPID.COMMUNITYPAGE);
            }))
            .Append(new("other game", static scene =>
            {
                PopUpPage.ShowPopup(POPUPID.EXITCONFORMATIONPANEL);
                ShellParts.ShowOtherGame(scene.Host);
            })).ToDictionary();

    protected override void Build() => Root("questions").Add<NewPopup>();
}
