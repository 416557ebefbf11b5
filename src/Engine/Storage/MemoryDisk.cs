namespace BrindleCove.Engine;

/// <summary>
/// A disk without a disk, for tests. <see cref="Before"/> can make any operation fail, or end the program right before it.
/// </summary>
public sealed class MemoryDisk : IDisk
{
    private readonly SortedDictionary<string, byte[]> files = new(StringComparer.Ordinal);
    private readonly HashSet<string> unflushed = [];

    /// <summary>The same files on a disk of their own: what a kill at this moment would leave.</summary>
    public MemoryDisk Copy()
    {
        var copy = new MemoryDisk();
        foreach (var (path, content) in files)
            copy.files.Add(path, content);
        return copy;
    }

    /// <summary>Called with the operation's name and path before anything changes.</summary>
    public Action<string, string>? Before { get; set; }

    public bool FileExists(string path) => files.ContainsKey(path);

    public bool FolderExists(string path) => files.Keys.Any(file => file.StartsWith($"{path}/", StringComparison.Ordinal));

    public IReadOnlyList<string> Files(string folder) =>
        [.. files.Keys.Where(file => file[..Math.Max(0, file.LastIndexOf('/'))] == folder)];

    public byte[]? Read(string path) => files.GetValueOrDefault(path)?.ToArray();

    public void Write(string path, ReadOnlySpan<byte> content)
    {
        // A program can also end, or a disk run full, in the middle of a write.
        var half = content[..(content.Length / 2)].ToArray();
        Before?.Invoke(nameof(Write), path);
        files[path] = half;
        unflushed.Add(path);
        Before?.Invoke("Write the rest of", path);
        files[path] = content.ToArray();
    }

    public void Flush(string path)
    {
        Before?.Invoke(nameof(Flush), path);
        unflushed.Remove(path);
    }

    public void Move(string from, string to)
    {
        Before?.Invoke(nameof(Move), from);
        files[to] = files[from];
        files.Remove(from);
        unflushed.Remove(to);
        if (unflushed.Remove(from))
            unflushed.Add(to);
    }

    public void Delete(string path)
    {
        Before?.Invoke(nameof(Delete), path);
        files.Remove(path);
        unflushed.Remove(path);
    }

    public void DeleteFolder(string path)
    {
        foreach (var file in files.Keys.Where(file => file.StartsWith($"{path}/", StringComparison.Ordinal)).ToList())
            Delete(file);
    }

    /// <summary>Cuts off the files that were not flushed, as a loss of power may: all, or those whose name passes.</summary>
    public void LosePower(Func<string, bool>? isLost = null)
    {
        foreach (var path in unflushed.Where(path => isLost?.Invoke(path) ?? true))
            files[path] = files[path][..(files[path].Length / 2)];
        unflushed.Clear();
    }
}
