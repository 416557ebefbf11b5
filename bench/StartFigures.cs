using System.Diagnostics;
using System.Globalization;
using BrindleCove.Content.Baking;
using BrindleCove.Game;

namespace BrindleCove.Bench;

/// <summary>How much painting a new player waits for, and a level as a whole. It is processor time: two cores need half of it.</summary>
internal static class StartFigures
{
    private const string Paints = "--paint", InHaste = "in haste", Whole = "whole", Level = "Pell1/Level13";

    public static IEnumerable<Figure> Measure()
    {
        Materials.Restore();
        yield return new("painting the title at the first start", Paint(InHaste, BakedContent.FirstScene), 12, "s");
        yield return new("painting level 1 for whoever waits for it", Paint(InHaste, BakedContent.FirstMinutes[1]), 260, "s");
        yield return new($"painting {Level}, with all that it shares", Paint(Whole, Level), 200, "s");
    }

    /// <summary>Paints instead of the bench, if the command line says so, and tells how long it took.</summary>
    public static int? Open(string[] args)
    {
        if (args is not [Paints, var how, var scene])
            return null;
        var folder = Directory.CreateTempSubdirectory("brindle-cove-bench").FullName;
        try
        {
            new Baker(folder).Bake(() => Bakery.Plan([scene], isHurried: how == InHaste));
            Console.WriteLine(Environment.CpuUsage.TotalTime.TotalSeconds.ToString(CultureInfo.InvariantCulture));
            return 0;
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }
    }

    // With a compiler that knows loops, as all painters have it.
    private static double Paint(string how, string scene)
    {
        using var painter = Process.Start(new ProcessStartInfo(Environment.ProcessPath!, [Paints, how, scene])
        {
            RedirectStandardOutput = true,
            Environment = { ["DOTNET_TC_QuickJit"] = "0" },
        })!;
        return double.Parse(painter.StandardOutput.ReadToEnd(), CultureInfo.InvariantCulture);
    }
}
