namespace Orvel_Kestrin;

/// <summary>A level on its way onto this device. Whoever wants the level meanwhile looks at the same one.</summary>
public sealed class LevelDownload(int level)
{
    public int Level => level;

    public DownloadEnd End { get; internal set; }

    /// <summary>The share that has arrived, 0 to 1. It begins anew with the second server.</summary>
    public float Progress => File?.Progress ?? 0;

    /// <summary>Bytes of the whole level; 0 while nobody has named them, and for a level that is here already.</summary>
    public long Size => File?.Size ?? 0;

    /// <summary>The first server has failed.</summary>
    public bool IsRetry => File?.IsRetry == true;

    internal FileDownload? File { get; set; }
    internal BrindleCove.Engine.Routine? Work { get; set; }
}
