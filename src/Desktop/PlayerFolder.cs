namespace BrindleCove.Desktop;

/// <summary>The folder with all that belongs to one player on this machine. One running game holds it at a time.</summary>
internal sealed class PlayerFolder : IDisposable
{
    private readonly FileStream hold;

    /// <param name="saves">The folder with the folders of all players.</param>
    public PlayerFolder(string saves, string player)
    {
        if (player.Length is 0 or > 40 || !player.All(c => char.IsLetterOrDigit(c) || c is '-' or '_'))
            throw new StartProblem($"\"{player}\" can't be a player's name: use up to 40 letters, digits, - and _.");

        Path = Directory.CreateDirectory(System.IO.Path.Combine(saves, player)).FullName;
        hold = Hold(player);
    }

    /// <summary>Where the system keeps the data of programs.</summary>
    public static string DefaultSaves => System.IO.Path.Combine(
        Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create),
        "BrindleCove");

    public string Path { get; }

    public string File(string name) => System.IO.Path.Combine(Path, name);

    public void Dispose() => hold.Dispose();

    private FileStream Hold(string player)
    {
        try
        {
            return new(File("in-use"), FileMode.Create, FileAccess.Write, FileShare.None);
        }
        catch (IOException)
        {
            throw new StartProblem(
                $"The game is already running for the player \"{player}\"; close it, or start with --player and another name.");
        }
    }
}
