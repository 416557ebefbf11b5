namespace BrindleCove.Engine;

/// <summary>A real folder. It is locked while this object lives, so that two running games never write into one save.</summary>
public sealed class FolderDisk : IDisk, IDisposable
{
    private readonly string root;
    private readonly FileStream lockFile;

    /// <exception cref="SaveFolderException">Another running game has this folder, or nobody can write there.</exception>
    public FolderDisk(string root)
    {
        this.root = Path.GetFullPath(root);
        try
        {
            Directory.CreateDirectory(this.root);
            AskForFiles();
            lockFile = new FileStream(Place("in-use"), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            throw new SaveFolderException(this.root, error);
        }
    }

    public bool FileExists(string path) => File.Exists(Place(path));

    public bool FolderExists(string path) => Directory.Exists(Place(path));

    public IReadOnlyList<string> Files(string folder) => Directory.Exists(Place(folder))
        ? [.. Directory.EnumerateFiles(Place(folder)).Select(file => $"{folder}/{Path.GetFileName(file)}")]
        : [];

    public byte[]? Read(string path)
    {
        try
        {
            return File.ReadAllBytes(Place(path));
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            return null;
        }
    }

    public void Write(string path, ReadOnlySpan<byte> content)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Place(path))!);
        File.WriteAllBytes(Place(path), content);
    }

    public void Flush(string path)
    {
        using var file = File.OpenHandle(Place(path), FileMode.Open, FileAccess.ReadWrite);
        RandomAccess.FlushToDisk(file);
    }

    public void Move(string from, string to)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Place(to))!);
        File.Move(Place(from), Place(to), overwrite: true);
    }

    public void Delete(string path)
    {
        if (File.Exists(Place(path)))
            File.Delete(Place(path));
    }

    public void DeleteFolder(string path)
    {
        if (Directory.Exists(Place(path)))
            Directory.Delete(Place(path), recursive: true);
    }

    public void Dispose() => lockFile.Dispose();

    // What a game can't read would pass for damaged, and the player would begin anew: perhaps it once ran for another user.
    private void AskForFiles()
    {
        foreach (var file in Directory.EnumerateFiles(root, "*.json", SearchOption.AllDirectories))
        {
            try
            {
                File.OpenHandle(file, access: FileAccess.ReadWrite, share: FileShare.ReadWrite | FileShare.Delete).Dispose();
            }
            catch (IOException)
            {
                // Somebody else looks at it just now.
            }
        }
    }

    private string Place(string path) => Path.Combine(root, path);
}

/// <summary>A game can't have its save folder. The message tells the player which one, and what he can do.</summary>
public sealed class SaveFolderException(string folder, Exception cause) : Exception(Explain(folder, cause), cause)
{
    public DiskTrouble Trouble { get; } = DiskTroubles.Of(cause);

    private static string Explain(string folder, Exception cause) => DiskTroubles.Of(cause) switch
    {
        DiskTrouble.InUse => $"Another running game uses the save folder {folder}. Close it, or start with another player name.",
        DiskTrouble.Full => $"The disk is full, and the game has no room for the save folder {folder}. Make some, then start again.",
        DiskTrouble.ReadOnly => $"The disk with the save folder {folder} can only be read. Make it writable, then start again.",
        DiskTrouble.Forbidden => $"The save folder {folder} belongs to another user. Ask for the right to write there, or start with another player name.",
        _ => $"The game can't write into its save folder {folder}: {cause.Message}",
    };
}
