using BrindleCove.Bench;

if ((WindowFigures.Open(args) ?? PlayFigures.Open(args) ?? FrameFigures.Open(args) ?? PaceFigures.Open(args) ?? StartFigures.Open(args)) is { } exitCode)
    return exitCode;

var parts = new Dictionary<string, Func<IEnumerable<Figure>>>
{
    ["drawing"] = DrawingFigures.Measure,
    ["scenes"] = SceneFigures.Measure,
    ["level"] = LevelFigures.Measure,
    ["toys"] = ToyFigures.Measure,
    ["play"] = () => PlayFigures.Measure().Concat(FrameFigures.Measure()),
    ["people"] = PeopleFigures.Measure,
    ["letters"] = LetterFigures.Measure,
    ["window"] = WindowFigures.Measure,
    ["bake"] = BakeFigures.Measure,
    ["start"] = StartFigures.Measure,
};
if (args.Except(parts.Keys).FirstOrDefault() is { } unknown)
{
    Console.Error.WriteLine($"There is no part {unknown}. There are: {string.Join(", ", parts.Keys)}.");
    return 2;
}

// Each line: what was measured, its limit, and the ratio of the two. Above 1 the limit is missed.
var misses = 0;
foreach (var figure in parts.Where(part => args.Length == 0 || args.Contains(part.Key)).SelectMany(part => part.Value()))
{
    Console.WriteLine(figure);
    misses += figure.Ratio > 1 ? 1 : 0;
}
return misses == 0 ? 0 : 1;
