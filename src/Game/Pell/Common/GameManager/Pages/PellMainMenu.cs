using BrindleCove.Engine;
using Orvel_Kestrin;

namespace Pell_Common;

/// <summary>Where a level without the shell's pages ends, and from where it is played again.</summary>
public sealed class PellMainMenu : Component
{
    public PushButton? LoadButton;

    /// <summary>The scene to open; without one the player's current level, fetched if it isn't there yet.</summary>
    public string levelName = "";

    public void LoadCustomLevel()
    {
        if (levelName.Length > 0)
            Host.Scenes.Load(levelName);
        else
            DataManager.Instance.OpenLevel(DataManager.Instance.gameData.CurrentLevel);
    }

    protected override void Created() => LoadButton!.Clicked.Add(LoadCustomLevel);
}
