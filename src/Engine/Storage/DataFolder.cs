namespace BrindleCove.Engine;

/// <summary>
/// The files of one save. Writes are collected until the end of the frame, reads in between see them, and all files
/// changed in one frame reach the disk together. The last good copy of each file is kept and steps in for a damaged one.
/// </summary>
/// <remarks>
/// Paths are relative, with "/" between their parts; anything that could lead out of the folder is refused. Failures are
/// logged, not thrown: what couldn't be written stays in memory and is tried again.
/// </remarks>
public sealed class DataFolder : IDisposable
{
    private const int FramesBetweenTries = 60;

    private readonly IDisk disk;
    private readonly Action<string> log;
    private readonly CommitJournal journal;
    private readonly Dictionary<string, Func<byte[]>?> changes = [];
    private readonly Action<Action> beside;
    private int settleDue;
    private int framesToWait;

    /// <param name="beside">
    /// Runs work that waits for the disk, at best on another thread. Without it, <see cref="EndFrame"/> does it.
    /// </param>
    public DataFolder(IDisk disk, Action<string> log, Action<Action>? beside = null)
    {
        this.disk = disk;
        this.log = log;
        this.beside = beside ?? (work => work());
        journal = new CommitJournal(disk);
        Try("finish the last commit", journal.Recover);
    }

    /// <summary>Why nothing is saved any more; none as long as all is well.</summary>
    public DiskTrouble? Trouble { get; private set; }

    /// <summary>True for a name that is safe as one part of a path, wherever it came from.</summary>
    public static bool IsPlainName(string name) =>
        name.Length is > 0 and <= 200 && name.Trim(' ', '.') == name
        && name.IndexOfAny(['/', '\\', ':', '*', '?', '"', '<', '>', '|']) < 0 && !name.Any(char.IsControl);

    public bool Exists(string path)
    {
        if (!IsInside(path))
            return false;
        if (changes.TryGetValue(path, out var change))
            return change is not null;
        return journal.TryRead(path, out var content)
            ? content is not null
            : disk.FileExists(path) || disk.FileExists(path + CommitJournal.CopyEnding);
    }

    /// <summary>
    /// What <paramref name="parse"/> makes of the file. If it throws, the file is damaged: it is set aside and the last
    /// good copy is used. Null when there is no file, or none that can be read.
    /// </summary>
    public T? Read<T>(string path, Func<byte[], T> parse) where T : class
    {
        if (!IsInside(path))
            return null;
        if (changes.TryGetValue(path, out var change))
            return change is null ? null : parse(change());
        if (journal.TryRead(path, out var content))
            return content is null ? null : parse(content);
        return ReadFromDisk(path, parse);
    }

    /// <summary>The content as it is now.</summary>
    public void Write(string path, byte[] content) => Write(path, () => content);

    /// <summary>
    /// The content as it will be at the end of the frame, or at the next read: for a record that changes often and is
    /// costly to write.
    /// </summary>
    public void Write(string path, Func<byte[]> content)
    {
        if (IsInside(path))
            changes[path] = content;
    }

    /// <summary>Removes the file and its copy.</summary>
    public void Delete(string path)
    {
        if (IsInside(path))
            changes[path] = null;
    }

    /// <summary>Puts the changes of this frame on disk. From here on a killed program keeps them.</summary>
    public void EndFrame()
    {
        if (changes.Count == 0 || framesToWait-- > 0)
            return;
        framesToWait = 0;
        Trouble = Try("save", Commit);
        if (Trouble is null)
            SettleBeside();
        else
            framesToWait = FramesBetweenTries;      // a full disk: no need to fill the log as well
    }

    /// <summary>Ends the frame and waits until a loss of power couldn't take anything any more.</summary>
    public void Flush()
    {
        framesToWait = 0;
        EndFrame();
        Settle();
    }

    /// <summary>Flushes and lets the folder go.</summary>
    public void Dispose()
    {
        Flush();
        (disk as IDisposable)?.Dispose();
    }

    private void Commit()
    {
        journal.Write(changes.Select(change => KeyValuePair.Create(change.Key, change.Value?.Invoke())));
        changes.Clear();
    }

    // At most one run waits behind the running one, however many frames change something in the meantime.
    private void SettleBeside()
    {
        if (Interlocked.Exchange(ref settleDue, 1) == 0)
            beside(Settle);
    }

    private void Settle()
    {
        Interlocked.Exchange(ref settleDue, 0);
        Try("put saved files in place", journal.Settle);
    }

    private T? ReadFromDisk<T>(string path, Func<byte[], T> parse) where T : class
    {
        var copy = path + CommitJournal.CopyEnding;
        if (disk.FileExists(path))
        {
            if (Parse(path, parse) is { } whole)
                return whole;
            Try($"set the damaged {path} aside", () => disk.Move(path, path + ".damaged"));
        }

        if (!disk.FileExists(copy) || Parse(copy, parse) is not { } rescued)
            return null;
        log($"The last good copy of {path} is used.");
        Write(path, disk.Read(copy)!);
        return rescued;
    }

    private T? Parse<T>(string path, Func<byte[], T> parse) where T : class
    {
        try
        {
            return parse(disk.Read(path) ?? throw new IOException("The disk refuses to read it."));
        }
        catch (Exception error)     // whatever a parser stumbles over in foreign bytes
        {
            log($"{path} is damaged: {error.Message}");
            return null;
        }
    }

    private bool IsInside(string path)
    {
        if (path.Split('/').All(IsPlainName))
            return true;
        log($"\"{path}\" is no path inside the save folder.");
        return false;
    }

    private DiskTrouble? Try(string what, Action action)
    {
        try
        {
            action();
            return null;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            log($"Could not {what}: {error.Message}");
            return DiskTroubles.Of(error);
        }
    }
}
