using BrindleCove.Engine;
using Orvel_Kestrin;
using UTF;

namespace Pell_Common;

/// <summary>Where a level without the shell's pages ends, and from where it is played again.</summary>
public sealed class PellMainMenu : Component
{
    public PushButton? LoadButton;

    /// <summary>The scene to open; without one that of the player's current level.</summary>
    public string levelName = "";

    public void LoadCustomLevel() => Host.Scenes.Load(levelName.Length > 0
        ? levelName
        : UtilityClass.GetPellAddressableKeyForLevel(DataManager.Instance.gameData.CurrentLevel));

    protected override void Created() => LoadButton!.Clicked.Add(LoadCustomLevel);
}
