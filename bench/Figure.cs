using System.Diagnostics;
using System.Globalization;
using BrindleCove.Engine;

namespace BrindleCove.Bench;

/// <summary>One measured value beside the most that it may be.</summary>
internal sealed record Figure(string What, double Value, double Limit, string Unit)
{
    public double Ratio => Limit == 0 ? (Value == 0 ? 0 : double.PositiveInfinity) : Value / Limit;

    public override string ToString() => string.Create(CultureInfo.InvariantCulture,
        $"{What,-62} {Value,9:0.00} of {Limit,7:0.##} {Unit,-5}  ratio {Ratio:0.00}");

    /// <summary>Milliseconds of the fastest of many runs: the one that other programs disturbed least.</summary>
    public static double Fastest(int runs, Action action) => Enumerable.Range(0, runs).Min(_ => Milliseconds(action));

    public static double Milliseconds(Action action)
    {
        var start = Stopwatch.GetTimestamp();
        action();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }

    /// <summary>Measures with a folder of a real disk, which is gone afterwards.</summary>
    public static T OnDisk<T>(Func<IDisk, T> measure)
    {
        var folder = Directory.CreateTempSubdirectory("brindle-cove-bench");
        try
        {
            using var disk = new FolderDisk(folder.FullName);
            return measure(disk);
        }
        finally
        {
            folder.Delete(recursive: true);
        }
    }
}
