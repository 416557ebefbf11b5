using System.ComponentModel;
using System.Diagnostics;
using System.Security.Cryptography;
using System.Text;
using BrindleCove.Content.Baking;
using BrindleCove.Content.Kit;
using BrindleCove.Engine;

namespace BrindleCove.Play;

/// <summary>
/// Levels and toys whose code isn't part of this program. They are compiled behind the game, when the first of them is wanted: nobody
/// waits at the first start for what he will play in a month.
/// </summary>
/// <param name="file">The project.</param>
internal sealed class LaterProject(string file)
{
    private static readonly string Root = Path.GetFullPath(Path.Combine(Packages.ContentFolder, ".."));

    private static readonly Lazy<string> Sources = new(HashOfSources);

    public string Name => file;

    /// <summary>The compiled project, if nothing has changed since it was compiled.</summary>
    public string? Program => File.Exists(Mark) && File.ReadAllLines(Mark) is [var sources, var program] && sources == Sources.Value && File.Exists(program)
        ? program
        : null;

    // Goes with all else that was built.
    private string Mark => Path.Combine(Path.GetDirectoryName(file)!, "bin", Path.GetFileNameWithoutExtension(file) + ".built");

    /// <summary>The project of a scene that is no page.</summary>
    public static LaterProject Of(string scene) => new(
        scene.Split('/') is [var chapter, var level, ..] && chapter.StartsWith("Pell", StringComparison.Ordinal)
            ? Directory.EnumerateFiles(Path.Combine(Packages.ContentFolder, chapter), "*.csproj").First(file => File.ReadAllText(file).Contains($"{level}/", StringComparison.Ordinal))
            : Path.Combine(Packages.ContentFolder, "Toys", "Toys.csproj"));

    /// <summary>Compiles what has changed. Only one program does so at a time.</summary>
    /// <exception cref="BakeException">It can't be compiled; the message says why.</exception>
    public string Compile()
    {
        using var turn = new Turn(Path.Combine(Root, "compiler"));
        if (Program is { } compiled)
            return compiled;
        // A compiler that is running already wouldn't stand back for the game.
        var sources = Sources.Value;        // whatever is changed from now on is compiled the next time
        var program = Run("dotnet", "build", file, "-t:Build", "-getProperty:TargetPath", "-nodeReuse:false", "-p:UseSharedCompilation=false");
        WholeFile.Write(Mark, Encoding.UTF8.GetBytes($"{sources}\n{program}"));
        return program;
    }

    private static string Run(string program, params string[] words)
    {
        try
        {
            using var compiler = Process.Start(new ProcessStartInfo(program, words) { RedirectStandardOutput = true, RedirectStandardError = true })!;
            AppDomain.CurrentDomain.ProcessExit += Stop;
            var output = compiler.StandardOutput.ReadToEndAsync();
            var errors = compiler.StandardError.ReadToEnd();
            compiler.WaitForExit();
            AppDomain.CurrentDomain.ProcessExit -= Stop;
            return compiler.ExitCode == 0 ? output.Result.Trim() : throw new BakeException($"\"{program} {string.Join(' ', words)}\" failed:\n{errors}");

            // Not the tree: that stops it first, and whoever is cut off then leaves it so.
            void Stop(object? sender, EventArgs end) => compiler.Kill();
        }
        catch (Win32Exception)
        {
            throw new BakeException("Levels are compiled by the .NET SDK, and it is missing here. Install it from https://dotnet.microsoft.com/download, then start again.");
        }
    }

    private static string HashOfSources()
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        foreach (var file in new[] { "content", "src" }.SelectMany(folder => Packages.OwnFiles(Path.Combine(Root, folder), ".cs", ".csproj", ".props"))
            .Concat(Directory.GetFiles(Root, "Directory.*")).Select(file => new FileInfo(file)))
            hash.AppendData(Encoding.UTF8.GetBytes($"{file.FullName} {file.Length} {file.LastWriteTimeUtc.Ticks}\n"));
        return Convert.ToHexStringLower(hash.GetHashAndReset());
    }
}
