using BrindleCove.Engine;
using BrindleCove.Playthrough;
using Pell_Common;
using Pell_Common.LevelKit;

namespace BrindleCove.Levels;

/// <summary>
/// A lock, a puzzle, or a place for a thing. Nobody can say in which order a level is played, but one thing can be tried: whether it
/// comes to its end without this.
/// </summary>
/// <param name="Hint">The hint that leads to it.</param>
internal sealed record Need(int Hint, string Name)
{
    /// <summary>Who does nothing else for so long goes round in circles.</summary>
    private const int MostSteps = 600;

    /// <summary>Who tries everything may find something by luck, or miss it.</summary>
    private static readonly int?[] players = [null, 1, 2, 3];

    /// <returns>All that the end of the level doesn't ask for, whichever way is taken.</returns>
    public static IEnumerable<string> Spared(string scene, HostOptions content, bool hasSecondWay)
    {
        List<Need> all;
        using (var run = Open(scene, content))
            all = [.. run.Hub.BaseHintManager!.HintClueObjects.Select(clue => new Need(clue.UniqueID, clue.Name)).Where(need => need.IsMet(run.Hub) is false)];
        return all.AsParallel().Where(need => (hasSecondWay ? new[] { false, true } : [false]).All(way => players.Any(seed => need.IsSpared(scene, content, way, seed))))
            .Select(need => $"{scene}: the end doesn't ask for hint {need.Hint} {need.Name}");
    }

    /// <summary>A player who is never led there sees the end all the same.</summary>
    /// <param name="whims">With them he tries everything, and may well find what he isn't led to.</param>
    private bool IsSpared(string scene, HostOptions content, bool takesSecondWay, int? whims)
    {
        using var run = Open(scene, content);
        run.Hub.BaseHintManager!.CompleteGivenHints(Hint);
        try
        {
            foreach (var _ in new SelfPlayer(run, takesSecondWay) { Whims = whims is { } seed ? new(Hint + 1000 * seed) : null }.Play().Take(MostSteps))
            {
                // He was led there after all: there was nothing else to do.
                if (IsMet(run.Hub) is not false || run.Hub.BaseHintManager!.GetHintClueObject(Hint) is { IsCompleted: false })
                    return false;
            }
        }
        catch (StuckException)
        {
            return false;
        }
        return run.IsFinished;
    }

    /// <summary>Nothing, if the hint asks for something else, such as a look.</summary>
    private bool? IsMet(BaseLevelManager hub)
    {
        var level = hub.MainContainerLevelManager!;
        if (level.PuzzleManagers.Find(puzzle => puzzle.HintUniqueID == Hint) is { } puzzle)
            return puzzle.PuzzleGameObject!.GetBelow<Board>(includeHidden: true)?.IsWon;
        if (level.FindSolvingManager(hub.BaseHintManager!.GetHintClueObject(Hint)!.SolvingHintID) is { } solving)
            return solving.Rules<Board>()?.IsWon ?? solving.Rules<BaseNumberSolving>()?.IsCompleted;
        return hub.AnimationManager!.Animations.SelectMany(steps => steps.AnimationTypes)
            .FirstOrDefault(step => step.HintUniqueID == Hint && step.AnimationTriggerType == AnimationTriggerType.DragDrop)?.IsDone;
    }

    private static LevelRun Open(string scene, HostOptions content) => new(scene, content with { Disk = new MemoryDisk() });
}
