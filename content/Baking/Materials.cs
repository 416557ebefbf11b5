using System.ComponentModel;
using System.Diagnostics;
using System.Security.Cryptography;
using System.Text;
using System.Text.Json;
using BrindleCove.Content.Kit;
using BrindleCove.Engine;

namespace BrindleCove.Content.Baking;

/// <summary>The npm packages that pictures, sounds and fonts are made of. Restored by the bake itself, as package-lock.json says.</summary>
public static class Materials
{
    public static string LockFile => Path.Combine(Packages.ContentFolder, "package-lock.json");

    // Written last, so that an interrupted restore is done again.
    private static string Mark => Path.Combine(Packages.ContentFolder, "node_modules", ".restored");

    /// <summary>The version of each package by its name.</summary>
    public static IReadOnlyDictionary<string, string> Versions { get; } = ReadVersions();

    /// <summary>Does nothing while the packages are there and the lock file is unchanged.</summary>
    /// <exception cref="BakeException">There is no Node.js, or npm failed.</exception>
    public static void Restore()
    {
        var wanted = Convert.ToHexStringLower(SHA256.HashData(File.ReadAllBytes(LockFile)));
        if (IsRestored(wanted))
            return;

        using var turn = new Turn(Packages.ContentFolder);        // npm begins by deleting the folder
        if (IsRestored(wanted))
            return;
        Console.WriteLine("Fetching the materials for pictures and sounds (once, about a minute)");
        RunNpm();
        WholeFile.Write(Mark, Encoding.UTF8.GetBytes(wanted));
    }

    private static bool IsRestored(string wanted) => File.Exists(Mark) && File.ReadAllText(Mark) == wanted;

    private static void RunNpm()
    {
        var start = new ProcessStartInfo(OperatingSystem.IsWindows() ? "npm.cmd" : "npm", "ci --ignore-scripts --no-audit --no-fund")
        {
            WorkingDirectory = Packages.ContentFolder,
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        };
        try
        {
            using var npm = Process.Start(start)!;
            var output = npm.StandardOutput.ReadToEndAsync();
            var errors = npm.StandardError.ReadToEnd();
            npm.WaitForExit();
            if (npm.ExitCode != 0)
                throw new BakeException($"\"npm ci\" failed in {Packages.ContentFolder}:\n{errors}{output.Result}");
        }
        catch (Win32Exception)
        {
            throw new BakeException(
                "Pictures and sounds are made with materials that Node.js fetches, and it is missing here. Install it from https://nodejs.org, then start again.");
        }
    }

    private static Dictionary<string, string> ReadVersions()
    {
        using var json = JsonDocument.Parse(File.ReadAllBytes(LockFile));
        return json.RootElement.GetProperty("packages").EnumerateObject()
            .Where(package => package.Name.StartsWith("node_modules/", StringComparison.Ordinal))
            .ToDictionary(package => package.Name["node_modules/".Length..], package => package.Value.GetProperty("version").GetString()!);
    }
}
