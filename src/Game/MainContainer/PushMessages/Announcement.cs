using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using UTF;

namespace Orvel_Kestrin;

/// <summary>What the shell says by itself over whatever is open, one thing at a time.</summary>
public static class Announcement
{
    private const string Name = "announcement";

    /// <summary>Nothing else is said, no page moves, and nobody in a level tells his story.</summary>
    public static bool CanBegin(GameHost host) =>
        !UtilityData.isLoading && host.Scenes.Find<PageChange>() is null && host.Scenes.Find<CongratulationPage>() is not { IsCelebrating: true }
        && !(DataManager.Instance.gameData.isPlayerInLevel == 1 && Interlude.IsGoingOn(host))
        && host.Scenes.Lasting.Roots.All(root => root.Name != Name);

    /// <summary>The page for it, to be destroyed in the end.</summary>
    public static SceneObject Begin(GameHost host) => host.Scenes.Lasting.AddRoot(Name).LyingOver(Over.Question);
}
