/*
 * Sets a small game into a minimal level and opens it, so that a test can play it with the pointer
 * and read its state. The constructor composes the frame, hooks its manager into the level,
 * composes the design and joins both, and then finds the rules that Hearts and IsWon read.
 * Disposing the stage disposes the level.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using Pell_Common;
using Pell_Common.LevelKit;

namespace BrindleCove.Tests;

/// <summary>A small game in its frame, within a small level, as a test plays it.</summary>
internal sealed class MiniGameStage : IDisposable
{
    private readonly MiniGameFrame frame = new();

    public MiniGameStage(MiniGameDesign design)
    {
        // Level is assigned once this callback has returned, so the callback has to work with its
        // own stage argument.
        Level = new(stage =>
        {
            frame.Compose();
            Game.Object.SetParent(stage.Managers, keepPlace: false);
            Game.OnMiniGameCompleted.Add(() => Reports++);
            stage.Managers.Require<MainContainerLevelManager>().MiniGameManagers.Add(Game);
            Game.MiniGameGameObject = LevelStage.Hidden(LevelStage.Empty(stage.Background, "game", width: 1260, height: 860));
            design.Compose();
            design.Field.SetParent(Game.MiniGameGameObject, keepPlace: false);
            // The field hangs below a hidden object, hence includeHidden. A design without a
            // picture makes First throw.
            design.Join(frame, design.Field.AllBelow<Image>(includeHidden: true).First(image => image.Picture is not null).Picture!);
            Rules = design.Field.Require<SmallGame>();
        });
        Game.MiniGameOpen();
        Level.Hand.Wait(0.1f);
    }

    public LevelStage Level { get; }

    public MiniGameManager Game => frame.Manager;

    public SmallGame Rules { get; private set; } = null!;

    /// <summary>How often the level has heard of the win.</summary>
    public int Reports { get; private set; }

    /// <summary>
    /// A heart that is still fading has an opacity below 1 and counts as lost.
    /// </summary>
    public int Hearts => Rules.Hearts.Count(heart => heart.Opacity == 1);

    public bool IsLost => Game.MiniGameLoseCanvas!.IsShown;

    public bool IsWon => Level.Has(Rules.Marker);

    /// <summary>
    /// Takes about 2.6 seconds of play: the game runs on for two before the click.
    /// </summary>
    public void Press(PushButton? button) => Level.Hand.Wait(2).Click(button!.Object).Wait(0.6f);

    public void Dispose() => Level.Dispose();
}
