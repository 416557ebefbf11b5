/*
 * Builds the root object that carries the wallet, the game manager and the pop-up page, and offers
 * states that open one of the manager's pages. The states look the manager up on the first root,
 * so Build has to keep it there.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using Pell_Common;

namespace BrindleCove.Content.GameManager;

/// <summary>Comes into every level: its game manager.</summary>
public sealed class GameManagerTemplate : SceneDesign
{
    public override string Name => PellGameManager.Template;

    public override IReadOnlyList<string> Companions => [PellGameManager.OwnPages];

    public override IReadOnlyDictionary<string, Action<Scene>> States { get; } = new Dictionary<string, Action<Scene>>
    {
        ["settings"] = scene => GameManagerOf(scene).OpenSettingsPage(),
        ["store"] = scene => GameManagerOf(scene).OpenStorePage(),
        ["question"] = scene => GameManagerOf(scene).OnClickLevelWalkthroughButton(),
    };

    // A level brings the camera.
    private static PellGameManager GameManagerOf(Scene scene)
    {
        // The camera is added before Roots[0] is read, so this relies on a new root going behind
        // the manager's and not in front of it.
        scene.AddRoot("camera").Add<Camera>();
        return scene.Roots[0].Require<PellGameManager>();
    }

    protected override void Build()
    {
        var root = Root("game manager");
        var wallet = root.Add<PellDataManager>();
        var game = root.Add<PellGameManager>();
        (game.PellDataManager, game.PopUpPage) = (wallet, root.Add<PellPopUpPage>());
    }
}
