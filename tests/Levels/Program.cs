using System.Collections.Concurrent;
using BrindleCove.Content.Baking;
using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using BrindleCove.Levels;

const string Usage = """
    Use: levels [LEVEL ...] [--whims COUNT]
         levels [LEVEL ...] --spared
         Plays all levels, or some, to their ends in several ways at once.
         --whims      so many players with whims for each level; one, if nothing is said. Half of them, the first one too, have
                      finished the level before
         --spared     leaves out one lock, one puzzle or one thing at a time, and names those that the end doesn't ask for.
                      Clues that somebody may know are among them; a puzzle that can be walked around must not be
    """;

var whims = 1;
var isSparing = args is [.., "--spared"];
if (isSparing)
    args = args[..^1];
if (args is [.., "--whims", var count])
{
    if (!int.TryParse(count, out whims))
    {
        Console.Error.WriteLine(Usage);
        return 2;
    }
    args = args[..^2];
}
try
{
    string[] levels = args.Length > 0
        ? [.. args.Select(Bakery.NameOf)]
        : [.. ScenePlanner.AllDesigns.Where(design => design is LevelScene and not BoardSheet).Select(design => design.Name)];
    var content = PlannedScenes.Open(levels);
    if (isSparing)
    {
        var spared = levels.SelectMany(level => Need.Spared(level, content, Journey.HasSecondWay(level, content))).ToList();
        spared.ForEach(Console.WriteLine);
        Console.WriteLine($"{spared.Count} can be left out");
        return 0;
    }
    return PlayAll([.. levels.AsParallel().SelectMany(level => WaysThrough(level, Journey.HasSecondWay(level, content)))], content);
}
catch (BakeException error)
{
    Console.Error.WriteLine(error.Message);
    return 1;
}

IEnumerable<Journey> WaysThrough(string level, bool hasSecondWay)
{
    foreach (var isSecond in hasSecondWay ? new[] { false, true } : [false])
    {
        yield return new(level, isSecond, Slips: 1);
        yield return new(level, isSecond, IsKilled: true);
        yield return new(level, isSecond, LeavesThings: true);
    }
    for (var seed = 1; seed <= whims; seed++)
        yield return new(level, hasSecondWay && seed % 2 == 1, IsKilled: seed % 4 > 1, Whims: seed, IsAgain: seed % 8 < 4);
}

static int PlayAll(IReadOnlyList<Journey> journeys, HostOptions content)
{
    var failed = 0;
    // The longest ones come first, one by one: no core shall wait for the last level.
    Parallel.ForEach(Partitioner.Create(journeys.OrderBy(journey => journey.Slips is null), EnumerablePartitionerOptions.NoBuffering),
        new() { MaxDegreeOfParallelism = Environment.ProcessorCount }, journey =>
        {
            var problem = journey.Play(content);
            Console.WriteLine($"{(problem == "" ? "finished" : "FAILED  ")} {journey.Line}{(problem == "" ? "" : $": {problem}")}");
            if (problem != "")
                Interlocked.Increment(ref failed);
        });
    var passed = journeys.Count - failed;
    if (BoxFile.Unwritten is { Count: > 0 } unwritten)
    {
        failed++;
        Console.WriteLine($"FAILED   boxes that are in no file: {string.Join(", ", unwritten)}. `dotnet run --project content -- bake` writes them down; commit what it writes.");
    }
    Console.WriteLine($"{passed} passed, {failed} failed");
    return failed == 0 ? 0 : 1;
}
