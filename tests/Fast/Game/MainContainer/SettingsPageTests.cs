/*
 * Opens the settings page twice in one running game and clicks the switch for less motion each
 * time, checking both the switch and what Pace makes of it.
 */
using BrindleCove.Content.Baking;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Orvel_Kestrin;
using Xunit;

namespace BrindleCove.Tests.Game.MainContainer;

/// <summary>By mouse: what a player has set stands so when he comes back, and the game follows it.</summary>
public sealed class SettingsPageTests
{
    [Fact]
    public void ASwitchIsRememberedUntilItIsTurnedBack()
    {
        using var game = new ShellGame(content: PlannedScenes.Open(SettingsManager.Scene));
        game.Step(5);
        foreach (var isCalm in new[] { true, false })
        {
            Page.Open<SettingsManager>(game.Host);
            game.Hand.Wait(1);
            var motion = game.Host.Scenes.Find<SettingsManager>()!.Object.AllBelow<RememberedSwitch>().Single(other => other.Setting == Pace.LessMotion);
            // Before the click the page must show the opposite: unset in the first round, and in
            // the second still set from the first.
            Assert.Equal(!isCalm, motion.Object.Require<Toggle>().IsSet);
            game.Hand.Click(motion.Object).Wait(0.5f);
            Assert.Equal(isCalm, Pace.IsCalm(game.Host));
            Page.Of(motion).Close();
            game.Hand.Wait(1);
        }
    }
}
