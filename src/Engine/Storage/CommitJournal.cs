using System.Globalization;
using System.Numerics;
using System.Text;

namespace BrindleCove.Engine;

/// <summary>
/// Puts files that changed together on disk together: all of them or none, whenever the program dies.
/// </summary>
/// <remarks>
/// <see cref="Write"/> lays the new contents beside the old files and then writes a journal that names them. From there
/// on a killed program loses nothing. <see cref="Settle"/> may follow beside the main thread: it waits for the disk, then
/// renames the files into place. Each journal names every file that is not in place yet, also those of earlier commits.
/// So the newest whole journal alone tells the next start what to finish, and commits may come faster than the disk.
/// </remarks>
internal sealed class CommitJournal(IDisk disk)
{
    public const string CopyEnding = ".bak";

    private const string Folder = "commits";
    private const string Ending = ".journal";

    /// <param name="Source">Where the new content lies; null for a deleted file.</param>
    private sealed record Change(string Path, string? Source, byte[]? Content, int Length, uint Check);

    private readonly Lock gate = new();
    private readonly Lock settling = new();
    private Dictionary<string, Change> unsettled = [];      // replaced, never changed
    private int newest;

    /// <summary>Content of a file that is not in place yet; null if it is being deleted.</summary>
    public bool TryRead(string path, out byte[]? content)
    {
        lock (gate)
        {
            var found = unsettled.TryGetValue(path, out var change);
            content = change?.Content;
            return found;
        }
    }

    /// <summary>One commit. Null as content deletes the file.</summary>
    public void Write(IEnumerable<KeyValuePair<string, byte[]?>> files)
    {
        var number = newest + 1;
        var changes = files.Select((file, i) =>
        {
            var source = file.Value is null ? null : $"{Folder}/{number:D10}-{i}";
            return new Change(file.Key, source, file.Value, file.Value?.Length ?? 0, CheckOf(file.Value));
        }).ToList();
        foreach (var change in changes.Where(change => change.Source is not null))
            disk.Write(change.Source!, change.Content);

        lock (gate)
        {
            var all = new Dictionary<string, Change>(unsettled);
            foreach (var change in changes)
                all[change.Path] = change;
            disk.Write(JournalName(number), Encode(all.Values));
            unsettled = all;
            newest = number;
        }
    }

    /// <summary>Renames the files of all commits so far into place. Safe to repeat after a failure.</summary>
    public void Settle()
    {
        lock (settling)
            SettleAll();
    }

    private void SettleAll()
    {
        Dictionary<string, Change> changes;
        int number;
        lock (gate)
            (changes, number) = (unsettled, newest);
        if (changes.Count == 0)
            return;

        foreach (var change in changes.Values.Where(change => change.Source is not null && disk.FileExists(change.Source)))
            disk.Flush(change.Source!);
        disk.Flush(JournalName(number));
        foreach (var change in changes.Values)
            PutInPlace(change);

        lock (gate)
            unsettled = unsettled.Where(entry => changes.GetValueOrDefault(entry.Key) != entry.Value).ToDictionary();
        CleanUp(upTo: number);
    }

    /// <summary>At the start of the program: finishes the newest whole commit and drops everything else.</summary>
    public void Recover()
    {
        var changes = disk.Files(Folder)
            .Where(file => file.EndsWith(Ending, StringComparison.Ordinal))
            .OrderDescending(StringComparer.Ordinal)
            .Select(file => Decode(disk.Read(file)))
            .FirstOrDefault(changes => changes is not null && changes.All(IsWhole));
        foreach (var change in changes ?? [])
            PutInPlace(change);
        CleanUp(upTo: int.MaxValue);
    }

    // A file already in place when the program died has no source any more, but its content is the one noted.
    private bool IsWhole(Change change)
    {
        if (change.Source is null)
            return true;
        var content = disk.Read(disk.FileExists(change.Source) ? change.Source : change.Path);
        return content?.Length == change.Length && CheckOf(content) == change.Check;
    }

    private void PutInPlace(Change change)
    {
        if (change.Source is null)
        {
            disk.Delete(change.Path);
            disk.Delete(change.Path + CopyEnding);
        }
        else if (disk.FileExists(change.Source))
        {
            if (disk.FileExists(change.Path))
                disk.Move(change.Path, change.Path + CopyEnding);
            disk.Move(change.Source, change.Path);
        }
    }

    // Oldest first: as long as an old journal is left, the newer one that outdates it must be there too.
    private void CleanUp(int upTo)
    {
        foreach (var file in disk.Files(Folder).Order(StringComparer.Ordinal))
        {
            if (!int.TryParse(file.AsSpan(Folder.Length + 1, 10), out var number) || number <= upTo)
                disk.Delete(file);
        }
    }

    private static string JournalName(int number) => $"{Folder}/{number:D10}{Ending}";

    private static byte[] Encode(IEnumerable<Change> changes)
    {
        var text = new StringBuilder();
        foreach (var change in changes)
            text.Append(CultureInfo.InvariantCulture, $"{change.Source}\t{change.Length}\t{change.Check}\t{change.Path}\n");
        text.Append(CultureInfo.InvariantCulture, $"{CheckOf(Encoding.UTF8.GetBytes(text.ToString()))}");
        return Encoding.UTF8.GetBytes(text.ToString());
    }

    private static List<Change>? Decode(byte[]? journal)
    {
        var text = Encoding.UTF8.GetString(journal ?? []);
        var end = text.LastIndexOf('\n') + 1;
        if (!uint.TryParse(text.AsSpan(end), out var check) || check != CheckOf(Encoding.UTF8.GetBytes(text[..end])))
            return null;

        return [.. text[..end].Split('\n', StringSplitOptions.RemoveEmptyEntries).Select(line =>
        {
            var parts = line.Split('\t', 4);
            return new Change(parts[3], parts[0] is "" ? null : parts[0], null, int.Parse(parts[1]), uint.Parse(parts[2]));
        })];
    }

    internal static uint CheckOf(ReadOnlySpan<byte> content)
    {
        var check = uint.MaxValue;
        for (; content.Length >= 8; content = content[8..])
            check = BitOperations.Crc32C(check, BitConverter.ToUInt64(content));
        foreach (var value in content)
            check = BitOperations.Crc32C(check, value);
        return check;
    }
}
