using System.Diagnostics;

namespace BrindleCove.Content.Baking;

/// <summary>Starts this program once more, also where it is a library that "dotnet" runs.</summary>
public static class SameProgram
{
    public static ProcessStartInfo With(params IEnumerable<string> words)
    {
        var program = Environment.ProcessPath!;
        var isHosted = Path.GetFileNameWithoutExtension(program).Equals("dotnet", StringComparison.OrdinalIgnoreCase);
        return new(program, isHosted ? [Environment.GetCommandLineArgs()[0], .. words] : words);
    }
}
