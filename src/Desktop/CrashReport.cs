using System.Reflection;
using System.Runtime.InteropServices;

namespace BrindleCove.Desktop;

/// <summary>Tells the makers of the game what went wrong.</summary>
internal static class CrashReport
{
    /// <summary>Writes the report and returns the file's path.</summary>
    public static string Write(string folder, Exception error, IEnumerable<string> lastLogLines)
    {
        var now = DateTime.Now;
        var version = Assembly.GetExecutingAssembly().GetCustomAttribute<AssemblyInformationalVersionAttribute>();
        var text = $"""
            Brindle Cove {version?.InformationalVersion} stopped on {now:yyyy-MM-dd} at {now:HH:mm:ss}.
            {RuntimeInformation.OSDescription}, {RuntimeInformation.ProcessArchitecture}, {RuntimeInformation.FrameworkDescription}

            {error}

            The last lines of the log:
            {string.Join(Environment.NewLine, lastLogLines)}

            """;
        var file = Path.Combine(folder, $"crash-{now:yyyyMMdd-HHmmss}.txt");
        File.WriteAllText(file, WithoutUserName(text));
        return file;
    }

    // Players send this file to strangers, and paths often hold a person's name.
    private static string WithoutUserName(string text)
    {
        var home = Environment.GetFolderPath(Environment.SpecialFolder.UserProfile);
        return home.Length > 1 ? text.Replace(home, "~") : text;
    }
}
