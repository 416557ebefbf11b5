using System.Buffers;

namespace BrindleCove.Engine;

public enum RecordState
{
    /// <summary>The record was read from its file, or from the last good copy.</summary>
    Whole,
    Missing,
    /// <summary>There is a file, but neither it nor a copy can be read.</summary>
    Damaged,
}

/// <summary>Records as encrypted files: the cipher text of the record's JSON and nothing else.</summary>
public sealed class RecordFiles(DataFolder folder, RecordCipher cipher)
{
    // Kept between saves: the main record fills a large buffer in nearly every frame that changes it.
    private readonly ArrayBufferWriter<byte> text = new(4096);

    public DataFolder Folder => folder;

    /// <summary>Saves the record as it will be at the end of the frame, however often it changes until then.</summary>
    public void SaveAtEndOfFrame(string path, object record) => folder.Write(path, () => Encode(record));

    /// <summary>The record is null unless the state is <see cref="RecordState.Whole"/>.</summary>
    public (RecordState State, T? Record) Load<T>(string path) where T : class, new()
    {
        if (!folder.Exists(path))
            return (RecordState.Missing, null);
        var record = folder.Read(path, content =>
            RecordJson.Read<T>(cipher.Decrypt(content)) ?? throw new FormatException("The file is empty."));
        return (record is null ? RecordState.Damaged : RecordState.Whole, record);
    }

    private byte[] Encode(object record)
    {
        text.ResetWrittenCount();
        RecordJson.Write(record, text);
        return cipher.Encrypt(text.WrittenSpan);
    }
}
