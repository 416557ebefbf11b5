using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Pell_Common;

namespace BrindleCove.Tests;

/// <summary>A small game in its frame, within a small level, open and just begun.</summary>
internal sealed class MiniGameStage : IDisposable
{
    private readonly MiniGameFrame frame = new();

    public MiniGameStage(MiniGameDesign design)
    {
        Level = new(stage =>
        {
            frame.Compose();
            Game.Object.SetParent(stage.Managers, keepPlace: false);
            Game.OnMiniGameCompleted.Add(() => Reports++);
            stage.Managers.Require<MainContainerLevelManager>().MiniGameManagers.Add(Game);
            Game.MiniGameGameObject = LevelStage.Hidden(LevelStage.Empty(stage.Background, "game", width: 1260, height: 860));
            design.Compose();
            design.Field.SetParent(Game.MiniGameGameObject, keepPlace: false);
            design.Join(frame, design.Field.AllBelow<Image>(includeHidden: true).First().Picture!);
        });
        Game.MiniGameOpen();
        Level.Hand.Wait(0.1f);
    }

    public LevelStage Level { get; }

    public MiniGameManager Game => frame.Manager;

    /// <summary>How often the level has heard of the win.</summary>
    public int Reports { get; private set; }

    public bool IsLost => Game.MiniGameLoseCanvas!.IsShown;

    public void Dispose() => Level.Dispose();
}
