using System.Collections.Concurrent;
using BrindleCove.Content.Baking;
using BrindleCove.Engine;
using BrindleCove.Playthrough;
using BrindleCove.Tests.Game.MainContainer;
using Orvel_Kestrin;
using Pell_Common;
using UTF;

namespace BrindleCove.Tests.Game.Toys;

/// <summary>A real toy with the shell around it, at one of its levels.</summary>
internal sealed class ToyGame : IDisposable
{
    private const double Frame = 1 / 20.0;

    private static readonly ConcurrentDictionary<string, HostOptions> scenes = new();

    private readonly ShellGame game;

    /// <param name="level">Counted from 0.</param>
    public ToyGame(int state, int level = 0)
    {
        var name = UtilityClass.GetTheAddressableKeyForMiniGame(state);
        game = new(content: scenes.GetOrAdd(name, static name => PlannedScenes.Open(name)));
        UtilityData.dailyPuzzleState = state;
        Open(name);
        if (level == 0)
            return;
        Rules<EarnedCoinsPuzzleManager>().SaveCurrentEarnedCoinsPuzzleState(level);
        Open(name);
    }

    /// <summary>What the player is offered for the level; 0 while it isn't won.</summary>
    public int Prize => Rules<EarnCoinManager>() is { winPanel.Object.IsShown: true } shell ? shell.collectValue : 0;

    public Hand Hand => game.Hand;

    public T Rules<T>() where T : Component => game.Host.Scenes.Find<T>()!;

    public void Wait(double seconds)
    {
        for (var passed = 0.0; passed < seconds; passed += Frame)
            game.Host.Step(Frame);
    }

    public void Dispose() => game.Dispose();

    private void Open(string name)
    {
        game.Host.Scenes.Load(name);
        Wait(0.2f);
    }
}
