using BrindleCove.Bench;

if ((WindowFigures.Open(args) ?? PlayFigures.Open(args) ?? FrameFigures.Open(args) ?? PaceFigures.Open(args) ?? StartFigures.Open(args)) is { } exitCode)
    return exitCode;

// Each line: what was measured, its limit, and the ratio of the two. Above 1 the limit is missed.
Figure[] figures = args switch
{
    ["toys"] => [.. ToyFigures.Measure()],
    ["play"] => [.. PlayFigures.Measure(), .. FrameFigures.Measure()],
    ["people"] => [.. PeopleFigures.Measure()],
    ["letters"] => [.. LetterFigures.Measure()],
    ["window"] => [.. WindowFigures.Measure()],
    ["bake"] => [.. BakeFigures.Measure()],
    ["start"] => [.. StartFigures.Measure()],
    _ =>
    [
        .. DrawingFigures.Measure(), .. SceneFigures.Measure(), .. LevelFigures.Measure(), .. ToyFigures.Measure(), .. PlayFigures.Measure(), .. FrameFigures.Measure(),
        .. PeopleFigures.Measure(), .. LetterFigures.Measure(),
        .. WindowFigures.Measure(), .. BakeFigures.Measure(), .. StartFigures.Measure(),
    ],
};
foreach (var figure in figures)
    Console.WriteLine(figure);
return figures.All(figure => figure.Ratio <= 1) ? 0 : 1;
