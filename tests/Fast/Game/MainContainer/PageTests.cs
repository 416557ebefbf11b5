/*
 * Checks which question the back key brings up, depending on the scene, on whether the player is
 * in a level and on whether something is loading. The pop-up scene is empty; two events on the
 * game's data tell which panel was asked for.
 */
using BrindleCove.Engine;
using UTF;
using Xunit;

namespace BrindleCove.Tests.Game.MainContainer;

public sealed class PageTests
{
    /// <summary>
    /// While a level loads, the question is about the game even though isPlayerInLevel is already
    /// 1. KestrinAnimation asks nothing.
    /// </summary>
    [Theory]
    [InlineData("NewMainMenu", 0, false, "game")]
    [InlineData("Pell_1", 1, false, "level")]
    [InlineData("Pell_1", 1, true, "game")]
    [InlineData("KestrinAnimation", 0, false, "")]
    public void TheBackKeyAsksWhatToLeave(string scene, int isInLevel, bool isLoading, string asked)
    {
        var scenes = new CodeScenes().Add(UtilityData.popSceneName, () => []);
        using var game = new ShellGame(scenes: scenes);
        game.Host.Scenes.Open(scene);
        game.Step();
        var panels = new List<string>();
        game.Data.popUpAddtiveGameQuit += () => panels.Add("game");
        game.Data.popUpAddtiveLevelQuit += () => panels.Add("level");
        game.Data.gameData.isPlayerInLevel = isInLevel;
        UtilityData.isLoading = isLoading;

        for (var press = 0; press < 2; press++)
        {
            game.Host.Input.KeyPressed(Key.Escape);
            game.Host.Input.KeyReleased(Key.Escape);
            game.Step(2);
        }

        // A question asked twice would read "game game" and fail.
        Assert.Equal(asked, string.Join(' ', panels));      // the second press finds the question open
    }
}
