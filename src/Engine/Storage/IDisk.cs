namespace BrindleCove.Engine;

/// <summary>
/// The few file operations that a data folder needs. Paths are relative to the folder, with "/" between their parts.
/// All but <see cref="Read"/> and the two tests throw an <see cref="IOException"/> or <see cref="UnauthorizedAccessException"/>
/// on failure.
/// </summary>
public interface IDisk
{
    bool FileExists(string path);

    bool FolderExists(string path);

    /// <summary>Paths of the files that lie directly in a folder; none for a missing folder.</summary>
    IReadOnlyList<string> Files(string folder);

    /// <summary>Null when the file is missing or the disk refuses to read it.</summary>
    byte[]? Read(string path);

    /// <summary>
    /// Creates or replaces a file and the folders above it. The content may still be lost when the power fails.
    /// </summary>
    void Write(string path, ReadOnlySpan<byte> content);

    /// <summary>Returns when the file's content would survive a loss of power.</summary>
    void Flush(string path);

    /// <summary>Renames a file at one stroke, in place of any that bears the new name.</summary>
    void Move(string from, string to);

    /// <summary>Does nothing when the file is missing.</summary>
    void Delete(string path);

    /// <summary>Deletes a folder with all that lies in it. Does nothing when it is missing.</summary>
    void DeleteFolder(string path);
}
