namespace BrindleCove.Engine;

/// <summary>Writes files whole or not at all: beside their place first, then renamed over what was there.</summary>
public static class WholeFile
{
    /// <summary>Ends the names of files that are being written.</summary>
    public const string Unfinished = ".part";

    public static void Write(string path, ReadOnlySpan<byte> bytes)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
        // Two programs may write the same file at once: each has its own name beside it.
        var beside = $"{path}.{Environment.ProcessId}-{Environment.CurrentManagedThreadId}{Unfinished}";
        try
        {
            using (var file = File.Create(beside))
            {
                file.Write(bytes);
                file.Flush(flushToDisk: true);      // a rename may reach the disk before the bytes do
            }
            File.Move(beside, path, overwrite: true);
        }
        finally
        {
            File.Delete(beside);
        }
    }
}
