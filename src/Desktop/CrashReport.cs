using System.Reflection;
using System.Runtime.InteropServices;

namespace BrindleCove.Desktop;

/// <summary>Tells the player, and in a file the makers of the game, that something went wrong.</summary>
internal sealed class CrashReport(string folder, GameLog log)
{
    public void Tell(Exception error)
    {
        var file = Path.Combine(folder, $"crash-{DateTime.Now:yyyyMMdd-HHmmss}.txt");
        Notice.Show($"Brindle Cove had to stop: {error.Message}\n{(Write(file, error) ? $"The report is in {file}" : "The disk refuses a report.")}");
    }

    private bool Write(string file, Exception error)
    {
        try
        {
            File.WriteAllText(file, WithoutUserName(Text(error)));
            return true;
        }
        catch (Exception refusal) when (refusal is IOException or UnauthorizedAccessException)
        {
            return false;
        }
    }

    private string Text(Exception error)
    {
        var version = Assembly.GetExecutingAssembly().GetCustomAttribute<AssemblyInformationalVersionAttribute>();
        return $"""
            Brindle Cove {version?.InformationalVersion} stopped on {DateTime.Now:yyyy-MM-dd} at {DateTime.Now:HH:mm:ss}.
            {RuntimeInformation.OSDescription}, {RuntimeInformation.ProcessArchitecture}, {RuntimeInformation.FrameworkDescription}

            {error}

            The last lines of the log:
            {string.Join(Environment.NewLine, log.LastLines)}

            """;
    }

    // Players send this file to strangers, and paths often hold a person's name.
    private static string WithoutUserName(string text)
    {
        var home = Environment.GetFolderPath(Environment.SpecialFolder.UserProfile);
        return home.Length > 1 ? text.Replace(home, "~") : text;
    }
}
